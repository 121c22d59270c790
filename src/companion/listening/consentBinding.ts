/** One exchange with a child's voice stays on one consent: the headers that prove it are the same at every step. */
import type { VoiceConsentHeaders } from '../../account/voiceConsent';
import { ApiError } from '../../api/ApiError';

const forms = {
  'X-Tembari-Child': /^[A-Za-z0-9-]{1,128}$/,
  'X-Tembari-Purpose': /^(tavro_conversation|reading_practice)$/,
  'X-Tembari-Consent-Id': /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i,
  'X-Tembari-Consent-Version': /^[\x21-\x7e]{1,128}$/,
} satisfies Record<keyof VoiceConsentHeaders, RegExp>;
const names = Object.keys(forms) as (keyof typeof forms)[];

function checked(headers: Readonly<Record<string, string>>): VoiceConsentHeaders {
  // Sent together, two spellings of one name would become one header with both values.
  const twice = Object.keys(headers).some((key) => names.some((name) => name !== key && name.toLowerCase() === key.toLowerCase()));
  if (twice || !names.every((name) => forms[name].test(headers[name] ?? ''))) {
    throw new ApiError('Your voice choice could not be checked. Tap to start again.', 503, 'consent_unavailable');
  }
  const kept = Object.fromEntries(names.map((name) => [name, headers[name]!])) as VoiceConsentHeaders;
  return Object.freeze({ ...kept, 'X-Tembari-Consent-Id': kept['X-Tembari-Consent-Id'].toLowerCase() });
}

/** The headers that were just read, if they are those that this exchange began with. */
export function assertVoiceConsentBinding(bound: VoiceConsentHeaders | undefined, current: Readonly<Record<string, string>>) {
  const now = checked(current);
  const before = bound && checked(bound);
  if (before && names.some((name) => before[name] !== now[name])) {
    throw new ApiError('Your voice choice changed. Tap to start a new turn.', 409, 'voice_consent_changed');
  }
  return now;
}
