/*
 * Draws a three-bladed fan and a potted plant as SVG strings, painted from back to front. The
 * plant sways as one piece about its foot at (59, 81), and its leaves have no swing of their own.
 */
import { spin, swing } from '../../rig/moving';
import { P } from '../../rig/palette';
import { dot, group, line, rect, rectOutline, sheet } from '../../rig/paper';
import { groundShadow, leaf } from '../../rig/pieces';

export const fan = () =>
  rect(58, 4, 4, 40, P.shade, 1) +
  sheet(rectOutline(49, 2, 22, 8, 3), P.metal, 0.6) +
  spin(
    [60, 60],
    3,
    [0, 120, 240]
      .map((angle) =>
        group(sheet('M57 54Q51 33 54.6 10.4Q60 5.6 65.6 9.8Q69 32 63 54Z', P.teal) + line('M57 20L63 15M57 29L63.4 24M57.4 38L63.4 33', P.mint, 2.2), `rotate(${angle} 60 60)`),
      )
      .join(''),
  ) +
  dot(60, 60, 9.6, P.gold) +
  dot(59.4, 59.2, 5.2, P.mango);

/**
 * Rows hold x, y, angle and size, while `leaf` takes the angle last. Left and right leaves
 * alternate, so the index parity that picks the colour also tells the side.
 */
const sprigs = [
  [59, 74, -58, 0.82],
  [60, 74, 58, 0.82],
  [59, 62, -48, 0.9],
  [60, 61, 50, 0.9],
  [59.4, 49, -40, 0.86],
  [60, 48, 42, 0.86],
  [59.6, 39, -18, 0.8],
  [60, 38, 20, 0.8],
] as const;

export const tulsi = () =>
  groundShadow(60, 107, 24) +
  swing([59, 81], 10, 1.5, line('M59 82Q61 60 59.6 36', P.teal, 3) + sprigs.map(([x, y, angle, size], index) => leaf(x, y, size, index % 2 ? P.leaf : P.teal, angle)).join('')) +
  sheet('M40.6 82L79 81.4L74 105.8L46 106.2Z', P.coral) +
  sheet(rectOutline(38, 77.4, 44, 8, 2), P.earth, 0.7) +
  line('M43.6 95L48.4 90.4L53 95.4L57.8 90.4L62.4 95.4L67 90.4L71.8 95.2L75 92', P.cream, 2);
