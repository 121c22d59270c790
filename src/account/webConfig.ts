/** The service's public settings for the hosted sign-in and database. */
import * as v from 'valibot';
import { ApiError } from '../api/ApiError';
import { isSecureAddress } from '../api/secureAddress';

/**
 * A value of the wrong type, such as a number, becomes undefined, so a faulty optional setting
 * doesn't make the whole configuration fail.
 */
const optionalText = v.fallback(v.optional(v.string()), undefined);

/**
 * The switch, address and key are required; a service that isn't enabled fails just like a
 * malformed reply. Unknown fields are let through.
 */
const schema = v.looseObject({
  enabled: v.literal(true),
  url: v.pipe(v.string(), v.url()),
  publishableKey: v.pipe(v.string(), v.nonEmpty()),
  turnstileSiteKey: optionalText,
  voiceConsentRequired: v.fallback(v.optional(v.boolean()), undefined),
  voiceDisclosureVersion: optionalText,
  readingVoiceDisclosureVersion: optionalText,
  privacyContact: optionalText,
});
export type WebConfig = v.InferOutput<typeof schema>;

export function parseWebConfig(reply: unknown): WebConfig {
  const parsed = v.safeParse(schema, reply);
  if (!parsed.success) throw new ApiError('Account services are temporarily unavailable. Please retry.', 503, 'auth_unavailable');
  if (!isSecureAddress(parsed.output.url)) {
    throw new ApiError('Account services returned an invalid secure address.', 503, 'invalid_config');
  }
  // Only the prefix of Supabase's publishable keys is accepted, so a key of another kind stops
  // here and never reaches a client.
  if (!parsed.output.publishableKey.startsWith('sb_publishable_')) {
    throw new ApiError('Account services need a current public client key.', 503, 'invalid_config');
  }
  return parsed.output;
}
