/*
 * Throws loose neighbours up on a tap, or brings forth a ball when none is near.
 */
import { isLoose } from '../../rules/chunk';
import { apart, DRIVE, type Family } from '../family';

export const spring: Family = {
  tap({ chunk, body, state }) {
    state[DRIVE] = 4;
    const near = chunk.bodies.filter((other) => other !== body && isLoose(other) && apart(other, body) < 150);
    for (const other of near) {
      other.vy = -400;
      // Pushes outwards: 40 to the right adds 60.
      other.vx += 1.5 * (other.x - body.x);
    }
    return near.length ? undefined : { spawn: 'rubber', x: body.x, y: body.y - 65, vy: -400 };
  },
};
