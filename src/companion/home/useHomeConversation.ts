/** No screen shows this yet. */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { isTalking, silence } from '../conversation/talk';
import { logVoice } from '../conversation/voice';
import { useStopAway } from '../listening/useStopAway';
import { createHomeConversation } from './homeConversation';
import type { ConversationActivity } from './utterance';

/** A child's talk with its companion, for the screen that shows it. */
export function useHomeConversation(companion: { id: string; name: string }, onActivity: (activity: ConversationActivity) => void) {
  const account = useAccount();
  const { session, child, profileLanguage, profileLanguageReady } = account;
  // Only 'hi' chooses Hinglish; any other value, even one that is not ready, gives 'en', so a
  // screen needs `ready` to tell the two apart.
  const language = profileLanguage === 'hi' ? 'hinglish' : 'en';
  const [talk, setTalk] = useState(silence);
  const conversation = useRef<ReturnType<typeof createHomeConversation> | null>(null);
  const now = useEffectEvent(() => ({ account, companion, language, onActivity }) as const);

  // Another family, companion or language begins anew.
  const scope = JSON.stringify([session?.user.id, child?.id, account.companion, companion.id, language]);
  // Runs again only when the scope text changes, since now() reads the latest values without being
  // a dependency. A new onActivity function or account object therefore reaches the running
  // conversation without ending it.
  useEffect(() => {
    const { companion, language } = now();
    const made = createHomeConversation({ companion, language, account: () => now().account, onActivity: (activity) => now().onActivity(activity) });
    conversation.current = made;
    const forget = made.subscribe(() => setTalk(made.current()));
    // Stops before unsubscribing, so whatever state stopping publishes still reaches setTalk.
    return () => {
      made.stop();
      forget();
    };
  }, [scope]);

  const stop = () => conversation.current?.stop();
  useStopAway((reason) => {
    logVoice('cancelled', { reason });
    stop();
  });
  return {
    ...talk,
    language,
    ready: profileLanguageReady,
    active: isTalking(talk),
    // Until the effect has run there is no conversation, and a touch does nothing.
    toggle: () => conversation.current?.toggle(),
    stop,
    sendTurn: () => conversation.current?.sendTurn(),
  };
}
