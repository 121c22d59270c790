import { readFile, readdir } from 'node:fs/promises';
import { join } from 'node:path';
import { emojiNames } from '../../src/pictures/emojiNames';
import { emojiSource } from '../../src/pictures/emojiSource';
import { ownIcons } from '../../src/pictures/ownIcons';
import { root } from '../project';

const folder = join(root, 'node_modules/@twemoji/svg');
const skins = ['1f3fe', '1f3fe', '1f3fd'];

/** People and hands come in the skins of the families around them, where the set has them, and not in yellow. */
function fileOf(source: string, files: ReadonlySet<string>) {
  const [first = '', ...rest] = source.replace('icon-', '').split('-');
  const skinned = `${[first, skins[parseInt(first, 16) % skins.length], ...rest].join('-')}.svg`;
  return files.has(skinned) ? skinned : `${[first, ...rest].join('-')}.svg`;
}

/** The Twemoji drawings that the picture library names, and no others. */
export async function emojiArt() {
  const files = new Set(await readdir(folder));
  const borrowed = Object.keys(emojiNames).filter((codePoints) => !Object.hasOwn(ownIcons, codePoints));
  return Promise.all(
    borrowed.map(async (codePoints) => {
      const source = emojiSource(codePoints);
      const drawing = await readFile(join(folder, fileOf(source, files)), 'utf8');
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
