/*
 * Draws the films in steps of 0.2 seconds, because broken arithmetic would show up as words in the
 * SVG.
 */
import { expect, test } from 'vitest';
import { filmSeconds, still } from './film';
import { films } from './films';

test.each(Object.entries(films))('the film “%s” can be shown at every moment', (_, film) => {
  for (let seconds = 0; seconds <= filmSeconds; seconds += 0.2) expect(still(film, seconds)).not.toMatch(/NaN|undefined|Infinity/);
});
