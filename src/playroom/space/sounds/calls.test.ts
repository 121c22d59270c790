/*
 * Checks that every creature's voice has an entry among the calls, and pins down where the jump
 * stops growing.
 */
import { expect, test } from 'vitest';
import { CREATURES } from '../land/creatures';
import { callOf } from './calls';
import { CUES } from './cues';

test('gives every creature a call of its own, and answers any other with a tap', () => {
  for (const { id, voice } of Object.values(CREATURES)) expect(callOf(voice), id).not.toEqual(CUES.tap());
  expect(callOf({ t: 'roar' })).toEqual(CUES.tap());
  expect(callOf({ t: 'buzz' })[0]!.pitch).toEqual([500, 600]);
});

test('jumps higher and longer where little pulls, up to a point', () => {
  const [jump] = CUES.jump(0.1);
  expect(jump!.pitch).toEqual([300, 300 + 500 / 0.3]);
  // 0.25 + 0.25 / 0.4, as a pull of 0.1 counts as 0.4 here.
  expect(jump!.lasts).toBe(0.875);
  expect(CUES.jump(0.03)).toEqual(CUES.jump(0.1));
});
