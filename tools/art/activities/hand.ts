/** A child's hand that holds up as many fingers, seen from its palm and drawn around (87, 80). */
import { inks, skins } from '../../../src/pictures/palette';
import { box, line, path } from '../../../src/pictures/shapes';
import { deeper } from '../people';

const skin = skins[2];
const shade = deeper(skin, 0.86);
const crease = deeper(skin, 0.78);

/** Where each finger stands, and its tip. */
const fingers: readonly (readonly [x: number, tip: number])[] = [[57, 20], [78, 10], [99, 18], [119, 38]];

const raised = (x: number, tip: number) => {
  const joint = (104 - tip) / 3;
  return box(x - 10.5, tip, 20, 108 - tip, 10, shade) + box(x - 10.5, tip, 16.5, 108 - tip, 8.2, skin) + line(`M${x - 5} ${tip + joint}h6M${x - 5} ${tip + 2 * joint}h6`, shade, 2.4);
};
const folded = (x: number) => box(x - 10.5, 68, 21, 42, 10, crease) + box(x - 10.5, 68, 18, 37, 9, skin);

const spread = path('M54 124C32 114 18 92 12 78C8 67 20 60 28 70C36 82 46 94 62 98Z', skin);
/** It lies over the folded fingers, and its nail is seen. */
const across = line('M60 116Q78 101 98 105', skin, 21) + line('M74 95Q86 92 99 93.5C111 96 111 115 98 117Q84 116 74 127', crease, 3.6) + box(95, 98, 11, 11, 5.5, '#F0CDAB');

/** The pointing finger is one, the thumb comes last. */
export const hand = (count: number, [cuff, cuffShade]: readonly [string, string] = [inks.rose[2], inks.rose[3]]) =>
  box(64, 120, 46, 40, 10, shade) + box(64, 120, 38, 40, 10, skin) + box(52, 144, 70, 60, 9, cuffShade) + box(52, 144, 62, 60, 9, cuff) +
  fingers.map(([x, tip], i) => (i < count ? raised(x, tip) : '')).join('') +
  box(46, 78, 84, 60, 27, shade) + box(46, 78, 76, 58, 26, skin) +
  fingers.map(([x], i) => (i < count ? '' : folded(x))).join('') +
  (count === 5 ? spread : across);
