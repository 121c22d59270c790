/*
 * Paints a squid from its waving arms up to its mantle and face, with the motion of arms and fins
 * taken from the clock alone. `draw` therefore needs no value from a reaction. `act` gives the
 * creature a backward turn and lifts it at the same time.
 */
import { rgba, shade } from '../../rules/colours';
import { TAU, easeIO } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, shape, smile, stroke, turned } from '../drawing';

/** A kite in the wind: it somersaults backwards. */
export const squid: Kind = {
  anchor: 'center',
  w: 28,
  h: 44,
  cy: 4,
  lasts: 2,
  draw(surface, { c: { body, belly = body, accent = body } }, pose) {
    const { t } = pose;
    for (let arm = 0; arm < 6; arm += 1) {
      // Runs from -2.5 to 2.5, so the six arms spread evenly to both sides and none hangs in the
      // middle.
      const side = arm - 2.5;
      const wave = 2 * Math.sin(5 * t + arm);
      stroke(surface, arm % 2 ? belly : shade(body, -0.08), 2.8);
      surface.beginPath();
      surface.moveTo(2.4 * side, 6);
      // The root has no `wave` and the tip has 1.4 times as much, so the arm swings from a fixed
      // point. The roots at y = 6 vanish under the mantle, which is painted later and reaches down
      // to 9.4.
      surface.bezierCurveTo(2.6 * side, 13, 3.6 * side + wave, 16, 2.8 * side + wave, 22);
      surface.quadraticCurveTo(2.8 * side + wave, 25, 4 * side + 1.4 * wave, 24);
      surface.stroke();
    }
    const flap = 0.3 * Math.sin(6 * t);
    // Each fin has its own mirrored path, and `side` also flips the angle, so the two beat
    // symmetrically.
    for (const side of [-1, 1]) turned(surface, 8 * side, -7, side * flap, () => shape(surface, shade(body, -0.14), side < 0 ? 'M2 -5C-3 -5 -7 -2 -8 2C-5 4 -1 4 2 3Z' : 'M-2 -5C3 -5 7 -2 8 2C5 4 1 4 -2 3Z'));
    shape(surface, body, 'M0 -22C2.4 -20 12 -8 12 -1C12 5 7 9.4 0 9.4C-7 9.4 -12 5 -12 -1C-12 -8 -2.4 -20 0 -22Z');
    shape(surface, shade(body, 0.22), 'M-1 -19.4C-4 -16 -9.6 -8 -10 -3C-8 -8 -3 -14 -1 -19.4Z');
    E(surface, belly, 0, 4.6, 7.6, 4);
    for (const [x, y, size] of [[0, -14, 1.3], [-2.6, -10, 1.2], [2.8, -10, 1.5]] as const) O(surface, rgba(accent, 0.95), x, y, size);
    for (const side of [-1, 1]) {
      eye(surface, 4.8 * side, -2, 2.7, pose);
      blush(surface, 8.2 * side, 1.8, 2.1);
    }
    smile(surface, 0, 2.2, 6.3);
  },
  act(creature, { rp, bump, seconds }) {
    // The minus sign makes the turn a backward one, against the direction that the ray and the
    // turtle take.
    creature.spin = -easeIO(rp) * TAU;
    creature.y -= 60 * bump * seconds;
  },
};
