import { sharedMotions, type Motions } from '../rig/motions';
import { swing } from '../rig/moving';
import { P } from '../rig/palette';
import { rectOutline, sheet } from '../rig/paper';
import { visitorMotions } from '../rig/visitor';
import { beachArt } from './beach';
import { courtyardArt } from './courtyard';
import { forestArt } from './forest';
import { homeArt } from './home';
import type { PlaceArt } from './placeArt';
import { reefArt } from './reef';
import { streetArt } from './street';
import { toysArt } from './toys';
import { valleyArt } from './valley';

const places: readonly PlaceArt[] = [homeArt, courtyardArt, forestArt, valleyArt, toysArt, streetArt, beachArt, reefArt];

const drawings: PlaceArt['drawings'] = Object.assign({}, ...places.map((place) => place.drawings));

/** Until every thing is drawn. */
const undrawn = swing([60, 60], 8, 2, sheet(rectOutline(30, 40, 60, 50, 8), P.pale));

/** A thing's drawing as SVG text, in a square of 120 units. */
export function art(id: string) {
  const drawn = drawings[id];
  if (!drawn) return undrawn;
  return drawn();
}

export const motions: Motions = Object.assign({}, sharedMotions, visitorMotions, ...places.map((place) => place.motions));
