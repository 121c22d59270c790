/*
 * Paints a tortoise in layers: far legs, tail, head, near legs, then the shell over their upper
 * ends. `tuck` draws the head back and `glow` lights the crack in the shell, and `act` sets both
 * to the same bump. While it reacts, `act` also adds steam to the particles of the surroundings at
 * random moments.
 */
import { rgba, shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, blush, eye, hexagon, limb, line, shape, smile, stroke } from '../drawing';

/**
 * Drawn twice by `draw`, once wide and faint as a glow and once thin as the crack itself, so both
 * must share this path.
 */
const crack = 'M-17 -13L-11 -17L-7 -12.6L-1 -17.4L1 -24L3 -17.2L8 -13L12.6 -16.4L16 -12.6';

/** Cosy: it draws its head in and steams like a kettle. */
export const tortoise: Kind = {
  anchor: 'feet',
  w: 50,
  h: 30,
  lasts: 2.6,
  draw(surface, { c: { body, belly = body, accent = body, shell = body } }, pose) {
    const { t, moving, tuck = 0, glow = 0 } = pose;
    // The legs move in diagonal pairs: the far rear and near front ones subtract `step`, the other
    // two add it. Standing still gives 0 and leaves them all in place.
    const step = moving ? 1.3 * Math.sin(4 * t) : 0;
    function leg(x: number, colour: string) {
      stroke(surface, colour, 7);
      limb(surface, x, -7, x, -6, x, -3.5);
    }
    leg(-9 - step, shade(body, -0.16));
    leg(12 + step, shade(body, -0.16));
    shape(surface, body, 'M-18 -8C-22 -8 -25 -5 -26 -3.4C-22 -3 -18 -4 -16 -5Z');
    // The head's anchor goes from (20, -12) to (12, -9) at full tuck, behind the edge of the
    // shell, which is painted later.
    const [x, y] = [20 - 8 * tuck, -12 + 3 * tuck];
    stroke(surface, body, 7);
    limb(surface, 12, -6, 16 - 4 * tuck, -6, x, y);
    E(surface, body, x + 0.6, y - 0.6, 6.6, 5.8);
    E(surface, belly, x + 3, y + 2, 3.8, 2.6);
    eye(surface, x + 2.4, y - 1.8, 2.2, pose);
    blush(surface, x - 1, y + 1.4, 1.9);
    smile(surface, x + 3.6, y + 1.6, 5.1);
    leg(-13 + step, body);
    leg(7 - step, body);
    shape(surface, shell, 'M-19 -7C-20 -21 -11 -29 -1 -29C9 -29 17 -21 17 -7Z');
    for (const [atX, atY, size] of [[-1, -23.4, 4.6], [-11, -18.6, 4.2], [8.6, -18.6, 4.2], [-6.2, -11.6, 3.8], [4.6, -11.6, 3.8]] as const) {
      hexagon(surface, shade(shell, 0.16), atX, atY, size);
    }
    shape(surface, rgba('#ffffff', 0.16), 'M-17.4 -14C-16.6 -22 -10 -27.4 -3 -27.6C-9 -25 -14 -20 -15 -13Z');
    // At rest the light pulses between 0.1 and 1. The cap is needed because `glow` adds up to 1
    // more and the result serves as an opacity.
    const lit = Math.min(1, 0.55 + 0.45 * Math.sin(2.2 * t) + glow);
    if (glow) line(surface, rgba(accent, 0.4 * glow), 5.5, crack);
    line(surface, rgba(accent, lit), 2, crack);
    line(surface, belly, 3.6, 'M-18.6 -7H16.6');
  },
  act({ st, x, y, sz }, { around, seconds, bump, reacting }) {
    st.tuck = st.glow = bump;
    // A chance of 8 per second: a frame of 1/60 s has about 0.13. Frames longer than 1/8 s still
    // give one puff at most.
    if (!reacting || Math.random() > 8 * seconds) return;
    around.particles.add({ k: 'steam', x: x + 20 * (Math.random() - 0.5), y: y - 0.55 * sz, vx: 10 * (Math.random() - 0.5), vy: -40, max: 1.4, s: 6, col: '#fff4e6' });
  },
};
