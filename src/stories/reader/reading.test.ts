/*
 * Drives a whole reading against a pretend player under fake timers, so that seconds of speech
 * pass at once. `open` joins a voice, a scene plan and a recorder of kept places into one reading,
 * and the tests then tap, let time pass, and compare the player's status, the page, the play log
 * and the places. The recording is laid out so that the second in a log line tells the page: 0, 3,
 * 6 and 9 are where the four pages begin. Taps closer together than 350 ms are ignored, which is
 * why many tests let time pass between them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { recording } from '../../audio/story/pretendRecording';
import { narrationStatus } from '../../audio/story/storyPlayer';
import type { AuthoredScenePlan } from '../../content/stories/scenes/scenePlan';
import type { ReadingCheckpoint } from '../../storage/readingPlaces';
import { createReading } from './reading';
import { restoredMark } from './resumeMark';
import type { ReadingPlace } from './storyKeeping';
import { storyVoice } from './storyVoice';

/** A player that stays open keeps the sound from the next one. */
const opened: (() => void)[] = [];
beforeEach(() => void vi.useFakeTimers());
// Players are closed while the fake clock still runs, and advancing by zero lets what they left
// pending settle before the timers are cleared. `splice(0)` also empties the list, so no player is
// closed again after the next test.
afterEach(async () => {
  for (const close of opened.splice(0)) close();
  await vi.advanceTimersByTimeAsync(0);
  vi.clearAllTimers();
  vi.useRealTimers();
});

const pages = ['One small cat.', 'Two big dogs.', 'Three red hens.', 'Four.'];
const text = pages.join(' ');
/** A word a second, each followed by a pause. */
const words = [...text.matchAll(/\S+/g)].map(({ 0: word, index }, place) => ({ at: index, endAt: index + word.length, start: place, end: place + 0.8 }));
/**
 * Another revision stands for another recording, for which old seconds don't count. With a timing
 * other than 'aligned' the voice still plays but turns no page.
 */
const voiceOf = (revision = '1', timing = 'aligned') =>
  storyVoice(pages, null, { status: 'ready', url: 'https://stories.test/a.mp3', revision, text, units: pages, words, duration: 10, timing });

const scene = { title: '', alt: '', mood: 'gentle' } as const;
/**
 * Ranges leave out their end: pages 0 and 1 share a scene, pages 2 and 3 have one each.
 */
const plan: AuthoredScenePlan = {
  key: '', fingerprint: '', paragraphs: 4, finish: '', atlas: '',
  scenes: [{ ...scene, range: [0, 2] }, { ...scene, range: [2, 3] }, { ...scene, range: [3, 4], question: 'Four what?' }],
};

/**
 * The place is kept from the start, so `places` already holds one entry when this returns, unless
 * a bookmark with a position is waiting to be taken up.
 */
function open({ bookmark = null, voice = voiceOf() }: { bookmark?: Partial<ReadingCheckpoint> | null; voice?: ReturnType<typeof voiceOf> } = {}) {
  const { play, pause, current, subscribe, pass, log, close } = recording({ seconds: 10 });
  opened.push(close);
  const places: ReadingPlace[] = [];
  const place = bookmark && { page: 0, updatedAt: '', ...bookmark };
  const reading = createReading(
    { voice, plan, pace: 1 },
    { page: place?.page ?? 0, completed: false, mark: restoredMark(place) },
    { player: { play, pause, current, subscribe }, keepPlace: (kept) => void places.push(kept) },
  );
  const waves = vi.fn();
  reading.listen(waves);
  reading.keepPlaces();
  const now = () => [narrationStatus(current()), reading.current().page];
  return { reading, places, pass, log, now, waves, close };
}

test('the voice turns the pages, and the place is kept on the way', async () => {
  const { reading, places, pass, now, close } = open();
  reading.useVoice();
  await pass(3.3);
  expect(now()).toEqual(['playing', 1]);
  await pass(2);
  // A place is kept when the page changes or the voice enters another stretch of five seconds, not
  // at each tick: page 1 is noted at 3 seconds and again at 5.
  expect(places.map(({ page, position }) => [page, Math.round(position!)])).toEqual([[0, 0], [1, 3], [1, 5]]);
  reading.useVoice();
  expect(now()).toEqual(['paused', 1]);
  close();
  expect(places.at(-1)!.position).toBeGreaterThan(5);
});

test('a story that was heard to its end begins anew the next time; a damaged bookmark opens it, too', async () => {
  const { reading, places, pass, close } = open();
  reading.useVoice();
  await pass(11);
  reading.rest();
  close();
  const { position, ...place } = places.at(-1)!;
  // Reaching the end sets the heard seconds back to 0 while the page stays the last one, so the
  // next start begins at the first word.
  expect([position, place.page]).toEqual([0, 3]);

  // -3 is raised to 0, 0.5 is cut to 0, NaN falls back to 0, and 99 is lowered to the last page,
  // 3.
  for (const page of [-3, 0.5, NaN, 99]) expect(open({ bookmark: { page } }).now()).toEqual(['idle', page === 99 ? 3 : 0]);
});

test('a page that was turned by hand waits for the voice, also after the end', async () => {
  const { reading, places, pass, log, now } = open();
  reading.useVoice();
  await pass(11);
  expect(now()).toEqual(['ended', 3]);
  reading.back();
  // Turning by hand leaves a mark on page 2, and the kept position is that page's start rather
  // than the last second heard.
  expect(places.at(-1)).toMatchObject({ page: 2, position: 6, revision: '1', completed: false });
  reading.useVoice();
  await pass(1);
  expect(now()).toEqual(['playing', 2]);
  expect(log.at(-1)).toBe('play 6.0 at 1');
});

test('a second tap turns no second page, and ends no story', async () => {
  const { reading, pass } = open({ bookmark: { page: 2 } });
  reading.advance();
  reading.advance();
  expect(reading.current()).toMatchObject({ page: 3, completed: false });
  // 400 ms is just past the 350 ms in which a second tap in the same direction counts as a slip.
  // On the last page, a tap that counts completes the story.
  await pass(0.4);
  reading.advance();
  expect(reading.current().completed).toBe(true);
  reading.turnTo(0);
  expect(reading.current()).toMatchObject({ page: 0, completed: false });
});

test('a phone whose clock is put back goes on hearing each tap', async () => {
  const { reading, pass, now } = open();
  reading.useVoice();
  reading.advance();
  await pass(0.4);
  // Taps are timed with `performance.now()`, which a changed system time doesn't move. Measured by
  // the date, the gap would turn negative and stay under 350 ms, and both taps would be swallowed.
  vi.setSystemTime(0);
  reading.advance();
  reading.useVoice();
  await pass(0.1);
  expect(now()).toEqual(['playing', 2]);
});

test('a tap that comes just after the voice has turned the page was meant for that page', async () => {
  const { reading, pass, now } = open();
  reading.useVoice();
  // The voice turned to page 1 at about 3 seconds, less than 350 ms ago, so the tap counts as a
  // repeat of that turn.
  await pass(3.15);
  expect(now()).toEqual(['playing', 1]);
  reading.advance();
  expect(now()).toEqual(['playing', 1]);
});

test('a restored place stays as it is until the child goes on, and holds for its own recording only', async () => {
  const bookmark = { page: 1, position: 4.2, revision: '1' };
  const same = open({ bookmark });
  // A restored bookmark is not written back while it waits; starting the voice clears the mark,
  // and only then are places kept.
  expect(same.places).toEqual([]);
  same.reading.useVoice();
  await same.pass(0.5);
  expect(same.log).toEqual(['play 4.2 at 1']);
  expect(same.places[0]).toMatchObject({ page: 1 });

  same.reading.hush();

  const newer = open({ bookmark, voice: voiceOf('2') });
  newer.reading.useVoice();
  await newer.pass(0.5);
  expect(newer.log).toEqual(['play 0.0 at 1']);
  // The bookmark's seconds belong to revision 1, so the new recording starts at 0, and the voice
  // takes the page back from 1 to 0.
  expect(newer.now()).toEqual(['playing', 0]);
});

test('the companion reads a part and waits; a turned page is read at once', async () => {
  const { reading, pass, log, now } = open();
  reading.changeMode('companion');
  await pass(7);
  // Two short pages of one scene are one part.
  expect(now()).toEqual(['ended', 1]);
  // After a finished part the button repeats it from its first page, 0, not from page 1, where the
  // voice stopped.
  reading.useVoice();
  await pass(0.5);
  expect(now()).toEqual(['playing', 0]);
  reading.useVoice();
  reading.turnTo(2);
  reading.startReading();
  await pass(0.5);
  // The companion was reading when the page turned, so page 3 starts without a tap. The earlier
  // `turnTo(2)` came after a pause and needed `startReading`.
  reading.advance();
  await pass(0.5);
  expect(now()).toEqual(['playing', 3]);
  // Characters 5 to 8 of a log line are the second at which playing began.
  expect(log.map((line) => line.slice(5, 8))).toEqual(['0.0', '0.0', '6.0', '9.0']);
  reading.endReadAlong();
  expect(now()).toEqual(['paused', 3]);
  expect(reading.current()).toMatchObject({ mode: 'story', following: false });
});

test('without word times the pages stay, and another voice goes on at the open page', async () => {
  const { reading, pass, log, now } = open({ voice: voiceOf('1', 'unverified') });
  reading.useVoice();
  await pass(4);
  expect(now()).toEqual(['playing', 0]);
  reading.advance();
  await pass(0.5);
  reading.useVoice();
  await pass(1);
  // The old seconds are useless in the new recording, but the open page is marked, so the voice
  // starts where page 1 does, at 3.
  reading.show({ voice: voiceOf('2'), plan, pace: 1 });
  reading.useVoice();
  await pass(0.5);
  expect(log.at(-1)).toBe('play 3.0 at 1');
});

test('nothing starts on a covered screen, and without a recording the companion waves', async () => {
  const { reading, pass, log, waves } = open({ voice: storyVoice(pages, null, null) });
  reading.useVoice();
  expect(waves).toHaveBeenCalledOnce();
  reading.show({ voice: voiceOf(), plan, pace: 1 });
  // After `rest` neither the button nor a page turn does anything until `wake`.
  reading.rest();
  reading.useVoice();
  reading.advance();
  await pass(1);
  expect([log, reading.current().page]).toEqual([[], 0]);
});

test('a line that is read to a child turns no page and keeps no place; the story goes on from the page', async () => {
  const { reading, places, pass, log, now } = open({ bookmark: { page: 1 } });
  reading.readAloud(true);
  const heard = reading.playExcerpt(5, 5.8, true);
  await pass(1);
  expect([await heard, ...now()]).toEqual([true, 'ended', 1]);
  // The one entry dates from `open`; while the child reads aloud, no place is noted.
  expect(places).toHaveLength(1);
  reading.readAloud(false);
  expect(places.at(-1)).toMatchObject({ page: 1, position: 3 });
  reading.useVoice();
  await pass(0.1);
  // The excerpt is slowed to 0.78. It marked page 1 beforehand, so the story resumes at 3 and not
  // at 5.8, where the excerpt ended.
  expect(log).toEqual(['play 5.0 at 0.78', 'play 3.0 at 1']);
});
