/*
 * Picks what is spoken from the type of the step and from what the child has just done. The words
 * come from the step or its word; only the praise and the invitation to read are fixed here, once
 * for each language.
 */
import type { FoundationLanguage, FoundationStep, FoundationWord } from '../content/foundation/lesson';

export interface PracticeMoment {
  language?: FoundationLanguage;
  /** The choice that the child picked. */
  selected?: number | null;
  /** The child asked for a hint. */
  help?: boolean;
}

const fixedLines = {
  'en-IN': {
    found: 'You found it. Tell me how you knew.',
    yourTurn: 'Now it is your turn. Read to your grown-up. I will wait. You can read with me if you need help.',
  },
  'hi-IN': {
    found: 'तुमने ढूँढ़ लिया। बताओ, तुम्हें कैसे पता चला?',
    yourTurn: 'अब तुम्हारी बारी है। अपने बड़े को पढ़कर सुनाओ। मैं इंतज़ार करती हूँ। मदद चाहिए तो मेरे साथ पढ़ो।',
  },
} satisfies Record<FoundationLanguage, object>;

/**
 * Leaves out empty texts, so that a missing part makes no double space.
 */
const joined = (...texts: readonly string[]) => texts.filter(Boolean).join(' ');

/** What the companion says at a moment of a lesson. */
export function foundationPracticeLine(
  step: FoundationStep | null | undefined,
  word: FoundationWord | null | undefined,
  { language = 'en-IN', selected = null, help = false }: PracticeMoment = {},
): string {
  // A missing step has no type either and ends in silence.
  switch (step?.type) {
    case undefined:
      return '';
    case 'model':
      return joined(step.title, step.text, step.tip);
    case 'trace':
      return step.prompt;
    case 'word':
      return word ? joined(word.text, word.meaning, word.example, word.action) : '';
    case 'choice':
      // Help is asked first, so it brings the hint even after a right pick.
      if (help) return step.hint;
      // Compares with null, because 0 is a real pick: the first choice.
      if (selected === null) return step.prompt;
      return selected === step.answer ? fixedLines[language].found : step.hint;
    case 'build':
      return joined(step.prompt, step.text);
    case 'read':
      // A fresh text is left for the child to read; asking for help has it read aloud.
      return step.fresh && !help ? fixedLines[language].yourTurn : step.text;
    case 'story':
      return joined(step.title, ...step.lines);
  }
}
