/** Renders the drawings beside this file into assets/. `npm run art NAME` draws one module's pictures only, `npm run art NAME PART` those with PART in their file name. */
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { root } from '../project';
import type { Drawing } from './drawing';

const here = import.meta.dirname;
const [, , wanted, part = ''] = process.argv;

async function render({ file, width, height, svg }: Drawing) {
  const picture = sharp(Buffer.from(svg), { density: 144 }).resize(width, height, { fit: 'fill' });
  const encoded = file.endsWith('.webp')
    ? picture.webp({ quality: 82, effort: 6 })
    : file.endsWith('.png')
      ? picture.png({ compressionLevel: 9, palette: true, quality: 92, dither: 0 })
      : picture.flatten({ background: '#fff' }).jpeg({ quality: 84, mozjpeg: true });
  const bytes = await encoded.toBuffer();
  const path = join(root, 'assets', file);
  await mkdir(dirname(path), { recursive: true });
  await writeFile(path, bytes);
  console.log(`${file}  ${width}×${height}  ${Math.ceil(bytes.length / 1024)} KB`);
}

const modules = (await readdir(here)).filter((name) => name.endsWith('.ts') && !['drawing.ts', 'render.ts', 'toyEasel.ts'].includes(name));
for (const name of modules) {
  if (wanted && name !== `${wanted}.ts`) continue;
  const { drawings } = (await import(join(here, name))) as { drawings?: Drawing[] };
  for (const drawing of drawings ?? []) if (drawing.file.includes(part)) await render(drawing);
}
