/*
 * Drives the journal through its store on a mocked vault whose contents lie in one Map, so the
 * tests can look at the stored pieces, spoil them or make a write fail. The tests of the store
 * follow consent, saving and refusal to open; those at the end call recordState directly to settle
 * which state of a session counts and how many sessions fit. The Map is emptied before each test,
 * so each starts with no header and no consent.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { deviceFiles } from '../../platform/__mocks__/keyValueStore';
import { emptyJournal, recordState, type ExploreJournal } from './journal';
import { clearExploreJournal, consentExplore, loadExploreJournal, markExploreAssisted, openExploreJournal, saveExploreState } from './journalStore';
import { playExplore } from './play';
import type { ExploreCheckpoint, ExploreScope } from './record';

vi.mock('../../platform/secureStore');

const scope: ExploreScope = { owner: 'parent', child: 'child', classId: 'class-1', locale: 'en', selectedCompanion: 'pelu' };
const key = 'rupo.touch.v2.parent.child';
const device = new Map<string, string>();
const session = (name: string, of = scope) => playExplore(of, [['picnic', 'park', 'apple', 2]], undefined, name).getSnapshot() as ExploreCheckpoint;

beforeEach(() => {
  device.clear();
  deviceFiles.set('secure', device);
});

test('a practice is kept once a parent allowed it, in one of two places by turns', async () => {
  expect(await loadExploreJournal(scope)).toEqual(emptyJournal());
  expect(device.size).toBe(0);
  const practice = session('one');
  await expect(saveExploreState(practice)).rejects.toThrow('A parent needs to enable this private preview.');
  await consentExplore(scope);
  // A Map keeps the order of insertion, so this also shows that the piece was written before the
  // header that points to it.
  expect([...device.keys()]).toEqual([`${key}.0.0`, key]);
  await saveExploreState(practice);
  expect(JSON.parse(device.get(key)!)).toMatchObject({ bank: 1 });
  expect([...device.keys()].some((one) => one.startsWith(`${key}.0.`))).toBe(false);
  expect(await openExploreJournal(scope)).toMatchObject({ consent: true, active: practice.sessionId, sessions: [practice] });
  await markExploreAssisted(scope, practice.sessionId);
  // This checkpoint is from before the mark and counts as newer at an equal revision, yet it must
  // not wipe the mark.
  await saveExploreState(practice);
  expect((await loadExploreJournal(scope)).sessions[0]).toMatchObject({ adultAssisted: true });
});

test('a save that stops half-way leaves the journal before it, and the next one still runs', async () => {
  await consentExplore(scope);
  await saveExploreState(session('one'));
  // The next write is the first piece of session two, so when it fails the header still points to
  // the journal that holds session one.
  const set = vi.spyOn(device, 'set').mockImplementationOnce(() => {
    throw new Error('The disk is full.');
  });
  const [failed, saved] = await Promise.allSettled([saveExploreState(session('two')), saveExploreState(session('three'))]);
  expect([failed.status, saved.status]).toEqual(['rejected', 'fulfilled']);
  expect((await loadExploreJournal(scope)).sessions).toHaveLength(2);
  set.mockRestore();
});

/** Wherever it stands in the kept journal. */
function rewrite(from: string, to: string) {
  // If no stored value holds the text, taking apart undefined throws, so a case can't go on with
  // nothing spoilt.
  const [piece, text] = [...device].find(([, kept]) => kept.includes(from))!;
  device.set(piece, text.replace(from, to));
}

// Consent and save are two writes, so the journal lies in place 1 and its second piece is
// ${key}.1.1. A count of 501 is one over the 500 pieces that 800,000 letters fill.
test.each<[string, () => void, string]>([
  ['a piece is missing', () => device.delete(`${key}.1.1`), 'Saved practice is incomplete. Your record has been preserved.'],
  ['its place is none', () => device.set(key, '{"bank":2,"count":1}'), 'Saved practice needs parent review.'],
  ['it has too many pieces', () => device.set(key, '{"bank":1,"count":501}'), 'Saved practice needs parent review.'],
  ['its terms are others', () => rewrite('touch-2', 'touch-1'), 'The saved practice version needs review. Your record has been preserved.'],
  ['a session is another child’s', () => rewrite('"child":"child"', '"child":"other"'), 'The saved practice could not be verified. Your record has been preserved.'],
])('a journal stays as it is when %s, until a parent clears it', async (_, spoil, message) => {
  await consentExplore(scope);
  await saveExploreState(session('one'));
  spoil();
  const before = [...device];
  await expect(loadExploreJournal(scope)).rejects.toThrow(message);
  // Consent reads the journal before it writes, so it fails as well instead of putting a new
  // journal over the record.
  await expect(consentExplore(scope)).rejects.toThrow(message);
  expect([...device]).toEqual(before);
  await clearExploreJournal(scope);
  expect(device.size).toBe(0);
});

test('an owner who can’t name a record is asked to come back', async () => {
  // Dots part owner and child in the key, so an id may not contain one.
  await expect(loadExploreJournal({ ...scope, owner: 'a.b' })).rejects.toThrow('Reopen your child’s profile.');
});

const practice = { ...session('one'), generation: 2, revision: 5, adultAssisted: true };
const journal: ExploreJournal = { ...emptyJournal(), consent: true, sessions: [practice], active: practice.sessionId };
// Measured against generation 2, revision 5: an equal revision replaces, revision 4 is ignored and
// generation 3 wins. The mark of assistance stays, though each new state says false.
test.each<[Partial<ExploreCheckpoint>, Partial<ExploreCheckpoint>]>([
  [{ revision: 5, feedback: 'point' }, { feedback: 'point', adultAssisted: true }],
  [{ revision: 4, feedback: 'point' }, { feedback: practice.feedback }],
  [{ generation: 3, revision: 5, status: 'ENDING' }, { generation: 3 }],
])('of two states of a session the later one counts: %j', (change, kept) => {
  const next = recordState(journal, { ...practice, adultAssisted: false, ...change });
  expect(next.sessions).toMatchObject([kept]);
  expect(next.active).toBe(change.status ? null : practice.sessionId);
});

test('an eleventh session finds no room, a later state of the tenth does', () => {
  // recordState doesn't ask for consent, so an empty journal can be filled directly.
  const full = Array.from({ length: 10 }, (_, place) => session(`s${place}`)).reduce(recordState, emptyJournal());
  expect(() => recordState(full, session('more'))).toThrow('This private preview can keep ten sessions.');
  expect(recordState(full, session('s9')).sessions).toHaveLength(10);
});
