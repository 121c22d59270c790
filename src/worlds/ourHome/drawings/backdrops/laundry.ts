import { inks } from '../../../../pictures/palette';
import { box, oval } from '../../../../pictures/shapes';
import { floor, framed, hangingLamp, plantShelf, paneAt } from './parts';

const { earth, honey, leaf } = inks;

export const laundryBackdrop = () => box(0, 250, 900, 145, 0, honey[0]) + floor(earth[0], earth[1]) + paneAt(440, 40, 130, 100) + plantShelf(370, 176) + framed(700, 60, 64, 52, oval(732, 86, 10, 14, leaf[2])) + oval(450, 452, 230, 28, honey[1]) + hangingLamp(340);
