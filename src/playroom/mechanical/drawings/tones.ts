import { inks } from '../../../pictures/palette';

/** Paints from light to deep. */
type Tones = readonly [string, string, string, string];

export const tones = {
  honey: inks.honey,
  teal: inks.teal,
  rose: inks.rose,
  leaf: inks.leaf,
  sky: inks.sky,
  violet: inks.violet,
  peach: inks.peach,
  earth: inks.earth,
  cream: inks.cream,
  copper: ['#D9825A', '#B4583C', '#8C3E2E', '#6B2C26'],
  iron: ['#E3E8EC', '#B4BFC9', '#84919E', '#56616E'],
} as const satisfies Record<string, Tones>;

export type Tone = keyof typeof tones;

/** Whatever a hand can take hold of has this colour. */
export const handColour = ['#FF9DA6', '#E8505F', '#B8323F'] as const;
export const ink = '#2E2A3B';
export const shadow = 'rgba(46, 22, 24, 0.26)';
