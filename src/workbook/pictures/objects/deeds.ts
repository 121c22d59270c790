/** Moments of a little story: a book is taken and opened, a paper is laid down and drawn on, a toy goes into its box. */
import { inks } from '../../../pictures/palette';
import { box, dot, line, oval, path } from '../../../pictures/shapes';
import { teddyHead } from './figures';

/**
 * The top begins at 62, but the book of `pick-book` ends at 56 and its shadow lies at 62. That
 * gap, with the arrow, shows the book being lifted.
 */
const table = box(4, 62, 92, 14, 6, inks.earth[1]) + box(4, 70, 92, 6, 3, inks.earth[2]) + line('M16 76V92M84 76V92', inks.earth[2], 8);

/**
 * Both paper pictures use this sheet and `tableTop`, so the paper lies in the same place before
 * and after the drawing.
 */
const sheet = path('M26 24L84 20L90 64L18 68Z', inks.cream[3]) + path('M25 21L83 17L88 61L17 65Z', '#FFFFFF');
const tableTop = box(3, 12, 94, 76, 12, inks.earth[2]) + box(3, 10, 94, 74, 12, inks.earth[1]) + line('M12 26H30M70 76H88M10 74H22', inks.earth[0], 2.6, 'opacity=".6"');

/**
 * The order hides things: the front is painted over `inside`, and the lid over both. The teddy
 * head in `toy-in-box` reaches down to about 55.5, so the front, which starts at 50, covers its
 * chin and it seems to sit in the chest.
 */
const chest = (lid: string, inside: string) =>
  oval(50, 93, 42, 4, '#2E2A3B', 'opacity=".12"') +
  inside +
  path('M10 50H90L85 84Q84 91 77 91H23Q16 91 15 84Z', inks.teal[2]) +
  path('M74 50H90L85 84Q84 91 77 91H64Q73 74 74 50Z', inks.teal[3]) +
  path('M41 62C36 57 29 63 33 69L41 77L49 69C53 63 46 57 41 62Z', inks.honey[1]) +
  lid;

/**
 * The keys are the names that the LKG03 steps in `orders.ts` use in pairs, so rename them in both
 * places. Each value is a whole picture. The two pictures of a pair share their table, sheet or
 * chest where they can, so that the deed is what changes.
 */
export const deeds: Readonly<Record<string, string>> = {
  'open-book':
    oval(50, 84, 44, 4, '#2E2A3B', 'opacity=".12"') +
    path('M3 28Q26 18 50 28Q74 18 97 28V80Q74 72 50 82Q26 72 3 80Z', inks.sky[3]) +
    path('M8 24Q30 13 50 25V77Q30 66 8 74Z', inks.cream[0]) +
    path('M92 24Q70 13 50 25V77Q70 66 92 74Z', inks.cream[2]) +
    line('M50 25V77', inks.cream[3], 3) +
    dot(29, 38, 9, inks.honey[1]) +
    path('M14 60Q22 48 30 56Q37 48 44 62Q30 56 14 60Z', inks.leaf[2]) +
    line('M60 36Q71 31 84 35M60 47Q71 42 84 46M60 58Q69 54 78 56', inks.earth[1], 3.4),
  'pick-book':
    table +
    oval(50, 62, 26, 3, '#2E2A3B', 'opacity=".18"') +
    path('M22 46Q22 40 28 40H78V56H28Q22 56 22 50Z', inks.sky[3]) +
    box(26, 43, 52, 9, 2, inks.cream[0]) +
    line('M30 47.5H77', inks.cream[3], 1.8) +
    path('M22 44Q22 36 30 36H78Q80 36 80 38V41H28Q22 41 22 46Z', inks.sky[2]) +
    line('M50 30V14', inks.peach[2], 9) +
    path('M50 1L66 17Q67 20 63 20H37Q33 20 34 17Z', inks.peach[2], `stroke="${inks.peach[2]}" stroke-width="3" stroke-linejoin="round"`),
  'place-paper': tableTop + sheet,
  'draw-paper':
    tableTop +
    sheet +
    line('M47 28L64 50L33 52Z', inks.rose[2], 4) +
    path('M64 50L67 42L73 46Z', inks.earth[1]) +
    path('M67 42L86 8Q89 4 93 7Q97 9 94 13L73 46Z', inks.honey[1]) +
    path('M70 44L91 7Q92 6.4 93 7Q97 9 94 13L73 46Z', inks.honey[2]) +
    dot(64.8, 48.6, 1.8, inks.rose[3]),
  'toy-in-box': chest(line('M10 51H90', inks.teal[1], 7), path('M14 40H86L90 52H10Z', inks.teal[3]) + teddyHead(50, 33, 0.98)),
  'close-box': chest(
    path('M10 32Q10 26 16 26H84Q90 26 90 32L94 48Q95 54 89 54H11Q5 54 6 48Z', inks.honey[1]) +
      path('M78 26H84Q90 26 90 32L94 48Q95 54 89 54H74Q82 42 78 26Z', inks.honey[2]) +
      box(42, 19, 16, 9, 4, inks.honey[2]) +
      line('M18 34H50', inks.honey[0], 4),
    '',
  ),
};
