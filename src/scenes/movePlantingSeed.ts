/** Moves one of `total` things over, or back again; no more than `limit` can be there at once. */
export function movePlantingSeed(moved: readonly number[], index: number, total: number, limit: number): number[] {
  if (!Number.isInteger(index) || index < 0 || index >= total) return [...moved];
  if (moved.includes(index)) return moved.filter((other) => other !== index);
  return moved.length >= Math.min(total, limit) ? [...moved] : [...moved, index];
}
