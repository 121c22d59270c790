/*
 * Builds families through the same functions that the app calls, each time with a clock set to a
 * chosen day, and checks whom referrals counts. Nursery activities and story visits are two
 * separate sources of days, and each test uses one of them.
 */
import { expect, test } from 'vitest';
import { NURSERY_ACTIVITIES, NURSERY_EDITION } from '../src/content/nursery/plan';
import { addChild, createFamily, referrals } from './families';
import { familyVisitFunctions } from './familyVisits';
import { nurseryProgressFunctions } from './nurseryProgress';
import type { Service } from './service';

/**
 * The hour is the same on each day, so from day(1) to day(8) is exactly seven days, just enough to
 * count.
 */
const day = (date: number) => `2027-01-${String(date).padStart(2, '0')}T09:00:00.000Z`;

/** A family whose child opens the same activity again and again. */
function invited(by: string, created: string, playedOn: string[]) {
  const made = createFamily({ created, metadata: { tembari_invited_by: by, child_age: 3 } });
  const { id } = addChild(made, 'Tara', 1, 'fox', 'nursery');
  made.metadata.child_age_child = id;
  const call = { p_child: id, p_edition: NURSERY_EDITION, p_activity: NURSERY_ACTIVITIES[0]!.id, p_result: null };
  for (const time of playedOn) {
    nurseryProgressFunctions.tembari_nursery_progress_v8!(made, call, { settings: { nurseryVersions: [8] }, now: () => new Date(time) } as Service);
  }
  return made;
}

test('an invited family counts after a week, once it has played on two different days', () => {
  // She entered her own code, too.
  const asha = createFamily({ inviteCode: '0123456789AB', metadata: { tembari_invited_by: '0123456789AB' } });
  // On day 8 the first invited family has its week and the days 1 and 4, so it qualifies. The
  // second played on one day only and the third is five days old: both are pending. The last used
  // another code, and Asha herself is left out.
  const families = [
    asha,
    invited('0123456789AB', day(1), [day(1), day(4)]),
    invited('0123456789AB', day(1), [day(2), day(2)]),
    invited('0123456789AB', day(3), [day(3), day(4)]),
    invited('BA9876543210', day(1), [day(1), day(4)]),
  ];
  expect(referrals(asha, families, new Date(day(8)))).toEqual({ owner: asha.id, code: asha.inviteCode, pending: 2, qualified: 1, garden: false });
});

test('a family that reads every day counts as invited, and its record stops growing', () => {
  const asha = createFamily();
  const family = invited(asha.inviteCode, day(1), []);
  const call = { p_child: family.children[0]!.id, p_activity: 'story:bridge-friends' };
  // Days 1 and 2 come twice, to show that a second visit on a day adds no day.
  for (const date of [1, 1, 2, 2, 3, 4, 5, 6, 7, 8]) {
    const service = { now: () => new Date(day(date)) } as Service;
    const ticket = familyVisitFunctions.tembari_family_visit(family, { ...call, p_ticket: null }, service);
    expect(familyVisitFunctions.tembari_family_visit(family, { ...call, p_ticket: ticket }, service)).toBe(ticket);
  }
  // Two counted visits from the first two days, and the latest one, which is added after the
  // trimming.
  expect(family.visits).toHaveLength(3);
  expect(referrals(asha, [asha, family], new Date(day(8)))).toMatchObject({ qualified: 1 });
});
