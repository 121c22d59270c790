/*
 * Checks model films at three levels: the clock under a time set by hand, the functions that turn
 * milliseconds into picture values, and the finished frames of the workbook's scenes. Each clock
 * test builds its own clock with `film()`, then changes `seen` directly or through `watch` and
 * compares the clock's state with exact milliseconds. The value table needs no clock, because
 * those functions depend on their arguments alone.
 */
import { expect, test } from 'vitest';
import { workbookScenes } from '../../content/workbook/specs';
import { framedArt } from '../concepts/framedArt';
import { linesOf, sayIn } from '../drawing/words';
import { createDemonstration, type DemonstrationState } from './demonstration';
import { filmFrame } from './filmFrame';
import { demoPhase, demoProgress, fractionComparison, rulerGapModel, tensModel, toyGrouping } from './models';

function film() {
  const seen = { time: 0, current: true, shown: [] as DemonstrationState[] };
  const clock = createDemonstration({ now: () => seen.time, current: () => seen.current, publish: (state) => seen.shown.push(state) });
  // Steps of at most 200 ms stay under the clock's limit of 250 ms per tick, so none of the
  // watched time is cut off. The last step is whatever remains: `watch(6750)` makes 33 full steps
  // and one of 150.
  const watch = (ms: number) => {
    for (let left = ms; left > 0; left -= 200) {
      seen.time += Math.min(200, left);
      clock.tick();
    }
  };
  return { clock, seen, watch };
}

test('plays to its end and then from the start again, slower after a late frame and never backwards', () => {
  const { clock, seen, watch } = film();
  clock.play();
  seen.time += 2000;
  clock.tick();
  seen.time -= 500;
  clock.tick();
  // The late frame of 2000 ms counts as 250, and the step back of 500 counts as 0. The clock still
  // remembers the earlier time, so the next steps are measured from there.
  expect(clock.state).toEqual({ phase: 'playing', elapsedMs: 250 });
  watch(6750);
  seen.time += 100;
  // Pausing ticks first, so the 100 ms since the last frame still count: 250 + 6750 + 100 = 7100.
  clock.pause();
  watch(1000);
  expect(clock.state).toEqual({ phase: 'paused', elapsedMs: 7100 });
  clock.play();
  watch(6000);
  expect(clock.state).toEqual({ phase: 'ended', elapsedMs: 12_000 });
  clock.play();
  expect(clock.state).toEqual({ phase: 'playing', elapsedMs: 0 });
  expect(seen.shown.at(-1)).toEqual(clock.state);
});

test('shows three stills; from the last one it only ends', () => {
  const { clock, watch } = film();
  expect([-1, 1, 5].map((index) => (clock.frame(index), clock.state.elapsedMs))).toEqual([0, 6000, 12_000]);
  // The last still is paused at 12,000, not ended, so playing keeps that position and the next
  // tick ends the film.
  clock.play();
  expect(clock.state.phase).toBe('playing');
  watch(16);
  expect(clock.state.phase).toBe('ended');
  clock.restart();
  expect(clock.state).toEqual({ phase: 'idle', elapsedMs: 0 });
});

test('tells nothing once it was replaced, and stays closed', () => {
  const { clock, seen, watch } = film();
  clock.play();
  watch(400);
  const told = seen.shown.length;
  seen.current = false;
  watch(400);
  clock.restart();
  // A replaced film can still be paused: its state changes, but nothing is published.
  clock.pause();
  expect(clock.state).toEqual({ phase: 'paused', elapsedMs: 400 });
  clock.close();
  seen.current = true;
  clock.play();
  clock.frame(2);
  expect(clock.state).toEqual({ phase: 'closed', elapsedMs: 400 });
  expect(seen.shown).toHaveLength(told);
});

test.each([
  ['the thirds', [-5, 3999, 4000, 8000, 12_000].map(demoPhase), [0, 0, 1, 2, 2]],
  ['progress', [4000, 7000, 10_000, 12_000].map((ms) => demoProgress(ms, 4000, 10_000)), [0, 0.5, 1, 1]],
  [
    'tiles',
    [0, 5750, 7900, 8000].map((ms) => rulerGapModel(ms)).map(({ count, spacing, status }) => [count, spacing, status]),
    [[5, 33.75, 'gapped'], [5, 30.375, 'closing'], [5, 27, 'closing'], [6, 27, 'covered']],
  ],
  ['quarters', [3999, 4000].map((ms) => fractionComparison(ms).lowerValue), ['1/4', '2/4']],
  [
    '24 beads',
    [0, 5499, 5500, 6500].map((ms) => tensModel(ms, 2, 4)).map(({ shownTens, shownOnes, complete }) => [shownTens, shownOnes, complete]),
    [[1, 0, false], [1, 0, false], [2, 0, false], [2, 4, true]],
  ],
  [
    '36 beads',
    [6600, 6834].map((ms) => tensModel(ms, 3, 6)).map(({ shownTens, shownOnes, complete }) => [shownTens, shownOnes, complete]),
    [[2, 6, false], [3, 6, true]],
  ],
  [
    'a toy that moves',
    [3000, 4500, 6000, 8999, 11_000].map((ms) => toyGrouping(ms)).map(({ movingX, status }) => [movingX, status]),
    [[205, 'one-three'], [152.5, 'moving'], [100, 'two-two'], [100, 'two-two'], [205, 'one-three']],
  ],
  ['a long caption', linesOf('Keep the prediction; open in the next step'), ['Keep the prediction; open in the', 'next step']],
  ['a caption that just fits', linesOf('Compare with the same loading rule'), ['Compare with the same loading rule']],
  ['a word longer than a line', linesOf(`so ${'o'.repeat(40)} far`), ['so', 'o'.repeat(40), 'far']],
])('%s', (_, found, expected) => expect(found).toEqual(expected));

test('every step has pictures in both languages, at each of the moments that stand still', () => {
  const told = new Set(['story-evidence', 'source-check']);
  for (const scene of workbookScenes) {
    for (const language of ['en', 'hi']) {
      // `filmFrame` throws for the two families told with cards, so they get an empty list here,
      // which also passes the `every` check below.
      const frames = told.has(scene.family) ? [] : [0, 6000, 12_000].map((ms) => filmFrame(scene, ms, language));
      const drawn = JSON.stringify([framedArt(scene, { say: sayIn(language) }), frames]);
      expect(drawn, scene.stepId).not.toMatch(/undefined|NaN|\[object/);
      expect(
        frames.every((frame) => frame.length > 1),
        scene.stepId,
      ).toBe(true);
    }
  }
});
