import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { KindOf } from '../../kinds';
import type { ItemLook } from '../look';

const { rose, honey, earth, teal, violet, cream, peach, sky, leaf } = inks;
const eyes = (y: number) => dot(-5, y, 2, '#2E2A3B') + dot(5, y, 2, '#2E2A3B');

export const toysLooks: Readonly<Record<KindOf<'toys'>, ItemLook>> = {
  ball: { draw: () => dot(0, -18, 18, rose[2]) + path('M-17 -22Q0 -10 17 -22', 'none', `stroke="${cream[0]}" stroke-width="5"`) },
  bear: { draw: () => dot(-10, -40, 6, earth[2]) + dot(10, -40, 6, earth[2]) + oval(0, -12, 15, 13, earth[2]) + dot(0, -30, 13, earth[1]) + eyes(-32) + dot(0, -27, 2.5, '#2E2A3B') },
  duck: { draw: () => path('M-22 -14Q-10 -10 -4 -16H16Q22 0 4 0H-8Q-20 0 -22 -14Z', honey[1]) + dot(8, -24, 11, honey[1]) + dot(11, -27, 2, '#2E2A3B') + path('M18 -25L28 -21L18 -19Z', peach[2]) },
  blocks: {
    states: [{ stack: true }, { stack: false }],
    draw: ({ stack }) => box(-25, -22, 22, 22, 4, rose[2]) + box(1, -22, 22, 22, 4, teal[2]) + (stack ? box(-12, -45, 22, 22, 4, honey[2]) : box(27, -22, 22, 22, 4, honey[2])),
  },
  handdrum: { draw: () => path('M-22 -28H22L16 0H-16Z', rose[2]) + oval(0, -28, 22, 7, cream[1]) + line('M-18 -24L-6 -3M0 -22V-2M18 -24L6 -3', honey[1], 2.5) },
  pinwheel: {
    states: [{}, { turn: true }],
    draw: ({ turn }) =>
      line('M0 0V-30', earth[2], 4) +
      `<g class="${turn ? 'spins' : ''}" style="transform-origin:0 -33px">${[rose[2], honey[2], teal[2], violet[2]].map((fill, index) => path('M0 -33Q2 -50 16 -46L0 -33Z', fill, `transform="rotate(${index * 90} 0 -33)"`)).join('')}</g>`,
  },
  guitar: { states: [{}, { on: true }], draw: () => line('M2 -30L20 -64', earth[3], 8) + dot(-10, -16, 20, honey[2]) + dot(4, -34, 14, honey[2]) + dot(-4, -24, 7, earth[3]) },
  book: { states: [{ open: false }, { open: true }], draw: ({ open }) => (open ? path('M0 -22L-27 -28V-4L0 0L27 -4V-28Z', cream[0]) + line('M0 -22V0M-20 -20L-6 -17M20 -20L6 -17', sky[2], 2) : box(-16, -38, 32, 38, 4, sky[2]) + box(-12, -38, 4, 38, 0, sky[3])) },
  album: {
    states: [0, 1, 2, 3].map((page) => ({ page })),
    draw: ({ page = 0 }) => (page ? path('M0 -24L-29 -30V-4L0 0L29 -4V-30Z', cream[0]) + dot(14, -16, 7, [peach[2], earth[2], leaf[2]][page - 1]!) : box(-19, -34, 38, 34, 4, violet[2]) + dot(0, -18, 8, honey[1])),
  },
};
