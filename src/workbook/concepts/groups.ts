/** Things to find again, to count, to pair and to sort. */
import { shapeStimuli } from '../../content/workbook/interaction';
import type { SceneOf } from '../../content/workbook/scenes';
import { inks } from '../../pictures/palette';
import { box, dot, line } from '../../pictures/shapes';
import { frame } from '../drawing/marks';
import { thingAt } from '../drawing/things';
import type { Drawn } from './drawn';

/**
 * Each x gives two dots, the second 30 lower and 8 further left, which makes a slanting pattern on
 * the cloth.
 */
const dots = [40, 96, 152, 208, 264, 320].map((x) => dot(x, 186, 5, inks.cream[0]) + dot(x - 8, 216, 5, inks.cream[0])).join('');
/**
 * The legs come first so that the cloth covers their upper ends, and the top edge is drawn over
 * the dots.
 */
const table = line('M34 230V272M326 230V272', inks.earth[2], 12) + box(12, 146, 336, 92, 14, inks.peach[1]) + dots + box(4, 142, 352, 18, 8, inks.peach[0]);

export function matching({ scene, still }: Drawn<'matching'>) {
  const around = (place: number) => frame(10 + 114 * place, 40, 108, 120, 18, undefined, still === undefined ? 2 : 4);
  // The first object is framed in every case. Still 1 or 2 frames that place as well; still 0 adds
  // nothing, as its place is framed already.
  return table + scene.objects.map((object, place) => thingAt(object, 16 + 114 * place, 55, 94)).join('') + around(0) + (still ? around(still) : '');
}

/** Seen a little from above, so that things stand on it. */
const shelf = (row: number) => {
  // Rows are 120 apart, which puts the shelves at y 115 and 235. rowsOfThings uses the same step
  // for its things, so both have to change together.
  const y = 115 + 120 * row;
  return box(10, y - 25, 340, 26, 6, inks.earth[0]) + line(`M16 ${y}H344`, inks.earth[1], 8);
};

export function rowsOfThings({ scene }: { scene: SceneOf<'quantity' | 'composition' | 'pairing'> }) {
  return scene.groups
    .map((count, row) => {
      // Pairing has its own object for each row; the other families repeat the first object in all
      // rows.
      const object = scene.objects[scene.family === 'pairing' ? row : 0]!;
      // Few things stand 91 apart, many share 288: three keep 91, six close up to 48. A count of 0
      // leaves an empty shelf.
      const apart = Math.min(91, 288 / Math.max(1, count));
      const things = Array.from({ length: count }, (_, place) => thingAt(object, 24 + place * apart, 20 + 120 * row, 72));
      return shelf(row) + things.join('');
    })
    .join('');
}

export function shapeCards({ scene }: Drawn<'shape-sort'>) {
  // A step without stimuli gives an empty drawing. The others fill two columns, so place 3 is
  // centred at x 248, y 190.
  return (shapeStimuli[scene.stepId] ?? [])
    .map(({ kind, color, size }, place) => {
      const [x, y] = [68 + 180 * (place % 2), 65 + 125 * Math.floor(place / 2)];
      const half = 0.36 * size;
      const edge = 'stroke="#FFFFFF" stroke-width="4"';
      const shadow = 'opacity=".14"';
      // The shadow is drawn first, 2 larger on every side and centred 4 lower. Any kind other than
      // circle becomes a square; a size of 100 makes either shape 72 across.
      return kind === 'circle'
        ? dot(x, y + 4, half + 2, '#2E2A3B', shadow) + dot(x, y, half, color, edge)
        : box(x - half - 2, y - half + 2, 2 * half + 4, 2 * half + 4, 6, '#2E2A3B', shadow) + box(x - half, y - half, 2 * half, 2 * half, 4, color, edge);
    })
    .join('');
}
