/** Duradovu by touch: an island opens and closes, and its tune goes along to the next one. */
import type { Locator, Page } from '@playwright/test';
import { expect, signIn, test } from './app';
import { fingersOn } from './fingers';

test.use({ viewport: { width: 360, height: 800 }, hasTouch: true });

const worldOf = (page: Page) => page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]');
const back = (page: Page) => page.getByRole('button', { name: 'Back', exact: true }).click();
const middle = { x: 180, y: 270 };

test('a tune from one island is welcome on the next, beside a resting thumb', async ({ page, service }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/playroom?world=duradovu&island=comet');
  const world = worldOf(page);
  const title = world.locator('#title');
  const toys = world.locator('.toy-actions').getByRole('button');
  await expect(title).toHaveText('Comet Island');
  expect(await toys.evaluateAll((all) => all.map((toy) => toy.getAttribute('aria-label')))).toEqual(['Bell', 'Magnet', 'Moon', 'Stars']);
  await expect(page).toHaveURL(/\/playroom\?world=duradovu$/);

  // Nothing was touched, so it closes at once.
  await back(page);
  await expect(title).toBeHidden();
  await expect(world.getByText('Swipe to explore. Tap to play.')).toBeVisible();
  await expect(world.getByRole('button', { name: 'Hear your tune' })).toBeHidden();

  const { draw, rest, lift } = await fingersOn(page);
  const touch = async (thing: Locator) => {
    const { x, y, width, height } = (await thing.boundingBox())!;
    await draw(1, [{ x: x + width / 2, y: y + height / 2 }]);
  };
  await draw(1, [middle]);
  await expect(title).toHaveText('Comet Island');
  await expect(toys.first()).toBeInViewport();
  await rest(0, [{ x: 350, y: 560 }]);
  for (const x of [60, 130, 200, 270]) await draw(1, [{ x, y: 690 }, { x: x + 5, y: 694 }]);
  for (const toy of await toys.all()) await touch(toy);
  await lift(0, { x: 350, y: 560 });
  await back(page);
  await expect(title).toBeHidden();
  await expect(world.getByRole('button', { name: 'Hear your tune' })).toBeVisible();

  // The moon lies to the left.
  await draw(1, Array.from({ length: 14 }, (_, step) => ({ x: 50 + 20 * step, y: 560 })));
  await expect(async () => {
    await draw(1, [middle]);
    await expect(title).toHaveText('Moon Island', { timeout: 1500 });
  }).toPass();
  const guest = world.getByRole('button', { name: 'A tune from Comet Island' });
  await expect(async () => {
    await touch(guest);
    await expect(guest).toBeHidden({ timeout: 500 });
  }).toPass();
  await back(page);
  await expect(title).toBeHidden();

  await touch(world.getByRole('button', { name: 'Turn sound off' }));
  await expect(world.getByRole('button', { name: 'Turn sound on' })).toBeVisible();
  await page.reload();
  await expect(world.getByRole('button', { name: 'Turn sound on' })).toBeVisible();
  await expect(title).toBeHidden();
  await back(page);
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
  expect(await service.log('/rest/v1/rpc/tembari_family_visit')).toEqual([]);
});
