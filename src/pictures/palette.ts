/** The printed inks of the picture book: each hue from light to deep. Light falls from the upper left. */
export const inks = {
  leaf: ['#CDE7B0', '#8FC56B', '#5B9A4B', '#3B6E3C'],
  sky: ['#DDF0FA', '#A9D6EF', '#6BAFD8', '#3A7CAA'],
  honey: ['#FFE9B0', '#FBC95A', '#EBA234', '#B9721F'],
  peach: ['#FFE0CC', '#FBB893', '#EE8C66', '#BE5D42'],
  violet: ['#E7DCF8', '#BFA6E8', '#8D70CB', '#5B4494'],
  teal: ['#CFEBE4', '#86CBBE', '#46A093', '#24695F'],
  rose: ['#FBDCE2', '#F2A7B5', '#DC7088', '#A5435C'],
  earth: ['#F0DCC4', '#D2AC82', '#A97C52', '#6F4C30'],
  night: ['#8C92C4', '#555C9A', '#343A72', '#1F2350'],
  cream: ['#FFFDF8', '#FFF6E6', '#F6E7CD', '#E4CFAE'],
} as const;

/** From light to deep; a crowd uses many of them. */
export const skins = ['#F3CFA9', '#E3B084', '#C98D5E', '#A86C42', '#7F4D2E', '#5E3722'] as const;

export const ink = '#2E2A3B';
export const groundShadow = 'rgba(46, 42, 59, 0.14)';

/** The inks of the counting and science pictures, softer than those of the books around them. */
export const PICTURE_PALETTE = {
  ink: '#24514f',
  green: '#73b79b',
  yellow: '#efbf61',
  rose: '#df9786',
  blue: '#7dbfce',
  violet: '#a799c7',
} as const;
