/*
 * Makes a title and picks a cover from the words of a story. The script and the chosen language
 * decide on one of three ways of writing, which then selects the column of the word lists, the
 * pattern of word endings and the title phrases. The thing or setting mentioned most and the
 * person who seems to act are sought separately and joined in a title, unless the parent's first
 * line already is one. Where nothing is found, a fixed title and coverKey step in.
 */
import { singleSpaced } from '../../src/lib/singleSpaced';
import { coverKey, type CoverKey } from '../../src/stories/covers/coverKey';
import type { StoryLanguage } from '../../src/stories/storyChoices';
import { plainHindi } from './plainHindi';
import { storySettings, storyThings } from './storyThings';

type Writing = 'english' | 'hindi' | 'hinglish';
/**
 * Where each way of writing stands in an entry of storyThings and storySettings; place 0 holds the
 * cover key.
 */
const columns = { english: 1, hindi: 2, hinglish: 3 } as const;

/** "कुत्ता" has its story as "कुत्ते की कहानी". */
const owner = (word: string) => word.replace(/(?<!य)ा$/, 'े').replace(/आ$/, 'ए').replace(/(?<!y)a$/, 'e');

const titles = {
  english: {
    both: (name: string, thing: string) => `${name} and the ${thing}`,
    name: (name: string) => `A Story about ${name}`,
    thing: (thing: string) => `The ${thing}`,
    none: 'Our Family Story',
  },
  hindi: {
    both: (name: string, thing: string) => `${name} और ${thing}`,
    name: (name: string) => `${name} की कहानी`,
    thing: (thing: string) => `${owner(thing)} की कहानी`,
    none: 'हमारे घर की कहानी',
  },
  hinglish: {
    both: (name: string, thing: string) => `${name} aur ${thing}`,
    name: (name: string) => `${name} ki Kahaani`,
    thing: (thing: string) => `${owner(thing)} ki Kahaani`,
    none: 'Hamare Ghar ki Kahaani',
  },
};

/** Words change at their end: "कुत्ता" is also "कुत्ते" and "कुत्तों", while "हाथ" is no "हाथी". */
const forms = {
  english: (word: string) => `${word.replace(/y$/, '(?:y|ie)')}s?`,
  hinglish: (word: string) => word.replace(/a$/, '(?:a|e|on)'),
  hindi: (word: string) =>
    /ी$/.test(word) ? word.replace(/ी$/, '(?:ी|ियाँ|ियों)') : /[ाआ]$/.test(word) ? word.replace(/[ाआ]$/, '(?:[ाेआए]|ों|ओं|ाँ)') : `${word}(?:ों|ें|ाँ|ओं)?`,
};
/**
 * Counts whole words. \b knows only Latin letters, so the lookarounds refuse a neighbouring letter
 * or vowel sign instead. Text and word both pass through plainHindi to meet in one spelling, and
 * word is read as a pattern, so it must be a valid one.
 */
const times = (text: string, word: string) => plainHindi(text).match(new RegExp(`(?<![\\p{L}\\p{M}])${plainHindi(word)}(?![\\p{L}\\p{M}])`, 'giu'))?.length ?? 0;

/** The one with the highest mark, if any has one. */
function best<Item>(items: readonly Item[], mark: (item: Item) => number) {
  const marked = items.map((item) => ({ item, marks: mark(item) })).filter(({ marks }) => marks > 0);
  // The sort is stable, so among equal marks the earlier item wins.
  return marked.sort((one, other) => other.marks - one.marks)[0]?.item;
}

const noNames = new Set(
  ('i a an the one two he she it they we you his her their my our your this that these those there here then when where who what why how and but so or if as at in on of to for from with ' +
    'no not yes oh all every some once now today tomorrow mr mrs hindi english india monday tuesday wednesday thursday friday saturday sunday diwali holi eid christmas ' +
    'usne isne kisne maine tumne humne hamne sabne unhone ek phir aur par lekin tab jab woh wo yeh ye उस इस किस जिस मैं तुम हम सब आप उन्हों इन्हों किसी दोनों कोई लोगों बच्चों').split(' '),
);

/** English marks names by a capital within a sentence; in Hindi those who do something are followed by "ने". */
function nameIn(text: string, writing: Writing) {
  // In "Yesterday Aarav went" the capital of Aarav follows a small letter and a space, so Aarav is
  // found and Yesterday is not. Before "ने" a word may change its end, so कुत्ते is turned back
  // into कुत्ता.
  const found =
    writing === 'english'
      ? [...text.matchAll(/(?<=[\p{Ll},] )\p{Lu}\p{Ll}+(?![\p{L}\p{M}])/gu)].map(([name]) => name)
      : [...text.matchAll(/(?<![\p{L}\p{M}])([\p{L}\p{M}]+) (?:ने|ne)(?![\p{L}\p{M}])/gu)].map(([, name]) => name!.replace(/े$/, 'ा'));
  const things = new Set([...storyThings, ...storySettings].map((thing) => thing[columns[writing]].toLowerCase()));
  const names = [...new Set(found)].filter((name) => name.length < 30 && !noNames.has(name.toLowerCase()) && !things.has(name.toLowerCase()));
  // In Hindi the restored form may not stand in the text, so the finds themselves are counted;
  // elsewhere each mention counts, even at the start of a sentence.
  return best(names, (name) => (writing === 'hindi' ? found.filter((one) => one === name).length : times(text, name)));
}

/** A title that somebody has already written above the story. */
function headline(text: string) {
  const [first = '', ...rest] = text.trim().split('\n');
  // Needs more text below it, so a story on a single line has no headline.
  return rest.join('').trim() && first.trim().length < 60 && !/[.!?।,:’”"]\s*$/.test(first) ? singleSpaced(first) : undefined;
}

/** A name and a picture for whatever a parent has written. */
export function suggestPresentation(text: string, language: StoryLanguage): { title: string; cover_key: CoverKey } {
  const writing = /\p{Script=Devanagari}/u.test(text) ? 'hindi' : language === 'hi' ? 'hinglish' : 'english';
  // In a longer text a single word tells little.
  const enough = text.length < 300 ? 0.5 : 2;
  // A setting counts half: below 300 characters one mention gives 0.5 and is enough, while a
  // longer text needs four of a setting or two of a thing.
  const thing = best([...storyThings, ...storySettings], (one) => {
    const marks = times(text, forms[writing](one[columns[writing]])) * (storySettings.includes(one) ? 0.5 : 1);
    return marks < enough ? 0 : marks;
  });
  const name = nameIn(text, writing);
  const word = thing?.[columns[writing]];
  const { both, ...only } = titles[writing];
  const title = name && word ? both(name, word) : name ? only.name(name) : word ? only.thing(word) : only.none;
  return { title: headline(text) ?? title, cover_key: thing?.[0] ?? coverKey({ text }) };
}
