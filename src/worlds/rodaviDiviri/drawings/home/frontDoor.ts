/*
 * Draws the front door with the visitor behind it and opens the leaf. Painting order gives the
 * depth: dark opening, lamp and visitor come first, the leaf covers them, and the frame and
 * bunting go over the leaf. The leaf is one string, so panels, hatching and knob follow the single
 * matrix made from level.
 */
import { round } from '../../rig/curves';
import type { Motions } from '../../rig/motions';
import { moving } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, line, path, rect, rectOutline, sheet } from '../../rig/paper';
import { flower, groundShadow, hatch, visitor } from '../../rig/pieces';

/**
 * Left edge of the leaf and of the opening, and the anchor of the motion. The panels and knob have
 * x values of their own and would not follow a change here.
 */
const hinge = 36;

/**
 * Seven flags, 8.8 apart and 7.6 wide, from x 30 to 90.4. Even ones are cream and hang 1 lower, so
 * the row begins and ends in cream.
 */
const bunting = Array.from({ length: 7 }, (_, index) => {
  const x = 30 + index * 8.8;
  return path(`M${round(x)} 18.4L${round(x + 7.6)} 18.2L${round(x + 3.8)} ${index % 2 ? 25 : 26}Z`, index % 2 ? P.mango : P.cream);
}).join('');

const leaf =
  sheet(rectOutline(hinge, 27, 45, 76, 1.5), P.coral, 0.7) +
  [32, 56, 80].map((y, index) => rect(41, y, 15.5, index === 2 ? 18 : 19, P.red, 1.4) + rect(60.5, y, 15.5, index === 2 ? 18 : 19, P.red, 1.4)).join('') +
  hatch(43, 47, 3, P.cream) +
  hatch(62.5, 71, 3, P.cream) +
  hatch(43, 94, 3, P.cream) +
  dot(77.6, 66, 2.5, P.mango) +
  dot(77, 65.2, 0.8, P.milk);

/** Behind the door the girl is waiting. */
export const frontDoor = () =>
  groundShadow(60, 108, 42) +
  sheet(rectOutline(22, 14, 74, 92, 2), P.cream) +
  rect(hinge, 27, 46, 77, P.dark, 1) +
  path('M37 92L81 91.4L81.6 104L36.6 104Z', P.shade) +
  line('M72 27.6L72 36', P.metal, 1.2) +
  path('M67.6 41.6Q72 32 76.4 41.6Z', P.mango) +
  dot(72, 42.4, 1.5, P.milk) +
  visitor(P.mango) +
  moving('front-leaf', [hinge], leaf) +
  sheet(rectOutline(28.4, 24, 7.4, 81, 1), P.teal, 0.7) +
  sheet(rectOutline(82.6, 24, 7.4, 81, 1), P.teal, 0.7) +
  sheet(rectOutline(24, 15.6, 70, 9, 1.4), P.teal, 0.8) +
  sheet(rectOutline(20, 9.6, 78, 7.2, 2), P.leaf, 0.8) +
  bunting +
  sheet(rectOutline(24, 102.6, 72, 5.2, 1.4), P.tan, 0.6) +
  line('M14.4 92Q12 82 15 74M14.6 90Q20 82 21 77', P.leaf, 2) +
  flower(15, 72, 6.4, P.rose) +
  flower(22, 78, 4.2, P.mango, P.red) +
  sheet('M6.6 91L23.6 90.6L21 106.6L9.4 106.8Z', P.coral, 0.7) +
  rect(5.6, 88.6, 19, 4.4, P.red, 1.4);

export const frontDoorMotions: Motions = {
  /** The leaf turns on its left edge, narrows, swings past the edge and shows its back. */
  'front-leaf': ({ level }, [x = 0]) => {
    // At level 1 the leaf has turned by 1.99 radians, about 114 degrees. It stands edge-on near
    // level 0.79, where the cosine passes zero; after that the width is negative and the leaf lies
    // left of the hinge.
    const angle = 1.99 * level;
    const [across, skew] = [Math.cos(angle), 0.095 * Math.sin(angle)];
    // The last two numbers cancel the shift at the hinge, so that edge stays still. At level 1 the
    // far edge, 45 away, goes from x 81 to about 17.7 and sinks by about 3.9.
    return { transform: `matrix(${round(across)} ${round(skew)} 0 1 ${round(x * (1 - across))} ${round(-skew * x)})` };
  },
};
