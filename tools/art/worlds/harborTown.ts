/*
 * Paints a ferry in a harbour, with a town and a lighthouse behind it. Water is laid down in
 * several bands, and buildings, boat and fish are slipped in between them, so each band hides the
 * foot of what came before. People are put together from a shared face and hair around one origin,
 * then moved and scaled into a window or onto the deck.
 */
import { inks, ink, skins } from '../../../src/pictures/palette';
import { box, dot, line, path } from '../../../src/pictures/shapes';
import { at, cloud, cut, face, picture, sky, water } from './shapes';

/**
 * The blue row is renamed, since sky is the function for the background.
 */
const { sky: blue, teal, peach, honey, rose, cream, leaf, earth, violet } = inks;

/**
 * Height counts upward from 372, and the walls go on to 392 whatever the height, so that the quay
 * can cover their feet. With height 76 the wall begins at 296 and the roof peaks at 264.
 */
const house = (x: number, width: number, height: number, wall: string, shade: string, roof: string) =>
  [
    box(x, 372 - height, width, height + 20, 4, wall),
    box(x + width - 14, 372 - height, 14, height + 20, 0, shade),
    path(`M${x - 7} ${374 - height}L${x + width / 2} ${340 - height}L${x + width + 7} ${374 - height}Z`, roof, `stroke="${roof}" stroke-width="6" stroke-linejoin="round"`),
    box(x + 12, 388 - height, 13, 18, 6, shade),
    box(x + width - 36, 388 - height, 13, 18, 6, shade),
  ].join('');

/**
 * The quay comes last and spans 366 to 396, which hides the lower edge of every house.
 */
const town = [
  path('M0 350Q90 306 190 332T420 330T720 322V420H0Z', leaf[1]),
  house(-6, 58, 76, teal[0], teal[1], teal[3]), house(56, 62, 58, rose[1], rose[2], rose[3]), house(122, 70, 84, honey[0], honey[1], peach[3]),
  box(0, 366, 720, 30, 0, earth[1]), box(0, 366, 720, 9, 0, earth[0]),
].join('');

/**
 * The stripes are plain rectangles wider than the tower, and the cut gives them its sloping sides.
 */
const lighthouse = [
  path('M560 392Q570 352 612 356Q640 340 668 360Q700 360 712 392Z', earth[2]), path('M560 392Q570 352 612 356Q600 372 606 392Z', earth[1]),
  cut('tower', 'M588 366L602 172H656L670 366Z', cream[0], path('M570 212H690V254H570ZM570 296H690V338H570Z', rose[2]), path('M638 160L700 160V380H648Z', ink, 'opacity=".12"')),
  box(590, 158, 78, 15, 7, rose[3]), box(606, 114, 46, 46, 6, honey[0]), box(618, 114, 14, 46, 0, honey[1]),
  path('M596 116Q629 68 662 116Z', rose[3]), dot(629, 86, 7, rose[3]),
].join('');

/**
 * Drawn around the same origin as the face and placed after it, so that the fringe falls over the
 * forehead.
 */
const hair = path('M-31 0Q-34 -34 0 -34T31 0Q20 -18 0 -19T-31 0Z', ink);

/**
 * The clip takes its id from x, so two portholes in one picture can't share an x. A passenger is
 * given in the coordinates of the ship, not of the window, and whatever lies more than 27 from the
 * centre is cut off. Without one, the glass gets a streak of light.
 */
const porthole = (x: number, passenger = '') =>
  `<clipPath id="port${x}"><circle cx="${x}" cy="324" r="27"/></clipPath>` +
  dot(x, 324, 34, honey[1]) + dot(x, 324, 27, blue[1]) +
  `<g clip-path="url(#port${x})">${passenger || path(`M${x - 30} 340L${x + 12} 290H${x - 8}L${x - 30} 316Z`, '#fff', 'opacity=".7"')}</g>`;

/**
 * Points picked by hand along the rope from the bridge to the bow. As const keeps each entry a
 * tuple; otherwise x and y could also be strings to the compiler, and the sums below wouldn't
 * pass.
 */
const pennants = [[196, 220, rose[2]], [166, 256, violet[2]], [140, 298, teal[2]]] as const;

/**
 * The hull follows the cabin and the figure on deck, because it hides their lower edges: the cabin
 * ends at 396, the hull begins near 365 amidships. The rings of the portholes end at 358, so there
 * is little room to lower them.
 */
const ferry = [
  dot(448, 122, 15, '#fff', 'opacity=".85"'), dot(476, 88, 21, '#fff', 'opacity=".7"'), dot(520, 52, 28, '#fff', 'opacity=".55"'),
  cut('funnel', 'M392 262L400 152H446L450 262Z', violet[3], box(380, 172, 90, 26, 0, honey[1]), path('M430 140H470V270H434Z', ink, 'opacity=".15"')),
  cut('bridge', 'M236 274V198Q236 184 250 184H372Q386 184 386 198V274Z', cream[0], box(352, 180, 40, 100, 0, cream[2])),
  box(222, 168, 178, 22, 11, violet[3]),
  // The captain looks out over the whole harbour.
  cut('lookout', 'M256 202H366Q372 202 372 208V254Q372 262 364 262H258Q250 262 250 254V208Q250 202 256 202Z', blue[1], at(304, 240, 0.82, 0, path('M-34 60V48Q-30 28 0 28T34 48V60Z', blue[3]), face(skins[3]), path('M-17 9Q0 1 17 9Q8 16 0 12T-17 9Z', '#E9E6EE'), path('M-32 -8Q-34 -38 0 -38T32 -8Z', cream[0]), box(-35, -14, 70, 9, 4, ink))),
  cut('cabin', 'M176 396V286Q176 268 194 268H476Q494 268 494 286V396Z', cream[0], box(450, 260, 60, 140, 0, cream[2]), box(170, 264, 330, 15, 0, cream[2])),
  // Apples for the market.
  ...[468, 484, 500].map((x) => dot(x, 236, 10, rose[2])), box(454, 238, 58, 30, 4, earth[1]), box(454, 249, 58, 5, 0, earth[2]),
  porthole(222, at(222, 332, 0.8, 0, path('M-36 60V48Q-30 28 0 28T36 48V60Z', rose[2]), dot(0, -32, 12, ink), face(skins[1]), hair)),
  porthole(298),
  porthole(374, at(374, 334, 0.8, 0, path('M-36 60V48Q-30 28 0 28T36 48V60Z', leaf[2]), face(skins[4]), hair)),
  at(540, 306, 1, 0, line('M20 46Q46 26 46 -16', skins[2], 14), dot(46, -20, 9, skins[2]), path('M-30 78V52Q-28 28 0 28T30 52V78Z', honey[1]), dot(-29, 10, 13, ink), dot(29, 10, 13, ink), face(skins[2]), hair),
  line('M236 186Q176 230 112 350', cream[3], 4),
  ...pennants.map(([x, y, fill]) => path(`M${x} ${y}L${x - 8} ${y + 34}L${x + 18} ${y + 18}Z`, fill)),
  cut(
    'hull',
    'M104 346Q340 392 618 330Q612 452 536 530H204Q128 470 104 346Z',
    peach[2],
    path('M80 326Q340 392 640 316V354Q340 424 80 372Z', cream[0]),
    path('M110 480Q340 510 640 462V540H110Z', peach[3]),
    path('M560 316H640V540H490Q560 440 560 316Z', ink, 'opacity=".12"'),
  ),
  dot(246, 446, 30, cream[0]), dot(246, 446, 14, peach[3]), line('M246 420V430M246 462V472M220 446H230M262 446H272', rose[2], 11),
].join('');

const gull = (x: number, y: number, scale: number) =>
  at(x, y, scale, -8, path('M-60 -12Q-34 -34 -2 0Q26 -38 62 -22Q34 -14 14 14Q0 24 -14 12Q-30 -12 -60 -12Z', '#fff'), path('M14 14Q34 -14 62 -22Q30 -22 6 8Z', blue[1]), path('M-14 12L-26 15L-13 18Z', honey[2]));

/**
 * The fish looks to the left, with its tail on the right, and turns around the middle of its body.
 */
const fish = (x: number, y: number, turn: number, fill: string, fin: string) =>
  at(x, y, 1, turn, path('M-34 0Q-6 -26 26 0Q-6 26 -34 0Z', fill), path('M20 0L46 -18Q40 0 46 18Z', fin), dot(-18, -4, 3.6, ink));

/**
 * The ferry comes before the water at 484, which hides its keel: that lies at 22 + 0.945 * 530,
 * about 523. The three pale fish use one colour for body and fin, and the opacity is on their
 * group, so no overlap shows through.
 */
export const harborTown = picture(
  sky('#A5D8F2', '#EAF7F6'),
  dot(156, 142, 42, honey[0]),
  cloud(300, 98, 0.66, '#fff', 'opacity=".85"'),
  town,
  lighthouse,
  water(388, 120, 9, 30, teal[1]),
  water(424, 160, 12, 90, '#5DB4C4'),
  at(2, 22, 0.945, 0, ferry),
  water(484, 180, 20, 60, '#3397A8'),
  line('M86 522q22 -14 44 0t44 0M440 528q22 -14 44 0t44 0', '#D9F3F2', 7, 'opacity=".8"'),
  fish(622, 470, 34, honey[1], honey[2]), line('M572 506q10 -16 2 -26M660 508q6 -10 14 -12', '#D9F3F2', 6),
  water(566, 210, 24, 130, '#247F93'),
  line('M230 610q26 -16 52 0t52 0M500 650q26 -16 52 0t52 0', '#5DB4C4', 7, 'opacity=".7"'),
  `<g opacity=".45">${fish(150, 640, 6, '#5DB4C4', '#5DB4C4')}${fish(226, 668, 6, '#5DB4C4', '#5DB4C4')}${fish(408, 662, -6, '#5DB4C4', '#5DB4C4')}</g>`,
  gull(92, 244, 0.8),
);
