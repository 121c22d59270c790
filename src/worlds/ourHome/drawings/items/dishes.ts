import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import { contentsOf } from '../../home';
import type { KindOf } from '../../kinds';
import { touchRegion, type ItemLook } from '../look';

const { teal, sky, honey, earth, rose, cream, peach, leaf } = inks;
const steel = ['#EEF2F5', '#C6D0D8', '#94A2AE'] as const;

export const dishesLooks: Readonly<Record<KindOf<'dishes'>, ItemLook>> = {
  plate: { draw: ({ color = teal[1] }) => oval(0, -6, 31, 9, color) + oval(0, -8, 28, 7, '#FFFFFF') + oval(0, -7, 18, 4, cream[2]), states: [{}, { dirty: true }, { sudsy: true }, { wet: true }] },
  pan: { draw: () => line('M24 -12H52', earth[3], 7) + path('M-31 -17H27L22 0H-26Z', '#4B5262') + oval(-2, -17, 29, 7, '#6C7487') },
  pot: { draw: () => path('M-26 -30H26L23 0H-23Z', rose[2]) + oval(0, -30, 26, 6, rose[3]) + line('M-26 -22H-33M26 -22H33', rose[3], 6) },
  lid: { draw: () => path('M-25 0Q-22 -14 0 -14Q22 -14 25 0Z', steel[1]) + dot(0, -17, 5, earth[3]) },
  jar: {
    states: [{ open: false }, { open: true }, { open: true, full: true }],
    draw: (jar, home) => {
      const holds = jar.full || contentsOf(home, jar.id).length > 0;
      const lid = box(-15, -40, 30, 9, 3, honey[2]) + touchRegion('lid', -19, -43, 38, 15);
      return box(-17, -33, 34, 33, 7, sky[0]) + (holds ? box(-14, -22, 28, 19, 5, honey[1]) : '') + (jar.open ? `<g transform="translate(27 29) rotate(14)">${lid}</g>` : lid);
    },
  },
  jug: { states: [{ full: true }, { full: false }], draw: ({ full }) => path('M-16 -42H18L13 0H-13Z', sky[0]) + (full ? path('M-14 -26H15L12 -2H-12Z', sky[1]) : '') + line('M16 -34Q30 -28 14 -12', sky[2], 4) },
  cup: { states: [{}, { full: true }], draw: ({ full }) => path('M-12 -25H12L9 0H-9Z', peach[1]) + (full ? oval(0, -24, 10, 3, sky[1]) : oval(0, -24, 10, 3, peach[3])) + line('M12 -20Q21 -16 10 -7', peach[2], 4) },
  bowl: { states: [{}, { full: true }], draw: ({ full }) => path('M-24 -18H24Q22 0 8 0H-8Q-22 0 -24 -18Z', leaf[2]) + oval(0, -18, 23, 5, full ? sky[1] : leaf[3]) },
  breakfastBowl: { states: [{}, { milk: true }], draw: ({ milk }) => path('M-24 -20H24Q21 0 8 0H-8Q-21 0 -24 -20Z', honey[1]) + oval(0, -20, 23, 6, milk ? '#FFFFFF' : honey[2]) },
  honeyPot: { states: [{}, { full: true }], draw: ({ full }) => path('M-18 -30H18Q25 -14 14 0H-14Q-25 -14 -18 -30Z', earth[2]) + oval(0, -30, 17, 5, full ? honey[1] : earth[3]) },
  spoon: { draw: () => line('M-22 -2L10 -12', steel[2], 4) + oval(15, -14, 9, 6, steel[1]) },
  spatula: { draw: () => line('M-24 -2L6 -12', earth[3], 5) + path('M4 -18L24 -24L26 -12L7 -7Z', steel[2]) },
  ladle: { draw: () => line('M-20 -36L6 -10', steel[2], 5) + path('M-2 -12H26Q24 2 12 2Q0 2 -2 -12Z', steel[1]) },
  colander: { draw: () => path('M-26 -22H26Q22 0 8 0H-8Q-22 0 -26 -22Z', steel[1]) + [-12, -4, 4, 12].map((x) => dot(x, -10, 2, steel[2])).join('') },
};
