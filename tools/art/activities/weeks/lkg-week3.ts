/** Rabbit and Bird: the cloth that flew away, the run through the wood, and a doctor with long ears. */
import { bird, type BirdPose } from '../../../../src/pictures/friends/bird';
import { rabbit, type RabbitPose } from '../../../../src/pictures/friends/rabbit';
import { inks } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each, shadow } from '../../shapes';
import { gust, lowAnswer, moment, outdoors, tree } from '../places';
import { thing } from '../thing';

/**
 * Composes a story in SVG strings, first as full scenes and then as smaller cards. Thin wrappers
 * place the two friends, and the obstacle helpers combine a friend with a log or a branch so that
 * the same action can stand small in the wide wood scene and large on a card. Scenes on the meadow
 * share one backdrop string, which has to come first because later pieces are painted over it. The
 * export only gathers these scenes and calls the helpers for the remaining cards.
 */
const { leaf: green, rose, honey, earth, cream } = inks;

const hare = (x: number, y: number, size: number, pose: RabbitPose = {}, turn = 0) => at(x, y, rabbit(pose), size, turn);
/**
 * `way` multiplies only the horizontal scale, so -1 mirrors the bird to face the other way while
 * its height stays the same.
 */
const birdie = (x: number, y: number, size: number, pose: BirdPose = {}, way = 1) => at(x, y, bird(pose), [way * size, size]);

const bent = (x: number, y: number) => line(`M${x} ${y}q2 -12 14 -14M${x + 7} ${y + 1}q3 -9 13 -10M${x - 6} ${y}q1 -9 9 -13`, green[2], 3);
const meadow = outdoors() + cloud(70, 30, 0.42);

const blown = moment(
  meadow + path('M-10 142Q30 128 76 140T84 172L-10 182Z', '#7CC0E3') + line('M12 154h24M40 164h20', '#DDF0FA', 3) + tree(320, 166, 0.92) +
    gust(8, 52, 70) + gust(196, 92, 56) + at(158, 46, path('M-52 8Q-34 -26 -4 -12T48 -28Q60 -4 50 20Q22 8 0 24T-44 38Q-62 24 -52 8Z', rose[1]) + path('M48 -28Q60 -4 50 20Q36 14 24 16Q40 -4 48 -28Z', rose[2]) + line('M-40 -2Q-24 14 -36 34M-14 -14Q4 4 -6 26M16 -18Q30 0 20 14M-54 20Q-24 -2 2 6T54 -2', cream[0], 3.4)) +
    hare(112, 184, 0.26, { eyes: 'wide', mouth: 'oh', look: [0.7, -0.6], paws: [[-60, -90], [112, -236]], ears: [-14, 34] }) + thing('basket', 190, 160, 48) + bent(240, 176) + bent(52, 132) + bent(336, 180),
);

/**
 * The cloth follows the tree in the string, so it hangs in front of the crown. Its corners and
 * stripes are drawn around the cloth's own origin, so the whole cloth moves with the one pair 196,
 * 74.
 */
const inTheTree = moment(
  meadow + tree(236, 170, 1.2) + at(196, 74, path('M-40 -14Q-8 -30 42 -16L50 40Q40 32 30 44Q18 34 6 48Q-8 36 -20 46Q-30 34 -46 40Z', rose[1]) + path('M24 -22L42 -16L50 40Q40 32 30 44Q32 8 24 -22Z', rose[2]) + line('M-22 -20L-24 42M2 -22L4 44M-43 8Q0 -4 46 8', cream[0], 3.4)) +
    birdie(126, 116, 0.2, { flies: true, wing: 60, eyes: 'wide' }) + hare(66, 184, 0.3, { mouth: 'open', look: [0.8, -0.8], paws: [[-98, -226], [104, -236]], tilt: 6 }),
);

/**
 * This star uses scene coordinates, not the cloth's own, so it has to move together with the cloth
 * outline it is joined to.
 */
const hole = 'M180 50L194 62L214 60L206 78L214 96L194 100L180 114L168 100L148 98L156 80L148 60L168 62Z';
/**
 * Joining the star to the cloth outline in one path with the even-odd rule leaves it open, so
 * whatever was painted earlier shows through, the bird included. The cream stripes are broken by
 * hand to stay off the opening: the upper one stops at x 138 and resumes at 222, while the star
 * spans 148 to 214. The stripe at y 118 can run unbroken because the star ends at 114.
 */
const peekaboo = moment(
  meadow + tree(20, 168, 0.94) + tree(344, 168, 0.94) + line('M30 22Q180 34 334 22', earth[2], 4) + birdie(134, 178, 0.42, { eyes: 'happy' }) +
    path(`M86 26Q180 34 274 26L280 154Q262 162 244 154T208 156T172 156T136 156T100 154L80 156Z${hole}`, rose[1], 'fill-rule="evenodd"') +
    line('M84 60H138M222 60H276M83 118H278M116 29V152M244 29V152M180 31V44M180 122V153', cream[0], 4) + path('M262 27L274 26L280 154Q270 160 260 158Z', rose[2], 'opacity=".6"') +
    each([[112], [180], [248]], ([x]) => box(x - 4, 20, 8, 17, 3, honey[2])),
);

/**
 * Fading the trees to about a third keeps them behind the friends and the obstacles that are
 * painted on top.
 */
const wood = outdoors('#EAF5D8') + each([[30, 0.5], [112, 0.62], [206, 0.54], [300, 0.6]], ([x, size]) => `<g opacity=".35">${tree(x, 132, size)}</g>`);
const log = (x: number, y: number, size = 1) => at(x, y, box(-22, -17, 42, 19, 8, earth[2]) + box(-22, -17, 42, 7, 4, earth[1]) + oval(19, -7.500, 6, 9.500, earth[0]) + oval(19, -7.500, 3, 5, earth[1]), size);
const branch = (x: number, y: number, size = 1) => at(x, y, line('M-32 2V-30M32 2V-30', earth[3], 6) + line('M-42 -32Q0 -38 42 -32', earth[2], 8) + thing('leaf', 36, -42, 16, 20) + thing('leaf', -30, -44, 14, -30), size);
/**
 * All offsets and the hare's scale are multiplied by `size`, so the leap keeps its proportions.
 * With 138 and 1.5, as on the `over` card, the hare is lifted by 30 to y 108 and drawn at 0.24.
 */
const jumps = (x: number, y: number, size = 1) => shadow(x, y + 2, 24 * size) + log(x, y, size) + hare(x, y - 20 * size, 0.16 * size, { eyes: 'happy', mouth: 'laugh', paws: [[-104, -228], [104, -228]], ears: [20, 20] }, 8);
/**
 * The branch comes after the hare, so the hare passes beneath and behind it. Turning the hare by
 * 84 degrees lays it almost flat, and its anchor is moved left by 30 times `size` so that the
 * stretched body ends up under the arch.
 */
const crawls = (x: number, y: number, size = 1) => shadow(x, y + 2, 36 * size) + hare(x - 30 * size, y - 11 * size, 0.14 * size, { look: [0, -0.6], paws: [[-60, -90], [70, -250]], ears: [-6, -6] }, 84) + branch(x, y, size);
const inTheWood = (body: string) => lowAnswer(body, box(0, 0, 214, 160, 22, '#EAF5D8') + path('M0 112Q107 102 214 112V138Q214 160 192 160H22Q0 160 0 138Z', '#9CCB78'));

/**
 * In the speech bubble the pointed tail is painted before the rounded box, which covers the tail's
 * upper edge so that the two read as one shape. The bird gets -1 so that it is turned towards the
 * hare.
 */
const doctor = moment(
  box(0, 0, 360, 190, 0, '#CFEBE4') + box(0, 152, 360, 40, 0, '#E8C79E') + box(22, 24, 62, 46, 6, cream[0]) + path('M48 32H58V42H68V52H58V62H48V52H38V42H48Z', rose[2]) +
    hare(140, 184, 0.4, { mouth: 'open', look: [0.8, 0.2], paws: [[-62, -84], [122, -176]] }) + line('M122 120Q124 142 142 142T160 120M142 142Q146 160 168 148', '#555C9A', 3.4) + dot(170, 146, 6, '#AEB4C6') +
    dot(140, 68, 9, '#E3E7EF') + dot(140, 68, 5, '#AEB4C6') + line('M108 72Q140 62 172 72', '#555C9A', 3) + birdie(290, 178, 0.36, { mouth: 'laugh', eyes: 'shut', tilt: 10 }, -1) +
    at(216, 32, path('M-4 22L10 50L18 20Z', '#FFFFFF') + box(-38, -28, 76, 54, 22, '#FFFFFF') + '<text x="0" y="14" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="38" fill="#A5435C">आ</text>'),
);

/**
 * In `wood` the obstacles alternate between log and branch at steps of 74, and the question mark
 * stands after the fourth. `asleep` calls `log` directly instead of `jumps`, because its hare lies
 * over the log, turned by 76 degrees.
 */
export default {
  blown,
  'in-the-tree': inTheTree,
  peekaboo,
  wood: moment(wood + jumps(44, 166) + crawls(118, 166) + jumps(192, 166) + crawls(266, 166) + dot(332, 142, 19, '#FFFFFF') + '<text x="332" y="153" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="30" fill="#5B4494">?</text>'),
  over: inTheWood(jumps(80, 138, 1.5)),
  under: inTheWood(crawls(80, 138, 1.5)),
  asleep: inTheWood(log(88, 140, 2) + hare(34, 128, 0.24, { eyes: 'shut', mouth: 'small' }, 76) + line('M118 34h16l-16 18h16M98 56h10l-10 12h10', '#8D70CB', 4)),
  doctor,
};
