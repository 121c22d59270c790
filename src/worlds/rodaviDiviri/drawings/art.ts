/*
 * Merges the drawings and motions of the places into two lookup tables; art finds a drawing
 * function by id in the first and runs it anew on each call. Both tables are flat, so ids and
 * motion names have to be unique across places: on a clash the later entry silently replaces the
 * earlier one.
 */
import { sharedMotions, type Motions } from '../rig/motions';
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

/** A thing's drawing as SVG text, in a square of 120 units. */
export function art(id: string) {
  const drawn = drawings[id];
  if (!drawn) throw new Error(`Missing art for ${id}`);
  return drawn();
}

export const motions: Motions = Object.assign({}, sharedMotions, visitorMotions, ...places.map((place) => place.motions));
