import type { Surface } from '../../../../lib/page/pathArt';
import type { FeatureStyle, LayerStyle } from '../../land/styles';
import type { StyleOf } from '../layers/layer';
import type { Scenery } from '../scenery';

/** Something in a place that answers a touch. What it remembers goes when the child leaves. */
export interface Feature {
  /** Whether a touch there, in pixels of the window, is meant for it. */
  hit(x: number, y: number): boolean;
  tap(x: number, y: number): void;
  /** How fast it calms down: of 1, so much a second. */
  calms?: number;
  /** It fills the sky behind others: a touch is heard, too. */
  moves?: true;
  update?(seconds: number): void;
  draw?(surface: Surface): void;
}

export type MakeFeature = (scenery: Scenery, style: FeatureStyle) => Feature;

export const r = Math.random;

/** The layer that a feature belongs to. */
export const layerStyle = <Kind extends LayerStyle['kind']>({ style }: Scenery, kind: Kind) => style.layers.find((layer) => layer.kind === kind) as StyleOf<Kind>;

export function isInside(at: Scenery['eye'], x: number, y: number, ratio = 1) {
  return !!at && ((x - at.x) / at.rx) ** 2 + ((y - at.y) / at.ry) ** 2 < ratio ** 2;
}
