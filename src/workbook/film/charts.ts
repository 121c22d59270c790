/** Films of charts, and of counts from before and after. */
import { clamp } from '../../lib/clamp';
import { sum } from '../../lib/sum';
import { inks } from '../../pictures/palette';
import { box, dot, path } from '../../pictures/shapes';
import { bead, beadTones, frame, type Tones } from '../drawing/marks';
import { paperStrip } from '../drawing/papers';
import { scrapPile, underTable } from '../drawing/scraps';
import { words, wrappedSvgText } from '../drawing/words';
import { starPath } from '../pictures/objects/star';
import { demoProgress } from './models';
import { arrival, list, paper, type Frame, type Moment } from './moment';

const chartDot = bead(0, 0, 12, beadTones.sky);
const star = path(starPath(0, 1.5, 15), inks.honey[3], 'stroke-linejoin="round"') + path(starPath(0, 0, 14), inks.honey[1]);
/** What is counted, laid out below the chart: books on their shelf, or cards in the pairs that each get a star. */
const spine = (tones: Tones, place: number) =>
  box(-5.5, -(34 + ((place * 5) % 9)), 11, 34 + ((place * 5) % 9), 2, tones[1]) + box(-5.5, -26, 11, 4, 0, tones[0]);
/**
 * One tone per row and eight spines per tone, so the book chart has room for three rows of up to
 * eight. The height rule gives eight different heights from 34 to 42, starting 34, 39, 35, 40.
 */
const spines = [beadTones.peach, beadTones.leaf, beadTones.violet].map((tones) => list(8).map((place) => spine(tones, place)));
const bookshelf = box(24, 336, 312, 8, 4, inks.earth[1]);
/**
 * Indexed by row, so the star chart has art for two rows.
 */
const cards = [box(-9, -9, 18, 18, 3, inks.sky[2]), dot(0, 0, 10, inks.peach[2])];

const twoMarks = bead(-8, 0, 4, beadTones.peach) + bead(8, 0, 4, beadTones.peach);

export function chartFilm({ scene: { mode, rows, key }, elapsed, phase, say }: Moment<'pictograph'>): Frame {
  const stars = mode === 'construct-from-table';
  // Holds at the last row when there are fewer rows than phases: two rows give 0, 1, 1.
  const marked = Math.min(phase, rows.length - 1);
  // One mark stands for key things, and a remainder gets no mark: a count of 7 with key 2 gives
  // three marks, at x 135, 190 and 245.
  const places = rows.flatMap(({ count }, row) => list(Math.floor(count / key)).map((place) => ({ row, x: 135 + 55 * place, y: 94 + 75 * row })));
  const counted = rows.flatMap(({ count }, row) => list(count).map((place) => ({ row, place })));
  // The marked row rises 6 over the first 350 ms of its turn, and a row that is no longer marked
  // is back at 0 at once. The pair of small marks below starts arriving then too, except that the
  // first row uses -1000 in place of 0, ahead of the film's start.
  const lift = (row: number) => (row === marked ? -6 * demoProgress(elapsed, 4000 * marked, 4000 * marked + 350) : 0);
  return [
    stars ? paper : paper + bookshelf,
    ...counted.map(({ row, place }, index) =>
      stars
        ? { art: cards[row]!, x: 54 + 24 * index + 9 * Math.floor(index / 2), y: 290 + lift(row) }
        : { art: spines[row]![place]!, x: 44 + 14.5 * index + 12 * row, y: 336 + lift(row) },
    ),
    box(14, 62 + 75 * marked, 332, 66, 16, inks.honey[0]),
    wrappedSvgText(stars ? say(`One star = ${key} cards`, `एक तारा = ${key} कार्ड`) : say(`One dot = ${key} books`, `एक बिंदी = ${key} किताबें`), 180, 35),
    ...rows.map(({ count }, row) => words(40, 100 + 75 * row, count, 18)),
    ...places.map(({ x, y }) => ({ art: stars ? star : chartDot, x, y })),
    ...places.map(({ row, x, y }) => row === marked && { art: twoMarks, x, y: y + 22, scale: arrival(elapsed, 4000 * marked || -1000) }),
  ];
}

export function countsFilm({ scene: { mode, numbers }, elapsed, phase, say }: Moment<'data-and-cause'>): Frame {
  // Decides how numbers is split: the first rows values are the before counts and the rest the
  // after counts, so a table needs six numbers.
  const rows = mode === 'one-pair' ? 1 : mode === 'table' ? 3 : 2;
  const [before, after] = [numbers.slice(0, rows), numbers.slice(rows)];
  const rowAt = (third: number) => clamp(third, 0, rows - 1);
  // The frame slides from the previous phase's row to this one's in 350 ms. Clamping makes both
  // ends row 0 in phase 0, so it starts at rest; with two rows it also rests in phase 2.
  const marked = rowAt(phase - 1) + (rowAt(phase) - rowAt(phase - 1)) * demoProgress(elapsed, 4000 * phase, 4000 * phase + 350);
  const totals = `${sum(before)} / ${sum(after)}`;
  return [
    paper,
    words(100, 35, say('Before', 'पहले'), 18) + words(260, 35, say('After', 'बाद'), 18),
    ...list(rows).map((row) => {
      // Strips are 8 wide per thing counted. The after column starts 160 to the right, so a before
      // count of 20 would already touch it.
      const y = 60 + 65 * row;
      return (
        paperStrip(45, y, 8 * before[row]!, 22, 'rose') +
        paperStrip(205, y, 8 * after[row]!, 22, 'leaf') +
        words(35, y + 18, before[row]!, 14) +
        words(193, y + 18, after[row]!, 14)
      );
    }),
    { art: frame(0, 0, 312, 40, 12), x: 18, y: 52 + 65 * marked },
    rows === 2 && scrapPile(42, sum(before)) + scrapPile(202, sum(after)),
    rows === 1 && underTable(100, 135, before[0]!) + underTable(260, 135, after[0]!),
    phase === 2 && wrappedSvgText(say(`${totals}; check other conditions`, `${totals}; दूसरी बातें भी जाँचो`), 180, 310, 15),
  ];
}
