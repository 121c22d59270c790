/*
 * Paints an animal from the ground up: shadow, food, body, then the effects at its mouth. The body
 * painter returns the mouth and the outline in the animal's own units, and these are turned into
 * world positions for the bite, the call and the touch area. Bites and calls are timed by the
 * world's clock against moments kept on the animal. The grazing point is also kept there, from one
 * frame to the next.
 */
import { FOODS } from '../foods';
import type { Stage } from '../landmarks/ways';
import type { Animal } from '../rules/animal';
import { livingAnimal } from '../rules/living';
import { paintDinosaur } from './dinosaur/paintDinosaur';
import { paintFood } from './paintFood';
import { ellipse } from './shapes';

/** Paints one dinosaur with its shadow, its food and its voice, and makes it answer fingers. */
export function drawAnimal({ surface, world, touchables }: Stage, animal: Animal, seconds: number, carried = false) {
  const { clock, calm } = world;
  const { pose, x, y, size, lift, tilt, wades, nibbles } = livingAnimal(world, animal, seconds, carried);
  const { yaw } = pose;
  const sinceRefusal = clock - animal.refused;
  // A refusal shakes the animal sideways for 0.55 of the clock, about three swings that die away:
  // the reach is 3 at first and 1.5 halfway. A calm world leaves it out.
  const shake = sinceRefusal < 0.55 && !calm ? 3 * Math.sin(34 * sinceRefusal) * (1 - sinceRefusal / 0.55) : 0;

  if (!wades) {
    // The heading is flattened as the slanted ground is, so a yaw of 45 degrees turns the shadow
    // by only about 20.
    const turn = Math.atan2(0.37 * Math.sin(yaw), Math.cos(yaw));
    ellipse(surface, x + 3, y + 2 * size, (25 + 12 * Math.abs(Math.cos(yaw))) * size, (carried ? 6 : 7.3) * size, carried ? '#4a5d472e' : '#4a5d474f', turn);
  }
  if (nibbles) {
    // The food is painted before the body, when this frame's mouth is still unknown. It therefore
    // uses the point saved last time, or a guess ahead of the animal the first time.
    const at = animal.grazePoint ?? { x: x + 48 * size * Math.cos(yaw), y: y + 15 * size * Math.sin(yaw) };
    paintFood(surface, animal.spec.food, at.x, at.y + 3, 0.44);
  }

  surface.save();
  // The clip ends at the water line y, while the feet are set 12 sizes lower, so the lower legs
  // vanish under water.
  if (wades) {
    surface.beginPath();
    surface.rect(x - 200 * size, y - 300 * size, 400 * size, 300 * size);
    surface.clip();
  }
  const footY = y - lift + (wades ? 12 * size : 0);
  surface.translate(x + shake, footY);
  surface.rotate(tilt);
  surface.scale(size, size);
  const { box, mouth } = paintDinosaur(surface, animal, pose);
  surface.restore();
  // An animal being carried gets no bite, call or touch area.
  if (carried) return;

  if (wades) {
    surface.strokeStyle = '#eafff4b5';
    surface.lineWidth = 2;
    surface.beginPath();
    surface.ellipse(x, y - 1, 31 * size, 7 * size, 0, 0, 2 * Math.PI);
    surface.stroke();
  }
  const mouthX = x + shake + mouth.x * size;
  const mouthY = footY + mouth.y * size;
  if (nibbles) animal.grazePoint = { x: mouthX, y: y + 13 * size * Math.sin(yaw) };
  paintBite({ surface, world }, animal, mouthX, mouthY);
  paintCall({ surface, world }, animal, mouthX, mouthY);

  touchables.push({
    item: animal,
    kind: 'animal',
    x: x + ((box.left + box.right) / 2) * size,
    y: footY + ((box.top + box.bottom) / 2) * size,
    w: Math.max(52, (box.right - box.left) * size),
    h: Math.max(50, (box.bottom - box.top) * size),
    note: 0,
  });
}

type Canvas = Pick<Stage, 'surface' | 'world'>;

/** The morsel flies to the mouth, and crumbs fall from it. */
function paintBite({ surface, world }: Canvas, { meal, ate }: Animal, mouthX: number, mouthY: number) {
  // The morsel flies until 0.52, and crumbs fall from 0.55 until 1.18, fading over those 0.63.
  const age = world.clock - ate;
  if (!meal || age >= 1.18) return;
  if (age < 0.52) {
    const part = age / 0.52;
    const arc = world.calm ? 0 : 10 * Math.sin(Math.PI * part);
    // The morsel shrinks on its way from 0.95 to about 0.21.
    return paintFood(surface, meal.food, meal.x + (mouthX - meal.x) * part, meal.y + (mouthY - meal.y) * part - arc, 0.95 * (1 - 0.78 * part));
  }
  const fallen = age - 0.55;
  if (fallen < 0) return;
  surface.globalAlpha = Math.max(0, 1 - fallen / 0.63);
  for (const crumb of [-1, 0, 1]) ellipse(surface, mouthX + crumb * (3 + 9 * fallen), mouthY + 3 + 44 * fallen * fallen + 2 * Math.abs(crumb), 1.9, 1.5, FOODS[meal.food].colour);
  // Nothing saves the surface here, so the opacity must be put back for whatever is painted next.
  surface.globalAlpha = 1;
}

/** A voice can be seen, too. */
function paintCall({ surface, world }: Canvas, { called, direction }: Animal, mouthX: number, mouthY: number) {
  const part = (world.clock - called) / 0.9;
  if (part < 0 || part >= 1) return;
  surface.strokeStyle = '#fff3b4';
  surface.lineCap = 'round';
  surface.lineWidth = 2.2;
  surface.globalAlpha = 0.9 * (1 - part);
  // Each arc opens 0.6 radians to either side of the direction the animal faces.
  const ahead = direction > 0 ? 0 : Math.PI;
  for (const ring of [0, 1]) {
    surface.beginPath();
    surface.arc(mouthX, mouthY, 7 + 6 * ring + 17 * part, ahead - 0.6, ahead + 0.6);
    surface.stroke();
  }
  surface.globalAlpha = 1;
}
