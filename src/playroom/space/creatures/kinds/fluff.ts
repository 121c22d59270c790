/*
 * Draws a furry ball in two forms, with feet and stars above or, as the gobbler, with waving arms
 * and a wide mouth. The fur outline is built once when the module loads and reused on each draw.
 * The act method sets how far the mouth opens and, while reacting, squashes the body and emits
 * particles: one burst of snow, or a stream of jewels.
 */
import { rgba, shade } from '../../rules/colours';
import { TAU } from '../../rules/numbers';
import type { Kind } from '../creature';
import { E, blush, eye, shape, smile, sparkleStar, turned } from '../drawing';

/** Fourteen soft lumps around a ball. */
const fur = Array.from({ length: 14 }, (_, lump) => {
  const at = (angle: number, radius: number) => `${(radius * Math.cos(angle)).toFixed(2)} ${(radius * Math.sin(angle)).toFixed(2)}`;
  const [from, to] = [(lump * TAU) / 14, ((lump + 1) * TAU) / 14];
  // Only the first lump writes a move command, so the pieces join into one path. Ends sit at
  // radius 14.2 and the control point at 19.6, which makes each lump peak near 16.7.
  return `${lump ? '' : `M${at(from, 14.2)}`}Q${at((from + to) / 2, 19.6)} ${at(to, 14.2)}`;
}).join('');

/** It sneezes snow and is surprised itself. The gobbler opens wide and calls for jewels. */
export const fluff: Kind = {
  anchor: 'feet',
  w: 34,
  h: 34,
  sinks: { gobbler: 16 },
  lasts: 1.8,
  draw(surface, { variant, c: { body, belly = body, accent = body } }, pose) {
    const { t, squash = 0, open = 0 } = pose;
    const gobbler = variant === 'gobbler';
    surface.scale(1 + 0.12 * squash, 1 - 0.12 * squash);
    if (gobbler) for (const side of [-1, 1]) turned(surface, 13 * side, -19, side * (0.4 * Math.sin(9 * t) - 0.3), () => E(surface, shade(body, 0.3), 5 * side, -1, 6.4, 3.6, -0.4 * side));
    else for (const x of [-5, 6]) E(surface, accent, x, -1.6, 4.4, 2.2);
    surface.save();
    surface.translate(0, -16.4);
    surface.scale(0.95, 0.95);
    surface.save();
    surface.translate(0.7, 0.9);
    // The same outline is painted twice, first darker and slightly shifted, so a thin shaded edge
    // shows at the lower right.
    shape(surface, shade(body, -0.1), fur);
    surface.restore();
    surface.scale(0.97, 0.97);
    shape(surface, body, fur);
    surface.restore();
    E(surface, belly, 0, -10, 9.4, 7.4);
    if (gobbler) {
      E(surface, rgba('#ffffff', 0.3), -6, -25.4, 4.4, 2.2, -0.5);
      for (const [x, y] of [[-5, -5.4], [0.4, -3.8], [5.4, -5.6]] as const) sparkleStar(surface, accent, x, y, 2 + 0.5 * Math.sin(4 * t + x));
    } else for (const [x, y, size] of [[-3.6, -32, 3.4], [3.8, -33, 2.6]] as const) sparkleStar(surface, accent, x, y, size + 0.5 * Math.sin(3 * t + x));
    for (const side of [-1, 1]) {
      eye(surface, 5.4 * side, -18.6, 2.7, pose);
      blush(surface, 9.4 * side, -13.8, 2.6);
    }
    if (!gobbler) return smile(surface, 0, -13.6, 6.9, 2.4 * open);
    E(surface, '#7a3f5e', 0, -13 + 1.6 * open, 4.5 + 2 * open, 1.2 + 4.5 * open);
    if (open > 0.3) E(surface, '#f3a3b5', 0, -13 + 4.6 * open, 2.6 + 1.2 * open, 1.9 * open);
  },
  act(creature, { around, rp, bump, seconds, reacting }) {
    const { st, spec, x, y, f } = creature;
    st.open = bump;
    if (!reacting) return;
    st.squash = 0.6 * bump;
    if (spec.variant !== 'gobbler') {
      // The sneeze waits for progress between 0.35 and 0.42. Several frames can fall in that
      // window, and the sneezed flag keeps it to one burst.
      if (creature.sneezed || rp < 0.35 || rp > 0.42) return;
      creature.sneezed = true;
      around.particles.burst(x + 14 * f, y - 18, 'snowp', 16, ['#ffffff', '#f3e9f2'], { v: 120, life: 1.2, s: 4, g: 40 });
    } else if (Math.random() < 10 * seconds) {
      const angle = TAU * Math.random();
      const [across, down] = [Math.cos(angle), Math.sin(angle)];
      // Jewels start on an oval 70 by 50 around the creature and fly inwards. In 0.75 seconds they
      // cover 67.5 across and 52.5 down, so they end close to the middle.
      around.particles.add({ k: 'gem', x: x + 70 * across, y: y + 50 * down, vx: -90 * across, vy: -70 * down, max: 0.75, s: 4, col: '#e9fbff', vr: 4 });
    }
  },
};
