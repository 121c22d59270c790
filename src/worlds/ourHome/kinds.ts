/*
 * Sorts all that can be carried into families and answers questions about a thing from its kind
 * alone. The lists are the single source: the types are derived from them, and a reverse map built
 * once at load serves the family checks. The sound of dragging rests on those checks first and on
 * a table of exceptions after.
 */
import type { Clip } from './sounds';

/** What can be carried, family by family. */
export const families = {
  people: ['person'],
  pets: ['dog', 'mouse'],
  food: ['apple', 'carrot', 'tomato', 'fish', 'roast', 'bread', 'egg', 'berries', 'milk', 'smoothie', 'cheese', 'honey', 'oats', 'raisins'],
  clothes: ['shirt', 'sock', 'towel', 'pyjamas', 'napkin', 'teaTowel'],
  dishes: ['plate', 'pan', 'pot', 'lid', 'jar', 'jug', 'cup', 'bowl', 'breakfastBowl', 'honeyPot', 'spoon', 'spatula', 'ladle', 'colander'],
  toys: ['ball', 'bear', 'duck', 'blocks', 'handdrum', 'pinwheel', 'guitar', 'book', 'album'],
  tools: ['dryer', 'iron', 'soap', 'sponge', 'dishSoap', 'toothbrush', 'toothpaste', 'comb', 'detergent', 'flakes', 'peg', 'torch', 'remote', 'candle'],
  garden: ['can', 'seeds', 'trowel', 'birdseed', 'bouquet'],
} as const;

export type Family = keyof typeof families;
export type KindOf<Name extends Family> = (typeof families)[Name][number];
/**
 * A name added to a list above becomes a Kind by itself, since "as const" keeps the names as
 * literal types.
 */
export type Kind = KindOf<Family>;

/**
 * Each kind must stand in one family only: were it listed twice, the later entry would replace the
 * earlier one.
 */
const familyOf = new Map(Object.entries(families).flatMap(([family, kinds]) => kinds.map((kind) => [kind as Kind, family as Family])));

export const isOf = (family: Family, { kind }: { kind: Kind }) => familyOf.get(kind) === family;
/** People and pets sit, stand and sleep; nobody puts them into a cupboard. */
export const isAlive = (item: { kind: Kind }) => isOf('people', item) || isOf('pets', item);
/** They work only as long as a finger holds them. */
export const isHeldTool = ({ kind }: { kind: Kind }) => kind === 'dryer' || kind === 'guitar' || kind === 'iron';

/**
 * Only exceptions to the wooden sound stand here. Clothes, people and pets would have no effect,
 * since dragSound answers for them before it looks here.
 */
const slides: Partial<Record<Kind, Clip>> = {
  ...Object.fromEntries((['bear', 'book', 'album', 'sponge', 'seeds', 'birdseed', 'bouquet'] as const).map((kind) => [kind, 'cloth'])),
  ...Object.fromEntries(
    ([...families.dishes, 'iron'] as const).map((kind) => [kind, 'plateslide']),
  ),
  oats: 'grain',
  raisins: 'grain',
  flakes: 'grain',
  ball: 'ballbounce',
};

/** What one hears while it is pushed along. */
export function dragSound(item: { kind: Kind }): Clip {
  if (isAlive(item)) return 'steps';
  if (isOf('clothes', item)) return 'cloth';
  return slides[item.kind] ?? 'woodslide';
}
