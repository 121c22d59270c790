import { HINGLISH_UI_EXTRAS } from './extras';
import { HINGLISH_UI_TABLE } from './table';

const row = (table: Readonly<Record<string, string>>, key: string) => (Object.hasOwn(table, key) ? table[key] : undefined);

/** Sentences that hold a name or a number, so that no table could list them. */
const patterns: readonly [RegExp, string][] = [
  [/^Read (?:it )?with (.+)$/, '$1 ke saath padho'],
  [/^Read (.+)$/, '$1 padho'],
  [/^Week (\d+)$/, 'Week $1'],
  [/^View (\d+) of (\d+)$/, 'Tasveer $1 / $2'],
  [/^Basket (\d+)$/, 'Tokri $1'],
  [/^Begin with (.+)$/, '$1 ke saath shuru karo'],
  [/^Try again\. (.+)$/, 'Phir try karo. $1'],
  [/^(\d+) pieces coloured · each equal piece is (.+)$/, '$1 tukdon mein rang · har barabar tukda $2 hai'],
  [/^(\d+) of (\d+) completed$/, '$2 mein se $1 poori'],
  [/^(\d+) remaining · (\d+) activities$/, '$1 baaki · $2 activities'],
];

/** The Hinglish of an interface text, or the text itself when nobody wrote one. */
export function hinglishUI(text: string) {
  const key = text.trim();
  const known = row(HINGLISH_UI_TABLE, key) ?? row(HINGLISH_UI_EXTRAS, key);
  if (known !== undefined) return text.replace(key, () => known);
  const match = patterns.find(([pattern]) => pattern.test(key));
  return match ? key.replace(...match) : text;
}
