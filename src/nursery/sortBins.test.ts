/*
 * Checks how a thing's key leads to its basket and how a basket gets its name, including the
 * fallbacks for unmapped things and unknown baskets.
 */
import { expect, it } from 'vitest';
import { sortBinFor, sortBinLabel } from './sortBins';

it('finds the basket of a thing by its mapping, or else by the first part of its key', () => {
  expect(sortBinFor('yellow-flower')).toBe('yellow');
  expect(sortBinFor('leaf', { leaf: 'floats' })).toBe('floats');
  expect(sortBinFor('small-cup', { leaf: 'floats' })).toBe('small');
});

it('names the baskets in both languages', () => {
  expect([sortBinLabel('growing', false), sortBinLabel('growing', true), sortBinLabel('pots', false)]).toEqual(['Living', 'Jeevit', 'pots']);
});
