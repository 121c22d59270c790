/** The recording of one exact sentence, in one companion's voice: how the app asks for it and what it accepts as that recording. */
import * as v from 'valibot';
import type { SelectableCompanion } from '../../lib/companionIds';
import { boundedText, digest } from '../../lib/recordingIdentity';
import { sha256Utf8 } from '../../lib/sha256';

/**
 * The same string stands in the offer's schema, in the service's capabilities reply and in each
 * recording request, so a change here has to be made at the service too.
 */
export const AUTHORED_AUDIO_CAPABILITY = 'authored_audio_policy.v2';

export const audioPolicies = ['saved_only', 'saved_first_dynamic'] as const;
/** Whether the service may only return what it has, or may also speak a line that nobody recorded yet. */
export type AuthoredAudioPolicy = (typeof audioPolicies)[number];
/**
 * Takes an unknown value because the service's list of policies is filtered with it before
 * anything else has checked the entries.
 */
export const isAudioPolicy = (value: unknown): value is AuthoredAudioPolicy => audioPolicies.some((policy) => policy === value);

/** The catalogues that a sentence may belong to. */
export const contentScopes = ['weekly', 'practice', 'workbook'] as const;

type AudioPolicyErrorCode =
  | 'audio_policy_required'
  | 'audio_policy_unsupported'
  | 'cancelled'
  | 'account_changed'
  | 'audio_policy_mismatch'
  | 'audio_unavailable'
  | 'invalid_audio'
  | 'content_update_required'
  | 'audio_identity_mismatch';

/**
 * Callers tell failures apart by `code`. `getLessonNarration` turns this error into an `ApiError`
 * with the same message and code, so the codes are part of what screens can receive.
 */
export class AuthoredAudioPolicyError extends Error {
  override readonly name = 'AuthoredAudioPolicyError';

  constructor(
    readonly code: AudioPolicyErrorCode,
    message = 'This companion recording is unavailable. You can keep reading and tapping.',
  ) {
    super(message);
  }
}

/**
 * An empty list fails the whole offer, as does one with more than 64 items.
 */
const boundedList = <Item extends v.GenericSchema>(item: Item) => v.pipe(v.array(item), v.minLength(1), v.maxLength(64));

const requestContext = v.object({
  /** The kind of activity that asks. */
  feature: boundedText,
  /** The catalogue that the sentence belongs to. */
  contentScope: boundedText,
  /** Parent and child, joined by a slash. */
  authorizationScope: boundedText,
  /** The catalogue's edition, where the caller insists on one. */
  contentEdition: v.optional(boundedText),
});
export type AuthoredAudioContext = v.InferOutput<typeof requestContext>;

const serviceOffer = v.object({
  capability: v.literal(AUTHORED_AUDIO_CAPABILITY),
  policyRevision: boundedText,
  supportedPolicies: boundedList(v.picklist(audioPolicies)),
  contentEditions: boundedList(boundedText),
  resolvedContentEdition: v.string(),
  voiceRevisions: boundedList(boundedText),
  /** Names the family whose clips may be kept and played again without asking. */
  cacheAuthorizationScope: v.optional(v.string()),
});
export type AuthoredAudioOffer = v.InferOutput<typeof serviceOffer>;
/**
 * The resolved edition is left out because `negotiateAuthoredAudio` folds it into the context,
 * which is then the one place to read the edition from.
 */
export type AuthoredAudioCapability = Omit<AuthoredAudioOffer, 'resolvedContentEdition'>;

export interface AuthoredRecordingRequest {
  schema_version: 2;
  policy_revision: string;
  audio_policy: AuthoredAudioPolicy;
  content_scope: string;
  content_edition: string;
  text_sha256: string;
  text: string;
  locale: 'en' | 'hi';
  companion: SelectableCompanion;
  profile: 'warm';
  performance: 'plain';
}

/**
 * A recording of 2,000,001 bytes fails here, before its audio is decoded, and is reported as
 * `content_update_required`, not as `invalid_audio`.
 */
const recordingIdentity = v.object({
  clip_key: boundedText,
  text_sha256: digest,
  locale: v.picklist(['en', 'hi']),
  companion: v.string(),
  voice: boundedText,
  model: boundedText,
  profile: v.string(),
  performance: v.string(),
  format: v.literal('mp3'),
  voice_revision: boundedText,
  content_scope: boundedText,
  content_edition: boundedText,
  audio_sha256: digest,
  bytes: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(2_000_000)),
});
export type AuthoredAudioIdentity = v.InferOutput<typeof recordingIdentity>;

/** What a transport hands back. Its audio and its word times are judged by whoever plays them. */
export interface AuthoredRecordingResponse {
  /**
   * These fields stay unknown so that no transport can pass a value on as checked;
   * `validateAuthoredAudioResponse` has to compare or parse what it relies on.
   */
  policy_applied: unknown;
  policy_revision: unknown;
  generation_performed: unknown;
  status: unknown;
  text: unknown;
  provider: unknown;
  identity?: unknown;
  audio_base64?: unknown;
  timing_status?: unknown;
  words?: unknown;
  prior_generation?: unknown;
}

type RequestHeaders = Record<string, string>;

export interface AuthoredAudioTransport {
  negotiate(context: Readonly<AuthoredAudioContext>, headers: RequestHeaders, signal: AbortSignal): Promise<AuthoredAudioOffer>;
  request(record: Readonly<AuthoredRecordingRequest>, headers: RequestHeaders, signal: AbortSignal): Promise<AuthoredRecordingResponse>;
}

/**
 * Replaced as a whole and not changed in place: running negotiations hold the old object and
 * notice a new binding by comparing references.
 */
let bound: { transport: AuthoredAudioTransport | null; revision: number } = { transport: null, revision: 0 };

/**
 * Binding the same transport again also ends the negotiations in progress, since the object is
 * new. The higher revision goes into the narration cache's key, so clips from before are no longer
 * found.
 */
export function bindAuthoredAudioTransport(transport: AuthoredAudioTransport) {
  bound = { transport, revision: bound.revision + 1 };
}

/**
 * `requireSaved` wins over any wanted policy, even a missing or unknown one. Without it there is
 * no default: the caller has to name a policy or gets `audio_policy_required`.
 */
export function selectAuthoredAudioPolicy(wanted?: string, requireSaved = false): AuthoredAudioPolicy {
  if (requireSaved) return 'saved_only';
  if (!isAudioPolicy(wanted)) throw new AuthoredAudioPolicyError('audio_policy_required');
  return wanted;
}

/** Agrees with the service on the rules for one scope. Good for as long as the caller's signal and the transport live. */
export async function negotiateAuthoredAudio(
  context: AuthoredAudioContext | undefined,
  policy: AuthoredAudioPolicy,
  headers: RequestHeaders,
  signal: AbortSignal,
) {
  // A missing context fails this check just like a malformed one.
  if (!v.is(requestContext, context)) throw new AuthoredAudioPolicyError('audio_policy_unsupported');
  // Taken once, so that the transport in use and the one compared against after each wait are the
  // same.
  const current = bound;
  const assertCurrent = () => {
    if (signal.aborted) throw new AuthoredAudioPolicyError('cancelled');
    if (bound !== current) throw new AuthoredAudioPolicyError('account_changed');
  };
  assertCurrent();
  const { transport, revision } = current;
  if (!transport) throw new AuthoredAudioPolicyError('audio_policy_unsupported');

  const offer = await transport.negotiate({ ...context }, { ...headers }, signal);
  // The wait may have outlasted the signal or the binding. Checking this before the offer makes a
  // cancelled request report `cancelled`, whatever the offer looks like.
  assertCurrent();
  if (!v.is(serviceOffer, offer)) throw new AuthoredAudioPolicyError('audio_policy_unsupported');
  const { resolvedContentEdition, cacheAuthorizationScope, ...rules } = offer;
  // The caller's own edition goes before the one that the service resolved, but either must be in
  // `contentEditions` to pass the next check.
  const contentEdition = context.contentEdition ?? resolvedContentEdition;
  if (!rules.supportedPolicies.includes(policy) || !rules.contentEditions.includes(contentEdition)) {
    throw new AuthoredAudioPolicyError('audio_policy_unsupported');
  }
  // An offer for 'parent/child' lets a context of 'parent/child' use kept clips. For
  // 'parent/other' the field is dropped from the capability, and `getLessonNarration` takes its
  // absence as no permission to look in the cache.
  const mayCache = cacheAuthorizationScope === context.authorizationScope;
  const capability: AuthoredAudioCapability = { ...rules, ...(mayCache && { cacheAuthorizationScope }) };
  return {
    context: { ...context, contentEdition },
    capability,
    revision,
    assertCurrent,
    // Uses the headers and signal of the negotiation and checks on both sides of the wait, so a
    // recording that arrives after an abort or a new binding is thrown away.
    async request(record: AuthoredRecordingRequest) {
      assertCurrent();
      const response = await transport.request({ ...record }, { ...headers }, signal);
      assertCurrent();
      return response;
    },
  };
}
export type AuthoredAudioNegotiation = Awaited<ReturnType<typeof negotiateAuthoredAudio>>;

/**
 * The context must be the one that negotiation returned, because only there is the edition sure to
 * be filled in. The digest is computed from the same text that is sent, which lets the reply's
 * identity be compared with it later.
 */
export const authoredAudioRequest = (
  text: string,
  locale: 'en' | 'hi',
  companion: SelectableCompanion,
  policy: AuthoredAudioPolicy,
  { contentScope, contentEdition }: AuthoredAudioNegotiation['context'],
  { policyRevision }: AuthoredAudioCapability,
): AuthoredRecordingRequest => ({
  schema_version: 2,
  policy_revision: policyRevision,
  audio_policy: policy,
  content_scope: contentScope,
  content_edition: contentEdition,
  text_sha256: sha256Utf8(text),
  text,
  locale,
  companion,
  profile: 'warm',
  performance: 'plain',
});

/**
 * These names are the same in the request and in the identity, so they can be compared by name.
 * The voice revision isn't among them: the request has none, and it is looked up in the
 * capability's list instead.
 */
const echoedIdentity = ['text_sha256', 'locale', 'companion', 'profile', 'performance', 'content_scope', 'content_edition'] as const;

/** Gives the identity that the recording's bytes have to match. */
export function validateAuthoredAudioResponse(
  value: AuthoredRecordingResponse,
  request: AuthoredRecordingRequest,
  { voiceRevisions }: AuthoredAudioCapability,
) {
  const { generation_performed: generationPerformed, status, identity } = value;
  // Each call is written as `return refuse(...)` because TypeScript doesn't treat a bare call of
  // this arrow function as the end of the path; the returns let the later lines rely on the
  // narrowed types.
  const refuse = (code: AudioPolicyErrorCode) => {
    throw new AuthoredAudioPolicyError(code);
  };
  // The policy is judged before the status. A reply that says `missing` but also reports a
  // generation under `saved_only` therefore gives `audio_policy_mismatch`, not
  // `audio_unavailable`.
  if (value.policy_applied !== request.audio_policy || value.policy_revision !== request.policy_revision) return refuse('audio_policy_mismatch');
  if (typeof generationPerformed !== 'boolean') return refuse('audio_policy_mismatch');
  if (request.audio_policy === 'saved_only' && generationPerformed) return refuse('audio_policy_mismatch');
  // Comes before the demand for an identity, since a reply without a recording has none to show.
  if (status === 'missing' || status === 'unavailable') return refuse('audio_unavailable');
  if (status !== 'ready' || value.text !== request.text || value.provider !== 'elevenlabs' || !identity) return refuse('invalid_audio');
  if (!v.is(recordingIdentity, identity) || !voiceRevisions.includes(identity.voice_revision)) return refuse('content_update_required');
  if (echoedIdentity.some((field) => identity[field] !== request[field])) return refuse('content_update_required');
  return { value, identity, generationPerformed };
}
