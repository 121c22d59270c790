import type { ClassLevel } from '../../account/profileRules';

/** A text that is kept in both languages. */
export interface TextPair {
  en: string;
  hi: string;
}

/** A moving picture of what a question tells: birds sit there, and more fly in. */
export interface LearningEvent {
  kind: 'birds-arrive';
  initial: number;
  arriving: number;
}

export interface WeeklyQuestion {
  prompt: string;
  /** The picture line: emoji, a sum, a row of numbers or a few words to read. Empty where the question needs none. */
  scene: string;
  choices: readonly string[];
  /** Which of the choices is right, from 0. */
  answer: number;
  /** Where to look next; never the answer itself. */
  hint: string;
  /** Why it is right. */
  explanation: string;
  event?: LearningEvent;
}

/** What is written anew for each activity. Everything else follows from its week, its class and its place. */
export interface WrittenActivity {
  title: string;
  /** A short summary for the grown-up. */
  description: string;
  /** What the companion says about the idea. */
  teaching: string;
  /** What to try away from the phone. */
  away: string;
  questions: readonly [WeeklyQuestion, WeeklyQuestion, WeeklyQuestion];
}

export type Slot = 'numbers' | 'notice' | 'pattern' | 'create' | 'english' | 'hindi';

/** A class's week, as its teacher plans it. */
export type ClassWeek = Readonly<Record<Slot, WrittenActivity>>;

export interface WeeklyActivity extends WrittenActivity {
  id: string;
  section: 'classwise' | 'fun' | 'language';
  language: 'en' | 'hi';
  art: string;
  color: 'peach' | 'mint' | 'blue' | 'lilac';
  manner: TextPair;
  parent_prompt: TextPair;
}

export interface CurriculumWeek {
  number: number;
  classes: Readonly<Partial<Record<ClassLevel, readonly WeeklyActivity[]>>>;
}
