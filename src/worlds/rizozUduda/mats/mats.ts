/*
 * Chooses the layout for a task and returns what lies on the mat. matOf looks up the task's mode
 * in one table and passes the task and setting on. The table's type demands an entry for each
 * mode, so a new mode without a layout does not compile.
 */
import { pictureArt, pictureHeight, pictureWidth } from '../drawings/pictures';
import { pictureName, readPicture } from '../pictureNames';
import type { Mode, Task } from '../tasks';
import { balance, clock, coins, fraction } from './dials';
import type { Lay, Mat, Setting } from './mat';
import { build, place, take } from './piles';
import { gap, measure, order, pattern } from './rows';
import { fit, share, spatial } from './trays';

/** Sizes are compared on the same ground: these pictures stand close together. */
const standsClose: Readonly<Record<string, number>> = { tower: 46, ball: 62, water: 58 };
const widthOf = (key: string) => standsClose[readPicture(key).kind] ?? pictureWidth;

const picturePiece = (key: string) => ({
  toy: { width: widthOf(key), height: pictureHeight, art: `<g transform="translate(${-pictureWidth / 2} ${-pictureHeight / 2})">${pictureArt(key)}</g>` },
  name: pictureName(key),
});

const mats: { [Name in Mode]: Lay<Name> } = {
  counting: () => ({ holders: [], things: [], pieces: [] }),
  // The choices share one row only if each is a narrow picture; a single picture of ordinary width
  // is enough to prevent it.
  pick: ({ choices }) => ({ holders: [], things: [], pieces: choices.map(picturePiece), abreast: choices.every((key) => widthOf(key) < pictureWidth) }),
  fit,
  spatial,
  share,
  order,
  gap,
  pattern,
  build,
  fraction,
  measure,
  balance,
  coins,
  place,
  take,
  clock,
};

export const matOf = (task: Task, setting: Setting): Mat => (mats[task.mode] as Lay<Mode>)(task as never, setting);
