/*
 * Checks which screens survive when the set of open addresses changes. Each row gives the stack
 * from the bottom up, the addresses open before and after, and the names that should remain.
 */
import { expect, test } from 'vitest';
import { screensAfterChange } from './screensAfterChange';

const everywhere = ['language', 'counting'];
/**
 * The order matters in these lists: the test takes the first entry as the fresh screen, so
 * "index", "access" and "(tabs)" must lead theirs.
 */
const guest = ['index', 'welcome', ...everywhere];
const reading = ['access', 'stories', ...everywhere];
const waiting = [...reading, 'parent', 'menu'];
const learning = ['(tabs)', 'learn', ...waiting];

test.each([
  ['a sign-out leaves nothing of the family', ['(tabs)', 'menu', 'language'], learning, guest, ['index']],
  ['a sign-in leaves nothing of the visit', ['index', 'language'], guest, learning, ['(tabs)']],
  ['a check takes the child off a learning screen', ['(tabs)', 'menu', 'learn'], learning, waiting, ['access']],
  ['a check leaves the parent where they are', ['(tabs)', 'learn', 'parent'], learning, waiting, ['parent']],
  ['the place where the child waited opens Home itself', ['parent', 'access'], waiting, learning, ['access']],
  ['the family opens around a child who reads', ['access', 'stories'], reading, learning, ['(tabs)', 'stories']],
  ['the parent finds Home beneath their page again', ['parent'], waiting, learning, ['(tabs)', 'parent']],
])('%s', (_, names, before, open, after) => {
  // The last name is the screen on top. With "learn" there and closed by the change, only "access"
  // is left; with "parent" on top, "learn" is dropped from beneath it.
  const stack = { routes: names.map((name) => ({ name })), index: names.length - 1, routeNames: before };
  expect(screensAfterChange(stack, open, { name: open[0]! }).map(({ name }) => name)).toEqual(after);
});
