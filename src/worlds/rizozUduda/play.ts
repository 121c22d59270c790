/** How each game is played: what a child may do with its pieces, and what it answers. */
import { shuffled } from '../../lib/shuffle';
import type { Mode, Task, TaskOf } from './tasks';

export interface Play {
  /** What the pieces on the mat are worth so far. */
  amount: number;
  /** Right moves so far. */
  steps: number;
  /** Pieces that are placed for good, or taken away. */
  used: readonly number[];
  /** The pieces that lie in each tray. */
  trays: readonly (readonly number[])[];
  /** The pieces of a row to be put in order, as they came out of the box. */
  mixed: readonly number[];
  /** Where the clock's hand points. */
  hour: number;
  won: boolean;
}

/** `ten` asks for the bundle of ten first, which is no miss; `nothing` is a piece that is not there any more. */
export type Answer = 'right' | 'miss' | 'ten' | 'nothing';

export interface Move {
  /** The piece, the choice, the unit to take away, or the hour on the clock. */
  piece: number;
  /** Where several places take pieces. */
  tray?: number;
}

/** What changes by a right move, or why it is none. */
type Judged = Partial<Play> | Exclude<Answer, 'right'>;
type Judge<Name extends Mode> = (task: TaskOf<Name>, play: Play, move: Required<Move>) => Judged;

export const beadKinds = (next: readonly string[]) => [...new Set(next)];

/** One right piece after the other. */
const inTurn = ({ steps }: Play, isNext: boolean, length: number) => (isNext ? { steps: steps + 1, won: steps + 1 === length } : 'miss');

const intoTray = ({ used, trays }: Play, { piece, tray }: Required<Move>, count: number) => ({
  used: [...used, piece],
  trays: trays.map((held, index) => (index === tray ? [...held, piece] : held)),
  won: used.length + 1 === count,
});

function addUp({ mode, values, target }: Extract<Task, { values: unknown }>, { amount, steps }: Play, { piece }: Move): Judged {
  const value = values[piece]!;
  if (mode === 'place' && value < 10 && amount < 10) return 'ten';
  const sum = amount + value;
  return sum > target ? 'miss' : { amount: sum, steps: steps + 1, won: sum === target };
}

const judges: { [Name in Mode]: Judge<Name> } = {
  counting: () => 'nothing',
  pick: ({ answer }, _, { piece }) => (piece === answer ? { won: true } : 'miss'),
  fit: ({ pieces, trays }, play, move) => (pieces[move.piece] === trays[move.tray] ? intoTray(play, move, pieces.length) : 'miss'),
  spatial: (_, play, move) => (move.tray === 0 ? intoTray(play, move, 1) : 'miss'),
  share: ({ total, plates }, play, move) => (play.trays[move.tray]!.length < total / plates ? intoTray(play, move, total) : 'miss'),
  order({ sequence }, play, { piece }) {
    const laid = inTurn(play, play.mixed[piece] === sequence[play.steps], sequence.length);
    return laid === 'miss' ? laid : { ...laid, used: [...play.used, piece] };
  },
  gap: ({ choices, answers }, play, { piece }) => inTurn(play, choices[piece] === answers[play.steps], answers.length),
  pattern: ({ next }, play, { piece }) => inTurn(play, beadKinds(next)[piece] === next[play.steps], next.length),
  build: addUp,
  fraction: addUp,
  measure: addUp,
  balance: addUp,
  coins: addUp,
  place: addUp,
  take: ({ target }, { amount, used }, { piece }) => ({ amount: amount - 1, used: [...used, piece], won: amount - 1 === target }),
  clock: ({ hour }, _, { piece }) => ({ hour: piece, won: piece === hour }),
};

export function begin(task: Task, random?: () => number): Play {
  const trays = task.mode === 'fit' ? task.trays.length : task.mode === 'share' ? task.plates : task.mode === 'spatial' ? 2 : 0;
  return {
    amount: 'start' in task ? task.start : 0,
    steps: 0,
    used: [],
    trays: Array.from({ length: trays }, () => []),
    mixed: task.mode === 'order' ? shuffled(task.sequence, random) : [],
    hour: 12,
    won: false,
  };
}

export function move(task: Task, play: Play, { piece, tray = 0 }: Move): { play: Play; answer: Answer } {
  if (play.won || play.used.includes(piece)) return { play, answer: 'nothing' };
  const judge = judges[task.mode] as Judge<Mode>;
  const judged = judge(task as never, play, { piece, tray });
  if (typeof judged === 'string') return { play, answer: judged };
  const next = { ...play, ...judged };
  // The hand stays where the child put it, even on a wrong hour.
  return { play: next, answer: task.mode === 'clock' && !next.won ? 'miss' : 'right' };
}
