/*
 * Follows a signed-in child through the ABC book, which runs in an iframe: it turns its own pages,
 * can be paused, starts afresh after the app was in the background, and leads to writing and back
 * to learning.
 */
import { expect, setForeground, signIn, test } from './app';

test('the ABC book reads itself, waits when it is held, and leads to writing and back', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/learn');
  // The event is sent straight to the link, without the checks that a real click waits for.
  await page.frameLocator('iframe[title="Choose one"]').getByRole('link', { name: 'ABC with Uvi' }).dispatchEvent('click');
  const book = page.frameLocator('iframe[title="ABC with Uvi"]');
  await expect(book.getByRole('img', { name: 'Apple' })).toBeVisible();
  await expect(book.getByRole('link')).toHaveCount(0);
  await expect(book.getByRole('img', { name: 'Boy' })).toBeVisible();

  await book.getByRole('button', { name: 'Pause' }).click();
  // Boy is the second page, so after seven seconds the count must still be 2.
  await page.waitForTimeout(7000);
  await expect(book.getByText('2 / 26')).toBeVisible();
  await book.getByRole('button', { name: 'Continue' }).click();
  await expect(book.getByRole('img', { name: 'Cat' })).toBeVisible();

  // Whoever leaves the book finds it open at its first page again.
  const frame = page.locator('iframe[title="ABC with Uvi"]');
  await setForeground(page, false);
  // The frame has to be gone first, or the old book could answer the next check.
  await expect(frame).toHaveCount(0);
  await setForeground(page, true);
  await expect(book.getByText('1 / 26')).toBeVisible();

  await page.getByRole('button', { name: 'Write' }).click();
  await expect(page).toHaveURL(/group=upper&mode=write/);
  await expect(frame).toHaveCount(0);
  await page.goto('/alphabet-practice?group=upper');
  await expect(book.getByRole('img', { name: 'Apple' })).toBeVisible();
  await page.getByTestId('abc-back').click();
  await expect(page).toHaveURL(/\/learn$/);
});
