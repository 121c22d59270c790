export const NARRATION_STALL_MS = 12_000;

interface NarrationProgress {
  position: number;
  progressedAt: number;
}

/** Players jitter around a position they are stuck at; only a real step forward counts. */
export const observeProgress = (progress: NarrationProgress, position: number, now: number): NarrationProgress =>
  Number.isFinite(position) && position - progress.position > 0.02 + 1e-9 ? { position, progressedAt: now } : progress;

export const narrationHasStalled = (progress: NarrationProgress, now: number, active: boolean, limit = NARRATION_STALL_MS) =>
  active && now - progress.progressedAt >= limit;
