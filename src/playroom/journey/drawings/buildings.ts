/** Trunks, towers, houses and beams that the toys of a room are fixed to. They never move. */
import { draw, type Piece, type Surface } from '../../../lib/page/pathArt';
import { seededRandom } from '../../../lib/random';
import { mix, shade } from '../../space/rules/colours';
import type { JourneyChunk } from '../rules/chunk';
import { b, c, l, leaf, o, p } from './art';
import { creek, type Theme } from './themes';

/**
 * Pieces are placed in the room's own units, with y counted from its top. Order matters: a later
 * piece covers an earlier one.
 */
type Building = (theme: Theme) => readonly Piece[];

/** A plank on two ropes from the ceiling. */
const hanging = (left: number, right: number, y: number, from = 0): Piece[] => [
  l('#d9c193', 5, `M${left + 14} ${from}V${y}M${right - 14} ${from}V${y}`),
  b(c.bark, left, y, right - left, 13, 6),
  b(c.wood, left, y - 2, right - left, 9, 4),
];
/**
 * `top` moves only the upper end. The foot stays at 856 and the three branches at about 330, 470
 * and 600, so a new `top` does not shift what rests on them.
 */
const trunk = (x: number, top: number, bark: string, light: string): Piece[] => [
  p(bark, `M${x - 22} ${top}Q${x - 14} 560 ${x - 46} 856H${x + 50}Q${x + 12} 560 ${x + 24} ${top}Z`),
  p(light, `M${x - 18} ${top}Q${x - 8} 560 ${x - 36} 856H${x - 12}Q${x + 2} 560 ${x - 2} ${top}Z`),
  l(bark, 15, `M${x} 330Q${x + 60} 320 ${x + 96} 348M${x} 470Q${x + 70} 480 ${x + 120} 455M${x} 600Q${x + 60} 590 ${x + 140} 596`),
  o(shade(bark, -0.2), x + 4, 700, 11, 15),
];
/**
 * `top` is where the post begins, and its length follows from the foot at 856: a top of 700 gives
 * 156.
 */
const post = (x: number, top: number, wide = 12): Piece => b(c.bark, x - wide / 2, top, wide, 856 - top, 4);

/** The front of a little house: its doors and windows are moving parts. */
const house: Building = () => [
  post(92, 345, 16), post(688, 345, 16), b(c.bark, 84, 650, 92, 12, 5), b(c.wood, 84, 648, 92, 8, 4), post(468, 700, 9),
  p(c.brick, 'M40 122L96 40H664L712 122Z'),
  p(c.red, 'M40 122L96 40H664L668 48H108L62 122Z'),
  l('#ffffff30', 5, 'M150 48L120 116M250 48L232 116M350 48V116M450 48L462 116M550 48L575 116'),
  b('#fff4de', 72, 120, 620, 225), b('#f3dcb9', 72, 120, 620, 16), b('#f0d3a9', 72, 318, 620, 26),
  b(c.bark, 56, 342, 656, 17, 6), b(c.wood, 56, 340, 656, 11, 5),
  b('#e6c79c', 105, 190, 110, 150, 10), b('#e6c79c', 295, 192, 110, 112, 10), b('#e6c79c', 480, 186, 120, 154, 10),
  p('#b9ddae', 'M420 318Q440 270 455 318Z'), b(c.clay, 424, 314, 28, 26, 5),
];

/**
 * The lit left side and the dark right side lie over the full outline, and the crater's mouth
 * comes after them to hide their upper edges.
 */
const mountain: Building = () => [
  p('#a8796c', 'M20 856Q170 720 262 330Q320 350 378 330Q470 720 640 856Z'),
  p('#c0917f', 'M20 856Q170 720 262 330Q280 338 300 341Q270 640 160 856Z'),
  p('#8f645c', 'M400 410Q480 720 640 856H520Q430 690 400 410Z'),
  o('#6d4a4a', 320, 332, 59, 15),
  p('#8f645c', 'M410 856Q430 800 560 806Q690 800 712 856Z'), leaf(c.green, 90, 850, 130, 770), leaf(c.lime, 100, 850, 76, 776), leaf(c.moss, 560, 850, 590, 778),
];

/** A brook falls down a cliff, and a tree that fell across it carries the flowers. */
const cliff: Building = ({ grass }) => [
  p('#8d8a86', 'M400 856Q420 640 404 470Q396 300 452 236Q470 168 520 160H640Q690 170 694 280Q706 470 698 640Q700 760 716 856Z'),
  p('#a5a29b', 'M418 700Q440 560 428 440Q420 310 470 250Q484 184 516 176L512 700Z'),
  p('#77746f', 'M624 176Q672 190 674 300Q692 460 680 700H628Z'),
  p('#bdbab1', 'M440 330Q452 276 480 262Q492 290 474 340Q456 372 440 330ZM438 520Q452 480 484 486Q494 530 466 560Q440 566 438 520Z'),
  p('#8fd3e4', 'M512 168Q564 154 620 168Q630 420 646 716H492Q510 420 512 168Z'), p('#c4eaf1', 'M530 172Q548 166 566 168Q562 440 552 716H520Q534 420 530 172Z'),
  leaf(grass, 424, 300, 396, 236), leaf(shade(grass, 0.2), 440, 262, 452, 196), leaf(grass, 676, 250, 692, 194), leaf(shade(grass, 0.2), 668, 186, 650, 130), leaf(grass, 486, 186, 470, 132),
  p('#8d8a86', 'M20 856Q24 600 44 452Q60 424 96 428Q130 436 124 560Q132 720 150 856Z'), p('#a5a29b', 'M34 856Q38 620 54 470Q70 446 90 452Q80 640 92 856Z'),
  l(c.bark, 26, 'M48 438H646'), l(c.wood, 13, 'M46 433H644'), l(c.plank, 4, 'M60 429H300M340 430H560'), o(c.plank, 650, 437, 9, 13), o(c.wood, 650, 437, 5, 8),
  ...[82, 236, 262, 446, 470, 618].map((x, i) => o(i % 2 ? grass : shade(grass, 0.18), x, 428, 17, 7)),
  l(c.steel, 16, 'M0 488H72'), l(c.metal, 6, 'M0 484H72'), l(c.bark, 13, 'M183 609L130 856M183 609L236 856'), l('#d9c193', 4, 'M365 448V612M600 448L620 548'),
];

/** What the shelves of a room hang on, or stand on. */
const supports = ({ rails, y }: JourneyChunk) =>
  rails.flatMap(({ x1, x2, y1, material }): Piece[] => {
    // Other materials get nothing here, just as `drawRails` paints no planks for them.
    if (material !== 'wood') return [];
    // Rails are measured from the top of the whole world, so the room's `y` is taken off. The
    // supports stand 12 units in from the ends.
    const [left, right, top] = [x1 + 12, x2 - 12, y1 - y];
    // High shelves hang on ropes from the ceiling, and shelves from 480 downwards stand on legs
    // instead.
    if (top < 480) return [l('#d9c193', 4, `M${left} 0V${top}M${right} 0V${top}`)];
    // The legs spread by 8 units towards the floor. The crossbar sits at 40 percent of their
    // height: for a top of 600 it is at 600 + 0.4 * 252 = 700.8.
    return [l(c.bark, 9, `M${left} ${top}L${left - 8} 852M${right} ${top}L${right + 8} 852`), l(c.bark, 5, `M${left - 3} ${top + 0.4 * (852 - top)}H${right + 3}`)];
  });

/** What grows down from the terrace above, and bushes on this one. */
function greenery(theme: Theme, random: () => number) {
  // All chance comes from the seeded `random`, so a room grows the same plants whenever it is
  // painted again. An added or moved call changes everything that is drawn after it.
  const pieces: Piece[] = [];
  const [dark, light] = [shade(theme.grass, -0.1), shade(theme.grass, 0.22)];
  // One flower colour serves the whole room. A night theme takes no random number here, so its
  // vines begin one number earlier in the sequence.
  const bloom = theme.night ? '#ffe49a' : [c.pink, c.sun, c.white, c.violet][Math.floor(4 * random())]!;
  for (let vine = 0; vine < 9; vine++) {
    // Each vine keeps to the first 70 percent of its own ninth of the width, so two never meet at
    // the top: the first starts between 30 and 81, the second from 103 on. Squaring the random
    // number favours short vines: 0.5 gives 82.5, not 115.
    const [x, long, sway] = [30 + 660 * ((vine + 0.7 * random()) / 9), 50 + 130 * random() ** 2, 16 * (random() - 0.5)];
    pieces.push(l(dark, 3.5, `M${x} 0Q${x + sway} ${0.5 * long} ${x} ${long}`));
    for (let down = 26; down < long; down += 19) {
      // Leaves change sides on the way down: 26 / 19 rounds to 1 and goes right, 45 / 19 rounds to
      // 2 and goes left.
      const side = Math.round(down / 19) % 2 ? 1 : -1;
      // The added term is the sideways bend of the vine's own curve at this height, so each leaf
      // starts on the stem. Halfway down it is half of `sway`. A change to the curve above needs
      // the same change here.
      pieces.push(leaf(side > 0 ? theme.grass : light, x + (sway * down * (long - down) * 2) / long ** 2, down, x + 19 * side, down + 13, 0.4));
    }
    // Every second vine ends in a blossom, the amber middle last so that it lies on the petals.
    if (vine % 2) pieces.push(o(bloom, x - 5, long, 6), o(bloom, x + 5, long, 6), o(bloom, x, long + 7, 6), o(c.amber, x, long + 2, 3.5));
  }
  for (let bush = 0; bush < 4; bush++) {
    // Each bush has a quarter of the width, 150 units, to itself, and is placed anywhere within
    // it.
    const [x, size] = [60 + 600 * ((bush + random()) / 4), 20 + 16 * random()];
    pieces.push(o(dark, x - size, 848, size, 0.8 * size), o(dark, x + size, 848, 0.9 * size, 0.7 * size), o(theme.grass, x, 842, 1.1 * size, size), o(light, x - 0.3 * size, 834, 0.55 * size, 0.36 * size));
  }
  return pieces;
}

/**
 * Keys are a room's type, as text, or the name of its discovery. A key that is not here gives
 * undefined, and `buildings` then paints greenery and supports.
 */
const buildingsOf: Readonly<Record<string, Building>> = {
  0: () => [...trunk(156, 215, c.bark, '#b98456'), l(c.bark, 8, 'M428 622H480V634'), post(635, 645, 9)],
  1: () => [
    p('#f7ecd7', 'M168 205H242L272 856H138Z'), p('#fffaf0', 'M168 205H196L172 856H138Z'), p(c.red, 'M160 210Q205 140 250 210Z'),
    b('#c99a68', 182, 770, 46, 86, 23), o('#b9ddee', 205, 330, 14, 17), o('#b9ddee', 206, 470, 15, 18),
    ...hanging(445, 600, 335), ...hanging(80, 632, 476),
  ],
  2: house,
  // The pipe at 488 and the two slanting legs from 609 have the same coordinates in `cliff`.
  3: () => [
    ...hanging(80, 615, 424), l(c.steel, 16, 'M0 488H72'), l(c.metal, 6, 'M0 484H72'),
    l(c.bark, 13, 'M183 609L130 856M183 609L236 856'), l('#d9c193', 4, 'M365 430V612M600 430L620 548'),
  ],
  4: () => [
    post(80, 245), post(232, 245), l(c.bark, 8, 'M80 300L232 560M232 300L80 560'), post(405, 440), post(500, 615), post(635, 645, 9), l(c.bark, 8, 'M428 622H470'),
    p(c.red, 'M62 250H250L236 276H76Z'),
  ],
  5: () => [...trunk(160, 260, '#5f4c74', '#75608c'), ...hanging(78, 642, 386)],
  volcano: mountain,
  // The washing line sags only half as far as its control point: 319 in the middle, between ends
  // at 312.
  laundry: () => [l(c.bark, 13, 'M170 780L150 856M410 780L430 856'), b(c.wood, 96, 772, 390, 16, 7), post(112, 300), post(588, 300), l(c.bark, 9, 'M92 312H132M568 312H608'), l('#fffaf0', 4, 'M112 312Q350 326 588 312')],
};

export function buildings(surface: Surface, chunk: JourneyChunk, theme: Theme) {
  // The creek's key comes before all else, then a discovery, even in a catalogue zone. A catalogue
  // zone without one looks up the empty text, which has no entry, so its type is ignored.
  const building = chunk.key === creek ? cliff : buildingsOf[chunk.discovery ?? (chunk.catalogZone ? '' : chunk.type)];
  surface.save();
  // `createRoom` has moved the canvas up by `chunk.y` before this call. The two cancel out, and
  // the pieces land in the room's own units.
  surface.translate(0, chunk.y);
  if (building) draw(surface, building(theme));
  else draw(surface, [...greenery(theme, seededRandom(chunk.index + 5)), ...supports(chunk)]);
  // A few flowers on the terrace, where there is room.
  for (let i = 0; i < 9; i++) {
    // Worked out from the index instead of by chance, so the flowers stay where they are. For
    // index 1 the first is at 24 + 31 = 55, and the last wraps round: 31 + 664 = 695 becomes 15,
    // so it stands at 39.
    const x = 24 + ((chunk.index % 97) * 31 + i * 83) % 680;
    const colour = [c.sun, c.pink, c.white, c.violet][(i + chunk.variant) % 4]!;
    // At night the petals take half of the near hill's colour, so that they do not shine out of
    // the dark.
    const petal = theme.night ? mix(colour, theme.near, 0.5) : colour;
    draw(surface, [l(shade(theme.grass, -0.2), 2.5, `M${x} 850V836`), o(petal, x - 3, 834, 3.4), o(petal, x + 3, 834, 3.4), o(petal, x, 830, 3.4), o(c.amber, x, 833, 2)]);
  }
  surface.restore();
}
