/*
 * Draws the toys as SVG strings. What never changes, such as the bear, the duck and the guitar, is
 * joined once when the module loads, and `draw` merely returns or places it. The toys with states
 * choose between pictures by one field of the item. The album goes further and hands its own item
 * on to the drawings of hair, face and dog, which serve as its photos. Book and album share the
 * same pair of pages.
 */
import { ink, inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { Item } from '../../home';
import type { KindOf } from '../../kinds';
import { people } from '../../people';
import type { ItemLook } from '../look';
import { cast } from '../people/cast';
import { face } from '../people/face';
import { hairOf } from '../people/hair';
import { glint, shade } from '../shade';
import { fivePointed } from '../star';
import { dogHead } from './pets';

const { rose, honey, earth, teal, violet, cream, peach, sky, leaf } = inks;

/** A wooden cube, its top and its right side seen, too. */
const block = (x: number, y: number, colour: string, sign: string) =>
  at(x, y, box(-10.5, -20, 21, 21, 4, colour) + box(-7.5, -17, 15, 15, 3, '#FFFFFF', 'opacity=".85"') + sign + shade('M6 -20Q10.5 -20 10.5 -16V-3Q10.5 1 6 1Q8 -10 6 -20Z'));
/**
 * Colour and sign are fixed for each block and only the place is left open, so the same three can
 * be piled up or set in a row. The signs are centred at -9.5, the middle of the white field.
 */
const blocks = [
  (x: number, y: number) => block(x, y, rose[2], path('M0 -4C-8 -9 -4 -15 0 -11.5C4 -15 8 -9 0 -4Z', rose[2])),
  (x: number, y: number) => block(x, y, teal[2], dot(0, -9.5, 5, teal[2])),
  (x: number, y: number) => block(x, y, honey[2], fivePointed(0, -9.5, 5.6, honey[2])),
] as const;

/**
 * Ears come before the head and arms before the belly, so that their inner ends disappear beneath.
 */
const bear =
  line('M-12 -20L-19 -12M12 -20L19 -12', earth[2], 9) + oval(0, -11, 15, 12.5, earth[2]) + oval(0, -10, 9, 8, earth[0]) +
  oval(-11, 0, 7.5, 5, earth[2]) + oval(11, 0, 7.5, 5, earth[2]) + oval(-11, 0.5, 4, 2.6, earth[0]) + oval(11, 0.5, 4, 2.6, earth[0]) +
  dot(-12, -43, 6.5, earth[2]) + dot(12, -43, 6.5, earth[2]) + dot(-12, -43, 3.4, rose[1]) + dot(12, -43, 3.4, rose[1]) +
  oval(0, -33, 17, 14.5, earth[2]) + shade('M8 -46Q17 -42 17 -33Q17 -20 0 -18.5Q13 -26 8 -46Z') + oval(0, -28, 8, 6, earth[0]) +
  dot(-7, -35, 2.3, ink) + dot(7, -35, 2.3, ink) + oval(0, -30.5, 2.8, 2, ink) + line('M-3 -26.5q3 2.5 6 0', ink, 1.5) + path('M0 -18L-9 -22V-14ZM0 -18L9 -22V-14Z', rose[2]) + dot(0, -18, 2.4, rose[3]);

const duck =
  path('M-27 -19Q-22 -9 -10 -14Q2 -20 16 -18Q27 -12 20 -3Q15 2 0 2C-18 2 -26 -6 -27 -19Z', honey[1]) + shade('M-25 -10Q0 0 22 -9Q21 2 0 2Q-19 2 -25 -10Z') +
  path('M-14 -10Q-4 -16 7 -11Q4 -2 -5 -2Q-12 -3 -14 -10Z', honey[2]) + dot(9, -29, 14, honey[1]) + glint('M-1 -30Q0 -39 8 -40Q3 -36 3 -30Z', 0.6) + path('M20 -31Q31 -31 32 -26Q28 -22 19 -24Z', peach[2]) + dot(12, -32, 2.9, ink) + dot(11, -33, 1, '#FFFFFF') + path('M5 -42Q4 -49 10 -48Q9 -45 11 -42Z', honey[1]);

/**
 * The body covers the lower end of the neck. The strings are drawn last, as they cross neck, hole
 * and bridge.
 */
const guitar =
  line('M0 -40V-70', earth[3], 6.5) + box(-5.5, -80, 11, 13, 3, earth[3]) + dot(-7, -76, 1.8, cream[3]) + dot(7, -76, 1.8, cream[3]) + dot(-7, -71, 1.8, cream[3]) + dot(7, -71, 1.8, cream[3]) +
  path('M0 -46C12 -48 19 -41 15 -32C13 -27 24 -24 23 -12C22 0 10 2 0 2C-10 2 -22 0 -23 -12C-24 -24 -13 -27 -15 -32C-19 -41 -12 -48 0 -46Z', honey[2]) +
  shade('M8 -46Q18 -43 15 -32C13 -27 24 -24 23 -12C22 0 10 2 0 2C20 -8 12 -22 9 -29Q13 -38 8 -46Z') + dot(0, -25, 7, earth[3]) + box(-8, -9, 16, 4, 2, earth[3]) + line('M-2 -68V-8M2 -68V-8', cream[0], 1);
/**
 * Kept apart from `guitar`, so that the notes stay where they are when the instrument is placed
 * and tilted.
 */
const notes = dot(24, -50, 4.4, violet[3]) + line('M28 -50V-66L36 -63', violet[3], 3) + dot(-30, -34, 4, rose[3]) + line('M-26.5 -34V-48L-20 -46', rose[3], 2.6);

/** The photos of the family album. */
const photos = [
  (item: Item) => {
    // The item here is the album, not a person. Hair and face are drawn from the album's own
    // fields, so the portrait does not follow what happens to that member of the family in the
    // house.
    const [behind, over] = hairOf(item, people[4]!, cast[4]!);
    return at(0, 2, behind + face(item, cast[4]!, over), 0.3);
  },
  (item: Item) => at(1, 1, dogHead({ ...item, happy: true }), 0.42),
  () => line('M0 2V10', leaf[2], 2.4) + [0, 72, 144, 216, 288].map((turn) => oval(0, -7, 3.4, 4.6, rose[2], `transform="rotate(${turn} 0 -2)"`)).join('') + dot(0, -2, 2.8, honey[1]),
] as const;

/**
 * The pages reach from -29 to 29, and the covers drawn before them from -32 to 32, which leaves a
 * rim of 3 units on either side. Print and photos have to be added after the pages.
 */
const spread = path('M-29 -31Q-14 -37 0 -30Q14 -37 29 -31V-2Q14 -8 0 -1Q-14 -8 -29 -2Z', cream[0]);

export const toysLooks: Readonly<Record<KindOf<'toys'>, ItemLook>> = {
  ball: { draw: () => dot(0, -20, 21, rose[2]) + path('M-20 -26Q0 -12 20 -26A21 21 0 0 1 20.5 -15Q0 0 -20.5 -15A21 21 0 0 1 -20 -26Z', cream[0]) + fivePointed(0, -12.5, 5, honey[2]) + shade('M9 -39A21 21 0 0 1 -4 0.5Q16 -6 15 -22Q15 -33 9 -39Z') + glint('M-14 -29Q-12 -36 -4 -37Q-10 -33 -11 -28Z', 0.65) },
  bear: { draw: () => bear },
  duck: { draw: () => duck },
  blocks: {
    states: [{ stack: true }, { stack: false }],
    // A block is 21 wide, so places 23 apart leave a gap of 2. In the pile, two blocks stand at
    // -11.5 and 11.5, and the third is centred above them, raised by 21.5, just over its own
    // height of 21.
    draw: ({ stack }) => (stack ? blocks[0](-11.5, 0) + blocks[1](11.5, 0) + blocks[2](0, -21.5) : blocks[0](-23, 0) + blocks[1](0, 0) + blocks[2](23, 0)),
  },
  handdrum: {
    draw: () =>
      path('M-20 -34Q0 -42 20 -34Q30 -17 20 0Q0 6 -20 0Q-30 -17 -20 -34Z', '#C4552F') + shade('M-20 -6Q0 2 23 -8L20 0Q0 6 -20 0Z', 0.2) +
      line('M-15 -35L-7 0L0 -37L7 1L15 -36L20 -4', honey[0], 2.4) + oval(-21, -17, 7, 17.5, earth[3]) + oval(-22, -17, 5.4, 15, cream[1]) + oval(-22, -17, 2.8, 7, ink) + path('M19 -35Q29 -17 19 1Q25 1 27 -17Q25 -35 19 -35Z', earth[3]),
  },
  pinwheel: {
    states: [{}, { turn: true }],
    // The hub at (0, -30) appears in the origin of the group, in the rotation of the sails and in
    // their paths; all of them have to move together. The sails are one shape turned by 0, 90, 180
    // and 270 degrees: the third one's tip goes from (0, -52) to (0, -8). The stick stays outside
    // the group and does not spin.
    draw: ({ turn }) =>
      line('M0 0V-28', earth[2], 4) +
      `<g class="${turn ? 'spins' : ''}" style="transform-origin:0 -30px">${([[rose[2], rose[3]], [honey[1], honey[2]], [teal[1], teal[2]], [violet[1], violet[2]]] as const)
        .map(([light, deep], index) => `<g transform="rotate(${index * 90} 0 -30)">${path('M0 -30V-52Q16 -52 16 -38Z', light)}${path('M0 -30L16 -38Q14 -30 0 -30Z', deep)}</g>`)
        .join('')}${dot(0, -30, 3.6, cream[0])}</g>`,
  },
  guitar: { states: [{}, { on: true }], draw: ({ on }) => at(-4, 0, guitar, 1, 14) + (on ? notes : '') },
  book: {
    states: [{ open: false }, { open: true }],
    // Closed, the pale pages are a box as large as the cover but shifted by 2 to the right and 1
    // down, so only a thin edge of them shows. A missing `open` counts as closed.
    draw: ({ open }) =>
      open
        ? path('M-32 -28Q-14 -33 0 -27Q14 -33 32 -28V2Q14 -3 0 3Q-14 -3 -32 2Z', sky[3]) + spread + dot(-15, -20, 6, honey[1]) + path('M-25 -8Q-18 -17 -12 -11Q-8 -14 -4 -8Q-14 -12 -25 -8Z', leaf[2]) + line('M6 -25Q14 -29 23 -26M6 -19Q14 -23 23 -20M6 -13Q12 -16 18 -15', cream[3], 2.4) + line('M0 -29V-2', cream[3], 2)
        : box(-18, -43, 38, 44, 4, cream[3]) + box(-20, -44, 38, 44, 4, sky[3]) + box(-20, -44, 8, 44, 3, '#2B5F87') + path('M8 -34A11 11 0 1 0 14 -17A9 9 0 1 1 8 -34Z', honey[1]) + fivePointed(10, -27, 3.4, honey[0]) + line('M-6 -8H12', honey[0], 3),
  },
  album: {
    states: [0, 1, 2, 3].map((page) => ({ page })),
    // Page 0, or none, is the closed cover. Pages 1 to 3 take the photo at `page - 1`, so page 2
    // shows the dog. There is no photo for a higher page and the call would fail, so `photos` and
    // `states` have to grow together.
    draw: (item) =>
      item.page
        ? path('M-32 -30Q-14 -35 0 -29Q14 -35 32 -30V1Q14 -4 0 2Q-14 -4 -32 1Z', violet[3]) + spread + line('M0 -30V-2', cream[3], 2) + box(-25, -28, 20, 21, 2, sky[0]) + at(-15, -18.5, photos[item.page - 1]!(item)) + path('M15 -13C5 -20 10 -27 15 -22C20 -27 25 -20 15 -13Z', rose[1])
        : box(-19, -40, 42, 41, 4, cream[3]) + box(-22, -41, 42, 41, 4, violet[2]) + box(-22, -41, 8, 41, 3, violet[3]) + box(-9, -34, 23, 24, 3, cream[0]) + path('M2.5 -14C-10 -23 -4 -32 2.5 -26C9 -32 15 -23 2.5 -14Z', rose[2]),
  },
};
