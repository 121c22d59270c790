/*
 * Plays whole dances on a clock of its own and compares the cues with the moments at which they
 * are due. dance() starts a word and writes down each cue; wait() moves the clock on, and between
 * two waits a test can touch the toy or a letter. The last test follows the box of toys through a
 * full round.
 */
import { expect, test } from 'vitest';
import { createGuide, echoLetter, startDance, stepGuide, touchToy, type Cues, type Guide } from './guide';
import { createToyBox, journey } from './journey';

const frame = 10;

/** A dance whose cues are written down with the moment at which they came. */
function dance(word: string) {
  let now = 0;
  const heard: string[] = [];
  const note = (cue: string) => (...values: unknown[]) => void heard.push([now, cue, ...values].join(' '));
  const cues: Cues = { marked: () => {}, letter: note('letter'), word: note('word'), complete: note('complete'), beat: note('beat'), touched: note('touched'), echoed: note('echoed'), over: note('over') };
  const guide = createGuide(cues);
  startDance(guide, journey.findIndex((visit) => visit.word === word));
  return {
    guide,
    heard,
    wait(until: number) {
      // The clock moves before the guide does, so a cue bears the time at the end of its frame.
      for (; now < until; stepGuide(guide, frame)) now += frame;
    },
  };
}

test('a word is spelled on its beats, spoken whole, and leaves', () => {
  const { heard, wait } = dance('dal');
  wait(12_000);
  // Each letter has 2150 milliseconds, with four beats at fixed moments in them: the second
  // letter's first beat falls on 2150 + 440 = 2590.
  const beats = (letter: number) => [440, 820, 1200, 1900].map((at, beat) => `${letter * 2150 + at} beat ${letter} ${beat}`);
  expect(heard).toEqual([
    '0 letter d', ...beats(0),
    '2150 letter a', ...beats(1),
    '4300 letter l', ...beats(2),
    '6450 complete dal', '6450 word dal',
    `9970 over ${journey.findIndex(({ word }) => word === 'dal')}`,
  ]);
});

const touch = (guide: Guide) => void touchToy(guide);

// The last number is how many milliseconds later the dance ends. A tap holds it for 1150: one at
// 300 lasts until 1450 and one at 800 until 1950, together 1650. A finger that stays renews the
// hold each time it runs out, so letting go at 4000 still leaves it running to 4900, four holds
// after 300.
test.each([
  ['nobody', [], 0],
  ['a tap on the toy', [[300, touch]], 1150],
  ['a second tap too soon after it', [[300, touch], [700, touch]], 1150],
  ['a second tap later', [[300, touch], [800, touch]], 1650],
  ['a finger that stays on the toy', [[300, (guide) => void (guide.hand.held = touchToy(guide))], [4000, ({ hand }) => void (hand.held = false)]], 4 * 1150],
  ['a letter heard again', [[2300, (guide) => echoLetter(guide, 0)]], 950],
  ['a letter tapped twice at once', [[2300, (guide) => echoLetter(guide, 0)], [2500, (guide) => echoLetter(guide, 0)]], 950],
  ['a letter that has not come', [[300, (guide) => echoLetter(guide, 1)]], 0],
  ['fingers on what is leaving', [[9500, (guide) => echoLetter(guide, 1)], [9600, touch]], 0],
] satisfies [string, [number, (guide: Guide) => void][], number][])('%s holds the dance as long as that may', (_, deeds, held) => {
  const { guide, heard, wait } = dance('dal');
  for (const [at, deed] of deeds) {
    wait(at);
    deed(guide);
  }
  wait(20_000);
  // The frame that sees the end of a hold already counts.
  expect(heard.at(-1)).toMatch(new RegExp(`^${9970 + Math.max(0, held - frame)} over`));
});

test('a toy that has danced returns when all others were offered', () => {
  const box = createToyBox();
  const shown = () => box.choices.map((visit) => journey[visit]!.word);
  expect(shown()).toEqual('milk bus mango dog cup auto lime ball roti bag peas pot'.split(' '));
  box.replace(0);
  expect(shown()[0]).toBe('kettle');
  // With the one above these make 68 replacements, as many as there are words beyond the twelve
  // shown. The next one brings back milk, the first that danced.
  for (let dances = 2; dances <= 68; dances += 1) box.replace(box.choices[0]!);
  expect(shown()[0]).toBe('chick');
  box.replace(box.choices[0]!);
  expect(shown()[0]).toBe('milk');
  expect(new Set(shown()).size).toBe(12);
});
