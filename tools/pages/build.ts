/**
 * Bundles every page into one self-contained text: `generated/pages/NAME.ts` for pages that the app carries as text,
 * `generated/pages/NAME.html` for those that it opens from a file. Also embeds the media that pages need as text.
 */
import { createHash } from 'node:crypto';
import { mkdir, readFile, readdir, rm, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { build, type Plugin } from 'vite';
import { viteSingleFile } from 'vite-plugin-singlefile';
import type { PackPages } from '../../src/playroom/pack/packDocument';
import { root } from '../project';
import { asciiPage } from './ascii';
import { embedCards, embedMedia } from './embed';
import { packRecord } from './pack';
import { findPages, findScripts, type Page } from './pages';

const out = join(root, 'generated/pages');
const ledgerFile = join(out, 'inputs.json');
/**
 * For each output, the files that went into it, with their digests from when it was last made.
 */
type Ledger = Record<string, Record<string, string>>;

/**
 * A file that cannot be read counts as empty, so deleting an input shows up as a change instead of
 * stopping the build.
 */
const digest = async (file: string) =>
  createHash('sha256')
    .update(await readFile(join(root, file)).catch(() => ''))
    .digest('base64url');

/**
 * An output without an entry is always made, so removing inputs.json makes everything anew.
 */
async function unchanged(inputs: Record<string, string> | undefined) {
  if (!inputs) return false;
  for (const [file, seen] of Object.entries(inputs)) if ((await digest(file)) !== seen) return false;
  return true;
}

/** Notes every file of ours that went into a bundle. */
const noteInputs = (inputs: Set<string>): Plugin => ({
  name: 'note-inputs',
  buildEnd() {
    for (const id of this.getModuleIds()) {
      // Module ids may carry a query or, for virtual modules, a leading null character; without
      // both they become paths from the root. Packages, files outside the root and bare names are
      // passed over.
      const file = relative(root, id.replace(/\?.*$/, '').replace(/^\0/, ''));
      if (!file.startsWith('..') && !file.startsWith('node_modules') && file.includes('/')) inputs.add(file);
    }
  },
});

const digests = async (inputs: Set<string>) => Object.fromEntries(await Promise.all([...inputs].map(async (file) => [file, await digest(file)])));
/**
 * The lock file stands for all packages, and the two tools are listed so that a change in how
 * pages are made renews every one of them.
 */
const inputsOf = (first: string) => new Set([first, 'package-lock.json', 'tools/pages/build.ts', 'tools/pages/ascii.ts']);

async function writeText(name: string, text: string) {
  await writeFile(join(out, `${name}.ts`), `const page: string = ${JSON.stringify(text)};\nexport default page;\n`);
  console.log(`page ${name}  ${Math.ceil(text.length / 1024)} KB`);
}

async function bundleScript({ name, entry }: { name: string; entry: string }) {
  const inputs = inputsOf(entry);
  const result = await build({
    root,
    configFile: false,
    logLevel: 'warn',
    plugins: [noteInputs(inputs)],
    build: { write: false, target: 'chrome90', reportCompressedSize: false, minify: true, lib: { entry: join(root, entry), formats: ['iife'], name } },
  });
  const [file] = Array.isArray(result) ? result.flatMap(({ output }) => output) : [];
  if (file?.type !== 'chunk') throw new Error(`${name} gave no script`);
  // Only text inside a script element gets script escapes from asciiPage, so the code is wrapped
  // in one for the call and the tags are cut off again.
  await writeText(name, asciiPage(`<script>${file.code.trim()}</script>`).slice('<script>'.length, -'</script>'.length));
  return digests(inputs);
}

async function bundle(page: Page) {
  const inputs = inputsOf(page.html);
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
          // Added before Vite handles the page, so that the module is bundled into it like the
          // page's own scripts, and at the start of the head, so that it runs ahead of them.
          handler: () => [{ tag: 'script', attrs: { type: 'module', src: '/src/lib/page/olderViews.ts' }, injectTo: 'head-prepend' }],
        },
      },
      noteInputs(inputs),
    ],
    build: {
      write: false,
      target: 'chrome90',
      // Styles that Chrome knows by their plain names only are dropped otherwise, and iPhones need them.
      cssTarget: ['chrome90', 'ios16.4'],
      modulePreload: false,
      reportCompressedSize: false,
      rollupOptions: { input: join(root, page.html) },
    },
  });
  // Vite may return a list of results, a single one or a watcher; the last holds no files and ends
  // in the error below.
  const files = Array.isArray(result) ? result.flatMap(({ output }) => output) : 'output' in result ? result.output : [];
  const html = files.find((file) => file.fileName.endsWith('.html'));
  if (html?.type !== 'asset') throw new Error(`${page.name} gave no page`);
  const text = asciiPage(String(html.source));
  await writeFile(join(out, `${page.name}.html`), text);
  await writeText(page.name, text);
  return digests(inputs);
}

await mkdir(out, { recursive: true });
// The media come first, as the cards are drawn with them, and both come before the pages, so that
// digests and bundles see the new tables.
await embedMedia();
await embedCards();
const ledger: Ledger = JSON.parse(await readFile(ledgerFile, 'utf8').catch(() => '{}'));
const pages = await findPages();
for (const page of pages) {
  if (await unchanged(ledger[page.name])) continue;
  ledger[page.name] = await bundle(page);
}
const scripts = await findScripts();
for (const script of scripts) {
  if (!(await unchanged(ledger[script.name]))) ledger[script.name] = await bundleScript(script);
}
const record = 'packRecord';
/**
 * The record depends on whatever its three pages depend on, besides its own two files. This has to
 * follow the loop above, which renews those entries and the HTML files that are read next.
 */
const packed = { ...ledger['pack'], ...ledger['journey'], ...ledger['jungle'], ...(await digests(new Set(['src/playroom/pack/packDocument.ts', 'tools/pages/pack.ts']))) };
// Only with its pages: a text that was changed since then must not pass.
if (JSON.stringify(ledger[record]) !== JSON.stringify(packed)) {
  const [playroom, journey, jungle] = await Promise.all(['pack', 'journey', 'jungle'].map((name) => readFile(join(out, `${name}.html`), 'utf8')));
  await writeFile(join(out, `${record}.ts`), `export default ${JSON.stringify(packRecord({ playroom, journey, jungle } as PackPages))};\n`);
  ledger[record] = packed;
}
const names = new Set([record, ...[...pages, ...scripts].map(({ name }) => name)]);
// An entry goes together with its files: if it stayed, a page that came back unchanged would be
// skipped although its output had been removed.
for (const name of Object.keys(ledger)) if (!names.has(name)) delete ledger[name];
for (const file of await readdir(out)) {
  if (file !== 'inputs.json' && !names.has(file.replace(/\.(ts|html)$/, ''))) await rm(join(out, file));
}
// Written last, so a run that fails halfway leaves the old ledger, and the next run makes those
// pages again instead of taking them as done.
await writeFile(ledgerFile, JSON.stringify(ledger));
