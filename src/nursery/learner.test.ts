/*
 * Goes through who counts as a nursery learner, where the nursery entry leads and which address a
 * set of activity parameters gives.
 */
import { expect, test } from 'vitest';
import { activitiesAddress } from './activitiesAddress';
import { nurseryEntryRoute, nurseryLearner } from './learner';

// A preview decides alone: class-1 beats age 3, and nursery stands even at age 6. Without one, a
// nursery class or age 4 is enough.
test.each([
  ['class-1', 'class-1', 3, false],
  ['nursery', 'nursery', 6, true],
  [null, 'class-1', 4, true],
  [null, 'class-1', 5, false],
  [null, 'nursery', 5, true],
  [null, 'class-1', null, false],
] as const)('preview %s, class %s, age %s: nursery learner %s', (previewClassLevel, classLevel, childAge, learner) => {
  expect(nurseryLearner({ previewClassLevel, classLevel, childAge })).toBe(learner);
});

test('a young child or a nursery class goes to the week, others to their profile', () => {
  expect(nurseryEntryRoute('class-1', 2)).toBe('/this-week');
  expect(nurseryEntryRoute('nursery', null)).toBe('/this-week');
  expect(nurseryEntryRoute('class-1', 5)).toBe('/parent?section=profile');
});

// A filled week wins over number, an empty one gives way to it, and a collection leads elsewhere
// even with a week.
test.each([
  [{}, '/little-activities'],
  [{ number: '3' }, { pathname: '/little-activities', params: { week: '3' } }],
  [{ week: '2', number: '5' }, { pathname: '/little-activities', params: { week: '2' } }],
  [{ week: '', number: '5' }, { pathname: '/little-activities', params: { week: '5' } }],
  [{ week: '2', collection: 'counting' }, '/learn'],
])('%j leads to %j', (parameters, address) => expect(activitiesAddress(parameters)).toEqual(address));
