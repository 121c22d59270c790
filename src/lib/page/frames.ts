/**
 * Calls `step` before every repaint with the seconds since the last one, until it answers false; `wake` starts it again.
 * A hidden page is not repainted, so a long pause counts as one frame of at most `longest` seconds; the frame after a rest
 * counts `first`. Some browsers rarely repaint a framed page: with `patience` it waits no more than so many milliseconds.
 */
export function frames(step: (seconds: number) => boolean, longest = 0.05, first = 1 / 60, patience?: number) {
  let last: number | undefined;
  let asked: number | undefined;
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const stopAsking = () => {
    if (asked !== undefined) cancelAnimationFrame(asked);
    clearTimeout(waiting);
    asked = undefined;
  };
  const run = (time: number) => {
    stopAsking();
    const seconds = last === undefined ? first : Math.min(longest, (time - last) / 1000);
    last = time;
    if (step(seconds)) ask();
    else last = undefined;
  };
  const ask = () => {
    if (asked !== undefined) return;
    asked = requestAnimationFrame(run);
    if (patience) waiting = setTimeout(() => run(performance.now()), patience);
  };
  return {
    wake: ask,
    rest() {
      stopAsking();
      last = undefined;
    },
  };
}
