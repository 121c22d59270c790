import { drawing } from '../../lib/page/element';
import { nurseryArtBody } from '../../pictures/nurseryArt';

/** One piece of a keyed picture that was cut into a grid; it fills its element. */
export function pieceArt(key: string, column: number, row: number, columns: number, rows: number) {
  const [width, height] = [100 / columns, 100 / rows];
  return drawing(
    `<svg viewBox="${column * width} ${row * height} ${width} ${height}" preserveAspectRatio="none" aria-hidden="true">${nurseryArtBody(key)}</svg>`,
  );
}
