/**
 * `npm run voices`: records the lines that are new or would sound different now, and lists those of the nursery and of
 * the alphabet for the app. A person's recording can take the place of any file: it stays until its words change.
 */
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { sha256Bytes } from '../../src/lib/sha256';
import { describeMp3, encodeMp3 } from '../mp3';
import { root } from '../project';
import { letterLines, lines, nurseryLines, type Line } from './lines';
import { lineRevision, speak, speechRate } from './speak';
import type { SpokenLanguage } from './voices';

const ledger = join(import.meta.dirname, 'recorded.json');
const table = (name: string) => join(root, 'src/audio', `${name}RecordingTable.ts`);
const fileOf = (name: string) => join(root, 'assets/audio', `${name}.mp3`);

/** What was recorded into a file: an unchanged digest shows that nobody has replaced it since. */
export interface Recorded {
  text: string;
  sound: string;
  digest: string;
}

async function record({ file, text, speaker, language }: Line) {
  const samples = await speak(text, speaker, language);
  // Where there are many lines they are kept small: speech has nothing above the half rate's reach.
  return /^(nursery|alphabet|abc)\//.test(file) ? encodeMp3(samples.filter((_, index) => index % 2 === 0), speechRate / 2, 40) : encodeMp3(samples, speechRate, 128);
}

const before: Record<string, Recorded> = JSON.parse(await readFile(ledger, 'utf8').catch(() => '{}'));
const recorded: Record<string, Recorded> = {};
const seconds = new Map<string, number>();

for (const line of lines) {
  const path = fileOf(line.file);
  const sound = lineRevision(line.text, line.speaker, line.language);
  const old = before[line.file];
  let audio = await readFile(path).catch(() => null);
  const replaced = audio && old && sha256Bytes(audio) !== old.digest;
  if (audio && old?.text === line.text && (replaced || old.sound === sound)) {
    recorded[line.file] = old;
  } else {
    audio = await record(line);
    await mkdir(dirname(path), { recursive: true });
    await writeFile(path, audio);
    recorded[line.file] = { text: line.text, sound, digest: sha256Bytes(audio) };
    console.log(`${line.file}: ${line.text}`);
  }
  seconds.set(line.file, describeMp3(audio).seconds);
}
for (const file of Object.keys(before)) if (!recorded[file]) await rm(fileOf(file), { force: true });
await writeFile(ledger, `${JSON.stringify(recorded, null, 2)}\n`);

const rows = nurseryLines.map(
  ({ key, file, text, speaker, written }) => `  '${key}': {
    source: require('../../assets/audio/${file}.mp3'),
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
    .map(({ file, text }) => `    '${text}': require('../../assets/audio/${file}.mp3'),\n`)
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
