/** Everyone who lives in Space World: the portraits, a while by themselves, and how they answer a greeting. */
import { chromium } from '@playwright/test';
import { CREATURES } from '../../src/playroom/space/land/creatures';
import { chosenBrowser } from '../chromium';
import { servePages } from '../pages/server';
import type { SheetLayout, SheetPicture } from './render';

const server = await servePages(0);
const { port } = server.httpServer!.address() as { port: number };
const browser = await chromium.launch(chosenBrowser());
const page = await browser.newPage();
await page.goto(`http://localhost:${port}/`);
// The expression is a string, so it runs inside the page and the import path is resolved against
// the local server. Copying the film module onto `window` lets the later strings use
// `filmCreature`, `columns` and `cell` as bare names.
await page.evaluate('import("/tools/creatureFilm.ts").then((film) => Object.assign(window, film))');
const pictures: SheetPicture[] = [];
for (const { id, name } of Object.values(CREATURES)) {
  const data = (await page.evaluate(`filmCreature('${id}')`)) as string;
  // The film comes back as a data URL: what stands before the first comma is cut off, and the rest
  // is decoded from base64.
  pictures.push({ name, svg: Buffer.from(data.slice(data.indexOf(',') + 1), 'base64') });
}
/**
 * Has to be read before the browser closes. One picture is a whole strip, as wide as all its cells
 * and one cell high.
 */
const [width, height] = (await page.evaluate('[columns * cell, cell]')) as [number, number];
await browser.close();
await server.close();

export const layout: SheetLayout = { columns: 1, width, height, small: 0 };
export default pictures;
