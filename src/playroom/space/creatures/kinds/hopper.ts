/*
 * Draws a round hopping creature with either long ears or swaying feelers, chosen by variant. The
 * act method opens the mouth, passes on the landing squash, and manages a somersault kept on the
 * creature as a start time and a duration. It does not start the jump itself; it only turns a
 * creature already in the air.
 */
import { shade } from '../../rules/colours';
import { TAU, easeIO } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, limb, smile, stroke, turned } from '../drawing';
import { airTime } from '../movement';

/** Glad: up it goes, head over heels. */
export const hopper: Kind = {
  anchor: 'feet',
  w: 34,
  h: 46,
  lasts: 1.8,
  draw(surface, { variant, c: { body, belly = body, accent = body } }, pose) {
    const { t, squash = 0, open = 0 } = pose;
    const dark = shade(body, -0.14);
    surface.scale(1 - 0.12 * squash, 1 + 0.18 * squash);
    if (variant === 'bunny') {
      for (const [x, lean, colour] of [[1, -0.3, dark], [6, 0.05, body]] as const) {
        turned(surface, x, -33, lean + 0.08 * Math.sin(2 * t), () => {
          E(surface, colour, 0, -8, 3.4, 9.5);
          E(surface, accent, 0.4, -7.4, 1.7, 6.6);
        });
      }
    } else {
      // One sway is added to both the stalk end and its ball, so they stay attached.
      const sway = 2 * Math.sin(3 * t);
      for (const [x, bend, toX, toY, colour] of [[2, -2, -6, -44, dark], [6, 7, 12, -45, body]] as const) {
        stroke(surface, colour, 2);
        limb(surface, x, -34, bend, -42, toX + sway, toY);
        O(surface, accent, toX + sway, toY, 2.9);
        O(surface, shade(accent, 0.4), toX - 0.8 + sway, toY - 0.9, 0.9);
      }
    }
    O(surface, belly, -11.5, -8.5, 3.8);
    E(surface, dark, 5.5, -2.3, 8, 2.4);
    E(surface, body, -1, -14, 11, 13.5, 0.12);
    E(surface, belly, 3.4, -13, 6.4, 9.4, 0.08);
    E(surface, dark, -4.6, -7.4, 7.2, 6.6);
    E(surface, shade(body, -0.22), 0.5, -2.2, 9, 2.4);
    E(surface, dark, 7.5, -16, 2.5, 4.8, -0.7);
    O(surface, body, 5, -28, 9.2);
    E(surface, belly, 9.8, -25, 5, 4);
    eye(surface, 7.2, -30, 2.7, pose);
    blush(surface, 3.4, -25, 2.5);
    E(surface, accent, 13.6, -27.4, 1.8, 1.4);
    smile(surface, 10.6, -24.6, 5.1, open);
  },
  act(creature, { around, bump, reacting, begins }) {
    const { st, air, t } = creature;
    st.open = 2.5 * bump;
    // It lands softly: flat, not tall.
    if (!air) st.squash = -creature.squash;
    if (begins) creature.flip = undefined;
    // An existing flip blocks another until the next reaction begins. The turn takes the expected
    // air time, at most 1.2, and is skipped at 0.4 or less because there is too little time to
    // come round.
    if (reacting && air && !creature.flip) {
      const lasts = Math.min(1.2, airTime(creature, around));
      if (lasts > 0.4) creature.flip = { from: t, lasts };
    }
    // This doesn't check reacting, so a turn can finish after the reaction ends. With a duration
    // of 0.8, a point 0.2 in is a quarter of the way, and the cap of 1 prevents overturning.
    if (air && creature.flip) creature.spin = easeIO(Math.min(1, (t - creature.flip.from) / creature.flip.lasts)) * TAU;
  },
};
