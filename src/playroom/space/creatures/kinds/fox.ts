/*
 * Draws a fox and animates it with a walk step, a slow tail sway and a fast ear flutter. The act
 * method switches the flutter on through twitch and starts the jump by setting the creature's
 * velocity. The order of painting gives the depth: tail, far legs, body, near legs, ears, head.
 */
import { shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, blush, eye, limb, shape, smile, stroke, turned } from '../drawing';

/** All ears: they flutter, and it jumps on the spot. */
export const fox: Kind = {
  anchor: 'feet',
  w: 38,
  h: 36,
  lasts: 1.4,
  draw(surface, { c: { body, belly = body, accent = body, ear = body } }, pose) {
    const { t, moving, twitch = 0 } = pose;
    const dark = shade(body, -0.12);
    const step = moving ? 1.6 * Math.sin(12 * t) : 0;
    function leg(x: number, swing: number, colour: string) {
      stroke(surface, colour, 3);
      limb(surface, x, -7, x, -4, x + swing, -1.6);
    }
    turned(surface, -9, -8, 0.1 * Math.sin(2 * t), () => {
      shape(surface, accent, 'M1 3C-6 5 -12 1 -12 -6C-12 -10 -9 -13 -6.4 -13C-3 -12 -1 -6 3 -3Z');
      shape(surface, belly, 'M-11.8 -7.6C-11 -11 -8.6 -13.2 -6.4 -13C-4.8 -12.4 -3.8 -10.6 -2.8 -8.8C-5 -9.8 -6 -6.6 -8 -7.8C-9.6 -8.8 -10.6 -7.6 -11.8 -7.6Z');
    });
    leg(-4, -step, dark);
    leg(6, step, dark);
    E(surface, body, -1, -9, 10, 6);
    E(surface, belly, 4.6, -7.4, 4.4, 4.4);
    leg(-7, step, body);
    leg(3, -step, body);
    // Twitch acts as a switch here, and the sine supplies the movement, up to 0.15 radians either
    // way.
    const flick = twitch ? 0.15 * Math.sin(30 * t) : 0;
    for (const [x, lean, colour] of [[4.2, -0.42, dark], [11.4, 0.34, body]] as const) {
      // The sign follows each ear's lean, so the ears spread and close together. A flick of 0.15
      // takes them to -0.57 and 0.49.
      turned(surface, x, -20, lean + (lean > 0 ? flick : -flick), () => {
        shape(surface, colour, 'M-4.8 2C-5.6 -6 -3 -13 0.4 -16.6C3.8 -12 5.4 -5 4.6 2Z');
        shape(surface, ear, 'M-2.6 1C-3 -5 -1.4 -10 0.4 -13C2.4 -9.4 3.2 -4.4 2.8 1Z');
      });
    }
    E(surface, body, 8, -16.6, 8.6, 7.4);
    shape(surface, belly, 'M4 -11.2C6 -15.4 12 -16.4 17 -14.8C19.6 -13.8 19.4 -11.6 17 -11C13 -9 7 -8.6 4 -11.2Z');
    E(surface, '#27323f', 18.4, -14, 1.6, 1.3);
    eye(surface, 10.6, -17.6, 2.3, pose);
    blush(surface, 7, -13.6, 2.1);
    smile(surface, 14.6, -11.6, 4.2);
  },
  act(creature, { reacting, begins }) {
    if (reacting) creature.st.twitch = 1;
    // The jump needs both the first moment of a reaction and ground under the feet, so it can't be
    // stacked in mid-air. Negative vy is upwards, and zero vx keeps the fox on the spot.
    if (begins && !creature.air) Object.assign(creature, { vy: -260, vx: 0, air: true });
  },
};
