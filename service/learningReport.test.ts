/*
 * Builds reports from invented question logs and journeys and checks what they say of a child.
 * Each report made here goes through the app's own validator, so a shape that the app would refuse
 * fails the test too. The last table turns this round: it takes one accepted report, spoils it in
 * one way per row and expects the refusal.
 */
import { expect, test, vi } from 'vitest';
import { weeklyActivity } from '../src/content/weekly/lookups';
import { exampleParents, type Child } from './families';
import { learningReport } from './learningReport';
import { openObservationLogs } from './observationLog';
import type { KeptObservation } from './observations';
import { createStore } from './store';

// Vitest sets this up before the modules load, so whatever the validator's modules import from
// serviceOrigin gets these fixed values.
vi.mock('../src/platform/serviceOrigin', () => ({ serviceOrigin: 'http://localhost', allowsLocalService: true }));
const { validateLearningReport } = await import('../src/parent/learningReport/learningReport');

const now = new Date('2027-02-01T10:00:00Z');
const activity = 'w1-class-1-numbers';
const { answer } = weeklyActivity(activity)!.activity.questions[0];

type Told = 'right' | 'wrong' | 'hint_presented' | 'adult_help_reported' | 'gap';

/** A question as its log tells it, in order. */
function question(day: number, ...log: Told[]): KeptObservation[] {
  const trial_id = crypto.randomUUID();
  return log.flatMap((told, place) => {
    // A gap leaves no event but uses up its number: a right answer after it carries sequence 2,
    // with no 1 before it.
    if (told === 'gap') return [];
    const answered = told === 'right' || told === 'wrong';
    const event = {
      trial_id,
      activity_id: activity,
      item_id: `${activity}:q1`,
      class_level: 'class-1',
      interaction_seq: place + 1,
      event_type: answered ? 'response_submitted' : told,
      journal_coverage: 'partial',
      payload: answered ? { response: { choice_index: told === 'right' ? answer : (answer + 1) % 3 } } : {},
    };
    // The events of one question share one moment, midnight UTC of that January day, so only the
    // sequence tells their order.
    return [{ event, receipt: { committed_at: new Date(Date.UTC(2027, 0, day)).toISOString() } } as KeptObservation];
  });
}

function reportOf(known: Partial<Child>) {
  // The known fields replace the example child's own; the rest stays as the store gives it.
  const child = createStore().kept.families.find(({ id }) => id === exampleParents['Kabir (6 years, Class 1)'])!.children[0]!;
  return validateLearningReport(learningReport({ ...child, ...known }, now));
}

// A question counts once, by its first answer: wrong and then right is one opportunity, neither
// helped nor independent. Three right ones in a day give independent. With one of them on 8
// January instead, the spread is exactly seven days, which is enough for retained.
test.each<[string, KeptObservation[], object]>([
  ['nothing was seen', [], { state: 'not_assessed', opportunities: 0 }],
  ['a hint alone is no try', question(1, 'hint_presented'), { state: 'not_assessed', opportunities: 0 }],
  ['one right answer', question(1, 'right'), { state: 'getting_to_know', opportunities: 1, independent_successes: 1, helped: 0 }],
  ['right after a hint', question(1, 'wrong', 'hint_presented', 'right'), { opportunities: 1, independent_successes: 0, helped: 1 }],
  ['right with a grown-up', question(1, 'adult_help_reported', 'right'), { opportunities: 1, independent_successes: 0, helped: 1 }],
  ['right at the second try', question(1, 'wrong', 'right'), { opportunities: 1, independent_successes: 0, helped: 0 }],
  ['a part of the log is missing', question(1, 'gap', 'right'), { state: 'getting_to_know', opportunities: 0, inconclusive: 1 }],
  ['mostly wrong', [1, 1, 1].flatMap((day) => question(day, 'wrong')), { state: 'practising', opportunities: 3 }],
  ['right three times in a day', [1, 1, 1].flatMap((day) => question(day, 'right')), { state: 'independent' }],
  ['right again a week later', [1, 1, 8].flatMap((day) => question(day, 'right')), { state: 'retained' }],
])('%s', (_, observations, expected) => {
  const [english, hindi] = reportOf({ observations: openObservationLogs(observations) }).languages;
  expect(english!.skills.find(({ skill }) => skill === 'numbers')).toMatchObject(expected);
  expect(hindi!.skills.every(({ state }) => state === 'not_assessed')).toBe(true);
});

test('how a child talked is told where it was kept', () => {
  const lesson = { step: 4, begun: '2027-01-01T10:00:00Z', finished: '2027-01-01T10:05:00Z' };
  const report = reportOf({ journeys: { 'hi-IN': [lesson, { ...lesson, talked: 'together' }, { ...lesson, talked: 'myself' }] } });
  const [english, hindi] = report.languages;
  // Three lessons give two entries, because the first has no talked; together is told as helped,
  // myself as alone.
  expect(hindi!.foundations.reading.map(({ observation }) => observation)).toEqual(['helped', 'alone']);
  expect(hindi!.skills.at(-1)).toMatchObject({ state: 'observed', observations: 2 });
  expect(english!.skills.at(-1)).toMatchObject({ state: 'not_assessed' });
  expect(report).toMatchObject({ sessions: 3, completed_sessions: 3 });
});

/**
 * This report has already passed the validator, so a refusal below comes from the change made to
 * it.
 */
const report = reportOf({});
const [english, hindi] = report.languages as [(typeof report.languages)[0], (typeof report.languages)[0]];
/**
 * Changes the first English skill alone. The row with helped: 1 counts on that skill having no
 * opportunities in the base report.
 */
const withSkill = (change: object) => ({ ...report, languages: [{ ...english, skills: [{ ...english.skills[0], ...change }] }, hindi] });

test.each<[string, object]>([
  ['one language', { ...report, languages: [english] }],
  ['one language twice', { ...report, languages: [english, english] }],
  ['more finished than begun', { ...report, completed_sessions: 1 }],
  ['more help than tries', withSkill({ helped: 1 })],
  ['an unknown state', withSkill({ state: 'gifted' })],
  ['21 skills', { ...report, languages: [{ ...english, skills: Array(21).fill(english.skills[0]) }, hindi] }],
])('a report with %s is refused as a whole', (_, broken) => {
  expect(() => validateLearningReport(broken)).toThrow('The learning report could not be read. Please retry.');
});
