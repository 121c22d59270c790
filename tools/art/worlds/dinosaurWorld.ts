import { inks, ink } from '../../../src/pictures/palette';
import { at, cloud, cut, dot, fan, line, oval, path, picture, sky } from './shapes';

const { peach, honey, leaf, rose, cream, earth, teal } = inks;

const volcano = [
  cloud(560, 96, 1.15, cream[1], 'opacity=".8"'),
  cloud(500, 150, 0.75, cream[1], 'opacity=".65"'),
  cut('volcano', 'M330 470L464 216Q478 196 500 204Q524 214 548 202Q566 196 578 216L730 470Z', peach[3],
    path('M330 470L464 216Q478 196 500 204L470 470Z', peach[2], 'opacity=".55"'),
    path('M452 190H592V244Q580 284 566 246Q552 238 546 290Q530 330 518 262Q506 244 494 274Q480 292 474 240Z', honey[1])),
].join('');

const fern = (x: number, y: number, scale: number, turn: number, fill: string) =>
  at(x, y, scale, turn, fan(5, -58, 58, () => path('M0 0Q-26 -70 0 -150Q26 -70 0 0Z', fill) + line('M0 -10V-120', '#fff', 3, 'opacity=".18"')));

const leg = (x: number, fill: string, nails: boolean) =>
  path(`M${x - 34} 420H${x + 34}L${x + 36} 560Q${x + 36} 574 ${x + 20} 574H${x - 24} Q${x - 38} 574 ${x - 36} 560Z`, fill) +
  (nails ? [-22, -3, 16].map((dx) => path(`M${x + dx - 8} 574a8 10 0 0 1 16 0Z`, cream[1])).join('') : '');

const longneck = [
  leg(360, leaf[3], false),
  leg(530, leaf[3], false),
  cut(
    'body',
    'M168 186Q160 128 222 112Q306 96 332 158Q344 190 340 232Q338 290 400 300Q520 300 562 372Q584 424 652 428Q674 430 668 446Q640 494 556 476Q520 524 420 520Q272 520 252 400Q244 330 250 236Q176 244 168 186Z',
    leaf[2],
    path('M150 200Q210 238 258 222Q262 330 288 396Q330 470 430 474Q520 474 566 448L560 540H240L200 260Z', leaf[1]),
    ...[[410, 336, 22], [466, 330, 15], [458, 376, 26], [524, 372, 20], [510, 420, 13], [310, 190, 12], [318, 232, 15], [322, 280, 12], [368, 330, 12], [574, 414, 10]].map(([x, y, r]) => dot(x, y, r, leaf[3], 'opacity=".55"')),
  ),
  leg(310, leaf[2], true),
  leg(472, leaf[2], true),
  dot(236, 156, 20, '#fff'), dot(231, 158, 12.5, ink), dot(227, 153, 4.5, '#fff'),
  oval(182, 170, 4, 5, leaf[3]),
  line('M182 202Q212 222 244 206', leaf[3], 7),
  oval(254, 192, 14, 9, rose[1], 'opacity=".7"'),
].join('');

const hatchling = at(
  196, 520, 1, 0,
  oval(6, 62, 74, 10, ink, 'opacity=".16"'),
  path('M-14 30Q-40 -4 -34 -40Q-30 -74 4 -74T40 -40Q42 -6 22 30Z', honey[2]),
  path('M-8 30Q-22 -8 -12 -24Q10 -14 26 30Z', honey[1]),
  fan(3, -26, 26, () => path('M-7 -70L0 -90L7 -70Z', rose[2])),
  dot(-14, -44, 9, '#fff'), dot(-13, -45, 5.6, ink), dot(18, -44, 9, '#fff'), dot(19, -45, 5.6, ink),
  path('M-8 -26Q2 -14 12 -26Z', rose[3]),
  cut('egg', 'M-56 8L-36 -10L-18 8L0 -12L20 8L38 -10L58 8Q62 62 0 62T-56 8Z', cream[0], dot(-30, 28, 9, teal[1]), dot(8, 24, 11, teal[1]), dot(32, 44, 8, teal[1]), dot(-8, 52, 7, teal[1]), path('M30 -20Q44 40 0 66H70V-20Z', ink, 'opacity=".08"')),
);

export const dinosaurWorld = picture(
  sky(honey[1], '#FDB78A'),
  dot(176, 250, 130, cream[0], 'opacity=".35"'),
  volcano,
  path('M0 430Q120 370 260 420T520 410T720 430V720H0Z', '#E9A24E'),
  path('M0 500Q200 450 400 490T720 470V720H0Z', honey[1]),
  oval(420, 576, 250, 18, earth[3], 'opacity=".22"'),
  longneck,
  hatchling,
  path('M0 610Q180 580 380 604T720 592V720H0Z', earth[2]),
  fern(40, 660, 1.2, -8, leaf[3]),
  fern(676, 652, 1.25, 10, leaf[3]),
  fern(600, 700, 0.8, -12, leaf[2]),
  fern(120, 712, 0.75, 14, leaf[2]),
  at(140, 96, 0.6, -10, path('M-90 -10Q-50 -50 -6 -8Q30 -56 96 -34Q50 -16 26 14Q8 34 -14 18L-52 30Q-30 12 -32 4Q-50 -10 -90 -10Z', peach[3])),
);
