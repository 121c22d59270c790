/*
 * Checks Home from the first opening to the doors behind its cards, for a guest and for a
 * signed-in child. Guests are led to Varumi from the cards, while a signed-in child reaches the
 * worlds or the sheet of the last card. The later tests use several fingers at once, where a
 * resting thumb or a spreading pair must not disturb the page.
 */
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

const cards = ['Worlds', 'Weekly Activities', 'Play Together', 'Learning Zone', 'Parent Zone'];

test.describe('the first start', () => {
  // Applies to this block alone; the other tests start without asking for the letters.
  test.use({ letters: true });

  test('shows seven letters, then Home', async ({ page }) => {
    await page.goto('/');
    await expect(page.frameLocator('iframe').getByRole('status', { name: 'Tembari' })).toBeVisible();
    for (const name of cards) await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
  });
});

test('every card of the guest Home leads to Varumi', async ({ page }) => {
  await page.goto('/');
  for (const name of cards) {
    await page.getByRole('button', { name, exact: true }).click();
    await expect(page.getByText('Hi, I’m Varumi!')).toBeVisible();
    await page.goBack();
  }
});

test('a screen that a lost network holds up comes when the network is back', async ({ page }) => {
  // Counts down with every matching request: the first two see 2 and 1 and are aborted, the third
  // sees 0 and goes through, which leaves -1. A value below zero at the end therefore proves that
  // the page asked again after both losses.
  let lost = 2;
  await page.route(/\/(language|shared)-\w+\.js/, (route) => (lost-- > 0 ? route.abort() : route.continue()));
  await page.goto('/language');
  await expect(page.getByRole('radio', { name: /English/ })).toBeVisible();
  expect(lost).toBeLessThan(0);
});

test('Home asks the child by name, and its last card closes again', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await expect(page.getByRole('heading', { name: 'What will you play, Asha?' })).toBeVisible();
  await page.getByRole('button', { name: 'Parent Zone' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // The locator is strict, so this also fails if the sheet ever holds more than one button.
  await sheet.getByRole('button').click();
  await expect(sheet).toBeHidden();
});

test('a thumb that rests on Home keeps no hasty child from the worlds', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  const { rest, drawHastily, lift } = await fingersOn(page);
  const thumb = { x: 5, y: 600 };
  await rest(0, [thumb]);
  const middle = await middleOf(page.getByRole('button', { name: 'Worlds', exact: true }));
  // Two quick strokes of a second finger while the thumb is still down: the first slips 9 to the
  // right and 6 down, the second stays on its point.
  await drawHastily(1, [[middle, { x: middle.x + 9, y: middle.y + 6 }], [middle]]);
  await lift(0, thumb);
  // A bubble never stands still for a click.
  await page.frameLocator('iframe').getByRole('link', { name: /^Zirodu Vovo/ }).press('Enter');
  await expect(page).toHaveURL(/\/harbor-town$/);
});

test('the app stays as large as it is under two fingers that part', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  const { rest, move } = await fingersOn(page);
  await rest(0, [{ x: 160, y: 400 }]);
  await rest(1, [{ x: 200, y: 400 }]);
  // The fingers start 40 apart and end at 40 and 320, which is 280 apart: a sevenfold spread that
  // would clearly enlarge a page that can be zoomed.
  for (const way of [10, 40, 80, 120]) {
    await move(0, [{ x: 160 - way, y: 400 }]);
    await move(1, [{ x: 200 + way, y: 400 }]);
  }
  expect(await page.evaluate(() => visualViewport!.scale)).toBe(1);
});
