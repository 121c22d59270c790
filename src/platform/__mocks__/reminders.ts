import type { DailyReminder, ScheduledReminder } from '../reminders';

/** The test's own hand on the device: what is scheduled, and what the parent answers. */
export const device = {
  scheduled: new Map<string, ScheduledReminder>(),
  allowed: true,
  answer: async () => device.allowed,
};

export const remindersRing = true;
export const remindersAllowed = async () => device.allowed;
export const askForReminders = () => device.answer();
export const scheduleReminder = async ({ id, hour, minute }: DailyReminder) => void device.scheduled.set(id, { data: { hour, minute } });
export const scheduledReminder = async (id: string) => device.scheduled.get(id) ?? null;
export const cancelReminder = async (id: string) => void device.scheduled.delete(id);
