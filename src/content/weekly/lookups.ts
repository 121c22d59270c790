import type { ClassLevel } from '../../account/profileRules';
import { ALL_CLASSES } from '../classes';
import { weeklyManifest } from './curriculum';

export { weeklyManifest };
export const TOTAL_WEEKS = weeklyManifest.totalWeeks;
export const PUBLISHED_WEEKS = weeklyManifest.weeks.map(({ number }) => number);

export const weeklyActivities = (classId: string, week: number) =>
  weeklyManifest.weeks.find(({ number }) => number === week)?.classes[classId as ClassLevel] ?? [];

/** An activity with the class and the week that it belongs to. */
export function weeklyActivity(id: string) {
  for (const { number: week } of weeklyManifest.weeks) {
    for (const { id: classId } of ALL_CLASSES) {
      const activity = weeklyActivities(classId, week).find((one) => one.id === id);
      if (activity) return { activity, classId, week };
    }
  }
  return null;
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
