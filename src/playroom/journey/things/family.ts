import type { JourneyBody, JourneyChunk, ThingState } from '../rules/chunk';
import type { ExplorerEntry } from './catalogue';

/** A loose body that a tap brings forth. */
export interface Spawn {
  spawn: 'apple' | 'rubber';
  x: number;
  y: number;
  vx?: number;
  vy?: number;
}

/** A thing at the moment in which something happens to it. */
export interface Acting {
  chunk: JourneyChunk;
  body: JourneyBody;
  entry: ExplorerEntry;
  /** Its eight numbers. */
  state: ThingState;
}

/** How the things of a kind behave. */
export interface Family {
  /** Beyond flipping its switch. */
  tap?(acting: Acting): Spawn | void;
  /** Goes on in a hand, too. */
  always?(acting: Acting, dt: number): void;
  step?(acting: Acting, dt: number): void;
  /** It does everything in a hand, too. */
  worksInHand?: boolean;
}

/** The slots of a thing's state. */
export const [SWITCH, LEVEL, DRIVE, TURN, PULSE, COUNT, WET, WALKS] = [0, 1, 2, 3, 4, 5, 6, 7] as const;
/** An animal's way leads there. */
export const [TARGET_X, TARGET_Y] = [COUNT, WET] as const;

export const apart = (one: { x: number; y: number }, other: { x: number; y: number }) => Math.hypot(one.x - other.x, one.y - other.y);

export function isInPond({ x, y }: JourneyBody, { water }: JourneyChunk) {
  return !!water && x > water.x && x < water.x + water.w && y > water.y && y < water.bottom;
}
