/** Who lives in a place: they wander about, and are glad to be greeted. */
import type { Surface } from '../../../lib/page/pathArt';
import type { App } from '../app';
import { CREATURES } from '../land/creatures';
import { speciesOf, type Home } from '../land/planets';
import { rgba } from '../rules/colours';
import { clamp, rng, strSeed } from '../rules/numbers';
import type { Surroundings } from '../scene/surroundings';
import type { Creature, Moment } from './creature';
import { drawCreature, sinkOf } from './drawCreature';
import { E } from './drawing';
import { KIND_INFO } from './kinds';
import { MOVES } from './movement';

/**
 * Turns the `size` of a species into the `sz` that the scene works with.
 */
const CK = 1.28;
/**
 * Ways of moving that keep a creature off the ground even if it is drawn with feet.
 */
const inAir = new Set(['float', 'fly', 'orbit', 'swim']);
/** From the last find to the confetti: first the child sees the sticker fly. */
const untilParty = 2.6;

const hearts = ['#f39a8f', '#f2c66d', '#ffffff'];
const stars = ['#f2c66d', '#fff6e3', '#e98668'];
const confetti = ['#e98668', '#f2c66d', '#7fc6b8', '#b7a5d8', '#fff6e3'];

const standsOn = ({ spec }: Creature) => KIND_INFO[spec.kind].anchor === 'feet';
/** How high above its place the middle of its body is. */
const middleOf = (creature: Creature) => (standsOn(creature) ? (0.45 - sinkOf(creature.spec) / 40) * creature.sz : 0);
/** Walkers stand before those who fly. */
const depth = ({ ground, y }: Creature) => (ground ? y : y - 500);

/**
 * Makes the `n` creatures of one home. Each takes six numbers from `random` in a fixed order, so
 * one draw more or less would change everyone who is settled afterwards.
 */
function settle({ id, x, y = 300 }: Home, random: () => number, groundY: Surroundings['groundY']) {
  const spec = CREATURES[id];
  const { n = 1, kind, move, size } = spec;
  const { anchor, h, cy = 0 } = KIND_INFO[kind];
  const ground = anchor === 'feet' && !inAir.has(move);
  const sz = size * CK;
  // How far the top of the body lies above `y`. Figures are drawn at 40 units to one `sz`, so one
  // with feet, 40 high and without sinking, has a crown of exactly `sz`.
  const crown = ((anchor === 'feet' ? h - sinkOf(spec) : h / 2 - cy) / 40) * sz;
  return Array.from({ length: n }, (_, i): Creature => {
    // Steps from the middle of the group: -1, 0, 1 for three, -0.5 and 0.5 for two, 0 for one
    // alone.
    const aside = i - (n - 1) / 2;
    const homeX = x + aside * (ground ? (move === 'peek' ? 190 : 110) : 95);
    const homeY = ground ? y : y + 40 * aside * (i % 2 ? 1 : -1);
    const creature: Creature = {
      id, spec, i, sz, crown, homeX, homeY, x: homeX, y: ground ? groundY(homeX) : homeY, ground,
      f: random() > 0.5 ? 1 : -1,
      t: 10 * random(),
      seed: 10 * random(),
      wait: 2 * random(),
      peekT: 3 * random(),
      blinkT: 4 * random(),
      vx: 0, vy: 0, air: false, react: 0, reactMax: 1, tx: homeX, boost: 0, windX: 0,
      peek: move === 'peek' ? 0 : 1, peekState: 'hide', roll: 0, squash: 0, spin: 0, ang: 0, quiet: false, sneezed: false,
      st: { t: 0, f: 1 },
    };
    // Can only be set once the seed is drawn; it gives each of a kind its own starting angle.
    creature.ang = creature.seed;
    return creature;
  });
}

export function createTroupe(app: App, around: Surroundings) {
  const { env, particles } = around;
  // Seeded by the place, so its creatures start out alike on every visit.
  const random = rng(strSeed(env.id) + 5);
  const cr = env.creatures.flatMap((home) => settle(home, random, around.groundY));
  // A copy, because drawing sorts it in place. The order of `cr` has to stay: in `at`, the later
  // of two equally near creatures wins.
  const byDepth = [...cr];
  const species = speciesOf(env);
  /** Seconds until everyone here has been found and that is celebrated; below 0 it has been, or isn't due. */
  let party: number | undefined;

  // Moves one creature on by a frame: first its clocks, then its way of moving, then what its kind
  // does besides. The pose is left in `st` for `drawOne`.
  function step(creature: Creature, seconds: number) {
    creature.t += seconds;
    creature.blinkT -= seconds;
    // The eyes are shut while the clock is between 0 and -0.14; then the next blink is 2 to 6
    // seconds away.
    if (creature.blinkT < -0.14) creature.blinkT = 2 + 4 * Math.random();

    // `greet` sets `react` to 0.001, so this holds in the first step after a greeting. It must be
    // read before the clock moves on.
    const begins = creature.react > 0 && creature.react < 0.002;
    // 0 means that there is no reaction, so only a clock already started runs.
    if (creature.react) creature.react += seconds;
    if (creature.react >= creature.reactMax) creature.react = 0;
    const reacting = creature.react > 0;
    if (!reacting) creature.quiet = creature.sneezed = false;
    const rp = creature.react / creature.reactMax;
    // `bump` swells from 0 to 1 halfway through the reaction and sinks back to 0.
    const now: Moment = { around, seconds, rp, bump: Math.sin(rp * Math.PI), reacting, begins };

    creature.squash = Math.max(0, creature.squash - 3 * seconds);
    // Lasts for one frame only: whatever turns the creature has to set it again in each step.
    creature.spin = 0;
    const pose = (creature.st = { t: creature.t, f: 1, seed: creature.seed, blink: Number(creature.blinkT < 0), lx: 0, ly: -1 });
    // The pose takes over `f` after the move, so that a turn shows in the same frame. `act` comes
    // last and can still change the pose.
    MOVES[creature.spec.move](creature, now);
    pose.f = creature.f;
    pose.lx = -creature.f;
    KIND_INFO[creature.spec.kind].act?.(creature, now);
  }

  function celebrate() {
    app.sound.fanfare();
    const { left, right, top } = around.seen();
    for (let index = 0; index < 70; index += 1) {
      // Starts 20 to 140 units above the visible top, spread over the whole width, and falls in
      // from there.
      particles.add({
        k: 'confetti',
        x: left + Math.random() * (right - left),
        y: top - 20 - 120 * Math.random(),
        vx: 60 * (Math.random() - 0.5),
        vy: 60 + 80 * Math.random(),
        max: 4.5,
        s: 5 + 4 * Math.random(),
        vr: 8 * (Math.random() - 0.5),
        col: confetti[index % confetti.length],
      });
    }
    app.celebrateUI();
  }

  function drawShadow(surface: Surface, { x, y, sz }: Creature) {
    const ground = around.groundY(x);
    const height = Math.max(0, ground - y);
    // Fades with height: 0.22 on the ground, 0.12 at 60 units up, nothing from 132.
    const opacity = clamp(0.22 - height / 600, 0, 0.22);
    if (opacity) E(surface, rgba('#1c1a22', opacity), x, ground + 1, 0.5 * sz * (1 - height / 900), 0.09 * sz);
  }

  function drawOne(surface: Surface, creature: Creature) {
    const { spec, x, y, f, sz, ground, air, st } = creature;
    // Where little movement is wanted, a turn is only a nod.
    const spin = app.calm ? 0.2 * Math.sin(creature.spin) : creature.spin;
    surface.save();
    surface.translate(x, y);
    if (spec.move === 'cling' && ground && !air) surface.rotate(clamp(around.slope(x), -0.6, 0.6));
    // A penguin turns about its upright axis: the cosine narrows the picture and mirrors it
    // halfway round.
    if (spin && spec.kind === 'penguin') surface.scale(Math.cos(spin), 1);
    else if (spin) {
      // The others roll about the middle of the body, not about the feet. This is in units of the
      // scene, so it has to come before the scaling.
      const middle = -middleOf(creature);
      surface.translate(0, middle);
      surface.rotate(spin * f);
      surface.translate(0, -middle);
    }
    surface.scale(sz / 40, sz / 40);
    drawCreature(surface, spec, st);
    surface.restore();
  }

  return {
    cr,
    species,
    update(seconds: number) {
      for (const creature of cr) step(creature, seconds);
      // Undefined until the last friend is found, below 0 once celebrated. As `greet` fills in
      // only an undefined value, the party can't come twice.
      if (party === undefined || party < 0) return;
      party -= seconds;
      if (party < 0) celebrate();
    },
    draw(surface: Surface) {
      const { left, right } = around.seen();
      byDepth.sort((one, other) => depth(one) - depth(other));
      const isSeen = ({ x, sz }: Creature) => x > left - sz && x < right + sz;
      // All shadows come before the first creature, so none falls across a neighbour. Those that
      // peek out have none.
      for (const creature of byDepth) if (creature.ground && creature.spec.move !== 'peek' && isSeen(creature)) drawShadow(surface, creature);
      for (const creature of byDepth) if (isSeen(creature)) drawOne(surface, creature);
    },
    /** Whom a finger touched in the window. */
    at(x: number, y: number) {
      // Distances count in shares of a creature's reach, so 1 is the farthest that still touches.
      // The reach is 0.62 of its size on the screen, 62 pixels for 100, but at least 30 for small
      // ones.
      let [nearest, found]: [number, Creature | undefined] = [1, undefined];
      for (const creature of cr) {
        const { spec, sz, f } = creature;
        const middle = around.toScreen(creature.x + (spec.kind === 'whale' ? 0.05 * sz * f : 0), creature.y - middleOf(creature));
        const far = Math.hypot(middle.x - x, middle.y - y) / Math.max(30, 0.62 * sz * around.scale);
        if (far <= nearest) [nearest, found] = [far, creature];
      }
      return found;
    },
    greet(creature: Creature) {
      const { id, spec, x, y, sz } = creature;
      // Greeting again in the middle of a reaction starts it afresh.
      Object.assign(creature, { react: 0.001, reactMax: KIND_INFO[spec.kind].lasts, quiet: false, sneezed: false });
      app.sound.voice(spec.voice);
      particles.burst(x, y - (standsOn(creature) ? 0.7 : 0.4) * sz, 'heart', 5, hearts, { v: 90, up: 60, life: 1.1, s: 6 });
      // What follows is for a first meeting only; a known friend just reacts, speaks and gives
      // hearts.
      if (!app.store.add(id)) return;
      app.sound.found();
      const from = around.toScreen(x, y - 0.5 * sz);
      app.stickerFly(id, from.x, from.y);
      particles.burst(x, y - 0.5 * sz, 'star', 12, stars, { v: 180, life: 1.2, s: 7 });
      // Only a new find gets here, so a place whose friends were all met elsewhere never starts
      // the countdown.
      if (species.every(app.store.has)) party ??= untilParty;
    },
  };
}

export type { Creature } from './creature';
export type Troupe = ReturnType<typeof createTroupe>;
