/** Where the way through the weeks leads: a small school under a neem tree. A green island on a frame of 360 × 132. */
import { ink, inks, skins } from '../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../pictures/shapes';

const { leaf, honey, peach, cream, earth, sky, rose, teal, violet } = inks;

/**
 * The last path has the colour of the box, so its wavy top melts into it and hides the straight
 * edge at 90.
 */
const ground =
  path('M30 104C44 62 104 46 168 58S292 40 332 104Z', leaf[0]) +
  box(4, 90, 352, 40, 20, '#B9DC97') +
  path('M14 94C64 76 128 84 188 92S290 92 330 91V106H14Z', '#B9DC97');

/**
 * Starts at the foot of the school door, between 196 and 212 across, and widens to 138–178 at the
 * lower edge of the island. If the door moves, this has to move too.
 */
const way = path('M196 84C190 92 214 96 206 104C196 114 150 112 138 130H178C186 118 236 116 240 104C242 96 216 94 212 84Z', cream[2]);

/**
 * Only the left edge varies, so the windows stay in one row. The sill is 16 wide and begins 1.5
 * earlier, which lets it stick out equally on both sides of the 13 of the glass.
 */
const window = (x: number) => box(x, 50, 13, 15, 3, sky[2]) + box(x, 50, 13, 7, 3, sky[1]) + box(x - 1.5, 64, 16, 3, 1.5, cream[3]);

/**
 * Painted from back to front: shadow, walls, roof, the middle part with its gable, bell, door,
 * windows. The middle part spans 190 to 218, and the windows keep clear of it: the second ends at
 * 174 + 13 = 187, the third begins at 222.
 */
const school =
  oval(204, 86, 62, 5, leaf[3], 'opacity=".18"') +
  box(150, 42, 108, 43, 3, cream[1]) + box(236, 42, 22, 43, 3, cream[2]) +
  path('M143 44L153 26H255L265 44Z', peach[2]) + path('M143 44L153 26H188L182 44Z', peach[1]) +
  box(190, 30, 28, 55, 3, cream[0]) + path('M184 32L204 14L224 32Z', peach[3]) + path('M184 32L204 14L206 32Z', peach[2]) +
  // The bell that calls everybody.
  path('M199 39C199 33 209 33 209 39L211 45H197Z', honey[2]) + dot(204, 46, 2, honey[3]) +
  path('M196 85V64C196 54 212 54 212 64V85Z', teal[2]) + path('M204 56.6C209 57 212 60 212 64V85H204Z', teal[3]) + dot(201, 72, 1.3, honey[0]) +
  window(158) + window(174) + window(222) + window(239);

/**
 * The crown comes after the trunk so that its dots cover the forked top. The lighter dots sit up
 * and to the left of the darker ones, and the strokes come last to stay visible.
 */
const neem =
  oval(74, 96, 40, 5, leaf[3], 'opacity=".18"') +
  path('M68 96C72 80 70 68 66 56L76 60L86 54C80 68 80 82 86 96Z', earth[2]) + path('M78 96C76 82 78 68 86 54C80 68 80 82 86 96Z', earth[3]) +
  dot(52, 48, 20, leaf[2]) + dot(98, 46, 20, leaf[2]) + dot(76, 34, 26, leaf[2]) + dot(76, 54, 18, leaf[2]) +
  dot(48, 43, 14, leaf[1]) + dot(70, 27, 18, leaf[1]) + dot(92, 39, 13, leaf[1]) +
  line('M58 30L64 33M70 18L76 21M88 34L94 37M44 44L50 46M70 44L76 46', leaf[0], 2.4);

/** Seen from behind, with a bag for the whole week. */
const child = (shirt: string, bag: readonly string[], skin: string, hair: string) =>
  oval(0, 21, 8, 2, leaf[3], 'opacity=".25"') +
  line('M-2.5 13V20M2.5 13V20', skin, 3) + line('M-5 6L-7.5 11M5 6L8.5 2', skin, 2.6) + box(-5.5, 2, 11, 13, 4, shirt) +
  box(-4.5, 3.5, 9, 10, 3, bag[2]!) + box(-3, 8, 6, 4, 1.5, bag[1]!) + dot(-5.6, -3, 1.5, skin) + dot(5.6, -3, 1.5, skin) + dot(0, -4, 5.9, hair);

/**
 * The point given is the middle of the larger dot, not a corner; the whole bush reaches further to
 * the right than to the left.
 */
const bush = (x: number, y: number) => dot(x, y, 9, leaf[2]) + dot(x + 12, y + 1, 7.5, leaf[2]) + dot(x - 2, y - 3, 5, leaf[1]) + dot(x + 5, y, 1.9, rose[1]) + dot(x + 13, y - 2, 1.9, rose[1]) + dot(x - 5, y + 3, 1.9, rose[1]);
const flower = (x: number, y: number) => line(`M${x} ${y}V${y + 7}`, leaf[2], 1.6) + dot(x, y, 3.2, honey[2]) + dot(x - 0.4, y - 0.4, 1.5, honey[0]);

/**
 * The order is the depth: the children come after the way they walk on, and the flowers come last.
 * A child is drawn around its own middle with its feet 20 below, so the one placed at 97 stands at
 * 117.
 */
export const schoolHill = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 132">${
  ground + way + neem + school + bush(276, 84) + bush(128, 86) +
  at(168, 97, child(honey[1], rose, skins[2], '#3B2A22')) + at(226, 88, child(cream[0], violet, skins[1], ink), 0.85) +
  [[30, 106], [42, 112], [104, 112], [268, 108], [282, 114], [322, 104], [334, 110]].map(([x, y]) => flower(x!, y!)).join('')
}</svg>`;
