/*
 * Puts a film's pieces on the page as SVG, and touches the document as little as it can from one
 * frame to the next. A film hands over a fresh list of pieces for each draw; they are matched by
 * position with the groups already on the stage, so the place in the list decides both which group
 * is reused and what is painted on top.
 */
import { drawing } from '../../../lib/page/element';
import { frame, placed, type Film } from '../films/film';

const svgNamespace = 'http://www.w3.org/2000/svg';

const layer = () => drawing(`<svg xmlns="${svgNamespace}" viewBox="0 0 ${frame.width} ${frame.height}" preserveAspectRatio="xMidYMid slice"></svg>`);

/** Where films are shown. The ground is painted once, on a layer of its own; a piece whose drawing stays the same only moves. */
export function createScreen() {
  const [ground, stage] = [layer(), layer()];
  // Holds one entry for each group on the stage, in the same order, with the markup last written
  // into it.
  const pieces: { group: SVGGElement; art: string }[] = [];
  let shown: Film | undefined;
  document.body.append(ground, stage);

  return {
    draw(film: Film, seconds: number, touched: readonly number[]) {
      // Compared by identity, so the ground is written again just when another film object comes
      // in.
      if (film !== shown) ground.innerHTML = film.ground;
      shown = film;
      const drawn = film.pieces(seconds, touched);
      drawn.forEach(([art, place], index) => {
        const piece = (pieces[index] ??= { group: stage.appendChild(document.createElementNS(svgNamespace, 'g')), art: '' });
        // Parsing markup costs far more than setting an attribute, so it is skipped while the
        // string at this position is unchanged.
        if (piece.art !== art) piece.group.innerHTML = piece.art = art;
        piece.group.setAttribute('transform', placed(place));
        piece.group.setAttribute('opacity', String(place?.opacity ?? 1));
      });
      // Cuts off the groups beyond the new list, left over when the last draw had more pieces.
      for (const { group } of pieces.splice(drawn.length)) group.remove();
    },
  };
}
