import { errorSentence } from '../lib/errorSentence';
import { createState } from '../lib/state';
import type { NurseryProgress } from './progressRecord';

interface NurseryProgressState {
  progress: NurseryProgress | null;
  /** Why the newest request failed; the last good record stays beside it. */
  error: string;
  loading: boolean;
}

/**
 * What one screen knows of one child's progress. Requests may overlap: each caller gets its own answer,
 * but only the newest is shown. Another child has another state, so nothing late can reach it.
 */
export function createProgressState(scope: string) {
  const { current, change: show, subscribe } = createState<NurseryProgressState>({ progress: null, error: '', loading: false });
  const underWay = new Set<AbortController>();
  let newest: AbortController | undefined;

  return {
    scope,
    current,
    subscribe,
    /** Null when the request failed or nobody waits for it any more. */
    async request(call: (signal: AbortSignal) => Promise<NurseryProgress>) {
      const request = new AbortController();
      const { signal } = request;
      underWay.add(request);
      newest = request;
      show({ loading: true, error: '' });
      const answer = await call(signal).then(
        (progress) => ({ progress }),
        (error: unknown) => ({ error: errorSentence(error, 'Your week could not load.') }),
      );
      underWay.delete(request);
      if (signal.aborted) return null;
      show({ ...(newest === request && answer), loading: underWay.size > 0 });
      return 'progress' in answer ? answer.progress : null;
    },
    /** Ends every request; the last record stays on show. */
    cancel() {
      for (const request of underWay) request.abort();
      underWay.clear();
      show({ loading: false });
    },
  };
}
