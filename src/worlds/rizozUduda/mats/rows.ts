/** Things that belong one after the other: carriages, beads on a string, numbers and signs, blocks along a ruler. */
import { box, line } from '../../../pictures/shapes';
import { askedPlace, laterPlace, nextPlace, rail, string } from '../drawings/holders';
import { fills, letters, saffron, woodDeep, woodSide } from '../drawings/paint';
import { blueBead, carriage, engine, paintedBlock, redBead, tile, type Toy } from '../drawings/toys';
import { pictureName } from '../pictureNames';
import { beadKinds } from '../play';
import { gap as open } from '../tasks';
import { fitPiece, placeHere, upTo, type Lay, type Thing } from './mat';

/**
 * Mat units, not pixels: the width of one carriage and, below, the height of one row of rails.
 * `gap` uses the same width when its numbers ride.
 */
const cell = 72;
const track = 78;

/** The engine leads, and the train goes on in the next row. */
export const order: Lay<'order'> = ({ sequence }, { play, write }) => {
  // Up to five numbers stand in rows of three, longer trains in rows of four.
  const columns = sequence.length < 6 ? 3 : 4;
  // The added one is the engine's own cell: five numbers need six cells and fill two rows of
  // three, while six need seven and take two rows of four.
  const rows = Math.ceil((sequence.length + 1) / columns);
  const width = columns * cell + 14;
  // Gives the middle of a cell. Place 0 is the engine's, so the number at `index` stands at `index
  // + 1`. With three columns, place 4 is column 1 of row 1: x is 7 + 1.5 * 72 = 115, y is 78 + 40
  // = 118.
  const spot = (place: number) => ({ x: 7 + ((place % columns) + 0.5) * cell, y: Math.floor(place / columns) * track + 40 });
  const places = sequence.map((_, index) => {
    const { x, y } = spot(index + 1);
    // A place already filled draws nothing, as its carriage lies there among the things. The
    // marker for the next one sits at `play.steps`, and once the train is complete no index
    // reaches it.
    return index < play.steps ? '' : index === play.steps ? nextPlace(x, y, 58, 48) : laterPlace(x, y);
  });
  return {
    holders: [{ width, height: rows * track + 4, back: upTo(rows).map((row) => rail(2, row * track + 68, width - 4)).join('') + places.join(''), label: write(fitPiece), tray: 0 }],
    things: [
      { key: 'engine', toy: engine, ...spot(0), y: 43, scale: 0.9 },
      ...sequence.slice(0, play.steps).map((number, index): Thing => ({ key: `carriage-${number}`, toy: carriage(String(number)), ...spot(index + 1) })),
    ],
    pieces: play.mixed.map((number, piece) => ({ toy: carriage(String(number)), name: pictureName(`train:${number}`), gone: play.used.includes(piece) })),
  };
};

/** A row of numbers rides on carriages; a sum lies on the mat in wood. */
export const gap: Lay<'gap'> = ({ rounds, choices, answers }, { toy, play, write }) => {
  // After the last round `play.steps` equals the number of rounds, so it is held at the last row,
  // which then stays in view: with three rounds, steps 3 still shows round 2.
  const round = Math.min(play.steps, rounds.length - 1);
  const row = rounds[round]!;
  // A sign such as “+” becomes NaN, and NaN > 0 is false, so one sign or a nought in the row turns
  // all of it into tiles, even with the train.
  const rides = toy === 'train' && row.every((text) => text === open || Number(text) > 0);
  const draw = rides ? carriage : tile;
  const pitch = rides ? cell : 53;
  const width = row.length * pitch + 12;
  const spot = (index: number) => ({ x: 6 + (index + 0.5) * pitch, y: 40 });
  const hole = row.indexOf(open);
  return {
    holders: [
      {
        width,
        height: rides ? 84 : 76,
        back: (rides ? rail(2, 68, width - 4) : '') + (play.won ? '' : askedPlace(spot(hole).x, 40, rides ? 58 : 47, 48)),
        label: write(fitPiece),
        tray: 0,
      },
    ],
    things: row.flatMap((text, index): Thing[] => {
      // The gap stays empty until the game is won, and then shows the last answer. An empty text
      // yields no thing at all. The round is part of each key, so that a new round brings new
      // things instead of changing the old ones in place.
      const shown = text === open ? (play.won ? answers.at(-1)! : '') : text;
      return shown ? [{ key: `${round}-${index}`, toy: draw(shown), ...spot(index) }] : [];
    }),
    pieces: choices.map((choice) => ({ toy: draw(choice), name: rides ? pictureName(`train:${choice}`) : choice })),
  };
};

/**
 * A kind is looked up without a check, so each one that a task uses needs an entry here.
 */
const beads: Readonly<Record<string, Toy>> = { red: redBead, blue: blueBead };

/** Each string holds the pattern once, so that it can be seen as well as said. */
export const pattern: Lay<'pattern'> = ({ shown, next }, { play, write }) => {
  // `next` is one full repeat, and its length sets the beads on a string. `shown` must be a whole
  // number of repeats: six beads with a repeat of two give three strings, and one more for the
  // answer.
  const columns = next.length;
  const rows = shown.length / columns + 1;
  const width = columns * 44 + 40;
  const spot = (index: number) => ({ x: 20 + (index % columns + 0.5) * 44, y: 30 + Math.floor(index / columns) * 54 });
  const places = next.slice(play.steps).map((_, index) => {
    // The slice counts from zero again, so the beads already threaded are added back. With six
    // shown, a repeat of two and one step done, the next place is 7: column 1 of row 3, at x 86
    // and y 192.
    const { x, y } = spot(shown.length + play.steps + index);
    return index ? laterPlace(x, y - 12) : nextPlace(x, y, 38, 38);
  });
  return {
    holders: [{ width, height: rows * 54 + 6, back: upTo(rows).map((row) => string(width, 30 + row * 54)).join('') + places.join(''), label: write(fitPiece), tray: 0 }],
    things: [...shown, ...next.slice(0, play.steps)].map((kind, index) => ({ key: `bead-${index}`, toy: beads[kind]!, ...spot(index), slides: true })),
    pieces: beadKinds(next).map((kind) => ({ toy: beads[kind]!, name: pictureName(kind) })),
  };
};

/**
 * A ruler of `target` cells, with blocks laid along it from the left. `play.amount` decides the
 * lit cells, the blocks lying there and the marker for the next one.
 */
export const measure: Lay<'measure'> = ({ target }, { play, write }) => {
  const width = target * 48 + 16;
  const cells = upTo(target).map((index) => {
    const x = 8 + index * 48;
    const lit = index < play.amount;
    // The first mark runs down the whole side of the ruler, the later ones stop short, and a
    // shorter one halves each cell above its number.
    return (lit ? box(x + 1, 52, 46, 30, 0, saffron.light) : '') + line(`M${x} 52V${index ? 66 : 82}`, woodDeep, 2.4) + line(`M${x + 24} 52V60`, woodDeep, 2) + letters(index + 1, x + 24, 70, 15, woodDeep);
  });
  // The middle of the first free cell is 8 + 24 plus 48 for each block laid: after three blocks it
  // is 176. A full ruler has no such cell, and so no marker.
  const next = play.amount < target ? nextPlace(32 + play.amount * 48, 32, 44, 30) : '';
  return {
    holders: [
      {
        width,
        height: 98,
        back: `<ellipse cx="${width / 2}" cy="90" rx="${width / 2}" ry="7" fill="${fills.shade}"/>` + box(2, 50, width - 4, 40, 6, woodSide) + box(2, 50, width - 4, 34, 6, fills.wood) + cells.join('') + next,
        label: write(placeHere),
        tray: 0,
      },
    ],
    things: upTo(play.amount).map((index) => ({ key: `block-${index}`, toy: paintedBlock(index), x: 32 + index * 48, y: 33 })),
    pieces: [{ toy: paintedBlock(play.amount), name: pictureName('block') }],
  };
};
