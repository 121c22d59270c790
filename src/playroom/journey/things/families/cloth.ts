import { markTouched } from '../../rules/chunk';
import { isInPond, WET, type Family } from '../family';

export const cloth: Family = {
  /** On washing day there is a tub to soak in and a line to hang on. */
  always({ chunk, body, state }, dt) {
    if (chunk.discovery !== 'laundry') return;
    if (isInPond(body, chunk)) state[WET] = 1;
    else if (!body.held && body.x > 120 && body.x < 580 && Math.abs(body.y - (chunk.y + 340)) < 75) {
      Object.assign(body, { anchored: true, y: chunk.y + 330, vx: 0, vy: 0, angle: 0 });
      state[WET] = Math.max(0, state[WET] - dt * (0.025 + 0.0008 * Math.abs(chunk.wind)));
      markTouched(chunk);
    }
  },
};
