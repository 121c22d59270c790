/*
 * Builds two tables of short sound recipes, looked up by name: one for things in and around a
 * house, one for toys and tools. Small helpers turn a length and a few pitches into a finished
 * clip, so related sounds differ in numbers alone. An entry is either such a clip as it stands, or
 * a longer one that takes the `notes` of a helper's clip and lays more sounds over them.
 * Everything is worked out once, while the module loads, so a helper has to stand above the table
 * that calls it; `wood` and `rolls` serve both tables.
 */
import type { Note } from '../../../src/lib/page/soundRecipe';
import { scattered } from '../gestures';
import { air, clip, grains, knock, leaves, ring, scrape, type Clips } from './families';

/**
 * The middle pitch overshoots the last by a fifth of its value, so the creak strains upwards
 * before it settles: `DoorCreak` gets 92, 177.6, 148. Loudness starts and ends at 0, which lets
 * other clips borrow this note without a hard edge.
 */
const creak = (seconds: number, from: number, to: number) =>
  clip(seconds, { at: 0, lasts: seconds, pitch: [from, to * 1.2, to], air: 0.15, through: [[[620, 980, 760], 5], [[1700, 2300, 1900], 4, 0.6]], flutter: [[19, 31, 14], 0.85], loud: [0, 0.8, 1, 0.7, 0] });

/**
 * `bright` moves the air and leaves the grains between 2600 and 6400. The number of grains follows
 * the length and is rounded to a whole one: 0.84 s gives 17, 0.46 s gives 9.
 */
const paper = (seconds: number, bright: number) => clip(seconds, air(0, seconds, [1900 * bright, 3300 * bright, 2300 * bright], 0.8, [0, 1, 0.5, 0.7, 0], [24, 0.6]), grains(0, seconds * 0.9, Math.round(20 * seconds), 2600, 6400, 0.5));
/**
 * All three pitches hang on `low`: the curtain's 900 rises to 1890 and falls back to 1170. The
 * loudness dips to 0.45 and returns to 0.8, which makes a second, weaker swell.
 */
const fabric = (seconds: number, low: number) => clip(seconds, air(0, seconds, [low, low * 2.1, low * 1.3], 1, [0, 1, 0.45, 0.8, 0.3, 0], [11, 0.55]));
/**
 * A short knock gives the hit, and a quieter marimba a little below it carries the rest of the
 * length. For `block`, that is a knock at 480 for 0.132 s and a marimba at 384 for 0.22 s.
 */
const wood = (seconds: number, pitch: number) => clip(seconds, knock(0, pitch, seconds * 0.6, 0.95), { at: 0, play: 'marimba', pitch: pitch * 0.8, lasts: seconds, volume: 0.4 });
/**
 * The eight grains stay eight at any length, unlike those of `paper`. They begin 0.02 s after the
 * drum, so the thud is heard before the debris.
 */
const landing = (seconds: number, pitch: number) => clip(seconds, { at: 0, play: 'drum', pitch, lasts: seconds * 0.8, volume: 0.9 }, grains(0.02, seconds * 0.7, 8, 1500, 4200, 0.4));
/**
 * The note names no pitch or instrument; its colour comes from the two bands in `through`. Both
 * follow `hertz`: 380 gives a band moving over 380, 475 and 342, and a fainter one fixed at 1140.
 */
const rolls = (seconds: number, hertz: number, often: number) => clip(seconds, { at: 0, lasts: seconds, through: [[[hertz, hertz * 1.25, hertz * 0.9], 3], [hertz * 3, 1.6, 0.35]], flutter: [often, 0.7], loud: [0, 1, 0.9, 0.6, 0] });
/**
 * The bands and the 30 grains are fixed, so a shorter stroke is also a denser one.
 */
const brush = (seconds: number, often: number) => clip(seconds, { at: 0, lasts: seconds, through: [[3300, 1], [5600, 1, 0.7]], flutter: [often, 0.95], loud: [0, 1, 0.9, 0.8, 0] }, grains(0, seconds * 0.95, 30, 2400, 5600, 0.35));

/** One round of an old clock: the tick, the lower tock and the case around them. */
const tick = (low: number): Note[] => [0, 1, 2, 3, 4, 5].flatMap((index): Note[] => [{ at: index * 0.52, play: 'block', pitch: index % 2 ? low : low * 1.22, lasts: 0.06, volume: 0.9 }, { at: index * 0.52, play: 'marimba', pitch: low * 0.5, lasts: 0.1, volume: 0.3 }]);

/**
 * Steps are semitones above 392, and twelve of them would double the pitch: step 9 gives 392 ×
 * 2^0.75, about 659. Notes start 0.22 s apart but last 0.5 s, so they ring into each other. The
 * first waits until 0.42 s, when the radio's opening noise, 0.5 s long, is almost over.
 */
const tune = [0, 4, 7, 9, 7, 4, 2, 4].map((steps, index): Note => ({ at: 0.42 + index * 0.22, play: 'santoor', pitch: 392 * 2 ** (steps / 12), lasts: 0.5, volume: 0.5 }));

/**
 * Where an entry takes `.notes` from a helper, the helper's own length is dropped and the outer
 * one counts: `canopy` is 0.8 s around a 0.7 s fabric, with a knock at 0.66 s. `fern-unfurl`
 * copies the creak's notes to set their volume to 0.2, which keeps the creak under the leaves. In
 * `field-boiler` one `luck` sets both pitch and volume, so higher bubbles are also louder: 0.5
 * gives 340 to 610 at volume 0.45.
 */
export const house: Clips = {
  DoorCreak: creak(1.35, 92, 148),
  amb_creak: creak(0.75, 70, 104),
  DoorClose: clip(0.46, knock(0, 120, 0.22, 1, 'drum'), knock(0.01, 420, 0.09), knock(0.13, 980, 0.04, 0.5)),
  'folio-wood': wood(0.17, 340),
  woodslide: clip(0.78, scrape(0, 0.72, 430, 0.9, 36), knock(0.7, 360, 0.07, 0.5)),
  curtain: fabric(0.92, 900),
  cloth: fabric(0.37, 1250),
  'flag-cloth': fabric(0.36, 1500),
  canopy: clip(0.8, fabric(0.7, 620).notes, knock(0.66, 520, 0.08, 0.6)),
  'kite-fabric': clip(0.82, air(0, 0.82, [900, 2200, 1300], 1, [0, 1, 0.6, 0.9, 0], [27, 0.85])),
  'umbrella-lock': clip(0.22, knock(0, 1150, 0.05), knock(0.07, 760, 0.07, 0.9)),
  switch: clip(0.15, knock(0, 1700, 0.03), knock(0.05, 1150, 0.05, 0.8)),
  hood: clip(3.1, { at: 0, lasts: 3.1, through: [[[180, 330, 350, 340, 190], 1.6], [[620, 1150, 1200, 640], 1.1, 0.5]], flutter: [[2, 9, 10, 9, 2], 0.55], loud: [0, 0.8, 1, 1, 0.7, 0] }),
  block: wood(0.22, 480),
  'wood-block': wood(0.24, 560),
  'wood-joint': wood(0.17, 700),
  'wood-joint2': wood(0.16, 820),
  'rock-wood': clip(0.57, creak(0.5, 58, 74).notes, knock(0.02, 190, 0.12, 0.8)),
  'field-wall-clock': clip(3.05, tick(760)),
  clocktick: clip(3.05, tick(920)),
  radio: clip(2.3, { at: 0, lasts: 0.5, through: [[[900, 2900, 1500], 3], [4200, 1, 0.5]], flutter: [43, 0.7], loud: [1, 0.6, 0.9, 0], volume: 0.6 }, tune),
  'needle-a': clip(0.07, ring(0, 2900, 0.06, 0.9)),
  'needle-b': clip(0.06, ring(0, 3400, 0.05, 0.9)),
  'folio-book': clip(0.6, paper(0.46, 0.8).notes, knock(0.42, 210, 0.1, 0.5, 'drum')),
  'folio-page': paper(0.84, 1),
  'paper-spin': clip(0.82, { at: 0, lasts: 0.82, through: [[2600, 1.4], [4800, 1, 0.6]], flutter: [[9, 26, 14], 0.95], loud: [0, 1, 0.9, 0.6, 0] }),
  'mail-flap': clip(0.25, knock(0, 760, 0.05, 0.6), knock(0.1, 540, 0.12, 0.9)),
  HandClap: clip(0.3, { at: 0, play: 'hands', pitch: 950, lasts: 0.14, volume: 1 }, { at: 0.004, play: 'hands', pitch: 1250, lasts: 0.1, volume: 0.5 }),
  rolling: rolls(0.5, 380, 17),
  rolling2: rolls(0.52, 430, 19),
  rovk_41: clip(0.41, scattered(9, 0, 0.38, (at, luck) => ({ at, play: 'block' as const, pitch: 900 + 700 * luck, lasts: 0.04, volume: 0.6 }))),
  'leaf-tip': leaves(0.5, 0.1),
  'leaf-edge': leaves(0.41, 0.3),
  'leaf-canopy': leaves(1.34, 0.9),
  'foliage-high': leaves(1.25, 0.65),
  'fern-unfurl': clip(0.85, leaves(0.84, 0.25).notes, creak(0.7, 160, 240).notes.map((note) => ({ ...note, volume: 0.2 }))),
  lid: clip(0.28, ring(0, 940, 0.26, 0.9), knock(0, 620, 0.05)),
  dishes: clip(0.54, ring(0, 1250, 0.4, 0.8), ring(0.12, 1560, 0.3, 0.5), ring(0.27, 1180, 0.25, 0.6)),
  plateslide: clip(0.41, scrape(0, 0.36, 1350, 0.6, 47), ring(0.3, 1500, 0.1, 0.4)),
  metalhit: clip(0.18, ring(0, 1050, 0.17, 0.9), knock(0, 500, 0.05)),
  'field-boiler': clip(2.15, { at: 0, lasts: 2.15, through: [[220, 2], [700, 1.4, 0.5]], flutter: [7, 0.45], loud: [0, 0.8, 1, 0.9, 0], volume: 0.6 }, scattered(40, 0, 2.1, (at, luck): Note => ({ at, play: 'bubble', pitch: [220 + 240 * luck, 360 + 500 * luck], lasts: 0.07, volume: 0.3 + 0.3 * luck }))),
  'steam-jet': clip(0.92, { at: 0, lasts: 0.92, through: [[[4200, 5200, 4600], 1.1], [[2300, 2900, 2500], 5, 0.7]], loud: [0, 1, 0.9, 0.6, 0] }),
  blow: clip(0.8, air(0, 0.78, [620, 1250, 800], 0.9, [0, 1, 0.8, 0.3, 0])),
  amb_wind: { ...clip(1.4, { at: 0, lasts: 1.4, through: [[[360, 720, 430, 620], 3.4], [[900, 1500, 1100], 1.4, 0.4]], loud: [0, 0.7, 1, 0.6, 0], flutter: [2, 0.3] }), room: 0.1 },
  'fruit-land': landing(0.3, 150),
  'coconut-land': clip(0.34, landing(0.33, 120).notes, knock(0, 390, 0.08, 0.6)),
  'log-bump': clip(0.42, knock(0, 170, 0.2, 1, 'marimba'), landing(0.3, 96).notes),
  'stone-fall': clip(0.38, knock(0, 360, 0.06), knock(0.12, 430, 0.05, 0.7), knock(0.22, 390, 0.05, 0.5), grains(0.02, 0.36, 14, 900, 2600, 0.5)),
  'fruit-roll': rolls(0.66, 300, 11),
  'egg-crack': clip(0.15, grains(0, 0.14, 12, 1700, 4600, 1.1, 0.012), knock(0, 1350, 0.03, 0.7)),
  'brush-dry': brush(0.8, 5),
  'brush-dry2': brush(0.67, 6),
};

/**
 * `volume` reaches the drum but not the click at the edge, which stays at 0.4. A softer skin
 * therefore sounds sharper: `ballbounce` has 0.8 against 0.4, `drum` 1 against 0.4.
 */
const skin = (seconds: number, pitch: number, edge: number, volume = 1) => clip(seconds, { at: 0, play: 'drum', pitch, lasts: seconds, volume }, { at: 0, play: 'block', pitch: edge, lasts: 0.03, volume: 0.4 });
const marble = (pitch: number) => clip(0.12, ring(0, pitch, 0.1, 0.8, 'glass'), knock(0, pitch * 0.5, 0.03, 0.6));
/**
 * `teeth` is used twice, as the number of clicks and, divided by the length, as the last figure of
 * the scrape, so both change together: 13 teeth in 0.67 s give about 19.4. `seconds` must not be
 * 0.
 */
const cogs = (seconds: number, teeth: number) => clip(seconds, scattered(teeth, 0, seconds * 0.95, (at, luck) => ({ at, play: 'block' as const, pitch: 1250 + 260 * luck, lasts: 0.03, volume: 0.6 + 0.2 * luck })), scrape(0, seconds * 0.95, 900, 0.18, teeth / seconds));

/** Toys and tools of the toy room, the yard and the beach. */
export const playthings: Clips = {
  'tabla-bass': clip(0.53, { at: 0, play: 'drum', pitch: [92, 118], lasts: 0.5, volume: 1 }),
  'tabla-na': clip(0.6, { at: 0, play: 'bell', pitch: 415, lasts: 0.45, volume: 0.35 }, { at: 0, play: 'drum', pitch: 415, lasts: 0.22, volume: 0.9 }),
  drum: skin(0.46, 98, 520),
  'drum-edge': skin(0.33, 230, 900, 0.9),
  ballbounce: skin(0.19, 210, 700, 0.8),
  'field-ball-bounce-1': skin(0.31, 150, 620),
  'field-ball-bounce-2': skin(0.23, 178, 660, 0.9),
  'marble-roll': rolls(0.3, 1300, 33),
  'marble-hit': marble(2100),
  'marble-hit2': marble(2500),
  'marble-end': marble(1750),
  'ring-drop': wood(0.27, 430),
  'ring-drop2': wood(0.27, 510),
  ratchet: cogs(0.67, 13),
  'toy-wheels': clip(1.55, rolls(1.54, 620, 12).notes, scattered(12, 0, 1.5, (at, luck) => ({ at, play: 'block' as const, pitch: 800 + 200 * luck, lasts: 0.03, volume: 0.4 }))),
  'top-scrape': clip(0.55, scrape(0, 0.54, 700, 1, 24)),
  'top-roll': clip(1.52, { at: 0, lasts: 1.52, pitch: [210, 262, 240, 180], air: 0.3, through: [[[620, 900, 700], 4], [2100, 2, 0.4]], flutter: [[18, 24, 9], 0.5], loud: [0, 1, 0.9, 0.6, 0] }),
  'field-squeak-toy-1': clip(0.55, { at: 0, lasts: 0.2, pitch: [900, 1500, 1250], air: 0.1, through: [[[1500, 2600, 2000], 5]], loud: [0, 1, 0.7, 0] }, { at: 0.28, lasts: 0.24, pitch: [1300, 820], air: 0.2, through: [[[2200, 1400], 5]], loud: [0, 0.8, 0.4, 0] }),
  'string-draw': clip(0.34, scrape(0, 0.32, 1700, 0.8, 58)),
  'bucket-grip': clip(0.28, ring(0, 1300, 0.16, 0.6), ring(0.1, 1550, 0.14, 0.4)),
  'bucket-tap': clip(0.26, knock(0, 330, 0.12, 0.9), { at: 0, play: 'drum', pitch: 210, lasts: 0.2, volume: 0.5 }),
  'sand-pour': clip(0.98, { at: 0, lasts: 0.98, through: [[[4600, 3600, 3000], 1], [2100, 1, 0.4]], loud: [0, 0.8, 1, 0.6, 0], volume: 0.6 }, grains(0, 0.9, 60, 2600, 5600, 0.4)),
  'sand-slide': clip(0.78, { at: 0, lasts: 0.78, through: [[[3000, 2100, 1500], 1]], loud: [0, 1, 0.7, 0.3, 0], volume: 0.6 }, grains(0, 0.7, 46, 1500, 4200, 0.5)),
};
