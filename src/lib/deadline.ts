export interface Deadline {
  /** Fires when the time is up, the caller gives up, or `stop` is called. */
  signal: AbortSignal;
  /** Also true when the time is up but its timer has not run yet. */
  over(): boolean;
  /** Waits for work that may never settle: it fails when the signal fires. */
  within<T>(work: Promise<T>): Promise<T>;
  stop(): void;
  /** Lets go of the timer and of the caller's signal. */
  end(): void;
}

/** One abort signal out of a time limit and a caller's signal. A limit that is no positive number is over at once. */
export function startDeadline(milliseconds: number, caller?: AbortSignal | null): Deadline {
  const controller = new AbortController();
  let giveUp = () => {};
  const stopped = new Promise<never>((_, reject) => {
    giveUp = () => reject(new Error('The time for this is over.'));
  });
  stopped.catch(() => undefined);
  const stop = () => {
    controller.abort();
    giveUp();
  };
  const until = Number.isFinite(milliseconds) && milliseconds > 0 ? performance.now() + milliseconds : -Infinity;
  const timer = until === -Infinity ? undefined : setTimeout(stop, milliseconds);
  if (timer === undefined || caller?.aborted) stop();
  else caller?.addEventListener('abort', stop);
  return {
    signal: controller.signal,
    over: () => controller.signal.aborted || performance.now() >= until,
    within: (work) => Promise.race([work, stopped]),
    stop,
    end() {
      clearTimeout(timer);
      caller?.removeEventListener('abort', stop);
    },
  };
}
