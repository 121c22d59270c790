/** Delayed steps that a pause cancels for good: what a child left behind does not go on without them. */
export function createPausableTimers() {
  const waiting = new Set<ReturnType<typeof setTimeout>>();
  return {
    later(milliseconds: number, step: () => void) {
      const timer = setTimeout(() => {
        waiting.delete(timer);
        step();
      }, milliseconds);
      waiting.add(timer);
    },
    cancelAll() {
      waiting.forEach(clearTimeout);
      waiting.clear();
    },
  };
}
