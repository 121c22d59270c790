/**
 * Builds the app for a browser: the phone edition under `/`, the web edition under `/app`, and the plain app that
 * measurements compare it with. `script` is what phones run, as text that tests can run, too. Unchanged ones are skipped.
 */
import { createHash } from 'node:crypto';
import { readFile, readdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { writePieces } from './pieces';
import { root, run } from './project';
import { writeWebFiles } from './webFiles';

type Edition = 'phone' | 'web' | 'plain' | 'script';
export const editionFolder = (edition: Edition) => join(root, 'dist', edition);
const stampOf = (edition: Edition) => join(editionFolder(edition), '.built-from');
/** Empty before its first build. */
export const builtFrom = (edition: Edition) => readFile(stampOf(edition), 'utf8').catch(() => '');
/** What the environment writes into a build. */
export const buildSettings = () => JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')).sort());

async function fingerprint() {
  const hash = createHash('sha256');
  for (const folder of ['src', 'generated', 'assets', 'tools/plainApp', 'tools/routes']) {
    const entries = await readdir(join(root, folder), { recursive: true, withFileTypes: true });
    const files = entries.filter((entry) => entry.isFile() && !entry.name.endsWith('.test.ts')).map((entry) => join(entry.parentPath, entry.name));
    for (const file of files.sort()) hash.update(file.slice(root.length)).update(await readFile(file));
  }
  for (const file of ['package-lock.json', 'app.config.ts', 'metro.config.cjs', 'tools/webFiles.ts', 'tools/pieces.ts']) hash.update(await readFile(join(root, file)));
  return hash.update(buildSettings()).digest('hex');
}

/** Names every route file, so that a browser knows the addresses of screens that it hasn't read yet. */
async function listRoutes() {
  const files = (await readdir(join(root, 'src/routes'), { recursive: true })).filter((file) => file.endsWith('.tsx')).sort();
  await writeFile(join(root, 'generated/routes.ts'), `export const files = ${JSON.stringify(files.map((file) => `./${file}`))};\n`);
}

/**
 * A browser that still loads the app shows the opening's paper, as a phone does. A child who slides something over
 * leaves the app no more than it would there: browsers take that for a way back, or down for a new start. Nor does the
 * app grow under two fingers.
 */
async function preparePage(page: string) {
  const text = await readFile(page, 'utf8');
  const calm = 'overscroll-behavior: none; touch-action: pan-x pan-y';
  await writeFile(page, text.replace('<html', `<html style="${calm}"`).replace('<body>', `<body style="background: #fff8ee; ${calm}">`));
}

export async function buildEditions(editions: readonly Edition[] = ['phone', 'web']) {
  await run('npx', ['tsx', 'tools/pages/build.ts']);
  await listRoutes();
  const wanted = await fingerprint();
  for (const edition of editions) {
    const folder = editionFolder(edition);
    if ((await builtFrom(edition)) === wanted) continue;
    console.log(`Building the ${edition} edition…`);
    if (edition === 'script') {
      await run('npx', ['expo', 'export', '-p', 'android', '--no-bytecode', '--source-maps', '--output-dir', folder], { CI: '1' });
    } else {
      await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], { TEMBARI_EDITION: edition, CI: '1' });
      if (edition !== 'plain') await writePieces(folder, edition === 'web' ? '/app' : '');
      await preparePage(join(folder, 'index.html'));
    }
    if (edition === 'web') await writeWebFiles(folder);
    await writeFile(stampOf(edition), wanted);
  }
}
