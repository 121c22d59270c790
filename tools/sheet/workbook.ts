/** The pictures of the workbook's steps: what is asked, where that is one drawing, and their films in both languages. */
import { workbookScenes } from '../../src/content/workbook/specs';
import { framedArt } from '../../src/workbook/concepts/framedArt';
import { sayIn } from '../../src/workbook/drawing/words';
import { filmFrame } from '../../src/workbook/film/filmFrame';
import type { Frame } from '../../src/workbook/film/moment';
import type { SheetLayout, SheetPicture } from './render';

const picture = (high: number, art: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 ${high}"><rect width="360" height="${high}" fill="#fffcf8"/>${art}</svg>`;

/**
 * Joins a frame's parts into markup: strings pass unchanged, empty parts vanish, and placed parts
 * become groups.
 */
const textOf = (frame: Frame) =>
  frame
    .map((part) => {
      if (!part || typeof part === 'string') return part || '';
      const { art, x, y, scale = 1, turn = 0, opacity = 1 } = part;
      // SVG applies these from right to left: the art is scaled, then turned about its own origin,
      // then moved. So `x` and `y` are not scaled.
      return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})" opacity="${opacity}">${art}</g>`;
    })
    .join('');

/**
 * Five moments for five columns; they become milliseconds when the frame is made.
 */
const seconds = [0, 3, 6, 9, 12];

export const layout: SheetLayout = { columns: 5, width: 300, height: 300, small: 0 };

/**
 * Scenes of these two families get no film here, but can still appear among the asked pictures.
 */
const films = workbookScenes
  .filter(({ family }) => family !== 'story-evidence' && family !== 'source-check')
  .flatMap((scene) =>
    ['en', 'hi'].flatMap((language) =>
      seconds.map((second) => ({ name: `${scene.stepId} ${language} ${second} s`, svg: picture(360, textOf(filmFrame(scene, second * 1000, language))) })),
    ),
  );

/**
 * A scene without a single drawing returns null and adds nothing. These pictures are in Hindi
 * only, unlike the films.
 */
const asked = workbookScenes.flatMap((scene): SheetPicture[] => {
  const art = framedArt(scene, { say: sayIn('hi') });
  return art === null ? [] : [{ name: scene.stepId, svg: picture(280, art) }];
});

export default [...asked, ...films];
