/*
 * Makes a star from ten corners that lie in turn at the full radius and at 0.52 of it.
 */
import { path } from '../../../pictures/shapes';

/** A plump star with five points. */
export function fivePointed(x: number, y: number, radius: number, fill: string) {
  const points = Array.from({ length: 10 }, (_, index) => {
    // Minus a quarter turn puts corner 0 straight up.
    const [angle, reach] = [(index * Math.PI) / 5 - Math.PI / 2, index % 2 ? radius * 0.52 : radius];
    return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  });
  return path(`M${points.join('L')}Z`, fill, `stroke="${fill}" stroke-width="1.5" stroke-linejoin="round"`);
}
