/*
 * Runs one page clock by hand, with actions that cancel or renew others while the same advance is
 * still going through them.
 */
import { expect, test } from 'vitest';
import { createPageClock } from './pageClock';

test('what is due happens in the order in which it was begun, and not if something earlier undid it', () => {
  const clock = createPageClock();
  const heard: string[] = [];
  clock.later('pan', 50, () => {
    heard.push('pan');
    clock.cancel('pot');
    clock.later('oven', 10, () => heard.push('oven again'));
  });
  clock.later('pot', 20, () => heard.push('pot'));
  clock.later('oven', 20, () => heard.push('oven'));
  clock.later('bell', 20, () => heard.push('bell'));
  clock.later('pan', 20, () => heard.push('pan, begun anew'));
  clock.advance(19);
  expect(heard).toEqual([]);

  // Setting a key again keeps its first place in the Map, so pan, due at 20 like bell, still acts
  // first.
  clock.later('pan', 1, () => {
    heard.push('pan');
    clock.cancel('pot');
    clock.later('oven', 10, () => heard.push('oven again'));
  });
  clock.advance(90);
  expect(heard).toEqual(['pan', 'bell']);
  // Renewed while the clock stood at 109, oven is due at 119.
  expect(clock.left('oven')).toBe(10);
  clock.advance(10);
  expect(heard).toEqual(['pan', 'bell', 'oven again']);
  expect(clock.isBusy()).toBe(false);
});
