import type { ClassLevel } from '../../account/profileRules';
import type { ActivityScenes, AwayStep, LearningScene, QuestionScenes } from '../learningScene';
import type { VisualPart } from '../visualPart';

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

type Artwork = readonly VisualPart[];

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
  /** Small pictures made of things, for the question, its answers or both. They take the place of all else that it would show. */
  pictures?: QuestionScenes;
  /** Drawings for a question without such pictures: its own, and one for each answer. */
  artwork?: { visual?: Artwork; choices?: readonly Artwork[] };
}

/** What is written anew for each activity. Everything else follows from its week, its class and its place. */
export interface WrittenActivity {
  title: string;
  /** A short summary for the grown-up. */
  description: string;
  /** What the companion says about the idea. */
  teaching: string;
  /** The drawings that the idea is told with, in the first two weeks. */
  artwork?: Artwork;
  /** The picture that the idea is told with, from the third week on. Its first two things also stand on the activity’s card. */
  picture?: LearningScene;
  /** From the third week on: two to six emoji. */
  art?: string;
  /** What to try away from the phone. */
  away: string;
  /** The same in pictured steps, from the third week on. */
  away_steps?: readonly AwayStep[];
  questions: readonly [WeeklyQuestion, WeeklyQuestion, WeeklyQuestion];
  /** What the child tells a grown-up, or the grown-up asks, where the activity has words of its own. */
  parent_prompt?: TextPair;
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
  /** All its pictures together, from the third week on. */
  scenes?: ActivityScenes;
}

export interface CurriculumWeek {
  number: number;
  classes: Readonly<Record<ClassLevel, readonly WeeklyActivity[]>>;
}
