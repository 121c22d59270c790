/** Rabbit and Bird on their windy picnic, as in its film. */
import { bird } from '../../../../src/pictures/friends/bird';
import { rabbit } from '../../../../src/pictures/friends/rabbit';
import { line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, shadow } from '../../shapes';
import { gust, moment, outdoors } from '../places';
import { thing } from '../thing';

/**
 * Draws three picnic scenes as strings of markup, where later pieces cover earlier ones. They
 * share the meadow and the basket, and the windy scene swaps the flat cloth for a lifted one.
 */
const meadow = outdoors() + cloud(54, 34, 0.42);
const cloth = path('M148 138H316L340 178H126Z', '#F2A7B5') + line('M144 151H324M136 165H332M192 138L180 178M234 138V178M276 138L288 178', '#FFF0F3', 4);
/**
 * Starts at (148, 138) and ends at (126, 178) like the flat cloth, so its left edge stays put
 * while the right side lifts.
 */
const flying = path('M148 138Q220 132 262 92T330 44Q352 62 322 106T286 178H126Z', '#F2A7B5') + path('M330 44Q352 62 322 106T286 178Q268 172 292 116T330 44Z', '#DC7088') + line('M140 156Q230 150 272 106T326 66M190 136L176 178M236 118L232 178', '#FFF0F3', 4);
/**
 * The front wall comes after the fruit and hides its foot, so the fruit seems to sit inside.
 */
const basket = (x: number, foot: number) =>
  at(x, foot, shadow(0, 0, 40) + line('M-30 -30Q0 -84 30 -30', '#A86C42', 6) + oval(0, -30, 36, 9, '#6F4C30') + thing('apple', -13, -40, 30) + thing('banana', 14, -42, 32, 14) + path('M-36 -30Q0 -17 36 -30L28 0Q0 8 -28 0Z', '#D2985F') + line('M-33 -19Q0 -7 33 -19M-30 -8Q0 2 30 -8M-15 -24L-12 2M0 -22V4M15 -24L12 2', '#A86C42', 2.6));

/**
 * Paws and held things use the rabbit's own units: an apple of 78 comes out at 78 * 0.4, about 31.
 * The bird's negative width scale mirrors it.
 */
export default {
  packing: moment(
    meadow + cloth + at(82, 184, shadow(0, 0, 56) + rabbit({ look: [0.9, 0.3], paws: [[-62, -80], [104, -150]] }), 0.4) +
      basket(212, 164) + thing('mango', 26, 166, 30, -20) + line('M12 182q2 -9 -2 -14M20 184q1 -8 5 -13M36 184q0 -7 -4 -12', '#5B9A4B', 3.4),
  ),
  wind: moment(
    meadow + gust(24, 74, 80) + gust(150, 42, 90) + gust(120, 96, 60) + flying +
      at(76, 184, shadow(0, 0, 56) + rabbit({ eyes: 'wide', mouth: 'oh', look: [0.8, -0.2], paws: [[-98, -190], [104, -196]], ears: [30, -22], tilt: -4 }), 0.4) + basket(190, 174) + thing('leaf', 222, 26, 20, 60) + thing('leaf', 128, 62, 16, 200),
  ),
  together: moment(
    meadow + cloth + thing('stone', 298, 166, 50) + at(84, 180, shadow(0, 0, 56) + rabbit({ eyes: 'happy', mouth: 'laugh', paws: [[-50, -120], [52, -120]], held: thing('apple', 0, -118, 78) }), 0.4) +
      basket(196, 162) + at(292, 158, bird({ eyes: 'happy', tilt: -6 }), [-0.3, 0.3]),
  ),
};
