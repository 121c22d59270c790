/*
 * Checks how clearing a parent's playroom meets saves that surround it and records that resist
 * removal. Records are planted in and read from the mocked database file directly, since
 * loadHarbor sees only one world of one child.
 */
import { expect, test, vi } from 'vitest';
import { deviceFiles } from '../platform/__mocks__/keyValueStore';
import { clearPlayroom, loadHarbor, saveHarbor } from './playroom';

const muted = { version: 1, muted: true };
const file = () => deviceFiles.get('tembari-playroom.db')!;

test('clearing a parent drops saves that still wait, and takes every record of every child', async () => {
  await saveHarbor('asha', 'one', muted);
  await saveHarbor('kabir', 'one', muted);
  // A second child's plain record, one with a further name behind it, and a key without any owner.
  // The first two begin with asha's scope and must go; the third must stay.
  file().set('tembari.playroom.v1:["asha","two"]', '{}').set('tembari.playroom.v1:["asha","two"]:chunk:1,2', '{}').set('tembari.playroom.v1:broken', '');

  const late = saveHarbor('asha', 'one', muted);
  const clearing = clearPlayroom('asha');
  const after = saveHarbor('asha', 'new', muted);
  // The outdated save resolves without writing, unlike in the owned store, where it would be
  // rejected.
  await Promise.all([late, clearing, after]);

  expect(await loadHarbor('asha', 'one')).toBeNull();
  expect(await loadHarbor('asha', 'new')).toEqual(muted);
  expect([...file().keys()].sort()).toEqual(
    ['["asha","new"]:world:harbor', '["kabir","one"]:world:harbor', 'broken'].map((key) => `tembari.playroom.v1:${key}`),
  );
  await expect(loadHarbor('asha', '')).rejects.toThrow('Choose a child profile first.');
});

test('a record that cannot be removed fails the clearing, after all others are gone', async () => {
  await saveHarbor('asha', 'one', muted);
  await saveHarbor('asha', 'two', muted);
  // Only the first removal fails. The others still run to their end before the failure is
  // reported, so exactly one of asha's two records remains.
  const stuck = vi.spyOn(file(), 'delete').mockImplementationOnce(() => {
    throw new Error('The disk is full.');
  });
  await expect(clearPlayroom('asha')).rejects.toThrow('The disk is full.');
  stuck.mockRestore();
  expect([...file().keys()].filter((key) => key.includes('asha'))).toHaveLength(1);
});
