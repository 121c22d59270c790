/** The ground between the houses and the child. */
import { dot, oval, path } from '../../../pictures/shapes';

/** Stretched over the whole ground, however wide or high that is. */
const road = (grass: string) => `<svg viewBox="0 0 100 100" preserveAspectRatio="none">${[
  path('M0 0H38Q30 40 -14 100H0Z', grass, 'opacity=".16"'),
  path('M100 0H62Q70 40 114 100H100Z', grass, 'opacity=".16"'),
  path('M0 0H30Q20 34 0 58Z', grass, 'opacity=".12"'),
  path('M100 0H70Q80 34 100 58Z', grass, 'opacity=".12"'),
  path('M38 0H62Q70 40 114 100H-14Q30 40 38 0Z', '#FFFFFF', 'opacity=".35"'),
].join('')}</svg>`;

const tuft = (grass: string) =>
  oval(2, 0, 17, 2.6, '#3F2A38', 'opacity=".1"') +
  path('M-6 0Q-8 -11 -17 -15Q-6 -14 -3 -6Q-4 -17 -8 -24Q2 -17 2 -6Q5 -16 13 -19Q7 -12 7 0Z', grass) +
  path('M1 0Q4 -9 13 -13Q8 -7 9 0Z', '#3F2A38', 'opacity=".12"');

const marigolds = (grass: string) =>
  tuft(grass) + [[-9, -19], [3, -24], [11, -15]].map(([x, y]) => dot(x!, y!, 4.2, '#F2A33A') + dot(x! - 0.8, y! - 0.8, 2.2, '#F9C66B')).join('');

const pebbles = () => oval(0, -1.6, 6, 2.8, '#FFFFFF', 'opacity=".8"') + oval(9, -0.8, 3.6, 1.9, '#FFFFFF', 'opacity=".65"');

/** What grows beside the road, in percent of the ground: the nearer, the larger. */
const growing = [
  [7, 13, tuft], [22, 11, marigolds], [80, 9, tuft], [94, 12, marigolds], [14, 24, pebbles], [4, 36, marigolds], [90, 30, tuft], [97, 52, marigolds], [6, 62, tuft], [88, 60, pebbles], [3, 93, marigolds], [95, 90, tuft],
] as const;

export const groundArt = (grass: string) => `<svg xmlns="http://www.w3.org/2000/svg">${road(grass)}${growing
  .map(([x, y, plant]) => `<svg x="${x}%" y="${y}%" overflow="visible"><g transform="scale(${(0.5 + y / 80).toFixed(2)})" opacity=".7">${plant(grass)}</g></svg>`)
  .join('')}</svg>`;
