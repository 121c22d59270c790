/** A triangle to trace, and an eagle with a tree far below it: what two lessons show in place of things in a row. */
import type { VisualPartOf } from '../content/visualPart';
import { box, dot, line, oval, path } from './shapes';

const ink = '#315b55';
const outlined = `stroke="${ink}" stroke-width="3" stroke-linejoin="round"`;

/**
 * The height goes into both the viewBox and the part's own size, so the two proportions agree. The
 * label is kept beside the SVG text, not written into it.
 */
const drawn = (height: number, label: string, body: string): VisualPartOf<'svg'> => ({
  type: 'svg',
  xml: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 ${height}" role="img">${body}</svg>`,
  width: 360,
  height,
  label,
});

/**
 * The three dots repeat the corners of the path and must move with it. The lower corners lie 96
 * units either side of the top one at x = 180.
 */
export const trianglePicture = drawn(
  180,
  'Trace the three sides and corners of the triangle',
  path('M180 18L276 155H84Z', '#e7c46e', `stroke="${ink}" stroke-width="5" stroke-linejoin="round"`) + [[180, 18], [276, 155], [84, 155]].map(([x, y]) => dot(x!, y!, 6, ink)).join(''),
);

/**
 * The feather lines go over the filled wing, which would otherwise hide them.
 */
const wing = (d: string, feathers: string) => path(d, '#916b4b', outlined) + line(feathers, '#6f4f36', 3);

/**
 * Legs and wings come before the body, an oval from 95 to 139 that covers the wing roots at 104
 * and 130. Beak, head and eye follow, each over the one before.
 */
export const eaglePicture = drawn(
  210,
  'A schematic eagle and a distant tree',
  box(0, 0, 360, 210, 20, '#eef6f1') +
    line('M108 160V176M101 178L108 174L114 178M127 160V176M120 178L127 174L133 178', '#e5b14d', 4) +
    wing('M104 108C84 74 54 48 20 45C22 60 28 66 36 72C38 84 46 90 56 92C60 104 70 110 82 112C88 122 96 130 104 132Z', 'M40 70L66 78M60 90L84 94') +
    wing('M130 108C150 74 182 50 216 47C214 62 208 68 200 74C198 86 190 92 180 94C176 106 166 112 154 114C148 124 140 132 130 132Z', 'M196 72L170 80M176 92L152 96') +
    oval(117, 126, 22, 38, '#916b4b', outlined) + line('M108 128L113 134M121 128L126 134M114 142L120 148', '#6f4f36', 3) +
    path('M132 78L149 84Q150 92 142 94L130 90Z', '#e5b14d', outlined) + dot(119, 82, 18, '#f6efda', outlined) + dot(125, 79, 3.4, ink) + line('M118 72L129 75', ink, 3) +
    line('M235 185H335', ink, 3) + path('M286 135H294V166L298 185H282L286 166Z', '#916b4b', outlined) + dot(291, 125, 21, '#6fae91', outlined),
);
