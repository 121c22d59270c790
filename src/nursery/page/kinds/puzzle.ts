import './puzzle.css';
import { element } from '../../../lib/page/element';
import { shuffled } from '../../../lib/shuffle';
import { hits, type Held } from '../hand';
import type { Kind, Scene } from '../kind';
import { pieceArt } from '../pieceArt';

interface Board {
  /** The pieces in the order in which they lie beside the board. */
  tray: number[];
  /** The filled spaces, the latest last. */
  filled: number[];
}

function put(scene: Scene<'puzzle', Board>, { key, element: carried }: Held, space: number) {
  const { filled, tray } = scene.data;
  scene.attempted();
  if (filled.includes(space)) return;
  if (Number(key) !== space) {
    scene.hand.letGo();
    scene.wrong(carried, { en: 'Look at the edges and try another space.', hinglish: 'Edges dekho aur doosri jagah try karo.' });
    return;
  }
  filled.push(space);
  scene.redraw();
  if (filled.length === tray.length) scene.win(tray.map((_, place) => `${place}`));
}

/** A picture in pieces on the play rug. */
export const puzzle: Kind<'puzzle', Board> = {
  begin({ config: { cols, rows } }) {
    const pieces = Array.from({ length: cols * rows }, (_, piece) => piece);
    const tray = shuffled(pieces);
    return { tray: tray.every((piece, place) => piece === place) ? tray.reverse() : tray, filled: [] };
  },
  draw(scene) {
    const { picture, cols, rows } = scene.config;
    const { tray, filled } = scene.data;
    const art = (piece: number) => pieceArt(picture, piece % cols, Math.floor(piece / cols), cols, rows);

    const spaces = tray.map((_, space) => {
      const label = `Picture space ${space + 1}`;
      if (filled.includes(space)) return element('div', { class: `space filled${filled.at(-1) === space ? ' latest' : ''}`, role: 'img', 'aria-label': label }, art(space));
      return scene.target(label, 'space', (held) => put(scene, held, space), { margin: 0 });
    });
    const pieces = tray.map((piece, place) =>
      scene.item(`${piece}`, {
        label: `Loose piece ${place + 1}`,
        className: `loose-piece${filled.includes(piece) ? ' placed' : ''}`,
        inside: art(piece),
        onDrop(held, point) {
          const space = spaces.findIndex((candidate) => hits(point, candidate, 0));
          if (space >= 0) return put(scene, held, space);
          scene.hand.letGo();
          scene.tell({ en: 'Drop inside a picture space.', hinglish: 'Picture ki jagah ke andar rakho.' });
        },
      }),
    );
    const undo = scene.button(
      { en: 'Undo last piece', hinglish: 'Aakhri piece hataao' },
      () => {
        filled.pop();
        scene.redraw();
      },
      { quiet: true, disabled: !filled.length },
    );
    return [
      element('div', { class: `jigsaw${filled.length === tray.length ? ' complete' : ''}`, style: `--columns:${cols};--rows:${rows}` }, ...spaces),
      element('div', { class: 'loose', style: `--across:${Math.max(1, rows / cols)};--down:${Math.max(1, cols / rows)}` }, ...pieces, undo),
    ];
  },
  nextMove({ element: drawn, data }) {
    const piece = data.tray.find((loose) => !data.filled.includes(loose))!;
    return { carry: drawn.querySelector(`.loose-piece[data-key="${piece}"]`)!, to: drawn.querySelectorAll('.space')[piece]! };
  },
  shows: 'hint',
};
