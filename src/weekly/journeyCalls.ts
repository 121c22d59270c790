import { errorSentence } from '../lib/errorSentence';
import { createState } from '../lib/state';
import { isWeeklyJourney, unreadableJourney } from './journeyShape';
import type { WeeklyJourneyState } from './journeyState';

interface JourneyAnswers {
  session_id: string | null;
  /** The confirmed choice of each question, in their order. */
  answers: readonly number[];
}

interface CallBody extends Partial<JourneyAnswers> {
  acknowledged?: true;
  manner_acknowledged?: true;
  away_acknowledged?: true;
}

/** Sends one call, a read without a body, and answers with what came back. */
export type SendCall = (action: string, body?: CallBody) => Promise<unknown>;

interface JourneyView {
  state: WeeklyJourneyState | null;
  loading: boolean;
  error: string | null;
}

const profileChanged = 'The learning profile changed. Open the activity again.';

/**
 * The five calls of one learner's journey. Calls may overlap: each caller gets its own answer, but only the newest call
 * decides what is shown. Another learner has other calls, so nothing late can reach them.
 */
export function createJourneyCalls(owner: string, send: SendCall | null) {
  const { current, change, subscribe } = createState<JourneyView>({ state: null, loading: false, error: null });
  let newest = 0;
  let left = false;
  let reading: Promise<WeeklyJourneyState | null> | undefined;

  async function request(action: string, body?: CallBody) {
    if (!send) throw new Error('A grown-up needs to sign in and choose your learning profile.');
    const mine = ++newest;
    const isNewest = () => !left && mine === newest;
    change({ loading: true, error: null });
    try {
      const reply = await send(action, body);
      if (left) throw new Error(profileChanged);
      // What no page could show never takes the place of what the child already sees.
      if (!isWeeklyJourney(reply)) throw new Error(unreadableJourney);
      if (isNewest()) change({ state: reply, loading: false });
      return reply;
    } catch (error) {
      if (isNewest()) change({ loading: false, error: errorSentence(error, 'Could not reach Tembari. Please try again.') });
      throw error;
    }
  }

  const activity = (id: string, step: 'start' | 'finish') => `/activities/${encodeURIComponent(id)}/${step}`;

  return {
    owner,
    current,
    subscribe,
    /** Null when nothing could be read; the reason stands beside the last good record. */
    refresh() {
      if (!send || left) return Promise.resolve(null);
      reading ??= request('')
        .catch(() => null)
        .finally(() => (reading = undefined));
      return reading;
    },
    startPrayer: () => request('/prayer/start', {}),
    finishPrayer: () => request('/prayer/finish', { acknowledged: true }),
    startActivity: (id: string) => request(activity(id, 'start'), {}),
    finishActivity: (id: string, { session_id, answers }: JourneyAnswers) =>
      request(activity(id, 'finish'), { session_id, answers, manner_acknowledged: true, away_acknowledged: true }),
    /** The learner has gone: whatever still comes reaches nobody. */
    leave: () => void (left = true),
  };
}

export type JourneyCalls = ReturnType<typeof createJourneyCalls>;
