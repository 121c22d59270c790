/** Someone who sits on the floor with crossed legs, drawn around the middle of the seat. */
import { line, oval } from '../../../src/pictures/shapes';
import { arm, head, torso, type Face } from '../people';
import { at, shadow } from '../shapes';

type Point = readonly [number, number];

interface Sitter {
  face: Face;
  cloth: string;
  /** The sleeves’ tone, a little deeper than the cloth. */
  sleeve: string;
  legs: readonly [string, string];
  /** Bend and hand of each arm: the one behind the body’s line first. */
  arms?: readonly [readonly [Point, Point], readonly [Point, Point]];
  /** Drawn over the chest: a dupatta, a pocket, a stripe. */
  chest?: string;
  /** Drawn over everything but the arms, such as a thing held in the hands. */
  held?: string;
}

export function sitter(x: number, floor: number, scale: number, { face, cloth, sleeve, legs, arms, chest = '', held = '' }: Sitter) {
  const { skin } = face;
  const body =
    shadow(0, 2, 150, 14) +
    torso(0, -200, 146, 170, cloth, skin) +
    chest +
    line('M-44 -62Q-132 -46 -96 -20Q-40 -2 30 -20', legs[0], 46) +
    line('M44 -62Q132 -48 98 -20Q40 0 -30 -18', legs[1], 46) +
    oval(-60, -12, 28, 16, skin) +
    oval(58, -10, 28, 16, skin) +
    head(0, -266, 1.34, face) +
    held +
    (arms ? arm([-58, -170], arms[0][0], arms[0][1], 36, sleeve, skin, 0.55) + arm([58, -170], arms[1][0], arms[1][1], 36, sleeve, skin, 0.55) : '');
  return at(x, floor, body, scale);
}
