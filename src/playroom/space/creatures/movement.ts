/** How creatures get about, each in the way of its kind. */
import type { CreatureSpec } from '../land/creatures';
import { TAU, clamp } from '../rules/numbers';
import { W, type Surroundings } from '../scene/surroundings';
import type { Creature, Moment } from './creature';

/**
 * Moves a creature on by one frame, changing it in place. All that must last until the next frame
 * is kept on the creature.
 */
type Move = (creature: Creature, now: Moment) => void;

/**
 * The lower limit of 0.1 keeps the pull at 140 or more. Without it, zero gravity would make
 * `airTime` divide by 0 and a leap would never come down.
 */
const pull = ({ g }: Surroundings) => 1400 * Math.max(0.1, g);
const inStrip = (x: number) => clamp(x, 60, W - 60);
/**
 * `spread` is the full width: 260 means up to 130 to either side, before the strip's margins of 60
 * cut it off.
 */
const nearHome = ({ homeX }: Creature, spread: number) => inStrip(homeX + (Math.random() - 0.5) * spread);
/**
 * Goes at most `most` in one step and lands exactly on the target when it is nearer, so it can't
 * overshoot.
 */
const towards = (from: number, to: number, most: number) => from + clamp(to - from, -most, most);

/** Up from the ground: so high, and so fast to the side. */
export function leap(creature: Creature, around: Surroundings, height: number, vx: number) {
  // From v² = 2gh, negative because y grows downwards. With a g of 1, a height of 60 needs a speed
  // of about 410.
  creature.vy = -Math.sqrt(2 * pull(around) * height);
  creature.vx = vx;
  creature.air = true;
}

/** Seconds until it is back on the ground. */
export function airTime({ x, y, vy }: Creature, around: Surroundings) {
  const g = pull(around);
  // The later root of the flight equation, for the ground below the present x. Taking the drop as
  // at least 0 keeps the root real. A leap at 410 from level ground lasts about 0.59 s.
  return (-vy + Math.sqrt(vy * vy + 2 * g * Math.max(0, around.groundY(x) - y))) / g;
}

/** Answers whether it is back on the ground. */
function fall(creature: Creature, { around, seconds }: Moment) {
  creature.vy += pull(around) * seconds;
  creature.x = inStrip(creature.x + creature.vx * seconds);
  creature.y += creature.vy * seconds;
  const ground = around.groundY(creature.x);
  // It can't land while it is still rising, even where the ground climbs faster than it does.
  if (creature.vy < 0 || creature.y < ground) return false;
  creature.y = ground;
  creature.air = false;
  return true;
}

/**
 * Movements no larger than `least` leave `f` alone, so a creature that hardly moves doesn't
 * flicker between two directions.
 */
function turnAfter(creature: Creature, moved: number, least: number) {
  if (Math.abs(moved) > least) creature.f = moved > 0 ? 1 : -1;
}

const wander =
  (usualSpeed: number, spread: number): Move =>
  (creature, now) => {
    const { spec } = creature;
    const { seconds, around, reacting } = now;
    // A leap started elsewhere has to finish first. Until it lands, neither the target nor the
    // timers change.
    if (creature.air) return void fall(creature, now);
    // Snail and tortoise stay where they are while they react; the other kinds walk on.
    if (!reacting || (spec.kind !== 'snail' && spec.kind !== 'tortoise')) {
      creature.wait -= seconds;
      // A new target needs both arrival and a wait that has run out. The wait also runs while
      // walking, so after a long way there may be no rest.
      if (Math.abs(creature.tx - creature.x) <= 3 && creature.wait < 0) {
        creature.tx = nearHome(creature, spread);
        creature.wait = 1.5 + 3 * Math.random();
      }
      const way = creature.tx - creature.x;
      if (Math.abs(way) > 3) {
        // At a speed of 30 and 60 frames a second this is 0.5 per frame, and 1.5 with a boost.
        creature.x = towards(creature.x, creature.tx, (spec.speed ?? usualSpeed) * (creature.boost > 0 ? 3 : 1) * seconds);
        if (spec.kind !== 'crab') creature.f = way > 0 ? 1 : -1;
        creature.st.moving = true;
      }
    }
    creature.boost -= seconds;
    creature.y = around.groundY(creature.x);
  };

const walk = wander(30, 260);

const hop: Move = (creature, now) => {
  const { around, seconds, begins } = now;
  creature.wait -= seconds;
  if (creature.air) {
    if (fall(creature, now)) creature.squash = 1;
  } else if (creature.wait < 0) {
    creature.tx = nearHome(creature, 300);
    // Hops begun early in a reaction are high ones. With a g of 1 they reach 70 instead of 18; at
    // 0.2 the sum would give 350, and the limit makes it 240.
    const glad = creature.react > 0 && creature.react < 0.2;
    const height = glad ? clamp(70 / Math.max(0.05, around.g), 60, 240) : clamp(18 / Math.max(0.08, around.g), 16, 90);
    const way = 1.2 * (creature.tx - creature.x);
    leap(creature, around, height, clamp(way, -160, 160));
    turnAfter(creature, way, 0);
    creature.squash = 0.6;
    creature.wait = 0.6 + 1.6 * Math.random();
  } else creature.y = around.groundY(creature.x);
  // Clears the wait when a reaction begins, so the next frame's countdown sets off a hop while
  // `react` is still small enough for a high one.
  if (begins && !creature.air) creature.wait = 0;
  // In the air the value is 0.4 on the way up and -0.4 on the way down. On the ground it is the
  // squash from landing.
  creature.st.squash = creature.air ? -0.4 * Math.sign(creature.vy) : creature.squash;
};

const peek: Move = (creature, { around, seconds, reacting }) => {
  creature.peekT -= seconds;
  const isOut = reacting || creature.peekState === 'up';
  // The timer goes on during a reaction, but the change of state waits until it is over. Being up
  // lasts 2.5 to 4.5 s, hiding 1.5 to 4.5 s.
  if (!reacting && creature.peekT < 0) {
    creature.peekState = isOut ? 'hide' : 'up';
    creature.peekT = isOut ? 1.5 + 3 * Math.random() : 2.5 + 2 * Math.random();
  }
  // These are rates per second: a reaction brings it out in at most 0.2 s, while the usual way up
  // or down takes 0.25 s.
  creature.peek = clamp(creature.peek + (reacting ? 5 : isOut ? 4 : -4) * seconds, 0, 1);
  creature.st.dance = Number(reacting);
  creature.y = around.groundY(creature.x);
};

const roll: Move = (creature, { around, seconds, reacting }) => {
  if (Math.abs(creature.tx - creature.x) < 4) creature.tx = nearHome(creature, 380);
  const next = towards(creature.x, creature.tx, (reacting ? 150 : 36) * seconds);
  // Distance divided by 13 gives the angle in radians, so about 82 units make a full turn, and
  // rolling back unwinds it.
  creature.roll += (next - creature.x) / 13;
  creature.x = next;
  // The direction shows in the sign of `roll`, so `f` stays at 1 both ways.
  creature.f = 1;
  creature.y = around.groundY(next) - (reacting ? 28 * Math.abs(Math.sin(9 * creature.react)) : 0);
};

const lie: Move = (creature, { around, seconds, reacting }) => {
  creature.y = around.groundY(creature.x);
  // A chance of 0.15 per second starts a reaction by itself about every seven seconds. It is
  // marked `quiet`, which the seal answers with fewer claps and a closed mouth.
  if (reacting || Math.random() > 0.15 * seconds) return;
  Object.assign(creature, { react: 0.001, reactMax: 1.2, quiet: true });
};

/** Glides after a place that is always on its way, and never into the ground. */
function follow(creature: Creature, { around, seconds }: Moment, x: number, y: number, pace: number, least: number, clearance: number) {
  // The power makes the wind fade to a quarter in each second, whatever the frame rate.
  creature.windX *= 0.25 ** seconds;
  const before = creature.x;
  // Without the cap at 1, a long frame would carry the creature past its goal.
  const share = Math.min(1, pace * seconds);
  creature.x += (x + creature.windX - before) * share;
  creature.y += (y - creature.y) * share;
  turnAfter(creature, creature.x - before, least);
  // Comes after the glide, since the ground has to be taken at the new x. The smaller y is the
  // higher one, so this can only lift it.
  creature.y = Math.min(creature.y, around.groundY(creature.x) - clearance * creature.sz);
}

/** However low the window is, whoever flies or swims stays in sight, and so does a whale's fountain. */
const inSight = ({ homeY, crown, sz, spec }: Creature, { around, bump }: Moment, sways: number) =>
  Math.max(homeY, around.sky + crown + sways + (spec.kind === 'whale' ? 0.5 * sz * bump : 0));

const drift =
  (radius: number): Move =>
  (creature, now) => {
    const { t, seed, attract, spec, homeX } = creature;
    const k = spec.kind === 'whale' ? 0.18 : 0.35;
    // The second, faster wave keeps the path from looking like a plain swing. Together they go at
    // most 1.25 times the radius from home, which is 175 for 140.
    let x = homeX + radius * Math.sin(k * t + seed) + 0.25 * radius * Math.sin(2.3 * k * t + seed);
    // The 34 given to `inSight` matches the sway's height, so the top of the sway stays within the
    // limit.
    let y = inSight(creature, now, 34) + 34 * Math.sin(1.7 * k * t + 2 * seed);
    if (attract) {
      x = attract.x + 40 * Math.cos(2 * t + seed);
      y = attract.y + 24 * Math.sin(2 * t + seed);
      // The lure's time is counted here, and once it has run out the creature glides back to its
      // own path.
      attract.left -= now.seconds;
      if (attract.left < 0) creature.attract = undefined;
    }
    follow(creature, now, x, y, 1.8, 0.15, 0.5);
  };

const fly: Move = (creature, now) => {
  const { t, seed, spec, homeX } = creature;
  const isBee = spec.kind === 'bee';
  let [x, y] = [0, 0];
  if (isBee && (now.reacting || now.around.hexGlow > 0)) {
    const angle = 3 * t;
    // Rounds the angle down to a sixth of a turn, so the goal jumps between six corners, about one
    // every 0.35 s. An angle of 1.5 gives 1.05. `follow` smooths the jumps into flight.
    const corner = Math.floor(angle / (TAU / 6)) * (TAU / 6);
    [x, y] = [60 * Math.cos(corner) + 10 * Math.cos(angle), 40 * Math.sin(corner)];
  } else {
    const k = spec.kind === 'ray' ? 0.22 : isBee ? 0.7 : 0.32;
    // The height swings twice for each swing to the side, which draws a figure of eight lying on
    // its side.
    [x, y] = [240 * Math.sin(k * t + seed), 50 * Math.sin(2 * k * t + seed)];
  }
  follow(creature, now, homeX + x, inSight(creature, now, 50) + y, 2, 0.1, 0.4);
};

const orbit: Move = (creature, { seconds, reacting }) => {
  // The rates multiply: 0.7 as a rule, 2.1 while reacting, 2.4 with a boost and 7.2 with both.
  creature.ang += seconds * (creature.boost > 0 ? 2.4 : 0.7) * (reacting ? 3 : 1);
  creature.boost -= 0.5 * seconds;
  const radius = 120 + 30 * creature.i;
  const before = creature.x;
  // The place is set straight from the angle, without `follow`, so neither ground nor sky limits
  // it. The 0.42 below flattens the circle into an ellipse.
  creature.x = creature.homeX + radius * Math.cos(creature.ang);
  creature.y = creature.homeY + 0.42 * radius * Math.sin(creature.ang);
  turnAfter(creature, creature.x - before, 0);
};

/**
 * The type asks for an entry for each move a spec can name. Creatures may share one function,
 * since it holds settings such as 140 or 260 and no state of its own.
 */
export const MOVES: Readonly<Record<CreatureSpec['move'], Move>> = {
  crawl: walk,
  walk,
  cling: walk,
  skate: wander(70, 420),
  hop,
  peek,
  roll,
  lie,
  float: drift(140),
  swim: drift(260),
  fly,
  orbit,
};
