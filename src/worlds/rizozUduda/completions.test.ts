/*
 * Checks finished lessons against a mocked device store: how they are kept for each child, and
 * that a bad counting record doesn't hide them.
 */
import { expect, test, vi } from 'vitest';
import { deviceFiles } from '../../platform/__mocks__/keyValueStore';
import { saveDiscoveryDraft } from '../../storage/discoveryDrafts';
import { keepCompletion, readCompletions } from './completions';

vi.mock('../../platform/keyValueStore');

// The lesson is part of the key, so finishing 12 twice writes one entry twice.
test('each child has lessons of its own, however often they were finished', async () => {
  const kabir = { owner: 'parent', child: 'kabir' };
  const asha = { owner: 'parent', child: 'asha' };
  await Promise.all([keepCompletion(kabir, 12), keepCompletion(kabir, 12), keepCompletion(asha, 3)]);
  expect(await readCompletions(kabir)).toEqual([12]);
  expect([...deviceFiles.get('tembari-maths.db')!]).toEqual([['["parent","kabir"]:12', '1'], ['["parent","asha"]:3', '1']]);
});

// The draft has a word where its placed toys belong. Lesson 12 must survive, and lesson 7, which
// the boat would add, stays out.
test('a boat whose record is damaged closes no other game', async () => {
  const meher = { owner: 'parent', child: 'meher' };
  await keepCompletion(meher, 12);
  await saveDiscoveryDraft('parent', 'meher', 'nursery-counting-three-v1-parcels', { placed: 'all' });
  expect(await readCompletions(meher)).toEqual([12]);
});
