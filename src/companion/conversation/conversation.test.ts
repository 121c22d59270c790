/*
 * Runs whole exchanges with a pretended companion and the real help script, and compares the
 * moments they tell. Further tables check failureMoment, momentOf and the reducer from talkIn
 * without running an exchange. The exchanges write moments and spoken lines to one log, so the
 * expectations fix their order too.
 */
import { expect, test, vi } from 'vitest';
import { ApiError } from '../../api/ApiError';
import { helpScript } from '../help/helpScript';
import { createConversation, type Companion, type ConversationEntry } from './conversation';
import { failureMoment, momentOf, type Moment } from './moments';
import { silence, talkIn, type Talk, type TalkEvent } from './talk';

/**
 * The default code has no entry of its own in failureMoment, so the status decides. With status 0
 * it is the code or the stage that does.
 */
const failed = (status: number, code = 'request_failed') => new ApiError('No.', status, code);
/**
 * Stands for work that doesn't settle, which holds an exchange at that step.
 */
const never = () => new Promise<never>(() => {});

/** A companion that hears this question, and what came of asking it. */
function helping(change: Partial<Companion> & { answer?: (question: string, history: ConversationEntry[]) => Promise<string> } = {}) {
  // Spoken lines are put in quotation marks, so they can't be mistaken for moments in the same
  // list.
  const log: (Moment | string | null)[] = [];
  const answer = change.answer ?? (async () => 'Look at the first letter.');
  const conversation = createConversation(
    {
      authorize: async () => {},
      // The spaces around the question show that hear trims it: the history test expects 'Which
      // one?' without them.
      listen: async () => ' Which one? ',
      // Tells of the start before it logs the line, so 'speaking' comes just before the quoted
      // text.
      async speak(text, _, onStarted) {
        onStarted();
        log.push(`“${text}”`);
      },
      onMoment: (moment) => log.push(moment),
      ...change,
    },
    helpScript({ language: 'en', answer, onReply: () => {} }),
  );
  return { conversation, log };
}

/**
 * What the log holds once consent is given and listening has begun. A refused consent stops after
 * the first of the two.
 */
const opening = ['consent', 'readying'];
// Each row gives the full log, so a moment too many fails as well. Two spaces count as no words
// and never reach 'thinking', a goodbye is answered without thinking, and a voice that fails
// before it starts leaves no 'speaking'.
test.each<[string, Parameters<typeof helping>[0], (string | null)[]]>([
  ['a question', {}, [...opening, 'thinking', 'gettingReady', 'speaking', '“Look at the first letter.”', 'yourTry']],
  ['nothing', { listen: async () => '  ' }, [...opening, 'noWords']],
  ['a goodbye', { listen: async () => 'OK stop.' }, [...opening, 'gettingReady', 'speaking', '“Of course. I’ll be right here when you need me.”', null]],
  ['no consent', { authorize: () => Promise.reject(failed(403, 'voice_consent_required')) }, ['consent', 'notAllowed']],
  ['a broken microphone', { listen: () => Promise.reject(new Error('Stopped.')) }, [...opening, 'notHeard']],
  ['an answer to something else', { answer: () => Promise.reject(failed(409, 'activity_help_scope_changed')) }, [...opening, 'thinking', 'otherStep']],
  ['an answer without a voice', { speak: () => Promise.reject(new Error('Stalled.')) }, [...opening, 'thinking', 'gettingReady', 'noVoice']],
])('%s', async (_, change, moments) => {
  const { conversation, log } = helping(change);
  await conversation.start();
  expect(log).toEqual(moments);
});

test('a second touch ends the exchange at once, and whatever comes late says nothing', async () => {
  // Replaced by the real resolver once listen is called, which is why the test waits for the
  // opening before it goes on.
  let hear = (_: string) => {};
  const { conversation, log } = helping({ listen: () => new Promise((resolve) => (hear = resolve)) });
  const first = conversation.start();
  await vi.waitFor(() => expect(log).toEqual(opening));
  // While an exchange runs, start ends it instead of beginning another. The stop after it finds
  // nothing to end, so the log gets a single null.
  await conversation.start();
  conversation.stop();
  // The words arrive after the abort. The waiting step throws, and finish ignores the outcome
  // because this exchange is no longer the current one.
  hear('Which one?');
  await first;
  expect(log).toEqual([...opening, null]);
});

test('consent that ends in the background ends the exchange', async () => {
  const { conversation, log } = helping({ speak: never });
  // Nothing runs yet, so this rejection has no effect.
  conversation.reject(failed(403));
  // Not awaited, because speak never settles here; the rejection must tell its moment without
  // waiting for it.
  void conversation.start();
  await vi.waitFor(() => expect(log).toContain('gettingReady'));
  conversation.reject(failed(403));
  expect(log.at(-1)).toBe('notAllowed');
});

test('the last four questions are remembered', async () => {
  const answer = vi.fn(async (_question: string, history: ConversationEntry[]) => `Answer ${history.length}.`);
  const { conversation } = helping({ answer });
  for (let turn = 0; turn < 6; turn += 1) await conversation.start();
  // Each turn adds a question and an answer, and eight entries are kept: 0, 2, 4, 6, 8 and then
  // still 8. Entries leave in pairs, so the oldest one is again a question.
  expect(answer.mock.calls.map(([, history]) => history.length)).toEqual([0, 2, 4, 6, 8, 8]);
  expect(answer.mock.lastCall![1][0]).toEqual({ role: 'user', content: 'Which one?' });
});

// The rows pin the order of the checks. A 503 means the consent even while listening, unless its
// code is about help; a timeout outranks the stage; and an error without status or code is judged
// by the stage alone.
test.each<[unknown, Parameters<typeof failureMoment>[1], string]>([
  [failed(409), 'thinking', 'choiceChanged'],
  [failed(503, 'activity_help_unavailable'), 'checking', 'noHelpHere'],
  [failed(503), 'listening', 'choiceUnknown'],
  [failed(0, 'Voice_Disabled'), 'checking', 'notAllowed'],
  [failed(401, 'signed_out'), 'checking', 'signedOut'],
  [failed(0, 'timeout'), 'listening', 'slow'],
  [failed(0, 'microphone'), 'listening', 'noMicrophone'],
  [failed(429, 'busy'), 'listening', 'notHeard'],
  ['?', 'loading', 'noVoice'],
])('%o while %s means %s', (error, stage, failure) => {
  expect(failureMoment(error, stage)).toBe(failure);
});

test('each language has its own words, and Hinglish borrows what it lacks', () => {
  // 'closing' has no Hinglish text and so shows the fallback, while 'listening' has one.
  const said = (['en', 'hi', 'hinglish'] as const).map((language) => [momentOf('listening', language, 'Varumi').message, momentOf('closing', language, 'Varumi').message]);
  expect(said).toEqual([
    ['I’m listening…', 'Closing the microphone…'],
    ['मैं सुन रही हूँ…', 'माइक बंद हो रहा है…'],
    ['Main sun rahi hoon…', 'Closing the microphone…'],
  ]);
});

const line = { text: 'Look!', words: [], position: 0, duration: 1, playing: true };
// The order of events matters: a volume that comes before 'listening' is ignored, and one that
// comes after it is cleared by 'closing'.
test.each<[string, TalkEvent[], Partial<Talk>]>([
  ['the child’s voice is seen only while the microphone is open', [{ type: 'volume', volume: 0.5 }, { type: 'moment', moment: 'listening' }], { volume: null }],
  ['and no longer', [{ type: 'moment', moment: 'listening' }, { type: 'volume', volume: 0.5 }, { type: 'moment', moment: 'closing' }], { phase: 'stopping_capture', volume: null }],
  ['a spoken line stays until its end', [{ type: 'speech', speech: line }, { type: 'moment', moment: 'speaking' }], { speech: line }],
  ['and not beyond', [{ type: 'speech', speech: line }, { type: 'moment', moment: 'yourTry' }], { phase: 'waiting', speech: undefined }],
  ['an answer outlives its voice', [{ type: 'answered', reply: 'Look!' }, { type: 'moment', moment: null }], { phase: 'idle', message: '', reply: 'Look!' }],
  ['a new question clears everything', [{ type: 'answered', reply: 'Look!' }, { type: 'blocked', issue: 'consent' }, { type: 'asked' }], silence],
])('on the screen, %s', (_, events, shown) => {
  // Feeds the events one after another through the reducer, starting from silence. Only the listed
  // fields are compared.
  expect(events.reduce(talkIn('en', 'Varumi'), silence)).toMatchObject(shown);
});
