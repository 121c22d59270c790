import { inks } from '../../../../pictures/palette';
import { dot, line, oval } from '../../../../pictures/shapes';
import { floor, framed, paneAt } from './parts';

const { earth, teal, leaf, honey } = inks;

export const commonRoomBackdrop = () => floor(earth[0], earth[1]) + paneAt(655, 78, 118, 126) + framed(150, 110, 64, 52, '') + line('M850 396V300', earth[3], 6) + dot(850, 280, 34, leaf[2]) + dot(830, 300, 22, leaf[1]) + oval(450, 452, 320, 32, teal[1]) + oval(450, 452, 270, 24, honey[0]);
