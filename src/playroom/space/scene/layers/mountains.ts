/*
 * Deals a row of peaks, turns them into finished shapes once and fills those in paint. The shapes
 * are in scene coordinates, so painting needs no shifting. Later peaks cover earlier ones where
 * they overlap, and a strip of plain goes on last to hide their feet.
 */
import { shade } from '../../rules/colours';
import { row, type Build } from './layer';

/** A row of snowy peaks, lit from the left. */
export const mountains: Build<'mountains'> = ({ y, h, color, snow }, bed) => {
  const { r } = bed;
  const peaks = row(bed, (x) => {
    const apart = 170 + 160 * r();
    return [{ x, high: h * (0.55 + 0.6 * r()), half: 150 + 120 * r() }, apart];
  });
  const shapes = peaks.map(({ x, high, half }) => {
    const top = y - high;
    /** Halfway along a flank's curve, as wide as the mountain is there. */
    const flank = (side: 1 | -1) => `Q${x + side * 0.36 * half} ${y - 0.42 * high} ${x + side * half} ${y + 40}`;
    const cap = high * 0.38;
    // Fits the cap to the flank. For a peak with high and half at 200, the flank 50 from the
    // middle is about 73 below the summit; the cap's corners are at 76, just on the rock.
    const wide = half * 0.25;
    return {
      left: x - half,
      right: x + half,
      lit: new Path2D(`M${x} ${top}${flank(-1)}H${x + half}Q${x + 0.36 * half} ${y - 0.42 * high} ${x} ${top}`),
      shaded: new Path2D(`M${x} ${top}${flank(1)}H${x - 0.15 * half}L${x + 0.12 * half} ${y - 0.3 * high}L${x - 0.06 * half} ${y - 0.62 * high}Z`),
      snow: new Path2D(
        `M${x} ${top - 1}Q${x - 0.13 * half} ${top + 0.62 * cap} ${x - wide} ${top + cap}l${0.4 * wide} ${-0.2 * cap}l${0.3 * wide} ${0.3 * cap}l${0.35 * wide} ${-0.34 * cap}l${0.35 * wide} ${0.3 * cap}l${0.3 * wide} ${-0.2 * cap}L${x + wide} ${top + cap}Q${x + 0.13 * half} ${top + 0.62 * cap} ${x} ${top - 1}`,
      ),
      dusk: new Path2D(`M${x} ${top - 1}L${x - 0.03 * half} ${top + 0.55 * cap}L${x + 0.05 * half} ${top + 0.95 * cap}l${0.35 * wide} ${0.12 * cap}l${0.3 * wide} ${-0.2 * cap}L${x + wide} ${top + cap}Q${x + 0.13 * half} ${top + 0.62 * cap} ${x} ${top - 1}`),
    };
  });
  return {
    paint(surface, _, from, to) {
      // The snow shape is renamed to cap, because snow is still needed below as the colour.
      for (const { left, right, lit, shaded, snow: cap, dusk } of shapes) {
        if (right < from || left > to) continue;
        surface.fillStyle = color;
        surface.fill(lit);
        surface.fillStyle = shade(color, -0.08);
        surface.fill(shaded);
        surface.fillStyle = snow;
        surface.fill(cap);
        surface.fillStyle = shade(snow, -0.09);
        surface.fill(dusk);
      }
      surface.fillStyle = shade(color, 0.12);
      // Begins 10 above the feet, so it has to come after the mountains to cover them.
      surface.fillRect(from, y + 30, to - from, 400);
    },
  };
};
