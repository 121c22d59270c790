/*
 * Reads the TypeScript sources under this folder as plain text and fails when a Hindi word is
 * spelled both with and without the dot below a letter. Comments count as well as strings, since
 * nothing is parsed.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

const folder = import.meta.dirname;

/** Their texts stay as they were first published. */
const old = /^(?:stories|workbook\/narration)/;

test('no Hindi word stands with a dot here and without it there', () => {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => /(?<!\.test)\.ts$/.test(file) && !old.test(file));
  // The range ends before the danda, so a full stop never sticks to a word. Runs shorter than
  // three characters are ignored.
  const written = new Set(files.flatMap((file) => readFileSync(join(folder, file), 'utf8').match(/[\u0900-\u0963]{3,}/g) ?? []));
  // With both सफ़ेद and सफेद written, the first loses its dot, is found as the second and gets
  // reported. A word without a dot finds itself, so the second test has to drop it.
  expect([...written].filter((word) => written.has(word.replace(/([कखगफ]|ढूँढ)\u093c/g, '$1')) && /(?:[कखगफ]|ढूँढ)\u093c/.test(word))).toEqual([]);
});
