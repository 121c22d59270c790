/*
 * Paints a whale from two fixed outlines, with cloud puffs on its back as the `fog` variant and
 * throat grooves otherwise. `act` passes the reaction's progress on as `spout`, and from this
 * single number `draw` works out the whole fountain. No drop is remembered between frames, so any
 * moment of it can be drawn by itself.
 */
import { rgba, shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, O, blush, eye, limb, line, shape, smile, stroke, turned } from '../drawing';

const body = 'M25.5 0.5C25.5 -7.5 17 -11.5 8 -11.5C-2 -11.5 -7 -5.4 -14 -5.4C-17.5 -5.4 -19.5 -7 -20.6 -9.4L-23.6 -6.6C-21.4 1 -14 11.5 5 11.5C18 11.5 25.5 7 25.5 0.5Z';
/**
 * Follows the lower edge of `body` and is painted over it, so a change to one outline has to be
 * matched in the other.
 */
const throat = 'M25.4 2.2C20 5.2 9 5 0 3C-7 1.6 -12 1.8 -17.6 2.6C-12.6 8 -5 11.5 5 11.5C17 11.5 24.8 7.8 25.4 2.2Z';

/** Grand: it blows a fountain. */
export const whale: Kind = {
  anchor: 'center',
  w: 52,
  h: 26,
  lasts: 2.6,
  // The palette's `body` becomes `colour` here, because `body` is already the name of the outline
  // above.
  draw(surface, { variant, c: { body: colour, belly = colour, accent = colour } }, pose) {
    const { t, spout = 0 } = pose;
    const fog = variant === 'fog';
    turned(surface, -22, -7.6, 0.12 * Math.sin(1.6 * t), () => {
      shape(surface, shade(colour, -0.12), 'M1 1C2 -3 5 -7.4 9 -8C9.4 -4 6 0 1.6 2Z');
      shape(surface, colour, 'M2 1C0 -4 -5 -7 -9 -6.4C-9 -2 -4 2 0.6 2.4Z');
    });
    // The puffs come before the body, so that just their tops show along the back.
    if (fog) for (const [x, y, size] of [[-6, -8, 4.4], [0, -10.4, 5], [7, -11, 5.2], [14, -9, 4.6], [-11.6, -5.4, 3.2]] as const) O(surface, shade(colour, 0.3), x, y, size);
    shape(surface, colour, body);
    shape(surface, belly, throat);
    if (fog) for (const [x, y, size] of [[-7, -2.6, 1.5], [-1.6, -5, 1.9], [5, -6.6, 1.5]] as const) O(surface, accent, x, y, size);
    else {
      line(surface, rgba(shade(colour, -0.1), 0.4), 0.7, 'M23 5C17 7 9 7 2 5.2M21 7.2C15 8.8 8 8.7 1 6.8M18.4 9C13.6 10.2 7.6 10 1.4 8.4M-1 4.5C-4 3.7 -8 3.5 -11 3.6M-2.6 6.4C-6 5.6 -8.4 5.4 -10.4 5.4');
      for (const [x, y, size] of [[-8, -2, 1], [-2.4, -6, 1.3], [3, -8.2, 0.9], [4.6, -4.4, 1.1]] as const) O(surface, accent, x, y, size);
    }
    E(surface, rgba('#ffffff', 0.2), 10, -8.8, 7, 1.6, 0.08);
    eye(surface, 16.6, -1.6, 1.7, pose);
    blush(surface, 13.4, 1.4, 1.7);
    smile(surface, 20.2, 1.4, 6);
    turned(surface, 5, 6, 0.5 + 0.25 * Math.sin(1.6 * t), () => E(surface, shade(colour, -0.14), -4.4, 1.4, 6, 2.4, -0.15));
    // The fountain is the last part, so a spout of 0 can end the drawing here. Anything that
    // should show without a fountain belongs above this line.
    if (!spout) return;
    const colourOut = rgba(fog ? '#fff4e0' : '#dff3ff', 1 - spout);
    stroke(surface, colourOut, 1.8);
    for (let drop = -3; drop <= 3; drop += 1) {
      const out = drop / 3;
      // The square root makes the drops shoot up fast, and the squared term pulls them back later.
      // The middle one is at about y = -20.6 when `spout` is 0.25 and at -24 when it is 1. Outer
      // drops rise less, as 0.4 * out * out takes away up to 40 percent.
      const [x, y] = [9 + 16 * out * spout, -12 - 18 * Math.sqrt(spout) * (1 - 0.4 * out * out) + 6 * spout * spout];
      // Up to a spout of 1/3 the jet still starts at the blowhole. Then its lower end follows the
      // drop and meets it at 1, so the jet seems to run dry.
      const trail = Math.max(0, 1.5 * spout - 0.5);
      limb(surface, 9 + trail * (x - 9), -12 + trail * (y + 12), 9 + 0.5 * (x - 9), y + 1, x, y);
      O(surface, colourOut, x, y + 0.6, 2.2);
    }
  },
  act({ st }, { rp }) {
    st.spout = rp;
  },
};
