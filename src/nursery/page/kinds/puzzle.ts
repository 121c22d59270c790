/*
 * Deals the pieces of a picture into a jumbled tray and lets a child carry them to their spaces in
 * a grid. A piece's number is also the number of its space, so one comparison judges a move. A
 * space's own target and a piece dropped on the page both lead to put, which changes the shared
 * board, redraws it and then looks for a win. Undo takes pieces back in the reverse order, because
 * the filled list keeps the latest last.
 */
import './puzzle.css';
import { element } from '../../../lib/page/element';
import { shuffled } from '../../../lib/shuffle';
import { nurseryArtBody } from '../../../pictures/nurseryArt';
import { round } from '../../../pictures/svgText';
import { hits, type Held } from '../hand';
import type { Kind, Scene } from '../kind';
import { pieceArt } from '../pieceArt';

interface Board {
  /** The pieces in the order in which they lie beside the board. */
  tray: number[];
  /** The filled spaces, the latest last. */
  filled: number[];
}

/**
 * The try is reported before anything is judged, even for a filled space, where nothing else
 * happens. A wrong space leaves the board as it was, so that path needs no redraw.
 */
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

/** Around the picture, so that no piece is empty and each shows where it belongs. */
const meadow = `<g ${round}><path fill="#CDEBF7" d="M0 0H100V100H0Z"/><circle cx="15" cy="15" r="9" fill="#FFD76E"/><path fill="#fff" d="M76 22c-9 0-10-11-2-13c2-8 13-9 17-2c8-2 12 6 8 11c-2 3-4 4-6 4Z"/>
<path fill="#C4E3A8" d="M0 62Q30 50 60 58T100 54V100H0Z"/><path fill="#9A7250" d="M9 62V52H13V62Z"/><circle cx="11" cy="46" r="9" fill="#7DB56B"/><path fill="#FFF6E6" d="M82 48H96V60H82Z"/><path fill="#E98F68" d="M79 49L89 39L99 49Z"/>
<path fill="#A2CF80" d="M0 80Q40 70 100 76V100H0Z"/><g fill="#EE7D8E"><circle cx="10" cy="87" r="3.6"/><circle cx="16" cy="87" r="3.6"/><circle cx="13" cy="83" r="3.6"/><circle cx="13" cy="91" r="3.6"/></g><circle cx="13" cy="87" r="2.4" fill="#FFF1B8"/><path fill="#9C97AE" d="M78 94C78 86 86 83 92 86C97 88 98 94 96 94Z"/></g>`;

/** A picture in pieces on the play rug. */
export const puzzle: Kind<'puzzle', Board> = {
  begin({ config: { cols, rows } }) {
    const pieces = Array.from({ length: cols * rows }, (_, piece) => piece);
    const tray = shuffled(pieces);
    // A shuffle can happen to return the pieces in order, which would lay them out already sorted.
    // The tray is then reversed, so 0, 1, 2, 3 becomes 3, 2, 1, 0. A single piece stays where it
    // is.
    return { tray: tray.every((piece, place) => piece === place) ? tray.reverse() : tray, filled: [] };
  },
  draw(scene) {
    const { picture, cols, rows } = scene.config;
    const { tray, filled } = scene.data;
    const whole = meadow + nurseryArtBody(picture);
    // Pieces are numbered row by row. With 3 columns, piece 5 is cut from column 2 of row 1, both
    // counted from 0.
    const art = (piece: number) => pieceArt(whole, piece % cols, Math.floor(piece / cols), cols, rows);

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
          // Space 0 is a real space, so a miss is told by -1 and not by a falsy index.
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
    // This needs a piece that is still loose. The spaces are drawn in number order, filled ones
    // included, so the piece's number also picks its space.
    const piece = data.tray.find((loose) => !data.filled.includes(loose))!;
    return { carry: drawn.querySelector(`.loose-piece[data-key="${piece}"]`)!, to: drawn.querySelectorAll('.space')[piece]! };
  },
  shows: 'hint',
};
