/** Little prints of what hands do before and after a snack. */
import { inks, skins } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { head, torso } from './people';
import { at, each, picture } from './shapes';

const { leaf: green, sky, honey, peach, teal, rose, earth, cream } = inks;

const child = { skin: skins[2], shade: '#AE7548', sleeve: teal[2], cuff: teal[1] };

/** An open hand, fingers up, its wrist at (0, 0), the thumb on the right. */
const hand = ({ skin, shade, sleeve, cuff }: typeof child) =>
  box(-19, -12, 38, 60, 12, shade) +
  path('M18 -26Q44 -34 42 -62Q40 -72 31 -68Q26 -50 12 -46Z', shade, `stroke="${shade}" stroke-width="6" stroke-linejoin="round"`) +
  each([[-25, -92, 58], [-12.5, -102, 66], [0.5, -100, 66], [13, -88, 56]], ([x, y, length], index) => box(x, y, 13.5, length, 6.8, index % 2 ? shade : skin)) +
  box(-25, -60, 51, 58, 20, skin) +
  line('M-12 -30Q2 -38 16 -30', shade, 3.5) +
  box(-27, 14, 54, 80, 10, sleeve) +
  box(-31, 8, 62, 17, 8, cuff);

const bubble = (x: number, y: number, r: number) => dot(x, y, r, '#FFFFFF') + dot(x + r * 0.16, y + r * 0.16, r * 0.78, '#D9EFF8') + dot(x - r * 0.35, y - r * 0.35, r * 0.22, '#FFFFFF');

const clap =
  box(0, 0, 200, 200, 0, honey[0]) +
  dot(100, 96, 84, '#FFF6DC') +
  torso(100, 124, 132, 90, teal[2], child.skin) +
  head(100, 74, 0.98, { skin: child.skin, hair: 'bob', accent: rose[2], eyes: 'happy', mouth: 'laugh' }) +
  at(76, 196, hand(child), [0.78, 0.78], 10) +
  at(124, 196, hand(child), [-0.78, 0.78], -10) +
  line('M40 118L24 108M34 146H14M160 118L176 108M166 146H186', peach[2], 8);

const wash =
  box(0, 0, 200, 200, 0, sky[0]) +
  each([[0, 0], [52, 0], [104, 0], [156, 0], [-26, 42], [26, 42], [78, 42], [130, 42], [182, 42]], ([x, y]) => box(x + 2, y + 2, 48, 38, 5, '#EDF7FC')) +
  line('M100 60V150', '#8CCBEB', 22) + line('M94 60V150', '#D9F1FB', 5) +
  line('M100 44V30Q100 14 84 14H52', '#9AA6BA', 21) + line('M97 42V32Q97 10 84 10H52', '#D9E0EA', 6) + box(40, 0, 20, 32, 8, '#7C89A0') + box(85, 40, 30, 14, 6, '#7C89A0') +
  at(56, 186, hand(child), 1.08, 12) +
  at(144, 186, hand(child), [-1.08, 1.08], -12) +
  each([[74, 138, 14], [100, 122, 17], [126, 138, 14], [86, 158, 15], [114, 158, 16], [100, 176, 13], [52, 150, 9], [148, 150, 9], [40, 84, 9], [160, 78, 11], [146, 56, 6], [24, 112, 6], [180, 108, 7]], ([x, y, r]) => bubble(x, y, r));

const dry =
  box(0, 0, 200, 200, 0, green[0]) +
  line('M-10 26H210', earth[2], 13) + line('M-10 23H210', earth[1], 4) +
  path('M22 20Q22 12 30 12H170Q178 12 178 20V164Q178 170 172 170H28Q22 170 22 164Z', sky[2]) +
  path('M152 12H170Q178 12 178 20V164Q178 170 172 170H146Q158 90 152 12Z', sky[3]) +
  box(22, 34, 156, 13, 0, cream[0]) + box(22, 56, 156, 7, 0, honey[1]) + line('M30 172v10M48 172v10M66 172v10M84 172v10M102 172v10M120 172v10M138 172v10M156 172v10M170 172v10', sky[1], 6) +
  at(58, 180, hand(child), 1.12, 4) +
  at(142, 180, hand(child), [-1.12, 1.12], -4) +
  each([[11, 96, 0.8], [189, 104, 0.8], [11, 140, 0.6], [189, 146, 0.6]], ([x, y, size]) => at(x, y, path('M0 -14Q10 0 10 6A10 10 0 0 1 -10 6Q-10 0 0 -14Z', sky[2]), size));

const snack =
  box(0, 0, 200, 200, 0, rose[1]) +
  line('M4 0V200M52 0V200M100 0V200M148 0V200M196 0V200', rose[0], 20) +
  oval(106, 108, 88, 86, '#7A2740', 'opacity=".16"') +
  dot(100, 100, 86, '#AEB4C6') + dot(98, 97, 83, '#E6E9F0') + dot(100, 100, 68, '#CDD2DE') + dot(102, 102, 66, '#DDE1EA') +
  each([[58, 76, -52], [78, 58, -26], [104, 52, 2]], ([x, y, turn]) =>
    at(x, y, path('M-17 -10Q0 -24 17 -10Q14 18 0 24Q-14 18 -17 -10Z', '#E5533D') + path('M-12 -7Q0 -15 12 -7Q10 14 0 19Q-10 14 -12 -7Z', '#FFF1CF') + oval(0, 2, 2.4, 4, earth[3]), 1.08, turn)) +
  each([[136, 72], [148, 98], [122, 92]], ([x, y]) => dot(x + 2, y + 2, 16, '#D9A63B') + dot(x, y, 16, '#FFE9A6') + dot(x, y, 9, '#FFF7DC') + each([[-3, 0], [3, -2], [1, 4]], ([dx, dy]) => dot(x + dx, y + dy, 1.5, earth[2]))) +
  each([[72, 122], [100, 136], [130, 128]], ([x, y]) => dot(x + 2, y + 3, 19, honey[3]) + dot(x, y, 19, honey[2]) + dot(x - 1, y - 1, 14.5, '#F6C877') + each([[-6, -5], [5, -6], [0, 3], [8, 4], [-8, 5]], ([dx, dy]) => dot(x + dx, y + dy, 1.7, earth[2])));

export const drawings = Object.entries({ snack, clap, wash, dry }).map(([name, body]) => ({
  file: `nursery/${name}.jpg`,
  width: 180,
  height: 180,
  svg: picture(200, 200, body),
}));
