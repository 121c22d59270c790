/*
 * Builds, once as the module loads, a map from names to complete SVG strings. Small helpers wrap
 * raw markup in a frame, and repeated parts such as dots, shells and petals are generated first,
 * because the map's entries use them at once. The cat alone comes from `pictureSvg`; its frame is
 * centred on the origin, while the frames made here start at their top left corner.
 */
import { round } from '../svgText';
import { pictureSvg } from './pictureSvg';
import { shell } from './shell';

/**
 * `more` follows the viewBox attribute directly, so it must begin with a space, as the grape's
 * role and label do. Both `art` and `more` go in unescaped and must already be valid markup.
 */
const picture = (viewBox: string, art: string, more = '') => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}"${more}>${art}</svg>`;
/**
 * When `more` is left out, `undefined` is passed on and `picture` falls back to its empty default,
 * so no stray word reaches the tag.
 */
const drawn = (art: string, more?: string) => picture('0 0 100 100', `<g ${round}>${art}</g>`, more);

/**
 * Shared by the dry and the wet picture. It brings its own `round` group, which is why those
 * entries use `picture` and not `drawn`.
 */
const grass =
  `<g ${round}><path d="M4 90C20 84 80 84 96 90" fill="none" stroke="#8A5F40" stroke-width="8"/><g stroke="#3B6E3C" stroke-width="2.5"><path fill="#5B9A4B" d="M36 86C30 62 20 46 6 36C24 38 40 58 46 86ZM54 86C60 60 76 42 94 34C82 46 70 64 66 86Z"/><path fill="#7DB85C" d="M34 86C34 56 28 34 18 16C36 28 48 56 48 86ZM52 86C52 56 62 32 80 14C72 36 66 60 66 86Z"/><path fill="#8FC56B" d="M40 86C38 54 42 28 52 6C60 30 62 56 60 86Z"/></g><path d="M50 26C48 42 47 56 48 74" fill="none" stroke="#CDE7B0" stroke-width="3.5"/></g>`;

/**
 * The drop reaches from 11 above to 13 below (x, y): its lower half circle has radius 8 and starts
 * at 5. It sets no colour, so fill and stroke come from the group around it.
 */
const drop = (x: number, y: number) => `<path transform="translate(${x} ${y})" d="M0 -11C6 -3 8 1 8 5A8 8 0 0 1 -8 5C-8 1 -6 -3 0 -11Z"/>`;

/**
 * Five rows of five dots, 14 apart and centred on 50. Their fill is set by the group in the
 * towel's entry.
 */
const towelDots = [22, 36, 50, 64, 78].flatMap((y) => [22, 36, 50, 64, 78].map((x) => `<circle cx="${x}" cy="${y}" r="2.2"/>`)).join('');

/**
 * The length must agree with the fixed text "10" on the card, which is not worked out from it.
 */
const tenShells = Array.from({ length: 10 }, (_, index) => {
  // Even indexes go left and odd ones right, two to a row. Index 5 is in row 2, at (69, 55). The
  // last row starts at 102, so a shell 23 units high ends by 125, above the card's dividing line
  // at 129.
  const [x, y] = [index % 2 ? 69 : 28, 8 + Math.floor(index / 2) * 23.5];
  // At scale .23 the 100-unit shell takes 23 units, just under the row step of 23.5, so rows do
  // not overlap. The columns' middles, 39.5 and 80.5, lie evenly about the card's middle at 60.
  return `<g transform="translate(${x} ${y}) scale(.23)">${shell}</g>`;
}).join('');

/**
 * Turns in degrees for five petals, 360 / 5 apart, about the flower's middle at (18, 18). The
 * stamens add 36, half a step, so they stand between petals: the first at 36, the last at 324.
 */
const petals = [0, 72, 144, 216, 288];

/** Things of the scenes, found by their name before any other picture. */
export const OBJECT_PICTURES: ReadonlyMap<string, string> = new Map([
  [
    'lotus',
    drawn(
      '<path d="M50 98C49 90 49 84 50 76" fill="none" stroke="#5B9A4B" stroke-width="6"/><path fill="#6BA750" d="M2 74C14 64 34 62 50 66C66 62 86 64 98 74C86 86 66 88 50 82C34 88 14 86 2 74Z"/><path fill="#4F8A45" d="M98 74C86 86 66 88 50 82C34 88 14 86 2 74C34 80 66 80 98 74Z"/>' +
        '<g stroke="#9A4069" stroke-width="2.5"><path fill="#E887A2" d="M48 74C24 76 6 62 4 40C26 38 44 52 48 74ZM52 74C76 76 94 62 96 40C74 38 56 52 52 74Z"/><path fill="#F2A7B5" d="M50 74C28 66 18 42 26 18C46 28 54 50 50 74ZM50 74C72 66 82 42 74 18C54 28 46 50 50 74Z"/><path fill="#FBD0DA" d="M50 75C32 58 32 28 50 6C68 28 68 58 50 75Z"/></g><path d="M45 30C42 40 42 48 45 56" fill="none" stroke="#FFFFFF" stroke-width="3.5" opacity=".8"/>',
    ),
  ],
  ['grass', picture('0 0 100 100', grass)],
  ['wet-grass', picture('0 0 100 100', `${grass}<g fill="#6BB9E6" stroke="#2F77A8" stroke-width="2.5">${drop(26, 48)}${drop(52, 62)}${drop(75, 44)}</g>`)],
  ['paper-towel', drawn(`<path fill="#FFF9EA" stroke="#9FB4C2" stroke-width="3" d="M12 8H82Q88 8 88 14C86 38 90 62 88 86Q88 92 82 92H18Q12 92 12 86Z"/><path fill="#EFE4CB" d="M78 9.5H82Q86.5 9.5 86.5 14C84.5 38 88.5 62 86.5 86Q86.5 90.5 82 90.5H76C80 64 80 36 78 9.5Z"/><g fill="#B7CBD6">${towelDots}</g>`)],
  [
    'book-single',
    drawn(
      '<path fill="#2F6A9E" d="M22 10H80Q86 10 86 16V86Q86 94 78 94H24Q14 94 14 84V18Q14 10 22 10Z"/><path fill="#FFF6E2" d="M22 78H82V89H24Q18 89 18 83.5Q18 78 22 78Z"/><path fill="none" stroke="#DCCAA6" stroke-width="1.8" d="M24 82H82M24 85.5H82"/><path fill="#6BAFD8" d="M24 6H80Q86 6 86 12V78H24Q14 78 14 86V16Q14 6 24 6Z"/><path fill="#4B94C4" d="M72 6H80Q86 6 86 12V78H66C74 56 76 30 72 6Z"/><path fill="#CFE8F5" d="M22 6.2H30V78H24Q17 78 14.5 82V16Q14.5 7.5 22 6.2Z"/>',
    ),
  ],
  [
    'shell-bundle',
    picture(
      '0 0 120 158',
      `<rect x="3" y="3" width="114" height="152" rx="10" fill="#FFF6E2" stroke="#A97C52" stroke-width="4"/>${tenShells}<path d="M14 129H106" stroke="#A97C52" stroke-width="2.5"/><text x="60" y="150" text-anchor="middle" font-family="Arial,sans-serif" font-size="22" font-weight="700" fill="#6F4C30">10</text>`,
    ),
  ],
  ['cat', pictureSvg('cat', 'Cat')],
  [
    'grape',
    drawn(
      '<path fill="none" stroke="#8A6A3F" stroke-width="6" d="M50 16C50 11 52 7 56 4"/><ellipse cx="50" cy="55" rx="28" ry="39" fill="#B4D668"/><path fill="#8CB845" d="M66 23A28 39 0 0 1 34 87C58 88 74 60 66 23Z"/><path fill="none" stroke="#EEF8CF" stroke-width="7" d="M32 52C32 41 36 33 42 28"/>',
      ' role="img" aria-label="Grape"',
    ),
  ],
  [
    'pebble',
    picture(
      '0 0 36 36',
      '<path fill="#99AAB5" d="M2 23C2 15 9 7 18 7C27 7 34 14 34 22C34 28 29 30 18 30C7 30 2 29 2 23Z"/><path fill="#66757F" d="M29 11.5C32 14.5 34 18 34 22C34 28 29 30 18 30C11 30 6.5 29.6 4.2 27.9C18 28.5 30 24 29 11.5Z"/><path fill="#CCD6DD" d="M7 18C8 14.5 11 11.5 14.5 10.5C16.5 10 17.5 12.3 15.5 13.2C12.5 14.3 10.5 16 9.5 19C8.8 20.8 6.4 20 7 18Z"/>',
    ),
  ],
  [
    'flower',
    picture(
      '0 0 36 36',
      `<g fill="#F4ABBA">${petals.map((turn) => `<path transform="rotate(${turn} 18 18)" d="M18 18C12 15 10 8 13 3C14 1 16.5 1 18 3C19.5 1 22 1 23 3C26 8 24 15 18 18Z"/>`).join('')}</g>` +
        `<g fill="#EA596E">${petals.map((turn) => `<path transform="rotate(${turn} 18 18)" d="M18 18C16.5 15 16.4 12 18 8.5C19.6 12 19.5 15 18 18Z"/>`).join('')}</g>` +
        `${petals.map((turn) => `<g transform="rotate(${turn + 36} 18 18)"><rect x="17.5" y="10.5" width="1" height="6" fill="#FFFFFF"/><circle cx="18" cy="10" r="1.3" fill="#BE1931"/></g>`).join('')}<circle cx="18" cy="18" r="3.2" fill="#FFCC4D"/>`,
    ),
  ],
]);
