/*
 * Checks how stored records and messages from the harbour are read, odd input included. Only a
 * literal true mutes, and an old field marks a record as legacy by its mere presence, even when
 * null or empty.
 */
import { expect, test } from 'vitest';
import { readHarborMessage, readHarborScene } from './scene';

test.each([
  [null, {}],
  ['true', {}],
  [{ version: 1, muted: 'true' }, {}],
  [{ version: 2, muted: true }, { muted: true, newer: true }],
  [{ camera: null, muted: true }, { muted: true, legacy: true }],
  [{ blocks: [], items: {} }, { legacy: true }],
])('%j is a harbour with %o', (stored, found) => {
  expect(readHarborScene(stored)).toEqual({ muted: false, newer: false, legacy: false, ...found });
});

test('the app hears only what it knows, and only what fits', () => {
  const save = { type: 'harbor-save', scene: { version: 1, muted: true } };
  expect(readHarborMessage(JSON.stringify(save))).toEqual(save);
  expect(readHarborMessage(JSON.stringify({ ...save, scene: { version: '1' } }))).toBeNull();
  expect(readHarborMessage('{"type":"world-play"}')).toBeNull();
  expect(readHarborMessage('exit')).toBeNull();
  const ready = '{"type":"world-ready"}';
  // JSON allows spaces at the end, so the padding tests the length limit alone: 150,000 characters
  // pass, one more does not.
  expect(readHarborMessage(ready.padEnd(150_000))).toEqual({ type: 'world-ready' });
  expect(readHarborMessage(ready.padEnd(150_001))).toBeNull();
});
