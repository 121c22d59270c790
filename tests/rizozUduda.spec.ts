/** Two children in the world of small number games. */
import { expect, signIn, test } from './app';

test('apples for seven rupees: ten are too many, and the tick stays', async ({ page, service }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/learn?world=maths');
  const maths = page.frameLocator('iframe[title="Rizoz Ududa"]');
  const pay = (rupees: number) => maths.getByRole('button', { name: `coin ${rupees}` }).click();
  const money = maths.getByRole('button', { name: /^Money/ });
  await money.click();
  await expect.poll(async () => JSON.stringify(await service.log())).toContain('These apples cost 7 rupees.');

  await pay(5);
  await pay(5);
  await expect(maths.getByRole('status')).toHaveText('Look again. Try another piece.');
  await pay(2);
  await expect(maths.getByRole('status')).toHaveText('✓ Money');

  await page.reload();
  await expect(money.getByRole('img', { name: 'Completed' })).toBeVisible();
  await maths.getByRole('button', { name: 'Learning Zone' }).click();
  await expect(page).toHaveURL(/\/learn$/);
});

test('three parcels, counted on the boat, tick their game on the shelf', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/learn?world=maths');
  const maths = page.frameLocator('iframe[title="Rizoz Ududa"]');
  await maths.getByRole('button', { name: 'Age 2' }).click();
  await maths.getByRole('button', { name: 'Count to three' }).click();
  for (const parcel of [1, 2, 3]) {
    await page.getByRole('button', { name: `Parcel ${parcel}` }).click();
    // The boat rocks all the time.
    await page.getByRole('button', { name: 'Boat deck' }).click({ force: true });
  }
  await expect(page.getByText('Three!')).toBeVisible();
  await page.getByRole('button', { name: 'Back to Activities' }).click();
  await maths.getByRole('button', { name: 'Age 2' }).click();
  await expect(maths.getByRole('button', { name: /^Count to three/ }).getByRole('img', { name: 'Completed' })).toBeVisible();
});
