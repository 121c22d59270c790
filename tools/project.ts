/** What every tool needs of the project: where it lies, how to run a command in it, and how to write what was made. */
import { spawn } from 'node:child_process';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

export const root = join(import.meta.dirname, '..');

export function run(command: string, args: string[], env: Record<string, string> = {}) {
  return new Promise<void>((resolve, reject) => {
    const child = spawn(command, args, { cwd: root, env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.on('error', reject);
    child.on('close', (code) => (code === 0 ? resolve() : reject(new Error(`${command} ${args.join(' ')} failed\n${output.slice(-6000)}`))));
  });
}

/** Ends a command that a person can put right, with the sentence that says how. */
export function giveUp(sentence: string): never {
  console.error(sentence);
  process.exit(1);
}

/** Leaves a file that is the same already untouched, so that nobody builds it again. */
export async function writeChanged(file: string, text: string) {
  if ((await readFile(file, 'utf8').catch(() => null)) !== text) await writeFile(file, text);
}
