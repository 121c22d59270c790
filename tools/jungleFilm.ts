/** Runs in a page: an animal of the jungle or the village by itself, standing, walking and doing what only it does. */
import { nDrawAnimal, rigScale } from '../src/playroom/jungle/drawings/animals/drawAnimal';
import { nActivate, nNewAnimal } from '../src/playroom/jungle/rules/animal';
import { N_ACTIONS, type Kind } from '../src/playroom/jungle/rules/species';
import { nStepAnimal } from '../src/playroom/jungle/rules/stepAnimal';

export const cell = 190;
/**
 * Standing, young and walking take four shots and each action three more, so 13 columns hold three
 * actions; a shot past the last column lies outside the canvas.
 */
export const columns = 13;
const ground = 2900;

export function filmAnimal(kind: Kind) {
  const image = document.createElement('canvas');
  image.width = columns * cell;
  image.height = cell;
  const surface = image.getContext('2d')!;
  surface.fillStyle = '#b9cf92';
  surface.fillRect(0, 0, image.width, cell);
  let clock = 1;
  let column = 0;
  // Stepping changes an animal in place, so each run starts from a new one, while the clock runs
  // on between them.
  const fresh = (baby = false) => Object.assign(nNewAnimal(kind, 1000, ground, 0.6, `0,0:${kind}:0`), { baby, col: 0, next: 999, facing: 1 });
  function shoot(animal: ReturnType<typeof fresh>) {
    surface.save();
    surface.beginPath();
    surface.rect(column * cell, 0, cell - 2, cell);
    surface.clip();
    // The scale comes from the grown form even for a young one, so that both are drawn by the same
    // measure.
    const size = (kind === 'giraffe' ? 0.68 : 0.95) / rigScale({ ...animal, baby: false });
    surface.translate((column + 0.5) * cell, cell - 22);
    surface.scale(size, size);
    // Who flies high is followed.
    surface.translate(0, Math.max(0, animal.z - 30));
    nDrawAnimal(surface, animal, clock);
    surface.restore();
    column += 1;
  }
  function live(animal: ReturnType<typeof fresh>, seconds: number) {
    for (let left = seconds; left > 0; left -= 1 / 60) {
      clock += 1 / 60;
      nStepAnimal(animal, 1 / 60);
    }
  }
  const standing = fresh();
  live(standing, 0.5);
  shoot(standing);
  const young = fresh(true);
  live(young, 0.5);
  shoot(young);
  const walking = Object.assign(fresh(), { drive: { x: 70, y: 0 } });
  // It walks for a full second first, so the two shots fall at about 1.3 and 1.6 seconds.
  live(walking, 1);
  for (let step = 0; step < 2; step += 1) {
    live(walking, 0.3);
    shoot(walking);
  }
  for (const action of N_ACTIONS[kind]) {
    const animal = fresh();
    nActivate(animal, null, false, action);
    for (let moment = 0; moment < 3; moment += 1) {
      // Shots fall at about a quarter, a half and three quarters of the action, so 0.5, 1 and 1.5
      // seconds if it lasts 2.
      live(animal, animal.duration / 4);
      shoot(animal);
    }
  }
  return image.toDataURL();
}
