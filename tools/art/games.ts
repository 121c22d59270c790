/** The games of the website. Each stands on one plain colour, so that its card can go on in it. */
import { inks, skins } from '../../src/pictures/palette';
import { box, dot, line, oval, path } from '../../src/pictures/shapes';
import { arm, child, hanging, joseph, zoya } from './activities/cast';
import { glad } from './activities/places';
import { thing } from './activities/thing';
import type { Drawing } from './drawing';
import { deeper } from './people';
import { at, each, picture, star } from './shapes';

const { leaf: green, sky, honey, peach, violet, teal, rose, earth, night, cream } = inks;
/**
 * The drawing space for all covers. `cover` writes files of 720 by 473, exactly double, so the two
 * must change together or the proportions part.
 */
const [width, height] = [360, 236.5];

/** A hand from below, its first finger out. */
const finger = (x: number, y: number, skin: string, sleeve: string) =>
  at(x, y, line('M6 26V70', skin, 24) + box(-9, 4, 34, 34, 13, skin) + each([[3, deeper(skin, 0.9)], [12, skin]], ([fx, tone]) => box(fx, -2, 11, 24, 5.5, tone)) + line('M-3 12V-18', skin, 12) + line('M-9 22Q-18 8 -12 -4', skin, 11) + box(-12, 50, 42, 60, 8, sleeve) + box(-15, 47, 48, 11, 5.5, deeper(sleeve, 0.85)), 1, -14);

/**
 * The card spans −30 to 28 and −37 to 35, which puts its middle at (−1, −1). Faces are centred
 * there, and `back` leaves an even border of 5 on each side.
 */
const card = (x: number, y: number, turn: number, face: string) => at(x, y, box(-27, -33, 58, 72, 10, '#2E2A3B', 'opacity=".13"') + box(-30, -37, 58, 72, 10, cream[0]) + face, 1, turn);
const back = (light: string, deep: string) => box(-25, -32, 48, 62, 7, light) + each([[-13, -19], [11, -19], [-1, -1], [-13, 17], [11, 17]], ([x, y]) => dot(x, y, 5, deep));
const twin = thing('🦚', -1, -1, 46);
/**
 * The same `twin` string is used on two cards, so the open pair cannot differ. The finger is
 * painted last, and its tip lands at about (273, 167), on the right edge of the second twin.
 */
const memory =
  oval(180, 118, 164, 108, violet[0]) +
  card(84, 70, -5, twin) + card(160, 66, 3, back(teal[1], teal[2])) + card(238, 70, -3, back(rose[1], rose[2])) +
  card(90, 158, 4, back(honey[1], honey[2])) + card(166, 156, -4, back(violet[1], violet[2])) + card(246, 158, 5, twin) +
  star(124, 24, 8, honey[1], 10) + star(290, 116, 9, honey[1], -12) + star(46, 116, 7, honey[1], 20) +
  finger(280, 184, skins[3], teal[2]);

/**
 * `inner` goes under the tinted film, so it shows through it. The ring's radius is 1.5 less than
 * r, half its stroke, which keeps the outer edge exactly at r.
 */
const bubble = (x: number, y: number, r: number, tone: string, inner = '') =>
  at(x, y, inner + dot(0, 0, r, tone, 'opacity=".42"') + `<circle r="${r - 1.5}" fill="none" stroke="#fff" stroke-width="3" opacity=".8"/>` + line(`M${-r * 0.62} ${-r * 0.12}Q${-r * 0.52} ${-r * 0.52} ${-r * 0.12} ${-r * 0.62}`, '#fff', r * 0.15));
const pop = (x: number, y: number) => at(x, y, [0, 60, 120, 180, 240, 300].map((turn) => at(0, 0, line('M0 -11V-18', rose[2], 4), 1, turn)).join(''));
/**
 * The wand is drawn in the picture's units, not the child's. The hand (74, −206) at scale 0.56
 * comes to about (149, 91), right on the stick, so child and wand must move together.
 */
const bubbles =
  oval(180, 196, 158, 34, green[1]) + oval(180, 208, 130, 24, green[2], 'opacity=".35"') +
  each([['🌷', 56, 172, 40], ['🌻', 316, 168, 44], ['🌸', 276, 196, 28], ['🌼', 160, 200, 26]], ([name, x, y, size]) => thing(name, x, y, size)) +
  child(zoya, 108, 206, 1, { mouth: 'oh', look: [0.9, -0.3], arms: [arm([66, -164], [74, -206], 'grip'), hanging] }, 0.56) +
  line('M150 94L154 78', rose[2], 5) + `<ellipse cx="156" cy="66" rx="8" ry="12" fill="#fff" fill-opacity=".5" stroke="${rose[2]}" stroke-width="4.5"/>` +
  bubble(188, 92, 14, sky[1]) + bubble(228, 66, 27, rose[1]) + bubble(292, 88, 33, violet[1], thing('🦋', 0, 0, 30)) + bubble(242, 132, 20, honey[1]) + bubble(176, 38, 19, teal[1]) + bubble(302, 30, 15, sky[1]) + bubble(44, 60, 18, violet[1]) + pop(204, 160);

/**
 * The dotted line is painted before the stars, which cover its corners. The net's stick passes
 * through the raised hand: (112, −232) at scale 0.5 gives (174, 80).
 */
const stars =
  dot(180, 112, 106, night[2]) +
  oval(180, 204, 150, 28, teal[3]) + oval(166, 200, 122, 19, teal[2], 'opacity=".5"') +
  line('M206 74L252 40L300 66L276 112L226 118L206 74', violet[1], 3, 'stroke-dasharray="1 8"') +
  star(252, 40, 15, honey[1], -10) + star(300, 66, 19, honey[1], 14) + star(276, 112, 15, honey[1]) + star(226, 118, 14, honey[1], -14) +
  each([[40, 40, 3], [86, 26, 2], [330, 150, 3], [24, 120, 2], [340, 24, 2], [64, 96, 2.5], [150, 26, 2.5]], ([x, y, r]) => dot(x, y, r, cream[2])) +
  child(joseph, 118, 196, 1, { ...glad, look: [0.8, -0.8], arms: [arm([74, -206], [112, -232], 'grip'), hanging] }, 0.5) +
  // The star of the line's end is in the net already.
  line('M158 92L190 66', earth[1], 5) + star(206, 66, 16, honey[1], 8) + path('M192 52Q184 74 196 88Q208 104 216 90Q226 78 222 56Z', '#fff', 'opacity=".3"') + `<ellipse cx="207" cy="53" rx="17" ry="7" fill="none" stroke="${earth[1]}" stroke-width="4.5" transform="rotate(8 207 53)"/>`;

/** Rows go to and fro, as on every such board. */
const colours = [peach[1], cream[0], teal[1], cream[0], rose[1], honey[1]];
const tiles = Array.from({ length: 24 }, (_, place) => {
  // Row 0 is the bottom one, as counting starts there; the flip happens when y is worked out.
  const row = Math.floor(place / 6);
  // Odd rows count from the right, so the route never jumps: place 5 ends the first row in column
  // 5, and place 6 sits straight above it.
  const column = row % 2 ? 5 - (place % 6) : place % 6;
  // Each tile is 37 wide in a cell of 40, leaving gaps of 3. Place 8 is in row 1, column 3, so it
  // lands at (121.5, 81.5) with colour (8 + 1) % 6 = 3. The remainder stays within the six
  // colours, which is why the `!` holds.
  return box(column * 40 + 1.5, (3 - row) * 40 + 1.5, 37, 37, 7, colours[(place + row) % 6]!);
}).join('');
/**
 * The number stands in the middle of the top left cell, which is place 23, the last on the route.
 */
const hundred = at(20, 20, line('M-12 -5L-8 -8V8', violet[3], 4) + oval(-0.5, 0, 4.5, 7.5, 'none', `stroke="${violet[3]}" stroke-width="4"`) + oval(12, 0, 4.5, 7.5, 'none', `stroke="${violet[3]}" stroke-width="4"`));
/**
 * Both rails climb by (32, −98), and a rung follows at every fifth of that, 6.4 across and 19.6
 * up. The rung's own (20, 6) is the distance between the rails; change a rail and these must
 * follow.
 */
const ladder = line('M172 150L204 52M192 156L224 58', earth[2], 6) + [0, 1, 2, 3, 4].map((i) => line(`M${176 + i * 6.4} ${138 - i * 19.6}l20 6`, earth[1], 5)).join('');
/**
 * One path for three strokes, so outline, skin and pattern cannot drift apart.
 */
const body = 'M60 26C110 6 128 44 96 62S52 92 92 104S148 112 132 138';
/**
 * Widths 24 and 19 leave an outline of 2.5 on each side. The head comes last to cover the blunt
 * start of the body.
 */
const snake =
  line(body, green[3], 24) + line(body, green[2], 19) + line(body, honey[1], 7, 'stroke-dasharray="1 17"') + line('M132 138Q128 150 116 150', green[2], 11) +
  at(52, 30, oval(0, 0, 24, 19, green[3]) + oval(-1, -1.5, 22, 17, green[2]) + each([[-8, -7], [8, -8]], ([x, y]) => dot(x, y, 6.4, '#fff') + dot(x - 1, y + 1, 3.4, '#2E2A3B')) + line('M-9 6Q0 13 9 5', green[3], 3) + line('M-22 4L-29 6M-29 6l-5 -3M-29 6l-4 5', rose[2], 3));
const die = (x: number, y: number, turn: number) => at(x, y, box(-17, -15, 40, 40, 9, '#2E2A3B', 'opacity=".14"') + box(-20, -20, 40, 40, 9, cream[0]) + path('M20 -11V11Q20 20 11 20H-11Q14 16 20 -11Z', cream[2]) + each([[-9, -9], [9, -9], [0, 0], [-9, 9], [9, 9]], ([px, py]) => dot(px, py, 3.8, rose[2])), 1, turn);
const token = (x: number, y: number, light: string, deep: string) => at(x, y, oval(0, 12, 13, 5, '#2E2A3B', 'opacity=".16"') + path('M-12 11Q-8 -4 0 -8Q8 -4 12 11Q0 17 -12 11Z', light) + path('M0 -8Q8 -4 12 11Q6 14 0 14Q6 4 0 -8Z', deep) + dot(0, -11, 8, light) + path('M3 -18.4A8 8 0 0 1 3 -3.6Q8 -10 3 -18.4Z', deep));
/**
 * Whatever is inside `at(48, 34, …)` counts from the corner of the tiles. The tokens and the die
 * are outside it and use the picture's units, so they stay put if the board moves.
 */
const snakeQuest =
  at(48, 34, box(-6, -2, 260, 180, 16, '#2E2A3B', 'opacity=".12"') + box(-10, -10, 260, 180, 16, earth[3]) + box(-5, -5, 250, 170, 12, earth[2]) + tiles + hundred + ladder + at(30, 0, snake)) +
  token(262, 176, violet[1], violet[2]) + token(70, 180, rose[1], rose[2]) + die(318, 176, 14);

const cover = (name: string, ground: string, drawn: string): Drawing => ({ file: `branding/game-${name}.png`, width: 720, height: 473, svg: picture(width, height, box(0, 0, width, height, 0, ground) + drawn) });

export const drawings = [cover('memory', '#D9C9F3', memory), cover('bubbles', sky[0], bubbles), cover('stars', night[3], stars), cover('snake', honey[0], snakeQuest)];
