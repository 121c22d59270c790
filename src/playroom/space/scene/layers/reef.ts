/*
 * Lays a row of round rocks once, then picks those in sight at the start of a paint and goes over
 * them several times. Bodies, highlights and corals are each gathered into one path, so a single
 * fill or stroke does for the lot. The later passes lie on top of the rocks.
 */
import { rgba, shade } from '../../rules/colours';
import { fillOval, oval } from '../shapes';
import { row, type Build } from './layer';

/** Rocks under water, as blue as everything far away there. */
export const reef: Build<'reef'> = ({ y, color }, bed) => {
  const { r } = bed;
  const rocks = row(bed, (x) => {
    const apart = 60 + 90 * r();
    return [{ x, radius: 40 + 70 * r() }, apart];
  });
  return {
    paint(surface, { t }, from, to) {
      const seen = rocks.filter(({ x, radius }) => x + radius > from && x - radius < to);
      surface.fillStyle = color;
      surface.fillRect(from, y, to - from, 400);
      surface.beginPath();
      // Draws the upper halves, from left to right. The lines that join one arc to the next run
      // along y + 1, inside the ground already filled with the same colour.
      for (const { x, radius } of seen) surface.ellipse(x, y + 1, radius, 0.9 * radius, 0, Math.PI, 2 * Math.PI);
      surface.fill();
      surface.fillStyle = rgba(shade(color, 0.14), 0.55);
      surface.beginPath();
      for (const { x, radius } of seen) oval(surface, x - 0.34 * radius, y - 0.5 * radius, 0.34 * radius, 0.2 * radius, -0.5);
      surface.fill();
      // Soft corals nod on the tops.
      surface.strokeStyle = shade(color, 0.09);
      surface.lineCap = 'round';
      surface.lineWidth = 6;
      surface.beginPath();
      for (const { x, radius } of seen) {
        for (const side of [-1, 0, 1]) {
          const lean = 5 * Math.sin(0.8 * t + x + side);
          // The root is a little inside the rock: at radius 100 it is at y - 84, while the surface
          // there is at about y - 87.
          surface.moveTo(x + 0.2 * radius, y - 0.84 * radius);
          surface.quadraticCurveTo(x + 0.2 * radius + 6 * side, y - 0.98 * radius, x + 0.2 * radius + 15 * side + lean, y - 1.2 * radius + 6 * Math.abs(side));
        }
      }
      surface.stroke();
      for (const { x, radius } of seen) if (radius > 80) fillOval(surface, shade(color, -0.12), x + 0.26 * radius, y - 0.22 * radius, 0.2 * radius, 0.15 * radius);
    },
  };
};
