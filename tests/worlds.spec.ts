import { expect, signIn, test } from './app';

test.beforeEach(async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.getByRole('button', { name: 'Worlds', exact: true }).click();
});

test('a tapped bubble pops the others and opens its world', async ({ page }) => {
  const bubbles = page.frameLocator('iframe').getByRole('link');
  await expect(bubbles).toHaveCount(10);
  const boat = bubbles.filter({ hasText: 'Zirodu Vovo' });
  await expect(boat).toHaveAccessibleName('Zirodu Vovo. Turn the handle and watch the boat rise.');
  // Bubbles drift, and a child taps them all the same.
  await boat.dispatchEvent('click');
  await expect(page).toHaveURL(/\/harbor-town$/);
  await page.goBack();
  await expect(bubbles).toHaveCount(10);
  await expect(bubbles.last()).toBeVisible();
});

test('a dragged bubble moves and opens nothing', async ({ page }) => {
  const bubble = page.frameLocator('iframe').getByRole('link', { name: /^Dinosaur World/ });
  const from = (await bubble.boundingBox())!;
  const [x, y] = [from.x + from.width / 2, from.y + from.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 90, y + 150, { steps: 12 });
  await page.mouse.up();
  const to = (await bubble.boundingBox())!;
  expect(Math.hypot(to.x - from.x, to.y - from.y)).toBeGreaterThan(100);
  await expect(bubble).not.toHaveClass(/hidden/);
  await expect(page.frameLocator('iframe').locator('.tm-world-card-hidden')).toHaveCount(0);
});
