/*
 * Draws the small household things as SVG strings, each standing on its foot near (0, 0). Most of
 * them look the same whatever the item holds; the others read a single flag, `on`, `paste` or
 * `lit`, and add something to the picture or change its colours. Wherever a flag is read, `states`
 * lists the thing without it and with it. Within a drawing the order of the parts matters, as each
 * covers what was joined before it.
 */
import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';
import { glint, shade } from '../shade';
import { steel } from '../stations/kitchen';

const { rose, honey, earth, teal, violet, cream, peach, sky, leaf } = inks;
/**
 * The white is opaque, so a bubble hides whatever was drawn before it.
 */
const bubble = (x: number, y: number, radius: number) => dot(x, y, radius, '#FFFFFF', `stroke="${sky[1]}" stroke-width="1.4"`);

/**
 * The box runs from -5 to 5 and from -3 to 3, so its middle is (0, 0) and a rotation turns the
 * flake on the spot.
 */
const flake = box(-5, -3, 10, 6, 2, sky[0], `stroke="${sky[1]}" stroke-width="1.2"`);
/**
 * Each entry is a place and an angle in degrees. The flake is turned first and moved afterwards:
 * [16, -4, -10] tilts it by 10 degrees around its own middle and then puts that middle at (16,
 * -4). In the other order it would swing around the foot of the pile. The upper row stands last in
 * the list, so it lies on top of the lower one.
 */
const flakes = [[-15, -3, 12], [-5, -3, -20], [6, -3, 25], [16, -4, -10], [-10, -9, -30], [1, -10, 8], [11, -10, 35]].map(([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${flake}</g>`).join('');

export const toolsLooks: Readonly<Record<KindOf<'tools'>, ItemLook>> = {
  dryer: {
    states: [{}, { on: true }],
    // The handle reaches up to -28 and the body, drawn later, down to about -24, so the joint is
    // hidden. The nozzle ends at x 27 and the lines of air start at 33, clear of it.
    draw: ({ on }) =>
      path('M-12 -28H5L2 -2Q1 2 -3 2H-8Q-12 2 -12 -2Z', violet[3]) + box(-8, -21, 7, 10, 3, rose[2]) + path('M12 -50L27 -53V-27L12 -30Z', violet[3]) +
      path('M-12 -57H8Q16 -57 16 -49V-31Q16 -24 8 -24H-12Q-28 -26 -28 -40Q-28 -55 -12 -57Z', violet[2]) + shade('M-27 -36Q-6 -30 16 -36V-31Q16 -24 8 -24H-12Q-26 -26 -27 -36Z') + dot(-13, -41, 8, violet[1]) + line('M-17 -43H-9M-17 -39H-9', violet[3], 2) + glint('M-18 -52Q-10 -55 4 -54Q-8 -52 -16 -48Z', 0.5) +
      (on ? `<g class="flickers">${line('M33 -48q5 -4 10 0t10 0M33 -40q6 -4 12 0t12 0M33 -32q5 -4 10 0t10 0', sky[2], 3)}</g>` : ''),
  },
  iron: {
    states: [{}, { on: true }],
    // The ends of the handle vanish under the body, and the steel sole comes last to cover the
    // body's lower edge. Steam rises beside the sole, to the left of it and to the right.
    draw: ({ on }) =>
      line('M-15 -21Q-19 -39 -4 -39H8Q17 -39 14 -27', teal[3], 6.5) + path('M-26 -5Q-25 -25 -4 -26H10Q26 -24 31 -5Z', teal[2]) + shade('M-25 -13Q4 -8 29 -12L31 -5H-26Z') + glint('M-19 -13Q-17 -21 -6 -22Q-13 -18 -14 -12Z', 0.5) + dot(5, -17, 4.4, cream[0]) + line('M5 -17L7 -20', rose[3], 1.8) + path('M-28 -6H32Q34 1 28 1H-25Q-29 1 -28 -6Z', steel[1]) +
      (on ? `<g class="steams">${line('M-33 -8q-5 -5 0 -10t0 -10M37 -10q5 -5 0 -10t0 -10M44 -6q4 -4 0 -8t0 -8', '#A9C6D6', 3.4)}</g>` : ''),
  },
  soap: { draw: () => box(-24, -3, 48, 5, 2.5, teal[1]) + path('M-20 -12Q-20 -20 -11 -20H11Q20 -20 20 -12Q20 -3 11 -3H-11Q-20 -3 -20 -12Z', rose[1]) + path('M-16 -14Q-15 -18 -10 -18H10Q15 -18 16 -14Q0 -10 -16 -14Z', rose[0]) + path('M0 -5C-5 -8 -3 -11 0 -9C3 -11 5 -8 0 -5Z', rose[2]) + bubble(13, -23, 6) + bubble(21, -28, 3.6) + bubble(4, -26, 3.4) },
  sponge: { draw: () => box(-24, -24, 48, 18, 5, honey[1]) + path('M-24 -10H24V-3Q24 1 20 1H-20Q-24 1 -24 -3Z', leaf[2]) + [[-15, -17, 2.8], [-5, -20, 2], [3, -14, 3], [13, -19, 2.4], [18, -13, 1.8], [-8, -13, 1.6]].map(([x, y, r]) => dot(x!, y!, r!, honey[2])).join('') + shade('M14 -24H20Q24 -24 24 -20V-3Q24 1 20 1H14Q18 -12 14 -24Z') },
  dishSoap: { draw: () => path('M-7 -41H7V-35Q16 -31 16 -22V-3Q16 1 12 1H-12Q-16 1 -16 -3V-22Q-16 -31 -7 -35Z', leaf[1]) + box(-6, -46, 12, 9, 2, leaf[3]) + line('M0 -46V-50H6', leaf[3], 4) + shade('M7 -35Q16 -31 16 -22V-3Q16 1 12 1H6Q11 -18 7 -35Z') + dot(0, -15, 9.5, honey[0]) + dot(0, -15, 7.4, honey[1]) + line('M0 -21V-9M-5 -18L5 -12M5 -18L-5 -12', honey[0], 1.6) },
  toothbrush: {
    states: [{}, { paste: true }],
    // The bristles end at -21 and the paste starts at that same height. It is a little wider than
    // they are, 6 to 29 against 9 to 27, so it hangs over on both sides.
    draw: ({ paste }) => line('M-27 -4Q-8 -9 27 -7', teal[2], 7) + line('M-24 -5Q-14 -8 -4 -8', teal[1], 2.4) + path('M9 -10L9 -21H27V-10Z', '#FFFFFF') + path('M9 -21H15V-10H9ZM21 -21H27V-10H21Z', sky[1]) + (paste ? path('M6 -21Q6 -28 13 -27Q16 -33 22 -29Q31 -29 29 -21Z', '#FFFFFF') + line('M10 -24Q18 -28 26 -24', rose[2], 2.6) : ''),
  },
  toothpaste: { draw: () => path('M-28 -24V0L14 -4V-20Z', '#FFFFFF') + path('M-28 -24V0L-22 -0.5V-23.5Z', sky[2]) + path('M-16 -22.5V-1.5L6 -3.5V-20.5Z', rose[2]) + path('M-10 -15h11q0 10 -3 10q-2 0 -2.5 -4q-0.5 4 -2.5 4q-3 0 -3 -10Z', '#FFFFFF') + path('M14 -19L24 -17V-7L14 -5Z', sky[2]) + shade('M-28 -6L14 -9V-4L-28 0Z', 0.1) },
  comb: { draw: () => path('M-27 -24Q0 -32 27 -24V-15H-27Z', peach[2]) + line([-24, -18, -12, -6, 0, 6, 12, 18, 24].map((x) => `M${x} -16V-2`).join(''), peach[2], 3.4) + line('M-20 -22Q0 -27 16 -24', peach[1], 2.6) },
  detergent: { draw: () => path('M17 -44L23 -40V-2L17 1Z', sky[3]) + box(-20, -44, 38, 45, 3, sky[2]) + path('M-20 -10H18V-2Q18 1 15 1H-17Q-20 1 -20 -2Z', honey[1]) + path('M-8 -35Q-1 -31 6 -35L15 -29L11 -22L8 -24V-13H-10V-24L-13 -22L-17 -29Z', '#FFFFFF') + bubble(-13, -38, 3.4) + bubble(12, -39, 2.6) },
  flakes: { draw: () => flakes },
  peg: { draw: () => path('M-10 -36Q-10 -40 -5 -40Q-1 -40 -1 -36V-18L-3 1H-8L-7 -18Z', earth[1]) + path('M10 -36Q10 -40 5 -40Q1 -40 1 -36V-18L3 1H8L7 -18Z', earth[2]) + dot(0, -21, 5.5, steel[2]) + dot(0, -21, 2.6, steel[0]) },
  torch: {
    states: [{}, { lit: true }],
    // The lens is drawn in either state and only changes its fill; the short rays are extra. The
    // long beam is not part of this picture: `lighting` adds it and starts it near this lens, so
    // moving the lens means moving the beam as well.
    draw: ({ lit }) => box(-28, -19, 36, 15, 5, rose[2]) + path('M5 -21L22 -27V4L5 -2Z', rose[3]) + line('M-23 -15H0', rose[1], 2.6) + box(-12, -22, 9, 5, 2, honey[1]) + oval(22, -11.5, 5, 15.5, lit ? honey[1] : steel[2]) + oval(22.5, -11.5, 3.2, 12, lit ? '#FFFBE4' : steel[1]) + (lit ? line('M32 -11.5H39M31 -22L37 -26M31 -1L37 3', honey[1], 3) : ''),
  },
  remote: { draw: () => box(-13, -45, 26, 46, 7, '#3E4454') + box(-13, -45, 23, 46, 7, '#565E72') + dot(-1.5, -37, 4, rose[2]) + [[-7, -26, honey[1]], [4, -26, leaf[1]], [-7, -17, sky[1]], [4, -17, violet[1]], [-7, -8, cream[0]], [4, -8, cream[0]]].map(([x, y, fill]) => dot(x as number, y as number, 3, fill as string)).join('') },
  candle: {
    states: [{}, { lit: true }],
    // The flame reaches from -52 to -30 and is drawn over the wick, which ends at -34. `lighting`
    // centres its glow 36 above the candle's foot, within this flame, so both heights belong
    // together.
    draw: ({ lit }) =>
      line('M14 -5q10 -5 10 1t-10 1', honey[3], 3) + path('M-19 -7H19Q17 1 8 1H-8Q-17 1 -19 -7Z', honey[2]) + oval(0, -7, 19, 4, honey[1]) + path('M-7 -29Q0 -32 7 -29V-7Q0 -5 -7 -7Z', cream[0]) + path('M-7 -29Q0 -26 7 -29Q7 -20 4 -20Q2 -20 2 -25Q-4 -25 -7 -29Z', cream[3]) + line('M0 -29V-34', '#4A3A3A', 2) +
      (lit ? `<g class="flickers">${path('M0 -52C4 -44 9 -42 8 -36Q6 -30 0 -30Q-6 -30 -8 -36C-9 -42 -3 -44 0 -52Z', honey[2])}${path('M0 -44Q5 -39 4 -35Q2 -32 0 -32Q-2 -32 -4 -35Q-4 -39 0 -44Z', honey[0])}</g>` : ''),
  },
};
