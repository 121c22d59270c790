/** What a refused request says to the parent, and which of the service's codes the app may act on. */

interface Failure {
  method: string;
  path: string;
  status: number;
  body: unknown;
}

/**
 * A status without an entry yields undefined, hence the optional chaining at each lookup.
 */
type CodesByStatus = Readonly<Record<number, readonly string[]>>;

/**
 * Kept apart from the learning codes because the two groups differ under one status: for 429,
 * voice has rate_limit and learning has rate_limited.
 */
const voiceCodes: CodesByStatus = {
  400: ['invalid_child', 'invalid_voice_consent_binding'],
  401: ['voice_consent_required', 'parent_auth_required'],
  403: ['voice_consent_required', 'invalid_voice_purpose'],
  409: ['voice_consent_changed'],
  429: ['rate_limit', 'busy', 'provider_limit'],
  503: ['consent_unavailable'],
};

const learningCodes: CodesByStatus = {
  401: ['auth_required', 'generation_unavailable'],
  403: ['forbidden', 'companion_forbidden', 'generation_unavailable'],
  404: ['not_found', 'session_unavailable', 'activity_not_found'],
  409: [
    'conflict',
    'idempotency_conflict',
    'sequence_conflict',
    'content_update_required',
    'presentation_update_required',
    'observation_limit',
    'class_changed',
    'capability_required',
    'audio_policy_revision_mismatch',
    'audio_policy_unsupported',
    'audio_identity_mismatch',
  ],
  413: ['request_too_large'],
  422: ['invalid_input', 'invalid_response', 'text_digest_mismatch', 'unauthored_text', 'profile_required'],
  429: ['rate_limited', 'generation_unavailable'],
  503: [
    'dependency_unavailable',
    'content_unavailable',
    'capability_unavailable',
    'observation_unavailable',
    'catalog_unavailable',
    'voice_unavailable',
    'invalid_audio',
    'generation_unavailable',
  ],
};

/**
 * Compared as whole strings, so an entry needs an upper-case method and no query.
 */
const voiceRoutes = ['POST /api/stt', 'POST /api/gk', 'POST /api/tts', 'POST /api/gk/stream'];
const learningRoutes = ['POST /api/learning/v2/events', 'POST /api/learning/v2/recording', 'GET /api/learning/v2/observations/catalog'];
/**
 * The id must have the form of a UUID with a version digit from 1 to 8, in either letter case, and
 * nothing may follow it.
 */
const operationRoute = /^GET \/api\/learning\/v2\/operations\/[0-9a-f]{8}-[0-9a-f]{4}-[1-8][0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/i;

/**
 * Arrays, null and plain text give undefined. The value found may be of any type, so callers test
 * it.
 */
const field = (body: unknown, name: string): unknown =>
  typeof body === 'object' && body !== null && !Array.isArray(body) ? (body as Record<string, unknown>)[name] : undefined;

export const safeVoiceErrorCode = (status: number, code: string) =>
  voiceCodes[status]?.includes(code) ? code : undefined;

/** A code counts only on the route and status that define it: anything else could steer the app wrongly. */
export function failureCode({ method, path, status, body }: Failure) {
  const code = field(body, 'code');
  if (typeof code !== 'string') return 'request_failed';
  // Turns "post" and "/api/tts?x=1" into "POST /api/tts".
  const route = `${method.toUpperCase()} ${path.split('?')[0]}`;
  // Voice routes are settled here and never reach the learning codes.
  if (voiceRoutes.includes(route)) return safeVoiceErrorCode(status, code) ?? 'request_failed';
  const readsOperation = operationRoute.test(route);
  // This code is in neither table, so it passes for a 404 on an operation and nowhere else.
  if (readsOperation && status === 404 && code === 'operation_not_found') return code;
  const known = (readsOperation || learningRoutes.includes(route)) && learningCodes[status]?.includes(code);
  return known ? code : 'request_failed';
}

/**
 * The order is the rule: from 500 up the service's text is never shown, and below that a usable
 * sentence of its own beats the fixed ones for 401 and 429.
 */
export function failureMessage(status: number, body: unknown) {
  if (status >= 500) return 'Your learning space is taking a little rest. Please try again in a moment. Your place is safe.';
  // Only null or a missing detail gives way to error; an empty string does not, and ends in a
  // fixed sentence.
  const detail = field(body, 'detail') ?? field(body, 'error');
  // Blank text and anything of 600 characters or more is passed over.
  if (typeof detail === 'string' && detail.trim() && detail.length < 600) return detail;
  if (status === 401) return 'Please sign in again to continue.';
  if (status === 429) return 'Please wait a moment before trying again.';
  return 'Tembari could not complete this request. Please try again.';
}
