/*
 * Holds the sound recipes of vehicles, their parts and a few other large things, looked up by
 * name. Engines go through `motor` with a length, a list of pitches and a loudness curve; the
 * other entries layer knocks, rings, air and grains, often by mapping a list of start times to
 * notes. The table is built once, when the module loads.
 */
import { scattered } from '../gestures';
import { air, clip, grains, knock, motor, ring, scrape, type Clips } from './families';

/**
 * Loudness of something that comes by: faint at first, loudest at the third of six points, then
 * fading. Several entries share this array and `drives`, so neither may be changed in place.
 */
const passes = [0, 0.35, 1, 0.7, 0.3, 0];
/**
 * Almost full at the second point already, for an engine that sets off close by instead of
 * approaching.
 */
const drives = [0, 0.9, 1, 0.8, 0.4, 0];

/**
 * The `-start` curves end at 0.7 or 0.8, not at 0, because the engine is still running then;
 * `tractor-start` ends on pitch 36, where `tractor-engine` begins. In `rovk_10` the gaps shrink
 * from 0.4 to 0.25 s while each puff starts higher and weaker: the fifth at 1140 with 0.76. `rail`
 * strikes in pairs 0.11 s apart, 350 then 300. `room` is added around `clip`, on the finished
 * recipe.
 */
export const machines: Clips = {
  CarPassing: motor(2.2, [96, 118, 108, 84], 230, passes),
  'field-car-pass-2': motor(2.2, [84, 104, 112, 78], 200, passes),
  MotorcyclePassing: motor(2.3, [62, 88, 96, 90, 66], 290, drives, 0.25),
  'auto-rattle': clip(0.66, scattered(15, 0, 0.62, (at, luck) => ({ at, play: 'block' as const, pitch: 620 + 380 * luck, lasts: 0.04, volume: 0.5 + 0.3 * luck })), grains(0, 0.62, 16, 1500, 3400, 0.5)),
  'scooter-start': motor(0.66, [44, 62, 96], 300, [0, 1, 0.6, 1, 0.7], 0.4),
  'scooter-roll': motor(1.8, [92, 124, 132, 104], 330, drives, 0.25),
  'tractor-start': motor(0.52, [18, 24, 36], 170, [0, 1, 0.7, 1, 0.8], 0.5),
  'tractor-engine': motor(2.7, [36, 42, 42, 40, 34], 160, [0.7, 1, 1, 0.9, 0], 0.45),
  rovk_27: motor(2.1, [46, 66, 88, 72, 96], 180, [0, 0.9, 1, 0.8, 0.6, 0], 0.4),
  /** Two notes of a friendly horn. */
  rovk_35: clip(0.34, { at: 0, lasts: 0.14, pitch: 392, through: [[900, 2], [2100, 2, 0.5]], loud: [0, 1, 1, 0] }, { at: 0.18, lasts: 0.15, pitch: 392, through: [[900, 2], [2100, 2, 0.5]], loud: [0, 1, 1, 0] }),
  rovk_06: { ...clip(1.7, { at: 0, lasts: 1.65, pitch: [104, 110, 110, 106], air: 0.15, through: [[220, 3], [560, 2.4, 0.7], [1250, 2, 0.25]], loud: [0, 1, 1, 0.9, 0] }), room: 0.25 },
  rovk_10: clip(1.5, [0, 0.4, 0.74, 1.03, 1.28].map((at, index) => air(at, 0.24, [900 + 60 * index, 520], 1 - index * 0.06, [0, 1, 0.4, 0]))),
  rail: clip(2.05, [0, 0.11, 0.56, 0.67, 1.08, 1.19, 1.58, 1.69].flatMap((at, index) => [...knock(at, index % 2 ? 300 : 350, 0.07, 0.8), ...ring(at, 900, 0.12, 0.14)]), { at: 0, lasts: 2, through: [[260, 1.6], [900, 1, 0.3]], flutter: [9, 0.3], loud: [0, 1, 1, 0.7, 0], volume: 0.4 }),
  rovk_11: clip(0.92, { at: 0, lasts: 0.92, pitch: [32, 38, 34], air: 0.5, through: [[320, 2], [980, 1.6, 0.6]], flutter: [7, 0.6], loud: [0, 1, 0.9, 0.8, 0] }, grains(0, 0.88, 26, 900, 2900, 0.5)),
  'bus-door': clip(0.49, air(0, 0.36, [2600, 1700, 900], 0.9, [1, 0.8, 0.4, 0]), knock(0.36, 240, 0.1, 0.8)),
  'van-slide': clip(0.7, { at: 0, lasts: 0.66, through: [[[300, 460, 520], 2.4], [1500, 1.2, 0.4]], flutter: [27, 0.45], loud: [0, 0.9, 1, 0.8, 0] }),
  'van-latch': clip(0.32, knock(0, 130, 0.2, 1, 'drum'), knock(0.01, 560, 0.07), ring(0.02, 900, 0.12, 0.2)),
  bell: clip(1, [0, 0.09, 0.18, 0.42, 0.51, 0.6].flatMap((at) => ring(at, 2093, 0.42, 0.5))),
  'bike-chain': clip(0.7, scattered(20, 0, 0.67, (at, luck) => ({ at, play: 'block' as const, pitch: 2300 + 600 * luck, lasts: 0.014, volume: 0.6 })), scrape(0, 0.68, 1500, 0.14, 29)),
  'ladder-slide': clip(0.67, scattered(9, 0, 0.62, (at, luck) => ({ at, play: 'bell' as const, pitch: 760 + 240 * luck, lasts: 0.1, volume: 0.35 })), scrape(0, 0.66, 980, 0.7, 41)),
  'lamp-drive': clip(1.15, { at: 0, lasts: 1.15, pitch: [118, 132, 128], air: 0.15, through: [[420, 3], [1250, 2, 0.3]], flutter: [6, 0.4], loud: [0, 1, 1, 0.8, 0] }),
  'net-haul': clip(1.15, [0, 0.36, 0.74].map((at) => scrape(at, 0.34, 640, 0.8, 28)), grains(0.1, 1.1, 22, 1500, 4200, 0.35)),
  thunder_2: { ...clip(2.5, { at: 0, lasts: 2.5, through: [[[62, 92, 70, 54], 1.4], [[240, 420, 260], 1, 0.45]], loud: [0, 1, 0.6, 0.85, 0.4, 0], flutter: [5, 0.5] }, grains(0.2, 2, 30, 300, 1250, 0.5, 0.05)), room: 0.2 },
};
