/** What a child played last: a few notes, and when. */
import { clamp } from '../../../lib/clamp';

export interface TuneNote {
  step: number;
  /** Milliseconds after the first. */
  at: number;
}

const most = 8;
const fewest = 3;
/** After so long a pause, a new tune begins; within one, nobody waits longer than that. */
const pauses = 3500;
const longestGap = 620;
const shortestGap = 130;

/** All notes are taken from these five in turn: whatever is struck together sounds well. */
const scale = [0, 2, 4, 7, 9];

/** How much higher than the lowest note a step is. */
export const rateOf = (step: number) => 2 ** (Math.floor(step / scale.length) + scale[((step % scale.length) + scale.length) % scale.length]! / 12);

export function createTune(kept: readonly TuneNote[] = []) {
  let heard: { step: number; time: number }[] = [];
  let tune = kept;
  return {
    add(step: number, time: number) {
      const last = heard.at(-1);
      if (last && time - last.time > pauses) heard = [];
      heard = [...heard, { step, time }].slice(-most);
      if (heard.length < fewest) return;
      let at = 0;
      tune = heard.map((note, index) => {
        const gap = index ? note.time - heard[index - 1]!.time : 0;
        at += index ? clamp(gap, shortestGap, longestGap) : 0;
        return { step: note.step, at: Math.round(at) };
      });
    },
    notes: () => tune,
  };
}
