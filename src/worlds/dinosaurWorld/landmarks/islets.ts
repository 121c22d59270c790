import type { Point } from '../land/bounds';
import { foreground } from '../land/valleyPlants';
import { wetness } from '../land/wetness';
import { foodPlaces, landmarkPlaces } from './places';

interface Islet extends Point {
  radius: number;
}

const inWater = ({ x, y }: Point) => wetness(x, y) < 1;

/** What belongs on land but stands in the river has a little of its own under it. */
export const ISLETS: readonly Islet[] = [
  ...foreground.filter(([kind]) => kind !== 'reeds' && kind !== 'horsetail').map(([, x, y, size]) => ({ x, y, radius: 27 * size })),
  ...foodPlaces.map(([, x, y]) => ({ x, y, radius: 38 })),
  ...[...landmarkPlaces.amber, ...landmarkPlaces.log, ...landmarkPlaces.mud].map(([x, y]) => ({ x, y, radius: 54 })),
].filter(inWater);
