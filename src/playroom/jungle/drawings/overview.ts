/** The land from high above: every cell in colours of its own, and round crowns where the trees are. */
import { draw, oval as round, type Surface } from '../../../lib/page/pathArt';
import { stamp } from '../../../lib/page/stamps';
import type { WildCell } from '../rules/cell';
import { N_SIZE, nSeed } from '../rules/land';

/**
 * Picked by the variant of the cell, 0 to 3, both for the patches of land and for the crowns, so
 * that they match.
 */
const palettes = [
  { grass: '#e3d68d', clearing: '#c4da93', ridge: '#7fa968', crown: ['#4b8550', '#68a35b', '#93c56f'] },
  { grass: '#d3d184', clearing: '#d0d98f', ridge: '#8cab5f', crown: ['#5a8c45', '#7dab52', '#a9cb69'] },
  { grass: '#ecd193', clearing: '#b8d7a0', ridge: '#6fa277', crown: ['#3d7b5a', '#589a6b', '#83bd81'] },
  { grass: '#dccb7c', clearing: '#cfdba3', ridge: '#86a273', crown: ['#557f4c', '#749c5d', '#9fc07a'] },
] as const;

type Shape = readonly [colour: string, path: Path2D];
/**
 * Held by the cell object itself, so the paths go when the cell goes. Another object for the same
 * cell would get equal shapes, as they come from its column and row.
 */
const painted = new WeakMap<WildCell, readonly Shape[]>();

function shapesOf(cell: WildCell): readonly Shape[] {
  const random = nSeed(cell.col + 71, cell.row - 81);
  const { grass, clearing, ridge } = palettes[cell.variant]!;
  // Radii lie between 0.6 and 1 of the given ones, so a width of 620 gives 372 to 620. Each
  // ellipse stays whole between top and bottom, which need at least twice the height between them.
  const patches = (count: number, top: number, bottom: number, wide: number, high: number) => {
    const path = Array.from({ length: count }, () => {
      const [rx, ry] = [wide * (0.6 + 0.4 * random()), high * (0.6 + 0.4 * random())];
      return round(cell.x + rx + (N_SIZE.width - 2 * rx) * random(), cell.y + top + ry + (bottom - top - 2 * ry) * random(), rx, ry);
    });
    return new Path2D(path.join(''));
  };
  // This order is also the order of painting, so clearings lie on top of the ridges they overlap.
  // It decides which random numbers each gets, too.
  return [[grass, patches(9, 2520, 4340, 620, 210)], [ridge, patches(8, 120, 1560, 430, 120)], [clearing, patches(6, 300, 1560, 250, 95)]];
}

/** The surface lies on the ground. */
export function nDrawOverview(surface: Surface, cell: WildCell, shown: number) {
  let shapes = painted.get(cell);
  if (!shapes) painted.set(cell, (shapes = shapesOf(cell)));
  // Even when fully shown it covers less than half, so the painted ground still shines through.
  surface.globalAlpha = 0.42 * shown;
  for (const [colour, path] of shapes) {
    surface.fillStyle = colour;
    surface.fill(path);
  }
  surface.globalAlpha = 1;
}

/** Its middle is where those who live in the tree sit. */
export const nOverviewCrown = stamp<number>({ left: -92, right: 96, top: -140, bottom: 12 }, (surface, variant) => {
  const [dark, middle, light] = palettes[variant]!.crown;
  const clumps = [[-48, -72, 38], [46, -74, 40], [-26, -100, 34], [28, -102, 32], [-22, -36, 36], [30, -34, 36], [0, -68, 44]] as const;
  // The same clumps three times, smaller and further to the upper left as they get lighter. One
  // with a radius of 40 is 40 by 34.4 in dark, and its light is 16 by 11.2, moved by 12 and 13.6.
  // The shadow beneath comes first.
  draw(surface, [
    ['#3f5e3a30', round(6, -34, 84, 42)],
    [dark, clumps.map(([x, y, r]) => round(x + 2, y + 4, r, 0.86 * r)).join('')],
    [middle, clumps.map(([x, y, r]) => round(x - 3, y - 4, 0.82 * r, 0.68 * r)).join('')],
    [light, clumps.map(([x, y, r]) => round(x - 0.3 * r, y - 0.34 * r, 0.4 * r, 0.28 * r)).join('')],
  ]);
});
