/** The first reading lessons: what a lesson, its steps and its words are made of. */
export type FoundationLanguage = 'en-IN' | 'hi-IN';
type FoundationSkill = 'decoding' | 'vocabulary' | 'comprehension';

export interface FoundationWord {
  id: string;
  text: string;
  /** Spoken right after the word, and shown beside it: it must read well both ways. */
  meaning: string;
  example: string;
  /** Something to do with the word. */
  action: string;
  image: string;
}

interface Steps {
  model: { title: string; symbols: readonly string[]; text: string; tip: string };
  trace: { symbols: readonly string[]; prompt: string };
  choice: {
    prompt: string;
    choices: readonly string[];
    /** The place of the right choice. */
    answer: number;
    hint: string;
    skill: FoundationSkill;
    /** The word that a vocabulary question is about. */
    word_id: string | null;
  };
  word: { word_id: string };
  build: { text: string; tiles: readonly string[]; prompt: string };
  /** A fresh line is the child's own to read first. */
  read: { text: string; fresh: boolean; word_id: string | null; skill: 'decoding' };
  story: { title: string; lines: readonly string[] };
}

type FoundationStepKind = keyof Steps;
/** A step as it is written down; its id comes from its place in the lesson. */
export type StepOf<Kind extends FoundationStepKind> = { [Each in Kind]: { type: Each } & Steps[Each] }[Kind];
export type FoundationStep = StepOf<FoundationStepKind> & { id: string };

export interface FoundationLesson {
  id: string;
  language: FoundationLanguage;
  number: number;
  /** Two lessons share a stage. */
  stage: number;
  title: string;
  subtitle: string;
  /** Stands for the lesson where none of its words has a picture. */
  glyph: string;
  minutes: number;
  word_ids: readonly string[];
  /** The letters and signs that are new. */
  patterns: readonly string[];
  steps: readonly FoundationStep[];
  /** Each of the lesson's spoken lines once. */
  audio: readonly string[];
}

/** A lesson as it is written down. Its first step shares the lesson's title. */
export interface LessonText extends Pick<FoundationLesson, 'title' | 'subtitle' | 'glyph' | 'word_ids' | 'patterns'> {
  look: Pick<Steps['model'], 'symbols' | 'text' | 'tip'>;
  steps: readonly StepOf<Exclude<FoundationStepKind, 'model'>>[];
}

interface Question {
  choices: readonly string[];
  right: string;
  hint: string;
}

const choice = (skill: FoundationSkill, word_id: string | null, prompt: string, { choices, right, hint }: Question): StepOf<'choice'> => ({
  type: 'choice',
  prompt,
  choices,
  answer: choices.indexOf(right),
  hint,
  skill,
  word_id,
});

export const decode = (prompt: string, question: Question) => choice('decoding', null, prompt, question);
export const understand = (prompt: string, question: Question) => choice('comprehension', null, prompt, question);
export const recall = (word_id: string, prompt: string, question: Question) => choice('vocabulary', word_id, prompt, question);

export const meet = (...word_ids: string[]) => word_ids.map((word_id): StepOf<'word'> => ({ type: 'word', word_id }));

const read = (text: string, fresh: boolean, word_id: string | null): StepOf<'read'> => ({ type: 'read', text, fresh, word_id, skill: 'decoding' });
export const readTogether = (text: string, word_id: string) => read(text, false, word_id);
export const readAlone = (text: string) => read(text, true, null);

export const story = (title: string, ...lines: string[]): StepOf<'story'> => ({ type: 'story', title, lines });
