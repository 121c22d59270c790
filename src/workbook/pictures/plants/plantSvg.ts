/** The three plants of the workbook, cut open so that their roots show. Where things lie is fixed: the water and the judge follow it. */
import { inks } from '../../../pictures/palette';
import { dot, line, oval, path } from '../../../pictures/shapes';

type Spot = readonly [x: number, y: number];

const earth = { light: '#B07B50', tone: '#97633F', deep: '#7C4E31', pebble: '#D3AE86' };
const rootInk = '#FCEBC9';
const rootShade = '#E7C899';

/**
 * Later shapes cover earlier ones, so the ground comes last. The sun and the cloud are handed in
 * with it and therefore lie in front of the sky and the hills.
 */
const backdrop = (ground: string) =>
  path('M28 0H332Q360 0 360 28V332Q360 360 332 360H28Q0 360 0 332V28Q0 0 28 0Z', inks.sky[0]) +
  path('M0 198Q70 162 150 192T360 176V240H0Z', '#D3EBCB') +
  path('M0 214Q110 190 210 212T360 204V240H0Z', '#BFE0AE') +
  ground;

const sun = dot(302, 48, 30, inks.honey[0], 'opacity=".8"') + dot(302, 48, 21, inks.honey[1]);
const cloud = path('M34 66A13 13 0 0 1 40 41A20 20 0 0 1 78 38A15 15 0 0 1 96 66Z', '#FFFFFF', 'opacity=".85"');

/**
 * The heights repeat in threes: 40, 85 and 115 lie at 255, 283 and 311, then 260 begins at 255
 * again.
 */
const pebbles = [40, 85, 115, 260, 300, 325].map((x, index) => oval(x, [255, 283, 311][index % 3]!, 4, 2, earth.pebble)).join('');

/**
 * Three blades that meet at the given point, which is their foot: they rise 9, 12 and 8 above it.
 */
const tuft = (x: number, y: number) => line(`M${x - 6} ${y - 9}Q${x - 5} ${y - 3} ${x} ${y}M${x} ${y - 12}V${y}M${x + 7} ${y - 8}Q${x + 5} ${y - 3} ${x} ${y}`, inks.leaf[2], 3);

/** A wave of ground; the lower soil is deeper in colour, and damp where the water comes from. */
const garden = (damp: string) =>
  path('M0 230Q90 218 180 230T360 230V332Q360 360 332 360H28Q0 360 0 332Z', earth.tone) +
  path('M0 300Q90 276 180 302T360 292V332Q360 360 332 360H28Q0 360 0 332Z', earth.deep, 'opacity=".5"') +
  damp +
  pebbles +
  line('M3 230Q90 218 180 230T357 230', inks.leaf[2], 7) +
  line('M3 227.5Q90 215.5 180 227.5T357 227.5', inks.leaf[1], 3.4) +
  tuft(46, 223) +
  tuft(306, 234) +
  tuft(330, 233);

/**
 * The water's way begins at 102, 292, inside this patch. Each drop has its tip 8 above its point
 * and closes below in an arc from right to left: for 70, 290 the tip is at 282 and the arc runs
 * from 75 to 65 at height 293.
 */
const wet =
  oval(92, 296, 42, 21, '#5F4A4E', 'opacity=".55"') +
  [[70, 290], [84, 305], [106, 309]].map(([x, y]) => path(`M${x} ${y! - 8}C${x! + 5} ${y! - 2} ${x! + 6} ${y! + 1} ${x! + 5} ${y! + 3}A5.4 5.4 0 0 1 ${x! - 5} ${y! + 3}C${x! - 6} ${y! + 1} ${x! - 5} ${y! - 2} ${x} ${y! - 8}Z`, inks.sky[1])).join('');

/** Its light half lies towards the sun's side of the page, its vein in the middle. */
export function leaf([x, y]: Spot, [tipX, tipY]: Spot, plump = 0.3) {
  const [along, across] = [tipX - x, tipY - y];
  // A point beside the line from base to tip, with both measures as shares of its length. For the
  // leaf from 179, 174 to 104, 126, a way of 0.5 and an out of 0.3 give 155.9 127.5, above the
  // middle of the line.
  const spot = (way: number, out: number) => `${(x + along * way - across * out).toFixed(1)} ${(y + across * way + along * out).toFixed(1)}`;
  // One edge from base to tip; the other side's sign gives its mirror image.
  const half = (side: number) => `M${x} ${y}C${spot(0.12, side * plump)} ${spot(0.62, side * plump * 1.15)} ${tipX} ${tipY}`;
  // A positive out points up on a leaf that grows to the left and down on one that grows to the
  // right, so the sign turns with the direction.
  const upper = along > 0 ? -1 : 1;
  // The vein bends slightly into the light half and ends at 86 per cent, short of the tip.
  const vein = `${spot(0.45, upper * 0.03)} ${spot(0.86, 0)}`;
  return path(`${half(upper)}L${x} ${y}Z`, inks.leaf[1]) + path(`${half(-upper)}L${x} ${y}Z`, inks.leaf[2]) + line(`M${x} ${y}Q${vein}`, inks.leaf[0], 3);
}

/**
 * The side roots go first, so that the main ones cover the places where they join.
 */
const roots = (main: string, side: string, width: number) => line(side, rootShade, width) + line(main, rootInk, width);

/**
 * The drops run along these shapes: down the left root's points 120, 292 and 150, 266, up the stem
 * at 180 and out along the right leaf. Whoever moves one of them must also move the legs in
 * waterPath and the arrows in Water.
 */
const modelPlant =
  backdrop(sun + cloud + garden(wet)) +
  roots('M180 230Q167 256 150 266L120 292M180 230Q198 262 228 286M180 230V316', 'M150 266L126 264M207 270L245 269M180 283L204 312', 5) +
  line('M180 230V91', inks.leaf[2], 14) +
  line('M177 226V92', inks.leaf[1], 5) +
  leaf([179, 174], [104, 126]) +
  leaf([181, 128], [266, 119]) +
  leaf([180, 92], [170, 46], 0.34);

/**
 * The light spot is moved up and to the left, yet stays inside: its shift of about 0.27 and its
 * size of 0.7 add up to less than one radius.
 */
const petal = (x: number, y: number, radius: number) => dot(x, y, radius, inks.rose[1]) + dot(x - radius * 0.18, y - radius * 0.2, radius * 0.7, inks.rose[0], 'opacity=".75"');

/**
 * The petals hide the top of the stem, and the honey dots come last to cover the place where the
 * petals meet.
 */
const floweringPlant =
  backdrop(sun + cloud + garden('')) +
  roots('M185 230Q195 270 227 303M185 230Q165 269 145 315', 'M189 243L187 253L201 317M164 277L117 288M212 285L249 279M152 299L126 326', 5) +
  line('M185 230Q181 169 198 81', inks.leaf[2], 10) +
  line('M183 226Q179 169 195 90', inks.leaf[1], 3.4) +
  leaf([187, 182], [121, 139]) +
  leaf([190, 150], [259, 111]) +
  petal(197, 69, 23) +
  petal(218, 82, 21) +
  petal(204, 102, 20) +
  petal(180, 92, 21) +
  dot(194, 85, 13, inks.honey[2]) +
  dot(192.5, 83.5, 10, inks.honey[1]);

const roundLeaf = (x: number, y: number, across: number, down: number, turn: number) => {
  // The vein follows the longer radius for 80 per cent: 39 by 20 gives 31.2 sideways, 21 by 41
  // gives 32.8 up and down.
  const [longX, longY] = across > down ? [across * 0.8, 0] : [0, down * 0.8];
  // The leaf is drawn around 0, 0, so the turn goes about its own middle before it is moved into
  // place.
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${oval(0, 0, across, down, inks.leaf[2])}${oval(-across * 0.07, -down * 0.1, across * 0.9, down * 0.84, inks.leaf[1])}${line(`M${-longX} ${-longY}L${longX} ${longY}`, inks.leaf[0], 3)}</g>`;
};

/**
 * This plant has its own ground, level at 225 instead of the garden's wave around 230, so its stem
 * and roots begin there.
 */
const branchingPlant =
  path('M26 0H334Q360 0 360 26V334Q360 360 334 360H26Q0 360 0 334V26Q0 0 26 0Z', inks.peach[0]) +
  path('M0 205Q90 172 190 200T360 188V230H0Z', '#F6D8B8') +
  cloud +
  path('M0 225H360V334Q360 360 334 360H26Q0 360 0 334Z', earth.tone) +
  path('M0 305Q100 286 190 306T360 298V334Q360 360 334 360H26Q0 360 0 334Z', earth.deep, 'opacity=".5"') +
  [[44, 262], [62, 336], [300, 252], [318, 318], [148, 338]].map(([x, y]) => oval(x!, y!, 5, 2.6, earth.pebble)).join('') +
  line('M3 225H357', inks.leaf[2], 6) +
  roots('M175 225Q150 252 117 287M175 225L190 325M175 225Q215 260 262 292', 'M149 252L108 253M214 260L241 325M117 287L85 313', 6) +
  line('M175 166L112 111M175 141L245 89', inks.earth[2], 10) +
  line('M175 225V103', inks.earth[2], 10) +
  line('M172.5 222V108', inks.earth[1], 3.4) +
  roundLeaf(111, 99, 39, 20, 28) +
  roundLeaf(249, 80, 40, 23, -28) +
  roundLeaf(171, 89, 21, 41, 0);

/**
 * Water lays its drops over the picture in the same 360 by 360 box; another size here would part
 * the two.
 */
const svg = (art: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 360">${art}</svg>`;

export const plantSvgs = { model: svg(modelPlant), flowering: svg(floweringPlant), branching: svg(branchingPlant) } as const;
