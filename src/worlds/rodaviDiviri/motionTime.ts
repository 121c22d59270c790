import { clamp } from '../../lib/clamp';
import { motionScores } from './motionScores';

/** How long a thing's whole action takes, in seconds. */
export const actionLength = (id: string) => motionScores[id]!.at(-1)![0];

/** How much of a thing's movement is done after a part of its time: a smooth curve through the keys of its score, which stops where they turn back. */
export function motionTime(id: string, elapsed: number) {
  const keys = [[0, 0] as const, ...motionScores[id]!];
  const x = clamp(elapsed, 0, 1);
  // The gesture starts a little early and leaves more time to settle.
  const time = (x + 0.13 * x * (1 - x) ** 2) * actionLength(id);
  let index = 0;
  while (index + 2 < keys.length && time > keys[index + 1]![0]) index += 1;
  const [start, before] = keys[index]!;
  const [end, after] = keys[index + 1]!;
  const span = end - start;
  const part = clamp((time - start) / span, 0, 1);
  const slope = (key: number) => (keys[key + 1]![1] - keys[key]![1]) / (keys[key + 1]![0] - keys[key]![0]);
  const tangent = (key: number) => {
    if (key === 0 || key === keys.length - 1) return 0;
    const [into, out] = [slope(key - 1), slope(key)];
    return into * out > 0 ? (2 * into * out) / (into + out) : 0;
  };
  const bend = span * part * (1 - part) * ((1 - part) * tangent(index) - part * tangent(index + 1));
  return before + (after - before) * (3 * part ** 2 - 2 * part ** 3) + bend;
}
