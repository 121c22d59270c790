/** A child's questions about the step on the screen: each touch lets the companion hear and answer one. */
import type { AccountContext } from '../../account/accountContext';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { createState } from '../../lib/state';
import { createConversation, type ConversationEntry } from '../conversation/conversation';
import { isTalking, silence, talkIn, type TalkEvent } from '../conversation/talk';
import { createVoice } from '../conversation/voice';
import { helpScript } from './helpScript';

interface HelpOptions {
  companion: { id: string; name: string };
  language: 'en' | 'hi';
  /** The account as it is now. */
  account: () => AccountContext;
  /** Fails when there is no help with this step. */
  check: (headers: VoiceConsentHeaders, signal: AbortSignal) => Promise<void>;
  answer: (question: string, history: ConversationEntry[], headers: VoiceConsentHeaders, signal: AbortSignal) => Promise<string>;
  /** The companion's voice begins to sound. */
  onSpeaking: () => void;
}

export function createHelpConversation({ companion, language, account, check, answer, onSpeaking }: HelpOptions) {
  const { current, change, subscribe } = createState(silence);
  const follow = talkIn(language, companion.name);
  const tell = (event: TalkEvent) => change(follow(current(), event));

  const voice = createVoice({ companion: companion.id, language, account, tell, reject: (error) => conversation.reject(error) });

  const conversation = createConversation(
    {
      authorize: async (signal) => check(await voice.begin(signal), signal),
      listen: voice.listen,
      speak: voice.speak,
      onMoment(moment) {
        tell({ type: 'moment', moment });
        if (moment === 'speaking') onSpeaking();
      },
    },
    helpScript({
      language,
      answer: async (question, history, signal) => answer(question, history, await voice.authorize(signal), signal),
      onReply: (reply) => tell({ type: 'answered', reply }),
    }),
  );

  return {
    current,
    subscribe,
    stop: conversation.stop,
    /** Takes the answer off the screen. It stays said: the next one is another. */
    dismiss() {
      conversation.stop();
      change(silence);
    },
    send: voice.send,
    ask() {
      tell({ type: 'asked' });
      if (account().profileLanguageReady) void conversation.start();
    },
    isTalking: () => isTalking(current()),
  };
}
export type HelpConversation = ReturnType<typeof createHelpConversation>;
