/** A child draws the way of the water, with a thumb and a palm on the plant. */
import { expect, signIn, test } from './app';
import { fingersOn } from './fingers';

test('one finger draws, whatever lies beside it, and the page keeps still', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/workbook-activity/PL04');
  await page.getByRole('button', { name: 'Hear this step' }).click();
  await page.getByRole('button', { name: 'roots' }).click();
  await page.getByRole('button', { name: 'Next step' }).click();
  await page.getByRole('button', { name: 'Hear this step' }).click();
  // Drawing starts only once the other way of answering is open too.
  await expect(page.getByRole('button', { name: 'Point at two parts instead' })).toBeEnabled();

  const plant = page.getByLabel('Draw the water path on the plant.');
  // The plant first scrolls into sight.
  await expect(async () => {
    const before = await plant.boundingBox();
    await page.waitForTimeout(200);
    expect(await plant.boundingBox()).toEqual(before);
  }).toPass();
  const { x, y, width } = (await plant.boundingBox())!;
  // Points are given on a drawing 360 units wide, and both directions are scaled by the width. On
  // a plant 720 pixels wide, (200, 300) lies 400 to the right and 600 down.
  const on = (across: number, down: number) => ({ x: x + (across * width) / 360, y: y + (down * width) / 360 });
  const { rest, move, lift } = await fingersOn(page);
  await rest(0, [on(30, 330), on(32, 327)]);
  await rest(1, [on(200, 300), on(192, 260)]);
  await rest(2, [on(320, 300), on(322, 304)]);
  // Only finger 1 goes up the plant; fingers 0 and 2 lie at its sides, and finger 0 moves once
  // more after the drawing is done. The plant must not have scrolled meanwhile.
  await move(1, [on(185, 230), on(184, 190), on(188, 150)]);
  await lift(1, on(188, 150));
  await move(0, [on(60, 320)]);
  expect(await plant.boundingBox()).toMatchObject({ x, y });

  await page.getByRole('button', { name: 'Check my path' }).click();
  await expect(page.getByText('You worked it out! Ready for the next step?')).toBeVisible();
});
