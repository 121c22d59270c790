/** What the rooms are built of: floors that come towards us, walls cut open, windows, lamps, pictures and plants. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { roomWidth } from '../../rooms';
import { fills } from '../patterns';

const { earth, cream, sky, leaf, honey, peach, rose, teal } = inks;

/**
 * Room drawings write this 395 out in their own numbers, for instance where wallpaper ends, so a
 * change here has to be followed there.
 */
const wallFoot = 395;
/**
 * From here the cut edge takes 13 more, down to 500. `cutWalls` repeats the 487.
 */
const floorEdge = 487;
/**
 * Half transparent, so it darkens whatever was painted before it; it must therefore come after the
 * surface it falls on.
 */
export const shade = 'rgba(70,40,50,.1)';
export const light = 'rgba(255,255,255,.3)';

/** Lines along the floor spread as they come nearer. */
const spread = (x: number, y: number) => Math.round(450 + (x - 450) * (1 + 0.0037 * (y - wallFoot)));
/**
 * A strip of floor between two distances. From 60 to 120, over the whole depth, it becomes 60 to
 * 120 at the wall and -73 to 8 in front; what leaves the room is cut off by the picture.
 */
const piece = (left: number, right: number, far: number, near: number) => `M${spread(left, far)} ${far}H${spread(right, far)}L${spread(right, near)} ${near}H${spread(left, near)}Z`;
/**
 * The numbers from 0 to `length - 1`; for 0 the list is empty.
 */
const count = (length: number) => Array.from({ length }, (_, index) => index);

/** The ceiling of the room below, as one sees it where the house is cut open. */
const cutEdge = box(0, floorEdge, roomWidth, 13, 0, earth[2]) + box(0, floorEdge, roomWidth, 4, 0, earth[0]);

/** `foot` is where the floor meets the wall. */
const floor = (foot: number, tone: string, pattern: string) => box(0, foot, roomWidth, floorEdge - foot, 0, tone) + pattern + box(0, foot, roomWidth, 5, 0, shade) + cutEdge;

/**
 * The floor is filled with one tone, then chosen boards get the other and each board gets one
 * joint.
 */
export function boards(tone: string, other: string, seam: string, foot = wallFoot) {
  // Eighteen boards of 50 fill the 900 of a room; the counts 9 and 18 below rest on this width.
  const width = 50;
  const board = (index: number) => piece(index * width, (index + 1) * width, foot, floorEdge);
  const joint = (index: number) => {
    // Four heights in turn, so that neighbouring joints never line up. All lie below the usual
    // foot; a `foot` beyond 418 would leave joints on the wall.
    const y = [418, 452, 436, 470][index % 4]!;
    return `M${spread(index * width, y)} ${y}H${spread((index + 1) * width, y)}`;
  };
  // The uneven step picks boards 1, 2, 4, 7, 8, 10, 13, 14 and 16, which looks less regular than
  // every second one.
  return floor(foot, tone, path(count(9).map((index) => board(index * 2 + (index % 3 ? 0 : 1))).join(''), other) + line(count(18).map(joint).join(''), seam, 1.6));
}

/**
 * The rows grow by 13, 19, 26 and 34 towards the front, in keeping with the spreading lines.
 */
const rows = [wallFoot, 408, 427, 453, floorEdge];
export function tiles(tone: string, other: string, size = 60) {
  // Only the odd fields are drawn, the others are the floor tone itself. Rounding up covers the
  // right edge even where `size` does not divide the room; a last tile that is too wide is cut
  // off.
  const chequered = [0, 1, 2, 3].flatMap((row) => count(Math.ceil(roomWidth / size)).filter((column) => (column + row) % 2).map((column) => piece(column * size, (column + 1) * size, rows[row]!, rows[row + 1]!)));
  return floor(wallFoot, tone, path(chequered.join(''), other));
}

/** Where the sun comes in and lies on the floor. */
export const sunlight = (x: number, width: number) => path(`M${x} 402H${x + width}L${x + width * 1.5 + 50} 480H${x + 50}Z`, light);

export const skirting = (tone: string) => box(0, 383, roomWidth, 12, 0, tone) + box(0, 383, roomWidth, 3, 0, light);

/** A lower wall of wood, with panels `width` apart. */
export const wainscot = (top: number, tone: string, panel: string, width = 90) => {
  // The panels start at `top + 18` and so always end at 375, 20 above the floor. A `top` of 262
  // gives 95; from 357 on nothing would be left.
  const height = wallFoot - top - 38;
  // Each panel keeps 12 free on both sides, so 90 apart means 66 wide.
  const panels = count(Math.floor(roomWidth / width)).map((index) => `M${index * width + 12} ${top + 18}h${width - 24}v${height}h${24 - width}Z`);
  return box(0, top, roomWidth, wallFoot - top, 0, tone) + path(panels.join(''), panel) + box(0, top - 5, roomWidth, 9, 4, cream[0]) + box(0, top + 4, roomWidth, 4, 0, shade);
};

/** Walls and ceiling where the house is cut open. */
export const cutWalls = box(0, 0, roomWidth, 8, 0, cream[0]) + box(8, 8, roomWidth - 16, 5, 0, shade) + path('M0 0H8V487H0ZM892 0H900V487H892Z', cream[2]) + box(8, 8, 5, 479, 0, shade);

/** What one sees from upstairs, or from the ground floor. */
const outlook = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, 4, '#BFE6F6') + oval(x + width * 0.34, y + height * 0.3, width * 0.17, 7, '#FFFFFF') + oval(x + width * 0.44, y + height * 0.26, width * 0.1, 7, '#FFFFFF') +
  path(`M${x} ${y + height}v${-height * 0.26}q${width * 0.3} ${-height * 0.2} ${width * 0.56} ${-height * 0.02}t${width * 0.44} ${-height * 0.06}v${height * 0.34}Z`, leaf[1]) +
  path(`M${x + width} ${y}h${-width * 0.3}q${width * 0.02} 13 ${width * 0.1} 12q${width * 0.02} 12 ${width * 0.1} 11q0 10 ${width * 0.1} 10Z`, leaf[2]);

/**
 * Painted from the view outwards: landscape, gleam, frame, sill. The sill lies 2 below the given
 * height and reaches 12 beyond each side, so a pot on it needs its foot at `y + height + 2`.
 */
export const casement = (x: number, y: number, width = 120, height = 110, panes = 2) => {
  // One bar fewer than panes; a single pane has none. With three panes over 308 the bars stand
  // about 102.7 and 205.3 from the left.
  const bars = count(panes - 1).map((index) => `M${x + (width * (index + 1)) / panes} ${y}V${y + height}`).join('');
  return (
    outlook(x, y, width, height) + path(`M${x + 8} ${y + height * 0.62}L${x + width * 0.32} ${y + 6}h14L${x + 8} ${y + height * 0.85}Z`, '#FFFFFF', 'opacity=".35"') +
    line(`M${x} ${y}H${x + width}V${y + height}H${x}Z${bars}`, cream[0], 9) + line(`M${x + 6} ${y + 6}H${x + width - 6}`, shade, 4) +
    box(x - 12, y + height + 2, width + 24, 9, 4, cream[0]) + box(x - 6, y + height + 11, width + 12, 5, 2, shade)
  );
};

/** Short curtains, printed by hand. */
export const printed = (x: number, y: number, width: number, height: number, tone: string) => {
  // The hem runs back in four waves, each a quarter of the width. `t` mirrors the bend before it,
  // so they hang down and rise by turns.
  const cloth = `M${x} ${y}h${width}v${height}q${-width / 8} 7 ${-width / 4} 0t${-width / 4} 0t${-width / 4} 0t${-width / 4} 0Z`;
  return path(cloth, tone) + path(cloth, fills.blockPrint);
};

/**
 * `drop` is the height at which the cord ends, not its length: 44 gives a cord of 36, since it
 * starts at the cut ceiling at 8. The bulb comes before the shade, which hides its upper half.
 */
export const hangingLamp = (x: number, tones: readonly [string, string] = [honey[2], honey[3]], drop = 44) =>
  line(`M${x} 8V${drop}`, earth[3], 3) + oval(x, drop + 25, 13, 8, '#FFF3C4') + path(`M${x - 31} ${drop + 25}Q${x - 28} ${drop - 3} ${x} ${drop - 3}T${x + 31} ${drop + 25}Z`, tones[0]) + path(`M${x + 8} ${drop - 2}Q${x + 28} ${drop + 3} ${x + 31} ${drop + 25}H${x + 14}Q${x + 17} ${drop + 8} ${x + 8} ${drop - 2}Z`, tones[1]);

/**
 * `y` is the upper surface, so whatever stands on the shelf takes the same y for its foot.
 */
export const shelf = (x: number, y: number, width: number) =>
  path(`M${x + 14} ${y + 6}h7v11q-7 0 -7 -11ZM${x + width - 21} ${y + 6}h7q0 11 -7 11Z`, earth[3]) + box(x, y, width, 7, 3, earth[2]) + box(x, y, width, 3, 1, earth[1]);

/** A pot whose leaves stand up, hang down or bush out. */
export function potted(x: number, y: number, scale = 1, kind: 'upright' | 'trailing' | 'bushy' = 'bushy', tones: readonly [string, string] = [peach[2], peach[3]]) {
  // All three kinds are built and one is picked. They are measured from the foot of the pot; the
  // trailing kind hangs below it, over the edge of a shelf.
  const leaves = {
    bushy: dot(-9, -32, 12, leaf[2]) + dot(10, -33, 13, leaf[2]) + dot(0, -43, 12, leaf[2]) + dot(-5, -40, 8, leaf[1]),
    upright: path('M-3 -20Q-22 -34 -20 -56Q-4 -44 0 -20ZM3 -20Q20 -32 20 -50Q4 -42 0 -20Z', leaf[2]) + path('M0 -20Q-11 -44 1 -66Q11 -44 0 -20Z', leaf[1]),
    trailing: line('M-7 -22Q-22 -26 -20 2M8 -22Q24 -24 21 12M-2 -22Q-8 -34 -14 -33', leaf[3], 2.5) + path('M-20 2q-9 -4 -5 -11q8 3 5 11ZM-18 -12q8 -6 10 1q-5 6 -10 -1ZM21 12q-9 -4 -5 -11q8 3 5 11ZM22 -4q8 -6 9 2q-5 5 -9 -2ZM-12 -24q-12 -2 -10 -10q10 0 10 10Z', leaf[2]) + dot(0, -27, 10, leaf[1]) + dot(9, -25, 8, leaf[2]),
  }[kind];
  // The pot follows the leaves and its rim hides where they begin.
  return at(x, y, leaves + path('M-14 -22H14L10 0H-10Z', tones[0]) + path('M4 -22H14L10 0H2Z', tones[1]) + box(-16, -25, 32, 6, 3, tones[0]), scale);
}

/**
 * `inside` is set by its middle and neither scaled nor clipped, so it must fit the frame less 12
 * each way: 58 by 50 leaves 46 by 38.
 */
export const framed = (x: number, y: number, width: number, height: number, inside: string, wood: string = earth[2]) =>
  box(x + 3, y + 5, width, height, 4, shade) + box(x, y, width, height, 4, wood) + box(x + 6, y + 6, width - 12, height - 12, 2, cream[0]) + at(x + width / 2, y + height / 2, inside);

/** Marigolds and mango leaves over a good day. */
export const toran = (x: number, y: number, length: number) => {
  // `length` counts pieces, 16 apart, not units: even places take a flower and odd ones a leaf.
  const along = count(length);
  return (
    path(along.filter((index) => index % 2).map((index) => `M${x + index * 16 - 6} ${y}q1 14 6 20q5 -6 6 -20Z`).join(''), leaf[2]) +
    line(`M${x} ${y}H${x + length * 16 - 16}`, leaf[3], 3) + line(along.filter((index) => !(index % 2)).map((index) => `M${x + index * 16} ${y + 3}h.1`).join(''), honey[2], 13)
  );
};

/**
 * Each ring covers the middle of the one before and is a fifth of the full width smaller: 250,
 * 200, 150, 100. Five tones are the limit, because a sixth would have no width.
 */
export const roundRug = (x: number, y: number, across: number, tones: readonly string[]) => tones.map((tone, ring) => oval(x, y, across * (1 - ring * 0.2), across * 0.13 * (1 - ring * 0.22), tone)).join('');

/**
 * All are drawn around the origin, as `framed` expects.
 */
export const portrait = { leaf: path('M0 14Q-14 0 0 -15Q14 0 0 14Z', leaf[2]) + line('M0 15V-6', leaf[3], 2), sun: dot(0, 2, 10, honey[1]) + path('M-20 4H20V14H-20Z', teal[1]), heart: path('M0 11C-19 -3 -8 -16 0 -6C8 -16 19 -3 0 11Z', rose[2]), boat: path('M-16 4H16L10 12H-10Z', peach[2]) + path('M-1 1V-14L13 1Z', sky[2]) };

/** A flat-woven rug with stripes, tassels and diamonds, its far edge at y. */
export function dhurrie(x: number, y: number, width: number, [ground, stripe, mark]: readonly [string, string, string]) {
  // The near edge lies 44 lower and reaches 22 further out on each side, which makes the rug lie
  // flat.
  const [depth, lean] = [44, 22];
  // `part` runs from 0 at the left end to 1 at the right. With x 452 and width 520 the far edge
  // goes from 192 to 712, the near one from 170 to 734.
  const far = (part: number) => Math.round(x + width * (part - 0.5));
  const near = (part: number) => Math.round(x + (width + lean * 2) * (part - 0.5));
  // Both edges use the same parts, so stripes lean with the sides of the rug.
  const band = (from: number, to: number) => `M${far(from)} ${y}H${far(to)}L${near(to)} ${y + depth}H${near(from)}Z`;
  const diamonds = count(7).map((index) => `M${x + (index - 3) * width * 0.1} ${y + 10}l${width * 0.035} 12l${-width * 0.035} 12l${-width * 0.035} -12Z`).join('');
  // The tassels come first, so that the rug covers their inner ends; stripes and diamonds then go
  // on the ground tone.
  return (
    line(`M${far(0) - 3} ${y + 3}L${near(0) - 3} ${y + depth - 3}M${far(1) + 3} ${y + 3}L${near(1) + 3} ${y + depth - 3}`, cream[2], 7, 'stroke-dasharray=".1 8"') +
    path(band(0, 1), ground) + path(band(0.04, 0.08) + band(0.92, 0.96), stripe) + path(band(0.1, 0.13) + band(0.87, 0.9), mark) + path(diamonds, stripe)
  );
}
