/**
 * Keeps one flag, true at first, and passes on each value a test sets.
 */
const listeners = new Set<(active: boolean) => void>();
let active = true;

export const appIsActive = () => active;

export function onAppActive(listen: (active: boolean) => void) {
  listeners.add(listen);
  return () => void listeners.delete(listen);
}

/** The test's own hand on the app. */
export function setAppActive(next: boolean) {
  active = next;
  // A copy, so listeners added meanwhile wait for the next change.
  for (const listen of [...listeners]) listen(next);
}
