import type { Note, SoundRecipe } from '../../src/lib/page/soundRecipe';

/** Notes by their distance from middle C in semitones. */
const tone = (steps: number) => 261.63 * 2 ** (steps / 12);

/** The seven letters climb and skip along raga Bhupali's five notes; the word's pulse gathers them into a chord. */
const letters: Note[] = [12, 16, 14, 19, 16, 21, 24].flatMap((steps, index): Note[] => {
  const at = 0.07 + 0.36 * index;
  return [
    { at, play: 'marimba', pitch: tone(steps), lasts: 0.75, volume: 0.8 },
    { at, play: 'kalimba', pitch: tone(steps + 12), lasts: 0.5, volume: 0.16 },
    { at, play: 'bubble', pitch: [380 + 40 * index, 620 + 60 * index], lasts: 0.07, volume: 0.2 },
  ];
});

const word: Note[] = [
  ...[7, 12, 16, 19, 24].map((steps, index): Note => ({ at: 2.81 + 0.022 * index, play: 'marimba', pitch: tone(steps), lasts: 0.85, volume: 0.4 })),
  ...[24, 31, 36].map((steps, index): Note => ({ at: 2.86 + 0.07 * index, play: 'bell', pitch: tone(steps), lasts: 0.75, volume: 0.16 })),
  ...[12, 16, 19].map((steps): Note => ({ at: 2.81, play: 'glass', pitch: tone(steps), lasts: 0.86, volume: 0.24 })),
  { at: 2.5, play: 'air', pitch: [900, 3600], lasts: 0.62, volume: 0.05 },
];

/** Each world has 1.45 s, with something to hear where its three signs appear: at 80, 430 and 810 ms. */
const world = (room: number, notes: Note[]): SoundRecipe => ({ seconds: 1.45, room, notes });

export const openings: Record<string, SoundRecipe> = {
  tembari: { seconds: 3.67, room: 0.22, notes: [...letters, ...word] },

  // Letters dance down the street: a drum, a hop, three bright steps.
  'deruvozo-rera': world(0.12, [
    ...[0.08, 0.255, 0.43, 0.605, 0.81].map((at, index): Note => ({ at, play: 'drum', pitch: index % 2 ? 330 : 196, lasts: 0.22, volume: index % 2 ? 0.4 : 0.75 })),
    { at: 0.08, play: 'bell', pitch: tone(19), lasts: 0.4, volume: 0.35 },
    { at: 0.43, play: 'bell', pitch: tone(23), lasts: 0.4, volume: 0.35 },
    { at: 0.81, play: 'bell', pitch: tone(26), lasts: 0.6, volume: 0.4 },
    { at: 0.9, play: 'bell', pitch: tone(31), lasts: 0.5, volume: 0.26 },
  ]),

  // The big one walks in; the small one has something to say.
  'dinosaur-world': world(0.2, [
    { at: 0.08, play: 'drum', pitch: 147, lasts: 0.42, volume: 0.8 },
    { at: 0.08, play: 'drum', pitch: 330, lasts: 0.3, volume: 0.6 },
    { at: 0.43, play: 'drum', pitch: 124, lasts: 0.45, volume: 0.8 },
    { at: 0.43, play: 'drum', pitch: 277, lasts: 0.3, volume: 0.6 },
    { at: 0.81, play: 'horn', pitch: [523, 784], lasts: 0.16, volume: 0.26 },
    { at: 0.99, play: 'horn', pitch: [659, 988], lasts: 0.24, volume: 0.26 },
  ]),

  // Light that can be heard: glass, far apart and slow to fade.
  duradovu: world(0.45, [
    ...[[0.08, 12], [0.25, 18], [0.43, 21], [0.62, 23], [0.81, 28], [0.93, 30]].map(
      ([at, steps], index): Note => ({ at: at!, play: 'glass', pitch: tone(steps!), lasts: 0.85, volume: 0.5 - 0.03 * index }),
    ),
    { at: 0.05, play: 'glass', pitch: tone(0), lasts: 1.3, volume: 0.35 },
    { at: 0.81, play: 'bubble', pitch: [520, 300], lasts: 0.12, volume: 0.25 },
  ]),

  // A wave runs up the quay, the ship's bell answers, the ferry leaves.
  'harbor-town': world(0.25, [
    { at: 0, play: 'air', pitch: [500, 1500], lasts: 0.75, volume: 0.34 },
    { at: 0.6, play: 'air', pitch: [1400, 450], lasts: 0.8, volume: 0.26 },
    { at: 0.08, play: 'bell', pitch: tone(19), lasts: 0.5, volume: 0.5 },
    { at: 0.43, play: 'bell', pitch: tone(19), lasts: 0.7, volume: 0.5 },
    { at: 0.81, play: 'horn', pitch: tone(-5), lasts: 0.56, volume: 0.2 },
    { at: 0.81, play: 'horn', pitch: tone(2), lasts: 0.56, volume: 0.2 },
  ]),

  // A bamboo flute over a garden that is being watered.
  journey: world(0.3, [
    { at: 0.08, play: 'flute', pitch: tone(14), lasts: 0.36, volume: 0.5 },
    { at: 0.39, play: 'flute', pitch: [tone(16), tone(19)], lasts: 0.42, volume: 0.5 },
    { at: 0.79, play: 'flute', pitch: tone(21), lasts: 0.62, volume: 0.5 },
    ...[0.2, 0.33, 0.56, 0.69, 0.98, 1.1].map((at, index): Note => ({ at, play: 'bubble', pitch: [700 + 130 * (index % 3), 1250 + 190 * (index % 3)], lasts: 0.06, volume: 0.22 })),
  ]),

  // Hollow logs, a bird in the leaves, and a purr.
  jungle: world(0.22, [
    ...[[0.08, 392], [0.2, 494], [0.32, 392], [0.43, 587], [0.62, 494], [0.81, 392]].map(
      ([at, pitch]): Note => ({ at: at!, play: 'marimba', pitch: pitch!, lasts: 0.3, volume: 0.7 }),
    ),
    ...[0.08, 0.255, 0.43, 0.605].map((at): Note => ({ at, play: 'air', pitch: 5200, lasts: 0.08, volume: 0.2 })),
    { at: 0.84, play: 'flute', pitch: [1500, 2350], lasts: 0.12, volume: 0.22 },
    { at: 0.98, play: 'flute', pitch: [2350, 1750], lasts: 0.14, volume: 0.22 },
    { at: 1.14, play: 'flute', pitch: [1700, 2500], lasts: 0.16, volume: 0.18 },
  ]),

  // Cogs catch, turn, and wind up a music box.
  mechanical: world(0.15, [
    ...Array.from({ length: 12 }, (_, index): Note => ({ at: 0.02 + 0.0875 * index, play: 'block', pitch: index % 2 ? 1320 : 980, lasts: 0.05, volume: index % 4 ? 0.28 : 0.5 })),
    ...[[0.08, 12], [0.255, 19], [0.43, 16], [0.605, 24], [0.81, 23], [0.985, 28]].map(
      ([at, steps]): Note => ({ at: at!, play: 'kalimba', pitch: tone(steps!), lasts: 0.5, volume: 0.5 }),
    ),
  ]),

  // Two knocks, and the door opens on something warm.
  'our-home': world(0.2, [
    { at: 0.08, play: 'block', pitch: 330, lasts: 0.1, volume: 0.6 },
    { at: 0.24, play: 'block', pitch: 330, lasts: 0.1, volume: 0.5 },
    { at: 0.43, play: 'kalimba', pitch: tone(16), lasts: 0.6, volume: 0.7 },
    { at: 0.62, play: 'kalimba', pitch: tone(12), lasts: 0.7, volume: 0.6 },
    ...[0, 4, 7, 12].map((steps, index): Note => ({ at: 0.81 + 0.03 * index, play: 'kalimba', pitch: tone(steps), lasts: 0.64, volume: 0.45 })),
  ]),

  // A fan of paper opens like a peacock's tail, on a hundred strings.
  'rodavi-diviri': world(0.3, [
    { at: 0, play: 'air', pitch: [1800, 4800], lasts: 0.34, volume: 0.16 },
    ...[0, 2, 4, 7, 9, 12, 14, 16, 19].map((steps, index): Note => ({ at: 0.08 + 0.0435 * index, play: 'santoor', pitch: tone(steps), lasts: 0.7, volume: 0.3 + 0.02 * index })),
    { at: 0.62, play: 'santoor', pitch: tone(21), lasts: 0.5, volume: 0.5 },
    { at: 0.81, play: 'santoor', pitch: tone(24), lasts: 0.64, volume: 0.6 },
    { at: 0.81, play: 'santoor', pitch: tone(12), lasts: 0.64, volume: 0.4 },
  ]),

  // A rocket slides up past the stars.
  space: world(0.4, [
    { at: 0, play: 'air', pitch: [300, 2600], lasts: 0.95, volume: 0.2 },
    { at: 0.08, play: 'flute', pitch: [tone(0), tone(19)], lasts: 0.8, volume: 0.32 },
    ...[[0.43, 24], [0.55, 31], [0.81, 28], [0.9, 33], [0.99, 36]].map(
      ([at, steps]): Note => ({ at: at!, play: 'bell', pitch: tone(steps!), lasts: 0.5, volume: 0.2 }),
    ),
    { at: 0.81, play: 'glass', pitch: tone(12), lasts: 0.64, volume: 0.4 },
    { at: 0.81, play: 'glass', pitch: tone(19), lasts: 0.64, volume: 0.35 },
  ]),
};
