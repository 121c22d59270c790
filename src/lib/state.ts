/** A record that changes part by part, and tells whoever listens. */
export function createState<State extends object>(first: State) {
  let state = first;
  const listeners = new Set<() => void>();
  return {
    current: () => state,
    change(part: Partial<State>) {
      const news = (Object.keys(part) as (keyof State)[]).some((name) => part[name] !== state[name]);
      if (!news) return;
      state = { ...state, ...part };
      // Someone who hears of a change may leave at once.
      for (const listen of [...listeners]) listen();
    },
    subscribe(listen: () => void) {
      listeners.add(listen);
      return () => void listeners.delete(listen);
    },
  };
}
