/** The published identity of a spoken reply: proves that its sound and its text are those that the service made. */
import * as v from 'valibot';
import { ApiError } from '../../api/ApiError';
import { lessonWordTiming, type WordTiming } from '../../audio/lesson/wordTiming';
import { sha256Bytes, sha256Utf8 } from '../../lib/sha256';

/**
 * The digests and the length are computed from the bytes and text at hand, not copied from the
 * record.
 */
export interface VerifiedPlayback {
  audioSha256: string;
  textSha256: string;
  byteLength: number;
  /** For the record only: they were never compared with the sound. */
  providerWords: readonly WordTiming[];
  /**
   * The type is the literal false, so code that wants to mark words by this result can't be told
   * that it may.
   */
  highlightSupported: false;
}

const offset = v.pipe(v.number(), v.integer());
/**
 * Unlike the other objects of the record, a word may carry no further keys. Its end must lie after
 * its start, so a word without length is refused; how it stands to its neighbours is checked
 * later.
 */
const word = v.pipe(
  v.strictObject({ at: offset, end: v.pipe(v.number(), v.finite()), endAt: offset, start: v.pipe(v.number(), v.finite(), v.minValue(0)) }),
  v.check(({ start, end }) => end > start),
);
/**
 * The status decides which shape applies: aligned needs a named source and at least one word,
 * unavailable needs a null source and an empty list. A mix of the two fails.
 */
const timings = v.variant('status', [
  v.object({ status: v.literal('provider_aligned'), source: v.literal('elevenlabs-forced-alignment'), words: v.pipe(v.array(word), v.minLength(1)) }),
  v.object({ status: v.literal('unavailable'), source: v.null(), words: v.strictTuple([]) }),
]);

/**
 * Built anew for each reply, because its digests and length are the expected literals. The plain
 * objects tolerate unknown keys, which lets status, source and words pass here and be checked by
 * timings on their own.
 */
const recordOf = (audioSha256: string, textSha256: string, byteLength: number) =>
  v.object({
    version: v.literal('companion_playback.v1'),
    audio: v.object({
      id: v.literal(`sha256:${audioSha256}`),
      mimeType: v.literal('audio/mpeg'),
      byteLength: v.literal(byteLength),
      sha256: v.literal(audioSha256),
    }),
    textSha256: v.literal(textSha256),
    speed: v.object({
      generationRate: v.null(),
      generationRateKnown: v.literal(false),
      positionBasis: v.literal('encoded-media-seconds'),
      timestampsIncludeGenerationPacing: v.literal(true),
    }),
    timing: v.object({
      offsetEncoding: v.literal('utf16'),
      timeUnit: v.literal('seconds'),
      timeOrigin: v.literal('provider-alignment-on-encoded-audio'),
      nativeTimebaseVerified: v.literal(false),
      acousticVerification: v.literal('not-performed'),
    }),
  });

/**
 * Returns the error instead of throwing it, so that the throw stands at the call and TypeScript
 * sees the flow end there.
 */
const refuse = (what: 'recording' | 'timing') =>
  new ApiError(`The reply ${what} could not be verified.`, 0, what === 'recording' ? 'invalid_audio' : 'invalid_timing');

/**
 * Identity comes before timing, so a record that fails both reports 'invalid_audio'. A text that
 * differs from the recorded digest is also reported that way, since its digest is part of the same
 * schema.
 */
export function validateCompanionPlayback(record: unknown, text: string, bytes: Uint8Array): VerifiedPlayback {
  const audioSha256 = sha256Bytes(bytes);
  const textSha256 = sha256Utf8(text);
  if (!v.is(recordOf(audioSha256, textSha256, bytes.length), record)) throw refuse('recording');
  const timing = v.safeParse(timings, record.timing);
  if (!timing.success) throw refuse('timing');
  const providerWords = lessonWordTiming(text, timing.output.words);
  // Each word alone can be valid and still begin inside the one before it: 0.3 after an end of 0.4
  // is refused, 0.4 passes.
  if (providerWords.some(({ start }, index) => index > 0 && start < providerWords[index - 1]!.end)) throw refuse('timing');
  return { audioSha256, textSha256, byteLength: bytes.length, providerWords, highlightSupported: false };
}
