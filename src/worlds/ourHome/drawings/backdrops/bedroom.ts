/** Printed paper on the wall, a tin trunk on the wardrobe, and books within reach of the bed. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { fills } from '../patterns';
import { boards, casement, framed, hangingLamp, portrait, potted, printed, roundRug, shade, shelf, skirting, sunlight } from './parts';

const { earth, cream, honey, rose, sky, teal, violet } = inks;

/**
 * The lighter face is 6 narrower and 4 lower than the dark box beneath, which leaves a shaded
 * side. The right brass corner ends at 842, the edge of that face, not of the whole trunk.
 */
const trunk = box(764, 172, 84, 38, 5, sky[3]) + box(764, 172, 78, 34, 5, sky[2]) + path('M764 186H842V190H764Z', sky[3]) + box(796, 182, 14, 13, 3, honey[1]) + path('M764 177q0 -5 5 -5h7v9h-12ZM842 177q0 -5 -5 -5h-7v9h12Z', honey[1]);

/** The alarm clock has its own small place. */
const stool = oval(484, 397, 32, 5, shade) + line('M464 356L459 394M504 356L509 394M466 378H502', earth[3], 6) + box(450, 347, 68, 11, 5, '#DDA067') + box(450, 354, 68, 4, 2, '#9A623A');

/** On the chest: a small mirror and an elephant of brass. */
const keepsakes = box(612, 246, 40, 45, 19, honey[3]) + box(616, 250, 32, 37, 15, '#D9EEF7') + path('M620 276L638 254h6L624 281Z', '#FFFFFF') + at(690, 291, path('M-17 0V-16Q-16 -27 -2 -27H6Q18 -26 17 -12Q17 0 23 -2V2Q12 4 11 -9H9V0H2V-8H-8V0Z', honey[2]) + path('M3 -24q-9 3 -5 14q9 -2 9 -12Z', honey[3]) + dot(11, -18, 1.6, earth[3]) + path('M-12 -25H0V-16H-12Z', rose[2]));

/**
 * One path for each colour, not for each book. All feet are at 170, the height given to the shelf.
 */
const books = path('M600 170V146H610V170ZM636 170V150H645V170Z', rose[2]) + path('M612 170V140H622V170Z', teal[2]) + path('M624 170V148H634V170Z', honey[1]);

/**
 * The order matters at the window: the curtains cover its sides by 20 each (318 to 358 over a
 * frame that starts at 338), and the rod hides their upper edge at 56. The rug comes after the
 * sunlight and covers it where they meet.
 */
export const bedroomBackdrop = () =>
  box(0, 0, 900, 395, 0, fills.wallpaper) + skirting(cream[0]) + boards('#D9A97F', '#D09C70', '#B98257') + sunlight(300, 150) +
  framed(118, 92, 66, 58, portrait.sun, honey[2]) + framed(200, 104, 58, 50, portrait.heart, teal[2]) +
  casement(338, 68, 120, 112) + printed(318, 56, 40, 138, violet[1]) + printed(438, 56, 40, 138, violet[1]) + line('M312 56H484', earth[3], 6) +
  shelf(590, 170, 110) + books + potted(674, 170, 0.9, 'trailing', [teal[2], teal[3]]) + hangingLamp(548, [rose[1], rose[2]]) + trunk + stool + keepsakes + roundRug(400, 448, 250, [rose[2], cream[1], teal[1], cream[0]]);
