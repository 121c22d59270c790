/** Every sentence of the alphabet once. They can be heard without the service and without a voice on the device. */
import { ALPHABET_GROUPS } from '../../content/alphabet/letters';
import { lessonSpeechSegments } from '../lesson/lessonSpeech';

interface AlphabetLine {
  file: string;
  language: 'en' | 'hi';
  text: string;
}

const spoken = ALPHABET_GROUPS.flatMap(({ id, language, items }) =>
  items.flatMap((item, place) =>
    lessonSpeechSegments(item.spoken).map(
      (text, part): AlphabetLine => ({
        file: `${id}-${String(place + 1).padStart(2, '0')}-${part + 1}`,
        language: language === 'hi-IN' ? 'hi' : 'en',
        text,
      }),
    ),
  ),
);

export const alphabetLines = spoken.filter(({ text }, index) => spoken.findIndex((line) => line.text === text) === index);
