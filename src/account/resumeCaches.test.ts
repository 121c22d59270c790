/*
 * Runs the workbook and plant caches on a clock that the tests set by hand, so ten minutes pass
 * without waiting. Scopes are built from one learner with single fields changed, and each cache is
 * then driven through observe, claim or open, and remember or save. The cases pin down when a
 * place survives, when it is dropped, and which of several screens may still write.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { createPlantCheckpoints, createWorkbookAccess, plantCheckpointScope, workbookScope } from './resumeCaches';

const child = { id: 'asha', parent_id: 'mother', nickname: 'Asha', grade: 0, avatar: 'owl' };
const learner = { owner: 'mother', child, classLevel: 'nursery', language: 'en' };
const minutes = 60_000;
let now = 0;
// The caches read this variable through a closure, so a time set by one case would otherwise age
// the places of the next.
beforeEach(() => void (now = 0));

test('only a child of the signed-in parent has a place to come back to', () => {
  for (const nobody of [{ owner: null }, { child: null }, { child: { ...child, parent_id: 'aunt' } }]) {
    expect(workbookScope({ ...learner, companion: 'pelu', ...nobody })).toBeNull();
    expect(plantCheckpointScope({ ...learner, ...nobody })).toBeNull();
  }
});

describe('workbook', () => {
  const scopeOf = (change = {}) => workbookScope({ ...learner, companion: 'pelu', ...change });
  const scope = scopeOf();

  // The order matters: claim hands out a ticket only after observe has reported the scope as valid
  // and allowed. The place is remembered at time 0, so now is also its age.
  function openAccess() {
    const access = createWorkbookAccess(() => now);
    access.observe(scope, true, true);
    const { ticket } = access.claim(scope, 'NUR01');
    const remember = (phase: string, by = ticket) => access.remember(by, scope, 'NUR01', { state: { phase }, sessionId: 'wb-1', startedAt: 5 });
    remember('answer');
    return { access, ticket, remember };
  }
  type Opened = ReturnType<typeof openAccess>;

  // The limit itself is excluded: 540,000 ms is under 600,000 and kept, 600,000 is not. "closed"
  // writes nothing, so the earlier "answer" stays. A scope drawn again is a new object with an
  // equal key, while a changed nickname clears the place even though the old name returns.
  test.each<[string, (opened: Opened) => void, 'kept' | 'gone']>([
    ['nine minutes', () => (now = 9 * minutes), 'kept'],
    ['ten minutes', () => (now = 10 * minutes), 'gone'],
    ['the session closed', ({ remember }) => remember('closed'), 'kept'],
    ['the session finished', ({ remember }) => remember('finished'), 'gone'],
    ['the step was left for another day', ({ remember }) => remember('deferred'), 'gone'],
    ['the navigator drew again', ({ access }) => access.observe(scopeOf(), true, true), 'kept'],
    ['learning closed and opened', ({ access }) => [false, true].forEach((open) => access.observe(scope, open, true)), 'kept'],
    ['the account was unsure for a moment', ({ access }) => [false, true].forEach((valid) => access.observe(scope, true, valid)), 'gone'],
    ['the child got another name', ({ access }) => [scopeOf({ child: { ...child, nickname: 'Ashu' } }), scope].forEach((one) => access.observe(one, true, true)), 'gone'],
    ['a new session was asked for', ({ access }) => access.forget('NUR01'), 'gone'],
  ])('after %s the place is %s', (_, happen, expected) => {
    const opened = openAccess();
    happen(opened);
    const { restored } = opened.access.claim(scope, 'NUR01');
    expect(restored ? 'kept' : 'gone').toBe(expected);
    if (restored) expect(restored).toMatchObject({ state: { phase: 'answer' }, sessionId: 'wb-1', startedAt: 5 });
  });

  test('the newest screen alone may write, and keeps what was done while learning is closed', () => {
    const { access, ticket, remember } = openAccess();
    access.observe(scope, false, true);
    expect([access.retains(ticket, scope), access.current(ticket, scope)]).toEqual([true, false]);
    // A claim while learning is closed returns before it makes a ticket, so the first screen
    // remains the newest.
    expect(access.claim(scope, 'NUR01').ticket).toBeNull();
    access.observe(scope, true, true);
    const newer = access.claim(scope, 'NUR02').ticket;
    // The claim on NUR02 has replaced this ticket, although it was for another activity. The write
    // is ignored, and NUR01 is still there below.
    remember('finished');
    expect([access.current(ticket, scope), access.current(newer, scope)]).toEqual([false, true]);
    expect(access.claim(scope, 'NUR01').restored).not.toBeNull();
  });
});

test('a plant lesson waits paused for ten minutes, for the one who left it', () => {
  const plants = createPlantCheckpoints(() => now);
  const scope = plantCheckpointScope(learner);
  const lesson = { elapsed: 40, phase: 'water', questionEpoch: 3, paused: false };
  // No observe has run yet; until the first one, open accepts any scope that is not null.
  const { lease } = plants.open(scope, 'PL02');
  plants.save(lease, lesson);
  now = 9 * minutes;
  const next = plants.open(scope, 'PL02');
  // The question epoch goes from 3 to 4 on reopening, and the lesson comes back paused although it
  // was saved running.
  expect(next.state).toEqual({ ...lesson, questionEpoch: 4, paused: true });

  // With a valid lease an elapsed time of 0 would erase the checkpoint. The second open has made
  // this lease stale, so the place survives.
  plants.save(lease, { ...lesson, elapsed: 0 });
  expect(plants.open(scope, 'PL02').state).not.toBeNull();
  // The age counts from the save at time 0; opening the lesson in between has not renewed it.
  now = 10 * minutes;
  expect(plants.open(scope, 'PL02').state).toBeNull();

  const { lease: last } = plants.open(scope, 'PL02');
  plants.save(last, lesson);
  plants.save(last, { ...lesson, phase: 'done' });
  expect(plants.open(scope, 'PL02').state).toBeNull();
  plants.observe(scope, false, true);
  expect(plants.open(scope, 'PL02').lease).toBeNull();
});
