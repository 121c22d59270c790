/** The garden in which plants drink and seeds grow: a wide drawing of which narrow screens see the middle. */
import { element, drawing, type Content } from '../../lib/page/element';
import { round } from '../../pictures/svgText';
import { friendlyFace } from './stage';

export interface Garden {
  /** Grown in a pot on a shelf, or from a seed in the open ground. */
  potted: boolean;
  /** How far the seed has grown, 0 to 4. */
  stage?: number;
  /**
   * Chooses the colour of the soil in both gardens; for the potted plant also its face and whether
   * it counts as having drunk.
   */
  wet: boolean;
  /**
   * Painted last, over the plant. Only rain changes the sky as well.
   */
  effect?: 'rain' | 'sun' | 'pour';
  /** The last change happened just now, so it is shown happening. */
  fresh?: boolean;
}

/**
 * Each entry is x, y and the half width; the height is 0.7 of that, so a size of 5 gives radii of
 * 5 and 3.5. All lie below the edge of the soil, which runs at about y 186.
 */
const pebbles = [
  [42, 226, 5], [78, 262, 7], [96, 214, 3], [131, 243, 4], [158, 276, 6], [171, 220, 4], [198, 252, 5], [214, 225, 3], [221, 279, 4], [243, 262, 6], [252, 236, 3],
  [268, 282, 4], [337, 276, 5], [349, 236, 4], [362, 258, 7], [381, 224, 3], [394, 280, 4], [409, 245, 5], [441, 268, 6], [463, 221, 4], [497, 253, 5], [531, 229, 4], [563, 271, 7],
] as const;

/**
 * Three blades that start 4 units apart on the same line. The curves are relative and rise from
 * there, so x and y name the foot of the leftmost blade.
 */
const tuft = (x: number, y: number) => `<path d="M${x} ${y}q0-9-6-13M${x + 4} ${y}q0-12 2-17M${x + 8} ${y}q1-8 7-12"/>`;

/**
 * Drawn upwards from 0,0, so x and y place the foot of the trunk and a smaller size shrinks the
 * tree towards the ground instead of lifting it off the hill.
 */
const tree = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#9A7250" d="M-3 0L-2-22H2L3 0Z"/><path fill="#7DB56B" d="M0-16C-15-14-21-27-14-36C-17-49-5-57 3-52C14-56 22-45 17-36C23-25 14-14 0-16Z"/><path fill="#9CCB7C" d="M-14-36C-17-49-5-57 3-52C-6-49-4-38-10-34Z"/></g>`;

/**
 * Layers from back to front: sky, clouds, far hill, house, trees, near hill and grass. Each covers
 * what lies before it, so a change of order would show the feet of the trees or bury the house.
 * The sky's fill refers to the gradient `garden-sky`, which `gardenArtwork` defines, so this
 * string needs to stand in that drawing.
 */
const land = `<rect width="600" height="292" fill="url(#garden-sky)"/>
<g class="garden-clouds" fill="#fff" opacity=".85"><path d="M216 62c-13 0-15-16-3-18c2-12 19-14 24-4c12-3 18 9 12 16c-2 5-6 6-10 6Z"/><path d="M384 44c-10 0-11-12-2-14c2-9 14-10 18-3c9-2 14 7 9 12c-2 4-5 5-8 5Z"/><path d="M92 78c-13 0-15-16-3-18c2-12 19-14 24-4c12-3 18 9 12 16c-2 5-6 6-10 6ZM520 70c-13 0-15-16-3-18c2-12 19-14 24-4c12-3 18 9 12 16c-2 5-6 6-10 6Z"/></g>
<path fill="#C3E0A6" d="M0 146C70 104 150 104 230 130S372 108 430 124S550 104 600 128V292H0Z"/>
<g><path fill="#FFF6E6" d="M205 121h27v17h-27z"/><path fill="#E98F68" d="M199 123l19.5-17l19.5 17z"/><path fill="#B9664A" d="M214 127h8v11h-8z"/></g>
${tree(246, 134, 0.52)}${tree(378, 124, 0.72)}${tree(398, 127, 0.5)}${tree(70, 132, 0.8)}${tree(108, 126, 0.55)}${tree(540, 124, 0.9)}${tree(482, 122, 0.6)}
<path fill="#A2CF80" d="M0 176C80 138 160 146 250 160S470 136 600 170V292H0Z"/>
<g fill="none" stroke="#74AE5C" stroke-width="3">${[214, 374, 40, 128, 466, 548].map((x, index) => tuft(x, 170 + (index % 3) * 3)).join('')}</g>`;

/**
 * Four petals lie 3 units from the middle, and the pale centre comes after them to cover the place
 * where they meet.
 */
const flowers = (spots: readonly (readonly [x: number, y: number, colour: string])[]) =>
  spots
    .map(([x, y, colour]) => `<g fill="${colour}"><circle cx="${x}" cy="${y - 3}" r="2.6"/><circle cx="${x + 3}" cy="${y}" r="2.6"/><circle cx="${x}" cy="${y + 3}" r="2.6"/><circle cx="${x - 3}" cy="${y}" r="2.6"/></g><circle cx="${x}" cy="${y}" r="2" fill="#FFF1B8"/>`)
    .join('');

/**
 * Unlike `friendlyFace` it takes no position: the coordinates are those of the pot around x 300.
 * As y grows downwards, the eyes sag and the mouth turns down.
 */
const thirstyFace = '<g fill="none" stroke="#4A2B2B" stroke-width="2.6"><path d="M282 212q4 3.5 8 0M304 212q4 3.5 8 0M293 222q4-4 8 0"/></g>';

/**
 * The leaf joins its stem at 0,0 and reaches up to the right, so the transform moves that joint to
 * the stem and a negative x scale gives the leaf on the left. The inner `blade` group has no
 * transform of its own: a style can move it there, while a CSS transform on the outer group would
 * replace the attribute and lose the leaf's place.
 */
export const leaf = (transform: string, light = '#9BD072', deep = '#67AA50') =>
  `<g transform="${transform}"><g class="blade"><path fill="${light}" d="M0 0C4-22 24-34 52-32C50-10 30 6 0 0Z"/><path fill="${deep}" d="M0 0C16-12 32-22 52-32C50-10 30 6 0 0Z"/></g></g>`;

/**
 * The order of painting gives the depth: shelf, shadow, the dark inside of the pot, soil, then the
 * front of the pot with its rim, the face and the plant. The class `fresh` needs `wet` too, so a
 * dry plant never shows a change, whatever `fresh` says.
 */
function pottedPlant({ wet, fresh }: Garden) {
  return `<path fill="#DDA673" d="M0 238H600V320H0Z"/><path fill="#F0C493" d="M0 238H600V246H0Z"/><path fill="none" stroke="#C38A5A" stroke-width="2.5" d="M196 262h46M262 276h92M372 259h34M40 264h90M440 275h100"/>
<ellipse cx="308" cy="251" rx="62" ry="7" fill="#2E2A3B" opacity=".16"/>
<ellipse cx="300" cy="172" rx="43" ry="9" fill="#A4573A"/><ellipse class="garden-soil" cx="300" cy="173" rx="37" ry="6.5" fill="${wet ? '#4C3024' : '#A87E5C'}"/>
<path fill="#E0835A" d="M257 184H343L334 240C333 247 328 250 322 250H278C272 250 267 247 266 240Z"/><path fill="#C4683F" d="M343 184L334 240C333 247 328 250 322 250H300C316 246 324 222 326 184Z"/>
<path fill="#F09E70" d="M252 172C262 184 338 184 348 172V187C348 191 345 193 341 193H259C255 193 252 191 252 187Z"/><path fill="#D37C52" d="M348 172V187C348 191 345 193 341 193H318C326 190 330 186 330 179C338 177.5 345 175 348 172Z"/>
${wet ? friendlyFace(297, 212) : thirstyFace}
<g class="garden-plant${wet ? ' drank' : ''}${wet && fresh ? ' fresh' : ''}"><path fill="none" stroke="#5F9E4A" stroke-width="7" d="M300 176C302 146 297 116 300 84"/>
${leaf('translate(300 138) scale(1.08)')}${leaf('translate(300 146) scale(-1.08 1.08)', '#8FC56B', '#5B9A4B')}${leaf('translate(300 90) rotate(-42) scale(1)', '#B6E08B', '#7DBB5C')}</g>`;
}

/**
 * Eight petals in steps of 45 degrees, the two colours in turn. They turn about 0,0, so the flower
 * is drawn round that point and moved to the top of the stem by a group around it.
 */
const petals = Array.from({ length: 8 }, (_, petal) => `<path fill="${petal % 2 ? '#F59B32' : '#FFCB4A'}" transform="rotate(${petal * 45})" d="M0-10C-15-18-14-40 0-44C14-40 15-18 0-10Z"/>`).join('');

/**
 * The stages build on one another: 0 is a sleeping seed, 1 wakes it and adds roots, 2 adds a short
 * shoot, 3 makes the stem tall with a bud and takes the seed away, and 4 puts the flower in the
 * bud's place. A missing stage counts as 0.
 */
function growing({ stage = 0, wet, fresh }: Garden) {
  // Marks only the part that belongs to the stage just reached. At a fresh stage 2 the stem gets
  // the class and the roots, there since stage 1, do not. The stem asks for both 2 and 3, because
  // it changes at each of them.
  const now = (at: number) => (fresh && stage === at ? ' fresh' : '');
  // Three tones in a fixed order: the ground, the lighter edge and pebbles, and the hollow around
  // the seed.
  const soil = wet ? ['#7A4E35', '#8F6042', '#5F3B28'] : ['#B98A62', '#CDA27A', '#9A6E4B'];
  // The short stem starts at the top of the seed, at y 202. The tall one starts deeper, at 230,
  // since the seed no longer covers its lower end.
  const tall = stage >= 3;
  return `<path fill="${soil[0]}" d="M0 190C80 182 150 188 230 186C300 182 380 190 450 186C510 183 560 188 600 186V292H0Z"/><path fill="none" stroke="${soil[1]}" stroke-width="6" d="M0 192C80 184 150 190 230 188C300 184 380 192 450 188C510 185 560 190 600 188"/>
<g fill="${soil[1]}">${pebbles.map(([x, y, size]) => `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${(size * 0.7).toFixed(1)}"/>`).join('')}</g>
<g class="garden-worm"><path fill="none" stroke="#F0A3A0" stroke-width="8" d="M350 232c7-9 13 7 20 0c6-7 11 3 16-3"/><circle cx="385" cy="227" r="1.5" fill="#4A2B2B"/></g>
${stage <= 2 ? `<ellipse cx="300" cy="217" rx="34" ry="24" fill="${soil[2]}" opacity=".55"/>` : ''}
${stage >= 1 ? `<path class="garden-roots${now(1)}" pathLength="1" fill="none" stroke="#F7E3C4" stroke-width="4.5" d="M300 224C301 240 297 256 301 280"/><path class="garden-roots${now(1)}" pathLength="1" fill="none" stroke="#F7E3C4" stroke-width="3.5" d="M300 232C290 244 280 244 270 256"/><path class="garden-roots${now(1)}" pathLength="1" fill="none" stroke="#F7E3C4" stroke-width="3.5" d="M300 236C310 246 320 246 330 260"/>` : ''}
${stage <= 2 ? `<path fill="#D98A63" d="M270 216C270 200 288 196 300 200C314 194 331 202 330 217C329 232 314 236 300 235C284 236 270 231 270 216Z"/><path fill="#F2B48E" d="M276 211C278 203 288 200 296 202C288 205 281 207 276 211Z"/>${friendlyFace(300, 215, 1, stage ? 'happy' : 'asleep')}` : ''}
${
  stage >= 2
    ? `<g class="garden-stem${now(2)}${now(3)}"><path fill="none" stroke="#5F9E4A" stroke-width="7" d="${tall ? 'M300 230C303 180 297 130 300 92' : 'M300 202C301 186 299 172 300 160'}"/>
${tall ? `${leaf('translate(300 158) scale(1.15)')}${leaf('translate(300 168) scale(-1.15 1.15)', '#8FC56B', '#5B9A4B')}` : `${leaf('translate(300 164) scale(.62)')}${leaf('translate(300 165) scale(-.62 .62)', '#8FC56B', '#5B9A4B')}`}
${stage === 3 ? '<path fill="#8FC56B" d="M300 98C286 92 288 74 300 66C312 74 314 92 300 98Z"/><path fill="#B6E08B" d="M300 98C286 92 288 74 300 66C294 78 294 88 300 98Z"/>' : ''}</g>`
    : ''
}
${stage >= 4 ? `<g transform="translate(300 84)"><g class="garden-flower${now(4)}">${petals}<circle r="19" fill="#8A5233"/><circle cx="-2" cy="-2" r="16" fill="#A4653F"/>${friendlyFace(0, -2, 0.72)}</g></g>` : ''}`;
}

/**
 * The remainders scatter the drops without chance, so every redraw gives the same picture. Drop 3
 * under a top of 58 starts at x 256 + 111 % 96 = 271 and y 58 + 39 % 24 = 73, after 114 ms. The x
 * values stay between 256 and 351, above the plant in the middle.
 */
const drops = (top: number) =>
  Array.from({ length: 12 }, (_, drop) => `<path class="garden-drop" style="animation-delay:${drop * 38}ms" d="M${256 + ((drop * 37) % 96)} ${top + ((drop * 13) % 24)}l-3 12"/>`).join('');

/**
 * One entry for each value of `effect`; a new value there needs its drawing here, as
 * `gardenArtwork` looks it up by name.
 */
const effects = {
  // The drops begin at 58, just under the cloud's lower edge at 56.
  rain: () =>
    `<g fill="none" stroke="#4E9DD0" stroke-width="4.5">${drops(58)}</g><g class="garden-cloud"><path fill="#D5E2EC" d="M262 56C242 56 240 31 260 29C262 8 290 0 304 14C324 6 342 20 338 34C356 40 350 56 334 56Z"/><path fill="#B4C8D8" d="M334 56C350 56 356 40 338 34C340 44 326 48 312 46C296 52 266 48 250 44C250 52 256 56 262 56Z"/>${friendlyFace(297, 34)}</g>`,
  // The same drops from 112, closer to the plant and with no cloud.
  pour: () => `<g fill="none" stroke="#4E9DD0" stroke-width="4.5">${drops(112)}</g>`,
  // Nearly transparent, as the rays lie over the plant and its face has to stay visible.
  sun: () => '<g class="garden-rays" fill="#FFE58A"><path d="M420-10L448 18L322 200L276 176Z" opacity=".26"/><path d="M400-20L412-12L262 170L240 152Z" opacity=".2"/><path d="M458 24L470 40L372 206L342 204Z" opacity=".2"/></g>',
};

/**
 * Keep what matters near x 300: `slice` fills the whole area and cuts off what is too much,
 * equally on both sides. An area of 300 by 292 pixels shows only x 150 to 450. The drawing is
 * hidden from screen readers, so its meaning has to be told elsewhere.
 */
export function gardenArtwork(garden: Garden): string {
  const { potted, effect } = garden;
  const sky = effect === 'rain' ? ['#A9C3D0', '#E3E6DF'] : ['#AEDCF0', '#FFF6DF'];
  // The flowers come before the soil of `growing`, whose edge therefore covers the lowest of their
  // petals. The potted garden leaves them out.
  return `<svg viewBox="0 0 600 292" preserveAspectRatio="xMidYMid slice" aria-hidden="true"><linearGradient id="garden-sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".55" stop-color="${sky[1]}"/></linearGradient><g ${round}>${land}${
    potted ? pottedPlant(garden) : `${flowers([[226, 182, '#EE7D8E'], [372, 180, '#fff'], [390, 184, '#F6A623'], [208, 186, '#fff'], [60, 186, '#EE7D8E'], [150, 186, '#F6A623'], [490, 184, '#EE7D8E']])}${growing(garden)}`
  }${effect ? effects[effect]() : ''}</g></svg>`;
}

/** The garden over the whole area, with what stands in it placed by the drawing's own measures. */
export function gardenPicture(garden: Garden, ...inside: Content[]) {
  // What is passed in follows the drawing inside the same frame, so both share one box to be
  // measured against.
  return element('div', { class: 'garden' }, element('div', { class: 'garden-frame' }, drawing(gardenArtwork(garden)), ...inside));
}

/**
 * As a status, it has its new text read out politely when the words change.
 */
export const gardenCaption = (text: string) => element('p', { class: 'garden-caption', role: 'status' }, text);
