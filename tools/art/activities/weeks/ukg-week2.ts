/** A cloth bag that shows corners, and two spoons that look the same. */
import { inks } from '../../../../src/pictures/palette';
import { dot, line, oval, path } from '../../../../src/pictures/shapes';
import { at } from '../../shapes';
import { moment, table } from '../places';

/**
 * Draws three table scenes straight from shapes, without helpers of its own. Each scene starts
 * with the tabletop, adds shadows or large forms, and ends with highlights and seams, since later
 * markup covers earlier markup. The lighter side of a bag is a second path that reuses the outer
 * left outline of the first.
 */
const { rose, honey } = inks;

/**
 * The two spoons come from one template mapped over x = 100 and x = 250, so a change to the
 * drawing reaches both and they stay identical. In the shaken bag, the swing marks stand outside
 * the call to at, so they do not tilt with the bag.
 */
export default {
  'secret-bag': moment(
    table('#E7DCF8') + oval(180, 162, 96, 9, '#2E2A3B', 'opacity=".13"') + path('M164 44Q150 22 142 14Q162 20 172 12Q182 22 194 11Q200 20 216 14Q206 26 196 44Z', rose[2]) +
      path('M164 44H196Q212 60 258 64Q268 66 266 78L262 152Q262 162 252 162H106Q96 162 96 152L94 78Q92 66 102 64Q150 60 164 44Z', rose[2]) + path('M164 44H186Q176 62 150 72Q122 80 118 96L116 150Q116 160 106 162Q96 162 96 152L94 78Q92 66 102 64Q150 60 164 44Z', rose[1]) +
      line('M256 76L238 90M254 150L236 140M120 78L134 92M122 148L136 138', '#A5435C', 4) + line('M160 46H200', honey[1], 8) + line('M198 48Q214 56 210 70', honey[1], 5),
  ),
  'shaken-bag': moment(
    table('#E7DCF8') + at(180, 96, path('M-14 -40Q-30 -58 -36 -68Q-18 -62 -8 -72Q2 -60 14 -70Q22 -62 38 -68Q24 -54 14 -40Z', rose[2]) + path('M-14 -40H14Q30 -20 50 2Q66 34 44 58Q20 70 -20 66Q-58 62 -58 30Q-52 0 -14 -40Z', rose[2]) + path('M-14 -40H6Q-14 -16 -28 8Q-40 40 -24 66Q-58 62 -58 30Q-52 0 -14 -40Z', rose[1]) + line('M-18 -40H18', honey[1], 8), 1, 14) +
      line('M92 62q-14 26 0 52M74 70q-10 18 0 36M268 62q14 26 0 52M286 70q10 18 0 36', '#8D70CB', 5),
  ),
  'two-spoons': moment(table('#CFEBE4') + [100, 250].map((x) => oval(x, 150, 62, 7, '#2E2A3B', 'opacity=".13"') + line(`M${x + 24} 118L${x + 88} 82`, '#8D94A8', 12) + line(`M${x + 24} 115L${x + 86} 80`, '#C8CEDB', 6) + oval(x - 8, 128, 50, 24, '#8D94A8') + oval(x - 9, 126, 46, 21, '#C8CEDB') + path(`M${x - 48} 124Q${x - 30} 92 ${x - 6} 90Q${x + 20} 94 ${x + 31} 124Q${x - 8} 140 ${x - 48} 124Z`, '#FFFFFF') + [[-26, 114], [-10, 102], [6, 112], [-14, 122], [16, 120]].map(([dx, y]) => dot(x + dx!, y!, 2, '#D5DDE7')).join('')).join('')),
};
