import { createState } from '../../../lib/state';

const beatsAt = [0, 650, 1300];
const endsAt = 1700;

/** Three beats on the drum, for a child to listen to. */
export function createBeats() {
  const { current, subscribe, change } = createState({ playing: false, beat: 0 });
  let timers: ReturnType<typeof setTimeout>[] = [];
  const stop = () => {
    timers.forEach(clearTimeout);
    timers = [];
    change({ playing: false, beat: 0 });
  };
  return {
    current,
    subscribe,
    stop,
    /** Whoever stops it has not heard it. */
    play(onHeard: () => void) {
      stop();
      change({ playing: true });
      timers = beatsAt.map((ms, index) => setTimeout(() => change({ beat: index + 1 }), ms));
      timers.push(
        setTimeout(() => {
          stop();
          onHeard();
        }, endsAt),
      );
    },
  };
}
