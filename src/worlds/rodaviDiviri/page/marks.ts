import { drawing } from '../../../lib/page/element';
import { P } from '../rig/palette';
import { line } from '../rig/paper';
import { leaf, seeds } from '../rig/pieces';
import { placeHeight, placeWidth } from '../sheet';
import { ZONES } from '../zones';

const spots = [
  [175, 151],
  [478, 305],
  [661, 142],
  [305, 445],
] as const;
/** A mark lies this much below its own upper edge. */
const rise = 12;

const twig = leaf(17, 20, 0.62, P.mint, -38) + leaf(21, 21, 0.56, P.pale, 34);
const pebbles = seeds([[12, 12], [21, 16], [29, 11]], '#d5ddd6', 1.5);
const looks: Readonly<Record<string, string>> = {
  reef: line('M5 11q5 -4 10 0t10 0M15 19q5 -4 10 0t10 0', P.paleBlue, 2.2),
  beach: line('M9 16l4 -6M16 17l4 -6M23 16l4 -6M30 17l4 -6', P.cream, 2),
  aangan: twig,
  jungle: twig,
};

/** Small traces on the paper between the things, so that one sees it pass. */
export const groundMarks = () =>
  ZONES.flatMap(({ id, col, row }) =>
    spots.map(([x, y]) => {
      const mark = drawing(`<svg class="mark" viewBox="0 0 41 30" aria-hidden="true">${looks[id] ?? pebbles}</svg>`);
      return { element: mark, x: col * placeWidth + x, y: row * placeHeight + y, left: 41 / 2, top: rise };
    }),
  );
