import type { CoverKey } from '../../src/stories/covers/coverKey';
import type { StoryLanguage, StoryTheme } from '../../src/stories/storyChoices';

/**
 * One moment, as it is told to three-year-olds, as it is told to bigger children, and what the biggest hear besides.
 *
 * Slots stand in braces: {hero}, {who} acts just now, {all} who are there, and the plot's own details ({Pet} is {pet} with a capital).
 * <one|more> says it for somebody alone, or for company. A try or an idea that begins with {who} may get a "Then" or a "But" in front.
 * Nobody knows whether a Chiku is a boy or a girl. English uses the name and never "he" or "she". Hindi puts
 * ने, को, का or the like after each name, so that the verb goes with something else.
 */
export type Moment = readonly [little: string, bigger: string, biggest?: string];

/** A grandparent, a parent, a child; the data tells no more of the others. */
export type Kind = 'old' | 'grown' | 'young' | 'any';

/** What suits anybody, and what only some would do. */
type ByKind = { readonly any: readonly Moment[] } & { readonly [kind in Kind]?: readonly Moment[] };

export interface Telling {
  titles: readonly string[];
  /** One row fills the slots of the same names. */
  details?: readonly Readonly<Record<string, string>>[];
  /** Who is there, and what they want. */
  start: readonly Moment[];
  /** Little ones hear it after each try, and soon say it along. */
  refrain: string;
  /** What doesn't work; it should be funny, and bring them nearer. Four for anybody, so that one can be alone. */
  tries: ByKind;
  /** For longer stories. */
  worse: Moment;
  /** Somebody sees it in a new way, as only this person would. */
  idea: ByKind;
  /** Leads to what all the others do. */
  together: string;
  help: readonly Moment[];
  works: Moment;
  /** For the longest stories. */
  later: Moment;
  end: readonly Moment[];
}

export interface Plot {
  themes: readonly StoryTheme[];
  cover: CoverKey;
  /** Words of a parent's own idea that ask for this plot: English and Hinglish ones whole, Hindi ones by their beginning. */
  about: string;
  /** No noise: somebody sleeps, or is afraid. */
  soft?: true;
  told: Readonly<Record<StoryLanguage, Telling>>;
}
