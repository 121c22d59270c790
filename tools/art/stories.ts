/** The scenes of each story in one picture, as their plans lay them out, and its cover in three sizes. */
import { atlasGridOf } from '../../src/content/stories/scenes/scenePlans';
import type { Drawing } from './drawing';
import { picture } from './shapes';
import { illustrated } from './stories/artists';
import { coverHigh, wide } from './stories/storyArt';

export const drawings: Drawing[] = illustrated.flatMap(([plan, { scenes, cover }]) => {
  const { columns, rows, cellAspectRatio } = atlasGridOf(plan);
  const high = wide / cellAspectRatio;
  // Cells fill row by row: with two columns, index 3 goes to column 1 of row 1. The nested svg
  // also cuts off whatever a scene paints beyond its cell.
  const cells = scenes.map(
    (scene, index) =>
      `<svg x="${(index % columns) * wide}" y="${Math.floor(index / columns) * high}" width="${wide}" height="${high}" viewBox="0 0 ${wide} ${high}">${scene}</svg>`,
  );
  // Any ratio but exactly 1.5 gets the 2:1 sheet. The sheet must have the proportions of the whole
  // grid, since render.ts stretches: a 2 by 2 grid of 1.5 cells is 3:2, like 1536×1024.
  const atlas = cellAspectRatio === 1.5 ? { width: 1536, height: 1024 } : { width: 1774, height: 887 };
  const front = picture(wide, coverHigh, cover);
  return [
    { file: `content/story-scenes/${plan.atlas}`, ...atlas, svg: picture(wide * columns, high * rows, cells.join('')) },
    { file: `content/story-previews/${plan.key}-storybook-v1-320.jpg`, width: 320, height: 213, svg: front },
    { file: `content/story-previews/${plan.key}-storybook-v1-640.jpg`, width: 640, height: 426, svg: front },
    { file: `content/covers/${plan.key}-storybook-v1.webp`, width: 960, height: 640, svg: front },
  ];
});
