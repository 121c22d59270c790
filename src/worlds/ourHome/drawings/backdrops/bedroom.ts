import { inks } from '../../../../pictures/palette';
import { oval } from '../../../../pictures/shapes';
import { floor, framed, hangingLamp, plantShelf, paneAt } from './parts';

const { earth, violet } = inks;

export const bedroomBackdrop = () => floor(earth[0], earth[1]) + paneAt(330, 70, 130, 120) + framed(130, 96, 64, 52, '') + framed(210, 96, 64, 52, '') + plantShelf(640, 170) + oval(450, 450, 250, 34, violet[1]) + hangingLamp(550);
