/*
 * Builds one street's scenery as a single string of SVG markup when the module loads. Helpers draw
 * a piece around its own origin and move it to an x on the shared ground line, and pieces from the
 * parts module are mixed in between them. SVG paints in list order, so a later piece covers an
 * earlier one where they overlap.
 */
import { at, box, dot, line, path } from '../../../pictures/shapes';
import { glint, shade } from '../../ourHome/drawings/shade';
import { ground, house, neem, palm, person, pot, type Palette } from './parts';
import type { Street } from './street';

/**
 * The tulsi and the pots read this too, and guideSky and lightOf colour hills, grass and ground
 * from it, so a change reaches beyond the houses.
 */
const palette: Palette = { hill: '#BBD3A8', leaf: '#6C9A62', wall: '#F3D6AC', roof: '#B97350', cream: '#FAF4DF' };

/** Every morning it is watered first. */
const tulsi = (x: number) =>
  at(
    x, ground,
    box(-13, -6, 26, 6, 1, '#E9DCC8') + box(-9, -22, 18, 17, 1.5, '#D9634A') + shade('M2 -22h7v17h-7Z', 0.16) + box(-11, -25, 22, 4, 1, '#E9DCC8') + path('M-3 -8v-6a3 3 0 0 1 6 0v6Z', '#FFC95C') +
      [[-5, -30], [4, -31], [0, -36], [-3, -40], [5, -37]].map(([across, up], index) => dot(across!, up!, 5, palette.leaf) + (index % 2 ? dot(across! - 1.4, up! - 1.6, 2, palette.cream, 'opacity=".35"') : '')).join(''),
  );

/**
 * The rail comes last to cover the tops of the legs and the front edge of the bed.
 */
const cot = (x: number) =>
  at(x, ground, line('M-24 0v-12M24 0v-12', '#8A6248', 3) + path('M-26 -12H26L22 -17H-22Z', '#F7EBD2') + line('M-18 -12.500l4 -4M-9 -12.500l4 -4M0 -12.500l4 -4M9 -12.500l4 -4', '#C9694B', 1.2) + line('M-26 -11.500H26', '#8A6248', 2.6));

/**
 * Here x and y are the middle of the diamond, not a foot on the ground.
 */
const kite = (x: number, y: number, colour: string, other: string) =>
  at(x, y, path('M0 -15L12 0L0 15L-12 0Z', colour) + path('M0 -15L12 0H-12Z', other) + glint('M0 -15L-12 0H0Z', 0.2) + line('M0 -15V15M-12 0Q0 -7 12 0', '#3F2A38', 0.8, 'opacity=".35"') + path('M0 15l-4 6h8Z', other), 1, 18);

/**
 * The string runs from the boy's raised hand, 516 + 8 and 127 - 21, to a point inside the kite,
 * which is drawn later and hides the end. Boy, string, tail and kite have to be moved together.
 */
export const courtyard: Street = {
  palette,
  sun: 410,
  sky: '#E2F0E4',
  scenery: [
    house({ x: 28, width: 96, height: 46, tiled: true, door: 64, windows: [28] }, palette),
    palm(156, palette, 1.05),
    neem(222, palette, 1.15),
    house({ x: 266, width: 126, height: 50, wall: '#F8E5C6', door: 62, windows: [24, 100] }, palette),
    tulsi(428),
    // One boy, one string, and all of the sky.
    line('M523 106Q566 92 592 47', '#FFFFFF', 1.1),
    line('M589 60q-8 8 -2 15t-3 14', '#E2725B', 1.5),
    kite(596, 40, '#E2725B', '#F6C24A'),
    person(516, '#3F7BA3', '#9A6243', { arms: 'M-3 -15L4 -20M3 -15L8 -21' }),
    person(494, '#F0B04A', '#B77B52', { scale: 0.7, arms: 'M-3 -15L-8 -22M3 -15L8 -22' }),
    cot(582),
    pot(618, ground, palette.roof),
    house({ x: 640, width: 110, height: 46, tiled: true, door: 34, windows: [80] }, palette),
    neem(792, palette, 1.1),
    house({ x: 838, width: 88, height: 44, door: 58, windows: [24] }, palette),
    palm(962, palette, 0.95, -1),
  ].join(''),
};
