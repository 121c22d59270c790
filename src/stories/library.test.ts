/*
 * Follows a story from the service's answer to what a reader gets: parsing single stories and
 * shelves, choosing between a saved copy, the library's edition and the built-in one, and
 * accepting or refusing a narration. Requests end in a stubbed fetch that wraps whatever `answer`
 * returns as JSON, so a test sets `answer` first and then calls the code. The story `tara` is the
 * common base of the library and edition tests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { bindAuthorization } from '../api/client';
import { findStoryById } from '../content/stories/stories';
import type { StoryRecord } from '../content/stories/story';
import { normalizeStory, type DownloadedStory } from '../storage/storyCopy';
import { getLibraryStory, listCommunityStories, listFamilyStories, parseLibraryStory } from './library';
import { getNarration, narrationMatchesText } from './narration';
import { readerEdition, savedStory } from './readerEdition';

/**
 * Gets only the path of a request, without host or query, and returns the body. A field set to
 * undefined vanishes in the JSON, which is how the tests leave fields out.
 */
const answer = vi.fn<(path: string) => unknown>();
beforeEach(() => {
  answer.mockReset();
  bindAuthorization(async () => ({ token: 'token', owner: 'asha', epoch: 1 }), () => true);
  vi.stubGlobal('fetch', async (address: string) => new Response(JSON.stringify(answer(new URL(address).pathname))));
});

/**
 * The fixtures below read this story while the file loads, so its id must stay among the built-in
 * stories.
 */
const tara = findStoryById('e57f28f7-79d6-4870-bd3b-161d14c36147')!;
/**
 * The double space is deliberate input: the pages are compared with single spaces, so these still
 * count as the same words.
 */
const shared = { id: tara.id, title: tara.title, language: 'en-IN', text: tara.paragraphs.join('  '), excerpt: 'A garden.', cover_key: 'garden' };
const signal = new AbortController().signal;

// With one sentence more, the words differ, so the grades go and the text is cut into new chunks.
// The excerpt 7 is no string and gives way to the standard description. "bridge-friends" is
// refused because it is no UUID.
test('a shared story keeps the pages that it was drawn for, as long as its words are the same', async () => {
  answer.mockReturnValue({ story: shared });
  expect(await getLibraryStory('community', tara.id, tara)).toMatchObject({ paragraphs: tara.paragraphs, grades: tara.grades, description: 'A garden.' });
  answer.mockReturnValue({ story: { ...shared, text: `${shared.text} The end.`, excerpt: 7 } });
  const changed = await getLibraryStory('community', tara.id, tara);
  expect(changed).toMatchObject({ grades: [], description: 'A story shared in Tembari.' });
  expect(changed.paragraphs.length).toBeLessThan(tara.paragraphs.length);
  await expect(getLibraryStory('community', 'bridge-friends')).rejects.toThrow('Choose a story from your library.');
});

// A community shelf may omit a story's text and then has no pages for it; a family shelf may not.
// The string "true" does not count as more pages, and the next offset is 48 + 2 = 50. Later, 49
// stories exceed the community limit of 48 but fit the family limit of 100.
test('a shelf is refused when it is too long or one of its stories can’t be read', async () => {
  answer.mockReturnValue({ stories: [shared, { ...shared, text: undefined }], has_more: 'true' });
  expect(await listCommunityStories(48)).toMatchObject({ stories: [{ paragraphs: [] }, {}], hasMore: false, nextOffset: 50 });
  await expect(listFamilyStories()).rejects.toThrow('This story could not be opened.');
  answer.mockReturnValue({ stories: Array(49).fill(shared), has_more: true });
  await expect(listCommunityStories()).rejects.toThrow('Your stories could not be loaded.');
  expect(await listFamilyStories()).toMatchObject({ hasMore: true, nextOffset: 49 });
  await expect(listFamilyStories(10_001)).rejects.toThrow('Choose a valid story page.');
});

/**
 * The copy and `library` have the same pages; `newer` has one more, which makes it another
 * edition.
 */
const copy: DownloadedStory = normalizeStory({ id: tara.id, title: tara.title, language: 'en', paragraphs: tara.paragraphs });
const library = parseLibraryStory({ ...shared, cover_key: 'garden' }, 'community', tara);
const newer: StoryRecord = { ...library, paragraphs: [...tara.paragraphs, 'The end.'] };
/**
 * Here everything belongs to "asha", and the library's edition is newer than the copy. Each row
 * below changes only what it names.
 */
const here = { scope: 'asha', savedScope: 'asha', saved: copy, remote: { scope: 'asha', story: newer }, builtIn: tara, latestScope: '', denied: false };

// A copy or a remote story counts only if its scope is the current one. With both from "kabir" the
// built-in story is left, and `denied` removes even that. Only the fields named in a row are
// compared.
test.each<[string, Partial<typeof here>, object]>([
  ['the copy stays until the reader chooses', {}, { story: { paragraphs: copy.paragraphs }, newerAvailable: true, readingLatest: false, playbackDownload: copy }],
  ['the reader chooses the new one', { latestScope: 'asha' }, { story: newer, readingLatest: true, playbackDownload: null, download: copy }],
  ['the copy is the same edition', { remote: { scope: 'asha', story: library }, latestScope: 'asha' }, { newerAvailable: false, readingLatest: false }],
  ['the copy was another child’s', { savedScope: 'kabir' }, { story: newer, download: null }],
  ['nothing has come yet', { savedScope: 'kabir', remote: { scope: 'kabir', story: newer } }, { story: tara }],
  ['the library has taken the story back', { savedScope: 'kabir', remote: { scope: 'kabir', story: newer }, denied: true }, { story: null }],
])('which edition is read: %s', (_name, change, edition) => {
  expect(readerEdition({ ...here, ...change })).toMatchObject(edition);
});

// The prefix in the stored id is what marks the copy as a family's; the opened story has the bare
// id again.
test('a family’s copy opens as that family’s story', () => {
  expect(savedStory({ ...copy, id: `family:${tara.id}` })).toMatchObject({ id: tara.id, narrationKind: 'family', description: 'Your private family story.' });
});

const voice = { narrator: 'pelu', voiceId: 'tembari-varumi-1' };
/**
 * The duration is a string on purpose: a wrong type in an optional field drops that field and
 * keeps the narration.
 */
const narration = { status: 'ready', revision: '1', text: 'A cat.', units: ['A cat.'], url: 'https://media.tembari.example/a.mp3', timing: 'aligned', words: [{}], duration: '3', ...voice };
const heard = (change: object = {}) => {
  answer.mockReturnValue({ ...narration, ...change });
  return getNarration('builtin', 'bridge-friends', signal, 'en-IN');
};

// Any outcome but "legacy" turns the timing to "unverified", though the words still come through.
// A queued narration needs neither address nor narrator, since those are checked only when it is
// ready.
test('only a recording without a contract lets its words be marked', async () => {
  expect(await heard()).toMatchObject({ timing: 'aligned', words: [{}], duration: undefined });
  expect(await heard({ textSha256: '' })).toMatchObject({ timing: 'unverified', words: [{}], recordingContractStatus: 'unsupported' });
  expect(await heard({ status: 'queued', url: undefined, narrator: undefined })).toMatchObject({ status: 'queued', text: 'A cat.' });
  expect(answer).toHaveBeenLastCalledWith('/api/narration/builtin/bridge-friends');
});

// Each row spoils one thing in a good answer. The checks run in the order shape, address, voice,
// and the text here need only be part of the error's message.
test.each<[object, string]>([
  [{ status: 'done' }, 'Narration could not be checked.'],
  [{ units: [1] }, 'Narration could not be checked.'],
  [{ url: undefined }, 'This recording is not available yet.'],
  [{ url: 'http://media.tembari.example/a.mp3' }, 'This recording is not available yet.'],
  [{ url: 'https://me@media.tembari.example/a.mp3' }, 'This recording is not available yet.'],
  [{ voiceId: 'somebody' }, 'Varumi’s story recording is not ready.'],
  [{ narrator: 'tavro' }, 'Varumi’s story recording is not ready.'],
  [{ voiceId: undefined }, 'Varumi’s story recording is not ready.'],
])('a narration with %j is not played', async (change, message) => {
  await expect(heard(change)).rejects.toThrow(message);
});

// The first text writes é as one character, the second as e with a combining accent; NFC makes
// them equal. A missing page still counts as a difference.
test('a narration fits its pages whatever the spaces and the way a letter is written', () => {
  expect(narrationMatchesText({ text: 'Caf\u00e9  time. \n Bye.' }, ['Cafe\u0301 time.', 'Bye.'])).toBe(true);
  expect(narrationMatchesText({ text: 'A cat.' }, ['A cat.', 'Bye.'])).toBe(false);
});
