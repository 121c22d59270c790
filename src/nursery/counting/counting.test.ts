/*
 * Checks the counting record from single actions up to the device's storage, and then the words
 * built on it. The helper play runs actions through changeAttempt from a new attempt, and the
 * expected values name just the fields that differ from a new one. The storage test goes through
 * the real save and read functions, and the last test compares each Hinglish line with its Hindi
 * twin by number of words.
 */
import { expect, test } from 'vitest';
import { nurseryTwins } from '../../content/nursery/spoken/twins';
import { loadDiscoveryDraft, saveDiscoveryDraft } from '../../storage/discoveryDrafts';
import { changeAttempt, mergeSavedAttempt, newAttempt, parseAttempt, type CountingAction, type CountingAttempt } from './attempt';
import { observation } from './observation';
import { readCounting, readCountingWeek, saveCounting } from './records';
import { hints, prompts, spokenNumbers, type CountingScene } from './scenes';

const place = (target: number): CountingAction => ({ type: 'place', target });
/**
 * Mapping gives a plain array, so under strict index checks each name may be undefined. That is
 * why play accepts undefined and asserts the action.
 */
const [replay, hint, hear, tap, check] = (['replay', 'hint', 'hear', 'tap', 'check'] as const).map((type): CountingAction => ({ type }));
const play = (scene: CountingScene, ...actions: (CountingAction | undefined)[]) =>
  actions.reduce<CountingAttempt>((attempt, action) => changeAttempt(attempt, scene, action!), newAttempt());

/**
 * The two fields that a success sets together; parseAttempt refuses a firstSuccess without
 * credited.
 */
const first = (round: number, hinted = false) => ({ credited: true, firstSuccess: { round, hinted } });

// The repeated parcel 2 is ignored, which leaves 0, 2, 1 in the order of placing. Two beats end
// round 1 without credit, so the replay opens round 2 and the first success names round 2.
test.each<[string, CountingAttempt, Partial<CountingAttempt>]>([
  ['three parcels', play('parcels', place(0), hint, place(2), place(2), place(1)), { placed: [0, 2, 1], checked: true, hinted: true, ...first(1, true) }],
  ['two beats, then three', play('drums', tap, tap, check, replay, tap, tap, tap, check), { taps: 3, checked: true, round: 2, ...first(2) }],
  ['two beats only', play('drums', hear, tap, tap, check), { taps: 2, heard: true, checked: true }],
  ['a new round', play('cups', hint, place(0), place(1), place(2), replay, place(1)), { placed: [1], round: 2, ...first(1, true) }],
])('%s', (_, attempt, expected) => {
  expect(attempt).toEqual({ ...newAttempt(), ...expected });
  // A trip through JSON, after which the record must still parse and lose nothing.
  expect(parseAttempt(JSON.parse(JSON.stringify(attempt)))).toEqual(attempt);
});

const done = play('parcels', place(0), place(1), place(2));

// Each action is refused for its own reason: replay needs a finished round, tap and check belong
// to the drum, 1 is already placed, 3 is out of range and 0.5 is not whole. On the drum, a check
// needs at least one tap, and taps stop at 99.
test.each<[CountingScene, CountingAttempt, (CountingAction | undefined)[]]>([
  ['parcels', play('parcels', hint, hear, place(1)), [replay, hint, hear, tap, check, place(1), place(3), place(0.5)]],
  ['parcels', done, [hint, hear, place(1)]],
  ['drums', newAttempt(), [check, place(0)]],
  ['drums', { ...newAttempt(), taps: 99 }, [tap]],
])('%s: what changes nothing gives the same record back', (scene, attempt, actions) => {
  // toBe asks for the very same object; an equal copy would fail.
  for (const action of actions) expect(changeAttempt(attempt, scene, action!)).toBe(attempt);
});

// Each fault is laid over a new attempt. The first observation lacks the credit, and first(2) has
// it but names a round later than the current round 1.
test.each([
  ['activity', { version: 2 }],
  ['activity', { placed: [1, 1] }],
  ['activity', { placed: [3] }],
  ['activity', { taps: 100 }],
  ['activity', { round: 0 }],
  ['observation', { firstSuccess: { round: 1, hinted: false } }],
  ['observation', first(2)],
])('unreadable %s: %j', (part, fault) => {
  expect(() => parseAttempt({ ...newAttempt(), ...fault })).toThrow(`Unreadable counting ${part}`);
});

// Saves meet here in awkward orders. Stored 0 and 1 with an incoming 2 make three, so the merge
// itself ends and credits the round, and the stored hint counts for that success. For the drum the
// larger count stays: 2 stored and 1 incoming give 2.
test.each<[string, CountingAttempt | null, CountingAttempt, Partial<CountingAttempt>]>([
  ['nothing stored', null, play('parcels', place(1)), { placed: [1] }],
  ['an earlier round comes late', play('drums', tap, check, replay), play('drums', tap, tap, tap, check), { round: 2 }],
  ['the round is over', done, play('parcels', place(2)), done],
  ['two halves of a round', play('parcels', hint, place(0), place(1)), play('parcels', place(2)), { placed: [0, 1, 2], hinted: true, checked: true, ...first(1, true) }],
  ['a later round', done, { ...newAttempt(), round: 2 }, { round: 2, ...first(1) }],
  ['fewer beats', play('drums', tap, tap), play('drums', hear, tap), { taps: 2, heard: true }],
])('saved over what is stored: %s', (_, stored, incoming, expected) => {
  // toEqual treats an undefined firstSuccess as absent, and the merge returns one for a child who
  // has not succeeded yet.
  expect(mergeSavedAttempt(stored, incoming)).toEqual({ ...newAttempt(), ...expected });
});

test('a device keeps each scene, and never writes over a record that it cannot read', async () => {
  const family = ['asha', 'child'] as const;
  // The three saves start together and each knows of one parcel only. All three are found
  // afterwards only if every save merges with what the others stored.
  await Promise.all([0, 1, 2].map((target) => saveCounting(...family, 'parcels', play('parcels', place(target)))));
  expect(await readCountingWeek(...family)).toEqual({ parcels: { ...done, firstSuccess: { round: 1, hinted: false } }, cups: newAttempt(), drums: newAttempt() });

  // Its version is not 1, so both saving and reading must reject, and the draft must be found
  // unchanged at the end.
  const later = { version: 2, beats: 'many' };
  const activity = 'nursery-counting-three-v1-drums';
  await saveDiscoveryDraft(...family, activity, later);
  await expect(saveCounting(...family, 'drums', play('drums', tap))).rejects.toThrow('Unreadable counting activity');
  await expect(readCounting(...family, 'drums')).rejects.toThrow('Unreadable counting activity');
  expect(await loadDiscoveryDraft(...family, activity)).toEqual(later);
});

// The drum case is in round 2 after a success in round 1, so the text must tell of the latest
// round and of the earlier one.
test.each([
  ['parcels', play('parcels', place(2), hint, place(0)), 'Loaded 2 of 3 parcels. Used the activity hint.'],
  ['cups', play('cups', hear), 'Played the prompt or beat demonstration.'],
  ['drums', { ...play('drums', tap), round: 2, ...first(1) }, 'Tapped the drum 1 time. Latest replay. Earlier, tapped the drum exactly three times. No in-app hint used that round.'],
] as const)('the parent reads of %s', (scene, attempt, expected) => {
  expect(observation(scene, attempt, 'en')).toBe(expected);
});

test('every Hinglish line can be spoken as Hindi', () => {
  for (const line of [...Object.values(prompts.hinglish), ...Object.values(hints.hinglish), ...spokenNumbers.hinglish]) {
    // A line without a twin gives undefined and fails here as well. The line is passed as the
    // message, so a failure names it.
    expect(nurseryTwins[line]?.split(' '), line).toHaveLength(line.split(' ').length);
  }
});
