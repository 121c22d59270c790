/*
 * While switched on, an entry with `sun` switches off the other weather in its chunk, and one
 * without it fills the plants below it, up to 100 to either side.
 */
import { explorerSpec } from '../catalogue';
import { LEVEL, SWITCH, type Family } from '../family';

export const weather: Family = {
  step({ chunk, body, entry, state }, dt) {
    if (!state[SWITCH]) return;
    for (const other of chunk.bodies) {
      if (other === body || !other.catalogState) continue;
      const family = explorerSpec(other.catalogId)?.family;
      if (entry.sun) {
        if (family === 'weather') other.catalogState[SWITCH] = 0;
      } else if (family === 'plant' && other.y > body.y && Math.abs(other.x - body.x) < 100) {
        other.catalogState[LEVEL] = Math.min(1, other.catalogState[LEVEL] + 0.08 * dt);
      }
    }
  },
};
