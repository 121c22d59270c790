/*
 * Drives whole visits, from entering to leaving, stopping, deferring or forgetting, and checks
 * both the state a visit holds and the records read back afterwards. Visits share nothing
 * directly: a later one learns of an earlier one through the remembered place in the access, or
 * through a waiting record handed to it. Each test therefore depends on the order in which its
 * visits are opened and left.
 */
import { beforeEach, expect, test } from 'vitest';
import { workbookAccess, workbookScope } from '../../account/resumeCaches';
import { workbookRows } from '../../platform/__mocks__/workbookDatabase';
import type { WorkbookRecord } from '../records/workbookRecord';
import { readWorkbookRecords } from '../records/workbookRecords';
import { pretendAudio } from './pretendAudio';
import { createWorkbookVisit } from './workbookVisit';

const child = { id: 'kabir', parent_id: 'mother', nickname: 'Kabir', grade: 1, avatar: 'owl' };
const scope = workbookScope({ owner: 'mother', child, classLevel: 'class-1', language: 'en', companion: 'pelu' })!;

const openVisit = (revisited: WorkbookRecord | null = null) =>
  createWorkbookVisit({ activityId: 'PL07', scope, classLevel: 'class-1', language: 'en', revisited, createAudio: () => pretendAudio().audio });

const records = () => readWorkbookRecords('mother', 'kabir', () => true);
/**
 * Absent parts drop out, so a record reads "in_progress", "stopped pending" or "in_progress
 * revisit". Tests that expect two records mostly sort these lines, so as not to depend on the
 * order of reading.
 */
const told = async () => (await records()).map(({ status, planStatus, priorSessionId }) => [status, planStatus, priorSessionId && 'revisit'].filter(Boolean).join(' '));

beforeEach(() => {
  workbookRows.clear();
  // Rows and access outlive a single test. Without a reset, the place left by the first test would
  // be restored in the second, where merely looking in would then count as a change and be
  // recorded.
  workbookAccess.observe(null, false, false);
  workbookAccess.observe(scope, true, true);
});

test('after an absence a child goes on where it was, in the same record', async () => {
  const visit = openVisit();
  const leave = visit.enter();
  expect(await records()).toEqual([]);
  await visit.current().stay!.session.start();
  leave();
  // The stay object is still there after leaving, but it has lost its right to go on.
  expect(visit.current().stay!.authorized()).toBe(false);

  visit.enter();
  const { stay, state } = visit.current();
  expect([stay!.restored, state!.phase]).toEqual([true, 'answer']);
  stay!.session.respond({ part: 'roots' });
  // There is still one record, because the restored place brings its session id along and the
  // keeper goes on writing under it.
  expect(await told()).toEqual(['in_progress']);
  expect((await records())[0]!.evidence[0]!.code).toBe('I');

  stay!.session.skip();
  stay!.session.skip();
  visit.current().stay!.leave();
  // Entering again doesn't begin a new stay once the phase is finished, so the ended state stays
  // in view and no second record appears.
  visit.enter();
  expect(visit.current().state!.phase).toBe('finished');
  expect(await told()).toEqual(['finished']);
});

test('whoever only looks in leaves no record; a new session first ends the old one’s', async () => {
  const visit = openVisit();
  visit.enter();
  // Nothing was published since entering, so stopping has no change to keep.
  await visit.current().stay!.stop();
  expect(await records()).toEqual([]);

  visit.enter();
  await visit.current().stay!.session.start();
  // Forgetting first stops the stay, which writes the record as stopped, and only then drops the
  // place. That is why the next visit isn't restored.
  await visit.forget();
  expect(await told()).toEqual(['stopped']);
  const next = openVisit();
  next.enter();
  expect(next.current().stay!.restored).toBe(false);
});

test('a step left for another day is taken up once its question is heard, and stays a revisit after an absence', async () => {
  const first = openVisit();
  first.enter();
  // The skip moves from step index 0 to 1, and the deferral then leaves that second step waiting.
  first.current().stay!.session.skip();
  first.current().stay!.session.defer();
  const [waiting] = await records();
  expect(waiting).toMatchObject({ status: 'stopped', plannedStepId: 'PL07-S02', planStatus: 'pending' });

  const second = openVisit(waiting);
  const leave = second.enter();
  expect(second.current().state!.stepIndex).toBe(1);
  // A hint speaks too, but not in the role of the prompt, so the earlier record stays pending.
  // Only the start below, which speaks the question itself, marks it as resumed.
  await second.current().stay!.session.hint();
  expect(await told()).toEqual(['in_progress revisit', 'stopped pending']);
  await second.current().stay!.session.start();
  expect((await told()).sort()).toEqual(['in_progress revisit', 'stopped resumed']);
  leave();

  // The list offers it no more, but its place is remembered.
  const third = openVisit();
  // No waiting record is passed this time. The restored session id finds the earlier record in the
  // module's map, and so the finished record still counts as a revisit.
  third.enter();
  third.current().stay!.session.skip();
  expect((await told()).sort()).toEqual(['finished revisit', 'stopped resumed']);
});

test('a step that is put off again and again waits only once', async () => {
  let waiting: WorkbookRecord | null = null;
  // The second round defers without hearing the question. Deferring counts as taking the step up,
  // so the first record turns to resumed and only the newer one is pending.
  for (const expected of [['stopped pending'], ['stopped pending revisit', 'stopped resumed']]) {
    const visit = openVisit(waiting);
    visit.enter();
    visit.current().stay!.session.defer();
    expect((await told()).sort()).toEqual(expected);
    waiting = (await records()).find(({ planStatus }) => planStatus === 'pending')!;
  }
});
