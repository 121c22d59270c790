/*
 * Keeps the wording a parent reads before allowing a voice use, and works out whether the service
 * offers that use at present. Each entry names the config field that carries its disclosure
 * version. offeredDisclosure follows that name into the loaded config and gives back the version
 * found there, or null.
 */
import type { VoicePurpose } from '../../account/voiceConsent';
import type { WebConfig } from '../../account/webConfig';

interface PurposeTexts {
  icon: string;
  title: string;
  /**
   * The name of a config field, not a version. The compiler rejects a misspelt name but accepts
   * any field of WebConfig, so the type of its value has to be tested when it is read.
   */
  disclosure: keyof WebConfig;
  about: string;
  data: string;
  scope: string;
  attestation: string;
}

/** What a parent agrees to, in the words of the published disclosures: a new wording needs a new version. */
export const voicePurposes: Readonly<Record<VoicePurpose, PurposeTexts>> = {
  tavro_conversation: {
    icon: '🎙️',
    title: 'Companion voice & chat',
    disclosure: 'voiceDisclosureVersion',
    about:
      'Your companion is an AI learning tool with a synthetic voice. AI replies can be mistaken, so a grown-up should help with important questions.',
    data: 'Short microphone recordings go to Groq for speech recognition. Your question and recent conversation go to Groq to make a reply. Reply text may go to ElevenLabs for speech. Tembari does not save recordings or transcripts in your child’s profile.',
    scope:
      'This choice is separate from saving progress and your device’s microphone permission. It stays saved until you change it here. A conversation can listen again after the companion replies; tap Stop whenever you want to finish.',
    attestation: 'I am this child’s parent or guardian and choose to enable companion voice and chat with the processing described above.',
  },
  reading_practice: {
    icon: '📖',
    title: 'Reading practice voice',
    disclosure: 'readingVoiceDisclosureVersion',
    about:
      'Choose whether your child may read aloud into the microphone. Speech recognition can be mistaken; a grown-up can always read together without recording.',
    data: 'Short reading recordings go to Groq for speech recognition. The app compares the heard words with the shown line as reading guidance, not a pronunciation score. Tembari does not save these recordings or transcripts in your child’s profile.',
    scope:
      'Reading practice has its own choice, separate from companion chat, saving progress and your device’s microphone permission. Each reading turn starts when your child chooses it and can be stopped at any time.',
    attestation: 'I am this child’s parent or guardian and choose to enable reading practice voice with the processing described above.',
  },
};

/** The disclosure that a choice is made under, or null while the service doesn’t offer the purpose. */
export function offeredDisclosure(config: WebConfig | null, purpose: VoicePurpose) {
  // While no config is loaded, version is undefined and the answer is null.
  const version = config?.[voicePurposes[purpose].disclosure];
  // The flag must be exactly true, and a version of blanks counts as none. The version is returned
  // untrimmed: ' v2 ' stays ' v2 '.
  return config?.voiceConsentRequired === true && typeof version === 'string' && version.trim() ? version : null;
}
