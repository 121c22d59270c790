/*
 * Paints a seal lying on its belly, either spotted or, as the `float` variant, with a pale
 * underside and highlights. One flipper is drawn before the body and one after it, and both follow
 * the same `clap` value. `act` sets that value during a reaction and opens the mouth when the
 * reaction isn't a quiet one.
 */
import { rgba, shade } from '../../rules/colours';
import type { Kind } from '../creature';
import { E, O, blush, eye, line, shape, smile, turned } from '../drawing';

/** Its own best audience: it claps, and barks for more. */
export const seal: Kind = {
  anchor: 'feet',
  w: 48,
  h: 24,
  sinks: { float: 8 },
  lasts: 1.8,
  draw(surface, { variant, c: { body, belly = body, accent = body } }, pose) {
    const { t, clap = 0, open = 0 } = pose;
    const floats = variant === 'float';
    const dark = shade(body, -0.14);
    turned(surface, -18.6, -3.4, 0.08 * Math.sin(2 * t), () => {
      shape(surface, dark, 'M3 -1C-2 -1 -6 -6 -6.4 -9.6C-2 -9 2 -5 4 -2Z');
      shape(surface, body, 'M3 1C-2 2 -7 0 -9 -4C-5 -5 0 -4 4 -2Z');
    });
    // The far flipper turns from -0.5 to 0.6 as `clap` goes from 0 to 1, while the near one at the
    // end turns the other way, from 0.4 to -1. The opposite signs make them swing against each
    // other.
    turned(surface, 10, -5, 1.1 * clap - 0.5, () => E(surface, dark, 4.4, 2.4, 6.6, 2.5, 0.3));
    // The body covers the roots of the tail and the far flipper, so it must come after both.
    shape(surface, body, 'M-20 -2C-15 -8.6 -7 -11.6 2 -12.6C7 -13.4 8 -23 16 -23C22.6 -23 24.6 -18 23.6 -13.6C22 -6.4 18 -0.3 9 -0.1C0 0 -14 0 -19 -0.4Z');
    shape(surface, belly, 'M22.8 -12.6C20.6 -5.4 17 -0.5 9 -0.2C1 0 -8 0 -14 -0.2C-6 -3.4 4 -2 9.4 -5.6C13.6 -8.4 15 -12 17.4 -13.6Z');
    if (floats) {
      shape(surface, belly, 'M-17 -0.8C-8 3 6 3.4 15 -1.4C8 -1 -8 -1 -17 -0.8Z');
      E(surface, rgba('#ffffff', 0.6), -5, -9.4, 4.8, 1.3, -0.2);
      E(surface, rgba('#ffffff', 0.6), 12, -20, 2.6, 1.3, -0.7);
    } else for (const [x, y, size] of [[-10, -6, 1.7], [-4.4, -8.8, 1.9], [2, -8.6, 1.5], [-2.4, -5, 1.2]] as const) O(surface, accent, x, y, size);
    E(surface, belly, 21, -15.6, 4, 3.2);
    eye(surface, 17, -18, 2.3, pose);
    blush(surface, 15, -14.6, 2);
    E(surface, '#27323f', 23.4, -17.2, 1.7, 1.3);
    line(surface, rgba('#ffffff', 0.55), 0.6, 'M21.6 -14.6L27 -15.4M21.6 -13.8L26.8 -12.8');
    smile(surface, 21.4, -13.8, 4.8, open);
    turned(surface, 5, -6.4, 0.4 - 1.4 * clap, () => E(surface, shade(body, -0.07), 5.4, 1.2, 7.4, 2.8, 0.1));
  },
  act({ st, quiet }, { rp, bump, reacting }) {
    if (!reacting) return;
    // Over rp from 0 to 1 this gives six claps, or two when quiet. The `lie` move sets `quiet`
    // when it starts a reaction by itself, and then the mouth isn't opened either.
    st.clap = Math.abs(Math.sin(rp * Math.PI * (quiet ? 2 : 6)));
    if (!quiet) st.open = 2 * bump;
  },
};
