/**
 * What the things of the ABC picture book sound like when they do what they do. What sways, hops or walks there comes through
 * its middle after 0.19 s, and again every 0.55 s.
 */
import type { Flow } from '../../../src/lib/page/flowingSound';
import type { Note, SoundRecipe } from '../../../src/lib/page/soundRecipe';
import { abcTune } from '../abcTune';
import { bite, drop, footfall, peep, rustle, scattered, sharp } from '../gestures';

/** Stalks tear and are ground between flat teeth. */
const munch = (at: number, deep: number): Flow[] => [
  ...scattered(9, at, at + 0.13, (time, luck): Flow => ({ at: time, lasts: 0.03, through: [[(1900 + 1500 * luck) * deep, 2], [5200 * deep, 2, 0.5]], loud: sharp, volume: 0.4 + 0.5 * luck })),
  { at: at + 0.1, lasts: 0.13, through: [[640 * deep, 2.5], [1500 * deep, 2, 0.4]], loud: [0, 1, 0.4, 0], volume: 0.8 },
];

/** A hard hoof on a village road. */
const hoof = (at: number, pitch: number, volume: number): Note[] => [
  { at, play: 'block', pitch, lasts: 0.075, volume },
  { at, play: 'marimba', pitch: pitch * 0.5, lasts: 0.07, volume: volume * 0.5 },
];

const tone = (steps: number) => 523.25 * 2 ** (steps / 12);
const bar = (pitch: number): SoundRecipe => ({
  seconds: 0.9,
  room: 0.12,
  notes: [
    { at: 0, play: 'marimba', pitch, lasts: 0.85, volume: 1 },
    { at: 0, play: 'bell', pitch: pitch * 2, lasts: 0.4, volume: 0.14 },
    { at: 0, play: 'block', pitch: pitch * 3, lasts: 0.02, volume: 0.2 },
  ],
});

export const abcBook = {
  crunch: { seconds: 0.95, notes: [...bite(0, 0.2, 1), ...bite(0.36, 0.1, 0.4), ...bite(0.58, 0.08, 0.28)] },

  // The open palm in the middle of the skin, and the fingers at its rim.
  low: {
    seconds: 0.6,
    room: 0.1,
    notes: [
      { at: 0, play: 'drum', pitch: 147, lasts: 0.55, volume: 1 },
      { at: 0, play: 'drum', pitch: 294, lasts: 0.3, volume: 0.55 },
      { at: 0, play: 'hands', pitch: 620, lasts: 0.05, volume: 0.3 },
    ],
  },
  high: {
    seconds: 0.45,
    room: 0.1,
    notes: [
      { at: 0, play: 'drum', pitch: 392, lasts: 0.4, volume: 0.9 },
      { at: 0, play: 'marimba', pitch: 784, lasts: 0.22, volume: 0.4 },
      { at: 0, play: 'hands', pitch: 1500, lasts: 0.04, volume: 0.4 },
    ],
  },

  // Mee-ow: the lips open, the voice arches, the mouth closes to a round end.
  cat: {
    seconds: 0.75,
    room: 0.1,
    notes: [
      { at: 0, lasts: 0.68, pitch: [470, 610, 720, 700, 560, 420], air: 0.05, loud: [0.1, 0.6, 1, 0.95, 0.6, 0.15, 0], through: [[[420, 620, 1150, 1250, 820, 520], 6], [[1900, 2700, 2300, 1900, 1350, 950], 8, 0.8], [[3600, 4100, 3900, 3400, 3100], 7, 0.35]] },
    ],
  },

  dog: {
    seconds: 0.5,
    room: 0.18,
    notes: [
      { at: 0, lasts: 0.25, pitch: [250, 430, 390, 300, 200], air: 0.5, loud: [0.25, 1, 0.95, 0.5, 0], through: [[[430, 840, 780, 560, 420], 4], [[980, 1520, 1300, 1000, 850], 4, 0.8], [2700, 3, 0.3]], flutter: [62, 0.35] },
    ],
  },

  // A trumpet with a crack in it.
  elephant: {
    seconds: 1.35,
    room: 0.2,
    notes: [
      { at: 0, lasts: 1.25, pitch: [310, 470, 620, 660, 600, 640, 430], air: 0.12, loud: [0, 0.8, 1, 1, 0.85, 0.9, 0], through: [[[700, 1000, 1250, 1150, 800], 3.5], [[1700, 2300, 2600, 2200], 4, 0.8], [3700, 4, 0.4]], flutter: [[46, 70, 58], 0.3] },
      { at: 0.05, lasts: 1.1, pitch: [157, 238, 316, 322, 300], air: 0, loud: [0, 0.5, 1, 0.6, 0], through: [[[640, 900, 760], 3]], volume: 0.5 },
    ],
  },

  // A tail stroke through the water, and air that rises behind it.
  swim: {
    seconds: 1.7,
    room: 0.1,
    notes: [
      ...[0, 0.55, 1.1].map((at, index): Flow => ({ at, lasts: 0.48, through: [[[380, 950, 520], 2], [[1100, 1900, 1200], 1.5, 0.3]], loud: [0.2, 1, 0.4, 0], volume: 0.7 - 0.1 * index })),
      ...scattered(14, 0.12, 1.55, (at, luck, part) => drop(at, 0.15 + 0.5 * part * luck, 0.5 - 0.2 * part)),
    ],
  },

  // The head goes down into the tuft, then it tears and grinds.
  graze: { seconds: 1.5, notes: [...rustle(0, 0.25, 0.6), ...[0.3, 0.68, 1.04].flatMap((at) => munch(at, 1))] },

  // Straw and ribbon through the air.
  cloth: {
    seconds: 1.9,
    notes: [
      ...[0, 0.55, 1.1].map((at, index): Flow => ({ at, lasts: 0.4, through: [[[700, 2100, 1000], 1.2], [4200, 1, 0.25]], loud: [0.2, 1, 0.25, 0], volume: 1 - 0.25 * index })),
      { at: 1.72, lasts: 0.1, through: [[420, 2], [1800, 1, 0.4]], loud: sharp, volume: 0.8 },
    ],
  },

  buzz: {
    seconds: 1.8,
    notes: [
      { at: 0, lasts: 1.75, pitch: [172, 214, 238, 205, 232, 190, 160], air: 0.08, loud: [0.2, 0.8, 0.6, 1, 0.6, 1, 0.6, 0], through: [[[620, 880, 700, 900, 600], 2.5], [1900, 3, 0.55], [3600, 3, 0.2]], flutter: [19, 0.22] },
    ],
  },

  // The glass fills, so its own note climbs.
  pour: {
    seconds: 1.6,
    room: 0.08,
    notes: [
      { at: 0, lasts: 1.4, through: [[[520, 700, 950, 1350, 1700], 7], [[2600, 3000, 3400], 1.5, 0.25]], loud: [0, 0.7, 0.9, 1, 0], flutter: [21, 0.35], volume: 0.5 },
      ...scattered(22, 0.04, 1.35, (at, luck, part) => drop(at, 0.75 * part + 0.25 * luck, 0.35)),
      drop(1.46, 0.7, 0.5),
    ],
  },

  wind: {
    seconds: 1.8,
    room: 0.1,
    notes: [
      { at: 0, lasts: 1.75, through: [[[420, 760, 620, 1020, 540], 5], [[900, 1500, 1150, 1900, 1000], 8, 0.45]], loud: [0, 0.8, 0.6, 1, 0.5, 0] },
      { at: 0.3, lasts: 1.2, through: [[3000, 1.2]], loud: [0, 1, 0.3, 1, 0], flutter: [17, 0.85], volume: 0.16 },
    ],
  },

  // Deep, but with enough of a rasp that a phone can give it.
  lion: {
    seconds: 1.5,
    room: 0.22,
    notes: [
      { at: 0, lasts: 1.4, pitch: [88, 132, 148, 128, 96, 78], air: 0.55, loud: [0, 0.8, 1, 0.9, 0.5, 0], through: [[[330, 620, 720, 560, 330], 3], [[850, 1250, 1350, 1050, 760], 3, 0.8], [2500, 2.5, 0.3]], flutter: [[24, 31, 22], 0.5] },
    ],
  },

  // Crickets, and a star that rings.
  night: {
    seconds: 1.9,
    room: 0.25,
    notes: [
      ...[0, 0.62, 1.24].flatMap((at): Flow[] => [{ at, lasts: 0.34, pitch: 4300, loud: [0, 1, 1, 0], through: [[4300, 18]], flutter: [30, 1], volume: 0.26 }]),
      ...[[0.1, 12], [0.5, 19], [0.9, 16], [1.25, 24]].map(([at, steps]): Note => ({ at: at!, play: 'glass', pitch: tone(steps! - 12), lasts: 0.9, volume: 0.5 })),
      { at: 0.1, play: 'bell', pitch: tone(24), lasts: 0.7, volume: 0.14 },
    ],
  },

  chirp: {
    seconds: 1.5,
    notes: [
      ...scattered(6, 0, 1.4, (at, luck): Note => peep(at, 3300 + 300 * luck, 4300 - 500 * luck, 0.085)),
      ...scattered(6, 0.012, 1.412, (at, luck): Note => peep(at, 1900 + 200 * luck, 2500, 0.05, 0.25)),
    ],
  },

  // It rumbles over wood and comes back.
  roll: {
    seconds: 1.6,
    notes: [
      { at: 0, lasts: 1.6, through: [[[300, 460, 300, 460, 300, 430, 280], 3], [1100, 1.5, 0.25]], loud: [0.3, 1, 0.12, 1, 0.12, 0.8, 0], flutter: [[6, 14, 5, 14, 5, 12, 5], 0.7] },
      ...[0.47, 1, 1.52].map((at, index): Note => ({ at, play: 'marimba', pitch: 196 - 14 * index, lasts: 0.1, volume: 0.3 - 0.06 * index })),
    ],
  },

  // Flat feet on the ice.
  steps: {
    seconds: 1.6,
    notes: [0, 0.2, 0.47, 0.74, 1.01, 1.28].flatMap((at, index): (Flow | Note)[] => [
      footfall(at, index % 2 ? 520 : 440, index ? 0.9 : 0.5),
      { at, play: 'hands', pitch: index % 2 ? 900 : 760, lasts: 0.05, volume: 0.1 },
    ]),
  },

  // Anklets, and the court's santoor.
  chime: {
    seconds: 1.7,
    room: 0.28,
    notes: [
      ...[0, 4, 7, 9, 12, 16].map((steps, index): Note => ({ at: 0.085 * index, play: 'santoor', pitch: tone(steps), lasts: 1, volume: 0.5 + 0.05 * index })),
      ...scattered(9, 0.6, 1.25, (at, luck): Note => ({ at, play: 'bell', pitch: 3100 + 900 * luck, lasts: 0.22, volume: 0.1 + 0.08 * luck })),
    ],
  },

  // Three leaps, and what the paws land on.
  hop: {
    seconds: 1.5,
    notes: [[0, 0.19], [0.24, 0.74], [0.79, 1.29]].flatMap(([at, lands], index): (Flow | Note)[] => [
      { at: at!, play: 'bubble', pitch: [240, 430 + 90 * Math.min(index, 1)], lasts: 0.14, volume: index ? 0.7 : 0.45 },
      footfall(lands!, 330, 0.7),
      ...rustle(lands! + 0.01, 0.12, 0.25),
    ]),
  },

  // The first light, and the first birds.
  morning: {
    seconds: 1.95,
    room: 0.25,
    notes: [
      ...[-12, -5, 0, 4].map((steps, index): Note => ({ at: 0.12 * index, play: 'glass', pitch: tone(steps), lasts: 1.5, volume: 0.45 })),
      peep(0.35, 1700, 2500, 0.1, 0.4), peep(0.48, 2500, 2000, 0.09, 0.4), peep(0.6, 2000, 2900, 0.13, 0.4),
      peep(1.05, 2300, 3100, 0.08, 0.3), peep(1.16, 2300, 3100, 0.08, 0.28), peep(1.27, 3100, 2100, 0.16, 0.3),
    ],
  },

  // Big soft paws in dry leaves, and a purr.
  leaves: {
    seconds: 1.75,
    room: 0.1,
    notes: [
      ...[0, 0.19, 0.46, 0.74, 1.01, 1.29].flatMap((at, index) => rustle(at, 0.2, index % 2 ? 0.9 : 0.6)),
      { at: 0.1, lasts: 1.5, pitch: [92, 104, 90], air: 0.6, through: [[430, 3], [900, 3, 0.5]], loud: [0, 1, 0.5, 1, 0], flutter: [25, 0.85], volume: 0.5 },
    ],
  },

  // Drops drum on the taut cloth.
  rain: {
    seconds: 1.9,
    notes: [
      { at: 0, lasts: 1.85, through: [[4200, 0.8], [1500, 1, 0.4]], loud: [0, 0.8, 1, 0.8, 0], volume: 0.22 },
      ...scattered(40, 0.05, 1.7, (at, luck): Note => ({ at, play: 'block', pitch: 420 + 640 * luck, lasts: 0.05, volume: 0.2 + 0.35 * ((luck * 7) % 1) })),
    ],
  },

  // It hoots twice and trundles along.
  van: {
    seconds: 1.75,
    room: 0.08,
    notes: [
      { at: 0, lasts: 1.7, pitch: [46, 58, 64, 56, 42], air: 0.25, through: [[[240, 330, 300, 230], 2.5], [[620, 820, 640], 2.5, 0.7], [1900, 1.5, 0.15]], loud: [0.3, 0.9, 1, 0.8, 0], volume: 0.75 },
      ...[0.04, 0.3].flatMap((at, index): Note[] => [415, 523].map((pitch) => ({ at, play: 'horn', pitch, lasts: index ? 0.34 : 0.17, volume: 0.42 }))),
    ],
  },

  // A song from far below, and the breath that rises.
  whale: {
    seconds: 1.95,
    room: 0.5,
    notes: [
      { at: 0, lasts: 1.5, pitch: [220, 300, 520, 610, 430, 350], air: 0.02, loud: [0.25, 0.8, 1, 0.8, 0.7, 0], through: [[[300, 420, 660, 720, 520], 7], [[700, 980, 1300, 1000], 7, 0.35]] },
      { at: 0.7, lasts: 0.95, through: [[[1400, 3000, 2200], 1], [5200, 1, 0.4]], loud: [0, 1, 0.45, 0.15, 0], volume: 0.3 },
    ],
  },

  note1: bar(tone(0)),
  note2: bar(tone(4)),
  note3: bar(tone(7)),

  // A bigger mouth than the goat's.
  grass: { seconds: 1.6, notes: [...rustle(0, 0.3, 0.6), ...[0.3, 0.74, 1.14].flatMap((at) => munch(at, 0.68))] },

  hooves: {
    seconds: 1.55,
    room: 0.1,
    notes: [0, 0.17, 0.55, 0.72, 1.1, 1.27].flatMap((at, index) => hoof(at, index % 2 ? 640 : 780, 0.95 - 0.06 * index)),
  },
} satisfies Record<string, SoundRecipe>;

export default { ...abcBook, music: abcTune };
