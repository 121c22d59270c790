/*
 * Tells a great many stories with repeatable random numbers and checks the finished text by rules,
 * not against stored samples. The largest test calls tell directly, so that each plot is met with
 * each cast, language and age. The later ones go through makeStory, to see that a theme brings
 * variety and that an idea leads to the right cover. One test reads the plots' own lines without
 * telling them.
 */
import { expect, test } from 'vitest';
import { STORY_AGES, STORY_LANGUAGES, STORY_LENGTHS, STORY_ROLES, STORY_THEMES, type StoryRole } from '../../src/stories/storyChoices';
import type { StoryWish } from '../../src/stories/studio/familyStoryDraft';
import { makeStory } from './makeStory';
import { plots } from './plots';
import { tell } from './tell';

/** The same numbers for the same seed. */
function drawsOf(seed: number) {
  // The 1 keeps the state from being 0, even for seed 0. From 0 the multiplication below would
  // give 0 for good.
  let state = seed * 7919 + 1;
  // Each state comes from the one before, so the order of the draws matters. Seed 1 starts at
  // 7920, and its first draw is 382306320 / 2147483647, about 0.178. The products stay far below
  // 2^53, so they are exact, and the results lie between 0 and 1.
  return () => (state = (state * 48271) % 2147483647) / 2147483647;
}

/**
 * Two scripts, full stops, a space and a digit, because a name can upset the sentence around it.
 * There are twelve, the size of the largest cast.
 */
const names = ['Zuvi K.', 'ज़ोली', 'Kavoo', 'Mr. Tumtum', 'मिठ्ठन', 'Bablu2', 'Oona', 'रिम्पी', 'Zig', 'Dodo', 'पुपुल', 'Wim'];
/**
 * Gives names by place, so a list of roles can't be longer than `names`.
 */
const castOf = (roles: readonly StoryRole[]) => roles.map((role, place) => ({ name: names[place]!, role }));
/**
 * From one person, who has to do everything alone, to twelve. In ‘one of each role’ the extra
 * child takes the last name, which stays free as long as there are no more than eleven roles.
 */
const casts = {
  'a child alone': castOf(['kid']),
  'a grandmother alone': castOf(['maternal_grandmother']),
  'somebody alone': castOf(['other']),
  'a child and its grandfather': castOf(['paternal_grandfather', 'kid']),
  'a family': castOf(['mother', 'father', 'sibling', 'kid', 'paternal_grandmother']),
  'one of each role': [...castOf(STORY_ROLES), { name: names[11]!, role: 'kid' as const }],
  'twelve friends': castOf(names.map(() => 'other')),
};

test.each(Object.entries(casts))('%s: every story holds together', (_who, cast) => {
  // A set, because one slip in a plot turns up under many seeds. Gathering them shows all the
  // faults of a cast in one run, where an expect in the loop would stop at the first.
  const faults = new Set<string>();
  for (const plot of plots)
    for (const language of STORY_LANGUAGES)
      for (const age_band of STORY_AGES)
        for (let seed = 1; seed <= 12; seed += 1) {
          // Seeds 1, 2, 3 take the places 1, 2, 0, and so on, so each of the three lengths is told
          // with four seeds.
          const length = STORY_LENGTHS[seed % 3]!;
          const { title, text } = tell(plot, { cast, theme: 'custom', theme_prompt: '', language, age_band, length }, drawsOf(seed));
          const fault = (what: string) => faults.add(`${title}: ${what}`);

          // A full stop within a name would end the sentence.
          const called = cast.map(({ name }) => name.replaceAll('.', ''));
          if (title.length > 120 || text.length > 16_000 || text.length < 300) fault(`${text.length} characters`);
          for (const name of called) if (!text.includes(name)) fault(`nothing of ${name}`);
          // The first pattern finds slots and choices that were not filled in, and full stops that
          // ran into other punctuation. The second finds a word said twice with just a space
          // between, as in "the the". Chants pass if they have a comma or a hyphen, like "Ga-ga".
          // The lookarounds mark the ends of a word because \b doesn't know Hindi letters.
          const slip = /[{}<>|]|undefined|\.[.,]/.exec(title + text) ?? /(?<![\p{L}\p{M}])([\p{L}\p{M}]+) \1(?![\p{L}\p{M}])/iu.exec(text);
          if (slip) fault(slip[0]);
          // Shorter paragraphs may come again, as a refrain should: the one in babyTalk has 33
          // characters.
          const long = text.split('\n').filter((paragraph) => paragraph.length > 40);
          if (new Set(long).size < long.length) fault('says something twice');

          // The checks below are about Hindi verbs, whose endings change with the person. English
          // verbs give nothing away.
          if (language === 'en') continue;
          // A verb that goes with the name, or with "I", would tell whether this is a boy or a girl.
          for (const name of called)
            for (const [, after] of text.matchAll(new RegExp(`${name}([^]{0,6})`, 'g')))
              if (!/^( (ने|को|का|की|के|से|पर|में|और)(?![\p{L}\p{M}])|[,।!?’…])/u.test(after!)) fault(`${name}${after}`);
          // जाऊँगा is said by a boy and जाऊँगी by a girl, and the same goes for रहा हूँ and रही
          // हूँ. People in the stories have to say it another way.
          const spoken = /[ूऊ]ँग[ाी]|(रहा|रही|ता|ती|गया|गई|आया|आई) हूँ/.exec(text);
          if (spoken) fault(spoken[0]);
        }
  expect([...faults]).toEqual([]);
});

test('English says "he" and "she" only of people whom the story brings along', () => {
  // One of these must stand in the same line as the pronoun, not just elsewhere in the moment. It
  // is found within longer words too, so "mother" also covers a grandmother.
  const known = /mother|father|brother|boy|king|lady|ladies|man|aunt|uncle|watchman|postman|Mummy/;
  const moments = plots.flatMap(({ told: { en } }) => [
    ...en.start, ...Object.values(en.tries).flat(), en.worse, ...Object.values(en.idea).flat(), ...en.help, en.works, en.later, ...en.end,
  ]);
  // The third line of a moment may be missing, and the default turns it into an empty text that
  // the pattern can search.
  expect(moments.flatMap((moment) => moment.map((line = '') => line)).filter((line) => /\b(he|she|him|his|hers?)\b/i.test(line) && !known.test(line))).toEqual([]);
});

test.each(STORY_THEMES)('the theme "%s" has a new story each time', (theme) => {
  // makeStory is used here because the choice of the plot is part of the variety. Seeds start at
  // 1.
  const told = Array.from({ length: 30 }, (_, seed) =>
    makeStory({ cast: casts['a family'], theme, theme_prompt: 'hm', language: 'hi', age_band: '3-5', length: 'short' }, drawsOf(seed + 1)),
  );
  // Two repeats among the thirty are allowed. The titles below need at least six different ones,
  // and babyTalk has two in Hindi, so a single plot like it would not be enough for a theme.
  expect(new Set(told.map(({ text }) => text)).size).toBeGreaterThan(27);
  expect(new Set(told.map(({ title }) => title)).size).toBeGreaterThan(5);
});

// English, Hindi and Hinglish ideas. पतंगों has a plural ending, so it can be found by its
// beginning but not as a whole word.
test.each([
  ['Going to the moon with a robot', 'rocket'],
  ['मेरे बच्चे को अँधेरे से डर लगता है', 'window'],
  ['Pehla din school ka, thoda nervous hai', 'sun'],
  ['Hathi aur sher jungle mein', 'elephant'],
  ['पतंगों का दिन', 'kite'],
])('the idea "%s" finds its plot', (theme_prompt, cover_key) => {
  // The story is told in English even for a Hindi idea, since the choice of a plot looks at the
  // theme and the idea and not at the language.
  const wish: StoryWish = { cast: casts['a family'], theme: 'custom', theme_prompt, language: 'en', age_band: '6-8', length: 'short' };
  // Eight seeds, because the draw must not matter: plots that tie for the highest score would have
  // to share this cover.
  for (let seed = 1; seed < 9; seed += 1) expect(makeStory(wish, drawsOf(seed)).cover_key).toBe(cover_key);
});
