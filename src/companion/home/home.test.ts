/*
 * Checks the talk at home from the meaning of a child's words to the voice stream, without a real
 * device or service. The talk itself runs through createConversation with plain functions for
 * hearing and speaking. The streaming tests put a scripted stream into the mocked device, let it
 * send its events and then settle or reject, and compare what was said with how the call ended.
 * That stream is shared through the device mock, so it has to be put in place before the call
 * under test and is taken away after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';
import { bindAuthorization } from '../../api/client';
import { device } from '../../platform/__mocks__/voiceStream';
import type { VoiceStream, VoiceStreamEvent } from '../../platform/voiceStream';
import { createConversation } from '../conversation/conversation';
import { homeScript } from './homeScript';
import { mayRetryCompleteAudio, playProgressiveVoice, streamConversation } from './progressiveVoice';
import { classifyUtterance } from './utterance';

// The rows hold the borderline cases: two activities in one wish give undefined, a question or a
// refusal that names an activity stays 'answer', and a single word is enough to choose.
test.each([
  ['I want to learn counting', 'counting'],
  ['I want to learn counting and addition', undefined],
  ['What is counting?', 'answer'],
  ['I do not want a story', 'answer'],
  ['story', 'story'],
  ['let’s play with animals', 'nature'],
  ['chalo kahani padhein', 'story'],
  ['मुझे अक्षर सीखना है', 'letters'],
  ['how to make a bomb', 'answer'],
  ['stop the music', undefined],
  ['please cancel!', 'goodbye'],
])('“%s” means %s', (text, meaning) => {
  expect(classifyUtterance(text)).toBe(meaning);
});

test('a talk goes on from question to question, and an activity ends it', async () => {
  const said: string[] = [];
  // The first is a question, so the suggested activity is dropped and the talk goes on. The second
  // has no meaning of its own, so the same suggestion is followed and ends the talk before a third
  // turn could find this list empty.
  const questions = ['Why is the sky blue?', 'Tigers can swim'];
  const chosen = vi.fn();
  const conversation = createConversation(
    {
      authorize: async () => {},
      listen: async () => questions.shift()!,
      speak: async (text) => void said.push(text),
      onMoment: () => {},
    },
    homeScript({
      language: 'en',
      greeting: async () => 'Hi, I’m Rupo!',
      didGreet: async () => {},
      async answer(question, _, signal, say) {
        // The sentence goes out through the say that was handed in, as a streamed one would; the
        // script itself never says the returned answer.
        await say(`${question} Well!`, signal);
        // Whoever asks a question wants no activity.
        return { answer: 'Well!', activity: 'nature' };
      },
      handOver: chosen,
    }),
  );
  await conversation.start();
  // The line that leads to the activity comes after the second answer, not in place of it.
  expect(said).toEqual(['Hi, I’m Rupo!', 'Why is the sky blue? Well!', 'Tigers can swim Well!', 'Let’s choose a discovery activity for your child’s class.']);
  expect(chosen).toHaveBeenCalledExactlyOnceWith('nature');
});

const headers: VoiceConsentHeaders = {
  'X-Tembari-Child': 'kabir',
  'X-Tembari-Purpose': 'tavro_conversation',
  'X-Tembari-Consent-Id': '3f2504e0-4f89-41d3-9a0c-0305e82c3301',
  'X-Tembari-Consent-Version': 'v1',
};

/** A device whose voice plays this script and then settles, or fails. */
function streaming(script: (tell: (event: object) => void) => void, failure?: object) {
  // Holds one listener at a time, and is emptied on removal so that a test can see whether anyone
  // still listens.
  let listener: ((event: VoiceStreamEvent) => void) | undefined;
  const work = async (tag: string, _request: string) => {
    // Events bear the tag of the call that caused them, and all of them arrive in one go before
    // the call settles.
    script((event) => listener?.({ tag, ...event } as VoiceStreamEvent));
    // The rejection follows the events, so a script can break the stream first and the device can
    // fail afterwards.
    if (failure) throw failure;
  };
  const stream = {
    play: vi.fn(work),
    answer: vi.fn(work),
    cancel: vi.fn(),
    addListener(_event: string, listen: (event: VoiceStreamEvent) => void) {
      listener = listen;
      return { remove: () => void (listener = undefined) };
    },
  } satisfies VoiceStream;
  device.stream = stream;
  return { stream, isHeard: () => listener !== undefined };
}

beforeEach(() => bindAuthorization(async () => ({ token: 'token', owner: 'parent', epoch: 1 }), () => true));
// The next test begins on a device without a stream; the test of the missing voice relies on it.
afterEach(() => void (device.stream = null));

const { signal } = new AbortController();
const message = (data: object) => ({ kind: 'answer', data: JSON.stringify(data) });
const sentence = (text: string) => message({ type: 'sentence', text });

/**
 * The signal defaults to the shared one, which is never aborted; only a test about leaving passes
 * its own.
 */
function ask(script: Parameters<typeof streaming>[0], failure?: object, within: AbortSignal = signal) {
  const { stream, isHeard } = streaming(script, failure);
  const said: string[] = [];
  const failed = vi.fn();
  // A failure is turned into a plain object with its status and code, so the rows can compare good
  // and bad ends in the same way.
  const end = streamConversation({ question: 'Why?' }, 'kabir', within, async (text) => void said.push(text), failed, headers).catch((error: ApiError) => ({
    status: error.status,
    code: error.code,
  }));
  return { end, said, failed, stream, isHeard };
}

// Each row gives a name, the events, the device's failure, the expected end and the sentences
// said. With thirteen sentences the last one breaks the limit of twelve while the first still
// waits for its turn, so nothing is said. In the row in disorder the unreadable message fails
// first, and the later 'http_200' does not replace it.
test.each<[string, Parameters<typeof streaming>[0], object | undefined, object, string[]]>([
  [
    'sentence by sentence',
    (tell) => [sentence('Light is blue.'), sentence('Look up!'), message({ type: 'done', answer: 'Light is blue. Look up!', activity: 'nature' })].forEach(tell),
    undefined,
    { answer: 'Light is blue. Look up!', activity: 'nature' },
    ['Light is blue.', 'Look up!'],
  ],
  ['whole', (tell) => tell(message({ type: 'done', answer: 'Look up!' })), undefined, { answer: 'Look up!' }, ['Look up!']],
  [
    'that ends with other words',
    (tell) => [sentence('Look up!'), message({ type: 'done', answer: 'Look down!' })].forEach(tell),
    undefined,
    { code: 'invalid_stream' },
    [],
  ],
  ['of thirteen sentences', (tell) => Array.from({ length: 13 }, () => tell(sentence('Up!'))), undefined, { code: 'invalid_stream' }, []],
  ['that is refused', (tell) => tell(message({ type: 'error', code: 'busy' })), undefined, { status: 200, code: 'busy' }, []],
  ['from a service that has none', () => {}, { code: 'http_404' }, { status: 404, code: 'http_404' }, []],
  ['without consent', () => {}, { code: 'http_503', userInfo: { status: 503, code: 'consent_unavailable' } }, { status: 503, code: 'consent_unavailable' }, []],
  ['in disorder', (tell) => tell({ kind: 'answer', data: '{' }), { code: 'http_200' }, { status: 200, code: 'invalid_stream' }, []],
])('an answer %s', async (_, script, failure, outcome, sentences) => {
  const { end, said, stream, isHeard } = ask(script, failure);
  expect(await end).toMatchObject(outcome);
  expect(said).toEqual(sentences);
  // Even a good answer ends with a cancel and without a listener, so nothing of it lingers on the
  // device.
  expect([stream.cancel.mock.calls.length > 0, isHeard()]).toEqual([true, false]);
});

test('a child who leaves is told nothing more', async () => {
  const leaving = new AbortController();
  // The child leaves while the stream is running. Both the abort and the check after the run
  // report a failure, but only the first may reach the callback.
  const { end, failed } = ask(() => leaving.abort(), undefined, leaving.signal);
  expect(await end).toMatchObject({ code: 'cancelled' });
  expect(failed).toHaveBeenCalledOnce();
});

test('another child’s consent, or a device without the voice, speaks no line', async () => {
  // The headers stay bound to 'kabir' whoever the line is meant for.
  const speak = (child: string) => playProgressiveVoice('Hello!', 'pelu', 'en', child, signal, () => {}, headers);
  // No stream has been put into the device yet, so this must come before the call to streaming.
  await expect(speak('kabir')).rejects.toMatchObject({ code: 'unsupported' });
  const { stream } = streaming(() => {});
  await expect(speak('asha')).rejects.toMatchObject({ code: 'invalid_voice_consent_binding' });
  // The mismatch has to be noticed before the device is asked to play.
  expect(stream.play).not.toHaveBeenCalled();
  await speak('kabir');
  // The second argument of play is the request as JSON; 0.9 is the default pace, as the call gives
  // none.
  expect(JSON.parse(stream.play.mock.lastCall![1])).toMatchObject({ text: 'Hello!', playbackRate: 0.9, stream: true });
});

// A 404 counts as a missing service only with the bare code 'http_404'; with a code of its own,
// such as 'not_found', it is an answer to respect. Once something was heard, even the bare code
// allows no second attempt, since the child would hear the beginning again.
test.each<[number, string, boolean, boolean]>([
  [404, 'http_404', false, true],
  [404, 'http_404', true, false],
  [404, 'not_found', false, false],
  [0, 'network', false, true],
  [0, 'cancelled', false, false],
  [503, 'consent_unavailable', false, false],
])('status %i with %s, heard: %s, may be asked for whole: %s', (status, code, started, allowed) => {
  expect(mayRetryCompleteAudio(new ApiError('', status, code), signal, started)).toBe(allowed);
});
