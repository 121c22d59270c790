/*
 * Checks that the pieces from growingLine, laid end to end, draw exactly the curve of the uncut
 * line, and that a sheet is rounded outwards but kept on the paper.
 */
import { expect, test } from 'vitest';
import { growingLine, inkSheet, wholeLine } from './inkLine';
import { strokePath } from './paper';

const wave = (length: number) => strokePath(Array.from({ length }, (_, place) => ({ x: place * 2, y: 100 + (place % 7) * 10 })));

test('a growing line is drawn piece by piece exactly as it will stay', () => {
  // A second piece appears at 51 points and a third at 99, so these lengths lie on both sides of
  // each limit.
  for (const length of [2, 49, 50, 51, 52, 98, 99, 140]) {
    const pieces = growingLine(wave(length)).map((piece) => inkSheet(piece).path);
    // Each piece begins where the one before it ended.
    const joined = pieces.reduce((line, piece) => {
      const [start = '', ...curves] = piece.split('Q');
      expect(line.endsWith(start.slice(1))).toBe(true);
      return [line, ...curves].join('Q');
    });
    expect(joined, `${length} points`).toBe(inkSheet(wholeLine(wave(length))).path);
  }
});

test('only the last piece changes while the line grows', () => {
  const [before, after] = [growingLine(wave(110)), growingLine(wave(111))];
  expect(before).toHaveLength(3);
  expect(after.slice(0, -1)).toEqual(before.slice(0, -1));
});

test('a sheet is as large as its line, and never larger than the paper', () => {
  // The left edge is 150 - 6 = 144, rounded down to 140; the right is 156, rounded up to 160,
  // hence a width of 20.
  expect(inkSheet(wholeLine('M150 125h0.1'))).toMatchObject({ left: 140, top: 100, width: 20, height: 40 });
  expect(inkSheet(wholeLine('M0 0 L300 250'))).toMatchObject({ left: 0, top: 0, width: 300, height: 250 });
});
