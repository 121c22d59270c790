/** The plants that are not cut open: in three places, at two windows, and as one really sees them. */
import { inks } from '../../pictures/palette';
import { box, dot, line, oval, path } from '../../pictures/shapes';
import { drop, pot, sprout } from '../drawing/garden';

/**
 * The sprout comes first so that the front of the planter hides the foot of its stem.
 */
const planter =
  sprout(86, 66, 46) +
  box(26, 65, 120, 60, 12, inks.peach[3]) +
  box(26, 65, 120, 55, 12, inks.peach[2]) +
  box(20, 61, 132, 14, 7, inks.peach[1]) +
  line('M44 92H84M60 104H112', inks.peach[1], 3.5);
/**
 * Made to the planter's outline, with the same sprout, so that the places differ in surroundings
 * and container but not in the plant.
 */
const carton =
  sprout(86, 66, 46) +
  box(26, 65, 120, 60, 4, inks.earth[2]) +
  box(26, 65, 94, 60, 4, inks.earth[1]) +
  path('M26 65L10 80L22 86L40 65ZM146 65L162 80L150 86L132 65Z', inks.earth[0]) +
  box(74, 65, 22, 60, 0, inks.earth[0]);
/**
 * A translucent veil, not a background: it has to be added last, so that it dims the plant along
 * with its surroundings.
 */
const dark = box(15, 10, 150, 120, 12, '#23213A', 'opacity=".6"');
/**
 * The open doors reach beyond the cupboard's body, from x 1 to 12 on the left and 168 to 179 on
 * the right, just inside the 180 width.
 */
const cupboard =
  box(12, 6, 156, 128, 8, inks.earth[2]) +
  box(20, 14, 140, 112, 4, inks.earth[0]) +
  path('M12 6L1 14V130L12 134ZM168 6L179 14V130L168 134Z', inks.earth[1]) +
  dot(6, 74, 2.4, inks.honey[0]) +
  dot(174, 74, 2.4, inks.honey[0]);

/**
 * All three are drawn for a sheet of 180 by 140, the size PlantPictures passes to Sketch; the
 * order in each string is the order of painting.
 */
export const places = {
  bright:
    box(0, 0, 180, 140, 16, inks.sky[0]) + dot(155, 20, 25, inks.honey[0]) + dot(155, 20, 17, inks.honey[1]) + box(0, 122, 180, 18, 9, inks.earth[0]) + planter,
  cupboard: cupboard + planter + dark,
  drybox: box(0, 122, 180, 18, 9, '#B9B4C4') + carton + dark,
} as const;

/** One window by day, one with its shutters closed; all else is alike. */
export function atWindow(bright: boolean) {
  // Colours of the pane and of the frame. The same bar colour serves the outer frame and the
  // middle post.
  const [sky, bar] = bright ? [inks.honey[0], inks.earth[1]] : ['#4A4866', '#6B6884'];
  // Sun and hills by day, or five shutter slats. Either stays inside the pane, which spans x 12 to
  // 104 and y 12 to 102.
  const outside = bright
    ? dot(78, 36, 13, inks.honey[1]) + path('M12 84Q36 66 60 80T104 76V102H12Z', inks.leaf[1])
    : line('M22 30H94M22 44H94M22 58H94M22 72H94M22 86H94', '#5B5878', 5);
  // Painted from back to front: the light falls on the wall before the window is drawn, and the
  // post at x 58, the middle of the pane, covers the view. Sprout, pot and drops take no part in
  // the bright test; keep it so, as the caption says that only the light differs.
  return (
    box(0, 0, 360, 190, 18, bright ? inks.cream[1] : '#DAD7E4') +
    box(0, 168, 360, 22, 11, bright ? inks.earth[0] : '#B5AFC2') +
    (bright ? path('M104 14L268 66V172H150L104 100Z', inks.honey[1], 'opacity=".5"') : '') +
    box(6, 6, 104, 102, 8, bar) +
    box(12, 12, 92, 90, 4, sky) +
    outside +
    line('M58 12V102', bar, 5) +
    sprout(208, 124, 88) +
    pot({ x: 208, y: 124, rim: 38, foot: 27, high: 50 }) +
    drop(292, 92, 34) +
    drop(324, 108, 34)
  );
}

/** As a child sees it at home: what is in the pot stays hidden. */
export const pottedPlant =
  box(0, 0, 360, 280, 22, inks.sky[0]) +
  path('M0 226Q90 208 180 222T360 214V258Q360 280 338 280H22Q0 280 0 258Z', inks.leaf[0]) +
  oval(180, 254, 96, 12, inks.leaf[1]) +
  sprout(180, 176, 138) +
  pot({ x: 180, y: 176, rim: 56, foot: 40, high: 78 });
