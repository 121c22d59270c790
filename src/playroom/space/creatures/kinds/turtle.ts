/*
 * Paints a swimming turtle, with the far flippers behind the body and the near one over the shell.
 * One sine on the clock drives all three, so they paddle without a reaction. `act` merely turns
 * the creature once, and its height is left to its movement.
 */
import { rgba, shade } from '../../rules/colours';
import { TAU, easeIO } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, blush, eye, hexagon, limb, smile, stroke, turned } from '../drawing';

/** Playful: it rolls once around itself. */
export const turtle: Kind = {
  anchor: 'center',
  w: 40,
  h: 26,
  lasts: 2,
  draw(surface, { c: { body, accent = body, shell = body } }, pose) {
    const paddle = 0.5 * Math.sin(2.6 * pose.t);
    const dark = shade(body, -0.16);
    // The far front flipper subtracts `paddle` and the near one adds it, so they stroke in turn.
    turned(surface, 8, 3, 0.5 - paddle, () => E(surface, dark, -1, 7, 3, 8, 0.35));
    turned(surface, -11, 3, 0.9 + paddle, () => E(surface, dark, -2, 4, 2.6, 5, 0.5));
    stroke(surface, body, 6.4);
    limb(surface, 9, 0, 13, 0, 16, -2.6);
    E(surface, body, 17.6, -3.6, 6, 5);
    E(surface, shade(body, 0.25), 19.6, -1.4, 3.4, 2.3);
    eye(surface, 18.8, -4.6, 2, pose);
    blush(surface, 16, -1.8, 1.7);
    smile(surface, 20.4, -1.8, 4.5);
    E(surface, shade(body, 0.25), -1, 3, 13, 4.6);
    E(surface, shell, -1, -1.2, 14.4, 9.2);
    // The three ellipses get smaller in alternating shades, so a dark ring stays visible between
    // the rim and the top of the shell.
    E(surface, shade(shell, -0.14), -1, -1.4, 12.8, 7.8);
    E(surface, shell, -1.4, -1.8, 11.8, 7);
    // The plates near the upper and lower edge are flatter, with an `ry` of 1.5 or 1.4 against 3
    // in the middle, which makes the shell look domed.
    for (const [x, y, rx, ry] of [[-1.4, -1.8, 3.4, 3], [-7.8, -2, 2.6, 2.6], [5, -2, 2.6, 2.6], [-4.8, -6.2, 2.4, 1.5], [2, -6.2, 2.4, 1.5], [-1.6, 2.8, 2.8, 1.4]] as const) hexagon(surface, accent, x, y, rx, ry);
    E(surface, rgba('#ffffff', 0.22), -6, -7, 5, 1.2, -0.32);
    turned(surface, 7, 3.4, 0.35 + paddle, () => {
      E(surface, body, -2, 7, 3.6, 9, 0.35);
      E(surface, rgba(accent, 0.7), -2.6, 7.6, 1.5, 5.4, 0.35);
    });
  },
  act(creature, { rp }) {
    // The turn depends on rp alone and isn't added up from frame to frame, so no error can build
    // up.
    creature.spin = easeIO(rp) * TAU;
  },
};
