/*
 * Builds an unopened box as SVG text, from the shadow up to the clasp, each piece painted over
 * those before it. The lid overhangs by 4 on both sides.
 */
import { inks } from '../../pictures/palette';
import { box, line, oval } from '../../pictures/shapes';

const tones = { blue: inks.sky, yellow: inks.honey } as const;

/** A box that nobody has opened. Its lid ends at `lid`. */
export function closedBox(color: keyof typeof tones, x: number, y: number, width: number, height: number, lid: number) {
  // The second shade is skipped here because the lid takes it straight from the palette.
  const [light, , tone, shade] = tones[color];
  const middle = x + width / 2;
  return (
    oval(middle, y + height, width * 0.55, 5, '#2E2A3B', 'opacity=".14"') +
    box(x, y, width, height, 8, shade) +
    box(x, y, width * 0.8, height, 8, tone) +
    box(x - 4, y, width + 8, lid - y, 6, color === 'blue' ? inks.sky[1] : inks.honey[1]) +
    line(`M${x + 4} ${y + 5}H${middle}`, light, 3) +
    line(`M${x} ${lid + 1}H${x + width}`, shade, 2.5) +
    box(middle - 9, lid - 7, 18, 15, 4, light)
  );
}
