/** What lies in a room to be played with, as pictures for the buttons that bring it. */
import type { GlowIsland } from '../../../content/explorerWorlds';
import { dot, path } from '../../../pictures/shapes';

/**
 * The outline of every picture, set once on the group that wraps them; the puppet also uses it to
 * fill its eye.
 */
const ink = '#51495A';
/**
 * Switches off the outline that a shape would otherwise inherit from the group. It suits small
 * dots, which a line of 1.7 would swallow.
 */
const bare = 'stroke="none"';
/**
 * Four points at distance r from the middle, joined by curves whose control points lie only 0.2 r
 * out on each axis, which pulls the sides inwards. star(39, 16, 7) starts at 39 9 and bends by way
 * of 40.4 14.6 to 46 16.
 */
const star = (x: number, y: number, r: number) => `M${x} ${y - r}Q${x + r * 0.2} ${y - r * 0.2} ${x + r} ${y}Q${x + r * 0.2} ${y + r * 0.2} ${x} ${y + r}Q${x - r * 0.2} ${y + r * 0.2} ${x - r} ${y}Q${x - r * 0.2} ${y - r * 0.2} ${x} ${y - r}Z`;

/**
 * Only the inside of each picture, as SVG text for a box 52 wide and 50 high. Later shapes are
 * painted over earlier ones, so the order of the parts matters: the star lies on the moon, and the
 * lid of the pot on its body. A fill of 'none' leaves just a line. The ring of the wand is two
 * circles in one path, where the even-odd rule keeps the inner one open.
 */
const pictures = {
  moon: path('M32 5A20 20 0 1 0 44 35A17 17 0 0 1 32 5Z', '#F5CE72') + path(star(39, 16, 7), '#FFF6DF'),
  seed: path('M26 27V15', 'none') + path('M26 19Q12 20 11 8Q24 6 26 19ZM26 15Q28 3 41 5Q40 17 26 15Z', '#9CC487') + path('M14 31H38L35 46H17Z', '#CC8363') + path('M11 26H41V32H11Z', '#E9A27D'),
  wind: path('M25 23H28V47H25Z', '#D2AC82') + path('M26 21Q20 4 34 5Q36 14 26 21ZM26 21Q43 15 42 29Q33 31 26 21ZM26 21Q32 38 18 37Q16 28 26 21ZM26 21Q9 27 10 13Q19 11 26 21Z', '#84CCCB') + dot(26, 21, 3.6, '#F5CE72'),
  berry: path('M26 45C8 43 7 20 19 16Q26 13 33 16C45 20 44 43 26 45Z', '#E78A83') + path('M26 17Q14 16 15 6Q25 5 26 13Q27 5 37 6Q38 16 26 17Z', '#9CC487') + `<g ${bare}>${[[19, 25], [28, 24], [35, 28], [22, 33], [31, 35], [25, 40]].map(([x, y]) => dot(x!, y!, 1.5, '#FFE9D8')).join('')}</g>`,
  lantern: path('M20 10Q20 3 26 3T32 10', 'none') + path('M15 14H37Q43 26 37 40H15Q9 26 15 14Z', '#F5DC85') + path('M26 21Q33 28 30 33Q26 37 22 33Q19 29 26 21Z', '#EE9A5B') + path('M16 10H36V15H16ZM15 39H37V45H15Z', '#8DA5A8'),
  ribbon: path('M8 44L23 13L26 15L12 46Z', '#D2AC82') + path('M24 12Q40 2 44 12Q46 22 32 22Q22 23 26 31Q29 36 38 34L40 40Q24 45 20 34Q16 20 32 16Q38 14 37 11Q33 9 25 16Z', '#CBA3DA') + path('M38 34L46 31L45 37L48 42L40 40Z', '#EFA3B8'),
  music: path('M18 12L40 7V13L18 18Z', '#E6B878') + path('M17 12H21V37H17ZM37 7H41V32H37Z', '#E6B878') + '<ellipse cx="15" cy="38" rx="7" ry="5.5" fill="#B59AD8" transform="rotate(-18 15 38)"/><ellipse cx="35" cy="33" rx="7" ry="5.5" fill="#8FC0E6" transform="rotate(-18 35 33)"/>',
  wand: path('M21 28L24 31L12 46L8 43Z', '#F3B48F') + '<path d="M30 8A12 12 0 1 0 30.1 8ZM30 13A7 7 0 1 1 29.9 13Z" fill="#BFE9E2" fill-rule="evenodd"/>' + dot(44, 39, 4.5, '#E4F7F6') + dot(42.6, 37.6, 1.2, '#fff', bare),
  wings: path('M25 14H28V47H25Z', '#A97C52') + path('M25 18Q8 2 4 14Q2 26 14 27Q9 36 18 37Q25 36 25 24ZM28 18Q45 2 48 14Q50 26 38 27Q43 36 34 37Q28 36 28 24Z', '#A6D9C5') + dot(26.5, 11, 4.5, '#F0C565'),
  mushroom: path('M20 26Q22 38 18 44Q26 48 34 44Q30 38 32 26Z', '#FFF3DD') + path('M5 28Q5 6 26 6T47 28Q26 33 5 28Z', '#C198D9') + `<g ${bare}>${dot(17, 18, 3.6, '#F6B7CB')}${dot(30, 13, 3, '#F6B7CB')}${dot(37, 22, 3.4, '#F6B7CB')}</g>`,
  jar: path('M14 14H38Q43 20 42 30V40Q42 46 36 46H16Q10 46 10 40V30Q9 20 14 14Z', '#9DCBCB') + path('M14 7H38V14H14Z', '#D2AC82') + dot(20, 30, 3.6, '#FBE58B', bare) + dot(32, 36, 3.6, '#FBE58B', bare),
  bell: path('M22 42A4.5 4.5 0 0 0 31 42Z', '#A97C52') + path('M26 6Q29 6 29 9Q39 13 39 26Q39 35 44 40H9Q14 35 14 26Q14 13 24 9Q24 6 26 6Z', '#E8B566') + path('M20 19Q17 25 18 32', 'none', 'stroke="#FCE3AE" stroke-width="2.6"'),
  magnet: path('M8 38V24A18 18 0 0 1 44 24V38H33V24A7 7 0 0 0 19 24V38Z', '#D98E8E') + path('M8 38H19V45H8ZM33 38H44V45H33Z', '#FFF3DD'),
  curtain: path('M8 9H44V44H8Z', '#9DB0C4') + path('M8 9H24Q23 28 13 34Q13 40 14 44H6V9ZM44 9H28Q29 28 39 34Q39 40 38 44H46V9Z', '#DE9CAB') + path('M4 5H48V10H4Z', '#E8C06E'),
  puppet: path('M24 36H28V48H24Z', '#D2AC82') + path('M13 38Q15 28 9 25Q4 21 8 18Q12 17 15 22Q13 6 26 6T37 22Q40 17 44 18Q48 21 43 25Q37 28 39 38Z', '#D8B9CD') + dot(30, 17, 2.6, ink, bare),
  lamp: path('M13 41H35V46H13Z', '#A58AA5') + path('M23 41L17 28L31 17', 'none', 'stroke-width="5.5"') + path('M23 41L17 28L31 17', 'none', 'stroke="#BFE0DC" stroke-width="2.6"') + path('M27 7L45 20Q38 31 28 30Q20 22 27 7Z', '#E6B681'),
  stars: path('M24 7L29.5 18L41 19.5L32.5 28L34.5 40L24 34L13.5 40L15.5 28L7 19.5L18.5 18Z', '#F1CE84') + path('M41 6V13M37.5 9.5H44.5M44 35V41M41 38H47', 'none', 'stroke="#FFF6DF" stroke-width="2.2"'),
} as const;

/**
 * Taken from the keys above, so a misspelt name in ROOM_OBJECTS does not compile, and a new
 * picture needs no second list of names. One picture may serve several buttons: music stands for
 * both the first and the last toy of the frog.
 */
type ObjectName = keyof typeof pictures;

/** In the order of the buttons. */
export const ROOM_OBJECTS: Readonly<Record<GlowIsland, readonly [ObjectName, ObjectName, ObjectName, ObjectName]>> = {
  moon: ['moon', 'seed', 'wind', 'lantern'],
  ribbon: ['ribbon', 'berry', 'lantern', 'wind'],
  frog: ['music', 'wand', 'wings', 'music'],
  pin: ['mushroom', 'seed', 'jar', 'lantern'],
  comet: ['bell', 'magnet', 'moon', 'stars'],
  shadow: ['curtain', 'puppet', 'puppet', 'lamp'],
};

/**
 * Wraps the parts into a complete SVG. The xmlns is required because the picture is loaded as an
 * image of its own and not as part of the page. The group gives all shapes the same thin, rounded
 * outline unless a shape sets its own, as the shine on the bell does.
 */
const objectPicture = (name: ObjectName) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 52 50"><g stroke="${ink}" stroke-width="1.7" stroke-linejoin="round" stroke-linecap="round">${pictures[name]}</g></svg>`;

/**
 * A data address for use as the source of an image, with no file to fetch. The encoding is needed
 * because the colours contain #, which would otherwise end the address and cut the picture off; it
 * becomes %23. The text is put together again on each call, as nothing is kept here.
 */
export const objectAddress = (name: ObjectName) => `data:image/svg+xml,${encodeURIComponent(objectPicture(name))}`;
