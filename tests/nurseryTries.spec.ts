/** What an activity says to a child's other tries: not every tap is the right one. */
import { expect, test, type Page } from '@playwright/test';
import { nurseryActivity } from '../src/content/nursery/plan';
import type { NurseryPageEvent } from '../src/nursery/pageMessages';
import { middleOf } from './fingers';
import { makeMove, openActivity } from './nurseryMoves';

/**
 * Lets a test reach the list that the hook below fills for its page. The list only grows during a
 * test, so whoever wants the later events alone has to note its length first.
 */
const heard = new WeakMap<Page, NurseryPageEvent[]>();

// Both steps have to come before an activity is opened, or its first events would find no
// receiver. They also hold for later documents, so a test that opens several activities collects
// all their events in one list.
test.beforeEach(async ({ page }) => {
  const events: NurseryPageEvent[] = [];
  heard.set(page, events);
  await page.exposeFunction('hear', (text: string) => events.push(JSON.parse(text)));
  await page.addInitScript(() => {
    window.ReactNativeWebView = { postMessage: (text) => (window as unknown as { hear(text: string): void }).hear(text) };
  });
});

/**
 * One row of the table below, which becomes one test with "it" as its title. The selectors are
 * used in their order on the open activity.
 */
interface Try {
  it: string;
  id: string;
  /** Right moves made first. */
  after?: number;
  /** Two in one are a thing and the place that it is carried to. */
  taps: readonly (string | readonly [thing: string, place: string])[];
  /** The events that the taps bring about, without their common "nursery-". */
  events: readonly string[];
  /**
   * The whole feedback text after the last tap, not a part of it. A row that leaves this out has
   * only its events checked.
   */
  says?: string;
}

/**
 * Each row gets a freshly opened activity, so the order of the rows does not matter, but the order
 * of events within a row does. In the matching game, for example, a ball carried onto its twin
 * expects "attempt" alone with "1 of 2 pairs found!", while a ball carried onto a teddy expects
 * "attempt", "audio" and "retry".
 */
const tries: readonly Try[] = [
  { it: 'gives the hint for another picture', id: 'n3-1-pelu-listen', taps: ['[data-key=ball]'], events: ['audio', 'retry'] },
  { it: 'counts no try before a turn was really taken', id: 'n3-1-pelu-turns', taps: ['.player:not(.waving)'], events: ['audio', 'retry'] },
  { it: 'plays the sound again instead of a hint', id: 'n3-2-pelu-sound', taps: ['[data-key=ball]'], events: ['retry'], says: 'Listen again and try another picture.' },
  { it: 'hides the second toy somewhere else', id: 'n3-1-uvi-hidden', after: 2, taps: ['.cover >> nth=1'], events: ['audio', 'retry'] },
  { it: 'wants a stone before a corner holds', id: 'n3-3-pelu-help', taps: ['.tl', '.tr'], events: ['attempt'] },
  { it: 'takes a thing and its place as two taps', id: 'n3-1-pelu-apples', taps: ['.tray [data-key="1"]', '.gathering', '[data-ready]'], events: ['attempt', 'audio'], says: 'You did it!' },
  { it: 'finds too many in the basket', id: 'n3-1-pelu-apples', after: 1, taps: ['.tray [data-key="1"]', '.gathering', '[data-ready]'], events: ['audio', 'retry'] },
  { it: 'gives the rabbit himself his apples', id: 'n3-3-pelu-rabbit', taps: [['.tray [data-key="0"]', '.order'], '.tray [data-key="1"]', '.order', '[data-ready]'], events: ['attempt', 'audio'], says: 'You did it!' },
  { it: 'lets the child take a thing out again', id: 'n3-1-rupo-picnic', after: 2, taps: ['[data-inside=apple]', '[data-ready]'], events: ['audio', 'retry'] },
  { it: 'takes a thing out that a finger pulls out', id: 'n3-1-rupo-picnic', after: 2, taps: [['[data-inside=apple]', '.tray'], '[data-ready]'], events: ['audio', 'retry'] },
  { it: 'puts a shared piece back', id: 'nx-1-rupo-teddy-picnic', after: 2, taps: ['text=Undo', '[data-ready]'], events: ['audio', 'retry'] },
  { it: 'lets go of a card that is tapped twice', id: 'n3-1-uvi-matching', taps: ['.card >> nth=0', '.card >> nth=0'], events: ['attempt'], says: '' },
  { it: 'takes a card on its twin as both tapped', id: 'n3-1-uvi-matching', taps: [['[data-key=ball] >> nth=0', '[data-key=ball] >> nth=1']], events: ['attempt'], says: '1 of 2 pairs found!' },
  { it: 'takes a card on another one as both tapped', id: 'n3-1-uvi-matching', taps: [['[data-key=ball] >> nth=0', '[data-key=teddy] >> nth=0']], events: ['attempt', 'audio', 'retry'] },
  { it: 'lets a card that is carried past the others lie where it was', id: 'n3-1-uvi-matching', taps: [['.card >> nth=0', '.instruction']], events: [], says: '' },
  { it: 'brings a friend what it thinks of', id: 'n3-3-uvi-needs', taps: [['[data-key=nest]', '.wish > svg'], ['[data-key=carrot]', '.thought']], events: ['audio', 'retry', 'attempt', 'audio'], says: 'You did it!' },
  { it: 'gives a plant nothing but water', id: 'n3-1-pelu-plant', after: 2, taps: ['[data-key=ball]'], events: ['audio', 'retry'] },
  { it: 'lets the sun shine on a seed that needs a drink', id: 'n3-1-rupo-grow', taps: ['[data-key=sun]'], events: [], says: 'Sunshine! The seed still needs a drink.' },
  { it: 'takes the rain cloud over the seed as tapped', id: 'nx-2-rupo-rain-garden', taps: [['[data-key=rain]', '.garden']], events: ['attempt'], says: '' },
  { it: 'brings a plant its water', id: 'n3-1-pelu-plant', after: 2, taps: [['[data-key=water]', '.whole-plant']], events: ['audio'], says: 'You did it!' },
  { it: 'leaves a paint in that is carried into the bowl twice', id: 'n3-2-rupo-mix', taps: [['[data-paint=red]', '.bowl'], ['[data-paint=red]', '.bowl'], ['[data-paint=yellow]', '.bowl'], '[data-stir]'], events: ['attempt', 'audio'], says: 'You did it!' },
  { it: 'stirs the wrong two paints', id: 'n3-2-rupo-mix', taps: ['[data-paint=red]', '[data-paint=blue]', '[data-stir]'], events: ['attempt', 'audio', 'retry'] },
  { it: 'lets a finger pull the sun down', id: 'n3-3-rupo-shadow', taps: [['.sun-disc', '[data-sun=low]'], '[data-sun=high]'], events: ['attempt', 'audio'], says: 'You did it!' },
  { it: 'wants the other ramp, too', id: 'n3-3-rupo-roll', taps: ['[data-roll]'], events: ['attempt'], says: 'Try the other ramp.' },
  { it: 'lets a push roll the ball', id: 'n3-3-rupo-roll', taps: [['.rolling-ball', '.catcher']], events: ['attempt'], says: 'Try the other ramp.' },
  { it: 'hides the toy that a finger touches', id: 'nx-1-uvi-snack-memory', taps: ['[aria-label=cup]', '.on-rug[data-key=cup]'], events: ['attempt', 'audio'], says: 'You did it!' },
  { it: 'starts a line at its golden dot', id: 'nx-1-pelu-road', taps: ['.tracing'], events: ['audio', 'retry'] },
  { it: 'lets a finger on the car drive it', id: 'nx-1-pelu-road', taps: ['.rider'], events: ['attempt'] },
  { it: 'fills the places by size in their order', id: 'nx-2-pelu-carrots', taps: ['.wings [data-key=small-carrot]', '.stand >> nth=1'], events: ['attempt', 'audio', 'retry'] },
  { it: 'counts no try before a step was right', id: 'n3-2-pelu-first', taps: ['.moments [data-key=dry]', '.step >> nth=0'], events: ['audio', 'retry'] },
  { it: 'keeps a puzzle piece out of another one’s space', id: 'nx-1-uvi-apple-pieces', taps: ['.loose [data-key="0"]', '.space >> nth=1'], events: ['attempt', 'retry'], says: 'Look at the edges and try another space.' },
  { it: 'takes every place but the basket as outside', id: 'nx-1-pelu-ball-place', after: 2, taps: ['.to-place [data-key=ball]', '.place-left'], events: ['audio'], says: 'You did it!' },
  { it: 'takes the lower right as the right, too', id: 'nx-3-pelu-block-sides', after: 2, taps: ['.to-place [data-key=block]', '.place-outside'], events: ['audio'], says: 'You did it!' },
  { it: 'lets the bird fly into the leaves of the tree', id: 'n3-3-pelu-act', after: 2, taps: ['.traveller', '.act-tree > svg path >> nth=2'], events: ['audio'], says: 'You did it!' },
  { it: 'sorts nothing by a tap on a basket alone', id: 'n3-1-pelu-colours', taps: ['[data-bin=red]'], events: [], says: '' },
  { it: 'calls from the right basket', id: 'n3-1-pelu-colours', taps: ['.sortable >> nth=0', '[data-bin=yellow]'], events: ['attempt', 'audio', 'retry'] },
];

for (const { it, id, after = 0, taps, events, says } of tries) {
  test(it, async ({ page }) => {
    await openActivity(page, nurseryActivity(id)!);
    for (let move = 0; move < after; move += 1) await makeMove(page);
    const all = heard.get(page)!;
    // Events of the opening and of the right moves made first may still be on their way. They have
    // to arrive before the length is taken, or they would be counted as the work of the taps.
    await page.waitForTimeout(50);
    // Marks where the taps begin in the shared list. With five events in it by now, slice(5) below
    // leaves only what the taps add.
    const before = all.length;
    for (const tap of taps) {
      // Force skips the checks for a thing that is still moving, disabled or covered, so the tap
      // goes to its place as a finger would. It does not lift the rule that a selector must match
      // a single element, which is why some rows need an nth.
      if (typeof tap === 'string') await page.locator(tap).click({ force: true });
      else await page.locator(tap[0]).dragTo(page.locator(tap[1]), { force: true });
    }
    // Events reach the test asynchronously, so the list is read again until it fits or time runs
    // out. The prefix goes first, which turns "nursery-retry" into "retry". Number and order both
    // count: one "audio" does not stand for two.
    await expect.poll(() => all.slice(before).map(({ type }) => type.replace('nursery-', ''))).toEqual(events);
    if (says !== undefined) await expect(page.locator('.feedback')).toHaveText(says);
  });
}

test('round things are drawn either way, also after a change of mind', async ({ page }) => {
  for (const id of ['n3-3-pelu-round', 'n5-pelu-blanket-path']) {
    await openActivity(page, nurseryActivity(id)!);
    const path = (await page.evaluate(() => window.tembariNextMove()))!;
    // With 40 points this is the first 20; an odd 41 gives 20 as well, since slice drops the
    // fraction. The finger then goes out over this half and back to the first point without being
    // lifted.
    const half = path.slice(0, path.length / 2);
    await page.mouse.move(path[0]!.x, path[0]!.y);
    await page.mouse.down();
    for (const { x, y } of [...half, ...half.toReversed()]) await page.mouse.move(x, y);
    // Half the way out and back again must not pass for a finished line, so this is checked while
    // the finger is still down.
    await expect(page.locator('.feedback'), id).toBeEmpty();
    // Now the whole path is drawn from its last point to its first, still in the same stroke, so
    // the earlier turning back must not spoil it.
    for (const { x, y } of path.toReversed()) await page.mouse.move(x, y);
    await page.mouse.up();
    await expect(page.locator('.feedback'), id).toHaveText('You did it!');
  }
});

test('a place is all of the picture that its word fits, but where the thing waits already', async ({ page }) => {
  // A row holds the activity, the right moves made first, the distance to carry the thing left and
  // up in pixels, and the feedback. The first two rows differ only in distance, 60 against 110
  // pixels, and so find the edge of the place. The last two differ only in the moves before, none
  // against four, which changes where the thing waits.
  for (const [id, after, [left, up], says] of [
    ['nx-1-pelu-ball-place', 2, [60, 0], ''],
    ['nx-1-pelu-ball-place', 2, [110, 0], 'You did it!'],
    ['nx-1-rupo-bird-place', 0, [130, 380], 'You did it!'],
    ['nx-3-rupo-sun-position', 0, [130, 380], 'You did it!'],
    ['nx-3-rupo-sun-position', 4, [130, 380], ''],
  ] as const) {
    await openActivity(page, nurseryActivity(id)!);
    for (let move = 0; move < after; move += 1) await makeMove(page);
    const { x, y } = await middleOf(page.locator('.to-place .picture'));
    await page.mouse.move(x, y);
    await page.mouse.down();
    // Left and up are subtracted because page coordinates grow to the right and downwards: from a
    // middle at 300, 500 the distance [130, 380] leads to 170, 120. The steps give the page
    // movement in between instead of one jump.
    await page.mouse.move(x - left, y - up, { steps: 3 });
    await page.mouse.up();
    await expect(page.locator('.feedback'), id).toHaveText(says);
  }
});

test('answers nothing while it is paused', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-1-pelu-apples')!);
  await page.evaluate(() => window.tembariNurseryActive(false));
  // The first three taps make a turn of the kind that this activity answers with events in the
  // table above; the other two try its tools.
  for (const tap of ['.tray [data-key="0"]', '.gathering', '[data-ready]', '[data-tool=speaker]', '[data-tool=hand]']) await page.locator(tap).click({ force: true });
  // Waking the page before the checks also catches taps that were held back during the pause and
  // carried out afterwards.
  await page.evaluate(() => window.tembariNurseryActive(true));
  expect(heard.get(page)!.map(({ type }) => type)).toEqual(['nursery-ready']);
  await expect(page.locator('[data-inside]')).toHaveCount(0);
});

test('sorts without a sound where playful sounds are off, and still sings the child’s tune', async ({ page }) => {
  await page.addInitScript(() => {
    const { start } = OscillatorNode.prototype;
    // Wraps the browser's own method so that a started tone leaves a trace. The call goes on with
    // the same oscillator and time, so the page still sounds as usual.
    OscillatorNode.prototype.start = function (when) {
      // The mark is part of the document, so it is gone when the next activity is opened. Many
      // tones still leave one mark, which is why the expected counts are just 0 or 1.
      document.body.dataset.sounded = '';
      start.call(this, when);
    };
  });
  // The first row shows that the mark works at all; without it, the 0 of the muted row would prove
  // little. The third is muted as well but expects a tone, because there the tune is the activity
  // itself.
  for (const [id, muted, sounds] of [['n3-1-pelu-colours', false, 1], ['n3-1-pelu-colours', true, 0], ['n3-1-rupo-music', true, 1]] as const) {
    await openActivity(page, nurseryActivity(id)!, { muted });
    await makeMove(page);
    await expect(page.locator('[data-sounded]'), id).toHaveCount(sounds);
  }
});

test('tells its end again to an app that comes back', async ({ page }) => {
  const ends = () => heard.get(page)!.filter(({ type }) => type === 'nursery-complete');
  await openActivity(page, nurseryActivity('n3-1-pelu-colours')!);
  // Moves go on until the page reports its end. When no move is ready, makeMove waits a little,
  // which leaves room for the report to arrive.
  while (!ends().length) await makeMove(page);
  // Sleeping and waking is all that the page learns of an app that went away and came back. Waking
  // has to send the completion once more, with the same value as before.
  for (const active of [false, true]) await page.evaluate((now) => window.tembariNurseryActive(now), active);
  await expect.poll(ends).toHaveLength(2);
  expect(ends()[1]!.value).toEqual(ends()[0]!.value);
});

test('ends without a button for an app that goes on by itself, also after a pause', async ({ page }) => {
  await openActivity(page, nurseryActivity('n3-1-pelu-colours')!, { webCompletion: true });
  while (!(await page.getByText('Well done!').count())) await makeMove(page);
  // The pause falls between the first closing words and the last. What remains of the ending has
  // to run on after it, with no tap to help.
  for (const active of [false, true]) await page.evaluate((now) => window.tembariNurseryActive(now), active);
  await expect(page.getByText('A lovely discovery!')).toBeVisible();
  // Looks at the very last event: nothing may follow the completion.
  expect(heard.get(page)!.slice(-1)).toMatchObject([{ type: 'nursery-complete' }]);
});
