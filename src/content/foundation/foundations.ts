/*
 * Turns the lesson texts of both languages into one manifest when the module loads. Written texts
 * carry no ids or numbers; `lessonsOf` derives these from their places, puts an opening step in
 * front and gathers the lines to be spoken. Those lines draw on the joined word list, which
 * therefore has to be defined before the manifest. Everything is worked out once, and later calls
 * only search the result.
 */
import { englishLessons, englishWords } from './english';
import { hindiLessons, hindiWords } from './hindi';
import type { FoundationLanguage, FoundationLesson, FoundationStep, FoundationWord, LessonText } from './lesson';

/**
 * English comes first, and the lookup takes the first match, so an id used in both languages would
 * lead to the English word.
 */
const words: readonly FoundationWord[] = [...englishWords, ...hindiWords];

/** Undefined for a word that no lesson teaches. */
export const foundationWordById = (id: string) => words.find((word) => word.id === id);

/**
 * 3 becomes '03' and 12 stays '12'; a longer number is not cut, so 100 would stay '100'.
 */
const twoDigits = (place: number) => String(place).padStart(2, '0');

/**
 * Picks what is said aloud, not all that is shown. There is no default on purpose of the return
 * type: under strict null checks, a new kind of step does not compile until it has a case here.
 */
function spokenLines(step: FoundationStep): readonly string[] {
  switch (step.type) {
    case 'model':
    case 'build':
    case 'read':
      return [step.text];
    case 'choice':
      // The choices themselves are not among the spoken lines.
      return [step.prompt, step.hint];
    case 'word': {
      const word = foundationWordById(step.word_id);
      // The order matters, as the meaning follows right after the word. An unknown word adds no
      // lines instead of stopping the module from loading.
      return word ? [word.text, word.meaning, word.example] : [];
    }
    case 'story':
      return step.lines;
    // Its prompt is left out, so a tracing step adds nothing to the lesson's audio.
    case 'trace':
      return [];
  }
}

/**
 * Ids and numbers rest on places alone. A lesson put in between moves all later ones of its
 * language on, and whatever was stored under their old ids then points to a different lesson;
 * adding at the end leaves them as they are.
 */
const lessonsOf = (language: FoundationLanguage, texts: readonly LessonText[]) =>
  texts.map(({ title, subtitle, glyph, word_ids, patterns, look, steps: written }, index): FoundationLesson => {
    // Counts from 1 and starts anew for each language.
    const number = index + 1;
    // The third Hindi lesson becomes 'lf-v1-hi-03'.
    const id = `lf-v1-${language.slice(0, 2)}-${twoDigits(number)}`;
    // The opening step takes place 01, so the first written step of that lesson is
    // 'lf-v1-hi-03-02'.
    const steps = [{ type: 'model', title, ...look } as const, ...written].map((step, place) => ({
      ...step,
      id: `${id}-${twoDigits(place + 1)}`,
    }));
    // Rounding up puts two lessons in a stage: numbers 1 and 2 give 1, numbers 3 and 4 give 2. The
    // set drops lines that occur again, such as a repeated hint, and keeps the rest in the order
    // in which the steps first need them.
    return {
      id,
      language,
      number,
      stage: Math.ceil(number / 2),
      title,
      subtitle,
      glyph,
      minutes: 8,
      word_ids,
      patterns,
      steps,
      audio: [...new Set(steps.flatMap(spokenLines))],
    };
  });

export const foundationManifest = {
  version: 'foundations-v1',
  lessons: [...lessonsOf('en-IN', englishLessons), ...lessonsOf('hi-IN', hindiLessons)],
  words,
} as const;

/**
 * Matches the full code: 'en-IN' finds lessons, 'en' gives an empty list, not an error.
 */
export const foundationLessons = (language: string) => foundationManifest.lessons.filter((lesson) => lesson.language === language);
