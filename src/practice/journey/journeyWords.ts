/*
 * Holds the fixed wording of the journey, one set of texts for each language it teaches. The
 * English set also serves as the pattern: its type is what the table demands of every language, so
 * a text added there must be added in Hindi before the code compiles. All entries are plain
 * strings except the one that takes a date.
 */
import type { JourneyLanguage } from '../../content/journey/lesson';

/**
 * The keys “coming-soon”, “continue” and “ready” are spelled like the statuses of the journey
 * state. “locked” has no entry of its own.
 */
const english = {
  title: 'English journey',
  complete: 'lessons complete',
  loading: 'Getting your learning path ready…',
  daily: 'One new lesson a day. Play again anytime.',
  // The date goes in as it comes, so the caller must hand over text that is fit to read.
  opens: (date: string) => `Your next lesson opens ${date}.`,
  'coming-soon': 'Week 3 is coming soon.',
  continue: 'Continue today’s lesson.',
  ready: 'Ready for a little discovery?',
  weeks:
    'Week 2 opens after all five Week 1 lessons are finished and seven calendar days have passed since its first lesson began. Weeks 3–48 are being prepared.',
  empty: 'Tap the tiles to build it here',
  remove: 'Remove',
  together: 'We tried it together',
  myself: 'I tried it myself',
  observed: 'A real-world turn, recorded as your observation. No voice recording or automatic speaking score.',
  check: 'Check my word',
  next: 'Next little step',
  finish: 'Finish my lesson',
  again: 'Read again',
  growing: 'Your words are growing.',
  saved: 'Practice saved.',
  review: 'Practice does not change your unlock schedule.',
};

/** What the journey says in the language that it teaches. */
export const journeyWords: Readonly<Record<JourneyLanguage, typeof english>> = {
  'en-IN': english,
  'hi-IN': {
    title: 'हिंदी का सफ़र',
    complete: 'पाठ पूरे',
    loading: 'तुम्हारा सीखने का सफ़र तैयार हो रहा है…',
    daily: 'रोज़ एक नया पाठ। अभ्यास कभी भी करो।',
    // The type of the date comes from the English entry.
    opens: (date) => `अगला पाठ ${date} खुलेगा।`,
    'coming-soon': 'तीसरा हफ़्ता जल्द आएगा।',
    continue: 'आज का पाठ आगे बढ़ाओ।',
    ready: 'कुछ नया सीखने के लिए तैयार?',
    weeks: 'दूसरा हफ़्ता पहले पाँच पाठ पूरे होने और पहला पाठ शुरू किए सात दिन होने पर खुलेगा। हफ़्ते 3–48 तैयार हो रहे हैं।',
    empty: 'टाइल चुनकर यहाँ बनाओ',
    remove: 'हटाएँ',
    together: 'हमने साथ कोशिश की',
    myself: 'मैंने खुद कोशिश की',
    observed: 'यह आपकी देखी हुई कोशिश का रिकॉर्ड है। आवाज़ रिकॉर्ड या बोलने का अपने-आप मूल्यांकन नहीं होगा।',
    check: 'मेरा शब्द जाँचें',
    next: 'अगला छोटा कदम',
    finish: 'पाठ पूरा करें',
    again: 'फिर से सुनें',
    growing: 'तुम्हारे शब्द बढ़ रहे हैं।',
    saved: 'अभ्यास सहेज लिया।',
    review: 'अभ्यास से पाठ खुलने का समय नहीं बदलता।',
  },
};
