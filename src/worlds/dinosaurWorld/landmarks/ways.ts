import type { Surface } from '../drawings/shapes';
import type { Animal, Morsel } from '../rules/animal';
import type { Landmark, LandmarkKind } from '../rules/landmark';
import type { World } from '../rules/world';

export type TouchKind = LandmarkKind | 'animal' | 'morsel' | 'amberPod' | 'seedFind' | 'beetleFind';

/** A box that answers a finger: (x, y) is its middle. */
export type Touchable = { x: number; y: number; w: number; h: number; note: number } & (
  | { kind: 'animal'; item: Animal }
  | { kind: 'morsel'; item: Morsel }
  | { kind: Exclude<TouchKind, 'animal' | 'morsel'>; item: Landmark }
);

export interface Stage {
  surface: Surface;
  world: World;
  /** What is drawn later lies on top. */
  touchables: Touchable[];
}

/** Everything that one kind of landmark can do. */
export interface Ways {
  draw(stage: Stage, mark: Landmark): void;
  /** What lies flat on the ground, under everybody's feet. */
  lay?(stage: Stage, mark: Landmark): void;
  react?(world: World, mark: Landmark): void;
  update?(world: World, mark: Landmark, seconds: number): void;
}

export function answers({ touchables }: Stage, item: Landmark, kind: Exclude<TouchKind, 'animal' | 'morsel'>, x: number, y: number, w: number, h: number, note = 0) {
  touchables.push({ item, kind, x, y, w, h, note });
}
