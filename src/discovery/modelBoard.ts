/** Where the things of a moving model lie, before it is shown and after. */
import type { TeachingModelSpec } from '../content/discovery/teachingModels';
import { clamp } from '../lib/clamp';

interface Spot {
  x: number;
  y: number;
}

const gap = 5;

export function modelBoard({ kind, a, b }: TeachingModelSpec, width: number) {
  // Adding and comparing show both amounts. Otherwise b adds no things: it tells how many leave,
  // or how many share.
  const total = kind === 'add' || kind === 'compare' ? a + b : a;
  // The longest row sets the size: comparing 5 with 3 makes 8 things, but 5 side by side.
  const most = kind === 'compare' ? Math.max(a, b) : total;
  const size = clamp((width - 30) / Math.max(4, most), 30, 48);
  const pitch = size + gap;
  // Centres a row, with no gap after its last thing. At width 260 and size 48, three things take
  // 154 and start at x 53, 106 and 159.
  const inRow = (place: number, length: number, y: number): Spot => ({ x: (width - (length * pitch - gap)) / 2 + place * pitch, y });

  const spots = Array.from({ length: total }, (_, place): { from: Spot; to: Spot } => {
    const row = inRow(place, total, 45);
    const still = (spot: Spot) => ({ from: spot, to: spot });
    switch (kind) {
      case 'count':
        return still(row);
      case 'add':
        return { from: place < a ? row : { ...row, x: row.x + 35 }, to: row };
      case 'compare':
        return still(place < a ? inRow(place, a, 20) : inRow(place - a, b, 100));
      case 'take':
        return { from: row, to: place < a - b ? row : inRow(place - (a - b), b, 135) };
      case 'share':
        // Things are dealt in turn: for 6 and 2, places 0 and 1 open both rows. a has to divide by
        // b, since a / b is used as a row length.
        return { from: row, to: inRow(Math.floor(place / b), a / b, place % b === 0 ? 25 : 110) };
    }
  });
  return { size, spots, height: kind === 'count' || kind === 'add' ? 135 : 205 };
}

export function modelResult({ kind, a, b }: TeachingModelSpec, hindi: boolean) {
  if (kind === 'add') return `${a} + ${b} = ${a + b}`;
  if (kind === 'compare') return `${a} · ${b}`;
  return kind === 'share' ? (hindi ? 'दोनों को 3' : '3 each') : '';
}
