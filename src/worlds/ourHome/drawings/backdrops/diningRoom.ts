import { inks } from '../../../../pictures/palette';
import { box } from '../../../../pictures/shapes';
import { floor, framed, hangingLamp, paneAt } from './parts';

const { earth, peach } = inks;

export const diningRoomBackdrop = () => box(0, 260, 900, 135, 0, peach[0]) + floor(earth[0], earth[1]) + paneAt(270, 50, 320, 120) + framed(650, 70, 64, 52, '') + hangingLamp(330) + hangingLamp(540) + box(740, 318, 136, 78, 8, earth[2]);
