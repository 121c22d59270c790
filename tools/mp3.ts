import { Mp3Encoder } from '@breezystack/lamejs';

/** Samples from -1 to 1, mono, as the MP3 that every player here opens. */
export function encodeMp3(samples: Float32Array, rate: number, kilobits: number) {
  const encoder = new Mp3Encoder(1, rate, kilobits);
  const whole = Int16Array.from(samples, (sample) => Math.round(Math.max(-1, Math.min(1, sample)) * 32_767));
  // The encoder hands out signed bytes, whatever its types say.
  return Buffer.concat([encoder.encodeBuffer(whole), encoder.flush()].map((part) => Buffer.from(part.buffer, part.byteOffset, part.byteLength)));
}
