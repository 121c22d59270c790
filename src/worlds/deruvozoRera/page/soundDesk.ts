import { bytesOf, heardPart, type HeardClip } from '../../../lib/page/clips';
import { danceClips, objectClips, pickerNotes } from '../sounds';

interface Parts {
  /** Recordings by name, as Base64 texts. */
  clips: Readonly<Record<string, string>>;
  muted: boolean;
  isActive(): boolean;
}

interface Sounding {
  group: Set<AudioScheduledSourceNode>;
  gain: number;
  /** Seconds from now. */
  delay?: number;
  /** 2 is an octave higher. */
  rate?: number;
  ended?: () => void;
}

const pickerStep = 0.29;
const halfTones = (steps: number) => 2 ** (steps / 12);

/** Toys with a voice of their own, above the sound of what they are made of: from, to, seconds, loudness and delay of each note. */
type Note = readonly [from: number, to: number, lasts: number, volume: number, delay: number];
const horn = (pitch: number): readonly Note[] => [
  [pitch, pitch, 0.14, 0.06, 0.04],
  [1.25 * pitch, 1.25 * pitch, 0.18, 0.055, 0.24],
];
const bounce: readonly Note[] = [
  [310, 160, 0.12, 0.065, 0],
  [370, 190, 0.08, 0.042, 0.28],
];
const toyNotes: Readonly<Record<string, { wave: OscillatorType; notes: readonly Note[] }>> = {
  bus: { wave: 'triangle', notes: horn(246.94) },
  auto: { wave: 'triangle', notes: horn(329.63) },
  ball: { wave: 'sine', notes: bounce },
  marble: { wave: 'sine', notes: bounce },
};

/** All that is heard on the street. */
export function createSoundDesk({ clips, muted, isActive }: Parts) {
  let context: AudioContext | undefined;
  let master: GainNode | undefined;
  const decoded = new Map<string, Promise<HeardClip | undefined>>();
  const speech = new Set<AudioScheduledSourceNode>();
  const effects = new Set<AudioScheduledSourceNode>();
  const toySounds = new Set<AudioScheduledSourceNode>();
  const tune = new Set<AudioScheduledSourceNode>();
  // Each rises when what was asked for before it has come too late.
  let [speechAsked, toyAsked, effectsAsked, tuneAsked] = [0, 0, 0, 0];
  let tuneStep = 0;
  let nextStepAt = 0;

  const mayHear = () => !muted && isActive();

  function bufferFor(name: string) {
    const known = decoded.get(name);
    if (known || !context || !clips[name]) return known ?? Promise.resolve(undefined);
    const reading = context
      .decodeAudioData(bytesOf(clips[name]))
      .then(heardPart)
      .catch(() => void decoded.delete(name));
    decoded.set(name, reading);
    return reading;
  }

  function begin(source: AudioScheduledSourceNode, gain: GainNode, { group, ended }: Pick<Sounding, 'group' | 'ended'>) {
    source.connect(gain).connect(master!);
    group.add(source);
    source.onended = () => {
      gain.disconnect();
      group.delete(source);
      ended?.();
    };
  }

  function play({ buffer, from, lasts }: HeardClip, { gain, delay = 0, rate = 1, ...sounding }: Sounding) {
    const source = new AudioBufferSourceNode(context!, { buffer, playbackRate: rate });
    begin(source, new GainNode(context!, { gain }), sounding);
    source.start(context!.currentTime + delay, from, lasts);
  }

  function stop(group: Set<AudioScheduledSourceNode>) {
    for (const source of group) source.stop();
    group.clear();
  }

  async function foley(name: string, gain: number, delay = 0) {
    if (!mayHear()) return;
    const asked = effectsAsked;
    const heard = await bufferFor(name);
    if (heard && asked === effectsAsked && mayHear()) play(heard, { group: effects, gain, delay });
  }

  function note(wave: OscillatorType, [from, to, lasts, volume, delay]: Note) {
    const start = context!.currentTime + 0.005 + delay;
    const gain = new GainNode(context!, { gain: 0.0001 });
    gain.gain.setValueAtTime(0.0001, start).exponentialRampToValueAtTime(volume, start + 0.009).exponentialRampToValueAtTime(0.0001, start + lasts);
    const source = new OscillatorNode(context!, { type: wave, frequency: from });
    source.frequency.setValueAtTime(from, start).exponentialRampToValueAtTime(to, start + lasts);
    begin(source, gain, { group: effects });
    source.start(start);
    source.stop(start + lasts + 0.01);
  }

  function stopSpeech() {
    speechAsked += 1;
    stop(speech);
  }

  /** Speaks alone: whatever was being said breaks off, and with it what was to follow. */
  async function voice(name: string, after: () => void) {
    stopSpeech();
    const asked = speechAsked;
    const isLatest = () => asked === speechAsked && mayHear();
    const heard = await bufferFor(name);
    if (heard && isLatest()) play(heard, { group: speech, gain: 0.95, ended: () => isLatest() && after() });
  }

  function letterMusic(index: number, completed = false) {
    void foley(danceClips[1 + (index % 3)]!, 0.28);
    if (!completed) return;
    void foley('dance-2', 0.29, 0.18);
    void foley('dance-3', 0.26, 0.38);
  }

  function stopTune() {
    tuneAsked += 1;
    stop(tune);
  }

  async function playTune(name: string, steps: number, gain: number) {
    const asked = tuneAsked;
    const heard = await bufferFor(name);
    if (heard && asked === tuneAsked && mayHear() && context!.state === 'running') play(heard, { group: tune, gain, rate: halfTones(steps) });
  }

  return {
    /** Called in every touch: outside the app nothing may sound before. */
    unlock() {
      if (!mayHear() || !window.AudioContext) return;
      if (!context) {
        context = new AudioContext();
        master = new GainNode(context, { gain: 0.83 });
        master.connect(context.destination);
      }
      if (context.state === 'suspended') void context.resume().catch(() => {});
      for (const name of danceClips) void bufferFor(name);
    },
    letter: (letter: string) => void voice(`letter-${letter}`, () => {}),
    /** Three notes crown the word; `crowned` tells when they begin. */
    word: (word: string, crowned: () => void) =>
      void voice(`en-${word}`, () => {
        letterMusic(0, true);
        crowned();
      }),
    echo: (letter: string, index: number) => void voice(`letter-${letter}`, () => letterMusic(index)),
    beat(letter: number, beat: number) {
      void foley(danceClips[beat && 1 + ((beat - 1 + letter) % 3)]!, speech.size ? 0.13 : 0.32);
    },
    object: (word: string) => void foley(objectClips.get(word)!, 0.33),
    async touchedToy(word: string) {
      toyAsked += 1;
      stop(toySounds);
      if (!mayHear() || !context) return;
      const asked = toyAsked;
      const heard = await bufferFor(objectClips.get(word)!);
      if (!heard || asked !== toyAsked || !mayHear()) return;
      play(heard, { group: toySounds, gain: 0.46 });
      const own = toyNotes[word];
      own?.notes.forEach((each) => note(own.wave, each));
    },
    /** The next step of the tune, once it is due. */
    playPickerBeat() {
      if (!mayHear() || context?.state !== 'running' || context.currentTime < nextStepAt) return;
      nextStepAt = context.currentTime + pickerStep;
      const steps = pickerNotes[tuneStep % pickerNotes.length]!;
      const isHeavy = tuneStep % 4 === 0;
      tuneStep += 1;
      if (steps !== null) void playTune('dance-1', steps, isHeavy ? 0.24 : 0.18);
      if (isHeavy) void playTune('dance-0', -2, 0.12);
    },
    stopTune,
    suspend() {
      stopTune();
      toyAsked += 1;
      effectsAsked += 1;
      stop(toySounds);
      stopSpeech();
      stop(effects);
      if (context?.state === 'running') void context.suspend().catch(() => {});
    },
  };
}
