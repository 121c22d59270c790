/** What things do that can be heard, for recipes of several places. */
import type { Flow } from '../../src/lib/page/flowingSound';
import type { Note } from '../../src/lib/page/soundRecipe';

/** Many small ones, never quite evenly: crumbs, drops, leaves. `luck` runs from 0 to 1. */
export const scattered = <Kind>(count: number, from: number, to: number, make: (at: number, luck: number, part: number) => Kind): Kind[] =>
  Array.from({ length: count }, (_, index) => {
    const luck = (index * 0.618034 + 0.17) % 1;
    const part = (index + 0.6 * luck) / count;
    return make(from + (to - from) * part, luck, part);
  });

export const sharp = [1, 0.35, 0.1, 0];

/** A firm bite: skin and flesh crack in dozens of tiny places. */
export const bite = (at: number, lasts: number, strength: number): Flow[] => [
  { at, lasts: lasts * 0.5, through: [[900, 1.2, 0.8], [2400, 1.4]], loud: sharp, volume: strength },
  ...scattered(Math.round(lasts * 110), at, at + lasts, (time, luck, part): Flow => ({
    at: time, lasts: 0.012 + 0.02 * luck, through: [[1300 + 2600 * luck, 3], [3800 + 2200 * luck, 2, 0.7]], loud: sharp, volume: strength * (1.3 - part) * (0.5 + luck),
  })),
];

export const rustle = (at: number, lasts: number, strength = 1): Flow[] => [
  { at, lasts, through: [[3200, 1, 0.6], [5600, 1.2]], loud: [0, 1, 0.5, 0.2, 0], flutter: [34, 0.7], volume: 0.3 * strength },
  ...scattered(10, at, at + lasts * 0.8, (time, luck): Flow => ({ at: time, lasts: 0.025, through: [[2200 + 4200 * luck, 3]], loud: sharp, volume: strength * (0.25 + 0.5 * luck) })),
];

export const peep = (at: number, from: number, to: number, lasts = 0.09, volume = 0.7): Note => ({ at, play: 'flute', pitch: [from, to], lasts, volume });

export const drop = (at: number, luck: number, volume: number): Note => ({ at, play: 'bubble', pitch: [620 + 900 * luck, 1150 + 1500 * luck], lasts: 0.05 + 0.03 * luck, volume });

/** A soft sole, and the ground under it. */
export const footfall = (at: number, hertz: number, volume = 1): Flow => ({ at, lasts: 0.15, through: [[[hertz, hertz * 0.6], 3], [hertz * 3, 1.5, 0.4]], loud: [0.6, 1, 0.5, 0.15, 0], volume });
