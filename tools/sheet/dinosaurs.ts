/** Every dinosaur as it stands, walks, grazes, calls, lies down and turns, and as a hatchling. */
import { STILL, type Pose } from '../../src/worlds/dinosaurWorld/drawings/dinosaur/model';
import { paintDinosaur } from '../../src/worlds/dinosaurWorld/drawings/dinosaur/paintDinosaur';
import { SPECIES, type Species } from '../../src/worlds/dinosaurWorld/species';
import { svgSurface } from '../svgSurface';
import type { SheetLayout, SheetPicture } from './render';

/**
 * The width and height of one pose within a strip. With the nine poses below, a strip is 1800 by
 * 130.
 */
const width = 200;
const height = 130;
/**
 * Each entry names only what differs from STILL, so `{}` is the animal standing. The three walking
 * entries differ in phase alone, to show the legs at different moments. `young` is no part of a
 * pose and is taken out before painting. A new entry widens the strip and the layout by itself.
 */
const poses: readonly (Partial<Pose> & { young?: boolean })[] = [
  {},
  { walk: 1, phase: 0.6 },
  { walk: 1, phase: 2.2 },
  { walk: 1, phase: 3.8 },
  { graze: 1 },
  { call: 1, jaw: 1 },
  { rest: 1 },
  { yaw: 1.1 },
  { young: true },
];

/**
 * Draws one species in all poses, side by side on a shared ground.
 */
function strip(spec: Species) {
  const shown = poses.map(({ young, ...pose }, index) => {
    // Each pose gets a surface of its own, so drawn() returns that pose alone and the group around
    // it can move it to its place.
    const { surface, drawn } = svgSurface();
    paintDinosaur(surface, { spec, young }, { ...STILL, ...pose });
    // The animal's origin goes a little right of the middle of its cell and 12 above the lower
    // edge. The third pose, index 2, lands at 2 × 200 + 108 = 508 across and 118 down.
    return `<g transform="translate(${index * width + 108} ${height - 12})">${drawn()}</g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${poses.length * width} ${height}"><rect width="100%" height="100%" fill="#e6e0bd"/>${shown.join('')}</svg>`;
}

export const layout: SheetLayout = { columns: 1, width: poses.length * width, height, small: 0 };
export default SPECIES.map((spec): SheetPicture => ({ name: `${spec.index} ${spec.name}`, svg: strip(spec) }));
