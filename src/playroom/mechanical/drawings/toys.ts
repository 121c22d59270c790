/**
 * Twenty-two little machines, the same that lie about in the garden of rooms. Here each of them really works: whatever turns it,
 * its parts roll, rock, rise and slide as its wheels make them.
 */
import { draw, type Piece, type Surface } from '../../../lib/page/pathArt';
import { b, ball, c, gear, l, o, p, wheel, type Part, type Picture } from '../../journey/drawings/art';
import { moving } from '../../journey/drawings/things/moving';
import { drawFrog } from './friends';
import { drawMouse } from './mice';

/** What a part does while the toy's wheel turns. Lengths are units of a toy, which is 72 high and wide. */
interface Motion {
  /**
   * Turns of the part for one turn of the toy; below zero it goes the other way round.
   */
  turns?: number;
  /** To and fro, in radians; so many times in each turn. */
  rocks?: number;
  often?: number;
  /**
   * Half the way: 12 means from 12 on one side to 12 on the other. The same holds for rises.
   */
  slides?: number;
  rises?: number;
  /** Lifted by a bump, once in each turn. */
  hops?: number;
  /** From one end to the other, and again. */
  travels?: number;
  /**
   * Wider by this share while it gets lower by the same, and then the reverse.
   */
  stretches?: number;
  waves?: number;
}

/**
 * One layer of a toy. Its x and y are the point it turns, rocks and stretches around, and its
 * parts are drawn from there. What paint draws comes on top of the parts and moves with them.
 */
interface Row extends Motion {
  x?: number;
  y?: number;
  parts?: readonly Piece[];
  paint?(surface: Surface, angle: number): void;
}

/**
 * Parts from the garden may be emoji, which draw is not given here, so they are dropped.
 */
const pieces = (parts: readonly Part[]) => parts.filter((part): part is Piece => !('emoji' in part));
const still = (...parts: readonly Part[]): Row => ({ parts: pieces(parts) });
const part = (x: number, y: number, motion: Motion, ...parts: readonly Part[]): Row => ({ x, y, ...motion, parts: pieces(parts) });

/** As the garden draws it: what turns there turns here, too. */
function known(name: string): Row[] {
  // The name has to be in moving, or there is nothing to take apart. What rests comes first and so
  // lies behind all that turns.
  const { still: rests, turning = [] } = moving[name] as Picture;
  return [still(...rests), ...turning.map(({ x, y, rate, parts }) => part(x, y, { turns: rate }, ...parts))];
}
/**
 * Only the shapes, without their place or rate: the row that uses them gives its own, as the
 * worm's wheel does with 0.3 turns.
 */
const turningOf = (name: string, index = 0) => (moving[name] as Picture).turning![index]!.parts;

/** For what would otherwise hang in the air. */
const stand = still(l(c.bark, 6, 'M0 4V30'), b(c.wood, -26, 28, 52, 7, 3));

/**
 * It takes no notice of the angle: the frog moves only as its row does.
 */
const frog = (size: number) => (surface: Surface) => drawFrog(surface, 0, 0, { size });
/**
 * Goes round by her own sums, not by a turning row, which would tip her over. The path is
 * flattened, 21 across and 6 down, to match the turntable seen at a slant; a phase of π puts the
 * second mouse opposite the first.
 */
const rider = (phase: number, fur: 'white' | 'brown') => (surface: Surface, angle: number) =>
  drawMouse(surface, 21 * Math.cos(angle + phase), 12 + 6 * Math.sin(angle + phase), { fur, scarf: 'rose' }, { size: 0.42, arms: [0.7, 0.7] });

/**
 * Rows are painted in order, the hindmost first. Parts that belong together need the same motion:
 * the cam's plate and its frog both hop 9, so she stays 7 above it at every angle. Marks on a
 * screw are as far apart as they travel, 8 on the lift and 12 on the worm, so the jump back to the
 * start can't be seen and the thread seems endless.
 */
const rows: readonly (readonly [name: string, ...rows: Row[]])[] = [
  ['Gear pair', ...known('Gear pair')],
  ['Gear train', ...known('Gear train')],
  ['Belt drive', ...known('Belt drive')],
  ['Crank handle', ...known('Crank handle'), part(-31, 6, { rises: 9 }, l(c.sand, 3, 'M0-16V0'), p(c.red, 'M-7 0H7L5 12H-5Z'))],
  ['Cam follower', still(b(c.bark, -30, 26, 60, 9, 4)), part(0, -16, { hops: 9 }, l(c.steel, 5, 'M0 8V-6'), b(c.red, -17, -8, 34, 5, 2)), { x: 0, y: -23, hops: 9, paint: frog(0.4) }, part(0, 8, { turns: 1 }, ...turningOf('Cam follower'))],
  ['Lever scoop', still(p(c.blue, 'M-12 34L0 8L12 34Z')), part(0, 8, { rocks: 0.3 }, ...turningOf('Lever scoop'), ...ball(29, -27, 6, c.red))],
  ['Pulley basket', still(l(c.bark, 6, 'M-26 35V-30H16')), part(3, 4, { rises: 13 }, l(c.sand, 3, 'M0-24V4'), p(c.wood, 'M-12 4H12L8 24H-8Z'), b(c.plank, -14, 1, 28, 6, 3)), part(12, -22, { turns: 1 }, ...wheel(10, c.red, c.white, 2))],
  ['Screw lift', still(b(c.steel, -26, 26, 52, 9, 3), l(c.metal, 12, 'M0-34V26')), part(0, 0, { travels: 8 }, l(c.steel, 3, 'M-6-12L6-16M-6-4L6-8M-6 4L6 0M-6 12L6 8')), part(0, -2, { rises: 14 }, b(c.red, -28, -5, 56, 10, 4), ...ball(-14, -13, 8, c.sun)), part(0, 20, { slides: 20 }, o(c.sun, 0, 0, 5))],
  ['Conveyor belt', still(b(c.ink, -36, 4, 72, 24, 12), b(c.steel, -31, 9, 62, 14, 7)), ...[-22, 0, 22].map((x) => part(x, 16, { turns: 1 }, ...wheel(7, c.sun, c.white, 2))), part(0, -6, { travels: 46 }, b(c.clay, -10, -10, 20, 20, 3), l('#ffffff70', 3, 'M0-8V8'))],
  ['Flywheel', ...known('Flywheel')],
  ['Rack and pinion', part(0, 0, { slides: 12 }, ...pieces((moving['Rack and pinion'] as Picture).still)), part(0, -9, { rocks: 0.6 }, ...turningOf('Rack and pinion'))],
  ['Bevel gear pair', stand, ...known('Bevel gear pair'), part(9, -13, { rises: 4 }, l(c.navy, 3, 'M-6-5H6M-6 3H6'))],
  ['Worm gear', still(l(c.steel, 14, 'M-32 24H32')), part(0, 24, { travels: 12 }, l(c.shine, 4, 'M-26 6L-20-6M-14 6L-8-6M-2 6L4-6M10 6L16-6M22 6L28-6')), part(0, -8, { turns: 0.3 }, ...turningOf('Worm gear'))],
  ['Clutch', stand, ...known('Clutch')],
  ['Ratchet wheel', stand, part(-4, 4, { turns: 1 }, ...turningOf('Ratchet wheel')), part(32, -30, { rocks: 0.12, often: 6 }, l(c.steel, 7, 'M0 0L-16 16'), o(c.ink, 0, 0, 4))],
  ['Escapement toy', stand, part(0, -4, { turns: 0.5 }, ...gear(16, 8, c.violet)), part(0, -22, { rocks: 0.3 }, l(c.steel, 4, 'M0 0V44'), ...ball(0, 48, 8, c.sun), l(c.red, 6, 'M-20 8Q0-12 20 8'))],
  ['Chain drive', still(l(c.ink, 5, 'M-18-14L20-2M-16 28L20 16'), b(c.wood, -34, 29, 68, 6, 3)), part(-16, 7, { turns: 1 }, ...gear(22, 12, c.red), l(c.steel, 6, 'M0-24V24'), b(c.ink, -8, -29, 16, 7, 3), b(c.ink, -8, 22, 16, 7, 3)), part(22, 7, { turns: 2 }, ...gear(11, 7, c.steel))],
  ['Slider crank', stand, still(b(c.steel, 2, -6, 34, 22, 4)), part(18, 5, { slides: 10 }, l(c.ink, 5, 'M-24 0H0'), b(c.red, -8, -7, 16, 14, 3)), part(-14, 5, { turns: 1 }, ...wheel(19, c.blue, c.foam, 2), o(c.ink, 12, 0, 4))],
  ['Scissor linkage', stand, part(-30, 8, { stretches: 0.22 }, l(c.sun, 6, 'M0-14L18 14L36-14L54 14'), l(c.red, 6, 'M0 14L18-14L36 14L54-14'), o(c.ink, 9, 0, 3.5), o(c.ink, 27, 0, 3.5), o(c.ink, 45, 0, 3.5), ...ball(60, 0, 8, c.teal))],
  ['Toggle linkage', still(b(c.bark, -34, 22, 68, 12, 4), l(c.steel, 6, 'M-26 22L-6-8')), part(-6, -8, { rocks: 0.7 }, ...turningOf('Toggle linkage'))],
  ['Rotating turntable', still(b(c.bark, -20, 22, 40, 12, 4), o(c.navy, 0, 14, 35, 13), o(c.blue, 0, 10, 35, 13)), { paint: rider(0, 'white') }, { paint: rider(Math.PI, 'brown') }],
  ['Mechanical flag', still(b(c.bark, -26, 26, 40, 9, 4), l(c.steel, 5, 'M-14 28V-32'), ...ball(-14, -33, 5, c.sun)), part(-12, -27, { waves: 0.3 }, p(c.red, 'M0 0Q12-6 24 0T46 0V26Q34 32 23 26T0 26Z'), o(c.white, 22, 13, 6)), part(10, 22, { turns: 1 }, ...gear(10, 7, c.teal))],
];

export const toys = rows.map(([name, ...parts]) => ({ name, parts }));
export type Toy = (typeof toys)[number];

const circle = 2 * Math.PI;

/**
 * Shifts first and turns after, so a part slides along the toy's own axes however far it has
 * turned.
 */
function pose(surface: Surface, { turns, rocks = 0, often = 1, slides = 0, rises = 0, hops = 0, travels = 0, stretches, waves }: Motion, angle: number) {
  // The double remainder keeps the share of a turn between 0 and 1 even when the wheel runs
  // backwards. A quarter turn back is -0.25, which becomes 0.75; a box that travels 46 is then at
  // 34.5 - 23 = 11.5.
  const across = slides * Math.cos(angle) + (travels ? travels * ((((angle / circle) % 1) + 1) % 1) - travels / 2 : 0);
  // A hop is highest at angle 0, back down after a quarter turn, and rests until three quarters.
  const up = rises * Math.sin(angle) + hops * Math.max(0, Math.cos(angle));
  if (across || up) surface.translate(across, -up);
  if (turns || rocks) surface.rotate((turns ?? 0) * angle + rocks * Math.sin(angle * often));
  // The point at x 0 stays where it is, so the scissors reach out from their left end: 1.22 times
  // as long and 0.78 as high after a quarter turn.
  if (stretches) surface.scale(1 + stretches * Math.sin(angle), 1 - stretches * Math.sin(angle));
  // Each point moves up or down in proportion to its x. The edge at the pole keeps still while the
  // far end of the flag, at 46, swings by almost 14.
  if (waves) surface.transform(1, waves * Math.sin(angle * 2), 0, 1, 0, 0);
}

/** It stands on (x, y). */
export function drawToy(surface: Surface, { parts }: Toy, x: number, y: number, angle: number, size: number) {
  surface.save();
  surface.translate(x, y);
  surface.scale(size, size);
  // Toys are drawn around their middle. This lifts them by 35 of their own units, after the
  // scaling, so their feet meet y at any size.
  surface.translate(0, -35);
  for (const row of parts) {
    // Each row starts again from the toy's own place, or its motion would be added to the rows
    // after it.
    surface.save();
    surface.translate(row.x ?? 0, row.y ?? 0);
    pose(surface, row, angle);
    if (row.parts) draw(surface, row.parts);
    row.paint?.(surface, angle);
    surface.restore();
  }
  surface.restore();
}
