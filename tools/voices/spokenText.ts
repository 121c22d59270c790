import { lessonSpeechSegments } from '../../src/audio/lesson/lessonSpeech';
import { nurseryCommonLines, nurseryScripts } from '../../src/content/nursery/clips';
import { NURSERY_ACTIVITIES } from '../../src/content/nursery/plan';
import { nurseryTwins } from '../../src/content/nursery/spoken/twins';
import { inHindiLetters } from './latinHindi';
import { withSpokenSigns } from './signs';
import type { SpokenLanguage } from './voices';

/** The Hinglish lines in Devanagari, whole and sentence by sentence: the speech program reads Latin letters as English. */
const devanagari = new Map<string, string>();
for (const [line, twin] of Object.entries(nurseryTwins)) {
  const words = twin.split(' ');
  for (const sentence of lessonSpeechSegments(line)) {
    devanagari.set(sentence, words.splice(0, sentence.split(' ').length).join(' '));
  }
  devanagari.set(line, twin);
}
// The program would call these letters by names that no child learns.
devanagari.set('यह ङ है।', "यह [[N'@]] है।").set('यह ण है।', "यह [[n.'@]] है।");

/** A word that is being taught stands alone before the sentence about it: "mat It is soft." */
const taughtWord = /^([a-z]+) (?=[A-Z])/;

/** How a line is read aloud. It has as many words as the line itself. */
export const spokenText = (text: string, language: SpokenLanguage) =>
  withSpokenSigns(language === 'hi' ? (devanagari.get(text) ?? inHindiLetters(text)) : text.replace(taughtWord, '$1. '), language);

const nurseryTexts = new Set(
  [
    ...[...nurseryScripts(NURSERY_ACTIVITIES).values()].map(({ text }) => text),
    ...(['pelu', 'rupo', 'uvi'] as const).flatMap((companion) => Object.values(nurseryCommonLines(companion)).flatMap(({ en, hinglish }) => [en, hinglish])),
  ].flatMap((text) => (text.includes(' ') ? [text, ...lessonSpeechSegments(text)] : [])),
);

/** Whole, or one of its sentences. */
export const isNurseryLine = (text: string) => nurseryTexts.has(text);
