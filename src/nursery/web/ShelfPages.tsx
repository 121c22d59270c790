/*
 * Shows the place within a paged shelf and asks the owner to move by one page. It keeps no state:
 * the owner holds `index` and changes it in `turn`.
 */
import { PlayIcon } from '../../shell/web/PlayIcon';

interface ShelfPagesProps {
  /**
   * Counted from zero. With 3 pages, 0 reads as 1 / 3 and disables the way back, and 2 disables
   * the way on.
   */
  index: number;
  count: number;
  turn: (step: number) => void;
  hi: boolean;
}

export function ShelfPages({ index, count, turn, hi }: ShelfPagesProps) {
  if (count <= 1) return null;
  return (
    <nav className="shelf-pages" aria-label={hi ? 'Aur dekho' : 'More cards'}>
      <button type="button" aria-label={hi ? 'Pichhla panna' : 'Previous cards'} disabled={index === 0} onClick={() => turn(-1)}>
        <PlayIcon name="back" />
      </button>
      <span aria-live="polite">
        {index + 1} / {count}
      </span>
      <button type="button" aria-label={hi ? 'Agla panna' : 'Next cards'} disabled={index === count - 1} onClick={() => turn(1)}>
        <PlayIcon name="arrow" />
      </button>
    </nav>
  );
}
