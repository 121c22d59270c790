import { clamp } from '../../../../lib/clamp';
import { LEVEL, SWITCH, type Family } from '../family';

/** Heaps, ice and snow that grow and shrink under a finger. */
export const heap: Family = {
  tap({ state }) {
    state[LEVEL] = clamp(state[LEVEL] + (state[SWITCH] ? 0.2 : -0.2), 0.1, 1);
  },
};
