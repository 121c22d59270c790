/** Everybody who walks on four legs: one way of moving, and a build for each kind. */
import { draw, oval as round, type Piece } from '../../../../lib/page/pathArt';
import { stamp } from '../../../../lib/page/stamps';
import type { Posed } from '../../rules/animal';
import { drawMeal, eye, limb, mouthOf, nodOf, oval, turned, type Spot, type Surface } from './parts';

export type Oval = readonly [x: number, y: number, rx: number, ry: number];

/**
 * Coat, shade, body and head are required. The others fall back to a default or are left out where
 * they are drawn.
 */
export interface Build {
  coat: string;
  shade: string;
  leg?: string;
  snout?: string;
  face?: string;
  body: Oval;
  head: Oval;
  /** Another outline of the body than its oval. */
  torso?: string;
  /** Drawn on the body, and cut off at its edge. */
  markings?: readonly Piece[];
  /** Beyond its edge. */
  back?: readonly Piece[];
  /** Around the middle of the head, behind and before it. */
  behind?: readonly Piece[];
  before?: readonly Piece[];
  /** Of a young one, which has neither mane nor antlers. */
  young?: Partial<Pick<Build, 'markings' | 'behind' | 'before'>>;
  /**
   * Left out, it gets a default worked out from the width of the head; `null` means no muzzle at
   * all, and then no open mouth is drawn either.
   */
  muzzle?: Oval | null;
  eye?: readonly [x: number, y: number, size: number];
  neck?: number;
  neckMarks?: (surface: Surface, from: Spot, to: Spot) => void;
  legs?: number;
  feet?: 'hoof' | 'paw';
  /** Which leg follows which, from the far back one to the near front one. */
  gait?: readonly [number, number, number, number];
  stride?: number;
  bounce?: number;
  /** How far the head goes down for grass. */
  grazes?: number;
  tail?: (surface: Surface, animal: Posed, t: number, root: Spot) => void;
  /** What moves by itself: behind the head, and at last. */
  ears?: (surface: Surface, animal: Posed, t: number, head: Spot) => void;
  extra?: (surface: Surface, animal: Posed, t: number, head: Spot) => void;
}

const { PI, sin, abs } = Math;
/**
 * The far back leg swings with the near front one, half a turn away from the other two.
 */
const diagonal = [PI, 0, 0, PI] as const;
/** Both legs of a side together: the sway of the tall and heavy. */
export const ambling = [PI, PI - 0.5, 0, -0.5] as const;

/**
 * The seed shifts the phase, so animals with different seeds need not wag in step. Only the tip
 * swings: with a length of 40 it hangs 20 behind the root and 32 below it, and goes 7 to either
 * side.
 */
export const wagging = (colour: string, { wide = 6, long = 40, wag = 7, often = 3, tuft = '' } = {}): NonNullable<Build['tail']> => (surface, { seed }, t, [x, y]) => {
  const swing = wag * sin(often * t + 4 * seed);
  limb(surface, colour, wide, [x, y], [x - 0.45 * long, y + 0.1 * long], [x - 0.5 * long + swing, y + 0.8 * long]);
  if (tuft) oval(surface, tuft, x - 0.5 * long + swing, y + 0.86 * long, 5, 8, 0.2);
};

interface Look {
  build: Build;
  young: boolean;
}
const looks: Look[] = [];
const known = new Map<Build, readonly [number, number]>();
/**
 * Gives each build two neighbouring numbers, 0 and 1 for the first, 2 and 3 for the second, which
 * the stamps use to find their look. A young animal whose build has no `young` part shares the
 * number of the grown one.
 */
function lookOf(build: Build, young: boolean) {
  let pair = known.get(build);
  if (!pair) {
    pair = [looks.push({ build, young: false }) - 1, looks.push({ build, young: true }) - 1];
    known.set(build, pair);
  }
  return pair[young && build.young ? 1 : 0];
}

const torso = stamp<number>({ left: -92, right: 62, top: -122, bottom: 4 }, (surface, look) => {
  const { build, young } = looks[look]!;
  const { body: [x, y, rx, ry], coat, shade, back } = build;
  const outline = build.torso ?? round(x, y, rx, ry);
  if (back) draw(surface, back);
  draw(surface, [[coat, outline]]);
  surface.save();
  // Keeps the shading and the markings inside the outline. `back` had to be painted before this,
  // or it would be cut off too.
  surface.clip(new Path2D(outline));
  draw(surface, [[shade, round(x + 4, y + 0.72 * ry, 0.9 * rx, 0.47 * ry)]]);
  surface.globalAlpha = 0.2;
  draw(surface, [['#ffffff', round(x - 0.2 * rx, y - 0.75 * ry, 0.75 * rx, 0.42 * ry)]]);
  surface.globalAlpha = 1;
  // The markings of a young one replace the others rather than adding to them. An empty list
  // counts as given, so it leaves a young animal plain.
  draw(surface, (young && build.young?.markings) || build.markings || []);
  surface.restore();
});

/**
 * The middle of the head is the origin here, so its place in the build is ignored. The lower jaw
 * is missing because it moves with the mouth.
 */
const skull = stamp<number>({ left: -48, right: 74, top: -62, bottom: 48 }, (surface, look) => {
  const { build, young } = looks[look]!;
  const { head: [, , rx, ry], coat, face = coat, snout = '#c3a085', muzzle = [0.7 * rx, 8, 13, 9] } = build;
  draw(surface, (young && build.young?.behind) || build.behind || []);
  surface.fillStyle = face;
  surface.beginPath();
  surface.ellipse(0, 0, rx, ry, 0.12, 0, 2 * PI);
  surface.fill();
  surface.save();
  surface.globalAlpha = 0.18;
  oval(surface, '#ffffff', -0.2 * rx, -0.45 * ry, 0.6 * rx, 0.4 * ry);
  surface.restore();
  if (muzzle) {
    const [x, y, across, down] = muzzle;
    oval(surface, snout, x, y, across, down);
    oval(surface, '#554946', x + 0.5 * across, y - 0.3 * down, 2, 2.4);
  }
  draw(surface, (young && build.young?.before) || build.before || []);
});

/**
 * Draws the back and the front leg of one side. Only the near front foot is also raised by
 * stamping, and by waving if it isn't a hoof.
 */
function legPair(surface: Surface, animal: Posed, build: Build, far: boolean) {
  const { body: [x, y, rx, ry], coat, shade, leg = shade, feet = 'paw', legs = feet === 'hoof' ? 13 : 11, gait = diagonal, stride = 13 } = build;
  const top = y + 0.4 * ry;
  surface.strokeStyle = far ? shade : coat;
  surface.lineWidth = legs;
  surface.lineCap = surface.lineJoin = 'round';
  surface.beginPath();
  const soles: number[] = [];
  for (const front of [false, true]) {
    // The far legs stand 7 or 8 further back, so that they show beside the near ones.
    const at = front ? x + 0.65 * rx - (far ? 8 : 0) : x - 0.62 * rx - (far ? 7 : 0);
    const turn = animal.gait + gait[(far ? 0 : 2) + (front ? 1 : 0)]!;
    // The lift follows the cosine of the same turn and so is greatest while the foot passes
    // forward through the middle. With a stride of 13 it reaches 7.8.
    const kick = stride * sin(turn) * animal.motion;
    // A foot that swings forward leaves the ground.
    const lift = Math.max(0, Math.cos(turn)) * animal.motion * 0.6 * stride + (front && !far ? 22 * animal.stamp + 9 * Math.max(0, animal.wave) * (build.feet === 'hoof' ? 0 : 1) : 0);
    surface.moveTo(at, top);
    // The knee stays at least 14 above the ground, even on a low body, and rises half as far as
    // the foot. Its extra bend begins above a lift of 8, which plain walking with the default
    // stride doesn't reach.
    surface.lineTo(at + 0.22 * kick + (lift > 8 ? 4 : 0), Math.min(-14, 0.45 * top) - 0.5 * lift);
    surface.lineTo(at + kick, -5 - lift);
    soles.push(at + kick + 2, -4 - lift);
  }
  surface.stroke();
  surface.fillStyle = feet === 'hoof' ? leg : shade;
  const [across, down] = feet === 'hoof' ? [0.69 * legs, 5] : [0.73 * legs, 5];
  surface.beginPath();
  for (let index = 0; index < 4; index += 2) surface.ellipse(soles[index]!, soles[index + 1]!, across, down, 0, 0, 2 * PI);
  surface.fill();
}

export function drawFourLegged(surface: Surface, animal: Posed, t: number, build: Build) {
  const { body: [x, y, rx, ry], head, coat, face = coat, snout = '#c3a085', muzzle = [0.7 * head[2], 8, 13, 9], neck = 24, bounce = 3, grazes = 20 } = build;
  const young = !!animal.baby;
  const look = lookOf(build, young);
  // Zero or negative, so the body only rises from its resting height, twice in each round of the
  // gait.
  const bob = -bounce * abs(sin(animal.gait)) * animal.motion;
  const [shake, dip] = nodOf(animal, t, grazes);
  const at: Spot = [head[0] + shake, head[1] + dip + 0.6 * bob - 6 * Math.max(0, animal.wave)];

  // Painted from far to near. The legs stay outside the shift by `bob`, so the feet keep to the
  // ground while the body bounces.
  legPair(surface, animal, build, true);
  surface.save();
  surface.translate(0, bob);
  build.tail?.(surface, animal, t, [x - 0.92 * rx, y - 0.35 * ry]);
  torso(surface, 0, 0, look);
  surface.restore();
  legPair(surface, animal, build, false);
  if (neck) {
    // The shift has been undone by now, so the neck must add `bob` itself to stay on the body.
    const from: Spot = [x + 0.68 * rx, y - 0.2 * ry + bob];
    const to: Spot = [at[0] - 0.35 * head[2], at[1] + 0.2 * head[3]];
    limb(surface, coat, neck, from, to);
    build.neckMarks?.(surface, from, to);
  }
  const open = mouthOf(animal);
  turned(surface, at[0], at[1], 0.018 * dip - 0.3 * animal.sing - 0.25 * animal.yawn, () => {
    build.ears?.(surface, animal, t, at);
    // The mouth and the lower jaw come before the skull, whose muzzle covers their upper edge. The
    // jaw relies on the same default muzzle as the skull stamp, so change both together.
    if (open > 0.05 && muzzle) {
      const [mx, my, across, down] = muzzle;
      oval(surface, '#8d4a4c', mx - 0.1 * across, my + 0.6 * down * (0.6 + open), 0.85 * across, 0.5 * down + 0.7 * down * open);
      oval(surface, face === coat ? snout : face, mx - 0.15 * across, my + down * (0.65 + 1.25 * open), 0.82 * across, 0.42 * down, 0.25 * open);
    }
    skull(surface, 0, 0, look);
    const [ex, ey, size] = build.eye ?? [0.22 * head[2], -0.2 * head[3], 4.1];
    // The head of a young one is enlarged by 1.18 as well, so its eye ends up about 1.4 times as
    // wide.
    eye(surface, animal, t, ex, ey, young ? 1.2 * size : size);
  }, young ? 1.18 : 1);
  build.extra?.(surface, animal, t, at);
  drawMeal(surface, animal, at[0] + 28, at[1] + 9);
}
