/*
 * Chooses the plot for a wish. A wish with a ready theme draws from the plots that carry this
 * theme. A wish of the family's own is cut into words, each plot is scored by how many of them its
 * `about` asks for, and the draw is among the plots that share the highest score. Both the idea
 * and `about` go through plainHindi first, so that two spellings of one Hindi word can meet.
 */
import { pick } from '../../src/lib/shuffle';
import type { StoryWish } from '../../src/stories/studio/familyStoryDraft';
import { plainHindi } from './plainHindi';
import type { Plot } from './plot';
import { plots } from './plots';

/** How many words of an idea ask for a plot. Hindi words change their endings, so their beginning is enough. */
function asksFor(idea: readonly string[], { about }: Plot) {
  // Splits at single spaces and keeps the case, while the idea arrives in small letters. Words in
  // `about` therefore have to be in small letters with one space between them.
  const words = plainHindi(about).split(' ');
  // Counts words of the idea, so a word written twice counts twice, but a word that fits several
  // known ones counts once. The known word "baby" takes "baby" and "babys" but not "babies", which
  // is why babyTalk lists both. Only a known word in Devanagari may be a beginning: मुन्न takes
  // मुन्ना and मुन्ने, whereas a Latin beginning would catch unrelated longer words.
  return idea.filter((word) => words.some((known) => word === known || word === `${known}s` || (/\p{Script=Devanagari}/u.test(known) && word.startsWith(known)))).length;
}

/**
 * The caller's `draw` decides among equals, so the same numbers give the same plot. makeStory goes
 * on with the same `draw` for the telling.
 */
export function choosePlot({ theme, theme_prompt }: Pick<StoryWish, 'theme' | 'theme_prompt'>, draw: () => number) {
  // The idea's text plays no part here. A theme needs at least one plot that carries it, or there
  // is nothing to pick from.
  if (theme !== 'custom') return pick(plots.filter(({ themes }) => themes.includes(theme)), draw);
  // Hindi vowel signs are marks and not letters. Without \p{M}, लगता would end early, as लगत.
  // Digits, hyphens and punctuation divide words, and an idea without any letter gives an empty
  // list, which scores 0 everywhere.
  const idea = plainHindi(theme_prompt).toLowerCase().match(/[\p{L}\p{M}]+/gu) ?? [];
  // Stays in the order of `plots`, because the filter below finds a plot's score by its place.
  const scores = plots.map((plot) => asksFor(idea, plot));
  const best = Math.max(...scores);
  // With scores 0, 2, 1, 2 the draw is between the second and the fourth plot. If nothing matched,
  // `best` is 0 and all plots are level, so those with the theme 'bedtime' are left out. They can
  // still win when a word asks for them.
  return pick(plots.filter((plot, place) => scores[place] === best && (best > 0 || !plot.themes.includes('bedtime'))), draw);
}
