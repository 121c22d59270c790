/*
 * Deals out twice n stalks once and bends them anew in each paint. Stem and leaves take their
 * sideways position from the same function, so the leaves stay on the moving stem.
 */
import { shade } from '../../rules/colours';
import { oval } from '../shapes';
import type { Build } from './layer';

/** A forest that sways with the water. */
export const kelp: Build<'kelp'> = ({ y, n, color }, { r, x0, x1 }) => {
  const stalks = Array.from({ length: 2 * n }, () => ({ x: x0 + r() * (x1 - x0), high: 120 + 200 * r(), phase: 6 * r() }));
  return {
    paint(surface, { t }, from, to) {
      surface.lineCap = 'round';
      surface.lineJoin = 'round';
      for (const { x, high, phase } of stalks) {
        if (x < from - 30 || x > to + 30) continue;
        // The swing grows with j: nothing at the root, up to 5 at j = 4 and up to 10 at the tip.
        const at = (j: number) => x + (10 * Math.sin(1.2 * t + phase + 0.6 * j) * j) / 8;
        const tone = phase > 3 ? color : shade(color, -0.1);
        surface.strokeStyle = tone;
        surface.lineWidth = 7;
        surface.beginPath();
        // The first lineTo on an empty path only sets the starting point, so no moveTo is needed.
        for (let j = 0; j <= 8; j += 1) surface.lineTo(at(j), y + 40 - (high * j) / 8);
        surface.stroke();
        surface.fillStyle = shade(tone, 0.1);
        surface.beginPath();
        for (let j = 1; j <= 8; j += 1) {
          const side = j % 2 ? 1 : -1;
          oval(surface, at(j) + 11 * side, y + 36 - (high * j) / 8, 12, 4.6, side * (-0.5 + 0.12 * Math.sin(1.2 * t + j)));
        }
        surface.fill();
      }
    },
  };
};
