import { Paths } from 'expo-file-system';

/** In bytes; undefined where the device does not tell. */
export function freeSpace(): number | undefined {
  try {
    return Paths.availableDiskSpace;
  } catch {
    return undefined;
  }
}
