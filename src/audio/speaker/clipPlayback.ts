import { audioCancelled } from './audioDevice';
import { narrationHasStalled, observeProgress } from './narrationStall';

export interface ClipStatus {
  position: number;
  duration: number;
  playing: boolean;
  buffering: boolean;
  finished: boolean;
  interrupted: boolean;
}

export interface ClipPlayer {
  play: () => void;
  /** Returns how to stop listening. */
  listen: (report: (status: ClipStatus) => void) => () => void;
  release: () => void;
}

export interface ClipListener {
  signal: AbortSignal;
  /** Throws when the clip may no longer sound although its signal stands: its screen or its account is gone. */
  check?: () => void;
  onProgress?: (position: number, duration: number, playing: boolean) => void;
  /** How long the clip may stand still, loading included. */
  stallMs?: number;
  /** What each failure says. Without a sentence for a pause, a paused clip is waited for. */
  says: { interrupted: string; stalled: string; silent: string; paused?: string };
}

/** Plays until the clip has been heard to its end, or fails. Either way nothing is left running. */
export function hearClip(player: ClipPlayer, { signal, check, onProgress, stallMs, says }: ClipListener) {
  return new Promise<void>((resolve, reject) => {
    let ended = false;
    let progress = { position: 0, progressedAt: performance.now() };
    let stopListening = () => {};

    const end = (error?: unknown) => {
      if (ended) return;
      ended = true;
      clearInterval(watchdog);
      signal.removeEventListener('abort', cancel);
      stopListening();
      player.release();
      if (error) reject(error);
      else resolve();
    };
    const allowed = () => {
      try {
        check?.();
        if (signal.aborted) throw audioCancelled();
        return true;
      } catch (error) {
        end(error);
        return false;
      }
    };
    const cancel = () => void allowed();

    const watchdog = setInterval(() => {
      if (allowed() && narrationHasStalled(progress, performance.now(), true, stallMs)) end(new Error(says.stalled));
    }, 250);
    signal.addEventListener('abort', cancel, { once: true });

    stopListening = player.listen(({ position, duration, playing, buffering, finished, interrupted }) => {
      if (ended || !allowed()) return;
      progress = observeProgress(progress, position, performance.now());
      const sounding = playing && !buffering && !finished;
      // Some players report a stop just before they report the end.
      const atEnd = progress.position > 0 && !playing && duration > 0 && position >= duration - 0.12;
      if (interrupted) return end(new Error(says.interrupted));
      onProgress?.(position, duration, sounding);
      if (finished || atEnd) end();
      else if (!playing && !buffering && progress.position > 0 && says.paused) end(new Error(says.paused));
    });

    if (!allowed()) return;
    try {
      player.play();
    } catch {
      end(new Error(says.silent));
    }
  });
}
