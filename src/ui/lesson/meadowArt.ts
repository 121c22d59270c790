/** What grows in the foreground of a lesson's meadow. The light falls from the upper left. */
const leaf = ['#B4D99A', '#95C67C', '#76AE62'] as const;

/**
 * Three blades of grass in one path. Their feet stand on the line y, at x and then 5 and 10 sizes
 * to the right, and they grow upwards, which is negative in SVG. The outer two bend away to the
 * left and right, and the middle one is the tallest: blades(114, 128, 1) has its tips at heights
 * 109, 99 and 111. Stroke width grows with size too.
 */
const blades = (x: number, y: number, size: number) =>
  `<path d="M${x} ${y}q${-2 * size} ${-12 * size} ${-11 * size} ${-19 * size}M${x + 5 * size} ${y}q${-1 * size} ${-16 * size} ${2 * size} ${-29 * size}M${x + 10 * size} ${y}q${1 * size} ${-11 * size} ${12 * size} ${-17 * size}" fill="none" stroke="${leaf[1]}" stroke-width="${4.4 * size}" stroke-linecap="round"/>`;

/**
 * Turns in degrees, 60 apart, so that six petals close the circle. The bush uses them as well for
 * its flowers without stems.
 */
const petals = [0, 60, 120, 180, 240, 300];
/**
 * Here x and y are the middle of the flower, not its foot. The stem's length is not multiplied by
 * size, so the foot is at y + stem: daisy(26, 64, 1.15, 56) reaches down to 120. The stem comes
 * first in the drawing, so the flower covers its upper end. Each petal is the same ellipse, set
 * 8.4 above the middle and turned around it; the yellow disc then hides the inner ends. Translate
 * has to stand before scale, or the position would be scaled along with the flower.
 */
const daisy = (x: number, y: number, size: number, stem: number) =>
  `<path d="M${x} ${y}q${3 * size} ${stem / 2} 0 ${stem}" fill="none" stroke="${leaf[2]}" stroke-width="${3.4 * size}" stroke-linecap="round"/>` +
  `<g transform="translate(${x} ${y}) scale(${size})">${petals.map((turn) => `<ellipse cy="-8.4" rx="4.7" ry="7" fill="#fff" transform="rotate(${turn})"/>`).join('')}<circle r="5.2" fill="#F6BE4A"/><circle cx="-1.4" cy="-1.4" r="2.400" fill="#FCD98A"/></g>`;

/**
 * Placed like the daisy, by the flower's middle and an unscaled stem, but the stem bends to the
 * left. Both poppies in the right corner end at 128, from 62 + 66 and 96 + 32, the same line on
 * which the grass there stands. The second, lighter shape lies over the left part of the red one
 * and must follow it.
 */
const poppy = (x: number, y: number, size: number, stem: number) =>
  `<path d="M${x} ${y}q${-4 * size} ${stem / 2} 0 ${stem}" fill="none" stroke="${leaf[2]}" stroke-width="${3.4 * size}" stroke-linecap="round"/>` +
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-13 -11C-14 6 -7 11 0 11S14 6 13 -11L6 -5L0 -14L-6 -5Z" fill="#E9806E"/><path d="M-13 -11C-14 4 -9 9 -3 10.500C-7 3 -7 -2 -6 -5Z" fill="#F4A091"/></g>`;

/**
 * A book lying flat with its rounded spine to the left; x and y are its upper left corner. Paper
 * and page lines are painted first, and the cover goes around them as one outline 3.6 thick, with
 * the lighter strip of the spine on top. The inner curve runs back up by height - 7.2, two covers
 * less than the outer one, so a book must be higher than 7.2: at 20 the inner radius is 6.4 and
 * the way back 12.8. To stack books, let y + height of the upper one equal y of the lower, as 92 +
 * 18 = 110.
 */
const book = (x: number, y: number, width: number, height: number, tone: string, light: string) =>
  `<rect x="${x + 4.5}" y="${y + 3}" width="${width - 7.5}" height="${height - 6}" fill="#FFF6E6"/>` +
  `<path d="M${x + 14} ${y + height * 0.4}h${width - 20}M${x + 14} ${y + height * 0.62}h${width - 20}" stroke="#E4CFAE" stroke-width="1.4"/>` +
  `<path d="M${x + width} ${y}H${x + 9}a9 ${height / 2} 0 0 0 0 ${height}H${x + width}v-3.600H${x + 11}a7 ${height / 2 - 3.6} 0 0 1 0 ${7.2 - height}H${x + width}Z" fill="${tone}"/>` +
  `<path d="M${x + 9} ${y}a9 ${height / 2} 0 0 0 0 ${height}a3.500 ${height / 2} 0 0 1 0 ${-height}Z" fill="${light}"/>`;

/** Leaves, daisies and a toadstool. */
export const leftCorner = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 170 130">
<path d="M-20 130C-24 84 6 66 34 74C44 50 84 52 92 82C120 80 132 106 130 130Z" fill="${leaf[0]}"/>
${daisy(26, 64, 1.15, 56)}${daisy(61, 74, 0.9, 40)}
<path d="M-20 130C-20 104 8 92 28 102C40 84 72 88 76 110C90 108 98 118 98 130Z" fill="${leaf[1]}"/>
${blades(114, 128, 1)}
<path d="M88 102C88 112 86 122 84 128H106C104 122 102 112 102 102Z" fill="#FFF3DF"/><path d="M97 102C98 112 99 122 99 128H106C104 122 102 112 102 102Z" fill="#EBD9BA"/>
<path d="M71 105C70 86 82 76 95 76S120 86 119 105C119 109 71 109 71 105Z" fill="#E0705F"/><path d="M71 105C70 88 80 78 91 76.500C82 84 80 96 82 107.500C75 107 71 106.500 71 105Z" fill="#EE8F7F"/>
<ellipse cx="93" cy="86" rx="5" ry="4" fill="#FFF3DF"/><ellipse cx="107" cy="96" rx="4.400" ry="3.800" fill="#FFF3DF"/><ellipse cx="82" cy="98" rx="3.600" ry="3.200" fill="#FFF3DF"/>
</svg>`;

/** A snail on its way over two books. */
export const rightCorner = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 170 130">
<path d="M52 130C50 104 74 92 96 100C108 82 150 80 160 104L190 130Z" fill="${leaf[0]}"/>
${poppy(152, 62, 1.15, 66)}${poppy(24, 96, 0.8, 32)}${blades(30, 128, 0.9)}
${book(52, 110, 90, 20, '#8D70CB', '#A78BDC')}${book(62, 92, 70, 18, '#46A093', '#6DBBAE')}
<path d="M79 80C77 75 73 72 71 65M85 79C85 74 84 70 86 64" fill="none" stroke="#DDB98E" stroke-width="3.200" stroke-linecap="round"/><circle cx="71" cy="64" r="3.200" fill="#2E2A3B"/><circle cx="86" cy="62.500" r="3.200" fill="#2E2A3B"/>
<path d="M70 84C70 76 79 73 86 77C92 81 94 86 102 87L126 89.500C128 90 127.500 92 125.500 92H80C73 92 70 89 70 84Z" fill="#F0CFA6"/>
<circle cx="103" cy="75" r="17" fill="#EBA234"/><circle cx="101" cy="73" r="13.500" fill="#FBC95A"/><path d="M103 75a3.500 3.500 0 1 1 3.500 -3.500a8 8 0 1 1 -8 -5" fill="none" stroke="#C9822A" stroke-width="3" stroke-linecap="round"/>
<path d="M75 85.500q3 2.600 6 0.400" fill="none" stroke="#A97C52" stroke-width="2" stroke-linecap="round"/><circle cx="84.500" cy="83" r="2.400" fill="#F2A7B5"/>
</svg>`;

/** The bush that a companion looks over. */
export const bush = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 180 48">
<ellipse cx="90" cy="44" rx="84" ry="4" fill="#2E2A3B" opacity=".07"/>
<path d="M6 44C-2 30 10 20 24 22C30 8 52 4 64 12C78 2 104 2 114 13C128 5 148 9 153 23C168 21 182 32 174 44Z" fill="${leaf[1]}"/>
<path d="M6 44C2 34 14 28 26 32C34 20 54 20 62 30C76 18 98 20 106 31C120 22 138 25 143 35C156 32 166 37 164 44Z" fill="${leaf[0]}"/>
${[[34, 16], [88, 11], [134, 17]].map(([x, y]) => `<g transform="translate(${x} ${y}) scale(.62)">${petals.map((turn) => `<ellipse cy="-8.4" rx="4.7" ry="7" fill="#fff" transform="rotate(${turn})"/>`).join('')}<circle r="5.2" fill="#F6BE4A"/></g>`).join('')}
</svg>`;

/**
 * Four arcs from left to right, closed by a straight base. The 120 by 50 view box has the same
 * proportions as the 96 by 40 at which the meadow draws it, so it shrinks to 0.8 without empty
 * margins; a new size should keep that ratio. The sky shows through a little because the white is
 * not fully opaque.
 */
export const cloud = '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 50"><path d="M20 46a15 15 0 0 1 2 -30a24 24 0 0 1 44 -4a17 17 0 0 1 28 10a12 12 0 0 1 6 24Z" fill="#fff" opacity=".8"/></svg>';
