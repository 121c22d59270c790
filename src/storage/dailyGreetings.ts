/** The day on which a companion last greeted a child. */
import { isApprovedCompanionSelection } from '../lib/companionIds';
import { createOwnedStore } from './ownedStore';
import { assertFamily } from './scope';

/**
 * One record for each owner, child and companion holds the day last marked, so a new day
 * overwrites the one before.
 */
const store = createOwnedStore({
  databaseFile: 'tembari-daily-greeting.db',
  prefix: 'tembari.daily-greeting.v1:',
  ownerChanged: 'Your parent account changed.',
});

function assertGreeting(owner: string, child: string, companion: string, day: string) {
  assertFamily(owner, child);
  if (!isApprovedCompanionSelection(companion)) throw new Error('Choose an available companion.');
  // The shape must match exactly, because hasGreetedToday compares days as plain text: 2024-3-5
  // would not equal 2024-03-05.
  if (!/^\d{4}-\d{2}-\d{2}$/.test(day)) throw new Error('Choose a valid day.');
}

/** The day is the device's own, as year-month-day. */
export async function hasGreetedToday(owner: string, child: string, companion: string, day: string) {
  assertGreeting(owner, child, companion, day);
  // With no record yet, the loaded null equals no day, and the answer is false.
  return (await store.load([owner, child, companion])) === day;
}

export async function markGreetedToday(owner: string, child: string, companion: string, day: string) {
  assertGreeting(owner, child, companion, day);
  await store.save([owner, child, companion], day);
}

export const clearDailyGreetings = store.clear;
