/** Trays, plates and frames: they stand on the mat and take the toys. Drawn from their upper left corner. */
import { at, box, dot, line, oval, path } from '../../../pictures/shapes';
import { coral, fills, letters, saffron, shadowInk, teal, woodDeep, woodSide, type Paint } from './paint';
import { awning } from './pictures';
import { apple, shapes, type Toy } from './toys';

/**
 * A soft oval at the foot of a holder. SVG paints in the order of the text, so it comes first in
 * each drawing and everything else lies over it. Its middle is 3 above the lower edge and it
 * reaches 9 down, so it spills 6 below the given height.
 */
const shadow = (width: number, height: number) => oval(width / 2, height - 3, width * 0.5, 9, fills.shade);

/** A place where something belongs. */
const dent = (x: number, y: number, across: number, down: number) => oval(x, y, across, down, shadowInk, 'opacity=".17"') + oval(x + 0.5, y + 1.5, across * 0.93, down * 0.86, '#FFE9C6', 'opacity=".35"');

/** Woven rods around a soft cloth. */
export function basketTray(width: number, height: number, places: readonly (readonly [x: number, y: number])[]) {
  // The basket's body starts here, and the space above belongs to the handle.
  const top = 34;
  // Rods stand 17 apart from 18 on. A width of 190 gives floor(170 / 17) = 10 rods, the last at
  // 171; rounding down keeps the last one at least 19 from the right edge.
  const weave = Array.from({ length: Math.floor((width - 20) / 17) }, (_, rod) => line(`M${18 + rod * 17} ${height - 17}V${height - 8}`, woodSide, 3)).join('');
  // From back to front: the handle's ends run to 48, behind a body that begins at 34, so they look
  // tucked in. The cloth ends 23 above the lower edge, which leaves the rods their strip beneath
  // it. Each dent lies 12 below its place.
  return (
    shadow(width, height) +
    line(`M18 ${top + 14}Q20 5 ${width / 2} 5T${width - 18} ${top + 14}`, woodSide, 9) + line(`M18 ${top + 12}Q20 4 ${width / 2} 4T${width - 18} ${top + 12}`, '#E2B071', 4.5) +
    box(2, top, width - 4, height - top - 3, 20, '#A96F38') + box(2, top, width - 4, height - top - 8, 20, '#DDA563') + weave +
    box(12, top + 9, width - 24, height - top - 32, 13, '#B98046') + box(13, top + 12, width - 26, height - top - 35, 12, '#F5E3C3') +
    places.map(([x, y]) => dent(x, y + 12, 15, 7)).join('')
  );
}

/**
 * The edge lies 4 lower than the white face of the same size, and that strip gives the plate its
 * thickness. The well is drawn with fixed amounts taken off the radii, up to 22, so both sides
 * must be longer than 44. At 200 by 120 the inner well measures 78 by 38 from its middle.
 */
export const plateTray = (width: number, height: number, rim: Paint = teal) =>
  oval(width / 2, height / 2 + 7, width / 2 - 1, height / 2 - 6, fills.shade) +
  oval(width / 2, height / 2 + 3, width / 2 - 3, height / 2 - 6, '#C6D5D6') + oval(width / 2, height / 2 - 1, width / 2 - 3, height / 2 - 6, '#FFFFFF') +
  `<ellipse cx="${width / 2}" cy="${height / 2 - 1}" rx="${width / 2 - 9}" ry="${height / 2 - 11}" fill="none" stroke="${rim.light}" stroke-width="4"/>` +
  oval(width / 2, height / 2, width / 2 - 21, height / 2 - 21, '#E3ECEB') + oval(width / 2, height / 2 + 1.5, width / 2 - 22, height / 2 - 22, '#F6FAF9');

/** Rods between two posts. */
export function abacusFrame(width: number, height: number, rods: readonly number[]) {
  // The rods are heights measured from the top. They run from 12 to width - 12, and the posts are
  // painted after them to hide their ends; the beams come last and cover the ends of the posts. A
  // rod needs a height between 19 and height - 22, or a beam hides it.
  return (
    shadow(width, height) +
    rods.map((y) => line(`M12 ${y + 1.5}H${width - 12}`, '#5E3B1E', 6) + line(`M12 ${y}H${width - 12}`, '#C08B57', 3.5)).join('') +
    box(3, 8, 15, height - 18, 6, woodSide) + box(3, 8, 13, height - 18, 6, fills.wood) + box(width - 18, 8, 15, height - 18, 6, woodSide) + box(width - 18, 8, 13, height - 18, 6, fills.wood) +
    box(0, 2, width, 17, 7, woodSide) + box(0, 2, width, 14, 7, fills.wood) + box(0, height - 22, width, 17, 7, woodSide) + box(0, height - 22, width, 14, 7, fills.wood)
  );
}

/**
 * Each dashed outline is 46 by 30 around its place: for (60, 100) it runs from 37 to 83 across and
 * from 84.5 to 114.5 down. The board is painted last, so it covers whatever reaches below height -
 * 24.
 */
export const towerBase = (width: number, height: number, places: readonly (readonly [x: number, y: number])[]) =>
  shadow(width, height) +
  places.map(([x, y]) => `<rect x="${x - 23}" y="${y - 15.5}" width="46" height="30" rx="5" fill="${shadowInk}" fill-opacity=".06" stroke="${shadowInk}" stroke-opacity=".3" stroke-width="2" stroke-dasharray="5 6"/>`).join('') +
  box(8, height - 24, width - 16, 18, 8, woodSide) + box(8, height - 24, width - 16, 14, 7, fills.wood);

/**
 * The shadow is the same thread moved 9 down. A round knob closes the left end, and two short
 * strokes spread from the right end to width - 3, so leave both ends free of beads.
 */
export const string = (width: number, y: number) =>
  line(`M8 ${y}H${width - 8}`, shadowInk, 4, 'opacity=".14" transform="translate(0 9)"') + line(`M8 ${y}H${width - 8}`, '#9C6B3F', 4) + dot(8, y, 7, woodSide) + dot(7.5, y - 0.8, 5.6, saffron.face) + line(`M${width - 10} ${y}l7 -6M${width - 10} ${y}l7 6`, '#9C6B3F', 3);

/** A market stall whose counter is free. */
export const stall = (width: number, height: number, goods: readonly (readonly [x: number, y: number])[]) =>
  shadow(width, height) + box(14, 20, 9, height - 30, 3, woodSide) + box(width - 23, 20, 9, height - 30, 3, woodSide) + box(22, 30, width - 44, height - 60, 0, '#F3DCB4') +
  goods.map(([x, y]) => at(x, y, apple.art, 0.72)).join('') +
  at(4, 2, awning(width - 8, 32));

/**
 * The front is 7 shorter than the side behind it, which leaves a dark strip below. At y 100 and
 * height 40 the side ends at 140, the front at 133 and the bright upper edge at 107.
 */
export const counter = (width: number, y: number, height: number) =>
  box(2, y, width - 4, height, 8, woodSide) + box(2, y, width - 4, height - 7, 8, fills.wood) + box(2, y, width - 4, 7, 3.5, '#FBE3BB');

/**
 * Sleepers are spread so that the first begins 4 inside the left end and the last stops 4 inside
 * the right. A width of 170 gives 10 of them, 154 / 9 or about 17.1 apart. The width must be at
 * least 25.5, enough for two, because the step divides by one less than their number.
 */
export const rail = (x: number, y: number, width: number) =>
  oval(x + width / 2, y + 12, width / 2, 6, fills.shade) +
  Array.from({ length: Math.round(width / 17) }, (_, sleeper) => box(x + 4 + sleeper * ((width - 16) / (Math.round(width / 17) - 1)), y - 2, 8, 11, 2.5, woodSide)).join('') +
  box(x, y - 2, width, 5, 2.5, woodDeep) + box(x, y - 3, width, 3.5, 1.7, '#C99A67');

/** Something may be added here. */
export const plus = (x: number, y: number, colour = coral.side) => line(`M${x - 8} ${y}H${x + 8}M${x} ${y - 8}V${y + 8}`, colour, 4.5);

/**
 * Here x and y are the middle, unlike the trays, which start from a corner. The corner radius is
 * at most half the height: a height of 20 gives 10, and from 24 on it stays 12.
 */
const outline = (x: number, y: number, width: number, height: number) =>
  `<rect x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}" rx="${Math.min(12, height / 2)}" fill="#FFF9EC" fill-opacity=".85" stroke="${coral.face}" stroke-width="3" stroke-dasharray="7 7" stroke-linecap="round"/>`;
/** Where the next piece belongs. */
export const nextPlace = (x: number, y: number, width: number, height: number) => outline(x, y, width, height) + plus(x, y);
/**
 * The same frame as the next place, with a question mark where the plus would be.
 */
export const askedPlace = (x: number, y: number, width: number, height: number) => outline(x, y, width, height) + letters('?', x, y, 28, coral.side);
/** A place whose turn comes later. */
export const laterPlace = (x: number, y: number) => dot(x, y, 4.5, shadowInk, 'opacity=".3"');

/** Wood with a hole in the shape of what belongs there. */
export const recess = (shape: keyof typeof shapes) => (width: number, height: number) =>
  oval(width / 2, height - 4, width / 2, 10, fills.shade) + box(3, 3, width - 6, height - 10, 18, woodSide) + box(3, 3, width - 6, height - 16, 18, fills.wood) +
  at(width / 2, height / 2 - 5, path(shapes[shape], '#7A4B25', 'stroke="#7A4B25" stroke-width="9" stroke-linejoin="round"') + path(shapes[shape], fills.hollow, 'stroke="#A8713D" stroke-width="5" stroke-linejoin="round" transform="translate(1 2)"'));

/** A bowl in the colour of the beads that live in it. */
export const bowl = ({ light, face, side }: Paint, sign: Toy) => (width: number, height: number) => ({
  back: oval(width / 2, height - 5, width * 0.36, 9, fills.shade) + oval(width / 2, height * 0.45, width / 2 - 3, 23, side) + oval(width / 2, height * 0.46, width / 2 - 9, 18, '#4B2A33', 'opacity=".35"'),
  front:
    path(`M3 ${height * 0.46}A${width / 2 - 3} 23 0 0 0 ${width - 3} ${height * 0.46}Q${width - 8} ${height - 8} ${width / 2} ${height - 7}Q8 ${height - 8} 3 ${height * 0.46}Z`, side) +
    path(`M3 ${height * 0.46}A${width / 2 - 3} 23 0 0 0 ${width - 3} ${height * 0.46}Q${width - 12} ${height - 13} ${width / 2 - 3} ${height - 12}Q10 ${height - 13} 3 ${height * 0.46}Z`, face) +
    line(`M13 ${height * 0.62}Q18 ${height * 0.78} 30 ${height * 0.85}`, light, 5, 'opacity=".8"') + dot(width / 2, height * 0.76, 17, '#FFF9EC') + at(width / 2, height * 0.76, sign.art, 0.68),
});
