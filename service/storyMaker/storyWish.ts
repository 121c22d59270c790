import type { StoryAge, StoryLanguage, StoryLength, StoryRole, StoryTheme } from '../../src/stories/storyChoices';

/** What a parent chooses for a story. */
export interface StoryWish {
  cast: { name: string; role: StoryRole }[];
  theme: StoryTheme;
  /** The parent's own idea, for the theme "custom". */
  theme_prompt: string;
  language: StoryLanguage;
  age_band: StoryAge;
  length: StoryLength;
}
