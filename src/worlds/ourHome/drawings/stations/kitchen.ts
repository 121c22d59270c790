import { inks } from '../../../../pictures/palette';
import { box, dot, line, path } from '../../../../pictures/shapes';
import { contentsOf } from '../../home';
import type { StationLook } from '../look';
import { lightSwitch, storeLook } from './furniture';

const { honey, sky, rose, cream, earth } = inks;
const steel = ['#EEF2F5', '#C6D0D8', '#94A2AE'] as const;

/** Water from a tap whose mouth is at (x, y). */
export const stream = (x: number, y: number, length: number) => box(x - 5, y, 10, length, 5, sky[1]) + `<g class="flows">${line(`M${x} ${y + 4}V${y + length - 4}`, '#FFFFFF', 3, 'stroke-dasharray="6 12"')}</g>`;

export const kitchenStations = {
  fridge: storeLook('fridge'),
  sink: { states: [{}, { sink: true }], draw: ({ state }) => box(8, 52, 133, 24, 8, steel[1]) + box(18, 57, 113, 15, 6, steel[2]) + line('M36 52V14Q36 4 50 4H62V14', steel[2], 8) + (state.sink ? stream(62, 14, 50) : '') },
  board: { draw: () => box(4, 10, 78, 14, 5, earth[1]) + dot(74, 17, 3, earth[3]) },
  hob: { states: [{}, { hob: true }], draw: ({ state }) => box(0, 24, 144, 14, 4, '#4B5262') + [36, 103].map((x) => box(x - 26, 18, 52, 5, 2, '#2E2A3B') + (state.hob ? [-18, -6, 6, 18].map((at) => path(`M${x + at} 8Q${x + at + 6} 16 ${x + at} 20Q${x + at - 6} 16 ${x + at} 8Z`, sky[2])).join('') : '')).join('') },
  oven: {
    states: [{}, { ovenRun: true }, { ovenOpen: true }],
    draw: ({ state }) =>
      box(0, 0, 144, 113, 8, steel[1]) + box(12, 26, 120, 70, 6, state.ovenOpen ? '#3E4353' : state.ovenRun ? honey[2] : '#5C6375') +
      (state.ovenOpen ? line('M16 60H128M16 80H128', steel[2], 3) + box(4, 100, 136, 20, 5, steel[2]) : line('M30 16H114', steel[2], 7)),
  },
  hood: { states: [{}, { hood: true }], draw: ({ state }) => box(50, 0, 50, 54, 4, steel[1]) + path('M40 52H110L144 90H6Z', steel[2]) + box(50, 90, 50, 8, 3, state.hood ? honey[1] : steel[1]) + (state.hood ? `<g class="spins" style="transform-origin:75px 98px">${line('M55 98H95', steel[2], 5)}</g>` : '') },
  pantry: storeLook('pantry'),
  blender: {
    states: [{}, { blendRun: true }],
    holds: ['berries'],
    draw: (home) => {
      const filled = home.state.blendRun || contentsOf(home, 'blender').length > 0;
      return box(14, 54, 46, 28, 8, rose[2]) + path('M16 8H58L52 54H22Z', sky[0]) + (filled ? path('M20 26H54L50 52H24Z', rose[1]) : '') + box(14, 2, 46, 8, 4, rose[3]) + dot(37, 68, 6, home.state.blendRun ? honey[1] : cream[0]) + (home.state.blendRun ? `<g class="spins" style="transform-origin:37px 40px">${line('M28 40q9 -9 18 0', '#FFFFFF', 3)}</g>` : '');
    },
  },
  table: { draw: () => '' },
  chair: { draw: () => '' },
  light1: lightSwitch('light1'),
  cleaningCab: storeLook('cleaningCab'),
  prepCab: storeLook('prepCab'),
  cookwareCab: storeLook('cookwareCab'),
  oatTin: storeLook('oatTin'),
  raisinTin: storeLook('raisinTin'),
} satisfies Record<string, StationLook>;
