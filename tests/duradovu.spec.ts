/** Duradovu by touch: an island opens and closes, and its tune goes along to the next one. */
import type { Locator, Page } from '@playwright/test';
import duradovuPage from '../generated/pages/duradovu';
import { injectWorldDocument } from '../src/playroom/worldDocument';
import { beginning } from '../src/worlds/host/pageCalls';
import { aMomentLater, expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

// The fixed coordinates in the tests below belong to this size, except where a test sets its own.
// The x of 180 in `middle` is half of the 360 px width.
test.use({ viewport: { width: 360, height: 800 }, hasTouch: true });

/**
 * The world lives in an iframe that is filled through srcdoc, so page locators do not see into it.
 * A frame locator is looked up anew at each use, which is why `world` still works after the
 * reload.
 */
const worldOf = (page: Page) => page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]');
const back = (page: Page) => page.getByRole('button', { name: 'Back', exact: true }).click();
const middle = { x: 180, y: 270 };

test('a tune from one island is welcome on the next, beside a resting thumb', async ({ page, service }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/playroom?world=duradovu&island=comet');
  const world = worldOf(page);
  const title = world.locator('#title');
  const toys = world.locator('.toy-actions').getByRole('button');
  await expect(title).toHaveText('Comet Island');
  expect(await toys.evaluateAll((all) => all.map((toy) => toy.getAttribute('aria-label')))).toEqual(['Bell', 'Magnet', 'Moon', 'Stars']);
  // The island leaves the address once it has opened, so the reload further down can expect no
  // island to be open.
  await expect(page).toHaveURL(/\/playroom\?world=duradovu$/);

  // Nothing was touched, so it closes at once.
  await back(page);
  await expect(title).toBeHidden();
  await expect(world.getByText('Swipe to explore. Tap to play.')).toBeVisible();
  // No toy has been played yet, so there is no tune to offer. The same button must appear after
  // the second visit.
  await expect(world.getByRole('button', { name: 'Hear your tune' })).toBeHidden();

  const { draw, rest, lift } = await fingersOn(page);
  // Finger 1 does the tapping, because finger 0 is the thumb that rests on the page meanwhile.
  const touch = async (thing: Locator) => draw(1, [await middleOf(thing)]);
  await draw(1, [middle]);
  await expect(title).toHaveText('Comet Island');
  await expect(toys.first()).toBeInViewport();
  await rest(0, [{ x: 350, y: 560 }]);
  // Four taps in a row, each drifting 5 px right and 4 px down: the first goes from (60, 690) to
  // (65, 694). They land while the thumb is still down.
  for (const x of [60, 130, 200, 270]) await draw(1, [{ x, y: 690 }, { x: x + 5, y: 694 }]);
  for (const toy of await toys.all()) await touch(toy);
  await lift(0, { x: 350, y: 560 });
  await back(page);
  await expect(title).toBeHidden();
  await expect(world.getByRole('button', { name: 'Hear your tune' })).toBeVisible();

  // The moon lies to the left.
  await draw(1, Array.from({ length: 14 }, (_, step) => ({ x: 50 + 20 * step, y: 560 })));
  // The tap is repeated together with its check, so one that opens nothing, for instance while the
  // view still moves, is made again after 1.5 seconds.
  await expect(async () => {
    await draw(1, [middle]);
    await expect(title).toHaveText('Moon Island', { timeout: 1500 });
  }).toPass();
  const guest = world.getByRole('button', { name: 'A tune from Comet Island' });
  await expect(async () => {
    await touch(guest);
    await expect(guest).toBeHidden({ timeout: 500 });
  }).toPass();
  await back(page);
  await expect(title).toBeHidden();

  await touch(world.getByRole('button', { name: 'Turn sound off' }));
  await expect(world.getByRole('button', { name: 'Turn sound on' })).toBeVisible();
  await aMomentLater(page);
  // The choice of sound has to survive a fresh load, not merely show on the button.
  await page.reload();
  await expect(world.getByRole('button', { name: 'Turn sound on' })).toBeVisible();
  await expect(title).toBeHidden();
  // With no island open, Back leaves the world instead of closing something inside it.
  await back(page);
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
  expect(await service.log('/rest/v1/rpc/tembari_family_visit')).toEqual([]);
});

test('an island that is asked for while the page rests opens when it wakes, and what is remembered goes through the app', async ({ page }) => {
  const text = injectWorldDocument(duradovuPage, { startWorld: 'duradovu', language: 'hinglish', memory: {}, glowMemory: { mute: 'true' } });
  const ear = '<script>window.told=[];window.ReactNativeWebView={postMessage:(text)=>told.push(JSON.parse(text))}</script>';
  // A function as the replacement keeps the head tag as it was matched, attributes included. The
  // listener goes right behind it, so it exists before later scripts send their first message.
  await page.setContent(beginning(text, false).replace(/<head[^>]*>/, (head) => head + ear));
  /** What the app has heard since it was asked last. */
  const told = () => page.evaluate<{ type: string; value?: unknown }[]>('told.splice(0)');
  // This looks at the list without emptying it. Polling with `told()` would throw away the
  // messages of earlier rounds.
  await expect.poll(() => page.evaluate("told.some(({ type }) => type === 'world-ready')")).toBe(true);

  // Both calls answer false while the page rests, yet the moon is remembered: waking the page
  // opens it and tells the app.
  expect(await page.evaluate(() => ['garden', 'moon'].map((key) => window.TembariOpenGlowIsland!(key)))).toEqual([false, false]);
  await expect(page.locator('#title')).toBeHidden();
  await page.evaluate(() => window.TembariHostLifecycle!(true));
  await expect(page.locator('#title')).toHaveText('Chanda Tapu');
  expect(await told()).toContainEqual({ type: 'glow-island-opened', value: 'moon' });

  const kept = await page.evaluate(() => {
    const store = window.TembariGlowStore!;
    // Only one of these four writes may reach the app. The page began with 'true', the second
    // 'false' changes nothing, and the value of nine letters is not taken, which leaves the first
    // 'false'.
    for (const mute of ['true', 'false', 'false', 'x'.repeat(9)]) store.setItem('duradovu-v1-mute', mute);
    store.setItem('duradovu-v1-songs', '[]');
    // A name counts only with its prefix, so plain 'mute' reads as null, and so do the songs that
    // were set to '[]'. The message to the app carries the key without the prefix.
    return ['duradovu-v1-mute', 'duradovu-v1-songs', 'mute'].map((name) => store.getItem(name));
  });
  expect(kept).toEqual(['false', null, null]);
  expect((await told()).filter(({ value }) => (value as { key?: string }).key === 'mute')).toEqual([{ type: 'glow-save', value: { key: 'mute', data: 'false' } }]);

  // A toy that a finger still meets while its room closes does nothing.
  await page.evaluate(() => {
    // Both calls run in one script, so no frame or timer can come between the closing and the
    // click.
    window.TembariHostBack!();
    document.getElementById('try-toy')!.click();
  });
  await expect(page.locator('#title')).toBeHidden();
  const types = (await told()).map(({ type }) => type);
  expect(types).toContain('world-back-handled');
  expect(types).not.toContain('world-error');
  // The first Back closed the island and was handled inside. With none open, the next one has to
  // ask the app to exit.
  await page.evaluate(() => window.TembariHostBack!());
  expect((await told()).at(-1)).toEqual({ type: 'exit' });
});

test('a turned phone shows an island, and not what lies between two', async ({ page }) => {
  await page.setContent(injectWorldDocument(duradovuPage, { startWorld: 'duradovu', language: 'en', memory: {}, glowMemory: { mute: 'true' } }));
  const { draw } = await fingersOn(page);
  // The turn comes after the page is loaded, so the world has to arrange itself anew. The tap at
  // (400, 180) then meets the exact middle of the window.
  await page.setViewportSize({ width: 800, height: 360 });
  await draw(0, [{ x: 400, y: 180 }]);
  await expect(page.locator('#title')).toHaveText('Pin Island');
});

test('a finger that slid on a drum and stays leaves the other toys to the next one', async ({ page }) => {
  await page.setContent(injectWorldDocument(duradovuPage, { startWorld: 'duradovu', language: 'en', memory: {}, glowMemory: { mute: 'true' } }));
  await page.evaluate(() => window.TembariOpenGlowIsland!('pin'));
  const seed = page.getByRole('button', { name: 'Seed' });
  const { x, y } = await middleOf(page.getByRole('button', { name: 'Mushroom' }));
  const { move, rest } = await fingersOn(page);
  // The finger slides 14 px in two moves and is never lifted in this test.
  await rest(0, [{ x, y }, { x: x + 12, y }, { x: x + 14, y }]);
  await page.waitForTimeout(600);
  // It trembles.
  await move(0, [{ x: x + 15, y }]);
  // Finger 1 stays down too, so that the pressed look can be seen while it lasts.
  await rest(1, [await middleOf(seed)]);
  await expect(seed).toHaveClass(/pressed/);
});
