/*
 * Builds a row of storms, each with its spirals drawn around zero once, and then only moves and
 * turns those paths with t. The waving floor is painted first in the same colour, so the discs
 * seem to rise out of it.
 */
import { rgba, shade } from '../../rules/colours';
import { row, type Build } from './layer';

/** Storms that stand around the pole like wheels. */
export const cyclones: Build<'cyclones'> = ({ y, color, col2 }, bed) => {
  const { r } = bed;
  const wheels = row(bed, (x) => {
    const apart = 200 + 120 * r();
    const [radius, dy] = [60 + 40 * r(), 30 * (r() - 0.5)];
    const [side, pace] = [r(), 0.3 + 0.3 * r()];
    const spiral = new Path2D();
    const inner = new Path2D();
    // The arm winds almost twice around in 49 points. Dividing by 12.4 rather than 12 stops it
    // just short of the middle, at about 3% of its reach.
    for (let angle = 0; angle <= 12; angle += 0.25) {
      const reach = radius * 0.94 * (1 - angle / 12.4);
      spiral.lineTo(reach * Math.cos(angle), reach * Math.sin(angle));
      // The second arm is turned by 2.6 and stops sooner, while there is still room between the
      // windings.
      if (angle < 8) inner.lineTo(0.86 * reach * Math.cos(angle + 2.6), 0.86 * reach * Math.sin(angle + 2.6));
    }
    return [{ x, radius, dy, spin: side > 0.5 ? pace : -pace, spiral, inner }, apart];
  });
  return {
    paint(surface, { t }, from, to) {
      surface.fillStyle = color;
      surface.beginPath();
      surface.moveTo(from, 800);
      for (let x = Math.floor(from / 20) * 20; x <= to + 20; x += 20) surface.lineTo(x, y + 30 + 9 * Math.sin(0.013 * x + 0.3 * t) + 4 * Math.sin(0.037 * x));
      surface.lineTo(to, 800);
      surface.fill();
      surface.lineCap = 'round';
      surface.lineJoin = 'round';
      for (const { x, radius, dy, spin, spiral, inner } of wheels) {
        if (x + radius < from || x - radius > to) continue;
        surface.save();
        surface.translate(x, y + dy);
        // The flattening comes before the turning, so the wheel spins within a fixed oval instead
        // of wobbling. A negative spin is a mirror image, which is why the turn below uses the
        // size of spin alone.
        surface.scale(spin < 0 ? -1 : 1, 0.85);
        surface.fillStyle = color;
        surface.beginPath();
        surface.arc(0, 0, radius, 0, 2 * Math.PI);
        surface.fill();
        surface.rotate(Math.abs(spin) * t);
        surface.strokeStyle = rgba(shade(color, -0.14), 0.6);
        surface.lineWidth = 7;
        surface.stroke(inner);
        surface.strokeStyle = rgba(col2, 0.8);
        surface.lineWidth = 4;
        surface.stroke(spiral);
        surface.restore();
      }
    },
  };
};
