/** The small teaching pictures: a plant with its roots, a seedling. */
import type { VisualPartOf } from '../content/visualPart';
import { pictureSvg } from './objects/pictureSvg';
import { dot, line, oval, path } from './shapes';

/**
 * The member of the visual parts whose type is 'svg'; part below fills in its fields.
 */
type SvgPart = VisualPartOf<'svg'>;

/** Drawn only when it is shown. */
const part = (width: number, height: number, label: string, draw: () => string): SvgPart => ({
  type: 'svg',
  // The string is drawn anew on each read, since nothing is kept. Spreading a part into another
  // object reads the getter and so draws at once.
  get xml() {
    return draw();
  },
  width,
  height,
  label,
});

/**
 * Drawn upwards from its foot at 0 0 with a height of 100, so a length of 84 gives a scale of
 * 0.84. The scale acts first, then the turn about the foot, then the move to x and y; a negative
 * turn leans left. The second path darkens the right half.
 */
const leaf = (x: number, y: number, turn: number, length: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${length / 100})">${path('M0 0C-34 -20 -36 -72 0 -100C36 -72 34 -20 0 0Z', '#8FC56B') + path('M0 0C34 -20 36 -72 0 -100Z', '#5B9A4B')}</g>`;

/** Above the ground and below it. */
export const plantPicture = (label: string) =>
  part(520, 320, label, () =>
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 520 320">${
      path('M0 0H520V320H0Z', '#DDF0FA') + dot(440, 52, 28, '#FBC95A') + path('M0 170Q130 158 260 170T520 166V320H0Z', '#B98553') + path('M0 250Q130 240 260 254T520 246V320H0Z', '#A06F42') +
    [[60, 220, 9], [420, 214, 11], [470, 284, 8], [96, 290, 10]].map(([x, y, r]) => oval(x!, y!, r! * 1.4, r!, '#E0BE93')).join('') +
    line('M260 172Q210 206 158 214M260 172Q236 226 206 270M260 172Q268 230 264 292M260 172Q296 222 326 262M260 172Q316 198 368 208', '#F0DCC4', 9) +
    line('M260 174Q266 120 258 62', '#6BA750', 13) + leaf(262, 140, -62, 84) + leaf(263, 126, 62, 88) + leaf(261, 92, -44, 68) + leaf(260, 82, 46, 66)
  }</svg>`,
  );

/**
 * The size given to part repeats the viewBox and must change with it. The stem starts at y 132,
 * just under the top of the mound at 128.
 */
export const seedlingPicture = (label: string) =>
  part(360, 190, label, () =>
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 190" role="img">${
      path('M0 0H360V190H0Z', '#DDF0FA') + dot(306, 38, 20, '#FBC95A') + path('M0 148Q90 134 180 142T360 142V190H0Z', '#A06F42') + path('M124 148Q180 108 236 148Z', '#875934') + line('M180 132Q184 100 180 72', '#6BA750', 11) + leaf(180, 80, -58, 72) + leaf(180, 80, 58, 72)
  }</svg>`,
  );

/**
 * The label is the same for every object, so it does not name what is shown.
 */
export const choicePicture = (object: string) => part(160, 160, 'Picture to explore', () => pictureSvg(object, 'Picture choice'));
