/*
 * Serves two shelves, the signed-in family's own stories and those shared by all families, as
 * pages or one story at a time. The shared shelf is put together anew for each request, so a
 * withdrawn story or a new edition shows at the next call.
 */
import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import { STORIES } from '../src/content/stories/stories';
import { STORY_COVERS } from '../src/stories/storyChoices';
import { communityExamples, type LibraryStory } from './exampleStories';
import { Refusal } from './refusal';
import type { Service } from './service';
import { signedIn } from './tokens';

/** The stories of all families: those that the app knows by heart come first. */
const communityStories: readonly LibraryStory[] = [
  ...STORIES.filter(({ narrationKind }) => narrationKind === 'community').map(({ id, title, language, paragraphs, description, cover_key }) => ({
    id,
    title,
    language: language.startsWith('hi') ? ('hi' as const) : ('en' as const),
    text: paragraphs.join(' '),
    excerpt: description,
    cover_key: STORY_COVERS.find((key) => key === cover_key) ?? 'auto',
  })),
  ...communityExamples,
];

/**
 * Withdrawn ids are filtered out before any paging, so offsets count only stories that can still
 * be read.
 */
export const sharedStories = ({ store, settings }: Service): readonly LibraryStory[] =>
  [...communityStories, ...store.kept.families.flatMap(({ editions }) => editions.map(({ story }) => story))].filter(
    ({ id }) => !settings.withdrawnStories.includes(id),
  );

/**
 * Looks only in the list it is given, so another family's story gets the same 404 as an unknown
 * id.
 */
export function storyIn<Story extends LibraryStory>(stories: readonly Story[], id: string) {
  const story = stories.find((one) => one.id === id);
  if (!story) throw new Refusal(404, 'story_not_found', 'This story is no longer in the library.');
  return story;
}

/**
 * Query values arrive as text, so the default is text too and passes the same checks. Numbers out
 * of range are refused, not clamped.
 */
const whole = (otherwise: number, least: number, most: number) =>
  v.optional(v.pipe(v.string(), v.transform(Number), v.integer(), v.minValue(least), v.maxValue(most)), String(otherwise));
const shelfPage = v.object({ limit: whole(48, 1, 100), offset: whole(0, 0, 100_000) });

/**
 * With 50 stories and the default limit of 48, offset 0 has more to come; offset 48 gives the last
 * 2 and has not.
 */
function shelf(stories: readonly LibraryStory[], query: Record<string, string>) {
  const { limit, offset } = v.parse(shelfPage, query);
  return { stories: stories.slice(offset, offset + limit), has_more: stories.length > offset + limit };
}

/** The bookshelves: a family's own, and the one for everybody. */
export function stories(service: Service) {
  const routes = new Hono();
  const family = (c: Context) => signedIn(service.store, c.req.header('Authorization')).family;

  routes.get('/stories', (c) => c.json(shelf(family(c).stories, c.req.query())));
  routes.get('/stories/:id', (c) => c.json({ story: storyIn(family(c).stories, c.req.param('id')) }));
  routes.get('/community/stories', (c) => {
    // The result is not used: the call is here for its sign-in check.
    family(c);
    const page = shelf(sharedStories(service), c.req.query());
    // JSON leaves out undefined fields, so the list goes without the full texts; the route for one
    // story sends them.
    return c.json({ ...page, stories: page.stories.map((story) => ({ ...story, text: undefined })) });
  });
  routes.get('/community/stories/:id', (c) => {
    family(c);
    return c.json({ story: storyIn(sharedStories(service), c.req.param('id')) });
  });
  return routes;
}
