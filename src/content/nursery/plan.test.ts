/*
 * Checks the nursery plan for what its types cannot express. `setupFaults` looks at the settings
 * of one activity by its kind, `lineFaults` at one spoken line in both languages, and the first
 * test joins their findings under the activity's id. The second compares the number of activities
 * for each age and week with a fixed table and looks at the core path. The last pins the names of
 * recordings and follows one back to its text.
 */
import { expect, it } from 'vitest';

import type { NurseryActivity, NurseryText } from './activity';
import { nurseryClipId, nurseryCommonLines, nurseryScripts } from './clips';
import { NURSERY_ACTIVITIES } from './plan';
import { nurseryTwins } from './spoken/twins';

// How many activities each age finds in weeks 1 to 6; saved turns are kept under these activities' ids.
const plannedByAge = {
  2: [12, 4, 1, 5, 0, 0],
  3: [21, 19, 12, 18, 19, 16],
  4: [3, 13, 21, 12, 15, 17],
  5: [0, 0, 2, 1, 2, 3],
};

const distinct = (list: readonly unknown[]) => new Set(list).size === list.length;
/**
 * Compares without regard to order, but repeats count: two apples are not the same as one. The
 * copies matter, because `sort` would otherwise reorder the plan's own lists.
 */
const sameThings = (a: readonly string[], b: readonly string[]) => [...a].sort().join() === [...b].sort().join();
const words = (text: string) => text.split(/\s+/).length;

/** Whether a child can foretell the last picture: the row repeats a part of itself. */
function foretells(set: readonly string[]): boolean {
  // At least two pictures must follow the first run of the part. A, B, A, B passes with part 2,
  // since 2 < 3 and both later pictures match those two places before; A, B, A fails, since 2 < 2
  // is false.
  return [2, 3, 4].some((part) => part < set.length - 1 && set.every((key, i) => i < part || key === set[i - part]));
}

function setupFaults(activity: NurseryActivity): string[] {
  // Each rule's name with whether it holds. A kind without a case below adds none and so has no
  // faults here.
  const rules: Record<string, boolean> = {};
  switch (activity.kind) {
    case 'count':
    case 'mix':
    case 'act': {
      const { config } = activity;
      const rounds = 'pairs' in config ? config.pairs : config.targets;
      rules['a line for each round'] = activity.steps.length === rounds.length;
      break;
    }
    case 'find': {
      const { choices, targets } = activity.config;
      rules['a line for each round'] = activity.steps.length === targets.length;
      rules['every target can be chosen'] = distinct(choices) && targets.every((key) => choices.includes(key));
      break;
    }
    case 'position':
      rules['a line for each round'] = activity.steps.length === activity.config.targets.length;
      break;
    case 'sow':
      rules['a line for each round'] = activity.steps.length === 3;
      rules['every target can be chosen'] = activity.config.targets.every((key, i) => activity.config.choices[i]!.includes(key));
      break;
    case 'sort': {
      const { items, bins, mapping } = activity.config;
      // Sorts by colour or size have no mapping, so the basket is read from the key: `red-ball`
      // gives `red`. An unmapped `apple` gives `apple`, which is no basket, and the rule fails.
      const used = items.map((item) => mapping?.[item as keyof typeof mapping] ?? item.split('-')[0]!);
      // The lower limit of two needs no check of its own: both baskets must be used, and an item
      // goes into just one.
      rules['two to sixteen different items fill both baskets'] =
        items.length <= 16 && distinct(items) && sameThings([...new Set(used)], bins);
      break;
    }
    case 'pack': {
      const { items, targets } = activity.config;
      rules['some of the items stay behind'] =
        distinct(items) && targets.length < items.length && targets.every((key) => items.includes(key));
      break;
    }
    case 'sequence':
      rules['the pictures offered are the steps'] = sameThings(activity.config.items, activity.config.targets);
      break;
    case 'halves': {
      const { targets, options } = activity.config;
      rules['every half can be chosen'] = !options || targets.every((key, i) => options[i]?.includes(key));
      break;
    }
    case 'different':
      // Of three pictures, two different keys mean two alike and one odd. Three alike would give
      // 1, all different 3.
      rules['one picture is odd'] = activity.config.sets.every((set) => new Set(set).size === 2);
      break;
    case 'pattern':
      rules['the row tells what comes next'] = activity.config.sets.every((set) => set.length <= 6 && foretells(set));
      break;
    case 'compare': {
      const { sets, which } = activity.config;
      rules['one group wins'] = sets.every((set) => {
        // A tie for the best amount fails: 2, 3, 3 has no single winner for `more`, though it has
        // one for `fewer`.
        const best = which === 'more' ? Math.max(...set) : Math.min(...set);
        return set.filter((amount) => amount === best).length === 1;
      });
      break;
    }
    case 'initial': {
      const { cue, choices, targets } = activity.config;
      // The joined list equals the target only if exactly one choice shares the first letter, so
      // this also proves that the target is offered.
      rules['only the target begins like the clue'] =
        choices.filter((word) => word[0] === cue[0]).join() === targets[0] && !choices.includes(cue);
      break;
    }
    case 'float':
      // The first and third things must float and the second must sink; a fourth may do either.
      rules['its cover, which shows only the second thing under water, is right'] = activity.config.items
        .slice(0, 3)
        .every((key, i) => ['wood', 'leaf'].includes(key) === (i !== 1));
      break;
    case 'puzzle':
      rules['at most sixteen pieces'] = activity.config.cols * activity.config.rows <= 16;
      break;
    case 'pairs':
    case 'memory':
    case 'order': {
      const { config } = activity;
      // `pairs` holds a single set and is wrapped to look like the rounds of `memory`. Each round
      // is checked alone, so a picture may return in a later one.
      const groups = 'pairs' in config ? [config.pairs] : 'sets' in config ? config.sets : [config.items];
      rules['no picture twice'] = groups.every(distinct);
      break;
    }
  }
  return Object.keys(rules).filter((rule) => !rules[rule]);
}

function lineFaults(line: NurseryText): string[] {
  const faults: string[] = [];
  for (const text of [line.en, line.hinglish]) {
    // Straight quotes are refused, so an apostrophe has to be the curly one.
    if (!/^[“A-Z].*[.?!]”?$/.test(text) || /['"]|\s\s/.test(text)) faults.push(`not a tidy sentence: ${text}`);
    if (text.length < 13 || text.length > 52) faults.push(`${text.length} characters: ${text}`);
  }
  // Found by the exact Hinglish line, so whoever changes a line must change the key of its twin
  // too.
  const twin = nurseryTwins[line.hinglish];
  if (!twin) faults.push(`no Devanagari twin: ${line.hinglish}`);
  else if (words(twin) !== words(line.hinglish) || /[A-Za-z]/.test(twin)) faults.push(`another number of words: ${twin}`);
  return faults;
}

it('every activity can be played, finished and heard', () => {
  const faults = NURSERY_ACTIVITIES.flatMap((activity) =>
    [
      ...setupFaults(activity),
      ...[...activity.steps, activity.hint].flatMap(lineFaults),
      ...(activity.title.hinglish && /[.?!]$/.test(activity.learn) ? [] : ['title or aim unfinished']),
    ].map((fault) => `${activity.id}: ${fault}`),
  );
  expect(faults).toEqual([]);
  expect(Object.values(nurseryCommonLines('uvi')).flatMap(lineFaults)).toEqual([]);
});

it('each age finds its whole plan, with a short road through every week', () => {
  expect(distinct(NURSERY_ACTIVITIES.map(({ id }) => id))).toBe(true);
  expect(distinct(NURSERY_ACTIVITIES.map(({ title }) => title.en))).toBe(true);
  // As many as `NurseryConfigs` has kinds, so each is used at least once. A new kind needs an
  // activity and a new number here.
  expect(new Set(NURSERY_ACTIVITIES.map(({ kind }) => kind)).size).toBe(33);

  for (const [age, counts] of Object.entries(plannedByAge)) {
    const weeks = counts.map((_, i) => NURSERY_ACTIVITIES.filter((a) => a.age === Number(age) && a.week === i + 1));
    expect(weeks.map((week) => week.length), `age ${age}`).toEqual(counts);
    for (const week of weeks) {
      const core = week.filter((activity) => activity.core).length;
      // A week with fewer than three activities must be core throughout, and an empty one asks for
      // nothing.
      expect(core, `core activities at age ${age}`).toBeGreaterThanOrEqual(Math.min(3, week.length));
      expect(core, `core activities at age ${age}`).toBeLessThanOrEqual(8);
    }
    // The first week that has anything: for age 5 that is week 3.
    expect(weeks.find((week) => week.length)!.some((activity) => activity.area === 'read'), `age ${age} reads`).toBe(true);
  }
});

it('names a recording by companion, language and the exact line', () => {
  // Written out in full, so that a change to the digest, its cut to 14 digits or the order of the
  // parts fails here before recordings lose their names.
  expect(nurseryClipId('rupo', 'en', 'Tap the flowers. Then play your tune.')).toBe('rupo-en-103d0071315250');
  expect(nurseryClipId('pelu', 'hinglish', 'Basket mein ek apple rakho.')).toBe('pelu-hinglish-849440bb2ef685');

  const apples = NURSERY_ACTIVITIES[0]!;
  expect(nurseryScripts([apples]).get(apples.audio.en.hint)).toEqual({ text: apples.hint.en, companion: 'pelu', language: 'en' });
});
