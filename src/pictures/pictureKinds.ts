const kindsByKey = (rows: Readonly<Record<string, string>>): ReadonlyMap<string, string> =>
  new Map(Object.entries(rows).flatMap(([kind, keys]) => keys.split(' ').map((key) => [key, kind] as const)));

/** The keys that lead to each kind of object. An emoji counts with and without its variation selector. */
const OBJECT_KIND_ALIASES = kindsByKey({
  star: '⭐ icon-2b50',
  sprout: '🌱 plant',
  car: '🚗',
  elephant: '🐘',
  broccoli: '🥦 icon-1f966',
  cup: '☕ ☕️',
  map: '🗺 🗺️',
  kite: '🪁 icon-1fa81',
  square: '■',
  triangle: '▲',
  circle: '●',
  'blue-counter': '🔵',
  'yellow-counter': '🟡',
  'red-counter': '🔴',
  fish: '🐟 🐠',
  butterfly: '🦋 icon-1f98b',
  berry: '🍓 strawberry icon-1f353',
  grape: '🍇 grapes icon-1f347',
  lotus: '🪷 icon-1fab7',
  sun: '☀️ ☀ sunny',
  moon: '🌙',
  egg: '🥚 icon-1f95a',
  umbrella: '☂️ ☂',
  bus: '🚌',
  house: '🏠',
  sponge: '🧽 icon-1f9fd',
  paint: '🎨 palette',
  nest: '🪺 icon-1faba',
  orange: '🍊 icon-1f34a',
  apple: '🍎',
  banana: '🍌',
  mango: '🥭',
  flower: '🌸 icon-1f338',
  stone: '🪨 icon-1faa8',
  water: '💧',
  bird: '🐦',
  rabbit: '🐇 🐰',
  basket: '🧺',
  book: '📖 book-single',
  block: '🧱 counting-block',
  toy: '🧸',
  cat: '🐈 🐱',
  dog: '🐕 🐶',
  tree: '🌳',
  leaf: '🍃',
  spoon: '🥄',
  shoe: '👟',
  hat: '🎩',
  chair: '🪑',
  crayon: '🖍',
});

/** The kind of object that a key of an activity means. Keys without a kind of their own pass through. */
export const learningObjectKind = (key: string) => OBJECT_KIND_ALIASES.get(key) ?? key;

const NOUN_PICTURE_KINDS = kindsByKey({
  apple: 'apple सेब',
  banana: 'banana केला',
  mango: 'mango आम',
  cat: 'cat बिल्ली',
  dog: 'dog कुत्ता',
  fish: 'fish मछली',
  bird: 'bird चिड़िया',
  ball: 'ball गेंद',
  book: 'book किताब',
  chair: 'chair कुर्सी',
  sun: 'sun',
  moon: 'moon',
  hat: 'hat',
  cup: 'cup',
  tin: 'tin',
  pin: 'pin',
  pen: 'pen कलम',
  mat: 'mat',
  map: 'map',
  cot: 'cot',
  house: 'house घर मकान',
  sprout: 'plant',
  lotus: 'कमल',
  flower: 'फूल',
  water: 'जल',
});

const EMOJI_PICTURE_KINDS = kindsByKey({
  dog: '🐕 🐶',
  rabbit: '🐇 🐰',
  cat: '🐈 🐱',
  car: '🚗',
  chair: '🪑',
  banana: '🍌',
  fish: '🐟 🐠',
  bird: '🐦',
  elephant: '🐘',
  broccoli: '🥦',
  apple: '🍎',
});

/** The kind of object that an answer such as "a cat", "किताब" or "🐟" names, if a picture can show it. */
export function nounPictureKind(text: string): string | undefined {
  const word = text.toLowerCase().replace(/^an? /, '').trim();
  return NOUN_PICTURE_KINDS.get(word) ?? EMOJI_PICTURE_KINDS.get(text.trim());
}
