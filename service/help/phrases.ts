/** Finds phrases in what children say, however a recogniser or a family writes it. */

/** What is written in several ways, written in one: “मां” is “माँ”, “सूसू” is “सुसु”, and “I’m” is “I am”. */
const spellings: readonly (readonly [RegExp, string])[] = [
  [/['’]s\b/g, ' is'], [/['’\u093c\u094d]/g, ''], [/\bim\b/g, 'i am'],
  [/ँ/g, 'ं'], [/ी/g, 'ि'], [/ू/g, 'ु'], [/ई|यि(?!\p{M})/gu, 'इ'], [/सु सु/g, 'सुसु'], [/^में /, 'मैं '],
];
const plain = (text: string) => spellings.reduce((told, [from, to]) => told.replace(from, to), text.toLowerCase().normalize('NFD'));

export const plainWords = (text: string) => plain(text).match(/[\p{L}\p{M}]+/gu) ?? [];

/** A pattern for any of these phrases: `…` is any ending, and between two words it is any others. */
export const anyOf = (phrases: string) => `(?:${plain(phrases).trim().split(/,\s+/).join('|').replaceAll(' … ', ' (?:\\S+ )*').replaceAll('…', '\\S*')})`;

/** Finds such patterns in plain words with a space around each. */
export const finds = (...patterns: readonly string[]) => new RegExp(` (?:${patterns.join('|')})(?= |$)`);
