/*
 * Lets a signed-in parent generate, keep, change and delete stories, and publish a reviewed one to
 * all families. A family’s stories are its own, while its editions hold copies of the words, so a
 * later change to a story does not reach what is public. The time of the last save serves as a
 * version: a change or a publication names the one that the parent saw, and a different one is
 * answered with 409. New and changed stories both pass through save.
 */
import { randomUUID } from 'node:crypto';
import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import { storyChunks } from '../src/stories/storyChunks';
import { isBlank, storyDraft, storyId, storyTime, storyWish, type SavedStory } from '../src/stories/studio/familyStoryDraft';
import type { Family, PublicEdition } from './families';
import { Refusal } from './refusal';
import type { Service } from './service';
import { storyIn } from './stories';
import { makeStory } from './storyMaker/makeStory';
import { suggestPresentation } from './storyMaker/suggestPresentation';
import { signedIn } from './tokens';

const someText = v.check((text: string) => !isBlank(text));

/**
 * Stricter than a wish kept with a story: somebody must be in the cast, everybody in it needs a
 * name, and a custom theme needs its own words.
 */
const wishOrder = v.pipe(
  v.object({ ...storyWish.entries, cast: v.pipe(storyWish.entries.cast, v.minLength(1), v.everyItem(({ name }) => !isBlank(name))) }),
  v.check(({ theme, theme_prompt }) => theme !== 'custom' || !isBlank(theme_prompt)),
);

/**
 * The keys after the spread replace those of the draft. The time is left out because save sets it.
 */
const newStory = v.object({
  ...v.omit(storyDraft, ['updated_at']).entries,
  title: v.pipe(storyDraft.entries.title, someText),
  text: v.pipe(storyDraft.entries.text, someText),
});
const changedStory = v.object({ ...v.omit(newStory, ['id']).entries, expected_updated_at: storyTime });
const nameOrder = v.pick(newStory, ['text', 'language']);
const publishOrder = v.object({ expected_updated_at: storyTime, confirmed: v.literal(true) });

/** Ways to reach a family, which strangers must not find in a story. */
const contact = /https?:|www\.|\S@\S+\.\S|\p{Nd}{5}[ -]?\p{Nd}{5}/iu;

const publicationOf = ({ publishedAt, story }: PublicEdition) => ({ id: story.id, published: true, likes_count: 0, published_at: publishedAt });

/** What parents write for their own family, and may show to all the others. */
export function familyStories({ store, readings, now }: Service) {
  const routes = new Hono();
  const familyOf = (c: Context) => signedIn(store, c.req.header('Authorization')).family;

  /** An answer that got lost is asked for again: what is kept already stays as it is. */
  function save(family: Family, story: Omit<SavedStory, 'updated_at'>, expected?: string): SavedStory {
    const earlier = family.stories.find((one) => one.id === story.id);
    // Parsing both sides drops the time and puts the keys in one order, so the texts compare by
    // content. This must come before the check of the version: if the answer to a change was lost,
    // the repeat still names the old time, and would otherwise get a 409 for its own save.
    if (earlier && JSON.stringify(v.parse(newStory, earlier)) === JSON.stringify(v.parse(newStory, story))) return earlier;
    if (earlier && expected !== undefined && earlier.updated_at !== expected) {
      throw new Refusal(409, 'story_changed', 'This story was changed somewhere else. You can keep your edits as a new story.');
    }
    // Later than the earlier save by at least a millisecond, even if the clock stands still or
    // goes back. Two different contents of a story thus never share a version.
    const latest = Math.max(now().getTime(), earlier ? Date.parse(earlier.updated_at) + 1 : 0);
    const saved = { ...story, updated_at: new Date(latest).toISOString() };
    // A changed story moves to the front, which keeps the latest first.
    family.stories = [saved, ...family.stories.filter((one) => one !== earlier)];
    // Ready, or nearly so, when a child opens it.
    readings(storyChunks(saved.text), saved.language);
    return saved;
  }

  // Takes the id of the family’s own story, not the public one. Without an edition nothing
  // changes.
  const withdraw = (family: Family, story: string) => void (family.editions = family.editions.filter(({ of }) => of !== story));

  routes.post('/stories/generate', async (c) => {
    familyOf(c);
    const wish = v.parse(wishOrder, await c.req.json());
    const story = makeStory(wish);
    // The parent reads it before anyone else does: a good moment to give it a voice.
    readings(storyChunks(story.text), wish.language);
    return c.json({ draft: { ...wish, ...story, source: 'generated' } });
  });

  routes.post('/stories', async (c) => c.json({ story: save(familyOf(c), v.parse(newStory, await c.req.json())) }));

  // A method without a path takes the path of the one before it in the chain, so delete must stay
  // behind patch.
  routes
    .patch('/stories/:id', async (c) => {
      const family = familyOf(c);
      const { id } = storyIn(family.stories, c.req.param('id'));
      // The expected time is split off here, so that it is compared but not saved with the story.
      const { expected_updated_at: expected, ...story } = v.parse(changedStory, await c.req.json());
      return c.json({ story: save(family, { id, ...story }, expected) });
    })
    .delete((c) => {
      const family = familyOf(c);
      const id = v.parse(storyId, c.req.param('id'));
      // The public copy goes together with the story; it would otherwise outlive it.
      withdraw(family, id);
      family.stories = family.stories.filter((story) => story.id !== id);
      return c.json({ deleted: true });
    });

  routes.post('/community/presentation', async (c) => {
    familyOf(c);
    const { text, language } = v.parse(nameOrder, await c.req.json());
    return c.json({ presentation: suggestPresentation(text, language) });
  });

  routes
    .get('/community/mine/:id', (c) => {
      const edition = familyOf(c).editions.find(({ of }) => of === c.req.param('id'));
      return c.json({ publication: edition ? publicationOf(edition) : null });
    })
    .post(async (c) => {
      const family = familyOf(c);
      const { id, title, language, text, cover_key, updated_at } = storyIn(family.stories, c.req.param('id'));
      const { expected_updated_at: reviewed } = v.parse(publishOrder, await c.req.json());
      if (reviewed !== updated_at) {
        throw new Refusal(409, 'story_changed', 'This story was saved again after your review. Open it from your library and review it once more.');
      }
      // The line break keeps digits at the end of the title from joining those at the start of the
      // text. Both 9876543210 and 98765-43210 are found, also in the digits of other scripts.
      if (contact.test(`${title}\n${text}`)) {
        throw new Refusal(422, 'not_eligible', 'Stories for all families hold no phone numbers, email addresses or links. Take them out, save and review again.');
      }
      const earlier = family.editions.find(({ of }) => of === id);
      // Known by an id of its own, which no other family can take.
      const story = { id: earlier?.story.id ?? randomUUID(), title, language, text, cover_key };
      // Publishing again replaces the words, but keeps the public id and the first date.
      const edition = { of: id, publishedAt: earlier?.publishedAt ?? now().toISOString(), story };
      // Removing the old edition first leaves at most one for each story.
      withdraw(family, id);
      family.editions.push(edition);
      return c.json({ publication: publicationOf(edition) });
    })
    .delete((c) => {
      withdraw(familyOf(c), c.req.param('id'));
      return c.json({ unpublished: true });
    });

  return routes;
}
