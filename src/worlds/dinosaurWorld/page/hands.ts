/*
 * Turns fingers on the map into play. Landing settles what a finger may mean: drawing a trail,
 * brushing amber pods, or else dragging or tapping what lies there. A first slide may then begin a
 * deed, whose move, drop and lose steps carry it through. What is being carried or drawn is kept
 * in the world or on the landmark, not in the finger, so deeds that share a place check that it is
 * still theirs. Fingers come in window points and are converted to land points where needed.
 */
import { answerMapHands, type Deed, type Meaning } from '../../../lib/page/mapHands';
import { away, type Landing, type Point, type Touch } from '../../../lib/page/touch';
import type { Painted } from '../drawings/scene';
import { distance } from '../land/bounds';
import { wetness } from '../land/wetness';
import { brushPods, playPod } from '../landmarks/amber';
import { brushNursery } from '../landmarks/nurseryFern';
import { throwStone } from '../landmarks/riverStone';
import type { Touchable } from '../landmarks/ways';
import type { Animal } from '../rules/animal';
import { placeAnimal, startCarry, updateCarry } from '../rules/carrying';
import { dropFood } from '../rules/feeding';
import type { Landmark } from '../rules/landmark';
import { finishTrace, leadsWithin, traceOn } from '../rules/leading';
import { touchAnimal } from '../rules/meeting';
import { dragTargetAt, hitAt, takesBack, touch as touchLand } from '../rules/touching';
import type { World } from '../rules/world';
import type { Window } from './eye';

interface Parts {
  touch: Touch;
  world: World;
  window: Window;
  painted(): Painted;
  mayPlay(): boolean;
  /** Every touch may open the sound. */
  unlock(): void;
  wake(): void;
}

/** Another finger is on its way with something, or everything has been done already. */
const nothingMore: Deed = {};

/**
 * Also the distance from which a tap counts as having slid, and then means what it first landed
 * on.
 */
const holdsAfter = 8;
/** Small fingers slide while they tap: what never went farther from something that answers is a tap all the same. */
const wobbles = { pixels: 18, milliseconds: Infinity };
/** A resting thumb drifts less than this: whoever goes farther draws the trail. */
const drifts = 24;

export function answerHands(field: HTMLCanvasElement, { touch, world, window, painted, mayPlay, unlock, wake }: Parts) {
  const { camera } = window;
  /** The trail that a finger surely draws. Until then it belongs to whoever landed last. */
  let drawn: World['trace'];

  // Start is a point on the land, but at and the later finger points are in the window.
  function carryAnimal(item: Extract<Touchable, { kind: 'animal' }>['item'], start: Point, at: Point): Deed {
    startCarry(world, item, start, at);
    // Another finger or the rules may have ended or replaced the carry, so each step asks again.
    const isCarried = () => world.carry?.animal === item;
    function follow(finger: Point) {
      if (!isCarried()) return;
      world.carry!.finger = finger;
      updateCarry(world, 0);
    }
    function lose() {
      if (isCarried()) world.carry = undefined;
    }
    return {
      move: follow,
      cling: follow,
      drop(finger) {
        // Brings the animal to the last point first. The carry is asked about once more because
        // that update may have ended it.
        follow(finger);
        if (isCarried()) placeAnimal(world);
      },
      lose,
      undo: lose,
    };
  }

  function carryFood(target: Touchable, start: Point): Deed {
    // Picks the food up the way a tap would; from here on, sliding just moves where it is shown.
    touchLand(world, target, camera.toWorld(start), painted().plants);
    const lose = () => void (world.foodAt = undefined);
    return {
      move: (to) => void (world.foodAt = camera.toWorld(to)),
      drop(at) {
        lose();
        // It went into the bag with the first slide, and a tap leaves it there.
        if (away(start, at) <= wobbles.pixels) return;
        const to = camera.toWorld(at);
        // Looked up at the moment of release, in what is painted then. Food let go over an animal
        // acts as a touch on that animal.
        const under = hitAt(painted().touchables, to);
        if (under?.kind === 'animal') touchAnimal(world, under.item);
        else dropFood(world, to);
      },
      lose,
    };
  }

  function carryStone(stone: Landmark): Deed {
    world.senses.sound('fx/pebble', 0, stone);
    const lose = () => void (stone.drag = undefined);
    return {
      move: (to) => void (stone.drag = camera.toWorld(to)),
      // The throw clears the drag itself. A lost finger clears it without a throw, which puts the
      // stone back home.
      drop: (at) => throwStone(world, stone, camera.toWorld(at)),
      lose,
      undo: lose,
    };
  }

  /** What the first slide beyond a tap begins; nothing moves the land itself. */
  function begin(target: Touchable, start: Landing, to: Point): Deed | undefined {
    const from = camera.toWorld(start);
    switch (target.kind) {
      case 'nurseryFern':
        // Longer slides brush harder, up to 1.3: a slide of 8.5 gives 0.85, and from about 16 the
        // limit holds.
        brushNursery(world, target.item, Math.min(1.3, away(start, to) / 17 + 0.35));
        return nothingMore;
      case 'riverStone':
        // If the finger can't be taken, the slide still counts as handled and does nothing.
        return start.take() ? carryStone(target.item) : nothingMore;
      case 'animal':
        return start.take() ? carryAnimal(target.item, from, to) : nothingMore;
      case 'food':
      case 'morsel':
      case 'seedFind':
      case 'beetleFind':
        return start.take() ? carryFood(target, start) : nothingMore;
      default:
        return undefined;
    }
  }

  /** Each stretch from pod to pod sounds. */
  function brushAmber(plant: Landmark, note: number, from: Point): Meaning {
    // The pod under the finger sounds on landing, before any slide.
    playPod(world, plant, note);
    let [pod, at] = [note, from];
    return {
      slide: () => ({
        move(to) {
          const point = camera.toWorld(to);
          pod = brushPods(world, plant, at, point, pod);
          // The next stretch begins where this one ended, so no part of the way is brushed twice.
          at = point;
        },
      }),
    };
  }

  /** A finger beside the dinosaur that waits to be led draws its way. */
  function drawTrail(animal: Animal, target: Touchable | undefined, start: Landing, tap: (at: Point) => void): Meaning {
    // Each finger has its own trace, but the world holds one. Comparing the objects tells whether
    // this finger's trace is the one that counts.
    const trace: NonNullable<World['trace']> = { animal, points: [], moved: false };
    const isMine = () => world.trace === trace;
    // The newest finger takes the trail over until one has surely begun to draw; while that trail
    // stands, later fingers leave it alone.
    if (!drawn || world.trace !== drawn) {
      world.trace = trace;
      // A finger that lands on the animal itself adds no point yet.
      if (target?.item !== animal) traceOn(world, camera.toWorld(start));
    }
    return {
      slide: () => ({
        move(to) {
          // Going 24 or farther settles the trail on this finger, even if another landed later,
          // unless a settled one still stands.
          if (away(start, to) >= drifts && (!drawn || world.trace !== drawn)) world.trace = drawn = trace;
          if (!isMine()) return;
          trace.moved = true;
          traceOn(world, camera.toWorld(to));
        },
        drop(at) {
          if (isMine()) finishTrace(world, camera.toWorld(at));
        },
        lose() {
          if (isMine()) world.trace = undefined;
        },
      }),
      tap(at) {
        // A finger that lost the trail to another doesn't count as a tap either.
        if (!isMine()) return;
        world.trace = undefined;
        tap(at);
      },
    };
  }

  const hands = answerMapHands(field, {
    touch,
    ground: camera,
    glides: () => !world.calm,
    holdsAfter,
    drifts,
    edge(width, height) {
      // At most 54, less on small fields: 400 by 800 gives 36.
      const margin = Math.min(54, 0.09 * width, 0.09 * height);
      return { margin: { x: margin, y: margin }, speed: { x: 280, y: 280 } };
    },
    changed: wake,
    land(start) {
      if (!mayPlay()) return undefined;
      unlock();
      field.focus({ preventScroll: true });
      // A carry that no finger holds ends as soon as any finger lands.
      if (world.carry && !world.carry.finger) world.carry = undefined;
      const from = camera.toWorld(start);
      // Fixed at landing, so a slide keeps its target even if that has moved on since.
      const target = dragTargetAt(painted().touchables, from);
      function tap(at: Point) {
        const { touchables, plants } = painted();
        // Who slid on the way meant what was there at first.
        const slid = target && away(start, at) >= holdsAfter;
        const point = slid ? from : camera.toWorld(at);
        const hit = slid ? target : hitAt(touchables, point);
        // On a second tap takesBack is asked first, and if it agrees the ordinary touch is left
        // out.
        if (!(start.second && takesBack(world, hit))) touchLand(world, hit, point, plants);
      }
      const { selected, leading } = world;
      // Leading comes before everything else near the animal, so a finger there draws even when it
      // lands on a pod or a stone.
      if (leading && selected && distance(selected, from) <= leadsWithin) return drawTrail(selected, target, start, tap);
      if (target?.kind === 'amberPod' && !leading) return brushAmber(target.item, target.note, from);
      // On empty land there is nothing to begin and no extra room for wobbling, but a tap still
      // counts.
      return { slide: (to) => target && begin(target, start, to), tap, wobbles: target && wobbles };
    },
  });

  // The open hand, the pointing hand and the closed hand.
  field.addEventListener('pointermove', ({ pointerType, clientX: x, clientY: y, buttons }) => {
    if (pointerType !== 'mouse') return;
    const point = camera.toWorld({ x, y });
    const hit = hitAt(painted().touchables, point);
    // Things other than animals get the pointing hand, and so does open water; animals and dry
    // land get the open one.
    const points = hit ? hit.kind !== 'animal' : wetness(point.x, point.y) < 1;
    field.style.cursor = world.carry || buttons ? 'grabbing' : points ? 'pointer' : 'grab';
  });

  return hands;
}
