/*
 * Runs the judge over the real workbook steps and compares its verdicts with a table of sample
 * answers. Each row gives a step id, an answer, the expected overall result and, where the judge
 * reports them, the expected components; a loop turns the rows into separate tests. The tests
 * after the table cover a parent's confirmation, malformed answers and the steps that call for
 * teaching. Since steps and specs come from the content folder, a change of content can break a
 * row here without any change to the judge.
 */
import { expect, test } from 'vitest';
import { workbookInteraction } from '../../content/workbook/specs';
import { stepsForActivity, workbookSteps } from '../../content/workbook/steps';
import type { WorkbookAnswer } from './answer';
import { interpretWorkbookAction } from './judge';
import { workbookSurface } from './surface';

/**
 * The exclamation mark only quiets the type checker: a mistyped id gives undefined, and the test
 * then breaks inside the judge instead of naming the id.
 */
const stepOf = (id: string) => workbookSteps.find((step) => step.id === id)!;
/**
 * Two points that lead from low to high in the picture, as y grows downwards. Cut to its last
 * point by slice(1), the same line is expected to be “uncertain”, because a single point shows no
 * direction.
 */
const upTheStem = [{ x: 200, y: 300 }, { x: 190, y: 150 }];

/** The components follow as “id result”, with a star where they are never marked. */
const cases: readonly (readonly [step: string, answer: WorkbookAnswer | undefined, result: string, components?: string])[] = [
  ['PL02-S02', { part: 'roots' }, 'target'],
  ['PL02-S02', { part: 'leaves' }, 'not_yet'],
  ['PL02-S02', { part: 'not-sure' }, 'not_yet'],
  ['PL02-S02', { part: 'pot' }, 'uncertain'],
  ['PL01-S02', { part: 'leaves' }, 'target'],

  ['PL04-S02', { path: upTheStem }, 'target'],
  ['PL04-S02', { path: upTheStem.slice(1) }, 'uncertain'],
  ['PL04-S02', { pointSequence: ['roots', 'stem'], path: [] }, 'target'],
  ['PL04-S02', { pointSequence: ['roots', 'leaves'] }, 'target'],
  ['PL04-S02', { pointSequence: ['stem', 'roots'], path: upTheStem }, 'not_yet'],

  ['LKG03-S01', { order: ['pick', 'open'] }, 'target'],
  ['LKG03-S01', { order: ['open', 'pick'] }, 'not_yet'],
  ['LKG03-S01', { order: [] }, 'uncertain'],

  ['UKG02-S03', { allocation: [0, 1, 1, 1], values: { total: ['4'] } }, 'target', 'two-groups target, total target'],
  ['UKG02-S03', { allocation: [0, 0, 0, 0], values: { total: ['4'] } }, 'not_yet', 'two-groups not_yet, total target'],
  ['UKG02-S03', { allocation: [0, 1, 0, 1] }, 'uncertain', 'two-groups target, total uncertain'],
  ['UKG02-S03', { allocation: [0, 1, 1], values: { total: ['3'] } }, 'not_yet', 'two-groups not_yet, total not_yet'],

  ['LKG01-S02', { pairing: [0, 1, -1] }, 'target'],
  ['LKG01-S02', { pairing: [0, 0, -1] }, 'not_yet'],
  ['LKG01-S02', { pairing: [0, -1, -1] }, 'not_yet'],
  ['LKG01-S02', { pairing: [0, 1, 2] }, 'not_yet'],
  ['LKG01-S02', { pairing: [0, 1] }, 'uncertain'],

  ['UKG03-S01', { values: { prediction: ['horizontal'] } }, 'target', 'prediction target*'],
  ['UKG03-S01', {}, 'uncertain', 'prediction uncertain*'],
  ['UKG03-S02', { values: { crease: ['vertical'] }, opened: true }, 'target', 'observed-crease target'],
  ['UKG03-S03', { values: { prediction: ['vertical'], crease: ['horizontal'] }, opened: true }, 'target', 'prediction target*, observed-crease target'],
  ['UKG03-S03', { values: { prediction: ['horizontal'], crease: ['vertical'] }, opened: true }, 'not_yet', 'prediction target*, observed-crease not_yet'],
  ['UKG03-S03', { values: { prediction: ['horizontal'], crease: ['horizontal'] } }, 'uncertain', 'prediction target*, observed-crease uncertain'],
  ['UKG03-S03', { values: { crease: ['horizontal'] }, opened: true }, 'uncertain', 'prediction uncertain*, observed-crease uncertain'],

  ['C2A02-S02', { order: ['square', 'star'], values: { position: ['above'] } }, 'target'],
  ['C2A02-S02', { order: ['square', 'star'], values: { position: ['inside'] } }, 'not_yet'],
  ['C2A02-S02', { order: ['star', 'square'], values: { position: ['above'] } }, 'not_yet'],
  ['C2A02-S02', { order: ['square'], values: { position: ['above'] } }, 'uncertain'],

  ['PL06-S01', { observation: 'picture', observed: true, values: { feature: ['leaf'] } }, 'target', 'visible-feature target*'],
  ['PL06-S01', { observation: 'picture', observed: false, values: { feature: ['notseen'] } }, 'unobserved', 'visible-feature uncertain*'],
  ['PL06-S01', { observation: 'real', observed: true, values: { feature: ['leaf'] } }, 'uncertain', 'visible-feature uncertain*'],
  [
    'PL06-S02',
    { observation: 'picture', observed: true, values: { feature: ['stem'], visible: ['seen'], hidden: ['learned'] } },
    'target',
    'visible-feature target*, seen-versus-learned target',
  ],
  [
    'PL06-S02',
    { observation: 'picture', observed: true, values: { feature: ['stem'], visible: ['seen'], hidden: ['seen'] } },
    'not_yet',
    'visible-feature target*, seen-versus-learned not_yet',
  ],
  [
    'PL06-S02',
    { observation: 'picture', observed: false, values: { feature: ['notseen'], visible: ['seen'], hidden: ['learned'] } },
    'unobserved',
    'visible-feature uncertain*, seen-versus-learned target',
  ],

  ['C4A02-S02', { values: { change: ['form'], controls: ['paper', 'gap'] } }, 'target', 'change target, controls target'],
  ['C4A02-S02', { values: { change: ['form'], controls: ['paper'] } }, 'not_yet', 'change target, controls not_yet'],
  ['C4A02-S02', { values: { change: ['form'], controls: ['paper', 'geometry'] } }, 'not_yet', 'change target, controls not_yet'],
  ['C4A02-S02', { values: { change: ['gap'] } }, 'uncertain', 'change not_yet, controls uncertain'],
  ['C4A03-S01', { values: { closed: ['th', 'tu'] } }, 'target', 'closed target'],
  ['C4A03-S01', { values: { closed: ['tu', 'tu'] } }, 'not_yet', 'closed not_yet'],
  ['C2A01-S03', { values: { tens: ['2'], ones: ['8'], total: ['28'] } }, 'target', 'tens target, ones target, total target'],
  ['C2A01-S03', { values: { tens: ['2'], ones: ['8'], total: ['0'] } }, 'not_yet', 'tens target, ones target, total not_yet'],
  ['PL08-S01', { values: { idea: ['pour'] } }, 'not_yet', 'idea not_yet*'],
  ['NUR01-S01', undefined, 'uncertain', 'match uncertain'],
];

// A row without a fourth entry falls back to an empty string, so it also claims that the judge
// reports no components at all. Leaving the entry out for a step that has components makes the
// test fail.
for (const [step, answer, result, components = ''] of cases) {
  // The answer is part of the name, so several rows for one step can be told apart in the output;
  // for a missing answer the name reads “undefined”.
  test(`${step} with ${JSON.stringify(answer)} is ${result}`, () => {
    // An undefined answer is passed on as it is, which covers a step handed in with nothing: the
    // judge reads it as an empty object.
    const judged = interpretWorkbookAction(stepOf(step), answer);
    expect(judged.result).toBe(result);
    // Components are flattened into one string, so their order counts as well. For UKG03-S03 with
    // a guess and the right crease it reads “prediction target*, observed-crease target”: the
    // guess carries unscored and gets the star, the crease doesn't.
    expect(judged.components.map(({ id, result: shown, unscored }) => `${id} ${shown}${unscored ? '*' : ''}`).join(', ')).toBe(components);
  });
}

// Looking at a real plant happens away from the screen, so the judge accepts it only with
// parentConfirmed. The picture rows in the table need no such word.
test('a real plant counts only with a parent’s word', () => {
  const answer: WorkbookAnswer = { observation: 'real', observed: true, parentConfirmed: true, values: { feature: ['leaf'] } };
  // The overall result is unscored because the step is an observation, whatever its spec says;
  // parentReported needs both “real” and the confirmation.
  expect(interpretWorkbookAction(stepOf('PL06-S01'), answer)).toMatchObject({ result: 'target', mode: 'point', unscored: true, parentReported: true });
  // With the confirmation taken back only the flag is looked at here; the matching “uncertain”
  // result is covered by a PL06-S01 row in the table, where parentConfirmed is left out.
  expect(interpretWorkbookAction(stepOf('PL06-S01'), { ...answer, parentConfirmed: false }).parentReported).toBe(false);
});

// Kept or sent answers can have any shape at run time, so the judge has to read them without
// throwing and call them “uncertain”, not wrong.
test('an answer of the wrong shape is no reason to fail', () => {
  // Each field has a type the judge doesn't expect: a number for part, text for lists, an object
  // for allocation, and 1 where only true counts. The double cast is needed because the compiler
  // would refuse such an object.
  const odd = { part: 7, path: 'up', order: 'first', allocation: {}, pairing: null, values: { match: 'same', total: 4 }, opened: 1 } as unknown as WorkbookAnswer;
  // All steps get the same odd answer, so a newly added step is covered as well. The step id is
  // the message, as it would otherwise be unclear which round of the loop failed.
  for (const step of workbookSteps) expect(interpretWorkbookAction(step, odd).result, step.id).toBe('uncertain');
  // A step without a spec is a gap in the content and not a child's mistake, so here an error is
  // wanted, with the step id in its text.
  expect(() => interpretWorkbookAction({ id: 'XX01-S01', activityId: 'XX01', setup: '' }, {})).toThrow('workbook_interaction_missing:XX01-S01');
});

// For PL02 only the first of three steps requires teaching. PL06-S01 shows that an observation
// step doesn't, although it is never marked.
test('a session learns which steps end with a look at the answer', () => {
  const { stepIds, requiresTeaching } = workbookSurface('PL02');
  expect(stepIds).toEqual(['PL02-S01', 'PL02-S02', 'PL02-S03']);
  expect(stepsForActivity('PL02').map(requiresTeaching)).toEqual([true, false, false]);
  expect(workbookInteraction(stepOf('PL06-S01')).kind).toBe('observation');
  expect(requiresTeaching(stepOf('PL06-S01'))).toBe(false);
});
