/** Several places to choose from: holes for shapes, bowls for colours, plates for friends, above and below. */
import { line, oval } from '../../../pictures/shapes';
import { bowl, plateTray, recess } from '../drawings/holders';
import { blue, coral, fills, leaf, lilac, saffron, teal } from '../drawings/paint';
import { berry, blueBead, circle, redBead, square, star, type Toy } from '../drawings/toys';
import { pictureName } from '../pictureNames';
import { upTo, type Holder, type Lay } from './mat';

/**
 * Pieces are drawn by kind from here, trays from `wells` below. A new kind needs an entry wherever
 * a task uses it, since both are read without a check.
 */
const toys: Readonly<Record<string, Toy>> = { circle, red: redBead, blue: blueBead };

/**
 * Each entry is a function that draws a holder for a given size. The bowls are made once, here,
 * and give back such a function themselves.
 */
const wells: Readonly<Record<string, (width: number, height: number) => Pick<Holder, 'back' | 'front'>>> = {
  square: (width, height) => ({ back: recess('square')(width, height) }),
  circle: (width, height) => ({ back: recess('circle')(width, height) }),
  red: bowl(coral, redBead),
  blue: bowl(blue, blueBead),
};

/**
 * `play.trays` lists piece numbers tray by tray, and the holders are made in the order of `trays`,
 * so one index serves for both. A piece keeps its number as its key, whichever tray it lies in.
 */
export const fit: Lay<'fit'> = ({ pieces, trays }, { play }) => {
  // A single piece lies in the middle, at 66 of 132. Several lie side by side, 38 apart, with
  // every second one 3 lower: the second is at x 85 and y 44.
  const many = pieces.length > 1;
  return {
    holders: trays.map((kind, tray) => ({ width: 132, height: 118, ...wells[kind]!(132, 118), label: pictureName(kind), tray })),
    things: play.trays.flatMap((held, holder) =>
      held.map((piece, place) => ({ key: `piece-${piece}`, toy: toys[pieces[piece]!]!, holder, x: many ? 47 + place * 38 : 66, y: many ? 41 + (place % 2) * 3 : 54 })),
    ),
    pieces: pieces.map((kind, piece) => ({ toy: toys[kind]!, name: pictureName(kind), gone: play.used.includes(piece) })),
  };
};

/**
 * Read by plate number from zero, so three plates have a rim colour here.
 */
const rims = [coral, teal, lilac];

/**
 * Berries lie two to a row on each plate: the fourth has place 3, which gives x 92 and y 77.
 * Plates are numbered from zero in the moves, but from one in their labels. The berries look
 * alike, yet each keeps its own number, so that the used ones can be marked as gone.
 */
export const share: Lay<'share'> = ({ total, plates }, { play, write }) => ({
  holders: upTo(plates).map((tray) => ({ width: 150, height: 124, back: plateTray(150, 124, rims[tray]), label: write({ en: `Plate ${tray + 1}`, hi: `प्लेट ${tray + 1}` }), tray })),
  things: play.trays.flatMap((held, holder) =>
    held.map((piece, place) => ({ key: `berry-${piece}`, toy: berry, holder, x: 58 + (place % 2) * 34, y: 43 + Math.floor(place / 2) * 34 })),
  ),
  pieces: upTo(total).map((piece) => ({ toy: berry, name: 'berry', gone: play.used.includes(piece) })),
});

/**
 * `sign` is the path of an arrow. The frame leaves a margin of 4 on each side of 120 by 70, so a
 * holder of another size needs other numbers here.
 */
const nook = (sign: string) =>
  `<rect x="4" y="4" width="112" height="62" rx="18" fill="#FFF9EC" fill-opacity=".7" stroke="${saffron.side}" stroke-width="3" stroke-dasharray="8 8" stroke-linecap="round"/>` + line(sign, saffron.side, 6, 'opacity=".6"');

/** A square on its own, with room above and below. */
export const spatial: Lay<'spatial'> = (_, { play, write }) => ({
  stacked: true,
  holders: [
    { width: 120, height: 70, back: nook('M60 50V21M49 32L60 20L71 32'), label: write({ en: 'Above', hi: 'ऊपर' }), tray: 0 },
    { width: 120, height: 62, back: oval(60, 57, 34, 6, fills.shade) + line('M10 59H110', leaf.face, 4, 'opacity=".5"') },
    { width: 120, height: 70, back: nook('M60 20V49M49 38L60 50L71 38'), label: write({ en: 'Below', hi: 'नीचे' }), tray: 1 },
  ],
  things: [{ key: 'square', toy: square, holder: 1, x: 60, y: 30 }, ...play.trays.flatMap((held, holder) => held.map(() => ({ key: 'star', toy: star, holder: holder * 2, x: 60, y: 35 })))],
  pieces: [{ toy: star, name: 'star', gone: play.used.length > 0 }],
});
