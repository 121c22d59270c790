/** How the animals of the grassland live with one another: they drift along grazing, lions give chase, and nobody is caught. */
import { clamp } from '../../../lib/clamp';
import type { Posed } from './animal';
import { N_SIZE } from './land';
import { pastureOf } from './stepAnimal';

const isPrey = ({ kind }: Posed) => kind === 'deer' || kind === 'zebra';

function moveTo(animal: Posed, x: number, y: number) {
  const { left, right, top, bottom } = pastureOf(animal.col ?? 0, animal.row);
  animal.x = animal.hx = clamp(x, left, right);
  animal.y = animal.hy = clamp(y, top, bottom);
}

export function nResolveHerdSpace(animals: readonly Posed[]) {
  const adults = animals.filter((animal) => isPrey(animal) && !animal.baby);
  adults.forEach((one, index) => {
    for (const other of adults.slice(index + 1)) {
      const [dx, dy] = [other.x - one.x, other.y - one.y];
      const near = Math.hypot(dx / 155, dy / 85);
      if (near < 0.001 || near >= 1) continue;
      const push = (1 / near - 1) * 0.5;
      moveTo(one, one.x - dx * push, one.y - dy * push);
      moveTo(other, other.x + dx * push, other.y + dy * push);
    }
  });
  for (const lion of animals) {
    if (lion.kind !== 'lion' || lion.baby) continue;
    for (const prey of animals) {
      if (!isPrey(prey)) continue;
      const gap = prey.baby ? 155 : 190;
      const [dx, dy] = [lion.x - prey.x, lion.y - prey.y];
      const near = Math.hypot(dx, dy);
      if (near <= 0.01 || near >= gap - 0.01) continue;
      moveTo(lion, prey.x + (dx / near) * gap, prey.y + (dy / near) * gap);
      Object.assign(lion, { vx: 0, vy: 0, drive: undefined, chaseCooldown: 18 });
    }
  }
}

/** Where a frightened animal runs, and how fast. */
function flight(animal: Posed, { x, y }: { x: number; y: number }) {
  const left = (animal.col ?? 0) * N_SIZE.width;
  const top = animal.row * N_SIZE.height;
  const across = Math.max(0, 400 - (animal.x - left - 240)) - Math.max(0, 400 - (left + 2760 - animal.x));
  const down = Math.max(0, 260 - (animal.y - top - 2840)) - Math.max(0, 260 - (top + 4100 - animal.y));
  const goal = { x: (animal.x - x || 1) + 3 * across, y: animal.y - y + 3 * down };
  const far = Math.hypot(goal.x, goal.y) || 1;
  const speed = animal.baby ? 160 : 190;
  return { x: (goal.x / far) * speed, y: (goal.y / far) * speed };
}

/** All that can hear it run from there for a while. */
export function frighten(animals: readonly Posed[], from: Posed, within: number) {
  for (const animal of animals) {
    if (!isPrey(animal) || Math.hypot(animal.x - from.x, animal.y - from.y) > within) continue;
    animal.escape = from;
    animal.fleeUntil = animal.age + 1.8 + animal.seed;
  }
}

/** Nobody runs before the child has come near: so each is led afresh in every step. */
export function leadHerd(animals: readonly Posed[], time: number) {
  for (const animal of animals) {
    if (animal.col === undefined) continue;
    animal.fleeing = !!animal.escape && animal.age < animal.fleeUntil;
    if (animal.fleeing) {
      animal.active = 0;
      animal.drive = flight(animal, animal.escape!);
      continue;
    }
    animal.escape = undefined;
    if (animal.kind === 'lion' && !animal.baby && animal.drive && chase(animal, animals)) continue;
    // The whole herd grazes its way along, everybody with pauses of their own; home is never far.
    const way = 0.11 * time + 0.9 * animal.row + 1.7 * (animal.col ?? 0) + (animal.kind.length % 5);
    const walks = Math.max(0, Math.sin(0.33 * time + 6 * animal.seed) - 0.35);
    const [homeX, homeY] = [animal.denX! - animal.x, animal.denY! - animal.y];
    animal.drive = { x: walks * (46 * Math.cos(way) + 0.22 * homeX), y: walks * (20 * Math.sin(way) + 0.22 * homeY) };
  }
}

/** Answers whether it is still after somebody. */
function chase(lion: Posed, animals: readonly Posed[]) {
  if (lion.chaseCooldown > 0 || lion.age > lion.fleeUntil) return false;
  let prey: Posed | undefined;
  let nearest = 900;
  for (const animal of animals) {
    const far = Math.hypot(animal.x - lion.x, animal.y - lion.y);
    if (!isPrey(animal) || far >= nearest) continue;
    nearest = far;
    prey = animal;
  }
  if (!prey) return false;
  if (nearest < 430) frighten(animals, lion, 430);
  lion.drive = { x: ((prey.x - lion.x) / nearest) * 165, y: ((prey.y - lion.y) / nearest) * 165 };
  return true;
}

/** After its roar, a lion runs for a few seconds. */
export function startChase(lion: Posed) {
  if (lion.chaseCooldown <= 0) lion.fleeUntil = lion.age + 5;
}
