/*
 * Keeps one reading turn for the open page and ties it to narration, excerpts and the account. The
 * turn is a store outside React: its state arrives through a subscription, and its requests go out
 * through the callbacks given to join. A change of user, child, companion or page replaces the
 * turn, and losing access to learning closes an open one.
 */
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import { LEARNING_NARRATOR } from '../../account/profileRules';
import { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import { useStopAway } from '../../companion/listening/useStopAway';
import { createReadingTurn, type ReadablePage, type StoryAround } from './readingTurn';

interface TurnStory extends Pick<StoryAround, 'playExcerpt' | 'hush' | 'onOpen'> {
  /** Names the page and its recording: another one has a turn of its own. */
  pageKey: string;
  page: ReadablePage;
}

/** The turn of the child who reads the open page. */
export function useReadingTurn({ pageKey, page, playExcerpt, hush, onOpen }: TurnStory) {
  const account = useAccount();
  const mayLearn = useLearningAccess();
  const { session, child, companion } = account;
  // Text and word count are part of the key, so a page that changes under the same pageKey still
  // gets a fresh turn.
  const key = JSON.stringify([session?.user.id, child?.id, companion, pageKey, page.text, page.words.length]);
  const [held, hold] = useState(() => ({ key, turn: createReadingTurn(page) }));
  if (held.key !== key) hold({ key, turn: createReadingTurn(page) });
  const { turn } = held;
  const state = useSyncExternalStore(turn.subscribe, turn.current, turn.current);

  const { speakText, stop } = useLessonNarration({
    line: '',
    language: turn.tongue === 'hi' ? 'hi-IN' : 'en-IN',
    buddy: LEARNING_NARRATOR,
    scopeKey: pageKey,
    enabled: state.open,
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'story_reading', contentScope: 'practice' },
  });
  // Reads the values of the latest render, so new callbacks reach the turn without joining it
  // again; the effect below depends on the turn alone.
  const now = useEffectEvent(() => ({ account, speakText, stop, playExcerpt, hush, onOpen }));
  useEffect(
    () =>
      turn.join({
        account: () => now().account,
        say: (line) => now().speakText(line),
        playExcerpt: (clip, slow) => now().playExcerpt(clip, slow),
        hush() {
          now().stop();
          now().hush();
        },
        onOpen: (open) => now().onOpen(open),
      }),
    [turn],
  );
  useStopAway(turn.pause);
  useEffect(() => {
    if (!mayLearn && turn.current().open) turn.close();
  }, [mayLearn, turn]);

  return { turn, state };
}
