/** Holds what Varumi says, what the pictures show and what is judged against one another, for every step. */
import { expect, test } from 'vitest';
import type { WorkbookScene } from '../content/workbook/scenes';
import { workbookInteraction, workbookScene } from '../content/workbook/specs';
import { workbookSteps, type WorkbookStep } from '../content/workbook/steps';
import { sum } from '../lib/sum';
import type { WorkbookAnswer } from './answers/answer';
import { interpretWorkbookAction } from './answers/judge';

const languages = ['en', 'hi'] as const;
/**
 * A mistyped id gives undefined despite the type, and the test then fails as soon as it reads the
 * step.
 */
const stepOf = (id: string) => workbookSteps.find((step) => step.id === id)!;
const resultOf = (step: WorkbookStep, answer: WorkbookAnswer) => interpretWorkbookAction(step, answer).result;

/** As “part=choice”, or the cards of an order. Written by a teacher who had only heard the question and seen the picture. */
const solved: Readonly<Record<string, string>> = {
  'PL02-S03': 'soil roots stem',
  'PL03-S01': 'place=bright reason=needs',
  'PL03-S02': 'care=check',
  'PL05-S01': 'plant=same light=different',
  'PL05-S02': 'change=light why=tell',
  'PL07-S02': 'care=check',
  'PL08-S02': 'check=check reason=needs',
  'PL08-S03': 'claim=matches',
  'NUR01-S01': 'match=same',
  'NUR01-S02': 'match=same',
  'NUR01-S03': 'match=same',
  'NUR02-S01': 'quantity=two',
  'NUR02-S02': 'quantity=two',
  'NUR02-S03': 'quantity=one',
  'NUR03-S01': 'action=wave',
  'NUR03-S02': 'action=wave',
  'NUR03-S03': 'action=sleep',
  'LKG02-S01': 'shape0=circle shape1=square shape2=circle shape3=square',
  'LKG02-S02': 'shape0=circle shape1=square shape2=circle shape3=square',
  'LKG02-S03': 'shape0=circle shape1=square shape2=circle shape3=square',
  'LKG03-S01': 'pick open',
  'LKG03-S02': 'place draw',
  'LKG03-S03': 'put close',
  'UKG01-S01': 'colour=yellow pattern=star',
  'UKG01-S02': 'colour=red pattern=stripes',
  'UKG01-S03': 'size=large pattern=dots',
  'UKG02-S01': 'total=4',
  'UKG02-S02': 'total=4',
  'C2A01-S01': 'number=24',
  'C2A01-S02': 'number=36',
  'C2A01-S03': 'tens=2 ones=8 total=28',
  'C2A02-S01': 'circle dot',
  'C2A02-S03': 'dot colour',
  'C2A03-S01': 'visible=colour',
  'C2A03-S02': 'height=see inside=check',
  'C2A03-S03': 'visible=pattern weight=unknown',
  'C3A01-S01': 'length=6',
  'C3A01-S02': 'length=7',
  'C3A01-S03': 'length=6',
  'C3A02-S01': 'difference=2',
  'C3A02-S02': 'difference=4',
  'C3A02-S03': 'squares=3 circles=2',
  'C3A03-S01': 'reason=light detail=dim',
  'C3A03-S02': 'bell=stated person=unknown',
  'C3A03-S03': 'plan=continue evidence=finish',
  'C4A01-S01': 'quarters=A',
  'C4A01-S02': 'greater=half',
  'C4A01-S03': 'half=2 quarters=2 relation=same',
  'C4A02-S01': 'fair=A',
  'C4A02-S02': 'change=form controls=gap,tokens',
  'C4A02-S03': 'result=folded limit=no',
  'C4A03-S01': 'closed=tu,th',
  'C4A03-S02': 'correct=closed evidence=closed',
  'C4A03-S03': 'thursday=matches monday=contradicts saturday=unknown evidence=open',
  'C5A01-S02': 'need=48 packs=5 left=2',
  'C5A01-S03': 'need=30 packs=4 left=2',
  'C5A02-S02': 'before=30 after=30 claim=no',
  'C5A02-S03': 'before=18 after=14 cause=no check=people',
  'C5A03-S02': 'correct=4 why=thirty',
  'C5A03-S03': 'math=yes privacy=calculate',
};

/**
 * Every value becomes a list, even a single one: "closed=tu,th" gives { closed: ['tu', 'th'] } and
 * "care=check" gives { care: ['check'] }. Blanks separate parts, so an id can't contain one.
 */
const valuesOf = (answer: string) => Object.fromEntries(answer.split(' ').map((part) => part.split('=') as [string, string]).map(([id, ids]) => [id, ids.split(',')]));

test('what a teacher answers is right, and nothing else that a child can choose', () => {
  // Only scored steps of these three kinds need a line in the table above; an allocation, for
  // example, is left out.
  const marked = workbookSteps.filter((step) => {
    const { kind, unscored } = workbookInteraction(step);
    return !unscored && ['parts', 'build', 'order'].includes(kind);
  });
  // This holds in both directions: a new scored step without an answer fails, and so does an
  // answer whose step is gone or no longer scored. Sorting keeps the order of the steps out of it.
  expect(Object.keys(solved).sort()).toEqual(marked.map(({ id }) => id).sort());
  for (const step of marked) {
    const answer = solved[step.id]!;
    const { parts, order } = workbookInteraction(step);
    // For an order only the teacher's own sequence is judged; other sequences aren't tried.
    if (order) {
      expect(resultOf(step, { order: answer.split(' ') }), step.id).toBe('target');
      continue;
    }
    const values = valuesOf(answer);
    expect(resultOf(step, { values }), step.id).toBe('target');
    // One part at a time is changed while the others keep the teacher's answer, so a second right
    // choice can't hide behind another part that is wrong.
    for (const { id, choices, max = 1 } of parts) {
      if (max > 1) continue;
      const right = choices.filter((choice) => resultOf(step, { values: { ...values, [id]: [choice.id] } }) === 'target');
      // If the teacher gave several ids for a part, no single choice may be enough, so none may be
      // right. Otherwise exactly one is.
      expect(right.length, `${step.id} ${id}`).toBe(values[id]!.length > 1 ? 0 : 1);
    }
  }
});

/** What a child counts in the picture. */
function counted(scene: WorkbookScene): readonly number[] {
  // Each number returned must be both a correct id and a word in the model speech. A family that
  // falls to the default has nothing to count and so isn't checked.
  switch (scene.family) {
    case 'composition':
      return [sum(scene.groups)];
    case 'place-value':
      // Groups of 2 and 8 give 28, tens first.
      return [10 * scene.groups[0] + scene.groups[1]];
    case 'ruler':
      // The thing needn't start at 0: from 2 to 8 it is 6 long.
      return [scene.end - scene.start];
    case 'pictograph':
      // Counts how many symbols a row needs, not what they stand for: a count of 8 with a key of 2
      // gives 4.
      return scene.mode === 'construct-from-table' ? scene.rows.map(({ count }) => count / scene.key) : [];
    case 'whole-packs': {
      // Packs are bought whole, so the division rounds up. A need of 48 with 10 in a pack takes 5
      // packs and leaves 50 - 48 = 2, the three numbers expected for C5A01-S02.
      const [tables, places, cards, pack] = scene.groups;
      const need = tables * places * cards;
      const packs = Math.ceil(need / pack);
      return [need, packs, packs * pack - need];
    }
    case 'data-and-cause':
      // The first half of the numbers is before the change and the second half after it, so both
      // must be equally long.
      return [sum(scene.numbers.slice(0, scene.numbers.length / 2)), sum(scene.numbers.slice(scene.numbers.length / 2))];
    case 'check-ai-claim':
      // The number of groups comes from the cards and the group size, never from the claim: 24 / 6
      // is 4.
      return [scene.groups[0] / scene.groups[2]];
    default:
      return [];
  }
}

/**
 * Every number that counted() returns for a scored step needs an entry, or the lookup below throws
 * instead of failing with the step's id.
 */
const numerals: Readonly<Record<number, Readonly<Record<'en' | 'hi', string>>>> = {
  2: { en: 'two', hi: 'दो' },
  3: { en: 'three', hi: 'तीन' },
  4: { en: 'four', hi: 'चार' },
  5: { en: 'five', hi: 'पाँच' },
  6: { en: 'six', hi: 'छह' },
  7: { en: 'seven', hi: 'सात' },
  14: { en: 'fourteen', hi: 'चौदह' },
  18: { en: 'eighteen', hi: 'अठारह' },
  24: { en: 'twenty-four', hi: 'चौबीस' },
  28: { en: 'twenty-eight', hi: 'अट्ठाईस' },
  30: { en: 'thirty', hi: 'तीस' },
  36: { en: 'thirty-six', hi: 'छत्तीस' },
  48: { en: 'forty-eight', hi: 'अड़तालीस' },
};

test('a number that can be counted in the picture is the one that is right, and that Varumi says in the end', () => {
  const marked = workbookSteps.filter((step) => !workbookInteraction(step).unscored);
  const numbers = marked.flatMap((step) => counted(workbookScene(step)).map((number) => [step, number] as const));
  for (const [step, number] of numbers) {
    // The correct ids of all parts go into one list, so a number may belong to whichever part asks
    // for it.
    const wanted = workbookInteraction(step).parts.flatMap(({ correct }) => correct);
    // Here the number is claimed, and the claim is right.
    if (step.id !== 'C5A03-S03') expect(wanted, step.id).toContain(`${number}`);
    for (const language of languages) expect(step.speech.model[language].toLowerCase(), step.id).toContain(numerals[number]![language]);
  }
});

/** Enough of a word to know it again when it is said in another form. */
const stemsOf = (label: string) =>
  label
    .toLowerCase()
    .split(' ')
    .map((word) => word.slice(0, /[a-z]/.test(word) ? 4 : 2));

/**
 * The same table, typed for lookup by a choice's id, which is a string: the choice "4" has to be
 * heard as “four”.
 */
const digits: Readonly<Record<string, Readonly<Record<'en' | 'hi', string>>>> = numerals;

test('whoever can’t read yet hears each picture that can be chosen', () => {
  const early = workbookSteps.filter(({ classLevel }) => ['Nursery', 'LKG', 'UKG'].includes(classLevel));
  // The exact count keeps the loop from passing on an empty list if the class names change. Adjust
  // it when early steps are added or removed.
  expect(early).toHaveLength(27);
  for (const step of early) {
    const { kind, parts, order = [] } = workbookInteraction(step);
    // Choices are compared only within their own question: one for each part, or the cards of an
    // order taken together.
    const questions = kind === 'parts' || kind === 'allocation' ? parts.map(({ choices }) => choices) : [order];
    for (const choices of questions) {
      for (const language of languages) {
        const said = step.speech.prompt[language].toLowerCase();
        for (const choice of choices) {
          // Words that all answers share tell none of them apart.
          const others = choices.filter((other) => other !== choice).flatMap((other) => stemsOf(other[language]));
          // With “red star” and “blue star”, “star” drops out and the prompt must contain “red”
          // for the first and “blue” for the second. One stem of its own is enough, but a choice
          // that shares all its words has none left and fails.
          const own = stemsOf(digits[choice.id]?.[language] ?? choice[language]).filter((stem) => !others.includes(stem));
          expect(own.some((stem) => said.includes(stem)), `${step.id}: “${choice[language]}” in “${said}”`).toBe(true);
        }
      }
    }
  }
});

test('after a guess the answer stays open', () => {
  // These words would give the result away after a guess. The 48 barred for C5A01-S01, for
  // instance, is the need asked for in C5A01-S02. Each pattern covers both languages, so a
  // reworded speech may need new words here.
  const tellTales: Readonly<Record<string, RegExp>> = {
    'UKG03-S01': /standing|lying|vertical|खड़ी|लेटी/,
    'C5A01-S01': /forty-eight|not enough|too few|अड़तालीस|कम पड़/,
    'C5A02-S01': /thirty|as many|same|तीस|उतने/,
    'C5A03-S01': /four|चार/,
  };
  for (const [id, telling] of Object.entries(tellTales)) {
    for (const language of languages) expect(stepOf(id).speech.model[language], id).not.toMatch(telling);
  }
  // All parts that it names could be the one.
  expect(stepOf('PL01-S02').speech.model.en).toContain('Leaf, stem or roots');
});
