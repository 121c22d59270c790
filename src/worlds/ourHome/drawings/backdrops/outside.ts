/** What an upright phone sees above the roof and below the floor. */
import { inks } from '../../../../pictures/palette';
import { box, oval, path } from '../../../../pictures/shapes';
import { houseWidth } from '../../rooms';

const { sky, earth, peach } = inks;

export const outsideBackdrop = () =>
  box(-50, -760, houseWidth + 100, 300, 0, sky[0]) + path(`M-30 -500L60 -590H${houseWidth - 60}L${houseWidth + 30} -500Z`, peach[2]) + oval(700, -660, 70, 20, '#FFFFFF') + oval(2500, -680, 90, 22, '#FFFFFF') + box(-50, 500, houseWidth + 100, 260, 0, earth[2]) + box(-50, 500, houseWidth + 100, 22, 0, earth[3]);
