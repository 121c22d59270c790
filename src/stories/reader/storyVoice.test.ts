/*
 * Checks, with one small two-page story, how a recording is chosen, divided among the pages and
 * reported by the reader's buttons. The fixtures agree with one another: the service's narration
 * and the saved copy hold the same pages, word times, voice and revision. Most tests change a
 * field or two of them, so a different outcome comes from that change alone. Nothing is drawn or
 * played; plain values go in and plain values are compared.
 */
import { expect, test } from 'vitest';
import { VARUMI_VOICE_ID } from '../../account/narratorRules';
import type { DownloadedStory } from '../../storage/storyCopy';
import type { NarrationRecord } from '../narration';
import { savedStory } from '../readerEdition';
import { addressedStory } from './addressedStory';
import { saveButton, storyToKeep } from './copyControls';
import { storyVoice, usableNarration } from './storyVoice';
import { voiceButton, voiceRemark, type VoiceSituation } from './voiceControls';

const pages = ['One two.', 'Three.'];
/**
 * Offsets count in the joined text, where one space parts the pages: the first page covers 0 to 8,
 * so “Three.” lies at 9 to 15. Times follow from the index, so the third word sounds from second 2
 * to 2.5.
 */
const words = [[0, 3], [4, 8], [9, 15]].map(([at, endAt], index) => ({ at: at!, endAt: endAt!, start: index, end: index + 0.5 }));
const speaks = { narrator: 'pelu', voiceId: VARUMI_VOICE_ID };
const narration: NarrationRecord = {
  status: 'ready', url: 'https://stories.test/a.mp3', revision: '1', text: 'One two. Three.', units: pages, words, duration: 3, timing: 'aligned', ...speaks,
};
/**
 * It carries no audioIdentity, which is why the voice taken from it is not bound.
 */
const copy: DownloadedStory = {
  id: 'a', title: 'A', language: 'en', paragraphs: pages, text: '', downloadedAt: '', mediaAvailable: true, downloadKind: 'complete',
  revision: '1', audioUri: 'file:///a.mp3', audioVoice: speaks, narration: { text: narration.text, units: pages, words, timing: 'aligned', duration: 3 },
};
const audioIdentity = { recordingId: '0123abcd-0000-0000-0000-00000000000a', sha256: 'a'.repeat(64), byteLength: 12, textSha256: 'b'.repeat(64) };

// The queued row passes without a narrator because the voice is checked for ready records alone.
// Its text must match the pages all the same.
test.each([
  ['its own words and voice', narration, true],
  ['other words', { ...narration, text: 'One two. Four.' }, false],
  ['another voice', { ...narration, narrator: 'rupo' }, false],
  ['no voice yet', { status: 'queued', revision: '1', text: narration.text, units: [] }, true],
] as const)('a narration with %s', (_name, record, usable) => {
  expect(usableNarration(record as NarrationRecord, pages) !== null).toBe(usable);
});

test('each page knows its words in the recording, from the copy before the service', () => {
  const voice = storyVoice(pages, copy, narration);
  expect(voice).toMatchObject({ source: 'file:///a.mp3', bound: false, duration: 3 });
  // The passage keeps its offsets in the whole recording, while the word's are moved to the page:
  // 9 - 9 = 0 and 15 - 9 = 6. Times are not moved, since the player counts from the start of the
  // recording.
  expect(voice.pages[1]).toEqual({ text: 'Three.', passage: { at: 9, endAt: 15, start: 2, end: 2.5 }, words: [{ at: 0, endAt: 6, start: 2, end: 2.5 }] });
  expect(storyVoice(pages, { ...copy, audioUri: undefined }, narration).source).toBe(narration.url);
});

test('a published recording is known by its identity wherever it lies, and marks no words', () => {
  // The record is null, so the binding can come from nowhere but the copy's identity. Without a
  // saved narration there are no passages, and the pages fall back to their own text with no
  // words.
  const voice = storyVoice(pages, { ...copy, narration: undefined, audioIdentity }, null);
  expect(voice).toMatchObject({ bound: true, binding: { recordingId: audioIdentity.recordingId }, passages: [] });
  expect(voice.pages.map(({ text }) => text)).toEqual(pages);
});

const quiet: VoiceSituation = { audible: true, aligned: true, loading: false, signedIn: true, status: 'idle', mode: 'story', heardHere: false, marked: false };
test.each<[Partial<VoiceSituation>, string, string | undefined]>([
  [{}, 'Listen to story', undefined],
  [{ marked: true }, 'Continue story', undefined],
  [{ status: 'loading' }, 'Pause story', undefined],
  [{ status: 'error' }, 'Try story voice again', undefined],
  [{ audible: false, loading: true }, 'Getting story voice…', 'Getting story time ready…'],
  [{ audible: false }, 'Try story voice again', 'The words and pictures are ready. Story voice is not ready yet.'],
  [{ audible: false, signedIn: false }, 'Wave to Varumi', 'Read together now. A parent can sign in to hear this story.'],
  [{ mode: 'companion' }, 'Read with companion', undefined],
  [{ mode: 'companion', status: 'ended' }, 'Hear this part again', undefined],
  [{ mode: 'companion', status: 'paused', heardHere: true }, 'Continue reading', undefined],
])('with %j the main button says “%s”', (change, title, remark) => {
  const situation = { ...quiet, ...change };
  expect(voiceButton(situation, 'Varumi').title).toBe(title);
  // With these three held false, a signed-in reader without a recording falls through to the last
  // remark. Audible rows expect undefined because the base situation is aligned, even when the
  // status is an error.
  expect(voiceRemark({ ...situation, otherEdition: false, preparing: false, failed: false })).toBe(remark);
});

test.each<[string, Partial<Parameters<typeof saveButton>[0]>, string]>([
  ['nothing is kept', { copy: null }, 'Save story'],
  ['all is kept', {}, 'Words and voice saved'],
  ['only words are kept', { copy: { ...copy, audioUri: undefined }, narration: null }, 'Words saved'],
  ['a voice has come since', { copy: { ...copy, audioUri: undefined } }, 'Update saved story'],
  ['the voice has changed', { narration: { ...narration, revision: '2' } }, 'Update saved story'],
  ['a newer edition is open', { readingLatest: true }, 'Update saved story'],
  ['a newer edition has no voice yet', { readingLatest: true, narration: null }, 'Keeping your saved voice edition'],
])('when %s', (_name, change, title) => {
  // The row's change is spread last, so it replaces the matching copy, narration or edition flag.
  expect(saveButton({ copy, readingLatest: false, narration, ...change }, null).title).toBe(title);
});

test('a story is kept with its voice only once that is ready', () => {
  const story = savedStory(copy);
  expect(storyToKeep(story, narration)).toMatchObject({ audioUrl: narration.url, audioVoice: speaks, revision: '1' });
  // The key itself has to be absent; one that is present but undefined would fail here.
  expect(storyToKeep(story, { ...narration, status: 'processing' })).not.toHaveProperty('audioUrl');
});

// A repeated address parameter counts by its first value. A family id gets its prefix once: “x”
// with kind family becomes “family:x”, and “family:x” stays as it is and needs no kind.
test.each([
  [{ id: 'bridge-friends' }, 'builtin', 'bridge-friends'],
  [{ id: ['x', 'y'], kind: 'community' }, 'community', 'x'],
  [{ id: 'x', kind: 'family' }, 'family', 'family:x'],
  [{ id: 'family:x' }, 'family', 'family:x'],
  [{}, 'community', ''],
])('the address %j means a story of kind %s, kept as %j', (params, kind, storageId) => {
  expect(addressedStory(params)).toMatchObject({ kind, storageId });
});
