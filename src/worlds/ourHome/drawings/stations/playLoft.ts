import { inks } from '../../../../pictures/palette';
import { box, oval, path } from '../../../../pictures/shapes';
import type { StationLook } from '../look';
import { lightSwitch, storeLook } from './furniture';

const { earth, honey, rose, sky } = inks;

export const playLoftStations = {
  playrug: { draw: (_, { width }) => oval(width / 2, 56, width / 2, 38, rose[1]) + oval(width / 2, 56, width / 2 - 24, 28, honey[0]) },
  toybox: storeLook('toybox'),
  flowershelf: { draw: () => box(0, 46, 147, 12, 4, earth[2]) + path('M58 4H90Q98 26 88 46H60Q50 26 58 4Z', sky[2]) },
  light7: lightSwitch('light7'),
} satisfies Record<string, StationLook>;
