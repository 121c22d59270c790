/*
 * Draws the garden things as SVG strings standing near y 0. One flower, scaled by a single size,
 * serves as the emblem on the can, the picture on the seed packet and the blooms of the bouquet.
 * Both packets come from one function and differ in colour and picture. Only the can has states,
 * full or empty; the rest look the same at all times.
 */
import { ink, inks } from '../../../../pictures/palette';
import { dot, line, oval, path } from '../../../../pictures/shapes';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';
import { glint, shade } from '../shade';
import { steel } from '../stations/kitchen';

const { rose, honey, earth, teal, violet, leaf, cream, sky, peach } = inks;

/**
 * Every measure is a share of `size`. Petals run from 0.10 to 1.14 of it away from the centre, so
 * the heart, 0.34 wide in radius, hides where they meet. At size 14 a flower reaches about 16 from
 * its middle.
 */
const flower = (x: number, y: number, size: number, petals: string, heart: string) =>
  [0, 72, 144, 216, 288].map((turn) => oval(x, y - size * 0.62, size * 0.42, size * 0.52, petals, `transform="rotate(${turn} ${x} ${y})"`)).join('') + dot(x, y, size * 0.34, heart);

/** A paper bag with a picture of what comes of it. */
const packet = (colour: string, picture: string): ItemLook => ({
  // The coloured top ends in teeth between -36 and -33, so a picture should stay below that.
  // Shading comes last and falls over picture and paper alike.
  draw: () => path('M-18 -44H18V-2Q18 1 15 1H-15Q-18 1 -18 -2Z', cream[2]) + path('M-18 -44H18V-36L14 -33L9 -36L4 -33L0 -36L-4 -33L-9 -36L-14 -33L-18 -36Z', colour) + picture + shade('M11 -44H18V-2Q18 1 15 1H9Q14 -20 11 -44Z'),
});

export const gardenLooks: Readonly<Record<KindOf<'garden'>, ItemLook>> = {
  can: {
    states: [{ full: true }, { full: false }],
    // Handles and spout come before the body, which covers their joints. `full` changes only the
    // opening: blue with a ripple, or dark teal.
    draw: ({ full }) =>
      line('M-17 -26Q-33 -24 -29 -10Q-26 -4 -17 -5', teal[3], 4.6) + line('M-12 -30Q-2 -48 10 -30', teal[3], 4.6) + path('M12 -12L27 -32L33 -28L15 -2Z', teal[3]) + path('M22 -33L36 -38L40 -29L31 -24Z', teal[1]) +
      path('M-19 -30H15L17 -3Q17 1 12 1H-16Q-21 1 -21 -3Z', teal[2]) + shade('M6 -30H15L17 -3Q17 1 12 1H5Q10 -14 6 -30Z') + glint('M-16 -24H-11L-12 -6H-17Z', 0.4) + oval(-2, -30, 17, 4.6, teal[1]) + oval(-2, -29.5, 14, 3.2, full ? sky[1] : teal[3]) + (full ? line('M-9 -30q3 -2 6 0t6 0', '#FFFFFF', 1.6) : '') + flower(-1, -13, 9, cream[0], honey[1]),
  },
  seeds: packet(rose[2], line('M0 -14V-4', leaf[2], 3) + path('M0 -5Q-8 -4 -9 -11Q-2 -11 0 -5Z', leaf[2]) + flower(0, -20, 11, rose[2], honey[1])),
  trowel: { draw: () => line('M-28 -2L-12 -10', rose[2], 8) + line('M-27 -4L-15 -10', rose[1], 2.4) + line('M-11 -10L-3 -14', steel[3], 4.6) + path('M-6 -22Q10 -32 30 -28Q22 -10 4 -3Q-4 -8 -6 -22Z', steel[1]) + path('M-1 -12L30 -28Q22 -10 4 -3Q1 -5 -1 -12Z', steel[2]) },
  birdseed: packet(honey[2], path('M-11 -14Q-12 -26 -2 -27Q8 -27 8 -18L14 -22Q13 -9 2 -8Q-8 -7 -11 -14Z', sky[2]) + path('M-10 -20L-16 -17L-10 -15Z', peach[2]) + dot(-5, -20, 1.8, ink) + path('M0 -17Q6 -19 8 -14Q3 -10 0 -17Z', sky[3]) + dot(-10, -4, 1.8, earth[2]) + dot(-3, -3, 1.8, earth[2]) + dot(5, -4, 1.8, earth[2])),
  bouquet: {
    // The stems meet at 0,-8 behind the paper. Flowers are painted last to cover the stem tops,
    // the middle one over its neighbours.
    draw: () =>
      line('M-12 -28L0 -8M0 -36V-8M12 -27L0 -8', leaf[3], 3) + path('M-20 -20Q-14 -30 -6 -18ZM20 -20Q14 -30 6 -18Z', leaf[1]) + path('M-15 -17Q0 -10 15 -17L6 -3L9 1H-9L-6 -3Z', sky[0]) + shade('M5 -13L15 -17L6 -3L9 1H2Z', 0.1) + line('M-6 -4H6', rose[2], 4) +
      flower(-13, -28, 13, rose[2], honey[1]) + flower(13, -27, 13, violet[2], honey[0]) + flower(0, -39, 14, honey[1], earth[2]),
  },
};
