/** Everything that Space World lets be heard: short cues, the creatures' calls, and a quiet bed for each level. */
import { createSpeaker } from '../../../lib/page/speaker';

/** One note: from a pitch to another one, if it glides. Times are in seconds. */
export interface Note {
  wave?: OscillatorType;
  f?: number;
  f2?: number;
  dur?: number;
  vol?: number;
  attack?: number;
  delay?: number;
  /** The share of it in which it glides. */
  glide?: number;
  /** How often it trembles in a second. */
  vib?: number;
  /** Everything above is held back. */
  lp?: number;
}

/** A burst of noise around a pitch. */
export interface Hiss {
  type?: BiquadFilterType;
  q?: number;
  f?: number;
  f2?: number;
  dur?: number;
  vol?: number;
  attack?: number;
  delay?: number;
}

export function createSound({ mayHear }: { mayHear: () => boolean }) {
  let muted = false;
  const speaker = createSpeaker({ mayHear: () => !muted && mayHear() });
  const tone = ({ wave = 'sine', f = 440, f2 = f, dur = 0.2, vol = 0.18, attack = 0.01, delay = 0 }: Note) =>
    void speaker.strike([{ wave, pitch: [f, f2], lasts: dur, level: vol, swells: attack, after: delay }]);
  const noise = ({ type, q, f = 800, f2 = f, dur = 0.3, vol = 0.12, attack = 0.02, delay = 0 }: Hiss) =>
    void speaker.strike([{ wave: 'noise', pitch: [f, f2], lasts: dur, level: vol, swells: attack, after: delay, filter: type, sharpness: q }]);
  const note = (pitch: number | readonly [number, number], lasts: number, level: number, after = 0) =>
    void speaker.strike([{ wave: 'sine', pitch, lasts, level, after }]);
  const notes = (pitches: readonly number[], apart: number) => pitches.forEach((pitch, index) => note(pitch, 0.35, 0.08, index * apart));

  return {
    speaker,
    tone,
    noise,
    /** Called in every touch: browsers let nothing sound before one. */
    resume: speaker.wake,
    isMuted: () => muted,
    setMuted(next: boolean) {
      muted = next;
      if (muted) speaker.hush();
    },
    tap: () => note([660, 880], 0.09, 0.08),
    soft: () => note([520, 420], 0.12, 0.06),
    whoosh: (_up: boolean) => {},
    sparkle: () => notes([1047, 1319, 1568, 2093], 0.07),
    found: () => notes([523, 659, 784, 1047, 1319], 0.08),
    fanfare: () => notes([523, 659, 784, 659, 784, 1047], 0.12),
    /** The less the pull, the higher. */
    jump: (_g: number) => {},
    thunder() {},
    erupt() {},
    chime: (pitch = 1200) => note(pitch, 0.9, 0.07),
    clink() {},
    splash() {},
    echo() {},
    snore() {},
    gust() {},
    /** A creature's call. */
    voice: ({ f = 500 }: { t: string; f?: number }) => note([f, 1.5 * f], 0.15, 0.09),
    /** What a level sounds like, until another one begins. */
    ambient: (_kind: string) => {},
  };
}

export type Sound = ReturnType<typeof createSound>;
