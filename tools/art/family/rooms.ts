/** The corners of home that a family plays in. */
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each, inside, leaf, star } from '../shapes';

/**
 * `inks.leaf` is renamed because `leaf` is already the imported drawing function.
 */
const { leaf: green, sky, honey, peach, teal, rose, earth, cream, night } = inks;

/**
 * The scenes place things by plain numbers such as 382, the middle, so a new size here would not
 * move them along.
 */
export const size = { width: 764, height: 335 } as const;

/**
 * Must come first in a scene, since it covers the whole canvas. The floor runs to 342, past the
 * lower edge at 335, and the skirting is painted last to hide the joint at 232.
 */
export const wall = (colour: string, floor: string, skirting: string) =>
  box(0, 0, size.width, size.height, 0, colour) + box(0, 232, size.width, 110, 0, floor) + box(0, 226, size.width, 9, 0, skirting);

/**
 * `width` is a radius, not the full span: 330 around x = 382 reaches from 52 to 712. The deep oval
 * lies 3 lower than the light one, so it shows only as a rim along the front.
 */
export const rug = (light: string, deep: string, x = 382, width = 330) =>
  oval(x, 297, width, 34, deep) + oval(x, 294, width, 33, light) + oval(x, 294, width - 36, 25, deep, 'opacity=".35"') + oval(x, 294, width - 46, 22, light);

export const window = (x: number, y: number, evening = false) =>
  at(
    x,
    y,
    box(-62, -62, 124, 132, 14, cream[0]) +
      box(-52, -52, 104, 112, 7, evening ? night[1] : sky[1]) +
      (evening
        ? path('M18 -34A22 22 0 1 0 34 -6A24 24 0 0 1 18 -34Z', honey[0]) + star(-28, -26, 8, honey[0]) + star(-16, 14, 5, honey[0]) + path('M-52 60V40Q-20 22 12 38T52 34V60Z', night[2])
        : dot(24, -22, 15, honey[1]) + path('M-52 60V28Q-22 8 6 24T52 18V60Z', green[1])) +
      line('M0 -52V60M-52 4H52', cream[0], 7) +
      box(-70, 66, 140, 12, 6, cream[3]),
  );

/**
 * `floor` is where the pot's base stands. The leaves all spring from (0, −48), behind the rim
 * painted over them, and alternate between lengths 74 and 60.
 */
export const plant = (x: number, floor: number, scale = 1) =>
  at(
    x,
    floor,
    oval(4, 2, 40, 6, '#2E2A3B', 'opacity=".13"') +
      each([[-58], [-30], [-4], [24], [52]], ([turn], i) => leaf(0, -48, 74 - (i % 2) * 14, green[1], green[2], turn)) +
      path('M-30 -54H30L22 0H-22Z', peach[2]) +
      path('M8 -54H30L22 0H4Z', peach[3], 'opacity=".5"') +
      box(-35, -60, 70, 14, 6, peach[2]),
    scale,
  );

/**
 * `y` is the top of the board, and the things on it grow upwards from there: a height of 46 starts
 * at −46.
 */
export const shelf = (x: number, y: number) =>
  at(
    x,
    y,
    box(-64, 0, 128, 10, 5, earth[2]) +
      each(
        [[-52, 38, 14, rose[2]], [-36, 46, 12, teal[2]], [-22, 34, 15, honey[2]]],
        ([left, height, width, colour]) => box(left, -height, width, height, 3, colour) + box(left, -height + 7, width, 4, 0, '#fff', 'opacity=".45"'),
      ) +
      dot(26, -17, 17, sky[2]) +
      path('M26 -34A17 17 0 0 1 26 0Q38 -14 26 -34Z', sky[3], 'opacity=".4"'),
  );

/**
 * `picture` is drawn around the frame's origin. The opening runs from −19 to 21, so its true
 * middle is at y = 1.
 */
export const frame = (x: number, y: number, colour: string, picture: string) =>
  at(x, y, box(-32, -26, 64, 54, 8, colour) + box(-25, -19, 50, 40, 4, cream[0]) + inside(box(-25, -19, 50, 40, 4, '#fff'), picture));

export const heart = (x: number, y: number, scale: number, colour: string) =>
  at(x, y, path('M0 26C-36 4 -26 -24 -8 -22Q0 -20 0 -12Q0 -20 8 -22C26 -24 36 4 0 26Z', colour), scale);

/** A bubble that shows what someone tells. */
export const bubble = (x: number, y: number, width: number, height: number, towards: number, body: string) =>
  at(
    x,
    y,
    path(`M${towards * 0.35 - 16} ${height / 2 - 10}Q${towards * 0.5} ${height / 2 + 14} ${towards * 0.5 + Math.sign(towards) * 16} ${height / 2 + 24}Q${towards * 0.35 + 20} ${height / 2 + 20} ${towards * 0.35 + 22} ${height / 2 - 10}Z`, '#fff') +
      box(-width / 2, -height / 2, width, height, 40, '#fff') +
      body,
  );
