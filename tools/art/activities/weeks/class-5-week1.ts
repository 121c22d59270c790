/** The cricket final of the lane: bricks for a wicket, and one window too many. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, each } from '../../shapes';
import { arm, child, hanging, joseph, kabir, meera, stepping, tara, zoya } from '../cast';
import { glad, moment } from '../places';
import { barChart, chacha, papa, written } from '../street';
import { thing } from '../thing';

/**
 * Draws ten cricket scenes as SVG strings, most of them from a few shared pieces: a row of houses,
 * a brick wicket and a ball that scales with its radius. Three pieces are worked out from numbers
 * rather than placed by hand, namely the window panes, the pile of balls and the ruler, and two
 * scenes hand plain figures to barChart. Terms are added in painting order, so people and props
 * follow their background, and moment wraps the finished sum.
 */
const { honey, rose, cream, earth, sky, teal, violet } = inks;
const ink = '#2E2A3B';

/**
 * Courses are 16 apart but 15 high, which leaves the thin joint between them. Four courses reach
 * 64 above the foot before scaling, so the wicket at size 0.8 is about 51 tall.
 */
const bricks = (x: number, foot: number, size = 1) => at(x, foot, [0, 1, 2, 3].map((row) => box(-15, -16 - row * 16, 30, 15, 2, row % 2 ? rose[3] : '#C4694A') + box(-15, -16 - row * 16, 30, 4, 2, '#FFFFFF', 'opacity=".2"')).join(''), size);
/**
 * Shading, seam and seam width are all shares of r, so the ball looks alike at 7 in the commentary
 * scene and at 27 on the tea table.
 */
const ball = (x: number, y: number, r = 9) => dot(x, y, r, '#B8CC3A') + dot(x - r * 0.12, y - r * 0.14, r * 0.86, '#D7E65A') + line(`M${x - r * 0.7} ${y - r * 0.5}Q${x} ${y} ${x - r * 0.5} ${y + r * 0.8}`, '#FFFFFF', r * 0.2);
/**
 * The origin is where handle and blade meet, so a turn swings the bat about that point, close to
 * the player's hands.
 */
const bat = (x: number, y: number, turn: number, size = 1) => at(x, y, box(-4, -34, 8, 32, 4, violet[3]) + path('M-10 -4Q0 -12 10 -4V52Q10 58 0 58T-10 52Z', '#E2B581') + path('M4 -9Q8 -8 10 -4V52Q10 57 4 58Z', '#C08F5C'), size, turn);

/**
 * Top is a y position, not a height: the wall runs from there down to 160, and a smaller top makes
 * a taller house.
 */
const house = (x: number, wide: number, top: number, colour: string) => box(x, top, wide, 160 - top, 0, colour) + box(x, top, wide, 6, 0, '#FFFFFF', 'opacity=".5"');
/**
 * The widths 90, 84, 96 and 90 add up to 360 and each x is the sum of the widths before it, so
 * changing one house means shifting those to its right. The street starts at 134 and must come
 * after the houses, because it covers their lowest 26.
 */
const lane = box(0, 0, 360, 190, 0, sky[0]) + house(0, 90, 26, '#F4D3B0') + house(90, 84, 46, '#CFEBE4') + house(174, 96, 16, '#FBDCE2') + house(270, 90, 40, '#FFE9B0') + each([[22, 46], [54, 46], [108, 66], [140, 66], [196, 40], [232, 40], [292, 60], [324, 60]], ([x, y]) => box(Number(x), Number(y), 20, 26, 2, sky[2]) + box(Number(x), Number(y), 20, 4, 1, '#FFFFFF', 'opacity=".7"')) + box(0, 134, 360, 60, 0, '#CFC5B6') + box(0, 132, 360, 5, 0, '#E8E0D4');

/**
 * The dark shape fills exactly the area of a whole pane, 54 by 36 starting 3 in from x and y; the
 * three shards left in the frame are painted on top of it. Change the pane size in the 'window'
 * scene and this must follow.
 */
const crack = (x: number, y: number) => path(`M${x + 3} ${y + 3}H${x + 57}V${y + 39}H${x + 3}Z`, '#4B5A8A') + path(`M${x + 3} ${y + 3}H${x + 24}L${x + 13} ${y + 15}L${x + 3} ${y + 22}ZM${x + 57} ${y + 39}H${x + 36}L${x + 45} ${y + 27}L${x + 57} ${y + 18}ZM${x + 57} ${y + 3}V${y + 12}L${x + 46} ${y + 3}Z`, sky[1]);
/**
 * Three rows of four make 12 panes, and the whole middle row is broken, so 4 of 12, or one third.
 * The steps of 62 and 46 leave the wooden frame visible between panes.
 */
const panes = [0, 1, 2].flatMap((row) => [0, 1, 2, 3].map((column) => ({ x: 56 + column * 62, y: 24 + row * 46, broken: row === 1 })));

/**
 * Row 0 is the top with one ball, and each row below has one more, so 4 rows hold 1 + 2 + 3 + 4 =
 * 10. Subtracting row / 2 centres a row on x: with pitch 40 and x 180 the bottom row lies at 120,
 * 160, 200 and 240. Rows are 0.87 of the pitch apart, the height of a triangle with equal sides,
 * so the balls nest. A radius of 0.49 leaves a hair of space between neighbours.
 */
const pile = (rows: number, pitch: number, x: number, foot: number) => Array.from({ length: rows }, (_, row) => Array.from({ length: row + 1 }, (__, i) => ball(x + (i - row / 2) * pitch, foot - (rows - 1 - row) * pitch * 0.87 - pitch / 2, pitch * 0.49)).join('')).join('');
/**
 * The skins at both ends come last and cover the ends of the body and its cords.
 */
const dhol = (x: number, y: number) => at(x, y, path('M-30 -17Q0 -26 30 -17V17Q0 26 -30 17Z', rose[2]) + line('M-28 -15L-14 18L0 -20L14 18L28 -15', honey[1], 3) + oval(-30, 0, 8, 18, cream[1]) + oval(30, 0, 8, 18, cream[2]), 1, -8);

/**
 * In 'bounces' each filled bar is 0.6 of its drop (30 of 50, 60 of 100, 90 of 150); the same share
 * of 200 would be 120, still below most. In 'drop' ten centimetres are 14 units, so 50 sits at 160
 * - 70 = 90, and every fifth tick is longer to meet a label; move the ruler and the labels have to
 * move with it. In 'run-out' papa's arms end behind the newspaper, so the two skin-coloured dots
 * on its edges stand for his fingers, and kabir is drawn at 0, 0 so that he leans around his own
 * feet.
 */
export default {
  final: moment(
    lane + bricks(58, 178, 0.8) + child(meera, 100, 188, 1, { ...glad, look: [0.8, 0], arms: [arm([56, -160], [76, -118], 'grip'), arm([30, -150], [74, -130], 'grip')] }, 0.44) + bat(138, 140, -24, 0.7) + ball(212, 112, 8) + line('M226 108l18 -6M228 116l18 -2', '#FFFFFF', 3.600) +
      child({ ...joseph, skin: skins[3] }, 300, 186, -1, { mouth: 'oh', brows: 'up', legs: stepping, arms: [arm([62, -196], [110, -226], 'open'), arm([-60, -160], [-78, -110])] }, 0.42) + thing('🐕', 236, 164, 32),
  ),
  window: moment(box(0, 0, 360, 190, 0, '#F4D3B0') + box(44, 12, 272, 160, 6, earth[3]) + panes.map(({ x, y, broken }) => (broken ? crack(x, y) : box(x + 3, y + 3, 54, 36, 2, sky[1]) + path(`M${x + 10} ${y + 34}L${x + 32} ${y + 6}H${x + 42}L${x + 20} ${y + 34}Z`, '#FFFFFF', 'opacity=".55"'))).join('') + box(34, 168, 292, 10, 4, earth[2]) + ball(336, 158, 10)),
  overs: moment(barChart([['1st', 6], ['2nd', 10], ['3rd', 4], ['4th', 12], ['5th', 0]], { title: 'Runs in each over', step: 2, most: 12, colour: teal[2] })),
  bounces: moment(barChart([['50 cm', 30], ['100 cm', 60], ['150 cm', 90], ['200 cm', 0]], { title: 'How high it jumps (cm)', step: 30, most: 150, colour: violet[1] })),
  drop: moment(
    box(0, 0, 360, 190, 0, teal[0]) + box(0, 160, 360, 32, 0, earth[1]) + box(170, 12, 26, 148, 3, honey[1]) + Array.from({ length: 11 }, (_, i) => line(`M196 ${160 - i * 14}h${i % 5 ? -8 : -14}`, ink, 2.200)).join('') + each([[0, 160], [50, 90], [100, 20]], ([cm, y]) => written(204, Number(y) + 6, String(cm), 15, ink, 'start')) +
      child({ ...kabir, skin: skins[1] }, 70, 190, 1, { look: [0.8, -0.3], arms: [arm([60, -210], [120, -262], 'pinch'), hanging] }, 0.56) + ball(152, 34, 11) + line('M152 54V140', '#FFFFFF', 4, 'stroke-dasharray="2 12"') + child({ ...zoya, skin: skins[4] }, 296, 190, -1, { mouth: 'oh', look: [0.9, 0.2], arms: [arm([60, -156], [92, -150], 'point'), hanging] }, 0.5),
  ),
  drum: moment(lane + child({ ...joseph, skin: skins[2] }, 100, 192, 1, { ...glad, arms: [arm([60, -150], [84, -126], 'grip'), arm([-46, -140], [-10, -104], 'grip')] }, 0.54) + dhol(112, 136) + line('M146 128L164 106M84 142L66 128', earth[3], 5) + child(tara, 214, 190, -1, { ...glad, arms: [arm([52, -200], [60, -262], 'open'), arm([-52, -200], [-60, -262], 'open')] }, 0.46) + child({ ...meera, skin: skins[0] }, 300, 190, -1, { ...glad, eyes: 'happy', arms: [arm([52, -200], [60, -262], 'open'), arm([-52, -200], [-60, -262], 'open')] }, 0.46)),
  pile: moment(box(0, 0, 360, 190, 0, teal[0]) + box(0, 164, 360, 30, 0, earth[1]) + pile(4, 40, 180, 166)),
  'run-out': moment(
    lane + bricks(196, 176, 0.9) + ball(224, 128, 8) + line('M236 122l16 -8M238 130l18 -3', '#FFFFFF', 3.600) + line('M190 108l-8 -10M204 104l2 -12', rose[2], 3.600) +
      at(112, 168, child({ ...kabir, skin: skins[1] }, 0, 0, 1, { mouth: 'gasp', brows: 'up', legs: stepping, arms: [arm([62, -196], [112, -232], 'open'), arm([-60, -190], [-96, -220], 'open')] }, 0.4), 1, 32) + child(tara, 318, 188, -1, { ...glad, look: [0.9, 0], arms: [arm([62, -196], [112, -216], 'open'), hanging] }, 0.42) +
      child(papa, 46, 190, 1, { arms: [arm([56, -180], [52, -224], 'none'), arm([-46, -180], [-30, -224], 'none')] }, 0.44) + at(52, 72, box(-34, -26, 70, 50, 2, ink, 'opacity=".14"') + box(-36, -30, 70, 50, 2, cream[0]) + line('M-1 -30V20', '#D9D3C8', 2) + written(-18, -18, 'NEWS', 9) + line('M-30 -10H-6M-30 -2H-6M-30 6H-12M6 -20H28M6 -12H28M6 -4H22', '#AEB4C6', 2.600) + dot(-36, -2, 5, skins[2]) + dot(35, -2, 5, skins[2])),
  ),
  tea: moment(box(0, 0, 360, 190, 0, rose[0]) + box(36, 14, 96, 66, 4, earth[3]) + box(42, 20, 84, 54, 2, sky[1]) + path('M42 20H78L66 36L74 48L56 60L42 54Z', '#4B5A8A') + box(0, 118, 360, 74, 0, cream[0]) + line('M0 126H360', rose[1], 5, 'stroke-dasharray="10 10"') + oval(196, 152, 52, 12, '#AEB4C6') + oval(196, 148, 52, 11, '#F4F6FA') + ball(196, 122, 27) + thing('☕', 284, 128, 62) + each([[104, 150], [126, 158], [92, 162]], ([x, y]) => dot(Number(x), Number(y), 13, honey[2]) + dot(Number(x) - 1, Number(y) - 2, 11.500, honey[1]) + [0, 120, 240].map((turn) => at(Number(x), Number(y) - 2, dot(0, -5, 1.500, honey[3]), 1, turn)).join(''))),
  commentary: moment(lane + child({ ...chacha, glasses: '#343A72' }, 116, 200, 1, { mouth: 'gasp', brows: 'up', look: [0.8, -0.2], arms: [arm([56, -180], [50, -224], 'grip'), arm([-60, -190], [-90, -236], 'open')] }, 0.62) + thing('🎙', 152, 62, 42, 20) + line('M176 50q10 8 4 20M188 40q18 16 6 38', '#FFFFFF', 4) + thing('🐕', 270, 132, 70) + ball(240, 132, 7)),
};
