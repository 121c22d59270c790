import type { AudioSource } from 'expo-audio';
import { ALPHABET_RECORDINGS } from './alphabetRecordingTable';

/** The packaged recording of exactly this sentence. */
export const alphabetOfflineReading = (text: string, language: string): AudioSource | undefined =>
  ALPHABET_RECORDINGS[language.startsWith('hi') ? 'hi' : 'en'][text];
