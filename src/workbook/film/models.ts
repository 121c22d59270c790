/** What a model film shows when. */
import { part } from '../../lib/easing';


/** Which third it is in, counted from 0. */
export const demoPhase = (elapsedMs: number) => Math.min(2, Math.floor(Math.max(0, elapsedMs) / 4000)) as 0 | 1 | 2;

/** From 0 to 1 between two moments. */
export const demoProgress = part;

/** Five tiles with gaps seem to reach as far as a strip; pushed together they don't, and a sixth one fits. */
export function rulerGapModel(elapsedMs: number) {
  const covered = elapsedMs >= 8000;
  return {
    count: covered ? 6 : 5,
    spacing: covered ? 27 : 33.75 - 6.75 * demoProgress(elapsedMs, 4000, 7500),
    width: 27,
    start: 30,
    stripWidth: 162,
    status: covered ? 'covered' : elapsedMs < 4000 ? 'gapped' : 'closing',
  } as const;
}

export const fractionComparison = (elapsedMs: number) =>
  elapsedMs < 4000 ? ({ quartersShaded: 1, lowerValue: '1/4' } as const) : ({ quartersShaded: 2, lowerValue: '2/4' } as const);

/** Where one half lies on a line from x 30 to x 330. */
export const fractionMidpoint = 180;

export function tensModel(elapsedMs: number, tens: number, ones: number) {
  const shownTens = countedUp(demoProgress(elapsedMs, 1500, 9500), tens);
  const shownOnes = elapsedMs >= 6500 ? ones : 0;
  return { shownTens, shownOnes, complete: shownTens === tens && shownOnes === ones, total: 10 * tens + ones };
}

/** One toy goes from the right mat to the left one and back. */
export function toyGrouping(elapsedMs: number) {
  const way = demoProgress(elapsedMs, 3000, 6000) - demoProgress(elapsedMs, 9000, 11_000);
  return { movingX: 205 - 105 * way, status: way === 0 ? 'one-three' : way === 1 ? 'two-two' : 'moving', total: 4 } as const;
}

/** The first one counts from the start, the others follow as the film goes on. */
export const countedUp = (progress: number, count: number) => Math.min(count, Math.floor(progress * count) + 1);
