/*
 * Draws an octopus with eight waving arms under a large head. While reacting, the act method
 * blends the body colour with one of three moods and stores it as tint, which draw prefers to the
 * usual colour.
 */
import { mix, rgba, shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, O, blush, eye, smile, stroke } from '../drawing';

const moods = ['#b7a5d8', '#7fb3a2', '#f2c66d'] as const;

/** Moody: it blushes in every colour. */
export const octopus: Kind = {
  anchor: 'center',
  w: 36,
  h: 40,
  cy: -4,
  lasts: 2.2,
  draw(surface, { c: { body: usual, belly = usual } }, pose) {
    const { t, tint: body = usual } = pose;
    // Arms are painted from the outermost pair inwards, so the middle ones overlap their
    // neighbours.
    for (const arm of [0, 7, 1, 6, 2, 5, 3, 4]) {
      const side = arm < 4 ? -1 : 1;
      const out = Math.abs(arm - 3.5);
      const [wave, lift] = [Math.sin(2.5 * t + arm), Math.cos(2 * t + arm)];
      stroke(surface, arm % 2 ? body : shade(body, -0.12), 3.5);
      surface.beginPath();
      surface.moveTo(side * (1 + 1.9 * out), -2);
      // Outer arms reach wide and stay high, inner ones hang down. Before the wave is added, arm 0
      // ends at (-18.4, 3.85) and arm 3 at (-4, 13.75).
      const [x, y] = [side * (1.6 + 4.8 * out) + wave, 15.4 - 3.3 * out + lift];
      surface.bezierCurveTo(side * (1.4 + 2.6 * out), 8 - out, x - side * 3, y + 1.4, x, y);
      surface.bezierCurveTo(x + side * 2.6, y - 1.2, x + side * 2.8, y - 4.4, x + side * 0.4, y - 4 - 0.4 * wave);
      surface.stroke();
    }
    E(surface, body, 0, -10, 11.8, 13.2);
    E(surface, shade(body, 0.2), -4.4, -17.4, 4.6, 3, -0.6);
    for (const [x, y, size] of [[-3.6, 0, 1.2], [0.4, 1, 1.5], [4.2, -0.2, 1.1]] as const) O(surface, rgba(belly, 0.9), x, y, size);
    for (const side of [-1, 1]) {
      O(surface, '#fff8ee', 4.7 * side, -9, 3.9);
      eye(surface, 4.7 * side, -9, 2.9, pose);
      blush(surface, 8.4 * side, -4.6, 2.3);
    }
    smile(surface, 0, -4.8, 6.6);
  },
  act({ st, spec }, { rp, reacting }) {
    // The three moods run through twice: 0.25 gives index 1, and 0.5 wraps back to 0. A progress
    // of 1 also gives index 0.
    if (reacting) st.tint = mix(spec.c.body, moods[Math.floor(6 * rp) % 3]!, 0.7);
  },
};
