/*
 * Decides what a finger means. Touchables are searched from the end of the list, so where several
 * overlap the last one wins. touch passes a hit on to the rule for its kind, and touchGround deals
 * with bare ground, water and plants. A dinosaur being led changes both: taps then name its
 * destination, except a tap on a dinosaur.
 */
import { inEllipse, type Point } from '../land/bounds';
import { plantAt, type Plant, type PlantKind } from '../land/plants';
import { surface } from '../land/ridge';
import { wetness } from '../land/wetness';
import { playPod } from '../landmarks/amber';
import { LANDMARKS } from '../landmarks/landmarkWays';
import type { Touchable } from '../landmarks/ways';
import type { Gesture } from '../sounds/gestures';
import { dropFood, getFood, pickUp } from './feeding';
import type { Landmark } from './landmark';
import { guideAnimal } from './leading';
import { touchAnimal } from './meeting';
import { burst, ripple, type World } from './world';

const plantSounds: Readonly<Record<PlantKind, Gesture>> = {
  horsetail: 'reed', reeds: 'reed', fiddlehead: 'fernLeaf', fern: 'fernLeaf', conifer: 'pine', treefern: 'fan', cycad: 'seedRattle', grass: 'grass', stone: 'stone', mesa: 'cliff',
};

/** What lies on top under a finger. */
export const hitAt = (touchables: readonly Touchable[], { x, y }: Point) =>
  touchables.findLast((one) => Math.abs(x - one.x) < one.w / 2 && Math.abs(y - one.y) < one.h / 2);

const draggable = new Set(['amberPod', 'nurseryFern', 'riverStone', 'animal', 'food', 'morsel', 'seedFind', 'beetleFind']);

/** What a finger would take along: a dinosaur also from behind a cloud. */
export function dragTargetAt(touchables: readonly Touchable[], point: Point) {
  const hit = hitAt(touchables, point);
  if (hit && draggable.has(hit.kind)) return hit;
  // Looks past a hit that cannot be dragged for an animal underneath, within an ellipse a little
  // smaller than its box. Without one the first hit comes back, so the result may be something
  // that is not draggable, or undefined.
  return touchables.findLast((one) => one.kind === 'animal' && inEllipse(point.x - one.x, point.y - one.y, 0.43 * one.w, 0.45 * one.h)) ?? hit;
}

export const react = (world: World, mark: Landmark) => LANDMARKS[mark.kind].react?.(world, mark);

/** A second quick tap on the same spot must not take back what the first one did. */
export function takesBack(world: World, hit: Touchable | undefined) {
  // With food in hand, a second tap on bare ground would drop it.
  if (!hit) return !!world.held;
  if (hit.kind === 'morsel' || hit.kind === 'log' || hit.kind === 'spring') return true;
  return hit.kind === 'fossil' && hit.item.level === 3;
}

export function touch(world: World, hit: Touchable | undefined, point: Point, plants: readonly Plant[]) {
  if (!hit) return touchGround(world, point, plants);
  if (world.leading && hit.kind !== 'animal') return guideAnimal(world, point);
  if (hit.kind === 'animal') return touchAnimal(world, hit.item);
  if (hit.kind === 'morsel') return pickUp(world, hit.item);
  if (hit.kind === 'amberPod') return playPod(world, hit.item, hit.note);
  if (hit.kind === 'beetleFind' || hit.kind === 'seedFind') {
    hit.item.level = 1;
    return getFood(world, hit.kind === 'beetleFind' ? 'beetle' : 'seed');
  }
  // The kinds handled above have returned by now, so the item is a landmark; a kind without a
  // react does nothing.
  react(world, hit.item);
}

function touchGround(world: World, point: Point, plants: readonly Plant[]) {
  const { x, y } = point;
  const { held, leading, senses, near, clock } = world;
  const ground = surface(x, y);
  // Wood and basalt answer only a free hand. While food is held or a dinosaur is led, the tap must
  // go on to the lines below, or nothing could be dropped or led there.
  if (!held && !leading && ground === 'wood') return senses.sound('wood');
  const volcano = near.landmarks.find(({ kind }) => kind === 'volcano');
  // Basalt with no volcano near goes on to the water and plant tests.
  if (!held && !leading && ground === 'basalt' && volcano) return react(world, volcano);
  if (leading) return guideAnimal(world, point);
  if (held) return dropFood(world, point);
  if (wetness(x, y) < 1) {
    ripple(world, x, y, 1.36);
    burst(world, x, y, 10, '#c5e9d1');
    return senses.sound('water');
  }
  const plant = plantAt(plants, point);
  if (!plant) return;
  plant.touched = clock;
  senses.sound(plantSounds[plant.kind]);
  const stony = plant.kind === 'stone' || plant.kind === 'mesa';
  burst(world, x, y, stony ? 3 : 6, plant.kind === 'stone' ? '#eee3cf' : '#eac88b');
}
