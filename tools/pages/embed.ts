/**
 * Tables of packaged media as data addresses, for pages that have no base address to load a file from.
 * Each row gives `generated/media/NAME.ts`, a record from file name to address.
 */
import { mkdir, readFile, readdir, writeFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { root } from './pages';

const tables: Record<string, string> = {
  worldPictures: 'assets/worlds',
  readingCovers: 'assets/content/learning',
  homePictures: 'assets/home',
  nurseryPhotos: 'assets/nursery',
  openingSounds: 'assets/sounds/openings',
};

const mediaTypes: Record<string, string> = {
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.m4a': 'audio/mp4',
};

export async function embedMedia() {
  const out = join(root, 'generated/media');
  await mkdir(out, { recursive: true });
  for (const [name, folder] of Object.entries(tables)) {
    const files = (await readdir(join(root, folder)).catch(() => [])).filter((file) => mediaTypes[extname(file)]).sort();
    const rows = await Promise.all(
      files.map(async (file) => {
        const data = (await readFile(join(root, folder, file))).toString('base64');
        return `  ${JSON.stringify(file.replace(/\.\w+$/, ''))}: 'data:${mediaTypes[extname(file)]};base64,${data}',\n`;
      }),
    );
    const text = `export const ${name}: Readonly<Record<string, string>> = {\n${rows.join('')}};\n`;
    const target = join(out, `${name}.ts`);
    if ((await readFile(target, 'utf8').catch(() => '')) !== text) await writeFile(target, text);
  }
}
