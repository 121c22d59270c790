/*
 * Draws a camel from back to front and lets a single value, nod, lower its head. The act method
 * copies bump into the state, and draw works out the neck, the head position and the tilt from it.
 * Walking is separate and depends on the pose's clock and moving flag.
 */
import { shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, blush, eye, limb, line, shape, smile, stroke } from '../drawing';

/** Polite: it bows deeply, and stays a camel while doing so. */
export const camel: Kind = {
  anchor: 'feet',
  w: 34,
  h: 42,
  lasts: 2,
  draw(surface, { c: { body, belly = body, accent = body } }, pose) {
    const { t, moving, nod = 0 } = pose;
    const dark = shade(body, -0.14);
    const step = moving ? 1.6 * Math.sin(5 * t) : 0;
    function leg(x: number, swing: number, colour: string) {
      stroke(surface, colour, 3);
      limb(surface, x, -17, x - 0.6, -9, x + swing, -2.6);
      E(surface, shade(accent, -0.3), x + swing + 0.5, -1.4, 2.5, 1.5);
    }
    // Opposite signs of step pair the legs diagonally: -8 moves with 3, and 6 with -11. The far
    // pair is painted before the body and the near pair after it.
    leg(-8, -step, dark);
    leg(6, step, dark);
    line(surface, accent, 1.7, 'M-13.6 -22C-16.6 -20 -16 -16 -15.4 -14');
    E(surface, accent, -15.3, -13, 1.5, 2.4);
    shape(surface, body, 'M-14.6 -20C-14.6 -25 -11 -26 -9.4 -28C-7.6 -31.6 -5.6 -34.6 -2.6 -34.6C0.6 -34.6 2.4 -31.4 4.2 -28C5.4 -25.6 11 -26 11 -20C11 -14.6 5 -13 -2 -13C-9 -13 -14.6 -14.6 -14.6 -20Z');
    shape(surface, accent, 'M-8.4 -29.6C-6.8 -32.6 -5.2 -34.6 -2.6 -34.6C0 -34.6 1.6 -32.6 3.2 -29.8C1 -28.4 0 -30.4 -2.4 -29C-4.6 -27.6 -6 -30.4 -8.4 -29.6Z');
    E(surface, belly, -2, -15.4, 9, 2.5);
    leg(-11, step, body);
    leg(3, -step, body);
    // This is the point the head turns about. It goes from (15, -35) upright to (17, -26) at a nod
    // of 1. The neck curve ends beside the same point, so head and neck stay joined.
    const [x, y] = [15 + 2 * nod, -35 + (3 + 6) * nod];
    stroke(surface, body, 5.6);
    surface.beginPath();
    surface.moveTo(7, -20);
    surface.bezierCurveTo(13, -17 + 2 * nod, 12 + 3 * nod, -27 + 5 * nod, x - 1, y + 1);
    surface.stroke();
    surface.save();
    // Moving the origin here lets the face use fixed coordinates and still follow the bow.
    surface.translate(x, y);
    surface.rotate(0.3 * nod);
    E(surface, dark, -3.6, -4.4, 1.6, 2.8, -0.6);
    E(surface, body, 0.6, -0.4, 5.4, 4.4, 0.1);
    E(surface, belly, 5.4, 1.2, 4.2, 3.3, 0.1);
    E(surface, shade(accent, -0.35), 8.4, -0.2, 1, 0.8);
    eye(surface, 1.8, -1.6, 2, pose);
    blush(surface, 0.6, 2, 1.8);
    smile(surface, 5.8, 2.4, 4.5);
    surface.restore();
  },
  act({ st }, { bump }) {
    st.nod = bump;
  },
};
