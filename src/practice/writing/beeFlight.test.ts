/*
 * Checks where the bee sits and looks on a ride, and when it gets dizzy.
 */
import { expect, test } from 'vitest';
import { beeAt, makesDizzy } from './beeFlight';
import { inkRide } from './inkRide';
import { strokePath } from './paper';

/**
 * Twenty steps of 18 degrees make a round; the extra point closes the last one.
 */
const loops = (rounds: number) =>
  inkRide([strokePath(Array.from({ length: rounds * 20 + 1 }, (_, place) => ({ x: Math.round(150 + 60 * Math.cos((place * Math.PI) / 10)), y: Math.round(125 + 60 * Math.sin((place * Math.PI) / 10)) })))]);

test('the bee looks where it flies, a little above the line and never over the edge of the paper', () => {
  const left = inkRide(['M280 100 L0 100']);
  // 93 is 100 less the 7 that the bee flies above the line.
  expect(beeAt(left, 0.5)).toMatchObject({ y: 93, side: -1, lean: 0 });
  expect(beeAt(left, 1)).toMatchObject({ x: 14 });
  // Straight down is 90 degrees, cut to 60.
  expect(beeAt(inkRide(['M10 5 L10 250']), 0.5)).toMatchObject({ x: 14, side: 1, lean: 60 });
  expect(beeAt(inkRide([]), 0.5)).toBeNull();
});

test.each([
  [1, false],
  [5, true],
])('%d loops make a bee dizzy: %s', (rounds, dizzy) => expect(makesDizzy(loops(rounds))).toBe(dizzy));
