/** A sound that repeats until the child has found its picture. */
interface Rules {
  free: () => boolean;
  sound: () => void;
  onRing: (ringing: boolean) => void;
  later: (milliseconds: number, step: () => void) => void;
}

const every = 3300;
const rings = 900;

export function createClue({ free, sound, onRing, later }: Rules) {
  let next: ReturnType<typeof setTimeout> | undefined;
  let playing = false;

  function ring(on: boolean) {
    playing = on;
    onRing(on);
  }

  // Each step books the next one 3300 ms later, but when free() is false it leaves without
  // booking, so only restart gets the sound going again.
  function step() {
    if (!free()) return;
    ring(true);
    sound();
    later(rings, () => ring(false));
    next = setTimeout(step, every);
  }

  function stop() {
    // Cancels the waiting step, so that restart leaves one chain of sounds and not two.
    clearTimeout(next);
    ring(false);
  }

  return {
    get playing() {
      return playing;
    },
    stop,
    restart(delay = 0) {
      stop();
      if (!free()) return;
      if (delay) next = setTimeout(step, delay);
      else step();
    },
  };
}
