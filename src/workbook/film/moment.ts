/** How the films are told: each picture family says what is to be seen at one moment. */
import type { SceneFamily, SceneOf } from '../../content/workbook/scenes';
import { part } from '../../lib/easing';
import { inks } from '../../pictures/palette';
import { box } from '../../pictures/shapes';
import { thingArt } from '../drawing/things';
import type { Say } from '../drawing/words';

export interface Moment<Family extends SceneFamily> {
  scene: SceneOf<Family>;
  elapsed: number;
  /** The third that the film is in. */
  phase: 0 | 1 | 2;
  /** How far what is done has come, from 0 to 1. */
  action: number;
  /** The same for what is shown by it. */
  reveal: number;
  /** “S01”, “S02” or “S03”. */
  ending: string;
  say: Say;
}

/** A part that moves, drawn around its own middle. Its art stays the same from frame to frame, so that it is read only once. */
export interface Sprite {
  art: string;
  x: number;
  y: number;
  scale?: number;
  turn?: number;
  opacity?: number;
}

/** One for each third of a film. */
export type Three<Kind> = readonly [Kind, Kind, Kind];

/** From back to front. A part that isn't there yet keeps its place as `false`. */
export type Frame = readonly (string | Sprite | false)[];

/** Its upper left corner is at (x, y). */
export function thing(kind: string, x: number, y: number, size: number, more: Partial<Sprite> & { color?: string } = {}): Sprite {
  const { color, scale = 1, ...rest } = more;
  return { art: `<g transform="translate(-50 -50)">${thingArt(kind, color)}</g>`, x: x + size / 2, y: y + size / 2, scale: (scale * size) / 100, ...rest };
}

export const list = (count: number) => Array.from({ length: count }, (_, place) => place);

export const page = (tone: string) => box(5, 5, 350, 350, 26, tone);

export const paper = page(inks.cream[0]);

/** When one of several things that are counted along with the film gets its turn. */
export const turnOf = (place: number, count: number) => (place === 0 ? -1000 : 1500 + (8000 * place) / count);

const arrivalMs = 350;

/** What has just come grows a little past its size and settles. */
export function arrival(elapsed: number, since: number) {
  const way = part(elapsed, since, since + arrivalMs);
  return way < 0.6 ? 0.5 + way * 1.05 : 1.13 - (way - 0.6) * 0.325;
}
