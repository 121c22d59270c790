/** One drawing for each week of the plan, on a frame of 320 × 174, and the colours of everything about that week. */
import type { NurseryWeek } from '../../content/nursery/activity';
import { nurseryArtAt as art } from '../../pictures/nurseryArt';
import { line, path } from '../../pictures/shapes';
import { round } from '../../pictures/svgText';

/**
 * In each set the paper is the lightest colour, the edge a little darker and the accent the
 * darkest.
 */
interface WeekColors {
  paper: string;
  accent: string;
  edge: string;
}

export const weekColors: Readonly<Record<NurseryWeek, WeekColors>> = {
  1: { paper: '#F1F4DF', accent: '#426C4E', edge: '#D1DFC1' },
  2: { paper: '#EAF2F1', accent: '#316963', edge: '#CADFDC' },
  3: { paper: '#F4EDF6', accent: '#77577D', edge: '#DFD2E3' },
  4: { paper: '#FBEDD9', accent: '#965337', edge: '#E7D0AB' },
  5: { paper: '#EAF3F8', accent: '#365D7A', edge: '#C9DFE6' },
  6: { paper: '#EDF5E8', accent: '#39624E', edge: '#CCDCC3' },
};

/**
 * A flat, faint ellipse around (x, y). It goes before the thing that stands on it, since later
 * shapes cover earlier ones.
 */
const shadow = (x: number, y: number, across: number, down = 7, colour = '#4A3520') =>
  `<ellipse cx="${x}" cy="${y}" rx="${across}" ry="${down}" fill="${colour}" opacity=".1"/>`;
/**
 * Two discs around one centre, the paler one behind as a glow. They reach from x 259 to 309 and
 * from y 7 to 57, just inside the frame.
 */
const sun = '<circle cx="284" cy="32" r="25" fill="#FFE7A6"/><circle cx="284" cy="32" r="17" fill="#FBC95A"/>';

/** A small green island: its rounded ends need no frame. */
const hills = (far: string, near: string) =>
  path('M22 150C26 112 74 92 132 108S256 112 298 150Z', far) + `<rect x="4" y="130" width="312" height="40" rx="20" fill="${near}"/>` +
  path('M14 136C60 112 120 122 176 132S270 138 306 136V150H14Z', near);

/**
 * The dark ellipse lies 3 lower than the equal one above it, and the strip left uncovered looks
 * like the thickness of the plate.
 */
const plate = (x: number, y: number) =>
  `<ellipse cx="${x}" cy="${y + 3}" rx="27" ry="10" fill="#24695F"/><ellipse cx="${x}" cy="${y}" rx="27" ry="10" fill="#46A093"/><ellipse cx="${x}" cy="${y}" rx="19" ry="6.5" fill="#FFF6E6"/>`;

/**
 * The right tray is drawn after the left one and covers its corner between x 160 and 172.
 */
const trays =
  shadow(106, 143, 72) + shadow(222, 147, 70) +
  path('M38 112H172L163 137C162 141 159 143 155 143H55C51 143 48 141 47 137Z', '#D9B48A') + line('M36 112H174', '#9A6C45', 5) +
  path('M160 122H288L279 143C278 146 275 148 271 148H177C173 148 170 146 169 143Z', '#C3A0C0') + line('M158 122H290', '#8A6387', 5);

/**
 * The cloth widens from 178 at the top to 260 at the bottom, so it seems to lie on the ground. The
 * dark strip from y 158 to 164 is its front edge.
 */
const blanket = shadow(160, 140, 118, 18, '#77577D') +
  path('M74 108H252L292 158H32Z', '#F2A7B5') + path('M104 108H126L106 158H76ZM164 108H186L192 158H162ZM222 108H240L274 158H246Z', '#FBDCE2') +
  path('M32 158H292L290 164H34Z', '#DC7088');

/**
 * Eight strips of 28.5 fill the awning from x 46 to 274, the same width as the board above it.
 * Even strips take the first colour and odd ones the second.
 */
const stripes = (colours: readonly [string, string]) =>
  Array.from({ length: 8 }, (_, index) => {
    // Strip 0 runs from 46 to 74.5 and strip 7 from 245.5 to 274. Each right side is the next left
    // side, so no gap shows between them.
    const [left, right] = [46 + index * 28.5, 74.5 + index * 28.5];
    return path(`M${left} 24H${right}V56C${right} 68 ${left} 68 ${left} 56Z`, colours[index % 2]!);
  }).join('');

/**
 * The awning comes after the posts and hides their upper ends, which begin at y 40. The second
 * path darkens the right 4 units of each post.
 */
const stall = shadow(160, 164, 112) + path('M58 40H68V160H58ZM252 40H262V160H252Z', '#B98457') + path('M64 40H68V160H64ZM258 40H262V160H258Z', '#9A633A') +
  path('M46 20H274V30H46Z', '#FBB893') + stripes(['#FFF6E6', '#D9714F']);
/**
 * Kept apart from the stall because the fruit is painted between the two: whatever hangs below y
 * 112 disappears behind the counter.
 */
const counter = path('M50 112H270V124H50Z', '#D2AC82') + path('M58 124H262V162H58Z', '#B98457') + line('M58 137H262M58 150H262M126 124V137M196 137V150M108 150V162', '#9A633A', 2.5);

/**
 * The green shape beneath is larger than the cloth and partly transparent, which makes it a shadow
 * on the grass.
 */
const picnicCloth =
  path('M92 110H282L306 156H66Z', '#5B9A4B', 'opacity=".35"') + path('M96 106H278L302 150H72Z', '#FFE0CC') +
  line('M88 121H286M80 136H294M140 106L127 150M190 106V150M238 106L251 150', '#E8836F', 3.5);

/**
 * The stem starts at y 138, inside the soil of the bed, so the bed has to be painted first.
 */
const seedling = line('M105 138V116', '#5B9A4B', 5) + path('M105 119C92 119 84 111 83 100C96 100 104 108 105 119Z', '#8FC56B') + path('M105 119C106 107 114 100 127 100C126 112 118 119 105 119Z', '#A9D67F');
const gardenBed = path('M24 140C24 128 40 124 58 124H262C284 124 298 130 298 142V152C298 162 288 166 276 166H46C32 166 24 160 24 152Z', '#A97C52') +
  path('M36 138C36 131 48 129 60 129H260C276 129 286 132 286 140C286 146 272 148 258 148H64C48 148 36 146 36 138Z', '#8A5F3C') +
  line('M70 140H92M122 142H150M206 141H232M58 157H104M140 158H196M226 157H258', '#6F4C30', 3);

/**
 * Joining order is painting order: what comes later in a sum lies in front. Each scene is a
 * function, so its text is put together only when that week is asked for.
 */
const scenes: Readonly<Record<NurseryWeek, () => string>> = {
  1: () => hills('#DDE8BE', '#C9DDA6') + shadow(160, 158, 48) + art('plant', 89, 16, 146) + shadow(243, 148, 30) + art('can', 209, 86, 64) + art('butterfly', 46, 32, 58),
  // The trays come last and cover whatever reaches below their rims, at y 112 on the left and 122
  // on the right, so the toys seem to lie inside.
  2: () => art('red-ball', 55, 67, 57) + art('yellow-ball', 101, 91, 39) + art('big-block', 177, 65, 62) + art('small-block', 218, 82, 65) + trays,
  3: () => blanket + art('rabbit', 55, 36, 92) + art('basket', 156, 69, 95) + art('carrot', 136, 96, 40),
  4: () =>
    stall + art('apple', 78, 75, 39) + art('apple', 103, 76, 37) + art('banana', 143, 65, 51) + art('orange', 191, 76, 36) + art('orange', 213, 78, 34) + counter,
  5: () =>
    sun + hills('#CFE6BE', '#B4D69A') + picnicCloth + art('banana', 92, 44, 50) + art('basket', 68, 40, 99) + art('cup', 181, 58, 51) + plate(175, 124) + plate(231, 120) +
    art('apple', 160, 95, 31) + art('apple', 218, 93, 29),
  6: () =>
    sun + hills('#D3E9C4', '#B9DAA5') + gardenBed + seedling + art('flower', 143, 43, 82) + art('can', 215, 71, 72) + line('M209 96L203 107M216 106L210 117M203 113L197 124', '#6BAFD8', 4),
};

/**
 * There is no width or height, only the viewBox, so the drawing takes its size from where it is
 * placed. The attributes in the group are handed down to the shapes in it.
 */
export const weekSceneSvg = (week: NurseryWeek) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 174"><g ${round}>${scenes[week]()}</g></svg>`;
