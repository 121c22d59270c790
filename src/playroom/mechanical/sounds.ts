/** Each sound belongs to something that moves, comes from where that is, and gives way when much sounds at once. */
import { createSpeaker, type Tone, type Voice } from '../../lib/page/speaker';

/** Whatever plays together sounds well together: do, re, mi, so, la. */
const scale = [0, 2, 4, 7, 9];
/**
 * Note 0, in hertz. Five notes make an octave, so note 5 is 523.2. Notes below 0 work too: -1
 * takes the last step of the scale an octave down, 9 - 12 = -3 semitones.
 */
const middle = 261.6;
/** The notes of this scale, upwards from 0. */
const hertz = (note: number) => middle * 2 ** ((scale[((note % 5) + 5) % 5]! + 12 * Math.floor(note / 5)) / 12);

/**
 * `more` is spread last, so a cue can replace the quick swell given here as well as add to the
 * tone.
 */
const sine = (pitch: Tone['pitch'], lasts: number, level: number, more: Partial<Tone> = {}): Tone => ({ wave: 'sine', pitch, lasts, level, swells: 0.004, ...more });
const noise = (pitch: Tone['pitch'], lasts: number, level: number, more: Partial<Tone> = {}): Tone => ({ wave: 'noise', pitch, lasts, level, swells: 0.003, ...more });

/** What is heard, by the note or the speed of what sounds. */
const cues = {
  // Here the number is the speed of the wheel, not a note of the scale: faster wheels tick higher.
  tick: (speed) => [noise(1500 + 90 * speed, 0.025, 0.16, { sharpness: 2.5 }), sine([620 + 36 * speed, 380 + 20 * speed], 0.035, 0.12)],
  clack: () => [noise(900, 0.05, 0.3, { sharpness: 1.5 }), sine([300, 150], 0.09, 0.32)],
  release: () => [noise([1400, 600], 0.07, 0.2), sine([220, 330], 0.08, 0.2)],
  pluck: (note) => [sine(hertz(note + 5), 0.9, 0.26), sine(2 * hertz(note + 5), 0.35, 0.1), noise(3000, 0.012, 0.08)],
  // Ten notes up is two octaves. The second tone, at 2.76 times the pitch, is no whole multiple
  // and gives the metallic ring.
  bell: (note) => [sine(hertz(note + 10), 1.6, 0.16), sine(2.76 * hertz(note + 10), 0.7, 0.05), sine(0.5 * hertz(note + 10), 0.5, 0.06)],
  wood: (note) => [sine(hertz(note + 5), 0.22, 0.26), sine(3.9 * hertz(note + 5), 0.06, 0.08)],
  drum: () => [sine([150, 70], 0.24, 0.38), noise(500, 0.04, 0.09)],
  pipe: (note) => [
    { wave: 'triangle', pitch: hertz(note), lasts: 0.75, level: 0.2, swells: 0.09, below: 1700 },
    { wave: 'sine', pitch: 2 * hertz(note), lasts: 0.6, level: 0.05, swells: 0.06 },
    noise(1600, 0.3, 0.02, { swells: 0.08 }),
  ],
  squeak: (note) => [sine([1500 + 110 * note, 2300 + 130 * note], 0.09, 0.22), sine([1800 + 110 * note, 2600 + 130 * note], 0.11, 0.2, { after: 0.12 })],
  mew: () => [{ wave: 'triangle', pitch: [560, 760], lasts: 0.16, level: 0.28, swells: 0.05, below: 2200 }, { wave: 'triangle', pitch: [740, 470], lasts: 0.34, level: 0.28, swells: 0.03, after: 0.12, below: 2000 }],
  // The same tone twice, the second 0.16 seconds later.
  croak: () => [0, 0.16].map((after): Tone => ({ wave: 'sawtooth', pitch: [150, 205], lasts: 0.12, level: 0.34, swells: 0.02, after, below: 1100 })),
  tweet: (note) => [sine([2100 + 140 * note, 3000 + 120 * note], 0.08, 0.19), sine([2900 + 140 * note, 2300 + 120 * note], 0.1, 0.19, { after: 0.09 })],
  cuckoo: () => [{ wave: 'triangle', pitch: 784, lasts: 0.26, level: 0.22, swells: 0.03, below: 2400 }, { wave: 'triangle', pitch: 622, lasts: 0.42, level: 0.22, swells: 0.03, after: 0.3, below: 2000 }],
  pop: (note) => [sine([380 + 60 * note, 900 + 90 * note], 0.07, 0.22)],
  splash: () => [noise([1800, 700], 0.24, 0.27), sine([500, 900], 0.1, 0.14)],
  munch: () => [0, 0.11, 0.22].map((after) => noise(1100, 0.06, 0.53, { after, sharpness: 0.8 })),
  puff: () => [noise([500, 1100], 0.42, 0.18, { swells: 0.16, sharpness: 0.7 })],
  // `note` serves as a yes or no: 0, which is also what `hear` falls back on, gives the falling
  // sound, anything else the rising one.
  switch: (on) => [noise(on ? 2400 : 1500, 0.02, 0.26), sine(on ? [500, 760] : [520, 340], 0.07, 0.18)],
  spring: () => [sine([260, 620], 0.32, 0.2, { trembles: 26 })],
  whirl: () => [noise([600, 1500], 0.35, 0.17, { swells: 0.1, sharpness: 1.2 }), sine([300, 620], 0.3, 0.17, { swells: 0.08 })],
  // Each note begins 0.09 seconds after the one before, while the earlier ones still sound.
  cheer: () => [0, 2, 4, 5].map((note, place) => sine(hertz(note + 5), 0.4, 0.17, { after: 0.09 * place })),
} satisfies Record<string, (note: number) => readonly Tone[]>;

export type CueName = keyof typeof cues;

export interface Manner {
  note?: number;
  volume?: number;
}

/**
 * With this many voices already sounding, a new cue is dropped rather than put off.
 */
const together = 9;
/** What runs very fast rattles, and never hums. */
const soon = 60;

export function createSounds(mayHear: () => boolean, near: (x: number) => { volume: number; pan: number }) {
  let muted = false;
  // `muted` is read anew whenever the speaker asks, so `setMuted` needs no new speaker.
  const speaker = createSpeaker({ mayHear: () => mayHear() && !muted, volume: 0.8, softens: { threshold: -18, ratio: 5 } });
  const lastHeard = new Map<string, number>();
  let stream: Voice | undefined;

  return {
    wake: speaker.wake,
    hear(cue: CueName, x: number, { note = 0, volume = 1 }: Manner = {}) {
      const { volume: nearness, pan } = near(x);
      const loud = volume * nearness;
      const now = performance.now();
      // Only pipes sound as a chord.
      const key = cue === 'pipe' ? `${cue}${note}` : cue;
      // Too faint, too soon after the same cue, or too much at once: nothing is played. A dropped
      // cue isn't noted in `lastHeard`, so it doesn't hold back the next one. The -1000 lets a cue
      // sound for the first time even when the clock has barely started.
      if (loud < 0.03 || now - (lastHeard.get(key) ?? -1000) < soon || speaker.voices().length >= together) return;
      lastHeard.set(key, now);
      speaker.strike(cues[cue](note), { volume: loud, pan });
    },
    /** Running water, as loud as it runs. */
    flow(x: number, amount: number) {
      const { volume, pan } = near(x);
      const loud = 0.05 * amount * volume;
      // A voice can end without `flow` doing it, for instance through `hush`. Forgetting it here
      // lets the water start again instead of setting the volume of something gone.
      if (stream && !speaker.voices().includes(stream)) stream = undefined;
      // Reached when `amount` times nearness falls below 0.04. Fading and forgetting the voice at
      // once means that water which returns gets a new one.
      if (loud < 0.002) {
        stream?.fade();
        stream = undefined;
      } else if (stream) stream.setVolume(loud, 0.2);
      else if (speaker.isAwake()) {
        // One looped noise serves all running water, so only one stream exists at a time. Its side
        // is set when it starts; later calls change only the volume. While the speaker sleeps
        // nothing is made, and the next call tries again.
        stream = speaker.sound(({ audio, to, noise: hiss }) => {
          const source = new AudioBufferSourceNode(audio, { buffer: hiss(), loop: true });
          source.connect(new BiquadFilterNode(audio, { type: 'bandpass', frequency: 900, Q: 0.5 })).connect(to);
          source.start();
          return [source];
        }, { volume: loud, pan });
      }
    },
    setMuted(next: boolean) {
      // Set before hushing, so that from here on `mayHear` already answers no.
      muted = next;
      if (muted) speaker.hush();
    },
    hush: () => speaker.hush(),
  };
}

export type Sounds = ReturnType<typeof createSounds>;
