import type { CallFamily } from '../speciesRows';

/** Where the two takes of each call lie in the one recording: start and length in seconds. */
export const CALL_TIMES: Readonly<Record<CallFamily, readonly [readonly [start: number, lasts: number], readonly [start: number, lasts: number]]>> = {
  bellow: [[0, 2.6915], [2.8315, 2.5715]],
  growl: [[5.543, 1.73], [7.413, 1.9468]],
  bugle: [[9.4998, 2.075], [11.7148, 1.8889]],
  reed: [[13.7437, 2.0139], [15.8976, 1.8158]],
  echo: [[17.8534, 1.1177], [19.1111, 1.2738]],
  rasp: [[20.5249, 1.3328], [21.9977, 1.6111]],
  peep: [[23.7488, 0.676], [24.5648, 0.8381]],
  huff: [[25.5429, 1.4432], [27.1261, 1.5]],
};
