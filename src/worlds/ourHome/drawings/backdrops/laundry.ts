/** Sunny and a little soapy: folded saris on the chest, a bucket under the shelf. */
import { inks } from '../../../../pictures/palette';
import { box, oval, path } from '../../../../pictures/shapes';
import { casement, dhurrie, framed, hangingLamp, portrait, potted, printed, shade, shelf, sunlight, tiles, wainscot } from './parts';

const { earth, honey, teal, rose, violet, sky } = inks;

/**
 * Rows count from the bottom. `as const` keeps the row a number and the tone a string, so neither
 * needs converting.
 */
const saris = [[0, rose[2]], [1, honey[1]], [2, teal[2]], [3, violet[2]]] as const;
/**
 * Each sari is 4 narrower and starts 2 further right, which keeps the pile centred: row 0 runs
 * from 700 to 784, row 3 from 706 to 778. The border stays 6 from the right edge in each row.
 */
const folded = saris.map(([row, tone]) => box(700 + row * 2, 279 - row * 12, 84 - row * 4, 12, 5, tone) + path(`M${772 - row * 2} ${279 - row * 12}h6v12h-6Z`, honey[0])).join('');

/**
 * The shadow at 397 must follow `tiles`, which would paint over it. The pot's foot, 133, is the
 * height of its shelf.
 */
export const laundryBackdrop = () =>
  wainscot(252, '#BBDDE2', '#CBE8EB') + tiles('#F2DDBB', '#E6C79C') + sunlight(470, 150) + oval(760, 397, 84, 5, shade) +
  casement(446, 38, 120, 92) + printed(440, 32, 132, 24, sky[2]) + shelf(172, 133, 170) + shelf(334, 176, 68) + potted(320, 133, 0.72, 'upright', [rose[2], rose[3]]) + framed(668, 54, 64, 70, portrait.leaf) + framed(752, 70, 58, 50, portrait.boat, teal[2]) + hangingLamp(380, [teal[2], teal[3]], 40) +
  folded + path('M806 292V268Q806 262 812 262H822Q828 262 828 268V292Z', sky[3]) + path('M812 262V254H822V262Z', earth[0]) + box(809, 272, 16, 11, 2, honey[0]) + dhurrie(452, 428, 420, [sky[2], honey[0], rose[2]]);
