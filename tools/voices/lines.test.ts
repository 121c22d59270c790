/*
 * Checks what `record.ts` leaves behind against the lists in `lines.ts`: the ledger, the audio
 * files and the two tables for the app. It only reads them, so a reworded line fails here until it
 * is recorded again.
 */
import { access, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { letterLines, lines, nurseryLines } from './lines';
import type { Recorded } from './record';

test('every recording says its line as it is written now; `npm run voices` brings them up to date', async () => {
  const recorded: Record<string, Recorded> = JSON.parse(await readFile(join(import.meta.dirname, 'recorded.json'), 'utf8'));
  expect(Object.fromEntries(Object.entries(recorded).map(([file, { text }]) => [file, text]))).toEqual(
    Object.fromEntries(lines.map(({ file, text }) => [file, text])),
  );
  for (const file of Object.keys(recorded)) await access(join(import.meta.dirname, '../../assets/audio', `${file}.mp3`));

  const table = (name: string) => readFile(join(import.meta.dirname, '../../src/audio/packaged', `${name}RecordingTable.ts`), 'utf8');
  // A key is the only quoted text that `record.ts` indents by exactly two spaces, which is how the
  // pattern finds it. The order must match too.
  expect([...(await table('nursery')).matchAll(/^ {2}'(.+)': \{/gm)].map(([, key]) => key)).toEqual(nurseryLines.map(({ key }) => key));
  const letters = [...(await table('alphabet')).matchAll(/'(.+)': require\('.+audio\/(.+)\.mp3'\)/g)].map(([, text, file]) => ({ text, file }));
  expect(letters).toEqual(letterLines.map(({ text, file }) => ({ text, file })));
});
