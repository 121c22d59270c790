/*
 * Short-lived decorations around a point: puff appends them to the harbour's shared effects list,
 * and ageEffects puts a new list without the expired ones in its place.
 */
import type { Point } from '../../../lib/page/touch';
import type { Harbor } from './harbor';

export type EffectKind = 'ring' | 'drop' | 'gull' | 'letter' | 'butterfly' | 'fish' | 'spark';

export interface Effect extends Point {
  kind: EffectKind;
  colour: string;
  /** The way it leaves, in radians. */
  angle: number;
  age: number;
  lasts: number;
}

const most = 106;
const lives: Partial<Record<EffectKind, number>> = { gull: 1.8, letter: 1.9, butterfly: 2.2 };

/** Little things leave a place evenly around it. */
export function puff({ effects }: Harbor, { x, y }: Point, count: number, kind: EffectKind, colour = '#fff7dc') {
  for (let index = 0; index < count; index++) {
    const angle = ((index + 0.5) * 2 * Math.PI) / count + 0.25;
    // Kinds without a life of their own fade one after another: the first lasts 0.64 seconds, the
    // third 0.71.
    effects.push({ x, y, kind, colour, angle, age: 0, lasts: lives[kind] ?? 0.64 + 0.035 * index });
  }
  // Drops the oldest beyond 106; below that the count is negative and splice removes nothing.
  effects.splice(0, effects.length - most);
}

export function ageEffects(harbor: Harbor, seconds: number) {
  for (const effect of harbor.effects) effect.age += seconds;
  harbor.effects = harbor.effects.filter(({ age, lasts }) => age < lasts);
}
