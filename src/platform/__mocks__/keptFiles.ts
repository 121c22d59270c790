/*
 * Keeps files as byte arrays in one shared map, keyed by the path's parts joined with slashes.
 * Writing replaces the array with a longer one, so an open reader goes on with the bytes it began
 * with.
 */
import type { KeptFileReader, KeptFileWriter, KeptPath } from '../keptFiles';

/** The files of a device in memory, by their path. */
export const keptFiles = new Map<string, Uint8Array>();

export async function createKeptFile(path: KeptPath): Promise<KeptFileWriter> {
  const name = path.join('/');
  keptFiles.set(name, new Uint8Array());
  return {
    write: (bytes) => void keptFiles.set(name, Uint8Array.from([...keptFiles.get(name)!, ...bytes])),
    close: async () => {},
  };
}

export async function openKeptFile(path: KeptPath): Promise<KeptFileReader | null> {
  const file = keptFiles.get(path.join('/'));
  if (!file?.length) return null;
  let place = 0;
  // Of 5 bytes, read(3) gives 3, then 2, then none.
  return { size: file.length, read: async (length) => file.slice(place, (place += length)), close() {} };
}

export const keptFileAddress = async (path: KeptPath) => (keptFiles.get(path.join('/'))?.length ? `file:///${path.join('/')}` : undefined);

export async function deleteKeptFolder(path: KeptPath) {
  // The added slash keeps a/bc when a/b is deleted.
  for (const name of keptFiles.keys()) if (name.startsWith(`${path.join('/')}/`)) keptFiles.delete(name);
}
