/** Four o'clock, and it rains: on a tank, a playground, a street full of sheets and a rose. */
import { inks, skins } from '../../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at, cloud, each, leaf } from '../../shapes';
import { aarav, arm, child, hanging, joseph, stepping, zoya, type Stance } from '../cast';
import { glad, moment, plantPot } from '../places';
import { barChart, papa, written } from '../street';
import { thing } from '../thing';

/**
 * Draws ten rain scenes as SVG strings, from a shared grey sky, a repeatable pattern of drops and
 * a few measured pieces: a tank, soil filters and paved puddles. The two street scenes come from
 * one function that keeps place and people fixed and varies only stances and rain, so they can be
 * compared as before and after. The tank's water level is a share of its height and its marks are
 * quarters of that height, so 0.75 lands exactly on the third mark. Painting follows the order of
 * addition, which is why rain comes after the sky and before the people.
 */
const { leaf: green, honey, rose, cream, earth, sky, teal, violet } = inks;
const ink = '#2E2A3B';

/**
 * The drops look scattered but use no random numbers, so the picture is the same at each build.
 * Multiplying by 67 and 41 and taking the remainder spreads them: drop 6 lands at 402 % 360 = 42
 * and 8 + 246 % 150 = 104. Over the default span no two of the 34 drops share an x. From and to
 * must differ, since a remainder by zero gives NaN.
 */
const rain = (from = 0, to = 360) => Array.from({ length: 34 }, (_, i) => {
  const x = from + ((i * 67) % (to - from));
  const y = 8 + ((i * 41) % 150);
  return line(`M${x} ${y}l-4 13`, '#FFFFFF', 2.400, 'opacity=".75"');
}).join('');
const greySky = box(0, 0, 360, 190, 0, '#B9CCDA') + cloud(70, 30, 0.7, '#DDE6EE') + cloud(200, 22, 0.9, '#CDD9E3') + cloud(316, 34, 0.7, '#DDE6EE');

/** A water tank with four equal parts, marked at its side. */
const tank = (x: number, foot: number, wide: number, high: number, full: number) =>
  at(x, foot, box(-wide / 2, -high, wide, high, 12, '#F4F6FA') + path(`M${-wide / 2} ${-high * full}Q${-wide / 4} ${-high * full - 6} 0 ${-high * full}T${wide / 2} ${-high * full}V-12Q${wide / 2} 0 ${wide / 2 - 12} 0H${-wide / 2 + 12}Q${-wide / 2} 0 ${-wide / 2} -12Z`, sky[2]) + [1, 2, 3].map((part) => line(`M${-wide / 2} ${(-high * part) / 4}h${wide}`, ink, 2.400, 'stroke-dasharray="3 8" opacity=".55"')).join('') + box(-wide / 2 - 4, -high - 12, wide + 8, 16, 7, ink) + box(-18, -high - 22, 36, 14, 6, ink));

/**
 * Each pair is a main tone and a darker shade. The keys do double duty: they are the type of the
 * filter's name and the words printed above the funnel, so renaming one changes the picture.
 */
const earths = { Sand: ['#F0D79A', '#D9B76A'], Soil: ['#8A6242', '#6F4C30'], Clay: ['#C4694A', '#A3513A'] } as const;
/**
 * Dripped is the height of the water in the lower glass in drawing units, not a percentage.
 */
const filter = (x: number, name: keyof typeof earths, dripped: number) => {
  const [tone, shade] = earths[name];
  // Water rises from y 174, and its edge moves slightly outwards as it does, to follow the sloping
  // glass: 50 puts the surface at 124 with half a width of 24.8, while 7 puts it at 167 with about
  // 23.9. The rim is at 116, so anything above 58 would stand over the glass.
  return at(x, 0, path('M-38 26H38V62L8 92V104H-8V92L-38 62Z', '#F4FBFE', 'opacity=".9"') + path('M-34 40H34V60L6 88H-6L-34 60Z', tone) + path('M14 40H34V60L6 88H2Z', shade) + path('M-28 116H28L24 176H-24Z', '#F4FBFE', 'opacity=".9"') + path(`M${-25 + (60 - dripped) * 0.02} ${174 - dripped}H${25 - (60 - dripped) * 0.02}L23 174H-23Z`, sky[2]) + written(0, 20, name, 22));
};

/**
 * The stone is inset by 1.5 on each side, which leaves joints of 3 between neighbours; every third
 * one is lighter so that the ring does not look flat.
 */
const stone = (x: number, y: number, side: number, i: number) => box(x + 1.500, y + 1.500, side - 3, side - 3, 5, i % 3 ? '#A9A2B0' : '#B9B2BF') + box(x + 3, y + 2.500, side - 9, side - 9, 4, i % 3 ? '#BDB6C4' : '#CDC7D3');
/**
 * Size counts the squares of water along one side, not the paving.
 */
const puddle = (x: number, foot: number, size: number, side: number) => {
  // One stone on either side of the water.
  const all = size + 2;
  const top = foot - all * side;
  // Lists all cells row by row and keeps the border: a column or row is on the edge when it is 0
  // or all - 1, the only two values in range that all - 1 divides. What is left is 4 × size + 4
  // stones, so sizes 1, 2 and 3 give 8, 12 and 16.
  const stones = Array.from({ length: all * all }, (_, i) => [i % all, Math.floor(i / all)] as const).filter(([column, row]) => column % (all - 1) === 0 || row % (all - 1) === 0);
  // The index passed to stone is the one after filtering, so the light stones are counted around
  // the ring and not across the hidden cells.
  return box(x + side, top + side, size * side, size * side, 4, sky[2]) + line(`M${x + side * 1.3} ${top + side * 1.500}h${side * 0.5}`, sky[0], 3) + stones.map(([column, row], i) => stone(x + column * side, top + row * side, side, i)).join('') + written(x + (all * side) / 2, foot + 24, `${size} by ${size}`, 18);
};

/**
 * The upper edge is fixed at y 62, the height of the washing line in street. The lower hem swings
 * right as far as x + 62, which is also the distance between the sheets, so they do not overlap.
 */
const sheetOnLine = (x: number, colour: string, shade: string) => path(`M${x} 62Q${x + 26} 68 ${x + 52} 62L${x + 62} 118Q${x + 34} 110 ${x + 8} 120Z`, colour) + path(`M${x + 36} 65L${x + 52} 62L${x + 62} 118L${x + 46} 113Z`, shade);
/**
 * The origin is the middle of the canopy's lower edge, with the cloth above and the handle below,
 * so a hand belongs some way under the given y.
 */
const open = (x: number, y: number, tone: string, shade: string, size = 1, turn = 0) => at(x, y, line('M0 -2V44Q0 54 9 52', earth[3], 4) + path('M-42 0Q-38 -40 0 -42Q38 -40 42 0Q34 -8 28 0Q21 -8 14 0Q7 -8 0 0Q-7 -8 -14 0Q-21 -8 -28 0Q-34 -8 -42 0Z', tone) + path('M0 -42Q38 -40 42 0Q34 -8 28 0Q22 -30 0 -42Z', shade), size, turn);

/**
 * Both hands are raised to the handles of the two umbrellas in street: at x 84 and size 0.48 they
 * come to about 120 and 49, beside the umbrellas at 122 and 46.
 */
const holding: Stance['arms'] = [arm([60, -196], [76, -262], 'grip'), arm([-60, -196], [-72, -250], 'grip')];
/**
 * Both figures start from papa. For the second, moustache is set to undefined after the spread,
 * because leaving the key out would keep papa's own. The umbrellas are painted in both versions,
 * so a stance for the second figure should include the holding arms, or they float without a hand.
 */
const street = (withSheets: Stance, withUmbrellas: Stance, wet: boolean) =>
  moment(
    greySky + box(0, 150, 360, 44, 0, '#A9A9B4') + line('M150 62H352', earth[3], 3) + sheetOnLine(160, cream[0], cream[2]) + sheetOnLine(222, rose[1], rose[2]) + sheetOnLine(284, honey[0], honey[1]) + (wet ? rain() : '') +
      child({ ...papa, skin: skins[1] }, 290, 192, -1, withSheets, 0.46) +
      child({ ...papa, skin: skins[3], moustache: undefined, hair: 'curls', clothes: joseph.clothes, sleeve: joseph.sleeve }, 84, 192, 1, withUmbrellas, 0.48) + open(122, 44, teal[1], teal[2], 0.9) + open(46, 48, violet[1], violet[2], 0.9, -8),
  );

/**
 * The fourth number picks yellow or green. Here yellow leaves are mixed among green ones at all
 * heights: the lowest, at -60, is green and the next, at -64, is yellow.
 */
const roseBush = line('M0 -36Q-2 -70 2 -106M0 -56L-26 -84M0 -64L28 -86', green[3], 5) + [[-8, -60, -70, 0], [10, -64, 70, 1], [-26, -82, -40, 1], [28, -84, 44, 0], [-4, -88, -50, 1], [6, -92, 52, 0], [-14, -70, -110, 1]].map(([x, y, turn, old]) => leaf(x!, y!, 26, old ? honey[1] : green[1], old ? honey[2] : green[2], turn, 0.42)).join('') + dot(2, -112, 15, rose[3]) + dot(0, -114, 12, rose[2]) + line('M-5 -114q5 -7 10 0q-2 6 -8 3', rose[0], 3);
const note = (x: number, y: number, turn: number) => at(x, y, box(-32, -22, 68, 50, 3, ink, 'opacity=".14"') + box(-34, -25, 68, 50, 3, cream[0]) + written(0, -8, 'WHO?', 15) + line('M-22 2H22M-22 11H14', '#AEB4C6', 3.400) + dot(0, -23, 4, rose[2]), 1, turn);

/**
 * The three puddles are placed by their full width, paving included: 75 from x 16, 100 from 107
 * and 125 from 223, which leaves a gap of 16 between them. They share foot 146, so they line up
 * below and grow upwards. In 'rain-chart' the tallest bar, 30, equals most, so a wetter day would
 * need a higher limit.
 */
export default {
  'on-the-roof': moment(greySky + rain() + box(0, 134, 360, 60, 0, '#D9A272') + box(0, 128, 360, 10, 3, '#F4D3B0') + tank(250, 134, 96, 84, 0.75) + child({ ...zoya, skin: skins[3] }, 82, 190, 1, { ...glad, look: [0.8, -0.4], arms: [arm([56, -204], [42, -270], 'grip'), hanging] }, 0.46) + open(100, 46, honey[1], honey[2], 1.100) + child({ ...aarav, skin: skins[1] }, 162, 190, 1, { mouth: 'oh', look: [0.8, -0.5], arms: [arm([62, -186], [98, -204], 'point'), hanging] }, 0.42)),
  tank: moment(box(0, 0, 360, 190, 0, teal[0]) + box(0, 168, 360, 30, 0, '#D9A272') + tank(180, 170, 190, 128, 0.75)),
  'rain-chart': moment(barChart([['Mon', 10], ['Tue', 30], ['Wed', 5], ['Thu', 15]], { title: 'Rain in millimetres', step: 5, most: 30, colour: sky[2] })),
  filters: moment(box(0, 0, 360, 190, 0, teal[0]) + box(0, 176, 360, 16, 0, earth[1]) + filter(66, 'Sand', 50) + filter(180, 'Soil', 30) + filter(294, 'Clay', 7)),
  playground: moment(greySky + rain() + path('M0 104Q180 92 360 104V190H0Z', '#9CCB78') + oval(210, 150, 128, 26, '#7F6A52') + oval(210, 148, 122, 23, sky[2]) + line('M140 142h30M236 156h44M180 160h22', sky[0], 3.400) + thing('🛝', 286, 104, 84) + thing('🐸', 206, 140, 34) + child({ ...joseph, skin: skins[2] }, 56, 186, 1, { brows: 'worried', mouth: 'flat', look: [0.8, 0.4], arms: [arm([50, -150], [58, -110]), hanging] }, 0.46) + thing('⚽', 150, 150, 26)),
  puddles: moment(box(0, 0, 360, 190, 0, earth[0]) + puddle(16, 146, 1, 25) + puddle(107, 146, 2, 25) + puddle(223, 146, 3, 25)),
  // Nobody in it may look glad or sorry yet: whose wish it is, is the question.
  'before-four': street({ mouth: 'flat', look: [0.3, -0.8] }, { mouth: 'flat', look: [0.5, -0.8], arms: holding }, false),
  'four-oclock': street(
    { mouth: 'gasp', brows: 'worried', look: [0.3, -0.8], legs: stepping, arms: [arm([54, -206], [66, -262], 'open'), arm([-54, -206], [-66, -262], 'open')] },
    { ...glad, look: [0.5, -0.4], arms: holding },
    true,
  ),
  rose: moment(box(0, 0, 360, 190, 0, sky[0]) + dot(300, 40, 18, honey[1]) + cloud(90, 30, 0.5) + box(0, 96, 360, 8, 3, cream[0]) + Array.from({ length: 12 }, (_, i) => box(10 + i * 31, 102, 6, 58, 2, cream[2])).join('') + box(0, 158, 360, 36, 0, earth[1]) + oval(156, 180, 74, 8, sky[2]) + line('M186 180h22', sky[0], 3) + plantPot(150, 178, roseBush) + each([[122, 92], [176, 86], [140, 70], [168, 110]], ([x, y]) => path(`M${x} ${Number(y) - 5}q6 9 0 10q-6 -1 0 -10Z`, sky[2])) + note(256, 122, 5)),
  'window-plant': moment(
    box(0, 0, 360, 190, 0, '#FFF1DC') + box(70, 8, 220, 130, 8, cream[0]) + box(80, 18, 200, 112, 4, sky[1]) + dot(246, 44, 17, honey[1]) + dot(246, 44, 26, honey[1], 'opacity=".3"') + box(176, 14, 8, 120, 0, cream[0]) + box(50, 134, 260, 14, 4, earth[2]) +
      plantPot(144, 136, line('M0 -36Q-4 -70 -26 -64T-46 -28M2 -36Q8 -76 30 -66T46 -22M0 -36V-56', green[2], 4) + [[-46, -28, 196], [-30, -60, 216], [46, -24, 166], [32, -64, 146], [0, -54, 178]].map(([x, y, turn]) => leaf(x!, y!, 25, green[1], green[2], turn, 0.44)).join('')) + dot(138, 118, 2.400, ink) + dot(150, 118, 2.400, ink) + line('M139 127q5 -4 10 0', ink, 2.200) +
      at(250, 122, box(-34, -20, 68, 44, 3, cream[0]) + path('M-34 -20L0 6L34 -20Z', cream[2]) + dot(0, 2, 6, rose[2]), 1, -6),
  ),
};
