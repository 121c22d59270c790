/** The frames of an MP3: each a few hundredths of a second of sound. */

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
  const length = Math.floor((samples * kilobits * 125) / rate) + ((sizes >> 1) & 1);
  return { at, end: at + length, rate, kilobits, seconds: samples / rate };
}
type Frame = NonNullable<ReturnType<typeof readFrame>>;

export function mp3Frames(bytes: Uint8Array): Frame[] {
  const tagged = bytes[0] === 0x49 && bytes[1] === 0x44 && bytes[2] === 0x33;
  const frames: Frame[] = [];
  let at = tagged ? 10 + bytes.subarray(6, 10).reduce((size, byte) => size * 128 + byte, 0) : 0;
  for (let frame = readFrame(bytes, at); frame; frame = readFrame(bytes, at)) {
    frames.push(frame);
    at = frame.end;
  }
  return frames;
}

/** A silent first frame in which an encoder notes how long its recording is. */
const isNote = (bytes: Uint8Array, { at }: Frame) => /Xing|Info|VBRI/.test(String.fromCharCode(...bytes.subarray(at + 4, at + 44)));

/** One recording out of several of the same kind. Players would stop where the first one's own length or tags say that it ends. */
export function joinMp3(recordings: readonly Uint8Array[]): Uint8Array<ArrayBuffer> {
  const parts = recordings.flatMap((bytes) => {
    const frames = mp3Frames(bytes);
    const sound = frames.slice(frames[0] && isNote(bytes, frames[0]) ? 1 : 0);
    return sound.length ? bytes.subarray(sound[0]!.at, sound.at(-1)!.end) : [];
  });
  const joined = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    joined.set(part, at);
    at += part.length;
  }
  return joined;
}
