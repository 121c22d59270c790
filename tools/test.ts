/** `npm test`: every check of the project in turn, ending with one line that counts them. */
import { spawn } from 'node:child_process';
import { readFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import prepareBrowserTests from './browserTests';
import { root, run } from './project';

let passed = 0;
let failed = 0;

const show = (command: string, args: string[]) =>
  new Promise<number>((resolve) => {
    spawn(command, args, { cwd: root, stdio: 'inherit' }).on('close', (code) => resolve(code ?? 1));
  });

async function check(name: string, work: () => Promise<number | void>) {
  const start = Date.now();
  console.log(`\n— ${name}`);
  const code = await work().catch((error: Error) => {
    console.error(error.message);
    return 1;
  });
  if (code) failed += 1;
  else passed += 1;
  console.log(`  ${code ? 'failed' : 'passed'} in ${Math.round((Date.now() - start) / 1000)} s`);
  return !code;
}

/** Adds the tests of a runner's report in place of the one check that ran it. */
async function countTests<Report>(name: string, report: string, command: string[], read: (report: Report) => [number, number]) {
  await rm(join(root, report), { force: true });
  const ok = await check(name, () => show(command[0]!, command.slice(1)));
  const text = await readFile(join(root, report), 'utf8').catch(() => null);
  if (text === null) return;
  const [good, bad] = read(JSON.parse(text));
  passed += good - (ok ? 1 : 0);
  failed += ok ? bad : Math.max(bad, 1) - 1;
}

await check('pages', () => show('npx', ['tsx', 'tools/pages/build.ts']));
// It takes as long as everything before the journeys, on one core: what it found is told when they are about to begin.
const lint = run('npx', ['eslint', '.', '--max-warnings', '0']).then(() => null, (error: Error) => error);
await check('types', () => show('npx', ['tsc', '--noEmit']));
await countTests(
  'rules',
  'test-results/unit.json',
  ['npx', 'vitest', 'run', '--reporter=default', '--reporter=json', '--outputFile.json=test-results/unit.json'],
  (report: { numPassedTests: number; numFailedTests: number }) => [report.numPassedTests, report.numFailedTests],
);
await check('phone bundle and Android project', () => show('npx', ['tsx', 'tools/android.ts']));
const built = await check('browser builds', prepareBrowserTests);
await check('lint', async () => {
  const error = await lint;
  if (error) throw error;
});
if (built) {
  await countTests(
    'journeys',
    'test-results/results.json',
    ['npx', 'playwright', 'test'],
    ({ stats }: { stats: { expected: number; flaky: number; unexpected: number } }) => [stats.expected + stats.flaky, stats.unexpected],
  );
}

console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
