/*
 * Puts together a street with a clock tower, wires and an auto as one string of SVG markup. The
 * station is assembled once as a constant from a shared house with arches, tower and clock laid
 * over it, and the rest comes from small helpers and the parts module. List order decides what
 * stands in front.
 */
import { at, box, dot, line, path } from '../../../pictures/shapes';
import { glint, shade } from '../../ourHome/drawings/shade';
import { ground, house, neem, palm, person, type Palette } from './parts';
import type { Street } from './street';

/**
 * The roof colour also fills the station's arches, its gable and the rim of the clock.
 */
const palette: Palette = { hill: '#AFCBDF', leaf: '#76A07C', wall: '#F3BFA6', roof: '#3F7BA3', cream: '#FAF3E4' };

/**
 * The upper arm is at 70, the height at which the wire in the scenery meets both poles, at 482 and
 * 736. A pole that moves needs a new wire path.
 */
const pole = (x: number) => line(`M${x} ${ground}V66`, '#7B6A63', 2.4) + line(`M${x - 8} 70h16M${x - 6} 75h12`, '#7B6A63', 1.8);

/**
 * The bird sits on y, which each call takes from the sagging wire at that x: about 74 near 400 and
 * 75 near 690.
 */
const sparrow = (x: number, y: number) => at(x, y, path('M-3 0Q-1 -4 3 -3L6 -4L3.600 -0.500Q1 1.600 -3 0Z', '#6B4F45') + dot(-2.2, -1.8, 1.6, '#6B4F45'));

/** Old stone arches, and the clock by which trains and children run. */
const station =
  house({ x: 520, width: 176, height: 40, wall: '#F7E5C8' }, palette) +
  [538, 562, 654, 678].map((x) => path(`M${x - 8} ${ground}v-17a8 8 0 0 1 16 0v17Z`, palette.roof, 'opacity=".55"') + shade(`M${x - 8} ${ground - 17}a8 8 0 0 1 16 0v3a8 8 0 0 0 -16 0Z`, 0.2)).join('') +
  box(586, 60, 44, ground - 60, 1, '#FBEFD8') +
  shade(`M618 60h12v${ground - 60}h-12Z`, 0.12) +
  path('M580 61L608 40L636 61Z', palette.roof) +
  glint('M580 61L608 40V61Z', 0.18) +
  line('M608 40v-8', '#7B6A63', 1.6) +
  path('M608 32l11 3l-11 4Z', '#E2725B') +
  dot(608, 76, 11.5, palette.roof) +
  dot(608, 76, 9.4, '#FFFFFF') +
  line('M608 76V69.500M608 76l4.600 2.600', '#3F2A38', 1.7) +
  path(`M597 ${ground}v-20a11 11 0 0 1 22 0v20Z`, '#7A4F3C') +
  line(`M608 ${ground}v-30`, '#3F2A38', 1, 'opacity=".3"');

/**
 * The wheels come after the body, whose lower edge is 5 above the ground, so they show in full.
 * The green band likewise covers the lower part of the yellow shell.
 */
const auto = (x: number) =>
  at(
    x, ground,
    path('M-17 -5Q-18 -20 -8 -22H9Q15 -21 17 -10V-5Z', '#F2B632') +
      path('M-17.500 -11H17L17 -5H-17Z', '#4F8B5B') +
      path('M-13 -12Q-13 -19 -7 -19.500H-3V-12ZM0 -19.500H8Q12 -19 13.500 -12H0Z', '#FFFFFF', 'opacity=".75"') +
      [-10, 11].map((wheel) => dot(wheel, -3.4, 4, '#3F2A38') + dot(wheel, -3.4, 1.7, '#E9DCC8')).join(''),
  );

/**
 * The wire is painted before the station, so the clock tower hides the stretch behind it. A sun at
 * 814 is past the middle, which makes guideSky put the clouds at 330 and 560 instead of 600 and
 * 180.
 */
export const lane: Street = {
  palette,
  sun: 814,
  sky: '#DCEAF4',
  scenery: [
    house({ x: 40, width: 104, height: 50, wall: '#F6DDB8', door: 72, windows: [30] }, palette),
    neem(190, palette, 1.1),
    house({ x: 244, width: 204, height: 52, door: 102, windows: [28, 66, 140, 178] }, palette),
    line('M-20 74Q240 84 482 70Q620 86 736 70Q900 84 1040 72', '#5D4B4B', 0.9, 'opacity=".6"'),
    sparrow(400, 74),
    sparrow(412, 73.4),
    sparrow(690, 75),
    pole(482),
    station,
    auto(470),
    person(505, '#E2725B', '#8A5638', { scale: 0.9 }),
    person(640, '#FFFFFF', '#B77B52', { scale: 0.85 }),
    pole(736),
    neem(768, palette, 1.15),
    house({ x: 836, width: 110, height: 46, tiled: true, wall: '#F9E8CC', door: 80, windows: [32] }, palette),
    palm(972, palette, 1, -1),
  ].join(''),
};
