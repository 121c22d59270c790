/*
 * Scatters fourteen feathers over a strip 2000 long, which repeats and drifts with t. Each is
 * painted as a soft shape, a brighter one within it and a short streak below.
 */
import { rgba } from '../../rules/colours';
import { copies, type Build } from './layer';

const period = 2000;

/** Feathers of ice, very high up. */
export const cirrus: Build<'cirrus'> = ({ y, color }, { r }) => {
  const wisps = Array.from({ length: 14 }, () => ({ x: period * r(), dy: 90 * (r() - 0.5), length: 120 + 220 * r(), weight: 0.6 + 0.8 * r() }));
  const [soft, bright] = [rgba(color, 0.2), rgba(color, 0.5)];
  return {
    paint(surface, { t }, from, to) {
      // The margin of 360 is more than the longest feather, 340, so one that begins left of the
      // view is still found.
      for (const start of copies(period, 30 * t, from, to, 360)) {
        for (const { x, dy, length, weight } of wisps) {
          const [left, top] = [start + x, y + dy];
          if (left + length < from || left > to) continue;
          // Each feather is thickest a third of the way along, and ends in nothing.
          for (const [colour, thick, dy] of [[soft, 16 * weight, 0], [bright, 7 * weight, -2], [bright, 3.6 * weight, 15]] as const) {
            // Only the third streak has a dy above zero; it runs from 24% to 80% of the feather.
            const [begin, end] = dy > 0 ? [left + 0.24 * length, left + 0.8 * length] : [left, left + length];
            const reach = end - begin;
            surface.fillStyle = colour;
            surface.beginPath();
            surface.moveTo(begin, top + 10 + dy);
            // The way out and the way back share both ends, and only the thickness between them
            // differs, so the shape closes in points.
            surface.bezierCurveTo(begin + 0.3 * reach, top - 16 - thick + dy, begin + 0.6 * reach, top + 12 - 0.6 * thick + dy, end, top - 14 + dy);
            surface.bezierCurveTo(begin + 0.6 * reach, top + 12 + 0.6 * thick + dy, begin + 0.3 * reach, top - 16 + thick + dy, begin, top + 10 + dy);
            surface.fill();
          }
        }
      }
    },
  };
};
