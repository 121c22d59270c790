/**
 * Recognises recordings and pictures by their opening bytes, without decoding them. The checks cut
 * out short stretches as letters and compare them with known format marks; RIFF files need a
 * second mark at byte 8, which tells WAVE sound from WEBP pictures.
 */
const letters = (bytes: Uint8Array, from: number, to: number) => String.fromCharCode(...bytes.subarray(from, to));

export const isMp3Header = (bytes: Uint8Array) =>
  letters(bytes, 0, 3) === 'ID3' || (bytes[0] === 0xff && (bytes[1]! & 0xe0) === 0xe0);

/** Tells by its first bytes whether a file is a recording that players know. */
export function isAudioHeader(bytes: Uint8Array) {
  // The farthest mark ends at byte 12, so anything shorter is turned down.
  if (bytes.length < 12) return false;
  const start = letters(bytes, 0, 4);
  return (
    isMp3Header(bytes) ||
    start === 'OggS' ||
    start === 'fLaC' ||
    (start === 'RIFF' && letters(bytes, 8, 12) === 'WAVE') ||
    letters(bytes, 4, 8) === 'ftyp'
  );
}

/** The same for pictures. */
export function isImageHeader(bytes: Uint8Array) {
  if (bytes.length < 12) return false;
  return (
    (bytes[0] === 0x89 && letters(bytes, 1, 4) === 'PNG') ||
    (bytes[0] === 0xff && bytes[1] === 0xd8) ||
    letters(bytes, 0, 3) === 'GIF' ||
    (letters(bytes, 0, 4) === 'RIFF' && letters(bytes, 8, 12) === 'WEBP') ||
    /^ftyp(avif|avis|heic|heix)$/.test(letters(bytes, 4, 12))
  );
}
