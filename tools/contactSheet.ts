/** Many pictures on one sheet, with their names, to be looked at together. */
import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import { root } from './project';

export interface SheetPicture {
  name: string;
  /** A drawing, or a photograph. */
  svg: string | Buffer;
}

/** Each picture is shown twice: well to be seen, and as small as the app may show it (0: only once). */
export interface SheetLayout {
  columns: number;
  width: number;
  height: number;
  /**
   * Side of the square that holds the second copy.
   */
  small: number;
}

const gap = 12;
const captionHeight = 18;
/**
 * The ampersand has to go first, or the one in `&lt;` would be escaped again.
 */
const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/**
 * Writes `dist/sheets/NAME.png`, replacing an earlier sheet of that name. It needs at least one
 * picture, as the sheet's width follows from their number.
 */
export async function contactSheet(name: string, pictures: readonly SheetPicture[], cell: SheetLayout) {
  const { columns } = cell;
  // A cell of 288 by 640 without a small copy takes 288 + 2 * 12 = 312 across and 640 + 18 + 24 =
  // 682 down. A small copy adds its own width and one more gap.
  const width = cell.width + cell.small + gap * (cell.small ? 3 : 2);
  const height = cell.height + captionHeight + gap * 2;
  const layers = await Promise.all(
    pictures.map(async ({ name: caption, svg }, index) => {
      // Fills row by row: with 8 columns of 312 by 682, index 9 lands at left 324, top 694.
      const left = (index % columns) * width + gap;
      const top = Math.floor(index / columns) * height + gap;
      // Drawings are rasterised at twice sharp's usual 72 dpi, so they stay sharper when enlarged;
      // photographs have their pixels already. `contain` keeps the proportions and pads with
      // transparency, so the paper shows through.
      const draw = (across: number, down: number) =>
        sharp(Buffer.from(svg as string), typeof svg === 'string' ? { density: 144 } : {})
          .resize(across, down, { fit: 'contain', background: '#0000' })
          .png()
          .toBuffer();
      const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${captionHeight}"><text x="0" y="13" font-family="sans-serif" font-size="12" fill="#555">${escape(caption)}</text></svg>`;
      return [
        { input: await draw(cell.width, cell.height), left, top },
        ...(cell.small ? [{ input: await draw(cell.small, cell.small), left: left + cell.width + gap, top }] : []),
        { input: Buffer.from(text), left, top: top + cell.height },
      ];
    }),
  );
  const folder = join(root, 'dist/sheets');
  await mkdir(folder, { recursive: true });
  const file = join(folder, `${name}.png`);
  const rows = Math.ceil(pictures.length / columns);
  // Fewer pictures than columns make a narrower sheet instead of empty cells.
  await sharp({ create: { width: width * Math.min(columns, pictures.length), height: height * rows, channels: 3, background: '#fffaf2' } })
    .composite(layers.flat())
    .png()
    .toFile(file);
  console.log(file);
}
