/*
 * Samples a bell-shaped mountain as a line of points and cuts its other shapes from the same
 * points or the same measures. The outline gives the body, its right half the shadow, and its
 * highest points the upper edge of the snow. These are built once; painting stacks them from the
 * plain up to the snow. Only the sparkles depend on t and on a touch.
 */
import { rgba, shade } from '../../rules/colours';
import { n1 } from '../../rules/noise';
import { smooth } from '../../rules/numbers';
import { sparkle, twinkle } from '../shapes';
import type { Build } from './layer';

/**
 * Gives an open line such as M0.0 5.0L10.0 7.5, which the callers extend and close themselves.
 */
const path = (points: readonly (readonly [number, number])[]) => `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;

/** One great mountain, with frost that glitters or grooves that run around it. */
export const peak: Build<'peak'> = ({ x, y, h, w, frost, grooves, color }) => {
  const points = Array.from({ length: 81 }, (_, index) => {
    const at = x - w / 2 + (index / 80) * w;
    const q = (at - x) / (0.32 * w);
    // A bell curve with some noise that fades towards the foot. At the ends q is 0.5 / 0.32, about
    // 1.56, which is where the sinking below ends as well.
    const high = h * Math.exp(-q * q) + (14 * n1(0.02 * at, 3) + 5 * n1(0.06 * at, 5)) * Math.exp((-q * q) / 2);
    // Its foot sinks into the plain, so that no step shows where it ends.
    return [at, y + 40 - (high + 40) * smooth(1.56, 1.2, Math.abs(q))] as const;
  });
  const half = points.filter(([at]) => at >= x);
  /** Spurs run down from the top: each has a bright side and a dark one. */
  const spurs = [-0.36, -0.27, -0.19, -0.1, 0.04, 0.13, 0.21, 0.3].map((at, index) => {
    const [top, foot] = [y - h * (0.78 - 1.2 * Math.abs(at)) + 9 * (index % 3), x + at * w];
    const [tip, wide] = [x + 0.34 * at * w, 0.034 * w];
    return `M${tip} ${top}Q${foot - 0.3 * at * w} ${top + 0.4 * (y - top)} ${foot - wide} ${y + 40}H${foot + wide}Q${foot - 0.16 * at * w} ${top + 0.5 * (y - top)} ${tip} ${top}Z`;
  });
  const body = new Path2D(`${path(points)}V1000H${x - w / 2}Z`);
  const shaded = new Path2D(`${path(half)}V1000H${x + 10}L${x - 16} ${y - 0.3 * h}L${x + 14} ${y - 0.6 * h}Z`);
  const bright = new Path2D(spurs.slice(0, 4).join(''));
  const dusky = new Path2D(spurs.slice(4).join(''));
  // Without the noise, the curve is above 0.62 of h out to about 0.22 of w on either side of the
  // middle.
  const white = points.filter(([, top]) => top < y - 0.62 * h);
  /** Snow reaches farther down in the gullies. */
  const [left, right] = [white[0]?.[0] ?? x, white[white.length - 1]?.[0] ?? x];
  const hem = Array.from({ length: 61 }, (_, index) => {
    // Runs from right to left, because the hem continues the outline where the white points end.
    // The sine is zero at both ends, so the hem meets them at the snow line.
    const k = 1 - index / 60;
    const at = left + k * (right - left);
    return [at, y - 0.62 * h + Math.sin(Math.PI * k) * (24 * n1(0.014 * at, 9) + 13 * Math.abs(Math.sin(0.034 * at + 2 * n1(0.01 * at, 4))) - 9)] as const;
  });
  const cap = new Path2D(`${path([...white, ...hem])}Z`);
  const capShade = new Path2D(`${path([...white.filter(([at]) => at >= x), ...hem.filter(([at]) => at >= x + 6)])}Z`);
  return {
    paint(surface, { t, on }, from, to) {
      surface.fillStyle = shade(color, -0.04);
      surface.fillRect(from, y + 39, to - from, 500);
      // The plain fills the whole view and is painted before this test, so it stays when the
      // mountain is out of sight.
      if (x + w / 2 < from || x - w / 2 > to) return;
      surface.fillStyle = color;
      surface.fill(body);
      surface.fillStyle = shade(color, -0.1);
      surface.fill(shaded);
      surface.fillStyle = shade(color, 0.07);
      surface.fill(bright);
      surface.fillStyle = shade(color, -0.17);
      surface.fill(dusky);
      if (grooves) {
        surface.lineCap = 'round';
        surface.lineWidth = 4;
        surface.strokeStyle = rgba(shade(color, -0.25), 0.5);
        surface.beginPath();
        for (let k = 0; k < 4; k += 1) {
          const [wide, top] = [w * (0.1 + 0.045 * k), y - h * (0.62 - 0.15 * k)];
          surface.moveTo(x - wide, top);
          // The control point is lower than both ends, so the groove sags in the middle, by 17 for
          // the first one, and seems to pass around the front.
          surface.quadraticCurveTo(x, top + 34 + 6 * k, x + wide, top);
        }
        surface.stroke();
      }
      if (!frost) return;
      surface.fillStyle = frost;
      surface.fill(cap);
      surface.fillStyle = rgba('#9d93b5', 0.3);
      surface.fill(capShade);
      // A full touch, 1, makes the sparkles 2.5 times as large.
      const grown = 1 + 1.5 * (on.peak ?? 0);
      for (let star = 0; star < 9; star += 1) {
        // Star 4 is the middle one. The outer ones sit lower, down to 0.69 of h, which is still
        // above the snow line before the small sine shift.
        const at = x + (star - 4) * 0.021 * w + 8 * Math.sin(9 * star);
        sparkle(surface, '#ffffff', at, y - h * (0.93 - 0.06 * Math.abs(star - 4)) + 10 * Math.sin(5 * star), 7 * twinkle(t, 2.4 * star) * grown);
      }
    },
  };
};
