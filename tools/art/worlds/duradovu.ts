import { inks, ink } from '../../../src/pictures/palette';
import { at, cut, dot, fan, glow, line, oval, path, picture, sky, star } from './shapes';

const { violet, honey, teal, leaf, rose, cream, peach } = inks;

const island = (id: string, x: number, y: number, scale: number, top: string, shade: string) =>
  at(x, y, scale, 0,
    cut(id, 'M-200 0Q-190 60 -120 84Q-86 146 -30 150Q0 190 34 148Q92 142 118 84Q190 62 200 0Z', violet[3], path('M-200 0Q-190 60 -120 84Q-86 146 -30 150L-10 0Z', violet[2], 'opacity=".8"'), path('M-80 40L-60 100M40 30L52 110M120 30L106 70', 'none', `stroke="${violet[2]}" stroke-width="10" stroke-linecap="round"`)),
    oval(0, 0, 202, 42, shade), oval(-6, -7, 194, 34, top));

/** A stem that carries a light instead of a flower. */
const lampPlant = (x: number, y: number, height: number, bend: number, light: string, id: string) =>
  [
    line(`M${x} ${y}Q${x} ${y - height * 0.6} ${x + bend} ${y - height}`, teal[3], 9),
    path(`M${x} ${y - 14}Q${x - 32} ${y - 44} ${x - 42} ${y - 20}Q${x - 26} ${y - 4} ${x} ${y - 10}Z`, teal[2]),
    glow(id, x + bend, y - height, 62, light, 0.75),
    dot(x + bend, y - height, 19, light),
    dot(x + bend - 5, y - height - 6, 7, '#fff', 'opacity=".8"'),
  ].join('');

const moon = [
  glow('moonlight', 360, 286, 330, honey[0], 0.6),
  cut('crescent', 'M396 96A196 196 0 1 0 548 380A168 168 0 0 1 396 96Z', honey[1],
    path('M396 96A196 196 0 1 0 548 380L560 400A190 190 0 0 1 330 120Z', honey[0]),
    dot(226, 260, 18, honey[1]), dot(262, 372, 24, honey[1]), dot(208, 330, 9, honey[1]), dot(340, 430, 12, honey[1])),
].join('');

const frog = at(
  386, 342, 1.08, 4,
  path('M-70 62Q-98 60 -84 34Q-74 10 -46 22ZM70 62Q98 60 84 34Q74 10 46 22Z', leaf[2]),
  path('M-62 40Q-66 -24 0 -24T62 40Q60 78 0 78T-62 40Z', leaf[1]),
  path('M-36 48Q-34 14 0 14T36 48Q34 74 0 74T-36 48Z', leaf[0]),
  path('M-74 -40Q-72 -84 0 -84T74 -40Q74 2 0 2T-74 -40Z', leaf[1]),
  path('M20 -84Q74 -78 74 -40Q74 2 0 2Q56 -20 20 -84Z', leaf[2], 'opacity=".5"'),
  dot(-40, -80, 25, leaf[1]), dot(40, -80, 25, leaf[1]),
  dot(-40, -82, 17, '#fff'), dot(40, -82, 17, '#fff'),
  dot(-38, -84, 10.5, ink), dot(42, -84, 10.5, ink), dot(-42, -88, 3.6, '#fff'), dot(38, -88, 3.6, '#fff'),
  line('M-40 -36Q0 -8 40 -36', leaf[3], 7),
  oval(-54, -36, 10, 7, rose[1]), oval(54, -36, 10, 7, rose[1]),
  path('M-40 78Q-44 64 -22 64T-6 78ZM40 78Q44 64 22 64T6 78Z', leaf[2]),
);

export const duradovu = picture(
  sky('#6A48A8', '#B06BB8'),
  ...[[120, 110, 14], [610, 180, 16], [560, 80, 9], [240, 70, 8], [70, 300, 9], [660, 330, 9], [470, 130, 7], [90, 210, 6]].map(([x, y, size]) => star(x, y, size, cream[1])),
  line('M600 70Q660 60 712 14', rose[0], 15, 'opacity=".45"'), dot(598, 72, 17, cream[0]),
  island('far-left', 76, 424, 0.36, teal[1], teal[2]),
  at(76, 420, 0.9, 0, line('M0 0V-44', violet[3], 6), path('M0 -46L34 -34L0 -22Z', rose[2])),
  island('far-right', 650, 470, 0.34, peach[1], peach[2]),
  at(650, 464, 0.75, 0, dot(0, -16, 17, peach[2]), dot(-5, -22, 5, '#fff', 'opacity=".6"')),
  line('M148 428Q220 470 260 500M566 500Q590 500 594 474', rose[1], 7, 'stroke-dasharray="1 17"'),
  moon,
  island('home', 360, 516, 1.05, teal[1], teal[2]),
  path('M286 498Q330 470 410 476Q470 480 500 500Q420 520 286 498Z', teal[2], 'opacity=".5"'),
  lampPlant(212, 512, 116, -22, rose[1], 'lamp1'),
  lampPlant(526, 512, 92, 20, '#9FE3F2', 'lamp2'),
  lampPlant(482, 522, 52, 8, peach[1], 'lamp3'),
  frog,
  ...fan(1, 0, 0, () => ''),
);
