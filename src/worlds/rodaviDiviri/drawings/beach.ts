/*
 * Lists the beach's drawings under the ids by which they are requested, some of which differ from
 * the function names, such as ship for cargoShip, and passes on the shore's motions.
 */
import { cargoShip, fishingBoat, paddleboarder, sailboat } from './beach/boats';
import { bucket, conch, gull, lifebuoy, lighthouse, palm, pelican, sandcastle, shoreCrab, shoreMotions, tide, umbrella } from './beach/shore';
import type { PlaceArt } from './placeArt';

export const beachArt: PlaceArt = {
  drawings: {
    palm,
    gull,
    lighthouse,
    umbrella,
    pelican,
    ship: cargoShip,
    sailboat,
    'fishing-boat': fishingBoat,
    paddler: paddleboarder,
    lifebuoy,
    sandcastle,
    'beach-crab': shoreCrab,
    conch,
    bucket,
    tide,
  },
  motions: shoreMotions,
};
