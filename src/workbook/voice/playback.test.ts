/*
 * Plays clips and sequences on a pretend audio device and checks how each playback ends. `listen`
 * starts one and keeps its outcome, the test then tells the pretend speaker what is heard, and
 * fake timers drive the watchdog. Besides the outcome, the tests look at what is left behind: the
 * audio device, the temporary files and the timers.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { tryAcquireAudioDevice } from '../../audio/speaker/audioDevice';
import { bindWorkbookSequence } from './clip';
import { createWorkbookPlayback } from './playback';
import { pretendClip } from './pretendClip';
import { speaker } from './pretendSpeaker';
import type { WorkbookProgress } from './workbookAudio';

/**
 * Hoisted together with the `vi.mock` calls, which run before the imports, so that the mock below
 * can use it.
 */
const files = vi.hoisted(() => new Set<string>());
vi.mock('expo-audio', () => import('./pretendSpeaker'));
vi.mock('../../platform/packagedFile', () => ({}));
vi.mock('../../platform/temporaryFile', () => ({
  writeTemporaryFile(name: string) {
    // Keeps the name up to its first hyphen, so a sequence's files are also called `workbook 1`
    // and `workbook 2` in the log. Disposed files leave the set, and its size is what still lies
    // around.
    const uri = `${name.split('-')[0]} ${files.size + 1}`;
    files.add(uri);
    return { uri, dispose: () => files.delete(uri) };
  },
}));

beforeEach(() => {
  vi.useFakeTimers();
  speaker.log = [];
  speaker.faults.clear();
  files.clear();
});
afterEach(() => void vi.useRealTimers());

/**
 * Takes the device and gives it back at once, so that asking doesn't change the answer.
 */
const deviceIsFree = () => {
  const release = tryAcquireAudioDevice();
  release?.();
  return release !== null;
};
/**
 * Promises settle along the way too: `pass(0)` lets waiting work go on without moving the clock.
 */
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

const clip = pretendClip('Look here.');
const sequence = bindWorkbookSequence('Yes. Look here.', [pretendClip('Yes.'), clip]);

async function listen(kind: 'clip' | 'sequence') {
  const session = { authorized: true, ended: undefined as string | undefined };
  const playback = createWorkbookPlayback(() => session.authorized, () => 'lkg');
  const caller = new AbortController();
  const heard: WorkbookProgress[] = [];
  const report = (progress: WorkbookProgress) => void heard.push(progress);
  const playing = kind === 'clip' ? playback.play(clip, caller.signal, report) : playback.playSequence(sequence, caller.signal, report);
  // Handles both outcomes, so an expected failure is no unhandled rejection, and `ended` stays
  // undefined for as long as the playback runs.
  playing.then(
    () => (session.ended = 'heard'),
    (error: Error) => (session.ended = error.message),
  );
  // The player is opened only after several awaited steps. Without this, the test would talk to a
  // speaker that nobody listens to yet.
  await pass(0);
  return { playback, caller, heard, session };
}

type Told = Parameters<typeof speaker.tell>[0];
const on = (currentIndex: number, currentTime: number): Told => ({ currentIndex, currentTime, playing: true });
/**
 * Names no place. The pretend speaker keeps the last one it was told, so after `on(0, 1)` this is
 * an end on the first clip, one second in.
 */
const end: Told = { didJustFinish: true, playing: false };

// Each row gives the reports in order, then the outcome: `heard`, or the message of the error that
// ended the playback.
test.each<['clip' | 'sequence', string, Told[], string]>([
  ['clip', 'ends', [on(0, 1), { ...end, currentTime: 2 }], 'heard'],
  ['clip', 'waits for more of itself, and ends', [on(0, 1), { isBuffering: true }, { isBuffering: false, ...end }], 'heard'],
  ['clip', 'breaks', [on(0, 1), { error: 'Broken.' }], 'workbook_playback_interrupted'],
  ['clip', 'ends nowhere', [on(0, 1), { currentTime: NaN }, end], 'workbook_invalid_position'],
  ['sequence', 'ends after both of its clips', [on(0, 1), on(1, 0), { ...end, currentTime: 2 }], 'heard'],
  ['sequence', 'is dropped at its end', [on(0, 1), on(1, 1), { playing: false, isLoaded: false, duration: 0, currentTime: 0 }], 'heard'],
  ['sequence', 'ends after the first', [on(0, 1), end], 'workbook_sequence_incomplete'],
  ['sequence', 'ends on the second, which was never heard', [on(0, 1), { ...end, currentIndex: 1 }], 'workbook_sequence_incomplete'],
  ['sequence', 'begins with the second', [on(1, 0)], 'workbook_sequence_order_unverified'],
  ['sequence', 'goes back', [on(0, 1), on(1, 1), on(0, 1)], 'workbook_sequence_order_unverified'],
  ['sequence', 'has a third clip', [{ trackCount: 3 }], 'workbook_sequence_invalid_index'],
  ['sequence', 'would never end', [{ loop: 'all' }], 'workbook_sequence_loop_not_allowed'],
  ['sequence', 'plays nowhere', [on(0, -1)], 'workbook_invalid_position'],
])('a %s that %s', async (kind, _what, reports, outcome) => {
  const { session } = await listen(kind);
  for (const report of reports) speaker.tell(report);
  await pass(0);
  expect(session.ended).toBe(outcome);
  // Whatever the outcome, nothing may be left: a watchdog that wasn't cleared would count as one
  // timer here.
  expect([deviceIsFree(), files.size, vi.getTimerCount()]).toEqual([true, 0, 0]);
});

test('reports tell where the voice is, at the pace of the class', async () => {
  // The level `lkg` gives the rate 0.85, set before the start. Positions aren't scaled by it: 0.4
  // seconds are reported as 400 ms.
  const { heard } = await listen('sequence');
  expect(speaker.log).toEqual(['open workbook 1,workbook 2', 'rate 0.85', 'play']);
  for (const report of [on(0, 0.4), on(1, 0.1), { ...end, currentTime: 1 }]) speaker.tell(report);
  expect(heard).toEqual([
    { playing: true, positionMs: 400, segmentIndex: 0 },
    { playing: true, positionMs: 100, segmentIndex: 1 },
    { playing: false, positionMs: 1000, segmentIndex: 1 },
  ]);
});

test.each(['clip', 'sequence'] as const)('a %s that stands still is given up, but a pause may last', async (kind) => {
  const { playback, session } = await listen(kind);
  speaker.tell(on(0, 1));
  expect([playback.pause(), playback.pause()]).toEqual([true, true]);
  // The second pause answers true without touching the player again.
  expect(speaker.log.filter((step) => step === 'pause')).toHaveLength(1);
  // Four times the stall limit, yet nothing ends, because the watchdog moves its mark along while
  // paused.
  await pass(60);
  expect(playback.resume()).toBe(true);
  speaker.tell(on(0, 1));
  // Exactly 15 seconds without movement are still allowed; the limit must be exceeded, which the
  // next look 250 ms later finds.
  await pass(15);
  expect(session.ended).toBeUndefined();
  await pass(0.25);
  expect(session.ended).toBe('workbook_playback_stalled');
  expect([playback.pause(), playback.resume()]).toEqual([false, false]);
});

test('a new clip ends the old one, and waits until its player is gone', async () => {
  const { playback, session } = await listen('sequence');
  speaker.log = [];
  const signal = new AbortController().signal;
  // One that proves nothing leaves the voice alone.
  await expect(playback.play({ ...clip, text: 'Else.' }, signal, () => {})).rejects.toThrow('workbook_audio_identity_mismatch');
  expect(speaker.log).toEqual([]);
  void playback.play(clip, signal, () => {}).catch(() => {});
  await pass(0);
  expect(session.ended).toBe('workbook_cancelled');
  // The old player's four endings all come before `open`, since the new playback waits for the
  // audio device until the old one has given it back.
  expect(speaker.log.map((step) => step.split(' ')[0])).toEqual(['pause', 'clear', 'destroy', 'release', 'open', 'rate', 'play']);
  playback.stop();
  await pass(0);
  expect(deviceIsFree()).toBe(true);
});

test('whoever leaves hears nothing more', async () => {
  const left = await listen('clip');
  // An abort ends the playback at once through its signal. Lost authorization sends no event, so
  // below it takes until the watchdog's next look, within 250 ms.
  left.caller.abort();
  await pass(0);
  const elsewhere = await listen('clip');
  elsewhere.session.authorized = false;
  await pass(0.25);
  expect([left.session.ended, elsewhere.session.ended]).toEqual(['workbook_cancelled', 'workbook_cancelled']);
  expect(deviceIsFree()).toBe(true);
});

test('a player that was gone already has ended; one that may still sound keeps the speaker for good', async () => {
  // A step that fails because the player is already released counts as done, so the clip still
  // ends as heard.
  speaker.faults.set('remove', 'Cannot use shared object that was already released');
  const gone = await listen('clip');
  speaker.tell(end);
  await pass(0);
  expect([gone.session.ended, deviceIsFree()]).toEqual(['heard', true]);

  // Any other failure leaves it open whether the player is silent. The later endings still run,
  // which is why the log closes with `release`.
  speaker.faults.set('clear', 'The list is busy.');
  const sounding = await listen('sequence');
  sounding.playback.stop();
  await pass(0);
  expect(sounding.session.ended).toBe('workbook_audio_cleanup_failed_restart_required');
  expect(speaker.log.at(-1)).toBe('release');
  // The device stays taken and both files stay, as the player may still be using them. This holds
  // for the rest of this test file, so a playback test placed after this one couldn't get the
  // speaker.
  expect([deviceIsFree(), files.size]).toEqual([false, 2]);
});
