/*
 * Lets a vessel fill while it lies in the pond and pour while its switch is on. `step` takes a
 * little out of its own level and passes it to `receive`, which writes straight into the state of
 * one neighbour in the same chunk.
 */
import { explorerSpec } from '../catalogue';
import { apart, DRIVE, isInPond, LEVEL, SWITCH, TURN, WET, type Acting, type Family } from '../family';
import { washTub, waterwheel } from '../named';

/** The first that is near and thirsty gets all of it. */
function receive({ chunk, body }: Acting, amount: number) {
  for (const other of chunk.bodies) {
    if (other === body || !other.catalogState || apart(other, body) > 170) continue;
    const family = explorerSpec(other.catalogId)?.family;
    // A `dt` of 1 pours 0.13, which adds 5.2 here, so a wheel at rest reaches its cap of 5 at
    // once.
    if (other.catalogId === waterwheel) other.catalogState[DRIVE] = Math.min(5, other.catalogState[DRIVE] + 40 * amount);
    else if (family === 'plant' || (family === 'vessel' && other.y > body.y)) other.catalogState[LEVEL] = Math.min(1, other.catalogState[LEVEL] + amount);
    else continue;
    return;
  }
}

export const vessel: Family = {
  worksInHand: true,
  tap({ chunk, body, state }) {
    // Clothes are soaked in it; it never pours.
    if (body.catalogId === washTub) {
      for (const other of chunk.bodies) {
        if (other.catalogState && explorerSpec(other.catalogId)?.family === 'cloth' && apart(other, body) < 180) other.catalogState[WET] = 1;
      }
    }
    state[TURN] = state[SWITCH] ? 1 : 0;
  },
  always({ chunk, body, state }, dt) {
    if (isInPond(body, chunk)) state[LEVEL] = Math.min(1, state[LEVEL] + 0.5 * dt);
  },
  step(acting, dt) {
    const { body, state } = acting;
    if (body.catalogId === washTub || !state[SWITCH] || state[LEVEL] <= 0) return;
    const amount = Math.min(state[LEVEL], 0.13 * dt);
    state[LEVEL] -= amount;
    // The level has already sunk, so what finds no taker is lost.
    receive(acting, amount);
  },
};
