/** Little prints of what hands do before and after a snack. */
import { inks, skins } from '../../src/pictures/palette';
import { at, box, dot, each, line, oval, path, picture } from './shapes';

const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream } = inks;

interface Hand {
  skin: string;
  shade: string;
  sleeve: readonly string[];
}
const brother: Hand = { skin: skins[3], shade: '#8E5630', sleeve: teal };
const sister: Hand = { skin: skins[2], shade: '#AE7548', sleeve: honey };

/** An open hand, fingers up, its wrist at (0, 0), the thumb on the right. */
const hand = ({ skin, shade, sleeve }: Hand) =>
  box(-19, -12, 38, 60, 12, shade) +
  path('M18 -26Q44 -34 42 -62Q40 -72 31 -68Q26 -50 12 -46Z', shade, `stroke="${shade}" stroke-width="6" stroke-linejoin="round"`) +
  each([[-25, -92, 58], [-12.5, -102, 66], [0.5, -100, 66], [13, -88, 56]], ([x, y, length], index) => box(x, y, 13.5, length, 6.8, index % 2 ? shade : skin)) +
  box(-25, -60, 51, 58, 20, skin) +
  line('M-12 -30Q2 -38 16 -30', shade, 3.5) +
  box(-27, 14, 54, 80, 10, sleeve[2]) +
  box(-31, 8, 62, 17, 8, sleeve[1]);

const bubble = (x: number, y: number, r: number) => dot(x, y, r, '#FFFFFF') + dot(x + r * 0.16, y + r * 0.16, r * 0.78, '#D9EFF8') + dot(x - r * 0.35, y - r * 0.35, r * 0.22, '#FFFFFF');

const clap =
  box(0, 0, 200, 200, 0, honey[0]) +
  dot(100, 92, 78, '#FFF6DC') +
  at(138, 158, hand(sister), [-1.08, 1.08], -17) +
  at(70, 160, hand(brother), [1.08, 1.08], 13) +
  line('M28 52L14 42M44 30L36 14M100 18V4M156 30L164 14M172 52L186 42', peach[2], 8);

const wash =
  box(0, 0, 200, 200, 0, sky[0]) +
  each([[0, 0], [52, 0], [104, 0], [156, 0], [-26, 42], [26, 42], [78, 42], [130, 42], [182, 42]], ([x, y]) => box(x + 2, y + 2, 48, 38, 5, '#EDF7FC')) +
  path('M0 146H200V200H0Z', cream[0]) + path('M0 146H200V156H0Z', cream[3]) +
  line('M100 66V150', '#8CCBEB', 20) + line('M95 66V150', '#D9F1FB', 5) +
  line('M100 54V32Q100 16 84 16H56', '#9AA6BA', 21) + line('M97 52V34Q97 12 84 12H56', '#D9E0EA', 6) + box(44, 0, 20, 34, 8, '#7C89A0') + box(86, 50, 28, 14, 6, '#7C89A0') +
  at(24, 138, hand(sister), [-1.05, 1.05], 76) +
  at(176, 140, hand(brother), [1.05, 1.05], -76) +
  each([[72, 124, 15], [96, 112, 19], [122, 120, 16], [86, 142, 14], [112, 142, 18], [136, 138, 11], [62, 142, 10], [146, 96, 8], [54, 92, 7], [132, 78, 6]], ([x, y, r]) => bubble(x, y, r));

const dry =
  box(0, 0, 200, 200, 0, green[0]) +
  dot(100, 96, 80, '#EAF5DC') +
  at(20, 112, hand(sister), [-1.1, 1.1], 72) +
  at(180, 112, hand(brother), [1.1, 1.1], -72) +
  path('M50 62Q76 48 100 58Q126 48 152 62Q160 66 158 78L150 178Q148 186 138 184Q120 180 100 186Q80 180 62 184Q52 186 50 178L42 78Q42 66 50 62Z', cream[0]) +
  path('M130 54Q144 56 152 62Q160 66 158 78L150 178Q148 186 138 184Q128 182 118 183Q136 120 130 54Z', cream[2]) +
  line('M47 128Q74 138 100 130Q126 138 154 128', rose[2], 11) + line('M49 146Q74 156 100 148Q126 156 152 146', violet[1], 6) +
  line('M74 72Q84 92 76 112M112 68Q106 88 114 110', cream[3], 5) +
  box(48, 84, 34, 13, 6.5, sister.skin) + box(46, 98, 32, 13, 6.5, sister.skin) + box(118, 84, 34, 13, 6.5, brother.skin) + box(122, 98, 32, 13, 6.5, brother.skin);

const snack =
  box(0, 0, 200, 200, 0, rose[1]) +
  each([0, 1, 2, 3, 4], (index) => box(index * 44 - 4, 0, 18, 200, 0, rose[0])) +
  oval(106, 108, 88, 86, '#7A2740', 'opacity=".16"') +
  dot(100, 100, 86, '#AEB4C6') + dot(98, 97, 83, '#E6E9F0') + dot(100, 100, 68, '#CDD2DE') + dot(102, 102, 66, '#DDE1EA') +
  each([[58, 76, -52], [78, 58, -26], [104, 52, 2]], ([x, y, turn]) =>
    at(x, y, path('M-17 -10Q0 -24 17 -10Q14 18 0 24Q-14 18 -17 -10Z', '#E5533D') + path('M-12 -7Q0 -15 12 -7Q10 14 0 19Q-10 14 -12 -7Z', '#FFF1CF') + oval(0, 2, 2.4, 4, earth[3]), 1.08, turn)) +
  each([[136, 72], [148, 98], [122, 92]], ([x, y]) => dot(x + 2, y + 2, 16, '#D9A63B') + dot(x, y, 16, '#FFE9A6') + dot(x, y, 9, '#FFF7DC') + each([[-3, 0], [3, -2], [1, 4]], ([dx, dy]) => dot(x + dx, y + dy, 1.5, earth[2]))) +
  at(92, 130, path('M-46 -8Q0 -30 46 -8Q52 20 0 26Q-52 20 -46 -8Z', honey[2]) + path('M-44 -10Q0 -30 44 -10Q46 12 0 18Q-46 12 -44 -10Z', '#F9DD9F') + each([[-22, -6], [2, -12], [20, -2], [-4, 4]], ([x, y]) => oval(x, y, 6, 3.6, '#D99A45')), 1, -8);

export const drawings = Object.entries({ snack, clap, wash, dry }).map(([name, body]) => ({
  file: `nursery/${name}.jpg`,
  width: 180,
  height: 180,
  svg: picture(200, 200, body),
}));
