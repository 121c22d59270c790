/*
 * Checks which messages reach a parent word for word: whole sentences do, in English or Hindi,
 * while fragments, empty text and stacked causes give way to the fallback.
 */
import { expect, test } from 'vitest';
import { errorSentence } from './errorSentence';

test.each([
  ['Check your connection and try again.', true],
  ['कृपया फिर कोशिश करें।', true],
  ['Failed to fetch', false],
  ['denied', false],
  ['', false],
  ["Call to function 'ExpoSecureStore.set' has been rejected.\n→ Caused by: no space left.", false],
])('%o is said to a parent: %s', (message, said) => {
  expect(errorSentence(new Error(message), 'Please try again.')).toBe(said ? message : 'Please try again.');
});
