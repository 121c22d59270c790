/** Recordings whose text, voice and bytes are proven before anything sounds. */
import type { CompanionId } from '../../content/companions';
import type { WorkbookLanguage } from '../../content/workbook/narration';

export interface WorkbookClip {
  /** The MP3. */
  bytes: Uint8Array;
  text: string;
  language: WorkbookLanguage;
  companion: CompanionId;
  workbookEdition: string;
  recordingEdition: string;
  /** The voice and its settings. */
  voiceRevision: string;
  provider: 'elevenlabs';
  audioSha256: string;
  textSha256: string;
  source: 'saved';
  /** Made for this very request. */
  generationPerformed: boolean;
}

/** One or two clips that are heard as one thing said. */
export interface WorkbookSequence {
  revision: string;
  text: string;
  textSha256: string;
  language: WorkbookLanguage;
  companion: CompanionId;
  voiceRevision: string;
  workbookEdition: string;
  recordingEdition: string;
  segments: readonly WorkbookClip[];
  /** The seal over all of the above. */
  sequenceSha256: string;
}
