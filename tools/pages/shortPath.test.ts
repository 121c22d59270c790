/*
 * Compares paths with their short forms: in the first row 5.54 becomes 5.5, so the line to 3
 * starts from 15.5 and takes -12.5.
 */
import { expect, test } from 'vitest';
import { shortPath } from './shortPath';

test.each([
  ['M10 10h5.54v5L3 4z', 'm10 10h5.5v5l-12.5-11z'],
  ['M4 4 5 5.5.5-.2', 'm4 4 1 1.5-4.5-5.7'],
  ['M1 1a.25.25 0 01.5.5A1 1 0 102 2', 'm1 1a.25.25 0 0 1 .5.5 1 1 0 1 0 .5.5'],
  ['m1 1zm1 1h1m1 1', 'm1 1zm1 1h1m1 1'],
  ['m2 3 1 1 1e1 2', 'm2 3 1 1 10 2'],
  // Ten steps of 0.04 are one of 0.4.
  [`M0 0${'h.04'.repeat(10)}`, 'm0 0h0 .1 0 .1 0 0 .1 0 .1 0'],
])('%s is %s', (path, short) => expect(shortPath(path)).toBe(short));
