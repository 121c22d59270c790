/*
 * Checks which replies parseWeeklyAttempts accepts, and what it returns for a good one.
 */
import { expect, test } from 'vitest';
import { parseWeeklyAttempts } from './weeklyAttempts';

/**
 * The second 'b' has to disappear, while ' a' keeps its leading space because ids are never
 * trimmed.
 */
const record = { version: 'weekly_attempts.v1', owner_id: 'asha', child_id: 'kabir', class_level: 'class-1', course_version: null, attempted_activity_ids: ['b', ' a', 'b'] };
const parse = (change = {}) => parseWeeklyAttempts({ ...record, ...change }, 'asha', 'kabir', 'class-1');

test('only this child’s own record counts, and each activity once', () => {
  expect(parse({ more: 1 })).toEqual(['b', ' a']);
  const faults = [{ version: undefined }, { owner_id: 'ravi' }, { child_id: 'tara' }, { class_level: 'ukg' }, { course_version: 1 }, { attempted_activity_ids: [' '] }, { attempted_activity_ids: [1] }];
  // Each fault spoils one field of a good record, so none can hide behind another.
  for (const fault of faults) expect(() => parse(fault)).toThrow('Attempt history could not be verified.');
});
