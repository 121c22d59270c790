/** Little prints of what hands do before and after a snack. */
import { inks, skins } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { hand } from './activities/hand';
import { deeper, head, torso } from './people';
import { at, each, picture } from './shapes';
import { ribbon } from './stories/pen';

const { leaf: green, sky, honey, peach, violet, teal, rose, earth, cream } = inks;

/**
 * One tone shared by the face and the hands drawn here, so that they belong to the same child.
 */
const skin = skins[2];

/** Its wrist at (0, 0), the thumb on the right. */
const openHand = at(88, -140, hand(5, [teal[1], teal[2]]), [-1, 1]);

/**
 * The blue disc is smaller and pushed down to the right, which leaves a white rim that is thick at
 * the upper left. With radius 10 it has radius 7.8 and moves 1.6 each way, about 2.3 along the
 * diagonal, so it just reaches the lower right edge. Larger shifts would push it out of the
 * bubble.
 */
const bubble = (x: number, y: number, r: number) => dot(x, y, r, '#FFFFFF') + dot(x + r * 0.16, y + r * 0.16, r * 0.78, '#D9EFF8') + dot(x - r * 0.35, y - r * 0.35, r * 0.22, '#FFFFFF');

/** Seen from its edge: it meets the other one in the middle. */
const clapping = (shaded: boolean) => {
  // The two hands share one outline, and the shaded one takes darker tones so that they stay apart
  // where they meet.
  const [tone, deep] = shaded ? [deeper(skin, 0.9), deeper(skin, 0.74)] : [skin, deeper(skin, 0.8)];
  // Everything lies left of x 0, the line where the palms touch, with the fingertips at about -7.
  // The thumb is painted last: a wide dark stroke and then a narrower one in the hand's tone,
  // which leaves a thin outline.
  return (
    line('M-62 206L-44 178', teal[shaded ? 1 : 0], 40) + path(ribbon([-40, 180, 15], [-25, 152, 19], [-15, 124, 14], [-7, 104, 6.5]), tone) +
    line('M-27 128L-17 108M-20 134L-11 110', deep, 2.6) + line('M-22 164Q-10 158 -7 142', deep, 14) + line('M-24 162Q-12 156 -8 141', tone, 11)
  );
};

/**
 * Mirroring around x 100 brings the fingertips to about 93 and 107. The unshaded hand is painted
 * first and the shaded one after it, both over the face and body. The body runs down to 214, past
 * the picture's edge at 200, so it is cut cleanly.
 */
const clap =
  box(0, 0, 200, 200, 0, honey[0]) +
  dot(100, 96, 84, '#FFF6DC') +
  torso(100, 124, 132, 90, teal[2], skin) +
  head(100, 74, 0.98, { skin, hair: 'bob', accent: rose[2], eyes: 'happy', mouth: 'laugh' }) +
  ([1, -1] as const).map((side) => at(100, 14, clapping(side < 0), [side, 1])).join('') +
  line('M40 118L24 108M34 146H14M160 118L176 108M166 146H186', peach[2], 8);

/**
 * Tiles are 48 by 38 on a grid of 52 by 42, which leaves joints 4 wide, and the second row starts
 * half a step to the left at -26. The water must come before the hands, so that they seem to be
 * held in it, and the foam after them, since it hides where they meet. Negative x scale and the
 * opposite turn make the second hand the mirror of the first.
 */
const wash =
  box(0, 0, 200, 200, 0, sky[0]) +
  each([[0, 0], [52, 0], [104, 0], [156, 0], [-26, 42], [26, 42], [78, 42], [130, 42], [182, 42]], ([x, y]) => box(x + 2, y + 2, 48, 38, 5, '#EDF7FC')) +
  line('M100 60V150', '#8CCBEB', 22) + line('M94 60V150', '#D9F1FB', 5) +
  line('M100 44V30Q100 14 84 14H52', '#9AA6BA', 21) + line('M97 42V32Q97 10 84 10H52', '#D9E0EA', 6) + box(40, 0, 20, 32, 8, '#7C89A0') + box(85, 40, 30, 14, 6, '#7C89A0') +
  at(50, 184, openHand, 0.98, 12) +
  at(150, 184, openHand, [-0.98, 0.98], -12) +
  each([[74, 138, 14], [100, 122, 17], [126, 138, 14], [86, 158, 15], [114, 158, 16], [100, 176, 13], [52, 150, 9], [148, 150, 9], [40, 84, 9], [160, 78, 11], [146, 56, 6], [24, 112, 6], [180, 108, 7]], ([x, y, r]) => bubble(x, y, r));

/** Its fingers close over the edge of a cloth at (0, 0), and its arm comes from below. */
const gripping =
  line('M-74 84L-50 44', teal[2], 40) + line('M-52 48L-46 38', teal[1], 46) + line('M-42 30L-26 6', deeper(skin, 0.86), 30) + line('M-44 27L-28 3', skin, 25) +
  path('M-46 0C-48 -24 -30 -36 -8 -36L14 -34V28L-8 32C-30 34 -45 22 -46 0Z', deeper(skin, 0.86)) + path('M-46 -2C-48 -25 -30 -36 -8 -36L14 -34V24L-8 28C-30 30 -44 20 -46 -2Z', skin) +
  each([[-35, 37], [-18, 42], [-1, 41], [16, 35]], ([y, length]) => box(-12, y, length, 15, 7.5, deeper(skin, 0.86)) + box(-12, y, length - 2.5, 12, 6, skin));

/** The whole towel is seen, on its rail, and no water: beside the picture of washing it must not look wet. */
const dry =
  box(0, 0, 200, 200, 0, green[0]) +
  line('M-10 24H210', earth[2], 13) + line('M-10 20H210', earth[1], 4) +
  line('M36 174v10M46 174v10M56 174v10M66 174v10M76 174v10M86 174v10M95 174v10M105 174v10M115 174v10M125 174v10M135 174v10M145 174v10M155 174v10M165 174v10', violet[2], 5) +
  path('M22 22Q22 10 34 10H166Q178 10 178 22C178 70 160 86 160 118C160 144 168 158 170 174H30C32 158 40 144 40 118C40 86 22 70 22 22Z', violet[2]) +
  path('M154 10H166Q178 10 178 22C178 70 160 86 160 118C160 144 168 158 170 174H144C146 156 136 144 136 118C136 86 158 64 154 10Z', violet[3]) +
  path('M22 30H178V40H22ZM35.5 146H164.5L168 160H32Z', cream[0]) + line('M60 56Q78 80 80 104M140 56Q122 80 120 104', violet[3], 4) +
  at(44, 120, gripping, 0.84) + at(156, 120, gripping, [-0.84, 0.84]);

/**
 * Each piece of food has a list of places, and the inner lists hold offsets from such a place, so
 * a piece moves with its seeds or spots. The darker discs beneath the round pieces are shifted
 * down and to the right; the plate's inner discs are shifted a little too, which gives it a rim.
 */
const snack =
  box(0, 0, 200, 200, 0, rose[1]) +
  line('M4 0V200M52 0V200M100 0V200M148 0V200M196 0V200', rose[0], 20) +
  oval(106, 108, 88, 86, '#7A2740', 'opacity=".16"') +
  dot(100, 100, 86, '#AEB4C6') + dot(98, 97, 83, '#E6E9F0') + dot(100, 100, 68, '#CDD2DE') + dot(102, 102, 66, '#DDE1EA') +
  each([[58, 76, -52], [78, 58, -26], [104, 52, 2]], ([x, y, turn]) =>
    at(x, y, path('M-17 -10Q0 -24 17 -10Q14 18 0 24Q-14 18 -17 -10Z', '#E5533D') + path('M-12 -7Q0 -15 12 -7Q10 14 0 19Q-10 14 -12 -7Z', '#FFF1CF') + oval(0, 2, 2.4, 4, earth[3]), 1.08, turn)) +
  each([[136, 72], [148, 98], [122, 92]], ([x, y]) => dot(x + 2, y + 2, 16, '#D9A63B') + dot(x, y, 16, '#FFE9A6') + dot(x, y, 9, '#FFF7DC') + each([[-3, 0], [3, -2], [1, 4]], ([dx, dy]) => dot(x + dx, y + dy, 1.5, earth[2]))) +
  each([[72, 122], [100, 136], [130, 128]], ([x, y]) => dot(x + 2, y + 3, 19, honey[3]) + dot(x, y, 19, honey[2]) + dot(x - 1, y - 1, 14.5, '#F6C877') + each([[-6, -5], [5, -6], [0, 3], [8, 4], [-8, 5]], ([dx, dy]) => dot(x + dx, y + dy, 1.7, earth[2])));

/**
 * The keys become the file names, so renaming one of these constants renames its picture. The 200
 * units are saved as 180 pixels, 0.9 each. JPEG keeps no transparency, which is why every scene
 * starts with a box over the full square.
 */
export const drawings = Object.entries({ snack, clap, wash, dry }).map(([name, body]) => ({
  file: `nursery/${name}.jpg`,
  width: 180,
  height: 180,
  svg: picture(200, 200, body),
}));
