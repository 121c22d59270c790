/*
 * Runs `getLessonNarration` through the real backend transport and replaces only the sending
 * function, so negotiation, echo checks, audio checks and cache are exercised together. `standIn`
 * binds such a transport and records what is sent: first the request for capabilities, then the
 * one for the recording. Its recording reply is built from the request body and is correct unless
 * a test changes fields, so each refusal comes from one deliberate difference. The binding and the
 * clip cache are shared by the whole module; each test therefore binds its own transport, and the
 * cache is emptied before it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ApiError } from '../../api/ApiError';
import type { RequestOptions } from '../../api/client';
import { sha256Bytes } from '../../lib/sha256';
import { bindAuthoredAudioTransport, type AuthoredAudioTransport } from './authoredAudio';
import { createAuthoredAudioBackendTransport, LEARNING_CAPABILITIES_PATH, type RecordingRequestBody } from './authoredAudioBackend';
import { clearLessonNarrationCache, getLessonNarration, type NarrationOptions } from './lessonNarration';

const edition = 'e'.repeat(64);
const policyRevision = 'a'.repeat(64);
/**
 * 400 bytes that start with 0xff 0xf1, enough to pass as an MP3 header. It isn't playable sound;
 * the tests only need a header, a length and a digest.
 */
const mp3 = Uint8Array.from({ length: 400 }, (_, index) => (index ? 0xf0 + (index % 16) : 0xff));
const text = 'The sun is up.';
/**
 * Gives 'The' the characters 0 to 3 and the seconds 0 to 0.4, 'sun' 4 to 7 and 0.5 to 0.9, and so
 * on up to 'up.', which ends at 14, the length of the text.
 */
const words = [...text.matchAll(/\S+/g)].map((word, index) => ({
  at: word.index,
  endAt: word.index + word[0].length,
  start: index / 2,
  end: index / 2 + 0.4,
}));

/**
 * Holds entries that the app must drop without refusing the reply: the companion `someone`, the
 * catalogue `other`, the policy `tomorrow`, and `weekly`, whose `available` is a string.
 */
const capabilities = {
  schema_version: 'learning_capabilities.v2',
  audio: {
    schema_version: 'authored_audio_policy.v2',
    policy_revision: policyRevision,
    format: 'mp3_44100_128',
    voice_revision: 'voices-1',
    model_id: 'model-1',
    voices: { pelu: 'voice-pelu', rupo: 'voice-rupo', someone: 'voice-new' },
    catalogs: { practice: { available: true, edition }, weekly: { available: 'true', edition }, other: {} },
    supported_policies: ['saved_only', 'saved_first_dynamic', 'tomorrow'],
    max_text_characters: 340,
  },
};

/**
 * Repeats the body as the service has to, with the two renamed fields, so the echo check passes
 * whatever the request was.
 */
const recording = ({ audio_policy, content_edition, ...same }: RecordingRequestBody) => ({
  ...same,
  policy_applied: audio_policy,
  catalog_edition: content_edition,
  generation_performed: false,
  clip_key: 'c'.repeat(64),
  status: 'ready',
  source: 'saved_local',
  timing_offsets: 'utf-16',
  audio_sha256: sha256Bytes(mp3),
  bytes: mp3.length,
  audio_base64: Buffer.from(mp3).toString('base64'),
  timing_status: 'aligned',
  words,
});

interface StandIn {
  capabilities?: unknown;
  recording?: object;
  fail?: ApiError;
}

/**
 * `recording` is spread last and overrides single fields of the correct reply. `fail` is thrown at
 * the first call, so the recording is not asked for then.
 */
function standIn({ capabilities: offered = capabilities, recording: change, fail }: StandIn = {}) {
  const sent: [string, RequestOptions][] = [];
  const transport = createAuthoredAudioBackendTransport(async (path, options) => {
    sent.push([path, options]);
    if (fail) throw fail;
    return path === LEARNING_CAPABILITIES_PATH ? offered : { ...recording(options.json as RecordingRequestBody), ...change };
  });
  bindAuthoredAudioTransport(transport);
  return { sent, transport };
}

const scope = { feature: 'foundation_practice', contentScope: 'practice', authorizationScope: 'parent/child' };
/**
 * The default companion is `tavro`, for whom `activityNarrator` picks `pelu` in the practice
 * catalogue; the first test relies on that.
 */
const ask = (options: NarrationOptions = {}, companion = 'tavro', sentence = text) =>
  getLessonNarration(sentence, companion, 'en-IN', { 'X-Tembari-Child': 'child' }, new AbortController().signal, {
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: scope,
    ...options,
  });

// Without this, a clip kept by an earlier test could change the number of requests in a later one.
beforeEach(clearLessonNarrationCache);
vi.spyOn(console, 'info').mockReturnValue();

test('a sentence comes as its checked recording, in the voice of whoever narrates it', async () => {
  const { sent } = standIn();
  expect(await ask()).toMatchObject({ text, words, bytes: mp3, aligned: true, generated: false });
  // Index 0 is the request for capabilities. The second `ask` negotiates again, which is why its
  // recording request is at index 3.
  const [, request] = sent[1]!;
  expect(request).toMatchObject({ timeoutMs: 75_000, headers: { 'X-Tembari-Child': 'child' } });
  expect(request.json).toMatchObject({ companion: 'pelu', voice_id: 'voice-pelu', language: 'en', content_edition: edition });
  await ask({ requireSaved: true }, 'rupo');
  expect(sent[3]![1]).toMatchObject({ timeoutMs: 20_000, json: { companion: 'rupo', audio_policy: 'saved_only' } });
});

const audioWith = (change: object) => ({ capabilities: { ...capabilities, audio: { ...capabilities.audio, ...change } } });
/**
 * Byte 200 goes from 0xf8 to 0 in a copy. Length and header stay right, so only the digest can
 * reveal the change.
 */
const flipped = mp3.with(200, 0);

// The codes also pin the order of the checks. A missing recording that reports a generation fails
// on the policy, and a size of 2,000,001 fails on the identity before the audio is compared.
test.each<[string, StandIn, string, NarrationOptions?]>([
  ['one byte is wrong', { recording: { audio_base64: Buffer.from(flipped).toString('base64') } }, 'invalid_audio'],
  ['it is no MP3', { recording: { audio_base64: Buffer.from('RIFF0000WAVE0000').toString('base64') } }, 'invalid_audio'],
  ['its size is not believable', { recording: { bytes: 2_000_001 } }, 'content_update_required'],
  ['it says something else', { recording: { text: 'The sun is down.' } }, 'audio_identity_mismatch'],
  ['nobody recorded it', { recording: { status: 'missing' } }, 'audio_unavailable'],
  ['it was made although only kept ones were wanted', { recording: { status: 'missing', generation_performed: true } }, 'audio_policy_mismatch', { requireSaved: true }],
  ['its word times overlap backwards', { recording: { words: words.map((word, index) => ({ ...word, start: 1 - index / 10, end: 2 })) } }, 'invalid_timing'],
  ['it claims word times and has none', { recording: { words: [] } }, 'invalid_timing'],
  ['the service counts other lengths', audioWith({ max_text_characters: 341 }), 'audio_policy_unsupported'],
  ['the service may not give kept recordings', audioWith({ supported_policies: ['saved_first_dynamic'] }), 'audio_policy_unsupported'],
  ['the narrator has no voice', audioWith({ voices: {} }), 'content_update_required'],
  ['its catalogue is closed', {}, 'content_update_required', { authoredAudio: { ...scope, contentScope: 'weekly' } }],
  ['the service is away', { fail: new ApiError('', 0, 'timeout') }, 'audio_policy_unsupported'],
  ['the family is refused', { fail: new ApiError('', 403, 'forbidden') }, 'forbidden'],
])('a recording is refused when %s', async (_why, service, code, options) => {
  standIn(service);
  // The name shows that the policy errors were converted to `ApiError` on their way out.
  await expect(ask(options)).rejects.toMatchObject({ name: 'ApiError', code });
});

test('clips are kept only for the family that the service names', async () => {
  const { sent, transport } = standIn();
  const caching: AuthoredAudioTransport = {
    ...transport,
    // The backend transport names no family, so the test adds one to its offer; otherwise no clip
    // would be looked up.
    negotiate: async (...asked) => ({ ...(await transport.negotiate(...asked)), cacheAuthorizationScope: 'parent/child' }),
  };
  bindAuthoredAudioTransport(caching);
  const requests = async (options?: NarrationOptions, sentence = text) => {
    const before = sent.length;
    await ask(options, 'pelu', sentence);
    return sent.length - before;
  };
  // Two requests mean capabilities and recording; one means that the negotiation still ran but the
  // clip came from the cache.
  expect(await requests()).toBe(2);
  expect(await requests()).toBe(1);
  expect(await requests({ authoredAudio: { ...scope, authorizationScope: 'parent/other' } })).toBe(2);
  // Sixteen new sentences, 10 to 25, fill all sixteen places of the cache. The first sentence is
  // pushed out, so asking for it again takes two requests.
  for (let count = 10; count < 26; count += 1) await requests({}, `The sun is ${count}.`);
  expect(await requests()).toBe(2);
});
