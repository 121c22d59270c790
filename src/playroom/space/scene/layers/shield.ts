/*
 * Samples the outline of a very wide mountain once and cuts its light, shadow and cliffs from the
 * same points by index or by distance. Painting lays them over the plain in a fixed order and uses
 * no time, so the picture stands still.
 */
import { rgba, shade } from '../../rules/colours';
import { n1 } from '../../rules/noise';
import { lerp, smooth } from '../../rules/numbers';
import type { Build } from './layer';

const path = (points: readonly (readonly [number, number])[]) => `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;

/** A volcano so wide that it looks like a sleeping giant's belly. */
export const shield: Build<'shield'> = ({ x, y, h, w, color }) => {
  const points = Array.from({ length: 101 }, (_, index) => {
    // Runs from -1 to 1, which keeps the cosine below from going negative; a negative number to
    // the power of 1.4 would be NaN.
    const q = index / 50 - 1;
    const at = x + (q * w) / 2;
    const dip = 14 * Math.max(0, 1 - Math.abs(q) / 0.06);
    // Halfway to the edge, at q = 0.5, the flank still has 0.62 of its height.
    const top = y - h * Math.cos((q * Math.PI) / 2) ** 1.4 + dip + 4 * n1(0.03 * at, 2);
    // Between 0.82 and 0.9 the flank drops from about 0.17 of h to 40 below y, which makes the
    // cliffs.
    return [at, lerp(top, y + 40, smooth(0.82, 0.9, Math.abs(q)))] as const;
  });
  const body = new Path2D(`${path(points)}V1000H${x - w / 2}Z`);
  const lit = new Path2D(`${path(points.slice(4, 48))}Q${x - 0.12 * w} ${y - 0.6 * h} ${x - 0.2 * w} ${y - 0.3 * h}T${x - 0.34 * w} ${y + 40}H${x - 0.45 * w}Z`);
  const dusk = new Path2D(`${path(points.slice(60, 97))}H${x + 0.2 * w}Q${x + 0.26 * w} ${y - 0.1 * h} ${x + 0.13 * w} ${y - 0.5 * h}Z`);
  const flows = new Path2D([-0.3, -0.16, 0.05, 0.18, 0.31].map((at, index) => `M${x + 0.34 * at * w} ${y - 0.82 * h + 9 * index}Q${x + 0.7 * at * w} ${y - 0.56 * h} ${x + at * w} ${y - 0.05 * h}`).join(''));
  // In the middle it spans y - h + 5 to y - h + 19, around the summit line, which dips to y - h +
  // 14 there before noise.
  const caldera = new Path2D(`M${x - 0.045 * w} ${y - h + 8}Q${x} ${y - h + 30} ${x + 0.045 * w} ${y - h + 8}Q${x} ${y - h + 2} ${x - 0.045 * w} ${y - h + 8}Z`);
  // These limits pick the points with q from 0.82 to 0.9, the steep stretch of the outline. Change
  // them together with that stretch.
  const cliffs = new Path2D([-1, 1].map((side) => `${path(points.filter(([at]) => side * (at - x) > 0.404 * w && side * (at - x) < 0.455 * w))}L${x + side * 0.4 * w} ${y + 44}Z`).join(''));
  return {
    paint(surface, _, from, to) {
      surface.fillStyle = shade(color, -0.05);
      surface.fillRect(from, y + 39, to - from, 500);
      if (x + w / 2 < from || x - w / 2 > to) return;
      surface.fillStyle = color;
      surface.fill(body);
      surface.fillStyle = shade(color, 0.08);
      surface.fill(lit);
      surface.fillStyle = shade(color, -0.08);
      surface.fill(dusk);
      surface.strokeStyle = rgba(shade(color, -0.2), 0.3);
      surface.lineWidth = 6;
      surface.lineCap = 'round';
      surface.stroke(flows);
      surface.fillStyle = shade(color, -0.14);
      surface.fill(caldera);
      surface.fill(cliffs);
    },
  };
};
