/** The things that only the activities show; all others come from the picture library. */
import { inks } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, each } from '../shapes';

const { honey, sky, peach, teal, rose, earth, cream, violet } = inks;

/**
 * The water repeats the lower outline of the glass, so the two paths must change together. The
 * pale oval at 37 covers the water's curved upper edge and becomes its surface; the rim and the
 * shine go on last.
 */
const glass =
  path('M22 12H78L70 88Q69 93 64 93H36Q31 93 30 88Z', '#DCF1F8') + path('M25 36Q50 44 75 36L70 88Q69 93 64 93H36Q31 93 30 88Z', sky[2]) + path('M60 39Q68 39 75 36L70 88Q69 93 64 93H56Q62 66 60 39Z', sky[3], 'opacity=".45"') +
  oval(50, 37, 25, 5, sky[1]) + oval(50, 12, 28, 5, '#F4FBFE') + oval(50, 12.5, 23, 3.4, '#C5DFEA') + line('M32 24L37 78', '#fff', 5, 'opacity=".8"');

/**
 * Each strand is drawn twice, dark and wide, then light, narrow and one unit higher, which leaves
 * a dark lower edge. An arc that ends where it starts is not drawn, so each ring stops 2 units
 * short; the green band hides both gaps.
 */
const wire =
  line('M50 22a30 30 0 1 0 2 0M50 31a21 21 0 1 0 2 0', '#A85A2C', 9) + line('M50 21a30 30 0 1 0 2 0M50 30a21 21 0 1 0 2 0', '#E58E4E', 5) + line('M72 76Q92 84 88 58Q86 44 94 36', '#A85A2C', 8) + line('M72 75Q91 82 87 58Q85 44 93 36', '#E58E4E', 4.4) +
  box(42, 14, 18, 22, 5, '#5B9A4B') + box(42, 14, 7, 22, 3.5, '#8FC56B') + dot(94, 34, 3.4, '#F7C9A0');

/**
 * One mark is drawn at the top and turned about the face's centre in steps of 30 degrees. Indexes
 * 0, 3, 6 and 9 leave no remainder and get the heavy marks. The long hand points straight up, the
 * short one about 115 degrees round, near the fourth mark at 120.
 */
const clock =
  line('M26 84L20 93M74 84L80 93', rose[3], 8) + dot(25, 18, 13, rose[2]) + dot(75, 18, 13, rose[3]) + line('M50 12V5', rose[3], 6) + dot(50, 52, 40, rose[3]) + dot(48.6, 50.6, 38, rose[2]) + dot(50, 52, 30, cream[0]) +
  each([[0], [30], [60], [90], [120], [150], [180], [210], [240], [270], [300], [330]], ([turn], i) => at(50, 52, line('M0 -25V-22', i % 3 ? '#B9AFC6' : '#5B4494', i % 3 ? 2.4 : 4), 1, turn)) +
  line('M50 52V34', '#2E2A3B', 5) + line('M50 52L63 58', '#2E2A3B', 5) + dot(50, 52, 4, peach[2]);

/** A string bed, as it stands in many a courtyard. */
const cot =
  line('M10 62V88M62 78V96M92 46V70M40 34V50', '#6F4C30', 7) +
  path('M10 60L40 34L92 46L62 76Z', '#F6E7CD') +
  line('M18 53L70 68M25 47L77 61M33 41L84 53M21 63L50 37M33 66L62 39M45 70L73 42M54 73L84 45', '#C98D5E', 2.6) +
  line('M10 60L40 34L92 46L62 76Z', '#A86C42', 8) + line('M11 58L40 33', '#D2985F', 3) + line('M42 33L90 44', '#D2985F', 3) +
  path('M38 36Q44 28 54 31L68 34Q76 37 70 43Q64 50 54 47L42 44Q33 41 38 36Z', rose[2]) + path('M40 34Q46 28 54 31L66 34Q72 37 66 41Q60 45 53 43L43 40Q35 38 40 34Z', rose[1]) +
  dot(10, 58, 5.5, '#8A5A36') + dot(62, 76, 5.5, '#8A5A36') + dot(92, 45, 5.5, '#8A5A36') + dot(40, 33, 5.5, '#8A5A36');

/** A box of tiffin steel: what a child calls a tin. */
const tin =
  path('M18 30V76Q18 90 50 90Q82 90 82 76V30Z', '#AEB9C8') + path('M18 30V76Q18 86 34 88.6Q30 60 34 34Z', '#E3E9F0') + path('M66 34Q70 62 66 88.6Q82 86 82 76V30Z', '#8793A6') + path('M18 50Q50 62 82 50V66Q50 78 18 66Z', teal[2]) + path('M18 50Q26 53.4 33 55V71Q25 69.4 18 66Z', teal[1]) +
  oval(50, 30, 32, 11, '#D5DDE7') + oval(50, 29, 26, 7.6, '#8793A6') + oval(50, 31.4, 22, 5, '#6C7789') + dot(50, 65, 6, honey[1]);

/**
 * Drawn upright around (0, 0), then tilted by 32 degrees. The head follows the needle to cover its
 * upper end.
 */
const pin = at(50, 50, line('M0 -14L0 42', '#8793A6', 5) + line('M-1 -14L-1 36', '#E3E9F0', 2) + dot(0, -24, 17, violet[3]) + dot(-1.6, -26, 14.6, violet[2]) + oval(-6, -32, 4.6, 3.4, '#fff', 'opacity=".75"'), 1.08, 32);

/**
 * The darker path reuses the leaf's tip and lower edge, so its upper curve reads as the vein.
 */
const tangerine =
  dot(50, 56, 36, '#DD7526') + dot(48.4, 54, 33.4, '#F4963A') + oval(37, 41, 9, 6, '#FBC27E', 'opacity=".9"') + each([[60, 40], [66, 54], [52, 68], [38, 62], [64, 68], [46, 50]], ([x, y]) => dot(x, y, 1.5, '#DD7526')) +
  line('M50 24Q50 16 55 11', earth[3], 5) + path('M52 22Q62 6 84 12Q76 30 52 22Z', '#5B9A4B') + path('M52 22Q66 18 84 12Q76 30 52 22Z', '#3B6E3C');

/**
 * Keys are what callers look up, so the tangerine answers to `orange`. Any string passes as a key;
 * an unknown one yields undefined.
 */
export const props: Readonly<Record<string, string>> = { glass, wire, clock, cot, tin, pin, orange: tangerine };
