/*
 * Runs the session storage on a mock key-value store and looks at both sides: the texts that come
 * back and the keys left in the store. Long texts are split into chunks listed by an index, so the
 * tests break writes off, damage the index and remove chunks to see that only a whole text is ever
 * read. The rest covers a new installation and the block on sessions after signing out.
 */
import { expect, test } from 'vitest';
import { openKeyValueStore } from '../platform/__mocks__/keyValueStore';
import { createSessionStorage, SESSION_NAME } from './sessionStorage';

/**
 * Each test opens a device name of its own, so no keys carry over from another test.
 */
let device = 0;
function open() {
  const store = openKeyValueStore(`device-${(device += 1)}`);
  return { store, storage: createSessionStorage(store) };
}

test('texts of any length come back whole, in chunks that the secure store takes', async () => {
  const { store, storage } = open();
  // A chunk holds 400 UTF-16 units, and 512 chunks make the limit of 204,800. The fox takes two
  // units, the 400th and 401st, so a plain cut at 400 would split it.
  for (const [text, chunks] of [
    ['x', 1],
    ['x'.repeat(400), 1],
    [`${'x'.repeat(399)}🦊x`, 2],
    ['x'.repeat(204_800), 512],
  ] as const) {
    await storage.setItem('name', text);
    expect(await storage.getItem('name')).toBe(text);
    // One key more than the chunks, for the index. As the same name is written each time, this
    // also shows that the chunks of the text before are gone.
    expect(await store.keys()).toHaveLength(chunks + 1);
  }
  for (const text of ['', 'x'.repeat(204_801)]) {
    await expect(storage.setItem('name', text)).rejects.toThrow('The secure session is too large to save.');
  }
  // The refused texts have left the last good one untouched.
  expect(await storage.getItem('name')).toHaveLength(204_800);
});

test('a write that breaks off leaves the old text, and nothing of the new one', async () => {
  const { store, storage } = open();
  await storage.setItem('name', 'old');
  const before = await store.keys();
  const set = store.set;
  // 800 characters need two chunks and an index, so the three rounds fail each write once.
  for (const failing of [1, 2, 3]) {
    let writes = 0;
    store.set = async (key, value) => {
      if ((writes += 1) === failing) throw new Error('The store is full.');
      return set(key, value);
    };
    await expect(storage.setItem('name', 'x'.repeat(800))).rejects.toThrow('The store is full.');
    store.set = set;
    expect(await storage.getItem('name')).toBe('old');
    expect(await store.keys()).toEqual(before);
  }
});

test('a read that overlaps a write never finds a text half gone', async () => {
  const { storage } = open();
  await storage.setItem('name', 'old');
  // Not awaited on purpose: the read is asked for between two writes and must see the first but
  // not the second.
  const saving = storage.setItem('name', 'new');
  const reading = storage.getItem('name');
  const savingAgain = storage.setItem('name', 'newer');
  expect(await reading).toBe('new');
  await Promise.all([saving, savingAgain]);
});

test('a new installation knows nothing of a session that the vault has kept, and keeps its own', async () => {
  const { store, storage } = open();
  await storage.setItem(SESSION_NAME, 'old');
  const anew = createSessionStorage(store, true);
  expect(await anew.getItem(SESSION_NAME)).toBeNull();
  await anew.setItem(SESSION_NAME, 'new');
  // Opened without the flag, the same store yields the new session and not the old one.
  expect(await createSessionStorage(store).getItem(SESSION_NAME)).toBe('new');
});

test('a missing chunk or a damaged index reads as nothing', async () => {
  const { store, storage } = open();
  await storage.setItem('name', 'x'.repeat(500));
  const index = (await store.get('tembari.name.index'))!;
  const { generation } = JSON.parse(index);
  // In turn: no JSON, missing fields, a count one above the 512 chunks allowed, and a generation
  // name that is not accepted.
  for (const damaged of ['', '{}', JSON.stringify({ generation, count: 513 }), JSON.stringify({ generation: 'A_1', count: 1 })]) {
    await store.set('tembari.name.index', damaged);
    expect(await storage.getItem('name')).toBeNull();
  }
  // The good index is put back first, so the null below can come only from the missing chunk. 500
  // characters take two chunks, and one of them is still there.
  await store.set('tembari.name.index', index);
  await store.remove(`tembari.name.${generation}.1`);
  expect(await storage.getItem('name')).toBeNull();
});

test('after signing out no session is read or kept, until a parent signs in again', async () => {
  const { storage } = open();
  await storage.setItem(SESSION_NAME, 'session');
  await storage.blockSession();
  // While sessions are blocked this write resolves without an error and stores nothing; other
  // names are written as usual.
  await storage.setItem(SESSION_NAME, 'a refresh that came late');
  await storage.setItem('other', 'kept');
  expect([await storage.getItem(SESSION_NAME), await storage.getItem('other')]).toEqual([null, 'kept']);
  await storage.allowSession();
  // Lifting the block brings neither the old session nor the late one back.
  expect(await storage.getItem(SESSION_NAME)).toBeNull();
  await storage.setItem(SESSION_NAME, 'new session');
  expect(await storage.getItem(SESSION_NAME)).toBe('new session');
});
