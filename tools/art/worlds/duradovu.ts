/*
 * Draws a night sky with floating islands, lamp plants and a frog that holds a light in front of
 * the moon. Islands and lamps come from small functions that take a name for their clipped shape
 * or glow, and each call in the picture uses a different one. Everything is plain SVG text, so
 * depth comes only from the order in which the final picture lists it.
 */
import { inks, ink } from '../../../src/pictures/palette';
import { dot, line, oval, path } from '../../../src/pictures/shapes';
import { at, cut, glow, picture, sky, stars } from './shapes';

const { violet, honey, teal, leaf, rose, cream, peach } = inks;

/**
 * The origin is the middle of the grassy top, so x and y say where things can stand, and the rock
 * hangs below. The two ovals come last and cover the straight upper edge of the rock; the lower
 * one is 202 wide to each side, a little more than the rock's 200.
 */
const island = (id: string, x: number, y: number, scale: number, top: string, shade: string) =>
  at(x, y, scale, 0,
    cut(id, 'M-200 0Q-190 60 -120 84Q-86 146 -30 150Q0 190 34 148Q92 142 118 84Q190 62 200 0Z', violet[3], path('M-200 0Q-190 60 -120 84Q-86 146 -30 150L-10 0Z', violet[2], 'opacity=".8"'), line('M-116 40L-96 76M-60 56L-44 116M46 44L54 112M120 36L108 66', violet[2], 10)),
    oval(0, 0, 202, 42, shade), oval(-6, -7, 194, 34, top));

/** A stem that carries a light instead of a flower. */
const lampPlant = (id: string, x: number, y: number, height: number, bend: number, light: string, size = 20) =>
  [
    line(`M${x} ${y}Q${x} ${y - height * 0.6} ${x + bend} ${y - height}`, teal[3], 9),
    path(`M${x} ${y - 12}Q${x - 34} ${y - 44} ${x - 44} ${y - 20}Q${x - 26} ${y - 2} ${x} ${y - 8}ZM${x} ${y - 24}Q${x + 26} ${y - 52} ${x + 36} ${y - 32}Q${x + 22} ${y - 16} ${x} ${y - 20}Z`, teal[3]),
    glow(id, x + bend, y - height, size * 3.2, light, 0.85),
    dot(x + bend, y - height, size, light),
    dot(x + bend - size * 0.28, y - height - size * 0.3, size * 0.36, '#fff', 'opacity=".85"'),
  ].join('');

/**
 * The crescent is the space between two arcs with the same ends: the long way round with radius
 * 196, then back with radius 168. The ends are about 322 apart, so the inner radius can't go below
 * 161, or SVG would enlarge it to fit.
 */
const moon = [
  glow('moonlight', 350, 290, 350, '#FFC6D9', 0.75),
  cut('crescent', 'M396 96A196 196 0 1 0 548 380A168 168 0 0 1 396 96Z', honey[1],
    path('M396 96A196 196 0 1 0 548 380L560 400A190 190 0 0 1 330 120Z', honey[0]),
    dot(226, 260, 18, '#FBD98A'), dot(262, 376, 24, '#FBD98A'), dot(208, 326, 9, '#FBD98A'), dot(258, 196, 11, '#FBD98A')),
].join('');

/**
 * Painted from the hind legs forward, with the arms last so that they close in front of the stem.
 * Both pupils sit 4 to the right of their eyes, which turns the gaze to one side.
 */
const frog = at(
  388, 348, 1.14, 3,
  oval(-52, 56, 32, 26, leaf[2], 'transform="rotate(-24 -52 56)"'), oval(52, 56, 32, 26, leaf[2], 'transform="rotate(24 52 56)"'),
  path('M-56 40Q-62 -24 0 -24T56 40Q56 80 0 80T-56 40Z', leaf[1]),
  path('M-34 48Q-34 4 0 4T34 48Q32 76 0 76T-34 48Z', leaf[0]),
  path('M-86 82Q-86 66 -62 66Q-32 64 -30 82ZM86 82Q86 66 62 66Q32 64 30 82Z', leaf[2]),
  path('M-76 -42Q-74 -86 0 -86T76 -42Q76 2 0 2T-76 -42Z', leaf[1]),
  path('M30 -84Q76 -76 76 -42Q76 2 0 2Q64 -20 30 -84Z', leaf[2], 'opacity=".45"'),
  dot(-40, -82, 26, leaf[1]), dot(40, -82, 26, leaf[1]),
  dot(-40, -84, 18.5, '#fff'), dot(40, -84, 18.5, '#fff'),
  dot(-36, -82, 12, ink), dot(44, -82, 12, ink), dot(-40, -87, 4.4, '#fff'), dot(40, -87, 4.4, '#fff'),
  path('M-34 -40Q0 -32 34 -40Q28 -10 0 -10T-34 -40Z', '#7C2345'), path('M-18 -18Q0 -30 18 -18Q10 -10 0 -10T-18 -18Z', rose[1]),
  oval(-56, -38, 11, 7.5, rose[1]), oval(56, -38, 11, 7.5, rose[1]),
  // It holds the light that it will plant next.
  line('M0 58V22', teal[3], 7),
  glow('seed', 0, 18, 60, '#FFF3B8', 0.95), dot(0, 18, 18, honey[1]), dot(-2, 15, 13, honey[0]), dot(-6, 10, 5, '#fff'),
  line('M-46 20Q-34 52 -8 46M46 20Q34 52 8 46', leaf[2], 14),
);

/**
 * What stands on an island is placed separately, so moving an island means moving its plant as
 * well. A lamp takes its foot, height and bend: the first stands at 206, 514 and carries its light
 * at 188, 392. The lamps follow the home island, or its top would cover their stems.
 */
export const duradovu = picture(
  sky('#5F3FA3', '#BE74C0'),
  stars([[120, 120, 14], [622, 200, 16], [596, 140, 8], [236, 64, 9], [66, 290, 9], [662, 340, 9], [462, 140, 7], [88, 210, 6], [500, 200, 7], [560, 290, 8]], cream[1]),
  path('M536 92Q610 72 690 -10L720 22Q630 104 544 116Z', violet[1], 'opacity=".55"'), path('M536 95Q610 78 704 4L712 14Q620 98 542 113Z', rose[1], 'opacity=".7"'), dot(540, 104, 16, cream[0]),
  at(0, 10, 1, 0, moon),
  island('far-left', 84, 430, 0.36, peach[1], peach[2]),
  at(84, 426, 1, 0, line('M0 0V-46', violet[3], 6), path('M0 -48Q20 -56 38 -42Q22 -36 38 -24Q16 -28 0 -20Z', rose[2])),
  island('far-right', 646, 456, 0.36, leaf[1], leaf[2]),
  at(646, 446, 0.8, 0, path('M-34 4Q-34 -36 0 -36T34 4Z', rose[2]), dot(-12, -14, 6, cream[0]), dot(10, -22, 5, cream[0]), dot(16, -6, 4, cream[0])),
  line('M152 446Q178 478 200 492M578 472Q560 492 540 500', cream[0], 7, 'stroke-dasharray="1 16" opacity=".8"'),
  island('home', 360, 516, 1.05, teal[1], teal[2]),
  path('M256 500Q330 462 410 470Q480 476 500 500Q400 526 256 500Z', teal[2], 'opacity=".5"'),
  lampPlant('lamp1', 206, 514, 122, -18, rose[1]),
  lampPlant('lamp2', 532, 512, 84, 16, '#9FE3F2'),
  lampPlant('lamp3', 268, 530, 46, -6, peach[1], 14),
  lampPlant('lamp4', 470, 532, 44, 6, leaf[0], 13),
  frog,
);
