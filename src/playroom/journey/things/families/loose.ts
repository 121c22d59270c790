import type { Family } from '../family';

/** Things to pick up and drop: a tap makes them hop. */
const hops = (push: number): Family => ({
  tap({ body }) {
    body.vx += push;
    body.vy -= 100;
  },
});

export const loose = hops(60);
export const vehicle = hops(150);
