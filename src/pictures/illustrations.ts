/** Whole pictures that tell what happened: apples that moved to another basket, and two things after the same push. */
import { emojiSource } from './emojiSource';
import { pictureSvg } from './objects/pictureSvg';
import { PICTURE_LIBRARY } from './pictureLibrary';
import { box, line } from './shapes';

const ink = '#56756A';

const framed = (width: number, height: number, body: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;
const placed = (svg: string, x: number, y: number, side: number) => svg.replace('<svg ', `<svg x="${x}" y="${y}" width="${side}" height="${side}" `);
const arrow = (d: string) => line(d, ink, 6);

/** Above are the apples that stay in their basket, three to a row; below those that somebody else has now. */
export function applesGivenAway(initial: number, removed: number) {
  const apple = PICTURE_LIBRARY.get('apple')!;
  const apples = (count: number, put: (place: number) => readonly [x: number, y: number]) => Array.from({ length: count }, (_, place) => placed(apple, ...put(place), 76)).join('');
  const remaining = initial - removed;
  const high = remaining > 3 ? 196 : 108;
  const below = 5 + high;
  const lower = below + 59;
  return framed(
    300,
    lower + 124,
    box(5, 5, 290, high, 22, '#FFF6E2', 'stroke="#B98553" stroke-width="3"') +
      apples(remaining, (place) => [20 + (place % 3) * 88, 30 + Math.floor(place / 3) * 88]) +
      arrow(`M150 ${below + 14}V${below + 48}M138 ${below + 36}L150 ${below + 48}L162 ${below + 36}`) +
      box(5, lower, 290, 108, 22, '#E4F3EF', `stroke="${ink}" stroke-width="3" stroke-dasharray="8 6"`) +
      apples(removed, (place) => [64 + place * 90, lower + 13]),
  );
}

/** A ball and a block began at the same line and got the same push. */
export const pushComparison = () =>
  framed(
    520,
    320,
    box(0, 0, 520, 320, 24, '#EAF4F8') +
      line('M20 150H500M20 282H500', '#B98553', 8) +
      line('M48 30V287', ink, 4, 'stroke-dasharray="10 9"') +
      placed(PICTURE_LIBRARY.get(emojiSource('26bd'))!, 370, 53, 88) +
      placed(pictureSvg('counting-block'), 116, 181, 88) +
      arrow('M52 105H357M343 93L357 105L343 117') +
      arrow('M52 234H104M90 222L104 234L90 246'),
  );
