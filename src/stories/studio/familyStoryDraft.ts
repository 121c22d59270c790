/** A family's own story, while it is being written and as the service keeps it. */
import * as v from 'valibot';
import { ApiError } from '../../api/ApiError';
import { STORY_AGES, STORY_COVERS, STORY_LANGUAGES, STORY_LENGTHS, STORY_ROLES, STORY_THEMES } from '../storyChoices';

const atMost = (length: number) => v.pipe(v.string(), v.maxLength(length));
export const storyId = v.pipe(v.string(), v.uuid());
export const storyTime = v.pipe(v.string(), v.check((text) => !Number.isNaN(Date.parse(text))));

/** What a story is made of when somebody else writes it. */
export const storyWish = v.object({
  cast: v.pipe(v.array(v.object({ name: atMost(40), role: v.picklist(STORY_ROLES) })), v.maxLength(12)),
  theme: v.picklist(STORY_THEMES),
  /** The parent's own idea, for the theme "custom". */
  theme_prompt: atMost(500),
  language: v.picklist(STORY_LANGUAGES),
  age_band: v.picklist(STORY_AGES),
  length: v.picklist(STORY_LENGTHS),
});

export const storyDraft = v.object({
  id: storyId,
  title: atMost(120),
  text: atMost(16_000),
  cover_key: v.picklist(STORY_COVERS),
  source: v.picklist(['typed', 'generated']),
  ...storyWish.entries,
  /** When the service saved it; names this version of the story. Missing until then. */
  updated_at: v.optional(storyTime),
});

export type StoryWish = v.InferOutput<typeof storyWish>;
export type FamilyStoryDraft = v.InferOutput<typeof storyDraft>;
export type StoryCharacter = FamilyStoryDraft['cast'][number];
export type SavedStory = FamilyStoryDraft & { updated_at: string };

export const isBlank = (text: string) => text.trim() === '';

function randomId() {
  const digit = (from: string) => from[Math.floor(Math.random() * from.length)]!;
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => digit(place === 'x' ? '0123456789abcdef' : '89ab'));
}

export const blankStoryDraft = (): FamilyStoryDraft => ({
  id: randomId(),
  title: '',
  text: '',
  cover_key: 'auto',
  source: 'typed',
  cast: [],
  theme: 'family',
  theme_prompt: '',
  language: 'en',
  age_band: '6-8',
  length: 'short',
});

export function parseStoryDraft(value: unknown): FamilyStoryDraft {
  const { success, output } = v.safeParse(storyDraft, value);
  if (!success) throw new ApiError('This story draft could not be read.');
  return output;
}

export function parseSavedStory(value: unknown, id?: string): SavedStory {
  const { updated_at, ...story } = parseStoryDraft(value);
  if (updated_at === undefined || isBlank(story.title) || isBlank(story.text) || (id !== undefined && story.id !== id)) {
    throw new ApiError('The saved story could not be verified. Refresh your family library.');
  }
  return { ...story, updated_at };
}

/** Whether a draft is, to the last letter, what the service keeps. */
export function matchesSavedStory(draft: FamilyStoryDraft | null, saved: FamilyStoryDraft | undefined) {
  if (!draft || !saved?.updated_at) return false;
  try {
    return JSON.stringify(parseStoryDraft(draft)) === JSON.stringify(parseSavedStory(saved));
  } catch {
    return false;
  }
}
