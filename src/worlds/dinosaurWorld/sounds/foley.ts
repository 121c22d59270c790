/** Sounds of things that meet: where they happen, how hard, and never three times alike. */
interface Note {
  wave: OscillatorType | 'noise';
  delay: number;
  lasts: number;
  from: number;
  to: number;
  level: number;
  attack: number;
}

const note = (wave: Note['wave'], delay: number, lasts: number, from: number, to: number, level: number, attack = 0.009): Note => ({ wave, delay, lasts, from, to, level, attack });

export const FOLEY = {
  stamp: [note('noise', 0, 0.16, 380, 160, 0.17), note('triangle', 0.008, 0.17, 123, 61, 0.115)],
  fern: [note('noise', 0, 0.19, 2300, 3700, 0.16, 0.035), note('noise', 0.085, 0.2, 4100, 1900, 0.1, 0.025)],
  pebble: [note('triangle', 0, 0.068, 790, 450, 0.1), note('noise', 0.011, 0.08, 2200, 1150, 0.07)],
  plip: [note('sine', 0, 0.12, 630, 255, 0.12), note('noise', 0, 0.15, 3250, 1900, 0.07), note('sine', 0.12, 0.08, 820, 550, 0.045)],
  plunk: [
    note('noise', 0, 0.36, 1400, 720, 0.24), note('sine', 0, 0.24, 225, 80, 0.16),
    note('sine', 0.13, 0.11, 500, 330, 0.08), note('sine', 0.23, 0.1, 730, 460, 0.045),
  ],
  sand: [note('noise', 0, 0.27, 1100, 2450, 0.14, 0.065)],
} as const satisfies Record<string, readonly Note[]>;

export type FoleyName = keyof typeof FOLEY;

const speeds = [0.98, 1.055, 0.94];
const mostAtOnce = 8;

interface Options {
  strength?: number;
  pan?: number;
  gain?: number;
  pitch?: number;
  output?: AudioNode;
}

function noiseOf(audio: BaseAudioContext) {
  const buffer = audio.createBuffer(1, audio.sampleRate, audio.sampleRate);
  const samples = buffer.getChannelData(0);
  for (let index = 0; index < samples.length; index++) samples[index] = 2 * Math.random() - 1;
  return buffer;
}

export function createFoley() {
  const plays = new Map<FoleyName, number>();
  const stages = new WeakMap<BaseAudioContext, { sounding: number; noise: AudioBuffer }>();

  return {
    play(audio: AudioContext | undefined, name: FoleyName, { strength = 1, pan = 0, gain = 1, pitch = 1, output = audio?.destination }: Options = {}) {
      if (!audio || !output || audio.state !== 'running' || gain <= 0.015) return;
      const stage = stages.get(audio) ?? { sounding: 0, noise: noiseOf(audio) };
      stages.set(audio, stage);
      if (stage.sounding >= mostAtOnce) return;
      const count = plays.get(name) ?? 0;
      plays.set(name, count + 1);
      const speed = speeds[count % speeds.length]! * pitch;

      const master = new GainNode(audio, { gain: Math.min(1, gain) * Math.min(1.3, Math.max(0.24, strength)) });
      const panner = 'createStereoPanner' in audio ? new StereoPannerNode(audio, { pan: Math.min(0.82, Math.max(-0.82, pan)) }) : undefined;
      if (panner) master.connect(panner).connect(output);
      else master.connect(output);
      stage.sounding += 1;
      let left = FOLEY[name].length;
      for (const { wave, delay, lasts, from, to, level, attack } of FOLEY[name]) {
        const start = audio.currentTime + delay;
        const volume = new GainNode(audio, { gain: 0.0001 });
        volume.gain.setValueAtTime(0.0001, start);
        volume.gain.exponentialRampToValueAtTime(level, start + attack);
        volume.gain.exponentialRampToValueAtTime(0.0001, start + lasts);
        const glide = (hertz: AudioParam) => {
          hertz.setValueAtTime(from * speed, start);
          hertz.exponentialRampToValueAtTime(to * speed, start + lasts);
        };
        let source: AudioScheduledSourceNode;
        if (wave === 'noise') {
          const noise = new AudioBufferSourceNode(audio, { buffer: stage.noise, loop: true });
          const filter = new BiquadFilterNode(audio, { type: 'bandpass', Q: 0.78 });
          glide(filter.frequency);
          noise.connect(filter).connect(volume);
          noise.start(start, 0.25 * Math.random());
          source = noise;
        } else {
          const tone = new OscillatorNode(audio, { type: wave });
          glide(tone.frequency);
          tone.connect(volume);
          tone.start(start);
          source = tone;
        }
        volume.connect(master);
        source.stop(start + lasts + 0.005);
        source.onended = () => {
          volume.disconnect();
          left -= 1;
          if (left) return;
          stage.sounding -= 1;
          master.disconnect();
          panner?.disconnect();
        };
      }
    },
  };
}
