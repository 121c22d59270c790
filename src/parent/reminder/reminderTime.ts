/*
 * Turns typed clock text into a time and a time into words, on a 24-hour clock inside and a
 * 12-hour one outside.
 */
import type { ReminderTime } from '../../storage/learningReminder';

/** Only digits, and only as many as a clock shows. */
export const clockDigits = (typed: string) => typed.replace(/\D/g, '').slice(0, 2);

export const twoDigits = (value: number) => String(value).padStart(2, '0');

export function typedTime(hourText: string, minuteText: string): ReminderTime | null {
  // `Number('')` is 0, so without this an empty field would count as midnight or a full hour.
  if (!hourText || !minuteText) return null;
  const [hour, minute] = [Number(hourText), Number(minuteText)];
  return hour <= 23 && minute <= 59 ? { hour, minute } : null;
}

/**
 * The remainder is 0 at midnight and noon, where `|| 12` steps in: 0:05 gives 12:05 AM, 12:30
 * gives 12:30 PM and 18:00 gives 6:00 PM.
 */
export const spokenTime = ({ hour, minute }: ReminderTime) => `${hour % 12 || 12}:${twoDigits(minute)} ${hour < 12 ? 'AM' : 'PM'}`;
