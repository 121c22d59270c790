import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';

const { rose, honey, earth, teal, violet, cream, peach, sky, leaf } = inks;

export const toolsLooks: Readonly<Record<KindOf<'tools'>, ItemLook>> = {
  dryer: { states: [{}, { on: true }], draw: ({ on }) => path('M-6 -30H8L4 0H-8Z', violet[3]) + path('M-22 -52H14L26 -48V-32L14 -28H-14Q-26 -40 -22 -52Z', violet[2]) + (on ? line('M32 -46H44M32 -40H48M32 -34H44', sky[2], 3) : '') },
  iron: { states: [{}, { on: true }], draw: ({ on }) => path('M-26 -4Q-20 -24 10 -24L27 -4Z', teal[2]) + box(-27, -5, 55, 5, 2, '#94A2AE') + line('M-14 -24Q-14 -36 0 -36H12', teal[3], 6) + (on ? dot(24, -18, 4, '#FFFFFF') + dot(31, -26, 5, '#FFFFFF') : '') },
  soap: { draw: () => box(-19, -17, 38, 17, 8, rose[1]) + oval(0, -12, 10, 4, rose[0]) },
  sponge: { draw: () => box(-20, -18, 40, 12, 4, honey[1]) + box(-20, -8, 40, 8, 3, leaf[2]) },
  dishSoap: { draw: () => path('M-11 -32H11Q15 -16 11 0H-11Q-15 -16 -11 -32Z', leaf[1]) + box(-5, -42, 10, 11, 3, leaf[3]) + dot(0, -15, 7, cream[0]) },
  toothbrush: { states: [{}, { paste: true }], draw: ({ paste }) => line('M-24 -5H24', teal[2], 6) + box(12, -16, 14, 9, 2, cream[0]) + (paste ? oval(19, -18, 7, 4, sky[1]) : '') },
  toothpaste: { draw: () => path('M-22 -16H14V-2H-22Z', cream[0]) + box(-10, -16, 14, 14, 0, rose[2]) + box(14, -14, 9, 10, 2, sky[2]) },
  comb: { draw: () => box(-24, -22, 48, 9, 4, peach[2]) + line('M-19 -14V-2M-11 -14V-2M-3 -14V-2M5 -14V-2M13 -14V-2M20 -14V-2', peach[2], 4) },
  detergent: { draw: () => box(-18, -42, 36, 42, 3, sky[2]) + dot(0, -22, 12, cream[0]) + dot(0, -22, 6, sky[1]) },
  flakes: { draw: () => [[-12, -4], [-3, -3], [7, -4], [14, -5], [-7, -10], [3, -11], [10, -11]].map(([x, y]) => box(x! - 4, y! - 3, 9, 5, 1, sky[0])).join('') },
  peg: { draw: () => path('M-7 -30H-1V0H-5ZM1 -30H7L5 0H1Z', earth[1]) + box(-8, -18, 16, 4, 2, '#94A2AE') },
  torch: { states: [{}, { lit: true }], draw: ({ lit }) => box(-24, -17, 34, 13, 5, rose[2]) + path('M8 -19L24 -24V2L8 -2Z', rose[3]) + oval(24, -11, 4, 13, lit ? honey[0] : '#94A2AE') },
  remote: { draw: () => box(-11, -38, 22, 38, 6, '#4B5262') + dot(0, -30, 4, rose[2]) + dot(-4, -19, 2.5, cream[0]) + dot(4, -19, 2.5, cream[0]) + dot(0, -11, 2.5, cream[0]) },
  candle: { states: [{}, { lit: true }], draw: ({ lit }) => oval(0, -2, 15, 4, honey[3]) + box(-6, -28, 12, 26, 3, cream[0]) + line('M0 -28V-33', '#2E2A3B', 2) + (lit ? `<g class="flickers">${path('M0 -46Q7 -36 0 -31Q-7 -36 0 -46Z', honey[1])}</g>` : '') },
};
