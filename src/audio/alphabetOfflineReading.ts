import type { AudioSource } from 'expo-audio';

type Readings = Readonly<Record<string, AudioSource>>;

/** Alphabet sentences that can be heard without the service and without a voice on the device. */
const english: Readings = {
  'A bird builds a nest.': require('../../assets/audio/alphabet/en-bird.mp3'),
  'A fish swims in water.': require('../../assets/audio/alphabet/en-fish.mp3'),
};
const hindi: Readings = {
  'चिड़िया घोंसला बनाती है।': require('../../assets/audio/alphabet/hi-bird.mp3'),
  'मछली पानी में तैरती है।': require('../../assets/audio/alphabet/hi-fish.mp3'),
};

export const alphabetOfflineReading = (text: string, language: string): AudioSource | undefined =>
  (language.startsWith('hi') ? hindi : english)[text];
