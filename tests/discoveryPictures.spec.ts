/*
 * Plays two discovery lessons by touch, signed in as Kabir. The first test lets the three picture
 * views turn by themselves, then pauses, steps and resumes them with finger 1 while finger 0 stays
 * down. The second stops the page's clock so that apples are tapped before any time has passed,
 * then checks that a mark stays with its own apple and that the answers still fit on a smaller
 * window.
 */
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

test('views of a teacher change by themselves, by a finger beside a resting thumb, and not while they are paused', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/discovery/gk-c1-ch01-g1');
  await page.getByRole('button', { name: /^Begin with / }).click();
  const view = (place: number) => page.getByText(`View ${place} of 3`);
  await expect(view(1)).toBeVisible();
  await expect(view(2)).toBeVisible();

  const centreOf = (name: string) => middleOf(page.getByRole('button', { name }));
  const { draw, rest } = await fingersOn(page);
  await rest(0, [{ x: 12, y: 500 }]);
  const pause = await centreOf('Pause views');
  // The finger slides 6 px right and 3 px down before it lifts, and this must still count as a
  // press.
  await draw(1, [pause, { x: pause.x + 6, y: pause.y + 3 }]);
  await expect(page.getByRole('button', { name: 'Resume views' })).toBeVisible();
  // Past the last view comes the first.
  for (const place of [3, 1]) {
    await draw(1, [await centreOf('Next picture view')]);
    await expect(view(place)).toBeVisible();
    await page.waitForTimeout(400);
  }
  // The pause has to outlast these 5.5 seconds. View 2 may come only after the resume, without a
  // press on the next button.
  await page.waitForTimeout(5500);
  await expect(view(1)).toBeVisible();
  await draw(1, [await centreOf('Resume views')]);
  await expect(view(2)).toBeVisible();
});

test('apples in baskets keep the mark of the finger that counted them, and leave the answers in sight on a small phone', async ({ page, service }) => {
  await service.set({ classes: { Kabir: 'class-3' } });
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.clock.install();
  await page.goto('/discovery/class-3-maths');
  await page.getByRole('button', { name: /^Begin with / }).click();
  // The page's clock jumps a minute ahead and stands still, so a timer that Continue starts cannot
  // run out before the resume below.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  const apple = (basket: number, place: number) => page.getByTestId(`count-object-${basket}-${place}`).getByRole('checkbox');
  // In their first moment, and near the next row.
  await apple(0, 0).tap({ position: { x: 24, y: 8 } });
  await apple(2, 3).tap();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await page.clock.resume();
  await page.waitForTimeout(400);
  // A second tap takes the mark off this apple alone; the one in basket 2 must keep its own.
  await apple(0, 0).tap();
  await expect(apple(0, 0)).not.toBeChecked();
  await expect(apple(2, 3)).toBeChecked();
  await page.setViewportSize({ width: 360, height: 640 });
  await expect(page.getByText('Basket 3')).toBeInViewport({ ratio: 1 });
  for (const answer of ['7', '12', '16']) await expect(page.getByRole('radio', { name: answer })).toBeInViewport({ ratio: 1 });
});
