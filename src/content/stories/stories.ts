import { STORY_NARRATION_KINDS } from './narrationKinds';
import type { StoryRecord, StoryText } from './story';
import { STORY_RECORDS } from './storyRecords';

const kinds = new Map(STORY_NARRATION_KINDS.stories.map(({ id, kind }) => [id, kind]));

/** The stories that the app carries. */
export const STORIES: readonly StoryRecord[] = STORY_RECORDS.flatMap((story) => {
  const narrationKind = kinds.get(story.id);
  return narrationKind ? [{ ...story, narrationKind }] : [];
});

/** Undefined for a story that the app doesn't carry. */
export const findStoryById = (id: string) => STORIES.find((story) => story.id === id);

export const storyLanguage = ({ language }: Pick<StoryText, 'language'>) => (language.startsWith('hi') ? 'hindi' : 'english');

export const storyDescription = ({ title, description }: Pick<StoryText, 'title' | 'description'>) =>
  description || `Read ${title} together, then listen and explore with your Tembari companion.`;

const folded = (text: string) => text.normalize('NFC').toLocaleLowerCase();

/** Whether a child who types this may mean the story: its title, its description or any of its pages has the words. */
export function storyMatches({ title, description, paragraphs }: Pick<StoryText, 'title' | 'description' | 'paragraphs'>, query: string) {
  const sought = folded(query.trim());
  return !sought || folded([title, description, ...paragraphs].join(' ')).includes(sought);
}

interface StoryFilter {
  language?: 'all' | ReturnType<typeof storyLanguage>;
  kind?: 'all' | 'story' | 'poem';
  query?: string;
}

export function filterStories({ language = 'all', kind = 'all', query = '' }: StoryFilter = {}) {
  return STORIES.filter(
    (story) =>
      (language === 'all' || storyLanguage(story) === language) &&
      (kind === 'all' || (kind === 'poem' ? story.kind : story.mode) === kind) &&
      storyMatches(story, query),
  );
}
