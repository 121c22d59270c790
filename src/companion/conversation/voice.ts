/** A companion's ears and voice, as the account allows them: every use reads the parent's consent anew. */
import type { AccountContext } from '../../account/accountContext';
import { getAccountEpoch } from '../../account/accountEpoch';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { accountChanged, ApiError } from '../../api/ApiError';
import { withAudioDevice } from '../../audio/audioDevice';
import { companionPace } from '../../audio/companionPace';
import { playHeldClip } from '../../audio/playClip';
import { captureVolume } from '../listening/captureMeter';
import { assertVoiceConsentBinding } from '../listening/consentBinding';
import { createListener, voiceTurns } from '../listening/listener';
import { turnCancelled, within, type ConversationLanguage, type TurnStage } from '../listening/turn';
import { voiceLatency } from '../listening/voiceLatency';
import { inLanguage, type Moment } from './moments';
import { synthesizeLine } from './synthesizeLine';
import type { TalkEvent } from './talk';

interface VoiceOptions {
  companion: string;
  language: ConversationLanguage;
  /** The account as it is now. */
  account: () => AccountContext;
  tell: (event: TalkEvent) => void;
  /** Ends the exchange that is running. */
  reject: (error: unknown) => void;
}

const moments: Readonly<Record<TurnStage, Moment>> = {
  checking: 'microphone',
  listening: 'listening',
  closing: 'closing',
  preparing: 'preparing',
  recognising: 'thinking',
};
const ended = 'Conversation ended.';
const passing = ['timeout', 'network', 'cancelled'];

export const logVoice = (event: string, detail: object = {}) => console.info('[Tembari home voice]', JSON.stringify({ event, ...detail }));

export function createVoice({ companion, language, account, tell, reject }: VoiceOptions) {
  const say = (english: string, hindi: string) => inLanguage([english, hindi], language);
  const slow = 'The connection took too long. Tap to try again.';
  const listening = {
    cancelled: ended,
    slow,
    refused: say('Allow the microphone in your device settings, then tap to try again.', 'अपने फ़ोन की सेटिंग में माइक की अनुमति दें, फिर टैप करें।'),
    silent: say('The microphone could not start. Tap to try again.', 'माइक शुरू नहीं हो पाया। फिर कोशिश करने के लिए टैप करें।'),
    unavailable: say('The microphone is unavailable. Tap to try again.', 'माइक उपलब्ध नहीं है। फिर कोशिश करने के लिए टैप करें।'),
    interrupted: say('The microphone was interrupted. Tap to try again.', 'माइक बीच में रुक गया। फिर कोशिश करने के लिए टैप करें।'),
    stopped: say('The microphone stopped. Tap to try again.', 'माइक रुक गया। फिर कोशिश करने के लिए टैप करें।'),
    unreadable: 'That recording could not be read. Tap to try again.',
  };
  const speaking = {
    interrupted: say('Voice playback was interrupted. Tap to try again.', 'आवाज़ बीच में रुक गई। फिर कोशिश करने के लिए टैप करें।'),
    paused: say('Voice playback paused. Tap to try again.', 'आवाज़ रुक गई। फिर कोशिश करने के लिए टैप करें।'),
    stalled: say('Voice stopped loading. Tap to try again.', 'आवाज़ लोड नहीं हो पाई। फिर कोशिश करने के लिए टैप करें।'),
    silent: say('Voice could not start. Tap to try again.', 'आवाज़ शुरू नहीं हो पाई। फिर कोशिश करने के लिए टैप करें।'),
  };

  const listener = createListener();
  const latency = voiceLatency();
  let epoch = 0;
  let bound: VoiceConsentHeaders | undefined;

  const checkFor = (signal: AbortSignal) => () => {
    if (signal.aborted) throw turnCancelled(ended);
    const { session, child, profileLanguageReady } = account();
    if (!session || !child || !profileLanguageReady || getAccountEpoch() !== epoch) {
      throw accountChanged(say('Your family space changed. Tap your companion to start again.', 'आपकी प्रोफ़ाइल बदल गई है। फिर से शुरू करने के लिए अपने साथी पर टैप करें।'));
    }
  };

  /** The same consent as at the beginning, or the exchange is over. */
  async function authorize(signal: AbortSignal) {
    const check = checkFor(signal);
    const before = bound;
    logVoice('authorization-started');
    try {
      check();
      const headers = await within({ signal, says: { cancelled: ended, slow } }, () => account().voiceAuthHeaders());
      check();
      bound = assertVoiceConsentBinding(before, headers);
      logVoice('authorization-ready');
      return bound;
    } catch (error) {
      const { code, status } = error instanceof ApiError ? error : { code: 'unknown', status: 0 };
      logVoice('authorization-failed', { code, status });
      if (!signal.aborted && code !== 'account_changed' && !passing.includes(code)) tell({ type: 'blocked', issue: 'consent' });
      if (!signal.aborted && before) reject(error);
      throw error;
    }
  }

  return {
    authorize,
    latency,
    /** The child is done speaking. */
    send: listener.send,

    /** Begins an exchange, with a consent of its own. */
    begin(signal: AbortSignal) {
      epoch = getAccountEpoch();
      bound = undefined;
      return authorize(signal);
    },

    async listen(signal: AbortSignal) {
      const forgetLevel = listener.subscribe(() => tell({ type: 'volume', volume: captureVolume(listener.current().level) }));
      try {
        return await listener.hear({
          signal,
          language,
          latency,
          name: 'home',
          says: listening,
          check: checkFor(signal),
          authorize: () => authorize(signal),
          onStage: (stage) => !signal.aborted && tell({ type: 'moment', moment: moments[stage] }),
        });
      } catch (error) {
        if ((error as { code?: string }).code === 'microphone') tell({ type: 'blocked', issue: 'microphone' });
        throw error;
      } finally {
        forgetLevel();
      }
    },

    speak: (text: string, signal: AbortSignal, onStarted: () => void) =>
      voiceTurns(() => {
        if (signal.aborted) throw turnCancelled(ended);
        return withAudioDevice(signal, async () => {
          const check = checkFor(signal);
          latency.begin('voice');
          const headers = await authorize(signal);
          logVoice('tts-started', { companion });
          const line = await synthesizeLine(text, companion, language, headers, signal);
          check();
          logVoice('tts-ready', { companion, provider: 'elevenlabs' });
          // A choice that was withdrawn meanwhile silences the companion.
          authorize(signal).catch(() => undefined);
          let heard = false;
          const report = (position: number, duration: number, playing: boolean) =>
            tell({ type: 'speech', speech: { text: line.text, words: line.words, position, duration, playing } });
          report(0, 0, false);
          try {
            await playHeldClip({
              source: { prefix: 'tembari-home-voice', data: line.bytes },
              rate: companionPace(account().classLevel),
              signal,
              check,
              says: speaking,
              onProgress(position, duration, playing) {
                report(position, duration, playing);
                if (!playing || heard) return;
                heard = true;
                latency.firstAudio();
                logVoice('playback-started', { companion, source: 'elevenlabs' });
                onStarted();
              },
            });
          } finally {
            tell({ type: 'speech', speech: undefined });
          }
        });
      }),
  };
}
export type Voice = ReturnType<typeof createVoice>;
