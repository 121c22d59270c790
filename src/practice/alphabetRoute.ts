/*
 * Builds the typed link to the alphabet screen, for looking unless writing is asked for.
 */
import type { AlphabetGroup } from '../content/alphabet/letters';

export const alphabetRoute = (group: AlphabetGroup['id'], write = false) =>
  ({ pathname: '/alphabet-practice', params: { group, mode: write ? 'write' : 'look' } }) as const;
