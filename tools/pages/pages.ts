/**
 * Finds the pages: every HTML file directly inside a folder named `page`. A file that ends in `.script.ts` becomes a text, too:
 * a script that the app puts before a page's own.
 */
import { readdir } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { root } from '../project';

export interface Page {
  /** The folder around `page/`, followed by the file's own name unless that is index. */
  name: string;
  html: string;
}

export async function findScripts() {
  const entries = await readdir(join(root, 'src'), { recursive: true });
  return entries.filter((entry) => entry.endsWith('.script.ts')).map((entry) => ({ name: basename(entry, '.script.ts'), entry: join('src', entry) }));
}

export async function findPages(): Promise<Page[]> {
  const entries = await readdir(join(root, 'src'), { recursive: true });
  return entries
    .filter((entry) => entry.endsWith('.html') && basename(dirname(entry)) === 'page')
    .sort()
    .map((entry) => {
      const owner = basename(dirname(dirname(entry)));
      const file = basename(entry, '.html');
      return { name: file === 'index' ? owner : `${owner}-${file}`, html: join('src', entry) };
    });
}
