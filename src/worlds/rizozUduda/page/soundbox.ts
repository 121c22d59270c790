import { bytesOf, heardPart, type HeardClip } from '../../../lib/page/clips';
import type { Sound } from '../sounds';

const knockRate = 22_050;
const knockSeconds = 0.11;

/** A short burst of noise, for a filter to give it the sound of its material. */
function knockNoise() {
  const buffer = new AudioBuffer({ length: Math.round(knockSeconds * knockRate), sampleRate: knockRate });
  const fades = buffer.length * 0.12;
  buffer.getChannelData(0).forEach((_, index, samples) => (samples[index] = (Math.random() * 2 - 1) * Math.exp(-index / fades)));
  return buffer;
}

/** Short sounds that answer a touch. Where there is no audio the toys are silent. `recordings` are Base64 texts. */
export function createSoundbox(recordings: Readonly<Partial<Record<Sound, string>>>) {
  let context: AudioContext | undefined;
  let noise: AudioBuffer | undefined;
  const clips = new Map<string, Promise<HeardClip | undefined>>();

  function open() {
    const opened = new AudioContext();
    for (const [name, text] of Object.entries(recordings)) {
      clips.set(name, opened.decodeAudioData(bytesOf(text)).then(heardPart).catch(() => undefined));
    }
    return opened;
  }

  return {
    /** Called in a touch: a browser lets nothing sound before. */
    knock(hertz: number) {
      try {
        context ??= open();
        void context.resume().catch(() => {});
        const source = new AudioBufferSourceNode(context, { buffer: (noise ??= knockNoise()) });
        source.connect(new BiquadFilterNode(context, { type: 'bandpass', frequency: hertz })).connect(new GainNode(context, { gain: 0.28 })).connect(context.destination);
        source.start();
      } catch {
        context = undefined;
      }
    },
    /** Begins after so many milliseconds. */
    play(sound: Sound, after = 0) {
      if (!context) return;
      const sounding = context;
      const start = sounding.currentTime + after / 1000;
      // The first touch has only just begun to read them.
      void clips.get(sound)?.then((clip) => {
        if (!clip) return;
        const source = new AudioBufferSourceNode(sounding, { buffer: clip.buffer });
        source.connect(sounding.destination);
        source.start(start, clip.from);
      });
    },
  };
}

export type Soundbox = ReturnType<typeof createSoundbox>;
