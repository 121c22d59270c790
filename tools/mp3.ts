import { Mp3Encoder } from '@breezystack/lamejs';

/** Samples from -1 to 1, mono, as the MP3 that every player here opens. */
export function encodeMp3(samples: Float32Array, rate: number, kilobits: number) {
  const encoder = new Mp3Encoder(1, rate, kilobits);
  const whole = new Int16Array(samples.map((sample) => Math.round(Math.max(-1, Math.min(1, sample)) * 32_767)));
  // The encoder hands out signed bytes, whatever its types say.
  return Buffer.concat([encoder.encodeBuffer(whole), encoder.flush()].map((part) => Buffer.from(part.buffer, part.byteOffset, part.byteLength)));
}

const rates = [44_100, 48_000, 32_000];
const kilobitsOfFullRates = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
const kilobitsOfHalfRates = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];

function readFrame(bytes: Uint8Array, at: number) {
  const [sync, version, sizes] = [bytes[at], bytes[at + 1], bytes[at + 2]];
  if (sync !== 0xff || version === undefined || sizes === undefined || (version & 0xe6) !== 0xe2) return null;
  const full = (version & 0x18) === 0x18;
  const kilobits = (full ? kilobitsOfFullRates : kilobitsOfHalfRates)[sizes >> 4];
  const rate = (rates[(sizes >> 2) & 3] ?? 0) / (full ? 1 : 2);
  if (!kilobits || !rate) return null;
  const samples = full ? 1152 : 576;
  return { rate, kilobits, seconds: samples / rate, length: Math.floor((samples * kilobits * 125) / rate) + ((sizes >> 1) & 1) };
}

/** What an MP3 says about itself, whoever made it. */
export function describeMp3(bytes: Uint8Array) {
  const tagged = bytes[0] === 0x49 && bytes[1] === 0x44 && bytes[2] === 0x33;
  let at = tagged ? 10 + bytes.subarray(6, 10).reduce((size, byte) => size * 128 + byte, 0) : 0;
  const first = readFrame(bytes, at);
  if (!first) throw new Error('This is no MP3 recording.');
  let seconds = 0;
  for (let frame: typeof first | null = first; frame; frame = readFrame(bytes, at)) {
    seconds += frame.seconds;
    at += frame.length;
  }
  return { rate: first.rate, kilobits: first.kilobits, seconds };
}
