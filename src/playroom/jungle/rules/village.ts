/** A village on the grass west of the first forest, with twelve animals. */
import { nNewAnimal, type Posed } from './animal';
import { nCell, type WildCell } from './cell';
import type { Kind } from './species';

/**
 * The village's measure: its place and its extent are both reckoned from this.
 */
const C = 2200;

/** It takes the place of one cell's herd. */
export const VILLAGE = { key: '-1,0', x: -C / 2, y: 1.5 * C, C } as const;

/**
 * These are names of the Web Audio oscillator's wave types.
 */
type CallWave = 'sine' | 'triangle' | 'sawtooth';
/** From one pitch to another, how often, how long each in seconds, and the voice. */
export type Call = readonly [from: number, to: number, times: number, seconds: number, wave: CallWave];

/**
 * The place in at is counted from the middle of the village, so the cow at -164, 170 stands at
 * -1264, 3470 on the land.
 */
interface VillageAnimal {
  name: string;
  hinglish: string;
  at: readonly [x: number, y: number];
  size: number;
  call: Call;
}

type Row = readonly [name: string, hinglish: string, x: number, y: number, size: number, call: Call];

/**
 * Each key must be a Kind, but not every kind needs a row. Keys in both tables tie an animal here
 * to its diet and actions in species.ts.
 */
const rows = {
  cow: ['Cow', 'Gaay', -164, 170, 179, [109, 66, 2, 0.42, 'sawtooth']],
  dog: ['Dog', 'Kutta', -32, 92, 136, [267, 118, 3, 0.125, 'sawtooth']],
  cat: ['Cat', 'Billi', 93, 136, 104, [678, 316, 1, 0.57, 'triangle']],
  goat: ['Goat', 'Bakri', -685, 54, 137, [343, 187, 3, 0.19, 'triangle']],
  sheep: ['Sheep', 'Bhed', -480, 149, 143, [294, 202, 2, 0.3, 'sawtooth']],
  waterbuffalo: ['Water buffalo', 'Bhains', -375, -160, 187, [82, 46, 2, 0.52, 'sawtooth']],
  donkey: ['Donkey', 'Gadha', -246, -198, 153, [348, 120, 3, 0.29, 'sawtooth']],
  horse: ['Horse', 'Ghoda', 304, -218, 181, [450, 177, 4, 0.16, 'triangle']],
  hen: ['Hen', 'Murgi', 225, 92, 98, [524, 270, 4, 0.074, 'triangle']],
  duck: ['Duck', 'Batakh', 344, 234, 102, [363, 168, 3, 0.113, 'sawtooth']],
  goose: ['Goose', 'Hans', 584, 249, 123, [392, 202, 2, 0.24, 'sawtooth']],
  pigeon: ['Pigeon', 'Kabootar', 475, -42, 88, [243, 174, 3, 0.2, 'sine']],
} as const satisfies Partial<Record<Kind, Row>>;

export type VillageKind = keyof typeof rows;

/**
 * Gives the values of each row their names, and joins x and y into at.
 */
export const VILLAGE_ANIMALS = Object.fromEntries(
  (Object.entries(rows) as [VillageKind, Row][]).map(([kind, [name, hinglish, x, y, size, call]]): [string, VillageAnimal] => [kind, { name, hinglish, at: [x, y], size, call }]),
) as Readonly<Record<VillageKind, VillageAnimal>>;

export const villageKinds = Object.keys(rows) as VillageKind[];
export const isOfVillage = (kind: Kind): kind is VillageKind => kind in rows;

/**
 * With 2200 this reaches 1056 to each side and 924 up and down: x from -2156 to -44, y from 2376
 * to 4224, edges left out.
 */
export const isInVillage = (x: number, y: number) => Math.abs(x - VILLAGE.x) < 0.48 * C && Math.abs(y - VILLAGE.y) < 0.42 * C;

/** The herd of that cell, lions included, grazes elsewhere. */
function settleVillage(cell: WildCell): WildCell {
  const people = villageKinds.map((kind, index): Posed => {
    const [x, y] = VILLAGE_ANIMALS[kind].at;
    // The seeds run from 0.13 to 0.757, all different, so the twelve do not move in step.
    const animal = nNewAnimal(kind, VILLAGE.x + x, VILLAGE.y + y, 0.13 + 0.057 * index, `village:${kind}`, 0);
    // The den is the fixed point that keepInHabitat holds the home to, 52 across and 38 down.
    // Their first own actions are spread from 8 to about 14.7 seconds.
    return Object.assign(animal, { denX: animal.x, denY: animal.y, next: 8 + 0.61 * index });
  });
  // A set col marks the herd, which is left out; the other animals stay. The cell is copied, not
  // changed.
  return { ...cell, animals: [...cell.animals.filter(({ col }) => col === undefined), ...people] };
}

export function niMakeCell(column: number, row: number): WildCell {
  const cell = nCell(column, row);
  return cell.key === VILLAGE.key ? settleVillage(cell) : cell;
}
