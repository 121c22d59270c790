/*
 * Supplies SVG fragments for everyday objects, all drawn around the origin so that a caller can
 * place and scale them freely. The fixed drawings are strings assembled once at load, some
 * borrowed from other modules and recentred; `tamarind`, for one, is moved by -80 both ways.
 * Blocks and counters are functions because their colours depend on an argument. No fragment sets
 * round line caps itself, yet the dots on the lemon and the broccoli are strokes of almost no
 * length that need them, so the surrounding group has to provide the caps.
 */
import { appleBody, things } from '../nursery/things';
import { PICTURE_PALETTE } from '../palette';
import { centred } from '../svgText';
import { leafAt } from './leafAndBook';
import { tamarind } from './tamarind';

/**
 * These are the main fills; the darker tones beside them are written out as fixed hex values, such
 * as #4f9779 next to `green` or #5b9db0 next to `blue`. A change in the palette therefore leaves
 * the shading as it was, and the two have to be matched by hand.
 */
const { ink, green, yellow, rose, blue, violet } = PICTURE_PALETTE;

/**
 * Each ray is the same upright stroke turned about the origin, so the turn of 90 runs from (51, 0)
 * to (63, 0). The strokes start 16 units outside the sun's disc of radius 35, which keeps a gap.
 * They carry no colour or width of their own and inherit both from the group around them in `sun`.
 */
const rays = [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => `<path d="M0 -51V-63" transform="rotate(${turn})"/>`).join('');
/**
 * Drawn twice in `star`: first dark at full size, then yellow, scaled by .93 and moved by (-3,
 * -3.5). The right tip goes from 55 to 48.15 while the left one only goes from -55 to -54.15, so
 * the dark copy shows as a thick edge at the right and below, and hardly at all at the left.
 * Sharing the outline keeps both copies in step. The stroke of 13 widens the star by 6.5 all
 * round, beyond the points listed here.
 */
const starOutline = 'M0 -56L16 -21L55 -16L26 10L33 49L0 30L-33 49L-26 10L-55 -16L-16 -21Z';

/** One wing of the butterfly, on the right. */
const wing = (tone: string) =>
  `<path d="M3 -4C12 -46 40 -68 60 -58C78 -48 66 -6 38 4C58 10 60 38 44 50C26 60 6 38 3 8Z" fill="${tone}"/>` +
  '<path d="M15 -15C24 -36 38 -48 50 -45C58 -42 50 -18 30 -9Z" fill="#ffffff" opacity=".5"/><circle cx="35" cy="29" r="9" fill="#ffffff" opacity=".5"/>';

/** Things centred on the origin of a 160 × 160 picture. */
export const objectDrawings: Readonly<Record<string, string>> = {
  apple: centred(appleBody, 140) + leafAt(5, -47, green, 0.42),
  mango:
    `<path d="M12 -50C44 -52 64 -24 58 8C52 40 22 62 -12 61C-38 60 -62 46 -64 30C-65 20 -55 17 -49 8C-40 -8 -38 -26 -24 -38C-14 -46 0 -50 12 -50Z" fill="${yellow}"/>` +
    '<path d="M34 -43C54 -33 62 -12 58 8C52 40 22 62 -12 61C-34 60 -54 50 -61.5 38C-14 54 38 22 34 -43Z" fill="#e9984f"/><path d="M50 -26C58 -16 60 -4 58 8C52 40 22 62 -12 61C-22 60.5 -31.5 58 -40 54.5C14 52 52 20 50 -26Z" fill="#dc6b52" opacity=".75"/>' +
    '<path d="M-27 0C-25 -12 -19 -22 -10 -28" fill="none" stroke="#fff3c4" stroke-width="9"/><path d="M12 -48C12 -55 13 -60 17 -65" fill="none" stroke="#7a5136" stroke-width="7"/>' +
    leafAt(11, -43, green, 0.4),
  lemon:
    '<path d="M-64 10C-68 2 -64 -6 -55 -8C-42 -35 -14 -44 14 -40C35 -37 47 -27 53 -14C62 -14 69 -6 66 2C64 10 57 14 51 13C40 36 16 46 -10 42C-32 39 -46 28 -52 16C-57 17 -62 14 -64 10Z" fill="#f8e27c"/>' +
    '<path d="M37 -31C45 -27 50 -21 53 -14C62 -14 69 -6 66 2C64 10 57 14 51 13C40 36 16 46 -10 42C-22 40.5 -32 36 -39 31C4 38 44 12 37 -31Z" fill="#e6c14f"/>' +
    '<path d="M-37 -6C-33 -16 -25 -23 -14 -26" fill="none" stroke="#fffbe0" stroke-width="9"/><path d="M6 -16h0M-8 2h0M14 6h0M-22 14h0M-2 22h.1" fill="none" stroke="#d9b545" stroke-width="5"/>',
  carrot: centred(things.carrot, 150),
  banana: centred(things.banana, 136),
  strawberry:
    '<path d="M0 64C-32 50 -58 14 -54 -14C-50 -38 -22 -42 0 -32C22 -42 50 -38 54 -14C58 14 32 50 0 64Z" fill="#e5574f"/><path d="M40 -34C48 -30 53 -23 54 -14C58 14 32 50 0 64C-6 61.5 -12 58 -17.5 54C28 44 50 6 40 -34Z" fill="#c23b45"/>' +
    '<g fill="#ffe3a0"><ellipse cx="-27" cy="-2" rx="3.6" ry="5"/><ellipse cx="-23" cy="21" rx="3.6" ry="5"/><ellipse cx="0" cy="-7" rx="3.6" ry="5"/><ellipse cx="0" cy="16" rx="3.6" ry="5"/><ellipse cx="0" cy="39" rx="3.6" ry="5"/><ellipse cx="27" cy="-2" rx="3.6" ry="5"/><ellipse cx="23" cy="21" rx="3.6" ry="5"/></g>' +
    `<path d="M0 -38C10 -50 26 -52 42 -44C36 -34 28 -29 20 -28C24 -22 24 -16 22 -10C12 -12 4 -18 0 -26C-4 -18 -12 -12 -22 -10C-24 -16 -24 -22 -20 -28C-28 -29 -36 -34 -42 -44C-26 -52 -10 -50 0 -38Z" fill="${green}"/><path d="M0 -38C10 -50 26 -52 42 -44C28 -44 14 -40 0 -30Z" fill="#4f9779"/><path d="M0 -38C0 -48 4 -56 10 -62" fill="none" stroke="#4f9779" stroke-width="7"/>`,
  sun:
    `<g fill="none" stroke="${yellow}" stroke-width="11">${rays}</g><circle r="35" fill="${yellow}"/><path d="M23.5 -26A35 35 0 0 1 -18.5 29.7C8 34 34 8 23.5 -26Z" fill="#e3a544"/>` +
    '<ellipse cx="-14" cy="-15" rx="10" ry="6" fill="#fff1c2" transform="rotate(-40 -14 -15)"/>',
  moon: '<path d="M22 -62A64 64 0 1 0 60 30A52 52 0 1 1 22 -62Z" fill="#f6dc92"/><path d="M60 30A64 64 0 0 1 -48 37C-22 58 30 62 60 30Z" fill="#e3bd66"/><circle cx="-42" cy="-12" r="6" fill="#e9c877"/><circle cx="-36" cy="14" r="4" fill="#e9c877"/>',
  star:
    `<path d="${starOutline}" fill="#dc9d3f" stroke="#dc9d3f" stroke-width="13"/><path d="${starOutline}" fill="${yellow}" stroke="${yellow}" stroke-width="13" transform="translate(-3 -3.5) scale(.93)"/>` +
    '<path d="M-38 -15L-14 -18L-5 -38" fill="none" stroke="#fff1c2" stroke-width="7"/>',
  butterfly:
    `${wing(blue)}<g transform="scale(-1 1)">${wing(violet)}</g>` +
    `<path d="M-2 -28C-5 -42 -11 -50 -20 -54M2 -28C5 -42 11 -50 20 -54" fill="none" stroke="${ink}" stroke-width="4.5"/><circle cx="-21" cy="-54" r="4.5" fill="${ink}"/><circle cx="21" cy="-54" r="4.5" fill="${ink}"/><rect x="-7" y="-26" width="14" height="70" rx="7" fill="${ink}"/><circle cy="-24" r="10" fill="${ink}"/>`,
  tree:
    '<path d="M-12 66C-6 44 -6 24 -8 0H8C6 24 6 44 14 66Z" fill="#9a6b48"/><path d="M2 0H8C6 24 6 44 14 66H2C4 44 4 22 2 0Z" fill="#7a5136"/><path d="M-4 30C-12 22 -20 18 -28 8M4 24C12 16 20 12 28 2" fill="none" stroke="#8a5f40" stroke-width="8"/>' +
    `<path d="M-30 22C-54 22 -66 4 -58 -14C-66 -34 -48 -50 -32 -46C-24 -68 16 -72 28 -50C50 -54 66 -36 58 -16C68 4 52 24 30 20C14 30 -16 32 -30 22Z" fill="${green}"/>` +
    '<path d="M38 -50C56 -48 65 -33 58 -16C68 4 52 24 30 20C14 30 -16 32 -30 22C-39 22 -46.5 19.5 -52 15C-6 20 40 0 38 -50Z" fill="#4f9779"/><path d="M-42 -18C-40 -28 -32 -33 -24 -32M-14 -46C-8 -53 2 -55 10 -52" fill="none" stroke="#b9dfca" stroke-width="7"/><path d="M-24 -4C-16 2 -8 2 -2 -4M12 -22C20 -16 28 -16 34 -22" fill="none" stroke="#4f9779" stroke-width="5"/>',
  grass:
    `<path d="M-16 56C-30 30 -46 8 -68 -4C-40 -2 -14 20 -4 56ZM4 56C14 20 40 -6 68 -12C46 4 30 30 18 56Z" fill="#4f9779"/><path d="M-14 58C-20 22 -26 -12 -44 -40C-18 -24 -2 12 2 58ZM0 58C2 10 14 -26 38 -48C24 -14 20 20 16 58Z" fill="${green}"/><path d="M-10 58C-14 14 -10 -30 4 -64C14 -30 16 16 10 58Z" fill="#8fcbb1"/>` +
    '<path d="M2 -38C-1 -14 -2 10 -1 36M-28 -18C-20 0 -14 18 -11 38M24 -22C18 -2 14 18 12 38" fill="none" stroke="#d5efdf" stroke-width="3.5"/><path d="M-36 59H36" stroke="#4f9779" stroke-width="8"/>',
  house:
    `<path d="M22 -58H40V-22H22Z" fill="${rose}"/><path d="M18 -62H44V-52H18Z" fill="#b96a5c"/><path d="M-46 -8H46V54Q46 60 40 60H-40Q-46 60 -46 54Z" fill="#fff0d6"/><path d="M22 -8H46V54Q46 60 40 60H22Z" fill="#f1d9b0"/>` +
    `<path d="M0 -56L60 -6H-60Z" fill="${rose}" stroke="${rose}" stroke-width="11"/><path d="M0 -56L60 -6H34Z" fill="#c97a69" stroke="#c97a69" stroke-width="11"/><path d="M-40 -12L-4 -42" fill="none" stroke="#f4c8bb" stroke-width="5"/>` +
    `<path d="M-30 60V28Q-30 16 -18 16Q-6 16 -6 28V60Z" fill="#8a5f40"/><circle cx="-12" cy="40" r="3" fill="${yellow}"/><rect x="8" y="16" width="27" height="25" rx="4" fill="${blue}" stroke="#ffffff" stroke-width="5"/><path d="M21.5 16V41M8 28.5H35" stroke="#ffffff" stroke-width="3.5"/>`,
  tamarind: `<g transform="translate(-80 -80)">${tamarind}</g>`,
  tap:
    `<path d="M-62 -4H-44" stroke="#5b9db0" stroke-width="30" stroke-linecap="butt"/><path d="M-50 -4H6C26 -4 32 8 32 24" fill="none" stroke="${blue}" stroke-width="26" stroke-linecap="butt"/><path d="M-44 -11H6C22 -11 30 -4 35 8" fill="none" stroke="#c3e4ec" stroke-width="5"/><rect x="15" y="18" width="34" height="13" rx="5" fill="#5b9db0"/>` +
    `<path d="M-14 -16V-34" stroke="#5b9db0" stroke-width="12" stroke-linecap="butt"/><rect x="-42" y="-48" width="56" height="16" rx="8" fill="${rose}"/><path d="M-34 -43H-8" stroke="#f4c8bb" stroke-width="4"/>` +
    `<path d="M32 36C39 44 42 48 42 53A10 10 0 0 1 22 53C22 48 25 44 32 36Z" fill="#4fa3c4"/><path d="M-62 68H62" stroke="${ink}" stroke-width="5"/>`,
  ball:
    `<circle r="47" fill="${rose}"/><path d="M33 -33.5A47 47 0 0 1 -25 39.8C12 44 44 8 33 -33.5Z" fill="#c3715f"/><path d="M-44 -16C-18 -2 14 -18 22 -41M-34 32C-6 34 34 12 46 -8" fill="none" stroke="#fff3e8" stroke-width="6" stroke-linecap="butt"/><ellipse cx="-19" cy="-26" rx="11" ry="6" fill="#ffffff" opacity=".6" transform="rotate(-38 -19 -26)"/>`,
  chair:
    '<path d="M-34 -62V62M18 6V40" fill="none" stroke="#8a5f40" stroke-width="11"/><path d="M20 -62V6" fill="none" stroke="#b07c4c" stroke-width="11"/><path d="M-34 -46H20M-34 -22H20" fill="none" stroke="#d8a56e" stroke-width="13"/><path d="M-30 -49H10" stroke="#f0cfa4" stroke-width="3.5"/>' +
    '<path d="M-34 4H22L46 18H-16Z" fill="#e2b581" stroke="#e2b581" stroke-width="8"/><path d="M-16 24H46" stroke="#a8703f" stroke-width="9"/><path d="M-12 26V64M42 26V64" fill="none" stroke="#b07c4c" stroke-width="11"/>',
  car:
    `<path d="M-66 16C-66 2 -58 -5 -45 -7L-29 -32C-25 -38 -19 -41 -12 -41H18C26 -41 32 -38 36 -31L49 -7C62 -4 68 4 68 16V24C68 30 64 33 59 33H-58C-63 33 -66 30 -66 25Z" fill="${blue}"/><path d="M-66 16C-20 22 40 20 68 10V24C68 30 64 33 59 33H-58C-63 33 -66 30 -66 25Z" fill="#5b9db0"/>` +
    `<path d="M-33 -8L-20 -28C-18 -31 -15 -32 -12 -32H0V-8ZM8 -32H18C23 -32 26 -30 28 -26L38 -8H8Z" fill="#eaf6f8"/><path d="M-22 -12L-12 -27M16 -12L22 -24" stroke="#ffffff" stroke-width="4"/><ellipse cx="62" cy="7" rx="6" ry="8" fill="${yellow}"/><path d="M10 2H20" stroke="${ink}" stroke-width="4"/>` +
    `<g fill="${ink}"><circle cx="-36" cy="32" r="17"/><circle cx="39" cy="32" r="17"/></g><g fill="#c9d2d4"><circle cx="-36" cy="32" r="7.5"/><circle cx="39" cy="32" r="7.5"/></g>`,
  broccoli:
    '<path d="M-12 64C-8 40 -10 28 -30 8L-12 0L0 16L14 0L30 8C12 28 10 42 14 64C8 68 -6 68 -12 64Z" fill="#b8dc9a"/><path d="M4 30L14 0L30 8C12 28 10 42 14 64C10 66.5 6 67 2 67C6 50 4 40 4 30Z" fill="#8fbf78"/>' +
    `<g fill="${green}"><circle cx="-40" cy="-4" r="23"/><circle cx="-24" cy="-34" r="24"/><circle cx="8" cy="-44" r="23"/><circle cx="0" cy="-10" r="25"/></g><g fill="#4f9779"><circle cx="34" cy="-26" r="22"/><circle cx="40" cy="0" r="20"/></g><circle cx="18" cy="-10" r="19" fill="#61a789"/>` +
    '<path d="M-50 -8q2 -8 10 -9M-34 -40q4 -8 12 -8M2 -54q6 -5 13 -2M-10 -14q4 -8 12 -8" fill="none" stroke="#c2e6d4" stroke-width="5"/><path d="M28 -30h0M42 -18h0M36 6h0M-24 -12h0M20 -2h.1" fill="none" stroke="#2f6a51" stroke-width="6" opacity=".5"/>',
};

/**
 * Each row is read by position as top, side, front, outline, grain and highlight. All six are
 * strings, so two swapped entries would still compile and only look wrong. `as const` fixes the
 * rows as tuples, so the destructuring below yields six strings that are known to be present. The
 * `blue` and `yellow` here are separate from the palette colours of the same names.
 */
const blockTones = {
  blue: ['#b4dfe8', '#5a9fb1', '#7dbfce', '#3b7688', '#5fa6b8', '#e6f6f9'],
  yellow: ['#fbe3a6', '#cf9a3c', '#efbf61', '#9a6c22', '#d9a244', '#fff6d9'],
  wood: ['#efcf9f', '#b07c4c', '#d8a56e', '#7a5136', '#b9854f', '#fff0d6'],
} as const;

/** A wooden block for counting, seen from above and a little from its left. */
export function countingBlock(variant?: string) {
  // Only the exact words `blue` and `yellow` select their rows; a missing variant, another case or
  // any other text gets wood, so the lookup cannot come back empty. Comparing against the two
  // words also narrows the free string to a key of the table, which a direct index would not do.
  const [top, side, front, outline, grain, highlight] = blockTones[variant === 'blue' || variant === 'yellow' ? variant : 'wood'];
  // The shadow comes first, so the block covers its upper part. The front is a rectangle of 80 by
  // 72, and the back edges are its corners moved by (-22, -30): (-30, -16) becomes (-52, -46), and
  // (-30, 56) becomes (-52, 26). The faces share these corners, so moving one means changing it in
  // each face that touches it, or a gap opens. Outline colour and width come from the group; the
  // grain and the highlight lie outside it and set their own. The second grain line is the first
  // moved down by 24.
  return (
    '<ellipse cx="4" cy="56" rx="58" ry="9" fill="#34594f" opacity="0.09"/>' +
    `<g stroke="${outline}" stroke-width="3.5"><path d="M-30 -16H50L28 -46H-52Z" fill="${top}"/><path d="M-30 -16V56L-52 26V-46Z" fill="${side}"/><path d="M-30 -16H50V56H-30Z" fill="${front}"/></g>` +
    `<path d="M-18 10C0 2 20 16 38 8M-18 34C2 26 18 40 38 32" fill="none" stroke="${grain}" stroke-width="4.5"/><path d="M-43 -40H22" fill="none" stroke="${highlight}" stroke-width="5"/>`
  );
}

/**
 * Gives a round counter centred on the origin for any name, without failing on an unknown one.
 */
export function counter(name: string) {
  // The whole name has to match, suffix included: `blue-counter` is blue, but a bare `blue` falls
  // through to yellow. `countingBlock` works the other way and expects the bare colour.
  const fill = name === 'blue-counter' ? blue : name === 'rose-counter' ? rose : yellow;
  // With half of its stroke the disc reaches 49 from the centre, so it is 98 wide, not 94. The
  // inner ring and the gleam are half-clear white rather than tints, which lets the same markup
  // suit all three fills. The gleam starts and ends about 34 from the centre, close to the ring's
  // radius of 33, and is painted last so that it lies over the ring.
  return `<circle r="47" fill="${fill}" stroke="${ink}" stroke-width="4"/><circle r="33" fill="none" stroke="#ffffff" stroke-width="4" opacity=".4"/><path d="M-30 -17C-25 -26 -17 -31 -8 -33" fill="none" stroke="#ffffff" stroke-width="7" opacity=".8"/>`;
}
