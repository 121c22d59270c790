import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { lightSwitch, storeLook } from './furniture';
import { stream } from './kitchen';

const { earth, sky, cream, teal, peach } = inks;
const steel = '#94A2AE';

export const stairs = (arrow: 'up' | 'down'): StationLook => ({
  draw: (_, { width, height }) => {
    const step = height / 5;
    return [0, 1, 2, 3, 4].map((index) => box(index * (width / 5), height - (index + 1) * step, width / 5 + 1, (index + 1) * step, 1, index % 2 ? earth[1] : earth[2])).join('') + `<g transform="translate(20 22)${arrow === 'down' ? ' rotate(180)' : ''}">${dot(0, 0, 15, cream[0])}${line('M0 8V-8M-6 -2L0 -8L6 -2', teal[3], 4)}</g>`;
  },
});

export const bathroomStations = {
  bath: { states: [{}, { tubLevel: 1 }], draw: ({ state }) => path('M0 46H328V70Q320 140 280 140H48Q8 140 0 70Z', cream[0]) + oval(164, 50, 156, 14, state.tubLevel ? sky[1] : cream[2]) },
  shower: { states: [{}, { shower: true }], draw: ({ state }) => line('M10 4H50V18', steel, 6) + path('M34 18H70L80 32H24Z', steel) + (state.shower ? `<g class="flows">${line('M32 36V140M44 36V140M56 36V140M70 36V140', sky[1], 4, 'stroke-dasharray="12 10"')}</g>` : '') },
  tap: { states: [{}, { tap: true }], draw: ({ state }) => line('M8 30H50V42', steel, 9) + box(20, 14, 20, 8, 4, steel) + (state.tap ? stream(50, 42, 54) : '') },
  basin: { states: [{}, { basin: true }], draw: ({ state }) => path('M4 46H159Q150 80 110 80H52Q12 80 4 46Z', cream[0]) + oval(82, 48, 66, 8, sky[0]) + line('M60 44V12Q60 4 74 4H86V14', steel, 7) + (state.basin ? stream(86, 14, 36) : '') },
  rail: { draw: (_, { width }) => line(`M4 8H${width - 4}`, steel, 6) },
  toilet: { states: [{ toilet: true }, { toilet: false }, { flushing: true }], draw: ({ state }) => box(18, 0, 64, 44, 8, cream[0]) + path('M14 50H106Q100 86 78 88V106H40V88Q18 84 14 50Z', cream[0]) + (state.toilet ? oval(60, 50, 44, 9, state.flushing ? sky[2] : sky[1]) + box(18, 8, 60, 34, 10, cream[2]) : oval(60, 48, 48, 9, cream[2])) },
  flush: { draw: () => box(10, 6, 30, 10, 5, steel) },
  paperroll: { states: [{}, { paperroll: true }], draw: ({ state }) => line('M4 6H40', steel, 4) + dot(22, 18, 15, cream[0]) + dot(22, 18, 5, earth[1]) + box(8, 18, 16, state.paperroll ? 60 : 20, 2, cream[1]) },
  'stairs-up': stairs('down'),
  light3: lightSwitch('light3'),
  vanity: storeLook('vanity'),
} satisfies Record<string, StationLook>;

export const bathFront = (water: boolean) => path('M0 58Q164 78 328 58V70Q320 140 280 140H48Q8 140 0 70Z', peach[0]) + (water ? line('M10 62Q164 80 318 62', sky[2], 4) : '');
