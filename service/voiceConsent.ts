/*
 * Lets a voice call through only for a signed-in family, one of its own children and a consent
 * that still stands, and returns that family. The checks run from who is calling to what was
 * agreed, and the first that fails decides the refusal.
 */
import type { Context } from 'hono';
import type { VoicePurpose } from '../src/account/voiceConsent';
import type { Family } from './families';
import { Refusal } from './refusal';
import type { Service } from './service';
import { signedIn } from './tokens';

/** Whatever hears a child or answers one needs the parent's consent for this very child, purpose and disclosure. */
export function consentingFamily({ store, settings }: Service, c: Context, purposes: readonly VoicePurpose[] = ['tavro_conversation']): Family {
  const { family } = signedIn(store, c.req.header('Authorization'));
  const child = c.req.header('X-Tembari-Child');
  const purpose = purposes.find((one) => one === c.req.header('X-Tembari-Purpose'));
  if (!family.children.some(({ id }) => id === child)) throw new Refusal(400, 'invalid_child', 'Choose your child’s profile first.');
  if (!purpose) throw new Refusal(403, 'invalid_voice_purpose', 'This voice choice covers something else.');

  // Reading practice has a disclosure version of its own; when a version changes, consents given
  // to the earlier one no longer count.
  const version = purpose === 'reading_practice' ? settings.readingVoiceDisclosureVersion : settings.voiceDisclosureVersion;
  const granted = family.consents.find(
    (one) => one.child_id === child && one.purpose === purpose && one.disclosure_version === version && !one.withdrawn_at,
  );
  if (!granted) throw new Refusal(403, 'voice_consent_required', 'Ask a parent to allow this voice first.');
  // The app must also name the consent it relies on, so an outdated id gives 409 even though a
  // valid consent exists.
  const named = c.req.header('X-Tembari-Consent-Id') === granted.id && c.req.header('X-Tembari-Consent-Version') === version;
  if (!named) throw new Refusal(409, 'voice_consent_changed', 'The parent’s voice choice has changed.');
  return family;
}
