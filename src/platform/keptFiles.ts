import { Directory, File, Paths } from 'expo-file-system';

/** A file that stays until the app deletes it, named by its folders and itself. */
export type KeptPath = readonly string[];

export interface KeptFileWriter {
  write(bytes: Uint8Array): void;
  close(): Promise<void>;
}

export interface KeptFileReader {
  size: number;
  /** The next bytes; fewer at the end. */
  read(length: number): Promise<Uint8Array>;
  close(): void;
}

const root = 'tembari-downloads';

export async function createKeptFile(path: KeptPath): Promise<KeptFileWriter> {
  const file = new File(Paths.document, root, ...path);
  file.create({ intermediates: true });
  const handle = file.open();
  return {
    write: (bytes) => handle.writeBytes(bytes),
    close: async () => handle.close(),
  };
}

/** Null for a file that is missing or empty. */
export async function openKeptFile(path: KeptPath): Promise<KeptFileReader | null> {
  const file = new File(Paths.document, root, ...path);
  if (!file.exists || !file.size) return null;
  const handle = file.open();
  return {
    size: file.size,
    read: async (length) => handle.readBytes(length),
    close: () => handle.close(),
  };
}

/** Where players and pictures find it; undefined for a file that is missing or empty. */
export async function keptFileAddress(path: KeptPath) {
  const file = new File(Paths.document, root, ...path);
  return file.exists && file.size ? file.uri : undefined;
}

export async function deleteKeptFolder(path: KeptPath) {
  const folder = new Directory(Paths.document, root, ...path);
  if (folder.exists) folder.delete();
}
