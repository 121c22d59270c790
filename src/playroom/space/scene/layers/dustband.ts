/*
 * Scatters a fixed set of dots once, then paints them over a translucent band with two brighter
 * stripes. While a touch glows on the large ring, painting splits the dots in two: the dull ones
 * share one path and one fill, and the lit ones follow with a colour of their own. Both passes
 * work out the same brightness, and the same limit of 0.02 decides which of them draws a dot.
 */
import { rgba, mix, shade } from '../../rules/colours';
import { oval } from '../shapes';
import type { Build } from './layer';

/** One of the dark rings, seen from within: dust and pebbles. A touch sends a wave of light through the large ones. */
export const dustband: Build<'dustband'> = ({ y, big, color }, { r, x0, x1 }) => {
  const [n, spread, high] = big ? [260, 45, 80] : [180, 30, 56];
  const dots = Array.from({ length: n }, () => ({ x: x0 + r() * (x1 - x0), y: y + 2 * spread * (r() - 0.5), radius: big ? 1.6 + 3 * r() : 1 + 2 * r() }));
  return {
    paint(surface, { t, on, ring }, from, to) {
      surface.fillStyle = rgba(color, 0.25);
      surface.fillRect(from, y - high / 2, to - from, high);
      surface.fillStyle = rgba(shade(color, 0.2), 0.14);
      surface.fillRect(from, y - 0.32 * high, to - from, 0.22 * high);
      surface.fillRect(from, y + 0.1 * high, to - from, 0.1 * high);
      // Zero for the small ring or without a touch; the first pass then draws the dots in sight
      // and the second is skipped.
      const glows = big ? (on.ringband ?? 0) : 0;
      surface.fillStyle = shade(color, 0.12);
      surface.beginPath();
      for (const dot of dots) {
        if (dot.x < from - 8 || dot.x > to + 8) continue;
        // The crest runs to the right at 480 units per unit of t and fades out 120 to either side:
        // at age 0.5 it is 240 from the touch and lights dots between 120 and 360.
        const near = glows && Math.max(0, 1 - Math.abs((dot.x - ring.x) / 120 - 4 * (t - ring.born))) * glows;
        const at = dot.x + 4 * Math.sin(0.3 * t + dot.y);
        if (near <= 0.02) oval(surface, at, dot.y, dot.radius, 0.8 * dot.radius);
      }
      surface.fill();
      if (!glows) return;
      for (const dot of dots) {
        const near = Math.max(0, 1 - Math.abs((dot.x - ring.x) / 120 - 4 * (t - ring.born))) * glows;
        if (near <= 0.02) continue;
        surface.fillStyle = mix(color, '#cfe9ff', near);
        surface.beginPath();
        oval(surface, dot.x + 4 * Math.sin(0.3 * t + dot.y), dot.y, dot.radius * (1 + near));
        surface.fill();
      }
    },
  };
};
