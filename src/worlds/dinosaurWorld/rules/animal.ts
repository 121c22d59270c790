import type { Random } from '../../../lib/random';
import type { Food } from '../foods';
import type { Point } from '../land/bounds';
import type { Species } from '../species';
import type { Landmark, Patch } from './landmark';
import type { Spar } from './sparring';

const ROUTINES = ['rest', 'forage', 'roam'] as const;
export type Routine = (typeof ROUTINES)[number];

/** Food on the ground. */
export interface Morsel extends Point {
  food: Food;
  since: number;
  eaten: boolean;
}

/** On its way from where it was let go to dry land. */
interface Descent {
  from: Point;
  to: Point;
  start: number;
  lasts: number;
  inWater: boolean;
  rippled: number;
}

export interface Animal extends Point {
  spec: Species;
  /** It roams around here. */
  home: Point;
  big: boolean;
  small: boolean;
  young: boolean;
  size: number;
  direction: 1 | -1;
  /** Where it walks on the ground, in radians. */
  heading?: number;
  goal?: Point[];
  /** The trail that the child traced for it. */
  drawnRoute?: readonly Point[];
  walking: boolean;
  /** The way it has gone, which moves its legs. */
  travel: number;
  sinceStep: number;
  wait: number;
  pace: number;
  speed: number;
  routine: Routine;
  routineUntil: number;
  blocked: number;
  /** When it last did so. */
  ate: number;
  called: number;
  looked: number;
  drank: number;
  refused: number;
  /** The food it walks to, and the food it eats. */
  feed?: Morsel;
  meal?: Morsel;
  /** The spring it walks to. */
  thirst?: Landmark;
  crossing: boolean;
  landing?: Descent;
  spar?: Spar;
  sparsAfter: number;
  /** The parent a hatchling follows. */
  follow?: Animal;
  patch?: Patch;
  touches: number;
  leftFoot: boolean;
  /** How it was last seen, eased from frame to frame. */
  shown?: { yaw: number; rest: number; graze: number; walk: number };
  /** Under its mouth while it nibbles. */
  grazePoint?: Point;
}

const longAgo = -9;
const firstRoutines: readonly Routine[] = ['rest', 'roam', 'forage', 'forage', 'rest', 'roam'];

export function makeAnimal(spec: Species, home: Point, random: Random, clock: number, own: Partial<Animal> = {}): Animal {
  const direction = random() < 0.5 ? -1 : 1;
  const wait = 0.15 + 0.95 * random();
  const routineUntil = clock + 14 + 24 * random();
  return {
    spec,
    x: home.x,
    y: home.y,
    home: { x: home.x, y: home.y },
    big: spec.big,
    small: spec.small,
    young: false,
    size: spec.size,
    direction,
    walking: false,
    travel: 7 * spec.index,
    sinceStep: 0,
    wait,
    pace: spec.pace,
    speed: 0,
    routine: firstRoutines[spec.index % 6]!,
    routineUntil,
    blocked: 0,
    ate: longAgo,
    called: longAgo,
    looked: longAgo,
    drank: longAgo,
    refused: longAgo,
    crossing: false,
    sparsAfter: longAgo,
    touches: 0,
    leftFoot: false,
    ...own,
  };
}

export const nextRoutine = (routine: Routine, steps: number) => ROUTINES[(ROUTINES.indexOf(routine) + steps) % ROUTINES.length]!;

/** Turns it to a side, a little towards us. */
export function face(animal: Animal, direction: 1 | -1, tilt = 0.15) {
  animal.direction = direction;
  animal.heading = direction > 0 ? tilt : Math.PI - tilt;
}

/** It forgets where it was going, and what for. */
export function halt(animal: Animal) {
  animal.goal = undefined;
  animal.drawnRoute = undefined;
  animal.feed = undefined;
  animal.thirst = undefined;
  animal.speed = 0;
}
