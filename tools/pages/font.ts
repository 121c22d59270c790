/** The typefaces of pages, cut down to the letters that they use. */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { root, writeChanged } from '../project';

const letters = Array.from({ length: 95 }, (_, offset) => String.fromCharCode(32 + offset)).join('') + '‘’“”–—…·→✓';
const alphabet = letters.replace(/[^A-Za-z ]/g, '');

async function face(family: string, weight: number, file: string, kept: string) {
  const font = await subsetFont(await readFile(join(root, 'node_modules/@expo-google-fonts', `${file}.ttf`)), kept, { targetFormat: 'woff2' });
  return `@font-face{font-family:${family};font-weight:${weight};src:url(data:font/woff2;base64,${font.toString('base64')}) format('woff2')}\n`;
}

export async function embedFonts() {
  const app = await Promise.all([
    face('Jakarta', 700, 'plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold', letters),
    face('Jakarta', 800, 'plus-jakarta-sans/800ExtraBold/PlusJakartaSans_800ExtraBold', letters),
  ]);
  await writeChanged(join(root, 'generated/media/font.css'), app.join(''));
  // Round letters in the shapes that children write.
  await writeChanged(join(root, 'generated/media/bookFont.css'), await face('Book', 600, 'fredoka/600SemiBold/Fredoka_600SemiBold', alphabet));
  // The same letters, with more weight to land on.
  await writeChanged(join(root, 'generated/media/danceFont.css'), await face('Dance', 700, 'fredoka/700Bold/Fredoka_700Bold', alphabet.replace(/[A-Z ]/g, '')));
}
