import type { Random } from '../../../lib/random';
import type { Food } from '../foods';
import type { Bounds, Point } from '../land/bounds';
import type { SoundKind } from '../sounds/kinds';
import type { Animal, Morsel } from './animal';
import type { Landmark, Patch } from './landmark';

/** What the camera sees. */
export interface Eye extends Point {
  /** Pixels to a unit. */
  scale: number;
  width: number;
  height: number;
  bounds(pad?: number): Bounds;
  /** Travels there. */
  go(to: Point): void;
  /** Is there at once. */
  lookAt(to: Point): void;
  stop(): void;
}

interface SoundOptions {
  strength?: number;
  pitch?: number;
  gain?: number;
}

/** How the world reaches the child. */
export interface Senses {
  hint(text: string, lasts?: number): void;
  sound(kind: SoundKind, index?: number, origin?: Point, options?: SoundOptions): void;
  /** The selection, the bag or the lead mode has changed. */
  changed(): void;
}

export interface Particle extends Point {
  kind: 'ripple' | 'dot' | 'dust';
  size: number;
  born: number;
  life: number;
  vx: number;
  vy: number;
  colour: string;
}

export interface Footprint extends Point {
  heading: number;
  born: number;
  big: boolean;
}

export interface Leaf extends Point {
  born: number;
  floats: boolean;
}

export interface Carry extends Point {
  animal: Animal;
  /** The finger that holds it, on the screen; none for the keyboard. */
  finger?: Point;
  offset: Point;
  tilt: number;
  rustled: Point & { at: number };
}

export interface World {
  /** Seconds, counted while frames are drawn. */
  clock: number;
  /** Nothing moves by itself for those who want it so. */
  calm: boolean;
  random: Random;
  eye: Eye;
  senses: Senses;
  valley: { animals: Animal[]; landmarks: Landmark[] };
  /** The valley's, and those of the wild land around the view. */
  near: { animals: readonly Animal[]; landmarks: readonly Landmark[] };
  patches: { at(col: number, row: number): Patch };
  /** The sectors around the view, as they were last gathered. */
  sectors: string;
  held?: Food;
  selected?: Animal;
  leading: boolean;
  /** The trail under the finger. */
  trace?: { animal: Animal; points: Point[]; moved: boolean };
  carry?: Carry;
  /** The held food follows a finger. */
  foodAt?: Point;
  morsels: Morsel[];
  particles: Particle[];
  footprints: Footprint[];
  leaves: Leaf[];
}

/** Adds to a list that drops its oldest. */
export function addUpTo<Item>(limit: number, items: Item[], item: Item) {
  items.push(item);
  if (items.length > limit) items.shift();
}

const mostParticles = 175;

function addParticle(world: World, particle: Particle) {
  if (world.particles.length < mostParticles) world.particles.push(particle);
}

export const ripple = (world: World, x: number, y: number, size: number) =>
  addParticle(world, { kind: 'ripple', x, y, size, born: world.clock, life: 1.35, vx: 0, vy: 0, colour: '' });

/** Heavy feet on dry ground. */
export function dust(world: World, x: number, y: number, size: number) {
  for (const side of [-1, 1]) addParticle(world, { kind: 'dust', x: x + 4 * side, y, vx: 11 * side, vy: -7, size, born: world.clock, life: 0.7, colour: '#f3e6c0' });
}

export function burst(world: World, x: number, y: number, count: number, colour: string) {
  const { random } = world;
  for (let dot = 0; dot < (world.calm ? Math.min(4, count) : count); dot++) {
    const angle = 2 * Math.PI * random();
    const speed = 22 + 66 * random();
    addParticle(world, {
      kind: 'dot',
      x,
      y,
      vx: speed * Math.cos(angle),
      vy: -42 + 0.45 * speed * Math.sin(angle),
      size: 1.7 + 2.6 * random(),
      born: world.clock,
      life: 0.5 + 0.53 * random(),
      colour,
    });
  }
}

export function select(world: World, animal: Animal | undefined) {
  world.selected = animal;
  world.leading = false;
  world.senses.changed();
}
