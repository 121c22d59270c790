import type { Surface } from '../../../lib/page/pathArt';
import type { App } from '../app';
import type { Troupe } from '../creatures/troupe';
import type { FeatureStyle } from '../land/styles';
import type { Camera } from './camera';
import type { Decoration } from './decor';
import type { Slab } from './ground';
import type { Chunk } from './layers/chunks';
import type { Surroundings } from './surroundings';

/** A part of the window that the drawing of something great in the sky filled last: fingers find it there. */
export interface Oval {
  x: number;
  y: number;
  rx: number;
  ry: number;
}

/** Something far behind the ground, drawn in its own depth between two places of it. */
export interface Layer {
  readonly p: number;
  paint(surface: Surface, scenery: Scenery, from: number, to: number): void;
  /** Where its upper edge runs. */
  lineAt?(x: number): number;
  readonly chunks?: readonly Chunk[];
}

/** A place as its painters and everything that answers a finger know it. */
export interface Scenery extends Surroundings {
  readonly app: App;
  readonly camera: Camera;
  readonly slabs: readonly Slab[];
  readonly gy: Float32Array;
  layers: readonly Layer[];
  /** From left to right. */
  decor: Decoration[];
  troupe: Troupe;
  t: number;
  /** How much each thing still feels its last touch, from 1 down to 0. */
  readonly on: Partial<Record<FeatureStyle['type'], number>>;
  /** From day to night, and where it is heading. */
  night: number;
  nightT: number;
  /** The whole place in bright light, for a moment. */
  flash: number;
  /** Wind, dust and lava rise after a touch: how much from 0 to 1, and all of it so far, by which things have run ahead. */
  power: number;
  surge: number;
  /** Where the sun, and the storm or hexagon in the sky, were drawn last. */
  sun?: Oval;
  eye?: Oval;
  /** Where the dark ring was touched last, and when. */
  ring: { x: number; born: number };
  /** Rings in which a call comes back from the canyon. */
  echoes: { x: number; y: number; born: number }[];
}

/** Lightning and sunlight: never so often that it flickers, and not for those who asked for little movement. */
export function flare(scenery: Scenery, level: number) {
  if (!scenery.app.calm && scenery.flash < 0.05) scenery.flash = level;
}
