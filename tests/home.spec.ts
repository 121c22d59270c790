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

test('a screen that a lost network holds up comes when the network is back', async ({ page }) => {
  let lost = 2;
  await page.route(/\/others-\w+\.js/, (route) => (lost-- > 0 ? route.abort() : route.continue()));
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
  await sheet.getByRole('button').click();
  await expect(sheet).toBeHidden();
});
