/** What a room offers to the toys in it. Lengths are in units: a friend is about a hundred high. */
import type { Surface } from '../../lib/page/pathArt';
import type { Point } from '../../lib/page/touch';
import type { Friend } from './friends/friend';
import type { Island } from './land/islands';
import type { SoundName } from './page/sounds';
import type { Body, NewBody } from './rules/bodies';

export interface Heard {
  x?: number;
  volume?: number;
  /** 2 is an octave higher. */
  rate?: number;
}

export interface Stage {
  readonly island: Island;
  readonly width: number;
  readonly height: number;
  /** Where the ground begins and friends stand. */
  readonly floor: number;
  /** Below the words at the top. */
  readonly ceiling: number;
  /** A window that is wider than high. */
  readonly wide: boolean;
  /** Seconds since the room opened. */
  readonly time: number;
  readonly friend: Friend;
  readonly bodies: readonly Body[];
  /** From -1 to 1: it takes along whatever is light, and ebbs away by itself. */
  wind: number;
  /** What draws everything of metal towards it. */
  magnet: Point | undefined;
  add(body: NewBody): Body;
  /** A note of the room's tune, by its step on the scale. Whatever is near answers it. */
  note(step: number, at: Point, volume?: number): void;
  sound(name: SoundName, heard?: Heard): void;
  sparkle(at: Point, colour: string, count?: number, speed?: number): void;
  /** A light grows out of the ground. */
  plant(x: number): void;
  /** Every light sings, one after the other. */
  ringAll(): void;
  /** Milliseconds of the room's own time: what a child leaves behind is never done. */
  later(milliseconds: number, act: () => void): void;
}

/** What a finger does with something that it holds. */
export interface Hold {
  move?(to: Point): void;
  /** With the speed of the hand, in units a second. */
  drop?(at: Point, speed: Point): void;
}

/** A thing that can be touched where it stands. */
export interface Touched {
  tap?(at: Point): void;
  /** The finger goes on with it. */
  hold?(at: Point): Hold;
  /** The second of two quick taps is meant, too. */
  everyTap?: boolean;
}

export interface Toy {
  /** Its picture is meant to be tapped fast. */
  everyTap?: boolean;
  /** Its picture was tapped: it does its deed by itself. */
  play(): void;
  /** A finger draws it out of its picture. */
  carry?(at: Point): Hold;
  update?(seconds: number): void;
  /** Behind the friend, and in front. */
  drawBehind?(surface: Surface): void;
  draw?(surface: Surface): void;
  touch?(at: Point): Touched | undefined;
}

export type MakeToy = (stage: Stage) => Toy;

export const near = (one: Point, other: Point, distance: number) => Math.hypot(one.x - other.x, one.y - other.y) < distance;

/** A loose thing goes where the hand goes, and flies on as fast as it was let go. */
export function holdBody(body: Body): Required<Hold> {
  body.held = true;
  return {
    move: (to) => void Object.assign(body, to),
    drop(_, speed) {
      body.held = false;
      Object.assign(body, { vx: speed.x, vy: speed.y });
    },
  };
}
