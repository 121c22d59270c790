import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

/** The bytes of a file that came with the app; null where the device has no file of its own. */
export async function readPackagedFile(asset: number) {
  const { localUri } = await Asset.fromModule(asset).downloadAsync();
  return localUri?.startsWith('file:') ? new File(localUri).bytes() : null;
}
