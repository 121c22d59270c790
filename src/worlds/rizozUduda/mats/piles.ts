/** Amounts that grow and shrink: apples in a basket, beads on an abacus, bundles of ten. */
import { abacusFrame, basketTray, counter, plateTray, stall, string, towerBase } from '../drawings/holders';
import { coral } from '../drawings/paint';
import { apple, bead, berry, pair, paintedBlock, redBead, smallBead, smallPitch, ten, type Toy } from '../drawings/toys';
import { pictureName } from '../pictureNames';
import type { Toy as ToyBox } from '../tasks';
import { placeHere, upTo, type Lay, type Thing } from './mat';

type Place = readonly [x: number, y: number];

/**
 * Describes the pile at its full count, so the holder keeps its size while things come and go. The
 * unit is asked for by place because blocks differ in colour from one place to the next.
 */
interface Pile {
  width: number;
  height: number;
  back: string;
  front?: string;
  places: readonly Place[];
  unit: (place: number) => Toy;
  name: string;
  slides?: boolean;
}

/** Small amounts are seen at a glance in twos and threes, larger ones in fives. */
const perRow = (count: number) => (count > 6 ? 5 : count === 4 ? 2 : 3);

/**
 * Fills row by row; the added half puts each thing in the middle of its cell. In a basket for 5,
 * with 3 columns, place 3 starts the second row at 41, 115.5.
 */
function grid(count: number, left: number, top: number, across: number, down: number, columns: number): Place[] {
  return upTo(count).map((place) => [left + (place % columns + 0.5) * across, top + (Math.floor(place / columns) + 0.5) * down]);
}

function basket(count: number): Pile {
  const columns = perRow(count);
  const width = columns * 46 + 36;
  const height = Math.ceil(count / columns) * 47 + 74;
  const places = grid(count, 18, 45, 46, 47, columns);
  return { width, height, places, back: basketTray(width, height, places), unit: () => apple, name: 'apple' };
}

function plate(count: number): Pile {
  const columns = perRow(count);
  const places = grid(count, 102 - columns * 20, 40, 40, 36, columns);
  return { width: 204, height: 152, places, back: plateTray(204, 152), unit: () => berry, name: 'berries' };
}

/**
 * Up to five beads use one rod, more use two with five on each, so ten is the limit. Place 6 is
 * the second bead of the lower rod, at 78, 94.
 */
function abacus(count: number): Pile {
  const rods = count > 5 ? [44, 94] : [58];
  const places = upTo(count).map((place): Place => [39 + (place % 5) * 39, rods[Math.floor(place / 5)]!]);
  const height = rods.at(-1)! + rods[0]! + 4;
  return { width: 252, height, places, back: abacusFrame(252, height, rods), unit: (place) => (place < 5 ? redBead : bead(coral)), name: 'red', slides: true };
}

function hundred(): Pile {
  const rods = upTo(10).map((rod) => 36 + rod * 27);
  const width = ten.width + 42;
  return { width, height: 316, places: rods.map((y) => [ten.width / 2 + 19, y]), back: abacusFrame(width, 316, rods), unit: () => ten, name: 'red', slides: true };
}

/**
 * Place 0 is at the bottom and y falls as the tower grows. Blocks are 33 high but only 28.5 apart,
 * so neighbours overlap and no gap shows.
 */
function tower(count: number): Pile {
  const height = count * 32 + 34;
  const places = upTo(count).map((place): Place => [75, height - 38 - place * 28.5]);
  return { width: 150, height, places, back: towerBase(150, height, places), unit: paintedBlock, name: 'block' };
}

/**
 * The count is in pairs, not beads: a target of 8 in steps of 2 arrives here as 4 and fills two
 * rows.
 */
function pairs(count: number): Pile {
  const places = upTo(count).map((place): Place => [52 + (place % 2) * 84, 34 + Math.floor(place / 2) * 62]);
  const rows = Math.ceil(count / 2);
  return { width: 200, height: rows * 62 + 8, places, back: upTo(rows).map((row) => string(200, 34 + row * 62)).join(''), unit: () => pair, name: 'blue', slides: true };
}

function shelf(count: number): Pile {
  const width = count * 46 + 48;
  const places = grid(count, 24, 52, 46, 46, count);
  return { width, height: 142, places, back: stall(width, 142, []) + counter(width, 92, 44), unit: () => apple, name: 'apple' };
}

const piles: Partial<Record<ToyBox, (count: number) => Pile>> = { garden: basket, picnic: plate, abacus, tower, beads: pairs, shop: shelf };
/**
 * A toy without a pile of its own gets the basket.
 */
const pileOf = (toy: ToyBox, count: number) => (piles[toy] ?? basket)(count);

/** A berry comes on a small plate of its own. */
const saucer: Toy = { width: 62, height: 50, art: `<g transform="translate(-31 -16)">${plateTray(62, 44)}</g><g transform="translate(0 -2)">${berry.art}</g>` };

const lying = ({ places, unit, slides }: Pile, place: number): Thing => ({ key: `unit-${place}`, toy: unit(place), x: places[place]![0], y: places[place]![1], slides });

export const build: Lay<'build'> = ({ target, values }, { toy, play, write }) => {
  const step = values[0]!;
  // Steps of ten always use the ten full rods, whatever the toy, so this branch is laid out for a
  // target of 100.
  const pile = step === 10 ? hundred() : pileOf(toy, target / step);
  const laid = play.amount / step;
  // The waiting piece is the unit for the next free place, so a block already has the colour that
  // it will have in the tower.
  const piece = toy === 'picnic' ? saucer : pile.unit(laid);
  return {
    track: [String(play.amount)],
    holders: [{ ...pile, label: write(placeHere), tray: 0 }],
    things: upTo(laid).map((place) => lying(pile, place)),
    pieces: [{ toy: piece, name: pictureName(toy === 'picnic' ? 'berries:1' : pile.name) }],
  };
};

/**
 * The pile is laid out for the starting amount and used places are left out, so the remaining
 * things do not close up. The move is the place counted from zero, while the spoken name counts
 * from one.
 */
export const take: Lay<'take'> = ({ start }, { toy, play }) => {
  const pile = pileOf(toy, start);
  return {
    track: [String(play.amount)],
    holders: [pile],
    things: upTo(start)
      .filter((place) => !play.used.includes(place))
      .map((place) => ({ ...lying(pile, place), move: place, name: `${pictureName(pile.name)} ${place + 1}` })),
    pieces: [],
  };
};

/** One rod for the bundle of ten, one for the ones beside it. */
export const place: Lay<'place'> = ({ target }, { play, write }) => {
  const [width, rods] = [ten.width + 42, [46, 88]];
  // The ten is centred here, and the ones start at the same x as its first bead, 36, so they stand
  // right below it.
  const middle = ten.width / 2 + 19;
  // The amount is read as one ten and what goes beyond it: 14 gives the bundle and ones 0 to 3.
  const ones = upTo(Math.max(0, play.amount - 10));
  return {
    track: [String(play.amount), '/', String(target)],
    holders: [{ width, height: 132, back: abacusFrame(width, 132, rods), label: write(placeHere), tray: 0 }],
    things: [
      ...(play.amount < 10 ? [] : [{ key: 'ten', toy: ten, x: middle, y: rods[0]!, slides: true }]),
      ...ones.map((one): Thing => ({ key: `one-${one}`, toy: smallBead, x: middle - 4.5 * smallPitch - 1.5 + one * smallPitch, y: rods[1]!, slides: true })),
    ],
    pieces: [
      { toy: ten, name: write({ en: 'Ten', hi: 'दस' }) },
      { toy: smallBead, name: write({ en: 'One', hi: 'एक' }) },
    ],
  };
};

