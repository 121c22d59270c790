/*
 * Builds the SVG parts and measures of one rig with a fan of feathers for a tail and three plumes
 * for ears. Both are functions of a raised value and are drawn anew on each call, while the other
 * parts are strings made once when the module loads. Feathers and plumes are each drawn upright in
 * one place and then turned into position.
 */
import { inks } from '../../pictures/palette';
import { solid } from '../../pictures/shapes';
import type { Rig } from './rig';
import { between, bothSides, moved, oval, shape, stroke, tidy } from './shapes';

const [pale, peach, coral, brick] = inks.peach;
const down = between(peach, pale, 0.15);

/**
 * Angles are in degrees clockwise from upright: folded at raised 0, raised at raised 1. The order
 * is the order of painting, so the middle feather comes last and lies over the other two.
 */
const feathers = [
  { folded: 50, raised: -31, quill: inks.violet[2], vane: inks.violet[1], eye: inks.honey[1], heart: inks.violet[3] },
  { folded: 84, raised: 31, quill: inks.rose[2], vane: inks.rose[1], eye: inks.cream[0], heart: inks.rose[3] },
  { folded: 67, raised: 0, quill: inks.teal[2], vane: inks.teal[1], eye: inks.honey[1], heart: inks.teal[3] },
];

/** Three feathers that trail behind and open into a fan. */
const fan = (wish: number) => {
  // Lets the movement swing a little past both ends, but no further: a wish of 2 becomes 1.06, and
  // -1 becomes -0.3.
  const raised = Math.min(1.06, Math.max(-0.3, wish));
  // A feather grows up from the origin, which the translate puts at (200, 366), so it turns and
  // scales about its foot. The first one at raised 0.5 stands at 50 - 81 × 0.5 = 9.5 degrees. Size
  // follows the square of raised, from 0.78 to 1.23 at raised 1, or 1.44 for the middle feather,
  // whose open angle of 0 counts as false. Rounding before the division by 100 keeps three
  // decimals, so growth does not jump in tenths.
  return feathers
    .map(({ folded, raised: open, quill, vane, eye, heart }) =>
      moved(
        stroke('M0 0V-160', quill, 9) +
          shape('M0 -250C36 -250 52 -214 46 -180C40 -140 14 -110 0 -70C-14 -110 -40 -140 -46 -180C-52 -214 -36 -250 0 -250Z', quill) +
          shape('M-2 -244C30 -244 44 -212 39 -182C33 -146 12 -120 -2 -84C-16 -120 -38 -146 -42 -182C-47 -214 -32 -244 -2 -244Z', vane) +
          oval(-1, -204, 25, 29, eye) +
          oval(-1, -199, 15, 18, heart) +
          oval(-5, -205, 4.5, 5.5, 'rgba(255,255,255,0.75)'),
        `translate(200 366) rotate(${tidy(folded + (open - folded) * raised)}) scale(${tidy(78 + raised * raised * (open ? 45 : 66)) / 100})`,
      ),
    )
    .join('');
};

const foot = (x: number) =>
  stroke(`M${x} 376V400`, inks.honey[2], 9) + [-14, 0, 14].map((toe) => stroke(`M${x} 400L${x + toe} 408`, inks.honey[2], 9)).join('');

/**
 * The control point lies 9 below the ends, so the curve itself dips only 4.5.
 */
const fluff = (x: number, y: number) => stroke(`M${x - 7} ${y}Q${x} ${y + 9} ${x + 7} ${y}`, peach, 4.5);

/**
 * Drawn upright at x = 200 and turned about (200, 106), just below the stem, so that all plumes
 * spread from one point.
 */
const plume = (turn: number, colour: string, lit: string) =>
  moved(
    stroke('M200 96V70', brick, 5) + shape('M200 74C186 66 186 44 200 34C214 44 214 66 200 74Z', colour) + oval(196, 54, 4, 8, lit),
    `rotate(${tidy(turn)} 200 106)`,
  );

/** A peachick whose three bright feathers rise when a story turns. */
export const uvi: Rig = {
  shadow: 92,
  tail: fan,
  back: '',
  leftFoot: foot(178),
  rightFoot: foot(222),
  body:
    solid('M200 222C244 222 276 268 276 314C276 362 246 388 200 388C154 388 124 362 124 314C124 268 156 222 200 222Z', [200, 308], peach, coral) +
    shape('M200 252C232 252 248 288 247 320C246 356 228 376 200 376C172 376 154 356 153 320C152 288 168 252 200 252Z', pale) +
    [fluff(184, 292), fluff(216, 292), fluff(200, 312), fluff(184, 332), fluff(216, 332)].join(''),
  worn: '',
  // The outer plumes open from 34 to 42 degrees at raised 1, while the middle one stays upright.
  // Unlike in the fan, raised is not limited here.
  ears: (raised) => plume(-34 - raised * 8, inks.violet[2], inks.violet[1]) + plume(34 + raised * 8, inks.rose[2], inks.rose[1]) + plume(0, inks.honey[2], inks.honey[1]),
  skull: solid('M200 80C252 80 286 114 286 160C286 208 250 240 200 240C150 240 114 208 114 160C114 114 148 80 200 80Z', [200, 160], down, coral, 6) + oval(162, 106, 20, 11, pale, -32),
  markings: bothSides(shape('M160 124C184 124 194 146 190 168C186 190 164 198 146 190C128 182 128 124 160 124Z', pale) + oval(138, 198, 16, 10, inks.rose[1])),
  hat: '',
  eyes: { apart: 38, high: 158, rx: 24, ry: 27, iris: '#B4553C', lid: between(down, pale, 0.3) },
  brows: { apart: 40, high: 118, width: 24, colour: coral, thickness: 6 },
  mouth: { kind: 'beak', high: 194, half: 19, colour: inks.honey[1], shade: inks.honey[2] },
  arms: { kind: 'wing', shoulder: [60, 274], length: 74, thickness: 30, tone: coral, hand: between(coral, brick, 0.16), girth: 1.12 },
  size: 0.84,
  headSize: 1.14,
  habit: { tilt: -4 },
};
