/** Every single thing that a child can hold, drawn around its own middle. */
import { ink } from '../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../pictures/shapes';
import { blue, coral, fills, leaf, letters, paintAt, saffron, teal, woodDeep, woodSide, type Paint } from './paint';

/**
 * The art is an SVG fragment with 0 0 at the toy's middle, so it can be placed or turned without
 * knowing its size. Width and height are the room a toy asks for, not a strict bound: the bow of
 * the parcel rises above -24, which is half its height of 48.
 */
export interface Toy {
  width: number;
  height: number;
  art: string;
}

/**
 * The turn is made around the glint's own centre, so changing the angle tilts the ellipse without
 * moving it.
 */
const glint = (x: number, y: number, size: number, turn = -35, opacity = 0.75) =>
  `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 0.52}" fill="#fff" opacity="${opacity}" transform="rotate(${turn} ${x} ${y})"/>`;

/** Something round and lacquered: its rim lies in the shade below. */
const ball = (radius: number, { light, face, side }: Paint) =>
  dot(0, 0, radius, side) +
  dot(-radius * 0.03, -radius * 0.07, radius * 0.93, face) +
  oval(-radius * 0.2, -radius * 0.3, radius * 0.56, radius * 0.46, light, 'opacity=".55"') +
  glint(-radius * 0.36, -radius * 0.45, radius * 0.24);

/**
 * The two ovals make the hole: a ring in the side colour, then a smaller dark one set slightly
 * lower, so that a lit edge seems to remain above. Sizes are fractions of the radius, so the small
 * beads need no drawing of their own; a radius of 11.2 gives a bead 22.4 wide.
 */
export const bead = (paint: Paint, radius = 19): Toy => ({
  width: radius * 2,
  height: radius * 2,
  art: ball(radius, paint) + oval(radius * 0.06, radius * 0.04, radius * 0.27, radius * 0.24, paint.side) + oval(radius * 0.06, radius * 0.09, radius * 0.2, radius * 0.16, '#3A2436', 'opacity=".75"'),
});
export const redBead = bead(coral);
export const blueBead = bead(blue);

/**
 * With a radius of 19, beads at -18 and 18 reach out to -37 and 37, which gives the pair its width
 * of 74. They overlap by 2 in the middle.
 */
const side = (x: number, toy: Toy) => at(x, 0, toy.art);
/** Two beads that never part. */
export const pair: Toy = { width: 74, height: 38, art: line('M-18 0H18', woodDeep, 5) + side(-18, blueBead) + side(18, blueBead) };

/** How far apart small beads sit on their rod. */
export const smallPitch = 23;
/**
 * The radius must stay the same as in the rod of ten below, because the loose ones are laid out at
 * the same pitch. At 22.4 wide, a bead leaves 0.6 free within a pitch of 23.
 */
export const smallBead = bead(coral, 11.2);
/** Ten beads on a rod, with a breath between five and five. */
export const ten: Toy = {
  width: 10 * smallPitch + 14,
  height: 26,
  art: line(`M${-5 * smallPitch - 4} 0H${5 * smallPitch + 4}`, woodDeep, 5) + Array.from({ length: 10 }, (_, place) => at((place - 4.5) * smallPitch + (place < 5 ? -1.5 : 1.5), 0, bead(place < 5 ? coral : saffron, 11.2).art)).join(''),
};

/**
 * One outline serves twice: the darker copy is full size, and the lighter copy is shrunk to .94
 * and moved up and left, so the dark one shows as a rim.
 */
const appleShape = 'M0 -11C-7 -18 -20 -16 -20 -1C-20 11 -11 19.500 -5 18.500Q0 17 5 18.500C11 19.500 20 11 20 -1C20 -16 7 -18 0 -11Z';
export const apple: Toy = {
  width: 42,
  height: 46,
  art:
    path(appleShape, coral.side) +
    path(appleShape, coral.face, 'transform="translate(-.8 -1.200) scale(.94)"') +
    oval(-7, -3, 8, 10, coral.light, 'opacity=".5" transform="rotate(18)"') +
    oval(0, -11.5, 6, 2.6, coral.side, 'opacity=".7"') +
    line('M0 -11Q0 -17 3 -21', woodDeep, 3) +
    path('M2 -16Q6 -25 17 -22Q14 -13 2 -16Z', leaf.face) +
    path('M2 -16Q8 -21 17 -22Q6 -25 2 -16Z', leaf.light) +
    glint(-9, -7, 4.2, -50),
};

const berryPaint: Paint = { light: '#F08BA6', face: '#D3436F', side: '#962A4E' };
export const berry: Toy = {
  width: 30,
  height: 32,
  art: at(0, 1, ball(14, berryPaint)) + path('M0 -13L-8 -15L-5 -9L-3 -6L0 -9L3 -6L5 -9L8 -15Z', leaf.face) + line('M0 -13V-17', leaf.side, 2.4),
};

/** A block of wood, seen a little from above. */
const cube = (width: number, height: number) =>
  box(-width / 2, -height / 2, width, height, 5, woodSide) +
  box(-width / 2, -height / 2, width, height - 4, 5, fills.wood) +
  path(`M${-width / 2 + 4} ${-height / 2 + 2.5}H${width / 2 - 6}`, 'none', 'stroke="#fff" stroke-width="2" stroke-linecap="round" opacity=".55"');

/**
 * The place counts from zero and picks the paint. The face is 28 high on a side of 33, which
 * leaves a shaded edge of 5 along the bottom.
 */
export const paintedBlock = (place: number): Toy => {
  const paint = paintAt(place);
  return { width: 48, height: 33, art: box(-24, -16.5, 48, 33, 5, paint.side) + box(-24, -16.5, 48, 28, 5, paint.face) + box(-20, -14, 34, 4, 2, paint.light, 'opacity=".8"') };
};

/**
 * The keys are compared with the text of a tile exactly. The minus is the long sign that the
 * lessons use, so a plain hyphen finds no strokes and is set as a letter instead.
 */
const strokes: Record<string, string> = { '+': 'M-9 0H9M0 -9V9', '−': 'M-9 0H9', '=': 'M-9 -5H9M-9 5H9' };
/** A number or a sign on wood. */
export const tile = (text: string): Toy => ({
  width: 48,
  height: 48,
  art: cube(48, 48) + (strokes[text] ? `<g transform="translate(0 -2)">${line(strokes[text], ink, 6)}</g>` : letters(text, 0, -2, text.length > 1 ? 22 : 27)),
});

/**
 * Only x varies, so the engine and the carriages stand on the same line when their middles are
 * level.
 */
const wheel = (x: number) => dot(x, 21, 8.5, woodDeep) + dot(x - 0.5, 20.4, 7, woodSide) + dot(x - 0.5, 20.4, 2.6, saffron.light);

export function carriage(number: string): Toy {
  // Carriage numbers start at one but paints are counted from zero, so carriage 7 asks for paint
  // 6. The text must be numeric, or the index becomes NaN.
  const paint = paintAt(Number(number) - 1);
  return {
    width: 66,
    height: 58,
    art:
      line('M-33 14H33', woodDeep, 4) +
      box(-29, -27, 58, 38, 7, paint.side) +
      box(-29, -27, 58, 34, 7, paint.face) +
      box(-24, -24.5, 40, 4, 2, paint.light, 'opacity=".85"') +
      box(-31, 9, 62, 8, 4, fills.wood) +
      box(-17, -20, 34, 24, 7, '#FFF9EC') +
      letters(number, 0, -8, 20) +
      wheel(-17) +
      wheel(17),
  };
}

export const engine: Toy = {
  width: 78,
  height: 78,
  art:
    box(-31, -15, 60, 26, 9, teal.side) + box(-31, -15, 60, 22, 9, teal.face) + box(-26, -12, 30, 4, 2, teal.light) +
    box(2, -37, 29, 46, 6, coral.side) + box(2, -37, 29, 42, 6, coral.face) + box(-1, -42, 35, 8, 4, fills.wood) + box(8, -28, 16, 15, 4, '#FFF1CF') +
    box(-25, -33, 12, 20, 3, woodDeep) + box(-28, -36, 18, 7, 3.5, saffron.face) + dot(-33, -3, 5, saffron.face) + dot(-34, -4, 2.4, '#FFF1CF') +
    box(-35, 9, 70, 8, 4, fills.wood) + wheel(-19) + wheel(19),
};

export function coin(value: string): Toy {
  // The keys 1 and 2 match the texts '1' and '2'; any other value, such as '5', finds nothing and
  // gets 25. The rings, lettering and glint scale with this radius.
  const radius = { 1: 20, 2: 22.5 }[value] ?? 25;
  return {
    width: radius * 2,
    height: radius * 2,
    art: dot(0, 0.8, radius, '#A96E1C') + dot(-0.4, -0.8, radius * 0.95, fills.gold) + dot(-0.4, -0.8, radius * 0.77, 'none', 'stroke="#C98A26" stroke-width="1.800"') + letters(`₹${value}`, -0.4, -0.8, radius * 0.78, '#6B4210') + glint(-radius * 0.5, -radius * 0.6, radius * 0.2, -45, 0.9),
  };
}

export const weight: Toy = {
  width: 36,
  height: 48,
  art:
    dot(0, -15, 6.5, 'none', 'stroke="#6F7483" stroke-width="4"') +
    path('M-12 -8H12L17 19Q17 22 14 22H-14Q-17 22 -17 19Z', '#555A6A') + path('M-12 -8H11L15 17Q15 19 13 19H-14Q-16.500 19 -16 16Z', '#858B9B') + path('M-10 -5H-3L-7 14H-13Z', '#B6BCCB', 'opacity=".8"') + letters(1, 0.5, 7, 17, '#FFFFFF'),
};

const starShape = 'M0 -22L6.500 -8L22 -6.500L10.500 4L14 19.500L0 11.500L-14 19.500L-10.500 4L-22 -6.500L-6.500 -8Z';
/**
 * The stroke has the colour of the fill, so it only softens the corners and adds half its width
 * outside. For the circle's shade that is 21 + 2.5, and with the shift of 2.5 it ends at 26, half
 * of the 52 that a cutout claims.
 */
const round = (colour: string, width: number) => `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`;
/** The same flat piece of painted wood in any outline. */
const cutout = (shape: string, { light, face, side: shaded }: Paint, shine: string): Toy => ({
  width: 52,
  height: 52,
  art: path(shape, shaded, `${round(shaded, 5)} transform="translate(0 2.500)"`) + path(shape, face, round(face, 4)) + line(shine, light, 3.4),
});
/**
 * The circle is made of two half arcs, because an SVG arc that ends where it begins draws nothing.
 */
export const shapes = {
  circle: 'M0 -21A21 21 0 0 1 0 21A21 21 0 0 1 0 -21Z',
  square: 'M-19 -19H19V19H-19Z',
  triangle: 'M0 -20L22 18H-22Z',
  star: starShape,
} as const;
/**
 * The last argument is a highlight fitted to this one outline, so it has to be redrawn if the
 * outline changes.
 */
export const star = cutout(shapes.star, saffron, 'M-3.500 -9L-1 -15');
export const circle = cutout(shapes.circle, teal, 'M-15 -4Q-13 -13 -4 -15.500');
export const square = cutout(shapes.square, blue, 'M-15.500 -6V-15.500H-6');
export const triangle = cutout(shapes.triangle, saffron, 'M-12 6L-3 -9');

/** The upper right quarter of a disc, whose middle is at the lower left corner. */
export const quarterSize = 62;
/**
 * The corner is moved to the lower left of a box centred on 0 0. A quarter turn around that centre
 * therefore brings the corner to the next corner of the box, which is how four of these close into
 * a disc.
 */
export const quarter: Toy = {
  width: quarterSize,
  height: quarterSize,
  art: at(-quarterSize / 2, quarterSize / 2, path('M2 -2V-60A58 58 0 0 1 60 -2Z', woodSide) + path('M2 -4V-60A58 58 0 0 1 59.500 -5Z', coral.face) + path('M7 -9V-54A48 48 0 0 1 54 -9Z', coral.light, 'opacity=".55"') + line('M8 -44Q20 -42 29 -34', '#FFE3D6', 3)),
};

export const parcel: Toy = {
  width: 58,
  height: 48,
  art: cube(58, 48) + box(-5, -24, 10, 44, 0, coral.face) + box(-29, -6, 58, 9, 0, coral.face) + box(-5, -6, 10, 9, 0, coral.side) + path('M0 -24Q-17 -38 -18 -27Q-17 -21 0 -24Q17 -38 18 -27Q17 -21 0 -24Z', coral.face) + dot(0, -24, 4, coral.side),
};
