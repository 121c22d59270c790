import { SWITCH, TARGET_X, TARGET_Y, WALKS, type Family } from '../family';

export const animal: Family = {
  /** To the right and a little up, and the next time the same way back: it never climbs into the sky. */
  tap({ body, state }) {
    const way = state[SWITCH] ? 1 : -1;
    state[TARGET_X] = body.x + 75 * way;
    state[TARGET_Y] = body.y - 20 * way;
    state[WALKS] = 1;
  },
  step({ body, state }, dt) {
    if (!state[WALKS]) return;
    const [across, down] = [state[TARGET_X] - body.x, state[TARGET_Y] - body.y];
    body.x += 2 * across * dt;
    body.y += 2 * down * dt;
    if (Math.hypot(across, down) < 2) state[WALKS] = 0;
  },
};
