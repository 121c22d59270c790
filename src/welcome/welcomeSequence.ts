/** What Varumi says to a new family; the words are heard, not shown. */
export const WELCOME_PARTS = [
  { id: 'hello', words: 'Welcome, Mom and Dad, to Tembari!' },
  { id: 'explore', words: 'Now, let’s open the world for our dadova ravidivi.' },
] as const;

/**
 * Thanks to the const assertion the id is 'hello' or 'explore' rather than any string, so tables
 * keyed by it can be checked for gaps.
 */
export type WelcomePart = (typeof WELCOME_PARTS)[number];

interface WelcomeState {
  phase: 'idle' | 'loading' | 'playing' | 'done' | 'error';
  /**
   * Index into WELCOME_PARTS, from 0.
   */
  part: number;
  position: number;
  duration: number;
  error?: string;
}

export const initialWelcome: WelcomeState = { phase: 'idle', part: 0, position: 0, duration: 0 };

interface WelcomeHost {
  update: (state: WelcomeState) => void;
  complete: () => Promise<void>;
  play: (
    part: WelcomePart,
    signal: AbortSignal,
    progress: (position: number, duration: number, playing: boolean) => void,
  ) => Promise<void>;
}

/** Plays the parts in turn and then completes the welcome; a run that was stopped or replaced changes nothing more. */
export function createWelcomeSequence({ update, complete, play }: WelcomeHost) {
  // The controller of the run in charge, or null; callbacks compare it by identity to learn
  // whether their run still counts.
  let run: AbortController | null = null;

  function stop() {
    run?.abort();
    // Cleared before the aborted play's rejection is handled, so the catch below finds the run
    // outdated and reports no error.
    run = null;
  }

  async function start() {
    stop();
    const mine = new AbortController();
    run = mine;
    const current = () => run === mine;
    try {
      for (const [index, part] of WELCOME_PARTS.entries()) {
        update({ phase: 'loading', part: index, position: 0, duration: 0 });
        await play(part, mine.signal, (position, duration, playing) => {
          if (current()) update({ phase: playing ? 'playing' : 'loading', part: index, position, duration });
        });
        // A player may resolve in spite of the abort; this keeps such a run from starting the next
        // part.
        if (!current()) return;
      }
      update({ phase: 'done', part: WELCOME_PARTS.length - 1, position: 0, duration: 0 });
      // Awaited inside the try, so a failed completion turns 'done' into 'error' as long as the
      // run is still current.
      await complete();
    } catch {
      if (current()) update({ ...initialWelcome, phase: 'error', error: 'You can read Varumi’s welcome here, then open Tembari.' });
    }
    // A replaced run must not clear the controller of its successor.
    if (current()) run = null;
  }

  return { start, stop };
}
