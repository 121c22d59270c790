/**
 * `npm run sheet NAME`: draws a whole family of pictures on one sheet, to be looked at together.
 * Each module beside this file gives a list of `{ name, svg }`, and a `layout` where small squares won't do; the sheet goes to
 * `dist/sheets/NAME.png`.
 */
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';
import { contactSheet, type SheetLayout, type SheetPicture } from '../contactSheet';
import { giveUp } from '../project';

export type { SheetLayout, SheetPicture };

const squares: SheetLayout = { columns: 6, width: 200, height: 200, small: 48 };
const names = (await readdir(import.meta.dirname)).map((file) => file.replace('.ts', '')).filter((name) => name !== 'render');
const wanted = process.argv[2];
if (wanted && !names.includes(wanted)) giveUp(`There is no sheet “${wanted}”. There are: ${names.join(', ')}.`);

for (const name of names) {
  if (wanted && wanted !== name) continue;
  const sheet = (await import(join(import.meta.dirname, `${name}.ts`))) as { default: SheetPicture[]; layout?: SheetLayout };
  const { default: pictures, layout = squares } = sheet;
  const perSheet = layout.columns * 12;
  for (let first = 0; first < pictures.length; first += perSheet) {
    await contactSheet(`${name}${first ? `-${first / perSheet + 1}` : ''}`, pictures.slice(first, first + perSheet), layout);
  }
}
