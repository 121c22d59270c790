/*
 * Checks which learning destinations, and in what order, are offered at a given age. An unknown
 * age (null) must give the same list as the age of 3.
 */
import { expect, test } from 'vitest';
import { learningDestinations, learningForAge } from './learningDestinations';

test.each([
  [2, 'maths abc draw family'],
  [3, 'maths abc hindi numbers draw family'],
  [null, 'maths abc hindi numbers draw family'],
  [4, 'maths abc hindi numbers draw reading family'],
  [6, 'maths abc hindi numbers draw reading family'],
  [7, 'maths abc draw family'],
])('at the age of %s the Learning Zone offers %s', (age, offered) => {
  expect(
    learningDestinations
      .filter(({ id }) => learningForAge(id, age))
      .map(({ id }) => id)
      .join(' '),
  ).toBe(offered);
});
