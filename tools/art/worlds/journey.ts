import { inks, ink, skins } from '../../../src/pictures/palette';
import { at, box, cloud, cut, dot, face, fan, line, oval, path, picture, sky } from './shapes';

const { leaf, honey, peach, rose, sky: blue, cream, earth, violet } = inks;

const leafBlade = (x: number, y: number, scale: number, turn: number) =>
  at(x, y, scale, turn, cut(`blade${x}`, 'M0 0Q30 -62 130 -54Q110 22 0 0Z', leaf[2], path('M0 0Q60 -30 130 -54Q110 30 0 10Z', leaf[3], 'opacity=".5"')));

const sunflower = [
  line('M424 620Q452 480 416 300', leaf[3], 26),
  line('M418 620Q444 480 410 300', leaf[2], 12),
  leafBlade(436, 500, 1.1, 4),
  at(434, 540, 1, 0, `<g transform="scale(-1 1)">${leafBlade(0, 0, 0.8, 10)}</g>`),
  at(
    404, 250, 1, 0,
    fan(15, 0, 336, () => path('M-26 -70Q-44 -140 0 -178Q44 -140 26 -70Z', honey[2])),
    fan(15, 12, 348, () => path('M-24 -60Q-38 -128 0 -160Q38 -128 24 -60Z', honey[1])),
    dot(0, 0, 92, earth[3]),
    dot(-5, -6, 80, '#8A5A36'),
    ...[0, 1, 2].map((ring) => fan(8 + ring * 6, ring * 9, 360 - 360 / (8 + ring * 6) + ring * 9, () => dot(0, -18 - ring * 23, 6, honey[2]))),
  ),
].join('');

const gardener = at(
  196, 470, 1.12, 0,
  oval(10, 146, 90, 12, ink, 'opacity=".16"'),
  line('M-18 100V138M18 100V138', skins[3], 17),
  path('M-36 146Q-36 130 -14 130H-6V146ZM2 146Q2 130 22 130H34V146Z', rose[2]),
  path('M-34 56Q-32 28 0 28T34 56L46 112H-46Z', violet[2]),
  path('M14 30Q34 36 34 56L46 112H22Z', violet[3], 'opacity=".5"'),
  dot(-22, 88, 5, honey[0]), dot(2, 74, 5, honey[0]), dot(20, 96, 5, honey[0]), dot(-10, 52, 5, honey[0]),
  line('M-30 -6Q-52 20 -44 60', ink, 16), dot(-44, 62, 9, rose[2]),
  face(skins[3]),
  path('M-32 4Q-38 -36 0 -38T32 2Q22 -20 6 -24Q-14 -10 -32 4Z', ink),
  line('M22 48Q52 66 76 40', skins[3], 14),
  // The watering can: "pour" is what this world begins with.
  at(104, 30, 1, 14,
    line('M-28 -22Q0 -54 28 -22', rose[3], 10),
    path('M44 16L84 -26L94 -16L50 38Z', rose[2]),
    path('M74 -36L104 -6L94 2L70 -24Z', rose[3]),
    path('M-40 -22H40L46 40Q46 48 36 48H-36Q-46 48 -46 40Z', rose[2]),
    path('M18 -22H40L46 40Q46 48 36 48H18Z', rose[3], 'opacity=".5"'),
    box(-46, -26, 92, 12, 6, rose[1])),
);

const drops = [[322, 494], [338, 524], [316, 548], [346, 562], [330, 586], [356, 596]]
  .map(([x, y]) => path(`M${x} ${y - 13}Q${x + 12} ${y + 2} ${x} ${y + 9}Q${x - 12} ${y + 2} ${x} ${y - 13}Z`, blue[2]))
  .join('');

const marbleRun = [
  line('M486 404Q560 396 584 424T690 440', earth[2], 12),
  line('M520 410V452M610 432V470', earth[2], 9),
  dot(556, 384, 19, rose[2]), dot(550, 377, 6, '#fff', 'opacity=".7"'),
].join('');

export const journey = picture(
  sky('#BFE6C8', '#F3F7CF'),
  dot(130, 130, 62, cream[0], 'opacity=".85"'),
  cloud(214, 226, 0.8, '#fff', 'opacity=".85"'), cloud(640, 120, 0.8, '#fff', 'opacity=".75"'),
  path('M0 400Q130 300 290 376T560 350T720 372V720H0Z', '#B5DB8C'),
  path('M0 470Q170 400 350 452T720 430V720H0Z', leaf[1]),
  marbleRun,
  path('M0 560Q200 520 400 556T720 520V720H0Z', '#74B058'),
  sunflower,
  gardener,
  drops,
  path('M0 650Q200 606 400 636T720 610V720H0Z', leaf[2]),
  ...[[84, 640, rose[1]], [560, 610, peach[1]], [628, 636, violet[1]], [500, 664, rose[1]], [150, 684, violet[1]], [320, 672, peach[1]]].map(([x, y, fill]) =>
    at(Number(x), Number(y), 0.8, 0, line('M0 0V34', leaf[3], 6), fan(5, 0, 288, () => oval(0, -13, 9, 12, String(fill))), dot(0, 0, 7, honey[1]))),
);
