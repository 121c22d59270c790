import type { AudioSource } from 'expo-audio';
import { objectSoundKind, type SoundKind } from './objectSounds';
import { useShortSounds } from './useShortSounds';

const files: Record<SoundKind, AudioSource> = {
  tap: require('../../../assets/sounds/tap.wav'),
  seed: require('../../../assets/sounds/seed.wav'),
  flower: require('../../../assets/sounds/flower.wav'),
  bird: require('../../../assets/sounds/bird.wav'),
  wood: require('../../../assets/sounds/wood.wav'),
  water: require('../../../assets/sounds/water.wav'),
};

/** Gives things on a screen their sound: `play` takes a thing's name or emoji and tells whether it sounds. */
export function useObjectSound() {
  const { play } = useShortSounds(files);
  return { play: (name: string) => play(objectSoundKind(name)) };
}
