/** Words for sizes need something to be measured against: the one that is meant has all the colour. */
import { animalAt } from '../objects/animals';
import { dot, line } from '../shapes';

const elephant = animalAt('elephant', 49, 46, 0.7);

export const big = `<g opacity=".45">${animalAt('ant', 92, 90, 0.09)}</g>${elephant}`;

export const tiny =
  `<g opacity=".24">${elephant}</g>` +
  dot(78, 79, 18, '#FFF1C9') +
  line('M56 69L50 65M66 58L63 51M85 56L87 49', '#FBC95A', 3.2) +
  animalAt('ant', 77, 80, 0.2);
