/** One row an opening: the brand's own, and one for each of the ten worlds. */
export interface OpeningTheme {
  en: string;
  hi: string;
  background: string;
  accent: string;
  /** Three characters that cross a world's picture, and how they move. */
  symbols?: string;
  motion?: 'bloom' | 'drift' | 'stomp';
  /** How far down the picture its faces are, 0 to 100: a phone held sideways has room for only a third of it. */
  faces?: number;
}

export const themes: Readonly<Record<string, OpeningTheme>> = {
  tembari: { en: 'Tembari', hi: 'Tembari', background: '#fff8ee', accent: '#ffdb9a' },
  'deruvozo-rera': { en: 'Deruvozo Rera', hi: 'Deruvozo Rera', background: '#462c58', accent: '#ffe9a6', symbols: 'Aब★', motion: 'bloom', faces: 23 },
  'rodavi-diviri': { en: 'Rodavi Diviri', hi: 'Rodavi Diviri', background: '#652f41', accent: '#ffd8a9', symbols: '✦♪◉', motion: 'stomp' },
  'dinosaur-world': { en: 'Dinosaur World', hi: 'Dinosaur ki Duniya', background: '#25372a', accent: '#eddd8c', symbols: '●❧◒', motion: 'stomp', faces: 13 },
  jungle: { en: 'Roza Vudid', hi: 'Jungle', background: '#1d4239', accent: '#d8f29b', symbols: '❧♪◌', motion: 'drift', faces: 40 },
  'harbor-town': { en: 'Zirodu Vovo', hi: 'Bandargaah', background: '#204650', accent: '#c5f3fe', symbols: '≈⚓❋', motion: 'drift', faces: 36 },
  journey: { en: 'Dazaro Vudur', hi: 'Dazaro Vudur', background: '#30482d', accent: '#f8eab2', symbols: '◌●✦', motion: 'bloom', faces: 20 },
  duradovu: { en: 'Duradovu', hi: 'Duradovu', background: '#241e4c', accent: '#e1b8ff', symbols: '◉✦★', motion: 'bloom', faces: 41 },
  space: { en: 'Space World', hi: 'Antariksh', background: '#181a44', accent: '#c6defe', symbols: '✦◉★', motion: 'drift', faces: 21 },
  mechanical: { en: 'Mechanical World', hi: 'Machines', background: '#573e2e', accent: '#ffe4a8', symbols: '⚙◆●', motion: 'stomp' },
  'our-home': { en: 'Our Home', hi: 'Hamara Ghar', background: '#663b42', accent: '#ffe1b0', symbols: '⌂♨♥', motion: 'bloom' },
};
