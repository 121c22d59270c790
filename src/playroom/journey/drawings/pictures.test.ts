/*
 * Holds the catalogue and the drawings together: every entry has a still picture, and `drawn`
 * names exactly the entries without an emoji.
 */
import { expect, test } from 'vitest';
import { EXPLORER_CATALOG } from '../things/catalogue';
import { drawn, pictureOf } from './pictures';

test('each thing has one picture, and each drawing its thing', () => {
  expect(EXPLORER_CATALOG.filter((entry) => !pictureOf(entry).still.length).map(({ name }) => name)).toEqual([]);
  const emojiOrDrawing = EXPLORER_CATALOG.filter((entry) => !entry.picture).map(({ name }) => name);
  expect(Object.keys(drawn).sort()).toEqual(emojiOrDrawing.sort());
});
