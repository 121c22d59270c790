/** Notes what the playroom's pack must be: the app tells by it whether the pack that it carries is whole. */
import { sha256Utf8 } from '../../src/lib/sha256';
import { PACK_VERSION, packDocument, packParts, type PackManifest, type PackPages } from '../../src/playroom/pack/packDocument';

export function packRecord(pages: PackPages) {
  const { code, style } = packParts(pages);
  const manifest: PackManifest = {
    version: PACK_VERSION,
    codeSha256: sha256Utf8(code),
    styleSha256: sha256Utf8(style),
    bytes: 0,
    downloadBytes: 0,
    soundSource: 'CC0 and CC BY 4.0 recordings for jungle; original procedural synthesis in existing play worlds',
  };
  // The document names its own size.
  for (let size = -1; size !== manifest.bytes; manifest.bytes = Buffer.byteLength(packDocument(pages, manifest))) size = manifest.bytes;
  return { manifest, sha256: sha256Utf8(packDocument(pages, manifest)) };
}
