/** What a drawn cover can show. */
export const COVER_KEYS = [
  'moon', 'rocket', 'kite', 'garden', 'rain', 'frog', 'forest', 'rabbit', 'elephant', 'lion', 'bird',
  'ocean', 'boat', 'bridge', 'hat', 'window', 'family', 'train', 'balloon', 'turtle', 'sun', 'butterfly',
] as const;
export type CoverKey = (typeof COVER_KEYS)[number];

/** Whatever is known of a story, from its title to its words. */
export interface CoverStory {
  id?: string;
  title?: string;
  /** One of the keys; anything else, like "auto", leaves the choice to the words. */
  cover_key?: string | null;
  theme?: string;
  description?: string;
  text?: string;
  lines?: readonly string[];
  parts?: readonly { text?: string }[];
}

/** The first rule that fits a text wins. English words count whole, also with an s; Hindi stems count anywhere. */
const rules: readonly (readonly [key: CoverKey, english: string, hindi: string])[] = [
  ['rocket', 'rocket|space|astronaut', 'रॉकेट|अंतरिक्ष'],
  ['moon', 'moon|night|bedtime|sleep|star', 'चाँद|चंदा|चांद|तारे|तारा|रात|नींद'],
  ['kite', 'kite', 'पतंग'],
  ['frog', 'frog|puddle', 'मेंढक|पोखर'],
  ['elephant', 'elephant', 'हाथी'],
  ['lion', 'lion|tiger', 'शेर|सिंह'],
  ['rabbit', 'rabbit|bunny', 'खरगोश'],
  ['turtle', 'turtle|tortoise', 'कछुआ'],
  ['bird', 'bird|sparrow|crow|parrot', 'चिड़िया|कौआ|तोता|पक्षी'],
  ['butterfly', 'butterfly', 'तितली'],
  ['train', 'train', 'रेल|गाड़ी'],
  ['balloon', 'balloon', 'गुब्बार'],
  ['boat', 'boat|sail', 'नाव|जहाज़'],
  ['bridge', 'bridge', 'पुल'],
  ['hat', 'hat', 'टोपी'],
  ['window', 'window', 'खिड़की'],
  ['rain', 'rain|drop|umbrella', 'बारिश|बूंद|बरसात'],
  ['ocean', 'sea|ocean|fish', 'समुद्र|मछली'],
  ['garden', 'seed|plant|flower|garden|grow', 'बीज|पौध|फूल|बगीच'],
  ['forest', 'forest|wood|tree', 'जंगल|पेड़'],
  ['sun', 'sun|morning', 'सूरज|सुबह'],
];
const patterns = rules.map(([key, english, hindi]) => [key, new RegExp(`\\b(?:${english})s?\\b|${hindi}`, 'i')] as const);

const themes = new Map<string | undefined, CoverKey>([
  ['bedtime', 'moon'],
  ['kindness', 'garden'],
  ['adventure', 'forest'],
  ['courage', 'lion'],
  ['friendship', 'rabbit'],
  ['family', 'family'],
]);

export function coverKey({ cover_key: chosen, title, theme, description, text, lines, parts }: CoverStory = {}): CoverKey {
  const known = COVER_KEYS.find((key) => key === chosen);
  if (known) return known;
  for (const words of [title, theme, description, text, lines?.join(' '), parts?.map((part) => part.text ?? '').join(' ')]) {
    const match = words && patterns.find(([, pattern]) => pattern.test(words));
    if (match) return match[0];
  }
  return themes.get(theme) ?? 'family';
}
