/** How the workbook is written: one file a class, one row a step with all that belongs to it. */
import type { ClassLevel } from '../../account/profileRules';
import type { BothLanguages } from './bothLanguages';
import type { StepAnswering } from './interaction';
import type { StepScene } from './scenes';

/**
 * Words in `setup` have effects. Guesses and own ideas are never marked: they name one of the words in `isUnscored`, and all
 * other steps keep clear of those. Those in `isForLater` let a child keep the step for another day.
 */
export interface WrittenStep {
  setup: string;
  /** What Varumi says first. It asks for exactly what is judged; who can't read yet also hears every part and choice. */
  prompt: BothLanguages;
  /** The next look or move, never the answer. */
  hint: BothLanguages;
  /** The answer, shown and said. After a guess it leaves the answer open. */
  model: BothLanguages;
  answering: StepAnswering;
  scene: StepScene;
  /** Neither the picture nor the words above the answers say what is asked: the prompt stays in sight, and the picture makes room for it. */
  onlyTold?: true;
}

export interface WrittenActivity {
  id: string;
  level: ClassLevel;
  title: string;
  minutes: number;
  /** For grown-ups, as the next one. */
  goal: string;
  prerequisite: string;
  steps: readonly WrittenStep[];
}
