/*
 * Keeps files as blobs in one IndexedDB store, keyed by the parts of their path. A writer gathers
 * pieces in memory and stores them on close, while readers and addresses start from the stored
 * blob. An address, once made, is reused until a folder above it is deleted.
 */
import { below, createBrowserDatabase } from './browserDatabase';
import type { KeptFileReader, KeptFileWriter, KeptPath } from './keptFiles';

export type { KeptFileReader, KeptFileWriter, KeptPath } from './keptFiles';

const files = 'files';
const run = createBrowserDatabase('tembari-downloads', [files]);
const load = (path: KeptPath) => run<Blob | undefined>('readonly', files, (store) => store.get([...path]));

/** The page lends a file an address of its own, one for as long as the page is open. */
const addresses = new Map<string, string>();
/**
 * JSON keeps ['a/b'] and ['a', 'b'] apart, which joining with a slash would not.
 */
const nameOf = (path: KeptPath) => JSON.stringify(path);

/** Written whole when it is closed, so that a page that leaves halfway leaves no half file. */
export async function createKeptFile(path: KeptPath): Promise<KeptFileWriter> {
  const parts: Uint8Array[] = [];
  return {
    // Copied, since the caller may fill the same buffer again before the file is closed.
    write: (bytes) => void parts.push(bytes.slice()),
    close: async () => void (await run('readwrite', files, (store) => store.put(new Blob(parts as BlobPart[]), [...path]))),
  };
}

export async function openKeptFile(path: KeptPath): Promise<KeptFileReader | null> {
  const file = await load(path);
  if (!file?.size) return null;
  let place = 0;
  return {
    size: file.size,
    async read(length) {
      // The place moves on before the bytes arrive, so a second read started meanwhile gets the
      // next part.
      const part = file.slice(place, (place += length));
      return new Uint8Array(await part.arrayBuffer());
    },
    close() {},
  };
}

export async function keptFileAddress(path: KeptPath) {
  const known = addresses.get(nameOf(path));
  if (known) return known;
  const file = await load(path);
  if (!file?.size) return undefined;
  const address = URL.createObjectURL(file);
  addresses.set(nameOf(path), address);
  return address;
}

export async function deleteKeptFolder(path: KeptPath) {
  await run('readwrite', files, (store) => store.delete(below(...path)));
  // Without its closing bracket and with a comma after it, the name of folder b matches paths
  // inside b, but not those in bc.
  const start = nameOf(path).slice(0, -1);
  for (const [name, address] of addresses) {
    if (!name.startsWith(`${start},`)) continue;
    URL.revokeObjectURL(address);
    addresses.delete(name);
  }
}
