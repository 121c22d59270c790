/** Lumi, who keeps a pretend shop in one story and builds a robot in another. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, path } from '../../../src/pictures/shapes';
import { at, each } from '../shapes';
import type { Person } from './figure';
import { around, lit } from './pen';

const { honey, cream, rose } = inks;
const hair = '#3B2320';
const curl = '#5B3A33';

/**
 * Rows of x, y and radius around the middle of the head, running from the left side over the top
 * to the right.
 */
const cloud = [[-54, 2, 17], [-60, -22, 19], [-50, -46, 21], [-30, -66, 22], [-4, -74, 23], [24, -68, 22], [47, -50, 21], [60, -25, 19], [54, 0, 17]] as const;
/**
 * Mirrored about x 0, so change rows in pairs.
 */
const fringe = [[-38, -28, 13], [-21, -39, 13], [0, -42, 14], [21, -39, 13], [38, -28, 13]] as const;
/**
 * Drawn lying flat, from the rubber at -18 to the tip at 70, and only then tilted and moved into
 * the hair.
 */
const pencil = at(46, -58, box(-8, -6, 62, 12, 3, honey[1]) + box(-8, -6, 62, 4, 2, honey[0]) + path('M54 -6L70 0L54 6Z', '#F6D9B5') + path('M63 -3L70 0L63 3Z', '#2E2A3B') + box(-18, -6, 12, 12, 3, rose[1]), 1, -38);
/**
 * The straps end at y 50, under the bib that starts at 42, so the bib has to follow them; the
 * buttons come last, over both.
 */
const dungarees =
  lit(around([-13, -3, 0.3], [13, -3, 0.3], [34, 8], [35, 50], [37, 108, 0.2], [-37, 108, 0.2], [-35, 50], [-34, 8]), [cream[0], cream[2]], 10, 0, each([[14], [32], [50]], ([y]) => line(`M-44 ${y}Q0 ${y + 8} 44 ${y}`, '#E8845F', 8))) +
  line('M-22 0L-22 50M22 0L22 50', '#3F74A3', 10) + lit(around([-26, 42, 0.2], [26, 42, 0.2], [30, 74], [40, 82, 0.4], [40, 114, 0.2], [-40, 114, 0.2], [-40, 82, 0.4], [-30, 74]), ['#4F8CC0', '#3A6F9E'], 10, 0) + box(-15, 56, 30, 22, 5, '#3A6F9E') + dot(-22, 48, 5, honey[1]) + dot(22, 48, 5, honey[1]);

/**
 * Kept apart from the pencil so that sleepyLumi can wear the same curls without it.
 */
const curls = each(cloud, ([x, y, r]) => dot(x, y, r, hair));
/**
 * The light strokes go last, or the fringe would cover them.
 */
const forehead = path('M-46 -18C-40 -72 40 -72 46 -18Q0 -52 -46 -18Z', hair) + each(fringe, ([x, y, r]) => dot(x, y, r, hair)) + line('M-46 -50q8 -10 18 -8M-12 -66q9 -6 20 -1M26 -58q10 0 14 8', curl, 5);

/**
 * sleepyLumi spreads this, so a new field here reaches both.
 */
export const lumi: Person = {
  skin: skins[3],
  hair: [curls + pencil, forehead],
  glasses: '#FFD45C',
  clothes: dungarees,
  sleeve: cream[0],
  sleeveLength: 0.36,
  arms: 14,
  trousers: '#4F8CC0',
  shoes: 'sneakers',
  shoeColour: honey[1],
};

/**
 * The first tone is repeated as sleeve and trousers in sleepyLumi; recolour the three together.
 */
const pyjamas = lit(around([-13, -3, 0.3], [13, -3, 0.3], [34, 8], [36, 60], [42, 122, 0.2], [-42, 122, 0.2], [-36, 60], [-34, 8]), ['#C9B2EE', '#9F82D3'], 11, 2, each([[-20, 24], [12, 18], [-2, 50], [24, 56], [-26, 76], [6, 88], [28, 100], [-16, 106]], ([x, y]) => dot(x, y, 4.5, '#FFF1C4'))) + line('M-13 -1Q0 10 13 -1', '#fff', 5) + line('M0 6V118', '#8D70CB', 3);

/** Out of bed, the pencil in her hand. */
export const sleepyLumi: Person = { ...lumi, hair: [curls, forehead], clothes: pyjamas, sleeve: '#C9B2EE', sleeveLength: 0.82, trousers: '#C9B2EE', shoes: 'bare' };
