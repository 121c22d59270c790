import { createSpeaker } from '../../../lib/page/speaker';
import type { Sound } from '../sounds';

/** Short sounds that answer a touch. `recordings` are Base64 texts. */
export function createSoundbox(recordings: Readonly<Partial<Record<Sound, string>>>) {
  const speaker = createSpeaker({ recordings, mayHear: () => true });
  return {
    /** Called in a touch. A knock sounds of its material by where its noise lies. */
    knock(hertz: number) {
      speaker.wake();
      speaker.warm(Object.keys(recordings) as Sound[]);
      speaker.strike([{ wave: 'noise', pitch: hertz, lasts: 0.11, level: 0.28, swells: 0.001 }]);
    },
    /** Begins after so many milliseconds. */
    play: (sound: Sound, after = 0) => void speaker.play(sound, { after: after / 1000 }),
  };
}

export type Soundbox = ReturnType<typeof createSoundbox>;
