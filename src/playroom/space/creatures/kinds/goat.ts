/*
 * Draws a goat with a nodding head and, for one particular id, a ring of twinkling stars. The act
 * method works only during a reaction: it swings nod on every call and asks for a leap once, at
 * the start, if the goat is on the ground. The head, horns and beard share one turned group, so
 * nod moves them as a unit.
 */
import { rgba, shade } from '../../rules/colours';
import { TAU, clamp } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, blush, eye, limb, line, shape, smile, sparkleStar, stroke, turned } from '../drawing';
import { leap } from '../movement';

/** Bold: it nods hard and jumps for joy, however steep the rock. */
export const goat: Kind = {
  anchor: 'feet',
  w: 40,
  h: 44,
  lasts: 1.6,
  draw(surface, { id, c: { body, belly = body, accent = body, horn = body } }, pose) {
    const { t, moving, nod = 0 } = pose;
    const dark = shade(body, -0.14);
    const hoof = shade(horn, -0.5);
    const step = moving ? 2 * Math.sin(8 * t) : 0;
    function leg(x: number, swing: number, colour: string) {
      stroke(surface, colour, 3.2);
      limb(surface, x, -16, x, -9, x + swing, -3.4);
      turned(surface, x + swing, 0, 0, () => shape(surface, hoof, 'M-1.7 -3.6H1.7L2.5 -0.6C2.5 0 2.2 0 1.8 0H-1.8C-2.2 0 -2.3 -0.2 -2.2 -0.6Z'));
    }
    leg(-5, -step, dark);
    leg(10.6, step, dark);
    E(surface, belly, -15, -25, 4, 2.4, 0.8);
    E(surface, body, -1.5, -20.5, 13.5, 8.5);
    E(surface, belly, 0, -15.4, 9, 3.2);
    E(surface, shade(body, 0.14), -5, -25.4, 6.6, 2.2, -0.1);
    leg(-10.4, step, body);
    leg(5.4, -step, body);
    shape(surface, body, 'M1 -26C5 -28 8 -31 9 -36L17 -33C16 -27 14.6 -21 10 -16Z');
    turned(surface, 12, -33, -0.2 + nod, () => {
      shape(surface, belly, 'M3 4C3.6 8 5 10 7.4 11.6C8.4 9 8.8 6 8 3Z');
      E(surface, body, 3, -0.4, 7.8, 6.2, 0.2);
      E(surface, belly, 8, 1.8, 4.2, 3.4, 0.1);
      E(surface, shade(horn, -0.55), 11.2, 0.4, 1.3, 1);
      eye(surface, 4.8, -1.4, 2.5, pose);
      blush(surface, 2.4, 2.6, 2);
      smile(surface, 8.6, 2.6, 4.2);
      E(surface, dark, -4, 1, 4.2, 1.9, 0.7);
      // The horn is two strokes, a wide dark one and a narrow light one on top, so the dark one
      // shows as a rim.
      line(surface, shade(horn, -0.2), 5.4, 'M1 -4.4C-1 -13 -12 -13 -12.4 -5C-12.4 0.4 -6.4 0.8 -6.4 -3.4');
      line(surface, horn, 3.2, 'M0.8 -5C-1 -12.4 -11.4 -12.6 -11.8 -5.4C-11.8 -0.6 -6.8 -0.4 -6.8 -3.6');
    });
    if (id !== 'glitter-goat') return;
    for (let spark = 0; spark < 4; spark += 1) {
      // The four stars sit a quarter turn apart on an oval 21 by 17 around (0, -23). Adding spark
      // to the sines makes them twinkle out of step, with an opacity between 0.2 and 1.
      const angle = 1.3 * t + (spark * TAU) / 4;
      sparkleStar(surface, rgba(accent, 0.6 + 0.4 * Math.sin(4 * t + spark)), 21 * Math.cos(angle), -23 + 17 * Math.sin(angle), 3 + Math.sin(3 * t + 2 * spark));
    }
  },
  act(creature, { around, rp, reacting, begins }) {
    if (!reacting) return;
    creature.st.nod = 0.25 * Math.sin(4 * Math.PI * rp);
    // The leap value grows as around.g shrinks: 1 gives 40, 0.5 gives 80, and 0.1 gives 400, which
    // is cut to 160. The floor of 0.08 prevents division by zero.
    if (begins && !creature.air) leap(creature, around, clamp(40 / Math.max(0.08, around.g), 30, 160), 40 * creature.f);
  },
};
