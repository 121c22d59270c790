/** What a finger meets, and what comes of it. */
import type { Point } from '../../../lib/page/touch';
import { rigScale } from '../drawings/animals/drawAnimal';
import type { Standing } from '../drawings/standing';
import type { Posed } from '../rules/animal';
import type { DiscoverySite } from '../rules/discovery';
import { frighten, startChase } from '../rules/herd';
import type { Action, Kind } from '../rules/species';
import type { Effects } from './effects';
import { engine } from './engine';
import type { Finding } from './finding';
import { animals, camera, cells, liftOf, placeOf, props, sites } from './jungle';

/** What each does when a finger rests on it, and when it is touched twice; the others then go on to their next action. */
const held: Partial<Record<Kind, Action>> = {
  lion: 'call', elephant: 'trunk', giraffe: 'browse', deer: 'look', zebra: 'graze', rhino: 'stamp', hippo: 'yawn', monkey: 'wave', sloth: 'stretch', toucan: 'call', macaw: 'call', eagle: 'stretch', turtle: 'hide', frog: 'sing', dolphin: 'dive', otter: 'roll', jaguar: 'stretch',
};
const twice: Partial<Record<Kind, Action>> = {
  lion: 'roll', elephant: 'earflap', giraffe: 'look', deer: 'hop', zebra: 'trot', rhino: 'shake', hippo: 'dive', monkey: 'swing', toucan: 'fly', macaw: 'fly', eagle: 'fly', dolphin: 'leap', otter: 'dive', frog: 'hop', turtle: 'swim',
};

/** Half of the smallest place that a small finger finds. */
const smallest = 32;

/**
 * Each form has one key of its own, and callers tell them apart by asking which key is there.
 */
export type Met = { animal: Posed } | { site: DiscoverySite } | { standing: Standing };

/**
 * meet only looks, while tap, rest and stroke change things. Answers wait in a list that step
 * plays out, so without regular steps nobody would reply and no plant would stop shaking.
 */
export function createTouching(finding: Finding, effects: Effects) {
  /** Others of its kind answer a moment later. */
  const answers: { animal: Posed; action: Action; left: number }[] = [];

  // Animals and sites compete by nearness. Plants are asked only when neither was met, so a tree
  // never takes a touch from somebody in front of it or in its crown.
  function meet(at: Point): Met | undefined {
    let met: Met | undefined;
    let nearest = 1;
    const consider = (x: number, y: number, rx: number, ry: number, next: Met) => {
      // Distance as a share of an oval, where 1 is its edge. A half width of 20 is widened to 32,
      // so a touch 16 pixels to the side counts as 0.5. At a tie the earlier one stays.
      const away = Math.hypot((at.x - x) / Math.max(smallest, rx), (at.y - y) / Math.max(smallest, ry));
      if (away >= nearest) return;
      nearest = away;
      met = next;
    };
    for (const animal of animals) {
      if (!engine.nFound(animal)) continue;
      const size = rigScale(animal) * camera.zoom;
      const { x, y } = placeOf(animal);
      // The middle of the body above its place. At size 1 a giraffe can be touched from 12 below
      // its place to 202 above it, the others up to 102.
      const high = animal.kind === 'giraffe' ? 95 : 45;
      consider(x, y - high * size - animal.z * camera.zoom, 80 * size, (high + 12) * size, { animal });
    }
    for (const site of sites) {
      if (finding.isFound(site.key)) continue;
      const { x, y } = placeOf(site.primary);
      consider(x, y - 30 * camera.zoom, 90 * camera.zoom, 70 * camera.zoom, { site });
    }
    if (met) return met;
    for (const cell of cells.values()) {
      for (const standing of cell.standing) {
        if (!standing.plays) continue;
        const { x, y } = engine.nMapPoint(camera, standing.x, standing.y);
        const size = standing.size * camera.zoom;
        // The oval's half height equals this, so it begins at the foot of the plant; a tree of
        // size 1 reaches 184 up.
        const high = standing.plays === 'tree' ? 92 : standing.plays === 'grove' ? 45 : 22;
        consider(x, y - high * size, (standing.plays === 'tree' ? 66 : standing.plays === 'grove' ? 85 : 24) * size, high * size, { standing });
      }
    }
    return met;
  }

  const voices = new Set<Action>(['call', 'sing', 'yawn', 'trunk', 'leap', 'hop']);
  /** What else happens when somebody does this. */
  function follow(animal: Posed, action: Action) {
    const { kind, x, y } = animal;
    // A cub's call frightens nobody and starts no chase.
    if (kind === 'lion' && action === 'call' && !animal.baby) {
      frighten(animals, animal, 650);
      startChase(animal);
    }
    if (action === 'stamp') effects.burst('dust', x, y, 7, 4, 90);
    if (action === 'leap' || action === 'dive' || (action === 'roll' && kind === 'otter')) {
      effects.burst('drop', x, y, 14);
      engine.nSound('splash', { from: animal, volume: 0.6 });
      // Fish within 420 land units of the splash are told to scatter.
      for (const fish of animals) if (fish.kind === 'fish' && Math.hypot(fish.x - x, fish.y - y) < 420) engine.nActivate(fish, null, true, 'scatter');
    }
    if (action === 'swing' || action === 'fly') effects.burst('leaf', x, y, 5, 240, 160);
  }

  /** Who rests on it or touches it twice need not wait for it. */
  function act(animal: Posed, at: Point, insists: boolean, action?: Action) {
    if (insists) {
      // Even somebody who insists does not disturb a meal, and the cooldown then stays as it was.
      if (animal.eating > 0) return;
      animal.cooldown = 0;
      if (animal.kind === 'lion') animal.chaseCooldown = 0;
    }
    animal.drive = undefined;
    // When the engine refuses, there is no sound, no effect and no answer from the others.
    if (!engine.nActivate(animal, engine.nMapWorld(camera, at.x, at.y), false, action)) return;
    // Read back from the animal, because the wanted action may be undefined and the engine then
    // chooses.
    const done = animal.action!;
    engine.nSound(`animal:${animal.kind}`, { from: animal, rate: animal.baby ? 1.3 : 1, volume: voices.has(done) ? 0.9 : 0.65 });
    follow(animal, done);
    const others = animals.filter((other) => other !== animal && other.kind === animal.kind && engine.nFound(other) && Math.hypot(other.x - animal.x, other.y - animal.y) < 900);
    // The first four in the order of the list, not the nearest four, answer after 0.45, 0.75, 1.05
    // and 1.35 seconds.
    others.slice(0, 4).forEach((other, index) => answers.push({ animal: other, action: done, left: 0.45 + 0.3 * index }));
  }

  function shake(standing: Standing) {
    // It fades by 1.6 a second in step, so a shake lasts about 0.6 seconds. Shaking again starts
    // it anew and does not add to it.
    standing.shakes = 1;
    const { x, y, plays, size, fruit } = standing;
    engine.nSound(plays === 'tree' ? 'rustle' : 'leaf', { from: standing, volume: 0.6 });
    effects.burst('leaf', x, y, plays === 'tree' ? 9 : 4, (plays === 'tree' ? 100 : 45) * size, 90 * size);
    // No more fruit comes once 24 things lie about, which is also as many as are saved.
    if (!fruit || props.length > 23) return;
    const prop = engine.nProp('fruit', x + 90 * (Math.random() - 0.5), y + 30, `fruit${Math.round(performance.now())}`);
    props.push(Object.assign(prop, { z: 150, vx: 30 * (Math.random() - 0.5), vy: 40 }));
  }

  return {
    meet,
    tap(met: Met | undefined, at: Point, again: boolean) {
      if (!met) {
        const { x, y } = engine.nMapWorld(camera, at.x, at.y);
        const wet = engine.nInWater(x, y);
        effects.burst(wet ? 'drop' : 'dust', x, y, wet ? 9 : 4, 4, 40);
        engine.nSound(wet ? 'splash' : 'leaf', { from: { x, y }, volume: 0.4 });
        // A tap on water reaches fish within 260 land units, less far than the splash of an
        // animal.
        if (wet) for (const fish of animals) if (fish.kind === 'fish' && Math.hypot(fish.x - x, fish.y - y) < 260) engine.nActivate(fish, null, true, 'scatter');
      } else if ('animal' in met) act(met.animal, at, again, again ? twice[met.animal.kind] : undefined);
      else if ('site' in met) finding.open(met.site);
      else shake(met.standing);
    },
    rest(animal: Posed, at: Point) {
      // A kind without an entry of its own stretches.
      act(animal, at, true, held[animal.kind] ?? 'stretch');
    },
    stroke(animal: Posed) {
      // Looks at the petting before this stroke adds to it, so the hearts stop once it has reached
      // 0.9. They rise from the animal's height, crown included.
      if (animal.petted < 0.9) effects.burst('heart', animal.x, animal.y, 2, 110 * rigScale(animal) + liftOf(animal), 60);
      engine.nPet(animal);
    },
    step(seconds: number) {
      // Goes backwards, because taking one out moves the later ones down and a forward loop would
      // skip the next.
      for (let index = answers.length - 1; index >= 0; index--) {
        const answer = answers[index]!;
        answer.left -= seconds;
        if (answer.left > 0) continue;
        answers.splice(index, 1);
        // An answer goes straight to the engine and not through act. So it calls up no further
        // answers, and an answering lion frightens nobody.
        if (!engine.nActivate(answer.animal, null, true, answer.action)) continue;
        answer.animal.drive = undefined;
        engine.nSound(`animal:${answer.animal.kind}`, { from: answer.animal, volume: 0.35, rate: answer.animal.baby ? 1.35 : 1.08 });
      }
      for (const cell of cells.values()) for (const standing of cell.standing) if (standing.shakes > 0) standing.shakes = Math.max(0, standing.shakes - 1.6 * seconds);
    },
  };
}

export type Touching = ReturnType<typeof createTouching>;
