/*
 * Draws a child as SVG text in one of three poses. The pose picks a row of limb coordinates, the
 * look gives the colours and the plaits, and childFigure joins both with a fixed trunk and head.
 * The origin lies in the trunk, so callers can move, scale or mirror the figure as a whole.
 */
import { skins } from '../palette';
import { box, dot, line, oval, path } from '../shapes';

const ink = '#315b55';

/**
 * A new pose needs its own row in limbs, which the Record type enforces.
 */
type Pose = 'standing' | 'leaping' | 'lifting';

interface Look {
  skin: string;
  shirt: string;
  /**
   * Left out, it counts as false, as for kabir.
   */
  plaits?: boolean;
}

/**
 * Also the look that childFigure takes when none is given.
 */
export const asha: Look = { skin: '#d9ac83', shirt: '#69b5cc', plaits: true };
export const kabir: Look = { skin: skins[4], shirt: '#e2a24a' };

/** Arms from the shoulder, legs from the hip; each ends in a hand or a foot. */
const limbs: Record<Pose, { arms: readonly string[]; hands: readonly [number, number][]; legs: readonly string[]; feet: readonly [x: number, y: number, turn: number][] }> = {
  standing: { arms: ['M-13 -13L-26 16', 'M13 -13L26 16'], hands: [[-27, 19], [27, 19]], legs: ['M-8 26V60', 'M8 26V60'], feet: [[-11, 64, 0], [11, 64, 0]] },
  leaping: { arms: ['M-13 -13L-41 -30', 'M13 -13L41 -32'], hands: [[-44, -32], [44, -34]], legs: ['M-8 24L-26 38L-46 34', 'M8 24L32 32L40 50'], feet: [[-51, 33, -76], [44, 54, -18]] },
  lifting: { arms: ['M-13 -13L-16 12L10 24', 'M13 -13L26 22'], hands: [[13, 25], [27, 25]], legs: ['M-8 26V60', 'M8 26V60'], feet: [[-11, 64, 0], [11, 64, 0]] },
};

/** Stands between -60 and 67, in the middle. */
export function childFigure(pose: Pose, { skin, shirt, plaits = false }: Look = asha) {
  const { arms, hands, legs, feet } = limbs[pose];
  const hair = '#4a3730';
  // A leap widens the shadow from 28 to 34 and opens the mouth.
  const aloft = pose === 'leaping';
  // Later shapes cover earlier ones. The shirt follows the limbs to hide where they begin: legs
  // start at 26 and the shirt ends at 31. Each shoe is turned about its own middle before it is
  // moved to its place.
  return (
    oval(0, 70, aloft ? 34 : 28, 5, ink, 'opacity=".13"') +
    legs.map((way) => line(way, ink, 11)).join('') +
    feet.map(([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${box(-9, -5, 18, 10, 5, '#e2574c')}${line('M-7 5H7', '#ffffff', 2.6)}</g>`).join('') +
    arms.map((way) => line(way, skin, 8.5)).join('') +
    hands.map(([x, y]) => dot(x, y, 5.4, skin)).join('') +
    (plaits ? line('M-17 -38Q-28 -28 -24 -14M17 -38Q28 -28 24 -14', hair, 7) + dot(-24, -12, 4.4, '#e2657a') + dot(24, -12, 4.4, '#e2657a') : '') +
    path('M-5 -30H5V-18H-5Z', skin) +
    path('M-12 -23H12Q16 -23 17 -19L21 26Q21 31 16 31H-16Q-21 31 -21 26L-17 -19Q-16 -23 -12 -23Z', shirt) +
    path('M7 -23H12Q16 -23 17 -19L21 26Q21 31 16 31H6Q12 4 7 -23Z', ink, 'opacity=".14"') +
    dot(0, -43, 17, skin) +
    path('M-18 -40C-21 -56 -11 -63 1 -63C13 -63 21 -55 18 -40C15 -45 12 -49 8 -51C0 -46 -11 -46 -18 -40Z', hair) +
    dot(-6, -41, 2.2, '#2e2a3b') +
    dot(6, -41, 2.2, '#2e2a3b') +
    (aloft ? path('M-6 -35Q0 -33 6 -35Q5 -28 0 -28T-6 -35Z', '#8c3345') : line('M-5 -35Q0 -30 5 -35', '#2e2a3b', 2))
  );
}
