/*
 * Plays the nursery week inside the whole app, with a service whose answers a test can set and
 * whose calls it can read. Each test starts on the weekly page of a signed-in child. A turn is
 * played in the activity's frame, the app sends its result to the service, and the card then shows
 * it as finished. Some tests break this path by withholding the confirmation or the network, and
 * expect the app to take it up again later.
 */
import type { Page } from '@playwright/test';
import { aMomentLater, expect, setForeground, setNetwork, signIn, test } from './app';
import { makeMove } from './nurseryMoves';

/**
 * Not every call to this path has to carry a turn. The tests count a call as a save only when its
 * body has a p_result.
 */
const progress = '/rest/v1/rpc/tembari_nursery_progress_v8';

test.beforeEach(async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.getByRole('button', { name: 'Weekly Activities', exact: true }).click();
  await expect(page.getByText('Remaining 21')).toBeVisible();
});

/**
 * A card's state is part of its name, so the match has to be exact: "Red and Yellow" must not find
 * "Red and Yellow, finished".
 */
const card = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** The frame that plays the activity, once the child may touch it. */
async function openActivity(page: Page, title = 'Red and Yellow') {
  await card(page, title).click();
  // The activity is known by a function name in its own document, which tells its frame from
  // others in the app.
  const stage = page.locator('iframe[srcdoc*="tembariNurseryActive"]');
  await expect(stage.contentFrame().getByRole('button', { name: 'Show me' })).toBeVisible();
  // A frame locator can only find elements. makeMove needs the real frame, to ask it for the next
  // move and to add its offset to the pointer.
  return (await (await stage.elementHandle())!.contentFrame())!;
}

async function playToEnd(page: Page) {
  const frame = await openActivity(page);
  // The frame is taken away when the turn is over, which ends the loop. This can happen in the
  // middle of a move; the error is swallowed, and the condition decides whether to go on.
  while (!frame.isDetached()) await makeMove(page, frame).catch(() => undefined);
}

test('a closed week shows its pictures, and what it waits for', async ({ page }) => {
  await page.getByRole('tab', { name: 'Week 2, Sort and try, locked' }).click();
  await expect(page.getByText('Finish Week 1 first')).toBeVisible();
  await expect(card(page, 'First, Then, locked')).toBeDisabled();
  await page.getByRole('tab', { name: 'Week 1, Notice and name' }).click();
  await expect(card(page, 'Red and Yellow')).toBeEnabled();
});

test('a finished activity is saved only when the service says so', async ({ page, service }) => {
  await service.set({ confirmCompletions: false });
  await playToEnd(page);
  await expect(page.getByText('Let’s save your turn.')).toBeVisible();
  await service.set({ confirmCompletions: true });
  await page.getByRole('button', { name: 'Save again' }).click();
  await expect(page.getByText('Saved in My Week')).toBeVisible();
  // Calls without a result become an empty list and vanish. The others are joined end to end, so
  // two saves of four colours make eight entries. The same four twice means that "Save again"
  // sends the turn unchanged.
  const saves = (await service.log(progress)).flatMap(({ body }) => (body as { p_result: unknown }).p_result ?? []);
  expect(saves).toEqual([...Array(2)].flatMap(() => ['red', 'yellow', 'red', 'yellow']));

  await page.getByRole('button', { name: 'My Week' }).click();
  await expect(card(page, 'Red and Yellow, finished')).toBeVisible();
  await expect(page.getByText('Completed 1')).toBeVisible();
});

test('a turn that ended without a network is saved when the app opens again', async ({ page, service }) => {
  const frame = await openActivity(page);
  // The network goes only after the activity has been opened, so the turn itself can be played to
  // its end without it.
  await setNetwork(page, false);
  while (!frame.isDetached()) await makeMove(page, frame).catch(() => undefined);
  await expect(page.getByRole('button', { name: 'Save again' })).toBeVisible();
  await page.getByRole('button', { name: 'Back to My Week' }).click();
  await expect(page.getByText('Your progress could not be loaded. Please try again.')).toBeVisible();

  await setNetwork(page, true);
  // The start screen alone has to send the turn that was kept. The weekly page is opened only
  // after the service has logged it, so it cannot be what sent it.
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Open profile menu' })).toBeVisible();
  await expect.poll(async () => (await service.log(progress)).filter(({ body }) => (body as { p_result: unknown }).p_result)).toHaveLength(1);
  await page.getByRole('button', { name: 'Weekly Activities', exact: true }).click();
  await expect(card(page, 'Red and Yellow, finished')).toBeVisible();
});

test('a turn that was never saved outlives a log-out', async ({ page, service }) => {
  await service.set({ confirmCompletions: false });
  await playToEnd(page);
  await expect(page.getByText('Let’s save your turn.')).toBeVisible();
  await aMomentLater(page);
  await page.goto('/parent');
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByRole('button', { name: 'Worlds', exact: true })).toBeVisible();
  // The service confirms again only after the log-out. A card that is finished now must come from
  // a turn that was kept across it.
  await service.set({ confirmCompletions: true });
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.getByRole('button', { name: 'Weekly Activities', exact: true }).click();
  await expect(card(page, 'Red and Yellow, finished')).toBeVisible();
});

test('the service speaks what the app does not carry, a sentence at a time', async ({ page, service }) => {
  await openActivity(page, 'Who Ate My Snack?');
  const spoken = async () => (await service.log('/api/learning/v2/recording')).map(({ body }) => (body as { text: string }).text);
  // Two sentences have to arrive as two requests, in the order in which they are spoken.
  await expect.poll(spoken).toEqual(['Look closely, then hide one.', 'What is gone?']);
});

test('an activity for another age leads back to the child’s own', async ({ page }) => {
  await page.goto('/nursery/n3-1-pelu-apples');
  await expect(page.getByText('This activity belongs to the Nursery plan.')).toBeVisible();
  await page.getByRole('button', { name: 'Back to My Week' }).click();
  await expect(card(page, 'Red and Yellow')).toBeEnabled();
});

test('an activity waits for a child who went away, and changes its language', async ({ page }) => {
  const frame = await openActivity(page);
  await setForeground(page, false);
  await setForeground(page, true);
  // A locator is looked up anew at each use, so this one also finds the sheet of the second pause
  // after the first has closed.
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('A little pause')).toBeVisible();
  // The sheet belongs to the app and the class to the page in the frame. Checking both shows that
  // the pause reached the activity, too.
  expect(await frame.evaluate(() => document.body.classList.contains('paused'))).toBe(true);
  await sheet.getByRole('button', { name: 'Keep playing' }).click();
  await expect.poll(() => frame.evaluate(() => document.body.classList.contains('paused'))).toBe(false);

  await page.getByRole('button', { name: 'Pause activity' }).click();
  await sheet.getByRole('radio', { name: 'Hinglish' }).click();
  await expect(page.getByRole('heading', { name: 'Laal aur peela' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Khel roko' })).toBeVisible();
});
