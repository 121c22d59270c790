/*
 * Checks the moves of letter practice and the layout numbers for a few windows. Both functions are
 * pure, so a test plays moves from a fresh start or hands in a window, and compares the result.
 */
import { expect, test } from 'vitest';
import { letterRoom, practiceStart, practiseLetters, type LetterMove } from './letterPractice';

/**
 * Plays the moves in order from the first letter in reading mode; without moves it gives the start
 * itself.
 */
const after = (...moves: LetterMove[]) => moves.reduce(practiseLetters, practiceStart(false));

test('the voice speaks only when asked, and any move ends it', () => {
  expect(after()).toMatchObject({ speaking: false });
  expect(after({ type: 'listen' }, { type: 'listen' })).toMatchObject({ speaking: true, listens: 2 });
  // Each of these follows a `listen`, because a voice that was never on would prove nothing.
  const moves: LetterMove[] = [{ type: 'next', letters: 9 }, { type: 'previous' }, { type: 'letter', place: 3 }, { type: 'mode', writing: true }, { type: 'letters', page: 0 }, { type: 'help' }];
  for (const move of moves) expect(after({ type: 'listen' }, move), move.type).toMatchObject({ speaking: false });
});

// With 4 letters the last place is 3: from 2 the move goes on, from 3 it stays and opens the
// groups.
test('the last letter leads to the other groups', () => {
  expect(after({ type: 'letter', place: 2 }, { type: 'next', letters: 4 })).toMatchObject({ place: 3, panel: null });
  expect(after({ type: 'letter', place: 3 }, { type: 'next', letters: 4 })).toMatchObject({ place: 3, panel: 'groups' });
});

// Only the named fields are compared. In the first window the picture is the least of 315, 252 and
// 240; in the wide one it is the least of 180, 320 and 122.4, rounded to 122.
test.each([
  [{ width: 360, height: 800, fontScale: 1 }, true, { wide: false, painted: true, pictureSize: 240, compact: false, lettersOnPage: 12 }],
  [{ width: 360, height: 800, fontScale: 1 }, false, { painted: false, pictureSize: 144 }],
  [{ width: 800, height: 360, fontScale: 1 }, true, { wide: true, painted: false, pictureSize: 122, compact: false, lettersOnPage: 9 }],
  [{ width: 360, height: 560, fontScale: 1.4 }, true, { painted: false, compact: true, lettersOnPage: 9 }],
])('in a window of %j a letter has this room', (window, hasPicture, room) => expect(letterRoom(window, hasPicture)).toMatchObject(room));
