/*
 * Plays the harbour's named sounds and single tones through one speaker, waking it before each
 * strike and turning the compact tone tuples into the named fields it takes.
 */
import { createSpeaker } from '../../../lib/page/speaker';
import { SOUNDS, type SoundName, type Tone } from '../sounds';

/** The harbour's own sounds. */
export function createSoundbox(mayHear: () => boolean) {
  const { wake, strike, suspend } = createSpeaker({ mayHear });

  function play(tones: readonly Tone[]) {
    wake();
    strike(tones.map(([pitch, after, lasts, wave, level]) => ({ pitch, after, lasts, wave, level })));
  }
  return {
    wake,
    tone: (tone: Tone) => play([tone]),
    sound: (name: SoundName) => play(SOUNDS[name]),
    suspend,
  };
}
