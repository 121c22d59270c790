export type VoicePurpose = 'tavro_conversation' | 'reading_practice';
export type VoiceConsent = { active: false } | { active: true; grantId: string; disclosureVersion: string };

/** What every request with a child's voice carries. */
export interface VoiceConsentHeaders extends Record<string, string> {
  'X-Tembari-Child': string;
  'X-Tembari-Purpose': VoicePurpose;
  'X-Tembari-Consent-Id': string;
  'X-Tembari-Consent-Version': string;
}
