/*
 * Checks the weekly report and the idea for home against the real nursery plan, for a child of
 * three. The report tests build a progress record from pairs of activity id and minute, then read
 * just the part of the answer that they are about.
 */
import { expect, test } from 'vitest';
import { nurseryActivity } from '../../content/nursery/plan';
import { nurseryActivitiesForAge } from '../ages';
import type { NurseryProgress } from '../progressRecord';
import { homeIdea } from './homeIdeas';
import { weekReport } from './weekReport';

const started = '2026-11-20T09:00:00Z';
/**
 * The minute is added to 10, so 5 becomes 09:15:00Z. Above 49 the text would no longer be a valid
 * time.
 */
const record = (...finished: (readonly [id: string, minute: number])[]): NurseryProgress => ({
  preview: false,
  activity_age: 3,
  records: finished.map(([activity_id, minute]) => ({ activity_id, started_at: started, completed_at: `2026-11-20T09:${10 + minute}:00Z` })),
});

// b and c both finish at minute 5, and b wins because the record names it first. The activity of
// week 2 finishes later, at minute 9, but belongs to another week.
test('the last finished activity is the newest of the week, and the first of equals', () => {
  const [a, b, c] = nurseryActivitiesForAge(3, 1);
  const other = nurseryActivitiesForAge(3, 2)[0]!;
  expect(weekReport(record([a!.id, 1], [b!.id, 5], [c!.id, 5], [other.id, 9]), 1).lastFinished).toBe(b);
  expect(weekReport(record(), 1).lastFinished).toBeUndefined();
});

// Weekly and optional activities of week 1 add up to 21 at this age, so a change to the plan can
// break this number.
test('optional discoveries are those that the week does not ask for', () => {
  const optional = nurseryActivitiesForAge(3, 1).filter(({ core }) => !core);
  const { core, optional: counts } = weekReport(record([optional[0]!.id, 1]), 1);
  expect(counts).toEqual({ total: optional.length, completed: 1, attempted: 0 });
  expect(core).toMatchObject({ completed: 0, total: 21 - optional.length });
});

test('a preview shows no counts', () => expect(weekReport({ ...record(), preview: true }, 1)).toMatchObject({ counted: false, open: true }));

test('the idea for home follows the last activity, then the week', () => {
  const halves = nurseryActivity('n3-1-uvi-halves')!;
  const water = nurseryActivity('n3-1-pelu-plant')!;
  const sorting = nurseryActivity('n3-1-pelu-colours')!;
  expect(homeIdea(1, halves).en).toMatch('half of a picture');
  expect(homeIdea(1, water)).toBe(homeIdea(1));
  expect(homeIdea(6, { ...sorting, kind: 'count' } as never).en).toMatch('three empty pots');
});
