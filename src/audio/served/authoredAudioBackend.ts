/** Carries the requests for recorded sentences to the app's service. */
import * as v from 'valibot';
import { ApiError } from '../../api/ApiError';
import { authorizedRequest, type RequestOptions } from '../../api/client';
import { SELECTABLE_COMPANIONS } from '../../lib/companionIds';
import { digest } from '../../lib/recordingIdentity';
import {
  AUTHORED_AUDIO_CAPABILITY,
  AuthoredAudioPolicyError,
  bindAuthoredAudioTransport,
  contentScopes,
  isAudioPolicy,
  type AuthoredAudioTransport,
  type AuthoredRecordingRequest,
} from './authoredAudio';

export const LEARNING_CAPABILITIES_PATH = '/api/learning/v2/capabilities';
export const AUTHORED_RECORDING_PATH = '/api/learning/v2/recording';

/**
 * Counts policy revisions. Beyond four, `negotiate` drops the one that was added first, and a
 * request that still names it is refused with `content_update_required`.
 */
const rememberedCapabilities = 4;

/**
 * One to 120 characters without control characters, so an empty voice or model name doesn't pass.
 */
const shortText = v.pipe(v.string(), v.regex(/^[^\u0000-\u001f\u007f]{1,120}$/));
/**
 * Only the boolean `true` opens a catalogue. With the string 'true' the row fails, and `goodRows`
 * leaves that catalogue out.
 */
const catalog = v.object({ available: v.literal(true), edition: digest });

/** The rows of a record that are in order; a service may list companions and catalogues that this app doesn't know. */
const goodRows = <Key extends string, Schema extends v.GenericSchema>(rows: Record<string, unknown>, keys: readonly Key[], schema: Schema) =>
  new Map<string, v.InferOutput<Schema>>(
    keys.flatMap((key) => {
      // Each row is parsed on its own, so a bad or absent one costs only itself and not the whole
      // reply. Keys that the app doesn't list are not even looked at.
      const row = v.safeParse(schema, rows[key]);
      return row.success ? [[key, row.output] as const] : [];
    }),
  );

/**
 * Voices and catalogues are taken as unknown values first and sorted out by `goodRows`, which
 * keeps one odd row from failing everything. Policies are filtered before the check for
 * `saved_only`: an unknown name such as 'tomorrow' is dropped, but a list without `saved_only`
 * fails the reply. The text limit must be exactly 340; 341 is refused too, because the service
 * would then count by another rule than the app.
 */
const capabilitiesReply = v.object({
  schema_version: v.literal('learning_capabilities.v2'),
  audio: v.pipe(
    v.object({
      schema_version: v.literal(AUTHORED_AUDIO_CAPABILITY),
      policy_revision: digest,
      format: v.literal('mp3_44100_128'),
      voice_revision: shortText,
      model_id: shortText,
      voices: v.record(v.string(), v.unknown()),
      catalogs: v.record(v.string(), v.unknown()),
      supported_policies: v.pipe(
        v.array(v.unknown()),
        v.transform((policies) => policies.filter(isAudioPolicy)),
        v.includes('saved_only'),
      ),
      max_text_characters: v.literal(340),
    }),
    v.transform((audio) => ({
      policies: audio.supported_policies,
      revision: audio.voice_revision,
      model: audio.model_id,
      voices: goodRows(audio.voices, SELECTABLE_COMPANIONS, shortText),
      catalogs: goodRows(audio.catalogs, contentScopes, catalog),
      policyRevision: audio.policy_revision,
    })),
  ),
});
type AudioCapabilityRecord = v.InferOutput<typeof capabilitiesReply>['audio'];

/**
 * Only two fields are parsed here. The loose object leaves the others readable as unknown, and
 * `request` compares them by name with what was sent.
 */
const recordingReply = v.looseObject({ generation_performed: v.boolean(), clip_key: digest });

const log = (event: object) => console.info('[Tembari authored audio]', JSON.stringify(event));

/**
 * Cut to 80 characters because the name comes from the reply and goes into the log.
 */
const schemaName = (record: unknown, absent: string) =>
  typeof record === 'object' && record !== null && !Array.isArray(record)
    ? String((record as { schema_version?: unknown }).schema_version || 'missing').slice(0, 80)
    : absent;

/**
 * On failure the log gets just the two schema names, which is enough to tell an older or newer
 * contract from a reply that is no object at all.
 */
function parseCapabilities(reply: unknown): AudioCapabilityRecord {
  const parsed = v.safeParse(capabilitiesReply, reply);
  if (parsed.success) return parsed.output.audio;
  log({
    event: 'capability_contract_unsupported',
    schema: schemaName(reply, 'non-object'),
    audioSchema: schemaName((reply as { audio?: unknown } | null)?.audio, 'missing'),
  });
  throw new AuthoredAudioPolicyError('audio_policy_unsupported');
}

/** Failures that concern the family's sign-in reach the caller; the rest only means that there are no recordings now. */
const concernsAccount = (error: unknown): error is ApiError =>
  error instanceof ApiError &&
  (error.status === 401 || error.status === 403 || ['account_changed', 'signed_out', 'cancelled'].includes(error.code));

/**
 * Voice, voice revision and model come from the remembered capability, not from the record.
 * `request` also uses this body as the list of values that the reply has to repeat, so a field
 * added here must be echoed by the service.
 */
const recordingBody = (record: AuthoredRecordingRequest, { revision, model }: AudioCapabilityRecord, voice: string) => ({
  schema_version: AUTHORED_AUDIO_CAPABILITY,
  policy_revision: record.policy_revision,
  audio_policy: record.audio_policy,
  content_scope: record.content_scope,
  content_edition: record.content_edition,
  text: record.text,
  text_sha256: record.text_sha256,
  language: record.locale,
  companion: record.companion,
  voice_id: voice,
  voice_revision: revision,
  model_id: model,
  format: 'mp3_44100_128',
  profile: record.profile,
  performance: record.performance,
});
export type RecordingRequestBody = ReturnType<typeof recordingBody>;

export function createAuthoredAudioBackendTransport(
  send: (path: string, options: RequestOptions) => Promise<unknown> = authorizedRequest,
): AuthoredAudioTransport {
  // Filled by `negotiate` and read by `request`, with the policy revision as key. A request works
  // only after a negotiation on this same transport has stored its revision.
  const capabilities = new Map<string, AudioCapabilityRecord>();

  return {
    async negotiate({ contentScope, contentEdition }, headers, signal) {
      if (!contentScopes.some((scope) => scope === contentScope)) throw new AuthoredAudioPolicyError('audio_policy_unsupported');
      // An abort is reported as `cancelled` whatever error it caused. After that, sign-in failures
      // pass through unchanged, so a 403 keeps its own code, while a timeout becomes
      // `audio_policy_unsupported`.
      const reply = await send(LEARNING_CAPABILITIES_PATH, { headers: { ...headers }, signal }).catch((error: unknown) => {
        const { status, code } = error instanceof ApiError ? error : { status: 0, code: 'network' };
        log({ event: 'capability_request_failed', status, code });
        if (signal.aborted) throw new AuthoredAudioPolicyError('cancelled');
        throw concernsAccount(error) ? error : new AuthoredAudioPolicyError('audio_policy_unsupported');
      });
      const capability = parseCapabilities(reply);
      const edition = capability.catalogs.get(contentScope)?.edition;
      // The edition is missing when the catalogue's row was dropped as malformed or closed. A
      // caller that insists on another edition gets the same code.
      if (!edition || (contentEdition !== undefined && contentEdition !== edition)) {
        throw new AuthoredAudioPolicyError('content_update_required');
      }
      capabilities.set(capability.policyRevision, capability);
      // A map is walked in the order of insertion and allows deletion on the way, so this removes
      // from the front until four are left. Storing a known revision again replaces its record but
      // keeps its place.
      for (const oldest of capabilities.keys()) if (capabilities.size > rememberedCapabilities) capabilities.delete(oldest);
      // No family is named for caching, so a negotiation through this transport alone leads to no
      // cache lookups.
      return {
        capability: AUTHORED_AUDIO_CAPABILITY,
        policyRevision: capability.policyRevision,
        supportedPolicies: capability.policies,
        contentEditions: [edition],
        resolvedContentEdition: edition,
        voiceRevisions: [capability.revision],
      };
    },

    async request(record, headers, signal) {
      const capability = capabilities.get(record.policy_revision);
      const voice = capability?.voices.get(record.companion);
      // An unknown revision makes the first test true, so the later ones can count on a
      // capability. The edition is compared again because the same policy revision may have been
      // stored anew with another edition since the negotiation.
      if (
        !capability?.policies.includes(record.audio_policy) ||
        voice === undefined ||
        capability.catalogs.get(record.content_scope)?.edition !== record.content_edition
      ) {
        throw new AuthoredAudioPolicyError('content_update_required');
      }
      const body = recordingBody(record, capability, voice);
      // The wait is longer where the service may have to speak the sentence first: 75 seconds
      // against 20 for saved recordings. Errors of this call reach the caller as they are.
      const reply = await send(AUTHORED_RECORDING_PATH, {
        method: 'POST',
        timeoutMs: record.audio_policy === 'saved_first_dynamic' ? 75_000 : 20_000,
        json: body,
        headers: { ...headers },
        signal,
      });

      // The service repeats two fields under other names: `audio_policy` as `policy_applied` and
      // `content_edition` as `catalog_edition`. The rest must come back under the same name with
      // the same value.
      const { audio_policy, content_edition, ...same } = body;
      const echo = Object.entries({ ...same, policy_applied: audio_policy, catalog_edition: content_edition });
      // The schema check has to come first, as it makes sure that the reply is an object before
      // its fields are read.
      if (!v.is(recordingReply, reply) || echo.some(([field, value]) => reply[field] !== value)) {
        throw new AuthoredAudioPolicyError('audio_identity_mismatch');
      }
      // The reply is spread first so that the values set below it win over fields of the same
      // name.
      const response = {
        ...reply,
        provider: 'elevenlabs',
        policy_applied: audio_policy,
        policy_revision: body.policy_revision,
        status: reply.status,
        text: body.text,
      };
      // Without a recording there is nothing to identify. `validateAuthoredAudioResponse` turns a
      // status such as `missing` into its error.
      if (reply.status !== 'ready') return response;
      // Word positions must count UTF-16 units, as JavaScript strings do; otherwise they would
      // point at the wrong characters in texts with characters outside the basic plane.
      if ((reply.source !== 'saved_local' && reply.source !== 'saved_remote') || reply.timing_offsets !== 'utf-16') {
        throw new AuthoredAudioPolicyError('invalid_audio');
      }
      // Most values were proven equal by the echo. `audio_sha256` and `bytes` come straight from
      // the reply and are parsed only in `validateAuthoredAudioResponse`.
      return {
        ...response,
        identity: {
          clip_key: reply.clip_key,
          text_sha256: body.text_sha256,
          locale: body.language,
          companion: body.companion,
          voice,
          model: body.model_id,
          profile: body.profile,
          performance: body.performance,
          format: 'mp3',
          voice_revision: body.voice_revision,
          content_scope: body.content_scope,
          content_edition,
          audio_sha256: reply.audio_sha256,
          bytes: reply.bytes,
        },
      };
    },
  };
}

/** Until this has run, no companion can fetch a voice. */
export const installAuthoredAudioBackend = () => bindAuthoredAudioTransport(createAuthoredAudioBackendTransport());
