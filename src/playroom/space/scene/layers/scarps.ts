/*
 * Computes one stepped line and paints the ground, two darker faces and a light edge from it.
 * Nothing here moves with t.
 */
import { shade } from '../../rules/colours';
import { n1 } from '../../rules/noise';
import { smooth } from '../../rules/numbers';
import { fillUnder, skyline, strokeLine } from '../skyline';
import type { Build } from './layer';

/** Steps as high as a mountain, left when the planet shrank. */
export const scarps: Build<'scarps'> = ({ y, seed, color }, { x0, x1 }) => {
  const line = skyline(x0, x1, 12, (x) => {
    const s = Math.sin(0.0021 * x + 1.3);
    // With both steps at 0 the line is at y - 30, with both at 1 at y - 120, before the noise. The
    // two waves differ in length, so the steps combine differently along the way.
    return y - 30 - 60 * smooth(-0.2, 0.3, s) - 30 * smooth(0.5, 0.8, Math.sin(0.0047 * x)) + 6 * n1(0.02 * x, seed);
  });
  return {
    paint(surface, _, from, to) {
      fillUnder(surface, line, from, to, color);
      fillUnder(surface, line, from, to, shade(color, -0.12), 10, 26, 800);
      fillUnder(surface, line, from, to, shade(color, -0.2), 24, 62, 800);
      strokeLine(surface, line, from, to, shade(color, 0.16), 2.5, 1);
    },
  };
};
