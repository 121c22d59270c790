/** The lullaby under the ABC picture book; its melody keeps to the five notes of raga Bhupali. */
import type { Note } from '../../src/lib/page/soundRecipe';
import { tuneSeconds } from '../../src/practice/abc/page/tune';
import { goingRound } from './pageSounds';

const beat = tuneSeconds / 32;
const tone = (steps: number) => 261.63 * 2 ** (steps / 12);

/** Each bar's melody as pairs of step and beats; a rest has no step. */
const melody: readonly (readonly (readonly [steps: number | null, beats: number])[])[] = [
  [[16, 1.5], [19, 0.5], [21, 1], [19, 1]],
  [[16, 1], [14, 0.5], [16, 0.5], [12, 2]],
  [[9, 1], [12, 0.5], [14, 0.5], [16, 1], [14, 1]],
  [[14, 3], [null, 1]],
  [[16, 1.5], [19, 0.5], [21, 1], [24, 1]],
  [[21, 1], [19, 0.5], [16, 0.5], [19, 2]],
  [[14, 1], [16, 0.5], [14, 0.5], [12, 1], [9, 1]],
  [[12, 3], [null, 1]],
];

/** The chord that rocks under each bar. */
const chords = [[0, 7, 12, 16], [-3, 4, 9, 12], [-7, 0, 5, 9], [-5, 2, 7, 14], [0, 7, 12, 16], [-3, 4, 9, 16], [-7, 0, 5, 9], [0, 7, 12, 16]] as const;
const rocking = [0, 2, 1, 3, 2, 3, 1, 2] as const;

const song: Note[] = melody.flatMap((bar, index) => {
  let at = index * 4 * beat;
  return bar.flatMap(([steps, beats]): Note[] => {
    const start = at;
    at += beats * beat;
    if (steps === null) return [];
    return [
      { at: start, play: 'kalimba', pitch: tone(steps), lasts: 1.6, volume: 0.62 },
      { at: start, play: 'flute', pitch: tone(steps), lasts: beats * beat * 0.96, volume: 0.1 },
    ];
  });
});

const accompaniment: Note[] = chords.flatMap((chord, index) => {
  const start = index * 4 * beat;
  return [
    ...rocking.map((voice, half): Note => ({ at: start + half * 0.5 * beat, play: 'kalimba', pitch: tone(chord[voice]), lasts: 1.1, volume: half ? 0.17 : 0.26 })),
    ...[1, 2].map((voice): Note => ({ at: start, play: 'glass', pitch: tone(chord[voice]!), lasts: 4.6 * beat, volume: 0.13 })),
  ];
});

export const abcTune = goingRound({ seconds: tuneSeconds, room: 0.3, loudness: 0.9, notes: [...song, ...accompaniment] });
