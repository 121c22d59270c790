/** Belts, ropes and wires: they show what takes the movement on. */
import type { Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import type { Shaft } from '../rules/works';

const leather = ['#5A3530', '#8F5A45', '#F2C894'] as const;

function trace(surface: Surface, from: Point, radiusFrom: number, to: Point, radiusTo: number, slack: number) {
  const [across, down] = [to.x - from.x, to.y - from.y];
  const towards = Math.atan2(down, across);
  const lean = Math.acos((radiusFrom - radiusTo) / Math.hypot(across, down));
  const spot = ({ x, y }: Point, radius: number, side: number): Point => ({ x: x + radius * Math.cos(towards + side * lean), y: y + radius * Math.sin(towards + side * lean) });
  /** A loose belt hangs down, and away from its wheels. */
  const run = (a: Point, b: Point, side: number) => {
    if (!slack) return surface.lineTo(b.x, b.y);
    const away = side * slack;
    const x = (a.x + b.x) / 2 - away * Math.sin(towards);
    surface.quadraticCurveTo(x, (a.y + b.y) / 2 + away * Math.cos(towards) + slack * 0.5 * Math.abs(Math.cos(towards)), b.x, b.y);
  };
  const [one, other, back, home] = [spot(from, radiusFrom, 1), spot(to, radiusTo, 1), spot(to, radiusTo, -1), spot(from, radiusFrom, -1)];
  surface.beginPath();
  surface.moveTo(one.x, one.y);
  run(one, other, 1);
  surface.arc(to.x, to.y, radiusTo, towards + lean, towards - lean, true);
  run(back, home, -1);
  surface.arc(from.x, from.y, radiusFrom, towards - lean, towards + lean, true);
}

const stitches = [9, 19];

/** A belt around two wheels. Its stitches travel with it; a slack one hangs loose and takes nothing on. */
export function drawBelt(surface: Surface, from: Pick<Shaft, 'x' | 'y' | 'angle'>, radiusFrom: number, to: Point, radiusTo: number, slack = 0) {
  trace(surface, from, radiusFrom, to, radiusTo, slack);
  surface.lineCap = 'butt';
  surface.strokeStyle = leather[0];
  surface.lineWidth = 10;
  surface.stroke();
  surface.strokeStyle = leather[1];
  surface.lineWidth = 6;
  surface.stroke();
  surface.strokeStyle = leather[2];
  surface.lineWidth = 2.5;
  surface.setLineDash(stitches);
  surface.lineDashOffset = (from.angle * radiusFrom) % 28;
  surface.stroke();
  surface.setLineDash([]);
}

/** Through all these points, straight or along a curve. */
export function drawRope(surface: Surface, points: readonly (readonly [x: number, y: number])[], colour = '#F6E7CD', width = 5) {
  surface.beginPath();
  for (const [x, y] of points) surface.lineTo(x, y);
  surface.lineCap = 'round';
  surface.lineJoin = 'round';
  surface.strokeStyle = colour;
  surface.lineWidth = width;
  surface.stroke();
}
