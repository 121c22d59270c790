/** What a lesson lays on its mat, and what solves it. */

/** The key of a picture, such as "train:7". */
type Picture = string;

/** Marks the open place in a row of numbers and signs. */
export const gap = '?';

export type Toy = 'garden' | 'balls' | 'picnic' | 'measure' | 'shapes' | 'sort' | 'train' | 'beads' | 'abacus' | 'tower' | 'shop' | 'clock';

/** Pieces that add up: each placement adds its value, until the target is reached and never beyond. */
interface Sum<Name extends string> {
  mode: Name;
  start: number;
  target: number;
  /** One piece for each value. */
  values: readonly number[];
}

export type Task =
  | { mode: 'counting' }
  | { mode: 'pick'; choices: readonly Picture[]; answer: number }
  | { mode: 'fit'; pieces: readonly Picture[]; trays: readonly Picture[] }
  | { mode: 'spatial' }
  | { mode: 'share'; total: number; plates: number }
  | { mode: 'order'; sequence: readonly number[] }
  | { mode: 'gap'; rounds: readonly (readonly string[])[]; choices: readonly string[]; answers: readonly string[] }
  | { mode: 'pattern'; shown: readonly Picture[]; next: readonly Picture[] }
  | Sum<'build'>
  | Sum<'fraction'>
  | Sum<'measure'>
  | Sum<'balance'>
  | Sum<'coins'>
  | Sum<'place'>
  | { mode: 'take'; start: number; target: number }
  | { mode: 'clock'; hour: number };

export type Mode = Task['mode'];
export type TaskOf<Name extends Mode> = Extract<Task, { mode: Name }>;

export const counting: Task = { mode: 'counting' };
export const spatial: Task = { mode: 'spatial' };
export const pick = (answer: number, ...choices: Picture[]): Task => ({ mode: 'pick', choices, answer: answer - 1 });
export const fit = (pieces: readonly Picture[], trays: readonly Picture[]): Task => ({ mode: 'fit', pieces, trays });
export const share = (total: number, plates: number): Task => ({ mode: 'share', total, plates });
export const order = (...sequence: number[]): Task => ({ mode: 'order', sequence });
export const pattern = (shown: readonly Picture[], next: readonly Picture[]): Task => ({ mode: 'pattern', shown, next });
export const build = (target: number, step: number, start: number): Task => ({ mode: 'build', start, target, values: [step] });
export const take = (target: number, start: number): Task => ({ mode: 'take', start, target });
export const fill = (mode: 'fraction' | 'measure' | 'balance', target: number): Task => ({ mode, start: 0, target, values: [1] });
export const coins = (target: number): Task => ({ mode: 'coins', start: 0, target, values: [1, 2, 5] });
export const place = (target: number): Task => ({ mode: 'place', start: 0, target, values: [10, 1] });
export const clock = (hour: number): Task => ({ mode: 'clock', hour });

/** A row with an open place, as it is read: "4 ? 6". Several rows are asked one after the other, with the same choices. */
export const missing = (choices: string, ...rounds: (readonly [row: string, answer: string])[]): Task => ({
  mode: 'gap',
  choices: choices.split(' '),
  rounds: rounds.map(([row]) => row.split(' ')),
  answers: rounds.map(([, answer]) => answer),
});
