/*
 * Runs whole practice sessions without a screen and compares the resulting snapshots, logs and
 * summaries. playExplore dispatches the choices, moves and submit of each set, and drawAll
 * acknowledges the waiting things, because the store refuses an action while a drawing is
 * unfinished. Tests that dispatch for themselves must therefore draw after each change that
 * reveals the set, or the next action is refused. The last table alters one finished snapshot at a
 * time and asks validateCheckpoint whether it may still be restored.
 */
import { expect, test } from 'vitest';
import { sha256Utf8 } from '../../lib/sha256';
import { validateCheckpoint } from './checkpoint';
import { exploreEntry, PACK_HASH } from './pack';
import { drawAll, playExplore, type PlayedSet } from './play';
import { createExplore } from './practice';
import { maxTarget, PACK_VERSION, SCENES, summary, type ExploreCheckpoint, type ExploreScope } from './record';

/**
 * With class-1 the largest target has to be earned: 3 at first, 5 after two independent successes,
 * 10 after four.
 */
const scope: ExploreScope = { owner: 'parent', child: 'child', classId: 'class-1', locale: 'en', selectedCompanion: 'pelu' };
/**
 * Without moves, playExplore moves as many things as the target asks for, so the set is right;
 * apples(2, 1) moves one of two and submits a wrong set.
 */
const apples = (target: number, moves?: number, help?: boolean): PlayedSet => ['picnic', 'park', 'apple', target, moves, help];
const blocks = (target: number): PlayedSet => ['play', 'build', 'block', target];
const log = ({ replayEvents }: Readonly<ExploreCheckpoint>) => replayEvents.map(({ kind }) => kind);

// Ties the hash to the exact JSON text, so even a reordered scene or choice needs another hash.
test('other scenes have another name', () => {
  expect(PACK_HASH).toBe(sha256Utf8(JSON.stringify({ version: PACK_VERSION, scenes: SCENES })));
});

/**
 * A request that gets an offer as it stands; each row below overrides some of its fields. The
 * selected companion is not among the available ones here, which is why the first row expects an
 * override.
 */
const request = { enabled: true, ready: true, owner: 'parent', child: 'child', classId: 'lkg', locale: 'hi', available: ['rupo'], selected: 'pelu' };
test.each([
  [{}, { actor: 'rupo', label: 'Explore with Rupo', explicitOverride: true }],
  [{ selected: 'rupo' }, { explicitOverride: false }],
  [{ ready: false }, null],
  [{ child: null }, null],
  [{ classId: 'class-3' }, null],
  [{ locale: 'ta' }, null],
  [{ available: ['tavro'] }, null],
])('practice is offered for %j: %j', (change, offer) => {
  const entry = exploreEntry({ ...request, ...change });
  if (offer) expect(entry).toMatchObject(offer);
  else expect(entry).toBeNull();
});

test('a first set waits until all of it was drawn', () => {
  const store = createExplore(scope, { id: () => crypto.randomUUID(), now: () => 7 });
  expect(store.getSnapshot()).toMatchObject({ status: 'READY', step: 'scene', generation: 1, revision: 0, startedAt: 7, replayComplete: true });
  for (const [kind, value] of [['scene', 'picnic'], ['place', 'park'], ['guest', 'rabbit'], ['object', 'apple']] as const) expect(store.dispatch({ kind, value })).toBe(true);
  const { trial, entities, reveal } = store.getSnapshot();
  expect(trial).toMatchObject({ target: 1, support: 'independent' });
  expect(entities).toHaveLength(5);
  // The status is still APPLYING, so the move is refused although the thing exists.
  expect(store.dispatch({ kind: 'move', id: entities[0]!.id })).toBe(false);
  expect(store.acknowledge({ ...reveal!, id: 'another' }, entities[0]!.id)).toBe(false);
  drawAll(store);
  expect(store.getSnapshot().status).toBe('READY');
  // Five things were acknowledged, but only the last one completes the drawing and writes the
  // single ack.
  expect(log(store.getSnapshot())).toEqual(['trial', 'ack']);
});

// One apple of two is wrong each time: attempt 1 gives retry and prompted, attempt 2 point,
// attempt 3 model and modeled. The submits need no drawing between them because judging a set
// reveals nothing.
test('wrong sets bring more help each time, and a solved one leads on', () => {
  const store = playExplore(scope, [apples(2, 1)]);
  const seen = () => [store.getSnapshot().feedback, store.getSnapshot().trial!.support];
  expect(seen()).toEqual(['retry', 'prompted']);
  store.dispatch({ kind: 'submit' });
  expect(seen()).toEqual(['point', 'prompted']);
  store.dispatch({ kind: 'submit' });
  expect(seen()).toEqual(['model', 'modeled']);
  store.dispatch({ kind: 'voice_set', value: 2 });
  drawAll(store);
  store.dispatch({ kind: 'submit' });
  expect(store.getSnapshot()).toMatchObject({ step: 'celebrate', feedback: 'correct', trial: { finalized: true } });
  // firstValid is false because the first wrong set was already a valid one.
  expect(store.getSnapshot().evidence.at(-1)).toMatchObject({ firstValid: false, kind: 'voice_directed_set', support: 'modeled' });
});

// The wrong set only led to prompted, but a set placed by voice counts as modeled when it is
// carried over to the new trial.
test('the same choices again keep the help that was given', () => {
  const store = playExplore(scope, [apples(2, 1)]);
  store.dispatch({ kind: 'voice_set', value: 1 });
  drawAll(store);
  store.dispatch({ kind: 'choices', value: { object: 'apple' } });
  expect(store.getSnapshot()).toMatchObject({ feedback: 'model', trial: { support: 'modeled', target: 2 } });
  expect(log(store.getSnapshot()).slice(-3)).toEqual(['cancel', 'trial', 'hint']);
  drawAll(store);
  // Asking for a target outright starts afresh, even with the same number.
  store.dispatch({ kind: 'target', value: 2 });
  expect(store.getSnapshot().trial).toMatchObject({ support: 'independent' });
});

// The order matters: 4 is refused until two independent successes have raised the limit from 3 to
// 5.
test('what a child can do grows with what went well alone', () => {
  const good = [apples(1), blocks(2), apples(3), apples(4)];
  const reached = [1, 2, 4].map((count) => maxTarget(playExplore(scope, good.slice(0, count)).getSnapshot()));
  expect(reached).toEqual([3, 5, 10]);
  const store = playExplore(scope, good);
  expect(summary(store.getSnapshot())).toEqual({ opportunities: 4, attempts: 4, independent: 4, supported: 0, quantities: [1, 2, 3, 4], scenes: ['picnic', 'play'], demonstrated: true });
  // The mark covers the whole session, so the four earlier successes become supported ones and the
  // limit falls back to 3.
  store.markAdultAssisted();
  expect(summary(store.getSnapshot())).toMatchObject({ independent: 0, supported: 4, demonstrated: false });
  expect(maxTarget(store.getSnapshot())).toBe(3);
});

test('a pause draws the set anew; one in the middle of a drawing drops it', () => {
  const store = playExplore(scope, [apples(3, 1)]);
  const { generation } = store.getSnapshot();
  store.pause();
  store.resume();
  // Pause and resume each raise the generation, and the new reveal is made after the second rise.
  expect(store.getSnapshot()).toMatchObject({ status: 'APPLYING', reveal: { generation: generation + 2 } });
  const kept = store.getSnapshot();
  store.pause();
  expect(store.getSnapshot()).toMatchObject({ status: 'PAUSED', step: 'object', trial: null, entities: [] });
  expect(store.getSnapshot().evidence.at(-1)).toMatchObject({ reason: 'interrupted_render' });

  // The kept snapshot was still being drawn, so restoring it drops the task just as the pause did.
  // Another locale is another scope, and a new session begins instead.
  const restored = createExplore(scope, { id: () => crypto.randomUUID(), restored: kept });
  expect(restored.getSnapshot()).toMatchObject({ sessionId: kept.sessionId, status: 'PAUSED', step: 'object' });
  const other = createExplore({ ...scope, locale: 'hi' }, { id: () => crypto.randomUUID(), restored: kept });
  expect(other.getSnapshot().sessionId).not.toBe(kept.sessionId);
});

test('ending logs once, and a log that grew too long says so and can still be stored', () => {
  const store = playExplore(scope, [apples(3, 1)]);
  // Each round adds one ack, so 520 rounds pass the bound of 500 events. Submit is refused from
  // 490 on, while finish is accepted at any length.
  for (let pauses = 0; pauses < 520; pauses += 1) {
    store.pause();
    store.resume();
    drawAll(store);
  }
  expect(store.getSnapshot()).toMatchObject({ replayComplete: false });
  expect(store.dispatch({ kind: 'submit' })).toBe(false);
  expect(store.dispatch({ kind: 'finish' })).toBe(true);
  expect(validateCheckpoint(store.getSnapshot(), scope)).not.toBeNull();

  const short = playExplore(scope, [apples(3, 1)]);
  short.dispatch({ kind: 'finish' });
  // The log already closes with end, so leaving adds no second one.
  short.pause(true);
  expect(log(short.getSnapshot()).slice(-2)).toEqual(['cancel', 'end']);
  expect(short.getSnapshot()).toMatchObject({ status: 'EXITED', resumeStatus: 'ENDING' });
});

/**
 * The finished session stands in the play scene with a block, while its first evidence is the
 * right set of three apples; several rows below rely on that difference.
 */
const whole = playExplore(scope, [apples(3), blocks(1)]).getSnapshot();
const [entry] = whole.evidence;
const [event] = whole.replayEvents;
// Each row holds a name, the fields to replace and whether the record should survive. The scene
// toString is there because every plain object inherits that name, so a careless lookup would find
// it.
test.each<[string, object, boolean]>([
  ['nothing changed', {}, true],
  ['no replay log', { replayEvents: undefined }, true],
  ['another pack', { packHash: '0'.repeat(64) }, false],
  ['the scope in another order', { scope: Object.fromEntries(Object.entries(scope).reverse()) }, false],
  ['a pool of four', { poolSize: 4 }, false],
  ['a step without its choices', { guest: undefined }, false],
  ['an object of another scene', { object: 'apple' }, false],
  ['a set of four in a pool of five', { entities: whole.entities.slice(1) }, false],
  ['the same evidence twice', { evidence: [entry, entry] }, false],
  ['a wrong judgement', { evidence: [{ ...entry, correctness: 'incorrect' }] }, false],
  ['evidence of later', { evidence: [{ ...entry, revision: whole.revision + 1 }] }, false],
  ['a gap in the log', { replayEvents: [event, { ...event, seq: 2 }] }, false],
  ['an event that says more', { replayEvents: [{ ...event, time: 1 }] }, false],
  ['too many letters', { more: 'x'.repeat(150_000) }, false],
  ['a scene that is none', { scene: 'toString' }, false],
  ['an unreadable set', { entities: [null, null, null, null, null] }, false],
])('a record with %s is kept: %s', (_, change, kept) => {
  expect(validateCheckpoint({ ...whole, ...change }, scope) !== null).toBe(kept);
});
