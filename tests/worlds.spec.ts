/*
 * Opens the picker of ten worlds as a signed-in child and checks that a tap on a bubble is told
 * from a drag. The set-up leaves the picker ready, with its links counted inside the iframe, and
 * the tests then touch bubbles by mouse, touchscreen or numbered fingers. What happened is read in
 * two places: the address of the outer page shows that a world opened, and the hidden cards inside
 * the frame show that the others popped.
 */
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

test.beforeEach(async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.getByRole('button', { name: 'Worlds', exact: true }).click();
  await expect(page.frameLocator('iframe').getByRole('link')).toHaveCount(10);
  // A second tap that was still meant for Home opens nothing here.
  await page.waitForTimeout(400);
});

test('a tapped bubble pops the others and opens its world', async ({ page }) => {
  const picker = page.frameLocator('iframe');
  const bubbles = picker.getByRole('link');
  await expect(bubbles).toHaveCount(10);
  // Bubbles never rest, so the finger goes where this one is now.
  const { x, y } = await middleOf(picker.getByRole('link', { name: 'Zirodu Vovo. Turn the handle and watch the boat rise.' }));
  await page.touchscreen.tap(x, y);
  // The fourth match exists once at least four cards are hidden, so this waits for the popping
  // without counting on an exact moment.
  await expect(picker.locator('.tm-world-card-hidden').nth(3)).toBeAttached();
  await expect(page).toHaveURL(/\/harbor-town$/);
  await page.goBack();
  await expect(bubbles).toHaveCount(10);
  // Coming back has to restore the popped bubbles too, not just the links.
  await expect(picker.locator('.tm-world-card-hidden')).toHaveCount(0);
});

test('a dragged bubble moves and opens nothing', async ({ page }) => {
  const picker = page.frameLocator('iframe');
  const bubble = picker.getByRole('link', { name: /^Dinosaur World/ });
  const { draw } = await fingersOn(page);
  const before = await middleOf(bubble);
  // A slide of 7 pixels by finger is already a drag and must open nothing. The middle is read
  // again afterwards, because the bubble has moved.
  await draw(0, [before, { x: before.x + 7, y: before.y }]);
  const { x, y } = await middleOf(bubble);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 90, y + 150, { steps: 12 });
  await page.mouse.up();
  const after = await middleOf(bubble);
  // The mouse travels about 175 pixels, from 90 across and 150 down. Asking for more than 100
  // leaves room for the bubble's own movement.
  expect(Math.hypot(after.x - x, after.y - y)).toBeGreaterThan(100);
  await expect(picker.locator('.tm-world-card-hidden')).toHaveCount(0);
});

test('beside a resting thumb, a tap that slides opens its world', async ({ page }) => {
  const picker = page.frameLocator('iframe');
  const { rest, draw } = await fingersOn(page);
  const thumb = await middleOf(picker.getByRole('link', { name: /^Dinosaur World/ }));
  // The thumb stays down for the rest of the test, having moved about 3.6 pixels.
  await rest(0, [thumb, { x: thumb.x + 3, y: thumb.y + 2 }]);
  const { x, y } = await middleOf(picker.getByRole('link', { name: /^Zirodu Vovo/ }));
  // A slide of 4 across and 3 down is 5 pixels long and still counts as a tap, unlike the 7 pixels
  // of the drag above.
  await draw(1, [{ x, y }, { x: x + 4, y: y + 3 }]);
  await expect(page).toHaveURL(/\/harbor-town$/);
});
