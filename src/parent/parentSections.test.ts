/*
 * Checks that unknown or disallowed sections fall back to the dashboard, and that onward addresses
 * come from a fixed set.
 */
import { expect, test } from 'vitest';
import { nextAddress, parentSection } from './parentSections';

// `toString` exists on every plain object by inheritance, so that row fails if the lookup stops
// asking for own keys. The array stands for a query parameter given twice.
test.each([
  ['voice', 'voice'],
  ['invites', 'invites'],
  [undefined, 'dashboard'],
  ['', 'dashboard'],
  ['reviews', 'dashboard'],
  ['toString', 'dashboard'],
  [['voice', 'profile'], 'dashboard'],
])('section %j opens %s', (asked, section) => expect(parentSection(asked, false)).toBe(section));

test('an administrator gets to the reviews', () => expect(parentSection('reviews', true)).toBe('reviews'));

test.each([
  ['reminders', false, '/reminders'],
  ['studio', false, null],
  ['studio', true, '/story-studio'],
  ['explore-rupo', false, null],
  ['explore-rupo', true, '/explore-rupo'],
  ['elsewhere', true, null],
  [undefined, true, null],
])('next %s, learning open %s: %s', (next, open, address) => expect(nextAddress(next, open)).toBe(address));
