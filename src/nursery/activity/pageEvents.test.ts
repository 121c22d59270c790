/*
 * Pins down the reader of page messages, the clips that a page may ask for and the clips spoken at
 * the start. The cases use real activities from the plan, so changing the ids, cues or choices
 * named here can break them.
 */
import { expect, test } from 'vitest';
import { NURSERY_COMMON_AUDIO } from '../../content/nursery/clips';
import { nurseryActivity } from '../../content/nursery/plan';
import type { NurseryBootData } from '../pageMessages';
import { createPageEventReader, mayPlay, openingClips } from './pageEvents';

const id = 'n3-1-pelu-apples';
/**
 * `more` is spread last, so a case can replace the type or the activity of an otherwise good
 * message.
 */
const message = (sequence: number, more: object = {}) => JSON.stringify({ type: 'nursery-ready', value: {}, activity: id, sequence, ...more });

test('events count only in their turn, whatever the app makes of them', () => {
  const read = createPageEventReader(id);
  expect(read(message(2))).toEqual({ type: 'nursery-ready' });
  // After 2 is taken, 2, 1 and -3 are not above it, 2.5 is no integer, and 2 ** 53 is one past the
  // largest safe integer.
  for (const late of [2, 1, -3, 2.5, 2 ** 53]) expect(read(message(late))).toBeNull();
  // An unknown type gives nothing but still uses up its number, which is why 6 is late on the next
  // line.
  expect(read(message(7, { type: 'nursery-retry' }))).toBeNull();
  expect(read(message(6))).toBeNull();
  // A message for another activity leaves the count alone, so 8 is still free for the right one.
  expect(read(message(8, { activity: 'n3-1-pelu-plant' }))).toBeNull();
  expect(read(message(8))).not.toBeNull();
});

test('a message that is too long, broken or ill-formed is dropped', () => {
  const read = createPageEventReader(id);
  // The length with an empty `more` leaves exactly this much room: `space` characters make 8192 in
  // all, which passes, and one more makes 8193.
  const space = 8192 - message(1, { more: '' }).length;
  expect(read(message(1, { more: 'x'.repeat(space + 1) }))).toBeNull();
  // Number 1 can be used again because the overlong message was dropped before it was counted.
  expect(read(message(1, { more: 'x'.repeat(space) }))).not.toBeNull();
  const results = [Array(17).fill('red'), 'red', undefined].map((result) => read(message(9, { type: 'nursery-complete', value: { result } })));
  expect(results).toEqual([null, null, null]);
  expect(read('{')).toBeNull();
});

/**
 * The age defaults to 3 and matters to the opening of a ramp activity, which differs at 4.
 */
const boot = (activityId: string, age = 3): NurseryBootData => {
  const activity = nurseryActivity(activityId)!;
  return { activity, age, language: 'en', commonAudio: NURSERY_COMMON_AUDIO[activity.companion].en, family: [], muted: false };
};

test.each([
  [id, 'nursery-cue-bell', false],
  ['n3-2-pelu-sound', 'nursery-cue-bell', true],
  ['nx-1-pelu-sun-sound', 'nursery-word-sun', true],
  ['nx-1-pelu-sun-sound', 'nursery-word-moon-cheese', false],
  ['n3-3-rupo-roll', 'nursery-ramp-guess-en', true],
  ['n3-3-rupo-roll', 'nursery-ramp-guess-hinglish', false],
  [id, NURSERY_COMMON_AUDIO.pelu.en.demo, true],
  [id, NURSERY_COMMON_AUDIO.uvi.en.demo, false],
])('%s may play %s: %s', (activity, clip, allowed) => expect(mayPlay(boot(activity), clip)).toBe(allowed));

test('the companion says hello first, unless the child has to listen', () => {
  const steps = (activity: string) => nurseryActivity(activity)!.audio.en.steps;
  expect(openingClips(boot(id))).toEqual([NURSERY_COMMON_AUDIO.pelu.en.welcome, steps(id)[0]]);
  expect(openingClips(boot('n3-1-pelu-listen'))).toEqual([steps('n3-1-pelu-listen')[0]]);
  // The welcome stands at index 0 and the instruction at 1. At age 4 the guess replaces the first
  // step.
  expect(openingClips(boot('n3-3-rupo-roll', 4))[1]).toBe('nursery-ramp-guess-en');
});
