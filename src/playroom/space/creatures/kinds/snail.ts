/*
 * Draws a snail whose head and foot shrink towards its shell, with the shell painted last so that
 * it covers what slips in. Three values steer this: `hide` pulls the body in and shakes the house,
 * `glow` lights it, and `peek` raises a single eye. `act` works them out afresh from the progress
 * of the reaction, so they need no memory between frames.
 */
import { rgba, shade } from '../../rules/colours';
import { smooth } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, limb, line, shape, smile, stroke, turned } from '../drawing';

/** Shy: it slips into its house, which trembles and glows, and looks out again. */
export const snail: Kind = {
  anchor: 'feet',
  w: 46,
  h: 34,
  lasts: 2.6,
  draw(surface, { c: { body, belly = body, accent = body, shell = body } }, pose) {
    const { t, hide = 0, glow = 0, peek = 0 } = pose;
    surface.save();
    surface.translate(-3, 0);
    // Just the length changes: the foot breathes by 6 percent, and a `hide` of 1 leaves 0.3 of it.
    // The shift of -3 beforehand sets the place towards which it shrinks.
    surface.scale((1 + 0.06 * Math.sin(3 * t)) * (1 - 0.7 * hide), 1);
    shape(surface, shade(body, -0.14), 'M-20.5 -0.6C-16 -5 -10 -6 -4 -6L15 -6C21 -6 22 0 17 0L-19 0C-20.6 0 -21 -0.2 -20.5 -0.6Z');
    shape(surface, body, 'M-18.6 -1.9C-14 -6.4 -9 -8 -4 -8L14 -8C20 -8 21 -2.2 16.4 -2.2C6 -2 -6 -3.4 -18.6 -1.9Z');
    surface.restore();
    // At 0.6 the head has moved from x = 15 to 5.4, where its centre is just inside the shell's
    // disc. From there on it is left out altogether.
    if (hide < 0.6) {
      const x = 15 - 16 * hide;
      const sway = 1.5 * Math.sin(2.3 * t);
      stroke(surface, shade(body, -0.08), 2.6);
      limb(surface, x + 2, -14, x + 3, -19, x + 6 + sway, -23);
      stroke(surface, body, 2.6);
      limb(surface, x - 2, -14, x - 3, -20, x - 2 + sway, -26);
      stroke(surface, body, 10);
      limb(surface, x - 7, -5, x - 2, -5, x, -11);
      E(surface, body, x + 1, -11.5, 7, 6.4);
      E(surface, belly, x + 3, -8.6, 4.4, 3.2);
      blush(surface, x - 1.6, -9.6, 2);
      smile(surface, x + 3.6, -9.4, 5.1);
      O(surface, shade(body, 0.1), x + 6 + sway, -23.5, 3.3);
      O(surface, shade(body, 0.1), x - 2 + sway, -26.5, 3.5);
      eye(surface, x + 6.4 + sway, -23.5, 2.3, pose);
      eye(surface, x - 1.6 + sway, -26.5, 2.5, pose);
    }
    if (peek) {
      const up = 12 * peek;
      stroke(surface, body, 2.6);
      limb(surface, 3, -22, 7, -24, 7, -21 - up);
      O(surface, shade(body, 0.1), 7, -21.5 - up, 3.5);
      // The pose is copied with its own `lx`, so this eye darts from side to side and the shared
      // pose stays as it was.
      eye(surface, 7.4, -21.5 - up, 2.5, { ...pose, lx: Math.sin(9 * t) });
    }
    // The tremble is scaled by `hide`, so the shell is still while the snail is out.
    turned(surface, -5, -17, 0.08 * hide * Math.sin(25 * t), () => {
      if (glow) O(surface, rgba('#fff6d0', 0.35 * glow), 0, 0, 17);
      O(surface, shell, 0, 0, 13);
      // Discs in two shades, each smaller and a little off centre, leave crescents that read as a
      // spiral.
      O(surface, shade(shell, -0.16), 2.4, 0.8, 10.2);
      O(surface, shell, 2.2, 2.9, 7.9);
      O(surface, shade(shell, -0.16), 0.8, 2.6, 5.4);
      O(surface, accent, 1.6, 1.8, 3);
      line(surface, rgba('#ffffff', 0.75), 2, 'M-10.2 -3A10.6 10.6 0 0 1 -4.4 -9.6');
    });
  },
  act({ st }, { rp, bump }) {
    // The second factor has its edges in falling order, so it drops where the first one rises. The
    // snail is in by rp = 0.15, stays in until 0.75 and is out again at 1.
    st.hide = smooth(0, 0.15, rp) * smooth(1, 0.75, rp);
    st.glow = bump;
    // One eye must know whether the child is still there.
    st.peek = smooth(0.38, 0.46, rp) * smooth(0.7, 0.64, rp);
  },
};
