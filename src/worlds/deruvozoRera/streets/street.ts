/** The strip of street behind the dance: far hills, a place where people live, and the grass before it. */
import { dot, oval, path } from '../../../pictures/shapes';
import type { Place } from '../places';
import { courtyard } from './courtyard';
import { kitchen } from './kitchen';
import { lane } from './lane';
import { market } from './market';
import type { Palette } from './parts';

export interface Street {
  palette: Palette;
  /** Where the sun stands. */
  sun: number;
  sky: string;
  scenery: string;
}

const streets: Record<Place, Street> = { kitchen, lane, market, courtyard };

const cloud = (x: number, y: number, size: number) =>
  `<g fill="#FFFFFF" opacity=".75">${oval(x, y, 34 * size, 7 * size, '#FFFFFF') + dot(x - 10 * size, y - 5 * size, 9 * size, '#FFFFFF') + dot(x + 6 * size, y - 7 * size, 12 * size, '#FFFFFF')}</g>`;

const sunlight = (x: number) => dot(x, 51, 34, '#FFE9A8', 'opacity=".28"') + dot(x, 51, 22, '#FFE08A', 'opacity=".4"') + dot(x, 51, 13, '#FFC95C') + dot(x - 3, 48, 7, '#FFE3A0', 'opacity=".7"');

export function guideSky(place: Place) {
  const { palette, sun, scenery } = streets[place];
  const { hill, leaf, cream } = palette;
  return `<svg viewBox="0 0 1000 142" preserveAspectRatio="xMidYMax slice">${[
    sunlight(sun),
    cloud(sun < 500 ? 600 : 330, 36, 1),
    cloud(sun < 500 ? 180 : 560, 50, 0.7),
    path('M-80 142V96C20 66 90 92 170 84S300 58 400 82S560 96 640 76S800 62 880 84S1020 74 1080 88V142Z', hill, 'opacity=".5"'),
    path('M-80 142V106C40 92 110 112 220 100S420 96 500 108S700 92 800 106S980 94 1080 106V142Z', hill, 'opacity=".8"'),
    path('M-80 142V122Q460 116 1080 122V142Z', leaf, 'opacity=".35"'),
    scenery,
    path('M-80 143V131C60 126 180 133 330 130S620 134 760 129S980 133 1080 130V143Z', leaf, 'opacity=".55"'),
    path('M-80 143V136C120 131 240 139 420 135S700 139 860 134S1020 138 1080 135V143Z', cream),
  ].join('')}</svg>`;
}

/** The light over the whole place, and the ground that comes towards the child. */
export function airOf(place: Place) {
  const { palette, sky } = streets[place];
  return `--sky:${sky};--ground:${palette.cream};--depth:${palette.wall}`;
}
