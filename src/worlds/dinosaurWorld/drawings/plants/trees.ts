/*
 * Draws conifers, tree ferns and mesas with the foot at the origin and height as negative y. The
 * seed picks colours and small shifts by remainder alone, so one seed gives the same drawing each
 * time. Each drawing is layered from back to front, with light from the left and shade on the
 * right.
 */
import { bend, ellipse, shape, type Surface } from '../shapes';

/**
 * Each row is read as green, light and dark, in that order.
 */
const pines = [
  ['#4f8a68', '#6ba67b', '#3a6e57'],
  ['#588f5f', '#78ab72', '#427251'],
  ['#4a8272', '#659f87', '#37685d'],
] as const;

export function conifer(surface: Surface, seed: number) {
  const [green, light, dark] = pines[seed % 3]!;
  shape(surface, [[-4.5, 0], [-2, -114], [2, -114], [5.5, 0]], '#8a6a52');
  shape(surface, [[1, 0], [0.6, -114], [2, -114], [5.5, 0]], '#6e5244');
  // From the lowest tier up, so each tier overlaps the one below. Half the width shrinks from 28.5
  // to 14.5.
  for (let tier = 0; tier < 5; tier++) {
    const middle = 30 + 21 * tier;
    const half = (47 - 7 * tier) / 2 + 5;
    const high = 39 - 3 * tier;
    const foot = -middle + high * 0.42;
    const top = -middle - high * 0.62;
    const lean = (((seed * 3 + tier * 5) % 5) - 2) * 0.7;
    // Only builds the path. It stays current after the fill, so clip can use it without tracing it
    // again.
    const outline = () => {
      surface.beginPath();
      surface.moveTo(lean * 0.4, top);
      surface.quadraticCurveTo(-half * 0.35, -middle - high * 0.1, -half, foot - 5);
      surface.quadraticCurveTo(-half * 1.05, foot + 3, -half * 0.66, foot + 1);
      surface.quadraticCurveTo(-half * 0.3, foot + 9, 0, foot + 3);
      surface.quadraticCurveTo(half * 0.34, foot + 9, half * 0.68, foot + 1);
      surface.quadraticCurveTo(half * 1.06, foot + 3, half, foot - 5);
      surface.quadraticCurveTo(half * 0.35, -middle - high * 0.1, lean * 0.4, top);
    };
    surface.fillStyle = green;
    outline();
    surface.fill();
    // The clip must be undone before the next tier, or that would be cut to this one's shape.
    surface.save();
    surface.clip();
    // Runs out to 1.2 half widths on purpose: the clip trims it to the edge of the tier.
    shape(surface, [[half * 0.12, top], [half * 1.2, top], [half * 1.2, foot + 12], [half * 0.3, foot + 12]], dark);
    ellipse(surface, -half * 0.5, -middle + high * 0.06, half * 0.3, high * 0.34, light, 0.42);
    // The tier above throws its shadow.
    if (tier < 4) ellipse(surface, 2, top + 9, half * 0.62, 8, `${dark}88`);
    surface.restore();
  }
}

/**
 * Both palettes are read as mid, light, bright and dark.
 */
const ferny = ['#4d9a74', '#69b184', '#88c592', '#3a7d64'] as const;
const amber = ['#d98d4c', '#e8a95c', '#f3c67c', '#b96c43'] as const;

export function treefern(surface: Surface, seed: number) {
  // Of the nine seeds, 0, 3 and 6 are amber.
  const [mid, light, bright, dark] = seed % 3 === 0 ? amber : ferny;
  // Gives -4.5, -1.5, 1.5 or 4.5.
  const lean = ((seed % 4) - 1.5) * 3;
  surface.strokeStyle = '#7d5f4b';
  surface.lineCap = 'round';
  // The second pass is narrower and shifted left, which leaves a lit strip on the trunk.
  for (const [width, colour, shift] of [[9, '#745746', 0], [4, '#9c7a5d', -1.6]] as const) {
    surface.strokeStyle = colour;
    surface.lineWidth = width;
    surface.beginPath();
    bend(surface, [[shift, -2], [shift + lean * 1.4, -42], [shift + lean, -80]]);
    surface.stroke();
  }
  surface.strokeStyle = '#745746';
  surface.lineWidth = 4;
  // Listed from back to front: the low dark fans first, the light top one last.
  const fans = [
    [-27, -80, 25, 15, dark],
    [26, -78, 25, 15, dark],
    [-15, -96, 27, 17, mid],
    [18, -97, 26, 16, mid],
    [1, -111, 28, 17, light],
  ] as const;
  // All branches come before any fan, so the leaves hide their ends.
  for (const [x, y] of fans) {
    surface.beginPath();
    bend(surface, [[lean, -72], [lean + x * 0.3, -82], [x, y + 6]]);
    surface.stroke();
  }
  for (const [x, y, rx, ry, colour] of fans) {
    fan(surface, x + lean, y, rx, ry, colour);
    ellipse(surface, x + lean - rx * 0.3, y - ry * 0.34, rx * 0.42, ry * 0.32, `${bright}99`, -0.25);
  }
}

/** A broad crown with a leafy hem. */
function fan(surface: Surface, x: number, y: number, rx: number, ry: number, colour: string) {
  surface.fillStyle = colour;
  surface.beginPath();
  // The dome runs from left to right, then the hem returns in six scallops.
  surface.moveTo(x - rx, y + ry * 0.2);
  surface.bezierCurveTo(x - rx, y - ry * 1.25, x + rx, y - ry * 1.25, x + rx, y + ry * 0.2);
  const hems = 6;
  for (let hem = 0; hem < hems; hem++) {
    const from = x + rx - (2 * rx * hem) / hems;
    const to = from - (2 * rx) / hems;
    // Middle scallops hang lower: the factor is about 0.65 at the ends and 0.94 beside the middle.
    const drop = ry * (0.55 + 0.4 * Math.sin(((hem + 0.5) / hems) * Math.PI));
    // The last scallop ends at 0.2, where the dome began, so the outline closes without a step.
    surface.quadraticCurveTo((from + to) / 2, y + drop + 4, to, y + ry * (hem === hems - 1 ? 0.2 : 0.35));
  }
  surface.fill();
}

const rock = ['#cf9068', '#e0a87c', '#b87657', '#eec197', '#9f6450'] as const;

export function mesa(surface: Surface, seed: number) {
  // Gives -4, 0 or 4, and moves only the left end of the top row and of the cap.
  const skew = (seed % 3) * 4 - 4;
  // From the ground up. Each row starts 2 below the top of the row beneath, as with -12 and -14,
  // so no gap shows between them.
  const rows = [
    [-70, 68, 3, -14, rock[2]],
    [-62, 61, -12, -31, rock[0]],
    [-56, 56, -29, -45, rock[2]],
    [-51, 52, -43, -64, rock[0]],
    [-50 + skew, 48, -62, -73, rock[1]],
  ] as const;
  for (const [left, right, foot, top, colour] of rows) shape(surface, [[left, foot], [left + 5, top], [right - 5, top], [right, foot]], colour);
  // The side away from the light.
  shape(surface, [[34, 3], [27, -68], [46, -70], [52, -43], [57, -29], [62, -12], [68, 3]], `${rock[4]}aa`);
  shape(surface, [[-50 + skew, -71], [-34, -79], [22, -78], [45, -71], [20, -66], [-20, -66]], rock[3]);
  for (const [x, from, to] of [[-36, -60, -16], [-8, -62, -34], [12, -40, -4]] as const) shape(surface, [[x, from], [x + 4, from + 2], [x + 6, to], [x + 1, to]], `${rock[4]}77`);
}
