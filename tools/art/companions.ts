/*
 * Builds the list of companion pictures: single portraits, each in its own frame, and one wide
 * welcome picture with three figures side by side. Both kinds pass a rig and a partial pose to the
 * rig's drawing functions and end as the same kind of record, with file, size and svg. Nothing is
 * written to disk here.
 */
import { pelu } from '../../src/companion/rigs/pelu';
import type { Pose } from '../../src/companion/rigs/pose';
import { drawFigure, drawPortrait, type Rig } from '../../src/companion/rigs/rig';
import { rupo } from '../../src/companion/rigs/rupo';
import { spaceFox } from '../../src/companion/rigs/spaceFox';
import { tavro } from '../../src/companion/rigs/tavro';
import { uvi } from '../../src/companion/rigs/uvi';
import type { Drawing } from './drawing';
import { at, picture } from './shapes';

/** The frame keeps the face in the middle of the upper half: small stages show only that part of a poster. */
function poster(name: string, width: number, height: number, rig: Rig, frame: string, pose: Partial<Pose>): Drawing {
  // The name carries its own ending, as both webp and png occur.
  return { file: `content/companions/${name}`, width, height, svg: drawPortrait(rig, pose, frame) };
}

/**
 * The pose is spread after mouthOpen, so a pose may replace the 0.4; rupo's empty one keeps it.
 */
const greeting = (rig: Rig, x: number, pose: Partial<Pose>) => at(x + 20, 22, drawFigure(rig, { mouthOpen: 0.4, ...pose }), 0.86);

/**
 * In each frame the last two numbers must have the ratio of width to height: 376 to 451.2 is 600
 * to 720.
 */
export const drawings: Drawing[] = [
  poster('tavro-home-poster.webp', 600, 600, tavro, '-14 4 428 428', { leftOut: 118, leftHigh: 226, leftOpen: 1, mouthOpen: 0.3 }),
  poster('pelu-home-poster.webp', 600, 720, pelu, '12 -16 376 451.2', { rightOut: 112, rightHigh: 196, mouthOpen: 0.35, rightOpen: 1, ears: 0.4 }),
  poster('rupo-poster.png', 540, 600, rupo, '2 -4 396 440', { mouthOpen: 0.25 }),
  poster('uvi-poster.png', 540, 600, uvi, '-8 -30 416 462.2', { tail: 1, ears: 0.6, leftOut: 104, leftHigh: 232, rightOut: 104, rightHigh: 232, mouthOpen: 0.5 }),
  poster('space-fox.png', 192, 208, spaceFox, '2 -4 404 437.7', { rightOut: 128, rightHigh: 192, rightOpen: 1, mouthOpen: 0.3 }),
  {
    file: 'content/companions/companion-welcome.png',
    width: 2172,
    height: 724,
    svg: picture(1200, 400, greeting(tavro, 0, { leftOut: 118, leftHigh: 226, leftOpen: 1 }) + greeting(rupo, 400, {}) + greeting(uvi, 800, { tail: 1, leftOut: 104, leftHigh: 232 })),
  },
];
