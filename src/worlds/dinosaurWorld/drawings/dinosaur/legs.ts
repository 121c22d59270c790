/*
 * Works out the gait and paints legs and arms from it. stepOf turns the phase into a foot's place
 * in its step, and paintLeg sets foot, knee and ankle from that and joins them with hulls that
 * overlap at the joints. legPlace and armPlace also give paintDinosaur the depths to sort by.
 * gaitLength rests on the same stride and the same share of carrying as stepOf, so these have to
 * change together.
 */
import { smooth } from '../../../../lib/easing';
import type { Build } from '../../speciesRows';
import { isFeathered, isHeavy } from './builds';
import type { Model } from './model';

const turn = 2 * Math.PI;
/** The part of a step in which the foot carries. */
const stands = 0.62;

/** How far a foot reaches ahead, and as far behind. */
const strideOf = (heavy: boolean) => (heavy ? 13 : 18);
/** The way of one whole gait: at this length a foot that carries stays where it stands on the ground. */
export const gaitLength = (build: Build) => (2 * strideOf(isHeavy(build))) / stands;

/** Where a foot is in its step: from +1 ahead to -1 behind while it carries, and back through the air. */
function stepOf(phase: number, offset: number) {
  // The double remainder keeps the beat from 0 up to 1 even for a negative phase: -0.25 becomes
  // 0.75.
  const beat = (((phase / turn + offset) % 1) + 1) % 1;
  // While it carries, the foot goes back at an even pace: reach is 1 at beat 0, 0 at 0.31 and
  // nears -1 at 0.62. A heavy foot covers 26 in that time, just what the body gains in 0.62 of a
  // gaitLength of about 41.9.
  if (beat < stands) return { reach: 1 - (2 * beat) / stands, swing: 0 };
  const swing = (beat - stands) / (1 - stands);
  return { reach: -1 + 2 * smooth(swing), swing };
}

export const legPlace = ({ span, width, heavy }: Model, side: number, front: boolean) => ({
  x: front ? 0.65 * span : -0.55 * span,
  z: side * (heavy ? 0.69 : 0.56) * width,
});

export function paintLeg(model: Model, side: number, front: boolean) {
  const { clay, pose, heavy, line, colours } = model;
  const hoofed = heavy || front;
  // Front legs of lighter animals are only two thirds as thick as their hind legs.
  const t = heavy || !front ? model.limb : 0.66 * model.limb;
  const { walk, rest, carry } = pose;
  const { x, z } = legPlace(model, side, front);
  const near = side === clay.near;
  const paint = near ? model.leg : colours.shade;
  // Left and right are half a gait apart, and front feet run 0.58 ahead of the hind foot on their
  // side. At phase 0 the hind foot of side -1 is at +1 and the front one at about -0.87.
  const { reach, swing } = stepOf(pose.phase, (side > 0 ? 0.5 : 0) + (front ? 0.58 : 0));
  const stride = reach * strideOf(heavy);

  const footX = x + walk * stride + rest * (front ? 9 : heavy ? -6 : 11) - 5 * carry;
  // swing is 0 while the foot carries, so walking lifts it only in the air, highest halfway
  // through.
  const footH = 2 + walk * Math.sin(Math.PI * swing) * (heavy ? 7 : 11) + carry * (heavy ? 10 : 14);
  const kneeH = 0.54 * line(x) + 1.7 * rest + 6 * carry;
  const bend = front ? (heavy ? -3 : 1) : heavy ? 2 : 9;
  // The knee follows 0.4 of the stride, so the leg swings from the hip.
  const kneeX = x + bend + 0.4 * walk * stride + rest * (front ? -1 : 4);
  const ankleX = footX - (hoofed ? 1 : 4);

  clay.hull([[x, line(x), z, 1.55 * t, 1.75 * t, t], [kneeX, kneeH, z, t, t, 0.8 * t]], paint);
  clay.hull([[kneeX, kneeH, z, 0.96 * t, t, 0.8 * t], [ankleX, footH + 4, z, 0.63 * t, 4, 0.67 * t]], paint);
  clay.hull([[ankleX, footH + 2, z, 0.64 * t, 3, 0.7 * t], [footX + 3, footH, z, 0.91 * t, 2.7, 0.79 * t]], paint);

  if (hoofed) {
    if (near) for (const nail of [-1, 1]) clay.dot([footX + 3 + 0.72 * t, footH - 0.4, z + nail * 2.6, 1.9, 1.7, 1.7], colours.belly);
    return;
  }
  // A raptor's great claw never touches the ground.
  if (near && model.build === 'runner') clay.fin([footX + 1, footH + 1, z + 3 * side], [footX + 12, footH + 9, z + 4 * side], [footX - 1, footH + 6, z + 3 * side], '#fff0cc');
  for (const toe of [-1, 0, 1]) {
    const tipX = footX + 11 - 2.3 * Math.abs(toe);
    const tipZ = z + 4.5 * toe;
    clay.line([[footX, footH, z], [tipX, footH - 0.6, tipZ]], 2.7, paint);
    if (near) clay.dot([tipX + 1, footH - 0.6, tipZ, 1.9, 1.1, 1.1], colours.belly);
  }
}

/**
 * paintArm takes only z from here; x serves the sorting by depth.
 */
export const armPlace = ({ span, width }: Model, side: number) => ({ x: 0.65 * span, z: side * 0.78 * width });

export function paintArm(model: Model, side: number) {
  const { clay, pose, build, index, span, line, colours } = model;
  const { z } = armPlace(model, side);
  const near = side === clay.near;
  const colour = near ? colours.skin : colours.shade;
  const x = 0.62 * span;
  const h = line(x) - 2;
  // The arms swing half a turn apart, and carrying pushes both forward.
  const swing = 2 * pose.walk * Math.sin(pose.phase + (side < 0 ? Math.PI : 0)) + 2 * pose.carry;
  const reach = (build === 'claw' ? 14 : build === 'hunter' ? 3 : 6) + swing;
  const thick = build === 'hunter' ? 3 : 3.6;
  const elbow = [x + 0.25 * reach, h - 9, z] as const;
  const hand = [x + reach + 3, h - (build === 'claw' ? 19 : 13), z * 1.06] as const;
  const paint = near ? model.skin : colours.shade;

  clay.hull([[x, h + 2, z, thick * 1.3, thick * 1.5, thick], [...elbow, thick * 0.8, thick * 0.8, thick * 0.8]], paint);
  clay.line([elbow, hand], 3.9, colour);
  // Feathered arms fold like a wing.
  if (isFeathered(build, index) && build !== 'claw') {
    const feathers = [[-26, -6], [-23, -11], [-17, -15], [-10, -18]] as const;
    for (const [feather, [back, low]] of feathers.entries()) {
      clay.fin([x + 5, h + 5, z], [x + back, h + low, z * 1.25], [hand[0] - 2, hand[1] + 3, z], near ? (feather % 2 ? colours.accent : colours.shade) : colours.shade);
    }
    // Covers the front edge of the wing, where the feathers begin.
    clay.hull([[x - 1, h + 3, z * 1.05, 6, 4.6, 2], [hand[0] - 3, hand[1] + 4, z * 1.1, 3, 2.4, 1.6]], paint);
  }
  if (near && build !== 'claw') for (const finger of [0, 1]) clay.dot([hand[0] + 2 - finger, hand[1] - 1.4 - 1.6 * finger, hand[2], 1.5, 1.1, 1], colours.belly);
  if (build !== 'claw') return;
  for (const claw of [-1, 0, 1]) {
    const [rootX, rootH, rootZ] = [hand[0], hand[1], hand[2] + 1.6 * claw];
    const tip = [hand[0] + 13 - 5 * claw, hand[1] - 17, hand[2] + 3.4 * claw] as const;
    clay.fin([rootX - 3, rootH - 0.5, rootZ], tip, [rootX + 3, rootH + 1, rootZ], near ? '#fff0cc' : '#c9ad7c');
    // A narrower fin with the same tip shades one half of the claw.
    clay.fin([rootX - 3, rootH - 0.5, rootZ], tip, [rootX, rootH, rootZ], '#c9ad7c');
  }
}
