/** Finds the pages: every HTML file directly inside a folder named `page`. */
import { readdir } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { root } from '../project';

export interface Page {
  /** The folder around `page/`, followed by the file's own name unless that is index. */
  name: string;
  html: string;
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
