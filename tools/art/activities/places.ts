/** Where the little stories of the class weeks take place, and what stands there. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../../src/pictures/shapes';
import { greyHair } from '../people';
import { at, each } from '../shapes';
import type { Person } from '../stories/figure';
import { arm, hanging, mother } from './cast';

const { leaf: green, sky } = inks;

/** Ends and corners are round for the whole drawing, not line by line. */
export const framed = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" role="img"><g stroke-linecap="round" stroke-linejoin="round">${body.replace(/ stroke-linecap="round" stroke-linejoin="round"/g, '').replace(/ +\/>/g, '/>')}</g></svg>`;

/** A moment of a story. */
export const moment = (body: string) => framed(360, 190, body);
/** An answer. */
export const answer = (body: string) => framed(160, 160, body);
/** A lower answer, so that all three stand on a phone’s screen below their question. It is drawn around (80, 80), too. */
export const lowAnswer = (body: string, behind = '') => framed(214, 160, behind + at(27, 0, body));

export const nani: Person = { ...mother, skin: skins[2], colour: greyHair, glasses: '#6B4A66' };
/** Grass and sky. */
export const outdoors = (light = '#DDF0FA') => box(0, 0, 360, 190, 0, light) + path('M0 118Q90 92 190 112T360 104V190H0Z', '#CDE7B0') + path('M0 146Q170 126 360 144V190H0Z', '#9CCB78');
export const tree = (x: number, foot: number, size: number) =>
  at(x, foot, path('M-12 0C-8 -30 -12 -60 -9 -84H9C8 -60 8 -30 14 0Z', '#A6764C') + each([[-34, -96, 34], [0, -122, 42], [36, -96, 34], [2, -88, 36]], ([dx, dy, r]) => dot(dx, dy, r, green[2]) + dot(dx - r * 0.16, dy - r * 0.2, r * 0.78, '#7DB85C')), size);
export const wall = (y: number) => box(0, y, 360, 60, 0, '#E8B98E') + box(0, y - 5, 360, 9, 3, '#F4D3B0') + line(`M30 ${y + 18}h44M120 ${y + 30}h44M220 ${y + 16}h44M300 ${y + 32}h40`, '#D9A272', 4);
/** From a hand to a kite. */
export const string = (fromX: number, fromY: number, toX: number, toY: number) => line(`M${fromX} ${fromY}Q${(fromX + toX) / 2} ${Math.max(fromY, toY) - 4} ${toX} ${toY}`, '#FFFFFF', 2.4);
export const gust = (x: number, y: number, length: number) => line(`M${x} ${y}q${length / 4} -7 ${length / 2} 0t${length / 2} 0q12 -6 8 -12t-11 -1`, '#FFFFFF', 4);
export const bowl = (x: number, y: number, size = 1) => at(x, y, path('M-20 -8H20Q18 9 9 10H-9Q-18 9 -20 -8Z', sky[2]) + oval(0, -8, 20, 5, sky[3]) + oval(0, -8, 16, 3.4, '#DDF0FA'), size);
export const holdsUp = [arm([66, -196], [92, -262], 'grip'), hanging] as const;
export const sad = { mouth: 'sad', brows: 'worried' } as const;
export const glad = { mouth: 'laugh', brows: 'up' } as const;
/** With whatever grows in it. */
export const plantPot = (x: number, floor: number, plant: string) => at(x, floor, plant + path('M-24 -34H24L18 0H-18Z', '#D9825B') + path('M8 -34H24L18 0H6Z', '#B9603F') + box(-28, -42, 56, 11, 4, '#E0916B'));
export const classroom = box(0, 0, 360, 190, 0, '#DDF0FA') + box(0, 150, 360, 44, 0, '#E8C79E') + box(206, 22, 130, 74, 6, '#8A5A36') + box(212, 28, 118, 62, 3, '#3B6E5C') + line('M228 48h60M228 64h40', '#DCEFE4', 4);
/** A letter on a tile. */
export const tile = (letter: string, x: number, y: number, colour: string, side = 62) =>
  at(x, y, box(-side / 2, -side / 2 + 4, side, side, 13, '#2E2A3B', 'opacity=".14"') + box(-side / 2, -side / 2, side, side, 13, '#FFFFFF') + `<text y="${side * 0.24}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${side * 0.68}" fill="${colour}">${letter}</text>`);
/** A plain ground for things to look at. */
export const table = (light: string) => box(0, 0, 360, 190, 0, light) + path('M0 128Q180 108 360 128V190H0Z', '#FFFFFF', 'opacity=".45"');
/** A thing with its shadow: `foot` is where it stands. */
export const standing = (art: string, x: number, foot: number, width: number) => oval(x, foot, width, 7, '#2E2A3B', 'opacity=".12"') + art;
/** A little plant. */
export const leafy = (x: number, foot: number) => at(x, foot, line('M0 0Q3 -34 0 -64', green[2], 6) + [[-58, -18], [58, -26], [-48, -44], [48, -52]].map(([turn, y]) => at(0, y!, path('M0 0C-10 -7 -12 -26 0 -36C12 -26 10 -7 0 0Z', green[1]) + path('M0 0C10 -7 12 -26 0 -36Z', green[2]), 1, turn)).join('') + oval(0, 2, 26, 6, '#8A5A36'));
