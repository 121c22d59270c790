import { inks } from '../../../../pictures/palette';
import { box, dot, line, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { lightSwitch, storeLook } from './furniture';

const { earth, honey, violet, cream, rose } = inks;

export const bedroomStations = {
  bed: { states: [{}, { quilt: true }], draw: ({ state }) => box(0, 10, 16, 136, 6, earth[2]) + box(322, 50, 16, 96, 6, earth[2]) + box(8, 86, 322, 40, 8, earth[1]) + box(16, 66, 306, 26, 10, cream[0]) + box(20, 52, 66, 24, 11, cream[1]) + (state.quilt ? box(110, 58, 214, 44, 14, violet[1]) : box(250, 58, 74, 40, 12, violet[1])) },
  lamp: { states: [{ lamp: true }, { lamp: false }], draw: ({ state }) => path('M20 4H52L66 44H6Z', state.lamp ? honey[0] : violet[1]) + line('M36 44V82', earth[2], 6) + box(20, 80, 32, 8, 4, earth[2]) },
  clock: { draw: () => dot(32, 34, 24, rose[2]) + dot(32, 34, 18, cream[0]) + line('M32 34V22M32 34L41 38', '#2E2A3B', 3) + dot(16, 12, 7, rose[3]) + dot(48, 12, 7, rose[3]) },
  nightstand: storeLook('nightstand'),
  light2: lightSwitch('light2'),
  bedside: storeLook('bedside'),
  bedLower: storeLook('bedLower'),
  wardrobe: storeLook('wardrobe'),
} satisfies Record<string, StationLook>;
