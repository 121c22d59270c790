/** Little prints of what hands do before and after a snack. */
import { inks, skins } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { hand } from './activities/hand';
import { deeper, head, torso } from './people';
import { at, each, picture } from './shapes';
import { ribbon } from './stories/pen';

const { leaf: green, sky, honey, peach, teal, rose, earth, cream } = inks;

const skin = skins[2];

/** Its wrist at (0, 0), the thumb on the right. */
const openHand = at(88, -140, hand(5, [teal[1], teal[2]]), [-1, 1]);

const bubble = (x: number, y: number, r: number) => dot(x, y, r, '#FFFFFF') + dot(x + r * 0.16, y + r * 0.16, r * 0.78, '#D9EFF8') + dot(x - r * 0.35, y - r * 0.35, r * 0.22, '#FFFFFF');

/** Seen from its edge: it meets the other one in the middle. */
const clapping = (shaded: boolean) => {
  const [tone, deep] = shaded ? [deeper(skin, 0.9), deeper(skin, 0.74)] : [skin, deeper(skin, 0.8)];
  return (
    line('M-62 206L-44 178', teal[shaded ? 1 : 0], 40) + path(ribbon([-40, 180, 15], [-25, 152, 19], [-15, 124, 14], [-7, 104, 6.5]), tone) +
    line('M-27 128L-17 108M-20 134L-11 110', deep, 2.6) + line('M-22 164Q-10 158 -7 142', deep, 14) + line('M-24 162Q-12 156 -8 141', tone, 11)
  );
};

const clap =
  box(0, 0, 200, 200, 0, honey[0]) +
  dot(100, 96, 84, '#FFF6DC') +
  torso(100, 124, 132, 90, teal[2], skin) +
  head(100, 74, 0.98, { skin, hair: 'bob', accent: rose[2], eyes: 'happy', mouth: 'laugh' }) +
  ([1, -1] as const).map((side) => at(100, 14, clapping(side < 0), [side, 1])).join('') +
  line('M40 118L24 108M34 146H14M160 118L176 108M166 146H186', peach[2], 8);

const wash =
  box(0, 0, 200, 200, 0, sky[0]) +
  each([[0, 0], [52, 0], [104, 0], [156, 0], [-26, 42], [26, 42], [78, 42], [130, 42], [182, 42]], ([x, y]) => box(x + 2, y + 2, 48, 38, 5, '#EDF7FC')) +
  line('M100 60V150', '#8CCBEB', 22) + line('M94 60V150', '#D9F1FB', 5) +
  line('M100 44V30Q100 14 84 14H52', '#9AA6BA', 21) + line('M97 42V32Q97 10 84 10H52', '#D9E0EA', 6) + box(40, 0, 20, 32, 8, '#7C89A0') + box(85, 40, 30, 14, 6, '#7C89A0') +
  at(50, 184, openHand, 0.98, 12) +
  at(150, 184, openHand, [-0.98, 0.98], -12) +
  each([[74, 138, 14], [100, 122, 17], [126, 138, 14], [86, 158, 15], [114, 158, 16], [100, 176, 13], [52, 150, 9], [148, 150, 9], [40, 84, 9], [160, 78, 11], [146, 56, 6], [24, 112, 6], [180, 108, 7]], ([x, y, r]) => bubble(x, y, r));

/** The towel lies over both palms. */
const dry =
  box(0, 0, 200, 200, 0, green[0]) +
  dot(100, 100, 88, '#E4F2CF') +
  at(46, 164, openHand, 0.72, -8) +
  at(154, 164, openHand, [-0.72, 0.72], 8) +
  path('M-4 136Q100 110 204 136V204H-4Z', sky[3]) +
  path('M-4 143Q100 117 204 143V204H-4Z', sky[2]) +
  line('M-4 160Q100 134 204 160', cream[0], 12) + line('M-4 176Q100 150 204 176', honey[1], 6) +
  line('M44 140Q40 170 48 200M156 140Q160 170 152 200M100 136V198', sky[3], 4, 'opacity=".6"') +
  each([[12, 74, 0.8], [188, 70, 0.8], [100, 34, 0.8], [100, 66, 0.5]], ([x, y, size]) => at(x, y, path('M0 -14Q10 0 10 6A10 10 0 0 1 -10 6Q-10 0 0 -14Z', sky[2]), size));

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
