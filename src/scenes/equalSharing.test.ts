/*
 * Follows sharing from the task to the child's answer: which scenes can be shared, how placements
 * are judged and changed, and what the response store keeps. The first tests are plain calls on
 * small tasks. The last one drives a single store, and each of its steps depends on those before
 * it.
 */
import { expect, test } from 'vitest';
import { dropSharedObject, emptySharing, evaluateSharing, normalizeSharing, sharingSpec } from './equalSharing';
import { createSharingResponse } from './sharingResponse';

const grapes = { object: 'grape', total: 12, baskets: 2 };
const four = { object: 'apple', total: 4, baskets: 2 };
/**
 * The position in the list is the thing and the value is its basket: sharedAs(7, 5) gives seven
 * zeros and then five ones.
 */
const sharedAs = (...counts: number[]) => counts.flatMap((count, basket) => Array.from({ length: count }, () => basket));

// The total must be a whole number from 1 to 30, with 2 to 4 baskets and nothing left over. 31 is
// over the limit, one friend is too few, and 8 for 3 would leave 2.
test.each([
  [12, 2, true],
  [30, 3, true],
  [12, 5, false],
  [31, 2, false],
  [0, 2, false],
  [6, 1, false],
  [8, 3, false],
  [2.5, 2, false],
])('%d things for %d friends can be shared: %s', (total, friends, possible) => {
  expect(sharingSpec({ kind: 'share', object: '', total, friends })).toEqual(possible ? { object: 'grape', total, baskets: friends } : null);
});

// Eleven places for twelve grapes don't fit the task, so the list counts for nothing and all 12
// remain.
test.each([
  ['nothing moved', emptySharing(grapes), { counts: [0, 0], remaining: 12, complete: false, correct: false }],
  ['one basket has more', sharedAs(7, 5), { counts: [7, 5], remaining: 0, complete: true, correct: false }],
  ['both have as many', sharedAs(6, 6), { counts: [6, 6], remaining: 0, complete: true, correct: true }],
  ['a list that is too short', sharedAs(6, 5), { counts: [0, 0], remaining: 12, complete: false, correct: false }],
])('sharing is judged: %s', (_, placements, result) => {
  expect(evaluateSharing(grapes, placements)).toEqual(result);
});

test('a thing goes only where it can lie', () => {
  for (const placements of [[0, 0, 1], [0, 0, 0, 2], [0, 0, 0, 0.5], [0, 0, 0, '1'], 'none', null]) expect(normalizeSharing(four, placements)).toBeNull();
  expect(dropSharedObject(four, [0, null, null, 1], 1, 1)).toEqual([0, 1, null, 1]);
  expect(dropSharedObject(four, [0, null, null, 1], 0, null)).toEqual([null, null, null, 1]);
  // Four things have the indexes 0 to 3 and two baskets the numbers 0 and 1, so each of these
  // moves misses by one and changes nothing.
  for (const [index, basket] of [[0, 2], [4, 0], [-1, 0]] as const) expect(dropSharedObject(four, [0, null, null, 1], index, basket)).toEqual([0, null, null, 1]);
  // Placements that can't be read become an empty tray first, and the move is then made on it.
  expect(dropSharedObject(four, 'broken', 2, 1)).toEqual([null, null, 1, null]);
});

test('a question keeps what the child does with it, and nothing else', () => {
  const response = createSharingResponse();
  let edits = 0;
  const ask = (key: string, disabled = false) => response.ask({ key, spec: four, disabled, onEdit: () => (edits += 1) });
  const held = () => response.current().response;

  ask('run/1');
  // Saved placements are taken only for the question that is being asked.
  response.hydrate('other/1', four, [0, 0, 1, 1]);
  expect(held()).toBeNull();
  response.hydrate('run/1', four, [0, null, null, null]);
  // Three things are still on the tray, so there is nothing to judge yet.
  expect(response.check('run/1')).toBeNull();
  response.change('run/1', [0, 0, 0, 1]);
  // Saved placements that come after the child's own change must not replace it; the check still
  // sees three and one.
  response.hydrate('run/1', four, [null, null, null, null]);
  expect(response.check('run/1')).toMatchObject({ complete: true, correct: false });
  expect(held()).toEqual({ key: 'run/1', placements: [0, 0, 0, 1], checked: false });
  // A new move clears the verdict, which belonged to the old placements.
  response.change('run/1', [0, 0, 1, 1]);
  expect(held()?.checked).toBeNull();

  // A finger that is still down when the next question comes moves nothing there.
  response.drag('run/1', true);
  // Asking the next question doesn't drop the old response; it stays under its own key, and late
  // changes to it are refused.
  ask('run/2');
  response.change('run/1', [1, 1, 1, 1]);
  response.drag('run/1', false);
  expect(response.current()).toEqual({ response: { key: 'run/1', placements: [0, 0, 1, 1], checked: null }, dragging: null });

  // A disabled question takes no changes, and neither does the store when nothing is asked.
  ask('run/2', true);
  response.change('run/2', [0, 0, 1, 1]);
  response.ask(null);
  response.change('run/2', [0, 0, 1, 1]);
  expect(held()?.key).toBe('run/1');
  // The two accepted changes to run/1 are the edits; hydrating, checking and refused changes add
  // none.
  expect(edits).toBe(2);
});
