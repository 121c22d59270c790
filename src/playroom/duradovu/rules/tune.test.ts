/*
 * Feeds notes at chosen times into a tune and checks which ones are kept, how their gaps are
 * squeezed, and how steps become rates.
 */
import { expect, test } from 'vitest';
import { createTune, rateOf } from './tune';

test('a tune is the last notes that belong together, without the long waits', () => {
  const tune = createTune();
  tune.add(9, 0);
  for (const [step, time] of [[0, 10_000], [1, 10_050], [2, 12_000]] as const) tune.add(step, time);
  // The gaps of 50 and 1950 become 130 and 620, so the last note is at 750.
  expect(tune.notes()).toEqual([{ step: 0, at: 0 }, { step: 1, at: 130 }, { step: 2, at: 750 }]);
  tune.add(7, 60_000);
  expect(tune.notes()).toHaveLength(3);
  for (let note = 0; note < 20; note += 1) tune.add(note, 60_200 + note * 200);
  expect(tune.notes().map(({ step }) => step)).toEqual([12, 13, 14, 15, 16, 17, 18, 19]);
});

test('five steps up is an octave, five down, too', () => {
  expect([rateOf(5), rateOf(0), rateOf(-5)]).toEqual([2, 1, 0.5]);
  expect(rateOf(-1)).toBeLessThan(1);
});
