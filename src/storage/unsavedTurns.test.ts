/*
 * Puts a stored text in place, keeps one finished turn, then compares the stored text and what
 * loads from it.
 */
import { expect, test } from 'vitest';
import { deviceFiles } from '../platform/__mocks__/keyValueStore';
import { keepUnsavedTurn, loadUnsavedTurns } from './unsavedTurns';

// In the last row `2` is no array, so the record counts as unknown: its text stays untouched and
// nothing is listed.
test.each([
  ['a damaged record', '{"ball":', '{"apples":[1]}', ['apples']],
  ['what waits already', '{"ball":[2]}', '{"ball":[2],"apples":[1]}', ['ball', 'apples']],
  ['the record of a newer app', '{"version":2,"turns":{}}', '{"version":2,"turns":{}}', []],
])('a finished turn comes to %s', async (_, before, after, waiting) => {
  const file = new Map([['tembari.unsaved-turns.v1:["asha","one"]', before]]);
  deviceFiles.set('tembari-unsaved-turns.db', file);
  await keepUnsavedTurn('asha', 'one', 'apples', [1]);
  expect([...file.values()]).toEqual([after]);
  expect((await loadUnsavedTurns('asha', 'one')).map(({ activity }) => activity)).toEqual(waiting);
});
