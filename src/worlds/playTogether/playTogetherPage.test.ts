/*
 * Checks which addresses may open in the page, which lead home and which are turned down.
 */
import { expect, test } from 'vitest';
import { API_ORIGIN } from '../../api/client';
import { playTogetherVisit } from './playTogetherPage';

// Each path is glued straight onto the origin, so the last two change the host itself. Parsing
// resolves .. and %2e%2e before the folder is compared, while %2f stays in the path and needs its
// own check.
test.each([
  ['/play-together/index.html', 'show'],
  ['/play-together/selfie.html?from=lunch', 'show'],
  ['/app', 'home'],
  ['/app/', 'home'],
  ['/app/parent', 'refused'],
  ['/play-together/../api/learning/account', 'refused'],
  ['/play-together/%2e%2e/app/parent', 'refused'],
  ['/play-together/..%2fapi/learning/account', 'refused'],
  ['/play-together', 'refused'],
  ['.elsewhere.example/play-together/', 'refused'],
  ['@elsewhere.example/play-together/', 'refused'],
])('the address %s after the service’s name: %s', (path, visit) => {
  expect(playTogetherVisit(API_ORIGIN + path)).toBe(visit);
});

test('nothing but pages opens', () => {
  expect(['about:blank', 'javascript:alert(1)', 'no address', 'tel:112'].map(playTogetherVisit)).toEqual(['show', 'refused', 'refused', 'refused']);
});
