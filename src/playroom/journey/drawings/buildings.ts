/** Trunks, towers, houses and beams that the toys of a room are fixed to. They never move. */
import { draw, type Piece, type Surface } from '../../../lib/page/pathArt';
import { mix, shade } from '../../space/rules/colours';
import type { JourneyChunk } from '../rules/chunk';
import { b, c, l, leaf, o, p } from './art';
import type { Theme } from './themes';

type Building = (theme: Theme) => readonly Piece[];

/** A plank on two ropes from the ceiling. */
const hanging = (left: number, right: number, y: number, from = 0): Piece[] => [
  l('#d9c193', 5, `M${left + 14} ${from}V${y}M${right - 14} ${from}V${y}`),
  b(c.bark, left, y, right - left, 13, 6),
  b(c.wood, left, y - 2, right - left, 9, 4),
];
const trunk = (x: number, top: number, bark: string, light: string): Piece[] => [
  p(bark, `M${x - 22} ${top}Q${x - 14} 560 ${x - 46} 856H${x + 50}Q${x + 12} 560 ${x + 24} ${top}Z`),
  p(light, `M${x - 18} ${top}Q${x - 8} 560 ${x - 36} 856H${x - 12}Q${x + 2} 560 ${x - 2} ${top}Z`),
  l(bark, 15, `M${x} 330Q${x + 60} 320 ${x + 96} 348M${x} 470Q${x + 70} 480 ${x + 120} 455M${x} 600Q${x + 60} 590 ${x + 140} 596`),
  o(shade(bark, -0.2), x + 4, 700, 11, 15),
];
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

const mountain: Building = () => [
  p('#a8796c', 'M20 856Q170 720 262 330Q320 350 378 330Q470 720 640 856Z'),
  p('#c0917f', 'M20 856Q170 720 262 330Q280 338 300 341Q270 640 160 856Z'),
  p('#8f645c', 'M400 410Q480 720 640 856H520Q430 690 400 410Z'),
  o('#6d4a4a', 320, 332, 59, 15),
  p('#8f645c', 'M410 856Q430 800 560 806Q690 800 712 856Z'), leaf(c.green, 90, 850, 130, 770), leaf(c.lime, 100, 850, 76, 776), leaf(c.moss, 560, 850, 590, 778),
];

const buildingsOf: Readonly<Record<string, Building>> = {
  0: () => [...trunk(156, 215, c.bark, '#b98456'), l(c.bark, 8, 'M428 622H480V634'), post(635, 645, 9)],
  1: () => [
    p('#f7ecd7', 'M168 205H242L272 856H138Z'), p('#fffaf0', 'M168 205H196L172 856H138Z'), p(c.red, 'M160 210Q205 140 250 210Z'),
    b('#c99a68', 182, 770, 46, 86, 23), o('#b9ddee', 205, 330, 14, 17), o('#b9ddee', 206, 470, 15, 18),
    ...hanging(445, 600, 335), ...hanging(80, 632, 476),
  ],
  2: house,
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
  laundry: () => [l(c.bark, 13, 'M170 780L150 856M410 780L430 856'), b(c.wood, 96, 772, 390, 16, 7), post(112, 300), post(588, 300), l(c.bark, 9, 'M92 312H132M568 312H608'), l('#fffaf0', 4, 'M112 312Q350 326 588 312')],
};

export function buildings(surface: Surface, chunk: JourneyChunk, theme: Theme) {
  const building = buildingsOf[chunk.discovery ?? (chunk.catalogZone ? '' : chunk.type)];
  surface.save();
  surface.translate(0, chunk.y);
  if (building) draw(surface, building(theme));
  // A few flowers on the terrace, where there is room.
  for (let i = 0; i < 9; i++) {
    const x = 24 + ((chunk.index % 97) * 31 + i * 83) % 680;
    const colour = [c.sun, c.pink, c.white, c.violet][(i + chunk.variant) % 4]!;
    const petal = theme.night ? mix(colour, theme.near, 0.5) : colour;
    draw(surface, [l(shade(theme.grass, -0.2), 2.5, `M${x} 850V836`), o(petal, x - 3, 834, 3.4), o(petal, x + 3, 834, 3.4), o(petal, x, 830, 3.4), o(c.amber, x, 833, 2)]);
  }
  surface.restore();
}
