/** What a street of older children needs: its grown-ups, its boards to read, its charts and its samosas. */
import { inks, skins } from '../../../src/pictures/palette';
import { box, line, oval, path } from '../../../src/pictures/shapes';
import { escapeText } from '../../../src/pictures/svgText';
import { greyHair } from '../people';
import { at, each } from '../shapes';
import type { Person } from '../stories/figure';
import { aarav, mother } from './cast';

const { honey, earth, cream, sky, rose } = inks;
const ink = '#2E2A3B';

const grown = { adult: true, shoulders: 38, arms: 14, trouserLength: 0.9 } as const;
export const papa: Person = { ...aarav, ...grown, skin: skins[2], moustache: '#33262E' };
/** Keeps the corner shop: grey moustache, apron-white shirt. */
export const chacha: Person = { ...papa, skin: skins[3], hair: 'thin', colour: greyHair, moustache: greyHair, clothes: aarav.clothes.replace(/#57B3A6/g, '#F6E7CD').replace(/#378C81/g, '#E4CFAE').replace(/#E8F5EE/g, '#F6E7CD'), sleeve: '#F6E7CD' };
export const didi: Person = { ...mother, skin: skins[3], hair: 'plaits', accent: honey[1], clothes: mother.clothes.replace(/#C95F77/g, '#8A7A55').replace(/#A5435C/g, '#6C5E3F').replace(/#B9506B/g, '#7A6B49').replace(/#FBC95A/g, '#D9C79A'), sleeve: '#8A7A55' };

/** A few written words; `from` is where they start or what they stand around. */
export const written = (x: number, y: number, words: string, size: number, colour: string = ink, from: 'start' | 'middle' | 'end' = 'middle', weight = 700) =>
  `<text x="${x}" y="${y}" text-anchor="${from}" font-family="sans-serif" font-weight="${weight}" font-size="${size}" fill="${colour}">${escapeText(words)}</text>`;

/** A board on two nails: each row has a name and, on the right, a number. */
export const board = (x: number, y: number, width: number, rows: readonly (readonly [name: string, amount: string])[], pitch = 38) => {
  const height = rows.length * pitch + 22;
  return at(x, y, box(0, 5, width, height, 10, ink, 'opacity=".14"') + box(0, 0, width, height, 10, earth[3]) + box(7, 7, width - 14, height - 14, 6, '#3B6E5C') + each(rows, ([name, amount], row) => written(22, 40 + row * pitch, name, 25, '#FFFDF8', 'start') + written(width - 22, 40 + row * pitch, amount, 25, honey[1], 'end')));
};

/** Its tip points up; the light comes from the left. */
export const samosa = (x: number, y: number, size = 1, turn = 0) =>
  at(x, y, path('M0 -16Q3 -17 5 -13L18 10Q19 14 14 14H-14Q-19 14 -18 10L-5 -13Q-3 -17 0 -16Z', honey[2]) + path('M0 -16Q-3 -17 -5 -13L-18 10Q-19 14 -14 14H-4Q4 2 0 -16Z', honey[1]) + line('M-12 10Q0 14 13 10', honey[3], 1.6), size, turn);

/** Curled up and fast asleep, about 120 wide and 84 high. */
export const curledCat = (x: number, y: number, size: number | readonly [number, number] = 1) =>
  at(x, y, path('M-60 8C-62 -30 -28 -44 6 -42C44 -42 64 -18 60 12C56 38 24 42 -8 42C-38 42 -58 34 -60 8Z', '#E8923E') + line('M8 -38Q6 -28 9 -20M26 -35Q23 -26 25 -18M42 -26Q38 -18 40 -12', '#C4701F', 6) + line('M52 22Q30 44 -14 34', '#C4701F', 15) + line('M50 20Q30 40 -14 31', '#F2A95C', 9) + path('M-60 0L-58 -34L-34 -16ZM-8 0L-10 -34L-32 -16Z', '#F2A95C') + path('M-55 -12L-54 -27L-43 -17ZM-13 -12L-14 -27L-24 -17Z', rose[1]) + oval(-34, 4, 28, 22, '#F7BC78') + line('M-47 2q5 5 10 0M-28 2q5 5 10 0', ink, 2.6) + path('M-35 9h6l-3 4Z', rose[2]) + line('M-32 13q-4 5 -8 2M-32 13q4 5 8 2', ink, 1.8), size);

/** Bars over their names; a line every `step`. A bar of 0 is the one that is asked for. The ground is a card of its own. */
export function barChart(bars: readonly (readonly [name: string, amount: number])[], { title, step, most, colour }: { title: string; step: number; most: number; colour: string }) {
  const [left, right, top, foot] = [48, 350, 38, 160];
  const up = (amount: number) => foot - (amount / most) * (foot - top);
  const pitch = (right - left) / bars.length;
  const lines = Array.from({ length: most / step + 1 }, (_, i) => i * step);
  return (
    box(0, 0, 360, 190, 0, cream[0]) + written(200, 21, title, 19) +
    lines.map((amount) => line(`M${left} ${up(amount)}H${right}`, amount ? '#DCD6E4' : '#8D94A8', amount ? 1.6 : 3) + written(left - 8, up(amount) + 6, String(amount), 18, '#5D5868', 'end')).join('') +
    bars.map(([name, amount], i) => {
      const x = left + (i + 0.5) * pitch;
      return (amount ? box(x - pitch * 0.29, up(amount), pitch * 0.58, foot - up(amount), 4, colour) + box(x - pitch * 0.29, up(amount), pitch * 0.14, foot - up(amount), 4, '#FFFFFF', 'opacity=".28"') : written(x, foot - 12, '?', 44, rose[3])) + written(x, foot + 22, name, 20);
    }).join('')
  );
}

export const street = (light: string = sky[0]) => box(0, 0, 360, 190, 0, light) + box(0, 152, 360, 40, 0, '#C9BFB2') + box(0, 150, 360, 6, 0, '#E4DCD0');
