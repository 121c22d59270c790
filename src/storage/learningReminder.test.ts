/*
 * Runs the reminder functions against a mocked notification device and reads the outcome back
 * through getLearningReminder or from the device itself. The tests share that one device, so its
 * reminders, permission and answer are reset before each of them. Together they pin three rules: a
 * parent has one reminder, the latest change wins, and a failed change leaves the device as it
 * was.
 */
import { beforeEach, expect, test } from 'vitest';
import { device } from '../platform/__mocks__/reminders';
import { cancelLearningReminder, getLearningReminder, scheduleLearningReminder } from './learningReminder';

const asha = 'tembari-learning-asha';

beforeEach(() => {
  device.scheduled.clear();
  device.allowed = true;
  // The answer is a function, so that it reads the permission when asked and a test can replace it
  // with one that waits.
  device.answer = async () => device.allowed;
});

test('a parent has one reminder, at the time chosen last, and other parents keep theirs', async () => {
  await scheduleLearningReminder('asha', { hour: 0, minute: 0 });
  await scheduleLearningReminder('asha', { hour: 23, minute: 59 });
  await scheduleLearningReminder('kabir/1', { hour: 7, minute: 5 });
  // Both times for asha share one identifier, so 23:59 replaces 0:00. The slash in the other owner
  // becomes %2F, as identifiers carry the encoded owner.
  expect([...device.scheduled.keys()]).toEqual([asha, 'tembari-learning-kabir%2F1']);
  expect(await getLearningReminder('asha')).toEqual({ scheduled: true, time: { hour: 23, minute: 59 }, permissionGranted: true });
  await cancelLearningReminder('asha');
  expect(await getLearningReminder('asha')).toMatchObject({ scheduled: false, time: null });
  expect(await getLearningReminder('kabir/1')).toMatchObject({ time: { hour: 7, minute: 5 } });
});

// Hours end at 23 and minutes at 59, and both must be whole. The time is tested before permission
// is asked for.
test.each([
  { hour: 24, minute: 0 },
  { hour: 7, minute: 60 },
  { hour: 7.5, minute: 0 },
])('$hour:$minute is no time of day', async (time) => {
  await expect(scheduleLearningReminder('asha', time)).rejects.toThrow('Choose a valid reminder time.');
});

test('a refused permission leaves the earlier reminder as it was', async () => {
  await scheduleLearningReminder('asha', { hour: 8, minute: 0 });
  device.allowed = false;
  await expect(scheduleLearningReminder('asha', { hour: 9, minute: 0 })).rejects.toThrow('Notifications are blocked.');
  // The refusal is thrown before anything is scheduled, so 8:00 survives. The permission is read
  // separately and already shows the new state.
  expect(await getLearningReminder('asha')).toEqual({ scheduled: true, time: { hour: 8, minute: 0 }, permissionGranted: false });
});

test('turning the reminder off also ends a change that still waits for the parent’s answer', async () => {
  let answer = (_allowed: boolean) => {};
  // Keeps the permission question open until the test calls answer, so that the cancellation falls
  // between question and reply.
  device.answer = () => new Promise((resolve) => (answer = resolve));
  const waiting = scheduleLearningReminder('asha', { hour: 8, minute: 0 });
  await cancelLearningReminder('asha');
  answer(true);
  // Cancelling raised the parent's change number. The waiting change finds itself outdated right
  // after the answer and stops before it schedules, even though permission was given.
  await expect(waiting).rejects.toThrow('This reminder change was cancelled.');
  expect(device.scheduled.size).toBe(0);
});

// The time is sought in the data, then in the trigger, then in its date components, and the first
// valid one counts. In the last row hour 25 is refused and there is no trigger, so the time is
// null although a reminder is scheduled.
test.each([
  [{ data: { kind: 'learning' }, trigger: { type: 'daily', hour: 7, minute: 5 } }, { hour: 7, minute: 5 }],
  [{ data: {}, trigger: { type: 'calendar', dateComponents: { hour: 18, minute: 0 } } }, { hour: 18, minute: 0 }],
  [{ data: { hour: 25, minute: 0 }, trigger: null }, null],
])('reads the time of %j', async (scheduled, time) => {
  device.scheduled.set(asha, scheduled);
  expect(await getLearningReminder('asha')).toMatchObject({ scheduled: true, time });
});
