/*
 * Checks what a clip must prove on its own, what clips must prove together, and that a bound
 * sequence notices later changes. The cases start from a valid pretended clip and alter one thing,
 * so a refusal can be traced to that change.
 */
import { expect, test } from 'vitest';
import { bindWorkbookSequence, validateWorkbookClip, validateWorkbookSequence, type WorkbookClip } from './clip';
import { pretendClip } from './pretendClip';

const expected = { text: 'Yes.', language: 'en', companion: 'pelu' } as const;
/**
 * The four bytes added at the end take each case past the minimum length, leaving the header to
 * decide. An MPEG frame begins with eleven set bits: 0xff 0xfb has them, 0xff 0xdb doesn't.
 */
const bytes = (...start: number[]) => Uint8Array.from([...start, 1, 2, 3, 4]);
const wrong = 'workbook_audio_identity_mismatch';

// Rows without an error must pass. They sit right at the limits: 4 bytes pass and 3 fail, a voice
// name of 180 characters passes and 181 fails.
test.each<[string, Partial<WorkbookClip>, string?]>([
  ['of four bytes', { bytes: Uint8Array.from([0xff, 0xfb, 0, 0]) }],
  ['with tags', { bytes: bytes(0x49, 0x44, 0x33) }],
  ['of a voice with a long name', { voiceRevision: 'v'.repeat(180) }],
  ['of three bytes', { bytes: Uint8Array.from([0xff, 0xfb, 0]) }, wrong],
  ['that is no MP3', { bytes: bytes(0xff, 0xdb) }, wrong],
  ['of a voice with too long a name', { voiceRevision: 'v'.repeat(181) }, wrong],
  ['of no voice', { voiceRevision: '  ' }, wrong],
  ['of another maker', { provider: 'ElevenLabs' as 'elevenlabs' }, wrong],
  ['that hides whether it was made just now', { generationPerformed: undefined }, wrong],
  ['of an earlier edition', { workbookEdition: '0'.repeat(64) }, wrong],
  ['in another language', { language: 'hi' }, wrong],
  ['of other bytes', { audioSha256: '0'.repeat(64) }, wrong],
])('a clip %s', (_which, change, error) => {
  const check = () => validateWorkbookClip(pretendClip('Yes.', change), expected);
  if (error) expect(check).toThrow(error);
  else check();
});

const yes = pretendClip('Yes.');
const look = pretendClip('Look here.');

// Texts are joined with exactly one space, so a doubled space fails, as do three clips or none.
// The first clip sets language, companion and voice for the rest: another voice has an error of
// its own, while another companion fails as a wrong clip.
test.each([
  ['Yes. Look here.', [yes, look], undefined],
  ['Yes.  Look here.', [yes, look], 'workbook_sequence_text_mismatch'],
  ['Yes. Look here. Yes.', [yes, look, yes], 'workbook_sequence_text_mismatch'],
  ['', [], 'workbook_sequence_text_mismatch'],
  ['Yes. Look here.', [yes, pretendClip('Look here.', { voiceRevision: 'voice 2' })], 'workbook_sequence_voice_mismatch'],
  ['Yes. Look here.', [yes, pretendClip('Look here.', { companion: 'rupo' })], wrong],
])('“%s” out of its clips', (text, clips, error) => {
  const bind = () => bindWorkbookSequence(text, clips);
  if (error) expect(bind).toThrow(error);
  else validateWorkbookSequence(bind());
});

test('a sequence keeps what was proven, and shows whatever was changed', () => {
  const clip = pretendClip('Yes.');
  const sequence = bindWorkbookSequence('Yes.', [clip]);
  // This changes only the caller's array; the sequence was given a copy. The clip itself now
  // fails, because its changed checksum forces a new digest.
  clip.bytes[3] = 0;
  validateWorkbookSequence(sequence);
  expect(() => validateWorkbookClip(clip, expected)).toThrow(wrong);
  // The clips are still valid among themselves here, so it is the comparison with the freshly
  // proven fields that finds the changed language.
  expect(() => validateWorkbookSequence({ ...sequence, language: 'hi' })).toThrow('workbook_sequence_identity_mismatch');
  // Freezing a segment doesn't freeze the contents of its byte array, so a byte can still be
  // changed, and the digest has to catch it.
  sequence.segments[0]!.bytes[5]! += 1;
  expect(() => validateWorkbookSequence(sequence)).toThrow(wrong);
});
