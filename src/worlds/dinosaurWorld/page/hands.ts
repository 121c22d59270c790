import { createRoaming } from '../../../lib/page/roaming';
import { away, type Point, type Touch } from '../../../lib/page/touch';
import type { Spot } from '../../../lib/secondTap';
import type { Painted } from '../drawings/scene';
import { distance } from '../land/bounds';
import { wetness } from '../land/wetness';
import { brushPods, playPod } from '../landmarks/amber';
import { brushNursery } from '../landmarks/nurseryFern';
import { throwStone } from '../landmarks/riverStone';
import type { Touchable } from '../landmarks/ways';
import { placeAnimal, startCarry, updateCarry } from '../rules/carrying';
import { dropFood } from '../rules/feeding';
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

/** What a finger does after it has slid far enough. */
interface Drag {
  move(to: Point, at: Point): void;
  drop(to: Point, at: Point): void;
  lose?(): void;
}

/** Another finger is on its way with something, or everything has been done already. */
const nothingMore: Drag = { move() {}, drop() {} };

const tapSlides = 8;
/** Small fingers slide while they tap: what never went farther from something that answers is a tap all the same. */
const tapWobbles = 18;
/** A resting thumb drifts less than this: whoever goes farther draws the trail. */
const drifts = 24;

export function answerHands(field: HTMLCanvasElement, { touch, world, window, painted, mayPlay, unlock, wake }: Parts) {
  const { camera } = window;
  const roaming = createRoaming({ camera, spans: window.spans, glides: () => !world.calm, holdsAfter: tapSlides });
  /** Fingers that carry something: another one that stretches the land ends that. */
  const carriers = new Set<() => void>();
  /** The trail that a finger surely draws. Until then it belongs to whoever landed last. */
  let drawn: World['trace'];

  function tap(point: Point, second: boolean) {
    const { touchables, plants } = painted();
    const hit = hitAt(touchables, point);
    if (second && takesBack(world, hit)) return;
    touchLand(world, hit, point, plants);
  }

  function carryAnimal(item: Extract<Touchable, { kind: 'animal' }>['item'], start: Point, at: Point): Drag {
    startCarry(world, item, start, at);
    const follow = (finger: Point) => {
      if (world.carry?.animal !== item) return;
      world.carry.finger = finger;
      updateCarry(world, 0);
    };
    return {
      move: (_, finger) => follow(finger),
      drop(_, finger) {
        follow(finger);
        if (world.carry?.animal === item) placeAnimal(world);
      },
      lose() {
        if (world.carry?.animal === item) world.carry = undefined;
      },
    };
  }

  function carryFood(target: Touchable, start: Point): Drag {
    touchLand(world, target, start, painted().plants);
    return {
      move: (to) => void (world.foodAt = to),
      drop(to) {
        world.foodAt = undefined;
        const under = hitAt(painted().touchables, to);
        if (under?.kind === 'animal') touchAnimal(world, under.item);
        else dropFood(world, to);
      },
      lose: () => void (world.foodAt = undefined),
    };
  }

  /** What the first slide beyond a tap begins; nothing moves the land itself. */
  function begin(target: Touchable | undefined, start: Point, at: Point, slid: number, take: () => boolean): Drag | undefined {
    if (!target) return undefined;
    switch (target.kind) {
      case 'nurseryFern':
        brushNursery(world, target.item, Math.min(1.3, slid / 17 + 0.35));
        return nothingMore;
      case 'riverStone': {
        if (!take()) return nothingMore;
        const stone = target.item;
        world.senses.sound('fx/pebble', 0, stone);
        return { move: (to) => void (stone.drag = to), drop: (to) => throwStone(world, stone, to), lose: () => void (stone.drag = undefined) };
      }
      case 'animal':
        return take() ? carryAnimal(target.item, start, at) : nothingMore;
      case 'food':
      case 'morsel':
      case 'seedFind':
      case 'beetleFind':
        return take() ? carryFood(target, start) : nothingMore;
      default:
        return undefined;
    }
  }

  function beginTrace(start: Point, target: Touchable | undefined) {
    const { selected, leading } = world;
    if (!leading || !selected || distance(selected, start) > leadsWithin) return undefined;
    const trace = { animal: selected, points: [], moved: false };
    if (drawn && world.trace === drawn) return trace;
    world.trace = trace;
    if (target?.item !== selected) traceOn(world, start);
    return trace;
  }

  touch.follow(field, (start) => {
    if (!mayPlay()) return undefined;
    unlock();
    field.focus({ preventScroll: true });
    if (world.carry && !world.carry.finger) world.carry = undefined;
    const from = camera.toWorld(start);
    const target = dragTargetAt(painted().touchables, from);
    const trace = beginTrace(from, target);
    let hand: ReturnType<typeof roaming.land> | undefined = roaming.land(start);
    let drag: Drag | undefined;
    let brushed: { pod: number; at: Point } | undefined;
    let moved = false;
    let farthest = 0;
    if (target?.kind === 'amberPod' && !world.leading) {
      playPod(world, target.item, target.note);
      brushed = { pod: target.note, at: from };
    }
    wake();

    let last: Spot = start;
    /** The land is stretched between this finger and another: what it carried goes back. */
    function letGo() {
      drag?.lose?.();
      drag = undefined;
      hand = roaming.land(last);
      carriers.delete(letGo);
    }

    return {
      move(to) {
        const point = camera.toWorld(to);
        last = to;
        farthest = Math.max(farthest, away(start, to));
        wake();
        if (brushed && target?.kind === 'amberPod') {
          moved ||= away(start, to) >= tapSlides;
          brushed = { pod: brushPods(world, target.item, brushed.at, point, brushed.pod), at: point };
          return;
        }
        if (!moved && away(start, to) < tapSlides) return;
        const first = !moved;
        moved = true;
        if (trace) {
          if (farthest >= drifts && (!drawn || world.trace !== drawn)) world.trace = drawn = trace;
          if (world.trace !== trace) return;
          trace.moved = true;
          return traceOn(world, point);
        }
        if (first) {
          drag = begin(target, from, to, away(start, to), start.take);
          if (drag) {
            hand?.lose();
            hand = undefined;
            carriers.add(letGo);
          } else for (const other of [...carriers]) other();
        }
        if (drag) return drag.move(point, to);
        hand?.move(to, to.time);
      },
      lift(at) {
        carriers.delete(letGo);
        hand?.lift(at.time);
        wake();
        const point = camera.toWorld(at);
        if (brushed) return;
        if (trace && world.trace !== trace) return;
        if (trace && moved) return finishTrace(world, point);
        if (trace) world.trace = undefined;
        if (moved && farthest <= tapWobbles && target) {
          drag?.lose?.();
          // The fern is brushed and food is in the bag with the first slide.
          const answered = drag && target.kind !== 'animal' && target.kind !== 'riverStone';
          if (!answered && !(start.second && takesBack(world, target))) touchLand(world, target, from, painted().plants);
          return;
        }
        if (drag) drag.drop(point, at);
        else if (!moved) tap(point, start.second);
      },
      lose() {
        carriers.delete(letGo);
        hand?.lose();
        drag?.lose?.();
        if (world.trace === trace) world.trace = undefined;
      },
    };
  });

  // The open hand, the pointing hand and the closed hand.
  field.addEventListener('pointermove', ({ pointerType, clientX: x, clientY: y, buttons }) => {
    if (pointerType !== 'mouse') return;
    const point = camera.toWorld({ x, y });
    const hit = hitAt(painted().touchables, point);
    const points = hit ? hit.kind !== 'animal' : wetness(point.x, point.y) < 1;
    field.style.cursor = world.carry || buttons ? 'grabbing' : points ? 'pointer' : 'grab';
  });
}
