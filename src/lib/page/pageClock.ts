interface Timed {
  due: number;
  action: () => void;
}

/** Time as the page counts it: it goes on only while the page lets it, and with it everything that waits. */
export function createPageClock() {
  const waiting = new Map<string, Timed>();
  let now = 0;
  return {
    now: () => now,
    /** Acts once after so many milliseconds; the same key again starts the wait anew. */
    later: (key: string, milliseconds: number, action: () => void) => void waiting.set(key, { due: now + milliseconds, action }),
    cancel: (key: string) => waiting.delete(key),
    waitsFor: (key: string) => waiting.has(key),
    /** Milliseconds that are left. */
    left: (key: string) => (waiting.get(key)?.due ?? now) - now,
    isBusy: () => waiting.size > 0,
    /** Answers whether anything was due. */
    advance(milliseconds: number) {
      now += milliseconds;
      let acted = false;
      for (const [key, timed] of [...waiting]) {
        // An earlier one may have cancelled or renewed it.
        if (timed.due > now || waiting.get(key) !== timed) continue;
        waiting.delete(key);
        timed.action();
        acted = true;
      }
      return acted;
    },
  };
}

export type PageClock = ReturnType<typeof createPageClock>;
