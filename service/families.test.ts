import { expect, test } from 'vitest';
import { addChild, createFamily, referrals } from './families';

const day = (date: number) => `2027-01-${String(date).padStart(2, '0')}T09:00:00.000Z`;

function invited(by: string, created: string, playedOn: string[]) {
  const made = createFamily({ created, metadata: { tembari_invited_by: by } });
  const child = addChild(made, 'Tara', 1, 'fox', 'nursery');
  child.nurseryTurns = playedOn.map((started_at, turn) => ({ activity_id: `${turn}`, started_at, completed_at: null, result: null }));
  return made;
}

test('an invited family counts after a week, once it has played on two different days', () => {
  const asha = createFamily({ inviteCode: '0123456789AB' });
  const families = [
    asha,
    invited('0123456789AB', day(1), [day(1), day(4)]),
    invited('0123456789AB', day(1), [day(2), day(2)]),
    invited('0123456789AB', day(3), [day(3), day(4)]),
    invited('BA9876543210', day(1), [day(1), day(4)]),
  ];
  expect(referrals(asha, families, new Date(day(8)))).toEqual({ owner: asha.id, code: asha.inviteCode, pending: 2, qualified: 1, garden: false });
});
