/** Things that a tap winds up, one way and then the other, and that run down by themselves. */
import { DRIVE, SWITCH, TURN, type Family } from '../family';

const turns = (perTap: number): Family => ({
  tap({ state }) {
    state[DRIVE] += state[SWITCH] ? 2 : -2;
    state[TURN] += perTap;
  },
});

export const wound = turns(0.5);
export const track = turns(0.35);
export const runs: Family = {
  ...wound,
  always({ state }, dt) {
    state[TURN] += state[DRIVE] * dt;
  },
};
