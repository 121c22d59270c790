import { inks } from '../../../../pictures/palette';
import { box, dot, line, path } from '../../../../pictures/shapes';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';

const { rose, honey, earth, teal, violet, leaf, cream } = inks;

const packet = (colour: string, sign: string): ItemLook => ({ draw: () => path('M-14 -34L-9 -38L-4 -34L0 -38L5 -34L9 -38L14 -34V0H-14Z', cream[2]) + box(-14, -26, 28, 18, 0, colour) + sign });

export const gardenLooks: Readonly<Record<KindOf<'garden'>, ItemLook>> = {
  can: { states: [{ full: true }, { full: false }], draw: ({ full }) => path('M-18 -28H14V0H-18Z', teal[2]) + line('M14 -8L27 -26', teal[3], 6) + line('M-16 -26Q-2 -46 12 -26', teal[3], 5) + (full ? box(-14, -26, 24, 5, 2, '#A9D6EF') : '') },
  seeds: packet(rose[1], dot(0, -17, 6, rose[3])),
  trowel: { draw: () => line('M-24 -4L-6 -12', earth[2], 7) + path('M-8 -19L14 -24L26 -14L14 -6L-4 -7Z', '#94A2AE') },
  birdseed: packet(honey[1], dot(-5, -17, 3, earth[3]) + dot(3, -20, 3, earth[3]) + dot(3, -13, 3, earth[3])),
  bouquet: { draw: () => path('M-9 0L-14 -18H14L9 0Z', leaf[2]) + dot(-12, -28, 9, rose[2]) + dot(2, -35, 9, honey[1]) + dot(14, -26, 9, violet[2]) },
};
