/** Recordings that a page carries as Base64 texts and plays itself. */
export interface HeardClip {
  buffer: AudioBuffer;
  /** Seconds from the first thing heard in it to the last: recordings begin and end with a little silence. */
  from: number;
  lasts: number;
}

const quiet = 0.006;

export function heardPart(buffer: AudioBuffer): HeardClip {
  const samples = buffer.getChannelData(0);
  let first = 0;
  let last = samples.length - 1;
  while (first < last && Math.abs(samples[first]!) < quiet) first += 1;
  while (last > first && Math.abs(samples[last]!) < quiet) last -= 1;
  return { buffer, from: first / buffer.sampleRate, lasts: (last - first) / buffer.sampleRate };
}

export function bytesOf(base64: string) {
  const text = atob(base64);
  const bytes = new Uint8Array(text.length);
  // Many clips are read while a page opens, and a callback for each byte would hold that up.
  for (let index = 0; index < text.length; index += 1) bytes[index] = text.charCodeAt(index);
  return bytes.buffer;
}
