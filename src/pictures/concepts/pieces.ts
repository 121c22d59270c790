/** What all concept pictures are built of. */
import { leafAt } from '../objects/leafAndBook';
import { PICTURE_PALETTE } from '../palette';
import { path } from '../shapes';
import { escapeText, placedAt } from '../svgText';

const { green, ink } = PICTURE_PALETTE;

const outline = (x: number, y: number, width: number, height: number, more: string) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="22" ${more}/>`;

export const card = (x: number, y: number, width: number, height: number, fill: string) =>
  outline(x, y + 4, width, height, 'fill="#34594f" opacity=".07"') + outline(x, y, width, height, `fill="${fill}" stroke="#d8e5dc" stroke-width="2"`);

/**
 * The extra attributes stand directly before x, so they must end with a space. They are not
 * escaped, unlike the words.
 */
export const text = (x: number, y: number, words: string, size: number, more = '') =>
  `<text ${more}x="${x}" y="${y}" text-anchor="middle" font-size="${size}" fill="${ink}">${escapeText(words)}</text>`;

/** Lines as long as their place allows; a word is never cut. */
export function wrappedText(x: number, y: number, words: string | null | undefined, size = 24, width = 0) {
  // A letter is reckoned as 0.61 of the font size. A width of 192 at size 22 allows 14 characters;
  // without a width the minimum of 8 applies.
  const budget = Math.max(8, Math.floor(width / (0.61 * size)));
  const lines: string[] = [];
  for (const word of (words ?? '').split(/\s+/).filter(Boolean)) {
    const longer = `${lines.at(-1)} ${word}`;
    // The length check also guards the first word, for which the joined text would begin with
    // "undefined". A word longer than the budget gets a line to itself.
    if (lines.length && longer.length <= budget) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  // Moves the first line up by half the block, so the lines centre on y. Three lines at size 20
  // sit at y - 25.6, y and y + 25.6.
  const top = y - (lines.length - 1) * size * 0.64;
  const rows = lines.map((line, row) => `<tspan x="${x}" y="${top + row * size * 1.28}">${escapeText(line)}</tspan>`);
  return `<text text-anchor="middle" font-size="${size}" fill="${ink}">${rows.join('')}</text>`;
}

/** A line with an arrowhead at both ends. */
export const dimension = (x: number, y: number, length: number, upright = false) => {
  // The first path is the shaft, the second both arrowheads, which lie within the length. An
  // upright line runs down from (x, y).
  const [a, b] = upright ? [`M${x} ${y}V${y + length}`, `M${x - 6} ${y + 8}L${x} ${y}L${x + 6} ${y + 8}M${x - 6} ${y + length - 8}L${x} ${y + length}L${x + 6} ${y + length - 8}`] : [`M${x} ${y}H${x + length}`, `M${x + 8} ${y - 6}L${x} ${y}L${x + 8} ${y + 6}M${x + length - 8} ${y - 6}L${x + length} ${y}L${x + length - 8} ${y + 6}`];
  return `<path d="${a}${b}" fill="none" stroke="#53766b" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`;
};

/**
 * The stem starts at the group's origin, about which the leaves grow when animated. The rim comes
 * last and covers the foot of the stem.
 */
export const pottedPlantAt = (x: number, y: number, scale: number) =>
  `<g ${placedAt(x, y, scale)}><ellipse cx="0" cy="56" rx="42" ry="7" fill="#34594f" opacity=".1"/>` +
  path('M-38 0H38L30 52H-30Z', '#d9825b') +
  path('M12 0H38L30 52H8Z', '#bd6743') +
  `<g class="tm-motion-leaves"><path d="M0 0Q4 -46 0 -90" fill="none" stroke="#3f7f63" stroke-width="6" stroke-linecap="round"/>${leafAt(0, -40, green, 0.63)}<g transform="scale(-1 1)">${leafAt(0, -71, '#a5cb94', 0.63)}</g></g>` +
  '<rect x="-43" y="-5" width="86" height="13" rx="5" fill="#e0916b"/></g>';
