import { COVER_KEYS } from './covers/coverKey';

/** What a parent can choose for a family story. */
export const STORY_THEMES = ['kindness', 'adventure', 'bedtime', 'courage', 'friendship', 'family', 'custom'] as const;
export const STORY_ROLES = [
  'kid', 'sibling', 'mother', 'father', 'paternal_grandfather', 'paternal_grandmother', 'maternal_grandfather',
  'maternal_grandmother', 'paternal_relative', 'maternal_relative', 'other',
] as const;
/** "auto" leaves the cover to the words of the story. */
export const STORY_COVERS = ['auto', ...COVER_KEYS] as const;
export const STORY_LANGUAGES = ['en', 'hi'] as const;
export const STORY_AGES = ['3-5', '6-8', '9-12'] as const;
export const STORY_LENGTHS = ['short', 'medium', 'long'] as const;

export type StoryTheme = (typeof STORY_THEMES)[number];
export type StoryRole = (typeof STORY_ROLES)[number];
export type StoryCoverChoice = (typeof STORY_COVERS)[number];
export type StoryLanguage = (typeof STORY_LANGUAGES)[number];
export type StoryLength = (typeof STORY_LENGTHS)[number];
