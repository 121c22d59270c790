/*
 * Describes the voices, wings and footsteps of the creatures as plain recipes, keyed by the name
 * of their clip; nothing is rendered here. Small makers turn a pitch, and sometimes a length, into
 * one kind of cry, so that large and small kin share a shape: they hand contours to `call`, and
 * `clip` binds the parts to a length. For the feet, a struck or pressed sound comes first and
 * grains for the loose ground are laid over it. `step` and `leaves` already return whole recipes,
 * so their `notes` are taken out before they go into another clip.
 */
import type { Flow } from '../../../src/lib/page/flowingSound';
import { bite, peep, scattered } from '../gestures';
import { air, bubbles, call, clip, grains, knock, leaves, scrape, step, type Clips } from './families';

/**
 * Gives a flow and not a clip, so that barks can be strung together: Dog1 sets two, at 0 and 0.27.
 * The pitch leaps and falls back, 310 going 248, 465, 310.
 */
const bark = (at: number, pitch: number, lasts: number): Flow => call(at, lasts, { pitch: [pitch * 0.8, pitch * 1.5, pitch], mouth: [[480, 950, 620], [1200, 1750, 1300], [2900, 2900]], air: 0.4, loud: [0.3, 1, 0.8, 0], growl: [58, 0.3] });

/**
 * The voice fills the clip and closes at loudness 0. A pitch of 480 goes 480, 648, 600, 408. The
 * mouth stays the same for cat and kitten; only pitch and length set them apart.
 */
const meow = (seconds: number, pitch: number) =>
  clip(seconds, call(0, seconds, { pitch: [pitch, pitch * 1.35, pitch * 1.25, pitch * 0.85], mouth: [[420, 900, 1050, 600], [1700, 2300, 1800, 1200], [3200, 3600, 3200]], air: 0.08, loud: [0, 0.7, 1, 0.8, 0] }));

/**
 * `bend` is the height of the third point, as a share of the pitch. Above 1.08 the call keeps
 * climbing before it drops: 128 with 1.2 goes 128, 138, 154, 115.
 */
const moo = (pitch: number, bend: number) =>
  clip(1.6, call(0, 1.6, { pitch: [pitch, pitch * 1.08, pitch * bend, pitch * 0.9], mouth: [[260, 420, 560, 380], [780, 900, 1050, 800], [2300, 2300]], air: 0.12, loud: [0, 0.7, 1, 0.9, 0], growl: [22, 0.15] }));

/**
 * Voice first, then a snort without pitch. Both are shares of the length, so they keep their
 * places when it changes: in 1.75 seconds the voice ends at 1.26 and the snort runs from 1.295 to
 * the very end.
 */
const neigh = (seconds: number, pitch: number) =>
  clip(
    seconds,
    call(0, seconds * 0.72, { pitch: [pitch, pitch * 1.7, pitch * 1.35, pitch], mouth: [[700, 1250, 1050, 760], [1900, 2600, 2100]], air: 0.22, growl: [13, 0.75], loud: [0, 1, 0.9, 0.5, 0] }),
    { at: seconds * 0.74, lasts: seconds * 0.26, through: [[420, 2], [1500, 1.2, 0.6]], flutter: [26, 0.9], loud: [0, 1, 0.6, 0], volume: 0.7 },
  );

/**
 * Three strides of three hooves, 0.48 seconds apart. The remainder by 3 gives each hoof in a
 * stride its own pitch and volume: 250 at 0.75, 296 at 0.63, 342 at 0.51. Add or remove whole
 * strides only, or the hooves change places.
 */
const gallop = [0, 0.13, 0.24, 0.48, 0.61, 0.72, 0.96, 1.09, 1.2].flatMap((at, index) => knock(at, 250 + (index % 3) * 46, 0.09, 0.75 - (index % 3) * 0.12));

/**
 * Shares the clip equally among the beats and lets each sound for nine tenths of its share, so
 * that they stay apart: four in 0.42 seconds start every 0.105 and last 0.0945.
 */
const wings = (seconds: number, beats: number, hertz: number, volume: number) =>
  clip(seconds, Array.from({ length: beats }, (_, index) => air((index * seconds) / beats, (seconds / beats) * 0.9, [hertz * 0.7, hertz, hertz * 0.6], volume, [0, 1, 0.4, 0])));

/**
 * The offset is added in hertz, not multiplied, so a higher gull also leaps by a smaller interval:
 * 780 to 1250 becomes 970 to 1440 with 190.
 */
const gull = (offset: number) =>
  clip(1.85, [0, 0.42, 0.78, 1.12].map((at, index) => call(at, 0.36, { pitch: [780 + offset, 1250 + offset, 980 + offset, 720 + offset], mouth: [[1300, 2100, 1500], [3300, 3600]], air: 0.12, volume: 1 - index * 0.15 })));

/**
 * Any string is accepted as a key, so a misspelt name compiles. The page's table of softer sounds
 * looks clips up by these same names; a renamed one falls back to full loudness there. Owl and
 * peacock are spread into a new object because `clip` has no way to pass `room`.
 */
export const voices: Clips = {
  Cat: meow(1.1, 480),
  Kitten: meow(0.9, 720),
  Dog1: clip(0.5, bark(0, 310, 0.2), bark(0.27, 290, 0.2)),
  'zelt-dog': clip(0.42, bark(0, 370, 0.24)),
  Horse: neigh(1.75, 560),
  rovk_38: neigh(1.5, 470),
  HorseGallop: clip(1.35, gallop),
  cattle_01: moo(128, 1.2),
  cattle_03: moo(108, 1.32),
  'zelt-goat': clip(1.2, call(0, 1.15, { pitch: [330, 390, 350, 300], mouth: [[650, 900, 800], [1650, 1900, 1700], [2900, 2900]], growl: [9.5, 0.8], loud: [0, 1, 0.9, 0.6, 0] })),
  amb_chickens: clip(1.6, [0, 0.24, 0.44, 0.72, 1.02, 1.28].map((at, index) => call(at, index === 4 ? 0.42 : 0.13, { pitch: index === 4 ? [380, 620, 420] : [430, 520, 380], mouth: [[900, 1300, 950], [2300, 2600]], air: 0.14 }))),
  'zelt-duck': clip(1.4, [0, 0.32, 0.62, 0.92].map((at, index) => call(at, 0.21, { pitch: [310, 270, 230], mouth: [[1050, 1250, 900], [2300, 2000]], air: 0.25, growl: [70, 0.5], volume: 1 - index * 0.14 }))),
  Owl: { ...clip(2, [[0, 0.34], [0.58, 0.2], [0.84, 0.2], [1.16, 0.72]].flatMap(([at, lasts]) => [call(at!, lasts!, { pitch: [340, 372, 352], mouth: [[360, 380], [720, 760]], air: 0.05, loud: [0, 1, 0.9, 0] })])), room: 0.25 },
  monkey: clip(1.6, [0, 0.26, 0.5, 0.72, 0.92, 1.12].map((at, index) => call(at, 0.24, { pitch: [260 + index * 28, 430 + index * 44, 300], mouth: [[480, 900, 520], [1200, 1700, 1200]], air: 0.3, growl: [34, 0.35] }))),
  peacock_call_01: { ...clip(2.05, call(0, 0.8, { pitch: [620, 1120, 1060, 700], mouth: [[900, 1700, 1300], [2700, 3100]], air: 0.1 }), call(1, 0.95, { pitch: [640, 1180, 1090, 640], mouth: [[900, 1750, 1200], [2700, 3100]], air: 0.1 })), room: 0.18 },
  elephant: clip(2.1, call(0, 1.9, { pitch: [290, 520, 610, 480, 330], mouth: [[700, 1500, 1700, 1100], [1900, 2900, 2600], [4200, 4600]], air: 0.3, growl: [31, 0.45], loud: [0, 0.8, 1, 0.9, 0.3, 0] })),
  lion: clip(2.2, call(0, 2.1, { pitch: [74, 128, 116, 84], mouth: [[260, 620, 520, 280], [820, 1250, 1000], [2300, 2500]], air: 0.7, growl: [27, 0.6], loud: [0, 0.7, 1, 0.7, 0.3, 0] })),
  'zelt-tiger': clip(1.25, call(0, 1.2, { pitch: [112, 178, 140, 98], mouth: [[360, 820, 540], [1150, 1700, 1200], [2900, 3100]], air: 0.6, growl: [33, 0.65], loud: [0, 1, 0.8, 0.4, 0] })),
  birds: clip(1.2, [0, 0.16, 0.34, 0.6, 0.8, 0.95].map((at, index) => peep(at, 1900 + (index % 3) * 420, 2700 - (index % 2) * 500, 0.12, 0.7))),
  'field-pigeon': clip(1.4, [[0, 0.2], [0.3, 0.5], [0.92, 0.42]].map(([at, lasts]) => call(at!, lasts!, { pitch: [228, 262, 224], mouth: [[420, 470], [860, 900]], air: 0.06, growl: [17, 0.5] }))),
  'zelt-bee': clip(1.7, { at: 0, lasts: 1.7, pitch: [196, 250, 212, 238, 190], air: 0.08, through: [[[780, 1250, 860], 2.6], [2300, 3, 0.5]], flutter: [13, 0.35], loud: [0, 0.7, 1, 0.7, 0.9, 0] }, { at: 0.2, lasts: 1.3, pitch: [262, 232, 270], through: [[1100, 3]], volume: 0.5 }),
  'zelt-seagull': gull(0),
  amb_gulls: gull(190),
  eat: clip(0.54, bite(0, 0.16, 0.7), bite(0.24, 0.14, 0.5), bite(0.42, 0.1, 0.35)),
  'leaf-pluck': clip(0.28, scrape(0, 0.1, 1500, 0.5, 60), { at: 0.1, lasts: 0.03, through: [[2600, 2]], loud: [1, 0.3, 0], volume: 1 }, grains(0.11, 0.26, 9, 2400, 5600)),
  'dino-breath': clip(0.64, air(0, 0.64, [240, 420, 210], 1, [0, 1, 0.7, 0.3, 0], [18, 0.3])),
  'crest-breath': clip(0.64, call(0, 0.62, { pitch: [148, 176, 150], mouth: [[300, 380, 300], [640, 700]], air: 0.5, loud: [0, 1, 0.8, 0] })),
  'snake-air': clip(0.45, { at: 0, lasts: 0.45, through: [[[5200, 6400, 5600], 1.4], [3300, 1, 0.4]], loud: [0, 1, 0.8, 0] }),
  'wing-up': wings(0.2, 1, 1500, 1),
  'pigeon-wings': wings(0.42, 4, 1250, 1),
  'wing-deep': wings(0.46, 1, 420, 1),
  feathers: clip(1.05, leaves(1, 0.35).notes, air(0, 1, [1800, 2600, 2100], 0.5, [0, 1, 0.6, 0.3, 0], [29, 0.8])),
};

/**
 * Mind the order: the count comes last here but third in `grains`. Grains start within the first
 * nine tenths of the given time. The volume that `step` takes applies to the foot alone, so a
 * softer foot leaves these as loud as before.
 */
const crumbs = (seconds: number, low: number, high: number, count: number) => grains(0, seconds * 0.9, count, low, high, 0.7);

/** Steps, hooves and paws, and what they do to the ground. */
export const feet: Clips = {
  step_grass_1: step(240, 0.2, crumbs(0.2, 1900, 4600, 9), 0.7),
  step_leaves_1: step(200, 0.28, crumbs(0.28, 2300, 6200, 16), 0.6),
  step_sand_1: step(180, 0.27, crumbs(0.27, 2800, 5200, 22), 0.6),
  step_sand_2: step(230, 0.17, crumbs(0.17, 3000, 5600, 14), 0.5),
  step_stone_1: clip(0.28, knock(0, 320, 0.08), step(260, 0.22).notes),
  step_metal_1: clip(0.24, knock(0, 640, 0.1), { at: 0, play: 'bell', pitch: 880, lasts: 0.2, volume: 0.3 }),
  'hoof-earth': step(150, 0.34, crumbs(0.3, 900, 2600, 10)),
  'hoof-stone': clip(0.32, knock(0, 520, 0.07, 0.9), knock(0.1, 470, 0.06, 0.5), grains(0.05, 0.3, 5, 1500, 3600, 0.4)),
  'paw-land': step(170, 0.23, crumbs(0.2, 1500, 3600, 7)),
  'rabbit-land': step(290, 0.17, crumbs(0.16, 2000, 4600, 7), 0.8),
  'elephant-weight': step(70, 0.27),
  'rhino-land': step(62, 0.44, crumbs(0.4, 500, 1900, 16)),
  'dino-heel': step(52, 0.38, crumbs(0.36, 500, 1700, 14)),
  'dino-heel2': step(46, 0.38, crumbs(0.36, 420, 1500, 12)),
  'club-land': clip(0.46, knock(0, 110, 0.3, 1, 'drum'), step(58, 0.45, crumbs(0.42, 700, 2400, 18)).notes),
  'river-step': clip(0.48, step(130, 0.3, [], 0.7).notes, air(0.04, 0.4, [700, 1300, 800], 0.7), bubbles(0.12, 0.42, 5, 500, 1100, 0.4)),
  'sand-tap': step(620, 0.12, crumbs(0.12, 3200, 5600, 5), 0.8),
  'sand-tap2': step(700, 0.12, crumbs(0.12, 3400, 6000, 5), 0.8),
  grain: clip(0.11, knock(0, 1500, 0.03, 0.9), grains(0.02, 0.1, 4, 2600, 5200, 0.5)),
  dig: clip(0.42, scrape(0, 0.3, 420, 1, 46), grains(0.08, 0.4, 26, 900, 3200, 0.7)),
  dig2: clip(0.38, scrape(0, 0.26, 360, 1, 52), grains(0.06, 0.36, 22, 800, 2900, 0.7)),
  claw: clip(0.1, knock(0, 1250, 0.04), knock(0.05, 1500, 0.03, 0.6)),
  'jaw-snap': clip(0.15, knock(0, 300, 0.09, 1), { at: 0, lasts: 0.05, through: [[1700, 1.5]], loud: [1, 0.2, 0], volume: 0.8 }),
  'tail-brush': clip(0.76, leaves(0.76, 0.5).notes, scrape(0, 0.7, 560, 0.5, 22)),
  'horn-scrape': clip(0.72, scrape(0, 0.7, 760, 1, 31), grains(0.1, 0.7, 14, 1400, 3600, 0.4)),
  'sand-scale': clip(0.52, { at: 0, lasts: 0.52, through: [[[3600, 4800, 4100], 1.5]], loud: [0, 0.9, 1, 0.5, 0], flutter: [21, 0.6] }, crumbs(0.5, 3000, 6000, 24)),
  'shell-slide': clip(0.3, scrape(0, 0.28, 900, 0.9, 27)),
  'shell-scrape': clip(0.31, scrape(0, 0.3, 1250, 0.9, 44)),
  'whip-air': clip(0.56, air(0, 0.44, [420, 2600, 1500], 1, [0, 0.4, 1, 0.2, 0]), { at: 0.4, lasts: 0.04, through: [[3200, 1]], loud: [1, 0.3, 0], volume: 0.9 }),
  Rattle: clip(0.58, scattered(14, 0, 0.54, (at, luck) => ({ at, play: 'kalimba' as const, pitch: 1500 + 900 * luck, lasts: 0.05, volume: 0.3 + 0.4 * luck })), grains(0, 0.55, 30, 2600, 5200, 0.6)),
};
