/** The strip of street behind the dance: far hills, a place where people live, and the grass before it. */
import { dot, line, oval, path } from '../../../pictures/shapes';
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

/** The rest of the town, too far away for its colours. */
const town = (start: number, colour: string) =>
  [0, 1, 2]
    .map((part) => start + part * 390)
    .map((x) =>
      path(`M${x} 118V97h26v-5h18v10h14l13 -9l13 9v-3h22v-14a8 8 0 0 1 16 0v14h15v-7h30v9l16 -8l16 8v14Z`, colour) +
      line(`M${x + 228} 118q1 -16 5 -25m0 0q-9 -5 -14 1m14 -1q8 -6 14 0m-14 0q-6 -9 -11 -7m11 7q5 -9 11 -7`, colour, 2.2),
    )
    .join('');

/** What grows at the edge of the road, nearer than everything else. */
const verge = (start: number, leaf: string, flower: string) =>
  Array.from({ length: 17 }, (_, index) => {
    const x = start + index * 62 + 23 * Math.sin(index * 2.4);
    const blades = path(`M${x - 7} 137q-2 -7 -6 -9q7 0 8 5q0 -8 -2 -13q6 4 6 12q2 -7 7 -9q-3 5 -3 14Z`, leaf);
    return blades + (index % 3 ? '' : [[-4, -10], [3, -13], [9, -8]].map(([across, up]) => dot(x + across!, 136 + up!, 2.2, flower)).join(''));
  }).join('');

/** Its frame is 142 high; the rest is sky above that. */
export function guideSky(place: Place) {
  const { palette, sun, scenery } = streets[place];
  const { hill, leaf, roof, cream } = palette;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 -71 1000 213" preserveAspectRatio="xMidYMax slice">${[
    sunlight(sun),
    cloud(sun < 500 ? 600 : 330, 36, 1),
    cloud(sun < 500 ? 180 : 560, 50, 0.7),
    path('M-80 142V96C20 66 90 92 170 84S300 58 400 82S560 96 640 76S800 62 880 84S1020 74 1080 88V142Z', hill, 'opacity=".5"'),
    path('M-80 142V106C40 92 110 112 220 100S420 96 500 108S700 92 800 106S980 94 1080 106V142Z', hill, 'opacity=".8"'),
    town(sun % 170 - 90, hill),
    path('M-80 142V122Q460 116 1080 122V142Z', leaf, 'opacity=".35"'),
    scenery,
    path('M-80 143V131C60 126 180 133 330 130S620 134 760 129S980 133 1080 130V143Z', leaf, 'opacity=".55"'),
    verge(sun % 60 - 60, leaf, roof),
    path('M-80 143V136C120 131 240 139 420 135S700 139 860 134S1020 138 1080 135V143Z', cream),
  ].join('')}</svg>`;
}

/** What grows there, and the light from the sky down to where the child stands. */
export function lightOf(place: Place) {
  const { palette, sky } = streets[place];
  return { grass: palette.leaf, colours: `--sky:${sky};--ground:${palette.cream};--depth:${palette.wall}` };
}
