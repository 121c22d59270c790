/** The speech provider's word times, bound to one recording and one text by a digest. */
import * as v from 'valibot';
import { validNarrationWords, type WordTiming } from '../audio/lesson/wordTiming';
import { digest, recordingId } from '../lib/recordingIdentity';
import { sha256Utf8 } from '../lib/sha256';
import { sortedJson } from '../lib/sortedJson';
import type { StoryRecording } from './recordingContract';

/**
 * Stands among the hashed fields itself, so a digest of this form can't pass for one of the
 * earlier form, which lacks the key.
 */
export const HASH_VERSION = 'story-alignment.f64be-json.v1';

/**
 * An alignment must carry exactly these values; checkFields compares each with === and refuses any
 * other method, unit or origin.
 */
const fixed = {
  method: 'provider-character',
  version: 'provider-characters-to-utf16-tokens.v1',
  granularity: 'word',
  offsetEncoding: 'utf16',
  tokenization: 'ecmascript-nonwhitespace.v1',
  timeUnit: 'seconds',
  timeOrigin: 'provider-audio-zero',
  playbackOffsetSeconds: null,
  acousticVerification: 'not-performed',
} as const;

type Binding = Record<'recordingId' | 'audioSha256' | 'textSha256', string>;
/**
 * hashVersion is present only where the id was taken over the canonical form.
 */
export type StoryAlignment = typeof fixed & Binding & { id: string; hashVersion?: typeof HASH_VERSION; words: WordTiming[] };

type Fields = Record<string, unknown>;
/**
 * Both key lists are sorted, so the order of keys doesn't matter, while one missing or extra key
 * fails.
 */
const hasKeys = (value: unknown, keys: readonly string[]): value is Fields =>
  typeof value === 'object' && value !== null && Object.keys(value).sort().join() === [...keys].sort().join();

const isTimedWord = (value: unknown) => hasKeys(value, ['at', 'endAt', 'start', 'end']);

/** Everything but the id, with nothing more and nothing changed. */
function checkFields(value: unknown, constants: object): asserts value is Fields {
  // hasKeys goes first because it also rules out null and primitives before the constants are
  // looked up by key.
  const valid =
    hasKeys(value, [...Object.keys(constants), 'recordingId', 'audioSha256', 'textSha256', 'words']) &&
    Object.entries(constants).every(([key, constant]) => value[key] === constant);
  if (!valid) throw new Error('schema');
}

function seconds(value: unknown) {
  if (typeof value !== 'number' || !Number.isFinite(value)) throw new Error('number');
  const view = new DataView(new ArrayBuffer(8));
  // Adding nothing makes a negative zero the zero that it is.
  view.setFloat64(0, value + 0);
  // Sixteen hex digits, high half first: 0.5 becomes 3fe0000000000000. Without the padding its
  // empty low half would shrink to a single 0.
  return [0, 4].map((half) => view.getUint32(half).toString(16).padStart(8, '0')).join('');
}

/**
 * NaN and infinity are reported as 'number', while 1.5 and -1 are finite and reported as 'offset'.
 */
function offset(value: unknown) {
  if (typeof value !== 'number' || !Number.isFinite(value)) throw new Error('number');
  if (!Number.isSafeInteger(value) || value < 0) throw new Error('offset');
  return String(value);
}

/** The text that the digest is taken over: seconds as their bytes, which every machine writes alike. */
export function canonical(alignment: unknown): string {
  checkFields(alignment, { ...fixed, hashVersion: HASH_VERSION });
  const { words } = alignment;
  if (!v.is(recordingId, alignment.recordingId)) throw new Error('uuid');
  if (!v.is(digest, alignment.audioSha256) || !v.is(digest, alignment.textSha256)) throw new Error('digest');
  if (!Array.isArray(words) || !words.length) throw new Error('words');
  return sortedJson({
    ...alignment,
    words: words.map((word: unknown) => {
      if (!isTimedWord(word)) throw new Error('word');
      return { at: offset(word.at), endAt: offset(word.endAt), start: seconds(word.start), end: seconds(word.end) };
    }),
  });
}

interface AlignedAnswer {
  text: string;
  textSha256: string;
  recording: StoryRecording;
  /**
   * These three stay unknown because bindAlignment checks them itself.
   */
  timing?: unknown;
  words?: unknown;
  alignment?: unknown;
}

/** Null unless the times are the provider's own, for this very recording and text. */
export function bindAlignment({ text, textSha256, recording, timing, words, alignment }: AlignedAnswer): StoryAlignment | null {
  const { source, assembly } = recording.provenance;
  if (timing !== 'aligned' || source !== 'elevenlabs' || assembly !== 'single-mp3') return null;
  if (typeof alignment !== 'object' || !alignment) return null;
  // The id is a digest of the other fields, so it has to be set aside before they are checked and
  // hashed.
  const { id, ...fields } = alignment as Fields;
  // Gives null for a malformed or empty list, for words that don't fit the text, and for a last
  // word that ends after the recording does.
  const timesOf = (given: unknown) => {
    const exact = Array.isArray(given) && given.length <= 10_000 && given.every(isTimedWord);
    const times = exact ? validNarrationWords(text, given) : [];
    return times.length && times.at(-1)!.end <= recording.durationSeconds ? times : null;
  };
  // checkFields and canonical report a fault by throwing; here that simply means no alignment.
  try {
    // The mere presence of the key chooses the form; a wrong value under it then fails
    // checkFields.
    const hashed = 'hashVersion' in fields;
    checkFields(fields, hashed ? { ...fixed, hashVersion: HASH_VERSION } : fixed);
    const binding = { recordingId: recording.id, audioSha256: recording.sha256, textSha256 };
    const ofThisRecording = Object.entries(binding).every(([key, value]) => fields[key] === value);
    const times = timesOf(fields.words);
    // The test of times must come before the comparison: if both lists were unusable, two nulls
    // would serialize alike and seem to agree.
    if (!ofThisRecording || !times || sortedJson(times) !== sortedJson(timesOf(words))) return null;
    if (sha256Utf8(hashed ? canonical(fields) : sortedJson(fields)) !== id) return null;
    // Put together from checked parts, so the words are those that validNarrationWords returned,
    // not the list as given.
    return { id, ...fixed, ...(hashed && { hashVersion: HASH_VERSION }), ...binding, words: times };
  } catch {
    return null;
  }
}
