/*
 * Tests the way of a class change from a parent's request to an administrator's decision, by
 * calling the service function directly on example families. Each test begins with a new store and
 * a fixed clock. A request that is refused must throw and also leave the stored requests as they
 * were, which is why the tests list them again afterwards.
 */
import { beforeEach, expect, test } from 'vitest';
import type { ClassChange, ClassChangeRequest } from '../src/account/classChanges';
import { changeClass } from './classChanges';
import { exampleParents, type Family } from './families';
import type { Service } from './service';
import { createStore } from './store';

const parent = { asha: 'Asha (3 years, Nursery)', kabir: 'Kabir (6 years, Class 1)', admin: 'Administrator' } as const;
let service: Service;
let families: Record<keyof typeof parent, Family>;

beforeEach(() => {
  const store = createStore();
  const find = (name: keyof typeof exampleParents) => store.kept.families.find(({ id }) => id === exampleParents[name])!;
  families = { asha: find(parent.asha), kabir: find(parent.kabir), admin: find(parent.admin) };
  // Only the store and the clock are given, as a class change reads nothing else. The fixed time
  // makes the due time exact.
  service = { store, now: () => new Date('2027-01-02T04:00:00Z') } as Service;
});

interface Asked {
  child?: keyof typeof parent | null;
  request?: string;
  level?: string;
  confirm?: boolean;
}

/**
 * Fills in a whole call from the few parts that a test cares about. Without a child it takes the
 * asker's own; null asks for the review of all families, which is an administrator's. The reply is
 * one request or a list, and flat makes a list of both.
 */
function ask(who: keyof typeof parent, action: ClassChange, { child = who, request, level, confirm = true }: Asked = {}) {
  const call = { p_child_id: child && families[child].children[0]!.id, p_request_id: request ?? null, p_class_level: level ?? null, p_confirm: confirm };
  return [changeClass(families[who], { p_action: action, ...call }, service)].flat();
}
/**
 * Asha is in the nursery, so ukg is a real change.
 */
const requested = () => ask('asha', 'request', { level: 'ukg' })[0]!;

test('an administrator moves the child to the class that its parent asked for, and the old class is forgotten', () => {
  const [child] = families.asha.children;
  child!.nurseryTurns = [{ activity_id: 'one', started_at: '', completed_at: null, result: null }];
  child!.weeks = { nursery: { sessions: {}, completed: {} }, lkg: { sessions: {}, completed: {} } } as never;
  const { id, due_at } = requested();
  // Twelve hours after the fixed time of 04:00.
  expect(due_at).toBe('2027-01-02T16:00:00.000Z');
  expect(ask('admin', 'list', { child: null })).toMatchObject([{ id, status: 'pending' }]);

  // The class in an approval is that of the administrator’s own child.
  ask('admin', 'approve', { child: null, request: id, level: 'nursery' });
  // The weeks of lkg must survive: only the class that is left behind is forgotten.
  expect(child).toMatchObject({ classLevel: 'ukg', weeks: { lkg: {} } });
  expect(child!.weeks).not.toHaveProperty('nursery');
  expect(child!.nurseryTurns).toBeUndefined();
  expect(ask('admin', 'list', { child: null })).toEqual([]);
  expect(ask('asha', 'list')).toMatchObject([{ status: 'approved', requested_class: 'ukg' }]);
});

// Each act gets the waiting request and must throw.
test.each<[string, (made: ClassChangeRequest) => unknown]>([
  ['another parent looks at the requests of all', () => ask('kabir', 'list', { child: null })],
  ['another parent looks at this child’s', () => ask('kabir', 'list', { child: 'asha' })],
  ['another parent cancels it', ({ id }) => ask('kabir', 'cancel', { request: id })],
  ['the parent approves it', ({ id }) => ask('asha', 'approve', { request: id })],
  ['a second one is asked for', () => ask('asha', 'request', { level: 'lkg' })],
  ['an approval is not confirmed', ({ id }) => ask('admin', 'approve', { child: null, request: id, confirm: false })],
  [
    'the child has changed class since',
    ({ id }) => {
      // Set directly, past any request, so the class no longer matches the one noted when the
      // parent asked.
      families.asha.children[0]!.classLevel = 'lkg';
      ask('admin', 'approve', { child: null, request: id });
    },
  ],
])('a request stays as it is when %s', (_, act) => {
  const made = requested();
  expect(() => act(made)).toThrow();
  expect(ask('asha', 'list')).toMatchObject([{ id: made.id, status: 'pending' }]);
});

// The child's present class, class-4, no class at all, and a good class without a confirmation:
// none of them may leave a request behind.
test.each([{ level: 'nursery' }, { level: 'class-4' }, {}, { level: 'ukg', confirm: false }])('nobody waits for %j', (asked) => {
  expect(() => ask('asha', 'request', asked)).toThrow();
  expect(ask('asha', 'list')).toEqual([]);
});
