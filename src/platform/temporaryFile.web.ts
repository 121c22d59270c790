import { base64Bytes } from '../lib/base64';
import type { TemporaryFile } from './temporaryFile';

/** A browser has no cache folder: the page itself holds the bytes under an address of its own. */
export function writeTemporaryFile(_name: string, data: Uint8Array | string): TemporaryFile {
  const bytes = typeof data === 'string' ? base64Bytes(data) : data;
  const uri = URL.createObjectURL(new Blob([bytes as BlobPart], { type: 'audio/mpeg' }));
  return { uri, dispose: () => URL.revokeObjectURL(uri) };
}
