/** The daily reminder of each parent. The device's own notification service keeps it, one for a parent. */
import * as v from 'valibot';
import { createQueue } from '../lib/ownedQueue';
import { askForReminders, cancelReminder, remindersAllowed, scheduledReminder, scheduleReminder, type ScheduledReminder } from '../platform/reminders';
import { assertScope } from './scope';

const clockTime = v.object({
  hour: v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(23)),
  minute: v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(59)),
});
export type ReminderTime = v.InferOutput<typeof clockTime>;

export interface LearningReminder {
  scheduled: boolean;
  /** Null where the device no longer tells it. */
  time: ReminderTime | null;
  permissionGranted: boolean;
}

const idOf = (owner: string) => `tembari-learning-${encodeURIComponent(owner)}`;

const enqueue = createQueue();
/** Every change of a parent's reminder raises that parent's number, so that the latest one wins. */
const changes = new Map<string, number>();

function beginChange(owner: string) {
  const change = (changes.get(owner) ?? 0) + 1;
  changes.set(owner, change);
  return () => changes.get(owner) === change;
}

/** The time was written beside the notification; without it, each system's own trigger tells it. */
function timeOf({ data, trigger }: ScheduledReminder): ReminderTime | null {
  const places = [data, trigger, (trigger as { dateComponents?: unknown } | undefined)?.dateComponents];
  for (const place of places) {
    const parsed = v.safeParse(clockTime, place);
    if (parsed.success) return parsed.output;
  }
  return null;
}

export async function getLearningReminder(owner: string): Promise<LearningReminder> {
  assertScope(owner, 'account');
  const [found, permissionGranted] = await Promise.all([scheduledReminder(idOf(owner)), remindersAllowed()]);
  return { scheduled: found !== null, time: found && timeOf(found), permissionGranted };
}

export async function scheduleLearningReminder(owner: string, time: ReminderTime) {
  assertScope(owner, 'account');
  if (!v.is(clockTime, time)) throw new Error('Choose a valid reminder time.');
  const isLatest = beginChange(owner);
  const check = () => {
    if (!isLatest()) throw new Error('This reminder change was cancelled.');
  };

  const allowed = await askForReminders();
  check();
  if (!allowed) {
    throw new Error('Notifications are blocked. Open your device settings, allow Tembari notifications, then return and save your reminder.');
  }
  const id = idOf(owner);
  return enqueue(async () => {
    check();
    await scheduleReminder({
      id,
      title: 'A little learning, together',
      body: 'Your Tembari story and activities are ready whenever you are.',
      ...time,
    });
    if (!isLatest()) await cancelReminder(id);
    check();
    return id;
  });
}

export async function cancelLearningReminder(owner: string) {
  assertScope(owner, 'account');
  beginChange(owner);
  await enqueue(() => cancelReminder(idOf(owner)));
}
