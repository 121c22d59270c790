import { renderSound } from '../../../lib/page/soundRecipe';
import { sounds, type Sound } from '../sounds';

const rate = 22_050;
const knockSeconds = 0.11;

/** Short sounds that answer a touch. Where there is no audio the toys are silent. */
export function createSoundbox() {
  let context: AudioContext | undefined;
  const buffers = new Map<string, AudioBuffer>();

  function buffer(name: string, render: () => Float32Array) {
    const known = buffers.get(name);
    if (known) return known;
    const samples = render();
    const made = new AudioBuffer({ length: samples.length, sampleRate: rate });
    made.getChannelData(0).set(samples);
    buffers.set(name, made);
    return made;
  }

  function start(name: string, render: () => Float32Array, after: number, ...through: AudioNode[]) {
    const source = new AudioBufferSourceNode(context!, { buffer: buffer(name, render) });
    [...through, context!.destination].reduce<AudioNode>((from, to) => from.connect(to), source);
    source.start(context!.currentTime + after);
  }

  return {
    /** Called in a touch: a browser lets nothing sound before. */
    knock(hertz: number) {
      try {
        context ??= new AudioContext();
        void context.resume().catch(() => {});
        const fade = () => Float32Array.from({ length: Math.round(knockSeconds * rate) }, (_, index) => (Math.random() * 2 - 1) * Math.exp(-index / (knockSeconds * rate * 0.12)));
        start('knock', fade, 0, new BiquadFilterNode(context, { type: 'bandpass', frequency: hertz }), new GainNode(context, { gain: 0.28 }));
      } catch {
        context = undefined;
      }
    },
    play(sound: Sound, after = 0) {
      if (context) start(sound, () => renderSound(sounds[sound], rate), after / 1000);
    },
  };
}

export type Soundbox = ReturnType<typeof createSoundbox>;
