/** The app's own typeface for pages, cut down to the Latin letters that labels and instructions use. */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { root, writeChanged } from '../project';

const letters = Array.from({ length: 95 }, (_, offset) => String.fromCharCode(32 + offset)).join('') + '‘’“”–—…·→✓';
const weights = { 700: '700Bold', 800: '800ExtraBold' };

export async function embedFont() {
  const faces = Object.entries(weights).map(async ([weight, name]) => {
    const file = join(root, `node_modules/@expo-google-fonts/plus-jakarta-sans/${name}/PlusJakartaSans_${name}.ttf`);
    const font = await subsetFont(await readFile(file), letters, { targetFormat: 'woff2' });
    return `@font-face{font-family:Jakarta;font-weight:${weight};src:url(data:font/woff2;base64,${font.toString('base64')}) format('woff2')}\n`;
  });
  await writeChanged(join(root, 'generated/media/font.css'), (await Promise.all(faces)).join(''));
}
