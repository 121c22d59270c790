/*
 * Moves between the tabs of a child's page and checks that one step back still reaches Home,
 * however many tabs were visited. The Home tab leads there too, and Home itself shows no tabs.
 */
import { expect, signIn, test } from './app';

test('the bar below a child’s page returns to places that are open, so that back always leads Home', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  const home = page.getByRole('heading', { name: 'What will you play, Asha?' });
  await page.getByRole('button', { name: 'Worlds', exact: true }).click();
  for (const name of ['Activities', 'Stories', 'Worlds']) {
    await page.getByRole('tab', { name }).click();
    await expect(page.getByRole('tab', { name, selected: true })).toBeVisible();
  }
  await page.goBack();
  await expect(home).toBeVisible();
  await page.goForward();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(home).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
});
