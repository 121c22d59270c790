/*
 * Keeps the requests of parents to move a child to another class, and carries out the move once an
 * administrator approves. A single call serves all actions: it is parsed, the children it concerns
 * are found, and their requests are listed, added to or decided. A call without a child is a
 * review over all families and needs an administrator; a call with a child stays within the
 * caller's family. A request starts as pending and can be cancelled, approved or rejected once.
 * Requests lie on the child's own record, so changes are made there directly.
 */
import { randomUUID } from 'node:crypto';
import * as v from 'valibot';
import type { ClassChangeRequest } from '../src/account/classChanges';
import { CLASS_LEVELS, type ClassLevel } from '../src/account/profileRules';
import { isSupportedClass } from '../src/content/classes';
import { childOf, type Child, type Family } from './families';
import { Refusal } from './refusal';
import type { Service } from './service';

/**
 * Fields that an action does not use must still be sent, as null: nullable accepts null but not a
 * missing key.
 */
const classChangeCall = v.object({
  p_action: v.picklist(['list', 'request', 'cancel', 'approve', 'reject']),
  p_child_id: v.nullable(v.string()),
  p_request_id: v.nullable(v.string()),
  p_class_level: v.nullable(v.picklist(CLASS_LEVELS)),
  p_confirm: v.boolean(),
});

const hoursForReview = 12;
const rowsInReply = 100;

/** The parent reads these words. */
const refusal = (message: string) => new Refusal(400, 'P0001', message);

/** What was learned in the old class goes; stories, visits, daily lessons and the companion stay. */
export function moveToClass(child: Child, next: ClassLevel) {
  // Kept before the class is overwritten, because the lines below remove what belongs to the old
  // one.
  const previous = child.classLevel;
  child.classLevel = next;
  delete child.weeks?.[previous];
  delete child.observations?.[previous];
  if (previous === 'nursery') delete child.nurseryTurns;
  // Only this class’s practice has an online copy.
  if (previous === 'class-1' && child.practice) child.practice.sessions = [];
}

/** A parent asks for another class for the own child; an administrator decides. */
export function changeClass(family: Family, body: unknown, { store, now }: Service): ClassChangeRequest | ClassChangeRequest[] {
  const { p_action: action, p_child_id: childId, p_request_id: requestId, p_class_level: wanted, p_confirm: confirmed } = v.parse(classChangeCall, body);
  const children = childId === null ? store.kept.families.flatMap((one) => one.children) : [childOf(family, childId)];
  // The missing child is what marks a review. The check that follows stands before any action, so
  // no other parent gets to see the requests of all families.
  const review = childId === null;
  if (review && !family.admin) throw new Refusal(403, '42501', 'This needs an administrator.');
  const requests = children.flatMap((child) => child.classChanges ?? []);

  if (action === 'list') {
    const rows = review ? requests.filter(({ status }) => status === 'pending') : requests;
    // Sorting makes a new list, so the reversal below does not disturb the stored order. The cut
    // to a hundred rows comes last: a review drops the newest, a parent's list the oldest.
    const dated = rows.toSorted((one, other) => Date.parse(one.confirmed_at) - Date.parse(other.confirmed_at));
    // The longest wait is reviewed first; a parent looks for what was asked last.
    return (review ? dated : dated.reverse()).slice(0, rowsInReply);
  }

  if (action === 'request') {
    const [child] = children;
    if (review || !child) throw refusal('Choose your child before asking for another class.');
    if (!confirmed) throw refusal('Please confirm what a class change resets.');
    if (!wanted || !isSupportedClass(wanted) || wanted === child.classLevel) throw refusal('Choose another class for your child.');
    // One waiting request per child at most, so an approval cannot be followed by a second,
    // outdated one.
    if (requests.some(({ status }) => status === 'pending')) throw refusal('Your earlier request is still waiting for its review.');
    // Read once, so that the due time is exactly twelve hours after the confirmation: 04:00 gives
    // 16:00.
    const time = now();
    const made: ClassChangeRequest = {
      id: randomUUID(),
      child_id: child.id,
      previous_class: child.classLevel,
      requested_class: wanted,
      status: 'pending',
      confirmed_at: time.toISOString(),
      due_at: new Date(time.getTime() + hoursForReview * 3_600_000).toISOString(),
      reviewed_at: null,
    };
    (child.classChanges ??= []).push(made);
    return made;
  }

  // Cancelling needs a named child, while approving and rejecting need a review. Both mismatches
  // end here.
  if (review !== (action !== 'cancel')) throw new Refusal(403, '42501', 'This needs an administrator.');
  // Searched only among the children found above, so a parent cannot cancel for another family. An
  // unknown id is refused like a request that was already decided.
  const request = requests.find(({ id }) => id === requestId);
  if (request?.status !== 'pending') throw refusal('This request is no longer waiting. Check it again.');
  if (action === 'cancel') {
    request.status = 'cancelled';
    return request;
  }
  if (action === 'approve') {
    const child = children.find(({ id }) => id === request.child_id)!;
    if (!confirmed) throw refusal('Please confirm what a class change resets.');
    // The parent agreed to lose what was learned in one class, not in another.
    if (child.classLevel !== request.previous_class) throw refusal('The child has moved to another class since. Decline this request.');
    // Comes after both checks and before the status changes, so a refused approval leaves the
    // child and the request untouched.
    moveToClass(child, request.requested_class);
  }
  request.status = action === 'approve' ? 'approved' : 'rejected';
  request.reviewed_at = now().toISOString();
  return request;
}
