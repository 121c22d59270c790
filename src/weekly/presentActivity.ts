import type { TextPair, WeeklyActivity, WeeklyQuestion } from '../content/weekly/activity';

/** Which edition of the activities the companion's help answers about. */
export const WEEKLY_HELP_VERSION = 'weekly-v1:phone-pictures-20261103';

type Young = 'nursery' | 'lkg' | 'ukg';
const isYoung = (classLevel?: string): classLevel is Young => classLevel === 'nursery' || classLevel === 'lkg' || classLevel === 'ukg';

/** The bare 61 − 20 as a day in the library. */
const lending: Pick<WeeklyQuestion, 'prompt' | 'scene' | 'hint' | 'explanation'> = {
  prompt: 'The library has 61 books. It lends 20. How many books stay?',
  scene: 'Six packs of ten and one loose book. Tap two packs to move them to the lending table. Count the packs and the loose book that stay.',
  hint: 'Each pack holds ten books. Count the packs first, then the loose book.',
  explanation: 'Four packs of ten and one loose book stay: 41 books.',
};

interface FirstSounds {
  title: TextPair;
  teaching: TextPair;
  sound: { prompt: TextPair; hint: TextPair };
  swims: { prompt: TextPair; hint: TextPair };
  story: { prompt: TextPair };
}

const firstSounds: Readonly<Record<Young, FirstSounds>> = {
  nursery: {
    title: { en: 'First sounds together', hi: 'पहली आवाज़ साथ सुनें' },
    teaching: {
      en: 'Let’s say the names of the pictures together. You can point, or say them. We don’t write anything.',
      hi: 'आओ, तस्वीरों के नाम साथ बोलें। इशारा करो या बोलो। कुछ लिखना नहीं है।',
    },
    sound: {
      prompt: { en: 'Which picture starts with the sound /b/?', hi: 'किस तस्वीर का नाम म की आवाज़ से शुरू होता है?' },
      hint: { en: 'Say each name. Listen for the sound at the start of ball.', hi: 'हर नाम बोलो। मछली के शुरू की आवाज़ सुनो।' },
    },
    swims: {
      prompt: { en: 'Which animal can swim in water?', hi: 'कौन-सा जानवर पानी में तैर सकता है?' },
      hint: { en: 'Look for the one that can move through water.', hi: 'उसे ढूँढो जो पानी में चल सकता है।' },
    },
    story: { prompt: { en: 'Which picture could help you tell a little story?', hi: 'मछली की कहानी सुनाने के लिए तुम क्या कर सकते हो?' } },
  },
  lkg: {
    title: { en: 'Listen for the first sound', hi: 'शब्द की पहली आवाज़ सुनो' },
    teaching: {
      en: 'Say the name of each picture. I say its first sound, then you listen and choose.',
      hi: 'हर तस्वीर का नाम बोलो। मैं पहली आवाज़ बोलूँगी, फिर तुम सुनकर चुनो।',
    },
    sound: {
      prompt: { en: 'Which word begins with the sound /b/?', hi: 'कौन-सा शब्द म की आवाज़ से शुरू होता है?' },
      hint: { en: 'Say the names slowly. Listen only to the first sound.', hi: 'नाम धीरे-धीरे बोलो। सिर्फ़ पहली आवाज़ सुनो।' },
    },
    swims: {
      prompt: { en: 'Which animal swims in water?', hi: 'कौन-सा जानवर पानी में तैरता है?' },
      hint: { en: 'Think how each animal moves. Which one can swim?', hi: 'सोचो, हर जानवर कैसे चलता है। कौन तैर सकता है?' },
    },
    story: { prompt: { en: 'How could you begin a little story about a fish?', hi: 'मछली की कहानी तुम कैसे शुरू करोगे?' } },
  },
  ukg: {
    title: { en: 'Find a new first sound', hi: 'पहली आवाज़ पहचानो' },
    teaching: {
      en: 'Listen to the first sound of each word. Then find a new picture that starts with the same sound.',
      hi: 'हर शब्द की पहली आवाज़ सुनो। फिर वही आवाज़ वाली एक नई तस्वीर ढूँढो।',
    },
    sound: {
      prompt: { en: 'Which word begins with the same first sound as big?', hi: 'कौन-सा शब्द म की आवाज़ से शुरू होता है?' },
      hint: { en: 'Say big slowly and listen to its first sound. Then say the names of the pictures.', hi: 'शब्द के शुरू में म सुनो। पूरा शब्द धीरे-धीरे बोलो।' },
    },
    swims: {
      prompt: { en: 'Which animal uses fins to move through water?', hi: 'कौन-सा जानवर पंखों जैसे मीनपंख से पानी में चलता है?' },
      hint: { en: 'Look for a body with fins for swimming.', hi: 'उसे ढूँढो जिसके शरीर पर तैरने वाले मीनपंख हैं।' },
    },
    story: { prompt: { en: 'How could you help someone imagine your fish story?', hi: 'तुम अपनी मछली की कहानी किसी को कैसे समझाओगे?' } },
  },
};
const soundFound: TextPair = { en: 'Ball begins with the /b/ sound.', hi: 'मछली म की आवाज़ से शुरू होती है।' };

const firstSoundWeek = /^w2-(nursery|lkg|ukg)-(english|hindi)$/;

/** An activity as it is shown and spoken to one class. The curriculum's own record stays as it is. */
export function presentWeeklyActivity(activity: WeeklyActivity, classLevel?: string): WeeklyActivity {
  const [first, second, third] = activity.questions;
  if (activity.id === 'w2-class-2-numbers') return { ...activity, questions: [first, second, { ...third, ...lending }] };
  if (!classLevel || !firstSoundWeek.test(activity.id)) return activity;
  const side = activity.language === 'hi' ? 'hi' : 'en';
  const { title, teaching, sound, swims, story } = firstSounds[isYoung(classLevel) ? classLevel : 'ukg'];
  return {
    ...activity,
    title: title[side],
    teaching: teaching[side],
    questions: [
      { ...first, prompt: sound.prompt[side], hint: sound.hint[side], explanation: soundFound[side] },
      { ...second, prompt: swims.prompt[side], hint: swims.hint[side] },
      { ...third, prompt: story.prompt[side] },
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
  /^w[456]-/.test(id) || section !== 'language' || !isYoung(classLevel) ? null : guidance[classLevel][language === 'hi' ? 'hi' : 'en'];
