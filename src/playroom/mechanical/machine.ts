/** What every machine of the workshop is to the page around it. */
import type { Surface } from '../../lib/page/pathArt';
import type { Point } from '../../lib/page/touch';
import type { Spark } from './drawings/sparks';
import type { Shaft, Works } from './rules/works';
import type { CueName, Manner } from './sounds';

/** A finger that goes on with something. Points are those of the room. */
export interface Grip {
  move(to: Point): void;
  end(at: Point): void;
  /** A short slide is a tap all the same, unless it has done something already. */
  isDone?(): boolean;
}

/** Something that a hand can do. */
export interface Handle extends Point {
  /** What it is, and how it stands. */
  readonly name: string;
  readonly r: number;
  tap?(at: Point): void;
  /** A slide that begins here. */
  grab?(at: Point): Grip | undefined;
  /** Each tap is meant, however quickly they come. */
  everyTap?: boolean;
}

export interface Machine {
  readonly handles: readonly Handle[];
  /** What never moves: painted once, on the wall. */
  wall?(surface: Surface): void;
  /** Behind all other machines of the room. */
  drawBehind?(surface: Surface): void;
  draw(surface: Surface): void;
  update?(seconds: number): void;
}

/** A room is 500 wide and 1080 high: two floors, one above the other. A machine knows nothing beyond its own room. */
export interface Room {
  readonly works: Works;
  /** Seconds since the workshop opened. */
  readonly time: number;
  /** Somebody asked for little movement. */
  readonly calm: boolean;
  /** How much a knob swells, to invite a hand. */
  readonly beckons: number;
  burst(x: number, y: number, kind: Spark, count?: number): void;
  hear(cue: CueName, x: number, manner?: Manner): void;
  /** A wheel that is turned with a finger: sliding around it, or with a flick. It ticks as its teeth pass. */
  wheel(shaft: Shaft, habits: { name: string; r: number; flick?: number; teeth?: number; turned?(): void }): Handle;
  /** A friend laughs when touched. */
  friend(habits: { name: string; x: number; y: number; r: number; voice: CueName; note?: number; greeted?(): void }): Friend;
  /** Water runs here, from 0 to 1. */
  flow(x: number, amount: number): void;
}

export interface Friend extends Handle {
  x: number;
  y: number;
  /** From 1, just tickled, down to 0. */
  joy: number;
  readonly blinks: boolean;
  /** Without being touched. */
  cheer(): void;
}

export const COLUMN = { width: 500, height: 1080 };
/** Where the floors lie. */
export const UPPER = 508;
export const LOWER = 1034;
