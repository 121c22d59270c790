/*
 * Looks for telling marks in the SVG text of each picture, and checks the names that are read
 * aloud for some keys.
 */
import { expect, test } from 'vitest';
import { pictureName } from '../pictureNames';
import { pictureArt } from './pictures';

/**
 * Splitting gives one piece more than there are parts.
 */
const parts = (key: string) => pictureArt(key).split('class="part"').length - 1;

test('pictures hold as many things as they say', () => {
  expect(['fruit:4', 'fruit:1', 'berries:0', 'berries:5', 'tower:6', 'fruit', 'fruit:many'].map(parts)).toEqual([4, 1, 0, 5, 6, 0, 0]);
});

// Three o'clock is 3 × 30 = 90 degrees. No drawing is listed for block, so it shows the fallback
// with its text.
test.each([
  ['clock:3', 'rotate(90 '],
  ['clock', 'rotate(0 '],
  ['coin:5', '>₹5<'],
  ['train:7', '>7<'],
  ['block:12', '>12<'],
])('%s shows %s', (key, seen) => expect(pictureArt(key)).toContain(seen));

test('a glass is full or empty', () => expect(pictureArt('water:1')).not.toBe(pictureArt('water:0')));

test.each([
  ['train:7', 'carriage 7'],
  ['triangle', 'triangle'],
  ['berries:4', 'plate of berries 4'],
  ['red', 'red bead'],
])('%s is read as %s', (key, name) => expect(pictureName(key)).toBe(name));
