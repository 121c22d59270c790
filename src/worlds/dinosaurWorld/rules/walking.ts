/*
 * Moves one dinosaur by one step: it lands, follows its parent, walks its route or idles. The
 * branches hand over through fields of the animal: wander and keepUp set a goal, walk uses it up
 * and sets wait, and idle counts wait down before it wanders again. Arrival at food or water is
 * settled at the end of walk, and the end of a landing on dry ground may start a spar.
 */
import { smooth } from '../../../lib/easing';
import { distance, type Point } from '../land/bounds';
import { wetness } from '../land/wetness';
import { nextRoutine, type Animal } from './animal';
import { eatMorsel, turnTo } from './feeding';
import { findRoute, hasRoom, landNear, setRoute } from './routes';
import { seekSpar } from './sparring';
import { addUpTo, dust, ripple, type World } from './world';

/** One moment of a dinosaur's life. */
export function stepAnimal(world: World, animal: Animal, seconds: number) {
  animal.walking = false;
  // Someone else places these: stepSpars moves a sparring animal, and a carried or traced one
  // follows the finger. Walking as well would pull it two ways.
  if (world.carry?.animal === animal || animal.spar || (world.trace?.animal === animal && world.trace.moved)) return;
  if (animal.landing) return land(world, animal, animal.landing);
  // Runs before the goal test, so a route found here is walked in the same step.
  if (animal.follow) keepUp(world, animal, animal.follow);
  if (animal.goal) walk(world, animal, animal.goal, seconds);
  else idle(world, animal, seconds);
}

function land(world: World, animal: Animal, landing: NonNullable<Animal['landing']>) {
  const { from, to, start, lasts, inWater } = landing;
  const part = Math.min(1, Math.max(0, (world.clock - start) / lasts));
  const eased = smooth(part);
  animal.x = from.x + (to.x - from.x) * eased;
  animal.y = from.y + (to.y - from.y) * eased;
  if (inWater && world.clock - landing.rippled > 0.35) {
    landing.rippled = world.clock;
    ripple(world, animal.x, animal.y, 0.52);
  }
  if (part < 1) return;
  animal.landing = undefined;
  animal.wait = 0.85;
  // landing has to be cleared first, because seekSpar turns down an animal that is still landing.
  if (!inWater) seekSpar(world, animal);
}

/** A hatchling stays a little behind its parent. */
function keepUp(world: World, animal: Animal, parent: Animal) {
  const spot = { x: parent.x - 89 * parent.direction, y: parent.y + 36 };
  // Within these distances the hatchling rests, so small moves of the parent do not set it off
  // again.
  if (animal.goal || distance(animal, parent) <= 111 || distance(animal, spot) <= 31) return;
  const place = landNear(spot.x, spot.y, 44);
  if (place && hasRoom(world, animal, place)) setRoute(animal, place);
}

function walk(world: World, animal: Animal, goal: Point[], seconds: number) {
  const { clock, random, calm } = world;
  const next = goal[0]!;
  const left = distance(animal, next);
  // A nearly upright path keeps the old direction, so the animal does not flip from side to side.
  if (Math.abs(next.x - animal.x) > 9) {
    animal.direction = next.x > animal.x ? 1 : -1;
    animal.heading ??= animal.direction > 0 ? 0.15 : Math.PI - 0.15;
  }
  // Slows down on the last leg only: with 40 left the limit is 20 + 46 = 66. The 20 keeps it from
  // creeping for ever.
  const wanted = goal.length > 1 ? animal.pace : Math.min(animal.pace, 20 + 1.15 * left);
  // The cap of 1 stops a long step from overshooting the wanted speed; a step of 0.05 seconds
  // closes 35% of the gap.
  animal.speed += (wanted - animal.speed) * (calm ? 1 : Math.min(1, 7 * seconds));
  const step = Math.min(animal.speed * seconds, left);
  const part = left ? step / left : 0;
  const to = { x: animal.x + (next.x - animal.x) * part, y: animal.y + (next.y - animal.y) * part };

  if (!animal.crossing && !hasRoom(world, animal, to)) {
    animal.speed = 0;
    animal.blocked += seconds;
    // An animal bound for food or water waits up to 3.8 seconds for room, others 0.56, before the
    // plan is dropped. A step that succeeds sets the count back to 0.
    if (animal.blocked <= (animal.feed || animal.thirst ? 3.8 : 0.56)) return;
    animal.goal = undefined;
    animal.feed = undefined;
    animal.thirst = undefined;
    animal.blocked = 0;
    animal.wait = 0.35 + 0.9 * random();
    return;
  }
  if (step > 0) animal.heading = Math.atan2((next.y - animal.y) / 0.66, next.x - animal.x);
  Object.assign(animal, to);
  animal.travel += step;
  animal.sinceStep += step;
  animal.blocked = 0;
  animal.walking = step > 0.035;
  if (animal.sinceStep >= (animal.big ? 23 : 16)) {
    animal.sinceStep = 0;
    leaveFootprint(world, animal);
    if (animal.crossing && wetness(animal.x, animal.y) < 1) ripple(world, animal.x, animal.y, 0.45);
  }
  if (distance(animal, next) > 1.2 && step < left) return;
  goal.shift();
  if (goal.length) return;

  // Read before the reset below clears them.
  const { feed, thirst } = animal;
  Object.assign(animal, { goal: undefined, drawnRoute: undefined, crossing: false, speed: 0, blocked: 0, feed: undefined, thirst: undefined });
  animal.wait = 0.9 + 2.1 * random();
  // Someone else may have eaten the morsel on the way; then the animal just waits.
  if (feed && !feed.eaten) {
    turnTo(animal, feed);
    eatMorsel(world, animal, feed);
  } else if (thirst) {
    animal.drank = clock;
    ripple(world, thirst.x, thirst.y, 0.8);
  }
}

function idle(world: World, animal: Animal, seconds: number) {
  const { clock, random } = world;
  // Hatchlings do not wander by themselves; they move when keepUp gives them a route.
  if (animal.young || clock - animal.ate < 1.3 || clock - animal.drank < 1.6 || clock - animal.called < 0.45 || world.calm) return;
  if (clock >= animal.routineUntil) {
    animal.routine = nextRoutine(animal.routine, random() < 0.3 ? 2 : 1);
    animal.routineUntil = clock + 17 + 25 * random();
  }
  if (animal.routine !== 'roam') return;
  animal.wait -= seconds;
  if (animal.wait > 0) return;
  if (random() < 0.23) {
    animal.looked = clock;
    animal.wait = 1 + 0.7 * random();
  } else wander(world, animal);
}

/**
 * Picks places around home, not around the animal, so strolls do not add up to a long drift. A big
 * one goes 42 to 179 away, a little less up and down. After seven failed tries it waits briefly
 * and idle tries again.
 */
function wander(world: World, animal: Animal) {
  const { random } = world;
  const { home } = animal;
  const radius = animal.big ? 137 : animal.small ? 110 : 124;
  for (let tries = 0; tries < 7; tries++) {
    const angle = 2 * Math.PI * random();
    const away = 42 + radius * random();
    const place = { x: home.x + Math.cos(angle) * away, y: home.y + 0.82 * Math.sin(angle) * away };
    if (distance(place, animal) <= 32 || !hasRoom(world, animal, place)) continue;
    const route = findRoute(animal, place);
    if (!route) continue;
    animal.goal = route;
    return;
  }
  animal.wait = 0.55 + 1.15 * random();
}

/** Feet leave prints where the ground is wet. */
function leaveFootprint(world: World, animal: Animal) {
  const { x, y, heading = 0, big } = animal;
  const wetsGround = (kind: string, active: boolean, since: number, away: number) =>
    kind === 'mud' ? active && away < 57 : kind === 'rain' && world.clock - since < 22 && away < 252;
  const damp = wetness(x, y) < 1.28 || world.near.landmarks.some((mark) => wetsGround(mark.kind, mark.active, mark.since, distance(mark, animal)));
  if (animal.crossing && wetness(x, y) < 1) return;
  if (!damp) return big ? dust(world, x, y, 7) : undefined;
  // Left and right prints shift by 2 and -3, which sets the trail in two rows.
  animal.leftFoot = !animal.leftFoot;
  addUpTo(140, world.footprints, { x, y: y + (animal.leftFoot ? 2 : -3), heading, born: world.clock, big });
}
