/*
 * Loads a child's journey, opens a lesson and has its answers judged, with one request running at
 * a time. Progress from the service lives in state, while the lesson on screen lives in the
 * playJourney reducer; an answer that is kept updates both. Gaining focus starts a load, and
 * losing it ends the running request and the timer.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { isAccountChange } from '../../api/ApiError';
import type { JourneyLanguage } from '../../content/journey/lesson';
import { errorSentence } from '../../lib/errorSentence';
import { appIsActive, onAppActive } from '../../platform/appState';
import { playJourney } from './journeyPlay';
import type { LanguageJourneyState, LanguageLesson } from './journeyRecords';
import { journeyCanStart, journeyResumeStep } from './journeyRules';
import { actLanguageJourney, loadLanguageJourney, type JourneyAnswer } from './journeyService';

const freshMs = 60_000;

/** One request at a time: a new one ends the one before it, whose answer no longer counts. */
function useRequest() {
  // A ref changes at once, while busy only changes with the next render. A second tap before that
  // render is therefore already seen by isBusy.
  const running = useRef<AbortController>(null);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string | null>(null);

  function stop() {
    running.current?.abort();
    running.current = null;
    setBusy(false);
  }
  // Gives true only when the answer was kept; a failed or replaced request gives false.
  async function ask<Answer>(request: (signal: AbortSignal) => Promise<Answer>, keep: (answer: Answer) => void, otherwise: string) {
    running.current?.abort();
    const abort = new AbortController();
    running.current = abort;
    setBusy(true);
    setError(null);
    // Each call compares the shared ref with its own controller, so a late answer from a replaced
    // request is dropped.
    const isCurrent = () => running.current === abort;
    try {
      const answer = await request(abort.signal);
      if (isCurrent()) keep(answer);
      // Worked out before the finally block clears the ref, so a kept answer still counts as
      // current.
      return isCurrent();
    } catch (failure) {
      // A replaced request fails silently, and so does a change of account.
      if (isCurrent() && !isAccountChange(failure)) setError(errorSentence(failure, otherwise));
      return false;
    } finally {
      // Without this test an older request that ends late would abort the newer one.
      if (isCurrent()) stop();
    }
  }
  return { busy, error, ask, stop, isBusy: () => running.current !== null };
}

/** The journey of one child in one language, and the lesson that is open. */
export function useLanguageJourney(child: string | undefined, language: JourneyLanguage) {
  const { busy, error, ask, stop, isBusy } = useRequest();
  const [lessons, setLessons] = useState<readonly LanguageLesson[]>([]);
  const [state, setState] = useState<LanguageJourneyState | null>(null);
  const [play, move] = useReducer(playJourney, null);

  async function reload() {
    move({ type: 'close' });
    if (!child) return;
    // What is known stays on show: a list that goes away under a finger is worse than one that is a minute old.
    await ask(
      (signal) => loadLanguageJourney(child, language, signal),
      (journey) => {
        setLessons(journey.lessons);
        setState(journey.state);
      },
      'Your journey could not load. Please retry.',
    );
  }

  async function open(lesson: LanguageLesson) {
    if (!child || isBusy() || !journeyCanStart(state, lesson.number)) return;
    await ask(
      (signal) => actLanguageJourney({ child, language, action: 'start', lesson: lesson.number, signal }),
      (next) => {
        move({ type: 'open', lesson, place: journeyResumeStep(next, lesson) });
        setState(next);
      },
      'This lesson could not open.',
    );
  }

  async function answer(given: JourneyAnswer) {
    if (!child || !play || isBusy() || play.verdict?.correct) return;
    // Taken before the wait, so the answer is sent for the step it was given on.
    const { lesson, place: step } = play;
    move({ type: 'give', answer: given });
    const judged = await ask(
      (signal) => actLanguageJourney({ child, language, action: 'answer', lesson: lesson.number, step, answer: given, signal }),
      (next) => {
        setState(next);
        move({ type: 'judged', correct: next.correct === true, hint: next.hint ?? '' });
      },
      'The answer could not be confirmed. Reload your journey.',
    );
    // Takes the given answer back, so the step does not show a pick without a verdict.
    if (!judged) move({ type: 'unjudged' });
  }

  // Effect events read the latest child, language and play, so the effect below depends on focus
  // alone.
  const arrive = useEffectEvent(() => void reload());
  const leave = useEffectEvent(stop);
  const refresh = useEffectEvent(() => {
    // Reloading closes the lesson, so the refresh holds back while one is open.
    if (appIsActive() && !play && !isBusy()) void reload();
  });
  const focused = useIsFocused();
  useEffect(() => {
    if (!focused) return;
    arrive();
    const timer = setInterval(() => refresh(), freshMs);
    const ignoreApp = onAppActive((active) => active && refresh());
    return () => {
      clearInterval(timer);
      ignoreApp();
      leave();
    };
  }, [focused]);

  // Only a right verdict leads on, and not while a request is still running.
  const next = () => {
    if (!isBusy() && play?.verdict?.correct) move({ type: 'next' });
  };
  return { busy, error, lessons, state, play, move, reload, open, answer, next };
}
