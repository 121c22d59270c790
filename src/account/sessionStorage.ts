/** Keeps long texts in the device's secure store, which takes only short ones. */
import { createQueue } from '../lib/ownedQueue';
import { holdsFormerInstallation, secureStore, type SecureStore } from '../platform/secureStore';

export const SESSION_NAME = 'tembari.mobile.auth.v1';
const signedOutMarker = 'tembari.mobile.signed-out.v1';
const chunkLength = 400;
const mostChunks = 512;

interface Index {
  generation: string;
  count: number;
}

function parseIndex(text: string | null): Index | null {
  try {
    const { generation, count } = JSON.parse(text ?? '') as Partial<Index>;
    const valid = /^[a-z0-9-]+$/.test(generation ?? '') && Number.isInteger(count) && count! >= 1 && count! <= mostChunks;
    return valid ? { generation: generation!, count: count! } : null;
  } catch {
    return null;
  }
}

/**
 * A value is written as chunks of a new generation, then as the index that names them: a write that breaks off
 * leaves the old value readable. Reads wait in the same queue, or one could see an index whose chunks are just going.
 */
export function createSessionStorage(store: SecureStore, startsAnew = false) {
  const enqueue = createQueue();
  const baseOf = (name: string) => `tembari.${name.replace(/[^A-Za-z0-9_.-]/g, '_')}`;
  const indexKey = (name: string) => `${baseOf(name)}.index`;
  const chunkKeys = (name: string, index: Index | null) =>
    Array.from({ length: index?.count ?? 0 }, (_, place) => `${baseOf(name)}.${index?.generation}.${place}`);
  const readIndex = async (name: string) => parseIndex(await store.get(indexKey(name)));
  const signedOut = async (name: string) => name === SESSION_NAME && (await store.get(signedOutMarker)) !== null;

  async function remove(name: string) {
    const index = await readIndex(name);
    await store.remove(indexKey(name));
    await Promise.all(chunkKeys(name, index).map((key) => store.remove(key)));
  }

  async function write(name: string, value: string) {
    const old = await readIndex(name);
    if (await signedOut(name)) return;
    const letters = Array.from(value);
    const count = Math.ceil(letters.length / chunkLength);
    if (count < 1 || count > mostChunks) throw new Error('The secure session is too large to save.');
    const index = { generation: `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`, count };
    const keys = chunkKeys(name, index);
    try {
      for (const [place, key] of keys.entries()) {
        await store.set(key, letters.slice(place * chunkLength, (place + 1) * chunkLength).join(''));
      }
      await store.set(indexKey(name), JSON.stringify(index));
    } catch (error) {
      await Promise.allSettled(keys.map((key) => store.remove(key)));
      throw error;
    }
    await Promise.allSettled(chunkKeys(name, old).map((key) => store.remove(key)));
  }

  async function read(name: string) {
    const [blocked, index] = await Promise.all([signedOut(name), readIndex(name)]);
    if (blocked || !index) return null;
    const chunks = await Promise.all(chunkKeys(name, index).map((key) => store.get(key)));
    return chunks.includes(null) ? null : chunks.join('');
  }

  if (startsAnew) enqueue(() => remove(SESSION_NAME)).catch(() => undefined);

  return {
    getItem: (name: string) => enqueue(() => read(name)),
    setItem: (name: string, value: string) => enqueue(() => write(name, value)),
    removeItem: (name: string) => enqueue(() => remove(name)),
    /** From here on no session can be read or saved, not even by a refresh that was under way. */
    blockSession: () =>
      enqueue(async () => {
        try {
          await store.set(signedOutMarker, '1');
        } catch {
          // A full device takes no note, but it can forget, which makes room for one.
          await remove(SESSION_NAME);
          return store.set(signedOutMarker, '1').catch(() => undefined);
        }
        // What the store won't give up now can't be read any more, and goes before anyone else comes in.
        await remove(SESSION_NAME).catch(() => undefined);
      }),
    /** Lets the next session in, and never the one that was signed out. */
    allowSession: () =>
      enqueue(async () => {
        await remove(SESSION_NAME);
        await store.remove(signedOutMarker);
      }),
  };
}

export const secureSessionStorage = createSessionStorage(secureStore, holdsFormerInstallation);
