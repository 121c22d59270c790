/** All that can be found in the garden of rooms. */
import { thingArt } from '../../generated/media/thingArt';
import type { Part } from '../../src/playroom/journey/drawings/art';
import { pictureOf } from '../../src/playroom/journey/drawings/pictures';
import { EXPLORER_CATALOG } from '../../src/playroom/journey/things/catalogue';
import type { SheetLayout, SheetPicture } from './render';

/**
 * With a line width the path is only stroked, without one only filled. A width of 0 counts as none
 * and gives a filled shape.
 */
const shape = (colour: string, path: string, line?: number) =>
  line ? `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${line}" stroke-linecap="round" stroke-linejoin="round"/>` : `<path d="${path}" fill="${colour}"/>`;

/**
 * A part is either a list of colour, path and perhaps line width, or a placed emoji with `x`, `y`
 * and `size`.
 */
function svgOf(part: Part): string {
  if (!('emoji' in part)) return shape(...part);
  // Each line of the art is a colour, a space and a path. Only the first space divides them, as
  // the path has spaces of its own: `#fff M0 0 L4 4` gives `#fff` and `M0 0 L4 4`.
  const inside = thingArt[part.emoji]!.split('\n').map((line) => shape(line.slice(0, line.indexOf(' ')), line.slice(line.indexOf(' ') + 1)));
  // Read from right to left: the emoji's point 18, 18 is brought to the origin, then scaled, then
  // moved to its place. Scaling first would shift it off its place. A size of 0.5 keeps the art at
  // its own scale.
  return `<g transform="translate(${part.x} ${part.y}) scale(${part.size * 2}) translate(-18 -18)">${inside.join('')}</g>`;
}

export const layout: SheetLayout = { columns: 12, width: 110, height: 110, small: 0 };
export default EXPLORER_CATALOG.map((entry): SheetPicture => {
  const { still, turning = [] } = pictureOf(entry);
  // Turning parts are drawn at rest around their own pivot, and above the still ones.
  const turns = turning.map(({ x, y, parts }) => `<g transform="translate(${x} ${y})">${parts.map(svgOf).join('')}</g>`);
  // The view runs from -40 to 40 both ways, so the thing's origin is in the middle of the square.
  return { name: `${entry.number} ${entry.name}`, svg: `<svg xmlns="http://www.w3.org/2000/svg" width="110" height="110" viewBox="-40 -40 80 80"><rect x="-40" y="-40" width="80" height="80" fill="#e9f1dc"/>${still.map(svgOf).join('')}${turns.join('')}</svg>` };
});
