/*
 * Draws two different fish bodies behind one draw method: the usual long one, which returns early,
 * and a round puffer whose parts are placed from its current radius. The act method feeds bump to
 * the puffer as puff and gives the others a spin instead. The tail wags by the clock in both.
 */
import { rgba, shade } from '../../rules/colours';
import { TAU, easeIO } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, O, blush, eye, line, shape, smile, turned } from '../drawing';

/** It loops the loop. The puffer holds its breath until it is a ball. */
export const fish: Kind = {
  anchor: 'center',
  w: 38,
  h: 24,
  lasts: 1.6,
  draw(surface, { variant, c: { body, belly = body, accent = body } }, pose) {
    const { t, puff = 0 } = pose;
    const wag = 0.3 * Math.sin(6 * t);
    if (variant !== 'puffer') {
      turned(surface, -12, 0, wag, () => shape(surface, accent, 'M2 0C-2 -2 -5 -8 -9 -8.6C-10 -5 -7.4 -2 -6.4 0C-7.4 2 -10 5 -9 8.6C-5 8 -2 2 2 0Z'));
      shape(surface, shade(body, -0.12), 'M-6 -6C-3 -12 4 -13 7 -11C6 -9 6 -7 7 -5Z');
      shape(surface, shade(body, -0.12), 'M-4 6C-3 10 1 12 4 11C4 9 4 8 5 6Z');
      E(surface, body, 1, 0, 14, 8);
      shape(surface, belly, 'M14.4 2.2C11 6.4 6 8 1 8C-5 8 -10 5.4 -12 2.4C-5 4 7 4.6 14.4 2.2Z');
      line(surface, accent, 1.8, 'M-5.6 2.6C-10 -1 -6 -6 -1.6 -4.6C2 -3.4 1.6 1 -1.6 1C-3.8 1 -4.2 -1.4 -2.6 -1.9');
      eye(surface, 9, -1.8, 2.4, pose);
      blush(surface, 6, 2, 1.9);
      smile(surface, 12.4, 2, 4.2);
      return;
    }
    // The radius grows from 11 to 17 as puff goes from 0 to 1. Dividing by 11 gives the factor, up
    // to about 1.55, that moves spots and face outwards with the skin, while their sizes stay
    // fixed.
    const radius = 11 + 6 * puff;
    const wide = radius / 11;
    turned(surface, -radius + 1, 0, wag, () => shape(surface, shade(body, -0.1), 'M1 0L-7 -6.4C-8.4 -4 -8.4 4 -7 6.4Z'));
    if (puff > 0.1) {
      surface.fillStyle = accent;
      surface.beginPath();
      // Sixteen triangles go into one path and are filled together. Their bases lie at radius
      // minus 1, so the ball painted afterwards hides the joins. At a puff of 1 the bases are at
      // 16 and the tips at 21.
      for (let spike = 0; spike < 16; spike += 1) {
        const angle = (spike * TAU) / 16;
        surface.moveTo((radius - 1) * Math.cos(angle - 0.11), (radius - 1) * Math.sin(angle - 0.11));
        surface.lineTo((radius + 4 * puff) * Math.cos(angle), (radius + 4 * puff) * Math.sin(angle));
        surface.lineTo((radius - 1) * Math.cos(angle + 0.11), (radius - 1) * Math.sin(angle + 0.11));
      }
      surface.fill();
    }
    O(surface, body, 0, 0, radius);
    E(surface, belly, 1, 0.45 * radius, 0.76 * radius, 0.48 * radius);
    E(surface, rgba('#ffffff', 0.35), -0.4 * radius, -0.62 * radius, 0.26 * radius, 0.12 * radius, -0.6);
    for (const [x, y, size] of [[-5, -4, 1.7], [-0.6, -7.2, 1.5], [-6.6, 0.8, 1.2]] as const) O(surface, accent, x * wide, y * wide, size);
    turned(surface, -2.4, 2.4, 0.4 * Math.sin(9 * t), () => E(surface, shade(body, -0.14), -3, 0.4, 4, 2.5, -0.2));
    eye(surface, 5.2 * wide, -2.4 * wide, 2.7, pose);
    blush(surface, 3.6 * wide, 2.2 * wide, 2.2);
    smile(surface, 7.4 * wide, 2 * wide, 3.6, 2 * puff);
  },
  act(creature, { rp, bump }) {
    if (creature.spec.variant === 'puffer') creature.st.puff = bump;
    else creature.spin = easeIO(rp) * TAU;
  },
};
