import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { emojiNames } from '../../src/pictures/emojiNames';
import { emojiSource } from '../../src/pictures/emojiSource';
import { root } from '../project';

/** The Twemoji drawings that the picture library names, and no others. */
export function emojiArt() {
  return Promise.all(
    Object.keys(emojiNames).map(async (codePoints) => {
      const source = emojiSource(codePoints);
      const drawing = await readFile(join(root, 'node_modules/@twemoji/svg', `${source.replace('icon-', '')}.svg`), 'utf8');
      // Several drawings may stand in one document, so an id carries the name of its picture.
      const text = drawing
        .trim()
        .replace(' xml:space="preserve"', '')
        .replace(/\bid="([^"]+)"/g, `id="${source}-$1"`)
        .replace(/url\(#([^)]+)\)/g, `url(#${source}-$1)`);
      return [source, text] as const;
    }),
  );
}
