/*
 * Paints a mound with a hole and, as far as `peek` allows, a worm rising out of it. The body is a
 * stack of discs along a swaying line, with the head at its upper end. `act` copies `peek` from
 * the creature, where the movement of that name changes it, and the same movement sets `dance`.
 */
import { rgba, shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, O, blush, eye, limb, shape, smile, stroke, within } from '../drawing';

/** A dancer: it comes up and swings from side to side. */
export const worm: Kind = {
  anchor: 'feet',
  w: 28,
  h: 42,
  lasts: 2.4,
  draw(surface, { c: { body, belly = body, accent = body } }, pose) {
    const { t, peek = 1, dance = 0 } = pose;
    shape(surface, accent, 'M-17 2C-15 -3 -11 -6 -7 -6L7 -6C11 -6 15 -3 17 2C10 4 -10 4 -17 2Z');
    E(surface, shade(accent, 0.14), -8, -4, 5, 1.4, -0.3);
    E(surface, shade(accent, -0.45), 0, -4.4, 9, 2.7);
    // Leaves just the mound and its hole. The return stands before `save`, so there is nothing to
    // restore.
    if (peek < 0.02) return;
    surface.save();
    // Limits the painting to what lies above y = -4.4, so the part still underground stays hidden.
    // The lowest disc, at y = 3 with a radius of 6.2, doesn't show at all.
    within(surface, 'M-30 -70H30V-4.4H9A9 2.7 0 0 1 -9 -4.4H-30Z');
    const up = 36 * peek;
    // The foot, at part 0, stands still and the head swings by 4, or by 8 when `dance` is 1. The
    // lag of 3 * part sends the bend upwards as a wave.
    const sway = (part: number) => (1 + dance) * 4 * part * Math.sin(4 * t - 3 * part);
    for (let segment = 0; segment < 6; segment += 1) {
      const part = segment / 6;
      const [x, y, size] = [sway(part), 3 - up * part, 6.2 - 0.16 * segment];
      O(surface, segment % 2 ? shade(body, 0.16) : body, x, y, size);
      E(surface, belly, x + 1.4, y + 0.4, 2.6, 2);
    }
    // The discs end at part 5/6 and the head sits at part 1 of the same line, so it follows the
    // body. The `restore` below ends both this shift and the clipping.
    surface.translate(sway(1), 3 - up);
    stroke(surface, body, 1.8);
    limb(surface, -3, -5, -4.6, -8, -6.4, -9.6);
    limb(surface, 3, -5, 4.6, -8, 6.4, -9.6);
    O(surface, accent, -6.6, -9.8, 1.8);
    O(surface, accent, 6.6, -9.8, 1.8);
    O(surface, body, 0, 0, 8);
    E(surface, shade(body, 0.2), -3, -5, 3, 1.5, -0.5);
    E(surface, rgba(belly, 0.9), 0, 3.8, 5.4, 3.2);
    for (const side of [-1, 1]) {
      eye(surface, 3.4 * side, -1.4, 2.3, pose);
      blush(surface, 5.8 * side, 2, 1.8);
    }
    smile(surface, 0, 2.4, 6);
    surface.restore();
  },
  act({ st, peek }) {
    st.peek = peek;
  },
};
