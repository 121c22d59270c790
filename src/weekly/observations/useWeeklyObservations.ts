import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { authorizedRequest, publicRequest } from '../../api/client';
import type { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { appIsActive, onAppActive } from '../../platform/appState';
import { randomUuid } from '../../platform/randomUuid';
import type { Attempt } from '../activity/attempt';
import { observedItems } from './catalog';
import { createWeeklyActivityObserver, type WeeklyActivityObserver } from './observer';
import type { ActivityCompletionFlags } from './trial';

/** The observer of a session. Whoever leaves the screen or the app ends it; only a new session has another. */
function useObserver(activity: WeeklyActivity, { sessionId, preview, phase, question }: Attempt) {
  const { session, child, classLevel } = useAccount();
  const navigation = useNavigation();
  const [owner, childId] = [session?.user.id ?? '', child?.id ?? ''];
  const [observer, setObserver] = useState<WeeklyActivityObserver | null>(null);
  const asked = useRef<number | null>(null);
  useEffect(() => {
    asked.current = phase === 'questions' ? question : null;
  });

  useEffect(() => {
    if (!sessionId) return;
    const { id, questions } = activity;
    let here = true;
    const made = createWeeklyActivityObserver({
      owner,
      child_id: childId,
      class_level: classLevel,
      session_id: sessionId,
      activity_id: id,
      adminPreview: preview,
      items: observedItems(id, questions),
      uuid: randomUuid,
      publicRequest,
      authorizedRequest,
      isCurrent: () => here && appIsActive(),
      isItemCurrent: (place) => place === asked.current,
    });
    const leave = () => {
      here = false;
      made.invalidate();
      setObserver(null);
    };
    void made.start().then((ready) => ready && here && setObserver(made));
    const stops = [onAppActive((active) => !active && leave()), navigation.addListener('blur', leave)];
    return () => {
      for (const stop of stops) stop();
      leave();
    };
  }, [activity, owner, childId, classLevel, sessionId, preview, navigation]);
  return observer;
}

/**
 * Tells the service how each question went. The screen waits for none of it.
 * `activity` is the curriculum's own record, `shown` what the child sees and hears of it.
 */
export function useWeeklyObservations(activity: WeeklyActivity, shown: WeeklyActivity, attempt: Attempt) {
  const { phase, question, help, selected, correct, hintsAsked, answersGiven } = attempt;
  const observer = useObserver(activity, attempt);
  const { hint, explanation } = shown.questions[question]!;
  const asking = phase === 'questions';

  const noteHint = useEffectEvent(() => void observer?.hintRequested(question));
  const noteAnswer = useEffectEvent(() => selected !== null && observer?.responseSubmitted(question, selected));
  useEffect(() => {
    if (hintsAsked) noteHint();
  }, [hintsAsked]);
  useEffect(() => {
    if (answersGiven) noteAnswer();
  }, [answersGiven]);

  const wrong = selected !== null && !correct;
  const hintCause = !asking ? null : help ? 'user_action' : wrong ? 'incorrect_response' : null;
  useEffect(() => {
    if (hintCause) observer?.presented(question, 'hint', hint, hintCause);
    else observer?.hidden(question, 'hint');
  }, [observer, question, hint, hintCause]);
  const explained = asking && correct;
  useEffect(() => {
    if (explained) observer?.presented(question, 'explanation', explanation, 'user_action');
    else observer?.hidden(question, 'explanation');
  }, [observer, question, explanation, explained]);

  return {
    enabled: asking && observer?.enabled(question) === true,
    hintVisible: hintCause !== null,
    hintRequested: () => void observer?.hintRequested(question),
    hintPlayback: (status: Parameters<WeeklyActivityObserver['hintPlayback']>[1]) => void observer?.hintPlayback(question, status),
    adultHelpReported: () => void observer?.adultHelpReported(question, 'learner'),
    completionRequested: (flags: ActivityCompletionFlags) => void observer?.completionRequested(question, flags),
  };
}

type WeeklyObservations = ReturnType<typeof useWeeklyObservations>;

/** Follows the companion's voice through a hint that is on show. */
export function useHeardHint({ hintVisible, hintPlayback }: WeeklyObservations, line: string, replay: number, { phase, text, voice }: ReturnType<typeof useLessonNarration>) {
  const note = useEffectEvent(() => hintPlayback({ line, text, position: voice.current().position, playing: phase === 'speaking', utteranceKey: `${replay}/${text}` }));
  useEffect(() => (hintVisible ? voice.subscribe(() => note()) : undefined), [hintVisible, voice]);
}
