/*
 * Tests how session records are checked, saved and read back, against a map of rows that stands in
 * for the database. Most cases start from one valid record and change a single thing, so a refusal
 * can be put down to that change. Saves and reads also take a question, whether the person is
 * still there, which the last test answers with no halfway.
 */
import { beforeEach, expect, test } from 'vitest';
import { WORKBOOK_EDITION, workbookActivity } from '../../content/workbook/steps';
import { workbookRows } from '../../platform/__mocks__/workbookDatabase';
import { noEvidence, type WorkbookEvidence } from '../session/evidence';
import { normalizeWorkbookRecord, type WorkbookRecord } from './workbookRecord';
import { readPendingWorkbookRecord, readWorkbookRecords, saveWorkbookRecord } from './workbookRecords';

/**
 * The evidence has one entry for each step of the activity, in the activity's order, because
 * normalizeWorkbookRecord compares the two place by place.
 */
const record = (change: Partial<WorkbookRecord> = {}): WorkbookRecord => ({
  schema: 1,
  owner: 'mother',
  child: 'asha',
  classLevel: 'nursery',
  language: 'en',
  edition: WORKBOOK_EDITION,
  activityId: 'NUR01',
  sessionId: 'wb-1',
  companion: 'pelu',
  startedAt: 1,
  updatedAt: 2,
  status: 'in_progress',
  evidence: workbookActivity('NUR01').stepIds.map(noEvidence),
  mastery: false,
  ...change,
});
/**
 * Changes the first step's evidence and leaves the others as they are.
 */
const withStep = (change: Partial<WorkbookEvidence>) => record({ evidence: record().evidence.map((entry, index) => (index ? entry : { ...entry, ...change })) });
const component = (length: number) => withStep({ components: [{ id: 'c'.repeat(length), result: 'target' }] });

const always = () => true;
const history = async () => (await readWorkbookRecords('mother', 'asha', always)).map(({ sessionId }) => sessionId);
// The rows are shared by the tests, so each starts with none.
beforeEach(() => workbookRows.clear());

// The last column is the expected error, or null where the value must come back equal. A fault
// inside one entry, such as half an attempt, is an evidence error, while a list of 21 entries
// breaks the limit of 20 for the list as a whole and is a record error.
test.each<[string, unknown, string | null]>([
  ['what the session writes', record(), null],
  ['nothing', null, 'invalid_workbook_record'],
  ['another format', { ...record(), schema: 2 }, 'invalid_workbook_record'],
  ['a child’s id with a line break', record({ child: 'as\nha' }), 'invalid_workbook_record'],
  ['a claim of mastery', { ...record(), mastery: true }, 'invalid_workbook_record'],
  ['other steps’ number', record({ evidence: record().evidence.slice(1) }), 'invalid_workbook_record'],
  ['more steps than any activity has', record({ evidence: Array(21).fill(noEvidence('x')) }), 'invalid_workbook_record'],
  ['an activity that nobody wrote', record({ activityId: 'NUR09' }), 'unknown_workbook_activity'],
  ['another step’s evidence', withStep({ stepId: 'NUR01-S02' }), 'invalid_workbook_evidence'],
  ['half an attempt', withStep({ attempts: 0.5 }), 'invalid_workbook_evidence'],
  ['a long component', component(79), null],
  ['a longer component', component(80), 'invalid_workbook_evidence'],
  ['a step left for later', record({ plannedStepId: 'NUR01-S02', planStatus: 'pending' }), null],
  ['a step of another activity left for later', record({ plannedStepId: 'NUR02-S02' }), 'invalid_workbook_plan'],
  ['a plan that is done', { ...record(), planStatus: 'done' }, 'invalid_workbook_plan'],
])('%s: %s', (_, value, error) => {
  if (error) expect(() => normalizeWorkbookRecord(value)).toThrow(error);
  else expect(normalizeWorkbookRecord(value)).toEqual(value);
});

test('what a record need not say is left out', () => {
  // A mark that is not true and a time below zero fall back to undefined, and a field the schema
  // does not know is dropped.
  const given = { ...withStep({ companionContentHelp: false as never }), plannedAt: -1, mood: 'happy' };
  // Compared as JSON, which leaves out fields that are undefined, just as they are missing from a
  // stored payload.
  expect(JSON.stringify(normalizeWorkbookRecord(given))).toBe(JSON.stringify(record()));
});

test('the history shows each session once, the newest first, also those of earlier editions, and no damaged one hides the others', async () => {
  // Session wb-1 is saved twice and must appear once, with the later state: updated at 4, it comes
  // before wb-2 at 3. The record of the other child must not appear.
  await Promise.all([
    saveWorkbookRecord(record(), always),
    saveWorkbookRecord(record({ sessionId: 'wb-2', updatedAt: 3 }), always),
    saveWorkbookRecord(record({ updatedAt: 4, status: 'stopped' }), always),
    saveWorkbookRecord(record({ sessionId: 'wb-3', child: 'kabir' }), always),
  ]);
  // Writes the row directly, since a save refuses an earlier edition, as the last line of this
  // test shows.
  const keep = (session: string, payload: string) =>
    workbookRows.set(`mother/asha/${session}`, { owner: 'mother', child: 'asha', session, edition: 'old', payload, updated: 1 });
  const earlier = record({ sessionId: 'old', edition: 'old', activityId: 'NUR77', evidence: [noEvidence('NUR77-S01')], plannedStepId: 'NUR77-S01' });
  keep('old', JSON.stringify(earlier));
  // Without its first nine characters the payload is no longer JSON.
  keep('torn', JSON.stringify(earlier).slice(9));
  // The row is filed under asha, but the record inside names another child.
  keep('stray', JSON.stringify({ ...earlier, child: 'kabir' }));
  expect(await history()).toEqual(['wb-1', 'wb-2', 'old']);
  // The record has a planned step, but from an edition whose steps are gone, so nothing waits.
  expect(await readPendingWorkbookRecord('mother', 'asha', 'old', always)).toBeNull();
  for (const row of ['old', 'wb-1', 'wb-2']) workbookRows.delete(`mother/asha/${row}`);
  // With the torn and the stray row left alone, the read must fail: an empty list would look as if
  // there had never been a session.
  await expect(history()).rejects.toThrow('workbook_records_unreadable');
  await expect(saveWorkbookRecord(earlier, always)).rejects.toThrow('invalid_workbook_record');
});

test('a step waits for its day until it has begun', async () => {
  const waiting = record({ plannedStepId: 'NUR01-S02', planStatus: 'pending', plannedAt: 2 });
  const pending = () => readPendingWorkbookRecord('mother', 'asha', 'wb-1', always);
  await saveWorkbookRecord(waiting, always);
  expect(await pending()).toEqual(waiting);
  // The plan itself stays in the record; the changed status alone ends the waiting.
  await saveWorkbookRecord({ ...waiting, planStatus: 'resumed' }, always);
  expect(await pending()).toBeNull();
});

test('nothing is kept or shown for someone who has left meanwhile, and a failed save holds up none after it', async () => {
  let asked = 0;
  // Says yes the first time and no from then on, like someone who leaves while the work is under
  // way.
  const leaves = () => ++asked < 2;
  await saveWorkbookRecord(record(), leaves);
  expect(workbookRows.size).toBe(0);
  // The schema sets no limit to helpDelivered, so these 2000 hints per step pass it, and the
  // refusal has to come from the save.
  const tooLarge = record({ evidence: record().evidence.map((entry) => ({ ...entry, helpDelivered: Array(2000).fill('hint') })) });
  // Both saves start before either has settled, and the second must still go through after the
  // first is refused.
  const results = await Promise.allSettled([saveWorkbookRecord(tooLarge, always), saveWorkbookRecord(record(), always)]);
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
  // Counting starts anew, so that the read also gets one yes before the no. It then gives an empty
  // list instead of an error, although wb-1 is there.
  asked = 0;
  expect(await readWorkbookRecords('mother', 'asha', leaves)).toEqual([]);
  expect(await history()).toEqual(['wb-1']);
});
