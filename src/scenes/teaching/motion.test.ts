/*
 * Checks the rules that need neither a page nor a picture: which beat a progress falls in, which
 * activities have a story film, and how the player's state moves on once it has fallen back to
 * posters.
 */
import { expect, test } from 'vitest';
import { storyMotionForActivity, teachingMotionStep } from './motion';
import { closedPlayer, nextPlayer } from './player';

test('a film has three beats of the same length', () => {
  // 0.33 * 3 is 0.99 and still beat 0, while 0.34 * 3 is 1.02 and beat 1. Values outside 0 to 1
  // are clamped, and 1 itself would give 3 without the cap at 2.
  expect([-5, 0, 0.33, 0.34, 0.67, 1, 2].map(teachingMotionStep)).toEqual([0, 0, 0, 1, 2, 2, 2]);
});

test('five activities tell the picnic, two the race', () => {
  // The class-2 notice gives null because that slot accepts just ukg and class-1; the w2 activity
  // is in the wrong week.
  expect(['w3-ukg-create', 'w3-class-1-notice', 'w3-class-2-notice', 'w2-ukg-create', 'my-w3-ukg-create'].map(storyMotionForActivity)).toEqual(['picnic', 'roll', null, null, null]);
});

test('once the page has failed, the posters stay and step by themselves', () => {
  const failed = [{ type: 'error' }, { type: 'configured' }, { type: 'step' }, { type: 'step' }, { type: 'tap', index: 1 }] as const;
  const state = failed.reduce<typeof closedPlayer>((before, event) => nextPlayer(before, event as Parameters<typeof nextPlayer>[1]), { ...closedPlayer, playing: true });
  // The configured event after the error changes nothing, and two steps lead from beat 0 to 2.
  expect(state).toEqual({ stage: 'posters', playing: false, ended: false, beat: 2, selected: [1] });
  // A further step wraps round: (2 + 1) % 3 is 0.
  expect(nextPlayer(state, { type: 'step' }).beat).toBe(0);
  expect(nextPlayer(state, { type: 'restart' })).toEqual({ ...state, beat: 0, selected: [] });
});
