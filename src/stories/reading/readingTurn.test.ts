/*
 * Plays whole reading turns against a false microphone, service and story. open() builds a turn
 * and joins it to a story that logs what it is asked to say or play; a test then acts as the
 * child, moves the clock with pass() and compares news() and the turn's state. Time stands still
 * between these calls, so a promise that waits on a timer settles only once pass() has gone far
 * enough.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AccountContext } from '../../account/accountContext';
import { ApiError } from '../../api/ApiError';
import { bindAuthorization } from '../../api/client';
import { device, resetMicrophone } from '../../platform/__mocks__/microphone';
import { createReadingTurn } from './readingTurn';

/**
 * What the family's voiceAuthHeaders hands out. It names the same child and purpose as the turn
 * that asks for it.
 */
const consent = {
  'X-Tembari-Child': 'kabir',
  'X-Tembari-Purpose': 'reading_practice',
  'X-Tembari-Consent-Id': '3f2504e0-4f89-41d3-9a0c-0305e82c3301',
  'X-Tembari-Consent-Version': 'v1',
};
const send = vi.fn<typeof fetch>();

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockReturnValue();
  vi.stubGlobal('fetch', send);
  send.mockReset();
  bindAuthorization(async () => ({ token: 'token', owner: 'parent', epoch: 1 }), () => true);
  resetMicrophone();
  // The child is loud for 800 ms and then quiet, which lets a turn end by itself: read() never
  // calls send().
  device.level = (ms) => (ms < 800 ? -20 : -70);
});
afterEach(() => void vi.useRealTimers());

/**
 * Two lines, at 0 to 16 and 17 to 29. With a word a second their clips are 0 to 3.5 and 4 to 6.5,
 * the numbers that the tests expect in the log.
 */
const text = 'The big dog ran. It ran home!';
/** A word a second. */
const words = [...text.matchAll(/\S+/g)].map(({ 0: { length }, index }, place) => ({ at: index, endAt: index + length, start: place, end: place + 0.5 }));

function open({ timed = true } = {}) {
  const log: string[] = [];
  // The turn asks for this object anew at each check, so a test can change the child in the middle
  // of a recording.
  const family = { session: { user: { id: 'parent' } }, child: { id: 'kabir' }, companion: 'tavro', voiceAuthHeaders: vi.fn(async () => consent) };
  const turn = createReadingTurn({ text, words: timed ? words : [], language: 'en-IN' });
  // Logs and succeeds at once. A test that replaces it for one call also loses the log entry of
  // that call.
  const playExcerpt = vi.fn(async ({ start, end }: { start: number; end: number }, slow: boolean) => {
    log.push(`${slow ? 'slowly ' : ''}plays ${start} to ${end}`);
    return true;
  });
  // Must come before any other use of the turn, which has no story to silence or speak through
  // until it has joined one.
  const leave = turn.join({
    account: () => family as unknown as AccountContext,
    say: async (line) => {
      log.push(line);
      return true;
    },
    playExcerpt,
    hush() {},
    onOpen: (open) => log.push(open ? 'opens' : 'closes'),
  });
  const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
  return {
    turn,
    family,
    playExcerpt,
    leave,
    pass,
    /** What has happened since this was asked last. */
    news: () => log.splice(0),
    /** The child reads, and the service hears these words. */
    async read(heard: string) {
      // Queued before listening begins, and for one request, so an answer can't serve a later
      // turn.
      send.mockResolvedValueOnce(Response.json({ text: heard }));
      // Not awaited: it finishes only when the clock moves, which the next line does.
      void turn.listen();
      await pass(5);
      return turn.current();
    },
  };
}

test('one missed word is heard slowly and practised by itself, and then the whole line', async () => {
  const { turn, news, read, pass } = open();
  turn.open();
  await pass(1);
  expect(news()).toEqual(['opens', 'plays 0 to 3.5', 'Now it is your turn.']);
  expect(turn.current()).toMatchObject({ guide: 'readLine', hearing: false });

  // Only "big" differs and the rest stands in its place, so it becomes the target, with its place
  // counted in the line.
  expect((await read('the bag dog ran')).target).toMatchObject({ word: 'big', at: 4 });
  expect(news()).toEqual(['Let’s try again.', 'slowly plays 1 to 1.5', 'Now it is your turn.']);
  // A wrong try at the single word keeps it as the target. The right one clears it and has the
  // whole line read again.
  expect(await read('bag')).toMatchObject({ guide: 'againOrOn', target: { word: 'big' } });
  expect((await read('big')).target).toBeNull();
  expect(news()).toEqual(['plays 0 to 3.5', 'Now it is your turn.']);
  expect(await read('the big dog ran')).toMatchObject({ guide: null, practice: { phase: 'result', result: { correct: true } } });
  expect(new Headers(send.mock.lastCall![1]!.headers).get('x-tembari-purpose')).toBe('reading_practice');

  turn.nextLine();
  await pass(1);
  expect(news()).toEqual(['plays 4 to 6.5', 'Now it is your turn.']);
  // Two words match out of four heard, enough to be judged, but an extra word rules out a single
  // slip, so no word is picked.
  expect(await read('it went somewhere home')).toMatchObject({ target: null, guide: 'listenOrOn' });
  turn.nextLine();
  expect([news(), turn.current().open]).toEqual([['closes'], false]);
});

test('without a voice, and of a child who says nothing, nothing is asked and nothing is sent', async () => {
  const { turn, news, pass } = open({ timed: false });
  turn.open();
  device.level = () => -70;
  void turn.listen();
  // Long enough for the listener to give up on the silence. With no timings there is no clip,
  // hence the guide that doesn't offer to listen again.
  await pass(31);
  expect([news(), turn.current().guide, turn.current().practice.result]).toMatchObject([['opens'], 'turnOrOn', { unclear: true }]);
  expect(send).not.toHaveBeenCalled();
});

// Each trouble strikes after the line was read and just before the child's turn. The change of
// child waits 500 ms, so that it falls inside the recording.
test.each<[string, (story: ReturnType<typeof open>) => void, string]>([
  ['a parent has not allowed it', ({ family }) => family.voiceAuthHeaders.mockRejectedValue(new ApiError('Ask a parent.', 403, 'voice_consent_required')), 'Ask a parent.'],
  ['the microphone is refused', () => Object.assign(device, { allowed: false, answer: false }), 'Ask a grown-up to allow the microphone in device settings. You can still read together.'],
  ['another child has taken the phone', ({ family }) => void setTimeout(() => (family.child = { id: 'asha' }), 500), 'Choose your child’s profile before reading aloud.'],
  ['the service is away', () => send.mockReset().mockRejectedValue(new TypeError()), 'Could not reach Tembari. Check your connection and try again.'],
])('when %s, the child reads on', async (_, trouble, message) => {
  const story = open();
  const { turn, pass } = story;
  turn.open();
  await pass(1);
  trouble(story);
  void turn.listen();
  await pass(6);
  expect(turn.current().practice).toMatchObject({ phase: 'error', message });
  // Moving on clears the error, since leaving a line also resets the practice.
  turn.nextLine();
  await pass(1);
  expect(turn.current()).toMatchObject({ line: 1, guide: 'readLine', practice: { phase: 'idle' } });
});

test('a page that is turned ends the recording, and nothing of it is sent or shown', async () => {
  const { turn, leave, pass } = open();
  turn.open();
  await pass(1);
  void turn.listen();
  // Still within the 800 loud milliseconds, so the microphone is open when the page is turned.
  await pass(0.5);
  expect(turn.current().practice.phase).toBe('listening');
  leave();
  // The closing state shows at once, and idle follows when the listener has let go of the
  // microphone.
  expect(turn.current()).toMatchObject({ open: false, practice: { phase: 'stopping_capture' } });
  await pass(5);
  expect(turn.current().practice).toEqual({ phase: 'idle', message: '', result: null });
  expect([device.log.at(-1), send.mock.calls]).toEqual(['close', []]);
});

test('a voice that breaks off leaves the line to the child, and a tap on the next line ends it at once', async () => {
  const { turn, playExcerpt, news, pass } = open();
  // A broken excerpt ends the lead before the spoken prompt, and the child may read all the same.
  playExcerpt.mockResolvedValueOnce(false);
  turn.open();
  await pass(1);
  expect(turn.current()).toMatchObject({ guide: 'unheard', hearing: false });
  news();
  // This excerpt would end after 3 s, but the next line is tapped after 1. Its late success meets
  // an aborted signal, so the prompt is heard once, for the new line.
  playExcerpt.mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 3000, true)));
  turn.hearAgain();
  await pass(1);
  turn.nextLine();
  await pass(4);
  expect(news()).toEqual(['plays 4 to 6.5', 'Now it is your turn.']);
});

test('a touched word leads back into its own line', async () => {
  const { turn, news, pass } = open();
  turn.help({ word: 'home', raw: 'home!', at: 24, endAt: 29, index: 6, readingIndices: [6] });
  turn.hearWord(turn.current().helped!);
  turn.readItsLine(turn.current().helped!);
  await pass(1);
  // The word by itself plays at normal speed: the slow voice belongs to practising a missed word.
  expect(news().slice(0, 3)).toEqual(['plays 6 to 6.5', 'opens', 'plays 4 to 6.5']);
  expect(turn.current()).toMatchObject({ open: true, line: 1, helped: null });
});
