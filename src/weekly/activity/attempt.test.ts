/*
 * Walks an attempt through its moves as plain function calls, with no component or service. Each
 * test starts from `asked()`, a begun session standing at question 0, and feeds the state that one
 * move returns into the next. `toBe` shows that a refused move hands back the very same object.
 */
import { expect, test } from 'vitest';
import { begin, check, choose, firstAttempt, nextQuestion, pick, pictureAgain, progressOf, shared, toKindness, toQuestions, toSave, tryAgain } from './attempt';

const asked = () => toQuestions(begin(firstAttempt, 'session', false));

test('a picked choice counts once it is checked, and a wrong one is picked anew', () => {
  const picked = pick(pick(asked(), 0, 3), 2, 3);
  expect(picked).toMatchObject({ selected: null, voice: false, trial: { candidate: 2, submitted: null } });
  const wrong = check(picked, 1, 3);
  expect(wrong).toMatchObject({ selected: 2, correct: false, voice: true });
  expect(pick(wrong, 1, 3)).toBe(wrong);
  expect(check(wrong, 1, 3)).toBe(wrong);
  const right = check(pick(tryAgain(wrong, 3), 1, 3), 1, 3);
  // The retry clears the pick but not the history: `firstResponse` stays at the wrong 2, while the
  // second check raises `responseCount` from 1 to 2.
  expect(right).toMatchObject({ selected: 1, correct: true, trial: { firstResponse: 2, responseCount: 2 } });
  expect(tryAgain(right, 3)).toBe(right);
  expect(pick(asked(), 3, 3).trial.candidate).toBeNull();
});

test('only right answers are kept, and the last question leads outside', () => {
  let state = choose(choose(asked(), 2, 0), 0, 0);
  state = nextQuestion(state, 2);
  expect(state).toMatchObject({ phase: 'questions', question: 1, answers: [0], selected: null, correct: false });
  // Unfair baskets leave `selected` null; fair ones set it to the answer, 1, which `nextQuestion`
  // then stores.
  state = shared(shared(state, false, 1), true, 1);
  expect(state).toMatchObject({ selected: 1, correct: true });
  expect(choose(state, 0, 1)).toBe(state);
  expect(nextQuestion(state, 2)).toMatchObject({ phase: 'away', answers: [0, 1] });
});

test('new pictures ask the question anew, and a second practice saves nothing twice', () => {
  const answered = choose(asked(), 1, 1);
  expect(pictureAgain(answered)).toMatchObject({ selected: null, correct: false });
  const saving = toSave(toKindness(answered));
  expect(toSave(saving)).toBe(saving);
  expect([progressOf(asked(), 3), progressOf(saving, 3)]).toEqual([0.2, 1]);
});
