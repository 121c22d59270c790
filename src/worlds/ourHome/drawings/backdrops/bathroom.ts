/** Tiles up to the shoulder, a brass mirror, and a bucket with its mug for whoever likes that best. */
import { inks } from '../../../../pictures/palette';
import { box, line, oval, path } from '../../../../pictures/shapes';
import { fills } from '../patterns';
import { casement, potted, shade, shelf, sunlight, tiles } from './parts';

const { cream, honey, peach, teal, leaf, rose } = inks;

/**
 * The shadow comes first, shifted by three; each later oval leaves a rim of the one before.
 */
const mirror = oval(583, 112, 58, 68, shade) + oval(580, 108, 58, 67, honey[3]) + oval(579, 106, 56, 65, honey[1]) + oval(580, 108, 46, 55, '#D6EEF4') + path('M547 133L590 56Q602 60 608 68L562 152Q552 145 547 133Z', '#FFFFFF', 'opacity=".6"');

/**
 * The handle is painted before the body, which hides its ends at 366. The water covers the rim,
 * and the mug comes last so that it hangs in front of both.
 */
const bucket = oval(692, 397, 24, 4, shade) + line('M672 366Q692 342 712 366', '#B5BFC8', 3) + path('M670 364H714L708 394Q707 397 704 397H680Q677 397 676 394Z', teal[3]) + path('M670 364H706L700 397H680Q677 397 676 394Z', teal[2]) + oval(692, 364, 22, 5, '#8FCDEB') + path('M696 350H716V362Q716 366 712 366H700Q696 366 696 362Z', peach[2]) + line('M716 353q8 1 4 9', peach[2], 4);

/**
 * The wall tiles end at 176 + 219 = 395, where the floor begins. Each of the 30 diamonds is 16
 * wide in a step of 30, so the last runs from 877 to 893 and stays inside the 900.
 */
export const bathroomBackdrop = () =>
  box(0, 176, 900, 219, 0, fills.bathroomTiles) + box(0, 168, 900, 11, 3, teal[1]) + path(Array.from({ length: 30 }, (_, index) => `M${index * 30 + 7} 173.5l8 -4l8 4l-8 4Z`).join(''), cream[0]) +
  tiles('#F4F7F2', '#B9DCD7', 50) + sunlight(120, 110) + casement(124, 48, 82, 84) + mirror + shelf(714, 166, 144) + potted(828, 166, 0.95, 'trailing', [rose[1], rose[2]]) + bucket +
  oval(560, 452, 112, 17, leaf[2]) + oval(560, 450, 108, 15, leaf[1]) + oval(560, 450, 86, 10, leaf[0]) + line('M500 450H620', leaf[1], 3, 'stroke-dasharray="2 10"');
