/**
 * Bundles every page into one self-contained text: `generated/pages/NAME.ts` for pages that the app carries as text,
 * `generated/pages/NAME.html` for those that it opens from a file. Also embeds the media that pages need as text.
 */
import { createHash } from 'node:crypto';
import { mkdir, readFile, readdir, rm, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { build } from 'vite';
import { viteSingleFile } from 'vite-plugin-singlefile';
import { root } from '../project';
import { asciiPage } from './ascii';
import { embedCards, embedMedia } from './embed';
import { findPages, type Page } from './pages';

const out = join(root, 'generated/pages');
const ledgerFile = join(out, 'inputs.json');
type Ledger = Record<string, Record<string, string>>;

const digest = async (file: string) =>
  createHash('sha256')
    .update(await readFile(join(root, file)).catch(() => ''))
    .digest('base64url');

async function unchanged(inputs: Record<string, string> | undefined) {
  if (!inputs) return false;
  for (const [file, seen] of Object.entries(inputs)) if ((await digest(file)) !== seen) return false;
  return true;
}

async function bundle(page: Page) {
  const inputs = new Set([page.html, 'package-lock.json', 'tools/pages/build.ts', 'tools/pages/ascii.ts']);
  const result = await build({
    root,
    configFile: false,
    logLevel: 'warn',
    plugins: [
      viteSingleFile({ removeViteModuleLoader: true }),
      {
        name: 'older-views',
        transformIndexHtml: {
          order: 'pre',
          handler: () => [{ tag: 'script', attrs: { type: 'module', src: '/src/lib/page/olderViews.ts' }, injectTo: 'head-prepend' }],
        },
      },
      {
        name: 'note-inputs',
        buildEnd() {
          for (const id of this.getModuleIds()) {
            const file = relative(root, id.replace(/\?.*$/, '').replace(/^\0/, ''));
            if (!file.startsWith('..') && !file.startsWith('node_modules') && file.includes('/')) inputs.add(file);
          }
        },
      },
    ],
    build: { write: false, target: 'chrome90', modulePreload: false, reportCompressedSize: false, rollupOptions: { input: join(root, page.html) } },
  });
  const files = Array.isArray(result) ? result.flatMap(({ output }) => output) : 'output' in result ? result.output : [];
  const html = files.find((file) => file.fileName.endsWith('.html'));
  if (html?.type !== 'asset') throw new Error(`${page.name} gave no page`);
  const text = asciiPage(String(html.source));
  await writeFile(join(out, `${page.name}.html`), text);
  await writeFile(join(out, `${page.name}.ts`), `const page: string = ${JSON.stringify(text)};\nexport default page;\n`);
  console.log(`page ${page.name}  ${Math.ceil(text.length / 1024)} KB`);
  return Object.fromEntries(await Promise.all([...inputs].map(async (file) => [file, await digest(file)])));
}

await mkdir(out, { recursive: true });
await embedMedia();
await embedCards();
const ledger: Ledger = JSON.parse(await readFile(ledgerFile, 'utf8').catch(() => '{}'));
const pages = await findPages();
for (const page of pages) {
  if (await unchanged(ledger[page.name])) continue;
  ledger[page.name] = await bundle(page);
}
const names = new Set(pages.map((page) => page.name));
for (const name of Object.keys(ledger)) if (!names.has(name)) delete ledger[name];
for (const file of await readdir(out)) {
  if (file !== 'inputs.json' && !names.has(file.replace(/\.(ts|html)$/, ''))) await rm(join(out, file));
}
await writeFile(ledgerFile, JSON.stringify(ledger));
