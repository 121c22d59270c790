/** Kinds of sound that many things of the paper world share. Each gives a whole clip. */
import type { Flow } from '../../../src/lib/page/flowingSound';
import type { Note, SoundRecipe } from '../../../src/lib/page/soundRecipe';
import { drop, scattered, sharp } from '../gestures';

export type Clips = Readonly<Record<string, SoundRecipe>>;

export const clip = (seconds: number, ...notes: (Note | Flow | readonly (Note | Flow)[])[]): SoundRecipe => ({ seconds, notes: notes.flat() });

/** Many tiny touches: grains, drops, leaves. */
export const grains = (from: number, to: number, count: number, low: number, high: number, volume = 0.5, lasts = 0.018): Flow[] =>
  scattered(count, from, to, (at, luck) => ({ at, lasts: lasts * (0.6 + luck), through: [[low + (high - low) * luck, 3]], loud: sharp, volume: volume * (0.4 + 0.8 * luck) }));

/** Air that moves: wind, cloth, breath. */
export const air = (at: number, lasts: number, hertz: Flow['through'][number][0], volume = 1, loud: readonly number[] = [0, 0.8, 1, 0.5, 0], flutter?: Flow['flutter']): Flow => ({
  at, lasts, through: [[hertz, 1.6], [typeof hertz === 'number' ? hertz * 2.7 : hertz.map((value) => value * 2.7), 1.1, 0.4]], loud, volume, flutter,
});

/** A foot, and the ground that it meets. */
export const step = (hertz: number, seconds: number, ground: readonly Flow[] = [], volume = 1) =>
  clip(seconds, { at: 0, lasts: seconds * 0.8, through: [[[hertz, hertz * 0.55], 3], [hertz * 2.8, 1.6, 0.35]], loud: [0.7, 1, 0.4, 0.1, 0], volume }, ground);

/** Something hollow or solid that is struck once. */
export const knock = (at: number, pitch: number, lasts: number, volume = 0.8, body: Note['play'] = 'block'): Note[] => [
  { at, play: body, pitch, lasts, volume },
  { at, play: 'drum', pitch: pitch * 0.5, lasts: lasts * 0.8, volume: volume * 0.35 },
];

/** Metal or glass that rings when it is touched. */
export const ring = (at: number, pitch: number, lasts: number, volume = 0.7, body: Note['play'] = 'bell'): Note[] => [
  { at, play: body, pitch, lasts, volume },
  { at, play: 'block', pitch: pitch * 1.6, lasts: 0.015, volume: volume * 0.6 },
];

/** One thing pushed over another. */
export const scrape = (at: number, lasts: number, hertz: number, volume = 0.8, rough = 38): Flow => ({
  at, lasts, through: [[[hertz, hertz * 1.3, hertz * 0.95], 2.6], [hertz * 3.1, 1.6, 0.45]], loud: [0, 0.9, 1, 0.7, 0], flutter: [rough, 0.5], volume,
});

/** Leaves that touch one another, from a sprig to a whole crown. */
export const leaves = (seconds: number, size: number): SoundRecipe =>
  clip(
    seconds,
    { at: 0, lasts: seconds, through: [[3600 - 900 * size, 1, 0.7], [5800 - 900 * size, 1.2]], loud: [0, 1, 0.55, 0.8, 0.25, 0], flutter: [16 + 8 * size, 0.6], volume: 0.35 + 0.25 * size },
    grains(0, seconds * 0.9, Math.round(10 + 26 * size * seconds), 1900, 6400, 0.55),
  );

/** Water: a body of it that moves, and drops. */
export const water = (seconds: number, hertz: readonly number[], drops: number, volume = 0.6): SoundRecipe =>
  clip(
    seconds,
    { at: 0, lasts: seconds, through: [[hertz, 1.3], [hertz.map((value) => value * 2.6), 1.1, 0.45]], loud: [0, 1, 0.7, 0.35, 0], flutter: [9, 0.3], volume },
    scattered(drops, seconds * 0.08, seconds * 0.85, (at, luck) => drop(at, luck, 0.14 + 0.22 * luck)),
  );

/** A soft push through deep water: no drops, no splash. */
export const deep = (seconds: number, hertz: readonly number[], volume = 0.8): SoundRecipe =>
  clip(seconds, { at: 0, lasts: seconds, through: [[hertz, 2.4], [hertz.map((value) => value * 2), 1.6, 0.4]], loud: [0, 0.7, 1, 0.5, 0], flutter: [5, 0.3], volume });

export const bubbles = (from: number, to: number, count: number, low: number, high: number, volume = 0.5): Note[] =>
  scattered(count, from, to, (at, luck) => ({ at, play: 'bubble', pitch: [low + (high - low) * luck, (low + (high - low) * luck) * 1.7], lasts: 0.05 + 0.05 * luck, volume: volume * (0.5 + 0.7 * luck) }));

interface Throat {
  pitch: readonly number[];
  /** The mouth: where it resounds as it opens and closes. */
  mouth: readonly (readonly number[])[];
  air?: number;
  growl?: readonly [often: number, deep: number];
  loud?: readonly number[];
  volume?: number;
}

/** A living voice from `at` on. */
export const call = (at: number, lasts: number, { pitch, mouth, air: breath = 0.18, growl, loud = [0, 1, 0.9, 0.7, 0], volume = 1 }: Throat): Flow => ({
  at, lasts, pitch, air: breath, through: mouth.map((hertz, index) => [hertz, 4.5 - index * 0.4, 1 / (1 + index * 0.5)]), loud, flutter: growl, volume,
});

/** A motor: pistons, the hollow body around them and the air it throws. */
export const motor = (seconds: number, pitch: readonly number[], body: number, loud: readonly number[], roughness = 0.35): SoundRecipe =>
  clip(
    seconds,
    { at: 0, lasts: seconds, pitch, air: roughness, through: [[body, 1.8], [body * 2.6, 1.6, 0.7], [body * 6, 1.2, 0.25]], loud, flutter: [pitch.map((value) => value / 4), 0.4], volume: 0.9 },
    { at: 0, lasts: seconds, through: [[body * 4, 0.9]], loud, volume: 0.16 },
  );
