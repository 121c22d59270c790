import { readingWords } from './readingWords';

export interface ReadingComparison {
  /** The one word to try again, by its place among the line's words. */
  targetIndex: number | null;
  correct: boolean;
  missing: { word: string; index: number }[];
  /** Too little was understood to say anything about the reading. */
  unclear: boolean;
}

/** How many words two texts share in order, for every pair of their beginnings. */
function sharedWords(expected: readonly string[], heard: readonly string[]) {
  const shared = [heard.map(() => 0).concat(0)];
  for (const [row, word] of expected.entries()) {
    const above = shared[row]!;
    const own = [0];
    for (const [column, other] of heard.entries()) own.push(word === other ? above[column]! + 1 : Math.max(above[column + 1]!, own[column]!));
    shared.push(own);
  }
  return shared;
}

/** The places of the words that were heard. Of a word that comes twice the later one counts. */
function matchedPlaces(expected: readonly string[], heard: readonly string[], shared: number[][]) {
  const matched = new Set<number>();
  let row = expected.length;
  let column = heard.length;
  while (row > 0 && column > 0) {
    if (expected[row - 1] === heard[column - 1]) {
      matched.add((row -= 1));
      column -= 1;
    } else if (shared[row - 1]![column]! >= shared[row]![column - 1]!) row -= 1;
    else column -= 1;
  }
  return matched;
}

/** Whether this word alone was said differently or left out, and everything else stands in its place. */
function isOnlySlip(expected: readonly string[], heard: readonly string[], slip: number) {
  const skipped = expected.length - heard.length;
  if (skipped !== 0 && skipped !== 1) return false;
  // Of two equal neighbours nobody knows which one was left out.
  if (skipped && (expected[slip - 1] === expected[slip] || expected[slip + 1] === expected[slip])) return false;
  return expected.every((word, place) => place === slip || word === heard[place > slip ? place - skipped : place]);
}

/** What a child was asked to read beside what the service has heard. */
export function compareReadingLine(expectedText: string, heardText: string): ReadingComparison {
  const expected = readingWords(expectedText);
  const heard = readingWords(heardText).filter((word) => word !== 'um' && word !== 'uh');
  const shared = sharedWords(expected, heard);
  const matched = matchedPlaces(expected, heard, shared);
  const missing = expected.map((word, index) => ({ word, index })).filter(({ index }) => !matched.has(index));
  const [slip] = missing;
  const single = expected.length > 1 && missing.length === 1 && isOnlySlip(expected, heard, slip!.index);
  return {
    targetIndex: single ? slip!.index : null,
    correct: expected.length > 0 && missing.length === 0 && heard.length === expected.length,
    missing,
    unclear: heard.length === 0 || matched.size / Math.max(expected.length, heard.length) < 0.35,
  };
}
