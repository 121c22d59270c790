/** Whom a child has greeted and which planets it has opened: the one thing that Space World keeps. */
import { CREATURES } from '../land/creatures';

const key = 'tembari-space-world-v1';

interface Discoveries {
  /** When each creature was first greeted, in milliseconds. */
  found: Record<string, number>;
  visited: Record<string, 1>;
}

/** A page without storage forgets at the end of the visit. */
export function createStore(storage: () => Pick<Storage, 'getItem' | 'setItem'>) {
  const kept: Discoveries = { found: {}, visited: {} };
  function save() {
    try {
      storage().setItem(key, JSON.stringify(kept));
    } catch {
      // The visit goes on with what it knows.
    }
  }
  return {
    load() {
      try {
        const stored = JSON.parse(storage().getItem(key) ?? 'null') as Partial<Discoveries> | null;
        if (stored?.found) Object.assign(kept, stored);
      } catch {
        // A record that can't be read is an empty one.
      }
    },
    has: (id: string) => !!kept.found[id],
    /** Answers whether it is new. */
    add(id: string) {
      if (kept.found[id]) return false;
      kept.found[id] = Date.now();
      save();
      return true;
    },
    count: () => Object.keys(kept.found).filter((id) => Object.hasOwn(CREATURES, id)).length,
    visit(planet: string) {
      if (kept.visited[planet]) return;
      kept.visited[planet] = 1;
      save();
    },
  };
}

export type Store = ReturnType<typeof createStore>;
