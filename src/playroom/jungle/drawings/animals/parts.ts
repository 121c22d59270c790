/** What all animals are put together from. They look to the right, stand on y 0, and up is negative. */
import type { Surface } from '../../../../lib/page/pathArt';
import type { Posed } from '../../rules/animal';
import { leftOfMeal } from '../../rules/food';
import { drawFood } from '../food';

export type { Surface };
export type Spot = readonly [x: number, y: number];

const whole = 2 * Math.PI;

export function oval(surface: Surface, colour: string, x: number, y: number, rx: number, ry = rx, tilt = 0) {
  surface.fillStyle = colour;
  surface.beginPath();
  surface.ellipse(x, y, rx, ry, tilt, 0, whole);
  surface.fill();
}

/** A soft line that leads through its middle places. */
export function limb(surface: Surface, colour: string, width: number, ...places: readonly Spot[]) {
  surface.strokeStyle = colour;
  surface.lineWidth = width;
  surface.lineCap = surface.lineJoin = 'round';
  surface.beginPath();
  surface.moveTo(...places[0]!);
  const last = places.length - 1;
  for (let index = 1; index < last; index++) {
    const [x, y] = places[index]!;
    const [nextX, nextY] = places[index + 1]!;
    surface.quadraticCurveTo(x, y, index === last - 1 ? nextX : (x + nextX) / 2, index === last - 1 ? nextY : (y + nextY) / 2);
  }
  if (last === 1) surface.lineTo(...places[1]!);
  surface.stroke();
}

export function turned(surface: Surface, x: number, y: number, turn: number, paint: () => void, across = 1, down = across) {
  surface.save();
  surface.translate(x, y);
  surface.rotate(turn);
  surface.scale(across, down);
  paint();
  surface.restore();
}

const isHappy = ({ petted, action, active }: Posed) => petted > 0 || (active > 0 && (action === 'stretch' || action === 'roll'));
const blinks = (t: number, seed: number) => (0.23 * t + 5 * seed) % 1 < 0.03;

/** It blinks, and shuts in delight. */
export function eye(surface: Surface, animal: Posed, t: number, x: number, y: number, size: number, colour = '#3a322e') {
  if (isHappy(animal) || blinks(t, animal.seed)) {
    limb(surface, colour, 0.55 * size, [x - size, y + 0.3 * size], [x, y - 0.9 * size], [x + size, y + 0.3 * size]);
    return;
  }
  oval(surface, colour, x, y, size, 1.15 * size);
  oval(surface, '#ffffff', x - 0.25 * size, y - 0.45 * size, 0.38 * size);
}

/** How wide the mouth is open, from 0 to 1. */
export const mouthOf = ({ sing, yawn, eating, age }: Posed) => Math.max(sing, yawn, eating > 0 ? 0.25 + 0.25 * Math.sin(14 * age) : 0);

/** How far the head has moved from its place: down to its food, and from side to side where it refuses some. */
export function nodOf({ graze, peck, eating, decline, seed }: Posed, t: number, reach = 20): Spot {
  const dip = reach * Math.max(graze, peck) + (eating > 0 ? 5 * Math.sin(8 * t) ** 2 : 0);
  return [decline > 0 ? 7 * Math.sin(19 * t) : 2 * Math.sin(2 * t + 8 * seed), dip];
}

/** It gets smaller with every bite. */
export function drawMeal(surface: Surface, animal: Posed, x: number, y: number) {
  const left = animal.eating > 0 ? leftOfMeal(animal) : 0;
  if (left) drawFood(surface, x, y + 10, animal.foodKind!, 0.72 * left);
}
