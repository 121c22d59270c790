/*
 * Checks `parseNurseryProgress` without a service, by passing it plain objects. One sound record
 * is the base, and each refused case changes a single member of it, so the message shows which
 * check spoke.
 */
import { expect, test } from 'vitest';
import { NURSERY_EDITION } from '../content/nursery/plan';
import { parseNurseryProgress } from './progressRecord';

const [earlier, later] = ['2026-11-20T09:00:00Z', '2026-11-20T09:04:00Z'];
/**
 * `more` is in no schema; it is here, and again in the record, to prove that unknown members
 * survive the parsing.
 */
const turn = { activity_id: 'n3-1-pelu-apples', started_at: earlier, completed_at: null, more: 1 };
const record = {
  version: 'nursery_progress.v1',
  owner_id: 'parent',
  child_id: 'child',
  edition: NURSERY_EDITION,
  preview: false,
  records: [turn],
  more: { is: 'carried along' },
};

test('a sound record passes with everything in it', () => {
  // The second record fills the optional members and ends its turn at the very moment it started,
  // which is allowed.
  for (const sound of [record, { ...record, published_weeks: 6, activity_age: 3, records: [{ ...turn, completed_at: earlier }] }]) {
    expect(parseNurseryProgress(sound, 'parent', 'child')).toEqual(sound);
  }
});

// Absent and null differ: `published_weeks` may be missing but not null, while `completed_at` may
// be null but not missing. The preview case keeps the turn of the base record.
test.each([
  ['another parent', { owner_id: 'stranger' }, 'Your week could not be verified.'],
  ['another edition', { edition: 'older' }, 'Your week could not be verified.'],
  ['no published week', { published_weeks: 0 }, 'Your week could not be verified.'],
  ['null for the published weeks', { published_weeks: null }, 'Your week could not be verified.'],
  ['an age outside the plan', { activity_age: 7 }, 'Your activity age could not be verified.'],
  ['an unknown activity', { records: [{ ...turn, activity_id: 'n9' }] }, 'Your progress could not be verified.'],
  ['an activity twice', { records: [turn, turn] }, 'Your progress could not be verified.'],
  ['an entry without an end', { records: [{ ...turn, completed_at: undefined }] }, 'Your progress could not be verified.'],
  ['an end before the start', { records: [{ ...turn, started_at: later, completed_at: earlier }] }, 'Your progress could not be verified.'],
  ['a preview that keeps turns', { preview: true }, 'Preview cannot contain saved progress.'],
])('a record with %s is refused', (_, change, message) => {
  expect(() => parseNurseryProgress({ ...record, ...change }, 'parent', 'child')).toThrow(message);
});
