/** What the service does for parents who write stories. No call changes anything on the device. */
import * as v from 'valibot';
import { ApiError } from '../../api/ApiError';
import { authorizedRequest } from '../../api/client';
import {
  isBlank,
  matchesSavedStory,
  parseSavedStory,
  parseStoryDraft,
  storyId,
  storyTime,
  storyWish,
  type FamilyStoryDraft,
  type SavedStory,
} from './familyStoryDraft';

/**
 * One minute, for the requests that generate a story, suggest a title and cover, or publish. The
 * other calls here set no time of their own.
 */
const writingMs = 60_000;

const someText = v.pipe(v.string(), v.check((text) => !isBlank(text)));

/**
 * Returns the parsed output, not the reply itself, so transforms have been applied and v.object
 * has dropped unknown keys. A mismatch becomes an ApiError with the caller's sentence instead of
 * the schema's issues.
 */
function read<const Schema extends v.GenericSchema>(schema: Schema, reply: unknown, otherwise: string) {
  const { success, output } = v.safeParse(schema, reply);
  if (!success) throw new ApiError(otherwise);
  return output;
}

/**
 * The stories stay unknown here, so that a bad one fails in parseSavedStory with its own message
 * and not as an unreadable list.
 */
const listReply = v.object({ stories: v.array(v.unknown()), has_more: v.boolean() });

/**
 * The offset counts stories, not pages: with 100 already shown, the next call passes 100. Both 0
 * and 100,000 are accepted.
 */
export async function listStudioStories(offset = 0, signal?: AbortSignal) {
  if (!Number.isInteger(offset) || offset < 0 || offset > 100_000) throw new ApiError('Choose a valid library page.');
  const reply = await authorizedRequest(`/api/stories?limit=100&offset=${offset}`, { signal });
  const { stories, has_more } = read(listReply, reply, 'Your family library could not load.');
  // The arrow keeps map's index away from parseSavedStory, whose second parameter is the id to
  // expect. One bad story rejects the whole page.
  return { stories: stories.map((story) => parseSavedStory(story)), hasMore: has_more };
}

/**
 * Loose, so that the cast, theme and cover pass through to parseStoryDraft, which checks them. The
 * length is taken after trimming: 29 letters are refused, 30 pass.
 */
const writtenStory = v.looseObject({
  title: someText,
  text: v.pipe(v.string(), v.check((text) => text.trim().length >= 30)),
  source: v.literal('generated'),
});

export async function generateStoryDraft(draft: FamilyStoryDraft, signal?: AbortSignal) {
  const own = parseStoryDraft(draft);
  if (!own.cast.length || own.cast.some(({ name }) => isBlank(name))) throw new ApiError('Add a nickname for each character first.');
  if (own.theme === 'custom' && isBlank(own.theme_prompt)) throw new ApiError('Describe your story idea first.');
  // Parsing with storyWish cuts the draft down to what the writer needs; id, title and text stay
  // behind.
  const reply = await authorizedRequest('/api/stories/generate', { method: 'POST', json: v.parse(storyWish, own), timeoutMs: writingMs, signal });
  const written = read(v.object({ draft: writtenStory }), reply, 'The generated story could not be read. Your draft is kept.');
  // A story that the service already keeps stays that story.
  return parseStoryDraft({ ...written.draft, id: own.id, updated_at: own.updated_at });
}

/**
 * No updated_at means the story was never saved: it is posted with its id in the body. Otherwise
 * the id moves to the path, and the time goes along as expected_updated_at, naming the version
 * this change started from.
 */
export async function saveFamilyStory(draft: FamilyStoryDraft, signal?: AbortSignal): Promise<SavedStory> {
  const { id, updated_at, ...story } = parseStoryDraft(draft);
  if (isBlank(story.title) || isBlank(story.text)) throw new ApiError('Add a title and story before saving.');
  const reply = await (updated_at === undefined
    ? authorizedRequest('/api/stories', { method: 'POST', json: { ...story, id }, signal })
    : authorizedRequest(`/api/stories/${id}`, { method: 'PATCH', json: { ...story, expected_updated_at: updated_at }, signal }));
  // A null reply becomes undefined here and is left to parseSavedStory, which also gets the id so
  // that an answer about another story is refused.
  return parseSavedStory((reply as { story?: unknown } | null)?.story, id);
}

const presentationReply = v.object({ presentation: v.object({ title: someText, cover_key: v.string() }) });

export async function suggestStoryPresentation(draft: FamilyStoryDraft, signal?: AbortSignal) {
  const { text, language } = draft;
  const reply = await authorizedRequest('/api/community/presentation', { method: 'POST', json: { text, language }, timeoutMs: writingMs, signal });
  const { presentation } = read(presentationReply, reply, 'The title and cover suggestion could not be read. Your draft is kept.');
  // The suggestion is spread last and holds just title and cover_key, so the text and everything
  // else come from the draft.
  return parseStoryDraft({ ...draft, ...presentation });
}

/**
 * A null published_at is turned into undefined, so users of StoryPublication have one form of "no
 * time" to handle.
 */
const publicationSchema = v.object({
  id: storyId,
  published: v.boolean(),
  likes_count: v.pipe(v.number(), v.safeInteger(), v.minValue(0)),
  published_at: v.optional(v.pipe(v.nullable(storyTime), v.transform((time) => time ?? undefined))),
});
export type StoryPublication = v.InferOutput<typeof publicationSchema>;

const unverified = 'The public edition could not be verified. Refresh and try again.';

function publicAddress(id: string) {
  if (!v.is(storyId, id)) throw new ApiError('Choose a saved family story.');
  return `/api/community/mine/${id}`;
}

/** Null for a story that only its family can read. */
export async function publicationStatus(id: string, signal?: AbortSignal) {
  const reply = await authorizedRequest(publicAddress(id), { signal });
  // The key has to be there: null means not public, while an empty object is an error.
  return read(v.object({ publication: v.nullable(publicationSchema) }), reply, unverified);
}

export async function publishFamilyStory(draft: FamilyStoryDraft, saved: SavedStory | undefined, signal?: AbortSignal) {
  if (!matchesSavedStory(draft, saved)) throw new ApiError('Save your changes, then review the saved story before publishing.');
  const json = { expected_updated_at: draft.updated_at, confirmed: true };
  const reply = await authorizedRequest(publicAddress(draft.id), { method: 'POST', json, timeoutMs: writingMs, signal });
  const { publication } = read(v.object({ publication: publicationSchema }), reply, unverified);
  // A well-formed reply can still say published: false, and that must not count as success.
  if (!publication.published) throw new ApiError('Publication was not confirmed. Refresh and try again.');
  return { publication };
}

export async function unpublishFamilyStory(id: string, signal?: AbortSignal) {
  const reply = await authorizedRequest(publicAddress(id), { method: 'DELETE', signal });
  return read(v.object({ unpublished: v.literal(true) }), reply, 'Making this edition private was not confirmed. Refresh and try again.');
}

export async function deleteFamilyStory(id: string, signal?: AbortSignal) {
  if (!v.is(storyId, id)) throw new ApiError('Choose a saved family story.');
  const reply = await authorizedRequest(`/api/stories/${id}`, { method: 'DELETE', signal });
  return read(v.object({ deleted: v.literal(true) }), reply, 'Deletion was not confirmed. Refresh your family library.');
}
