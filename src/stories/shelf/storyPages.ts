/** One of the library's shelves, as far as a child has looked along it. */
import type { StoryRecord } from '../../content/stories/story';
import { createState } from '../../lib/state';
import type { LibraryPage } from '../library';
import { eachOnce } from './shelves';

interface StoryPages {
  /** Whose shelf this is. */
  owner: string;
  /** Missing until the first answer. */
  stories?: readonly StoryRecord[];
  /** Where the library goes on, unless this is its end. */
  next?: number;
  loading: boolean;
  failure: { offset: number; error: unknown } | null;
}

const unread = { stories: undefined, next: undefined, loading: false, failure: null };

export function createStoryPages(list: (offset: number, signal: AbortSignal) => Promise<LibraryPage>) {
  const { current, change, subscribe } = createState<StoryPages>({ owner: '', ...unread });
  let request: { offset: number; abort: AbortController } | null = null;
  let visits = 0;

  function stop() {
    if (!request) return;
    request.abort.abort();
    request = null;
    change({ loading: false });
  }

  async function load(offset: number) {
    if (request) return;
    const own = { offset, abort: new AbortController() };
    request = own;
    // What failed stays told until there is better news, so that the books don't jump.
    change({ loading: true });
    let outcome: Partial<StoryPages>;
    try {
      const page = await list(offset, own.abort.signal);
      if (page.hasMore && page.nextOffset <= offset) throw new Error('The bookshelf page did not advance.');
      const before = offset > 0 ? (current().stories ?? []) : [];
      outcome = { stories: eachOnce([...before, ...page.stories]), next: page.hasMore ? page.nextOffset : undefined, failure: null };
    } catch (error) {
      outcome = { failure: { offset, error } };
    }
    if (request !== own) return;
    request = null;
    change({ ...outcome, loading: false });
  }

  return {
    current,
    subscribe,
    /** Begins anew at the first page, with the last visit's stories on show until it comes. The answer ends the visit. */
    open(owner: string) {
      const visit = ++visits;
      stop();
      if (owner !== current().owner) change({ owner, ...unread });
      void load(0);
      return () => {
        if (visit === visits) stop();
      };
    },
    more() {
      const { next } = current();
      if (next !== undefined) void load(next);
    },
    retry: () => void load(current().failure?.offset ?? 0),
    /** For a child who looks at another shelf: the first page still comes. */
    stopMore() {
      if (request && request.offset > 0) stop();
    },
  };
}

export type StoryPagesStore = ReturnType<typeof createStoryPages>;
