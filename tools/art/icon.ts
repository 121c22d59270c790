import { pelu } from '../../src/companion/rigs/pelu';
import { drawFigure } from '../../src/companion/rigs/rig';
import { inks } from '../../src/pictures/palette';
import { box, dot } from '../../src/pictures/shapes';
import type { Drawing } from './drawing';
import { at, picture, star } from './shapes';

const size = 1024;

/** Varumi looks up over the edge. Phones cut their own shape from the picture, so that only its middle is sure to be seen. */
const owl = (scale: number, top: number) => at(size / 2 - 200 * scale, top, drawFigure(pelu, { tilt: 0, ears: 0.3, smile: 0.8, mouthOpen: 0.45, lookY: -0.2 }), scale);

const night = (reach: number) => box(0, 0, size, size, 0, '#5B3A86') + dot(512, 560, reach, '#6E4A9C') + dot(512, 560, reach * 0.76, '#8059B0');

export const drawings: Drawing[] = [
  {
    file: 'branding/icon.png',
    width: size,
    height: size,
    svg: picture(size, size, night(560) + star(810, 190, 92, inks.honey[1], 14) + owl(3.2, 120)),
  },
  {
    file: 'branding/icon-foreground.png',
    width: size,
    height: size,
    svg: picture(size, size, owl(2.35, 214)),
  },
];
