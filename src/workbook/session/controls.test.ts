/*
 * Runs controlsOf over a table of session states and compares the main button it picks. A row
 * gives only what differs from a blank step; the test fills in the rest around a single evidence
 * entry. The rows with a guess set unscored, where an explanation has to be heard before the child
 * goes on.
 */
import { expect, test } from 'vitest';
import { controlsOf } from './controls';
import { noEvidence, type WorkbookEvidence, type WorkbookSessionState } from './evidence';

const heard = { phase: 'answer', promptHeard: true } as const;
const answered = { ...heard, responseLocked: true } as const;
const taught: Partial<WorkbookEvidence> = { helpDelivered: ['feedback'] };

test.each<[string, Partial<WorkbookSessionState>, Partial<WorkbookEvidence>, boolean, string]>([
  ['a step opens', { phase: 'idle' }, {}, false, 'hearStep'],
  ['the voice fails', { phase: 'error' }, {}, false, 'tryVoice'],
  ['Varumi speaks', { phase: 'speaking' }, {}, false, 'pause'],
  ['she waits', { phase: 'paused' }, {}, false, 'resume'],
  ['the child is to answer', heard, {}, false, 'next (not yet)'],
  ['the model came before the question', { phase: 'answer', role: 'model' }, {}, false, 'hearStep'],
  ['a hint was heard', { ...heard, role: 'hint' }, {}, false, 'hearStep'],
  ['the answer is right', answered, { result: 'target' }, false, 'next'],
  ['the answer is not right yet', answered, { result: 'not_yet' }, false, 'tryAgain'],
  ['a guess was made', answered, { result: 'unscored' }, true, 'seeHow'],
  ['a guess was followed up', answered, { result: 'unscored', ...taught }, true, 'next'],
])('once %s, the main button is right', (_, state, evidence, unscored, expected) => {
  // The row is spread last, so it wins over the defaults. One entry is enough because stepIndex
  // stays 0.
  const full = { stepIndex: 0, role: 'prompt', promptHeard: false, responseLocked: false, ...state, evidence: [{ ...noEvidence('NUR01-S01'), ...evidence }] };
  const { main, canGoOn } = controlsOf(full as WorkbookSessionState, { unscored, kind: 'parts' });
  // The main button is 'next' even while an answer is awaited, so canGoOn tells the two apart:
  // heard but unanswered gives 'next (not yet)'.
  expect(main + (main === 'next' && !canGoOn ? ' (not yet)' : '')).toBe(expected);
});
