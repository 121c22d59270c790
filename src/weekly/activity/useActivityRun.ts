/*
 * Carries one attempt from the cover to the confirmed save and joins the pure moves of
 * `attempt.ts` to the calls of the service. `start`, `prayed` and `save` go through `run`, which
 * lets one call through at a time and turns a failure into a sentence for the child. Where a
 * prayer is due, `start` stops at the prayer and `prayed` opens the session; otherwise `start`
 * opens it itself. `check` comes after the awaited replies, so one that arrives too late moves
 * nothing.
 */
import { useEffect, useRef, useState } from 'react';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { errorSentence } from '../../lib/errorSentence';
import { useWeeklyObservations } from '../observations/useWeeklyObservations';
import { useWeekly } from '../WeeklyProvider';
import { activityAccess } from '../weekRules';
import { begin, finish, firstAttempt, showPrayer, type Attempt } from './attempt';

interface RunOptions {
  /** As this class sees it. */
  activity: WeeklyActivity;
  /** The curriculum’s own record of it. */
  written: WeeklyActivity;
  /** The class whose list holds the activity. */
  classId: string;
  /** The cover was already tapped elsewhere. */
  entered: boolean;
  /** Why the activity begins anew. */
  reason: string | null;
}

/** One child's run through an activity: what the child does, and the calls that the service must confirm. */
export function useActivityRun({ activity, written, classId, entered, reason }: RunOptions) {
  const { id, questions } = activity;
  const weekly = useWeekly();
  const { state, loading, refresh } = weekly;
  const [attempt, setAttempt] = useState(firstAttempt);
  const observations = useWeeklyObservations(written, activity, attempt);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState(reason);
  // A ref changes at once, whereas `busy` shows its new value only with the next render: two quick
  // taps could both get past it.
  const running = useRef(false);
  const here = useRef(false);

  useEffect(() => {
    // Set here and not just once, as the cleanup turns it off and the effect runs again when
    // `refresh` changes.
    here.current = true;
    void refresh();
    return () => void (here.current = false);
  }, [refresh]);

  const move = (next: (attempt: Attempt) => Attempt) => setAttempt(next);

  /** One call at a time; what comes back after the child has left reaches nobody. */
  async function run(action: (check: () => void) => Promise<void>) {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    setError(null);
    const check = () => {
      if (!here.current) throw new Error('The learning profile changed. Start a fresh activity.');
    };
    try {
      await action(check);
    } catch (failure) {
      if (here.current) setError(errorSentence(failure, 'Please try again.'));
    } finally {
      running.current = false;
      if (here.current) setBusy(false);
    }
  }

  async function startActivity(check: () => void) {
    const reply = await weekly.startActivity(id);
    check();
    const preview = reply.admin_preview;
    // A preview may go on without a session id; any other run may not, as `save` would refuse it
    // at the end.
    if (!reply.session_id && !preview) throw new Error('Your learning session could not start. Please retry.');
    move((now) => begin(now, reply.session_id, preview));
  }

  const start = () =>
    run(async (check) => {
      const journey = await refresh();
      check();
      if (journey && journey.class_level !== classId) throw new Error('This activity belongs to another class. Return to your week.');
      const access = activityAccess(journey, id);
      if (!access.allowed) throw new Error(access.reason);
      if (!journey!.prayer.required) return startActivity(check);
      await weekly.startPrayer();
      check();
      move(showPrayer);
    });

  const prayed = () =>
    run(async (check) => {
      await weekly.finishPrayer();
      check();
      await startActivity(check);
    });

  const save = () =>
    run(async (check) => {
      const { phase, practised, sessionId, preview, answers } = attempt;
      if (phase === 'done') return;
      if (phase !== 'save' || !practised) throw new Error('Try the kind little moment together before saving.');
      // There must be one kept answer for each question: with 3 questions, 2 answers are refused
      // before the service is called.
      if ((!sessionId && !preview) || answers.length !== questions.length) throw new Error('Start this activity again to save a complete attempt.');
      observations.completionRequested({ required_answers_complete: true, away_acknowledged: true, manner_acknowledged: true });
      const reply = await weekly.finishActivity(id, { session_id: sessionId, answers });
      check();
      if (!reply.saved && !reply.admin_preview) throw new Error('Your activity has not been confirmed as saved. Please try again.');
      // A preview reaches the end too, but with `saved` false, whatever the reply says.
      move((now) => finish(now, reply.saved && !reply.admin_preview));
    });

  const began = useRef(false);
  // Without a dependency list this runs after each render, waiting for the journey to load.
  // `began` lets it start once, so a failed start is not repeated by itself.
  useEffect(() => {
    if (!entered || !state || loading || began.current) return;
    began.current = true;
    void start();
  });

  return { attempt, move, busy, error, start, prayed, save, observations, journey: state, allowed: activityAccess(state, id).allowed };
}

export type ActivityRun = ReturnType<typeof useActivityRun>;
