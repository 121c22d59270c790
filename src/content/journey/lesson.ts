/** The daily language journey: what a lesson and its four steps are made of. */
export type JourneyLanguage = 'en-IN' | 'hi-IN';

export const lessonsPerWeek = 5;

interface StepTexts {
  title: string;
  /** What the companion says: a child who cannot read yet hears here what there is to do. */
  teaching: string;
  /** What stands in its speech bubble, sometimes for the child to read alone. */
  prompt: string;
}

interface Steps {
  choice: StepTexts & {
    /** Words or short phrases, with an emoji behind them where a picture helps. */
    options: readonly string[];
    /** The place of the right option. */
    answer: number;
    hint: string;
  };
  build: StepTexts & {
    tiles: readonly string[];
    /** The places of the tiles, in the order that makes the word. */
    answer: readonly number[];
    hint: string;
  };
  talk: StepTexts & {
    /** Something to do with a grown-up, away from the screen. */
    mission: string;
    hint: string;
  };
}

type StepOf<Kind extends keyof Steps> = { [Each in Kind]: { type: Each } & Steps[Each] }[Kind];
export type LanguageStep = StepOf<keyof Steps> & { id: string };

export interface LanguageLesson {
  id: string;
  language: JourneyLanguage;
  /** Its place in the journey of its language, from 1. */
  number: number;
  week: number;
  day: number;
  title: string;
  /** What the child will be able to do. */
  goal: string;
  icon: string;
  words: readonly string[];
  steps: readonly LanguageStep[];
}

/** A lesson as it is written down; all else follows from its place. */
export interface LessonText extends Pick<LanguageLesson, 'title' | 'goal' | 'icon' | 'words'> {
  steps: readonly StepOf<keyof Steps>[];
}

interface Written extends StepTexts {
  hint: string;
}

export const choose = ({ hint, ...texts }: Written, options: readonly string[], right: string): StepOf<'choice'> => ({
  type: 'choice',
  ...texts,
  options,
  answer: options.indexOf(right),
  hint,
});

export const build = ({ hint, ...texts }: Written, tiles: readonly string[], word: string): StepOf<'build'> => ({
  type: 'build',
  ...texts,
  tiles,
  answer: [...word].map((letter) => tiles.indexOf(letter)),
  hint,
});

/** The last steps of one language, which share their heading and their hint. */
export const talks =
  (title: string, hint: string) =>
  (teaching: string, prompt: string, mission: string): StepOf<'talk'> => ({ type: 'talk', title, teaching, prompt, mission, hint });
