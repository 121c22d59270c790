/** Numbers for children who can't read them yet: as many fingers. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, line, path } from '../../../../src/pictures/shapes';
import { deeper } from '../../people';
import { at } from '../../shapes';
import { framed } from '../places';

/** The pointing finger is one, the thumb comes last. */
const hand = (count: number) => {
  const [skin, shade] = [skins[2], deeper(skins[2], 0.86)];
  const finger = (x: number, tip: number, place: number) =>
    count >= place ? box(x - 9.5, tip, 19, 104 - tip, 9.5, skin) + box(x + 3, tip + 8, 6.5, 84 - tip, 3, shade, 'opacity=".55"') : '';
  const folded = (x: number, place: number) => (count < place ? box(x - 10, 70, 20, 34, 10, shade) + box(x - 9, 70, 16, 28, 8, skin) : '');
  const fingers: readonly (readonly [number, number])[] = [[56, 22], [77, 12], [98, 20], [118, 38]];
  const thumb =
    count === 5
      ? path('M52 122Q30 112 16 86Q10 72 22 68Q32 66 38 80Q46 96 60 100Z', skin)
      : line('M60 120Q76 106 97 112', shade, 20) + line('M58 116Q75 102 95 108', skin, 19);
  const wrist = box(62, 118, 50, 50, 10, skin) + box(54, 142, 66, 24, 8, inks.rose[2]);
  const palm = box(46, 74, 82, 62, 26, skin) + box(104, 84, 24, 44, 12, shade, 'opacity=".4"');
  const up = fingers.map(([x, tip], i) => finger(x, tip, i + 1)).join('');
  return framed(160, 84, at(29, -6, wrist + up + palm + fingers.map(([x], i) => folded(x, i + 1)).join('') + thumb, 0.64));
};

export default { one: hand(1), two: hand(2), three: hand(3), four: hand(4), five: hand(5) };
