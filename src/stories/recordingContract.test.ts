/*
 * Builds one valid answer from fixtures that depend on each other, then changes it piece by piece
 * to see how the validator judges it. The alignment's id is a digest over fields that name the
 * recording, its audio and its text, so these have to be built in this order. A fault in the
 * contract refuses the whole answer, while a fault in the alignment changes only its status. The
 * canonical form behind the digest is tested by itself at the end.
 */
import { expect, test } from 'vitest';
import { sha256Utf8 } from '../lib/sha256';
import { sortedJson } from '../lib/sortedJson';
import { canonical, HASH_VERSION } from './recordingAlignment';
import { validateStoryRecording } from './recordingContract';

const expected = { storyKind: 'builtin', storyId: 'bridge-friends', language: 'en' };
const text = 'A bridge.';
const digest = sha256Utf8('audio');
/**
 * Offsets count UTF-16 units with the end left out: 'A' runs from 0 to 1 and 'bridge.' from 2 to
 * 9. The start of -0 is there to show that it hashes as plain zero.
 */
const words = [
  { at: 0, endAt: 1, start: -0, end: 0.5 },
  { at: 2, endAt: 9, start: 0.5, end: 1.25 },
];
const provenance = {
  source: 'elevenlabs',
  assembly: 'single-mp3',
  version: 'narration-publication.v1',
  voiceId: 'varumi',
  modelId: 'model',
  voiceRevision: 'voice-1',
  alignmentEvidence: 'provider-response.v1',
};
/**
 * byteLength sits exactly at its limit, so one byte more is refused below. The six digits after
 * the seconds of urlExpiresAt are also the most that its pattern takes.
 */
const recording = {
  id: '0123abcd-0000-0000-0000-00000000000a',
  sha256: digest,
  byteLength: 20_000_000,
  mimeType: 'audio/mpeg',
  durationSeconds: 2,
  voiceVersion: 'voice-1',
  provenance,
  durationBasis: 'mp3-container',
  encoderDelayCorrectionSeconds: null,
  url: 'https://media.tembari.example/story.mp3?ticket=1',
  urlExpiresAt: '2027-01-01T00:00:00.123456+00:00',
};
/**
 * Without a hashVersion these are the fields of the earlier form, whose id is taken over their
 * sorted JSON directly.
 */
const unbound = {
  method: 'provider-character',
  version: 'provider-characters-to-utf16-tokens.v1',
  granularity: 'word',
  offsetEncoding: 'utf16',
  tokenization: 'ecmascript-nonwhitespace.v1',
  timeUnit: 'seconds',
  timeOrigin: 'provider-audio-zero',
  playbackOffsetSeconds: null,
  acousticVerification: 'not-performed',
  recordingId: recording.id,
  audioSha256: digest,
  textSha256: sha256Utf8(text),
  words,
};
const hashed = { ...unbound, hashVersion: HASH_VERSION };
/**
 * The digest is taken before the id is added, just as bindAlignment removes the id before it
 * computes the digest again.
 */
const alignment = { ...hashed, id: sha256Utf8(canonical(hashed)) };
/**
 * Holds none of the keys that claim a contract, which makes it 'legacy'; adding textSha256 alone
 * turns it into 'unsupported'.
 */
const legacy = {
  status: 'ready',
  ...expected,
  revision: sha256Utf8('revision'),
  text,
  units: ['A', 'bridge.'],
  duration: 2,
  url: recording.url,
  narrator: 'pelu',
  timing: 'aligned',
  words,
};
/**
 * Its url, duration and words repeat what the recording and the alignment say, because the
 * validator wants both copies to agree.
 */
const answer = { ...legacy, contractVersion: 'story_narration.v2', textSha256: sha256Utf8(text), recording, alignment };
type Change = Record<string, unknown>;
/**
 * The change is shallow: a key given here replaces the whole value in the answer.
 */
const outcome = (change: Change = {}) => validateStoryRecording({ ...answer, ...change }, expected);
/**
 * The second argument changes the answer around the recording, so that a repeated value such as
 * duration can move along and leave only the fault being tested.
 */
const withRecording = (change: Change, rest: Change = {}) => outcome({ recording: { ...recording, ...change }, ...rest });
const withProvenance = (change: Change, rest: Change = {}) => withRecording({ provenance: { ...provenance, ...change }, ...rest });

test('a contract is taken whole, and never lets words be marked', () => {
  expect(outcome()).toMatchObject({
    status: 'validated',
    contract: { textSha256: sha256Utf8(text), recording, alignment: { id: alignment.id, words }, alignmentStatus: 'bound-provider', synchronizedHighlighting: false },
  });
  expect(validateStoryRecording(legacy, expected)).toEqual({ status: 'legacy' });
  expect(validateStoryRecording({ ...legacy, textSha256: digest }, expected)).toEqual({ status: 'unsupported' });
  expect(validateStoryRecording([answer], expected)).toEqual({ status: 'invalid' });
});

/**
 * Changes both copies of the address; otherwise their disagreement alone would refuse the answer.
 */
const address = (url: string) => withRecording({ url }, { url });
// The changed text comes with matching units, so only its digest gives it away. The units 'A ' and
// 'bridge.' join with two spaces between them and so miss the text.
test.each<[string, () => { status: string }]>([
  ['is still being made', () => outcome({ status: 'processing' })],
  ['is of another story', () => outcome({ storyId: 'bridge' })],
  ['is of another text', () => outcome({ text: 'A bridge!', units: ['A bridge!'] })],
  ['has units that don’t make its text', () => outcome({ units: ['A ', 'bridge.'] })],
  ['is larger than twenty million bytes', () => withRecording({ byteLength: 20_000_001 })],
  ['is shorter than a second', () => withRecording({ durationSeconds: 0.5 }, { duration: 0.5 })],
  ['disagrees about its length', () => outcome({ duration: 2.1 })],
  ['says more than it should', () => withRecording({ note: '' })],
  ['expires in another time zone', () => withRecording({ urlExpiresAt: '2027-01-01T00:00:00+05:30' })],
  ['lies at an open address', () => address('http://media.tembari.example/story.mp3')],
  ['lies at an address with a place in it', () => address(`${recording.url}#t=3`)],
  ['is put together in an unknown way', () => withProvenance({ assembly: 'unknown' })],
  ['is of another voice than it says', () => withRecording({ voiceVersion: 'voice-2' })],
  ['has a narrator and a person as its voice', () => withRecording({ voiceVersion: 'uploaded-human.v1', provenance: { source: 'uploaded-human', assembly: 'single-mp3', version: provenance.version } })],
])('a recording that %s is refused', (_name, validate) => {
  expect(validate()).toEqual({ status: 'invalid' });
});

/**
 * Names no voiceRevision, so its voiceVersion has to be 'unknown' for the contract to hold.
 */
const earlier = { source: 'unverified-existing-chunks', assembly: 'unknown', version: provenance.version };
// Null and undefined part ways here: null is a plain 'absent', while a missing alignment is handed
// to bindAlignment, can't be bound and ends as 'invalid'.
test.each<[string, () => unknown, string]>([
  ['none', () => outcome({ alignment: null }), 'absent'],
  ['a missing one', () => outcome({ alignment: undefined }), 'invalid'],
  ['one with its earlier digest', () => outcome({ alignment: { ...unbound, id: sha256Utf8(sortedJson(unbound)) } }), 'bound-provider'],
  ['one with the digest of the other form', () => outcome({ alignment: { ...unbound, id: alignment.id } }), 'invalid'],
  ['one whose words differ from the answer’s', () => outcome({ words: [words[0], { ...words[1], end: 1.3 }] }), 'invalid'],
  ['one for a recording out of pieces', () => withProvenance({ assembly: 'ffmpeg-concat-copy.v1' }), 'invalid'],
  ['one for an earlier recording', () => withRecording({ provenance: earlier, voiceVersion: 'unknown' }), 'invalid'],
])('of the alignments, %s leaves the contract valid', (_name, validate, alignmentStatus) => {
  expect(validate()).toMatchObject({ status: 'validated', contract: { alignmentStatus } });
});

test('the digest is taken over the bytes of every time', () => {
  // Keys come out sorted and offsets as strings. The start of -0 shows sixteen zeros; its own
  // bytes would have begun with an 8.
  expect(canonical(hashed)).toContain('"words":[{"at":"0","end":"3fe0000000000000","endAt":"1","start":"0000000000000000"}');
  // Each key is the message expected, and each change passes the checks that come before its own:
  // the word with a null end gets through both offsets and its start first.
  const faults = { schema: { note: '' }, uuid: { recordingId: 'A' }, digest: { audioSha256: '' }, words: { words: [] }, word: { words: [null] }, offset: { words: [{ ...words[0], at: 1.5 }] }, number: { words: [{ ...words[0], end: null }] } };
  for (const [message, fault] of Object.entries(faults)) expect(() => canonical({ ...hashed, ...fault })).toThrow(message);
});
