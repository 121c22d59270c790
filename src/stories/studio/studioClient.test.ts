/*
 * Checks how drafts are parsed and compared, and what the story service calls send, refuse and
 * believe, without a network. A stubbed fetch hands address and options to one mock; a test sets
 * the reply with answer, makes its call, and reads the last request back with sent. The fixtures
 * grow from one another: id, words and wish make draft, and a time added to it makes saved, so
 * updated_at is what separates a new story from a kept one. The last two tables split the
 * failures: stopped before a request, or caused by the reply.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { bindAuthorization } from '../../api/client';
import { blankStoryDraft, matchesSavedStory, parseStoryDraft, type FamilyStoryDraft } from './familyStoryDraft';
import {
  deleteFamilyStory,
  generateStoryDraft,
  listStudioStories,
  publicationStatus,
  publishFamilyStory,
  saveFamilyStory,
  suggestStoryPresentation,
  unpublishFamilyStory,
} from './studioClient';

const fetched = vi.fn<(address: string, init: RequestInit) => unknown>();
/**
 * The reply stays in force until the next answer or reset, so one of them serves both the POST and
 * the PATCH in the saving test.
 */
const answer = (reply: unknown) => fetched.mockReturnValue(reply);
/**
 * Leaves out the host, and gives null in the third place for a request without a body, as the
 * DELETE expects. The address has to be absolute, or new URL throws.
 */
const sent = () => {
  const [address, { method, body }] = fetched.mock.lastCall!;
  const { pathname, search } = new URL(address);
  return [method, pathname + search, JSON.parse((body as string | undefined) ?? 'null')];
};

beforeEach(() => {
  fetched.mockReset();
  bindAuthorization(async () => ({ token: 'token', owner: 'asha', epoch: 1 }), () => true);
  // A fresh Response for each request, since a body can be read just once. Its status is the
  // default 200, so a rejected answer comes from its content, not from an HTTP failure.
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => new Response(JSON.stringify(fetched(address, init))));
});

/**
 * The capitals matter: the lower-case form used in the last table is the same UUID but another
 * string, and must not pass for this story.
 */
const id = 'ABCDEF00-0000-4000-a000-000000000001';
const wish = { cast: [{ name: 'Asha', role: 'kid' as const }], theme: 'family' as const, theme_prompt: '', language: 'en' as const, age_band: '6-8' as const, length: 'short' as const };
const words = { title: 'The kite', text: 'Asha’s kite wanted to go home before she did.', cover_key: 'kite' as const, source: 'typed' as const };
const draft: FamilyStoryDraft = { id, ...words, ...wish };
const saved = { ...draft, updated_at: '2027-01-01T09:00:00.000Z' };

// Each row lays one bad value over a draft that is otherwise valid, so nothing else can cause the
// refusal. A missing updated_at is fine, as in draft itself; null is not.
test.each<[string, object]>([
  ['a title of 121', { title: 'a'.repeat(121) }],
  ['a text of 16,001', { text: 'a'.repeat(16_001) }],
  ['13 characters', { cast: Array(13).fill(wish.cast[0]) }],
  ['a name of 41', { cast: [{ name: 'a'.repeat(41), role: 'kid' }] }],
  ['an unknown role', { cast: [{ name: 'Asha', role: 'aunt' }] }],
  ['an unknown theme', { theme: 'magic' }],
  ['an unknown cover', { cover_key: 'dragon' }],
  ['no real time', { updated_at: 'soon' }],
  ['no time at all', { updated_at: null }],
])('a draft with %s is not read', (_name, change) => {
  expect(() => parseStoryDraft({ ...draft, ...change })).toThrow('This story draft could not be read.');
});

test('a new draft is a draft, and keeps nothing that it does not know', () => {
  const blank = blankStoryDraft();
  expect(blank.id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(parseStoryDraft({ ...blank, likes: 3 })).toEqual(blank);
});

// The first change goes to the draft, the second to the saved story. In the last row both times
// are undefined and so equal, yet the two must not match: without a time there is no saved
// version.
test.each<[string, boolean, object, object]>([
  ['the same', true, {}, {}],
  ['another role', false, { cast: [{ name: 'Asha', role: 'other' }] }, {}],
  ['an older version', false, { updated_at: '2026-12-31T09:00:00.000Z' }, {}],
  ['never saved', false, { updated_at: undefined }, { updated_at: undefined }],
])('a draft is compared with its saved story: %s', (_name, matches, change, savedChange) => {
  expect(matchesSavedStory({ ...saved, ...change }, { ...saved, ...savedChange })).toBe(matches);
});

test('a new story is posted and a saved one changed, each with all that belongs to it', async () => {
  answer({ story: saved });
  expect(await saveFamilyStory(draft)).toEqual(saved);
  expect(sent()).toEqual(['POST', '/api/stories', { ...words, ...wish, id }]);
  await saveFamilyStory(saved);
  expect(sent()).toEqual(['PATCH', `/api/stories/${id}`, { ...words, ...wish, expected_updated_at: saved.updated_at }]);
});

// The reply brings no id and no time, so both must come from the draft that was passed in. The
// request holds the wish alone: the old title and text are not sent.
test('a story written for a saved one stays that story', async () => {
  answer({ draft: { ...wish, ...words, source: 'generated', title: 'The moon' } });
  expect(await generateStoryDraft(saved)).toEqual({ ...saved, source: 'generated', title: 'The moon' });
  expect(sent()).toEqual(['POST', '/api/stories/generate', wish]);
});

const publication = { id, published: true, likes_count: 0, published_at: null };

test('what is public is asked for, granted for the very edition that was reviewed, and taken back', async () => {
  answer({ publication: null });
  expect(await publicationStatus(id)).toEqual({ publication: null });
  answer({ publication });
  expect((await publishFamilyStory(saved, saved)).publication).toMatchObject({ published: true });
  expect(sent()).toEqual(['POST', `/api/community/mine/${id}`, { expected_updated_at: saved.updated_at, confirmed: true }]);
  answer({ unpublished: true });
  await unpublishFamilyStory(id);
  expect(sent()).toEqual(['DELETE', `/api/community/mine/${id}`, null]);
});

// The calls are wrapped in functions so that they start inside the test, after beforeEach, and not
// while the table is built.
test.each<[string, () => Promise<unknown>]>([
  ['Choose a valid library page.', () => listStudioStories(100_001)],
  ['Add a nickname for each character first.', () => generateStoryDraft({ ...draft, cast: [] })],
  ['Add a nickname for each character first.', () => generateStoryDraft({ ...draft, cast: [{ name: ' ', role: 'kid' }] })],
  ['Describe your story idea first.', () => generateStoryDraft({ ...draft, theme: 'custom', theme_prompt: ' ' })],
  ['Add a title and story before saving.', () => saveFamilyStory({ ...draft, title: ' ' })],
  ['Choose a saved family story.', () => publicationStatus('bridge-friends')],
  ['Choose a saved family story.', () => deleteFamilyStory('bridge-friends')],
  ['Save your changes, then review the saved story before publishing.', () => publishFamilyStory({ ...saved, title: 'The bird' }, saved)],
])('refused before anything is asked: %s', async (message, call) => {
  await expect(call()).rejects.toThrow(message);
  expect(fetched).not.toHaveBeenCalled();
});

test.each<[string, () => Promise<unknown>, unknown]>([
  ['Your family library could not load.', () => listStudioStories(), { stories: [saved], has_more: 'true' }],
  ['The saved story could not be verified.', () => listStudioStories(), { stories: [saved, draft], has_more: false }],
  ['The generated story could not be read.', () => generateStoryDraft(draft), { draft: { ...draft, source: 'generated', text: 'a'.repeat(29) } }],
  ['This story draft could not be read.', () => generateStoryDraft(draft), { draft: { ...draft, source: 'generated', cover_key: 'dragon' } }],
  ['The saved story could not be verified.', () => saveFamilyStory(draft), { story: { ...saved, id: id.toLowerCase() } }],
  ['The title and cover suggestion could not be read.', () => suggestStoryPresentation(draft), { presentation: { title: ' ', cover_key: 'kite' } }],
  ['This story draft could not be read.', () => suggestStoryPresentation(draft), { presentation: { title: 'Hat', cover_key: 'dragon' } }],
  ['The public edition could not be verified.', () => publicationStatus(id), {}],
  ['Publication was not confirmed.', () => publishFamilyStory(saved, saved), { publication: { ...publication, published: false } }],
  ['Making this edition private was not confirmed.', () => unpublishFamilyStory(id), { unpublished: 'true' }],
  ['Deletion was not confirmed.', () => deleteFamilyStory(id), {}],
])('an answer is not believed: %s', async (message, call, reply) => {
  answer(reply);
  // toThrow looks for a part of the message, so the rows can leave out endings such as "Your draft
  // is kept."
  await expect(call()).rejects.toThrow(message);
});
