import { createContext, use, type ReactNode } from 'react';

interface LearningSizes {
  /** A thing that is looked at alone. */
  main: number;
  /** A thing in an answer. */
  choice: number;
  /** Things that are counted. */
  count: number;
}

const young: LearningSizes = { main: 160, choice: 104, count: 64 };
const older: LearningSizes = { main: 128, choice: 80, count: 48 };
const sizesByClass: ReadonlyMap<string, LearningSizes> = new Map([
  ['nursery', young],
  ['lkg', young],
  ['ukg', { main: 144, choice: 88, count: 56 }],
]);

/** The younger the child, the larger its pictures. */
export const learningSizes = (grade?: string): LearningSizes => sizesByClass.get(grade ?? '') ?? older;

type Language = 'en' | 'hi';

const Context = createContext<(LearningSizes & { language: Language }) | null>(null);

interface LearningVisualProviderProps {
  grade?: string;
  /** The language of the activity, which names its pictures. */
  language?: Language;
  children: ReactNode;
}

/** Around an activity: all pictures in it suit its class and speak its language. */
export function LearningVisualProvider({ grade, language = 'en', children }: LearningVisualProviderProps) {
  return <Context value={{ ...learningSizes(grade), language }}>{children}</Context>;
}

/** Null outside of an activity. */
export const useLearningSizes = () => use(Context);
export const useLearningLanguage = () => use(Context)?.language ?? 'en';
