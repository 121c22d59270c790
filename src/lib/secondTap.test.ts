/*
 * Checks which taps of a quick row are heard and which mean nothing, with made-up times in place
 * of a clock. `heardOf` sends one finger through land, touch and lift for each tap and returns the
 * places of those that were heard. The later tests call the same steps themselves, for a finger
 * that slid and for two hands.
 */
import { expect, test } from 'vitest';
import { createSecondTaps, type Thing } from './secondTap';

type Touched = Thing | undefined;

const next: Thing = { name: 'Next', hasState: false };
const goOn: Thing = { name: 'Go on', hasState: false };
const card: Thing = { name: 'A card', hasState: true };
const nothing = undefined;
const row = (touched: Touched, times: number) => Array.from({ length: times }, () => touched);

/** Taps of 50 ms on one spot, one every so many milliseconds: the places of those that are heard. */
function heardOf(touched: readonly Touched[], every: number, across = 0) {
  const taps = createSecondTaps();
  return touched.flatMap((thing, place) => {
    const at = { x: 100 + place * across, y: 100, time: 1000 + place * every };
    taps.land(0, at);
    // A tap on nothing skips `touch`, but its landing still hands on the name that the row began
    // on.
    const heard = thing && !taps.touch(0, at, thing).second;
    taps.lift(0, { ...at, time: at.time + 50 });
    return heard ? [place] : [];
  });
}

// Times count from the last lift: at 150 ms apart, "Next" lifts at 1050, the taps at 1150 and 1300
// come too soon, and the one at 1450 is 400 ms later and heard. At 400 ms apart the gap is exactly
// 350, which is no longer soon.
test.each<[string, readonly Touched[], number, readonly number[]]>([
  ['"Next" gets on', row(next, 10), 150, [0, 3, 6, 9]],
  ['"Next" hears whoever takes a little time', row(next, 4), 400, [0, 1, 2, 3]],
  ['what the first tap brought up stays as it is', [next, ...row(goOn, 6)], 150, [0]],
  ['so it does when nothing was there for a moment', [next, ...row(nothing, 3), ...row(goOn, 3)], 150, [0]],
  ['a chosen card stays chosen', row(card, 7), 150, [0]],
  ['after a pause it can be given back', row(card, 2), 450, [0, 1]],
  ['whoever missed the button at first is heard', [nothing, next, next], 150, [1]],
])('of brisk taps on one spot, %s', (_, touched, every, heard) => {
  expect(heardOf(touched, every)).toEqual(heard);
});

test('answers beside each other are all heard', () => {
  expect(heardOf([next, goOn, card, next], 150, 60)).toEqual([0, 1, 2, 3]);
});

test('a finger that slid or was ignored makes nobody wait', () => {
  const taps = createSecondTaps();
  const at = (time: number, y = 100) => ({ x: 100, y, time });
  taps.land(0, at(1000, 200));
  taps.touch(0, at(1000, 200), next);
  // It lifts 100 pixels from where it landed, so the lift keeps no name for a row.
  taps.lift(0, at(1100));
  taps.ignore(0);
  taps.land(0, at(1200));
  expect(taps.touch(0, at(1200), goOn).second).toBe(false);
});

test('each hand has a row of its own', () => {
  const taps = createSecondTaps();
  const tap = (finger: number, x: number, time: number, thing: Thing) => {
    const at = { x, y: 100, time };
    taps.land(finger, at);
    const { second } = taps.touch(finger, at, thing);
    taps.lift(finger, { ...at, time: time + 50 });
    return !second;
  };
  expect([tap(0, 100, 1000, next), tap(1, 300, 1100, goOn), tap(0, 100, 1200, next), tap(1, 300, 1300, goOn)]).toEqual([true, true, false, false]);
});
