/*
 * Plays the workshops through one object, as a user of them would: make a state, change it, judge
 * it, draw it. The specs at the top are spread into variants rather than altered, and states are
 * built by replaying operations, so a test reaches only models that those operations allow. Two
 * tables cover the limits and the judgements; the tests after them cover the unanswered jar, the
 * copies and the page text.
 */
import { expect, test } from 'vitest';
import type { WorkshopSpec } from './spec';
import { TembariWorkshops } from './workshops';

const { create, change, evaluate, render, demo } = TembariWorkshops;
/**
 * The prompt holds characters that mean something in markup, which lets the page test see them
 * escaped.
 */
const words = { prompt: 'Is 1 < "2"?', hint: '' };
const parcel: WorkshopSpec = { ...words, kind: 'bundle', target: 13 };
const picnic: WorkshopSpec = { ...words, kind: 'share', total: 6, bowls: 2 };
/**
 * Two wholes of four pieces make a capacity of 8, while three pieces are already the amount asked
 * for.
 */
const quarters: WorkshopSpec = { ...words, kind: 'fraction', pieces: 4, max_wholes: 2, target_num: 3, target_den: 4 };
const tenths: WorkshopSpec = { ...words, kind: 'equivalent', pieces: 10, max_wholes: 1, target_num: 1, target_den: 2 };

/** Each step is an operation with its option, or with how often it is done. */
function build(spec: WorkshopSpec, ...steps: readonly string[]) {
  const state = create(spec);
  for (const step of steps) {
    // “give 0 7” gives to bowl 0 seven times. A dash stands for no option, so that a number of
    // times can follow, as in “add - 40”.
    const [operation = '', option, times = '1'] = step.split(' ');
    for (let time = 0; time < Number(times); time += 1) change(spec, state, operation, option === '-' ? undefined : option);
  }
  return state;
}

// Most rows go one step past a limit and expect the state from before it. The second “unbundle”
// finds no ten left, and of the four odd gives after “give 1” none finds a bowl. “part 7” colours
// eight pieces, and doing it again leaves seven.
test.each([
  ['no more than 29 counters', parcel, ['add - 40'], { ones: 29 }],
  ['nine are no bundle', parcel, ['add - 9', 'bundle -'], { ones: 9, tens: 0 }],
  ['a bundle unfolds', parcel, ['add - 12', 'bundle -', 'unbundle -', 'unbundle -'], { ones: 12, tens: 0 }],
  ['only into bowls that are there', picnic, ['give 1', 'give 2', 'give -1', 'give 1.5', 'give -', 'take 0'], { bowls: [0, 1] }],
  ['only what is in the basket', picnic, ['give 0 7'], { bowls: [6, 0] }],
  ['the last coloured piece is taken back', quarters, ['part 7', 'part 7'], { parts: 7 }],
  ['colours up to a piece', quarters, ['part 7', 'part 2'], { parts: 3 }],
  ['never beyond the wholes', quarters, ['more - 9', 'part 8'], { parts: 8 }],
  ['only yes or no', { ...quarters, stock: 2 }, ['stock maybe'], { stock: null }],
  ['an operation of another kind', picnic, ['add -', 'toString -'], { ones: 0, bowls: [0, 0] }],
])('a model keeps its limits: %s', (_, spec, steps, state) => expect(build(spec, ...steps)).toMatchObject(state));

// Parts are named by place, so “part 4” colours five tenths and “part 2” three quarters. An empty
// misconception marks the rows that must be judged right.
test.each([
  [parcel, ['add - 13'], 'ten-exchange', 'The amount is right.'],
  [parcel, ['add - 13', 'bundle -'], '', 'One ten and 3 ones make 13. Unfolding the bundle would keep the same total.'],
  [parcel, ['add - 12'], 'number-total', 'Your model holds 12.'],
  [{ ...parcel, target: 21 }, ['add - 21', 'bundle - 2'], 'ten-exchange', 'The amount is right.'],
  [picnic, ['give 0 4', 'give 1 2'], 'unequal-groups', 'One bowl has 4 and another has 2.'],
  [picnic, ['give 0 3', 'give 1 3'], '', 'Each bowl has 3. 2 equal groups of 3 make 6.'],
  [picnic, ['give 0 4'], 'unshared-objects', 'There are 2 counters still in the basket.'],
  [tenths, ['part 4'], '', '5/10 and 1/2 reach the same point on equal wholes.'],
  [tenths, ['part 0'], 'fraction-amount', 'Line up the wholes.'],
  [{ ...quarters, unequal: true }, ['part 2'], 'unequal-parts', 'Count alone is not enough.'],
  [{ ...quarters, unequal: true }, ['part 2', 'equal -'], '', 'Your 3 pieces of 1/4 make the requested amount.'],
  [{ ...quarters, stock: 2 }, ['part 2', 'stock yes'], 'quantity-comparison', 'the jar’s 2/4 cup'],
  [{ ...quarters, stock: 2 }, ['part 2', 'stock no'], '', 'Your 3 pieces of 1/4 make the requested amount. You also compared it with the jar.'],
] as const)('%o after %s is judged “%s”', (spec, steps, misconception, feedback) => {
  const result = evaluate(spec, build(spec, ...steps));
  expect(result).toMatchObject({ correct: misconception === '', misconception, ready: true });
  expect(result.feedback).toContain(feedback);
});

test('a right model waits for the answer about the jar', () => {
  // The model is built without the jar, which makes no difference: the answer in the state starts
  // as null in both cases.
  expect(evaluate({ ...quarters, stock: 2 }, build(quarters, 'part 2'))).toMatchObject({ correct: false, ready: false, feedback: 'Your model is ready. Now decide whether the jar holds enough.' });
});

test('what was judged and what a lesson says stay as they were', () => {
  const spec = { ...picnic, start: [2, 1] };
  const state = create(spec);
  const { response } = evaluate(spec, state);
  // The reset returns the very state it was given, so its result can go straight into the next
  // change. The bowls go back to 2 and 1, then the first gets one more.
  change(spec, change(spec, state, 'reset'), 'give', '0');
  // Neither the spec's start nor the earlier response may share its list with the state that moved
  // on to 3 and 1.
  expect([spec.start, response.bowls, state.bowls]).toEqual([[2, 1], [2, 1], [3, 1]]);
});

test('a page shows the model with its buttons, and lets none be used once it is judged', () => {
  const work = build(quarters, 'part 4');
  const open = render(quarters, { work, checked: false });
  expect(open).toContain('<p class="tl-prompt">Is 1 &lt; &quot;2&quot;?</p>');
  // Place 4 colours five of the eight pieces, and this spec draws no cut or jar buttons that could
  // add to the count.
  expect(open.match(/aria-pressed="true"/g)).toHaveLength(5);
  expect(open).toContain('<span>1</span><span>2 whole</span>');
  const closed = render(quarters, { work, checked: true });
  // Comparing the two counts covers each button on the page, including those for starting again
  // and for a clue.
  expect(closed.match(/ disabled>/g)).toHaveLength(closed.match(/<button /g)!.length);
  expect(render(parcel, { work: build(parcel, 'add - 10', 'bundle -'), checked: false })).toContain('1 ten-bundle · 0 loose ones');
  expect(render(picnic, { work: build(picnic, 'give 0 6'), checked: false })).toContain('Basket · 0 left');
  // The fraction kind uses the fallback example, which has nothing to show before the question.
  expect(demo(quarters, false)).toBe('<h3>A different example: one third</h3><p>What needs to be equal when we split a whole?</p>');
});
