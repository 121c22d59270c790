/*
 * Answers what the weekly manifest holds: its weeks, the activities of a class in one week, and
 * the activity behind an id. weeklyActivity gets the week and the class from the id through
 * activityPlace, then searches only the list that weeklyActivities gives for them. The prayer and
 * its explanation are fixed texts in both languages and do not depend on the manifest.
 */
import type { ClassLevel } from '../../account/profileRules';
import { weeklyManifest } from './curriculum';
import { activityPlace } from './place';

export { weeklyManifest };
export const TOTAL_WEEKS = weeklyManifest.totalWeeks;
/**
 * Week numbers in the order of the manifest, read once on loading. TOTAL_WEEKS is a field of its
 * own and is not counted from these.
 */
export const PUBLISHED_WEEKS = weeklyManifest.weeks.map(({ number }) => number);

/**
 * A week that the manifest lacks gives an empty list, so callers can search the result without a
 * check.
 */
export const weeklyActivities = (classId: ClassLevel, week: number) => weeklyManifest.weeks.find(({ number }) => number === week)?.classes[classId] ?? [];

/** An activity with the class and the week that it belongs to. */
export function weeklyActivity(id: string) {
  // For an id without a place the empty object leaves both values undefined. The next line then
  // stops before it searches, and the result is null.
  const { week, classId } = activityPlace(id) ?? {};
  const activity = week && classId && weeklyActivities(classId, week).find((one) => one.id === id);
  // Null also covers an id that has a valid place but is not in the list of that class and week.
  return activity ? { activity, classId, week } : null;
}

/** A thank-you that belongs to everybody. */
export const PRAYER = {
  en: 'Thank you for this new day, for our food, our home and the people who love us. May I be kind today, and may everyone be happy.',
  hi: 'नए दिन के लिए, खाने के लिए, अपने घर और अपनों के प्यार के लिए धन्यवाद। आज मैं सबसे प्यार से बोलूँ, और सब खुश रहें।',
};
export const PRAYER_EXPLANATION = {
  en: 'We stop for a moment to remember the good things we have.',
  hi: 'हम ज़रा रुककर याद करते हैं कि हमारे पास कितना कुछ अच्छा है।',
};
