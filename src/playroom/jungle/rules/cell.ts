/*
 * Builds one cell of the land from its column and row: trees, animals, plants and groves, all
 * placed in the land's own coordinates. One seeded source gives every random number, so adding,
 * dropping or moving a single draw changes whatever is drawn after it. Trees come first, because
 * the canopy's animals are placed by them. Animals are all added before some are taken out at the
 * end, so the number in an id does not depend on who stays.
 */
import { nNewAnimal, type Posed } from './animal';
import { N_SIZE, nInWater, nRiver, nSeed } from './land';
import { N_SPECIES, type Kind } from './species';

/**
 * Animals living in the tree carry its id as their treeId.
 */
export interface WildTree {
  id: string;
  x: number;
  y: number;
  s: number;
  seed: number;
  shake: number;
  fruit: boolean;
}

export interface WildPlant {
  x: number;
  y: number;
  s: number;
  kind: number;
  seed: number;
  pulse: number;
}

export interface Grove {
  x: number;
  y: number;
  r: number;
  seed: number;
}

/**
 * The x and y are the cell's upper left corner in the land, while col and row count cells.
 */
export interface WildCell {
  key: string;
  col: number;
  row: number;
  x: number;
  y: number;
  variant: number;
  trees: WildTree[];
  plants: WildPlant[];
  animals: Posed[];
  props: never[];
  groves: Grove[];
}

/**
 * Across and down from the cell's corner, then the scale. The canopy below names trees by their
 * position in this list, so its order matters.
 */
const anchors = [[220, 550, 2.05], [900, 680, 2.5], [1650, 400, 2.2], [2450, 650, 2.7], [2860, 1330, 1.8], [210, 1460, 1.8], [1810, 1240, 1.5]] as const;
const canopy: readonly (readonly [kind: Kind, tree: number])[] = [['sloth', 0], ['toucan', 1], ['monkey', 1], ['macaw', 2], ['eagle', 3], ['monkey', 4], ['toucan', 5]];
const floor: readonly (readonly [kind: Kind, x: number, y: number])[] = [
  ['jaguar', 1240, 1170], ['tapir', 2240, 1340], ['anteater', 700, 1480], ['armadillo', 1780, 1420], ['frog', 1110, 1650], ['butterfly', 1250, 1030], ['ants', 550, 1270],
];
/**
 * The last number is added to the river's own y at that place, so the animals follow its bends.
 */
const river: readonly (readonly [kind: Kind, x: number, fromRiver: number])[] = [
  ['capybara', 2040, -230], ['dolphin', 1250, 35], ['otter', 1640, 15], ['caiman', 2650, -65], ['turtle', 760, -235], ['fish', 1040, 100], ['fish', 1420, -70], ['fish', 2120, 30], ['anaconda', 2390, -240],
];
/**
 * Babies stand here with places of their own, since these animals are added without addFamily.
 */
const grassland: readonly (readonly [kind: Kind, x: number, y: number, baby?: true])[] = [
  ['lion', 1820, 3320], ['lion', 1710, 3390, true], ['elephant', 1100, 3000], ['elephant', 1270, 3070, true], ['giraffe', 490, 3620], ['giraffe', 650, 3700, true],
  ['rhino', 1010, 3990], ['zebra', 2180, 3980], ['zebra', 2380, 3890], ['zebra', 2470, 4000, true], ['deer', 2220, 3370], ['deer', 2380, 3460], ['deer', 2510, 3290], ['deer', 2440, 3550, true], ['deer', 2650, 3420],
];
/**
 * Each of these gets a baby wherever addFamily places it, so both monkey trees have one.
 */
const parents = new Set<Kind>(['monkey', 'jaguar', 'tapir', 'capybara', 'turtle']);

/** The same cell at every visit: the order in which its numbers are drawn must never change. */
export function nCell(column: number, row: number): WildCell {
  const random = nSeed(column, row);
  const key = `${column},${row}`;
  const [left, top] = [column * N_SIZE.width, row * N_SIZE.height];
  // The first cell is steadier: its trees move less and none of its animals is taken out.
  const isFirst = !column && !row;
  const variant = Math.floor(4 * random());

  // Elsewhere a tree moves up to 220 across and 120 down or up; in the first cell at most 50, and
  // only across. There the draw for y is skipped as well, so the two cases use up different
  // amounts of random numbers.
  const trees = anchors.map(([dx, dy, scale], number): WildTree => ({
    id: `${key}:tree${number}`,
    x: left + dx + (random() - 0.5) * (isFirst ? 100 : 440),
    y: top + dy + (isFirst ? 0 : 240 * (random() - 0.5)),
    s: scale * (0.88 + 0.22 * random()),
    seed: random(),
    shake: 0,
    fruit: number === 1 || number === 3,
  }));

  const animals: Posed[] = [];
  // Draws one seed per animal. What is in more is laid over the new animal last, so it can replace
  // any starting value.
  function add(kind: Kind, x: number, y: number, more: Partial<Posed> = {}) {
    animals.push(Object.assign(nNewAnimal(kind, x, y, random(), `${key}:${kind}:${animals.length}`, row), { baby: false }, more));
  }
  function addFamily(kind: Kind, x: number, y: number, baby: readonly [across: number, down: number], more?: Partial<Posed>) {
    add(kind, x, y, more);
    // The baby takes over what is in more, and with it the treeId that keeps it with its parent.
    if (parents.has(kind)) add(kind, x + baby[0], y + baby[1], { ...more, baby: true });
  }

  for (const [kind, number] of canopy) {
    const { id, x, y, s } = trees[number]!;
    // The distance grows with the tree: at a scale of 2 a monkey sits 140 to the right and 50 up.
    addFamily(kind, x + (kind === 'monkey' ? 70 : -60) * s, y - 25 * s, [80, 15], { treeId: id });
  }
  for (const [kind, dx, dy] of floor) addFamily(kind, left + dx + 90 * (random() - 0.5), top + dy, [95, 16]);
  for (const [kind, dx, offset] of river) addFamily(kind, left + dx, nRiver(left + dx, row) + offset, [95, 14]);
  for (const [kind, dx, dy, baby = false] of grassland) {
    const [x, y] = [left + dx, top + dy];
    // The next of 999 replaces the 3 to 20 that nNewAnimal works out from the seed.
    add(kind, x, y, { baby, denX: x, denY: y, col: column, next: 999 });
  }
  add('hippo', left + 500, nRiver(left + 500, row) + 40);
  for (let count = 0; count < 4; count++) {
    const [x, y, scale] = [left + 1150 + 250 * random(), top + 1000 + 160 * random(), 0.5 + 0.4 * random()];
    add('butterfly', x, y, { scale });
  }

  const plants: WildPlant[] = [];
  // These are 72 tries, not 72 plants: a place in the water is dropped, and its size and seed are
  // not drawn.
  for (let tried = 0; tried < 72; tried++) {
    const [x, y] = [left + N_SIZE.width * random(), top + 350 + 1850 * random()];
    if (!nInWater(x, y)) plants.push({ x, y, s: 1 + 1.2 * random(), kind: tried % 5, seed: random(), pulse: 0 });
  }

  const groves: Grove[] = [];
  for (let tried = 0; tried < 66; tried++) {
    const [x, y] = [left + N_SIZE.width * random(), top + 80 + 1670 * random()];
    // An oval around 1400, 1230 in the cell, 336 to either side and 210 up and down.
    const isInClearing = Math.hypot((x - left - 1400) / 1.6, y - top - 1230) < 210;
    // The order of the tests counts: the last number is drawn only for a dry place outside the
    // clearing and below 1050. About 23 in 100 of those are kept.
    if (nInWater(x, y) || isInClearing || (y > top + 1050 && random() > 0.23)) continue;
    groves.push({ x, y, r: 90 + 130 * random(), seed: random() });
  }

  // The variant shifts which seeds fall out: 0.5 stays with variant 0, but with variant 3 it
  // becomes 0.07 and goes. Parent and baby have seeds of their own, so one may stay without the
  // other.
  const stays = ({ treeId, kind, seed }: Posed) => isFirst || !!treeId || N_SPECIES[kind].habitat === 'grassland' || (seed + 0.19 * variant) % 1 > 0.22;
  return { key, col: column, row, x: left, y: top, variant, trees, plants, animals: animals.filter(stays), props: [], groves };
}
