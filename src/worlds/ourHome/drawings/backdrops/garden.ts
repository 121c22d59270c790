/** Below the loft, behind the kitchen: a tulsi that is greeted every morning, and a rangoli on the path. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';

const { leaf, honey, cream, rose, violet, peach, teal } = inks;
/**
 * The garden has its own shade, greener and stronger than the one the rooms share.
 */
const shade = 'rgba(40,70,40,.16)';

/**
 * Posts are 16 wide and 38 apart; the last stands from 878 to 894.
 */
const posts = Array.from({ length: 24 }, (_, post) => `M${4 + post * 38} 338V258l8 -10l8 10V338Z`).join('');
/**
 * Rails lie behind the posts. The darker strips repeat the step of 38 from 15, which is 11 into
 * each post, so both lists must change together.
 */
const fence = path('M0 270H900V279H0ZM0 306H900V315H0Z', cream[2]) + path(posts, cream[0]) + path(Array.from({ length: 24 }, (_, post) => `M${15 + post * 38} 338V253l5 5V338Z`).join(''), cream[2]);

/**
 * The crown is laid from `leaf[3]` to `leaf[1]`, with smaller circles later, so the last tone
 * stays on top. It reaches beyond 900 and is cut off by the edge of the picture.
 */
const tree =
  path('M846 398Q860 300 846 190L868 178Q880 300 900 340V398Z', '#8A5C3D') + path('M846 398Q860 300 846 190L856 184Q868 300 866 398Z', '#A97C52') + line('M858 236Q820 208 792 112', '#8A5C3D', 11) +
  dot(900, 70, 84, leaf[3]) + dot(812, 70, 58, leaf[3]) + dot(868, 130, 62, leaf[3]) + dot(884, 54, 78, leaf[2]) + dot(804, 62, 50, leaf[2]) + dot(858, 118, 52, leaf[2]) + dot(866, 40, 44, leaf[1]) + dot(794, 52, 28, leaf[1]) +
  [[832, 106], [880, 124], [790, 92], [868, 78]].map(([x, y]) => path(`M${x} ${y}q13 8 5 20q-12 6 -15 -5q0 -10 10 -15Z`, honey[1]) + path(`M${x! + 3} ${y! + 3}q7 8 2 16q-4 2 -7 0q6 -6 5 -16Z`, honey[2])).join('');

/** The sacred basil on its own small pillar, with a lamp in the niche. */
const tulsi = at(174, 342, oval(0, 0, 42, 6, shade) + dot(-14, -92, 15, leaf[2]) + dot(14, -92, 16, leaf[3]) + dot(0, -106, 17, leaf[2]) + dot(-5, -108, 9, leaf[1]) + line('M-6 -122V-130M8 -120V-127', violet[2], 4) + path('M-25 -70H25L21 -14H-21Z', '#E9805F') + path('M10 -70H25L21 -14H10Z', peach[3]) + box(-31, -78, 62, 11, 4, cream[0]) + box(-34, -15, 68, 15, 4, cream[2]) + box(-34, -15, 62, 10, 4, cream[0]) + path('M-11 -20V-40Q-11 -52 0 -52T11 -40V-20Z', '#8F3F33') + path('M-7 -22H7Q5 -16 0 -16T-7 -22Z', honey[2]) + path('M0 -38Q6 -28 0 -24Q-6 -28 0 -38Z', honey[1]));

/**
 * The pattern is drawn round and flattened as a whole: a radius of 44 becomes about 15 in height.
 * Flattening each petal before its turn would spoil the even ring. The middle dot covers the inner
 * ends of the petals.
 */
const rangoli = at(462, 458, `<g transform="scale(1 .34)">${dot(0, 0, 44, rose[2]) + dot(0, 0, 36, cream[0]) + [0, 45, 90, 135, 180, 225, 270, 315].map((turn, index) => at(0, 0, path('M0 -8Q-13 -26 0 -42Q13 -26 0 -8Z', [honey[2], teal[2]][index % 2]!), 1, turn)).join('') + dot(0, 0, 10, rose[2])}</g>`);

/**
 * Between 296 and 650 there is no plant, which leaves the mouth of the path open. Every third one,
 * from the first on, is larger.
 */
const front = [34, 128, 214, 296, 650, 722, 800, 872].map((x, index) => at(x, 487, path('M-3 2Q-36 -4 -34 -30Q-10 -26 0 0Q-10 -32 2 -44Q14 -32 4 0Q12 -26 36 -28Q36 -4 6 2Z', index % 2 ? leaf[3] : leaf[2]), index % 3 ? 0.8 : 0.95)).join('');
/**
 * Fifteen flowers are dealt out by number, so that each colour is a single line: the first gets 0,
 * 3, 6, 9 and 12. The remainder scatters them in height, yet the same way each time: flower 4
 * stands at x 214 and y 418 + 116 % 48 = 438.
 */
const blossoms = [rose[2], cream[0], violet[1]].map((tone, colour) => line(Array.from({ length: 5 }, (_, index) => index * 3 + colour).map((flower) => `M${22 + flower * (flower > 5 ? 61 : 48)} ${418 + ((flower * 29) % 48)}h.1`).join(''), tone, 9)).join('');

/** The loft rests on a beam; the feeder and the chimes hang from it. */
const beam = box(0, 14, 900, 6, 0, 'rgba(60,40,60,.12)') + box(0, 0, 900, 15, 0, '#B9824F') + box(0, 0, 900, 5, 0, '#D9A873') + path('M14 15H30V398H14Z', '#B9824F') + path('M14 15H21V398H14Z', '#D9A873') + path('M30 62L66 15H52L30 44Z', '#B9824F');
/**
 * Large and small blossoms change sides from one spot to the next: at (18, 300) the large one sits
 * at x 13 and the small one at 23, at (28, 232) they sit at 35 and 25.
 */
const creeper = line('M20 398Q34 330 16 270T24 150T18 60Q30 26 90 18', leaf[3], 4) + [[18, 300], [28, 232], [14, 176], [28, 110], [20, 52], [62, 24], [30, 346]].map(([x, y], index) => path(`M${x} ${y}q-15 -2 -15 -14q14 0 15 14q2 -13 16 -12q-2 12 -16 12Z`, leaf[2]) + dot(x! + (index % 2 ? 7 : -5), y! - 8, 7.5, index % 2 ? rose[2] : '#E85F9A') + dot(x! + (index % 2 ? -3 : 5), y! - 1, 6, rose[1])).join('');

/**
 * Painted from far to near: sky, hills, fence, lawn, path, then whatever stands on them. The lawn
 * starts at 332 and hides the feet of the posts, which reach 338. The creeper must follow the
 * beam, whose post it climbs. This room draws its own ground down to 500 and does not use the
 * floors from `parts`.
 */
export const gardenBackdrop = () =>
  box(0, 0, 900, 360, 0, '#9ce4ed') + path('M0 210Q300 150 900 200V360H0Z', '#C4F0EE') + dot(352, 96, 62, '#FFFFFF', 'opacity=".25"') + dot(352, 96, 42, honey[1]) + dot(348, 92, 34, '#FFDD86') +
  [[480, 66, 1], [640, 104, 0.8], [250, 176, 0.7]].map(([x, y, size]) => at(x!, y!, path('M-60 20a22 22 0 0 1 2-44a34 34 0 0 1 62-12a26 26 0 0 1 40 20a18 18 0 0 1 8 36Z', '#FFFFFF'), size!)).join('') +
  path('M0 270Q160 170 380 244T720 214T900 240V360H0Z', leaf[1]) + path('M0 300Q220 226 480 284T900 262V360H0Z', '#79B65D') + fence + box(0, 332, 900, 168, 0, '#8CC86C') + path('M0 332H900V340Q600 352 300 342T0 346Z', '#79B65D') + path('M0 408Q240 392 430 420T900 404V500H0Z', '#A3D681') +
  path('M428 334H488Q486 390 560 440T640 500H296Q330 460 380 420T428 334Z', '#F0D9AE') + path('M488 334Q486 390 560 440T640 500H596Q560 470 516 436T470 334Z', '#E2C592') + line('M420 420h12M380 470h16M520 462h14M560 488h14M470 396h8', '#D6B681', 4) + rangoli + tulsi + tree + beam + creeper + front + blossoms + box(0, 494, 900, 6, 0, leaf[3]);
