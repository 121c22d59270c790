/** How many weekly activities a child has finished in one class, as the service has it on record. */
import * as v from 'valibot';
import { isClassLevel, isUuid, type ClassLevel } from '../account/profileRules';
import { ApiError } from '../api/ApiError';
import { authorizedRequest } from '../api/client';

/**
 * Field names match the reply, so a checked record needs no renaming.
 */
export interface WeeklyHistory {
  readonly version: 'weekly_history.v1';
  readonly child_id: string;
  readonly class_level: ClassLevel;
  readonly completed_count: number;
}

/**
 * Returns the id in lower case, the form used in the path and expected in the reply. A bad id or
 * class throws here, before any request.
 */
function checkedScope(childId: string, classLevel: ClassLevel) {
  if (isUuid(childId) && isClassLevel(classLevel)) return childId.toLowerCase();
  throw new ApiError('Choose your child and a supported class before viewing saved records.', 422, 'invalid_history_scope');
}

/** A record of any other child or class is no record at all. */
export function parseWeeklyHistory(record: unknown, childId: string, classLevel: ClassLevel): WeeklyHistory {
  // The expected id and class are literals in the schema, so another child's record fails just as
  // a malformed one does. Unknown keys are dropped.
  const parsed = v.safeParse(
    v.object({
      version: v.literal('weekly_history.v1'),
      child_id: v.literal(checkedScope(childId, classLevel)),
      class_level: v.literal(classLevel),
      completed_count: v.pipe(v.number(), v.safeInteger(), v.minValue(0)),
    }),
    record,
  );
  if (parsed.success) return Object.freeze(parsed.output);
  throw new ApiError('Saved weekly records could not be verified. Your saved progress is unchanged. Please retry.', 0, 'weekly_history_invalid');
}

/**
 * Statuses read as a service that does not provide this route.
 */
const isMissingRoute = (error: unknown): error is ApiError => error instanceof ApiError && [404, 405, 501].includes(error.status);

/**
 * The request function can be passed in, as the tests do.
 */
export const createWeeklyHistoryClient =
  (request: typeof authorizedRequest = authorizedRequest) =>
  async (childId: string, classLevel: ClassLevel, signal?: AbortSignal) => {
    const child = checkedScope(childId, classLevel);
    const stopIfAborted = () => {
      if (signal?.aborted) throw new ApiError('Request cancelled.', 0, 'cancelled');
    };
    stopIfAborted();
    try {
      const reply = await request(`/api/learning/weekly/children/${child}/history?class_level=${classLevel}`, { method: 'GET', signal });
      // A request can still resolve after its signal has fired.
      stopIfAborted();
      return parseWeeklyHistory(reply, child, classLevel);
    } catch (error) {
      // Comes before the error is sorted, so whatever failed after an abort is reported as
      // cancelled.
      stopIfAborted();
      // Parse failures carry status 0 and pass through unchanged.
      if (!isMissingRoute(error)) throw error;
      throw new ApiError(
        'Saved weekly records are unavailable right now. Your saved progress is unchanged. Please try again later.',
        error.status,
        'weekly_history_unavailable',
      );
    }
  };

export const fetchWeeklyHistory = createWeeklyHistoryClient();
