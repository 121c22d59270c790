/** What the picture and the film of each step are drawn from. */

/** One picture family a line; the pictures lay the objects out in their order. */
export type StepScene =
  | { family: 'plant'; /** The activity. */ mode: string; /** The step's number. */ groups: readonly [number] }
  /** The first object is the one to find again. */
  | { family: 'matching'; objects: readonly string[] }
  | { family: 'quantity'; objects: readonly string[]; groups: readonly number[] }
  | { family: 'actions'; objects: readonly string[] }
  /** Toys and places. */
  | { family: 'pairing'; objects: readonly string[]; groups: readonly number[] }
  | { family: 'shape-sort'; mode: 'different-colour' | 'different-size'; objects: readonly string[] }
  | { family: 'event-order'; objects: readonly string[] }
  /** All clues together fit `target` alone. */
  | { family: 'features'; objects: readonly string[]; target: string }
  | { family: 'composition'; objects: readonly string[]; groups: readonly number[]; mode: 'count-all' | 'allocate-to-two-mats' }
  | { family: 'fold'; mode: 'side-fold-unopened' | 'side-fold-open' | 'top-bottom' }
  /** Tens and ones. */
  | { family: 'place-value'; groups: readonly [number, number]; mode: 'bundles' | 'table' }
  | { family: 'instruction-order'; objects: readonly string[]; mode: 'order' | 'construct' }
  | { family: 'visible-hidden'; objects: readonly string[]; claims: readonly string[] }
  /** The paper strip lies from one mark to the other. */
  | { family: 'ruler'; start: number; end: number; mode: 'gaps-versus-touching' | 'ruler' }
  /** One symbol stands for `key` things. */
  | { family: 'pictograph'; key: number; rows: readonly { label: string; count: number }[]; mode: 'read-key' | 'construct-from-table' }
  | { family: 'story-evidence'; sourceText: string; claims: readonly string[] }
  | { family: 'fractions'; mode: 'equal-versus-unequal' | 'half-versus-quarter' | 'number-line'; numbers: readonly number[] }
  | { family: 'fair-comparison'; mode: 'compare-plans' | 'controlled-plan' | 'results'; numbers: readonly number[] }
  | { family: 'source-check'; sourceText: string; claims: readonly string[] }
  /** Tables, places at each, cards for each place, cards in a pack, packs in the plan that is shown. */
  | { family: 'whole-packs'; groups: readonly [number, number, number, number, number]; mode: 'predict' | 'plan-whole-packs' | 'repair-plan' }
  /** All counts before, then as many after. */
  | { family: 'data-and-cause'; numbers: readonly number[]; mode: 'one-pair' | 'table' | 'dot-plot' }
  /** Cards, groups, cards in a group. */
  | { family: 'check-ai-claim'; groups: readonly [number, number, number]; claims: readonly string[]; mode: 'own-idea' | 'check-maths' | 'math-and-privacy' };

export type SceneFamily = StepScene['family'];

export type WorkbookScene = {
  stepId: string;
  prediction: boolean;
  /** The step's setup. */
  specification: string;
} & StepScene;

export type SceneOf<Family extends SceneFamily> = Extract<WorkbookScene, { family: Family }>;
