import { createSpeaker, type Tone } from '../../../lib/page/speaker';
import { danceClips, objectClips, pickerNotes } from '../sounds';

interface Parts {
  /** Recordings by name, as Base64 texts. */
  clips: Readonly<Record<string, string>>;
  muted: boolean;
  isActive(): boolean;
}

const pickerStep = 0.29;
const halfTones = (steps: number) => 2 ** (steps / 12);

/** Toys with a voice of their own, above the sound of what they are made of. */
const note = (wave: Tone['wave'], from: number, to: number, lasts: number, level: number, after: number): Tone => ({ wave, pitch: [from, to], lasts, level, after, swells: 0.009 });
const horn = (pitch: number) => [note('triangle', pitch, pitch, 0.14, 0.06, 0.04), note('triangle', 1.25 * pitch, 1.25 * pitch, 0.18, 0.055, 0.24)];
const bounce = [note('sine', 310, 160, 0.12, 0.065, 0), note('sine', 370, 190, 0.08, 0.042, 0.28)];
const toyNotes: Readonly<Record<string, readonly Tone[]>> = { bus: horn(246.94), auto: horn(329.63), ball: bounce, marble: bounce };

/** All that is heard on the street. */
export function createSoundDesk({ clips, muted, isActive }: Parts) {
  const { wake, warm, play, strike, voices, hush, isAwake, now, suspend } = createSpeaker({ recordings: clips, mayHear: () => !muted && isActive(), volume: 0.83 });
  let tuneStep = 0;
  let nextStepAt = 0;

  const foley = (name: string, volume: number, after = 0) => void play(name, { volume, after });

  /** Speaks alone: whatever was being said breaks off, and with it what was to follow. */
  function speak(name: string, ended?: () => void) {
    hush('speech');
    play(name, { group: 'speech', volume: 0.95, ended });
  }

  const playTune = (name: string, steps: number, volume: number) => void play(name, { group: 'tune', volume, rate: halfTones(steps) });

  return {
    /** Called in every touch: outside the app nothing may sound before. */
    unlock() {
      wake();
      warm(danceClips);
    },
    letter: (letter: string) => speak(`letter-${letter}`),
    /** Three notes crown the word; `crowned` tells when they begin. */
    word: (word: string, crowned: () => void) =>
      speak(`en-${word}`, () => {
        foley('dance-1', 0.28);
        foley('dance-2', 0.29, 0.18);
        foley('dance-3', 0.26, 0.38);
        crowned();
      }),
    echo: (letter: string, index: number) => speak(`letter-${letter}`, () => foley(danceClips[1 + (index % 3)]!, 0.28)),
    beat: (letter: number, beat: number) => foley(danceClips[beat && 1 + ((beat - 1 + letter) % 3)]!, voices('speech').length ? 0.13 : 0.32),
    object: (word: string) => foley(objectClips.get(word)!, 0.33),
    touchedToy(word: string) {
      hush('toy');
      play(objectClips.get(word)!, { group: 'toy', volume: 0.46, began: () => void strike(toyNotes[word] ?? []) });
    },
    /** The next step of the tune, once it is due. */
    playPickerBeat() {
      if (!isAwake() || now() < nextStepAt) return;
      nextStepAt = now() + pickerStep;
      const steps = pickerNotes[tuneStep % pickerNotes.length]!;
      const isHeavy = tuneStep % 4 === 0;
      tuneStep += 1;
      if (steps !== null) playTune('dance-1', steps, isHeavy ? 0.24 : 0.18);
      if (isHeavy) playTune('dance-0', -2, 0.12);
    },
    stopTune: () => hush('tune'),
    suspend,
  };
}
