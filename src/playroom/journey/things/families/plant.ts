/*
 * Lets fruiting plants drop apples, by a tap above 0.8 or by themselves from 0.99.
 */
import { DRIVE, LEVEL, type Family } from '../family';

export const plant: Family = {
  tap({ body, entry, state }) {
    if (entry.fruits && state[LEVEL] > 0.8) {
      state[LEVEL] = 0.25;
      return { spawn: 'apple', x: body.x, y: body.y - 60, vx: -60 };
    }
    state[DRIVE] = 0.8;
  },
  step({ chunk, body, entry, state }) {
    if (!entry.fruits || state[LEVEL] < 0.99 || chunk.bodies.length >= 24) return;
    state[LEVEL] = 0.35;
    // One fruit per plant waits until passTime empties the queue.
    if (!chunk.pendingFruit.some(({ id }) => id === body.id)) chunk.pendingFruit.push({ id: body.id, x: body.x, y: body.y - 70 });
  },
};
