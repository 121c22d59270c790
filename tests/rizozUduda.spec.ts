/** Kabir pays for apples, and the tick of the game outlives a reload. */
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
