/** The words of a text as they are compared when a child reads aloud, and where each of them stands. */

const contractions: readonly [RegExp, string][] = [
  [/\bcan't\b/g, 'cannot'],
  [/\bit's\b/g, 'it is'],
  [/\bi'm\b/g, 'i am'],
  [/\blet's\b/g, 'let us'],
  [/\bcolour/g, 'color'],
  [/\bneighbour/g, 'neighbor'],
];

/** Vowel signs and other marks stay with their letters. */
const word = /\p{L}[\p{L}\p{M}]*(?:'\p{L}[\p{L}\p{M}]*)*/gu;

export function readingWords(text: string): string[] {
  const plain = text.normalize('NFC').replace(/[\u200c\u200d]/g, '').toLowerCase().replace(/[‘’]/g, "'");
  return contractions.reduce((given, [form, whole]) => given.replace(form, whole), plain).match(word) ?? [];
}

export interface ReadingWordSpan {
  /** Without the quotes and punctuation around it. */
  word: string;
  /** As it is written. */
  raw: string;
  at: number;
  endAt: number;
  /** How many words of comparison come before it. */
  index: number;
  /** Its own among them; none for a number. */
  readingIndices: number[];
}

export function readingWordSpans(text: string): ReadingWordSpan[] {
  let index = 0;
  return [...text.matchAll(/\S+/g)].flatMap(({ 0: raw, index: at }) => {
    const first = index;
    const count = readingWords(raw).length;
    index += count;
    const [core] = /[\p{L}\p{M}\p{N}](?:.*[\p{L}\p{M}\p{N}])?/su.exec(raw) ?? [];
    if (core === undefined) return [];
    return [{ word: core, raw, at, endAt: at + raw.length, index: first, readingIndices: Array.from({ length: count }, (_, own) => first + own) }];
  });
}
