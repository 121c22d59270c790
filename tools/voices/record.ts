/**
 * `npm run voices`: records the lines whose text or voice is new. The others keep their files, so that a person's voice
 * can take the place of a recording and stays.
 */
import { createHash } from 'node:crypto';
import { access, mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { encodeMp3 } from '../mp3';
import { lines, type Line } from './lines';
import { speak, speechRate } from './speak';
import { voices } from './voices';

const audio = join(import.meta.dirname, '../../assets/audio');
const ledger = join(import.meta.dirname, 'recorded.json');

const stamp = ({ text, speaker, language }: Line) =>
  createHash('sha256').update(JSON.stringify([text, speaker, language, voices[speaker]])).digest('hex').slice(0, 16);

const before: Record<string, string> = JSON.parse(await readFile(ledger, 'utf8').catch(() => '{}'));
const recorded: Record<string, string> = {};
for (const line of lines) {
  const file = join(audio, `${line.file}.mp3`);
  recorded[line.file] = stamp(line);
  const exists = await access(file).then(() => true, () => false);
  if (exists && before[line.file] === recorded[line.file]) continue;
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, encodeMp3(await speak(line.text, line.speaker, line.language), speechRate, 128));
  console.log(`${line.file}: ${line.text}`);
}
await writeFile(ledger, `${JSON.stringify(recorded, null, 2)}\n`);
