/** Short tones that the page plays itself: from one pitch to another, after a delay, for a while, at a level. Seconds and hertz. */
export type Tone = readonly [pitch: number | readonly [from: number, to: number], delay: number, lasts: number, wave: 'sine' | 'triangle', level: number];

export const SOUNDS = {
  boat: [[[207, 195], 0, 0.34, 'triangle', 0.085], [[260, 248], 0.1, 0.32, 'sine', 0.04]],
  bell: [[784, 0, 0.36, 'sine', 0.055], [1175, 0.035, 0.26, 'sine', 0.027]],
  bridge: [[[135, 96], 0, 0.16, 'triangle', 0.06], [[175, 123], 0.14, 0.22, 'triangle', 0.05]],
  water: [[[680, 250], 0, 0.12, 'sine', 0.05], [[910, 410], 0.09, 0.16, 'sine', 0.045]],
  market: [[392, 0, 0.12, 'triangle', 0.045], [523, 0.12, 0.19, 'sine', 0.045]],
  cross: [[660, 0, 0.13, 'sine', 0.035], [790, 0.2, 0.16, 'sine', 0.028]],
  streetBus: [[[245, 220], 0, 0.18, 'triangle', 0.038], [[294, 263], 0.19, 0.16, 'triangle', 0.025]],
  post: [[523, 0, 0.14, 'sine', 0.055], [659, 0.09, 0.16, 'sine', 0.055], [784, 0.19, 0.22, 'sine', 0.055]],
  crane: [[[204, 121], 0, 0.08, 'triangle', 0.04], [[244, 154], 0.09, 0.11, 'triangle', 0.04]],
  wind: [[[490, 640], 0, 0.28, 'sine', 0.038], [[712, 830], 0.13, 0.28, 'sine', 0.022]],
  tap: [[[412, 487], 0, 0.15, 'triangle', 0.045]],
} satisfies Record<string, readonly Tone[]>;

export type SoundName = keyof typeof SOUNDS;

/** The bubble organ's pipes, by its setting. */
const ORGAN_NOTES = [262, 330, 392, 523] as const;
export const organTone = (setting: number): Tone => [ORGAN_NOTES[setting]!, 0, 0.28, 'sine', 0.04];
