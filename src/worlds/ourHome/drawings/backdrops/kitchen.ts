import { inks } from '../../../../pictures/palette';
import { box, line, oval } from '../../../../pictures/shapes';
import { floor, hangingLamp, plantShelf, paneAt } from './parts';

const { earth, peach, cream, honey, leaf } = inks;

/** The table and chair of the kitchen; what is put there stands on them. */
const tableAndChair = box(600, 400, 190, 12, 5, peach[3]) + line('M620 412V482M770 412V482', peach[3], 9) + box(816, 432, 60, 9, 4, leaf[3]) + line('M822 440V482M870 440V482M870 432V380', leaf[3], 7) + oval(690, 488, 110, 5, 'rgba(46,42,59,.14)');

export const kitchenBackdrop = () => box(166, 170, 704, 92, 0, cream[0]) + floor(peach[0], peach[1]) + paneAt(190, 40, 120, 110) + hangingLamp(370) + plantShelf(620, 190) + box(166, 257, 704, 14, 4, earth[1]) + box(166, 268, 704, 5, 2, honey[3]) + tableAndChair;
