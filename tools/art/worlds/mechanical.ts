import { inks, ink } from '../../../src/pictures/palette';
import { at, box, cut, dot, fan, line, oval, path, picture, sky } from './shapes';

const { earth, honey, teal, rose, cream, peach, sky: blue } = inks;
const copper = ['#D9825A', '#B4583C', '#8C3E2E', '#6B2C26'] as const;

const toothed = (radius: number, teeth: number, turn: number, fill: string) => {
  const width = (Math.PI * radius) / teeth;
  const tooth = `M${-width * 0.56} ${-radius + 8}L${-width * 0.34} ${-radius - 24}H${width * 0.34}L${width * 0.56} ${-radius + 8}Z`;
  return `<g transform="rotate(${turn})">${fan(teeth, 0, 360 - 360 / teeth, () => path(tooth, fill, `stroke="${fill}" stroke-width="8" stroke-linejoin="round"`))}${dot(0, 0, radius, fill)}</g>`;
};

const gear = (radius: number, teeth: number, turn: number, tones: readonly string[], spokes: number) =>
  [
    at(8, 11, 1, 0, toothed(radius, teeth, turn, tones[3])),
    toothed(radius, teeth, turn, tones[1]),
    dot(0, 0, radius * 0.78, tones[2]), dot(3, 4, radius * 0.72, tones[3]),
    `<g transform="rotate(${turn})">${fan(spokes, 0, 360 - 360 / spokes, () => box(-radius * 0.11, -radius * 0.78, radius * 0.22, radius * 0.78, 4, tones[1]))}</g>`,
    dot(0, 0, radius * 0.32, tones[1]), dot(0, 0, radius * 0.19, tones[0]), dot(0, 0, radius * 0.09, tones[3]),
  ].join('');

/** The engine of it all: it runs, the wheel turns, and everything else follows. */
const mouse = at(
  338, 414, 1.12, 0,
  line('M-62 22Q-112 30 -116 -14Q-114 -40 -92 -38', rose[1], 9),
  line('M-36 34L-66 56', '#7C8AA6', 17), line('M30 34L62 44', '#7C8AA6', 15),
  cut('mouse', 'M-70 18Q-72 -36 -10 -40Q50 -42 56 6Q54 48 -6 48Q-62 50 -70 18Z', '#A9B6CE', path('M-50 30Q0 50 60 10V60H-60Z', cream[0])),
  line('M-16 38L-6 62', '#A9B6CE', 17), line('M36 26L66 12', '#A9B6CE', 14), dot(68, 11, 8, rose[1]), dot(-4, 63, 9, rose[1]),
  path('M12 0Q34 18 62 -4L64 10Q36 32 8 14Z', rose[2]), path('M14 6L-26 -2L-18 12L-30 24L12 16Z', rose[2]),
  dot(20, -66, 27, '#A9B6CE'), dot(20, -64, 18, rose[1]),
  path('M14 -26Q14 -66 54 -66Q82 -64 104 -26Q106 -12 88 -8Q22 2 14 -26Z', '#BAC6DB'),
  dot(46, -74, 28, '#A9B6CE'), dot(47, -72, 19, rose[1]),
  dot(102, -22, 8, rose[2]), dot(68, -36, 8.5, ink), dot(65, -39, 3, '#fff'), line('M74 -14Q84 -12 90 -18', ink, 4),
);

const wheel = at(
  346, 330, 1, 0,
  at(10, 14, 1, 0, toothed(196, 16, 5, copper[3])),
  toothed(196, 16, 5, honey[1]),
  dot(0, 0, 164, honey[2]), dot(4, 5, 154, honey[3]), dot(5, 7, 148, cream[1]),
  `<clipPath id="hole"><circle cx="5" cy="7" r="148"/></clipPath><g clip-path="url(#hole)">${fan(12, 0, 330, () => box(-5, -150, 10, 20, 4, honey[2]))}${path('M-150 -150H160L-20 160H-150Z', '#fff', 'opacity=".5"')}</g>`,
  ...[18, 63, 108, 153, 198, 243, 288, 333].map((turn) => `<g transform="rotate(${turn})">${dot(0, -181, 6, honey[2])}</g>`),
);

const bell = at(604, 118, 1, 0, line('M-16 -38Q0 -54 16 -38', earth[3], 7), path('M-44 38Q-32 26 -30 -4Q-28 -38 0 -38T30 -4Q32 26 44 38Z', blue[1]), path('M8 -37Q28 -32 30 -4Q32 26 44 38H14Q20 0 8 -37Z', blue[2]), dot(0, 44, 10, honey[1]));

export const mechanical = picture(
  sky(copper[0], copper[2]),
  at(112, 96, 1, 0, `<g opacity=".35">${toothed(92, 10, 8, copper[2])}${dot(0, 0, 40, copper[0])}</g>`),
  at(668, 470, 1, 0, `<g opacity=".4">${toothed(110, 12, 0, copper[3])}${dot(0, 0, 46, copper[2])}</g>`),
  bell,
  at(592, 232, 1, 0, gear(58, 7, 20, teal, 4)),
  at(122, 524, 1, 0, gear(66, 8, 10, rose, 4)),
  wheel,
  mouse,
  box(-20, 612, 760, 130, 0, copper[3]), box(-20, 604, 760, 18, 0, copper[1]),
  ...[60, 180, 300, 420, 540, 660].map((x) => dot(x, 662, 10, copper[1]) + dot(x - 2, 659, 5, copper[0])),
);
void oval; void peach;
