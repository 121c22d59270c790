/*
 * Exercises the canonical text, the catalogue, the trial log and the wire form together, over one
 * hand-made nursery question. Its digests are all the same value, so each refused case changes
 * what it is about and leaves the rest valid. `trial()` builds a log on that question with counted
 * ids, and a test replaces only the options it needs, such as `transport`.
 */
import { expect, test } from 'vitest';
import { weeklyManifest } from '../../content/weekly/lookups';
import { canonicalObservationJson, digestOf } from './canonicalJson';
import { itemDigests, observedItems, parseWeeklyObservationCatalog } from './catalog';
import type { ObservationEvent } from './records';
import { createObservationTrial, type TrialOptions } from './trial';
import { serializeWeeklyObservation } from './wireEvent';

// Capital `B` comes before `a` because names are compared by code unit, not by locale. -0 is
// written as 0, and 2 ** 53 - 1 is the last whole number accepted. U+007F and the slash stay as
// they are, while the line feed, U+0001 and the quote are escaped.
test.each([
  [{ b: 1, a: [true, null, 'x'], B: {} }, '{"B":{},"a":[true,null,"x"],"b":1}'],
  ['“आम” \u007f/\n\u0001"', '"“आम” \u007f/\\n\\u0001\\""'],
  [[-0, -7, 2 ** 53 - 1, []], '[0,-7,9007199254740991,[]]'],
])('%j has one text', (value, text) => expect(canonicalObservationJson(value)).toBe(text));

// 2 ** 53 is whole but no longer a safe integer. The undefined member and the function are reached
// by recursion and refused as they would be alone.
test.each([[0.5], [NaN], [2 ** 53], [{ left: undefined }], [[() => 1]]])('%j has none', (value) => {
  expect(() => canonicalObservationJson(value)).toThrow(expect.objectContaining({ code: 'invalid_observation' }));
});

// Runs over the real lessons, because a fraction or an undefined member in a question would make
// its digest throw. The `id` given to `expect` names the activity that failed.
test('every question of every class has its digests', () => {
  const activities = weeklyManifest.weeks.flatMap(({ classes }) => Object.values(classes).flat());
  for (const { id, questions } of activities) expect(() => observedItems(id, questions).map(itemDigests), id).not.toThrow();
});

const digest = digestOf('words');
const activity = 'w1-nursery-numbers';
/**
 * Pads to twelve digits, so `id(5)` ends in 000000000005 and the whole has the form of a UUID.
 */
const id = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
const question = { item_id: `${activity}:q1`, activity_id: activity, content_edition: digest, item_revision: digest, scene_revision: digest };
const item = { ...question, class_level: 'nursery', presentations: { hint: { revision: digest, text_sha256: digest } } };
const offered = { schema_version: 2, content_edition: digest, session_scopes: ['daily', 'weekly'], items: [item] };

test.each([
  ['of no questions', { items: [] }],
  ['that names one twice', { items: [item, item] }],
  ['with a question 0', { items: [{ ...item, item_id: `${activity}:q0` }] }],
  ['with a question of another activity', { items: [{ ...item, item_id: 'w1-lkg-numbers:q1' }] }],
  ['of another edition', { content_edition: digestOf('others') }],
  ['for other sessions', { session_scopes: ['daily'] }],
])('a catalogue %s is refused', (_, fault) => {
  // The unchanged catalogue has to pass first, or the refusal below would say nothing about the
  // changed member. Of the two scopes offered, only `weekly` is kept.
  expect(parseWeeklyObservationCatalog(offered).session_scopes).toEqual(['weekly']);
  expect(() => parseWeeklyObservationCatalog({ ...offered, ...fault })).toThrow(expect.objectContaining({ code: 'observation_catalog_unavailable' }));
});

/**
 * Each log counts its ids from 1, well below the 900 and 901 that stand for session and child.
 * `more` is spread last so that it can replace a default.
 */
function trial(more: Partial<TrialOptions> = {}) {
  let last = 0;
  const able = { client: ['learning_observation.v2'], server: ['learning_observation.v2'] };
  return createObservationTrial({ ...question, session_id: id(900) }, { capability: () => able, uuid: () => id(++last), ...more });
}
const shown = { hint_revision: digest, text_sha256: digest, delivery: 'visual', cause: 'user_action' } as const;

test.each<[string, Partial<ObservationEvent>, string]>([
  ['the 257th event', { interaction_seq: 257 }, 'observation_limit'],
  ['a question that the service does not know', { item_id: `${activity}:q2` }, 'content_update_required'],
  ['a twelfth choice', { payload: { response: { choice_index: 12 } } }, 'invalid_response'],
  ['a choice and a wish', { payload: { response: { choice_index: 1, intent_id: 'choice_1' } } }, 'invalid_observation'],
  ['another hint', { event_type: 'hint_presented', payload: { ...shown, presentation_id: id(5), hint_revision: 'old' } }, 'presentation_update_required'],
])('%s is not sent', (_, change, code) => {
  const scope = { child_id: id(901), session_id: id(900), class_level: 'nursery' } as const;
  const event = trial().respond({ choice_index: 11 })!;
  const catalog = parseWeeklyObservationCatalog(offered);
  // The event passes before it is changed: index 11 is accepted, where 12 is refused above. With
  // no coverage handed in, it goes out as partial.
  expect(serializeWeeklyObservation(event, scope, catalog)).toMatchObject({ payload: { response: { choice_index: 11 } }, journal_coverage: 'partial' });
  expect(() => serializeWeeklyObservation({ ...event, ...change }, scope, catalog)).toThrow(expect.objectContaining({ code }));
});

test('what happens once is noted once', () => {
  const log = trial();
  const hint = log.hintPresented({ ...shown, presentation_id: 'first' });
  expect(log.hintPresented({ ...shown, presentation_id: 'first' })).toBe(hint);
  expect(() => log.hintPresented({ ...shown, presentation_id: 'first', cause: 'incorrect_response' })).toThrow('identity conflict');
  expect(() => log.hintAudioStarted({ presentation_id: 'second', playback_id: 'a' })).toThrow('no presentation');
  const done = { required_answers_complete: true, away_acknowledged: true, manner_acknowledged: true };
  expect(log.completionRequested(done)).toBe(log.completionRequested(done));
  // Two numbers were used, 1 for the hint and 2 for the completion; the repeats and the two
  // refused calls took none.
  expect(log.snapshot().events.map((event) => event.interaction_seq)).toEqual([1, 2]);
});

test('a log sends in order, goes on after a failure where it stopped, and ends with its observer', async () => {
  const sent: number[] = [];
  let fails = true;
  const log = trial({
    async transport({ interaction_seq: place, event_id, content_edition: accepted_content_edition }) {
      sent.push(place);
      if (place === 2 && fails) throw new Error('lost');
      return { receipt_id: 'r', event_id, accepted_content_edition, committed_at: '2027-01-01T00:00:00Z', ack_through_seq: place, evaluation_status: 'resolved' };
    },
  });
  for (const choice_index of [0, 1, 2]) log.respond({ choice_index });
  const [first, second] = [log.flush(), log.flush()];
  await expect(first).rejects.toThrow('lost');
  await expect(second).rejects.toThrow('lost');
  fails = false;
  expect(await log.flush()).toHaveLength(3);
  // The first flush sends 1 and fails at 2, the second tries 2 again and fails, and the third
  // sends 2 and 3. Event 1 is not sent again, yet its receipt is among the three.
  expect(sent).toEqual([1, 2, 2, 2, 3]);
  log.respond({ choice_index: 0 });
  // Event 4 is noted but not sent: a flush after this still gives the three receipts already held,
  // and a new response is turned away with null.
  log.invalidate();
  expect(await log.flush()).toHaveLength(3);
  expect(log.respond({ choice_index: 0 })).toBeNull();
});
