import { clamp } from '../../../lib/clamp';
import { distance, type Point } from '../land/bounds';
import { VENT } from '../land/ridge';
import { wetness } from '../land/wetness';
import type { Eye, Senses } from '../rules/world';
import { createCalls } from './calls';
import { createFoley, type FoleyName } from './foley';
import { drips, gestureParts, type Gesture, type NoisePart, type TonePart } from './gestures';

declare global {
  interface Window {
    webkitAudioContext?: typeof AudioContext;
  }
}

interface Parts {
  recording: string;
  eye: Eye;
  /** Not muted, in the foreground and seen. */
  mayHear(): boolean;
  /** Frames are drawn, too: no guide covers the land. */
  mayCall(): boolean;
}

const layers = [
  { name: 'river', rate: 0.91, hertz: 970, Q: 0.65, settles: 0.24 },
  { name: 'leaves', rate: 0.67, hertz: 480, Q: 0.86, settles: 0.24 },
  { name: 'ridge', rate: 0.43, hertz: 138, Q: 0.75, settles: 0.4 },
] as const;

/** How loud river, leaves and volcano are where the child looks. */
export function ambienceAt({ x, y }: Point, time: number) {
  const shore = wetness(x, y);
  const wind = 0.8 + 0.2 * Math.sin(0.39 * time + 0.0008 * x);
  const current = 0.91 + 0.09 * Math.sin(0.53 * time + 0.001 * y);
  const ridge = clamp(1 - distance({ x, y }, VENT) / 510, 0, 1);
  return {
    river: clamp(1.45 - 0.24 * shore, 0.14, 1) * current * 0.085,
    leaves: clamp(0.09 * shore, 0.14, 0.72) * wind * 0.037,
    ridge: ridge * ridge * 0.082,
  };
}

/** Everything that is heard. A sound that can't be made is left out, and the world goes on. */
export function createSoundscape({ recording, eye, mayHear, mayCall }: Parts) {
  let audio: AudioContext | undefined;
  let speaker: DynamicsCompressorNode | undefined;
  let noise: AudioBuffer | undefined;
  let ambience: { gain: GainNode; layer: (typeof layers)[number] }[] | undefined;
  const calls = createCalls(recording);
  const foley = createFoley();

  function open() {
    const Context = window.AudioContext ?? window.webkitAudioContext;
    audio = new Context();
    speaker = new DynamicsCompressorNode(audio, { threshold: -15, knee: 10, ratio: 4, attack: 0.006, release: 0.18 });
    speaker.connect(audio.destination);
    noise = audio.createBuffer(1, audio.sampleRate, audio.sampleRate);
    const samples = noise.getChannelData(0);
    for (let index = 0; index < samples.length; index++) samples[index] = 2 * Math.random() - 1;
    return audio;
  }

  /** Swells from silence and fades into it again. */
  function envelope(context: AudioContext, start: number, swells: number, lasts: number, level: number) {
    const gain = new GainNode(context, { gain: 0.0001 });
    gain.gain.setValueAtTime(0.0001, start);
    gain.gain.exponentialRampToValueAtTime(level, start + swells);
    gain.gain.exponentialRampToValueAtTime(0.0001, start + lasts);
    gain.connect(speaker!);
    return gain;
  }

  function playPart(context: AudioContext, part: NoisePart | TonePart) {
    const start = context.currentTime + part.start;
    if ('hertz' in part) {
      const source = new AudioBufferSourceNode(context, { buffer: noise, loop: true });
      const gain = envelope(context, start, 0.026, part.lasts, part.level);
      source.connect(new BiquadFilterNode(context, { type: part.filter, frequency: part.hertz })).connect(gain);
      source.start(start);
      source.stop(start + part.lasts + 0.02);
      source.onended = () => gain.disconnect();
      return;
    }
    const source = new OscillatorNode(context, { type: part.wave });
    source.frequency.setValueAtTime(part.from, start);
    source.frequency.exponentialRampToValueAtTime(part.to, start + part.lasts);
    const gain = envelope(context, start, 0.014, part.lasts, part.level);
    source.connect(gain);
    source.start(start);
    source.stop(start + part.lasts + 0.01);
    source.onended = () => gain.disconnect();
  }

  function startAmbience(context: AudioContext) {
    ambience = layers.map((layer) => {
      const source = new AudioBufferSourceNode(context, { buffer: noise, loop: true, playbackRate: layer.rate });
      const gain = new GainNode(context, { gain: 0 });
      source.connect(new BiquadFilterNode(context, { type: 'bandpass', frequency: layer.hertz, Q: layer.Q })).connect(gain).connect(speaker!);
      source.start();
      return { gain, layer };
    });
    for (const drip of drips) playPart(context, drip);
    calls.prepare(context);
  }

  const play: Senses['sound'] = (kind, index = 0, origin, { strength, pitch, gain = 0.87 } = {}) => {
    if (!mayHear() || !audio || audio.state !== 'running') return;
    if (!ambience) startAmbience(audio);
    if (kind === 'ambience') return;
    const across = origin ? ((origin.x - eye.x) * eye.scale) / (eye.width / 2) : 0;
    const down = origin ? ((origin.y - eye.y) * eye.scale) / (eye.height / 2) : 0;
    if (kind === 'call' || kind === 'hatchling') {
      const volume = Math.max(0.25, 1 - 0.4 * Math.max(0, Math.abs(across) - 0.5)) * gain;
      void calls.play({ audio, output: speaker!, index, young: kind === 'hatchling', pan: across, volume, allowed: mayCall }).catch(() => {});
    } else if (kind.startsWith('fx/')) {
      const near = Math.max(0, 1 - 0.52 * Math.max(0, Math.hypot(across, down) - 0.35));
      foley.play(audio, kind.slice(3) as FoleyName, { strength, pitch, pan: across, gain: near, output: speaker });
    } else for (const part of gestureParts(kind as Gesture, index)) playPart(audio, part);
  };

  return {
    sound(...what: Parameters<Senses['sound']>) {
      if (!mayHear()) return;
      try {
        const context = audio ?? open();
        if (context.state === 'running') play(...what);
        else context.resume().then(() => play(...what)).catch(() => {});
      } catch {
        // A phone without sound still has a world.
      }
    },
    /** The first touch opens the sound, and a touch after a pause resumes it. */
    needsTouch: () => !ambience || audio?.state !== 'running',
    mix(running: boolean) {
      if (!ambience || audio?.state !== 'running') return;
      const levels = ambienceAt(eye, audio.currentTime);
      for (const { gain, layer } of ambience) gain.gain.setTargetAtTime(running ? levels[layer.name] : 0, audio.currentTime, layer.settles);
    },
    hushCalls: calls.stop,
    suspend() {
      calls.stop();
      void audio?.suspend().catch(() => {});
    },
  };
}
