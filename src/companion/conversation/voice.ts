/** A companion's ears and voice, as the account allows them: every use reads the parent's consent anew. */
import type { AccountContext } from '../../account/accountContext';
import { getAccountEpoch } from '../../account/accountEpoch';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { accountChanged, ApiError } from '../../api/ApiError';
import { companionPace } from '../../audio/lesson/companionPace';
import type { WordTiming } from '../../audio/lesson/wordTiming';
import { withAudioDevice } from '../../audio/speaker/audioDevice';
import { playHeldClip } from '../../audio/speaker/playClip';
import { captureVolume } from '../listening/captureMeter';
import { assertVoiceConsentBinding } from '../listening/consentBinding';
import { createListener, voiceTurns } from '../listening/listener';
import { turnCancelled, within, type ConversationLanguage, type TurnStage } from '../listening/turn';
import { voiceLatency } from '../listening/voiceLatency';
import type { Moment } from './moments';
import { synthesizeLine } from './synthesizeLine';
import type { TalkEvent } from './talk';
import { conversationEnded, voiceWords } from './voiceWords';

interface VoiceOptions {
  companion: string;
  language: ConversationLanguage;
  /** The account as it is now. */
  account: () => AccountContext;
  tell: (event: TalkEvent) => void;
  /** Ends the exchange that is running. */
  reject: (error: unknown) => void;
}

/** A line with its sound. */
interface Recorded {
  text: string;
  words: readonly WordTiming[];
  source: Parameters<typeof playHeldClip>[0]['source'];
  from: 'bundled' | 'elevenlabs';
}

/**
 * Listening reports stages of a turn, while the screen follows moments; listen translates through
 * this table, and the Record type demands an entry for every TurnStage.
 */
const moments: Readonly<Record<TurnStage, Moment>> = {
  checking: 'microphone',
  listening: 'listening',
  closing: 'closing',
  preparing: 'preparing',
  recognising: 'thinking',
};
/**
 * Failures with these codes don't tell the screen to ask a grown-up for consent; any other code
 * from authorize does, unless the signal was aborted.
 */
const passing = ['timeout', 'network', 'cancelled', 'account_changed'];

export const logVoice = (event: string, detail: object = {}) => console.info('[Tembari home voice]', JSON.stringify({ event, ...detail }));

export function createVoice({ companion, language, account, tell, reject }: VoiceOptions) {
  const says = voiceWords(language);
  const listener = createListener();
  const latency = voiceLatency();
  // Epoch, bound and ahead belong to the running exchange and are shared by all the functions
  // below; begin sets them anew.
  let epoch = 0;
  let bound: VoiceConsentHeaders | undefined;
  /** Asked for while a line still sounds, so that the child need not wait to speak. */
  let ahead: Promise<VoiceConsentHeaders> | undefined;

  // Returns the check instead of running it, so that the listener and the player can repeat it.
  // Abortion is tested first: a stopped exchange reports its end, not a changed account.
  const checkFor = (signal: AbortSignal) => () => {
    if (signal.aborted) throw turnCancelled(conversationEnded);
    const { session, child, profileLanguageReady } = account();
    if (!session || !child || !profileLanguageReady || getAccountEpoch() !== epoch) throw accountChanged(says.familyChanged);
  };

  /** The same consent as at the beginning, or the exchange is over. */
  async function authorize(signal: AbortSignal) {
    const check = checkFor(signal);
    // Read before the wait, since bound may be replaced meanwhile. It is undefined during the
    // first authorization of an exchange, whose failure therefore reaches only the caller; later
    // failures also call reject.
    const before = bound;
    logVoice('authorization-started');
    try {
      check();
      const headers = await within({ signal, says: says.listening }, () => account().voiceAuthHeaders());
      // Checked again because the family or the signal may have changed while the headers were on
      // their way.
      check();
      bound = assertVoiceConsentBinding(before, headers);
      logVoice('authorization-ready');
      return bound;
    } catch (error) {
      const { code, status } = error instanceof ApiError ? error : { code: 'unknown', status: 0 };
      logVoice('authorization-failed', { code, status });
      if (!signal.aborted && !passing.includes(code)) tell({ type: 'blocked', issue: 'consent' });
      // Throwing alone isn't enough here: a consent asked for ahead may fail while nobody awaits
      // it, and reject ends the exchange at once.
      if (!signal.aborted && before) reject(error);
      throw error;
    }
  }
  const authorizeAhead = (signal: AbortSignal) => {
    ahead = authorize(signal);
    // Its failure has ended the exchange.
    ahead.catch(() => undefined);
  };
  // Uses up the consent that was asked for ahead, or asks now if there is none. Clearing it means
  // that each prepared consent serves one turn only.
  const authorizeTurn = (signal: AbortSignal) => {
    const asked = ahead ?? authorize(signal);
    ahead = undefined;
    return asked;
  };

  async function play({ text, words, source, from }: Recorded, signal: AbortSignal, onStarted: () => void) {
    let heard = false;
    const report = (position: number, duration: number, playing: boolean) => tell({ type: 'speech', speech: { text, words, position, duration, playing } });
    // Puts the text on the screen before the sound starts, with no progress yet.
    report(0, 0, false);
    try {
      await playHeldClip({
        source,
        rate: companionPace(account().classLevel),
        signal,
        check: checkFor(signal),
        says: says.speaking,
        onProgress(position, duration, playing) {
          report(position, duration, playing);
          // Progress comes again and again, but latency, log and onStarted must see only the first
          // report that is really playing.
          if (!playing || heard) return;
          heard = true;
          latency.firstAudio();
          logVoice('playback-started', { companion, source: from });
          onStarted();
        },
      });
    } finally {
      // Runs after failure and abortion too, so no spoken line stays on the screen.
      tell({ type: 'speech', speech: undefined });
    }
  }

  async function synthesize(text: string, signal: AbortSignal): Promise<Recorded> {
    const headers = await authorize(signal);
    logVoice('tts-started', { companion });
    // The text kept is the one from the reply, not the one requested, because the word places
    // belong to it.
    const { bytes, ...line } = await synthesizeLine(text, companion, language, headers, signal);
    checkFor(signal)();
    logVoice('tts-ready', { companion, provider: 'elevenlabs' });
    // Starts only once the sound has arrived, so that the next consent loads while speak plays
    // this line and the following turn can begin without that wait.
    authorizeAhead(signal);
    return { ...line, source: { prefix: 'tembari-home-voice', data: bytes }, from: 'elevenlabs' };
  }

  /** Waits for everyone who listens or speaks, and holds the device until the line is over. */
  const speaking = (signal: AbortSignal, speak: () => Promise<void>) =>
    voiceTurns(() => {
      // The exchange may have been stopped while this line waited for its turn; then the device
      // isn't taken at all.
      if (signal.aborted) throw turnCancelled(conversationEnded);
      latency.begin('voice');
      return withAudioDevice(signal, speak);
    });

  return {
    latency,
    authorize,
    authorizeAhead,
    checkFor,
    speaking,
    synthesize,
    play,
    /** The child is done speaking. */
    send: listener.send,

    /** Begins an exchange, with a consent of its own. */
    begin(signal: AbortSignal) {
      // Must come before authorize, whose checks compare the account's epoch with this one.
      // Clearing bound lets the new exchange accept its own consent, and clearing ahead drops one
      // left from the exchange before.
      epoch = getAccountEpoch();
      bound = undefined;
      ahead = undefined;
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
          says: says.listening,
          check: checkFor(signal),
          authorize: () => authorizeTurn(signal),
          // Stages that arrive after a stop are swallowed, so they can't bring a finished
          // conversation back to the screen.
          onStage: (stage) => !signal.aborted && tell({ type: 'moment', moment: moments[stage] }),
        });
      } catch (error) {
        // Only marks whom to ask; the error still goes on to the caller, which has to end the
        // turn.
        if (error instanceof ApiError && error.code === 'microphone') tell({ type: 'blocked', issue: 'microphone' });
        throw error;
      } finally {
        forgetLevel();
      }
    },

    // Synthesis runs inside the turn, so the device is already held while the sound is being made.
    speak: (text: string, signal: AbortSignal, onStarted: () => void) =>
      speaking(signal, async () => play(await synthesize(text, signal), signal, onStarted)),
  };
}
