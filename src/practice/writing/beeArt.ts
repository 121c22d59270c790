import { ink, inks } from '../../pictures/palette';
import { dot, line, oval, path } from '../../pictures/shapes';

/** The bee looks to the right, in a box of 60 × 52. What it has on its mind shows in its face. */
export const beeBox = { width: 60, height: 52 } as const;
export type BeeFace = 'flying' | 'proud' | 'dizzy';

const [, light, amber] = inks.honey;
const brown = inks.earth[3];
const tongue = '#E8647A';

const drawing = (...art: string[]) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${beeBox.width} ${beeBox.height}">${art.join('')}</svg>`;

/** From edge to edge of the body, bent like it. */
function stripe(left: number) {
  const right = left + 5.6;
  const high = (x: number) => Math.round(15 * Math.sqrt(1 - ((x - 28) / 21) ** 2) * 10) / 10;
  return path(
    `M${left} ${32 - high(left)}A21 15 0 0 1 ${right} ${32 - high(right)}Q${right - 5} 32 ${right} ${32 + high(right)}A21 15 0 0 1 ${left} ${32 + high(left)}Q${left - 5} 32 ${left} ${32 - high(left)}Z`,
    brown,
  );
}

const body =
  path('M9 28L0.500 32.500L9 37Z', brown) +
  line('M38 21C37 14 40 10 45 8M42 22C43 16 47 13 52 14', brown, 1.8) +
  dot(45.6, 7.6, 2.5, brown) +
  dot(52.8, 14, 2.5, brown) +
  line('M24 45L22 50M33 45.500L33 50.500', brown, 2) +
  oval(28, 32, 21, 15, amber) +
  path('M7 32A21 15 0 0 1 49 31C45 39 30 43 14 40.500C9.500 38.500 7 35.500 7 32Z', light) +
  stripe(14) +
  stripe(24);

const cheek = oval(37.5, 36.8, 3.2, 2.3, tongue, 'opacity=".45"');
const openEye = oval(38.6, 28, 4.6, 5.4, '#FFFFFF') + oval(39.8, 28.4, 3, 3.9, ink) + dot(38.8, 26.6, 1.2, '#FFFFFF');

const faces: Record<BeeFace, string> = {
  flying: openEye + path('M42 33.500Q47.500 34 48.200 30.500Q49.500 39 44.500 39.500Q41.500 38.500 42 33.500Z', ink) + path('M43.200 37Q46 34.800 47.600 37Q46.500 39.500 44.500 39.500Z', tongue),
  proud: line('M35 29.500Q38.500 24 42 29.500', ink, 2.4) + line('M42.500 34.500Q46 38.500 48.500 33.500', ink, 2.2),
  dizzy:
    dot(38.8, 27.6, 6, '#FFFFFF') +
    line('M39 27.800a1.200 1.200 0 0 1 1.800 1.200a2.800 2.800 0 0 1 -4.800 -0.600a4 4 0 0 1 4.600 -4.600a4.600 4.600 0 0 1 3 3', ink, 1.5) +
    line('M40.500 37.500q1.800 -2.600 3.400 -0.400t3.600 -1.200', ink, 2) +
    path('M43.600 37.400Q47.600 36 47.400 36.800Q49 43 46.600 43.200Q43.800 43 43.600 37.400Z', tongue),
};

export const beeFigure = (face: BeeFace) => drawing(body, faces[face], face === 'dizzy' ? '' : cheek);

const wing = (turn: number, x: number) =>
  `<g transform="translate(${x} 20) rotate(${turn})">${oval(0, -11, 7.4, 12, '#D3EAF6')}${oval(-1.2, -11.6, 5.4, 10, '#F3FAFE')}</g>`;

/** The wings beat about their roots at the lower edge of this drawing's upper half. */
export const beeWings = drawing(wing(-34, 22), wing(8, 27));

const star = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0 -5L1.500 -1.600L5 -1.500L2.200 0.800L3.200 4.300L0 2.300L-3.200 4.300L-2.200 0.800L-5 -1.500L-1.500 -1.600Z" fill="${amber}"/>`;

/** What goes round the head of a bee that has flown one loop too many. */
export const beeStars = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-24 -8 48 16">${star(-17, 1, 1)}${star(1, -3, 0.75)}${star(17, 2, 0.9)}</svg>`;
