/** A sheet of paper across two blocks, as it is or folded, and what it carries. */
import { inks } from '../../pictures/palette';
import { box, dot, line, oval, path } from '../../pictures/shapes';

const paper = { light: inks.sky[1], tone: inks.sky[2], shade: inks.sky[3] };

/** A pile of bricks, `size` wide. */
export const support = (x: number, y: number, width: number, height: number) =>
  oval(x + width / 2, y + height, width * 0.62, 4, '#2E2A3B', 'opacity=".12"') +
  box(x, y, width, height, 6, inks.peach[3]) +
  box(x, y, width, height - 4, 6, inks.peach[2]) +
  line(
    `M${x + 4} ${y + height / 2 - 2}H${x + width - 4}M${x + width / 2} ${y + 5}V${y + height / 2 - 2}M${x + width * 0.3} ${y + height / 2 - 2}V${y + height - 7}M${x + width * 0.72} ${y + height / 2 - 2}V${y + height - 7}`,
    inks.peach[1],
    2.4,
  );

/** `sag` is how far its middle hangs down. */
export const flatPaper = (y: number, sag = 0) =>
  line(`M80 ${y + 2.5}Q180 ${y + 2.5 + sag * 2} 280 ${y + 2.5}`, paper.shade, 6) + line(`M80 ${y}Q180 ${y + sag * 2} 280 ${y}`, paper.light, 6);

/** Its corners from the lower left one round; the crease runs between the second and the last. */
export const foldedPaper = (corners: readonly [number, number, number, number], foot: number, top: number) => {
  const [a, b, c, d] = corners;
  return (
    path(`M${a} ${foot}L${b} ${top}H${c}L${d} ${foot}Z`, paper.light, `stroke="${paper.shade}" stroke-width="3" stroke-linejoin="round"`) +
    path(`M${a} ${foot}L${b} ${top}L${d} ${foot}Z`, paper.tone) +
    line(`M${b} ${top}L${d} ${foot}`, paper.shade, 2.4)
  );
};

/** A counter that stands on the paper; `foot` is where its pile ends. */
export const counter = (x: number, y: number, foot: number) =>
  path(`M${x - 6} ${y}H${x + 6}V${foot - 3}Q${x + 6} ${foot} ${x + 3} ${foot}H${x - 3}Q${x - 6} ${foot} ${x - 6} ${foot - 3}Z`, inks.honey[3]) +
  dot(x, y, 6, inks.honey[1]) +
  dot(x - 1.5, y - 1.8, 2, inks.honey[0]);
