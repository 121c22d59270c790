import { expect, test } from './app';

test('the web edition opens under its own address and signs in there', async ({ page }) => {
  await page.goto('/app');
  await page.getByRole('button', { name: 'Weekly Activities' }).click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: 'Asha' }).click();
  await expect(page).toHaveURL(/\/app\/little-activities$/);
});

test('the web edition frames the dinosaurs’ valley, and leads back from it', async ({ page }) => {
  await page.goto('/app/dinosaur-world');
  await expect(page.getByText('Opening Dinosaur World')).toBeHidden();
  const valley = page.frameLocator('iframe[title="Dinosaur habitats"]');
  await expect(valley.getByRole('button', { name: 'Visit the next dinosaur' })).toBeVisible();
  await page.getByRole('link', { name: 'Back to Worlds' }).click();
  await expect(page).toHaveURL(/\/app\/?$/);
});
