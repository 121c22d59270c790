/*
 * Paints one frame of the world onto a canvas and hands back what a finger could touch in it. What
 * lies flat goes down first; landmarks, animals, morsels and plants follow, merged by the y of
 * their feet so that nearer things cover farther ones. Shadows, loose leaves, particles, steam and
 * whatever is being carried or held come last. The drawings share one stage, whose touchables list
 * fills up while they paint. Fading is written onto the plants themselves, so it carries on from
 * frame to frame.
 */
import { paintCloudShadows } from '../../../lib/page/cloudShadows';
import { distance, holds, type Point } from '../land/bounds';
import { visiblePlants, type Plant } from '../land/plants';
import { seedAt } from '../land/random';
import { VENT } from '../land/ridge';
import { LANDMARKS } from '../landmarks/landmarkWays';
import { paintLeaves } from '../landmarks/reeds';
import type { Stage, Touchable } from '../landmarks/ways';
import type { World } from '../rules/world';
import { drawAnimal } from './animals';
import { paintCurrents } from './currents';
import { EARTH, paintGround } from './ground';
import { paintFood } from './paintFood';
import { paintPlant, showsPlant } from './plants/paintPlant';
import { paintChannel, paintSteam } from './ridge';
import type { Surface } from './shapes';
import { paintFootprints, paintParticles, paintTrail } from './traces';

/** What was painted last, for the finger that touches it. */
export interface Painted {
  /**
   * Ordered from the back to the front, which plantAt relies on to find the frontmost one.
   */
  plants: readonly Plant[];
  touchables: readonly Touchable[];
}

const looksWithin = 150;

/** Leaves make way for every dinosaur, and for what the child looks at. */
function thin(plant: Plant, shown: readonly Point[], seconds: number, calm: boolean) {
  const { kind, x, y, size, thinned = 0 } = plant;
  if (kind !== 'conifer' && kind !== 'treefern' && kind !== 'mesa') return;
  // A plant hides only what stands behind its foot. At size 1 that is a point less than 150 higher
  // up and less than 79 to either side.
  const hides = shown.some((one) => y > one.y && y - one.y < 150 * size && Math.abs(x - one.x) < 45 * size + 34);
  if (!hides && !thinned) return;
  // Closes a part of the remaining gap: a frame of 0.02 seconds closes a tenth of it. The cap of 1
  // stops a long frame from overshooting.
  const next = thinned + ((hides ? 1 : 0) - thinned) * (calm ? 1 : Math.min(1, 5 * seconds));
  // The easing alone would never quite reach 0, so the snap lets the early return above apply
  // again.
  plant.thinned = next < 0.01 ? 0 : next;
}

/** Paints everything in view: the ground first, then whatever stands on it, from the back to the front. */
export function paintScene(surface: Surface, world: World, ratio: number, seconds: number): Painted {
  const { eye, near, calm, clock, carry, morsels, held, foodAt } = world;
  const view = eye.bounds();
  const time = calm ? 0 : clock;
  const touchables: Touchable[] = [];
  const stage: Stage = { surface, world, touchables };
  const scale = eye.scale * ratio;
  // The fill below is measured in canvas pixels, so the transform left by the last frame has to go
  // first.
  surface.setTransform(1, 0, 0, 1, 0, 0);
  surface.fillStyle = EARTH;
  surface.fillRect(0, 0, eye.width * ratio, eye.height * ratio);
  // Puts the eye in the middle of the canvas. With a scale of 3, a point 10 to its right lands 30
  // pixels right of the middle.
  surface.setTransform(scale, 0, 0, scale, (eye.width * ratio) / 2 - eye.x * scale, (eye.height * ratio) / 2 - eye.y * scale);

  const landmarks = near.landmarks.filter((mark) => holds(view, mark, 162));
  const ridgeNear = holds(view, VENT, 175);
  paintGround(surface, view);
  paintCurrents(surface, view, time);
  if (ridgeNear) paintChannel(surface);
  for (const mark of landmarks) LANDMARKS[mark.kind].lay?.(stage, mark);
  paintFootprints(surface, world);
  paintTrail(surface, world);

  const plants = visiblePlants(view);
  const others: { y: number; paint: () => void }[] = [];
  for (const mark of landmarks) others.push({ y: mark.y, paint: () => LANDMARKS[mark.kind].draw(stage, mark) });
  for (const animal of near.animals) {
    // Little of a dinosaur is below its feet.
    if (animal !== carry?.animal && animal.y > view.top - 40 && holds(view, animal, 160)) others.push({ y: animal.y, paint: () => drawAnimal(stage, animal, seconds) });
  }
  for (const morsel of morsels) {
    const { x, y, food } = morsel;
    if (!holds(view, morsel, 30)) continue;
    others.push({
      y,
      paint() {
        paintFood(surface, food, x, y, 0.95);
        touchables.push({ item: morsel, kind: 'morsel', x, y: y - 6, w: 48, h: 44, note: 0 });
      },
    });
  }
  others.sort((one, other) => one.y - other.y);
  const shown: Point[] = [...landmarks.filter((mark) => distance(mark, eye) < looksWithin), ...near.animals.filter((animal) => holds(view, animal, 60))];
  let next = 0;
  for (const plant of plants) {
    // Merges two lists sorted by y. On a tie the other thing is painted first, so the plant stands
    // in front of it.
    for (; next < others.length && others[next]!.y <= plant.y; next++) others[next]!.paint();
    thin(plant, shown, seconds, calm);
    if (!showsPlant(view, plant)) continue;
    // A fully thinned plant keeps an opacity of 0.22.
    if (plant.thinned) surface.globalAlpha = 1 - 0.78 * plant.thinned;
    paintPlant(surface, plant, time);
    if (plant.thinned) surface.globalAlpha = 1;
  }
  for (; next < others.length; next++) others[next]!.paint();

  paintCloudShadows(surface, view, time, (col, row, salt) => seedAt(col, row, 6067 + salt) / 2 ** 32);
  paintLeaves(surface, world);
  paintParticles(surface, world);
  // Searches all near landmarks, because the vent can be in view while the volcano's own point was
  // filtered out above.
  const volcano = near.landmarks.find(({ kind }) => kind === 'volcano');
  if (ridgeNear && volcano) paintSteam(surface, clock - volcano.since, calm);
  if (carry) drawAnimal(stage, carry.animal, seconds, true);
  if (held && foodAt) paintFood(surface, held, foodAt.x, foodAt.y - 11, 1.18);
  return { plants, touchables };
}
