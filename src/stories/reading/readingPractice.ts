/** Hears a child read one line or one word, and compares it with what is written. Nothing of it is kept. */
import type { AccountContext } from '../../account/accountContext';
import { getAccountEpoch } from '../../account/accountEpoch';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { accountChanged } from '../../api/ApiError';
import { assertVoiceConsentBinding } from '../../companion/listening/consentBinding';
import { createListener, voiceTurns } from '../../companion/listening/listener';
import { longestTranscript } from '../../companion/listening/transcribeTurn';
import { turnCancelled, within, type TurnStage } from '../../companion/listening/turn';
import { voiceLatency } from '../../companion/listening/voiceLatency';
import { errorSentence } from '../../lib/errorSentence';
import { createState } from '../../lib/state';
import { compareReadingLine, type ReadingComparison } from './compareReadingLine';
import { listeningSentences as says, noProfile, noVoiceCheck, practiceWords, type StoryTongue } from './practiceWords';

export interface ReadingPracticeState {
  phase: 'idle' | 'checking' | 'listening' | 'stopping_capture' | 'processing' | 'result' | 'error';
  message: string;
  result: ReadingComparison | null;
}
const idle: ReadingPracticeState = { phase: 'idle', message: '', result: null };

export const isAttempt = ({ phase }: Pick<ReadingPracticeState, 'phase'>) => !['idle', 'result', 'error'].includes(phase);

/** Whatever is longer can't be compared as a whole. */
export const canBeHeard = (text: string) => text.trim() !== '' && text.length <= longestTranscript;

const phases = {
  checking: 'checking',
  listening: 'listening',
  closing: 'stopping_capture',
  preparing: 'processing',
  recognising: 'processing',
} as const satisfies Record<TurnStage, ReadingPracticeState['phase']>;

/** Throws as soon as the child has left, or the app belongs to another child. */
function checkFor(signal: AbortSignal, account: () => AccountContext) {
  const epoch = getAccountEpoch();
  const whose = () => {
    const { session, child, companion } = account();
    return session && child ? `${session.user.id}/${child.id}/${companion}` : null;
  };
  const first = whose();
  return () => {
    if (signal.aborted) throw turnCancelled(says.cancelled);
    if (!first || whose() !== first || getAccountEpoch() !== epoch) throw accountChanged(noProfile);
  };
}

export function createReadingPractice(tongue: StoryTongue, account: () => AccountContext) {
  const words = practiceWords[tongue];
  const listener = createListener();
  const { current, change, subscribe } = createState(idle);
  let attempt: AbortController | undefined;

  async function listen(signal: AbortSignal) {
    const check = checkFor(signal, account);
    let bound: VoiceConsentHeaders | undefined;
    return listener.hear({
      signal,
      check,
      says,
      name: 'reading',
      language: tongue,
      latency: voiceLatency(),
      async authorize() {
        check();
        const headers = await within({ signal, says }, () => account().voiceAuthHeaders('reading_practice'));
        check();
        return (bound = assertVoiceConsentBinding(bound, headers));
      },
      onStage: (stage) => !signal.aborted && change({ phase: phases[stage], message: words[stage], result: null }),
    });
  }

  return {
    current,
    subscribe,
    /** The microphone's level while it is open. */
    listener,
    /** The child is done reading. */
    send: listener.send,

    /** Null when nothing was compared: the child has left, or something failed. */
    async hear(expected: string) {
      if (attempt || !canBeHeard(expected)) return null;
      const own = (attempt = new AbortController());
      // The touch is answered also while another sound still ends.
      change({ phase: 'checking', message: words.checking, result: null });
      try {
        const result = compareReadingLine(expected, await listen(own.signal));
        if (own.signal.aborted) return null;
        attempt = undefined;
        change({ phase: 'result', result, message: words[result.unclear ? 'unclear' : result.correct ? 'correct' : 'tried'] });
        return result;
      } catch (error) {
        if (own.signal.aborted) return null;
        attempt = undefined;
        change({ phase: 'error', result: null, message: errorSentence(error, noVoiceCheck) });
        return null;
      }
    },

    /** Throws away what was said, and forgets the last result. */
    async stop() {
      if (attempt) {
        attempt.abort();
        attempt = undefined;
        change({ phase: 'stopping_capture', message: words.closing, result: null });
        await voiceTurns(async () => {});
        if (attempt) return;
      } else if (isAttempt(current())) return;
      change(idle);
    },
  };
}
