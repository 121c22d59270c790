/** Makes what the browser tests need out of the code as it stands: their runner asks for it first, and `npm test` while it still lints. */
import { createHash } from 'node:crypto';
import { readFile, readdir, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { buildEditions, buildSettings, builtFrom } from './editions';
import { root, run } from './project';

const editions = ['phone', 'web', 'script'] as const;
const stamp = join(root, 'dist/.tests-made-from');

/** Changes whenever a file is written. To read them all would take longer than many a test. */
async function sourcesNow() {
  const hash = createHash('sha256').update(buildSettings());
  for (const folder of ['src', 'assets', 'service', 'tools']) {
    const entries = await readdir(join(root, folder), { recursive: true, withFileTypes: true });
    const files = entries.filter((entry) => entry.isFile()).map((entry) => join(entry.parentPath, entry.name));
    hash.update(JSON.stringify(await Promise.all(files.sort().map(async (file) => [file, (await stat(file)).mtimeMs]))));
  }
  for (const file of ['package-lock.json', 'app.config.ts', 'metro.config.cjs']) hash.update(await readFile(join(root, file)));
  return hash.digest('hex');
}

/** Others build the editions, too, and may have done so since. */
const withBuilds = async (sources: string) => [sources, ...(await Promise.all(editions.map(builtFrom)))].join('\n');

export default async function prepareBrowserTests() {
  const sources = await sourcesNow();
  if ((await readFile(stamp, 'utf8').catch(() => '')) === (await withBuilds(sources))) return;
  await buildEditions(editions);
  // Whoever listens to a story there would wait for its first reading.
  await run('npx', ['tsx', 'service/readAhead.ts', '.data/stories', 'bridge-friends']);
  await writeFile(stamp, await withBuilds(sources));
}
