/**
 * Builds a closed SVG path of ten corners, 36 degrees apart and clockwise from the top: even ones
 * lie at the full radius, odd ones at 0.48 of it, and each coordinate is rounded to a tenth.
 */
const tips = Array.from({ length: 10 }, (_, index) => index);

/** Five points, the first one up. */
export const starPath = (x: number, y: number, radius: number) =>
  `M${tips
    .map((tip) => {
      const reach = tip % 2 ? radius * 0.48 : radius;
      const angle = (tip * Math.PI) / 5;
      return [x + reach * Math.sin(angle), y - reach * Math.cos(angle)].map((value) => Math.round(value * 10) / 10).join(' ');
    })
    .join('L')}Z`;
