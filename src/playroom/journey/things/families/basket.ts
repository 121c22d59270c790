/*
 * Catches falling apples, counts them in COUNT and gives one back for each tap.
 */
import { markTouched } from '../../rules/chunk';
import { COUNT, type Family } from '../family';

export const basket: Family = {
  tap({ body, state }) {
    if (state[COUNT] < 1) return undefined;
    state[COUNT] -= 1;
    return { spawn: 'apple', x: body.x + body.r + 25, y: body.y - 50, vx: 90 };
  },
  step({ chunk, body, state }) {
    if (state[COUNT] >= 6) return;
    for (const apple of chunk.bodies) {
      if (apple.kind !== 'apple' || apple.held || apple.collected || apple.vy <= 0) continue;
      if (Math.abs(apple.x - body.x) >= body.r || Math.abs(apple.y - (body.y - 20)) >= 32) continue;
      // Only marked here, since the loop is still walking through the bodies; passTime takes the
      // apple out after the step.
      apple.collected = true;
      state[COUNT] += 1;
      markTouched(chunk);
    }
  },
};
