/** A plant part by part, and three ways to pour water. */
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each, leaf } from '../../shapes';
import { child, meera } from '../cast';
import { answer, moment, outdoors, plantPot, sad } from '../places';
import { plantPart } from '../plantPart';
import { thing } from '../thing';

/**
 * Builds a set of small SVG pictures as strings and exports them by name. Each picture is put
 * together from shape helpers and then wrapped by `answer` or `moment`, and later pieces are
 * painted over earlier ones. The three watering cards share one potted plant and one can and
 * differ in where the can hangs and in what lies on the floor, so a change to the plant changes
 * all three alike.
 */
const { leaf: green, honey, sky, earth } = inks;

/** The drops fall from the rose, at its lower right. */
const can = (x: number, y: number) =>
  at(x, y, line('M-14 -10Q-34 -8 -28 10T-14 14', honey[3], 5) + path('M-16 -18H16L14 18H-14Z', honey[2]) + path('M-16 -18H4L3 18H-14Z', honey[1]) + path('M12 12L36 -8L31 -15L12 -4Z', honey[2]) + path('M28 -18L42 -3L46 -8L34 -22Z', honey[3]), 1, 24) +
  each([[42, 8], [49, 12], [42, 19], [50, 23], [45, 30]], ([dx, dy]) => dot(x + dx, y + dy, 3.2, sky[2]));

/** All its leaves are at the top, so that the soil stays in sight. */
const plant = line('M0 -34V-92', green[2], 6) + leaf(0, -74, 36, green[1], green[2], -66) + leaf(0, -74, 36, green[1], green[2], 66) + leaf(0, -86, 34, green[1], green[2], -22) + leaf(0, -86, 34, green[1], green[2], 26);
/**
 * `x` and `y` place the can, and its drops keep fixed offsets from that point outside the tilted
 * group. At 58, 78 the lowest drop lands at 103, 108, inside the soil oval that spans x 93 to 139.
 * `more` is painted after the pot and before the can, so a puddle stays under the drops.
 */
const pours = (x: number, y: number, more = '') =>
  answer(box(0, 0, 160, 160, 22, '#FFF1DC') + path('M0 134H160V138Q160 160 138 160H22Q0 160 0 138Z', earth[1]) + plantPot(116, 148, plant) + oval(116, 107, 23, 4.500, '#6F4C30') + more + can(x, y));

export default {
  ...Object.fromEntries(['😄', '😟', '😴', '👶', '👩', '🐶', '🥄', '🍌', '📄'].map((name) => [name, answer(thing(name, 80, 80, 144))])),
  leaves: plantPart('leaves'),
  stem: plantPart('stem'),
  roots: plantPart('roots'),
  'wet-boat': moment(
    outdoors('#DCE6EE') + oval(222, 158, 96, 22, sky[1]) + oval(214, 155, 80, 16, sky[0]) + at(222, 150, path('M-46 -18L-26 8H30L44 -22L10 -6L2 -40L-18 -8Z', '#FFFDF8') + path('M2 -40L10 -6L-4 8H-12Z', '#D9DEE8') + path('M30 8L44 -22L22 -12Z', '#D9DEE8') + line('M-30 -10l8 6l-4 8', '#C2C9D6', 2.600), 1, 14) +
      each([[150, 30], [214, 50], [286, 24], [330, 70], [30, 40], [262, 84]], ([x, y]) => path(`M${x} ${y}q7 11 0 15q-7 -4 0 -15Z`, sky[2])) + child(meera, 84, 184, 1, { ...sad, look: [0.7, 0.8], tilt: 8 }, 0.48),
  ),
  'on-the-leaves': pours(56, 24),
  'on-the-soil': pours(58, 78),
  'on-the-floor': pours(32, 98, oval(78, 146, 20, 5, sky[1])),
};
