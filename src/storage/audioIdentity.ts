/** Proves that a kept recording is the one that was published, byte for byte. */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import * as v from 'valibot';
import { digest, recordingId } from '../lib/recordingIdentity';

/** Twenty million, not 20 MiB. */
export const RECORDING_MAX_BYTES = 20_000_000;
export const shortestMedia = 12;
export const mediaSlice = 65_536;

export const audioIdentity = v.object({
  recordingId,
  sha256: digest,
  byteLength: v.pipe(v.number(), v.integer(), v.minValue(shortestMedia), v.maxValue(RECORDING_MAX_BYTES)),
  /** Of the story's paragraphs, one space apart. */
  textSha256: digest,
});
export type AudioIdentity = v.InferOutput<typeof audioIdentity>;

export function downloadAudioIdentity(value: unknown): AudioIdentity {
  const { success, output } = v.safeParse(audioIdentity, value);
  if (!success) throw new Error('The recording identity could not be verified.');
  return output;
}

/** Lets screens move while a long file is read. */
const breathe = () => new Promise<void>((resolve) => setTimeout(resolve, 0));

/** `check` throws when nobody waits for the answer any more. */
export async function verifyDownloadedAudio(
  size: number,
  read: (length: number) => Uint8Array | Promise<Uint8Array>,
  expected: unknown,
  check: () => void,
  pause: () => Promise<void> = breathe,
) {
  const identity = downloadAudioIdentity(expected);
  check();
  if (size !== identity.byteLength) throw new Error('The recording length does not match. Please try again.');
  const hash = sha256.create();
  for (let left = size; left > 0; ) {
    check();
    const length = Math.min(left, mediaSlice);
    const bytes = await read(length);
    if (bytes.length !== length) throw new Error('The recording is incomplete.');
    hash.update(bytes);
    left -= length;
    await pause();
    check();
  }
  if (bytesToHex(hash.digest()) !== identity.sha256) throw new Error('The recording digest does not match. Please try again.');
  return identity;
}
