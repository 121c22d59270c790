import { inks } from '../../../../pictures/palette';
import { box, path } from '../../../../pictures/shapes';
import { floor, framed, hangingLamp, plantShelf, paneAt } from './parts';

const { earth, sky, rose, honey, leaf, violet } = inks;

export const playLoftBackdrop = () => box(0, 290, 900, 105, 0, sky[0]) + floor(earth[0], earth[1]) + paneAt(250, 80, 110, 110) + paneAt(470, 80, 110, 110) + hangingLamp(420) + plantShelf(680, 180) + framed(780, 110, 64, 52, '') + Array.from({ length: 10 }, (_, flag) => path(`M${40 + flag * 84} 22h44l-22 34Z`, [rose[2], honey[1], leaf[1], violet[1]][flag % 4]!)).join('');
