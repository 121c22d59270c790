import { inks, ink, skins } from '../../../src/pictures/palette';
import { at, box, cloud, cut, dot, face, line, oval, path, picture, sky, water } from './shapes';

const { sky: blue, teal, peach, honey, rose, cream, leaf, earth } = inks;

const house = (x: number, width: number, height: number, wall: string, shade: string, roof: string) =>
  [
    box(x, 372 - height, width, height + 20, 4, wall),
    box(x + width - 14, 372 - height, 14, height + 20, 0, shade),
    path(`M${x - 7} ${374 - height}L${x + width / 2} ${340 - height}L${x + width + 7} ${374 - height}Z`, roof, `stroke="${roof}" stroke-width="6" stroke-linejoin="round"`),
    box(x + 12, 388 - height, 13, 18, 6, shade),
    box(x + width - 36, 388 - height, 13, 18, 6, shade),
  ].join('');

const town = [
  path('M0 352Q90 318 190 340T420 336T720 330V420H0Z', leaf[1]),
  house(44, 62, 60, rose[1], rose[2], rose[3]),
  house(112, 70, 86, honey[0], honey[1], peach[3]),
  house(190, 58, 54, teal[0], teal[1], teal[3]),
  box(0, 366, 720, 30, 0, earth[1]),
  box(0, 366, 720, 9, 0, earth[0]),
].join('');

const lighthouse = [
  path('M600 30L420 -30V130Z', '#fff', 'opacity=".0"'),
  cut(
    'tower',
    'M524 372L540 168H604L620 372Z',
    cream[0],
    path('M500 208H660V256H500ZM500 302H660V350H500Z', rose[2]),
    path('M588 160L640 160V380H600Z', ink, 'opacity=".12"'),
  ),
  box(528, 156, 88, 15, 7, rose[3]),
  box(548, 112, 48, 46, 6, honey[0]),
  box(560, 112, 15, 46, 0, honey[1]),
  path('M538 114Q572 66 606 114Z', rose[3]),
  dot(572, 84, 7, rose[3]),
].join('');

const passenger = (x: number, y: number, skin: string, hair: string, shirt: string, waving: boolean) =>
  at(
    x, y, 0.82, 0,
    waving ? line('M20 40Q44 26 46 -10', skin, 12) : '',
    path('M-28 78V50Q-28 28 0 28T28 50V78Z', shirt),
    hair,
    face(skin),
    path('M-31 0Q-34 -34 0 -34T31 0Q20 -18 0 -19T-31 0Z', ink),
  );

const ferry = [
  dot(448, 128, 15, '#fff', 'opacity=".75"'),
  dot(478, 96, 21, '#fff', 'opacity=".6"'),
  cut('funnel', 'M392 262L400 158H446L450 262Z', honey[2], box(380, 176, 90, 26, 0, cream[0]), path('M430 150H470V270H434Z', ink, 'opacity=".12"')),
  cut('bridge', 'M236 274V198Q236 184 250 184H372Q386 184 386 198V274Z', cream[0], box(352, 180, 40, 100, 0, cream[2])),
  box(222, 172, 178, 20, 10, peach[2]),
  box(254, 208, 50, 46, 10, blue[2]),
  box(318, 208, 50, 46, 10, blue[2]),
  at(279, 240, 0.62, 0, path('M-28 60V44Q-28 28 0 28T28 44V60Z', blue[3]), face(skins[3]), path('M-32 -6Q-30 -36 0 -36T32 -6Z', cream[0]), box(-34, -12, 68, 9, 4, blue[3])),
  cut('cabin', 'M176 392V286Q176 268 194 268H476Q494 268 494 286V392Z', cream[0], box(450, 260, 60, 140, 0, cream[2]), box(170, 264, 330, 16, 0, cream[2])),
  ...[216, 288, 360, 432].map((x) => dot(x, 324, 26, blue[1]) + path(`M${x - 20} 330A22 22 0 0 1 ${x + 6} 303Z`, '#fff', 'opacity=".65"')),
  passenger(528, 312, skins[2], dot(-26, 12, 12, ink) + dot(26, 12, 12, ink), honey[1], true),
  cut(
    'hull',
    'M112 356Q340 392 618 336Q612 452 536 520H204Q132 470 112 356Z',
    rose[2],
    path('M90 340Q340 392 640 322V362Q340 426 90 384Z', cream[0]),
    path('M110 470Q340 500 640 452V540H110Z', rose[3]),
    path('M560 320H640V540H500Q560 440 560 320Z', ink, 'opacity=".1"'),
  ),
  dot(246, 440, 28, honey[1]), dot(246, 440, 14, rose[2]),
  line('M246 413V426M246 454V467M219 440H232M260 440H273', rose[3], 8),
].join('');

const gull = (x: number, y: number, scale: number) =>
  at(x, y, scale, -8, path('M-60 -12Q-34 -34 -2 0Q26 -38 62 -22Q34 -14 14 14Q0 24 -14 12Q-30 -12 -60 -12Z', cream[0]), path('M14 14Q34 -14 62 -22Q30 -22 6 8Z', blue[1]), path('M-14 12L-26 15L-13 18Z', honey[2]));

export const harborTown = picture(
  sky(blue[1], cream[1]),
  dot(150, 130, 50, '#fff', 'opacity=".75"'),
  cloud(330, 96, 0.8, '#fff', 'opacity=".7"'),
  town,
  lighthouse,
  water(388, 120, 9, 30, teal[1]),
  water(428, 160, 12, 90, blue[2]),
  oval(366, 500, 270, 22, blue[3], 'opacity=".35"'),
  ferry,
  water(486, 180, 20, 60, teal[2]),
  line('M86 520q22 -14 44 0t44 0M420 528q22 -14 44 0t44 0', cream[0], 7, 'opacity=".7"'),
  water(560, 210, 24, 130, teal[3]),
  line('M230 606q26 -16 52 0t52 0M500 640q26 -16 52 0t52 0M70 660q26 -16 52 0t52 0', teal[1], 7, 'opacity=".6"'),
  gull(160, 214, 0.9),
);
