/**
 * Calls `step` before every repaint with the seconds since the last one, until it answers false; `wake` starts it again.
 * A hidden page is not repainted, so a long pause counts as one short frame.
 */
export function frames(step: (seconds: number) => boolean) {
  let last: number | undefined;
  let asked = false;
  const run = (time: number) => {
    asked = false;
    const seconds = last === undefined ? 1 / 60 : Math.min(0.05, (time - last) / 1000);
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
