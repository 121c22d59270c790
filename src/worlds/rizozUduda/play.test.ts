/*
 * Plays lessons through `begin` and `move` alone, without a page. Each run starts from a fresh
 * play and hands the play that one move returns to the next. Lessons are won by searching for
 * right moves, then by replaying written moves with their expected answers; the last tests check
 * the mixed carriages and the number of lessons for each age.
 */
import { expect, test } from 'vitest';
import { lessons } from './lessons';
import { beadKinds, begin, move, type Move, type Play } from './play';
import type { Task } from './tasks';

/** Every move that a child could make now. */
function moves(task: Task, play: Play): Move[] {
  const upTo = (count: number) => Array.from({ length: count }, (_, piece) => piece);
  const into = (pieces: number) => upTo(pieces).flatMap((piece) => play.trays.map((_, tray) => ({ piece, tray })));
  const touch = (pieces: number) => upTo(pieces).map((piece) => ({ piece }));
  if (task.mode === 'counting') return [];
  if (task.mode === 'spatial') return into(1);
  if (task.mode === 'fit') return into(task.pieces.length);
  if (task.mode === 'share') return into(task.total);
  // Thirteen pieces without piece 0 leave the hours 1 to 12.
  if (task.mode === 'clock') return touch(13).slice(1);
  if (task.mode === 'order') return touch(task.sequence.length);
  // The child chooses among distinct kinds, so a bead that comes twice in `next` is still one
  // piece here.
  if (task.mode === 'pattern') return touch(beadKinds(task.next).length);
  if (task.mode === 'take') return touch(task.start);
  return touch(('choices' in task ? task.choices : task.values).length);
}

const lesson = (number: number) => lessons[number - 1]!;

test.each(lessons.filter(({ task }) => task.mode !== 'counting'))('$number $title.en is won by right moves alone', ({ task }) => {
  let play = begin(task);
  let right = 0;
  while (!play.won) {
    // `move` returns a new play and leaves the old one as it was, so all candidates can be tried
    // from the same position. The first right one wins: with coins 1, 2 and 5 that pays in ones.
    const next = moves(task, play).map((each) => move(task, play, each)).find(({ answer }) => answer === 'right');
    expect(next, `stuck after ${right} moves`).toBeDefined();
    play = next!.play;
    right += 1;
  }
  expect(move(task, play, { piece: 0 }).answer).toBe('nothing');
});

/** Moves as `piece` or `piece>tray`, each with what it answers. */
test.each([
  [1, 'the tree with many', '0 miss, 1 won'],
  [6, 'a blue bead among the red ones', '1>1 miss, 1>0 right, 1>0 nothing, 2>0 right, 0>1 right, 3>1 won'],
  [10, 'blue before red', '1 miss, 0 right, 1 won'],
  [15, 'the same apple twice', '2 right, 2 nothing, 0 right, 1 right, 3 won'],
  [16, 'a plate that is full', '0>0 right, 1>0 right, 2>0 right, 3>0 miss, 3>1 right, 4>1 right, 5>1 won'],
  [31, 'one sign after the other', '1 miss, 0 right, 0 miss, 1 right, 2 won'],
  [33, 'four pairs', '0 right, 0 right, 0 right, 0 won'],
  [36, 'ten tens', '0 right, 0 right, 0 right, 0 right, 0 right, 0 right, 0 right, 0 right, 0 right, 0 won'],
  [37, 'ones before the ten', '1 ten, 0 right, 0 miss, 1 right, 1 right, 1 right, 1 won'],
  [46, 'paying too much', '2 right, 2 miss, 1 won'],
  [47, 'a wrong hour', '5 miss, 3 won'],
  [49, 'below', '0>1 miss, 0>0 won'],
])('lesson %i: %s', (number, _, told) => {
  const { task } = lesson(number);
  let play = begin(task);
  const answers = told.split(', ').map((each) => {
    const [step] = each.split(' ');
    // A step without `>` leaves `tray` undefined, and `move` then takes tray 0.
    const [piece, tray] = step!.split('>').map(Number);
    const moved = move(task, play, { piece: piece!, tray });
    play = moved.play;
    // The winning move also answers `right`; `won` is written instead to pin down the exact move
    // that ends the game.
    return `${step} ${play.won ? 'won' : moved.answer}`;
  });
  expect(answers.join(', ')).toBe(told);
});

test('a train comes out of the box in another order each time, and a carriage that came too early waits', () => {
  const { task } = lesson(17);
  // A fixed random source makes the shuffle repeatable.
  const play = begin(task, () => 0);
  expect(play.mixed).toEqual([2, 3, 4, 5, 1]);
  expect(move(task, play, { piece: 0 })).toEqual({ play, answer: 'miss' });
  // Carriage 1 lies at index 4 of the mixed row, so piece 4 is the first right one.
  expect(move(task, play, { piece: 4 }).play).toMatchObject({ steps: 1, used: [4] });
});

test('the ages have their games', () => {
  expect([2, 3, 4, 5, 6].map((age) => lessons.filter((each) => each.age === age).length)).toEqual([10, 12, 13, 8, 7]);
});
