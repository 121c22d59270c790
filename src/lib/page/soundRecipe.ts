/**
 * Sound effects as recipes: notes on a few small instruments and sounds that flow, rendered to samples by one pure function.
 * Pages play them at once; tools write the same recipes to files for the app itself.
 */
import { addFlow, type Flow } from './flowingSound';

type Instrument = keyof typeof instruments;

export interface Note {
  /** Seconds from the start. */
  at: number;
  play: Instrument;
  /** Hertz; a pair glides from the first to the second. */
  pitch: number | readonly [number, number];
  /** Seconds until it has died away. */
  lasts: number;
  /** 1 is a note in the foreground. */
  volume?: number;
}

export interface SoundRecipe {
  seconds: number;
  notes: readonly (Note | Flow)[];
  /** How much of the room answers: 0 is dry, 0.3 a small hall. */
  room?: number;
  /** 1 is as loud as every other effect. */
  loudness?: number;
}

/** What a struck body or a column of air is made of: each partial's pitch above the note, its strength and how long it rings. */
type Partial = readonly [ratio: number, strength: number, ring: number];

interface Body {
  attack: number;
  /** Struck things fade from the first moment on; held ones stay until they are let go. */
  held?: boolean;
  partials: readonly Partial[];
  /** The stick, the finger or the breath that can be heard beside the tone. */
  noise?: readonly [strength: number, ring: number];
  vibrato?: number;
  /** A skin starts higher than it settles. */
  drop?: number;
}

const string = (bright: number): Partial[] =>
  [1, 2, 3, 4, 5, 6, 7, 8].map((number) => [number * (1 + 0.0004 * number * number), bright ** (number - 1) / number ** 0.4, 1.1 / number ** 0.7]);

const instruments = {
  marimba: { attack: 0.003, partials: [[1, 1, 1], [3.93, 0.22, 0.22], [9.2, 0.05, 0.08]], noise: [0.06, 0.02] },
  bell: { attack: 0.002, partials: [[1, 1, 1], [2.005, 0.42, 0.7], [2.76, 0.2, 0.5], [5.4, 0.1, 0.25]] },
  glass: { attack: 0.03, partials: [[1, 1, 1], [2.003, 0.2, 0.8], [4.01, 0.08, 0.4]] },
  santoor: { attack: 0.002, partials: string(0.72), noise: [0.05, 0.015] },
  kalimba: { attack: 0.003, partials: [[1, 1, 1], [2, 0.12, 0.5], [5.8, 0.1, 0.12]], noise: [0.08, 0.012] },
  flute: { attack: 0.045, held: true, partials: [[1, 1, 1], [2, 0.2, 1], [3, 0.07, 1]], noise: [0.035, 1], vibrato: 0.006 },
  horn: { attack: 0.05, held: true, partials: [[1, 1, 1], [2, 0.55, 1], [3, 0.3, 1], [4, 0.14, 1]] },
  drum: { attack: 0.002, partials: [[1, 1, 1], [1.59, 0.45, 0.6], [2.4, 0.28, 0.4], [3.6, 0.12, 0.25]], noise: [0.14, 0.03], drop: 0.6 },
  block: { attack: 0.001, partials: [[1, 1, 1], [2.57, 0.5, 0.5]], noise: [0.2, 0.01] },
  /** Two palms: almost all noise, with the hollow between them. */
  hands: { attack: 0.0006, partials: [[1, 0.5, 0.5], [1.52, 0.4, 0.4], [2.37, 0.3, 0.3]], noise: [0.9, 0.011] },
  bubble: { attack: 0.002, partials: [[1, 1, 1]] },
  /** Nothing but noise around its pitch: waves, paper, wind. */
  air: { attack: 0.12, held: true, partials: [] },
} satisfies Record<string, Body>;

function randomNoise() {
  let seed = 0x2f6e2b1;
  return () => {
    seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
    return seed / 0x80000000;
  };
}

function shape(body: Body, time: number, lasts: number) {
  const attack = Math.min(body.attack, lasts / 3);
  const rise = time < attack ? Math.sin((time / attack) * (Math.PI / 2)) : 1;
  const release = body.held ? lasts * 0.45 : lasts * 0.2;
  const left = (lasts - time) / release;
  return rise * (left < 1 ? left * left * (3 - 2 * left) : 1);
}

function addNote(out: Float32Array, rate: number, { at, play, pitch, lasts, volume = 1 }: Note) {
  const body: Body = instruments[play];
  const [from, to] = typeof pitch === 'number' ? [pitch, pitch] : pitch;
  const noise = randomNoise();
  const first = Math.round(at * rate);
  const count = Math.min(Math.round(lasts * rate), out.length - first);
  const angles = body.partials.map(() => 0);
  let low = 0;
  let band = 0;

  for (let index = 0; index < count; index += 1) {
    const time = index / rate;
    const part = time / lasts;
    const settle = 1 + (body.drop ?? 0) * Math.exp(-time * 38);
    const sway = 1 + (body.vibrato ?? 0) * Math.sin(time * 34) * Math.min(1, time * 5);
    const hertz = from * (to / from) ** part * settle * sway;
    let sample = 0;
    body.partials.forEach(([ratio, strength, ring], number) => {
      const turn = (hertz * ratio) / rate;
      // What a speaker cannot tell from a hiss is left out, and nothing folds back from above.
      if (turn > 0.4) return;
      angles[number]! += turn;
      const fade = body.held ? 1 : Math.exp((-5.5 * part) / ring);
      sample += Math.sin(angles[number]! * 2 * Math.PI) * strength * fade;
    });
    if (body.noise) sample += noise() * body.noise[0] * Math.exp(-time / body.noise[1]);
    if (!body.partials.length) {
      const tune = 2 * Math.sin((Math.PI * Math.min(hertz, rate / 7)) / rate);
      low += tune * band;
      band += tune * (noise() - low - 0.9 * band);
      sample = band;
    }
    out[first + index]! += sample * volume * shape(body, time, lasts);
  }
}

/** A few soft echoes, close enough together to be heard as a place and not as repeats. */
function addRoom(dry: Float32Array, rate: number, amount: number) {
  const wet = new Float32Array(dry.length);
  for (const [delay, keep] of [[0.0297, 0.7], [0.0371, 0.68], [0.0411, 0.66], [0.0437, 0.64]] as const) {
    const length = Math.round(delay * rate);
    const line = new Float32Array(length);
    let soft = 0;
    for (let index = 0; index < dry.length; index += 1) {
      const old = line[index % length]!;
      soft += 0.45 * (old - soft);
      line[index % length] = dry[index]! + soft * keep;
      wet[index]! += old / 4;
    }
  }
  return dry.map((sample, index) => sample + wet[index]! * amount);
}

/** The loudest tenth of a second, as a phone's small speaker gives it: without the low notes that it swallows. */
function loudestMoment(sound: Float32Array, rate: number) {
  const length = Math.min(Math.round(rate / 10), sound.length);
  const keep = Math.exp((-2 * Math.PI * 350) / rate);
  const powers = new Float32Array(sound.length);
  let low = 0;
  let sum = 0;
  let most = 0;
  sound.forEach((sample, index) => {
    low = sample + keep * (low - sample);
    powers[index] = (sample - low) ** 2;
    sum += powers[index]! - (index >= length ? powers[index - length]! : 0);
    most = Math.max(most, sum);
  });
  return Math.sqrt(most / length);
}

export function renderSound({ seconds, notes, room = 0, loudness = 1 }: SoundRecipe, rate = 44_100): Float32Array {
  const dry = new Float32Array(Math.round(seconds * rate));
  const noise = randomNoise();
  for (const note of notes) {
    if ('play' in note) addNote(dry, rate, note);
    else addFlow(dry, rate, noise, note);
  }
  const sound = room ? addRoom(dry, rate, room) : dry;
  const peak = sound.reduce((most, sample) => Math.max(most, Math.abs(sample)), 1e-6);
  const gain = Math.min((0.17 * loudness) / loudestMoment(sound, rate), 0.8 / peak);
  const fade = Math.min(0.12, seconds / 4) * rate;
  return sound.map((sample, index) => sample * gain * Math.min(1, (sound.length - 1 - index) / fade));
}
