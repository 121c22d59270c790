import { inks } from '../../../pictures/palette';
import { dot, line, path } from '../../../pictures/shapes';
import type { Puff } from '../home';

const { sky, rose, violet, leaf, earth } = inks;
const around = [[-16, 4], [0, -10], [15, 2]] as const;
const three = (one: (x: number, y: number) => string) => around.map(([x, y]) => one(x, y)).join('');

/** Small pictures that rise from where something happened, around (0, 0). */
export const puffs: Readonly<Record<Puff, string>> = {
  drops: three((x, y) => path(`M${x} ${y - 10}Q${x + 9} ${y + 2} ${x} ${y + 6}Q${x - 9} ${y + 2} ${x} ${y - 10}Z`, sky[2])),
  smoke: three((x, y) => dot(x, y, 11, '#6C6A78', 'opacity=".7"')),
  notes: three((x, y) => dot(x, y, 5, violet[3]) + line(`M${x + 5} ${y}V${y - 17}L${x + 12} ${y - 14}`, violet[3], 3)),
  hearts: three((x, y) => path(`M${x} ${y + 8}C${x - 16} ${y - 4} ${x - 5} ${y - 14} ${x} ${y - 5}C${x + 5} ${y - 14} ${x + 16} ${y - 4} ${x} ${y + 8}Z`, rose[2])),
  bubbles: three((x, y) => dot(x, y, 10, '#FFFFFF', 'opacity=".9"') + dot(x - 3, y - 3, 3, sky[1])),
  leaves: three((x, y) => path(`M${x - 9} ${y}Q${x} ${y - 12} ${x + 9} ${y}Q${x} ${y + 8} ${x - 9} ${y}Z`, leaf[2])),
  crumbs: three((x, y) => dot(x, y, 4, earth[2]) + dot(x + 7, y - 7, 3, earth[1])),
};
