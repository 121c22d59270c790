/** The clock of a model film: twelve seconds in three parts. It has no timer of its own; whoever shows it calls `tick` at each frame. */
import { clamp } from '../../lib/clamp';

export const DEMONSTRATION_DURATION_MS = 12_000;

/** After a slow frame the film goes on slower instead of jumping. */
const longestStepMs = 250;

export interface DemonstrationState {
  phase: 'idle' | 'playing' | 'paused' | 'ended' | 'closed';
  elapsedMs: number;
}

export interface DemonstrationOptions {
  now: () => number;
  /** Whether this film is still the one on show. */
  current: () => boolean;
  publish: (state: DemonstrationState) => void;
}

export type Demonstration = ReturnType<typeof createDemonstration>;

export function createDemonstration({ now, current, publish }: DemonstrationOptions) {
  let state: DemonstrationState = { phase: 'idle', elapsedMs: 0 };
  let lastTick = 0;

  function become(phase: DemonstrationState['phase'], elapsedMs = state.elapsedMs) {
    state = { phase, elapsedMs };
    if (current()) publish({ ...state });
  }

  const live = () => current() && state.phase !== 'closed';

  function tick() {
    if (state.phase !== 'playing' || !current()) return;
    const time = now();
    const step = clamp(time - lastTick, 0, longestStepMs);
    lastTick = time;
    const elapsed = Math.min(DEMONSTRATION_DURATION_MS, state.elapsedMs + step);
    become(elapsed === DEMONSTRATION_DURATION_MS ? 'ended' : 'playing', elapsed);
  }

  return {
    get state() {
      return { ...state };
    },
    tick,
    play() {
      if (!live() || state.phase === 'playing') return;
      lastTick = now();
      become('playing', state.phase === 'ended' ? 0 : state.elapsedMs);
    },
    pause() {
      tick();
      if (state.phase === 'playing') become('paused');
    },
    restart() {
      if (live()) become('idle', 0);
    },
    /** One of the three still pictures. */
    frame(index: number) {
      if (live()) become('paused', (DEMONSTRATION_DURATION_MS / 2) * clamp(index, 0, 2));
    },
    close() {
      state = { ...state, phase: 'closed' };
    },
  };
}
