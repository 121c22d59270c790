/*
 * Composes a street with a washing line into one string of SVG markup, painted in list order.
 * Houses, plants and pots stand on the shared ground line, while the washing and the smoke are
 * drawn in the coordinates of the whole strip. Their heights are therefore tied to the line and
 * the chimney by number only.
 */
import { box, line, path } from '../../../pictures/shapes';
import { shade } from '../../ourHome/drawings/shade';
import { bananaPlant, ground, house, neem, palm, person, pot, type Palette } from './parts';
import type { Street } from './street';

/**
 * The last cloth's trim repeats the roof colour as a literal and does not follow a change here.
 */
const palette: Palette = { hill: '#A9CFC8', leaf: '#6FA287', wall: '#F4CD93', roof: '#C9694B', cream: '#FBF1DD' };

/** A cloth over the line, its lower edge moved by the wind. */
const cloth = (x: number, width: number, length: number, colour: string, trim = '#FFFFFF') => {
  // The t mirrors the curve before it, so the hem dips in its right half and rises in its left.
  // For x 500, width 26 and length 25 it runs from 526 over 513 back to 500 at height 117.
  const d = `M${x} 92q${width / 2} 2.400 ${width} 0v${length}q${-width / 4} 3 ${-width / 2} 0t${-width / 2} 0Z`;
  // The trim goes left to right, so it starts with the upward curve to stay parallel to the hem, 3
  // above it.
  return path(d, colour) + line(`M${x + 0.5} ${89 + length}q${width / 4} -3 ${width / 2} 0t${width / 2 - 1} 0`, trim, 1.6, 'opacity=".8"') + shade(`M${x + width * 0.62} 93h${width * 0.38}v${length - 1}h${-width * 0.38}Z`, 0.1);
};

/**
 * From x the sleeves reach 4 to the left and 20 to the right.
 */
const kurta = (x: number, colour: string) => path(`M${x} 92l5 -1h6l5 1l4 9l-4 2l-2 -4v14h-12v-14l-2 4l-4 -2Z`, colour) + shade(`M${x + 9} 91h2l5 1l4 9l-4 2l-2 -4v14h-5Z`, 0.1);

/**
 * Starts at 470, 44, the middle of the chimney's top.
 */
const smoke = line('M470 44q-6 -7 0 -13t0 -13', '#FFFFFF', 5, 'opacity=".55"') + line('M471 30q5 -6 0 -12', '#FFFFFF', 3, 'opacity=".5"');

/**
 * The chimney precedes its house so that the roof, whose ridge is at 60, hides the foot that ends
 * at 64.
 */
export const kitchen: Street = {
  palette,
  sun: 330,
  sky: '#D9EDEA',
  scenery: [
    palm(52, palette, 1),
    house({ x: 92, width: 92, height: 46, door: 24, windows: [62] }, palette),
    neem(226, palette, 0.9),
    bananaPlant(330, palette, 0.9),
    box(464, 44, 12, 20, 1, palette.roof) + smoke,
    house({ x: 366, width: 122, height: 50, tiled: true, door: 60, windows: [24, 98] }, palette),
    pot(352, ground, palette.roof),
    pot(500, ground, palette.roof, 0.9),
    // The week's washing, from the wall to the neem.
    line('M489 86Q556 98 622 86', '#7A5A4A', 1.2),
    cloth(500, 26, 25, '#E2725B', '#FFD37A'),
    kurta(534, '#FDFBF4'),
    cloth(562, 18, 15, '#5FA9A0'),
    cloth(586, 24, 22, '#F0B04A', '#C9694B'),
    neem(630, palette, 1.05),
    person(554, '#8E5BA6', '#A96F4C', { arms: 'M-3 -15L-7 -26M3 -15L8 -25', scale: 1.1 }),
    house({ x: 674, width: 88, height: 42, wall: '#F7E3C0', door: 62, windows: [26] }, palette),
    bananaPlant(786, palette, 0.9),
    house({ x: 826, width: 98, height: 48, tiled: true, door: 30, windows: [72] }, palette),
    palm(956, palette, 0.95, -1),
  ].join(''),
};
