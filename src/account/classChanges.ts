/** Requests to change a child's class, which an administrator reviews. */
import * as v from 'valibot';
import { CLASS_LEVELS } from './profileRules';

export type ClassChange = 'list' | 'request' | 'cancel' | 'approve' | 'reject';

/**
 * Checks that the text can be read as a date but leaves it a string.
 */
const dateTime = v.pipe(v.string(), v.check((text) => !Number.isNaN(Date.parse(text))));

const classChangeRequest = v.object({
  id: v.pipe(v.string(), v.regex(/^[0-9a-f-]{36}$/i)),
  child_id: v.string(),
  previous_class: v.picklist(CLASS_LEVELS),
  requested_class: v.picklist(CLASS_LEVELS),
  status: v.picklist(['pending', 'approved', 'rejected', 'cancelled']),
  confirmed_at: dateTime,
  due_at: dateTime,
  reviewed_at: v.optional(v.unknown()),
});
export type ClassChangeRequest = v.InferOutput<typeof classChangeRequest>;

/**
 * One malformed entry, or a list of more than 100, fails the whole reply.
 */
const requests = v.pipe(v.array(classChangeRequest), v.maxLength(100));

export function parseClassChanges(reply: unknown): ClassChangeRequest[] {
  // A single record is wrapped, so callers get an array whether the service answers with one
  // request or a list. An empty list passes; null becomes a list holding null and is refused.
  const parsed = v.safeParse(requests, Array.isArray(reply) ? reply : [reply]);
  if (!parsed.success) throw new Error('Your class-change request could not be checked. Please retry.');
  return parsed.output;
}
