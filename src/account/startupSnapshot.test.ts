/*
 * Checks that a startup snapshot is either taken or refused as a whole. A single sound snapshot is
 * the base, and each refusal case replaces one top-level field of it, so a failing case points to
 * one rule. The first test also guards the filter that keeps the parent's phone out of the result.
 */
import { expect, test } from 'vitest';
import { parseStartupSnapshot } from './startupSnapshot';

const owner = 'a0000000-0000-4000-8000-000000000001';
/**
 * Serves as the child's id and, in the refusal cases, as a well-formed id of some other parent, so
 * those cases fail for the mismatch and not for the format.
 */
const id = 'b0000000-0000-4000-8000-000000000001';
const child = { id, parent_id: owner, nickname: 'Mira', avatar: 'fox', grade: 1 };
const account = { entitlement: {}, children: [child], learning_child_id: id, username: null };
const snapshot = {
  version: 'mobile_startup.v1',
  owner_id: owner,
  account,
  class_selection: { class_level: 'nursery' },
  companion: { buddy: 'pelu', available_companions: ['tavro', 'pelu'] },
  profile_metadata: { child_age: 4, parent_phone: '+919876543210' },
};

test('a sound snapshot gives the family and only the details that a start needs', () => {
  expect(parseStartupSnapshot({ ...snapshot, added: 'later' }, owner)).toMatchObject({
    account: { children: [{ nickname: 'Mira' }] },
    profileMetadata: { child_age: 4 },
  });
  expect(parseStartupSnapshot(snapshot, owner).profileMetadata).not.toHaveProperty('parent_phone');
});

// The change is spread over the snapshot's top level only, so a case about a child or a username
// has to rebuild the whole account.
test.each<[string, object]>([
  ['another version', { version: 'mobile_startup.v2' }],
  ['another parent', { owner_id: id }],
  ['another parent’s child', { account: { ...account, children: [{ ...child, parent_id: id }] } }],
  ['a child twice', { account: { ...account, children: [child, child] } }],
  ['half a grade', { account: { ...account, children: [{ ...child, grade: 2.5 }] } }],
  ['a learning child that is not there', { account: { ...account, children: [] } }],
  ['no word about a username', { account: { ...account, username: undefined } }],
  ['a learning child without a class', { class_selection: { class_level: null } }],
  ['a companion that is not to be had', { companion: { buddy: 'pelu', available_companions: ['tavro'] } }],
])('a snapshot with %s is refused', (_, change) => {
  expect(() => parseStartupSnapshot({ ...snapshot, ...change }, owner)).toThrow('Your saved profile could not be verified.');
});
