/** Space World from the menu of worlds to a friend on Mercury, what the app remembers of it, and how its page lives in the app. */
import type { FrameLocator, Page } from '@playwright/test';
import spacePage from '../generated/pages/space';
import { injectWorldDocument } from '../src/playroom/worldDocument';
import { beginning } from '../src/worlds/host/pageCalls';
import { aMomentLater, expect, signIn, test } from './app';
import { fingersOn } from './fingers';

/**
 * The frame is recognised by a word inside its own document, and the locator is looked up anew at
 * each use, so one made before a reload also finds the frame that comes after it.
 */
const spaceOf = (page: Page) => page.frameLocator('iframe[srcdoc*="PLAYROOM_CONFIG"]');

/** The app hides the page's own bars; they still answer as they would a screen reader. */
const press = (space: FrameLocator, name: string | RegExp) => space.getByRole('button', { name, includeHidden: true }).dispatchEvent('click');
/**
 * Waits for the picture by the words it is described with, which is how these tests know which
 * place the page is showing.
 */
const picture = (space: FrameLocator, name: string) => expect(space.getByRole('img', { name })).toBeVisible();

/**
 * Takes the app from an opened world down to Big Crater and hands back the frame for further
 * steps. It expects the world to begin at the whole Solar System, so it can be used again after a
 * reload or a second try.
 */
async function landOnMercury(page: Page) {
  const space = spaceOf(page);
  await expect(page.getByRole('button', { name: 'Back', exact: true })).toBeVisible();
  await picture(space, 'The Solar System. Choose a planet.');
  await press(space, 'Fly to Mercury');
  await picture(space, 'Mercury. Choose a place to land.');
  // A landing press may come to nothing at first. Each round presses again and gives the title
  // half a second to change, until it does or the test runs out of time.
  await expect(async () => {
    await press(space, 'Land at Big Crater');
    await expect(space.locator('#t-title')).toHaveText('Big Crater', { timeout: 500 });
  }).toPass();
  return space;
}

test('a child flies to Mercury and greets a friend, who is still a friend after a reload', async ({ page, service }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.getByRole('button', { name: 'Worlds' }).click();
  await page.frameLocator('iframe[srcdoc*="worlds-catalog"]').getByRole('link', { name: 'Space World' }).dispatchEvent('click');
  const space = await landOnMercury(page);
  const strangers = space.getByRole('button', { name: 'Find a hidden friend', includeHidden: true });
  await expect(strangers).toHaveCount(3);
  await strangers.first().dispatchEvent('click');
  await aMomentLater(page);
  // The locator for the strangers is kept across the reload. It counts afresh each time: three
  // before the greeting, two afterwards, with Sizzle Snail now under its own name.
  await page.reload();
  await landOnMercury(page);
  await expect(strangers).toHaveCount(2);
  await expect(space.getByRole('button', { name: 'Sizzle Snail', includeHidden: true })).toHaveCount(1);

  // This is a real click at a spot on the screen, unlike the dispatched ones before it.
  await page.mouse.click(180, 300);
  // The visit reaches the service in its own time, so its log is asked again and again. Other
  // visits may stand beside the wanted one.
  await expect.poll(async () => (await service.log('/rest/v1/rpc/tembari_family_visit')).map(({ body }) => body)).toContainEqual(
    expect.objectContaining({ p_activity: 'world:space', p_ticket: expect.any(String) }),
  );
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page).toHaveURL(/\/dadova-ravidivi$/);
});

test('a page that breaks says so, and another try finds everything again', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/playroom?world=space');
  const space = await landOnMercury(page);
  await space.getByRole('button', { name: 'Find a hidden friend', includeHidden: true }).first().dispatchEvent('click');
  await aMomentLater(page);
  // The mistake is made inside a timer, so that it goes uncaught in the page itself. Thrown
  // directly, it would only make this call fail in the test. The void keeps the timer's number
  // from being returned.
  await space.locator('body').evaluate(() => void setTimeout(() => (undefined as unknown as () => void)()));
  await expect(page.getByText('World couldn’t open')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await landOnMercury(page);
  await expect(space.getByRole('button', { name: 'Sizzle Snail', includeHidden: true })).toHaveCount(1);
});

/**
 * Takes the place of the native app's bridge: each message the page posts is parsed and kept in
 * window.heard, in the order it came.
 */
const ear = '<script>window.heard=[];window.ReactNativeWebView={postMessage:(text)=>heard.push(JSON.parse(text))}</script>';
/**
 * The filter runs inside the page, which can't see the test's variables, so the wanted type is
 * handed over as an argument.
 */
const heard = (page: Page, type: string) =>
  page.evaluate((wanted) => (window as unknown as { heard: { type: string; value?: unknown }[] }).heard.filter((message) => message.type === wanted), type);
/**
 * What the app remembers is a map from storage key to saved text. One friend, the seal, is already
 * found here, and a later test looks for it in localStorage.
 */
const memory = { 'tembari-space-world-v1': '{"found":{"seal":5},"visited":{}}' };

/** The page alone, as the app would show it. */
async function enter(page: Page, active = true) {
  const text = injectWorldDocument(spacePage, { startWorld: 'space', language: 'en', memory });
  // The ear goes right behind the opening head tag, ahead of whatever else the head holds, so that
  // scripts there already find a bridge to post to.
  await page.setContent(beginning(text, active).replace(/<head[^>]*>/, (head) => head + ear));
  await expect.poll(() => heard(page, 'world-ready')).toHaveLength(1);
}
const turn = (page: Page, active: boolean) => page.evaluate((next) => window.TembariHostLifecycle!(next), active);

test('the page rests while the app lets it, and tells what it kept before it does', async ({ page }) => {
  await enter(page, false);
  // Counts animation frames and interval ticks for 200 ms and tells whether there were any at all.
  // The wait itself uses setTimeout, which therefore has to go on working while the page rests.
  const drawn = () =>
    page.evaluate(async () => {
      let frames = 0;
      requestAnimationFrame(() => (frames += 1));
      const ticks = setInterval(() => (frames += 1), 10);
      await new Promise((done) => setTimeout(done, 200));
      clearInterval(ticks);
      return frames > 0;
    });
  expect(await drawn()).toBe(false);
  await turn(page, true);
  expect(await drawn()).toBe(true);

  expect(await page.evaluate(() => Object.keys(JSON.parse(localStorage.getItem('tembari-space-world-v1')!).found))).toEqual(['seal']);
  // Five quick saves, one text of 65,537 characters and one foreign key all happen in a single
  // call, followed by the order to rest. The messages are read straight after that order, so the
  // save has to be posted before it returns. One message is expected, holding '4', the last of the
  // five: neither the long text nor the other key may show up.
  const saves = await page.evaluate(() => {
    for (let time = 0; time < 5; time += 1) localStorage.setItem('tembari-space-world-v1', `${time}`);
    localStorage.setItem('tembari-space-world-v1', 'x'.repeat(65_537));
    localStorage.setItem('another', 'x');
    window.TembariHostLifecycle!(false);
    return (window as unknown as { heard: { type: string }[] }).heard.filter(({ type }) => type === 'world-memory');
  });
  expect(saves).toEqual([{ type: 'world-memory', value: { 'tembari-space-world-v1': '4' } }]);

  await turn(page, true);
  await page.evaluate(() => window.TembariHostBack!());
  expect(await heard(page, 'exit')).toHaveLength(1);
  // Looks back over the whole test: nothing since the page was entered may have been reported as
  // an error.
  expect(await heard(page, 'world-error')).toEqual([]);
});

test('two fingers lead out of a place step by step, beside a thumb that only rests', async ({ page }) => {
  await enter(page);
  // The plain clicks below need buttons that can be seen and hit, unlike the dispatched presses
  // used inside the app.
  await page.evaluate(() => document.documentElement.classList.remove('tembari-immersive'));
  const title = page.locator('#t-title');
  await page.getByRole('button', { name: 'Fly to Mars' }).click();
  await expect(title).toHaveText('Mars');
  await expect(async () => {
    await page.getByRole('button', { name: 'Land at Huge Canyon' }).click();
    await expect(title).toHaveText('Huge Canyon', { timeout: 500 });
  }).toPass();
  await page.waitForTimeout(1000);

  const { rest, move, lift } = await fingersOn(page);
  // Two fingers start 400 pixels apart, at 200 and 600, and each moves 20 pixels inward in nine
  // steps. They end at 380 and 420, only 40 apart, and are lifted there.
  const together = async () => {
    await rest(1, [{ x: 180, y: 200 }]);
    await rest(2, [{ x: 180, y: 600 }]);
    for (let step = 1; step <= 9; step += 1) {
      await move(1, [{ x: 180, y: 200 + 20 * step }]);
      await move(2, [{ x: 180, y: 600 - 20 * step }]);
    }
    await lift(1, { x: 180, y: 380 });
    await lift(2, { x: 180, y: 420 });
  };
  // One pinch leads up one step only: from Huge Canyon to Mars, and the next from Mars to the
  // Solar System. The pause between them lets the first change finish.
  await together();
  await expect(title).toHaveText('Mars');
  await page.waitForTimeout(1000);
  await together();
  await expect(title).toHaveText('Solar System');
});
