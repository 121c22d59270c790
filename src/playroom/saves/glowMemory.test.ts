/*
 * Runs texts through the check for each key, then saves and loads them to see that refused entries
 * leave no trace and that one child's entries don't reach another.
 */
import { expect, test } from 'vitest';
import { loadGlowMemory, saveGlowEntry, validGlowValue } from './glowMemory';
import type { GlowKey } from './limits';

test.each<[GlowKey, unknown, boolean]>([
  ['mute', 'true', true],
  ['mute', 'yes', false],
  ['mute', '1', false],
  ['mute', 'true     ', false],
  ['carry', '"comet"', true],
  ['carry', '"star"', false],
  ['camera', '{"x":1}', true],
  ['camera', '[]', false],
  ['keepsake', 'null', false],
  ['toys', JSON.stringify(Array(20).fill(0)), true],
  ['toys', JSON.stringify(Array(21).fill(0)), false],
  ['flowers', undefined, false],
])('%s may be %s: %s', (key, text, valid) => {
  expect(validGlowValue(key, text)).toBe(valid);
});

test('only what is valid is kept, for each child by itself', async () => {
  await saveGlowEntry('asha', 'one', 'mute', 'true');
  await saveGlowEntry('asha', 'one', 'carry', '"star"');
  // toString is inherited by objects, not an own key of the limits, so it is refused.
  await saveGlowEntry('asha', 'one', 'toString', '{}');
  expect(await loadGlowMemory('asha', 'one')).toEqual({ mute: 'true' });
  expect(await loadGlowMemory('asha', 'two')).toEqual({});
});
