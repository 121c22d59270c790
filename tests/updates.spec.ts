/*
 * Checks two moments when an open tab is older than the app: a script that can no longer be
 * fetched, and a database that a newer version wants to open.
 */
import { expect, signIn, test } from './app';

test('a page of an app that was renewed meanwhile gets the new one at the next try', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  let gone = true;
  // The script answers 404 until a whole page has loaded again, so a retry without a reload would
  // fail once more.
  await page.route(/ourHomeDocument/, (route) => (gone ? route.fulfill({ status: 404 }) : route.continue()));
  await page.goto('/our-home');
  await expect(page.getByText('This world couldn’t open.')).toBeVisible();
  // The new page knows its own scripts.
  page.on('load', () => (gone = false));
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.frameLocator('iframe[srcdoc*="TEMBARI_HOST_ACTIVE"]').getByRole('button').first()).toBeVisible();
});

test('a tab that stayed open does not keep a newer app from the database', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  const newer = await page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        const opening = indexedDB.open('tembari', 2);
        // A blocked event comes when an older connection stays open despite being asked to close.
        opening.onblocked = () => resolve('waits');
        opening.onsuccess = () => resolve('open');
      }),
  );
  expect(newer).toBe('open');
});
