import { createContext, use, useEffect, useMemo, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { useAccount } from '../account/AccountProvider';
import type { ClassLevel } from '../account/profileRules';
import { ApiError } from '../api/ApiError';
import { authorizedRequest } from '../api/client';
import { onAppActive } from '../platform/appState';
import type { createClassTestJourney } from './classTestJourney';
import { createJourneyCalls, type JourneyCalls, type SendCall } from './journeyCalls';
import type { WeeklyJourneyState } from './journeyState';

type Operations = Pick<JourneyCalls, 'refresh' | 'startPrayer' | 'finishPrayer' | 'startActivity' | 'finishActivity'>;

export interface Weekly extends Operations {
  state: WeeklyJourneyState | null;
  loading: boolean;
  error: string | null;
}

const Context = createContext<Weekly | null>(null);

export function useWeekly() {
  const weekly = use(Context);
  if (!weekly) throw new Error('WeeklyProvider missing');
  return weekly;
}

/** A child who plays on learns of a new class from a refused read; the account is asked for it once. */
function toService(childId: string, classLevel: ClassLevel, refreshAccount: () => Promise<void>): SendCall {
  const child = `/api/learning/weekly/children/${encodeURIComponent(childId)}`;
  let asked = false;
  return async (action, body) => {
    if (body) return authorizedRequest(child + action, { method: 'POST', json: { class_level: classLevel, ...body } });
    try {
      return await authorizedRequest(`${child}?class_level=${classLevel}`);
    } catch (error) {
      if (error instanceof ApiError && error.status === 409 && !asked) {
        asked = true;
        // Refused while another account action runs: then the next read asks.
        refreshAccount().catch(() => (asked = false));
      }
      throw error;
    }
  };
}

/** A grown-up's look at a class goes to a journey on the device, which loads with the curriculum when it is first needed. */
function createTestCalls(childId: string) {
  let journey: ReturnType<typeof createClassTestJourney> | undefined;
  return (classLevel: ClassLevel): SendCall =>
    async (action, body) => {
      journey ??= (await import('./classTestJourney')).createClassTestJourney();
      return journey(childId, classLevel, action, body);
    };
}

/** The class journey of the child who learns now, for every screen that shows it. */
export function WeeklyProvider({ children }: { children: ReactNode }) {
  const { ready, session, child, classLevel, previewClassLevel, learningStage, parentUnlocked, refresh: refreshAccount } = useAccount();
  const [userId, childId] = [session?.user.id ?? '', child?.id ?? ''];
  const testing = previewClassLevel !== null;
  const owner = [userId, childId, classLevel, testing ? 'test' : 'saved', learningStage, ready].join('/');

  // Another class of the same look keeps what was tried; a new look begins anew.
  const look = [userId, childId, parentUnlocked, testing].join('/');
  const [test, setTest] = useState(() => ({ look, calls: createTestCalls(childId) }));
  if (test.look !== look) setTest({ look, calls: createTestCalls(childId) });
  const calls = useMemo(() => {
    const send = userId && childId ? (testing ? test.calls(classLevel) : toService(childId, classLevel, refreshAccount)) : null;
    return createJourneyCalls(owner, ready ? send : null);
  }, [owner, ready, userId, childId, testing, classLevel, test, refreshAccount]);

  const reads = learningStage !== 'dadova-ravidivi';
  const shown = useRef(calls);
  useEffect(() => {
    shown.current = calls;
    if (reads) void calls.refresh();
    return calls.leave;
  }, [calls, reads]);
  useEffect(() => onAppActive((active) => void (active && reads && shown.current.refresh())), [reads]);

  const { refresh, startPrayer, finishPrayer, startActivity, finishActivity } = calls;
  const view = useSyncExternalStore(calls.subscribe, calls.current, calls.current);
  return <Context value={{ ...view, refresh, startPrayer, finishPrayer, startActivity, finishActivity }}>{children}</Context>;
}
