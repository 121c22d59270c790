/*
 * Checks three lookups that choose artwork: the cover for an activity's id and title, the sheet
 * cell for a kind of thing, and the corner of a friend's drawing. They are plain calls without
 * shared state, so the tests can run in any order.
 */
import { expect, test } from 'vitest';
import { activityCoverKey } from './activityCover';
import { friendCell, hasActivityArtwork, objectCell } from './sheets';

// “All my SENSES take care” holds two of the searched words and gives 4, because senses stands
// before care in the list; “Rain” holds none and gets 6.
test.each([
  ['w1-nursery-notice', 'Our senses', 'garden'],
  ['w2-lkg-notice', 'All my SENSES take care', 4],
  ['w2-lkg-notice', 'My shadow and I', 5],
  ['w3-ukg-notice', 'Take care of a spill', 2],
  ['w3-ukg-notice', 'Oh no, a spill!', 7],
  ['w2-class-2-notice', 'Rain', 6],
  ['w1-ukg-create', '', 2],
  ['w2-ukg-create', '', 3],
  ['w3-ukg-create', '', 0],
  ['w2-class-1-hindi', '', 3],
  ['w4-nursery-numbers', '', null],
  ['w1-class-3-numbers', '', null],
  ['my-w1-lkg-numbers', '', null],
  ['w1-lkg-numbers-2', '', null],
])('%s, “%s”, has cover %s', (id, title, cover) => {
  expect(activityCoverKey({ id, title })).toBe(cover);
});

test('a thing is cut from the first sheet that carries it', () => {
  expect(objectCell('seed')).toEqual({ name: 'learning-props-v2', columns: 3, rows: 2, cell: 5 });
  expect(objectCell('bear')).toEqual(objectCell('toy'));
  expect(objectCell('apple')).toBeNull();
  expect(['apple', 'rabbit', 'shell', 'dragon', 'constructor'].map(hasActivityArtwork)).toEqual([true, true, true, false, false]);
});

// Frame 9 is held at 7, which is column 3 of the second row: left 1308, top 443. Frame 2.7 counts
// as 2.
test('a friend has eight faces', () => {
  expect([friendCell('rabbit'), friendCell('rabbit', 9), friendCell('bird', 2.7), friendCell('bird', 5)]).toEqual([
    { left: 36, top: 0 },
    { left: 1308, top: 443 },
    { left: 886, top: 0 },
    { left: 444, top: 443 },
  ]);
});
