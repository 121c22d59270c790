/** Marigolds over the window, cool water in the clay pot, a sideboard with the good tumblers. */
import { inks } from '../../../../pictures/palette';
import { at, box, dot, line, oval, path } from '../../../../pictures/shapes';
import { fills } from '../patterns';
import { boards, casement, framed, hangingLamp, printed, shade, sunlight, toran, wainscot } from './parts';

const { earth, honey, leaf, teal, cream, peach } = inks;

/**
 * Stand first, pot over it. Pot and tumbler are each drawn twice, and the second, narrower shape
 * leaves a strip of the other tone on the right as the shaded side.
 */
const waterPot =
  oval(108, 397, 50, 6, shade) + line('M84 372L76 394M132 372L140 394', earth[3], 7) + box(70, 364, 76, 9, 4, earth[2]) + path('M92 302H124Q122 312 130 318Q150 332 144 350Q138 366 108 366T72 350Q66 332 86 318Q94 312 92 302Z', peach[3]) + path('M92 302H112Q112 312 116 318Q130 334 124 350Q118 362 100 364Q76 362 72 350Q66 332 86 318Q94 312 92 302Z', '#D47A55') +
  line('M76 334Q104 342 140 334', '#F3B591', 3, 'stroke-dasharray="1 8"') + box(86, 297, 44, 7, 3, '#D47A55') + path('M96 276H120L116 297H100Z', honey[1]) + path('M112 276H120L116 297H110Z', honey[2]);

/**
 * The tumblers stand at 376, the floor of the left compartment (334 + 42). The top board comes
 * last and hides the upper edge of the body.
 */
const sideboard =
  oval(808, 398, 76, 6, shade) + line('M752 380V394M864 380V394', earth[3], 9) + box(740, 326, 136, 58, 6, '#9A623A') + box(746, 334, 58, 42, 4, '#7A5140') + box(812, 334, 58, 42, 4, fills.weave) +
  path('M752 376V352H764V376ZM767 376V346H777V376Z', teal[1]) + path('M780 376V356H800V376Z', honey[2]) + path('M780 362H800V366H780Z', cream[0]) + box(734, 320, 148, 9, 4, '#DDA067');

/**
 * Without a fill, so that a ring does not cover what lies inside it. Its height is an eighth of
 * its width, which lays it flat on the floor: 272 gives 34, close to the 35 of the mat.
 */
const ring = (across: number, tone: string, more: string) => oval(431, 444, across, across * 0.125, 'none', `stroke="${tone}" ${more}`);
const jute = oval(431, 446, 292, 36, '#B98450') + oval(431, 444, 290, 35, '#E9C78F') + ring(272, '#C9965A', 'stroke-width="4" stroke-dasharray="10 5"') + ring(236, teal[2], 'stroke-width="7"') + ring(206, '#D3A468', 'stroke-width="3" stroke-dasharray="10 5"') + ring(120, '#D3A468', 'stroke-width="3" stroke-dasharray="10 5"');

/**
 * Drawn around its own origin, because `framed` sets a picture by its middle.
 */
const peacock = path('M-14 14Q-26 -12 0 -18Q20 -10 12 14Z', teal[1]) + line('M-10 2h.1M0 -8h.1M8 2h.1M-1 4h.1', honey[2], 5) + path('M-6 18Q-8 2 2 0Q10 6 6 18Z', teal[3]) + dot(3, -3, 4.4, teal[3]) + path('M7 -4l6 2l-6 2Z', honey[2]);

/**
 * Window, lamps and garland belong together: the window's middle is 276 + 154 = 430, and the lamps
 * hang 216 to either side of it. Twenty pieces of garland end at 276 + 19 * 16 = 580, just within
 * the window's right edge at 584. Whoever moves one has to move the others.
 */
export const diningRoomBackdrop = () =>
  wainscot(262, '#F9D9C0', '#FCE5D2') + boards('#E2B184', '#DAA475', '#C58E60') + sunlight(300, 250) +
  casement(276, 56, 308, 108, 3) + printed(252, 46, 50, 128, leaf[1]) + printed(558, 46, 50, 128, leaf[1]) + line('M246 46H614', earth[3], 6) + toran(276, 50, 20) +
  hangingLamp(214, [honey[1], honey[2]], 40) + hangingLamp(646, [honey[1], honey[2]], 40) + framed(688, 82, 80, 70, at(0, 2, peacock, 1.3)) + waterPot + sideboard + jute;
