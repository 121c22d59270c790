import { expect, signIn, test } from './app';

const cards = ['Worlds', 'Weekly Activities', 'Play Together', 'Learning Zone', 'Parent Zone'];

test.describe('the first start', () => {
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

test('Home asks the child by name, and its last card closes again', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await expect(page.getByRole('heading', { name: 'What will you play, Asha?' })).toBeVisible();
  await page.getByRole('button', { name: 'Parent Zone' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await sheet.getByRole('button').click();
  await expect(sheet).toBeHidden();
});
