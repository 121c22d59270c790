/*
 * Turns compact rows into full catalogue entries and finds them by number. entryOf fills in what a
 * row leaves to its family or its name, and explorerSpec leads from a body's catalogue number back
 * to the entry. Because numbers follow the joined order of near and far rows, a new row leaves the
 * others alone only at the very end.
 */
import type { Material } from '../rules/chunk';
import { familyRows, type FamilyName, type Gestures } from './familyRows';
import { farRows } from './farRows';
import { nearRows } from './nearRows';
import type { ThingRow } from './thingRow';

export interface ExplorerEntry {
  planned_actions: Gestures;
  id: string;
  number: number;
  name: string;
  group: number;
  family: FamilyName;
  material: Material;
  fixed: boolean;
  actions: Gestures;
  goal: string;
  status: 'shared_mechanic_prototype';
  /** An emoji, unless we draw it ourselves. */
  picture?: string;
  /** What its name tells of it. */
  fruits: boolean;
  /**
   * Silences a thing of the weather family in explorerSound.
   */
  sun: boolean;
  /**
   * Lets magnets that are switched on move the thing while it is loose.
   */
  magnetic: boolean;
  /**
   * Makes a thing of the air family rise.
   */
  helium: boolean;
}

/**
 * Index 21 is the last in group 0, index 22 the first in group 1.
 */
const perGroup = 22;
/**
 * Matches inside words too, so a pineapple bears fruit.
 */
const fruit = /apple|coconut|acorn|berry|pea pod|carrot|potato/i;
const drum = /drum|wood|claves|guiro/i;

/**
 * A row's own material goes before that of its family.
 */
const entryOf = ([name, family, goal, picture, matter]: ThingRow, index: number): ExplorerEntry => {
  const [fixed, material, planned, actions] = familyRows[family];
  return {
    planned_actions: planned,
    id: `LE-${String(index + 1).padStart(3, '0')}`,
    number: index + 1,
    name,
    group: Math.floor(index / perGroup),
    family,
    material: matter ?? material,
    fixed,
    actions,
    goal,
    status: 'shared_mechanic_prototype',
    picture: picture || undefined,
    fruits: fruit.test(name),
    sun: /sun/i.test(name),
    magnetic: /magnet|ferrous|screw|bolt|rivet|steel/i.test(name),
    helium: /helium/i.test(name),
  };
};

/** All that can be found in the garden. A thing's place in the list is its number in every saved room. */
export const EXPLORER_CATALOG: readonly ExplorerEntry[] = [...nearRows, ...farRows].map(entryOf);

/**
 * Numbers begin at 1; 0, fractions and numbers past the end give null.
 */
export const explorerSpec = (id: unknown) => (Number.isInteger(id) ? (EXPLORER_CATALOG[(id as number) - 1] ?? null) : null);

/**
 * A family without an entry sounds like its material.
 */
const familySounds: Partial<Readonly<Record<FamilyName, string>>> = {
  plant: 'rustle', vessel: 'drip', weather: 'rain', machine: 'wood', spring: 'spring', zip: 'zip', hinge: 'creak', paint: 'rustle',
  air: 'wind', cloth: 'rustle', magnet: 'stone', light: 'switch', vehicle: 'wood', earth: 'rustle',
};

/** Null for what is silent. */
export function explorerSound({ family, name, material, sun }: ExplorerEntry) {
  if (family === 'animal' || (family === 'weather' && sun)) return null;
  if (family === 'music') return drum.test(name) ? 'drum' : 'bell';
  return familySounds[family] ?? material;
}
