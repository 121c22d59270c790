/*
 * Drives the journey calls with replies released by hand, so a later call can be answered before
 * an earlier one. `slowService` keeps each call's action and its two ways to settle, in call
 * order, and the tests compare what a caller gets with what `current()` shows. The last test asks
 * the device's own test journey for its refusals.
 */
import { expect, test } from 'vitest';
import { createClassTestJourney } from './classTestJourney';
import { createJourneyCalls } from './journeyCalls';
import { unreadableJourney } from './journeyShape';

/**
 * Has the fields that `isWeeklyJourney` tests, and `child_id` as a mark that tells the replies
 * apart.
 */
const reply = (name: string) => ({ admin_preview: false, completed: [], weeks: [], child_id: name });

/** A service that answers when the test lets it. */
function slowService() {
  const waiting: { action: string; answer: (value: unknown) => void; fail: (error: unknown) => void }[] = [];
  const calls = createJourneyCalls('asha', (action) => new Promise((answer, fail) => waiting.push({ action, answer, fail })));
  return { calls, waiting };
}

test('two reads are one call, and a start that follows decides what is shown', async () => {
  const { calls, waiting } = slowService();
  const reads = [calls.refresh(), calls.refresh()];
  const start = calls.startActivity('w1/a');
  expect(waiting.map(({ action }) => action)).toEqual(['', '/activities/w1%2Fa/start']);
  // The start is the newer call, so its reply is shown; the read answered afterwards still reaches
  // both its callers but leaves the view alone.
  waiting[1]!.answer(reply('start'));
  await start;
  waiting[0]!.answer(reply('read'));
  expect(await Promise.all(reads)).toMatchObject([{ child_id: 'read' }, { child_id: 'read' }]);
  expect(calls.current()).toMatchObject({ state: { child_id: 'start' }, loading: false, error: null });
});

test('a failed or odd answer keeps what the child sees and says why', async () => {
  const { calls, waiting } = slowService();
  const read = calls.refresh();
  waiting[0]!.answer(reply('good'));
  await read;
  const start = calls.startActivity('a');
  waiting[1]!.answer({ weeks: 'none' });
  await expect(start).rejects.toThrow(unreadableJourney);
  expect(calls.current()).toMatchObject({ state: { child_id: 'good' }, error: unreadableJourney });
  const again = calls.refresh();
  waiting[2]!.fail(new Error('Offline.'));
  // `refresh` turns a failure into null, where the start above rejects.
  expect(await again).toBeNull();
  expect(calls.current()).toMatchObject({ state: { child_id: 'good' }, error: 'Offline.', loading: false });
});

test('an answer for a learner who has gone is nobody’s', async () => {
  const { calls, waiting } = slowService();
  const start = calls.startActivity('a');
  // Leaving comes before the reply, so the start rejects and the reply does not become the state.
  calls.leave();
  waiting[0]!.answer(reply('late'));
  await expect(start).rejects.toThrow('The learning profile changed. Open the activity again.');
  expect(calls.current().state).toBeNull();
  await expect(createJourneyCalls('', null).startPrayer()).rejects.toThrow('A grown-up needs to sign in');
});

test('the test journey is for a child, and knows only its own actions', () => {
  const journey = createClassTestJourney();
  expect(() => journey('', 'nursery', '')).toThrow('Choose a supported class and child profile.');
  expect(() => journey('asha', 'class-5', '/weeks')).toThrow('Unknown test action.');
});
