/*
 * Turns a cue name and a note number into short lists of tones and hands them to one shared
 * speaker. The builders at the top fill in wave, level and swell, the table combines them into
 * cues, and play looks a cue up, builds its tones afresh and strikes them. When too much is
 * sounding already, the request is dropped, not queued.
 */
import { createSpeaker, type Tone } from '../../../lib/page/speaker';

/** Whatever plays together sounds well together. */
const scale = [0, 2, 4, 7, 9, 12];
/**
 * Twelve equal steps make an octave, so note 0 gives 392, note 5 gives 784, and note 6 wraps round
 * to 392 again. Notes have to be whole and not negative, or the lookup finds nothing.
 */
const hertz = (note: number) => 392 * 2 ** (scale[note % scale.length]! / 12);
const sine = (pitch: Tone['pitch'], lasts: number, level: number, after = 0): Tone => ({ wave: 'sine', pitch, lasts, level, after, swells: 0.005 });
const voice = (pitch: Tone['pitch'], lasts: number, after = 0, below = 1600): Tone => ({ wave: 'sawtooth', pitch, lasts, level: 0.24, after, below, swells: 0.02 });
const noise = (pitch: Tone['pitch'], lasts: number, level: number, after = 0): Tone => ({ wave: 'noise', pitch, lasts, level, after, swells: 0.01 });

/** What is heard; the number is a note, from the lowest on. */
const cues = {
  bell: (note) => [sine(2 * hertz(note), 1.4, 0.17), sine(5.5 * hertz(note), 0.5, 0.05)],
  chime: (note) => [sine(hertz(note), 0.9, 0.26), sine(4 * hertz(note), 0.15, 0.06)],
  wood: () => [noise(900, 0.05, 0.3), sine([320, 170], 0.1, 0.3)],
  creak: () => [noise([500, 900], 0.18, 0.22), sine([240, 330], 0.16, 0.14)],
  switch: () => [noise(2200, 0.02, 0.3), sine([500, 760], 0.07, 0.2)],
  zip: () => [0, 1, 2, 3, 4, 5].map((tooth) => noise(1700 + 260 * tooth, 0.04, 0.26, 0.035 * tooth)),
  quack: () => [voice([330, 250], 0.14), voice([320, 230], 0.17, 0.2)],
  croak: () => [voice([150, 205], 0.12, 0, 1100), voice([150, 205], 0.14, 0.17, 1100)],
  squeak: (note) => [sine([1300 + 90 * note, 2000 + 110 * note], 0.09, 0.2), sine([1600 + 90 * note, 2300 + 110 * note], 0.1, 0.18, 0.11)],
  puff: (note) => [noise([420 + 70 * note, 900 + 120 * note], 0.3, 0.24)],
  float: () => [noise([600, 1700], 0.4, 0.16), sine([330, 760], 0.4, 0.16)],
  pop: () => [noise(1400, 0.05, 0.35), sine([900, 380], 0.07, 0.25)],
  drip: () => [sine([600, 1150], 0.09, 0.24)],
  // Multiplying by 3 and wrapping at 5 visits the starting pitches as 700, 1060, 820, 1180, 940,
  // which sounds scattered without any randomness.
  rain: () => [0, 1, 2, 3, 4].map((drop) => sine([700 + 120 * ((drop * 3) % 5), 1150], 0.07, 0.13, 0.07 * drop)),
  splash: () => [noise([1800, 700], 0.24, 0.27), sine([500, 900], 0.1, 0.14)],
  whirl: () => [noise([500, 1500], 0.35, 0.2)],
  cheer: () => [0, 2, 4, 5].map((note, place) => sine(hertz(note), 0.45, 0.19, 0.1 * place)),
} satisfies Record<string, (note: number) => readonly Tone[]>;

export type Cue = keyof typeof cues;

/**
 * Checked before a cue is struck, so a cue of several tones can still go past it.
 */
const together = 10;

export function createSounds(mayHear: () => boolean) {
  const speaker = createSpeaker({ mayHear, volume: 0.8, softens: { threshold: -18, ratio: 5 } });
  return {
    wake: speaker.wake,
    hush: () => speaker.hush(),
    play(cue: Cue, note = 0) {
      if (speaker.voices().length < together) speaker.strike(cues[cue](note));
    },
  };
}

export type Play = ReturnType<typeof createSounds>['play'];
