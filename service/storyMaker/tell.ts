/*
 * Tells a family story from a plot, a cast and a source of chance. The parts are given out first;
 * then tries, ideas and helping deeds are shuffled like cards and dealt to the people, and each
 * line is chosen by age before its names are filled in. The paragraphs follow a fixed order, and
 * the length decides how many tries there are and whether the worse and later parts are told.
 * Dealing uses the cards up, so the order in which paragraphs are built matters.
 */
import { capital } from '../../src/lib/capital';
import { pick, shuffled } from '../../src/lib/shuffle';
import { singleSpaced } from '../../src/lib/singleSpaced';
import type { StoryRole } from '../../src/stories/storyChoices';
import type { StoryWish } from '../../src/stories/studio/familyStoryDraft';
import { loudDeeds, softDeeds } from './deeds';
import type { Kind, Moment, Plot } from './plot';

type Character = StoryWish['cast'][number];

const kinds: Partial<Record<StoryRole, Kind>> = {
  kid: 'young',
  sibling: 'young',
  mother: 'grown',
  father: 'grown',
  paternal_grandfather: 'old',
  paternal_grandmother: 'old',
  maternal_grandfather: 'old',
  maternal_grandmother: 'old',
};
const kindOf = ({ role }: Character): Kind => kinds[role] ?? 'any';

/** Without the full stops of “Mr.” and “K.”, where the voice would take the sentence for ended. */
const nameOf = ({ name }: Character) => singleSpaced(name).replace(/\.(?= |$)/g, '');

/** A child has the first part, one person the idea, some try, and all the others help. */
function share(cast: readonly Character[], tries: number, draw: () => number) {
  // The cast must not be empty: without a kid or a sibling its first person becomes the hero.
  const hero = cast.find(({ role }) => role === 'kid') ?? cast.find(({ role }) => role === 'sibling') ?? cast[0]!;
  const wise = cast.filter((one) => ['old', 'young'].includes(kindOf(one)));
  const thinker = pick(wise.length ? wise : cast, draw);
  const rest = shuffled(cast.filter((one) => one !== hero && one !== thinker), draw);
  // Those without a part come first, so hero and thinker try only when the rest are too few. With
  // just A as hero and B as thinker, three tries go to A, B, A.
  const able = [...new Set([...rest, hero, thinker])];
  return {
    hero,
    thinker,
    triers: Array.from({ length: tries }, (_, place) => able[place % able.length]!),
    helpers: rest.slice(tries),
  };
}

type Cards = { any: Moment[] } & Partial<Record<Kind, Moment[]>>;

const mixed = (choice: Readonly<Partial<Record<Kind, readonly Moment[]>>>, draw: () => number) =>
  Object.fromEntries(Object.entries(choice).map(([kind, moments]) => [kind, shuffled(moments, draw)])) as Cards;

/** Deals each person something to do, mostly what only such a person would, and nothing twice. */
function deal(people: readonly Character[], cards: Cards, draw: () => number) {
  return people.map((person) => {
    const own = cards[kindOf(person)];
    // A draw below 0.75 prefers a card for this kind of person, then comes one for anybody, and at
    // last whatever the own pile still holds. The piles must not run out before the people do,
    // since a missing moment cannot be told.
    const moment = (draw() < 0.75 && own?.pop()) || cards.any.pop() || own!.pop()!;
    return { who: nameOf(person), moment };
  });
}

/** Leads on from one to the next where a name begins, so that not every line begins with one. */
const links = {
  en: { next: ['', 'Then ', 'After that ', 'And then '], but: 'But ', name: /^(?={who} (?!had|was|knew))/ },
  hi: { next: ['', 'फिर ', 'उसके बाद ', 'और फिर '], but: 'पर ', name: /^(?={who} (?:ने|को एक) )/ },
};

const joined = (names: readonly string[], and: string) =>
  names.length < 2 ? names.join('') : `${names.slice(0, -1).join(', ')} ${and} ${names.at(-1)}`;

/** Short sentences one behind the other, a page full at most. */
const gathered = (sentences: readonly string[]) =>
  sentences.reduce<string[]>((paragraphs, sentence) => {
    // At most 299 characters and the space between make 300; a longer sentence stands as a
    // paragraph of its own.
    const last = paragraphs.at(-1);
    return last && last.length + sentence.length < 300 ? [...paragraphs.slice(0, -1), `${last} ${sentence}`] : [...paragraphs, sentence];
  }, []);

export function tell({ soft, told }: Plot, { cast, language, age_band: age, length }: StoryWish, draw: () => number) {
  const telling = told[language];
  const { hero, thinker, triers, helpers } = share(cast, { short: 2, medium: 3, long: 4 }[length], draw);
  const slots: Readonly<Record<string, string>> = {
    ...(telling.details && pick(telling.details, draw)),
    hero: nameOf(hero),
    all: joined(cast.map(nameOf), language === 'hi' ? 'और' : 'and'),
  };
  // Of two wordings in angle brackets the first is for a cast of one, the second for more. A name
  // that is no slot as written, such as {Hero}, takes the value of its small-letter form with a
  // capital.
  const filled = (text: string, who = '') =>
    text
      .replace(/<([^|>]*)\|([^>]*)>/g, cast.length > 1 ? '$2' : '$1')
      .replace(/{(\w+)}/g, (_, slot: string) => (slot === 'who' ? who : (slots[slot] ?? capital(slots[slot.toLowerCase()]!))));
  const say = ([little, bigger, biggest]: Moment, who?: string) =>
    (age === '3-5' ? [little] : age === '9-12' && biggest ? [bigger, biggest] : [bigger]).map((line) => filled(line, who));
  // change gets the line while {who} still stands in it, because the patterns in links look for
  // exactly that.
  const each = (people: readonly Character[], cards: Cards, change = (moment: Moment, _place: number): Moment => moment) =>
    deal(people, cards, draw).flatMap(({ who, moment }, place) => say(change(moment, place), who));

  const { next, but, name } = links[language];
  const deeds = mixed((soft ? softDeeds : loudDeeds)[language], draw);
  // Cards are taken from the end, so in this pile the plot's own help is dealt before the general
  // deeds.
  deeds.any.push(...shuffled(telling.help, draw));
  const paragraphs = [
    ...say(pick(telling.start, draw)),
    ...each(triers, mixed(telling.tries, draw), ([little, bigger, biggest], place) => [
      `${little.replace(name, next[place]!)} ${telling.refrain}`,
      bigger.replace(name, next[place]!),
      biggest,
    ]),
    ...(length === 'short' ? [] : say(telling.worse)),
    ...each([thinker], mixed(telling.idea, draw), ([little, bigger, biggest]) => [little.replace(name, but), bigger.replace(name, but), biggest]),
    ...(helpers.length ? gathered([filled(telling.together), ...each(helpers, deeds)]) : []),
    ...say(telling.works),
    ...(length === 'long' ? say(telling.later) : []),
    ...say(pick(telling.end, draw)),
  ];
  return { title: filled(pick(telling.titles, draw)), text: paragraphs.join('\n') };
}
