/**
 * Calls `step` before every repaint with the seconds since the last one, until it answers false; `wake` starts it again.
 * A hidden page is not repainted, so a long pause counts as one frame of at most `longest` seconds.
 */
export function frames(step: (seconds: number) => boolean, longest = 0.05) {
  let last: number | undefined;
  let asked = false;
  const run = (time: number) => {
    asked = false;
    const seconds = last === undefined ? 1 / 60 : Math.min(longest, (time - last) / 1000);
    last = time;
    if (step(seconds)) ask();
    else last = undefined;
  };
  const ask = () => {
    if (asked) return;
    asked = true;
    requestAnimationFrame(run);
  };
  return { wake: ask };
}
