/**
 * `npm run sheet NAME`: draws a whole family of pictures on one sheet, to be looked at together.
 * Each module beside this file gives a list of `{ name, svg }`, and a `layout` where small squares won't do; the sheet goes to
 * `dist/sheets/NAME.png`.
 */
import { mkdir, readdir } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import { giveUp, root } from '../project';

export interface SheetPicture {
  name: string;
  svg: string;
}

/** Each picture is shown twice: well to be seen, and as small as the app may show it (0: only once). */
export interface SheetLayout {
  columns: number;
  width: number;
  height: number;
  small: number;
}

const squares: SheetLayout = { columns: 6, width: 200, height: 200, small: 48 };
const gap = 12;
const captionHeight = 18;
const names = (await readdir(import.meta.dirname)).map((file) => file.replace('.ts', '')).filter((name) => name !== 'render');
const wanted = process.argv[2];
if (wanted && !names.includes(wanted)) giveUp(`There is no sheet “${wanted}”. There are: ${names.join(', ')}.`);
const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

for (const name of names) {
  if (wanted && wanted !== name) continue;
  const sheet = (await import(join(import.meta.dirname, `${name}.ts`))) as { default: SheetPicture[]; layout?: SheetLayout };
  const { default: pictures, layout: cell = squares } = sheet;
  const { columns } = cell;
  const width = cell.width + cell.small + gap * 3;
  const height = cell.height + captionHeight + gap * 2;
  const perSheet = columns * 12;
  for (let first = 0; first < pictures.length; first += perSheet) {
    const part = pictures.slice(first, first + perSheet);
    const layers = await Promise.all(
      part.map(async ({ name: caption, svg }, index) => {
        const left = (index % columns) * width + gap;
        const top = Math.floor(index / columns) * height + gap;
        const draw = (across: number, down: number) =>
          sharp(Buffer.from(svg), { density: 144 }).resize(across, down, { fit: 'contain', background: '#0000' }).png().toBuffer();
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
    const file = join(folder, `${name}${first ? `-${first / perSheet + 1}` : ''}.png`);
    const rows = Math.ceil(part.length / columns);
    await sharp({ create: { width: width * columns, height: height * rows, channels: 3, background: '#fffaf2' } })
      .composite(layers.flat())
      .png()
      .toFile(file);
    console.log(file);
  }
}
