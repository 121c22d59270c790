/*
 * Draws a gecko whose body colour can be replaced for a while by a tint. The act method does
 * nothing unless a reaction is running; then it picks a costume and a tongue length from the
 * progress. Drawing falls back to the usual colour when no tint is set.
 */
import { mix, shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, O, blush, eye, limb, line, smile, stroke } from '../drawing';

const costumes = ['#f0c35c', '#e98668', '#b7a5d8', '#7fb3a2'] as const;

/** Proud: it changes its dress four times, and puts its tongue out at every one. */
export const gecko: Kind = {
  anchor: 'feet',
  w: 48,
  h: 22,
  lasts: 2.2,
  // Belly and accent default to the usual colour and not to the tint, so a costume leaves them
  // unchanged.
  draw(surface, { c: { body: usual, belly = usual, accent = usual } }, pose) {
    const { t, moving, tint: body = usual, tongue = 0 } = pose;
    const dark = shade(body, -0.14);
    const step = moving ? 1.6 * Math.sin(6 * t) : 0;
    function leg(x: number, toX: number, colour: string) {
      stroke(surface, colour, 2.9);
      limb(surface, x, -7.4, toX + 1.4, -6.4, toX, -2);
      for (const toe of [-1.9, 0, 1.9]) O(surface, accent, toX + toe, -1.1, 1.25);
    }
    leg(-6, -4.4 - step, dark);
    leg(8, 12.6 + step, dark);
    line(surface, body, 5, 'M-9 -8.6C-18 -6 -25 -9 -23 -15');
    line(surface, body, 3.8, 'M-23 -15C-21.5 -20.5 -14 -19.5 -15 -14.8C-15.6 -12.4 -18.8 -12.8 -18.7 -14.9');
    E(surface, body, -1, -8.6, 13, 5);
    E(surface, belly, 1, -5.6, 10, 2);
    for (const [x, y, radius] of [[-8, -10.8, 1.5], [-2.6, -11.4, 1.8], [3, -11, 1.5]] as const) O(surface, accent, x, y, radius);
    leg(-9, -12 + step, body);
    leg(4, 5.6 - step, body);
    // The tongue is painted before the head, which hides its root. Its tip reaches from 21 to 30
    // as tongue goes from 0 to 1.
    if (tongue > 0) {
      const tip = 21 + 9 * tongue;
      stroke(surface, '#ef8f9a', 2);
      limb(surface, 18, -7, 20, -7.6, tip, -8.4);
      O(surface, '#ef8f9a', tip, -8.6, 1.9);
    }
    E(surface, body, 15, -9.8, 7.8, 5.8);
    E(surface, belly, 17.4, -6.2, 5, 2.6);
    O(surface, body, 15.6, -13.6, 4.4);
    eye(surface, 16.2, -13.8, 3.1, pose);
    blush(surface, 12, -8.2, 2);
    smile(surface, 18.6, -7.8, 6);
  },
  act(creature, { rp, reacting, begins }) {
    if (!reacting) return;
    const { st, spec } = creature;
    if (begins) creature.tx = creature.x;
    // Progress runs through the four costumes twice: 0.3 gives index 2, and 0.6 gives 4, which
    // wraps to 0. A progress of exactly 1 also wraps to 0, so the lookup stays inside the list.
    st.tint = mix(spec.c.body, costumes[Math.floor(8 * rp) % 4]!, 0.75);
    // The negative halves of the sine are cut to 0, which leaves the tongue out from 0 to 0.25 and
    // from 0.5 to 0.75.
    st.tongue = Math.max(0, Math.sin(4 * Math.PI * rp));
  },
};
