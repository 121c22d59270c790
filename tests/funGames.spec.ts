/*
 * Checks when the games are open and what a press on one does. A child needs all six activities of
 * the week, then gets the game in a second browser page, and finds the games locked again once the
 * service's clock has moved on by a week. An administrator is not bound to the week. There the
 * browser's refusal to open a window is imitated, and the message about it must go after a press
 * that works.
 */
import { weeklyActivities } from '../src/content/weekly/lookups';
import { expect, signIn, test } from './app';
import { playWeek } from './classMoves';

test('games open in the browser once the week’s activities are done', async ({ page, service }) => {
  const game = (status: string) => page.getByRole('button', { name: `Memory Match. ${status}` });
  // Five of six are finished, which leaves one. It is the entry at index 5 that is opened below.
  await playWeek(service.address, { finished: 5 });
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/fun-games');
  await expect(page.getByText('1 activity left to unlock games')).toBeVisible();
  await expect(game('Locked')).toBeDisabled();
  await page.getByRole('button', { name: 'My activities' }).click();
  await page.getByRole('button', { name: weeklyActivities('class-1', 1)[5]!.title }).click();
  await expect(page).toHaveURL(/\/activity\/w1-class-1-hindi$/);

  await playWeek(service.address, {});
  await page.goto('/fun-games');
  await expect(page.getByText('0 activities left to unlock games')).toBeVisible();
  // Listening starts before the tap, because the new page could otherwise open unnoticed. The
  // promise is awaited only afterwards.
  const website = page.context().waitForEvent('page');
  await game('Play on website ↗').tap();
  await expect((await website).getByRole('heading', { name: 'Memory Match' })).toBeVisible();
  expect((await website).url()).toBe(`${service.address}/fun#memory`);
  await page.bringToFront();

  // Another week has opened since.
  await service.clock(Date.now() + 7 * 86_400_000);
  await page.getByRole('button', { name: 'Star Catch. Play on website ↗' }).tap();
  await expect(game('Locked')).toBeVisible();
  // Still the app and the first game: the press on Star Catch opened nothing.
  expect(page.context().pages()).toHaveLength(2);
});

test('an administrator plays whatever the week, and is told when the browser blocks a game', async ({ page }) => {
  await signIn(page, 'Administrator');
  await page.goto('/fun-games');
  await expect(page.getByText('Verified admin access')).toBeVisible();
  const game = page.getByRole('button', { name: 'Snake Quest 100. Play on website ↗' });
  // A blocked window makes `open` return null. The real function is kept as `allowed`, so that it
  // can be put back below.
  await page.evaluate(() => Object.assign(window, { allowed: window.open, open: () => null }));
  await game.tap();
  await expect(page.getByText('The game could not open. Your saved learning is kept. Try again.')).toBeVisible();

  await page.evaluate(() => Object.assign(window, { open: (window as unknown as { allowed: typeof window.open }).allowed }));
  await page.waitForTimeout(400);
  const website = page.context().waitForEvent('page');
  await game.tap();
  // The game must get no handle on the window of the app that opened it.
  expect(await (await website).evaluate(() => window.opener)).toBeNull();
  await expect(page.getByText('The game could not open.')).toBeHidden();
});
