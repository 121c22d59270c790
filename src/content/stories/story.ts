/** The words of a story and what a shelf needs to know of it. */
export interface StoryText {
  id: string;
  title: string;
  /** A language tag: "en-IN" or "hi-IN", for stories of the library also without the country. */
  language: string;
  /** The school grades that it suits. */
  grades: readonly number[];
  mode: 'story';
  kind: 'story' | 'poem';
  description: string;
  /** One a page. */
  paragraphs: readonly string[];
  /** Where the website keeps the cover of a story that the app carries. */
  image?: string;
  /** The drawing for its cover; null and "auto" leave the choice to the words of the story. */
  cover_key: string | null;
}

/** Where a story comes from: the app alone, the shelf that all families share, or one family. */
export type StoryKind = 'builtin' | 'community' | 'family';

/** A story as the shelf and the reader know it. */
export interface StoryRecord extends StoryText {
  narrationKind: StoryKind;
}
