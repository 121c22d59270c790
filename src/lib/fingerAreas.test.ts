/*
 * Feeds hand-made touch events to createFingerAreas and compares what the areas heard, in order.
 * The first test covers several fingers at once, the second a finger that is alone on the screen.
 */
import { expect, test } from 'vitest';
import { createFingerAreas, type Touch } from './fingerAreas';

/**
 * The thumb makes the touches more than one, so start considers all areas, although isNamed says
 * no in the first test.
 */
const touches = (...changedTouches: [finger: number, x: number][]) => ({
  // A thumb rests beside them.
  nativeEvent: { touches: ['thumb', ...changedTouches], changedTouches: changedTouches.map(([identifier, pageX]): Touch => ({ identifier, pageX, pageY: 10 })) },
});

test('each finger belongs to the area that it landed on, wherever it wanders', () => {
  const heard: string[] = [];
  const areas = createFingerAreas();
  const place = (name: string, left: number, width = 100, shown = width) =>
    areas.add({
      box: () => ({ left, top: 0, width, height: 20 }),
      window: () => ({ left, top: 0, width: shown, height: 20 }),
      isNamed: () => false,
      start: (_, { identifier }) => heard.push(`${name}: ${identifier} lands`),
      move: (_, { identifier, pageX }, box) => heard.push(`${name}: ${identifier} to ${pageX - box.left}`),
      end: (_, { identifier }) => heard.push(`${name}: ${identifier} lifts`),
      cancel: (_, finger) => heard.push(`${name}: ${finger} is gone`),
    });
  place('table', 0, 250);
  // Its box reaches from 140 to 190 but its window only to 145, so a finger at 150 misses it.
  place('drawer', 140, 50, 5);
  place('paper', 0);
  const removeButton = place('button', 100);

  // Lands beyond the table's right edge at 250, so no area owns it and its later move goes
  // unheard.
  areas.start(touches([0, 300]));
  areas.start(touches([1, 40]));
  // Both table and button hold 150; the button is smaller, 2000 against 5000, and wins.
  areas.start(touches([2, 150]));
  // Finger 1 is now over the button but still belongs to the paper.
  areas.move(touches([0, 50], [1, 130]));
  areas.end(touches([2, 150]));
  removeButton();
  areas.start(touches([2, 150]));
  // Names no touches, yet every finger that still has an owner is cancelled, so the move after it
  // is unheard.
  areas.cancel(touches());
  areas.move(touches([1, 40]));
  expect(heard).toEqual(['paper: 1 lands', 'button: 2 lands', 'paper: 1 to 130', 'button: 2 lifts', 'table: 2 lands', 'paper: 1 is gone', 'table: 2 is gone']);
});

test('a finger alone reaches nothing below what covers the screen', () => {
  const heard: string[] = [];
  const areas = createFingerAreas<{ nativeEvent: { touches: readonly unknown[]; changedTouches: Touch[] }; target: string }>();
  for (const name of ['covered', 'sheet']) {
    const size = name === 'sheet' ? 300 : 100;
    areas.add({
      box: () => ({ left: 0, top: 0, width: size, height: size }),
      isNamed: ({ target }) => target === name,
      start: () => heard.push(name),
      end: () => undefined,
      cancel: () => undefined,
    });
  }
  const changedTouches = [{ identifier: 0, pageX: 50, pageY: 50 }];
  // The sheet is larger than what it covers, so size alone would pick 'covered'. The second target
  // names no area, and nothing starts.
  for (const target of ['sheet', 'words on it']) areas.start({ nativeEvent: { touches: changedTouches, changedTouches }, target });
  expect(heard).toEqual(['sheet']);
});
