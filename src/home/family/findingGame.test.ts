/*
 * Checks how the finding game's pure functions chain: who is asked for after right and wrong
 * answers, after a look at the names, and in a shorter list.
 */
import { expect, test } from 'vitest';
import { findNext, guess, learnNames, newFindingGame, wanted } from './findingGame';

const people = ['Anita', 'Ravi', 'Nani'];

test('every right answer leads to the next person and round again; a wrong one back to the first', () => {
  let game = findNext(newFindingGame);
  const asked = [wanted(game, people)];
  for (let turn = 0; turn < 3; turn += 1) {
    game = findNext(guess(game, true));
    asked.push(wanted(game, people));
  }
  expect(asked).toEqual(['Anita', 'Ravi', 'Nani', 'Anita']);
  // The right answer moves target from 3 to 4, which is Ravi; the wrong one then resets it to 0.
  game = findNext(guess(findNext(guess(game, true)), false));
  expect(wanted(game, people)).toBe('Anita');
});

test('a look at the names keeps the answer, and one person alone is asked for again', () => {
  const game = findNext(learnNames(guess(findNext(newFindingGame), true)));
  expect(wanted(game, people)).toBe('Ravi');
  // The target is still 1 here, and 1 % 1 is 0.
  expect(wanted(game, ['Anita'])).toBe('Anita');
});
