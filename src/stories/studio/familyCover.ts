import type { StoryRecord } from '../../content/stories/story';
import { familyStoryDescription } from '../library';
import { storyChunks } from '../storyChunks';
import type { FamilyStoryDraft } from './familyStoryDraft';

/** What its cover has to know of a family's story. */
export const familyCover = ({ id, title, text, language, cover_key }: FamilyStoryDraft): StoryRecord => ({
  id,
  title: title || 'Your family story',
  paragraphs: storyChunks(text),
  language,
  cover_key,
  narrationKind: 'family',
  mode: 'story',
  kind: 'story',
  grades: [],
  description: familyStoryDescription,
});
