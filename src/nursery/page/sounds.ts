/** The page's own sounds: soft notes and poured water. */
import { renderSound, type Note, type SoundRecipe } from '../../lib/page/soundRecipe';

const drops: Note[] = Array.from({ length: 16 }, (_, drop) => ({
  at: 0.08 + drop * 0.055,
  play: 'bubble',
  pitch: [520 + ((drop * 7) % 5) * 130, 900 + ((drop * 11) % 7) * 120],
  lasts: 0.07,
  volume: 0.35,
}));

const pouring: SoundRecipe = {
  seconds: 1.2,
  loudness: 0.5,
  room: 0.1,
  notes: [{ at: 0, play: 'air', pitch: [2600, 1900], lasts: 1.1, volume: 0.5 }, ...drops],
};

/** A browser lets a page sound only after a touch, so the audio context is made for the first sound. */
export function createSounds(onSilent: () => void) {
  let context: AudioContext | undefined;
  let water: AudioBuffer | undefined;
  let flowing: AudioBufferSourceNode | undefined;

  function ready() {
    context ??= new AudioContext();
    void context.resume().catch(onSilent);
    return context;
  }

  return {
    tone(pitch: number, seconds = 0.35) {
      try {
        const audio = ready();
        const volume = audio.createGain();
        volume.gain.setValueAtTime(0.16, audio.currentTime);
        volume.gain.exponentialRampToValueAtTime(0.001, audio.currentTime + seconds);
        const note = audio.createOscillator();
        note.frequency.value = pitch;
        note.connect(volume).connect(audio.destination);
        note.start();
        note.stop(audio.currentTime + seconds);
      } catch {
        onSilent();
      }
    },
    pour() {
      try {
        const audio = ready();
        if (!water) {
          const samples = renderSound(pouring, audio.sampleRate);
          water = audio.createBuffer(1, samples.length, audio.sampleRate);
          water.getChannelData(0).set(samples);
        }
        flowing?.stop();
        flowing = audio.createBufferSource();
        flowing.buffer = water;
        flowing.connect(audio.destination);
        flowing.start();
      } catch {
        // The plant drinks all the same.
      }
    },
    pause() {
      flowing?.stop();
      flowing = undefined;
      void context?.suspend().catch(() => {});
    },
  };
}
