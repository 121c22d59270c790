/*
 * Draws a closed strip of waves with light strokes on it, widened by `ahead`.
 */
import { round } from '../rig/curves';
import { P } from '../rig/palette';
import { line, sheet } from '../rig/paper';

/** The sea in front of what floats; `ahead` is how far it may sail. */
export const waterLine = (y = 93, ahead = 0) => {
  const length = 116 + ahead;
  // 116 / 28 rounds to 4 waves, each 29 wide.
  const waves = Math.round(length / 28);
  // `T` mirrors the bend before it, so crests and troughs alternate; `Q` draws the first wave,
  // hence one fewer here.
  const crests = Array.from({ length: waves - 1 }, (_, index) => `T${round(2 + ((index + 2) * length) / waves)} ${y}`).join('');
  const shimmer = Array.from({ length: Math.floor(length / 38) }, (_, index) => `M${16 + index * 38} ${y + 5 + (index % 2) * 2.4}q6 -2.6 12 0`).join('');
  return sheet(`M2 ${y}Q${round(2 + length / waves / 2)} ${y - 5} ${round(2 + length / waves)} ${y}${crests}L${length - 1} ${y + 11}Q60 ${y + 16} 5 ${y + 11}Z`, P.sky, 0.3) + line(shimmer, P.paleBlue, 1.8);
};
