/*
 * Checks the markup of named pictures as strings, without rendering them.
 */
import { expect, test } from 'vitest';
import { objectAt, pictureSvg } from './pictureSvg';

// The expected text stops after the fill, so later attributes may change freely.
test.each([
  ['blue-counter', '#7dbfce'],
  ['rose-counter', '#df9786'],
  ['gold-counter', '#efbf61'],
  ['red-counter', '#efbf61'],
])('%s is a disc in %s', (name, colour) => expect(pictureSvg(name)).toContain(`<circle r="47" fill="${colour}"`));

// The closing `><\/g>$` also proves that an undrawn name gives an empty group.
test('names and labels are written as text', () => {
  expect(pictureSvg('cat', 'Cat & dog')).toMatch(/aria-label="Cat &amp; dog" focusable="false"><title>Cat &amp; dog<\/title><g data-object="cat" transform="translate\(0 0\) scale\(1\)"/);
  expect(objectAt('<"x">', 1.5, -2, 0.5)).toMatch(/^<g data-object="&lt;&quot;x&quot;&gt;" transform="translate\(1.5 -2\) scale\(0.5\)"[^>]*><\/g>$/);
});

test('a counted block is wooden unless it is blue or yellow', () => {
  // Position and scale stay fixed, so only the variant can make two results differ.
  const block = (variant?: string) => objectAt('counting-block', 0, 0, 1, variant);
  expect(block('green')).toBe(block());
  expect(new Set([block(), block('blue'), block('yellow')]).size).toBe(3);
});
