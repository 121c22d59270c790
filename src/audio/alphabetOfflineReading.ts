/*
 * Finds the bundled recording for an alphabet sentence, or undefined if there is none.
 */
import type { AudioSource } from 'expo-audio';
import { alphabetLines } from './alphabetLines';

/**
 * Keyed by the file names, so a new line without a recording fails type checking.
 */
const recordings: Record<(typeof alphabetLines)[number]['file'], AudioSource> = {
  'en-bird': require('../../assets/audio/alphabet/en-bird.mp3'),
  'en-fish': require('../../assets/audio/alphabet/en-fish.mp3'),
  'hi-bird': require('../../assets/audio/alphabet/hi-bird.mp3'),
  'hi-fish': require('../../assets/audio/alphabet/hi-fish.mp3'),
};

/**
 * The text must match exactly, but "en-IN" finds "en".
 */
export function alphabetOfflineReading(text: string, language: string): AudioSource | undefined {
  const line = alphabetLines.find((candidate) => candidate.text === text && language.startsWith(candidate.language));
  return line && recordings[line.file];
}
