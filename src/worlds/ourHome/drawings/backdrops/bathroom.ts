import { inks } from '../../../../pictures/palette';
import { oval } from '../../../../pictures/shapes';
import { floor, plantShelf, paneAt } from './parts';

const { sky, cream, teal } = inks;

export const bathroomBackdrop = () => floor(sky[0], sky[1]) + paneAt(120, 50, 90, 90) + oval(580, 130, 56, 68, cream[0]) + oval(580, 130, 46, 58, sky[0]) + plantShelf(770, 165) + oval(560, 452, 110, 20, teal[1]);
