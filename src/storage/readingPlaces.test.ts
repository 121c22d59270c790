/*
 * Covers what is kept for reading a story: the place, its link to a recording, the narration, the
 * story text and the draft. The normalizing functions are called directly with sound and broken
 * input, while places and drafts also go through saving and loading. Broken input meets one of two
 * ends, and the tests tell them apart: it is either refused with an error or quietly left out.
 */
import { expect, test } from 'vitest';
import { checkpointMatchesRecording, loadCheckpoint, normalizeCheckpoint, recordingResumeBinding, saveCheckpoint } from './readingPlaces';
import { normalizeSavedNarration } from './savedNarration';
import { normalizeStory } from './storyCopy';
import { loadStoryDraft, saveStoryDraft } from './storyDraft';
import { clearOwnerData } from './storyStore';

const binding = { recordingId: '0123abcd-0000-0000-0000-00000000000a', audioSha256: 'a'.repeat(64) };

test('a place is kept for one family, and no longer once that family has left', async () => {
  await saveCheckpoint('asha', 'bridge', { page: 1 });
  await saveCheckpoint('kabir', 'bridge', { page: 2 });
  // Started but not awaited, so the clearing overtakes it. The late save must neither reject,
  // which would fail the line below, nor bring the place back.
  const late = saveCheckpoint('asha', 'bridge', { page: 3 });
  await Promise.all([clearOwnerData('asha'), late]);
  expect(await loadCheckpoint('asha', 'bridge')).toBeNull();
  expect(await loadCheckpoint('kabir', 'bridge')).toMatchObject({ page: 2, updatedAt: expect.any(String) });
});

test('a position is kept only with the recording that it belongs to', () => {
  const place = { page: 0, position: 42.7, revision: 'x'.repeat(250) };
  // A recording identifier in capitals is accepted and kept in small letters.
  expect(normalizeCheckpoint({ ...place, ...binding, recordingId: binding.recordingId.toUpperCase() })).toMatchObject({ position: 42.7, ...binding });
  // A digest in capitals is not accepted, and the position goes with it, since it means nothing
  // without its recording. The revision is cut from 250 characters to 200.
  const broken = normalizeCheckpoint({ ...place, ...binding, audioSha256: 'A'.repeat(64) });
  expect([broken.position, broken.recordingId, broken.revision?.length]).toEqual([undefined, undefined, 200]);
  // A bad page or position is an error, unlike a bad binding, which is only dropped.
  for (const page of [10_001, -1, 1.5]) expect(() => normalizeCheckpoint({ page })).toThrow('The saved page is invalid.');
  for (const position of [-1, NaN, Infinity]) expect(() => normalizeCheckpoint({ page: 1, position })).toThrow('The saved audio position is invalid.');
});

// Where no recording is involved, equal revisions decide. Once a place or the story is bound to a
// recording, both sides must name the same one: the sixth row matches although the revisions are 1
// and 2, and the last fails on its digest alone.
test.each([
  [{ revision: '1' }, '1', undefined, false, true],
  [{ revision: '1' }, '2', undefined, false, false],
  [{ revision: '1' }, '1', undefined, true, false],
  [{ revision: '1', ...binding }, '1', undefined, false, false],
  [{ revision: '1' }, '1', binding, true, false],
  [{ revision: '1', ...binding }, '2', binding, true, true],
  [{ ...binding, audioSha256: 'b'.repeat(64) }, '1', binding, true, false],
] as const)('the place %j is used for revision %s, recording %o: %s, %s', (place, revision, own, bound, matches) => {
  expect(checkpointMatchesRecording(place, revision, recordingResumeBinding(own), bound)).toBe(matches);
});

/**
 * The first pair counts characters of the text, with the end not included: One fills 0 to 3 and
 * two. fills 4 to 8. The second pair is the time at which the word is spoken.
 */
const word = { at: 0, endAt: 3, start: 0, end: 0.5 };
/**
 * The duration of -1 is there on purpose: it is dropped, while the rest of the narration is kept.
 */
const narration = { text: 'One two.', units: ['One', 'two.'], words: [word, { at: 4, endAt: 8, start: 0.5, end: 1 }], timing: 'aligned', duration: -1, narrator: 'pelu' };

// Each fault replaces one field of the sound narration, and a single one is enough to lose the
// whole. The end at 9, for instance, lies behind a text of 8 characters.
test.each([
  ['unchecked times', { timing: 'unverified' }],
  ['no words', { words: [] }],
  ['a word that goes back', { words: [narration.words[1], word] }],
  ['a word behind the text', { words: [{ ...word, endAt: 9 }] }],
  ['a word without length', { words: [{ ...word, end: 0 }] }],
  ['pieces of another text', { units: ['One', ' two.'] }],
])('a narration with %s is not kept', (_name, fault) => {
  // The paragraphs may differ from the narrated text in their white space, but not in their words,
  // as the last expectation shows.
  expect(normalizeSavedNarration(narration, ['One \n', 'two.'])).toMatchObject({ words: narration.words, duration: undefined, narrator: 'pelu' });
  expect(normalizeSavedNarration({ ...narration, ...fault }, ['One two.'])).toBeUndefined();
  expect(normalizeSavedNarration(narration, ['One two three.'])).toBeUndefined();
});

test('a story is kept in its paragraphs', () => {
  // A line holding only a space still parts two paragraphs, while a single line break stays inside
  // one. The text is then rebuilt from the paragraphs with one empty line between them, and the
  // unknown cover is left out.
  const kept = normalizeStory({ id: 'a', title: ' A ', text: 'One\ntwo.\n \nThree.\n\n', coverKey: 'Garden' });
  expect(kept).toMatchObject({ title: 'A', language: 'English', paragraphs: ['One\ntwo.', 'Three.'], text: 'One\ntwo.\n\nThree.' });
  expect(kept).not.toHaveProperty('coverKey');
  expect(() => normalizeStory({ id: 'a', title: 'A', paragraphs: Array(1001).fill('a') })).toThrow('This story is too large to save.');
  expect(() => normalizeStory({ id: 'a', title: 'A', paragraphs: [' '] })).toThrow('This story has no text to download.');
  expect(() => normalizeStory({ id: '..', title: 'A', text: 'a' })).toThrow('A valid story identifier is required.');
});

test('a draft is kept until it is forgotten, or refused when it is too long', async () => {
  await saveStoryDraft('asha', { text: 'Once' });
  // The refusal must come before anything is overwritten, so the earlier draft is still there
  // afterwards. Saving null is how a draft is forgotten.
  await expect(saveStoryDraft('asha', { text: 'x'.repeat(100_000) })).rejects.toThrow('This draft is too large');
  expect(await loadStoryDraft('asha')).toEqual({ text: 'Once' });
  await saveStoryDraft('asha', null);
  expect(await loadStoryDraft('asha')).toBeNull();
});
