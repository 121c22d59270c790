/*
 * Pins picture names to exact SVG text: a drawing with a modifier must equal its base drawing with
 * one substitution, and an unknown base must equal the `friend` drawing. The wrappers for placing
 * a picture and for a whole image are checked last.
 */
import { expect, test } from 'vitest';
import { nurseryArtAt, nurseryArtBody, nurseryArtSvg } from './nurseryArt';

const friend = nurseryArtBody('friend');
/**
 * Scaling by .54 takes the centre from 50 to 27, and the shift of 23 brings it back to 50.
 */
const small = 'transform="translate(23 23) scale(.54)"';

test.each([
  ['red-ball', 'ball', '#7EBCC5', '#E04743'],
  ['yellow-banana', 'banana', '#FFD665', '#F4C336'],
  ['blue-apple', 'apple', '#EF7465', '#458BC7'],
  ['yellow-flower', 'flower', '#EEADBF', '#F4C336'],
  ['blue-circle', 'circle', '#9BBFCB', '#458BC7'],
  ['red-square', 'square', '#D2B1C9', '#E04743'],
])('%s paints the one surface of its picture', (name, base, surface, dye) => {
  // Two pieces mean the colour occurs exactly once, so the single `replace` below covers it.
  expect(nurseryArtBody(base).split(surface)).toHaveLength(2);
  expect(nurseryArtBody(name)).toBe(nurseryArtBody(base).replace(surface, dye));
});

// Third parts are ignored, so `small-red-ball` looks up `red` and falls back to a shrunken friend.
test.each([
  ['blue-cup', nurseryArtBody('cup')],
  ['big-teddy', nurseryArtBody('teddy')],
  ['green-ball', nurseryArtBody('ball')],
  ['red-apple-pie', nurseryArtBody('red-apple')],
  ['zebra', friend],
  ['letter-b', friend],
  ['letter-A', friend],
  ['letter', friend],
  ['red', friend],
  ['', friend],
  ['constructor', friend],
  ['small-teddy', nurseryArtBody('teddy').replace('>', ` ${small}>`)],
  ['small-moon', friend.replace('>', ` ${small}>`)],
  ['small-red-ball', friend.replace('>', ` ${small}>`)],
  ['small', friend.replace('>', ` ${small}>`)],
])('"%s" is drawn by its base and one modifier', (name, body) => expect(nurseryArtBody(name)).toBe(body));

test('letters and the moon stand in for a picture', () => {
  expect(nurseryArtBody('letter-m')).toContain('>m</text>');
  expect(nurseryArtBody('moon')).toContain('#F0CE74');
});

test('a placed picture fills its square of the larger drawing', () => {
  expect(nurseryArtAt('apple', 78, 33.5, 39)).toBe(`<g transform="translate(78 33.5) scale(0.39)">${nurseryArtBody('apple')}</g>`);
  expect(nurseryArtSvg('apple')).toMatch(/^<svg xmlns="[^"]+" viewBox="0 0 100 100" aria-hidden="true"><g /);
});
