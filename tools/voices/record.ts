/**
 * `npm run voices`: records the lines that are new or would sound different now, and lists those of the nursery and of
 * the alphabet for the app. A person's recording can take the place of any file: it stays until its words change.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { readFile, rm, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { sha256Bytes } from '../../src/lib/sha256';
import { describeMp3 } from '../mp3';
import { root } from '../project';
import { fileOf } from './files';
import { letterLines, lines, nurseryLines, type Line } from './lines';
import { lineRevision } from './speak';
import type { SpokenLanguage } from './voices';

const ledger = join(import.meta.dirname, 'recorded.json');
const table = (name: string) => join(root, 'src/audio/packaged', `${name}RecordingTable.ts`);

/** What was recorded into a file: an unchanged digest shows that nobody has replaced it since. */
export interface Recorded {
  text: string;
  sound: string;
  digest: string;
}

const before: Record<string, Recorded> = JSON.parse(await readFile(ledger, 'utf8').catch(() => '{}'));
const recorded: Record<string, Recorded> = {};
const seconds = new Map<string, number>();
const soundOf = ({ text, speaker, language }: Line) => lineRevision(text, speaker, language);

const missing: Line[] = [];
for (const line of lines) {
  const old = before[line.file];
  const audio = await readFile(fileOf(line.file)).catch(() => null);
  const replaced = audio && old && sha256Bytes(audio) !== old.digest;
  if (audio && old?.text === line.text && (replaced || old.sound === soundOf(line))) recorded[line.file] = old;
  else missing.push(line);
}

const keep = () =>
  writeFile(ledger, `${JSON.stringify(Object.fromEntries(lines.flatMap(({ file }) => (recorded[file] ? [[file, recorded[file]]] : []))), null, 2)}\n`);
const wanted = new Set(lines.map(({ file }) => file));
for (const file of Object.keys(before)) if (!wanted.has(file)) await rm(fileOf(file), { force: true });
// Whoever stops here finds the rest missing the next time, not replaced.
await keep();

/** Speaking keeps a processor busy, so every one of them takes its share. */
async function record(share: readonly Line[]) {
  const recorder = fork(join(import.meta.dirname, 'recorder.ts'));
  recorder.send(share);
  const [code] = await once(recorder, 'exit');
  if (code) throw new Error('The recording stopped.');
}

const shares = Math.min(availableParallelism(), missing.length);
await Promise.all(Array.from({ length: shares }, (_, first) => record(missing.filter((_line, index) => index % shares === first))));

for (const line of lines) {
  const audio = await readFile(fileOf(line.file));
  recorded[line.file] ??= { text: line.text, sound: soundOf(line), digest: sha256Bytes(audio) };
  seconds.set(line.file, describeMp3(audio).seconds);
}
await keep();

const rows = nurseryLines.map(
  ({ key, file, text, speaker, written }) => `  '${key}': {
    source: require('../../../assets/audio/${file}.mp3'),
    text: '${text}',
    duration: ${Number(seconds.get(file)!.toFixed(3))},
    companion: '${speaker}',
    language: '${written}',
  },
`,
);
await writeFile(
  table('nursery'),
  `/** Written by \`npm run voices\`. */
import type { NurseryRecording } from './nurseryRecordings';

export const NURSERY_RECORDINGS: Readonly<Record<string, NurseryRecording>> = {
${rows.join('')}};
`,
);

const letterRows = (language: SpokenLanguage) =>
  letterLines
    .filter((line) => line.language === language)
    .map(({ file, text }) => `    '${text}': require('../../../assets/audio/${file}.mp3'),\n`)
    .join('');
await writeFile(
  table('alphabet'),
  `/** Written by \`npm run voices\`. */
import type { AudioSource } from 'expo-audio';

export const ALPHABET_RECORDINGS: Readonly<Record<'en' | 'hi', Readonly<Record<string, AudioSource>>>> = {
  en: {
${letterRows('en')}  },
  hi: {
${letterRows('hi')}  },
};
`,
);
