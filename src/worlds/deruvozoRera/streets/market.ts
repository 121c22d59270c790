/*
 * Lays out a market street as one string of SVG markup, with three fruit stalls under strings of
 * lamps. A stall is described by a small record and drawn from back to front: posts, bananas,
 * seller, heaps, counter and at last the awning. Stalls, lamp poles and customers share a spacing
 * of 120, kept only by the numbers in the scenery list.
 */
import { at, box, dot, line, path } from '../../../pictures/shapes';
import { shade } from '../../ourHome/drawings/shade';
import { ground, house, neem, palm, person, type Palette } from './parts';
import type { Street } from './street';

/**
 * Fruit, awnings and lamps have colours of their own; houses, trees and the layers of guideSky
 * take theirs from here.
 */
const palette: Palette = { hill: '#E8C2A6', leaf: '#86A362', wall: '#F6D8A2', roof: '#BC5640', cream: '#FFF3DF' };

/**
 * Heaps are centred on the stall 24 apart, so three stand at -24, 0 and 24. Four would still fit
 * the counter of 98, five would hang over its ends.
 */
interface Stall {
  /**
   * The middle of the stall; the awning reaches 52 to either side.
   */
  x: number;
  /**
   * Alternates with a near white on the awning and also dresses the seller.
   */
  stripe: string;
  /** One heap for each kind of fruit. */
  heaps: readonly string[];
}

/**
 * Six fruits in rows of three, two and one, 4.6 apart in height. The lowest reach 109.3, just
 * below the counter's top at 109, and the counter is drawn later, so they seem to rest on it.
 */
const heap = (x: number, colour: string) =>
  [[-6, 0], [0, 0], [6, 0], [-3, -4.6], [3, -4.6], [0, -9.2]].map(([across, up]) => dot(x + across!, ground - 21 + up!, 3.3, colour) + dot(x + across! - 1, ground - 22.2 + up!, 1.1, '#FFFFFF', 'opacity=".5"')).join('');

/** Fruit in pyramids under a striped cloth that hangs in scallops. */
function stall({ x, stripe, heaps }: Stall) {
  // Eight strips have to fill the awning: 8 times 10.5 gives its upper edge of 84, and 8 times 13
  // its lower edge of 104. Another count needs other widths.
  const stripes = Array.from({ length: 8 }, (_, index) => index);
  // Where the lower edge begins. For x 386 it is 334, and the first strip goes down to 347 and
  // returns to 334 in one scallop.
  const left = x - 52;
  return (
    at(x + 6, ground + 1, '<ellipse rx="58" ry="3.600" fill="#3F2A38" opacity=".16"/>') +
    box(x - 46, 84, 92, ground - 84, 1, '#3F2A38', 'opacity=".2"') +
    line(`M${x - 46} ${ground}V76M${x + 46} ${ground}V76`, '#8A6248', 2.6) +
    // Bananas hang where the seller can reach them.
    [-30, 32].map((step) => line(`M${x + step} 84v5`, '#8A6248', 1) + path(`M${x + step} 88q-7 3 -5 11q3 -1 4 -6q0 5 2 6q3 -1 2 -6q2 4 4 4q1 -7 -7 -9Z`, '#F2C23E')).join('') +
    // Who sells them looks out between the heaps.
    path(`M${x + 5} ${ground - 17}v-9q7 -5 14 0v9Z`, stripe) + dot(x + 12, ground - 33, 5, '#33242B') + dot(x + 12, ground - 31.6, 4.2, '#A96F4C') +
    heaps.map((colour, index) => heap(x + (index - (heaps.length - 1) / 2) * 24, colour)).join('') +
    box(x - 49, ground - 18, 98, 18, 1.5, '#B98457') +
    line(`M${x - 48} ${ground - 12}h96M${x - 48} ${ground - 6}h96`, '#3F2A38', 0.9, 'opacity=".2"') +
    shade(`M${x + 24} ${ground - 18}h25v18h-25Z`, 0.12) +
    stripes.map((index) => path(`M${x - 42 + index * 10.5} 66h10.500L${left + (index + 1) * 13} 82a6.500 5 0 0 1 -13 0Z`, index % 2 ? '#FFFDF6' : stripe)).join('') +
    shade(`M${x + 10.5} 66H${x + 42}L${x + 52} 82a6.500 5 0 0 1 -13 0a6.500 5 0 0 1 -13 0a6.500 5 0 0 1 -13 0Z`, 0.1)
  );
}

/** Lamps for the evening, from pole to pole. */
const bulbs = (from: number, to: number) =>
  line(`M${to} ${ground}V48`, '#8A6248', 2) +
  line(`M${from} 49Q${(from + to) / 2} 66 ${to} 49`, '#7A5A4A', 0.8) +
  [0.12, 0.31, 0.5, 0.69, 0.88].map((part) => dot(from + (to - from) * part, 51 + 34 * part * (1 - part), 2.3, '#FFC24A')).join('');

/** A cart that brings what the stalls have sold. */
const cart = (x: number) =>
  at(
    x, ground,
    box(-28, -17, 56, 5, 1, '#5FA9A0') + line('M28 -15L40 -20', '#8A6248', 2) + [-16, 16].map((wheel) => dot(wheel, -6, 6, '#3F2A38') + dot(wheel, -6, 4, '#E9DCC8') + dot(wheel, -6, 1.4, '#3F2A38')).join('') +
      [-20, -10, 0, 10, 20].map((step, index) => dot(step, -21, 5.2, ['#E5893C', '#6F9F4B'][index % 2]!)).join(''),
  );

/**
 * A call of bulbs draws a pole only at its far end, so the chain from 210 to 686 gets one pole at
 * each joint. The poles at 446 and 566 stand midway between stalls, and the people there are
 * painted after the stalls so that nothing covers them.
 */
export const market: Street = {
  palette,
  sun: 260,
  sky: '#FBE7D3',
  scenery: [
    palm(46, palette, 1),
    cart(108),
    neem(186, palette, 1.1),
    house({ x: 222, width: 104, height: 48, door: 34, windows: [76] }, palette),
    house({ x: 700, width: 96, height: 44, tiled: true, wall: '#F9E6C6', door: 66, windows: [28] }, palette),
    bulbs(210, 326),
    bulbs(326, 446),
    bulbs(446, 566),
    bulbs(566, 686),
    stall({ x: 386, stripe: '#D9634A', heaps: ['#F3A63B', '#D8483E', '#8FB24E'] }),
    stall({ x: 506, stripe: '#4E9A8F', heaps: ['#E5893C', '#F2CE4A', '#C94F4F'] }),
    stall({ x: 626, stripe: '#E0A235', heaps: ['#7FA849', '#B4507A', '#F3A63B'] }),
    person(446, '#4E9A8F', '#9A6243', { arms: 'M-3 -15L-7 -9M3 -15L9 -13' }),
    person(566, '#E86F8B', '#B77B52', { scale: 0.95, arms: 'M-3 -15L-9 -14M3 -15L6 -8' }),
    person(577, '#F0B04A', '#B77B52', { scale: 0.62 }),
    neem(832, palette, 1),
    house({ x: 876, width: 90, height: 48, door: 26, windows: [62] }, palette),
  ].join(''),
};
