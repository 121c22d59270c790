/**
 * Gives the weekly observation code one error class whose `code` comes from a closed set, so that
 * callers can branch on the fault while the wording stays the same unless a caller passes its own.
 */
type ObservationFault =
  | 'invalid_observation'
  | 'observation_limit'
  | 'content_update_required'
  | 'presentation_update_required'
  | 'invalid_response'
  | 'observation_catalog_unavailable'
  | 'invalid_observation_receipt'
  | 'invalid_weekly_observation_scope'
  | 'cancelled'
  | 'capability_unavailable'
  | 'idempotency_conflict';

/** Told apart by its code: no child ever reads its message. */
export class WeeklyObservationError extends Error {
  override readonly name = 'WeeklyObservationError';

  constructor(
    readonly code: ObservationFault,
    message = 'Practice details could not be confirmed. Your learning can continue.',
  ) {
    super(message);
  }
}
