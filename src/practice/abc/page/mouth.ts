import { smooth } from '../../../lib/easing';

/** How a mouth speaks: nine shapes, blended one into the next along a track as long as the words. */
const shapes = {
  /** Closed, and at rest. */
  m: [35, 0, 0, 0.25, 0],
  a: [52, 36, 0.15, 0.32, 0.48],
  e: [61, 17, 0.02, 0.45, 0.8],
  o: [30, 36, 0.93, 0.03, 0.15],
  u: [24, 22, 1, 0.04, 0.08],
  f: [44, 7, 0.05, 0.16, 1],
  t: [43, 12, 0.12, 0.17, 0.7],
  l: [46, 21, 0.24, 0.24, 0.6],
  s: [54, 8, 0.06, 0.19, 0.9],
} as const;

export type MouthShape = keyof typeof shapes;

export interface Mouth {
  width: number;
  opening: number;
  roundness: number;
  smile: number;
  /** How much of the teeth shows, from 0 to 1. */
  teeth: number;
}

const tidy = (value: number) => Math.round(value * 100) / 100;

/** “A for apple”, with the lips closed before, between and after. */
export const mouthTrack = (name: readonly MouthShape[], says: readonly MouthShape[]): MouthShape[] => ['m', ...name, 'm', 'f', 'o', 'l', 'm', ...says, 'm'];

/** The mouth at a share of its track; before, after and without one it rests. */
export function mouthAt(track: readonly MouthShape[], progress: number): Mouth {
  const speaking = track.length > 0 && progress >= 0 && progress < 1;
  const position = speaking ? progress * (track.length - 1) : 0;
  const from = shapes[speaking ? track[Math.floor(position)]! : 'm'];
  const to = shapes[speaking ? track[Math.min(track.length - 1, Math.floor(position) + 1)]! : 'm'];
  const share = smooth(position % 1);
  const [width, opening, roundness, smile, teeth] = from.map((value, index) => tidy(value + (to[index]! - value) * share));
  return { width: width!, opening: opening!, roundness: roundness!, smile: smile!, teeth: teeth! };
}

/** Where the mouth stands in the face. */
export const middle = 118;
const height = 159;

export const isOpen = ({ opening }: Mouth) => opening > 4;

/** The heights that the outline and the beak around it go by. */
export function lipsOf({ width, opening, roundness, smile }: Mouth) {
  const top = height - 8;
  return {
    left: middle - width / 2,
    right: middle + width / 2,
    top,
    bottom: top + Math.min(42, opening),
    corner: top + opening * (0.5 * roundness + (1 - roundness) * (0.26 - 0.15 * smile)),
    upper: top + 2 * Math.max(0, smile) * (1 - roundness),
  };
}

/** The outline of an open mouth, or the line between closed lips. */
export function mouthOutline(mouth: Mouth) {
  const { width, smile } = mouth;
  const { left, right, top, bottom, corner, upper } = lipsOf(mouth);
  const point = (x: number, y: number) => `${tidy(x)} ${tidy(y)}`;
  if (!isOpen(mouth)) return `M${point(left, height - 6 * smile)}Q${point(middle, height + 12 * smile)} ${point(right, height - 6 * smile)}`;
  const near = 0.22 * width;
  return (
    `M${point(left, corner)}C${point(left, top)} ${point(middle - near, upper)} ${point(middle, upper)}` +
    `C${point(middle + near, upper)} ${point(right, top)} ${point(right, corner)}` +
    `C${point(right, bottom)} ${point(middle + near, bottom)} ${point(middle, bottom)}` +
    `C${point(middle - near, bottom)} ${point(left, bottom)} ${point(left, corner)}Z`
  );
}
