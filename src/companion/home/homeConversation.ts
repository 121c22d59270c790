/** No screen shows this yet. A child talks with its companion at home, about anything. */
import type { AccountContext } from '../../account/accountContext';
import { ApiError } from '../../api/ApiError';
import { companionPace } from '../../audio/lesson/companionPace';
import { lessonSpeechSegments } from '../../audio/lesson/lessonSpeech';
import { readySpeaker } from '../../audio/speaker/speaker';
import { createState } from '../../lib/state';
import { hasGreetedToday, markGreetedToday } from '../../storage/dailyGreetings';
import { createConversation, type ConversationEntry, type Exchange } from '../conversation/conversation';
import { silence, talkIn, type TalkEvent } from '../conversation/talk';
import { createVoice, logVoice } from '../conversation/voice';
import { voiceWords } from '../conversation/voiceWords';
import { within, type ConversationLanguage } from '../listening/turn';
import { answerTurn } from './answerTurn';
import { companionGreeting, companionGreetingText, companionReturnPrompt } from './greetings';
import { returnPrompt } from './greetingTexts';
import { homeScript } from './homeScript';
import { mayRetryCompleteAudio, playProgressiveVoice, progressiveVoiceAvailable, streamConversation } from './progressiveVoice';
import { conversationActivities, type ConversationActivity } from './utterance';

interface HomeOptions {
  companion: { id: string; name: string };
  language: ConversationLanguage;
  /** The account as it is now. */
  account: () => AccountContext;
  onActivity: (activity: ConversationActivity) => void;
}

/** By the device's own calendar. */
function today() {
  const now = new Date();
  // The padding gives every day the same form, such as 2030-01-05, which the comparison with
  // greetedOn needs.
  return [now.getFullYear(), now.getMonth() + 1, now.getDate()].map((part) => String(part).padStart(2, '0')).join('-');
}

export function createHomeConversation({ companion: { id: companion, name }, language, account, onActivity }: HomeOptions) {
  const { current, change, subscribe } = createState(silence);
  const follow = talkIn(language, name);
  const tell = (event: TalkEvent) => change(follow(current(), event));
  // The conversation is made further down and needs this voice itself, so reject looks it up only
  // when it is called.
  const voice = createVoice({ companion, language, account, tell, reject: (error) => conversation.reject(error) });
  const says = voiceWords(language).listening;
  // Read anew at each use, so that a changed account is noticed. It throws without a signed-in
  // user and a child.
  const family = () => [account().session!.user.id, account().child!.id] as const;

  /** Off for good once a reply had to be asked for whole. */
  let streams = progressiveVoiceAvailable();
  // The day of the last greeting in this conversation object; it spares a look into storage and
  // still holds if the storage fails.
  let greetedOn = '';
  // Waits here between the script's choice and the moment that ends the talk.
  let chosen: ConversationActivity | undefined;

  async function greeting(signal: AbortSignal) {
    const day = today();
    // Storage that fails counts as not greeted: a greeting heard twice is better than a talk that
    // cannot begin. The catch swallows a cancellation as well, so the signal is checked again
    // afterwards.
    const known = () => within({ signal, says }, () => hasGreetedToday(...family(), companion, day)).catch(() => false);
    const greeted = greetedOn === day || (await known());
    voice.checkFor(signal)();
    // Null also stands for a companion without a greeting; the script then says the short prompt
    // and does not mark the day.
    return greeted ? null : (companionGreetingText(companion, language) ?? null);
  }
  async function didGreet(signal: AbortSignal) {
    // The day is taken after the greeting was said and kept before storage is asked, so a failed
    // write does not bring the greeting back in this conversation.
    greetedOn = today();
    await within({ signal, says }, () => markGreetedToday(...family(), companion, greetedOn)).catch(() => undefined);
    voice.checkFor(signal)();
  }

  /** Tells whether a fallback has to say the line: the device couldn't stream it, and nothing was heard yet. */
  async function streamLine(text: string, signal: AbortSignal, onStarted: () => void) {
    const check = voice.checkFor(signal);
    // Spans all segments, unlike heard below, which starts again with each. If the first segment
    // played and the second fails, the error is thrown, because a fallback would say the whole
    // text from its beginning.
    let started = false;
    try {
      await readySpeaker();
      for (const segment of lessonSpeechSegments(text)) {
        // Each segment is a request of its own and gets fresh consent headers.
        const headers = await voice.authorize(signal);
        const report = (position: number, duration: number, playing: boolean) =>
          tell({ type: 'speech', speech: { text: segment, words: [], position, duration, playing } });
        report(0, 0, false);
        let heard = false;
        const onProgress: Parameters<typeof playProgressiveVoice>[5] = ({ position, duration, playing }) => {
          // A throw from here makes the player cancel the stream, so a talk that is no longer
          // current falls silent at the next progress event.
          check();
          report(position, duration, playing);
          if (!playing || heard) return;
          heard = true;
          started = true;
          voice.latency.firstAudio();
          onStarted();
        };
        await playProgressiveVoice(segment, companion, language, family()[1], signal, onProgress, headers, companionPace(account().classLevel));
      }
      return true;
    } catch (error) {
      if (!mayRetryCompleteAudio(error, signal, started)) throw error;
      // The flag is shared with answer, so a line that could not be streamed also ends the
      // streaming of answers.
      streams = false;
      logVoice('complete-audio-fallback', { companion });
      return false;
    } finally {
      // Clears the shown speech on success, fallback and failure alike.
      tell({ type: 'speech', speech: undefined });
    }
  }

  // Matches by exact text, so only the greeting and the short prompt can come from the app itself.
  const packaged = (text: string) => {
    if (text === companionGreetingText(companion, language)) return companionGreeting(companion, language);
    return text === returnPrompt[language] ? companionReturnPrompt(companion, language) : undefined;
  };
  const speak = (text: string, signal: AbortSignal, onStarted: () => void) =>
    voice.speaking(signal, async () => {
      const source = packaged(text);
      if (source) {
        // A packaged line needs no headers, so nothing here waits for the authorization that the
        // next request will use.
        voice.authorizeAhead(signal);
        return voice.play({ text, words: [], source, from: 'bundled' }, signal, onStarted);
      }
      if (streams && (await streamLine(text, signal, onStarted))) return voice.authorizeAhead(signal);
      await voice.play(await voice.synthesize(text, signal), signal, onStarted);
    });

  async function answer(question: string, history: ConversationEntry[], signal: AbortSignal, onSentence: Exchange['say']) {
    const { latency, authorize } = voice;
    // A stream that fails cuts short what is being said of it.
    const saying = new AbortController();
    // Runs when the talk is aborted and also when the stream reports its first failure; sentences
    // listen to this signal rather than to the talk's own.
    const hush = () => saying.abort();
    let begun = false;
    const say = (sentence: string) => {
      latency.end('answer');
      begun = true;
      return onSentence(sentence, saying.signal);
    };
    latency.begin('answer');
    signal.addEventListener('abort', hush);
    try {
      if (streams) {
        const request = { question, companion, language, history, context: { page: 'home-child', title: 'A child’s learning conversation' } };
        const streamed = await streamConversation(request, family()[1], signal, say, hush, await authorize(signal));
        // The stream lets any string through as an activity; one that is not in the list becomes
        // undefined.
        return { answer: streamed.answer, activity: conversationActivities.find((activity) => activity === streamed.activity) };
      }
    } catch (error) {
      const missing = error instanceof ApiError && [404, 405, 501].includes(error.status);
      // Asking again is only right if the service has no streaming and no sentence was handed
      // over. A bare 404 at the start leads to the whole answer below; the same error after one
      // sentence is thrown, and so is a network failure.
      if (begun || !missing || !mayRetryCompleteAudio(error, signal, false)) throw error;
      streams = false;
    } finally {
      signal.removeEventListener('abort', hush);
    }
    const whole = await answerTurn(question, companion, language, history, await authorize(signal), signal);
    latency.end('answer');
    // The script does not say an answer itself, so the whole one is said here, just as the stream
    // has said its sentences before it returns.
    await onSentence(whole.answer);
    return whole;
  }

  const conversation = createConversation(
    {
      authorize: async (signal) => void (await voice.begin(signal)),
      listen: voice.listen,
      speak,
      onMoment(moment) {
        tell({ type: 'moment', moment });
        // Taken and cleared at every moment, so a choice cannot outlive its talk. After handOver
        // the script returns null, and that moment passes the activity on; any other moment drops
        // it.
        const next = chosen;
        chosen = undefined;
        if (next && moment === null) onActivity(next);
      },
    },
    homeScript({ language, greeting, didGreet, answer, handOver: (activity) => (chosen = activity) }),
  );

  return {
    current,
    subscribe,
    stop: conversation.stop,
    /** The child is done speaking. */
    sendTurn: voice.send,
    toggle() {
      // Nothing begins until the profile's language is known. The promise is not awaited, and
      // callers follow the talk through subscribe.
      if (account().profileLanguageReady) void conversation.start();
    },
  };
}
