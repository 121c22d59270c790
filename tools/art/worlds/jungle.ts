import { inks, ink } from '../../../src/pictures/palette';
import { at, cut, dot, fan, glow, line, oval, path, picture, sky } from './shapes';

const { leaf, honey, cream, teal, rose, peach } = inks;
const forest = ['#0F3B33', '#17513F', '#23694A'] as const;
const fur = ['#F7A94A', '#EE8B2D', '#CF6B1E'] as const;

const blade = (x: number, y: number, scale: number, turn: number, fill: string, vein: string) =>
  at(x, y, scale, turn, cut(`leaf${x}-${y}`, 'M0 0Q-78 -90 0 -250Q78 -90 0 0Z', fill, path('M0 10V-260H90V10Z', vein, 'opacity=".35"')), line('M0 -8V-216M0 -60L-26 -92M0 -60L26 -92M0 -110L-24 -142M0 -110L24 -142', vein, 4, 'opacity=".7"'));

const palm = (x: number, y: number, scale: number, turn: number, fill: string) =>
  at(x, y, scale, turn, fan(9, -100, 100, () => path('M-4 0Q-24 -90 0 -190Q24 -90 4 0Z', fill)));

const ear = (side: number) =>
  at(360 + side * 128, 208, 1, side * 18, dot(0, 0, 50, fur[1]), dot(0, 2, 33, ink), oval(0, 12, 21, 20, rose[1]));

const stripe = (d: string) => path(d, ink) + `<g transform="matrix(-1 0 0 1 720 0)">${path(d, ink)}</g>`;

const tiger = [
  ear(-1), ear(1),
  cut(
    'head',
    'M360 166Q470 166 508 258Q526 306 552 352Q512 372 508 396Q460 478 360 478T212 396Q208 372 168 352Q194 306 212 258Q250 166 360 166Z',
    fur[1],
    path('M360 150Q470 150 508 258L560 352L480 480H360Q470 420 470 320Q470 230 360 150Z', fur[2], 'opacity=".35"'),
    path('M160 360Q228 326 268 362Q300 400 360 400T452 362Q492 326 560 360V500H160Z', cream[0]),
    oval(288, 262, 50, 38, cream[0]), oval(432, 262, 50, 38, cream[0]),
    stripe('M346 160H360V236Q348 210 346 160Z'),
    stripe('M296 164L322 166Q326 200 340 224Q306 208 296 164Z'),
    stripe('M176 296Q214 290 246 312Q214 318 180 316Z'),
    stripe('M164 340Q206 326 238 342Q208 356 172 358Z'),
    stripe('M206 228Q226 240 238 262Q216 254 200 252Z'),
  ),
  ...[288, 432].map((x) => dot(x, 292, 31, honey[1]) + dot(x, 292, 22, ink) + dot(x - 8, 283, 8, '#fff')),
  path('M326 344Q360 330 394 344Q398 360 360 380Q322 360 326 344Z', rose[2]),
  path('M340 344Q360 336 380 344Q372 350 360 350T340 344Z', rose[1]),
  line('M360 380V396M360 396Q340 424 312 408M360 396Q380 424 408 408', ink, 8),
  ...[[262, 384], [280, 402], [458, 384], [440, 402]].map(([x, y]) => dot(x, y, 4.5, ink, 'opacity=".55"')),
].join('');

const paw = (x: number) =>
  at(x, 486, 1, 0, path('M-52 40Q-56 -30 0 -32T52 40Z', fur[1]), path('M-46 -4Q-20 0 -18 12Q-34 10 -50 12ZM46 -4Q20 0 18 12Q34 10 50 12Z', ink), path('M-46 40Q-44 14 0 14T46 40Z', cream[0]), line('M-15 22V38M15 22V38', fur[2], 5));

const parakeet = at(
  556, 150, 0.95, 8,
  path('M-4 60Q4 120 26 156L6 60Z', leaf[2]),
  path('M-30 10Q-34 -40 4 -42Q40 -40 36 14Q32 74 4 78Q-26 70 -30 10Z', leaf[1]),
  path('M10 -10Q42 10 24 76Q2 60 10 -10Z', leaf[2]),
  path('M-30 -10Q-52 -12 -44 14Q-34 12 -28 6Z', rose[2]),
  line('M-26 12Q0 22 30 6', rose[2], 6),
  dot(-10, -14, 7, ink), dot(-12, -16, 2.4, '#fff'),
);

export const jungle = picture(
  sky('#2C7C57', forest[1]),
  glow('clearing', 300, 220, 360, leaf[0], 0.75),
  path('M90 0H130Q120 300 146 720H66Q104 300 90 0ZM600 0H654Q640 320 668 720H576Q612 320 600 0Z', forest[2]),
  palm(60, 60, 1.3, 130, forest[2]), palm(690, 40, 1.3, -130, forest[2]), palm(360, -30, 1.1, 180, '#2F7D52'),
  line('M480 238Q580 214 720 226', '#5A3B26', 20),
  parakeet,
  blade(150, 560, 1.6, -40, forest[2], forest[0]), blade(570, 560, 1.6, 40, forest[2], forest[0]),
  blade(236, 560, 1.5, -66, leaf[3], forest[0]), blade(484, 560, 1.5, 66, leaf[3], forest[0]),
  tiger,
  path('M40 506Q200 486 360 498T690 490Q714 494 712 526Q710 566 680 566H50Q16 566 18 534Q20 510 40 506Z', '#7A5236'),
  path('M40 506Q200 486 360 498T690 490Q706 492 711 510Q500 504 360 516T22 518Q28 508 40 506Z', '#A0714B'),
  paw(262), paw(458),
  blade(70, 730, 1.15, -14, leaf[2], leaf[3]), blade(190, 760, 0.95, 16, leaf[1], leaf[2]), blade(640, 736, 1.15, 12, leaf[2], leaf[3]), blade(524, 760, 0.95, -18, leaf[1], leaf[2]),
  blade(360, 790, 0.85, 0, leaf[2], leaf[3]),
  at(168, 150, 0.8, -16, path('M0 0Q-60 -60 -62 -8Q-60 24 0 8ZM0 0Q60 -60 62 -8Q60 24 0 8Z', peach[1]), path('M0 4Q-44 20 -34 44Q-14 50 0 10ZM0 4Q44 20 34 44Q14 50 0 10Z', honey[1]), line('M0 -10V34', ink, 7), dot(-38, -12, 8, teal[0]), dot(38, -12, 8, teal[0])),
);
