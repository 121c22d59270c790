/*
 * Keeps reminder times in a key-value store, one JSON text for each id, and handles the browser's
 * leave to notify.
 */
import { openKeyValueStore } from './keyValueStore';
import type { DailyReminder, ScheduledReminder } from './reminders';

export type { DailyReminder, ScheduledReminder } from './reminders';

/** A closed page reminds nobody: a browser only keeps the time. */
export const remindersRing = false;

const store = openKeyValueStore('tembari-reminders.db');
/**
 * Without this API permission counts as given, so `askForReminders` returns before it touches the
 * missing global.
 */
const asks = 'Notification' in globalThis;

export const remindersAllowed = async () => !asks || Notification.permission === 'granted';

export const askForReminders = async () => (await remindersAllowed()) || (await Notification.requestPermission()) === 'granted';

export const scheduleReminder = ({ id, hour, minute }: DailyReminder) => store.set(id, JSON.stringify({ data: { hour, minute } }));

export async function scheduledReminder(id: string): Promise<ScheduledReminder | null> {
  // An unknown id becomes the text `null`, which parses to null.
  return JSON.parse((await store.get(id)) ?? 'null') as ScheduledReminder | null;
}

export const cancelReminder = (id: string) => store.remove(id);
