/** Everybody who lives in the jungle and its village: standing, small, walking, and three moments of each action. */
import { chromium } from '@playwright/test';
import { kinds } from '../../src/playroom/jungle/rules/species';
import { chosenBrowser } from '../chromium';
import { servePages } from '../pages/server';
import type { SheetLayout, SheetPicture } from './render';

/**
 * The filming is done while this module is being imported, so the pictures are ready when the
 * sheet asks for them. Port 0 asks for any free port; the real one is read from the address.
 */
const server = await servePages(0);
const { port } = server.httpServer!.address() as { port: number };
const browser = await chromium.launch(chosenBrowser());
const page = await browser.newPage();
await page.goto(`http://localhost:${port}/`);
// The film module runs in the page. Its exports are put on `window`, so that the later calls can
// name `filmAnimal`, `columns` and `cell` directly.
await page.evaluate('import("/tools/jungleFilm.ts").then((film) => Object.assign(window, film))');
const pictures: SheetPicture[] = [];
for (const kind of kinds) {
  // The page answers with a data URL. What follows its first comma is base64, which becomes the
  // bytes of the picture; here `svg` holds a buffer and not text.
  const data = (await page.evaluate(`filmAnimal('${kind}')`)) as string;
  pictures.push({ name: kind, svg: Buffer.from(data.slice(data.indexOf(',') + 1), 'base64') });
}
/**
 * The measures are those of the film itself, and must be asked for before the browser closes.
 */
const [width, height] = (await page.evaluate('[columns * cell, cell]')) as [number, number];
await browser.close();
await server.close();

export const layout: SheetLayout = { columns: 1, width, height, small: 0 };
export default pictures;
