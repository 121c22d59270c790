/** The sounds of Our Home. Those that go round begin again without a seam: what still sounds at their end is heard under their beginning. */
import type { Flow } from '../../../src/lib/page/flowingSound';
import type { Note, SoundRecipe } from '../../../src/lib/page/soundRecipe';
import { clips, flowing, type Clip } from '../../../src/worlds/ourHome/sounds';
import { bite, drop, footfall, peep, rustle, scattered, sharp } from '../gestures';
import { goingRound, type PageSounds } from '../pageSounds';

/**
 * Leaves out the length on purpose: a recipe here can't state its own seconds, because the map at
 * the end takes them from `clips`. The app's table and the rendered sound therefore can't disagree
 * about how long a clip is.
 */
type Recipe = Omit<SoundRecipe, 'seconds'>;

/** How long a steady sound takes to give way to its own beginning. */
const overlap = 0.3;

/** Runs all the time: its end fades as its beginning rises, and together they stay as loud as either. */
function steady(clip: Clip, flow: Omit<Flow, 'at' | 'lasts' | 'loud'>): Flow {
  // The flow outlasts its clip by one overlap: a clip of 3 seconds gets a flow of 3.3. Its fade
  // out starts just where the clip ends, so whatever is built on this belongs to a clip listed in
  // `flowing`, where that tail can lie under the beginning.
  const lasts = clips[clip] + overlap;
  // Four steps of loudness to each overlap, so one step takes about 0.075 seconds: a flow of 3.3
  // seconds gets 44. Rounding to a whole step stretches or shrinks the fades a little when the
  // length doesn't divide evenly.
  const points = Math.round((4 * lasts) / overlap);
  // One value more than there are steps, so that both ends are exactly 0. The rise runs 0, 0.38,
  // 0.71, 0.92, 1, and the fall mirrors it. A quarter into the overlap the old end stands at 0.92
  // and the new beginning at 0.38; their squares add up to 1, and so the strength holds, where
  // straight fades would sag in the middle. A clip shorter than the overlap has fewer than eight
  // steps and wouldn't reach 1.
  const loud = Array.from({ length: points + 1 }, (_, point) => Math.sin((Math.min(1, point / 4, (points - point) / 4) * Math.PI) / 2));
  // `volume` comes through from the caller and scales the whole curve; place, length and curve are
  // set last, since the seam depends on them.
  return { ...flow, at: 0, lasts, loud };
}

/**
 * Scatters over the clip's own length and not over the overlap as `steady` does. What starts just
 * before the end may therefore sound past it, which only clips that go round can carry over to
 * their beginning. `Kind` lets the maker return notes or flows alike.
 */
const all = <Kind>(clip: Clip, count: number, make: (at: number, luck: number, part: number) => Kind) => scattered(count, 0, clips[clip], make);

/**
 * Glides from the first pitch to the second. In `boil` a luck of 0 gives 230 to 380 and a luck of
 * 1 gives 490 to 940, so the higher bubbles also rise further.
 */
const bubble = (at: number, from: number, to: number, volume: number, lasts = 0.07): Note => ({ at, play: 'bubble', pitch: [from, to], lasts, volume });

/**
 * One number sets both length and pitch, so that short spits are also low ones: luck 0 gives 0.01
 * seconds at 2600, luck 1 gives 0.03 seconds at 6800. Callers narrow the range by scaling luck
 * first, as `dig` does by halving it, which keeps earth duller than hot fat.
 */
const spit = (at: number, luck: number, volume: number): Flow => ({ at, lasts: 0.01 + 0.02 * luck, through: [[2600 + 4200 * luck, 3]], loud: sharp, volume });

/** Water that falls into water or onto steel. */
const running = (clip: Clip, steel: number): Recipe => ({
  notes: [
    steady(clip, { through: [[850, 1, 0.5], [2300, 1.1], [5200, 1, 0.6]], flutter: [13, 0.18], volume: 0.34 }),
    steady(clip, { through: [[steel, 6]], flutter: [7, 0.5], volume: 0.18 }),
    ...all(clip, 44, (at, luck) => drop(at, luck, 0.1 + 0.14 * luck)),
  ],
});

/** Wood or metal that is pushed over wood. */
const slide = (hertz: number, lasts: number, end: Note): Recipe => ({
  notes: [
    { at: 0, lasts, through: [[[hertz, hertz * 1.25, hertz], 2.5], [hertz * 3.2, 1.5, 0.4]], loud: [0, 0.8, 1, 0.6, 0], flutter: [41, 0.45] },
    end,
  ],
});

/** One hit on something that rings. */
const ring = (at: number, pitch: number, lasts: number, volume: number): Note[] => [
  { at, play: 'bell', pitch, lasts, volume },
  { at, play: 'block', pitch: pitch * 1.4, lasts: 0.02, volume: volume * 0.7 },
];

/**
 * Turns semitones into hertz, counted from 293.66. Twelve steps double the pitch, 7 give about
 * 440, and steps below zero go down: -3 gives about 247. Tune, chords and chimes share this one
 * root, so changing it moves them together and keeps them in tune.
 */
const step = (steps: number) => 293.66 * 2 ** (steps / 12);

/**
 * Takes its pitch in steps, unlike the other makers here, which take hertz. The long default lets
 * a string ring on beneath those plucked after it.
 */
const pluck = (at: number, steps: number, volume: number, lasts = 1.5): Note => ({ at, play: 'santoor', pitch: step(steps), lasts, volume });

/**
 * The order of the chord is the direction of the hand: [19, 16, 12] strokes downwards. Each string
 * comes 0.022 seconds after the one before and loses 7 percent of the first one's volume, so the
 * fifth of a chord at 0.55 starts 0.088 seconds late at about 0.4. More than fifteen strings would
 * push the volume below zero.
 */
const strum = (at: number, chord: readonly number[], volume: number): Note[] => chord.map((steps, index) => pluck(at + 0.022 * index, steps, volume * (1 - 0.07 * index)));

/** Left hand and right hand on two small drums. */
const tabla = (at: number, low: boolean, volume = 0.6): Note => ({ at, play: 'drum', pitch: low ? 98 : 330, lasts: low ? 0.4 : 0.16, volume });

/** A short tune for a family that cooks: a question, its answer, and the drums that never hurry. */
const beat = clips.radio / 16;
/**
 * Pairs of beat and step. Beats run from 0 to below 16 and become seconds through `beat`, so the
 * tune stretches with the clip. `as const` keeps each pair a tuple, which lets the radio recipe
 * take it apart without checking for missing numbers. The chords enter on beats 0, 4, 8 and 12 and
 * the drums on every half beat, so a tune of another length needs those changed too.
 */
const radioTune = [[0, 12], [1, 14], [1.5, 16], [2, 19], [3, 16], [4, 14], [5, 16], [5.5, 14], [6, 12], [8, 9], [9, 12], [9.5, 14], [10, 16], [11, 14], [12, 12], [13, 9], [13.5, 7], [14, 12]] as const;

/**
 * Luck decides how many peeps there are: one below 0.25, two up to 0.75, three from there on. Each
 * later one starts 120 hertz higher and 0.1 quieter. `birds` feeds it multiples of 0.618 without
 * their whole part, so 0, 0.618 and 0.236 give one, two and one: uneven to the ear, yet the same
 * at each rendering.
 */
const cheep = (at: number, luck: number): Note[] =>
  [0, 0.11, 0.22].slice(0, 1 + Math.round(2 * luck)).map((after, index) => peep(at + after, 2500 + 900 * luck + 120 * index, 3300 + 500 * luck, 0.08, 0.45 - 0.1 * index));

/**
 * The type asks for one recipe per clip, so a new name in `Clip` doesn't compile until it has a
 * sound here. Parts made with `steady`, `all` and `beat` follow a changed clip length; times
 * written as plain numbers don't, and must be fitted by hand. Falling volumes need the same care
 * when a list grows: the bounces of the ball go 1, 0.76, 0.53, 0.31, 0.1, and a sixth would be
 * negative.
 */
const recipes: Record<Clip, Recipe> = {
  ballbounce: { notes: [0, 0.3, 0.52, 0.68, 0.77].flatMap((at, index) => [{ at, play: 'drum', pitch: 190 + 16 * index, lasts: 0.12, volume: 0.9 ** index - 0.14 * index }, footfall(at, 700, 0.3 - 0.05 * index)]) },
  bark: { room: 0.12, notes: [{ at: 0, lasts: 0.22, pitch: [260, 450, 400, 290], air: 0.45, loud: [0.3, 1, 0.9, 0], through: [[[450, 860, 760, 560], 4], [[1000, 1550, 1250, 1000], 4, 0.8], [2800, 3, 0.3]], flutter: [60, 0.3] }] },
  bees: {
    notes: [
      steady('bees', { pitch: [196, 222, 204, 231, 196], air: 0.06, through: [[760, 2.5], [1900, 3, 0.4]], flutter: [11, 0.3], volume: 0.5 }),
      steady('bees', { pitch: [248, 231, 262, 240, 248], air: 0.05, through: [[980, 2.5], [2600, 3, 0.4]], flutter: [17, 0.4], volume: 0.4 }),
      { at: 0.7, lasts: 1.5, pitch: [238, 300, 262, 230], through: [[[800, 1300, 900], 3], [2400, 3, 0.5]], loud: [0, 0.4, 1, 0.4, 0], volume: 0.6 },
    ],
  },
  birds: {
    room: 0.2,
    notes: [
      ...[0.15, 0.95, 1.3, 2.4, 3.15, 4.2].flatMap((at, index) => cheep(at, (index * 0.618) % 1)),
      // A koel, far off: each call begins a little higher.
      ...[1.7, 2.15, 2.6].map((at, index): Note => ({ at, play: 'flute', pitch: [720 + 70 * index, 1060 + 90 * index], lasts: 0.34, volume: 0.2 })),
      steady('birds', { through: [[3400, 1]], flutter: [0.6, 0.6], volume: 0.03 }),
    ],
  },
  blender: { notes: [steady('blender', { pitch: 212, air: 0.5, through: [[640, 2], [1700, 2, 0.8], [3900, 1.5, 0.5]], flutter: [26, 0.25] }), ...all('blender', 22, (at, luck) => spit(at, luck, 0.3))] },
  blow: { notes: [{ at: 0, lasts: 0.72, through: [[[620, 1250, 800], 2], [[2100, 3100, 2000], 1.2, 0.5]], loud: [0, 1, 0.8, 0.3, 0] }] },
  boil: {
    notes: [
      steady('boil', { through: [[240, 2], [760, 1.5, 0.5]], flutter: [8, 0.5], volume: 0.4 }),
      ...all('boil', 46, (at, luck) => bubble(at, 230 + 260 * luck, 380 + 560 * luck, 0.35 + 0.4 * luck)),
    ],
  },
  chimemobile: { room: 0.25, notes: [0, 4, 7, 12, 9, 16, 7].flatMap((steps, index) => ring(0.17 * index + 0.05 * (index % 3), step(steps + 24), 1.4, 0.6 - 0.05 * index)) },
  chop: { notes: [0, 0.2, 0.4].flatMap((at): (Note | Flow)[] => [{ at, play: 'block', pitch: 430, lasts: 0.09, volume: 1 }, { at, play: 'marimba', pitch: 170, lasts: 0.1, volume: 0.5 }, ...bite(at, 0.05, 0.4)]) },
  cloth: { notes: [...rustle(0, 0.5, 0.5), { at: 0.1, lasts: 0.55, through: [[[600, 1900, 900], 1.2], [4100, 1, 0.3]], loud: [0, 1, 0.4, 0] }, { at: 0.72, lasts: 0.36, through: [[[900, 1500, 600], 1.2]], loud: [0, 0.8, 0.3, 0] }] },
  curtain: { notes: [...scattered(15, 0, 0.9, (at, luck): Note => ({ at, play: 'bell', pitch: 2300 + 900 * luck, lasts: 0.06, volume: 0.12 + 0.12 * luck })), { at: 0, lasts: 1.4, through: [[[800, 2200, 1000], 1.2], [4600, 1, 0.3]], loud: [0, 1, 0.9, 0.4, 0] }] },
  dig: { notes: [0, 0.55].flatMap((at): Flow[] => [{ at, lasts: 0.32, through: [[[380, 700, 420], 1.6], [2400, 1, 0.5]], loud: [0.3, 1, 0.4, 0], flutter: [38, 0.7] }, ...scattered(10, at + 0.25, at + 0.6, (time, luck) => spit(time, luck * 0.5, 0.35))]) },
  dishes: { room: 0.08, notes: [...ring(0, 1650, 0.3, 0.7), ...ring(0.13, 2120, 0.35, 0.6), ...ring(0.31, 1480, 0.3, 0.45)] },
  door: { notes: [{ at: 0, lasts: 0.34, pitch: [210, 260, 230], air: 0.5, through: [[[700, 1100, 800], 6]], loud: [0, 0.5, 1, 0], volume: 0.3 }, footfall(0.38, 240, 1), { at: 0.38, play: 'block', pitch: 210, lasts: 0.16, volume: 0.8 }] },
  drum: { room: 0.1, notes: [tabla(0, true, 1), tabla(0.002, false, 0.4)] },
  dryer: { notes: [steady('dryer', { through: [[900, 1, 0.8], [2500, 1], [5600, 1, 0.5]], volume: 0.7 }), steady('dryer', { pitch: 342, through: [[1030, 6], [2050, 8, 0.5]], volume: 0.25 })] },
  eat: { notes: [...bite(0, 0.16, 1), ...bite(0.33, 0.09, 0.5), ...bite(0.58, 0.08, 0.35)] },
  flush: {
    room: 0.08,
    notes: [
      { at: 0, play: 'block', pitch: 300, lasts: 0.08, volume: 0.5 },
      { at: 0.06, lasts: 4.1, through: [[[500, 900, 1300, 800, 420, 300, 300], 1.2], [[2200, 3200, 2600, 1400, 900], 1, 0.6]], loud: [0, 1, 1, 0.75, 0.4, 0.15, 0], flutter: [[9, 14, 6], 0.3] },
      ...scattered(16, 2.4, 4, (at, luck, part) => bubble(at, 190 + 130 * luck, 320 + 300 * luck, 0.5 - 0.35 * part, 0.1)),
    ],
  },
  fridge: { notes: [steady('fridge', { pitch: 100, through: [[300, 4], [500, 5, 0.5]], flutter: [1.66, 0.15] }), steady('fridge', { through: [[700, 1]], volume: 0.08 })] },
  gas: { notes: [{ at: 0, play: 'block', pitch: 1500, lasts: 0.03, volume: 0.8 }, { at: 0.12, play: 'block', pitch: 1500, lasts: 0.03, volume: 0.8 }, { at: 0.2, lasts: 0.58, through: [[[300, 620, 480], 1.4], [1900, 1, 0.3]], loud: [0.2, 1, 0.5, 0.25, 0] }] },
  glass: { room: 0.12, notes: [...ring(0, 2640, 0.6, 0.8), { at: 0, play: 'glass', pitch: 1320, lasts: 0.55, volume: 0.3 }] },
  grain: { notes: scattered(70, 0, 1.05, (at, luck, part) => spit(at, 0.25 + 0.6 * luck, (0.3 + 0.6 * luck) * (1 - 0.7 * part))) },
  guitar: { room: 0.15, notes: [...strum(0, [0, 7, 12, 16, 19], 0.55), ...strum(0.875, [0, 7, 12, 16], 0.35), ...strum(1.3125, [19, 16, 12], 0.3), ...strum(1.75, [5, 12, 17, 21], 0.5), ...strum(2.625, [7, 14, 19, 23], 0.5), pluck(3.06, 19, 0.4)] },
  hood: { notes: [steady('hood', { through: [[420, 1.2], [1300, 1, 0.5]] }), steady('hood', { pitch: 147, through: [[440, 5]], volume: 0.3 })] },
  iron: { notes: [{ at: 0, lasts: 0.75, through: [[[2600, 5200, 4200], 1.1], [1500, 1, 0.3]], loud: [0, 1, 0.7, 0.3, 0] }, { at: 0.6, lasts: 0.6, through: [[[500, 900, 500], 1.5]], loud: [0, 0.7, 0.5, 0] }] },
  oven: { notes: [steady('oven', { pitch: 120, through: [[360, 3], [720, 4, 0.4]], flutter: [2, 0.2] }), steady('oven', { through: [[900, 0.9]], volume: 0.2 })] },
  paper: { notes: [...rustle(0, 0.25), { at: 0.22, lasts: 0.3, through: [[[1800, 4300], 1.2]], loud: [0, 1, 1, 0], flutter: [55, 0.7] }] },
  plateslide: slide(1150, 0.66, { at: 0.62, play: 'bell', pitch: 1750, lasts: 0.13, volume: 0.35 }),
  pour: { room: 0.06, notes: [{ at: 0, lasts: 1.38, through: [[[480, 640, 900, 1250, 1600], 7], [[2500, 2900, 3300], 1.5, 0.25]], loud: [0, 0.7, 0.9, 1, 0], flutter: [20, 0.35], volume: 0.5 }, ...scattered(20, 0.04, 1.3, (at, luck, part) => drop(at, 0.75 * part + 0.25 * luck, 0.34)), drop(1.4, 0.7, 0.5)] },
  radio: {
    room: 0.12,
    notes: [
      ...radioTune.flatMap(([at, steps]): Note[] => [pluck(at * beat, steps, 0.6, 1.3), { at: at * beat, play: 'flute', pitch: step(steps + 12), lasts: 0.8 * beat, volume: 0.13 }]),
      ...Array.from({ length: 32 }, (_, half) => tabla((half * beat) / 2, half % 8 === 0 || half % 8 === 5, half % 2 ? 0.16 : 0.32)),
      ...[0, 4, 8, 12].flatMap((at, bar) => strum(at * beat, [[0, 7], [-3, 4], [5, 12], [7, 14]][bar]!, 0.25)),
    ],
  },
  rinse: { notes: [{ at: 0, lasts: 1.25, through: [[[520, 900, 560, 860, 600], 4], [1900, 2, 0.3]], loud: [0, 1, 0.8, 1, 0], flutter: [15, 0.85] }, ...scattered(12, 0.05, 1.2, (at, luck) => drop(at, luck, 0.4)), { at: 1.3, lasts: 0.26, through: [[[1500, 700], 1.5]], loud: [0.4, 1, 0], volume: 0.7 }] },
  shower: { notes: [steady('shower', { through: [[1900, 0.9, 0.5], [4200, 0.9], [7000, 1, 0.6]], flutter: [23, 0.12], volume: 0.5 }), ...all('shower', 60, (at, luck) => drop(at, luck, 0.06 + 0.1 * luck))] },
  sink: running('sink', 620),
  sizzle: { notes: [steady('sizzle', { through: [[3600, 0.9, 0.7], [6400, 1]], flutter: [31, 0.3], volume: 0.4 }), ...all('sizzle', 120, (at, luck) => spit(at, luck, 0.2 + 0.7 * luck * luck))] },
  squeak: { notes: [0, 0.19, 0.42].map((at, index): Flow => ({ at, lasts: 0.15, pitch: [1500, 2300 - 150 * index, 1800], through: [[2300, 3], [4600, 4, 0.5]], loud: [0, 1, 0.7, 0], volume: 1 - 0.2 * index })) },
  steps: { notes: [0, 0.22, 0.44, 0.66].map((at, index) => footfall(at, index % 2 ? 420 : 350, 1 - 0.08 * index)) },
  switch: { notes: [{ at: 0, play: 'block', pitch: 1250, lasts: 0.05, volume: 1 }, { at: 0.045, play: 'block', pitch: 820, lasts: 0.07, volume: 0.6 }] },
  // Three turns of the drum: the clothes climb, fall and splash.
  washer: {
    notes: [
      steady('washer', { pitch: 74, air: 0.3, through: [[296, 3], [620, 2, 0.5]], flutter: [8, 0.2], volume: 0.5 }),
      ...[0, 1.37, 2.74].flatMap((at): (Flow | Note)[] => [{ at, lasts: 1.1, through: [[[350, 900, 500], 1.5], [2600, 1, 0.35]], loud: [0, 0.5, 1, 0.3, 0] }, footfall(at + 0.62, 260, 0.9), ...scattered(8, at + 0.6, at + 1.1, (time, luck) => drop(time, luck * 0.5, 0.3))]),
    ],
  },
  watercan: { notes: [steady('watercan', { through: [[2600, 1], [5200, 1, 0.8]], flutter: [19, 0.35], volume: 0.25 }), ...all('watercan', 70, (at, luck) => drop(at, 0.3 + 0.7 * luck, 0.14 + 0.2 * luck))] },
  woodslide: slide(430, 0.62, { at: 0.6, play: 'block', pitch: 260, lasts: 0.14, volume: 0.7 }),
  yuck: { notes: [{ at: 0, lasts: 0.38, pitch: [330, 290, 210], air: 0.2, loud: [0, 1, 0.8, 0], through: [[[520, 700, 480], 5], [[1500, 1150, 900], 5, 0.6], [2700, 4, 0.2]], flutter: [24, 0.5] }] },
  yum: { notes: [{ at: 0, lasts: 0.42, pitch: [300, 360, 330], air: 0.05, loud: [0, 1, 0.8, 0], through: [[280, 4], [[900, 1200], 6, 0.3], [2300, 5, 0.12]] }, { at: 0.42, lasts: 0.58, pitch: [330, 430, 380, 300], air: 0.05, loud: [0.3, 1, 0.7, 0], through: [[[300, 620, 300], 4], [[1000, 1250, 950], 6, 0.4], [2400, 5, 0.14]] }] },
};

/**
 * Joins each recipe to its length. `Object.keys` gives plain strings, and the cast holds because
 * `recipes` is typed by exactly these names.
 */
const sounds: PageSounds = Object.fromEntries(
  (Object.keys(recipes) as Clip[]).map((clip) => {
    // A new object, so `recipes` stays as written. The seconds are those of the clip without the
    // overlap; the tail of a steady flow lies beyond them.
    const recipe = { ...recipes[clip], seconds: clips[clip] };
    // Clips that play once stay plain recipes. Both forms may stand side by side, because
    // render.ts calls a function with its sample rate and hands anything else to `renderSound`.
    return [clip, flowing.has(clip) ? goingRound(recipe) : recipe];
  }),
);
/**
 * render.ts imports every module in this folder and reads its default export. The module's name
 * becomes the output folder and each key the name of an MP3, so renaming either moves the sound.
 */
export default sounds;
