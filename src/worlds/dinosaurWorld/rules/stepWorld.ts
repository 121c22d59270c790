import { holds } from '../land/bounds';
import { LANDMARKS } from '../landmarks/landmarkWays';
import { updateCarry } from './carrying';
import { loadPatches } from './patches';
import { stepSpars } from './sparring';
import { stepAnimal } from './walking';
import { select, type World } from './world';

const near = 260;
/** Who is on the way somewhere gets there, also a little out of view. */
const onTheWay = 680;

/** One moment of the land around the view; the rest waits until someone comes. */
export function stepWorld(world: World, seconds: number) {
  world.clock += seconds;
  updateCarry(world, seconds);
  loadPatches(world);
  const view = world.eye.bounds();
  const { clock } = world;
  stepSpars(world);
  for (const animal of world.near.animals) {
    if (holds(view, animal, animal.crossing || animal.feed || animal.thirst ? onTheWay : near)) stepAnimal(world, animal, seconds);
  }
  for (const mark of world.near.landmarks) {
    const { update } = LANDMARKS[mark.kind];
    if (update && (mark.kind === 'nurseryFern' || mark.flight || holds(view, mark, near))) update(world, mark, seconds);
  }
  world.morsels = world.morsels.filter(({ eaten, since }) => !eaten && clock - since < 45);
  world.particles = world.particles.filter(({ born, life }) => clock - born < life);
  world.footprints = world.footprints.filter(({ born }) => clock - born < 19);
  world.leaves = world.leaves.filter(({ born }) => clock - born < 5);
}

/** A dinosaur that has walked out of view is no longer meant. */
export function forgetUnseen(world: World, travelling: boolean) {
  const { selected, eye } = world;
  if (selected && !travelling && !holds(eye.bounds(), selected, 40)) select(world, undefined);
}
