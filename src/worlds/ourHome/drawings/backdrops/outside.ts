/** What an upright phone sees above the roof and below the floor. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { houseWidth } from '../../rooms';
import { wildlife, type WildAnimal } from '../../wildlife';

const { cream, peach, rose, honey, earth, teal } = inks;
/**
 * The same left edge and width as the outside picture in `backdrops.ts`; if the two differ, a
 * strip stays empty or is cut off.
 */
const [left, width] = [-60, houseWidth + 120];

/**
 * The lower edge runs back from right to left in 62 waves of 60, which is 3720. That has to equal
 * `houseWidth + 120`, so another width of the house needs another count.
 */
const tiled = (y: number, tone: string) => path(`M${left} ${y}V${y - 30}H${houseWidth + 60}V${y}` + 'q-30 26 -60 0'.repeat(62) + 'Z', tone);
/**
 * The rows go up from the eaves, 24 apart and 30 high, so each one overlaps the row below it as
 * real tiles do.
 */
const roof = box(0, -530, houseWidth, 24, 0, '#A5503C') + box(left, -596, width, 40, 0, '#C95F45') + tiled(-514, '#D8704F') + tiled(-538, '#E58261') + tiled(-562, '#D8704F') + tiled(-586, '#E58261') + box(left, -612, width, 17, 8, '#B95440') + box(left, -612, width, 8, 4, '#F0997A') + box(0, -508, houseWidth, 8, 0, cream[2]);

const cloud = (x: number, y: number, size: number) => at(x, y, path('M-60 20a22 22 0 0 1 2-44a34 34 0 0 1 62-12a26 26 0 0 1 40 20a18 18 0 0 1 8 36Z', '#FFFFFF'), size);
/**
 * The feet are near the origin, so a pigeon is placed by the spot on which it stands.
 */
const pigeon = (tone: string, deep: string) =>
  path('M-22 -12Q-34 -14 -40 -6L-18 -4Z', deep) + path('M-24 -8Q-20 -28 2 -26Q6 -40 16 -38Q26 -34 20 -20Q16 -2 -4 -2Q-20 -2 -24 -8Z', tone) + path('M-18 -8Q-8 -22 6 -12Q-2 -4 -18 -8Z', deep) + dot(15, -31, 2.2, '#2E2A3B') + path('M22 -31l8 3l-8 2Z', honey[2]) + line('M-4 -2V2M4 -2V2', peach[3], 2.5);
const tank = (x: number) => at(x, -610, box(-44, -4, 88, 8, 3, '#7A8A98') + path('M-38 -4V-58Q-38 -70 0 -72T38 -58V-4Z', '#4E5568') + path('M-38 -4V-58Q-38 -70 0 -72V-4Z', '#646C82') + line('M-38 -22H38M-38 -42H38', '#4E5568', 3) + box(-14, -80, 28, 9, 4, '#4E5568'));
/**
 * The string comes first, so that the kite covers the knot; the second tone then covers its upper
 * half.
 */
const kite = (x: number, y: number, tone: string, other: string) => at(x, y, line('M0 30Q30 70 10 130', cream[0], 2) + path('M0 -30L24 0L0 30L-24 0Z', tone) + path('M0 -30L24 0H-24Z', other));

/**
 * The sky reaches down to -480, behind the roof, so that no gap opens under the wavy eaves.
 */
const skyAbove = box(left, -900, width, 420, 0, '#BDE7F4') + [[240, -760, 1.2], [980, -800, 1], [1240, -680, 0.7], [1890, -770, 1.3], [2560, -690, 0.8], [3120, -790, 1.2]].map(([x, y, size]) => cloud(x!, y!, size!)).join('') + kite(1480, -730, rose[2], honey[1]) + kite(2260, -700, teal[2], honey[0]) + kite(520, -690, honey[2], rose[2]);

/** Below the floor somebody else is at home. */
const burrow = (x: number, y: number, inside = '') => at(x, y, oval(0, 0, 74, 34, '#6B4630') + oval(0, 3, 66, 27, '#573624') + inside);
/**
 * Only path data, unlike its neighbours: `ground` joins several and draws them as one line.
 */
const ant = (x: number, y: number) => `M${x} ${y}h.1M${x + 8} ${y - 1}h.1M${x + 16} ${y - 1}h.1`;
const worm = (x: number, y: number) => line(`M${x} ${y}q10 -12 20 0t20 0t20 -2`, rose[1], 9) + dot(x + 60, y - 4, 1.8, '#2E2A3B');
/**
 * Fixed arithmetic in place of chance: pebble 3 lies 456 along and 111 % 46 = 19 down, and the
 * lengths go 4, 9, 14 and round again.
 */
const pebbles = (y: number, offset: number) => line(Array.from({ length: 24 }, (_, index) => `M${offset + index * 152} ${y + ((index * 37) % 46)}h${4 + (index % 3) * 5}`).join(''), '#B58A66', 11);
/**
 * Drawn around the same origin as a burrow, so it sits in its hole when both get the same x and y.
 */
const rabbit = path('M-30 22Q-34 -8 -6 -8Q18 -10 26 10Q26 22 14 22Z', '#E9D3BB') + path('M14 -4Q10 -30 18 -30Q26 -28 22 -4ZM24 -2Q26 -26 33 -24Q38 -18 30 0Z', '#E9D3BB') + dot(24, 6, 13, '#E9D3BB') + line('M22 5q3 3 6 0', '#573624', 2.4) + dot(-30, 12, 7, '#FFFFFF');
const seeds = path('M-44 22V8Q-44 -4 -30 -4T-16 8V22Z', peach[2]) + oval(-30, -3, 11, 3, honey[0]) + line('M6 20h.1M14 20h.1M10 14h.1M22 20h.1M18 14h.1M14 8h.1', honey[1], 8);

/**
 * The 31 double waves of 120 also add up to 3720 and depend on the house width. Passages come
 * before the burrows, which cover their ends, and the ants come after the passages they walk in.
 * Each rabbit in `wildlife` gets an empty burrow here; `wildAnimal` draws the rabbit itself.
 */
const ground =
  box(left, 500, width, 400, 0, '#AA7C58') + path(`M${left} 500H${houseWidth + 60}V530` + Array.from({ length: 31 }, (_, index) => `q-30 ${index % 2 ? 22 : -10} -60 0t-60 0`).join('') + 'Z', '#96694A') + box(900, 500, houseWidth - 900, 16, 0, '#CDBBA6') + box(900, 500, houseWidth - 900, 6, 0, '#E4D5C2') +
  path(`M${left} 640Q900 600 1800 646T${houseWidth + 60} 630V900H${left}Z`, '#9A6E4C') + pebbles(556, 60) + pebbles(660, 10) +
  line('M1090 516V560Q1090 574 1106 574H1190M1424 520Q1426 556 1450 570M2010 540Q2060 580 2150 566', '#6B4630', 14) + burrow(1240, 590, seeds) + burrow(2210, 584, seeds) + wildlife.map(({ kind, x, y }) => (kind === 'rabbit' ? burrow(x, y) : '')).join('') + worm(1040, 640) + worm(1680, 566) + worm(2620, 590) + worm(180, 570) +
  line([ant(1106, 574), ant(1140, 574), ant(2060, 562), ant(2100, 568)].join(''), '#33242E', 6) + line('M40 500q8 40 -10 70M120 500q-6 34 14 60M300 500q14 30 4 70M620 500q-4 40 -20 62M860 500q10 50 -12 96M870 500q10 40 20 70', earth[1], 5, 'opacity=".7"') + path('M700 500h16l-8 44Z', '#F08A35');

/** Between the rooms no sky may shine through. */
const walls = box(0, -500, houseWidth, 1000, 0, cream[2]);

/**
 * The order is needed: the tank goes before the roof, whose ridge hides its lowest edge, and the
 * ground joins the walls at 500.
 */
export const outsideBackdrop = () => walls + skyAbove + tank(2380) + roof + ground;

/**
 * What counts is that `white` is present, not its value: an animal with `white: false` would be
 * drawn white too.
 */
export const wildAnimal = (animal: WildAnimal) => (animal.kind === 'rabbit' ? rabbit : 'white' in animal ? pigeon('#F1EDE6', '#CFC6BB') : pigeon('#B9C3D6', '#8B98B4'));
