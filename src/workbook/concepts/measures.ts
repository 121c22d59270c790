/** Tens and ones, a strip at a ruler, parts of a whole, a folded sheet. */
import { inks } from '../../pictures/palette';
import { at, box, line, oval, path } from '../../pictures/shapes';
import { bead, beadTones, tenBeads } from '../drawing/marks';
import { chikki, chikkiCut, fractionBar, paperStrip, quarterLine, ruler, sheet, unitBlock } from '../drawing/papers';
import { words } from '../drawing/words';
import type { Drawn } from './drawn';

const chalk = '#FFFDF8';

/**
 * The frame and the ledge are each drawn twice, the darker copy 4 lower, so that a thick lower
 * edge shows.
 */
const slate =
  box(14, 16, 332, 178, 14, inks.earth[2]) +
  box(14, 12, 332, 178, 14, inks.earth[1]) +
  box(24, 22, 312, 158, 8, '#3F5F5C') +
  line('M180 30V170', chalk, 3, 'opacity=".8"') +
  line('M36 84H166M194 84H324', chalk, 2, 'opacity=".45"') +
  box(40, 222, 280, 12, 5, inks.earth[2]) +
  box(40, 218, 280, 12, 5, inks.earth[1]) +
  box(76, 209, 46, 10, 5, chalk) +
  box(134, 209, 26, 10, 5, inks.rose[1]) +
  box(230, 198, 58, 21, 5, inks.sky[2]) +
  box(230, 211, 58, 8, 3, inks.cream[2]);

/**
 * Seven stripes of 42 with gaps of 6 run from x 15 to 345, beginning and ending in rose.
 */
const stripes = [0, 1, 2, 3, 4, 5, 6].map((stripe) => box(15 + 48 * stripe, 200, 42, 62, 8, stripe % 2 ? inks.cream[2] : inks.rose[1])).join('');

/** The market stall on which the loose beads lie. */
const stall = stripes + box(4, 152, 352, 50, 10, inks.leaf[0]) + box(4, 194, 352, 14, 6, inks.earth[1]);

/**
 * Table mode writes the two digits on the slate. Otherwise tens become racks of ten beads and ones
 * become loose beads.
 */
export function placeValue({ scene, say }: Drawn<'place-value'>) {
  const [tens, ones] = scene.groups;
  if (scene.mode === 'table') {
    return (
      slate +
      words(90, 65, say('Tens', 'दहाई'), 16, chalk) +
      words(270, 65, say('Ones', 'इकाई'), 16, chalk) +
      words(90, 120, tens, 16, chalk) +
      words(270, 120, ones, 16, chalk)
    );
  }
  const rack = tenBeads({ width: 100, height: 90, left: 15, top: 19, apart: 28 });
  // Racks stand 112 apart, at x 15, 127 and 239. A fourth would start at 351, almost at the right
  // edge of the drawing.
  const bundles = Array.from({ length: tens }, (_, bundle) => at(15 + 112 * bundle, 30, rack));
  const loose = Array.from({ length: ones }, (_, place) => bead(35 + 14 * (place % 10), 170 + 16 * Math.floor(place / 10), 7, beadTones.sky));
  // The stall goes between racks and loose beads, since the loose ones have to be painted on top
  // of it.
  return bundles.join('') + stall + loose.join('');
}

const scissors =
  line('M246 196L186 232M246 236L186 200', inks.night[0], 8) +
  line('M246 196L190 229.6M246 236L190 202.4', inks.cream[2], 3) +
  [195, 237].map((y) => oval(262, y, 16, 11, 'none', `stroke="${inks.rose[2]}" stroke-width="7"`)).join('');

export function strip({ scene: { start, end, mode } }: Drawn<'ruler'>) {
  // One unit is 27 wide and zero lies at x 30. A strip from 2 to 6 starts at 84 and is 108 wide:
  // the length is end minus start, not the number at its end.
  const measured = ruler({ edge: 40, y: 125, ticks: [115, 135], label: 159, size: 16 }) + paperStrip(30 + 27 * start, 50, 27 * (end - start), 33);
  if (mode === 'ruler') return measured + scissors;
  // Both rows of blocks span the same stretch, because 5 steps of 27 and 4 steps of 33.75 are both
  // 135. Six blocks follow the unit step, while five are spread out with gaps.
  const blocks = (count: number, apart: number, y: number) => Array.from({ length: count }, (_, place) => at(30 + apart * place, y, unitBlock(20)));
  return measured + paperStrip(30, 178, 162, 13) + blocks(6, 27, 194).join('') + blocks(5, 33.75, 234).join('');
}

const quarters = [75, 150, 225];

/**
 * Cuts are measured from the bar's left end at x 30, so a cut of 75 is drawn at 105.
 */
const sweetBar = (y: number, cuts: readonly number[]) => chikki(y, 62) + cuts.map((x) => at(30 + x, y, chikkiCut(62))).join('');

/**
 * Bars are 300 long. The uneven cuts leave pieces of 30, 85, 95 and 90, against four of 75 above
 * them.
 */
const bars = {
  'equal-versus-unequal': sweetBar(40, quarters) + sweetBar(150, [30, 115, 210]),
  'half-versus-quarter': fractionBar({ y: 40, height: 62, cuts: [150], shaded: 150 }) + fractionBar({ y: 150, height: 62, cuts: quarters, shaded: 75 }),
} as const;

export function fractions({ scene: { mode } }: Drawn<'fractions'>) {
  if (mode === 'number-line') {
    // SVG collapses runs of ordinary spaces, so non-breaking ones are needed to hold the three
    // fractions apart.
    const blank = '\u00a0'.repeat(7);
    return quarterLine(110, 155) + box(90, 190, 180, 40, 14, inks.honey[0]) + words(180, 215, ['1/2', '2/4', '3/4'].join(blank));
  }
  return bars[mode] + words(15, 80, 'A') + words(15, 190, 'B');
}

/**
 * The sheet covers x 80 to 280 and y 35 to 235, so each crease runs through its middle. The
 * unopened fold has none and falls back to M0 0, a bare move that paints no line.
 */
const creases = { 'side-fold-unopened': '', 'side-fold-open': 'M180 35V235', 'top-bottom': 'M80 135H280' } as const;

export const foldedSheet = ({ scene: { mode } }: Drawn<'fold'>) =>
  sheet(80, 35, 200, 200) + path(creases[mode] || 'M0 0', 'none', `stroke="${inks.sky[3]}" stroke-width="4" stroke-dasharray="9 8" stroke-linecap="round"`);
