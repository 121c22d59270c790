/*
 * Builds a lookup of finished SVG strings when the module loads, so reading a picture later costs
 * only a map lookup. Art drawn here passes through `frame`, either directly or by way of `drawn`
 * or `counter`, and shares a 100 by 100 space. The cup and the block arrive complete from other
 * modules and must not be framed again, while the leaf and the shell are borrowed fragments that
 * do need a frame. The helpers are constants called while the map is being built, so they have to
 * stay above it.
 */
import { nurseryArtSvg } from '../nurseryArt';
import { PICTURE_PALETTE } from '../palette';
import { round } from '../svgText';
import { leafAt } from './leafAndBook';
import { pictureSvg } from './pictureSvg';
import { shell } from './shell';

/**
 * The origin is the top left corner and the middle is (50, 50), unlike `pictureSvg`, whose frame
 * is centred on (0, 0). That is why the leaf is given a position of its own here. No title or
 * label is added, so these pictures do not name themselves, and `art` is inserted as it is, so it
 * must be well-formed markup.
 */
const frame = (art: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${art}</svg>`;
/**
 * Puts the `round` attributes on one group so that the paths inside inherit them, unless a path
 * sets its own. Art that goes straight to `frame` gets none of this and must carry what it needs:
 * `outline` sets its own line join, and the shell sets its own line caps.
 */
const drawn = (art: string) => frame(`<g ${round}>${art}</g>`);
/**
 * A plain disc from 14 to 86 on both axes, without the edge that the `circle` entry has. This
 * helper is local: `pictureSvg` draws names ending in "-counter" in another way, so "blue-counter"
 * is #458AD6 in this map but #7dbfce there. Changing a colour here leaves the other picture as it
 * was.
 */
const counter = (fill: string) => frame(`<circle cx="50" cy="50" r="36" fill="${fill}"/>`);
/**
 * Attributes for the square, the triangle and the circle, to be placed inside a tag after a space,
 * since the string has none at its start. A stroke lies half inside and half outside the edge, so
 * the square from 16 to 84 really paints from 14.25 to 85.75. Allow for that when moving a shape
 * towards the frame.
 */
const outline = 'stroke="#345A60" stroke-width="3.5" stroke-linejoin="round"';

/**
 * Gives one flower of the garland for an index from 0 to 8. The garland's entry draws its green
 * ring first and the flowers after it, so they cover the ring where they sit. An index of 9 would
 * land on flower 0 again, so changing the number of flowers means changing the step of 40 degrees
 * as well.
 */
const garlandFlower = (index: number) => {
  // Nine flowers share the full turn, 360 / 9 = 40 degrees each, turned into radians because
  // `Math.cos` and `Math.sin` expect them. Index 0 is at the far right, and as y grows downwards
  // in SVG, higher indexes run clockwise: index 3 stands at 120 degrees, at the lower left.
  const angle = (index * 40 * Math.PI) / 180;
  // The centre (50, 48) and the radii 31 and 36 repeat those of the garland's ellipse and must
  // change together with it, or the flowers leave the ring. Index 1 gives 50 + 31 × 0.766 = 73.7
  // and 48 + 36 × 0.643 = 71.1. Rounding to one decimal keeps long floating-point tails out of the
  // markup.
  const [x, y] = [50 + 31 * Math.cos(angle), 48 + 36 * Math.sin(angle)].map((value) => Math.round(value * 10) / 10);
  // Odd indexes are yellow and even ones orange. With nine flowers, 8 and 0 are neighbours and
  // both orange. Neighbouring centres are more than 21 units apart and a flower is 18 wide, so the
  // ring shows between them. The small pale disc comes second because later shapes cover earlier
  // ones.
  return `<circle cx="${x}" cy="${y}" r="9" fill="${index % 2 ? '#F2C14E' : '#EE8C4A'}"/><circle cx="${x}" cy="${y}" r="3" fill="#FFF3D2"/>`;
};

/** Plain things that a lesson names by an English word. */
export const SIMPLE_OBJECT_PICTURES: ReadonlyMap<string, string> = new Map([
  ['cup', nurseryArtSvg('cup')],
  ['square', frame(`<rect x="16" y="16" width="68" height="68" rx="3" fill="#A9D6EF" ${outline}/>`)],
  ['triangle', frame(`<path d="M50 12L91 86H9Z" fill="#FBD36E" ${outline}/>`)],
  ['circle', frame(`<circle cx="50" cy="50" r="36" fill="#F2A7B5" ${outline}/>`)],
  ['blue-counter', counter('#458AD6')],
  ['yellow-counter', counter('#F3CD4E')],
  ['red-counter', counter('#DB6A60')],
  ['leaf', frame(`<g data-object="leaf">${leafAt(50, 85, PICTURE_PALETTE.green, 0.88)}</g>`)],
  ['block', pictureSvg('counting-block')],
  [
    'hat',
    drawn(
      '<path fill="#4A4470" d="M4 74C4 66 20 62 50 62C80 62 96 66 96 74C96 84 76 90 50 90C24 90 4 84 4 74Z"/><path fill="#343055" d="M96 74C96 84 76 90 50 90C38 90 27 89 19 86.5C50 88 80 84 90 68C94 69.5 96 71.5 96 74Z"/><path fill="#5C558A" d="M24 18C24 10 76 10 76 18L73 72C66 77 34 77 27 72Z"/><path fill="#433D69" d="M62 12.7C71 13.7 76 15.5 76 18L73 72C70 74.5 64 75.7 57 75.8C63 56 64 34 62 12.7Z"/>' +
        '<path fill="#E2657A" d="M25.7 54C40 60 60 60 74.3 54L73 72C66 77 34 77 27 72Z"/><path fill="#B94860" d="M62 57.5C67 56.7 71 55.5 74.3 54L73 72C70 74.5 64 75.7 57 75.8C60 70 61.5 64 62 57.5Z"/><ellipse cx="50" cy="18" rx="26" ry="6" fill="#7A73AB"/><path fill="none" stroke="#8E87BC" stroke-width="4" d="M32 28L33 44"/>',
    ),
  ],
  [
    'mouth',
    drawn(
      '<path fill="#D9506A" d="M4 48C16 34 30 20 40 20C45 20 48 23 50 25C52 23 55 20 60 20C70 20 84 34 96 48C86 68 68 82 50 82C32 82 14 68 4 48Z"/><path fill="#B23A54" d="M96 48C86 68 68 82 50 82C38 82 26 76 17 67C50 76 82 66 96 48Z"/>' +
        '<path fill="#6B1F33" d="M16 48C28 42 38 40 44 41C48 42 52 42 56 41C62 40 72 42 84 48C74 58 62 63 50 63C38 63 26 58 16 48Z"/><path fill="#FFFFFF" d="M24 46C32 42 39 40.7 44 41C48 42 52 42 56 41C61 40.7 68 42 76 46C68 51 32 51 24 46Z"/><path fill="none" stroke="#F7A8B6" stroke-width="4.5" d="M26 32C31 28 35 26 39 26"/>',
    ),
  ],
  [
    'sleep',
    drawn(
      '<path fill="none" stroke="#3F4678" stroke-width="7" d="M8 54C14 68 36 68 42 54M56 54C62 68 84 68 90 54"/><path fill="none" stroke="#3F4678" stroke-width="5" d="M13 66L8 73M25 70V78M37 66L42 73M61 66L56 73M73 70V78M85 66L90 73"/>' +
        '<path fill="none" stroke="#8D70CB" stroke-width="6" d="M48 22H64L48 40H64M72 6H84L72 20H84"/>',
    ),
  ],
  [
    'map',
    drawn(
      '<path fill="#CFE8B8" d="M6 22L35 12V80L6 90Z"/><path fill="#A9D6EF" d="M35 12L65 22V90L35 80Z"/><path fill="#B9DB9A" d="M65 22L94 12V80L65 90Z"/><path fill="#8FC56B" d="M6 62C16 54 26 58 35 50V80L6 90ZM65 40C76 44 84 34 94 38V60C84 66 74 62 65 68Z"/><path fill="#FFFFFF" opacity=".45" d="M35 12L65 22V34L35 24Z"/><path fill="#17324F" opacity=".1" d="M35 12L42 14.3V82.3L35 80ZM94 12V80L87 82.5V14.5Z"/>' +
        '<path fill="none" stroke="#E2574F" stroke-width="4.5" stroke-dasharray="5 8" d="M18 74C26 60 34 72 44 62C54 50 52 40 66 44C72 46 74 42 77 38"/><circle cx="17" cy="75" r="5" fill="#FFFFFF"/><circle cx="17" cy="75" r="2.5" fill="#E2574F"/><path fill="#E2574F" d="M78 40C70 30 67 26 67 20A11 11 0 0 1 89 20C89 26 86 30 78 40Z"/><circle cx="78" cy="20" r="4.5" fill="#FFFFFF"/>',
    ),
  ],
  [
    'pen',
    drawn(
      '<g transform="translate(2 6) scale(.92) rotate(45 50 50)"><path fill="#C9D2DE" d="M40 80H60L53 101H47Z"/><path fill="#98A4B6" d="M52 80H60L53 101H50Z"/><path stroke="#3F4678" stroke-width="5" d="M50 102V106"/><rect x="38" y="30" width="24" height="52" rx="3" fill="#6BAFD8"/><path fill="#3F8FB4" d="M54 30H62V79Q62 82 59 82H54Z"/>' +
        '<path fill="#4B5BA8" d="M36 0Q36 -8 44 -8H56Q64 -8 64 0V40H36Z"/><path fill="#343F82" d="M55 -8H56Q64 -8 64 0V40H55Z"/><path stroke="#FBC95A" stroke-width="6" d="M37 41H63"/><path fill="none" stroke="#FBC95A" stroke-width="5.5" d="M64 0H71V30"/><path fill="none" stroke="#A9B4E8" stroke-width="4.5" d="M43 4V28"/></g>',
    ),
  ],
  ['garland', drawn(`<ellipse cx="50" cy="48" rx="31" ry="36" fill="none" stroke="#5B9A4B" stroke-width="5"/>${[0, 1, 2, 3, 4, 5, 6, 7, 8].map(garlandFlower).join('')}`)],
  [
    'puddle',
    drawn(
      '<path fill="#6BB3D8" d="M8 62C4 50 18 44 28 44C32 32 54 30 62 38C78 32 94 42 92 54C100 62 92 76 78 76C68 86 44 86 36 78C22 82 8 76 8 62Z"/><path fill="#3F8FB4" d="M92 54C100 62 92 76 78 76C68 86 44 86 36 78C22 82 8 76 8 62C22 74 80 74 92 54Z"/>' +
        '<g fill="none" stroke="#E6F4FB" stroke-width="4"><ellipse cx="46" cy="57" rx="22" ry="8"/><ellipse cx="46" cy="57" rx="8" ry="2.5"/></g><path fill="#3F8FB4" d="M46 12C52 20 54 24 54 28A8 8 0 0 1 38 28C38 24 40 20 46 12Z"/>',
    ),
  ],
  [
    'tap',
    drawn(
      '<path fill="#46A093" d="M66 4H96V30L80 38L60 22Z"/><path fill="#C98D5E" d="M62 14L88 34C86 50 74 62 60 62C54 62 50 58 50 54L36 71C32 75 25 70 28 65L44 38C48 26 54 18 62 14Z"/><path fill="#A86C42" d="M88 34C86 50 74 62 60 62C54 62 50 58 50 54L55 47C66 50 76 42 80 28Z"/><path fill="none" stroke="#8A5533" stroke-width="3" d="M58 60C56 54 58 50 62 48M68 59C65 53 67 48 71 45"/><path fill="none" stroke="#CFEBE4" stroke-width="6" d="M60 22L80 38"/>' +
        '<path stroke="#345A60" stroke-width="6" d="M6 78H94"/><path fill="none" stroke="#EE8C66" stroke-width="5" d="M16 88L11 95M30 88V96M44 88L49 95"/>',
    ),
  ],
  ['seed', drawn('<path fill="#A8703F" d="M50 6C70 24 82 44 80 64C78 84 65 94 50 94C35 94 22 84 20 64C18 44 30 24 50 6Z"/><path fill="#7F4F2C" d="M50 6C70 24 82 44 80 64C78 84 65 94 50 94C45 94 40 93 36 91C62 82 68 44 50 6Z"/><path fill="none" stroke="#E6BE90" stroke-width="7" d="M31 62C31 50 35 40 41 32"/>')],
  ['shell', frame(shell)],
  [
    'cloth',
    drawn(
      '<path fill="#F2A7B5" d="M12 18C28 10 38 24 54 16C68 10 80 16 90 14C94 32 84 44 90 60C94 74 88 82 84 86C68 82 58 94 42 88C28 84 20 92 10 86C14 68 4 56 10 42C14 32 10 26 12 18Z"/><path fill="#DC7088" opacity=".55" d="M78 15C83 15 87 14.6 90 14C94 32 84 44 90 60C94 74 88 82 84 86C78 84.5 73 85 68 86.5C78 64 72 40 78 15Z"/>' +
        '<path fill="none" stroke="#FFF0F3" stroke-width="4" d="M10 40C26 32 40 46 56 38C68 32 78 38 87 37M8 62C24 56 40 68 56 60C70 54 80 60 90 60M30 16C32 38 26 62 30 86M56 16C60 38 52 64 56 89"/><path fill="none" stroke="#C9506A" stroke-width="3" stroke-dasharray="1 8" d="M18 24C32 18 42 30 56 23C68 17 76 21 84 20M15 80C28 78 34 84 44 82C58 84 68 76 82 79"/>',
    ),
  ],
  [
    'plastic',
    drawn(
      '<path fill="#A9DCEB" fill-opacity=".8" d="M18 10C38 16 60 6 82 12C90 30 82 50 88 72C88 84 84 90 78 90C58 84 40 96 16 88C8 68 18 48 12 26C12 16 14 12 18 10Z"/><path fill="#6BB3D8" fill-opacity=".8" d="M82 12C90 30 82 50 88 72C88 84 84 90 78 90C80 74 62 72 66 54C70 38 78 30 82 12Z"/>' +
        '<path fill="none" stroke="#FFFFFF" stroke-width="6" d="M26 46C32 38 40 30 50 25M26 66C38 54 48 46 58 40"/>',
    ),
  ],
  [
    'paper',
    drawn(
      '<path fill="#FFFFFF" stroke="#D9D3E4" stroke-width="3" d="M20 6H62L84 28V90Q84 95 79 95H21Q16 95 16 90V11Q16 6 20 6Z"/><path fill="#EEEAF4" d="M70 93.5H79Q82.5 93.5 82.5 90V29H74Z"/><path fill="#C9C0DB" d="M62 6L84 28H67Q62 28 62 23Z"/><path fill="none" stroke="#8FA9C4" stroke-width="5" d="M29 46H70M29 61H70M29 76H54"/>',
    ),
  ],
  [
    'mat',
    drawn(
      '<path fill="#EBA234" d="M24 30H76L96 78H4Z"/><path fill="#FBC95A" d="M24 26H76L96 74H4Z"/><path fill="#E2657A" d="M21.5 32H78.5L81.6 39.5H18.4Z"/><path fill="#46A093" d="M15.3 47H84.7L88 55H12Z"/><path fill="#8D70CB" d="M9 62H91L94 69.5H6Z"/>' +
        '<path fill="none" stroke="#FFF1CF" stroke-width="2" opacity=".8" d="M34 26L22 74M44 26L40 74M56 26L60 74M66 26L78 74"/><path fill="none" stroke="#B9721F" stroke-width="3" d="M8 80V85M22 80V85M36 80V85M50 80V85M64 80V85M78 80V85M92 80V85"/>',
    ),
  ],
  [
    'bench',
    drawn(
      '<path fill="none" stroke="#6F4C30" stroke-width="8" d="M20 14V74M80 14V74M12 68V92M88 68V92"/><path fill="#D2985F" d="M10 14H90Q95 14 95 19V28Q95 33 90 33H10Q5 33 5 28V19Q5 14 10 14Z"/><path fill="#B07C4C" d="M74 14H90Q95 14 95 19V28Q95 33 90 33H70Z"/>' +
        '<path fill="#E8BF8E" stroke="#E8BF8E" stroke-width="4" d="M18 50H82L96 66H4Z"/><path fill="#B98552" d="M2 66H98V72Q98 76 94 76H6Q2 76 2 72Z"/><path fill="none" stroke="#F7DDB9" stroke-width="3.5" d="M13 20H48"/><path fill="none" stroke="#C89A66" stroke-width="3" d="M22 58H66"/>',
    ),
  ],
  [
    'soil',
    drawn(
      '<path fill="#94623F" d="M3 82C5 70 16 66 24 58C32 48 42 42 54 44C64 45 70 54 78 60C88 66 96 72 97 82Q98 90 90 90H10Q2 90 3 82Z"/><path fill="#6F4630" d="M64 48C69 52 73 56.5 78 60C88 66 96 72 97 82Q98 90 90 90H40C62 84 72 66 64 48Z"/>' +
        '<path fill="none" stroke="#C2936A" stroke-width="4" d="M28 66C38 58 48 56 58 60M18 79C34 70 54 69 72 76"/><circle cx="38" cy="82" r="2.8" fill="#D9B58C"/><circle cx="84" cy="79" r="3.5" fill="#A97C52"/><circle cx="52" cy="51" r="2.5" fill="#D9B58C"/><path fill="none" stroke="#5B9A4B" stroke-width="4.5" d="M12 68C12 60 9 54 5 51M14 67C15 59 19 54 24 52M88 64C88 57 85 52 81 49M90 65C91 57 94 53 98 51"/>',
    ),
  ],
]);
