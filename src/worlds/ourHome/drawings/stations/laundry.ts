import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';
import { contentsOf } from '../../home';
import type { StationLook } from '../look';
import { lightSwitch, storeLook } from './furniture';

const { earth, sky, cream, teal, rose, honey, leaf } = inks;
const steel = '#94A2AE';

export const laundryStations = {
  washer: {
    states: [{}, { washRun: true }, { washerOpen: true }],
    holds: ['shirt', 'sock'],
    draw: (home) => {
      const { washRun, washerOpen } = home.state;
      const inside = contentsOf(home, 'washer').map((_, index) => dot(78 + index * 18, 118 + (index % 2) * 14, 9, [rose[2], teal[2], honey[2]][index % 3]!)).join('');
      const drum = washerOpen ? '' : `<g class="${washRun ? 'spins' : ''}" style="transform-origin:88px 118px">${inside || line('M60 122q14 -10 28 0t28 0', sky[2], 4)}</g>`;
      return box(0, 0, 177, 192, 12, cream[0]) + box(0, 0, 177, 40, 12, cream[2]) + dot(88, 118, 52, steel) + dot(88, 118, 43, washerOpen ? '#3E4353' : sky[0]) + drum + (washerOpen ? oval(176, 118, 14, 50, sky[1]) : '') + (washRun ? dot(70, 100, 6, '#FFFFFF') + dot(104, 104, 4, '#FFFFFF') : '');
    },
  },
  washbutton: { states: [{}, { washRun: true }], draw: ({ state }) => dot(26, 17, 14, state.washRun ? leaf[1] : teal[2]) + (state.washRun ? line('M22 12V22M30 12V22', '#FFFFFF', 4) : path('M22 10L33 17L22 24Z', '#FFFFFF')) },
  line: { draw: () => line('M0 20Q175 74 350 20', earth[2], 4) + [46, 111, 173, 238, 302].map((x) => box(x - 3, 30, 6, 18, 2, honey[2])).join('') },
  hamper: storeLook('hamper'),
  drawer: storeLook('drawer'),
  ironboard: { draw: () => path('M0 6Q0 0 10 0H214Q228 2 228 10H0Z', sky[2]) + line('M60 10L150 84M160 10L70 84', steel, 6) },
  detergenttray: { states: [{}, { detergenttray: true }, { detergenttray: true, dose: true }], draw: (home, station) => storeLook('detergenttray').draw(home, station) + (home.state.detergenttray ? oval(26, 26, 18, 4, sky[1]) : '') + (home.state.dose ? dot(20, 22, 5, '#FFFFFF') + dot(30, 20, 6, '#FFFFFF') : '') },
  light4: lightSwitch('light4'),
  linenLower: storeLook('linenLower'),
  pegTin: storeLook('pegTin'),
  flakeTin: storeLook('flakeTin'),
} satisfies Record<string, StationLook>;
