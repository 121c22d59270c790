/*
 * Exercises the shared owned store through two modules built on it, family names and practice
 * drafts, with a mocked key-value store beneath. Operations are started without waiting for each
 * other, because the order in which the queue takes them is what the tests are about. The last two
 * tests need no store and pin the rules for identifiers and family lists.
 */
import { expect, test } from 'vitest';
import { deviceFiles } from '../platform/__mocks__/keyValueStore';
import { loadDiscoveryDraft, saveDiscoveryDraft } from './discoveryDrafts';
import { clearFamilyNames, loadFamilyNames, parseFamilyMembers, saveFamilyNames } from './familyNames';
import { assertScope } from './scope';

const mum = { id: 'mum-1', role: ' Mum ', name: 'Anita', color: '#F3D9C9' };
/**
 * The spaces around the role are trimmed on the way in, so what is loaded differs from what was
 * passed.
 */
const savedMum = { ...mum, role: 'Mum' };

test('clearing an owner ends what that owner still had waiting, and touches nobody else', async () => {
  await saveFamilyNames('asha', 'child', [mum]);
  await saveFamilyNames('kabir', 'child', [mum]);
  // The key has the right prefix, but its rest is no JSON list, so no owner can be read from it.
  // Clearing must leave it alone, as the last expectation confirms.
  deviceFiles.get('tembari-family-names.db')!.set('tembari.family-names.v1:asha', 'no scope');

  // Not awaited, so that both still wait when the clearing is asked for. They must be rejected,
  // whereas a save for the same owner asked for afterwards goes through.
  const late = [saveFamilyNames('asha', 'child', []), loadFamilyNames('asha', 'child')];
  const other = saveFamilyNames('kabir', 'second', []);
  const clearing = clearFamilyNames('asha');
  const after = saveFamilyNames('asha', 'new', [mum]);
  for (const operation of late) await expect(operation).rejects.toThrow('Your parent account changed.');
  await Promise.all([other, clearing, after]);

  expect(await loadFamilyNames('asha', 'child')).toEqual([]);
  expect(await loadFamilyNames('asha', 'new')).toEqual([savedMum]);
  expect(await loadFamilyNames('kabir', 'child')).toEqual([savedMum]);
  expect(deviceFiles.get('tembari-family-names.db')!.has('tembari.family-names.v1:asha')).toBe(true);
});

test('two updates of one draft both count, and a draft that is too long changes nothing', async () => {
  const add = (stored: unknown) => ((stored as number | null) ?? 0) + 1;
  const scope = ['asha', 'child', 'counting'] as const;
  // Each update reads and writes in one turn, so null becomes 1 and then 2. Were reading and
  // writing separate turns, both could start from null and end at 1.
  await Promise.all([saveDiscoveryDraft(...scope, null, add), saveDiscoveryDraft(...scope, null, add)]);
  // The limit of 16,000 counts the JSON text with its two quotation marks: 15,999 letters make
  // 16,001 and fail, while 15,998 below make exactly 16,000.
  await expect(saveDiscoveryDraft(...scope, 'x'.repeat(15_999))).rejects.toThrow('This practice draft could not be saved');
  expect(await loadDiscoveryDraft(...scope)).toBe(2);
  await saveDiscoveryDraft(...scope, 'x'.repeat(15_998));
  expect(await loadDiscoveryDraft(...scope)).toHaveLength(15_998);
});

test.each(['', '  ', '.', '..', 'a\tb', 'x'.repeat(201), 7, null])('%j is no identifier', (value) => {
  expect(() => assertScope(value, 'child profile')).toThrow('A valid child profile is required.');
});

test('a family list is at most twelve people, each with a name, a word and a colour', () => {
  const people = Array.from({ length: 13 }, (_, place) => ({ ...mum, id: `${place}` }));
  // Ids 1 to 12 remain once the first of the thirteen is cut off, which is just the largest list
  // allowed.
  expect(parseFamilyMembers(people.slice(1))).toHaveLength(12);
  expect(() => parseFamilyMembers(people)).toThrow('Choose up to 12 people');
  // Forty letters and a space fail because length is counted before trimming, and #FFF because a
  // colour needs six digits.
  for (const fault of [{ role: ' '.repeat(3) }, { name: `${'x'.repeat(40)} ` }, { color: '#FFF' }, { id: '' }]) {
    expect(() => parseFamilyMembers([{ ...mum, ...fault }])).toThrow('Add a name and family word');
  }
  expect(() => parseFamilyMembers([mum, mum])).toThrow('Add a name and family word');
});
