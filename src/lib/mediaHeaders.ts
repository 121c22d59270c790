const letters = (bytes: Uint8Array, from: number, to: number) => String.fromCharCode(...bytes.subarray(from, to));

/** Tells by its first bytes whether a file is a recording that players know. */
export function isAudioHeader(bytes: Uint8Array) {
  if (bytes.length < 12) return false;
  const start = letters(bytes, 0, 4);
  return (
    start.startsWith('ID3') ||
    start === 'OggS' ||
    start === 'fLaC' ||
    (start === 'RIFF' && letters(bytes, 8, 12) === 'WAVE') ||
    letters(bytes, 4, 8) === 'ftyp' ||
    (bytes[0] === 0xff && (bytes[1]! & 0xe0) === 0xe0)
  );
}
