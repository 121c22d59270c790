import type { TextPair, WeeklyActivity, WeeklyQuestion } from '../content/weekly/activity';
import { sharedIdea } from '../content/weekly/littleIdeas';
import { weeklyActivity } from '../content/weekly/lookups';
import { activityPlace } from '../content/weekly/place';

/** Which edition of the activities the companion's help answers about. */
export const WEEKLY_HELP_VERSION = 'weekly-v1:phone-pictures-20261103';

type Young = 'nursery' | 'lkg' | 'ukg';
const isYoung = (classLevel?: string): classLevel is Young => classLevel === 'nursery' || classLevel === 'lkg' || classLevel === 'ukg';

/** The bare 61 − 20 as a day in the library. */
const lending: Pick<WeeklyQuestion, 'prompt' | 'scene' | 'hint' | 'explanation'> = {
  prompt: 'The library has 61 books. It lends 20. How many books are left?',
  scene: 'Six packs of ten and one loose book. Tap two packs to move them to the lending table. Count the packs and the loose book that stay.',
  hint: 'Each pack holds ten books. Count the packs first, then the loose book.',
  explanation: 'Four packs of ten and one loose book stay: 41 books.',
};

/** An activity as it is shown and spoken to one class. The curriculum's own record stays as it is. */
export function presentWeeklyActivity(activity: WeeklyActivity, classLevel?: string): WeeklyActivity {
  const [first, second, third] = activity.questions;
  if (activity.id === 'w2-class-2-numbers') return { ...activity, questions: [first, second, { ...third, ...lending }] };
  // Each class hears its own words for the same first sounds, and an older one those of UKG.
  if (!classLevel || sharedIdea(activity.id) !== 'first-sounds') return activity;
  const told = weeklyActivity(`w2-${isYoung(classLevel) ? classLevel : 'ukg'}-${activity.language === 'hi' ? 'hindi' : 'english'}`);
  if (!told) return activity;
  const { title, teaching, questions } = told.activity;
  const [sound, swims, story] = questions;
  return {
    ...activity,
    title,
    teaching,
    questions: [
      { ...first, prompt: sound.prompt, hint: sound.hint, explanation: sound.explanation },
      { ...second, prompt: swims.prompt, hint: swims.hint },
      { ...third, prompt: story.prompt },
    ],
  };
}

const guidance: Readonly<Record<Young, TextPair>> = {
  nursery: { en: 'Point to a picture or say its name. No writing is needed.', hi: 'तस्वीर की ओर इशारा करो या उसका नाम बोलो। लिखने की ज़रूरत नहीं है।' },
  lkg: { en: 'Say the picture name together. A grown-up can model its first sound.', hi: 'पहले तस्वीर का नाम साथ बोलो। बड़ा व्यक्ति पहली आवाज़ बता सकता है।' },
  ukg: { en: 'Listen for the first sound, then point or tap. No tracing is needed.', hi: 'हर नाम की पहली आवाज़ सुनो, फिर इशारा करो या टैप करो। लिखने की ज़रूरत नहीं है।' },
};

/** How little is asked of the youngest in the first weeks of reading. */
export const earlyLanguageGuidance = ({ id, section, language }: WeeklyActivity, classLevel?: string) =>
  (activityPlace(id)?.week ?? 1) > 3 || section !== 'language' || !isYoung(classLevel) ? null : guidance[classLevel][language];
