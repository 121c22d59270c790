import type { AudioSource } from 'expo-audio';
import type { NurseryCompanion, NurseryLanguage } from '../../content/nursery/activity';
import { nurseryClipId } from '../../content/nursery/clips';
import { NURSERY_RECORDINGS } from './nurseryRecordingTable';

/** A packaged line of the nursery activities. The table keeps each under its `nurseryClipId`. */
export interface NurseryRecording {
  source: AudioSource;
  text: string;
  /** Seconds. */
  duration: number;
  companion: NurseryCompanion;
  language: NurseryLanguage;
}

export { NURSERY_RECORDINGS };

/** The clip's key holds the digest of its text, so only the very same words are found. */
export const nurseryRecording = (companion: NurseryCompanion, language: NurseryLanguage, text: string): NurseryRecording | undefined =>
  NURSERY_RECORDINGS[nurseryClipId(companion, language, text)];
