/**
 * Calls `step` before every repaint with the seconds since the last one, until it answers false; `wake` starts it again.
 * A hidden page is not repainted, so a long pause counts as one frame of at most `longest` seconds; the frame after a rest
 * counts `first`.
 */
export function frames(step: (seconds: number) => boolean, longest = 0.05, first = 1 / 60) {
  let last: number | undefined;
  let asked: number | undefined;
  const run = (time: number) => {
    asked = undefined;
    const seconds = last === undefined ? first : Math.min(longest, (time - last) / 1000);
    last = time;
    if (step(seconds)) ask();
    else last = undefined;
  };
  const ask = () => {
    asked ??= requestAnimationFrame(run);
  };
  return {
    wake: ask,
    rest() {
      if (asked !== undefined) cancelAnimationFrame(asked);
      asked = undefined;
      last = undefined;
    },
  };
}
