/*
 * Checks that a playback record is accepted only for the text and bytes it describes, and that a
 * refusal carries the right code. Each case starts from one valid record and changes a part of its
 * audio or timing, so the refusal can be traced to that part.
 */
import { expect, test } from 'vitest';
import { sha256Bytes, sha256Utf8 } from '../../lib/sha256';
import { validateCompanionPlayback } from './companionPlayback';

/**
 * 'Look' covers 0 to 4 and 'up!' covers 5 to 8, which are the offsets in words below. The second
 * word starts at 0.4, just when the first ends, so the valid record also shows that touching words
 * pass.
 */
const text = 'Look up!';
const bytes = new Uint8Array([0xff, 0xfb, 1, 2]);
const sha256 = sha256Bytes(bytes);
const words = [
  { at: 0, endAt: 4, start: 0.1, end: 0.4 },
  { at: 5, endAt: 8, start: 0.4, end: 0.9 },
];

/** The record of this reply, with one part of it changed. */
const record = ({ audio = {}, timing = {} }: { audio?: object; timing?: object } = {}) => ({
  version: 'companion_playback.v1',
  audio: { id: `sha256:${sha256}`, mimeType: 'audio/mpeg', byteLength: bytes.length, sha256, ...audio },
  textSha256: sha256Utf8(text),
  speed: { generationRate: null, generationRateKnown: false, positionBasis: 'encoded-media-seconds', timestampsIncludeGenerationPacing: true },
  timing: {
    offsetEncoding: 'utf16',
    timeUnit: 'seconds',
    timeOrigin: 'provider-alignment-on-encoded-audio',
    nativeTimebaseVerified: false,
    acousticVerification: 'not-performed',
    status: 'provider_aligned',
    source: 'elevenlabs-forced-alignment',
    words,
    ...timing,
  },
});

// The second record has no alignment at all, which is valid as long as its source is null and its
// words are empty.
test('a reply that is what its record says may sound, with no word marked', () => {
  expect(validateCompanionPlayback(record(), text, bytes)).toMatchObject({ audioSha256: sha256, byteLength: 4, providerWords: words, highlightSupported: false });
  expect(validateCompanionPlayback(record({ timing: { status: 'unavailable', source: null, words: [] } }), text, bytes).providerWords).toEqual([]);
});

// A mismatch of the audio gives 'invalid_audio', and one found afterwards in the words gives
// 'invalid_timing'. The source without words changes only the status and words, so the source
// keeps its name where null is required.
test.each<[string, unknown, string]>([
  ['no record', null, 'invalid_audio'],
  ['a bare digest for its name', record({ audio: { id: sha256 } }), 'invalid_audio'],
  ['other bytes', record({ audio: { byteLength: 5 } }), 'invalid_audio'],
  ['a word that begins before the last one ended', record({ timing: { words: [words[0], { ...words[1], start: 0.3 }] } }), 'invalid_timing'],
  ['a source without words', record({ timing: { status: 'unavailable', words: [] } }), 'invalid_timing'],
  ['a word more than was said', record({ timing: { words: [...words, words[1]] } }), 'invalid_timing'],
])('%s is refused', (_, changed, code) => {
  expect(() => validateCompanionPlayback(changed, text, bytes)).toThrow(expect.objectContaining({ code }));
});
