/*
 * Builds every house as a list of pieces, back to front, from a paint and whether it is open.
 * drawHouse packs kind, paint and state into one string; the stamp takes it apart again and calls
 * the matching recipe. The recipes share helpers for roof, shutters, door and shadow. What moves
 * is kept out of the stamp: drawSails and drawBeam add it at heights that must fit the mill and
 * the lighthouse, and belong after the house, as later paint covers earlier.
 */
import { box, draw, oval, type Piece, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { House } from '../land/district';
import { blue, brick, cream, gold, ink, pink, red, shade, stone, teal, violet, wood } from './colours';

/** Wall, its shaded side, and shutters: lime wash in the colours of an old trading town. */
export const paints = [
  ['#f7d48a', '#e5b261', teal[2]],
  ['#9fd6cb', '#74b8b0', red[1]],
  ['#f6bdb0', '#e0938c', blue[2]],
  ['#fbf0da', '#e4cfae', violet[2]],
  ['#b9c9ec', '#93a6d4', gold[2]],
  ['#cfdf9f', '#a9c077', brick[2]],
] as const;

/**
 * One row of paints. The lighthouse uses only the shutter colour.
 */
type Paint = readonly [wall: string, side: string, shutters: string];
/**
 * Coordinates are relative to the house's own point, with y negative above it. The order of the
 * pieces is the order of painting.
 */
type Draw = (paint: Paint, open: boolean) => readonly Piece[];

/** Rows of round clay tiles from eaves to ridge. */
function tiles(left: number, right: number, eaves: number, ridge: number, lean: number): Piece[] {
  const rows = 4;
  const edges = Array.from({ length: rows }, (_, row) => {
    // The 0.55 keeps rows off both eaves and ridge. For the market, with eaves at -36 and ridge at
    // -66, the first row lies at -36 - 30 * 0.1375, about -40.1.
    const part = (row + 0.55) / rows;
    const y = eaves + (ridge - eaves) * part;
    return { from: left + lean * part + 2, to: right - lean * part - 2, y };
  });
  const waves = edges.map(({ from, to, y }) => {
    // Rounds to whole tiles and then stretches them to fill the row: 88.15 wide gives 13 tiles of
    // about 6.8. A row under 3.5 wide would round to none and divide by zero.
    const count = Math.round((to - from) / 7);
    const wide = (to - from) / count;
    return `M${from} ${y}${`q${wide / 2} 3 ${wide} 0`.repeat(count)}`;
  });
  // The dark shape reaches 3 lower than the roof over it and shows as a thick edge at the eaves.
  // The suffixes aa and bb are alpha digits, which need six-digit colours before them.
  return [
    [brick[2], `M${left} ${eaves + 3}L${left + lean} ${ridge}H${right - lean}L${right} ${eaves + 3}Z`],
    [brick[1], `M${left} ${eaves}L${left + lean} ${ridge}H${right - lean}L${right} ${eaves}Z`],
    [`${brick[0]}aa`, `M${left} ${eaves}L${left + lean} ${ridge}H${left + lean + (right - left) * 0.3}L${left + (right - left) * 0.26} ${eaves}Z`],
    [`${brick[2]}bb`, waves.join(''), 1.3],
    [brick[0], `M${left + lean} ${ridge}H${right - lean}`, 3],
  ];
}

/**
 * x is the middle of the window and y the top of its pane. With both leaves it takes 9.5 to each
 * side.
 */
const shutter = (x: number, y: number, colour: string, lit: boolean): Piece[] => [
  [lit ? '#ffe9a3' : '#5d5a70', box(x - 4.5, y, 9, 13, 1.5)],
  [colour, `${box(x - 9.5, y - 0.6, 4.6, 14, 1)}${box(x + 4.9, y - 0.6, 4.6, 14, 1)}`],
  [cream[0], `M${x - 5} ${y + 14.4}H${x + 5}`, 2],
];

/**
 * x is the middle and foot the threshold; the frame rises 3 above the opening. With foot 14 and
 * the usual height of 25 the opening ends at -11 and the frame at -14. An open door shows one leaf
 * swung out to the left, a shut one a middle line and two knobs.
 */
const door = (x: number, foot: number, colour: string, open: boolean, high = 25): Piece[] => [
  [cream[0], `M${x - 9.5} ${foot}V${foot - high + 7}Q${x - 9.5} ${foot - high - 3} ${x} ${foot - high - 3}T${x + 9.5} ${foot - high + 7}V${foot}Z`],
  [open ? '#ffd98a' : colour, `M${x - 7} ${foot}V${foot - high + 8}Q${x - 7} ${foot - high} ${x} ${foot - high}T${x + 7} ${foot - high + 8}V${foot}Z`],
  ...(open
    ? ([[colour, `M${x - 7} ${foot}V${foot - high + 8}L${x - 13} ${foot - high + 11}V${foot + 3}Z`]] as Piece[])
    : ([[ink, `M${x} ${foot - 1}V${foot - high + 1}`, 0.8], [gold[0], `${oval(x - 2, foot - 10, 0.9)}${oval(x + 2, foot - 10, 0.9)}`]] as Piece[])),
];

/**
 * The shadow on the ground, falling to the right. It has to be first in a list, or it would darken
 * the walls.
 */
const ground = (left: number, right: number): Piece => [shade, `M${left} 12L${right} 12L${right + 22} 18L${left + 20} 20Z`];

/** Boats are mended here, under palm leaves. */
const shed: Draw = ([wall, side, trim], open) => [
  ground(-38, 40),
  [side, box(-38, -26, 78, 40, 2)],
  [wall, box(-38, -26, 66, 40, 2)],
  [wood[3], 'M-32 14V-14Q-32 -20 -26 -20H2Q8 -20 8 -14V14Z'],
  ...(open ? ([['#ffd98a', 'M-29 14V-13Q-29 -17 -25 -17H1Q5 -17 5 -13V14Z']] as Piece[]) : []),
  // A boat on its blocks, with a painted eye.
  [wood[2], 'M-30 1Q-12 7 7 -2Q4 11 -5 12H-20Q-28 9 -30 1Z'],
  [trim, 'M-30 1Q-12 7 7 -2L6.2 2Q-12 10 -29 5Z'],
  [cream[0], oval(-1, 4.4, 1.8)],
  [ink, oval(-0.6, 4.4, 0.8)],
  ...shutter(23, -16, trim, open),
  // Nets hang out to dry, with their floats.
  [`${teal[2]}99`, 'M12 2Q20 12 36 1M12 5Q20 15 36 4M15 4L22 12M22 7L30 9M29 6L24 12', 1],
  [gold[1], [13, 19, 25, 31, 36].map((x, index) => oval(x, [2, 6.4, 7, 5, 1][index]!, 1.8)).join('')],
  [wood[3], 'M-46 -22L-24 -62H26L46 -22Z'],
  ['#d9b36b', 'M-46 -25L-24 -62H26L46 -25Z'],
  ['#eccb86', 'M-46 -25L-24 -62H0L-10 -25Z'],
  ['#b98d4c', [-36, -27, -18, -9, 0, 9, 18, 27, 36].map((x) => `M${x} -25L${x * 0.62} -60`).join(''), 1.2],
  ['#b98d4c', 'M-35 -43H36', 1.4],
  ['#c79d58', [-42, -34, -26, -18, -10, -2, 6, 14, 22, 30, 38].map((x) => `M${x} -26l2 6l2 -6Z`).join('')],
  ['#f6dda0', 'M-24 -62H26', 3.4],
];

/** Fruit, flowers and this morning's fish under striped cloth. */
const market: Draw = ([wall, side, trim], open) => [
  ground(-42, 42),
  [side, box(-42, -38, 84, 50, 2)],
  [wall, box(-42, -38, 72, 50, 2)],
  ['#6b5662', 'M-36 12V-10Q-36 -20 -26 -20T-16 -10V12ZM-11 12V-10Q-11 -20 -1 -20T9 -10V12ZM14 12V-10Q14 -20 24 -20T34 -10V12Z'],
  ...(open ? ([['#ffd98a', 'M-8 12V-9Q-8 -17 -1 -17T6 -9V12Z']] as Piece[]) : []),
  // Bananas, marigolds and a basket scale.
  [gold[0], 'M-30 -13q-3 8 2 12M-26 -14q-1 8 1 13M-22 -13q3 7 -1 12', 3],
  [gold[2], 'M20 -13V0M25 -13V3M30 -13V-1', 2.8],
  [red[1], 'M22.5 -13V1M27.6 -13V1', 2.4],
  ...tiles(-48, 48, -36, -66, 14),
  [trim, box(-14, -54, 28, 14, 3)],
  // A fish needs no letters.
  [cream[0], 'M-9 -47Q-1 -53 6 -47L11 -51V-43L6 -47Q-1 -41 -9 -47Z'],
  [trim, oval(-4.6, -47.8, 1)],
  [shade, 'M-45 -22H45V-14H-45Z'],
  [cream[0], 'M-44 -34H44L47 -18Q41 -13 35.5 -18Q29.5 -13 23.5 -18Q17.6 -13 11.7 -18Q5.8 -13 0 -18Q-5.8 -13 -11.7 -18Q-17.6 -13 -23.5 -18Q-29.5 -13 -35.5 -18Q-41 -13 -47 -18Z'],
  [red[1], [-35.5, -11.7, 11.7, 35.5].map((x) => `M${x * 0.93 - 5.4} -34h11l.6 16q-6 5 -12 0Z`).join('')],
];

/**
 * The gable with the letter follows the roof tiles in the list, because it stands in front of them
 * and hides their middle.
 */
const post: Draw = ([wall, side, trim], open) => [
  ground(-38, 40),
  [side, box(-38, -40, 78, 54, 2)],
  [wall, box(-38, -40, 67, 54, 2)],
  [cream[0], 'M-38 11H40M-38 -12H40', 2.4],
  ...shutter(-25, -7, trim, open),
  ...shutter(25, -7, trim, open),
  ...shutter(-25, -32, trim, open),
  ...shutter(25, -32, trim, open),
  ...door(0, 14, red[1], open),
  ...(open ? ([['#ffe08055', 'M-12 14L-20 24H20L12 14Z']] as Piece[]) : []),
  ...tiles(-45, 46, -38, -62, 13),
  [red[2], 'M-15 -40V-62L0 -74L15 -62V-40Z'],
  [red[1], 'M-15 -40V-62L0 -74V-40Z'],
  [cream[0], box(-9, -59, 18, 12, 2)],
  [red[1], 'M-8 -58L0 -51L8 -58', 1.8],
  [gold[1], 'M-17 -61L0 -75L17 -61', 3.4],
  [cream[0], 'M-12 -15H12V-18H-12Z'],
];

/**
 * Open, the left gate is lit and the right one shows the waiting tram; shut, both take the shutter
 * colour and get panel lines. The three roof teeth are 31 wide but only 29 apart, so each overlaps
 * its neighbour by 2 and no gap opens between them.
 */
const depot: Draw = ([wall, side, trim], open) => [
  ground(-42, 42),
  [side, box(-42, -34, 84, 48, 2)],
  [wall, box(-42, -34, 71, 48, 2)],
  [cream[0], 'M-35 14V-9Q-35 -22 -22 -22T-9 -9V14ZM9 14V-9Q9 -22 22 -22T35 -9V14Z'],
  [open ? '#ffd98a' : trim, 'M-32 14V-8Q-32 -19 -22 -19T-12 -8V14Z'],
  [open ? '#6b5662' : trim, 'M12 14V-8Q12 -19 22 -19T32 -8V14Z'],
  // The second tram waits inside.
  ...(open
    ? ([[teal[1], box(13.5, -6, 17, 19, 3)], [cream[0], box(13.5, -6, 17, 8, 3)], [blue[0], `${box(15.5, -4, 5.6, 6, 1)}${box(22.8, -4, 5.6, 6, 1)}`], [gold[0], oval(22, 8, 2)]] as Piece[])
    : ([[`${ink}55`, 'M-22 13V-18M22 13V-18M-32 -2H-12M12 -2H32', 1.2]] as Piece[])),
  [wood[2], `${box(-4.5, 0, 11, 12, 1)}${box(-2, -10, 9, 10, 1)}`],
  [wood[0], 'M-4 3H6M-4 8H6M-1.5 -7H6.5M-1.5 -3H6.5', 1.2],
  // A saw-tooth roof with windows to the north.
  ...[-44, -15, 14].flatMap((x): Piece[] => [
    [brick[2], `M${x} -30V-58L${x + 31} -36V-30Z`],
    [brick[1], `M${x} -33V-58L${x + 31} -36V-33Z`],
    [open ? '#ffe9a3' : blue[0], `M${x + 3} -36V-51L${x + 21} -37.5V-36Z`],
    [brick[0], `M${x} -58L${x + 31} -36`, 2.6],
  ]),
];

/**
 * Tower and stripes have fixed colours; the paint changes only the door. The middle of the lamp
 * room lies near -95, where drawBeam starts its light, so move both together.
 */
const light: Draw = ([, , trim], open) => [
  ['#3f3a4a38', 'M-16 10L30 20L60 14L16 2Z'],
  [stone[2], oval(0, 10, 32, 9)],
  [stone[0], oval(0, 7, 32, 9)],
  [cream[0], 'M-17 8L-11 -82H11L17 8Q0 14 -17 8Z'],
  [red[1], 'M-15.5 -14L-14 -36Q0 -31 14 -36L15.5 -14Q0 -9 -15.5 -14ZM-12.6 -58L-11.4 -76Q0 -72 11.4 -76L12.6 -58Q0 -54 -12.6 -58Z'],
  ['#3f3a4a2b', 'M4 11Q12 11 17 8L11 -82H3Z'],
  [trim, 'M-6 10V-2Q-6 -9 0 -9T6 -2V11Q0 12 -6 10Z'],
  [ink, `${box(-3, -48, 6, 8, 2.6)}${box(-2.6, -26, 5.2, 7, 2.4)}`],
  [stone[2], box(-17, -87, 34, 6, 3)],
  [open ? '#fff1a8' : '#b9e0e6', box(-9.5, -103, 19, 17, 3)],
  [open ? '#fffbe0' : '#e6f6f6', box(-7, -101, 5, 13, 2)],
  [ink, 'M-9.5 -86V-103M0 -86V-103M9.5 -86V-103M-17 -87V-93H17V-87', 1.2],
  [red[2], 'M-13 -102Q-10 -116 0 -116T13 -102Z'],
  [red[1], 'M-13 -102Q-10 -116 0 -116Q-2 -110 -3 -102Z'],
  [gold[1], oval(0, -117, 2.4)],
];

/**
 * The painted diamonds hang in a curve that suits the round wall: the outer ones at -12, the
 * middle one about 3 lower. The sails are missing here and turn around a hub 52 above the house's
 * point.
 */
const mill: Draw = ([wall, side, trim], open) => [
  ['#3f3a4a38', 'M-20 10L26 20L58 13L18 2Z'],
  [side, 'M-25 10L-16 -48H16L25 10Q0 18 -25 10Z'],
  [wall, 'M-25 10L-16 -48H7L12 14Q-8 15 -25 10Z'],
  [cream[0], 'M-22.6 -5Q0 2 22.6 -5M-19.6 -25Q0 -19 19.6 -25', 2.2],
  [trim, [-16, -8, 0, 8, 16].map((x) => `M${x - 3.4} ${-12 + 0.012 * (256 - x * x)}l3.4 -4l3.4 4l-3.4 4Z`).join('')],
  ...door(0, 14, trim, open, 20),
  [brick[2], 'M-20 -46Q-17 -68 0 -72T20 -46Q0 -40 -20 -46Z'],
  [brick[1], 'M-20 -46Q-17 -68 0 -72Q2 -58 4 -43Q-10 -42 -20 -46Z'],
  [brick[0], 'M-12 -58Q-8 -68 0 -71', 3],
];

/**
 * The Record type makes the compiler ask for a recipe as soon as a new kind of house is added.
 */
const drawings: Record<House['kind'], Draw> = { shed, market, post, depot, light, mill };

/**
 * The bounds must hold the largest of all kinds: the lighthouse's knob reaches up to -119.4 and
 * the market's shadow out to 64.
 */
const houses = stamp({ left: -54, top: -122, right: 68, bottom: 28 }, (surface, look) => {
  // 'mill 2 open' gives the kind, the third row of paints and the lit version. A kind must
  // therefore contain no space, and colours must be an index from 0 to 5.
  const [kind, colours, open] = look.split(' ');
  draw(surface, drawings[kind as House['kind']](paints[Number(colours)]!, open === 'open'));
});

export const drawHouse = (surface: Surface, { kind, colours, x, y }: House, open: boolean) => houses(surface, x, y, `${kind} ${colours} ${open ? 'open' : 'shut'}`);

/** Four sails of printed cotton round the mill's hub. */
const sails = stamp<number>({ left: -42, top: -42, right: 42, bottom: 42 }, (surface, colours) => {
  const [, , trim] = paints[colours]!;
  for (let sail = 0; sail < 4; sail++) {
    draw(surface, [
      [[cream[0], gold[0], cream[0], pink[0]][sail]!, 'M2 -8L14 -11L13 -39L2 -37Z'],
      [trim, 'M4 -15L13 -17M4 -23L13 -25M4 -31L13 -33', 2.2],
      [wood[2], 'M0 0V-39', 2.6],
    ]);
    // Each sail is drawn pointing up and the surface then turns a quarter. After four it is back
    // where it began, so the hub is painted upright.
    surface.rotate(Math.PI / 2);
  }
  draw(surface, [[wood[3], oval(0, 0, 5)], [gold[1], oval(-0.6, -0.8, 3)]]);
});

export function drawSails(surface: Surface, { colours, x, y }: House, angle: number) {
  surface.save();
  // Moves to the hub before turning; the other way round the sails would circle the house's point.
  surface.translate(x, y - 52);
  surface.rotate(angle);
  sails(surface, 0, 0, colours);
  surface.restore();
}

/** A cone of light that fades over the harbour. */
export function drawBeam(surface: Surface, { x, y }: House, time: number) {
  surface.save();
  surface.translate(x, y - 95);
  // The beam points left and swings between -0.68 and 0.08. A negative turn lowers its far end, so
  // it mostly sweeps downward and rises only slightly above level.
  surface.rotate(-0.3 + 0.38 * Math.sin(0.65 * time));
  // Fades to nothing at 194, exactly where the cone ends, so its far edge stays invisible. The
  // cone widens from 6 at the lamp to 68.
  const glow = surface.createLinearGradient(0, 0, -194, 0);
  glow.addColorStop(0, '#fff3b4cc');
  glow.addColorStop(1, '#fff3b400');
  surface.fillStyle = glow;
  surface.beginPath();
  surface.moveTo(0, -3);
  surface.lineTo(-194, -34);
  surface.lineTo(-194, 34);
  surface.lineTo(0, 3);
  surface.fill();
  surface.restore();
}
