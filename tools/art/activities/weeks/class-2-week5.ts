/** A picnic in the old fort: its steps, towers and secret writing, and Nana, who eats in his sleep. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each, shadow } from '../../shapes';
import { aarav, child, joseph, tara } from '../cast';
import { answer, glad, moment, tile, tree } from '../places';
import { thing } from '../thing';
import { crow } from './class-2-week3';

const { leaf: green, sky, honey, rose, earth, cream, violet, night, teal } = inks;
const ink = '#2E2A3B';
/**
 * Light to deep: index 1 is the face of a stone, 0 its lit top or side, 2 the shaded part. Keep
 * that order, as the stairs, towers, wall and slabs all count on it.
 */
const stone = ['#F3D9B1', '#E2BC8A', '#C99A66'] as const;

/**
 * `y` is the baseline, so a letter meant to look centred needs a larger `y` than the middle of its
 * box: on a slab whose face has its middle at 77, size 44 is written at 93.
 */
const write = (text: string | number, x: number, y: number, fill: string, size: number) => `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${fill}">${text}</text>`;

/** Four landings with their numbers, and little steps in between. */
const stairs = (signs: readonly number[], more: string) =>
  moment(
    box(0, 0, 360, 190, 0, sky[0]) + cloud(70, 34, 0.44) +
      signs.map((sign, i) => {
        // Landings start at x 8, 96, 184 and 272, with tops at 150, 122, 94 and 66. Being 80 wide
        // on a pitch of 88, the fourth ends at 352; a fifth would leave the scene.
        const [x, y] = [8 + i * 88, 150 - i * 28];
        // Three little steps divide the rise of 28 into four rises of 7: below the second landing,
        // at 122, they top out at 143, 136 and 129. They begin 10 units over the landing before
        // and also reach under the new one, so that landing is painted a second time to cover the
        // overlap. The first has nothing before it and skips this. The sign goes on last, or the
        // repainting would hide it.
        return box(x, y, 80, 60 + i * 28, 3, stone[1]) + box(x, y, 80, 9, 3, stone[0]) + (i ? [0, 1, 2].map((step) => box(x - 18 + step * 6, y + 21 - step * 7, 20, 190, 1, stone[2])).join('') + box(x, y, 80, 190, 3, stone[1]) + box(x, y, 80, 9, 3, stone[0]) : '') + write(sign, x + 42, y + 34, ink, 22);
      }).join('') + more,
  );

/**
 * `x` is the middle of the tower. The battlements reach 4 units into the body so that no gap
 * shows. 'towers' hands this function straight to `map`, which also passes the index and the
 * array; an optional second parameter added here would receive the index.
 */
const tower = (x: number) =>
  box(x - 30, 50, 60, 140, 2, stone[1]) + box(x - 30, 50, 22, 140, 2, stone[0]) + each([[-30], [-9], [12]], ([dx]) => box(x + dx, 38, 18, 16, 2, stone[1])) + line(`M${x} 40V10`, earth[3], 3) + path(`M${x} 10L${x + 24} 17L${x} 25Z`, rose[2]) +
  each([[70], [100], [130]], ([y]) => path(`M${x - 9} ${y + 18}V${y + 6}Q${x} ${y - 8} ${x + 9} ${y + 6}V${y + 18}Z`, earth[3]));

/**
 * Five courses of 38 fill the height of 190. The upright joints are shifted from one course to the
 * next, so none runs on through two.
 */
const brickwork = (light: string, joints: string) => box(0, 0, 360, 190, 0, light) + line('M0 38H360M0 76H360M0 114H360M0 152H360M60 0V38M190 0V38M310 0V38M110 38V76M250 38V76M40 76V114M180 76V114M320 76V114M120 114V152M270 114V152M60 152V190M200 152V190M330 152V190', joints, 3);
const wall = brickwork(stone[0], stone[1]);
/**
 * Tiles are `side` + 10 apart. For three letters to lie evenly about the middle of the scene, 180,
 * the first must start one pitch to the left: 112 for side 58, and 104 for side 66.
 */
const carved = (letters: string, x: number, y: number, side = 58) => [...letters].map((letter, i) => tile(letter, x + i * (side + 10), y, violet[3], side)).join('');
/**
 * Thirteen letters to a strip, 25 apart from x 30 to 330, which leaves 16 free at both ends. It
 * lies over the lower wall in 'secret-cat', where stepping each carved letter back by one, the
 * reverse of 'secret-rule', turns "dbu" into "cat".
 */
const alphabet = ['abcdefghijklm', 'nopqrstuvwxyz'].map((letters, i) => box(14, 116 + i * 34, 332, 28, 8, '#FFFFFF', 'opacity=".85"') + [...letters].map((letter, j) => write(letter, 30 + j * 25, 137 + i * 34, ink, 21)).join('')).join('');
/**
 * Room for three letters, at x 36, 80 and 124; a fourth would fall at 168, outside the card. The
 * three slabs differ in how they treat "sun": every letter one back, only the first one on, or
 * every letter one on.
 */
const slab = (letters: string) => answer(box(0, 0, 160, 160, 22, stone[0]) + box(10, 44, 140, 78, 14, stone[2]) + box(10, 40, 140, 74, 14, stone[1]) + [...letters].map((letter, i) => write(letter, 36 + i * 44, 93, ink, 44)).join(''));

/**
 * Spots are in the coordinates of whatever holds them. Inside `nanaHead` that is the head itself,
 * so the crumbs shrink and tilt with the moustache.
 */
const crumbs = (spots: readonly (readonly [number, number])[]) => each(spots, ([x, y]) => dot(x, y, 3.4, honey[2]) + dot(x - 0.8, y - 0.8, 2.2, honey[1]));
/** Asleep, with a moustache that hides the mouth. */
const nanaHead = (x: number, y: number, size: number, turn = 0) =>
  at(
    x, y,
    dot(-45, 4, 11, skins[3]) + dot(45, 4, 11, skins[3]) + oval(0, 4, 45, 56, skins[2]) + path('M-46 -4Q-52 -50 0 -54Q52 -50 46 -4Q40 -30 0 -32Q-40 -30 -46 -4Z', '#E9E6EC') + line('M-28 -4q9 8 18 0M10 -4q9 8 18 0', ink, 3.6) + line('M-30 -18q10 -7 20 -2M10 -20q10 -5 20 2', '#E9E6EC', 6) +
      dot(0, 12, 9, skins[3]) + path('M0 20Q-14 14 -34 24Q-46 30 -52 20Q-50 44 -26 42Q-8 42 0 32Q8 42 26 42Q50 44 52 20Q46 30 34 24Q14 14 0 20Z', '#F8F6FA') + path('M0 20Q14 14 34 24Q46 30 52 20Q50 44 26 42Q8 42 0 32Z', '#DEDAE4') + crumbs([[-26, 32], [-10, 30], [14, 34], [30, 31], [-36, 27]]),
    size, turn,
  );
/**
 * `inside` is drawn in the coordinates of the scene, not of the lens, and the clip cuts it to a
 * circle of radius 66. The rim comes last, unfilled, and covers both that cut and the start of the
 * handle. Each lens on a page needs its own `id`: with a shared one, the second picture would be
 * clipped by the first circle and vanish.
 */
const lens = (x: number, y: number, inside: string, id: string) =>
  line(`M${x + 46} ${y + 52}l26 30`, earth[3], 15) + `<clipPath id="${id}"><circle cx="${x}" cy="${y}" r="66"/></clipPath><g clip-path="url(#${id})">${dot(x, y, 66, sky[0])}${inside}</g><circle cx="${x}" cy="${y}" r="68" fill="none" stroke="${earth[2]}" stroke-width="9"/>`;

/**
 * The grass repeats the card's corner radius of 22 at its lower corners; a plain box would stick
 * out past the rounding.
 */
const field = answer(box(0, 0, 160, 160, 22, sky[1]) + path('M0 92Q80 78 160 92V138Q160 160 138 160H22Q0 160 0 138Z', green[1]) + each([[28, 118], [66, 138], [104, 112], [134, 138]], ([x, y]) => line(`M${x} ${y}v12`, green[2], 4) + dot(x, y, 7, honey[1])) + cloud(108, 40, 0.34));
/**
 * The deep shape is the whole pillow, and the light one stops short on the right and below, which
 * leaves a shaded rim. In 'pillows' the lower ones are drawn first so that those above rest on
 * them.
 */
const pillow = (x: number, y: number, light: string, deep: string, turn: number) => at(x, y, path('M-42 -18Q0 -28 42 -18Q34 0 42 20Q0 30 -42 20Q-34 0 -42 -18Z', deep) + path('M-42 -18Q0 -28 36 -18Q28 0 32 16Q-4 24 -42 16Q-34 0 -42 -18Z', light), 1, turn);

/**
 * `slab` and `field` are framed already and go in as they are. In 'three-shouts' the pairs mix
 * text and numbers, so TypeScript sees `x` as either, and `Number(x)` settles the type without
 * changing the value. In 'bottle' the third number of each sweet picks one of four colours and
 * must stay within 0 to 3; the eight sweets make two of each colour.
 */
export default {
  'monkey-jumps': stairs([36, 46, 56, 66], thing('🐒', 40, 122, 56) + line('M62 88Q140 -8 296 30m-16 -10l16 10l-15 12', rose[2], 5, 'stroke-dasharray="2 0"')),
  'tara-rests': stairs([65, 70, 75, 80], child(tara, 40, 155, 1, glad, 0.36) + thing('basket', 312, 44, 46)),
  towers: moment(box(0, 0, 360, 190, 0, sky[0]) + box(0, 104, 360, 90, 0, stone[2]) + [46, 134, 222, 310].map(tower).join('') + path('M0 176Q180 164 360 176V190H0Z', green[1]) + tree(222, 186, 0.82)),
  tunnel: answer(box(0, 0, 160, 160, 22, sky[1]) + path('M0 74Q40 26 84 28T160 70V138Q160 160 138 160H22Q0 160 0 138Z', green[1]) + path('M26 160V100Q30 46 80 46T134 100V160Z', stone[1]) + path('M44 160V104Q48 66 80 66T116 104V160Z', '#3C2B23') + path('M62 160V112Q66 90 80 90T98 112V160Z', '#22181A') + line('M36 84l14 6M58 54l8 14M102 54l-8 14M124 84l-14 6M28 122h15M117 122h15', stone[2], 3)),
  pillows: answer(box(0, 0, 160, 160, 22, violet[0]) + pillow(48, 120, rose[1], rose[2], 4) + pillow(112, 120, sky[1], sky[2], -5) + pillow(80, 84, honey[0], honey[1], 3) + pillow(82, 48, teal[1], teal[2], -6)),
  meadow: field,
  'three-shouts': moment(
    box(0, 0, 360, 190, 0, sky[0]) + path('M0 140Q180 130 360 140V190H0Z', stone[0]) + box(316, 8, 44, 156, 0, stone[1]) + box(310, 8, 8, 156, 2, stone[2]) + line('M318 40h42M318 74h42M318 108h42M318 142h42M338 8v32M350 40v34M330 74v34M344 108v34', stone[2], 3) +
      child(joseph, 44, 158, 1, glad, 0.4) + child(tara, 154, 158, 1, glad, 0.4) + child(aarav, 252, 158, 1, glad, 0.4) + [['Joy', 44], ['Tara', 154], ['Aarav', 252]].map(([name, x]) => write(name!, Number(x), 182, ink, 18)).join(''),
  ),
  'bat-calls': moment(box(0, 0, 360, 190, 0, night[2]) + each([[40, 30], [120, 22], [210, 40], [330, 24], [300, 150], [60, 160]], ([x, y]) => dot(x, y, 2.4, '#FFFFFF', 'opacity=".7"')) + thing('🦇', 96, 98, 116) + line('M170 74q18 24 0 48M196 60q28 38 0 76M222 46q38 52 0 104', honey[1], 5) + write('?', 312, 118, '#FFFFFF', 62)),
  'secret-rule': moment(wall + [['a', 'b'], ['b', 'c'], ['c', 'd']].map(([from, to], i) => at(62 + i * 118, 0, tile(from!, 0, 48, teal[3], 54) + line('M0 82v18m-8 -8l8 8l8 -8', rose[2], 5) + tile(to!, 0, 136, violet[3], 54))).join('')),
  'secret-cat': moment(wall + carved('dbu', 112, 56, 58) + alphabet),
  'secret-sun': moment(brickwork('#D9E2EC', '#B7C4D4') + carved('nus', 104, 96, 66)),
  'stone-back': slab('rtm'),
  'stone-first': slab('tun'),
  'stone-right': slab('tvo'),
  'empty-plate': moment(
    box(0, 0, 360, 190, 0, sky[0]) + path('M0 66H360V190H0Z', '#F5E0B5') + box(0, 44, 360, 26, 0, stone[1]) + box(0, 40, 360, 7, 2, stone[0]) + tree(44, 96, 0.62) + crow(58, 40, 34) + thing('🐒', 322, 34, 54) +
      path('M96 136L126 104H290L264 152H90Z', rose[2]) + path('M104 136L128 108H284L262 147H98Z', rose[1]) + path('M148 140Q150 92 204 94Q250 94 262 122Q270 140 258 146H150Z', teal[2]) + path('M148 140Q150 92 204 94Q222 94 234 102Q170 108 168 146H150Z', teal[1]) + nanaHead(136, 116, 0.44, -14) + shadow(196, 174, 28) + oval(196, 168, 30, 10, '#AEB4C6') + oval(196, 166, 27, 8, '#E3E7EF'),
  ),
  'through-the-glass': moment(box(0, 0, 360, 190, 0, honey[0]) + lens(88, 84, crow(66, 108, 150) + dot(137, 100, 8, '#5B2E7A') + dot(135, 98, 3, '#A186DA'), 'crow-lens') + lens(258, 84, nanaHead(258, 62, 1.3), 'nana-lens')),
  'nana-dreams': moment(box(0, 0, 360, 190, 0, violet[0]) + path('M96 190Q100 148 180 148T264 190Z', teal[1]) + nanaHead(180, 96, 1.3) + write('z', 262, 66, violet[2], 30) + write('z', 288, 44, violet[2], 38) + line('M112 130q-10 6 -8 16M248 130q10 6 8 16', violet[2], 4)),
  bottle: moment(
    box(0, 0, 360, 190, 0, teal[0]) + oval(180, 176, 60, 8, ink, 'opacity=".12"') + box(160, 12, 40, 16, 5, earth[2]) + path('M164 26H196V62Q226 76 226 104V164Q226 176 214 176H146Q134 176 134 164V104Q134 76 164 62Z', '#A9D6EF') + path('M164 26H184V62Q206 84 206 108V176H146Q134 176 134 164V104Q134 76 164 62Z', '#CFE8F7') +
      each([[152, 160, 0], [178, 162, 1], [206, 160, 2], [162, 138, 3], [190, 138, 0], [150, 116, 2], [210, 120, 1], [178, 114, 3]], ([x, y, tone]) => dot(x, y, 11, [rose[2], honey[1], green[1], violet[1]][tone]!) + dot(x - 3, y - 3, 3, cream[0])) + line('M146 92q2 -10 12 -16', '#FFFFFF', 5),
  ),
};
