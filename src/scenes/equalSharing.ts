import type { LearningScene } from '../content/learningScene';

/** Things that are to be shared so that every basket gets as many. */
export interface EqualSharingSpec {
  object: string;
  total: number;
  baskets: number;
}

/** For each thing the basket that it lies in, from 0; null while it is still on the tray. */
export type Placements = readonly (number | null)[];

interface SharingResult {
  /** How much each basket holds. */
  counts: readonly number[];
  remaining: number;
  complete: boolean;
  correct: boolean;
}

const isWhole = (value: unknown, from: number, to: number): value is number => Number.isInteger(value) && (value as number) >= from && (value as number) <= to;

const isValid = ({ total, baskets }: EqualSharingSpec) => isWhole(total, 1, 30) && isWhole(baskets, 2, 4) && total % baskets === 0;

/** The task that a picture sets; null for pictures that share nothing, or nothing that can be shared fairly. */
export function sharingSpec(scene: LearningScene | null | undefined): EqualSharingSpec | null {
  if (scene?.kind !== 'share') return null;
  const spec = { object: scene.object || 'grape', total: scene.total ?? 0, baskets: scene.friends ?? 0 };
  return isValid(spec) ? spec : null;
}

/** A copy of placements that fit the task, fair or not; null for any others. */
export function normalizeSharing(spec: EqualSharingSpec, placements: unknown): Placements | null {
  const fits =
    isValid(spec) &&
    Array.isArray(placements) &&
    placements.length === spec.total &&
    Array.from(placements).every((basket) => basket === null || isWhole(basket, 0, spec.baskets - 1));
  return fits ? [...placements] : null;
}

export const emptySharing = (spec: EqualSharingSpec): Placements => (isValid(spec) ? Array.from({ length: spec.total }, () => null) : []);

/** One thing changes its place; null is the tray. What can't be leaves everything where it lies. */
export function dropSharedObject(spec: EqualSharingSpec, placements: unknown, index: number, basket: number | null): Placements {
  const before = normalizeSharing(spec, placements) ?? emptySharing(spec);
  const possible = isWhole(index, 0, before.length - 1) && (basket === null || isWhole(basket, 0, spec.baskets - 1));
  return possible ? before.map((place, object) => (object === index ? basket : place)) : before;
}

export function evaluateSharing(spec: EqualSharingSpec, placements: unknown): SharingResult {
  const fitting = normalizeSharing(spec, placements);
  const baskets = isValid(spec) ? Array.from({ length: spec.baskets }, (_, basket) => basket) : [];
  const counts = baskets.map((basket) => fitting?.filter((place) => place === basket).length ?? 0);
  if (!fitting) return { counts, remaining: Number.isInteger(spec.total) ? Math.max(0, spec.total) : 0, complete: false, correct: false };
  const remaining = fitting.filter((place) => place === null).length;
  const complete = remaining === 0;
  return { counts, remaining, complete, correct: complete && counts.every((count) => count === spec.total / spec.baskets) };
}
