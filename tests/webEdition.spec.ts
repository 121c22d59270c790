import { expect, test } from './app';

test('the web edition opens under its own address and signs in there', async ({ page }) => {
  await page.goto('/app');
  await page.getByRole('button', { name: 'Weekly Activities' }).click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: 'Asha' }).click();
  await expect(page).toHaveURL(/\/app\/little-activities$/);
});
