/** What several rooms have: a paneAt, a lamp, a shelf with a plant, a picture on the wall. */
import { inks } from '../../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../../pictures/shapes';

const { earth, cream, sky, leaf, honey, peach } = inks;

export const floor = (tone: string, edge: string) => box(0, 395, 900, 105, 0, tone) + box(0, 390, 900, 9, 0, edge);

export const paneAt = (x: number, y: number, width = 120, height = 110) =>
  box(x, y, width, height, 8, cream[0]) + box(x + 8, y + 8, width - 16, height - 16, 4, sky[1]) + oval(x + width * 0.7, y + height - 18, width * 0.2, 12, leaf[1]) + line(`M${x + width / 2} ${y + 8}V${y + height - 8}M${x + 8} ${y + height / 2}H${x + width - 8}`, cream[0], 5);

export const hangingLamp = (x: number) => line(`M${x} 0V44`, earth[3], 3) + path(`M${x - 26} 66Q${x - 22} 42 ${x} 42Q${x + 22} 42 ${x + 26} 66Z`, honey[2]) + oval(x, 66, 20, 5, honey[0]);

export const plantShelf = (x: number, y: number) => box(x - 34, y, 68, 7, 3, earth[2]) + path(`M${x - 12} ${y - 22}H${x + 12}L${x + 8} ${y}H${x - 8}Z`, peach[2]) + dot(x - 9, y - 30, 11, leaf[2]) + dot(x + 9, y - 32, 12, leaf[1]);

export const framed = (x: number, y: number, inside: string) => box(x, y, 64, 52, 5, earth[2]) + box(x + 6, y + 6, 52, 40, 2, cream[0]) + inside;
