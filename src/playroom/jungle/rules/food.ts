/** Food and stones that fly, land, float, sink and are eaten. */
import { clamp } from '../../../lib/clamp';
import type { WildProp as SavedProp } from '../../saves/jungleState';
import type { Posed } from './animal';
import { nInWater, nRiver, nRiverRow, riverSlope } from './land';
import { N_DIET, N_FOOD, N_SPECIES, type Food, type Kind } from './species';

export interface WildProp extends SavedProp {
  vx: number;
  vy: number;
  vz: number;
  held: boolean;
  /**
   * True while it lies in the water: the splash then comes once for each dip, and nOfferFood keeps
   * the food for river animals and the fishers.
   */
  wet: boolean;
  /** From 0 to 1, and then it is gone. */
  sunk: number;
  angle: number;
  age: number;
  delivery?: boolean;
  /**
   * Id of the eater. Once it is set, no other animal is offered the food, and nStepProp counts
   * biteTime instead of moving it.
   */
  eatenBy?: string;
  biteTime?: number;
  /** Whom it was thrown to. */
  targetId?: string;
}

export interface PropEvent {
  kind: 'rustle' | 'splash';
  x: number;
  y: number;
}

export const nProp = (kind: WildProp['kind'], x: number, y: number, id: string): WildProp => ({
  id, kind, x, y, z: 0, vx: 0, vy: 0, vz: 0, held: false, wet: false, sunk: 0, angle: 0, age: 0,
});

const isFood = (kind: string): kind is Food => kind in N_FOOD;

const beaks = new Set<Kind>(['hen', 'duck', 'goose', 'pigeon']);

/** A meal in seconds: the head goes down, then bite follows bite. The wild eat as long as each other. */
function mealOf(kind: Kind) {
  const [period, bites] = beaks.has(kind) ? [0.29, 4] : [0.43, 5];
  // A cow needs 0.65 + 5 × 0.43 + 0.85 = 3.65 seconds, a hen 0.65 + 4 × 0.29 + 0.85 = 2.66.
  return { reach: 0.65, period, bites, lasts: N_SPECIES[kind].habitat === 'village' ? 0.65 + period * bites + 0.85 : 3.2 };
}

/** What is left of it, from 1 down to nothing. */
export function leftOfMeal({ kind, eating }: Pick<Posed, 'kind' | 'eating'>) {
  const { reach, period, bites, lasts } = mealOf(kind);
  if (eating <= 0.12) return 0;
  // The time in eating runs down, so lasts - eating is the time since the start. For a cow with
  // 1.5 left, (3.65 - 1.5 - 0.65) / 0.43 is 3.49: three bites, and half is left. The tiny addition
  // saves a bite that rounding puts just below a whole number.
  const taken = Math.floor((lasts - eating - reach) / period + 1e-6);
  return 1 - Math.min(bites, Math.max(0, taken)) / (bites + 1);
}

const fishers = new Set<Kind>(['capybara', 'turtle']);
const lies = ({ kind, held, z, sunk, eatenBy }: WildProp) => isFood(kind) && !held && z <= 18 && sunk < 1 && !eatenBy;
const isFor = (prop: WildProp, animal: Posed) => (!prop.targetId || prop.targetId === animal.id) && N_DIET[animal.kind].some((food) => food === prop.kind);
const away = (prop: WildProp, animal: Posed) => Math.hypot(prop.x - animal.x, prop.y - animal.y);

/**
 * The first fitting animal in the list gets it, not the nearest. Eater and prop are marked
 * together, so a second offer of the same prop returns null.
 */
export function nOfferFood(prop: WildProp, animals: readonly Posed[]) {
  if (!lies(prop)) return null;
  const eater = animals.find(
    (animal) => isFor(prop, animal) && animal.eating <= 0 && away(prop, animal) < 75 && (!prop.wet || N_SPECIES[animal.kind].habitat === 'river' || fishers.has(animal.kind)),
  );
  if (!eater) return null;
  Object.assign(eater, { eating: mealOf(eater.kind).lasts, active: 0, foodKind: prop.kind, foodX: prop.x, foodY: prop.y, attention: 1.2 });
  Object.assign(prop, { eatenBy: eater.id, biteTime: 0, sunk: 0 });
  return eater;
}

export function nApproachFood(animal: Posed, props: readonly WildProp[], dt: number) {
  if (animal.eating > 0 || animal.follow || animal.active > 0 || N_SPECIES[animal.kind].habitat === 'canopy') return;
  const prop = props.find((one) => lies(one) && one.z < 18 && isFor(one, animal) && away(one, animal) > 65 && away(one, animal) < 210);
  if (!prop) return;
  const far = away(prop, animal);
  // It stops 60 away, within the 75 that nOfferFood asks for. The home is moved here, and the body
  // is drawn after it by resting in nStepAnimal.
  const step = Math.min(36 * dt, far - 60);
  animal.hx += ((prop.x - animal.x) / far) * step;
  animal.hy += ((prop.y - animal.y) / far) * step;
  Object.assign(animal, { lookX: prop.x, lookY: prop.y, attention: 0.3 });
}

export function nStepProp(prop: WildProp, seconds: number, events?: PropEvent[]) {
  const dt = Number.isFinite(seconds) ? clamp(seconds, 0, 0.05) : 0;
  if (prop.held || prop.delivery) return;
  prop.age += dt;
  if (prop.eatenBy) {
    prop.biteTime = (prop.biteTime ?? 0) + dt;
    prop.sunk = Math.min(1, prop.biteTime / 1.7);
    return;
  }
  prop.x += prop.vx * dt;
  prop.y += prop.vy * dt;
  prop.z += prop.vz * dt;
  prop.vz -= 460 * dt;
  const inWater = nInWater(prop.x, prop.y);
  const tell = (kind: PropEvent['kind']) => events?.push({ kind, x: prop.x, y: prop.y });
  if (prop.z < 0) {
    prop.z = 0;
    // A landing faster than 65 bounces with 27 percent of its speed, so -200 becomes 54 upward.
    // Without that limit, gravity would make a lying prop rustle step after step.
    if (inWater || prop.vz >= -65) prop.vz = 0;
    else {
      prop.vz *= -0.27;
      tell('rustle');
    }
  }
  const touches = inWater && prop.z < 3;
  if (touches && !prop.wet) {
    tell('splash');
    prop.wet = true;
  }
  if (!inWater) prop.wet = false;
  if (touches && prop.kind !== 'stone') {
    const row = nRiverRow(prop.y);
    // The flow of 32 is bent along the banks, with a pull back to the middle: 50 below it adds
    // -15.
    const drift = 32 * riverSlope(prop.x, row) - 0.3 * (prop.y - nRiver(prop.x, row));
    prop.vx += (32 - prop.vx) * 1.8 * dt;
    prop.vy += (drift - prop.vy) * 2 * dt;
    prop.angle += 0.12 * dt;
    prop.sunk = 0;
  } else if (touches) {
    // A stone is gone after 1 / 0.8 = 1.25 seconds.
    prop.sunk = Math.min(1, prop.sunk + 0.8 * dt);
    prop.vx *= Math.exp(-5 * dt);
    prop.vy *= Math.exp(-5 * dt);
  } else {
    // The exponential makes the slowing independent of how the time is cut into steps.
    const slows = Math.exp(-dt * (prop.z > 1 ? 0.7 : 4));
    prop.vx *= slows;
    prop.vy *= slows;
    prop.sunk = 0;
  }
}
