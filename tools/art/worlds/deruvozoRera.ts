import { inks, ink } from '../../../src/pictures/palette';
import { at, box, cloud, cut, dot, fan, line, oval, path, picture, sky } from './shapes';

const { honey, rose, teal, cream, sky: blue, violet, leaf, peach, earth } = inks;

const strokes = 'M238 458L342 168Q360 130 378 168L482 458M284 372H436';

/** The first letter of the alphabet, out for a dance: the hero is the letter itself. */
const letter = [
  line('M262 470Q240 510 262 548', rose[3], 20), line('M458 470Q508 490 516 530', rose[3], 20),
  path('M214 574Q210 542 246 540Q276 540 280 562V574Z', blue[3]), box(210, 566, 74, 13, 6, cream[0]),
  `<g transform="rotate(-24 520 545)">${path('M478 568Q474 536 510 534Q540 534 544 556V568Z', blue[3])}${box(474, 560, 74, 13, 6, cream[0])}</g>`,
  line('M274 330Q200 330 176 258', rose[3], 18), dot(174, 254, 17, cream[0]),
  line('M446 330Q528 352 560 292', rose[3], 18), dot(562, 288, 17, cream[0]),
  line(strokes, rose[3], 96, 'transform="translate(13 13)"'),
  line(strokes, rose[2], 96),
  line('M226 440L326 160', rose[1], 13, 'opacity=".8"'),
  oval(338, 222, 15, 18, '#fff'), oval(384, 222, 15, 18, '#fff'), oval(341, 224, 8.5, 11, ink), oval(387, 224, 8.5, 11, ink), dot(338, 219, 3.2, '#fff'), dot(384, 219, 3.2, '#fff'),
  path('M338 376Q360 410 384 376Z', cream[0]),
].join('');

const kite = at(596, 132, 0.95, 16, cut('kite', 'M0 -74L56 0L0 74L-56 0Z', teal[2], path('M0 -80L60 0H0ZM0 80L-60 0H0Z', teal[1])), line('M0 74Q-22 100 4 124T-10 172', teal[3], 5), path('M-12 92L10 100L-8 108ZM-10 130L14 136L-4 146Z', rose[2]));

const balloon = at(124, 170, 1, -8, line('M0 62Q14 100 -4 140', violet[3], 4), cut('balloon', 'M-48 -8Q-48 -62 0 -62T48 -8Q46 40 0 62Q-46 40 -48 -8Z', violet[2], path('M10 -70H60V70H0Q40 10 10 -70Z', violet[3], 'opacity=".4"')), oval(-20, -28, 9, 15, '#fff', 'opacity=".55" transform="rotate(20 -20 -28)"'));

const ball = at(96, 520, 1, 0, oval(6, 44, 46, 8, ink, 'opacity=".15"'), cut('ball', 'M-44 0A44 44 0 1 1 44 0A44 44 0 1 1 -44 0Z', cream[0], path('M-50 -50H-10Q-26 0 -10 50H-50Z', teal[2]), path('M18 -50H60V50H18Q36 0 18 -50Z', peach[2])));

const drum = at(628, 520, 1, 0, oval(6, 46, 56, 9, ink, 'opacity=".15"'), path('M-50 -24V26Q-50 46 0 46T50 26V-24Z', leaf[2]), line('M-44 -8L-22 34L0 -2L22 34L44 -8', cream[0], 5), oval(0, -24, 50, 17, leaf[3]), oval(0, -27, 44, 13, cream[0]), line('M-20 -44L20 -78M14 -40L52 -66', earth[2], 7), dot(20, -78, 8, rose[2]), dot(52, -66, 8, rose[2]));

const house = (x: number, y: number, width: number, wall: string, roof: string) =>
  box(x, y, width, 520 - y, 6, wall) + path(`M${x - 8} ${y + 2}L${x + width / 2} ${y - 46}L${x + width + 8} ${y + 2}Z`, roof) + box(x + width / 2 - 14, y + 24, 28, 34, 14, roof);

export const deruvozoRera = picture(
  sky('#FFDD6E', '#FFEFC0'),
  `<g transform="translate(360 320)" opacity=".45">${fan(14, 0, 334, () => path('M-28 -600H28L0 0Z', '#fff'))}</g>`,
  cloud(250, 92, 0.6, '#fff'),
  `<g opacity=".7">${house(-20, 396, 100, peach[0], peach[1])}${house(86, 424, 84, cream[0], honey[2])}${house(560, 420, 80, peach[0], peach[1])}${house(646, 388, 100, cream[0], honey[2])}</g>`,
  path('M0 512H720V720H0Z', '#F7D58C'),
  path('M0 536Q360 516 720 536V720H0Z', cream[1]),
  line('M60 650H170M260 650H370M460 650H570M660 650H740', honey[1], 13),
  oval(370, 578, 190, 14, ink, 'opacity=".14"'),
  kite, balloon, ball, drum,
  letter,
);
