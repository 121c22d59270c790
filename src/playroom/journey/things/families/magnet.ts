/*
 * While switched on, pulls loose magnetic things nearby, or pushes them when TURN is negative.
 */
import { isLoose } from '../../rules/chunk';
import { explorerSpec } from '../catalogue';
import { apart, SWITCH, TURN, type Family } from '../family';

export const magnet: Family = {
  /** Dragged to the left it pushes away. */
  step({ chunk, body, state }, dt) {
    if (!state[SWITCH]) return;
    for (const other of chunk.bodies) {
      if (other === body || !isLoose(other) || !explorerSpec(other.catalogId)?.magnetic) continue;
      const distance = apart(other, body);
      // Leaving out the nearest 25 also keeps the division by distance away from zero.
      if (distance <= 25 || distance >= 170) continue;
      const force = ((170 - distance) * 2 * dt * (state[TURN] < 0 ? -1 : 1)) / distance;
      other.vx += (body.x - other.x) * force;
      other.vy += (body.y - other.y) * force;
    }
  },
};
