import { Mp3Encoder } from '@breezystack/lamejs';
import { mp3Frames } from '../src/lib/mp3Frames';

/** Samples from -1 to 1, mono, as the MP3 that every player here opens. */
export function encodeMp3(samples: Float32Array, rate: number, kilobits: number) {
  const encoder = new Mp3Encoder(1, rate, kilobits);
  const whole = new Int16Array(samples.map((sample) => Math.round(Math.max(-1, Math.min(1, sample)) * 32_767)));
  // The encoder hands out signed bytes, whatever its types say.
  return Buffer.concat([encoder.encodeBuffer(whole), encoder.flush()].map((part) => Buffer.from(part.buffer, part.byteOffset, part.byteLength)));
}

/** What an MP3 says about itself, whoever made it. */
export function describeMp3(bytes: Uint8Array) {
  const frames = mp3Frames(bytes);
  const [first] = frames;
  if (!first) throw new Error('This is no MP3 recording.');
  return { rate: first.rate, kilobits: first.kilobits, seconds: frames.reduce((sum, { seconds }) => sum + seconds, 0) };
}
