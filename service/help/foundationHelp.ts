/** What a kind teacher beside the child would say about a step of a reading lesson. */
import { foundationManifest, foundationWordById } from '../../src/content/foundation/foundations';
import type { FoundationLesson, FoundationStep, FoundationWord, StepOf } from '../../src/content/foundation/lesson';
import { capital } from '../../src/lib/capital';
import { buildingAnswers, placedTiles } from './building';
import { choiceHints } from './choiceHints';
import type { HelpLanguage, HelpQuestion, HelpScope } from './helpQuestion';
import { answerKindly } from './kindly';
import { letterLines } from './letterLines';
import { lineHints, storyThoughts } from './readingHints';
import { wishOf, wordsOf } from './wish';

/** Each language has its own sentences: none is a translation of another. */
const says = {
  en: {
    found: ['Yes, you found it! On we go.', 'That is the one. Well looked!'],
    agree: ['I think so too. Tap it!'],
    // The length tells a letter from a word: `mat` gives “That one says mat.”, and `m` gives “That
    // one is M.”
    not: (choice: string) => (choice.length > 1 ? `That one says ${choice}.` : `That one is ${choice.toUpperCase()}.`),
    word: (text: string) => `This word says ${text}. Say it with me: ${text}!`,
    example: (example: string) => `We say it like this: ${example}`,
    together: (text: string) => `Let’s read it together: ${text}`,
    letters: (pieces: readonly string[], word: string) => [`Look at the letters one by one: ${pieces.join(', ')}.`, `This word says ${word}. Now you say it!`],
    trace: (letter: string) => `Put your finger on ${letter}, and go along its line.`,
  },
  hi: {
    found: ['हाँ, यही है! चलो, आगे चलें।', 'वाह, तुमने ठीक देखा!'],
    agree: ['मुझे भी यही लगता है। इसे दबाओ!'],
    not: (choice: string) => (choice.length > 1 ? `इस पर ${choice} लिखा है।` : `यह ${choice} है।`),
    word: (text: string) => `इस पर ${text} लिखा है। मेरे साथ बोलो: ${text}!`,
    example: (example: string) => `हम ऐसे बोलते हैं: ${example}`,
    together: (text: string) => `चलो, साथ में पढ़ें: ${text}`,
    letters: (pieces: readonly string[], word: string) => [`एक-एक अक्षर देखो: ${pieces.join(', ')}।`, `इस पर ${word} लिखा है। अब तुम बोलो!`],
    trace: (letter: string) => `इस पर उँगली रखो: ${letter}। अब उसके साथ-साथ चलो।`,
  },
} as const;

/** What a child takes for one letter: a Hindi letter with its sign, an English letter alone. */
const lettersOf = (word: string) => Array.from(new Intl.Segmenter('hi').segment(word), ({ segment }) => segment);

/**
 * The match is exact, capitals included, and undefined where the manifest has no such word.
 */
const wordIn = (text: string): FoundationWord | undefined => foundationManifest.words.find((word) => word.text === text);

/**
 * Gathers the words that belong to a step. A word step takes them from the word it points to;
 * other steps give their top-level strings and the items of their arrays, while a bare number,
 * such as the index of the answer, is dropped.
 */
function textsOf(step: FoundationStep): readonly string[] {
  const word = step.type === 'word' ? foundationWordById(step.word_id) : undefined;
  const own = Object.values(step).flatMap((value) => (typeof value === 'string' || Array.isArray(value) ? value : []));
  return word ? [word.text, word.meaning, word.example] : own.map(String);
}

/**
 * A solved step comes first, then a choice that the child names in its question, and then the one
 * it tapped last. With the choices sat, mat and at, “Is it mat?” ends in `mat` once the mark is
 * stripped. If `wishOf` takes that for checking, the first hint opens with “That one says mat.”,
 * whatever was tapped before.
 */
function choiceAnswers(step: StepOf<'choice'>, language: HelpLanguage, selected: unknown, question: string): readonly string[] {
  const { choices, answer, prompt } = step;
  const words = says[language];
  if (selected === answer) return words.found;
  // The prompt is the key, letter for letter. If a prompt is reworded in the lesson but not in
  // `choiceHints`, the child gets the step's single hint instead.
  const hints = choiceHints[prompt] ?? [step.hint];
  const asked = question.toLowerCase().replace(/[?.!।]/g, '').split(/\s+/);
  const named = wishOf(question, []) === 'checking' ? choices.findIndex((choice) => asked.at(-1) === choice.toLowerCase()) : -1;
  if (named === answer) return words.agree;
  // Index -1 yields undefined, which means that no wrong choice is known and the hints stay as
  // they are.
  const wrong = choices[named >= 0 ? named : typeof selected === 'number' ? selected : -1];
  // Only the first hint names the wrong choice; the later ones stand alone.
  return wrong === undefined ? hints : hints.map((hint, place) => (place ? hint : `${words.not(wrong)} ${hint}`));
}

/** The letters in front of the child, one an answer; the one that it names comes first. */
function letterAnswers(symbols: readonly string[], language: HelpLanguage, question: string): readonly string[] {
  const asked = wordsOf(question);
  // Lowercasing comes before the set, so that `S` and `s` count as one letter and match the keys
  // of `letterLines`. A letter without a line there is skipped.
  const letters = [...new Set(symbols.map((symbol) => symbol.toLowerCase()))];
  const named = letters.filter((letter) => asked.has(letter));
  return [...named, ...letters.filter((letter) => !named.includes(letter))].flatMap((letter) => letterLines[language][letter] ?? []);
}

function answersTo(step: FoundationStep, language: HelpLanguage, { scope, attempt, question }: HelpQuestion): readonly string[] {
  const words = says[language];
  switch (step.type) {
    case 'model':
      // Without letters, it is about the story to come.
      return [...(step.symbols.length ? letterAnswers(step.symbols, language, question) : [storyThoughts[step.title]!]), step.text];
    case 'trace':
      return [words.trace(step.symbols[0]!), ...letterAnswers(step.symbols, language, question)];
    case 'choice':
      return choiceAnswers(step, language, attempt.selected, question);
    case 'build':
      // The tiles are stored in their right order, so they serve as the pieces, too. With the
      // tiles s, a, t and `0,1` as the third part of the revision, the child has made `sa`, and
      // the answers lead to T.
      return buildingAnswers(language, step.tiles, placedTiles(scope.revision, step.tiles));
    case 'word': {
      const { text, meaning, example, action } = foundationWordById(step.word_id)!;
      const told = [`${capital(text)}! ${meaning}`, words.example(example), action];
      // A child who wants the word read hears it first; otherwise it is kept back, and the meaning
      // leads.
      return wishOf(question, []) === 'reading' ? [words.word(text), ...told] : told;
    }
    case 'read': {
      // A space tells a line from a single word. A line is read together, after its hint if there
      // is one; a word is taken letter by letter, with its meaning last if the manifest knows it.
      if (step.text.includes(' ')) return [...(lineHints[step.text] ? [lineHints[step.text]!] : []), words.together(step.text)];
      const meaning = wordIn(step.text)?.meaning;
      return [...words.letters(lettersOf(step.text), step.text), ...(meaning ? [`${capital(step.text)}! ${meaning}`] : [])];
    }
    case 'story':
      return [words.together(step.lines.join(' ')), storyThoughts[step.title] ?? step.title];
  }
}

/**
 * The version belongs to the whole manifest and not to one lesson, so a new version makes every
 * step unknown to an app that still sends the old one. The lesson's language need only begin with
 * `en` or `hi`.
 */
function stepOf({ activityId, stepId, contentVersion, language }: HelpScope): FoundationStep | undefined {
  const lesson: FoundationLesson | undefined = foundationManifest.lessons.find(({ id }) => id === activityId);
  const known = contentVersion === foundationManifest.version && lesson?.language.startsWith(language);
  return known ? lesson!.steps.find(({ id }) => id === stepId) : undefined;
}

export const foundationHelp = {
  knows: (scope: HelpScope) => stepOf(scope) !== undefined,
  answers(asked: HelpQuestion): readonly string[] {
    const { scope, question } = asked;
    const step = stepOf(scope)!;
    const named = wordsOf(question);
    // Looks through all words of the child's language and not just those of the step, so that a
    // child may ask the meaning of a word from another lesson. The ids begin with the language,
    // which keeps the two apart.
    const word = foundationManifest.words.find(({ text, id }) => id.startsWith(scope.language) && named.has(text));
    if (word && wishOf(question, []) === 'meaning') return [`${capital(word.text)}! ${word.meaning}`, says[scope.language].example(word.example)];
    return answerKindly(asked, textsOf(step), answersTo(step, scope.language, asked));
  },
};
