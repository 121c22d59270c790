import { inks } from '../../../../pictures/palette';
import { box, dot, line } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { stairs } from './bathroom';
import { lightSwitch, storeLook } from './furniture';

const { earth, honey, peach, leaf, violet, rose, cream } = inks;

const chair = (colour: string, shade: string): StationLook => ({ draw: () => box(6, 0, 64, 62, 12, colour) + box(16, 12, 44, 38, 8, shade) + box(2, 62, 72, 12, 5, shade) + line('M10 74V92M66 74V92', earth[3], 7) });

export const diningRoomStations = {
  platecupboard: storeLook('platecupboard'),
  dinetable: { draw: () => '' },
  seat0: chair(honey[1], honey[2]),
  seat1: chair(peach[1], peach[2]),
  seat2: chair(leaf[1], leaf[2]),
  seat3: chair(violet[1], violet[2]),
  radio: { states: [{}, { radio: true }], draw: ({ state }) => box(0, 22, 104, 60, 10, rose[2]) + dot(32, 52, 20, cream[1]) + box(62, 34, 32, 12, 3, cream[0]) + dot(78, 62, 7, state.radio ? leaf[1] : earth[3]) + (state.radio ? `<g class="bobs">${dot(30, 8, 5, violet[3])}${line('M35 8V-10L44 -6', violet[3], 3)}</g>` : '') },
  'stairs-down': stairs('up'),
  light5: lightSwitch('light5'),
} satisfies Record<string, StationLook>;

/** The front of the table, behind which the diners sit. */
export const tableFront = () => box(0, 0, 561, 22, 11, earth[1]) + box(0, 12, 561, 14, 7, earth[2]) + line('M50 28V116M510 28V116', earth[2], 16);
