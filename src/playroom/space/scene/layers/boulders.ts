/*
 * Lays a row of lumps once, with random sizes and gaps, then paints each in view as a dark dome, a
 * lighter one, a sheen and a twinkle.
 */
import { shade } from '../../rules/colours';
import { fillDome, fillOval, sparkle, twinkle } from '../shapes';
import { row, type Build } from './layer';

/** Round lumps of bare metal. */
export const boulders: Build<'boulders'> = ({ y, color }, bed) => {
  const { r } = bed;
  const lumps = row(bed, (x) => {
    const apart = 90 + 120 * r();
    return [{ x, radius: 26 + 40 * r() }, apart];
  });
  return {
    paint(surface, { t }, from, to) {
      for (const { x, radius } of lumps) {
        if (x + radius < from || x - radius > to) continue;
        fillDome(surface, shade(color, -0.1), x, y + 21, radius, 0.8 * radius);
        fillDome(surface, color, x - 0.08 * radius, y + 21, 0.88 * radius, 0.76 * radius);
        fillOval(surface, shade(color, 0.22), x - 0.36 * radius, y + 20 - 0.46 * radius, 0.26 * radius, 0.1 * radius, -0.6);
        sparkle(surface, '#eef2f6', x + 0.2 * radius, y + 20 - 0.42 * radius, 7 * twinkle(t, x, 1.6));
      }
      // Painted after the lumps: the floor begins 3 above their feet and hides the flat
      // undersides.
      surface.fillStyle = shade(color, -0.06);
      surface.fillRect(from, y + 18, to - from, 500);
    },
  };
};
