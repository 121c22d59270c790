/*
 * Opens worlds and games in frames of the app and checks what passes between the two: the app
 * going to the background, a load that fails, and the ways back out. Each test starts from a
 * signed-in child and enters by address. The failures are staged to end, in the browser for a
 * world's script and at the service for a game, so that the retry button has something to succeed
 * with.
 */
import { expect, loseCalls, setForeground, signIn, test } from './app';

test.beforeEach(({ page }) => signIn(page, 'Asha (3 years, Nursery)'));

test('a world opens behind its opening, rests while the app is away, and leads back to the worlds', async ({ page }) => {
  await page.goto('/our-home');
  const house = page.frameLocator('iframe[title=""]').first();
  // Asks inside the frame, where a class on the root marks the rest. Callers poll it, as the frame
  // may follow the app a moment later.
  const resting = () => house.locator('html').evaluate((root) => root.classList.contains('paused'));
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible();
  await expect.poll(resting).toBe(false);
  await setForeground(page, false);
  await expect.poll(resting).toBe(true);
  await setForeground(page, true);
  await expect.poll(resting).toBe(false);
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
});

test('a world that cannot be fetched says so and comes at the next try', async ({ page }) => {
  const script = /ourHomeDocument/;
  const network = await loseCalls(page, script);
  await page.goto('/our-home');
  await expect(page.getByText('This world couldn’t open.')).toBeVisible();
  network.lost = false;
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.frameLocator('iframe[srcdoc*="TEMBARI_HOST_ACTIVE"]').getByRole('button').first()).toBeVisible();
});

test('the service’s game for two leads home, and nowhere else', async ({ page }) => {
  await page.goto('/play-together');
  const game = page.frameLocator('iframe[title="Play Together"]');
  for (const food of ['tomato', 'banana', 'apple']) await game.getByRole('button', { name: food }).click();
  await expect(game.getByRole('button', { name: 'Take our picture' })).toBeVisible();
  await game.getByRole('link', { name: 'Lunch ideas' }).click();
  await expect(game.getByRole('heading', { name: /Lunch is ready/ })).toBeVisible();
  // Lunch opened within the frame, so the app's own address must not have moved; the Home link
  // below is the one that moves it.
  await expect(page).toHaveURL(/\/play-together$/);
  await game.getByRole('link', { name: 'Home' }).click();
  await expect(page).toHaveURL(/:\d+\/$/);
});

test('a game that cannot be had says so and comes at the next try', async ({ page, service }) => {
  await service.fault({ path: '/play-together/', status: 503, times: 1 });
  await page.goto('/play-together');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.frameLocator('iframe[title="Play Together"]').getByRole('heading')).toBeVisible();
});
