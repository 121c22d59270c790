/*
 * Draws the foods, each around an origin at its foot, and puts them in place through stamps.
 * paintFood hands a food's name to the helping stamp, which looks up its picture in one table.
 * Beetles, fish and pods can also be drawn singly, and the food pictures reuse the same drawing
 * functions.
 */
import { place } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { Food } from '../foods';
import { frond } from './plants/leaves';
import { paintStamp } from './plants/paintPlant';
import { ellipse, shape, stroke, type Surface } from './shapes';

type Picture = (surface: Surface) => void;

/**
 * Makes a picture from pairs of angle and length. The leaves start 2 below the origin and droop by
 * 0.6, less than frond's usual 0.9.
 */
const leafy = (...leaves: (readonly [angle: number, length: number])[]): Picture => (surface) => {
  for (const [angle, length] of leaves) frond(surface, 0, 2, angle, length, ['#418667', '#6ab07c', '#2f6a54'], 0.6);
};

/**
 * Moves and turns the surface first, so the highlight and the rib turn with the leaf.
 */
function oval(surface: Surface, x: number, y: number, turn: number) {
  surface.save();
  surface.translate(x, y);
  surface.rotate(turn);
  ellipse(surface, 0, 0, 11, 6.5, '#4c8a58');
  ellipse(surface, -1, -1.6, 8.6, 3.6, '#7bb877');
  stroke(surface, [[-10, 0], [10, 0]], 1, '#35694a');
  surface.restore();
}

function drawBeetle(surface: Surface) {
  // Legs come first, so the body hides their middles and only the ends stick out.
  for (const leg of [-4, 0, 4]) stroke(surface, [[leg - 1, -5.4], [leg, 0], [leg - 1, 5.4]], 1, '#4b3d33');
  ellipse(surface, 0, 0, 7, 4.6, '#776246');
  ellipse(surface, -1, -1.4, 4.6, 1.8, '#b39765');
  stroke(surface, [[-6, 0], [5, 0]], 0.8, '#4b3d33');
  ellipse(surface, 7, 0, 2.7, 2.9, '#4b3d33');
}

/**
 * Faces right, as the beetle does: turn 0 means heading right for both.
 */
function drawFish(surface: Surface) {
  shape(surface, [[-10, 0], [-19, -7], [-17, 0], [-19, 7]], '#3d7f92');
  ellipse(surface, 0, 0, 13, 6.4, '#579dad');
  ellipse(surface, 1, 2.4, 10, 3.2, '#d6ecd9');
  shape(surface, [[-3, -5.6], [3, -10], [5, -5]], '#3d7f92');
  ellipse(surface, 8, -1.5, 1.5, 1.6, '#24434d');
}

/**
 * One box has to hold both kinds. The fish sets its left and top, with a tail at -19 and a fin at
 * -10.
 */
const crawlers = stamp<'beetle' | 'fish'>({ left: -20, right: 15, top: -11, bottom: 9 }, (surface, kind) => (kind === 'fish' ? drawFish(surface) : drawBeetle(surface)));

/**
 * Drawn at the origin because place already supplies position and turn; only the size goes to the
 * stamp.
 */
export const beetle = (surface: Surface, x: number, y: number, turn = 0, size = 1) =>
  place(surface, x, y, () => crawlers(surface, 0, 0, 'beetle', size), { turn });

export const fish = (surface: Surface, x: number, y: number, turn = 0, size = 1) =>
  place(surface, x, y, () => crawlers(surface, 0, 0, 'fish', size), { turn });

export function pod(surface: Surface, x: number, y: number, turn = 0.3) {
  ellipse(surface, x, y, 7.5, 4.6, '#ab7541', turn);
  ellipse(surface, x - 1.4, y - 1.5, 4.6, 1.7, '#dcae72', turn);
  // The stalk follows the turn but ends 2 higher. At turn 0 it runs from x + 6 to x + 10.
  stroke(surface, [[x + 6 * Math.cos(turn), y + 6 * Math.sin(turn)], [x + 10 * Math.cos(turn), y + 10 * Math.sin(turn) - 2]], 1.4, '#6d8a4a');
}

/**
 * The Record type makes the compiler demand a picture for each Food.
 */
const pictures: Readonly<Record<Food, Picture>> = {
  fern: leafy([-0.95, 22], [0.2, 25], [1.1, 21]),
  frond: leafy([-1.2, 30], [1.15, 30]),
  // The seed has no effect here, since horsetail ignores it; it only has to name one of the nine
  // drawings.
  shoot: (surface) => paintStamp(surface, 'horsetail', 0, 0, 2, 0.52),
  canopy(surface) {
    stroke(surface, [[-13, 0], [2, -8], [15, -15]], 2, '#7d5f4b');
    oval(surface, -7, -10, -0.9);
    oval(surface, 4, -1, 0.5);
    oval(surface, 10, -18, -0.5);
  },
  seed(surface) {
    pod(surface, -7, -2, 0.4);
    pod(surface, 7, -2, -0.5);
    // Painted last and higher, so it lies on top of the other two.
    pod(surface, 0, -8, 0.1);
  },
  beetle(surface) {
    place(surface, -7, -3, () => drawBeetle(surface), { turn: 0.3 });
    place(surface, 7, -6, () => drawBeetle(surface), { turn: -0.5 });
  },
  fish: (surface) => place(surface, 0, -6, () => drawFish(surface), { turn: -0.12, size: 1.05 }),
  meat(surface) {
    // The bone goes first, and the meat then covers its inner end.
    stroke(surface, [[7, -5], [19, -12]], 4, '#f3e5c6');
    ellipse(surface, 20, -14, 3, 2.6, '#f3e5c6');
    ellipse(surface, 21.5, -10.6, 2.8, 2.5, '#e2d0aa');
    ellipse(surface, -2, -6, 15, 9.5, '#c77c62', -0.35);
    ellipse(surface, -5, -9, 9, 4.4, '#e5a287', -0.35);
    stroke(surface, [[-10, -1], [-1, -2], [7, -7]], 1.6, '#9d5848');
  },
};

/**
 * Leaves room for the longest leaves, 30 from the middle to either side.
 */
const helping = stamp<Food>({ left: -34, right: 34, top: -38, bottom: 14 }, (surface, food) => pictures[food](surface));

/** A helping of food, about 36 wide at size 1, with its foot at a place. */
export const paintFood = (surface: Surface, food: Food, x: number, y: number, size = 1) => helping(surface, x, y, food, size);
