/**
 * All that a page lets be heard. Browsers let nothing sound before a touch, and read a recording in their own time: what was
 * stopped meanwhile never begins. Where there is no audio, everything here is silent and the page goes on.
 */
import { base64Bytes } from '../base64';

/** A recording as Base64 text, or the samples that a page makes itself. */
type Recording = string | ((rate: number) => Float32Array);

export interface HeardClip {
  buffer: AudioBuffer;
  /** Seconds from the first thing heard in it to the last: recordings begin and end with a little silence. */
  from: number;
  lasts: number;
}

/** A short sound without a recording. Times are in seconds, pitches in hertz. */
export interface Tone {
  wave: OscillatorType | 'noise';
  /** Noise is heard around it. Two are glided through. */
  pitch: number | readonly [from: number, to: number];
  lasts: number;
  level: number;
  /** From now. */
  after?: number;
  /** Until it is loudest. */
  swells?: number;
  /** The share of it in which it glides. */
  glides?: number;
  /** How often a note trembles in a second. */
  trembles?: number;
  /** What noise passes through, and how narrow that is. */
  filter?: BiquadFilterType;
  sharpness?: number;
  /** A note sounds softer without what lies above this pitch. */
  below?: number;
}

interface Heard {
  /** What belongs together can be stopped together. */
  group?: string;
  volume?: number;
  /** From -1 on the left to 1 on the right. Only what has a side at first can be moved to another. */
  pan?: number;
  /** It was heard to its end. */
  ended?(): void;
}

interface Played extends Heard {
  /** Seconds from now. */
  after?: number;
  /** 2 is an octave higher. */
  rate?: number;
  /** Goes round until it is stopped. */
  loops?: boolean;
  /** Seconds in which it swells at first and ebbs away at last. */
  edges?: readonly [swells: number, ebbs: number];
  /** What is heard of it, asked as it begins. */
  part?(clip: HeardClip): Pick<HeardClip, 'from' | 'lasts'>;
  /** It begins, and lasts so many seconds. */
  began?(lasts: number): void;
  /** It can't be read. */
  failed?(): void;
}

export interface Voice {
  readonly group: string | undefined;
  stop(): void;
  /** Gives way within a moment, without a click. */
  fade(): void;
  /** Reaches a third of the way after so many seconds. */
  setVolume(volume: number, within: number): void;
  setPan(pan: number, within: number): void;
}

interface Stage {
  audio: AudioContext;
  /** Where the sources lead. */
  to: AudioNode;
  /** Two seconds of it, to go round. */
  noise(): AudioBuffer;
}

interface Habits<Name extends string> {
  recordings?: Readonly<Partial<Record<Name, Recording>>>;
  /** Not muted, in the foreground and seen. */
  mayHear(): boolean;
  volume?: number;
  /** Keeps many sounds at once from growing too loud. */
  softens?: DynamicsCompressorOptions;
  /** How many recordings stay ready; without it all do. */
  keeps?: number;
  /** The audio woke up or fell asleep. */
  changed?(): void;
}

const quiet = 0.006;
const silence = 0.0001;
const fades = 0.07;

function heardPart(buffer: AudioBuffer): HeardClip {
  const samples = buffer.getChannelData(0);
  let first = 0;
  let last = samples.length - 1;
  while (first < last && Math.abs(samples[first]!) < quiet) first += 1;
  while (last > first && Math.abs(samples[last]!) < quiet) last -= 1;
  return { buffer, from: first / buffer.sampleRate, lasts: (last - first) / buffer.sampleRate };
}

function bufferOf(samples: Float32Array, sampleRate: number) {
  const buffer = new AudioBuffer({ length: samples.length, sampleRate });
  buffer.getChannelData(0).set(samples);
  return buffer;
}

const whiteNoise = (rate: number) => bufferOf(Float32Array.from({ length: 2 * rate }, () => 2 * Math.random() - 1), rate);

function startTone({ audio, to, noise }: Stage, { wave, pitch, lasts, level, after = 0, swells = 0.014, glides = 1, trembles, filter = 'bandpass', sharpness = 1, below }: Tone) {
  const [first, last] = typeof pitch === 'number' ? [pitch, pitch] : pitch;
  const start = audio.currentTime + after;
  const gain = new GainNode(audio, { gain: silence });
  gain.gain.setValueAtTime(silence, start).exponentialRampToValueAtTime(level, start + swells).exponentialRampToValueAtTime(silence, start + lasts);
  gain.connect(to);
  const glide = (hertz: AudioParam) => hertz.setValueAtTime(first, start).exponentialRampToValueAtTime(last, start + lasts * glides);
  const end = start + lasts + 0.05;
  let source: AudioScheduledSourceNode;
  if (wave === 'noise') {
    const around = new BiquadFilterNode(audio, { type: filter, Q: sharpness });
    glide(around.frequency);
    const hiss = new AudioBufferSourceNode(audio, { buffer: noise(), loop: true });
    hiss.connect(around).connect(gain);
    hiss.start(start, Math.random());
    source = hiss;
  } else {
    const tone = new OscillatorNode(audio, { type: wave });
    glide(tone.frequency);
    if (below) tone.connect(new BiquadFilterNode(audio, { type: 'lowpass', frequency: below })).connect(gain);
    else tone.connect(gain);
    if (trembles) {
      const hand = new OscillatorNode(audio, { frequency: trembles });
      hand.connect(new GainNode(audio, { gain: 0.03 * first })).connect(tone.frequency);
      hand.start(start);
      hand.stop(end);
    }
    tone.start(start);
    source = tone;
  }
  source.stop(end);
  return source;
}

export function createSpeaker<Name extends string = never>({ recordings, mayHear, volume: loudness = 1, softens, keeps = Infinity, changed }: Habits<Name>) {
  let stage: (Stage & { to: GainNode }) | undefined;
  const clips = new Map<Name, Promise<HeardClip | undefined>>();
  const voices = new Set<Voice>();

  function open() {
    const audio = new AudioContext();
    const to = new GainNode(audio, { gain: loudness });
    if (softens) to.connect(new DynamicsCompressorNode(audio, softens)).connect(audio.destination);
    else to.connect(audio.destination);
    if (changed) audio.onstatechange = changed;
    let noise: AudioBuffer | undefined;
    return { audio, to, noise: () => (noise ??= whiteNoise(audio.sampleRate)) };
  }

  /** Called in every touch and key press. */
  function wake() {
    if (!mayHear()) return;
    try {
      stage ??= open();
      if (stage.audio.state !== 'running') void stage.audio.resume().catch(() => {});
    } catch {
      // A page may be refused a speaker.
    }
  }

  async function decode(audio: AudioContext, recording: Recording) {
    if (typeof recording === 'string') return heardPart(await audio.decodeAudioData(base64Bytes(recording).buffer));
    return heardPart(bufferOf(recording(audio.sampleRate), audio.sampleRate));
  }

  /** Nothing when it can't be read; the next use tries again. */
  function read(name: Name) {
    const recording = recordings?.[name];
    if (!stage || !recording) return undefined;
    const clip = clips.get(name) ?? decode(stage.audio, recording).catch(() => void clips.delete(name));
    clips.delete(name);
    clips.set(name, clip);
    const [oldest] = clips.keys();
    if (clips.size > keeps) clips.delete(oldest!);
    return clip;
  }

  /** One thing heard, made of sources that `build` starts and gives back. */
  function sound(build: (stage: Stage) => readonly AudioScheduledSourceNode[], { group, volume = 1, pan, ended }: Heard = {}, ready?: Promise<unknown>): Voice | undefined {
    if (!stage || !mayHear()) return undefined;
    const { audio, to, noise } = stage;
    const gain = new GainNode(audio, { gain: volume });
    const side = pan === undefined ? undefined : new StereoPannerNode(audio, { pan });
    const last = side ? gain.connect(side) : gain;
    last.connect(to);
    let sources: readonly AudioScheduledSourceNode[] = [];

    function end() {
      for (const source of sources) source.stop();
      last.disconnect();
    }
    const voice: Voice = {
      group,
      stop: () => void (voices.delete(voice) && end()),
      fade() {
        if (!voices.delete(voice)) return;
        gain.gain.setTargetAtTime(0, audio.currentTime, fades / 5);
        setTimeout(end, fades * 1000);
      },
      setVolume: (next, within) => void gain.gain.setTargetAtTime(next, audio.currentTime, within),
      setPan: (next, within) => void side?.pan.setTargetAtTime(next, audio.currentTime, within),
    };
    voices.add(voice);

    function start() {
      if (!voices.has(voice)) return;
      if (!mayHear()) return voice.stop();
      sources = build({ audio, to: gain, noise });
      let left = sources.length;
      if (!left) voice.stop();
      for (const source of sources) {
        source.onended = () => {
          left -= 1;
          if (left || !voices.delete(voice)) return;
          last.disconnect();
          ended?.();
        };
      }
    }
    if (audio.state === 'running' && !ready) start();
    else Promise.all([ready, audio.state === 'running' || audio.resume()]).then(start, voice.stop);
    return voice;
  }

  function play(name: Name, { after = 0, rate = 1, loops = false, edges, part = (clip) => clip, began, failed, ...heard }: Played = {}) {
    const clip = mayHear() ? read(name) : undefined;
    if (!clip) return undefined;
    const begins = stage!.audio.currentTime + after;
    let found: HeardClip | undefined;

    function build({ audio, to }: Stage) {
      if (!found) {
        failed?.();
        return [];
      }
      const { from, lasts } = part(found);
      if (lasts <= 0) return [];
      const start = Math.max(begins, audio.currentTime);
      const source = new AudioBufferSourceNode(audio, { buffer: found.buffer, playbackRate: rate, loop: loops, loopStart: from, loopEnd: from + lasts });
      if (edges) {
        // Even the shortest knock keeps its middle.
        const [swells, ebbs] = edges.map((edge) => Math.min(edge, lasts / 5)) as [number, number];
        const shape = new GainNode(audio, { gain: 0 });
        shape.gain.setValueAtTime(0, start).linearRampToValueAtTime(1, start + swells).setValueAtTime(1, start + lasts - ebbs).linearRampToValueAtTime(0, start + lasts);
        source.connect(shape).connect(to);
      } else source.connect(to);
      source.start(start, from, loops ? undefined : lasts);
      began?.(lasts);
      return [source];
    }
    return sound(build, heard, clip.then((read) => (found = read)));
  }

  const heardNow = (group?: string) => [...voices].filter((voice) => group === undefined || voice.group === group);
  const hush = (group?: string) => heardNow(group).forEach((voice) => voice.stop());

  return {
    wake,
    sound,
    play,
    strike: (tones: readonly Tone[], heard?: Heard) => sound((stage) => tones.map((tone) => startTone(stage, tone)), heard),
    /** Of everything together. It reaches a third of the way after so many seconds. */
    setVolume(next: number, within: number) {
      loudness = next;
      stage?.to.gain.setTargetAtTime(next, stage.audio.currentTime, within);
    },
    /** Makes recordings ready before they are needed. */
    warm: (names: readonly Name[]) => void (mayHear() && names.forEach(read)),
    /** All that sounds or is about to, the oldest first. */
    voices: heardNow,
    hush,
    isAwake: () => stage?.audio.state === 'running',
    /** The speaker's own clock, in seconds. */
    now: () => stage?.audio.currentTime ?? 0,
    suspend() {
      hush();
      if (stage?.audio.state === 'running') void stage.audio.suspend().catch(() => {});
    },
  };
}

export type Speaker<Name extends string = string> = ReturnType<typeof createSpeaker<Name>>;
