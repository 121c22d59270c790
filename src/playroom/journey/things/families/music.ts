/*
 * Sounds an instrument when a loose body faster than 90 touches it.
 */
import { isLoose } from '../../rules/chunk';
import { explorerSound } from '../catalogue';
import { apart, DRIVE, PULSE, TURN, type Family } from '../family';

export const music: Family = {
  always({ chunk, body, entry, state }, dt) {
    state[TURN] += state[DRIVE] * dt;
    for (const other of chunk.bodies) {
      const speed = Math.hypot(other.vx, other.vy);
      if (other === body || speed <= 90 || !isLoose(other) || apart(other, body) >= other.r + body.r) continue;
      // At most one note in 0.4 seconds; -10 lets the first contact sound even at time 0.
      if (chunk.time - (body.lastContact ?? -10) <= 0.4) return;
      body.lastContact = chunk.time;
      state[PULSE] = 1;
      chunk.audioEvents.push({ kind: explorerSound(entry)!, x: body.x, y: body.y, speed });
    }
  },
};
