/*
 * Draws the lion and the tiger on the shared fourLegged frame. Both heads end with the same
 * catFace, whose coordinates are fixed, so the skulls have to be drawn around the same spot. The
 * lion stands on plain legs and his mane is computed, while the tiger's legs are wrapped for a
 * leap and his whole figure goes through bounding.
 */
import { P } from '../../rig/palette';
import { dot, line, oval, ovalOutline, path, sheet } from '../../rig/paper';
import { eye, mouth } from '../../rig/pieces';
import { boundLeg, bounding, fourLegged, leg, wag } from '../animals/fourLegged';

const maneTips = 11;
/** The mane stands round the face like a sun. */
const mane = (r: number, colour: string) => {
  const at = (index: number, reach: number) => {
    // Two steps of index make one tip, so 22 steps go once round. Step 0 points to the right, and
    // the order is clockwise because y grows downwards.
    const angle = (index / (maneTips * 2)) * 2 * Math.PI;
    // The centre 87, 48 is the middle of the face. With r 26 the outline starts at 110.4 48.0.
    return `${(87 + Math.cos(angle) * reach).toFixed(1)} ${(48 + Math.sin(angle) * reach).toFixed(1)}`;
  };
  // Each tip takes two curves: out to 1.08 r at the odd step, then back to 0.9 r at the next even
  // one. The last tip ends at step 22, the same point as step 0, so the outline closes without a
  // seam.
  const tips = Array.from({ length: maneTips }, (_, index) => `Q${at(index * 2 + 0.4, r * 1.1)} ${at(index * 2 + 1, r * 1.08)}Q${at(index * 2 + 1.4, r)} ${at(index * 2 + 2, r * 0.9)}`);
  return sheet(`M${at(0, r * 0.9)}${tips.join('')}Z`, colour, 0.8);
};

/**
 * Must be painted after the skull and the stripes. The two eyes and the muzzle don't follow any
 * argument; only the muzzle's colour varies.
 */
const catFace = (muzzle: string) =>
  oval(93, 58, 10, 7, muzzle) + path('M89 51.4L98 51.2L94 56Z', P.brown) + line('M93.6 56L93.4 59.6', P.brown, 1.3) + mouth(84.6, 60, 17, 9, muzzle) + dot(88, 58.4, 0.7, P.brown) + dot(99.4, 58.2, 0.7, P.brown) + eye(82, 46.4, 2.4) + eye(98, 46.4, 2.4);

/**
 * The larger mane is painted first and the smaller one over it, leaving a dark rim round the gold.
 * The head is raised furthest, to -20, at u 0.48.
 */
export const lion = () =>
  fourLegged({
    behind: wag(22, 66, 12, 0.85, line('M24 66Q10 62 9 48Q9 40 14 35', P.mango, 4.4) + sheet('M13 38Q6 34 9 26Q15 22 19 28Q21 35 13 38Z', P.earth, 0.5)),
    farLegs: leg(36, 78, 8.6, P.gold) + leg(63, 78, 8.6, P.gold),
    body: sheet('M20 66Q22 56 36 57Q54 60 72 52L84 64Q84 80 72 84Q54 88 34 84Q20 82 20 66Z', P.mango) + path('M30 83Q42 78 56 85Q44 87 30 83Z', P.cream),
    nearLegs: leg(28, 76, 9.6, P.mango, P.cream) + leg(72, 78, 9.6, P.mango, P.cream),
    head: mane(26, P.earth) + mane(20.4, P.gold) + sheet(ovalOutline(71.6, 32, 5, 5), P.mango, 0.5) + sheet(ovalOutline(101, 31.6, 5, 5), P.mango, 0.5) + sheet(ovalOutline(88, 47.6, 17, 16.4), P.mango, 0.6) + catFace(P.cream),
    neck: [70, 69],
    nods: [0, 0, 0.15, 5, 0.29, -12, 0.48, -20, 0.67, -15, 0.84, 3, 1, 0],
    shadow: 36,
  });

/**
 * The leg is drawn from 4 above the hip it turns on, so hip [28, 80] gives a leg at 28, 76 and its
 * top stays tucked into the body.
 */
const tigerLeg = (hip: readonly [number, number], front: boolean, colour: string, foot: string, width: number) => boundLeg('tiger', hip, front, leg(hip[0], hip[1] - 4, width, colour, foot));

/** He crouches, and the leap takes him across. */
export const tiger = () =>
  bounding(
    'tiger',
    fourLegged({
      behind: wag(22, 66, 8, 1.7, line('M24 66Q8 66 7 52Q7 44 13 40', P.coral, 5) + line('M7.4 57L12 55.6M7 49.6L12 50M10 43L14 46', P.ink, 2)),
      farLegs: tigerLeg([37, 80], false, '#c9583c', '#c9583c', 8) + tigerLeg([64, 80], true, '#c9583c', '#c9583c', 8),
      body:
        sheet('M20 66Q22 55 36 56Q54 58 72 54L84 64Q84 79 72 83Q54 87 34 83Q20 81 20 66Z', P.coral) +
        path('M30 82Q44 77 60 84Q46 87 30 82Z', P.milk) +
        line('M30 57.4Q28 64 31 70M38 56.6Q37 65 40 72M46 57.6Q45 65 48 73M54 58Q54 65 57 72M62 57Q63 64 66 70M24 72L30 75', P.ink, 2.8),
      nearLegs: tigerLeg([28, 80], false, P.coral, P.milk, 9.4) + tigerLeg([73, 81], true, P.coral, P.milk, 9.4),
      head:
        sheet(ovalOutline(74, 33, 6, 6), P.coral, 0.5) + dot(74, 33.6, 3, P.ink) + sheet(ovalOutline(102, 33, 6, 6), P.coral, 0.5) + dot(102, 33.6, 3, P.ink) +
        sheet('M68 50Q68 31 88 30Q108 31 109 49Q112 56 105 62Q98 70 88 70Q76 70 71 62Q66 56 68 50Z', P.coral) +
        path('M70 56Q76 54 80 58L78 66Q72 63 70 56ZM107 55Q101 54 98 58L100 65Q106 62 107 55Z', P.milk) +
        line('M83 32L84.6 39M88.4 31L88.4 39.6M94 32L92.4 39M69 50L75 51M69.6 56.6L75 56.4M108 49L102 50.6M107.6 56L102.4 56', P.ink, 2.2) +
        catFace(P.milk),
      neck: [70, 69],
      nods: [0, 0, 0.2, 12, 0.35, 17, 0.53, -10, 0.72, 5, 0.81, 13, 1, 0],
      shadow: 36,
    }),
  );

