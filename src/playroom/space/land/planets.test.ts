/*
 * Checks the hand-written tables of planets, homes, creatures and styles against one another, so
 * that a forgotten entry shows up.
 */
import { expect, test } from 'vitest';
import { CREATURES } from './creatures';
import { ALL_ENVS, PLANETS, speciesOf } from './planets';
import { SCENE_STYLE } from './styles';

test('everyone lives on one planet, and every place has its look', () => {
  // Counts distinct creatures: Mercury's eight homes hold four.
  expect(PLANETS.map(({ species }) => species.length)).toEqual([4, 5, 8, 4, 4, 4, 4, 4, 3]);
  // Equality works both ways, so a creature without a home fails too.
  expect(new Set(PLANETS.flatMap(({ species }) => species))).toEqual(new Set(Object.keys(CREATURES)));
  expect(PLANETS[2]!.species[0]).toBe('sea-turtle');
  // Comparing the ids themselves makes a failure name the places without a style.
  expect(ALL_ENVS.map(({ id }) => id).filter((id) => !SCENE_STYLE[id])).toEqual([]);
  // Those where nobody lives stand last, also on each planet.
  expect(ALL_ENVS.map((place) => speciesOf(place).length > 0)).toEqual([...Array(27).fill(true), ...Array(8).fill(false)]);
  expect(PLANETS.map(({ envs }) => envs.length)).toEqual([4, 4, 4, 4, 3, 4, 4, 4, 4]);
});
