/** Charts to read, and counts from before and after. */
import { inks } from '../../pictures/palette';
import { box, dot, line } from '../../pictures/shapes';
import { bead, beadTones } from '../drawing/marks';
import { underTable } from '../drawing/scraps';
import { words } from '../drawing/words';
import type { Drawn } from './drawn';

/**
 * Keyed by the exact English label; a label that is not listed appears in English in both
 * languages.
 */
const rowLabels: Readonly<Record<string, string>> = {
  'Square cards': 'चौकोर कार्ड',
  'Circle cards': 'गोल कार्ड',
  Storybooks: 'कहानियाँ',
  'Poem books': 'कविताएँ',
  'Fact books': 'तथ्य',
};

const rowTints = [inks.sky[0], inks.honey[0], inks.leaf[0]];

/** They overlap a little, and are still to be counted. */
const rimmed = (x: number, y: number) => dot(x, y, 10.5, '#FFFFFF') + bead(x, y, 9, beadTones.sky);

/** It waits for the stars. */
const emptyChart =
  box(60, 194, 240, 80, 8, inks.earth[1]) +
  box(60, 190, 240, 80, 8, '#FFFFFF') +
  line('M92 202V256H284', inks.violet[1], 4) +
  line('M92 229H276', inks.cream[3], 2.5, 'stroke-dasharray="5 7"') +
  [75, 285].map((x) => dot(x, 201, 4.5, inks.rose[2])).join('');

/**
 * Draws one band per row under a key. Normally a row holds symbols worth two each;
 * construct-from-table writes the plain count instead and adds an empty chart below.
 */
export function pictograph({ scene: { mode, rows }, say }: Drawn<'pictograph'>) {
  const counted = mode === 'construct-from-table';
  const key = counted ? say('★ = 2 cards', '★ = 2 कार्ड') : say('● = 2 books', '● = 2 किताबें');
  const shown = rows.map(({ label, count }, row) => {
    // Bands are 62 high and 72 apart, so 10 remains between them. The second ends at y 168, above
    // the empty chart at 190; a third would run into it.
    const y = 70 + 72 * row;
    // One symbol stands for two, so counts need to be even: 8 gives four symbols, but 7 gives
    // three, just like 6. After ten symbols a new line starts 16 lower.
    const symbols = Array.from({ length: Math.floor(count / 2) }, (_, place) => rimmed(210 + 14 * (place % 10), y - 5 + 16 * Math.floor(place / 10)));
    return (
      box(14, y - 36, 332, 62, 16, rowTints[row % 3]!) +
      words(90, y, say(label, rowLabels[label] ?? label)) +
      (counted ? words(260, y, count) : symbols.join(''))
    );
  });
  return words(180, 26, key) + shown.join('') + (counted ? emptyChart : '');
}

/**
 * The tinted sheet lies 3 below the white one, so a coloured edge shows along the bottom.
 */
const note = (x: number, y: number, after: boolean) =>
  box(x - 34, y - 27, 68, 46, 8, after ? inks.leaf[1] : inks.peach[1]) + box(x - 34, y - 30, 68, 46, 8, '#FFFFFF');

export function beforeAndAfter({ scene: { mode, numbers }, say }: Drawn<'data-and-cause'>) {
  const [before, after] = [say('Before', 'पहले'), say('After', 'बाद')];
  // Here numbers holds one value before and one after; each is written on its note and also handed
  // to underTable.
  if (mode === 'one-pair') {
    const side = (x: number, title: string, value: number, later: boolean) =>
      box(x - 80, 22, 160, 240, 20, later ? inks.leaf[0] : inks.peach[0]) +
      note(x, 110, later) +
      words(x, 50, title) +
      words(x, 110, value) +
      underTable(x, 150, value);
    return side(90, before, numbers[0]!, false) + side(270, after, numbers[1]!, true);
  }
  // Both backgrounds share one height. They must come first in the joined string, or they would
  // cover the words and dots.
  const halves = (tops: readonly [number, number], high: number) =>
    box(8, tops[0], 344, high, 18, inks.peach[0]) + box(8, tops[1], 344, high, 18, inks.leaf[0]);
  if (mode === 'table') {
    // The first three values belong to before and the rest to after. Place 4 lands in the middle
    // of the lower half, at x 180, y 200.
    const values = numbers.map((value, place) => {
      const [x, y] = [70 + 110 * (place % 3), 80 + 120 * Math.floor(place / 3)];
      return note(x, y, place >= 3) + words(x, y, value);
    });
    return halves([8, 128], 106) + words(180, 30, before) + words(180, 150, after) + values.join('');
  }
  // Four clusters in two columns: 0 and 1 are before, 2 and 3 after. Cluster 3 starts at x 200, y
  // 210. Rows of ten are 16 apart, so 30 dots fit in a half, and a fourth row would sit on its
  // lower edge.
  const scraps = numbers.flatMap((count, cluster) => {
    const [x, y] = [25 + 175 * (cluster % 2), 92 + 118 * Math.floor(cluster / 2)];
    return Array.from({ length: count }, (_, place) =>
      bead(x + 14 * (place % 10), y + 16 * Math.floor(place / 10), 4, cluster < 2 ? beadTones.peach : beadTones.leaf),
    );
  });
  return (
    halves([36, 154], 104) +
    words(180, 20, say('One dot = one scrap', 'एक बिंदी = एक कागज़ का टुकड़ा')) +
    words(180, 56, before) +
    words(180, 174, after) +
    scraps.join('')
  );
}
