import { SPACE_LIMITS } from '../saves/limits';

/** Milliseconds without another change after which the app hears of it. */
const settles = 120;

/**
 * Stands in for the page's own storage, which one child would share with the next: it begins with what the app kept of this
 * child, and tells the app of every change.
 */
export function createPageMemory(kept: Readonly<Record<string, string>>, tell: (memory: object) => void) {
  const texts = new Map(Object.entries(kept));
  let waiting: ReturnType<typeof setTimeout> | undefined;

  function flush() {
    if (waiting === undefined) return;
    clearTimeout(waiting);
    waiting = undefined;
    tell(Object.fromEntries(texts));
  }
  function changed() {
    clearTimeout(waiting);
    waiting = setTimeout(flush, settles);
  }

  const storage: Storage = {
    get length() {
      return texts.size;
    },
    key: (index) => [...texts.keys()][index] ?? null,
    getItem: (key) => texts.get(key) ?? null,
    setItem(key, value) {
      const text = String(value);
      if (!(text.length <= (SPACE_LIMITS[key] ?? -1)) || texts.get(key) === text) return;
      texts.set(key, text);
      changed();
    },
    removeItem(key) {
      if (texts.delete(key)) changed();
    },
    clear() {
      if (!texts.size) return;
      texts.clear();
      changed();
    },
  };
  return { storage, flush };
}
