import { useEffect, useEffectEvent, useRef } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { companionById } from '../../content/companionPosters';
import { clearActivityHelp, publishActivityHelp, useActivityHelpPhase } from '../activityHelp';
import { logVoice } from '../conversation/voice';
import { useStopAway } from '../listening/useStopAway';
import { answerActivityHelp, checkActivityHelp, type ActivityHelpRequest } from './activityHelpClient';
import { createHelpConversation, type HelpConversation } from './helpConversation';

export interface ActivityHelp {
  request: ActivityHelpRequest;
  /** Silences the activity before help begins. */
  onPause?: () => void;
  /** A new key when the child goes back to the lesson: the answer has been read, and nobody listens for another question. */
  readKey?: number;
  /** The companion has helped with this step, told once. */
  onHelpUsed?: () => void;
}

/** A small hand taps twice where it means once, also on the companion itself. */
const secondTapMs = 350;

/** The help for the step on the screen. Another step, another try of the child or another family begins anew. */
export function useActivityHelp({ request, onPause, readKey, onHelpUsed }: ActivityHelp) {
  const account = useAccount();
  const { session, child, companion, profileLanguage } = account;
  const buddy = companionById(request.scope.companion);
  const key = JSON.stringify([session?.user.id, child?.id, companion, profileLanguage, request.scope]);
  const conversation = useRef<(HelpConversation & { tap: () => void }) | null>(null);
  const now = useEffectEvent(() => ({ account, buddy, request, onPause, onHelpUsed }));

  useEffect(() => {
    const { buddy, request } = now();
    let used = false;
    let tapped = -secondTapMs;
    const made = createHelpConversation({
      companion: buddy,
      language: request.scope.language,
      account: () => now().account,
      check: (...consent) => checkActivityHelp(now().request.scope, ...consent),
      answer: (...question) => answerActivityHelp(now().request, ...question),
      onSpeaking() {
        if (!used) now().onHelpUsed?.();
        used = true;
      },
    });
    const tap = () => {
      const time = performance.now();
      if (time - tapped < secondTapMs) return;
      tapped = time;
      if (made.current().phase === 'listening') return made.send();
      if (made.isTalking()) return made.stop();
      now().onPause?.();
      made.ask();
    };
    const forget = made.subscribe(() => {
      const talk = made.current();
      if (talk.phase === 'idle' && !talk.reply) clearActivityHelp(key);
      else publishActivityHelp({ ...talk, key, buddy: buddy.id, active: made.isTalking(), action: tap });
    });
    conversation.current = { ...made, tap };
    return () => {
      forget();
      made.stop();
      clearActivityHelp(key);
    };
  }, [key]);
  useEffect(() => conversation.current?.dismiss(), [readKey]);
  const stop = () => conversation.current?.stop();
  useStopAway((reason) => {
    logVoice('cancelled', { reason });
    stop();
  });

  return {
    buddy,
    phase: useActivityHelpPhase(key),
    /** Begins a question, sends it, or silences the companion. */
    tap: () => conversation.current?.tap(),
    stop,
  };
}
