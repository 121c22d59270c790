/** Records the lines that `record.ts` sends, beside others that do the same. */
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { encodeMp3 } from '../mp3';
import { fileOf } from './files';
import type { Line } from './lines';
import { speak } from './speak';
import { speechRate } from './speech';

/** Where there are many lines they are kept small, and smallest inside a page: speech has nothing above the half rate's reach. */
const smaller = [['nursery/', 64], ['alphabet/', 64], ['abc/', 64], ['deruvozoRera/', 64], ['duradovu/', 32]] as const;

async function record({ file, text, speaker, language }: Line) {
  const { samples } = await speak(text, speaker, language);
  const kilobits = smaller.find(([folder]) => file.startsWith(folder))?.[1];
  const audio = kilobits ? encodeMp3(samples.filter((_, index) => index % 2 === 0), speechRate / 2, kilobits) : encodeMp3(samples, speechRate, 128);
  await mkdir(dirname(fileOf(file)), { recursive: true });
  await writeFile(fileOf(file), audio);
  console.log(`${file}: ${text}`);
}

process.once('message', async (lines: readonly Line[]) => {
  for (const line of lines) await record(line);
  process.disconnect();
});
