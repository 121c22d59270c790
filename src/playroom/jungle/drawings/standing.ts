/** All that stands on the ground and stays where it is. */
import type { Surface } from '../../../lib/page/pathArt';
import type { WildCell } from '../rules/cell';
import { nRiver, nSeed } from '../rules/land';
import { VILLAGE } from '../rules/village';
import { drawBankThing, drawGrove, drawPlant, drawSavanna, drawTree } from './plants';
import { drawLily, drawReeds } from './river';
import { villageDrawProps } from './villageScene';

export interface Standing {
  x: number;
  y: number;
  /** What may hide somebody: how far to the sides, up and down. */
  covers?: { across: number; up: number; down: number };
  /** How much of it can be seen through, at the least. */
  thinnest: number;
  opacity: number;
  /** Seconds for which it still shakes. */
  shakes: number;
  /** Of what a finger can play with. */
  plays?: 'tree' | 'grove' | 'plant';
  id?: string;
  fruit?: boolean;
  /** The look of its crown from high above. */
  crown?: number;
  size: number;
  draw(surface: Surface): void;
}

const standing = (x: number, y: number, size: number, draw: Standing['draw'], more: Partial<Standing> = {}): Standing => ({ x, y, size, draw, thinnest: 1, opacity: 1, shakes: 0, ...more });

/** Where a child begins, the bank is full of green. */
function bankOf(cell: WildCell) {
  const all: Standing[] = [];
  for (let x = Math.max(88, 88 * Math.ceil(cell.x / 88)); x < Math.min(4550, cell.x + 3000); x += 88) {
    const q = Math.sin(0.024 * x);
    const side = Math.round(x / 88) % 2 ? 1 : -1;
    all.push(standing(x, nRiver(x) + side * (221 + 24 * q), 1, (surface) => drawReeds(surface, 0, 0, Math.round(x / 88) % 5, 1.7)));
  }
  if (cell.col) return all;
  const things = [['reeds', 1090, 164], ['lily', 1220, 62], ['stone', 1420, 133], ['log', 1340, -72]] as const;
  for (const [kind, x, above] of things) {
    const draw = (surface: Surface) => (kind === 'reeds' ? drawReeds(surface, 0, 0, 1, 2.2) : kind === 'lily' ? drawLily(surface, 0, 0, 1, 2) : drawBankThing(surface, 0, 0, kind, 1.6));
    all.push(standing(x, nRiver(x) - above, 1.6, draw, { id: `arrival-${kind}`, plays: 'plant' }));
  }
  return all;
}

/** Of each look so many. */
const savanna = [6, 24, 3, 6, 14].flatMap((count, look) => Array<number>(count).fill(look));
const sizes = [2.3, 0.9, 0.9, 1.25, 1.5];

/** Scattered over the grass, where herds can see far. */
function savannaOf(cell: WildCell) {
  const random = nSeed(cell.col + 133, cell.row + 104);
  return savanna.map((look): Standing => {
    const [x, y, size] = [cell.x + 90 + 2820 * random(), cell.y + 2660 + 1560 * random(), sizes[look]! * (0.85 + 0.4 * random())];
    const covers = look ? undefined : { across: 95 * size, up: 125 * size, down: 10 };
    return standing(x, y, size, (surface) => drawSavanna(surface, 0, 0, look, size), { covers, thinnest: 0.25, plays: look ? 'plant' : 'grove' });
  });
}

export function nlAddHabitatActors(cell: WildCell): Standing[] {
  const all: Standing[] = [
    ...cell.groves.map(({ x, y, r, seed }) =>
      standing(x, y, r / 100, (surface) => drawGrove(surface, 0, 0, Math.floor(97 * seed) % 4, r / 100), { covers: { across: r, up: r, down: 40 }, thinnest: 0.2, plays: 'grove' })),
    ...cell.trees.map(({ id, x, y, s, seed, fruit }) =>
      standing(x, y, 2 * s, (surface) => drawTree(surface, 0, 0, (Math.floor(97 * seed) % 3) + (fruit ? 4 : 0), 2 * s), { covers: { across: 185 * s, up: 285 * s, down: 65 * s }, thinnest: 0.25, plays: 'tree', id, fruit, crown: cell.variant })),
    ...cell.plants.flatMap(({ x, y, s, kind }) => (kind === 4 ? [] : [standing(x, y, 1.4 * s, (surface) => drawPlant(surface, 0, 0, kind, 1.4 * s), { plays: 'plant' })])),
  ];
  if (!cell.row && (cell.col === 0 || cell.col === 1)) all.push(...bankOf(cell));
  if (cell.key !== VILLAGE.key) all.push(...savannaOf(cell));
  // A barn is twice as wide as other things of its size, and stays until its last corner has left the window.
  else villageDrawProps((x, y, draw) => all.push(standing(x, y, 2, draw)));
  return all;
}
