/*
 * Strews small plants, shells and sand lines over one chunk of land. flowers picks the places,
 * asks regionAt which carpet grows there, and calls a Sprig from it once or several times. The
 * random numbers start from col and row, so a chunk comes out the same whenever it is painted.
 * They are drawn in a fixed order, and one more draw changes everything after it.
 */
import { CHUNK } from '../land/plants';
import { rng, seedAt } from '../land/random';
import { regionAt } from '../land/regions';
import { ellipse, stroke, type Surface } from './shapes';

type Sprig = (surface: Surface, x: number, y: number, luck: number) => void;

const petals = (colour: string, heart: string): Sprig => (surface, x, y, luck) => {
  const size = 1.5 + luck;
  stroke(surface, [[x, y + 4], [x, y]], 0.8, '#7d9a5c');
  for (const [dx, dy] of [[-1, 0], [1, 0], [0, -0.8], [0, 0.8]] as const) ellipse(surface, x + dx * size, y + dy * size, size * 0.9, size * 0.7, colour);
  ellipse(surface, x, y, size * 0.6, size * 0.5, heart);
};

const clover: Sprig = (surface, x, y, luck) => {
  for (const [dx, dy] of [[-2.6, 0], [2.6, 0.4], [0, -2]] as const) ellipse(surface, x + dx, y + dy, 2.6 + luck, 1.8, luck > 0.5 ? '#9dba78' : '#8aac70');
};

const moss: Sprig = (surface, x, y, luck) => {
  ellipse(surface, x, y, 13 + 12 * luck, 4 + 3 * luck, '#7fa67a55');
  ellipse(surface, x - 3, y - 1, 7 + 7 * luck, 2 + 2 * luck, '#9cc08f66');
};

const shell: Sprig = (surface, x, y, luck) => {
  ellipse(surface, x, y, 3 + luck, 2, '#fbe3d3', 0.4);
  ellipse(surface, x + 0.6, y + 0.5, 1.6, 0.9, '#e3b3a0', 0.4);
};

/** Lines that the wind has drawn in the sand. */
const dune: Sprig = (surface, x, y, luck) => {
  surface.strokeStyle = '#cf9c7055';
  surface.lineWidth = 1.6;
  surface.beginPath();
  // Each line begins 5 further in on the left and ends 4 further in on the right, so the ripple
  // narrows downwards.
  for (const line of [0, 1, 2]) {
    surface.moveTo(x - 22 - 12 * luck + 5 * line, y + 6 * line);
    surface.quadraticCurveTo(x, y - 5 + 6 * line, x + 22 + 9 * luck - 4 * line, y + 6 * line);
  }
  surface.stroke();
};

const yellow = petals('#ffe08a', '#e7a24a');
const white = petals('#fffaf0', '#f0c05a');
const rose = petals('#f2a9a0', '#fff0c9');
const violet = petals('#b8a2d6', '#ffe9a8');

/** What is too small to be touched, in each habitat's own manner. */
const carpets: readonly (readonly Sprig[])[] = [
  [white, yellow, clover, clover, rose],
  [moss, moss, clover, white, violet],
  [shell, clover, violet, white],
  [dune, dune, shell, yellow],
  [moss, rose, violet, clover],
];

const sprigs = 34;

export function flowers(surface: Surface, col: number, row: number) {
  const random = rng(seedAt(col, row, 5521));
  for (let sprig = 0; sprig < sprigs; sprig++) {
    const x = (col + random()) * CHUNK;
    const y = (row + random()) * CHUNK;
    // Asked for each sprig, so a chunk on a border mixes the carpets of both regions.
    const carpet = carpets[regionAt(x, y)]!;
    // A sprig listed twice comes up twice as often: moss is two of the five in the second carpet.
    const draw = carpet[Math.floor(random() * carpet.length)]!;
    // They keep company.
    const company = draw === moss || draw === dune ? 1 : 1 + Math.floor(3.5 * random());
    // A lone sprig stays exactly at x, y, since company - 1 is 0. Four spread up to 22.5 sideways
    // and 13.5 up or down, which may cross the chunk's edge.
    for (let one = 0; one < company; one++) draw(surface, x + 15 * (random() - 0.5) * (company - 1), y + 9 * (random() - 0.5) * (company - 1), random());
  }
}
