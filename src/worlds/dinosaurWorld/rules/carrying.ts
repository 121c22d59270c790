/*
 * Lifts a dinosaur, moves it with the finger, and sets it down. While it is carried, its position
 * lives in world.carry and the animal keeps its old one, so dropping the carry cancels the move.
 * placeAnimal writes the new position, picks dry land as its home and starts a landing that leads
 * there, with effects that suit the ground.
 */
import { clamp } from '../../../lib/clamp';
import { distance, inEllipse, type Point } from '../land/bounds';
import { inValley } from '../land/regions';
import { surface } from '../land/ridge';
import { wetness } from '../land/wetness';
import { mudSize } from '../landmarks/mud';
import { cavern } from '../landmarks/ridge';
import { halt, type Animal } from './animal';
import { loadPatches, sectorOf } from './patches';
import { landNear } from './routes';
import { endSpar } from './sparring';
import { burst, ripple, select, type World } from './world';

/** Picks a dinosaur up. `press` is the point of the land that the finger touched; the keyboard has no finger. */
export function startCarry(world: World, animal: Animal, press: Point = animal, finger?: Point) {
  if (animal.spar) endSpar(world, animal.spar);
  // The offset keeps the gap between the touched point and the animal's own, so it doesn't jump
  // under the finger: an animal at 100 touched at 90 stays 10 to the right. From the keyboard the
  // offset is zero.
  world.carry = {
    animal,
    finger,
    x: animal.x,
    y: animal.y,
    offset: { x: animal.x - press.x, y: animal.y - press.y },
    tilt: 0,
    rustled: { x: animal.x, y: animal.y, at: world.clock },
  };
  world.eye.stop();
  select(world, undefined);
  world.senses.sound('lift', animal.spec.index);
}

export function updateCarry(world: World, seconds: number) {
  const { carry, eye, clock } = world;
  if (!carry?.finger) return;
  const { finger, offset, animal } = carry;
  // From screen to land: a finger at 300 in a view 800 wide at scale 2 lies (300 - 400) / 2 = -50
  // from the eye. Working from the eye each time keeps the dinosaur under a resting finger while
  // the view scrolls.
  const x = eye.x + (finger.x - eye.width / 2) / eye.scale + offset.x;
  const y = eye.y + (finger.y - eye.height / 2) / eye.scale + offset.y;
  const moved = x - carry.x;
  // It leans the way it moves: 5 units add 0.04, up to 0.09. At rest the lean fades at the same
  // rate whatever the frame rate.
  carry.tilt = Math.abs(moved) > 0.01 ? clamp(carry.tilt + 0.008 * moved, -0.09, 0.09) : carry.tilt * Math.exp(-9 * seconds);
  Object.assign(carry, { x, y });
  // A rustle needs both more than 0.34 seconds and more than 100 units since the last one.
  if (clock - carry.rustled.at <= 0.34 || distance(carry, carry.rustled) <= 100) return;
  carry.rustled = { x, y, at: clock };
  world.senses.sound('brush', animal.spec.index);
}

/** A wild one belongs to the sector where it stands; in the valley it stays for good. */
function moveIn(world: World, animal: Animal, to: Point) {
  // Residents have no patch and stay in the valley's list wherever they are put. A wild one leaves
  // its old list before it joins the new one, so it isn't in both.
  const { patch } = animal;
  if (!patch) return;
  const home = inValley(to.x, to.y) ? undefined : world.patches.at(...sectorOf(to));
  if (home === patch) return;
  patch.animals = patch.animals.filter((other) => other !== animal);
  (home ?? world.valley).animals.push(animal);
  animal.patch = home;
}

export function placeAnimal(world: World) {
  const { carry, clock, near, senses, calm } = world;
  world.carry = undefined;
  if (!carry) return;
  const { animal, x, y } = carry;
  const { index } = animal.spec;
  const ground = surface(x, y);
  const inWater = !ground && wetness(x, y) < 1;
  const hollow = near.landmarks.find((mark) => mark.kind === 'mud' && inEllipse(x - mark.x, y - mark.y, mudSize.rx, mudSize.ry));
  // If no land is found, the carry is already over but the animal is untouched, so it stays where
  // it was lifted.
  const safe = landNear(x, y, 450);
  if (!safe) return;

  moveIn(world, animal, safe);
  halt(animal);
  const away = distance(safe, { x, y });
  // It starts at the drop point, while home is already the dry spot. A drop in water takes longer
  // the farther that is: 160 units give 2 seconds, within 0.7 to 2.8.
  Object.assign(animal, { x, y, home: safe, crossing: false, walking: false, blocked: 0 });
  animal.landing = {
    from: { x, y },
    to: safe,
    start: clock,
    lasts: calm ? 0.18 : inWater ? clamp(away / 80, 0.7, 2.8) : 0.34,
    inWater,
    rippled: clock,
  };

  if (inWater) {
    ripple(world, x, y, animal.big ? 1.7 : 1.2);
    burst(world, x, y, animal.big ? 19 : 12, '#d4f3e8');
    senses.sound('splash', index);
  } else if (ground === 'basalt') {
    burst(world, x, y, 8, '#e8d5ab');
    senses.sound('steam');
  } else if (ground === 'cave') {
    const cave = near.landmarks.find(({ kind }) => kind === 'cavern');
    if (cave) cavern.react?.(world, cave);
  } else {
    if (hollow) Object.assign(hollow, { active: true, since: clock });
    if (hollow) burst(world, x, y, 8, '#b59970');
    else if (!ground) burst(world, x, y, 6, '#c9b88b');
    senses.sound(ground === 'wood' ? 'wood' : hollow ? 'mud' : 'land', index);
  }
  loadPatches(world, true);
}
