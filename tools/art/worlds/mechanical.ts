import { inks, ink } from '../../../src/pictures/palette';
import { at, box, cut, dot, fan, line, oval, path, picture, sky } from './shapes';

const { earth, honey, teal, rose, cream, peach, sky: blue } = inks;

const gear = (radius: number, teeth: number, turn: number, tones: readonly string[], spokes: number) => {
  const width = (Math.PI * radius) / teeth;
  const tooth = `M${-width * 0.56} ${-radius + 8}L${-width * 0.34} ${-radius - 24}H${width * 0.34}L${width * 0.56} ${-radius + 8}Z`;
  const wheel = (fill: string) =>
    `<g transform="rotate(${turn})">${fan(teeth, 0, 360 - 360 / teeth, () => path(tooth, fill, `stroke="${fill}" stroke-width="8" stroke-linejoin="round"`))}${dot(0, 0, radius, fill)}</g>`;
  return [
    at(9, 12, 1, 0, wheel(tones[3])),
    wheel(tones[1]),
    dot(0, 0, radius * 0.8, tones[2]),
    dot(0, 0, radius * 0.74, tones[3]),
    `<g transform="rotate(${turn})">${fan(spokes, 0, 360 - 360 / spokes, () => box(-radius * 0.1, -radius * 0.78, radius * 0.2, radius * 0.78, 4, tones[1]))}</g>`,
    dot(0, 0, radius * 0.3, tones[1]), dot(0, 0, radius * 0.17, tones[0]), dot(0, 0, radius * 0.08, tones[3]),
  ].join('');
};

const bird = at(
  338, 132, 1, 0,
  line('M-10 40V62M14 40V62', honey[3], 8),
  path('M52 6Q98 -20 104 14Q84 26 52 26Z', blue[3]),
  cut('bird', 'M-62 0Q-62 -50 -16 -52Q24 -52 36 -18Q60 -12 62 12Q56 46 4 46Q-58 46 -62 0Z', blue[2], path('M-60 14Q-10 40 60 10V60H-60Z', blue[1])),
  path('M-62 -12L-88 -2L-60 6Z', honey[2]),
  dot(-30, -20, 10, '#fff'), dot(-32, -20, 6, ink),
  path('M-2 -4Q34 -6 44 16Q16 30 -2 -4Z', blue[3]),
  line('M10 -50V-70', earth[3], 8), oval(-3, -78, 14, 11, rose[2]), oval(23, -78, 14, 11, rose[2]), dot(-3, -78, 5, earth[2]), dot(23, -78, 5, earth[2]),
);

export const mechanical = picture(
  sky('#C48A5A', earth[3]),
  ...[[110, 110, 90, 10], [640, 560, 120, 12], [90, 600, 80, 10]].map(([x, y, radius, teeth]) =>
    at(x, y, 1, 8, `<g opacity=".35">${fan(teeth, 0, 360 - 360 / teeth, () => box(-14, -radius - 22, 28, 40, 6, earth[3]))}${dot(0, 0, radius, earth[3])}</g>`)),
  at(346, 362, 1, 0, gear(168, 14, 0, honey, 6)),
  at(560, 232, 1, 0, gear(74, 7, 14, teal, 4)),
  at(160, 532, 1, 0, gear(80, 7, 6, rose, 4)),
  line('M346 362L430 452', cream[2], 26), line('M342 357L426 447', cream[0], 14),
  dot(430, 452, 30, peach[3]), dot(426, 446, 26, peach[2]), dot(417, 437, 8, peach[0]),
  bird,
  box(-20, 628, 760, 120, 0, earth[3]), box(-20, 620, 760, 18, 0, earth[2]),
  ...[60, 180, 300, 420, 540, 660].map((x) => dot(x, 672, 9, earth[2])),
);
