import { drawing } from '../../../lib/page/element';
import { frame, placed, type Film } from '../films/film';

const svgNamespace = 'http://www.w3.org/2000/svg';

/** Where films are shown. A piece whose drawing stays the same only moves. */
export function createScreen() {
  const view = drawing(`<svg xmlns="${svgNamespace}" viewBox="0 0 ${frame.width} ${frame.height}" preserveAspectRatio="xMidYMid slice"><g></g><g></g></svg>`);
  const [ground, stage] = view.children as unknown as [SVGGElement, SVGGElement];
  const pieces: { group: SVGGElement; art: string }[] = [];
  let shown: Film | undefined;
  document.body.append(view);

  return {
    draw(film: Film, seconds: number, touched: readonly number[]) {
      if (film !== shown) ground.innerHTML = film.ground;
      shown = film;
      const drawn = film.pieces(seconds, touched);
      drawn.forEach(([art, place], index) => {
        const piece = (pieces[index] ??= { group: stage.appendChild(document.createElementNS(svgNamespace, 'g')), art: '' });
        if (piece.art !== art) piece.group.innerHTML = piece.art = art;
        piece.group.setAttribute('transform', placed(place));
        piece.group.setAttribute('opacity', String(place?.opacity ?? 1));
      });
      for (const { group } of pieces.splice(drawn.length)) group.remove();
    },
  };
}
