/*
 * Computes a stepped edge and four stripes below it once, then paints the body, a darker face, the
 * stripes and last the bright edge.
 */
import { rgba, shade } from '../../rules/colours';
import { fillUnder, skyline, strokeLine } from '../skyline';
import type { Build } from './layer';

/** Ice and dust, laid down year after year. */
export const terraces: Build<'terraces'> = ({ y, seed, stripe, color }, { x0, x1 }) => {
  const line = skyline(x0, x1, 14, (x) => {
    const s = Math.sin(0.003 * x + seed);
    // Rounding makes the steps: s = 0.49 gives y - 44.2 and s = 0.5 gives y - 53.7.
    return y - 30 - (28 * Math.round(3 * s)) / 3 - 10 * s;
  });
  const stripes = [1, 2, 3, 4].map((k) => skyline(x0, x1, 14, (x) => {
    const s = Math.sin(0.003 * x + seed);
    // Repeats the edge's formula, so a change there belongs here too. The stripes are 16 apart and
    // sway by 4, so they do not cross.
    return y - 30 - (28 * Math.round(3 * s)) / 3 - 10 * s + 16 * k + 4 * Math.sin(0.01 * x + k);
  }));
  return {
    paint(surface, _, from, to) {
      fillUnder(surface, line, from, to, color);
      fillUnder(surface, line, from, to, rgba(shade(color, -0.07), 0.7), 12, 34);
      for (const edge of stripes) strokeLine(surface, edge, from, to, rgba(stripe, 0.55), 3);
      strokeLine(surface, line, from, to, shade(color, 0.6), 3, 1);
    },
  };
};
