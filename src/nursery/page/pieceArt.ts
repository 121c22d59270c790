import { drawing } from '../../lib/page/element';

/** One piece of a picture, drawn in a box of 100 × 100, that was cut into a grid; it fills its element. */
export function pieceArt(picture: string, column: number, row: number, columns: number, rows: number) {
  const [width, height] = [100 / columns, 100 / rows];
  return drawing(
    `<svg viewBox="${column * width} ${row * height} ${width} ${height}" preserveAspectRatio="none" aria-hidden="true">${picture}</svg>`,
  );
}
