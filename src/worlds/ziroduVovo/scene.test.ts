import { expect, test } from 'vitest';
import { readHarborMessage, readHarborScene } from './scene';

test.each([
  [null, false, false],
  ['true', false, false],
  [{ version: 1, muted: 'true' }, false, false],
  [{ version: 2, muted: true }, true, false],
  [{ camera: null, muted: true }, true, true],
  [{ blocks: [], items: {} }, false, true],
])('%j is a harbour with muted %s, and an old one %s', (stored, muted, legacy) => {
  expect(readHarborScene(stored)).toEqual({ muted, legacy });
});

test('the app hears only what it knows, and only what fits', () => {
  const save = { type: 'harbor-save', scene: { version: 1, muted: true } };
  expect(readHarborMessage(JSON.stringify(save))).toEqual(save);
  expect(readHarborMessage(JSON.stringify({ ...save, scene: { version: '1' } }))).toBeNull();
  expect(readHarborMessage('{"type":"world-play"}')).toBeNull();
  expect(readHarborMessage('exit')).toBeNull();
  const ready = '{"type":"world-ready"}';
  expect(readHarborMessage(ready.padEnd(150_000))).toEqual({ type: 'world-ready' });
  expect(readHarborMessage(ready.padEnd(150_001))).toBeNull();
});
