/** No screen shows this yet. A companion that begins to speak before its reply is ready, on devices that can. */
import * as v from 'valibot';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import { safeVoiceErrorCode } from '../../api/replyErrors';
import { createQueue } from '../../lib/ownedQueue';
import { findVoiceStream, type VoiceStreamEvent } from '../../platform/voiceStream';
import type { ConversationLanguage } from '../listening/turn';
import { streamError, withVoiceStream } from './voiceWork';

type Progress = Extract<VoiceStreamEvent, { kind: 'progress' }>;

export const progressiveVoiceAvailable = () => findVoiceStream() !== null;

/** Says one line. A listener that throws stops it. */
export function playProgressiveVoice(
  text: string,
  companion: string,
  language: ConversationLanguage,
  child: string,
  signal: AbortSignal,
  onProgress: (progress: Progress) => void,
  headers: VoiceConsentHeaders,
  playbackRate = 0.9,
) {
  const request = JSON.stringify({
    text,
    companion,
    language,
    profile: 'warm',
    performance: 'plain',
    playbackRate,
    purpose: 'home_conversation',
    require_elevenlabs: true,
    stream: true,
  });
  return withVoiceStream(
    { kind: 'speech', missing: 'Progressive voice is unavailable.', request, child, signal, headers },
    async ({ assertCurrent, cancel, listen, run }) => {
      listen((event) => {
        if (event.kind !== 'progress') return;
        try {
          assertCurrent();
          onProgress(event);
        } catch {
          cancel();
        }
      });
      assertCurrent();
      try {
        await run();
      } catch (error) {
        assertCurrent();
        throw streamError(error);
      }
      assertCurrent();
    },
  );
}

const longestAnswer = 3000;
const said = (longest: number) => v.pipe(v.string(), v.maxLength(longest), v.check((text) => text.trim() !== ''));
const message = v.pipe(
  v.string(),
  v.maxLength(16_384),
  v.parseJson(),
  v.variant('type', [
    v.object({ type: v.literal('sentence'), text: said(500) }),
    v.object({ type: v.literal('done'), answer: said(longestAnswer), activity: v.fallback(v.optional(v.string()), undefined) }),
    v.object({ type: v.literal('error'), code: v.string() }),
  ]),
);

const interrupted = () => new ApiError('The reply was interrupted.', 200, 'invalid_stream');
const knownCode = (code: string) => [400, 401, 403, 409, 429, 503].map((status) => safeVoiceErrorCode(status, code)).find(Boolean);

/** Joins the sentences of an answer. Nothing may come after its end, and its end must repeat what was said. */
function createAnswer() {
  let sentences: readonly string[] = [];
  let result: { answer: string; activity?: string } | undefined;
  return {
    result: () => result,
    /** Gives the sentence to say next, if the message brought one. */
    add(data: unknown) {
      const { success, output } = v.safeParse(message, data);
      if (!success) throw interrupted();
      if (output.type === 'error') {
        const code = knownCode(output.code);
        throw code ? new ApiError('Voice stopped. Start again when access is ready.', 200, code) : interrupted();
      }
      if (result) throw interrupted();
      const before = sentences.join(' ');
      if (output.type === 'sentence') {
        if (sentences.length === 12 || before.length + output.text.length > longestAnswer) throw interrupted();
        sentences = [...sentences, output.text];
        return output.text;
      }
      const { answer, activity } = output;
      if (before && answer !== before) throw interrupted();
      result = { answer, ...(activity !== undefined && { activity }) };
      return before ? undefined : answer;
    },
  };
}

/** Hands over an answer sentence by sentence, each once the last one was said. The first failure ends it and is what is told. */
export function streamConversation(
  request: object,
  child: string,
  signal: AbortSignal,
  onSentence: (text: string) => Promise<void>,
  onFailure: (error: ApiError) => void,
  headers: VoiceConsentHeaders,
) {
  const work = { kind: 'answer', missing: 'Streaming is unavailable.', request: JSON.stringify(request), child, signal, headers } as const;
  return withVoiceStream(work, async ({ signal: exchange, assertCurrent, cancel, listen, run }) => {
    const answer = createAnswer();
    const inTurn = createQueue();
    let failure: ApiError | undefined;
    const fail = (error: unknown) => {
      if (!failure) {
        failure = streamError(error);
        onFailure(failure);
      }
      cancel();
    };
    const say = (sentence: string) =>
      inTurn(async () => {
        if (failure) return;
        assertCurrent();
        await onSentence(sentence);
      }).catch(fail);

    listen((event) => {
      if (failure || event.kind !== 'answer') return;
      try {
        assertCurrent();
        const sentence = answer.add(event.data);
        if (sentence) void say(sentence);
      } catch (error) {
        fail(error);
      }
    });
    const leave = () => fail(new ApiError('Request cancelled.', 0, 'cancelled'));
    exchange.addEventListener('abort', leave);
    try {
      assertCurrent();
      await run();
      await inTurn(async () => undefined);
      assertCurrent();
    } catch (error) {
      fail(error);
    } finally {
      exchange.removeEventListener('abort', leave);
    }
    // Whatever is being said comes to its end first.
    await inTurn(async () => undefined);
    const result = answer.result();
    if (failure) throw failure;
    if (!result) throw interrupted();
    return result;
  });
}

/** Whether a reply that could not be streamed may be asked for whole: nothing was heard yet, and nobody refused it. */
export function mayRetryCompleteAudio(error: unknown, signal: AbortSignal, started: boolean) {
  if (signal.aborted || started || !(error instanceof ApiError)) return false;
  const { status, code } = error;
  if (/cancel|account_changed|signed_out|consent|voice_disabled/.test(code)) return false;
  return [404, 405, 501].includes(status) ? code === `http_${status}` : status === 0 && ['network', 'unsupported'].includes(code);
}
