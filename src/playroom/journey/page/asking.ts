/** What was kept of the rooms: the app is asked for one after another, first for the one in the middle of the window. */
import { JHEIGHT, JWIDTH, type JourneyChunk } from '../rules/chunk';
import { chunks, toGarden, view } from './journey';

/** So long a room waits for its answer. One that can't be read has none. */
const patience = 1000;

export function createAsking(ask: (key: string) => void) {
  const waiting = new Set<string>();
  let asked: string | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** Where the child is now: the window may have moved on since the rooms opened, and some have closed. */
  function nearest() {
    const middle = toGarden(view.width / 2, view.height / 2);
    const away = ({ x, y }: JourneyChunk) => Math.hypot(x + JWIDTH / 2 - middle.x, y + JHEIGHT / 2 - middle.y);
    const open = [...chunks.values()].filter(({ key }) => waiting.has(key!));
    return open.sort((one, other) => away(one) - away(other))[0]?.key;
  }

  function askNext() {
    asked = nearest();
    if (!asked) return;
    ask(asked);
    timer = setTimeout(end, patience, asked);
  }

  /** The answer is there, or will hardly come. */
  function end(key: string) {
    waiting.delete(key);
    if (key !== asked) return;
    clearTimeout(timer);
    askNext();
  }

  return {
    end,
    add(key: string) {
      waiting.add(key);
      // By then all that open together are there.
      queueMicrotask(() => asked ?? askNext());
    },
    isWaiting: (key: string) => waiting.has(key),
  };
}
