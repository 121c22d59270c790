/** The workshop itself: two floors to a room, each with paint of its own. */
import { draw, oval, place, type Piece, type Surface } from '../../../lib/page/pathArt';
import { COLUMN, LOWER, UPPER } from '../machine';
import { tones, type Tone } from './tones';
import { plate, toothed } from './wheels';

/**
 * The wall's paint runs from top to bottom, and bottom also colours the seams and old gears. It
 * needs six digits, because paintWall puts an opacity behind it.
 */
interface Floor {
  top: string;
  bottom: string;
  /** Planks along the foot of the wall. */
  foot: string;
}

/** What each room has on its walls: the upper floor, and the one below. */
const rooms: readonly (readonly [Floor, Floor])[] = [
  [{ top: '#D9825A', bottom: '#A04A35', foot: '#8C3E2E' }, { top: '#A04C3E', bottom: '#6C302F', foot: '#5A2628' }],
  [{ top: '#545AA2', bottom: '#33366F', foot: '#2A2C5E' }, { top: '#4A9A94', bottom: '#276468', foot: '#1F5258' }],
  [{ top: '#A9D9E6', bottom: '#6AAFCB', foot: '#4F93B2' }, { top: '#EBA583', bottom: '#BC6650', foot: '#A45542' }],
  [{ top: '#B195DB', bottom: '#7557A8', foot: '#614590' }, { top: '#C9667F', bottom: '#83395B', foot: '#6E2E50' }],
  [{ top: '#CFE3A4', bottom: '#94BC6C', foot: '#7BA656' }, { top: '#E9BF84', bottom: '#BC8450', foot: '#A67142' }],
  [{ top: '#F8CE80', bottom: '#DE9450', foot: '#C87B3E' }, { top: '#5C78B6', bottom: '#34477F', foot: '#2A3A6C' }],
];

/** Old gears, long since part of the wall. */
const ghosts: readonly (readonly [x: number, y: number, teeth: number, size: number])[][] = [
  [[64, 130, 9, 1.5], [430, 360, 8, 1.3], [250, 960, 9, 1.7]],
  [[410, 330, 9, 1.5], [60, 470, 8, 1], [300, 770, 10, 1.9]],
  [[430, 200, 9, 1.3], [60, 640, 8, 1.4], [420, 960, 9, 1.3]],
  [[70, 160, 8, 1.3], [440, 420, 8, 1.2], [430, 680, 9, 1.5]],
  [[420, 330, 9, 1.4], [200, 340, 8, 1.2], [220, 920, 9, 1.6]],
  [[250, 330, 10, 1.8], [60, 650, 8, 1.4], [440, 900, 9, 1.5]],
];

const { width, height } = COLUMN;
/** A little of the next room is under the edge, or its last pixels would stay half empty. */
const full = width + 2;
/**
 * How thick the floor between the rooms is; the posts below start under it.
 */
const floorHigh = 44;

function wall(surface: Surface, top: number, bottom: number, { top: light, bottom: dark, foot }: Floor) {
  // The paint runs 90 to the side on its way down, so the light seems to fall at a slant.
  const paint = surface.createLinearGradient(0, top, 90, bottom);
  paint.addColorStop(0, light);
  paint.addColorStop(1, dark);
  surface.fillStyle = paint;
  surface.fillRect(0, top, full, bottom - top);
  const planks = bottom - 58;
  // A board 7 high closes the planks at the top. Five seams divide them into six, each drawn 1.5
  // to either side of its line and starting below that board.
  draw(surface, [plate(foot, 0, planks, full, 58, 0), plate(dark, 0, planks, full, 7, 0), ...[83, 167, 250, 333, 417].map((x) => plate(dark, x - 1.5, planks + 10, 3, 48, 0))]);
}

/**
 * Things stand at top. The soft shadow lies on the wall above it, the copper below, with its
 * brightest edge uppermost.
 */
function floor(surface: Surface, top: number) {
  const [light, main, , deep] = tones.copper;
  draw(surface, [plate('#2A10142E', 0, top - 8, full, 8, 0), plate(deep, 0, top, full, floorHigh + 4, 0), plate(main, 0, top, full, 11, 0), plate(light, 0, top, full, 3, 0)]);
  for (const x of [62, 187, 312, 437]) draw(surface, [[main, oval(x, top + 28, 6.5)], [light, oval(x - 1.5, top + 26, 3)]]);
}

/** One post stands between two rooms; each paints its half. */
function post(surface: Surface, x: number, top: number, bottom: number) {
  const [light, main, dark, deep] = tones.earth;
  // The post is 18 wide with x in its middle, and its shadow reaches 8 further to the right. Every
  // room uses the same earth tones, so the halves match where two rooms meet.
  draw(surface, [plate('#2A101426', x - 9, top, 26, bottom - top, 0), plate(dark, x - 9, top, 18, bottom - top, 0), plate(main, x - 9, top, 5, bottom - top, 0)]);
  for (const y of [top + 14, bottom - 20]) draw(surface, [plate(deep, x - 13, y - 8, 26, 20, 5), plate(dark, x - 13, y - 9, 26, 16, 5), [light, oval(x - 2, y - 2, 3)]]);
}

/**
 * Paints from back to front: walls, old gears, posts, the beam under the ceiling, then floors,
 * which cover the feet of the posts. The column must have an entry in both rooms and ghosts.
 */
export function paintWall(surface: Surface, column: number) {
  const [upper, lower] = rooms[column]!;
  wall(surface, 0, UPPER, upper);
  wall(surface, UPPER, LOWER, lower);
  for (const [x, y, teeth, size] of ghosts[column]!) {
    // A gear takes the deep paint of the floor it hangs on, at 66, which is 0.4 of full opacity,
    // so it is barely darker than the wall.
    const colour = y < UPPER ? upper.bottom : lower.bottom;
    place(surface, x, y, () => draw(surface, [[`${colour}66`, `${toothed(teeth)}${oval(0, 0, teeth * 2.6)}`]]), { size, turn: 0.2 });
  }
  // The lower posts begin beneath the copper floor, while the upper ones start at the very top and
  // have their heads hidden by the beam.
  for (const [top, bottom] of [[0, UPPER], [UPPER + floorHigh, LOWER]] as const) for (const x of [0, width]) post(surface, x, top, bottom);
  const [light, , dark, deep] = tones.earth;
  draw(surface, [plate('#2A101426', 0, 20, full, 10, 0), plate(deep, 0, 0, full, 22, 0), plate(dark, 0, 0, full, 17, 0), plate(light, 0, 15, full, 2, 0)]);
  floor(surface, UPPER);
  floor(surface, LOWER);
  surface.fillStyle = deep;
  surface.fillRect(0, height - 2, full, 2);
}

/** A shelf with its two brackets; things stand on its upper edge. */
export const shelf = (x: number, y: number, across: number, tone: Tone = 'earth'): Piece[] => {
  const [light, main, dark, deep] = tones[tone];
  // Shadow and brackets come before the board, which hides their upper ends. The brackets are 10
  // wide and 14 in from each end: a shelf at 100 that is 120 across has them at 114 to 124 and 196
  // to 206. It takes more than 48 across to keep them apart.
  return [
    plate('#2A101426', x + 4, y + 9, across, 10, 4), [deep, `M${x + 14} ${y + 8}h10l-10 20ZM${x + across - 14} ${y + 8}h-10l10 20Z`],
    plate(dark, x, y, across, 12, 5), plate(main, x, y, across, 7, 4), plate(light, x + 4, y + 1, across - 8, 2, 1),
  ];
};

/** An arched window with a pierced stone screen, as old houses have it; the sky shines through. */
export function archWindow(x: number, y: number, size: number, sky: readonly [string, string]): Piece[] {
  // Half as wide as w tells twice over, with its foot h below the middle and its tip 1.1 h above.
  // The sides are straight up to a quarter of h above the middle, then bend inwards.
  const arch = (w: number, h: number) => `M${x - w} ${y + h}V${y - h * 0.25}Q${x - w} ${y - h * 0.85} ${x} ${y - h * 1.1}Q${x + w} ${y - h * 0.85} ${x + w} ${y - h * 0.25}V${y + h}Z`;
  const w = 34 * size;
  const h = 48 * size;
  // Nine holes, three by three. At size 1 they are 17.7 apart across, in rows at about -20, 4 and
  // 28 from the middle; the added 0.18 h keeps them clear of the narrow tip.
  const stars = [-1, 0, 1].flatMap((across) => [-0.6, -0.1, 0.4].map((down) => [x + across * w * 0.52, y + down * h + h * 0.18] as const));
  // Each arch is a little smaller than the one before and leaves a rim of it showing. These rims
  // keep their width at any size, while the opening grows.
  return [
    ['#2A10142E', arch(w + 6, h + 6)], [tones.earth[3], arch(w + 5, h + 4)], [tones.earth[1], arch(w + 2, h + 2)], [sky[0], arch(w - 3, h - 3)],
    [`${sky[1]}`, stars.map(([at, down]) => oval(at, down, 6.5 * size)).join('')],
    [tones.earth[1], `M${x - w} ${y + h * 0.02}H${x + w}M${x} ${y - h}V${y + h}`, 4],
    plate(tones.earth[2], x - w - 10, y + h, 2 * w + 20, 9, 4),
  ];
}

/** Marigolds and mango leaves on a string, as they hang over a door on feast days. */
export function garland(x: number, y: number, across: number): Piece[] {
  const swag = 5;
  // A whole number of swags, each of five steps of about 26, so both ends hang at nail height. For
  // 260 across it gives two swags and ten steps. It needs at least 65 across: less rounds to no
  // steps at all, and the places can't be worked out.
  const count = swag * Math.round(across / (26 * swag));
  // The remainder starts the sine again at every fifth spot. Within a swag the spots hang 0, 8.8,
  // 14.3, 14.3 and 8.8 below y.
  const spots = Array.from({ length: count + 1 }, (_, place) => [x + (across * place) / count, y + 15 * Math.sin((Math.PI * (place % swag)) / swag)] as const);
  // Every second spot has a leaf under its flower. With the leaves painted first, the flowers hide
  // where they are tied on.
  const [bright, deep] = [spots.filter((_, place) => place % 2 === 0), spots.filter((_, place) => place % 2)];
  const flowers = (some: typeof spots, size: number) => some.map(([at, down]) => oval(at, down, size)).join('');
  return [
    [tones.leaf[3], `M${spots.map(([at, down]) => `${at} ${down}`).join('L')}`, 2],
    [tones.leaf[2], deep.map(([at, down]) => `M${at} ${down + 4}Q${at - 8} ${down + 18} ${at} ${down + 32}Q${at + 8} ${down + 18} ${at} ${down + 4}Z`).join('')],
    [tones.honey[2], flowers(bright, 9)], [tones.honey[1], flowers(bright, 6)], [tones.peach[3], flowers(deep, 8)], [tones.peach[2], flowers(deep, 5)],
  ];
}

/** A paper kite that waits for wind. */
export function kite(x: number, y: number, size: number, tone: Tone, other: Tone): Piece[] {
  const [top, right, bottom, left] = [`${x} ${y - 34 * size}`, `${x + 28 * size} ${y}`, `${x} ${y + 34 * size}`, `${x - 28 * size} ${y}`];
  // The shadow goes first, down and to the right. Then the whole kite gets the first tone, its
  // right half a deeper one, and the two lower quarters the other tone, light and deep again. The
  // sticks must come after these, or the quarters would cover them.
  return [
    ['#2A10141C', `M${x + 6} ${y - 26 * size}L${x + 6 + 28 * size} ${y + 8}L${x + 6} ${y + 8 + 34 * size}L${x + 6 - 28 * size} ${y + 8}Z`],
    [tones[tone][1], `M${top}L${right}L${bottom}L${left}Z`], [tones[tone][2], `M${top}L${right}L${bottom}Z`], [tones[other][1], `M${left}L${bottom}L${x} ${y}Z`], [tones[other][2], `M${x} ${y}L${right}L${bottom}Z`],
    [tones.cream[1], `M${top}L${bottom}M${left}Q${x} ${y - 16 * size} ${right}`, 2], [tones[tone][2], `M${x} ${y + 34 * size}l${-8 * size} ${16 * size}h${16 * size}Z`],
  ];
}
