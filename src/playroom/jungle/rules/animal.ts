import { clamp } from '../../../lib/clamp';
import { cellAt, N_SIZE } from './land';
import { N_ACTIONS, type Action, type Food, type Kind } from './species';

interface Spot {
  x: number;
  y: number;
}

/** How it holds itself at this moment, most of it from 0 to 1. Each step begins with all at rest. */
export const atRest = {
  pose: 0, roll: 0, tilt: 0, squash: 0, hide: 0, dive: 0, wing: 0, wave: 0, peek: 0, sing: 0, graze: 0, peck: 0, trunk: 0, flap: 0, stamp: 0, yawn: 0,
};

export interface WildAnimal extends Spot {
  id: string;
  kind: Kind;
  /** Its home, to which it returns. */
  hx: number;
  hy: number;
  seed: number;
  row: number;
  age: number;
  /** The age at which it does something by itself. */
  next: number;
  phase: number;
  active: number;
  cooldown: number;
  dir: number;
  dx: number;
  dy: number;
  z: number;
  baby?: boolean;
  treeId?: string;
  denX?: number;
  denY?: number;
  col?: number;
  scale?: number;

  touches: number;
  action?: Action;
  duration: number;
  /** It began by itself. */
  automatic: boolean;
  attention: number;
  lookX: number;
  lookY: number;
  fromX: number;
  fromY: number;
  targetX: number;
  targetY: number;
  call: number;
  eating: number;
  foodKind?: Food;
  foodX: number;
  foodY: number;
  petted: number;
  /** Seconds for which it shakes its head, or stretches for something. */
  decline: number;
  reach: number;
  /** Where a herd animal is being led, and whether it flees. */
  drive?: Spot;
  fleeing: boolean;
  follow?: Spot;
  vx: number;
  vy: number;
  gait: number;
  swimPhase: number;
  motion: number;
  facing: number;
  breath: number;
  scatter: number;
  /** What it runs from, until which age. */
  escape?: Spot;
  fleeUntil: number;
  /** Seconds until a lion chases again. */
  chaseCooldown: number;
}

export type Posed = WildAnimal & typeof atRest;

export function nNewAnimal(kind: Kind, x: number, y: number, seed: number, id: string, row = 0): Posed {
  const dir = seed > 0.5 ? 1 : -1;
  return {
    ...atRest,
    id, kind, x, y, hx: x, hy: y, seed, row, age: 0, next: 3 + 17 * seed, phase: 8 * seed, active: 0, cooldown: 0, dir, dx: 0, dy: 0, z: 0,
    touches: 0, duration: 0, automatic: false, attention: 0, lookX: 0, lookY: 0, fromX: x, fromY: y, targetX: x, targetY: y, call: 0, eating: 0,
    foodX: 0, foodY: 0, petted: 0, decline: 0, reach: 0, fleeing: false, vx: 0, vy: 0, gait: 0, swimPhase: 0, motion: 0, facing: dir, breath: 0,
    scatter: 0, fleeUntil: 0, chaseCooldown: 0,
  };
}

/** How long an action lasts, and how far it leads; the others take 3.2 s and 50. */
const lengths: Partial<Record<Action, readonly [seconds: number, way: number]>> = {
  swing: [3.4, 120], fly: [4.6, 190], leap: [2.8, 110], hop: [2.4, 100], hide: [3.5, 50], dive: [4, 50], trot: [3.2, 120], stalk: [3.2, 95],
};

/** Touches play an animal's actions in turn; by itself it repeats the last one. */
export function nActivate(animal: WildAnimal, lookAt?: Spot | null, automatic = false, action?: Action) {
  if (animal.cooldown > 0.1 || animal.eating > 0) return false;
  if (!automatic) animal.touches += 1;
  const actions = N_ACTIONS[animal.kind];
  const next = action ?? actions[(Math.max(1, animal.touches) - 1) % actions.length]!;
  const [duration, way] = lengths[next] ?? [3.2, 50];
  Object.assign(animal, {
    action: next, duration, active: duration, phase: 0, call: next === 'call' || next === 'sing' ? 3 : 0, cooldown: 0.55, automatic,
    attention: automatic ? 0 : 1.2, fromX: animal.x, fromY: animal.y, targetX: animal.hx + (animal.dir || 1) * way, targetY: animal.hy,
  });
  if (lookAt) Object.assign(animal, { lookX: lookAt.x, lookY: lookAt.y });
  return true;
}

export function nPet(animal: WildAnimal) {
  Object.assign(animal, { petted: 1.4, attention: 0.8, lookX: animal.x + 50, lookY: animal.y - 80 });
}

export function nStartFollow(animal: WildAnimal, { x, y }: Spot) {
  animal.follow = { x, y };
  animal.attention = 1.2;
}

/** It is at home where it was led; but it never leaves its cell, with which it would vanish. */
export function endFollow(animal: WildAnimal) {
  if (!animal.follow) return;
  const [column, row] = cellAt(animal.hx, animal.hy);
  animal.follow = undefined;
  animal.hx = clamp(animal.x, column * N_SIZE.width + 100, (column + 1) * N_SIZE.width - 100);
  animal.hy = clamp(animal.y, row * N_SIZE.height + 100, (row + 1) * N_SIZE.height - 100);
}
