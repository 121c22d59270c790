import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';

const { earth, sky, leaf, honey, cream, rose, violet } = inks;

export const gardenBackdrop = () =>
  [
    box(0, 0, 900, 500, 0, sky[0]),
    dot(790, 70, 36, honey[1]),
    oval(300, 70, 50, 16, '#FFFFFF'),
    oval(560, 50, 40, 13, '#FFFFFF'),
    path('M0 300Q200 190 450 290T900 270V500H0Z', leaf[1]),
    path('M0 340Q260 260 520 330T900 320V500H0Z', leaf[2]),
    Array.from({ length: 24 }, (_, post) => box(6 + post * 38, 250, 14, 80, 5, cream[0])).join(''),
    box(0, 268, 900, 8, 0, cream[1]),
    box(0, 304, 900, 8, 0, cream[1]),
    box(0, 395, 900, 105, 0, leaf[1]),
    path('M380 395H520L620 500H300Z', cream[3]),
    line('M852 400V210', earth[2], 22),
    dot(850, 170, 62, leaf[3]),
    dot(820, 190, 40, leaf[2]),
    Array.from({ length: 15 }, (_, flower) => dot(30 + flower * 60, 470 + (flower % 3) * 8, 5, [rose[2], honey[1], violet[1]][flower % 3]!)).join(''),
  ].join('');
