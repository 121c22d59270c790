/** The web edition's own files, which its pages find under `/tembari-app/`, and pictures that the site keeps elsewhere. */
import { copyFile, cp, mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { wordmarkSvg } from '../src/pictures/wordmark';
import { root } from './project';

/**
 * `edition` is the folder of a built site that already has its `index.html`, since the last step
 * reads that page and writes it back.
 */
export async function writeWebFiles(edition: string) {
  const folder = join(edition, 'tembari-app');
  // This comes first because it also makes the folder, which `copyFile` below would not do.
  await cp(join(root, 'assets/web'), folder, { recursive: true });
  for (const name of ['worlds', 'activities']) await copyFile(join(root, `assets/home/${name}.webp`), join(folder, `home-${name}.webp`));
  const offerings = join(edition, 'assets/tavro-reader/assets/read-offerings');
  await mkdir(offerings, { recursive: true });
  await copyFile(join(root, 'assets/explorer/counting.webp'), join(offerings, 'counting-v1.webp'));
  await copyFile(join(root, 'assets/explorer/letters.webp'), join(offerings, 'writing-v1.webp'));
  await writeFile(join(folder, 'logo.svg'), wordmarkSvg);
  const jakarta = join(root, 'node_modules/@expo-google-fonts/plus-jakarta-sans');
  // The first three characters are the weight, so `500Medium` becomes `jakarta-500.ttf`.
  for (const weight of ['500Medium', '800ExtraBold']) await copyFile(join(jakarta, weight, `PlusJakartaSans_${weight}.ttf`), join(folder, `jakarta-${weight.slice(0, 3)}.ttf`));
  // Loaded only when the files are written, not whenever this module is imported.
  const { dinosaurDocument } = await import('../src/worlds/dinosaurWorld/dinosaurWorldDocument');
  await mkdir(join(folder, 'dinosaur'), { recursive: true });
  await writeFile(join(folder, 'dinosaur/index.html'), dinosaurDocument);
  await copyFile(join(root, 'assets/worlds/dinosaur-world.webp'), join(folder, 'dinosaur/cover.webp'));

  // Its pages are styled before their script has come.
  const page = join(edition, 'index.html');
  // Only the first `</head>` is replaced, and a page without one stays as it was, with no error. A
  // second run on the same page would add the link again.
  await writeFile(page, (await readFile(page, 'utf8')).replace('</head>', '<link rel="stylesheet" href="/tembari-app/play.css" /></head>'));
}
