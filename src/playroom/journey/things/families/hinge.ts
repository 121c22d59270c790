import { explorerSpec } from '../catalogue';
import { SWITCH, TARGET_X, TARGET_Y, WALKS, type Family } from '../family';
import { birdFeeder } from '../named';

/** A tap opens and closes; what that shows is the drawing's. An open bird feeder calls whoever has legs or wings. */
export const hinge: Family = {
  tap({ chunk, body, state }) {
    if (body.catalogId !== birdFeeder || !state[SWITCH]) return;
    let side = -1;
    for (const guest of chunk.bodies) {
      if (!guest.catalogState || explorerSpec(guest.catalogId)?.family !== 'animal') continue;
      const x = body.x + 74 * side;
      guest.catalogState[SWITCH] = x > guest.x ? 1 : 0;
      guest.catalogState[TARGET_X] = x;
      guest.catalogState[TARGET_Y] = body.y;
      guest.catalogState[WALKS] = 1;
      side += side < 0 ? 2 : 1;
    }
  },
};
