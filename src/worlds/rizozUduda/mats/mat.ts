/** What lies on the mat at one moment. Everything is measured in the units of the toys' drawings. */
import type { Toy } from '../drawings/toys';
import type { Words } from '../lessons';
import type { Play } from '../play';
import type { Mode, TaskOf, Toy as ToyBox } from '../tasks';

/** A tray, a plate, a rail: something that holds things. */
export interface Holder {
  width: number;
  height: number;
  back: string;
  /** Covers what lies in it. */
  front?: string;
  label?: string;
  /** Takes pieces, as this one of the trays. */
  tray?: number;
}

export interface Thing {
  key: string;
  toy: Toy;
  holder?: number;
  /** Its middle. */
  x: number;
  y: number;
  scale?: number;
  turn?: number;
  /** The move that touching it makes, and what it is called. */
  move?: number;
  name?: string;
  /** Comes along its rod from the right. */
  slides?: boolean;
  /** Marks a place instead of lying in it. */
  mark?: boolean;
}

export interface Piece {
  toy: Toy;
  name: string;
  /** Its place stays empty, so that nothing moves under a finger. */
  gone?: boolean;
}

export interface Mat {
  /** Number plates above everything. */
  track?: readonly string[];
  holders: readonly Holder[];
  things: readonly Thing[];
  pieces: readonly Piece[];
  /** The holders stand on top of each other. */
  stacked?: boolean;
  /** The pieces stand in one row. */
  abreast?: boolean;
}

export interface Setting {
  toy: ToyBox;
  play: Play;
  write: (words: Words) => string;
}

export type Lay<Name extends Mode> = (task: TaskOf<Name>, setting: Setting) => Mat;

export const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

export const placeHere: Words = { en: 'Place here', hi: 'यहाँ रखो' };
export const fitPiece: Words = { en: 'Fit a piece', hi: 'टुकड़ा लगाओ' };
