/** Finds the pictures in a text: lessons carry theirs as emoji, which devices would each draw differently. */
interface Picture {
  src: string;
  label: string;
}

export type PicturePart =
  | { kind: 'text'; text: string }
  | { kind: 'picture'; token: string; src: string; label: string; /** What an illustrated text shows instead. */ object?: string };

interface PictureOptions {
  illustrated?: boolean;
  /** Where the picture is the question, its name would be the answer. */
  assessmentLabel?: string;
  language?: 'en' | 'hi';
}

/**
 * Keyed by the emoji itself, while the Hindi labels below are keyed by `src`. The sun '☀' stands
 * without its variation selector, because `pictureParts` removes that before it looks anything up.
 */
const ILLUSTRATED_OBJECTS: ReadonlyMap<string, string> = new Map(
  Object.entries({
    '🐈': 'cat', '🐟': 'fish', '🐦': 'bird', '🐘': 'elephant', '🌞': 'sun', '☀': 'sun', '🌙': 'moon', '🌳': 'tree', '🪑': 'chair', '🍌': 'banana',
    '🚗': 'car', '🍎': 'apple', '🥭': 'mango', '🥦': 'broccoli', '⭐': 'star', '🍓': 'strawberry', '🦋': 'butterfly', '📚': 'books',
    '🔵': 'blue-counter', '🟡': 'gold-counter', '🔴': 'rose-counter',
  }),
);

const HINDI_PICTURE_LABELS: ReadonlyMap<string, string> = new Map(
  Object.entries({
    apple: 'सेब', bird: 'चिड़िया', star: 'तारा', sun: 'सूरज', cat: 'बिल्ली', moon: 'चाँद', kite: 'लाल पतंग', plant: 'पौधा', book: 'किताबें', banana: 'केला',
    fish: 'मछली', butterfly: 'तितली', strawberry: 'स्ट्रॉबेरी', chair: 'कुर्सी', car: 'गाड़ी', elephant: 'हाथी', mango: 'आम', broccoli: 'ब्रॉकली',
    water: 'पानी की बूँद', umbrella: 'छाता', tree: 'पेड़', blue: 'नीला गोला', yellow: 'पीला गोला', red: 'लाल गोला', circle: 'गोला',
    triangle: 'त्रिभुज', square: 'वर्ग', spark: 'चमक',
  }),
);

type Table = ReadonlyMap<string, Picture>;

/**
 * Keeps a sign such as `*` in a key from being read as part of the pattern. Only signs with a
 * meaning in patterns are escaped, as the `u` flag rejects needless escapes such as `\-`.
 */
const escaped = (key: string) => key.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/**
 * Keeps the pattern of the last table, recognised by identity: a table that is changed in place
 * would go on using its old pattern. Sharing the pattern between calls does no harm, since
 * `matchAll` works on a copy.
 */
let known: { table: Table; matcher: RegExp } | undefined;

/** Longer keys come first, so that a family of four is not taken for one of three. */
function matcherFor(table: Table) {
  if (known?.table !== table) {
    const keys = [...table.keys()].sort((one, other) => other.length - one.length);
    known = { table, matcher: new RegExp(keys.map(escaped).join('|'), 'gu') };
  }
  return known.matcher;
}

export function pictureParts(text: string, table: Table, { illustrated = false, assessmentLabel, language = 'en' }: PictureOptions = {}): PicturePart[] {
  // Drops the variation selectors, so keys are matched without them. From here on, all positions
  // count in `plain` and not in `text`.
  const plain = text.replaceAll('\uFE0F', '');
  const parts: PicturePart[] = [];
  let end = 0;
  // Adds the words since the last picture, and nothing where two pictures touch or the line begins
  // with one.
  const addText = (until: number) => {
    if (until > end) parts.push({ kind: 'text', text: plain.slice(end, until) });
  };
  // An empty table is passed over, because its pattern would be empty and match at every position,
  // with no picture to be found for it.
  for (const { 0: token, index } of table.size ? plain.matchAll(matcherFor(table)) : []) {
    const { src, label } = table.get(token)!;
    const own = language === 'hi' ? (HINDI_PICTURE_LABELS.get(src) ?? 'तस्वीर') : label;
    const object = illustrated ? ILLUSTRATED_OBJECTS.get(token) : undefined;
    addText(index);
    // An assessment label replaces the name in either language; an empty one counts as none.
    // `object` is left out altogether where there is nothing to show instead.
    parts.push({ kind: 'picture', token, src, label: assessmentLabel || own, ...(object && { object }) });
    // In 'one 🍎 two' the apple is at 4 and is two UTF-16 units long, so `end` becomes 6 and the
    // rest is ' two'.
    end = index + token.length;
  }
  addText(plain.length);
  return parts;
}
