import { pelu } from '../../src/companion/rigs/pelu';
import { drawFigure } from '../../src/companion/rigs/rig';
import { inks } from '../../src/pictures/palette';
import { box, dot } from '../../src/pictures/shapes';
import { wordmarkSvg } from '../../src/pictures/wordmark';
import type { Drawing } from './drawing';
import { at, picture, star } from './shapes';

const size = 1024;

/** Varumi looks up over the edge. Phones cut their own shape from the picture, so that only its middle is sure to be seen. */
const owl = (scale: number, top: number) => at(size / 2 - 200 * scale, top, drawFigure(pelu, { tilt: 0, ears: 0.3, smile: 0.8, mouthOpen: 0.45, lookY: -0.2 }), scale);

const night = (reach: number) => box(0, 0, size, size, 0, '#5B3A86') + dot(512, 560, reach, '#6E4A9C') + dot(512, 560, reach * 0.76, '#8059B0');

/** Android's status bar shows only where a picture is not clear, so her eyes and beak are holes. */
const owlStencil = `<path fill="#fff" fill-rule="evenodd" d="M48 27C44 17 45 9 52 3C58 9 58 18 55 27C58 20 64 16 72 17C71 23 69 27 66 30
C80 35 89 46 89 59C89 79 71 92 48 92C25 92 7 79 7 59C7 46 16 35 30 30C27 27 25 23 24 17C32 16 39 20 42 27Z
M31 43A15 15 0 1 0 31 73A15 15 0 1 0 31 43ZM65 43A15 15 0 1 0 65 73A15 15 0 1 0 65 43ZM48 66L41 74L48 84L55 74Z"/>
<circle fill="#fff" cx="33" cy="57" r="7.5"/><circle fill="#fff" cx="63" cy="57" r="7.5"/>`;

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
  { file: 'branding/wordmark.png', width: 700, height: 180, svg: wordmarkSvg },
  { file: 'branding/notification.png', width: 96, height: 96, svg: picture(96, 96, owlStencil) },
];
