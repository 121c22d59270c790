import type { Species } from '../../species';
import { BUILDS, coloursOf, isHeavy, isSlender, OWN_MEASURES, walksOnFour, type Colours, type Measures } from './builds';
import { createClay, type Clay, type Paint } from './clay';

/** What an animal does now, each from 0 to 1 unless said. */
export interface Pose {
  /** Seconds, for the tail that never quite rests. */
  time: number;
  /** Radians: 0 faces right, π left. */
  yaw: number;
  /** Radians of the gait. */
  phase: number;
  walk: number;
  rest: number;
  graze: number;
  call: number;
  carry: number;
  strike: number;
  breath: number;
  jaw: number;
  blink: boolean;
}

export const STILL: Pose = { time: 1, yaw: 0.18, phase: 0, walk: 0, rest: 0, graze: 0, call: 0, carry: 0, strike: 0, breath: 0, jaw: 0, blink: false };

export interface Sitter {
  spec: Pick<Species, 'index' | 'build'>;
  young?: boolean;
}

export interface Model extends Measures {
  index: number;
  build: Species['build'];
  young: boolean;
  heavy: boolean;
  onFour: boolean;
  slender: boolean;
  colours: Colours;
  clay: Clay;
  pose: Pose;
  bodyHeight: number;
  /** The line of the back at x: it tips with what the animal does. */
  line(x: number): number;
  skin: Paint;
  /** A leg that is turned to us: it catches the light down to the knee. */
  leg: Paint;
}

/** Young ones are mostly head. */
const childhood = { skull: 1.42, muzzle: 0.8, tail: 0.8, limb: 1.12 };

function measuresOf({ spec: { index, build }, young }: Sitter): Measures {
  const own = { ...BUILDS[build], ...OWN_MEASURES[index] };
  if (!young) return own;
  return {
    ...own,
    skull: own.skull * childhood.skull,
    muzzle: own.muzzle * childhood.muzzle,
    tail: own.tail * childhood.tail,
    limb: own.limb * childhood.limb,
  };
}

export function modelOf(surface: CanvasRenderingContext2D, sitter: Sitter, pose: Pose): Model {
  const { index, build } = sitter.spec;
  const measures = measuresOf(sitter);
  const heavy = isHeavy(build);
  const onFour = walksOnFour(build, index);
  const colours = coloursOf(index);
  const clay = createClay(surface, pose.yaw);
  const { walk, phase, breath, rest, strike, graze, call } = pose;
  const bodyHeight = measures.hip + 1.15 * walk * (Math.cos(2 * phase) - 1) + breath - rest * (heavy ? 11 : 17) - 3 * strike;
  const stoop = onFour && !heavy ? -0.16 : 0;
  const pitch = stoop + graze * (heavy ? -0.08 : -0.23) + 0.1 * call - 0.14 * strike;
  const line = (x: number) => bodyHeight + x * pitch;

  const skin = surface.createLinearGradient(0, clay.point([0, bodyHeight + measures.radius, 0]).y, 0, clay.point([0, bodyHeight - measures.radius, 0]).y);
  skin.addColorStop(0, colours.skin);
  skin.addColorStop(0.46, colours.skin);
  skin.addColorStop(0.84, colours.shade);
  skin.addColorStop(1, colours.shade);

  const leg = surface.createLinearGradient(0, clay.point([0, bodyHeight, 0]).y, 0, 0);
  leg.addColorStop(0.1, colours.skin);
  leg.addColorStop(1, colours.shade);

  // Named one by one: spreading them takes as long as the painting.
  const { hip, radius, span, width, tail, neckX, neckRise, skull, limb, muzzle } = measures;
  return { hip, radius, span, width, tail, neckX, neckRise, skull, limb, muzzle, index, build, young: !!sitter.young, heavy, onFour, slender: isSlender(build), colours, clay, pose, bodyHeight, line, skin, leg };
}
