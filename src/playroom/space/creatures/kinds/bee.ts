/*
 * Draws a bee from back to front, in one of two forms: with two beating wings, or with a rotor on
 * its back. `act` sets `dance` in the pose, and `draw` turns it into the waggle; everything else
 * that beats runs on the pose's clock alone. Accent and wing colours fall back to that of the
 * body.
 */
import { rgba, shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, O, blush, eye, limb, line, shape, smile, stroke, turned } from '../drawing';

/** It waggles and shows the way to the flowers: six corners, and round again. */
export const bee: Kind = {
  anchor: 'center',
  w: 26,
  h: 26,
  lasts: 2.4,
  draw(surface, { variant, c: { body, accent = body, wing = body } }, pose) {
    const { t, dance = 0 } = pose;
    const whirl = variant === 'whirl';
    const high = whirl ? 8.5 : 7.5;
    // Turns all that follows and isn't undone here, so the caller has to save and restore the
    // surface, as `drawCreature` does.
    surface.rotate(0.24 * dance * Math.sin(22 * t));
    if (!whirl) turned(surface, 0, -5, 0.35 * Math.sin(40 * t + 1), () => E(surface, rgba(shade(wing, -0.08), 0.8), 2.4, -4.6, 3.4, 5.8, 0.55));
    shape(surface, shade(accent, -0.1), 'M-9.4 0L-14.4 1.4L-9.4 3.4Z');
    E(surface, body, -1.5, 1, 9.5, high);
    // The stripes run past the body and are cut off at its edge. Without the restore, head and
    // wings would be cut as well.
    surface.save();
    surface.beginPath();
    surface.ellipse(-1.5, 1, 9.5, high, 0, 0, 2 * Math.PI);
    surface.clip();
    if (whirl) line(surface, rgba(accent, 0.35), 2.6, 'M-6.6 -10V12M-0.6 -10V12');
    else line(surface, rgba(accent, 0.9), 2.8, 'M-8 -10C-6.6 -4 -6.6 6 -8 12M-3 -10C-1.6 -4 -1.6 6 -3 12M2 -10C3.4 -4 3.4 6 2 12');
    surface.restore();
    E(surface, rgba('#ffffff', 0.35), -4.6, -3, 3.4, 1.4, -0.3);
    stroke(surface, accent, 1.2);
    limb(surface, 8.4, -4.4, 9.4, -8, 12, -9.4);
    limb(surface, 6, -4.8, 6, -9, 8, -10.8);
    O(surface, accent, 12.3, -9.6, 1.3);
    O(surface, accent, 8.3, -11, 1.3);
    O(surface, shade(body, 0.14), 7.4, 0, 5.8);
    eye(surface, 9, -1, 2.1, pose);
    blush(surface, 6.4, 2.2, 1.7);
    smile(surface, 10, 2, 3.9);
    if (whirl) {
      line(surface, accent, 1.5, 'M-2 -7V-12');
      // Half as wide as 2 to 12 units in quick turns, like blades seen from the side.
      E(surface, rgba(wing, 0.85), -2, -12.4, 2 + 10 * Math.abs(Math.sin(30 * t)), 1.7);
      O(surface, accent, -2, -12.6, 1.5);
    } else turned(surface, -3, -5, 0.35 * Math.sin(40 * t), () => E(surface, rgba(wing, 0.9), -3, -4.4, 3.8, 6.6, -0.6));
  },
  act({ st }, { around, reacting }) {
    // Either 0 or 1, with nothing between. A glow in the surroundings sets it dancing without a
    // greeting.
    st.dance = Number(reacting || around.hexGlow > 0);
  },
};
