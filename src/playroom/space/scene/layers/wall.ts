import { rgba, shade } from '../../rules/colours';
import { fbm3, n1 } from '../../rules/noise';
import { fillUnder, followLine, heightOf, skyline, strokeLine } from '../skyline';
import type { Build } from './layer';

const lasts = 2.4;

/** The far side of the canyon, in all its layers. A call comes back from it in rings. */
export const wall: Build<'wall'> = ({ y, seed, stripes, color }, { x0, x1 }) => {
  const line = skyline(x0, x1, 16, (x) => y + 40 * fbm3(0.004 * x, seed, 0.5, 3) + 12 * n1(0.03 * x, seed));
  const bands = Array.from({ length: 14 }, (_, k) => ({
    colour: stripes[k % stripes.length]!,
    line: skyline(x0, x1, 32, (x) => y + 40 + 26 * k + 8 * Math.sin(0.004 * x + k) + 5 * n1(0.01 * x, k)),
  }));
  return {
    lineAt: (x) => heightOf(line, x),
    paint(surface, { t, echoes }, from, to) {
      fillUnder(surface, line, from, to, color);
      surface.save();
      surface.beginPath();
      surface.moveTo(from - 16, 1000);
      followLine(surface, line, from, to);
      surface.lineTo(to + 16, 1000);
      surface.clip();
      for (const band of bands) strokeLine(surface, band.line, from, to, band.colour, 14, 7);
      // Old streams have cut gullies: lit on their left side, dark in the middle.
      for (let x = Math.floor(from / 150) * 150 - 150; x < to + 150; x += 150) {
        const at = x + 34 * Math.sin(x);
        const top = heightOf(line, at);
        for (const [width, shift] of [[60, 0], [25, 8], [15, 12]] as const) {
          surface.fillStyle = rgba(shade(color, -0.5), 0.08);
          surface.beginPath();
          surface.moveTo(at + shift, top - 6);
          surface.quadraticCurveTo(at + shift - 0.3 * width, top + 150, at + shift - width, 700);
          surface.lineTo(at + shift + width, 700);
          surface.quadraticCurveTo(at + shift + 0.5 * width, top + 130, at + shift, top - 6);
          surface.fill();
        }
      }
      strokeLine(surface, line, from, to, shade(color, 0.2), 5, 1);
      surface.lineWidth = 5;
      for (const { x, y: top, born } of echoes) {
        const k = (t - born) / lasts;
        if (k <= 0 || k >= 1) continue;
        surface.strokeStyle = rgba('#fff6e3', 0.7 * (1 - k));
        surface.beginPath();
        surface.arc(x, top, 20 + 180 * k, 0, 2 * Math.PI);
        surface.stroke();
      }
      surface.restore();
    },
  };
};
