/*
 * Moves one animal forward by a short step. The timers run down first, then one of four ways of
 * moving is chosen: led by its herd, following a finger, resting near its home, or acting. Each
 * sets x and y and returns the height; after that the animal is held inside its habitat, and
 * speed, gait and facing are measured from the distance it really covered. The home in hx and hy
 * is shared by them all: resting returns to it, acting starts from it, and the herd's walk carries
 * it along.
 */
import { clamp } from '../../../lib/clamp';
import { smooth } from '../../../lib/easing';
import { acts, returns, settles } from './act';
import { atRest, nActivate, type Posed } from './animal';
import { N_SIZE, nRiver } from './land';
import { N_SPECIES } from './species';

const { PI, sin, abs, min, max } = Math;

/** The grass of a cell, as far as its animals go. */
export const pastureOf = (column: number, row: number) => ({
  left: column * N_SIZE.width + 160,
  right: column * N_SIZE.width + 2840,
  top: row * N_SIZE.height + 2760,
  bottom: row * N_SIZE.height + 4180,
});

/**
 * Goes towards aim by at most most: from 0 to 46 with a limit of 2.2 gives 2.2, and it does not
 * overshoot.
 */
const toward = (value: number, aim: number, most: number) => value + clamp(aim - value, -most, most);

/** Led by its herd. */
function driven(animal: Posed, drive: { x: number; y: number }, dt: number) {
  const most = (animal.fleeing ? 220 : 110) * dt;
  // A petted animal slows to a halt instead of stopping dead, since the limit on the change still
  // holds.
  const still = animal.petted > 0;
  animal.vx = toward(animal.vx, still ? 0 : drive.x, most);
  animal.vy = toward(animal.vy, still ? 0 : drive.y, most);
  animal.x += animal.vx * dt;
  animal.y += animal.vy * dt;
  // The home comes along, or resting would pull the animal back once the herd lets go of it.
  settleHome(animal);
  const speed = Math.hypot(animal.vx, animal.vy);
  animal.pose = min(1, speed / 150);
  animal.tilt = clamp(animal.vy / 850, -0.12, 0.12);
  animal.graze = speed < 8 ? 0.3 * (1 + sin(0.6 * animal.age)) : 0;
  return animal.fleeing ? 9 * abs(sin(animal.gait)) : 0;
}

function following(animal: Posed, { x, y }: { x: number; y: number }, dt: number) {
  // Capped at 1, so that a long step cannot carry it past the finger.
  const share = min(1, 2.4 * dt);
  animal.x += (clamp(x, animal.hx - 220, animal.hx + 220) - animal.x) * share;
  animal.y += (clamp(y, animal.hy - 220, animal.hy + 220) - animal.y) * share;
  animal.active = 0;
  animal.pose = 0.5;
  return 0;
}

function resting(animal: Posed, dt: number, reduced: boolean) {
  const share = min(1, 6 * dt);
  animal.x += (animal.hx - animal.x) * share;
  animal.y += (animal.hy - animal.y) * share;
  animal.phase += dt;
  // Left alone long enough, it starts something by itself. The next time is set from its seed, 15
  // to 35 seconds later for seeds from 0 to 1, which keeps the animals out of step.
  if (!reduced && animal.eating <= 0 && animal.petted <= 0 && animal.age > animal.next) {
    nActivate(animal, null, true);
    animal.next = animal.age + 15 + 20 * animal.seed;
  }
  return 0;
}

function acting(animal: Posed, dt: number) {
  animal.active = max(0, animal.active - dt);
  animal.phase += dt;
  const action = animal.action!;
  const p = clamp(animal.phase / animal.duration, 0, 1);
  animal.pose = sin(PI * p);
  // The movement is an offset from the home, not from the last position, so the home must stay put
  // until the action ends.
  const [across, down, height = 0] = acts[action](animal, { p, e: smooth(p), pose: animal.pose, way: animal.targetX - animal.hx }) ?? [0, 0];
  animal.x = animal.hx + across;
  animal.y = animal.hy + down;
  if (animal.active > 0) return height;
  // Where the action settles, its end becomes the new home. The animal turns round as well, unless
  // the action brings it back.
  if (settles.has(action)) {
    settleHome(animal);
    if (!returns.has(action)) animal.dir *= -1;
  }
  animal.next = animal.age + 9 + 19 * animal.seed;
  animal.scatter = 0;
  return height;
}

function settleHome(animal: Posed) {
  animal.hx = animal.x;
  animal.hy = animal.y;
}

/** Nobody leaves the country that it belongs to. */
function keepInHabitat(animal: Posed) {
  // During an action the home is left alone, because the offsets are counted from it.
  const free = animal.active <= 0;
  switch (N_SPECIES[animal.kind].habitat) {
    case 'grassland': {
      const { left, right, top, bottom } = pastureOf(animal.col ?? 0, animal.row);
      animal.x = clamp(animal.x, left, right);
      animal.y = clamp(animal.y, top, bottom);
      if (free) settleHome(animal);
      return;
    }
    case 'river': {
      const river = nRiver(animal.x, animal.row);
      animal.y = clamp(animal.y, river - 150, river + 150);
      if (free) animal.hy = animal.y;
      return;
    }
    case 'forest':
    case 'clearing':
      // Stays 230 above the middle of the river, which reaches 198 to each side: 32 of dry land
      // remain.
      animal.y = min(animal.y, nRiver(animal.x, animal.row) - 230);
      if (free) animal.hy = animal.y;
      return;
    case 'village':
      // It strolls, and never far from its place.
      if (!free || animal.denX === undefined) return;
      animal.hx = clamp(animal.hx, animal.denX - 52, animal.denX + 52);
      animal.hy = clamp(animal.hy, animal.denY! - 38, animal.denY! + 38);
  }
}

const timers = ['cooldown', 'eating', 'petted', 'attention', 'decline', 'reach', 'chaseCooldown'] as const;

export function nStepAnimal(animal: Posed, seconds: number, reduced = false) {
  const dt = Number.isFinite(seconds) ? clamp(seconds, 0, 0.05) : 0;
  for (const timer of timers) animal[timer] = max(0, animal[timer] - dt);
  animal.age += dt;
  const { x, y, drive, follow, active, eating } = animal;
  Object.assign(animal, atRest);

  let z: number;
  // A meal comes before everything: with eating above 0, the first two choices fail and resting is
  // taken.
  if (drive && active <= 0 && !follow && eating <= 0) z = driven(animal, drive, dt);
  else if (follow && eating <= 0) z = following(animal, follow, dt);
  else if (active <= 0 || eating > 0) z = resting(animal, dt, reduced);
  else z = acting(animal, dt);
  keepInHabitat(animal);

  const [alongX, alongY] = [animal.x - x, animal.y - y];
  const moved = Math.hypot(alongX, alongY);
  animal.gait += 0.065 * moved;
  animal.swimPhase += dt * (1.2 + min(5, moved / max(dt, 0.001) / 18));
  animal.z = z;
  animal.dx = animal.x - animal.hx;
  animal.dy = animal.y - animal.hy;
  // Measured after keepInHabitat, so an animal pressed against an edge has no speed into it. In
  // its next step, driven carries on from this speed. A step of no length gives 0 instead of a
  // division by zero.
  animal.vx = dt ? alongX / dt : 0;
  animal.vy = dt ? alongY / dt : 0;
  animal.motion = clamp(Math.hypot(animal.vx, animal.vy) / 40, 0, 1);
  const turnsOver = animal.active > 0 && (animal.action === 'roll' || animal.action === 'swing');
  // Below a speed of 4 it keeps the way it faces, so tiny drifts do not make it flicker.
  if (abs(animal.vx) > 4 && !turnsOver) animal.facing = Math.sign(animal.vx);

  if (animal.decline > 0) animal.tilt += 0.13 * sin(17 * animal.age) * min(1, animal.decline);
  if (animal.reach > 0) {
    animal.tilt += (animal.kind === 'monkey' ? -0.08 : 0.09) * sin(PI * min(1, animal.reach));
    animal.wave = max(animal.wave, 0.5);
  }
  animal.call = max(0, animal.call - dt);
  animal.breath = reduced ? 0 : 1.6 * sin(animal.age * (animal.kind === 'sloth' ? 0.65 : 1.8) + 6 * animal.seed);
}
