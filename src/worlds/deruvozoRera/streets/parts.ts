/** What the street is built of, standing on its ground. Light falls from the upper left; everything is in the five colours of its place. */
import { at, box, dot, line, oval, path } from '../../../pictures/shapes';
import { glint, shade } from '../../ourHome/drawings/shade';

/**
 * One object serves both the pieces here and the layers that guideSky draws around them.
 */
export interface Palette {
  /**
   * Far hills and town, and the water tank on a terrace.
   */
  hill: string;
  /**
   * Foliage, window shutters and the grass.
   */
  leaf: string;
  /**
   * Walls of a house that brings no colour of its own.
   */
  wall: string;
  /**
   * Also doors, the band at the foot of a wall, the fruit of a palm and the flowers of the verge.
   */
  roof: string;
  /**
   * Lights on crowns and leaves, window bars, rows of tiles and the strip nearest the viewer.
   */
  cream: string;
}

/**
 * The y on which things stand; up is smaller. The frame of guideSky ends at 142, which leaves 15
 * for the verge and the road's edge.
 */
export const ground = 127;

/**
 * Other street modules write the same colour out as a literal, so changing it here alone leaves
 * them behind.
 */
const dark = '#3F2A38';
/**
 * Lies outside the scaled group of its owner, so callers multiply the width by their scale
 * themselves and shift x to the right, away from the light.
 */
const underneath = (x: number, across: number) => oval(x, ground + 1, across, 3.4, dark, 'opacity=".16"');

/** A round crown: its shadow below, its light above. */
const crown = (puffs: readonly (readonly [x: number, y: number, radius: number])[], { leaf, cream }: Palette) =>
  puffs.map(([x, y, radius]) => dot(x, y, radius, leaf)).join('') +
  puffs.map(([x, y, radius]) => dot(x + radius * 0.22, y + radius * 0.3, radius * 0.76, dark, 'opacity=".1"')).join('') +
  puffs.map(([x, y, radius]) => dot(x - radius * 0.2, y - radius * 0.22, radius * 0.66, leaf)).join('') +
  puffs.map(([x, y, radius]) => dot(x - radius * 0.36, y - radius * 0.4, radius * 0.34, cream, 'opacity=".26"')).join('');

const trunk = (d: string) => line(d, '#8A6248', 5) + line(d, dark, 2, 'opacity=".18" transform="translate(1.4 0)"');

/** An old neem with room beneath it. */
export const neem = (x: number, palette: Palette, scale = 1) =>
  underneath(x + 5, 30 * scale) +
  at(x, ground, trunk('M0 0C-1 -14 2 -22 0 -34M0 -22C6 -28 10 -30 13 -36M0 -20C-6 -26 -10 -30 -13 -34') + crown([[-17, -40, 13], [16, -42, 14], [0, -52, 17], [-9, -47, 12], [10, -55, 11]], palette), scale);

/**
 * A lean of -1 mirrors trunk, leaves and fruit about the foot. Each leaf starts at the trunk's
 * top, 9 and -58, and the first ends at 9 - 24 and -58 + 8 + 5, which is -15 and -45. The last
 * two, on the right, are shaded.
 */
export const palm = (x: number, { leaf, roof }: Palette, scale = 1, lean = 1) =>
  underneath(x + 4, 15 * scale) +
  at(
    x, ground,
    `<g transform="scale(${lean} 1)">${trunk('M0 0C1 -22 3 -38 9 -58')}${[[-24, 8], [-22, -9], [-8, -19], [14, -17], [24, -4], [21, 12]]
      .map(([across, down], index) => path(`M9 -58Q${9 + across! * 0.55} ${-58 + down! - 7} ${9 + across!} ${-58 + down! + 5}Q${9 + across! * 0.5} ${-58 + down! + 2} 9 -58Z`, leaf) + (index > 3 ? shade(`M9 -58Q${9 + across! * 0.55} ${-58 + down! - 7} ${9 + across!} ${-58 + down! + 5}Q${9 + across! * 0.5} ${-58 + down! + 2} 9 -58Z`) : ''))
      .join('')}${dot(6, -55, 3, roof)}${dot(11, -54, 3, roof)}${dot(8, -52, 2.6, roof)}</g>`,
    scale,
  );

/** Broad leaves beside a kitchen wall. */
export const bananaPlant = (x: number, { leaf, cream }: Palette, scale = 1) =>
  underneath(x + 3, 16 * scale) +
  at(
    x, ground,
    line('M0 0V-20', '#8FA765', 5) +
      [[-21, -30], [-11, -42], [5, -46], [18, -36], [23, -22]]
        .map(([across, up], index) => {
          // Leaves start at -16, below the stalk's end at -20, so that no gap shows. The way back
          // bends lower than the way out, which gives the leaf its breadth.
          const d = `M0 -16Q${across! * 0.2 - 6} ${up! - 3} ${across} ${up}Q${across! * 0.9 + 4} ${up! * 0.55} 0 -16Z`;
          // Shade or light reuses the leaf's own outline and cannot spill over it; the two leaves
          // furthest right are the dark ones.
          return path(d, leaf) + (index > 2 ? shade(d, 0.12) : glint(d, 0.12)) + line(`M0 -16Q${across! * 0.35} ${up! * 0.85} ${across} ${up}`, cream, 0.8, 'opacity=".5"');
        })
        .join(''),
    scale,
  );

/**
 * The arch is a half circle, so its radius must stay half the width. With 14 and 25 the sides rise
 * 19 and the arch 7 more, and the white frame shows 2 at the sides and 3 above.
 */
const door = (x: number, colour: string, width = 14, height = 25) =>
  path(`M${x - width / 2 - 2} ${ground}v${-height + 5}a${width / 2 + 2} ${width / 2 + 2} 0 0 1 ${width + 4} 0v${height - 5}Z`, '#FFFFFF', 'opacity=".55"') +
  path(`M${x - width / 2} ${ground}v${-height + 6}a${width / 2} ${width / 2} 0 0 1 ${width} 0v${height - 6}Z`, colour) +
  line(`M${x} ${ground - 1}v${-height + 3}`, dark, 1, 'opacity=".28"') +
  // A garland over the door.
  [-6, -3, 0, 3, 6].map((step) => dot(x + step, ground - height + 4 + (9 - Math.abs(step)) / 5, 1.3, '#F2A33A')).join('') +
  box(x - width / 2 - 5, ground - 2, width + 10, 4, 1, '#FFFFFF', 'opacity=".7"');

/**
 * Here x and y are the middle of the opening. Shutters and sill make it 23 to 24 wide, so closer
 * windows would overlap.
 */
const lattice = (x: number, y: number, { leaf, cream }: Palette) =>
  box(x - 7, y - 8, 14, 16, 2, dark, 'opacity=".5"') +
  box(x - 7, y - 8, 14, 16, 2, cream, 'opacity=".35"') +
  line(`M${x - 2.4} ${y - 7}v14M${x + 2.4} ${y - 7}v14M${x - 6} ${y - 2.5}h12M${x - 6} ${y + 2.5}h12`, cream, 0.9) +
  box(x - 11.5, y - 8, 4.5, 16, 1, leaf) +
  box(x + 7, y - 8, 4.5, 16, 1, leaf) +
  shade(`M${x - 7} ${y - 8}h14v3h-14Z`, 0.25) +
  box(x - 12, y + 8, 24, 2.4, 1, '#FFFFFF', 'opacity=".65"');

/**
 * Door and windows are offsets, so a house can be moved by x alone.
 */
interface House {
  /**
   * The left wall, not the middle as for trees and people.
   */
  x: number;
  /**
   * Between the walls; the roof juts out by 7 on each side with tiles and by 3 without.
   */
  width: number;
  /**
   * From the ground to the top of the wall; a tiled roof rises 17 above that.
   */
  height: number;
  /** Tiles on a slope; without them a terrace with its water tank. */
  tiled?: boolean;
  /**
   * Replaces the palette's colour for the wall only; roof, door and base band keep theirs.
   */
  wall?: string;
  /** Where the door and the windows are, from the left wall. */
  door?: number;
  /**
   * Middles of the windows; left out, there are none.
   */
  windows?: readonly number[];
}

/**
 * Painted from back to front. The tank comes before the roof, which hides its foot, and the shade
 * on the right quarter comes before windows and door, which stay bright. The entrance is compared
 * with undefined, so an offset of 0 would still give a door.
 */
export function house({ x, width, height, tiled = false, wall, door: entrance, windows = [] }: House, palette: Palette) {
  // A height of 46 gives 127 - 46 = 81.
  const top = ground - height;
  const right = x + width;
  // For x 28, width 96 and height 46 the tiled outline runs from 21, 84 up to 37, 64, across to
  // 115 and down to 131, 84. A terrace gets a flat slab 7 high.
  const roof = tiled ? `M${x - 7} ${top + 3}L${x + 9} ${top - 17}H${right - 9}L${right + 7} ${top + 3}Z` : `M${x - 3} ${top - 6}H${right + 3}V${top + 1}H${x - 3}Z`;
  return (
    underneath(x + width / 2 + 8, width / 2 + 9) +
    (tiled ? '' : box(x + width * 0.62, top - 19, 17, 14, 3, palette.hill) + shade(`M${x + width * 0.62 + 10} ${top - 19}h5q2 0 2 2v12h-7Z`, 0.16) + box(x + width * 0.62 - 1, top - 20, 19, 3, 1.5, '#FFFFFF', 'opacity=".5"')) +
    box(x, top, width, height, 1, wall ?? palette.wall) +
    // A band of another colour where feet and rain reach.
    box(x, ground - 9, width, 9, 0, palette.roof, 'opacity=".32"') +
    shade(`M${x + width * 0.76} ${top}H${right}V${ground}H${x + width * 0.76}Z`, 0.1) +
    windows.map((place) => lattice(x + place, top + height * 0.42, palette)).join('') +
    (entrance === undefined ? '' : door(x + entrance, palette.roof)) +
    shade(`M${x} ${top}H${right}V${top + 6}H${x}Z`, 0.16) +
    path(roof, palette.roof) +
    (tiled
      ? [1, 2, 3].map((row) => line(`M${x - 7 + row * 4} ${top + 3 - row * 5}H${right + 7 - row * 4}`, palette.cream, 0.9, 'opacity=".45" stroke-dasharray="5 2.4"')).join('') +
        glint(`M${x - 7} ${top + 3}L${x + 9} ${top - 17}H${x + width * 0.45}L${x + width * 0.3} ${top + 3}Z`, 0.16)
      : box(x - 3, top - 6, width + 6, 2.2, 1, '#FFFFFF', 'opacity=".4"'))
  );
}

/** Somebody small in the distance; the arms are drawn by what they do. */
export const person = (x: number, clothes: string, skin: string, { scale = 1, arms = 'M-3 -15L-7 -8M3 -15L7 -8', hair = '#33242B' } = {}) =>
  underneath(x + 2, 7 * scale) +
  at(
    x, ground,
    line('M-2 0V-7M2 0V-7', skin, 2.2) + line(arms, skin, 2.2) + path('M-4.4 -4.5L-3.4 -16Q0 -18.500 3.400 -16L4.400 -4.500Q0 -3 -4.400 -4.500Z', clothes) + shade('M1 -17Q3 -17 3.4 -16L4.4 -4.5Q3 -4 1 -3.700Z') + dot(0, -20.5, 4, hair) + dot(0.3, -19.7, 3.3, skin),
    scale,
  );

/**
 * Takes a y of its own for its foot and casts no shadow, unlike the pieces that are fixed to the
 * ground.
 */
export const pot = (x: number, y: number, colour: string, scale = 1) =>
  at(x, y, path('M-6 0Q-9 -5 -3.500 -8.500V-11H3.500V-8.500Q9 -5 6 0Z', colour) + shade('M1 0Q6 -5 1 -8.500V-11H3.500V-8.500Q9 -5 6 0Z', 0.16) + box(-4.6, -12, 9.2, 2, 1, colour), scale);
