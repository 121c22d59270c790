/** The stories that the service keeps: those of every family, and each family's own. */
import * as v from 'valibot';
import { authorizedRequest } from '../api/client';
import type { StoryKind, StoryRecord } from '../content/stories/story';
import { singleSpaced } from '../lib/singleSpaced';
import { storyChunks } from './storyChunks';

export const familyPrefix = 'family:';

/** Names a story on this device. A family's story and a shared one may have the same id there. */
export const storyStorageId = ({ id, narrationKind }: Pick<StoryRecord, 'id' | 'narrationKind'>) =>
  narrationKind === 'family' ? familyPrefix + id : id;

export const familyStoryDescription = 'Your private family story.';

/**
 * A missing, null or wrongly typed value becomes undefined, so a bad optional field never costs
 * the whole story.
 */
const given = v.fallback(v.optional(v.string()), undefined);

const storyEntry = v.object({
  id: v.pipe(v.string(), v.uuid()),
  title: v.pipe(v.string(), v.maxLength(300), v.check((title) => title.trim() !== '')),
  language: v.picklist(['en', 'hi', 'en-IN', 'hi-IN']),
  /** Lists may leave it out. */
  text: given,
  excerpt: given,
  cover_key: given,
});
/**
 * Same fields, but the text must be there, not blank and at most 500,000 characters long.
 */
const wholeStory = v.object({
  ...storyEntry.entries,
  text: v.pipe(v.string(), v.maxLength(500_000), v.check((text) => text.trim() !== '')),
});

type LibraryKind = Exclude<StoryKind, 'builtin'>;

/**
 * Checks an unknown value and builds a story record from it, or throws one and the same error
 * whichever field is wrong. `builtIn` lends its pages and grades only if both id and words agree.
 * Without `textRequired` a missing text is accepted and the story has no pages unless the built-in
 * one matches, so such an entry serves a list, not reading.
 */
export function parseLibraryStory(value: unknown, narrationKind: LibraryKind, builtIn?: StoryRecord, textRequired = true): StoryRecord {
  const { success, output: story } = v.safeParse(textRequired ? wholeStory : storyEntry, value);
  if (!success) throw new Error('This story could not be opened.');
  const { id, title, language, text = '', excerpt, cover_key } = story;
  // The same words keep the pages that their scenes were drawn for.
  const same = builtIn?.id === id && singleSpaced(builtIn.paragraphs.join(' ')) === singleSpaced(text) ? builtIn : undefined;
  return {
    id,
    title,
    language,
    grades: same?.grades ?? [],
    paragraphs: same?.paragraphs ?? (textRequired ? storyChunks(text) : []),
    mode: 'story',
    kind: 'story',
    narrationKind,
    description: narrationKind === 'family' ? familyStoryDescription : (excerpt?.slice(0, 300) ?? 'A story shared in Tembari.'),
    cover_key: cover_key?.slice(0, 40) ?? 'auto',
  };
}

export interface LibraryPage {
  stories: StoryRecord[];
  hasMore: boolean;
  nextOffset: number;
}

/**
 * The page size is both the limit asked for and the most stories that a reply may hold.
 */
const shelves = {
  family: { path: '/api/stories', pageSize: 100 },
  community: { path: '/api/community/stories', pageSize: 48 },
};

/**
 * Loads one page of a shelf. The offset must be a whole number from 0 to 10,000; anything else
 * throws before a request is made.
 */
async function listStories(kind: LibraryKind, offset: number, signal?: AbortSignal): Promise<LibraryPage> {
  if (!Number.isInteger(offset) || offset < 0 || offset > 10_000) throw new Error('Choose a valid story page.');
  const { path, pageSize } = shelves[kind];
  const reply = await authorizedRequest(`${path}?limit=${pageSize}&offset=${offset}`, { signal });
  const list = v.object({ stories: v.pipe(v.array(v.unknown()), v.maxLength(pageSize)), has_more: v.optional(v.unknown()) });
  const { success, output } = v.safeParse(list, reply);
  if (!success) throw new Error('Your stories could not be loaded.');
  // One unreadable story makes the whole page fail, as the parser throws inside the map. The next
  // offset counts the stories received, not the page size: 2 stories from offset 48 give 50. Only
  // a real `true` means that there are more.
  return {
    stories: output.stories.map((story) => parseLibraryStory(story, kind, undefined, kind === 'family')),
    hasMore: output.has_more === true,
    nextOffset: offset + output.stories.length,
  };
}

export const listFamilyStories = (offset = 0, signal?: AbortSignal) => listStories('family', offset, signal);
export const listCommunityStories = (offset = 0, signal?: AbortSignal) => listStories('community', offset, signal);

export async function getLibraryStory(kind: StoryKind, id: string, builtIn?: StoryRecord, signal?: AbortSignal) {
  // Built-in stories have no shelf to ask. A UUID has no character that could change the path, so
  // the id goes into it unescaped.
  if (kind === 'builtin' || !v.is(storyEntry.entries.id, id)) throw new Error('Choose a story from your library.');
  const reply = await authorizedRequest(`${shelves[kind].path}/${id}`, { signal });
  // A reply of the wrong shape becomes a null story, so the parser reports it like any other story
  // that can't be opened.
  const { story } = v.parse(v.fallback(v.object({ story: v.unknown() }), { story: null }), reply);
  return parseLibraryStory(story, kind, builtIn);
}
