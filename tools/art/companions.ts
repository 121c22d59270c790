import { pelu } from '../../src/companion/rigs/pelu';
import type { Pose } from '../../src/companion/rigs/pose';
import { drawPortrait, type Rig } from '../../src/companion/rigs/rig';
import { rupo } from '../../src/companion/rigs/rupo';
import { spaceFox } from '../../src/companion/rigs/spaceFox';
import { tavro } from '../../src/companion/rigs/tavro';
import { uvi } from '../../src/companion/rigs/uvi';
import type { Drawing } from './drawing';

/** The frame keeps the face in the middle of the upper half: small stages show only that part of a poster. */
function poster(name: string, width: number, height: number, rig: Rig, frame: string, pose: Partial<Pose>): Drawing {
  return { file: `content/companions/${name}`, width, height, svg: drawPortrait(rig, pose, frame) };
}

export const drawings: Drawing[] = [
  poster('tavro-home-poster.webp', 600, 600, tavro, '-14 4 428 428', { leftOut: 118, leftHigh: 226, leftOpen: 1, mouthOpen: 0.3 }),
  poster('pelu-home-poster.webp', 600, 720, pelu, '12 -16 376 451.2', { rightOut: 112, rightHigh: 196, mouthOpen: 0.35, rightOpen: 1, ears: 0.4 }),
  poster('rupo-poster.png', 540, 600, rupo, '2 -4 396 440', { mouthOpen: 0.25 }),
  poster('uvi-poster.png', 540, 600, uvi, '-8 -30 416 462.2', { tail: 1, ears: 0.6, leftOut: 104, leftHigh: 232, rightOut: 104, rightHigh: 232, mouthOpen: 0.5 }),
  poster('space-fox.png', 192, 208, spaceFox, '2 -4 404 437.7', { rightOut: 128, rightHigh: 192, rightOpen: 1, mouthOpen: 0.3 }),
];
