/** Who narrates an activity, and which recordings are in the narrator's own voice. */
import { narratorVoice } from '../platform/settings';
import { LEARNING_NARRATOR } from './profileRules';

export const LEARNING_VOICE_POLICY = 'varumi-learning-v1';
export const VARUMI_VOICE_ID = narratorVoice;

/**
 * Weekly activities go to the learning narrator whoever the companion is; elsewhere only rupo and
 * uvi speak for themselves, so tavro in a world is still narrated by pelu.
 */
export const activityNarrator = (companion: string, scope: string) =>
  scope !== 'weekly' && (companion === 'rupo' || companion === 'uvi') ? companion : LEARNING_NARRATOR;

interface Provenance {
  source?: string;
  voiceId?: string;
}

export interface StoryRecording {
  narrator?: string;
  voiceId?: string;
  recording?: { provenance?: Provenance } | null;
  recordingContract?: { recording?: { provenance?: Provenance } | null } | null;
}

export function isVarumiStoryRecording(record: StoryRecording | null | undefined) {
  if (!record || record.narrator !== LEARNING_NARRATOR) return false;
  const contract = record.recordingContract?.recording?.provenance;
  // The recording's own provenance wins; the contract's fills in only when there is none.
  const provenance = record.recording?.provenance ?? contract;
  if (provenance?.source === 'uploaded-human') return false;
  // A missing voice id is let through here, but one that names another voice rules the recording
  // out.
  if ([record.voiceId, provenance?.voiceId].some((voice) => voice !== undefined && voice !== VARUMI_VOICE_ID)) return false;
  // Having no contradiction is not enough: the record or its contract must name the voice.
  return record.voiceId === VARUMI_VOICE_ID || (contract?.source === 'elevenlabs' && contract.voiceId === VARUMI_VOICE_ID);
}

interface SavedStoryAudio {
  audioUri?: string | null;
  audioVoice?: StoryRecording | null;
  narration?: StoryRecording | null;
}

/**
 * When audioVoice is present it alone decides, even if narration would have passed.
 */
export const hasSavedVarumiAudio = ({ audioUri, audioVoice, narration }: SavedStoryAudio) =>
  Boolean(audioUri) && isVarumiStoryRecording(audioVoice ?? narration);
