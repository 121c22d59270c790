/** What a page would go on doing behind the app's back: its frames, its repeating timers and its sound. */

/** Frames that are asked for wait until the page may run. */
export function takeFrames(isActive: () => boolean) {
  // The browser's functions are held here before they are replaced; otherwise send would call the
  // replacement and go round in circles.
  const { requestAnimationFrame: ask, cancelAnimationFrame: cancel } = window;
  interface Wanted {
    draw: FrameRequestCallback;
    /** The browser's own number for it while it is to come. */
    asked: number | null;
  }
  const wanted = new Map<number, Wanted>();
  let last = 0;

  function send(id: number, frame: Wanted) {
    frame.asked = ask.call(window, (time) => {
      frame.asked = null;
      // A frame that comes due while the page rests stays in wanted with no browser number, and
      // goOn asks for it again.
      if (!isActive()) return;
      // It is removed before drawing, so a draw that throws isn't repeated after the next rest.
      wanted.delete(id);
      frame.draw(time);
    });
  }
  window.requestAnimationFrame = (draw) => {
    const frame: Wanted = { draw, asked: null };
    // The page gets a number of our own, which stays good for cancelling although the browser's
    // number changes with each new request.
    wanted.set((last += 1), frame);
    if (isActive()) send(last, frame);
    return last;
  };
  window.cancelAnimationFrame = (id?: number | null) => {
    const asked = wanted.get(id!)?.asked ?? null;
    wanted.delete(id!);
    if (asked !== null) cancel.call(window, asked);
  };
  return {
    rest() {
      for (const frame of wanted.values()) {
        if (frame.asked !== null) cancel.call(window, frame.asked);
        frame.asked = null;
      }
    },
    goOn() {
      for (const [id, frame] of wanted) if (frame.asked === null) send(id, frame);
    },
  };
}

export function takeIntervals(isActive: () => boolean) {
  const set = window.setInterval;
  // Ticks during a rest are dropped, not saved up. The browser's own number is returned, so
  // clearInterval works unchanged.
  window.setInterval = ((act: (...given: unknown[]) => void, every?: number, ...given: unknown[]) =>
    set.call(window, () => isActive() && act(...given), every)) as typeof set;
}

export function takeSound(isActive: () => boolean) {
  const known = new Set<AudioContext>();
  let playing: AudioContext[] = [];
  const Original = window.AudioContext as typeof AudioContext | undefined;
  if (Original) {
    window.AudioContext = class extends Original {
      constructor(options?: AudioContextOptions) {
        super(options);
        known.add(this);
        if (!isActive()) void this.suspend().catch(() => {});
      }
      override resume() {
        // A resting page gets a promise that resolves without starting the sound, so code that
        // waits for it goes on.
        return isActive() ? super.resume() : Promise.resolve();
      }
    };
  }
  return {
    rest() {
      // Just the running contexts are remembered; one that the page had suspended itself stays
      // silent on waking.
      playing = [...known].filter(({ state }) => state === 'running');
      for (const audio of playing) void audio.suspend().catch(() => {});
      document.querySelectorAll<HTMLMediaElement>('audio, video').forEach((media) => media.pause());
      window.speechSynthesis?.cancel();
    },
    goOn() {
      // This goes through the resume above, so isActive must already be true when goOn is called.
      for (const audio of playing) if (audio.state !== 'closed') void audio.resume().catch(() => {});
      playing = [];
    },
  };
}
