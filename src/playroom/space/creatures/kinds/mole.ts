/*
 * Draws a mole rising out of a hole, with peek setting how much of it shows. The act method copies
 * the creature's peek into the state on every call, even without a reaction, and adds sparks only
 * while reacting. The hole itself is drawn at any peek.
 */
import { rgba, shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, O, blush, eye, line, smile, within } from '../drawing';

/** Curious: it pops up, and sparks fly. */
export const mole: Kind = {
  anchor: 'feet',
  w: 34,
  h: 34,
  lasts: 2.4,
  draw(surface, { c: { body, belly = body, accent = body, nose = body } }, pose) {
    const { t, peek = 1, dance = 0 } = pose;
    E(surface, rgba(belly, 0.5), 0, 0, 17, 5.6);
    E(surface, rgba('#14161f', 0.55), 0, 0, 15, 4.5);
    if (peek <= 0.02) return;
    surface.save();
    // This outline covers everything above ground plus the front half of the hole. It keeps the
    // mole's lower body from showing in front of the rim.
    within(surface, 'M-30 -60H30V0H15A15 4.5 0 0 1 -15 0H-30Z');
    // The body's centre rises from 18 below ground at a peek of 0 to 12 above it at 1.
    surface.translate(1.6 * dance * Math.sin(14 * t), 18 - 30 * peek);
    for (const side of [-1, 1]) {
      O(surface, body, 9 * side, -10, 3.6);
      O(surface, nose, 9.2 * side, -10, 1.9);
    }
    E(surface, body, 0, 0, 12, 14);
    E(surface, shade(body, 0.12), -3.4, -8.4, 5, 3.4, -0.5);
    E(surface, belly, 0, 6.6, 7.6, 8);
    for (const side of [-1, 1]) {
      E(surface, rgba(accent, 0.4), 4.8 * side, -4.4, 3.8, 3.9);
      eye(surface, 4.8 * side, -4.4, 2.4, pose);
      blush(surface, 7.6 * side, 0.6, 2.1);
    }
    line(surface, rgba(belly, 0.8), 0.8, 'M-4 0.4L-9.6 -1M-4 1.6L-9.4 2.6M4 0.4L9.6 -1M4 1.6L9.4 2.6');
    E(surface, nose, 0, -0.4, 3.4, 2.6);
    O(surface, shade(nose, 0.5), -1, -1.3, 0.8);
    smile(surface, 0, 4, 6);
    for (const side of [-1, 1]) {
      E(surface, nose, 11 * side, 9, 3.9, 3.2);
      for (const toe of [-2.4, 0, 2.4]) O(surface, nose, 11 * side + toe, 11.4, 1.4);
    }
    surface.restore();
  },
  act({ st, spec, x, y, peek }, { around, seconds, reacting }) {
    st.peek = peek;
    if (!reacting || Math.random() > 6 * seconds) return;
    around.particles.add({ k: 'spark', x: x + 30 * (Math.random() - 0.5), y: y - 26 - 20 * Math.random(), vy: -30, max: 0.8, s: 4, col: spec.c.accent });
  },
};
