import { File, Paths } from 'expo-file-system';

export interface TemporaryFile {
  uri: string;
  dispose: () => void;
}

/** Puts bytes, or their base64 text, where a player can open them. */
export function writeTemporaryFile(name: string, data: Uint8Array | string): TemporaryFile {
  const file = new File(Paths.cache, name);
  const dispose = () => {
    try {
      if (file.exists) file.delete();
    } catch {
      // The system clears its cache folder itself.
    }
  };
  file.create();
  try {
    file.write(data, typeof data === 'string' ? { encoding: 'base64' } : {});
  } catch (error) {
    dispose();
    throw error;
  }
  return { uri: file.uri, dispose };
}
