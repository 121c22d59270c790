import { P } from '../rig/palette';
import { line, sheet } from '../rig/paper';

/** The sea in front of what floats; `ahead` is how far it may sail. */
export const waterLine = (y = 93, ahead = 0) => {
  const end = 118 + ahead;
  const waves = Array.from({ length: Math.ceil(end / 28) }, (_, index) => `T${Math.min(end, 30 + index * 28)} ${y}`).join('');
  const shimmer = Array.from({ length: Math.floor(end / 38) }, (_, index) => `M${16 + index * 38} ${y + 5 + (index % 2) * 2.4}q6 -2.6 12 0`).join('');
  return sheet(`M2 ${y}Q16 ${y - 5} 30 ${y}${waves.replace(`T30 ${y}`, '')}L${end - 2} ${y + 11}Q60 ${y + 16} 4 ${y + 11}Z`, P.sky, 0.3) + line(shimmer, P.paleBlue, 1.8);
};
