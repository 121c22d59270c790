/** A model that a child builds and has judged: counters in bundles of ten, fair shares, or the coloured pieces of equal wholes. */
export interface WorkshopSpec {
  kind: 'bundle' | 'share' | 'fraction' | 'equivalent' | 'recipe';
  prompt: string;
  hint: string;

  /** Bundles: the loose counters at the start, and how many the model must hold. */
  start_ones?: number;
  target?: number;

  /** Shares: how many bowls, what they hold at the start, and how many counters there are. */
  bowls?: number;
  start?: readonly number[];
  total?: number;

  /** Pieces: how many make a whole, how many wholes there are, and how many pieces are coloured at the start. */
  pieces?: number;
  max_wholes?: number;
  start_num?: number;
  /** The amount asked for, as a fraction of one whole. */
  target_num?: number;
  target_den?: number;
  /** The pieces start out unequal: they must be cut anew. */
  unequal?: boolean;
  /** What a jar holds, in these pieces; the child also says whether it is enough. */
  stock?: number | null;
  /** Only pages show these: the amounts of a recipe, whether they are taken away, and how the wholes are laid out. */
  amounts?: readonly (readonly [numerator: number, denominator: number])[];
  subtract?: boolean;
  layout?: string;
}

export interface WorkshopState {
  ones: number;
  tens: number;
  bowls: number[];
  parts: number;
  equal: boolean;
  stock: 'yes' | 'no' | null;
}

export interface WorkshopEvaluation {
  correct: boolean;
  feedback: string;
  misconception: Misconception | '';
  /** False while a right model still waits for an answer about the jar. */
  ready: boolean;
  response: WorkshopState;
}

export type Misconception =
  | 'number-total'
  | 'ten-exchange'
  | 'unshared-objects'
  | 'unequal-groups'
  | 'unequal-parts'
  | 'fraction-amount'
  | 'quantity-comparison';
