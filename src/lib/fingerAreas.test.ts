import { expect, test } from 'vitest';
import { createFingerAreas, type Touch } from './fingerAreas';

const touches = (...changedTouches: [finger: number, x: number][]) => ({
  nativeEvent: { changedTouches: changedTouches.map(([identifier, pageX]): Touch => ({ identifier, pageX, pageY: 10 })) },
});

test('each finger belongs to the area that it landed on, wherever it wanders', () => {
  const heard: string[] = [];
  const areas = createFingerAreas();
  const place = (name: string, left: number, width = 100, shown = width) =>
    areas.add({
      box: () => ({ left, top: 0, width, height: 20 }),
      window: () => ({ left, top: 0, width: shown, height: 20 }),
      start: (_, { identifier }) => heard.push(`${name}: ${identifier} lands`),
      move: (_, { identifier, pageX }, box) => heard.push(`${name}: ${identifier} to ${pageX - box.left}`),
      end: (_, { identifier }) => heard.push(`${name}: ${identifier} lifts`),
      cancel: (_, finger) => heard.push(`${name}: ${finger} is gone`),
    });
  place('table', 0, 250);
  place('drawer', 140, 50, 5);
  place('paper', 0);
  const removeButton = place('button', 100);

  areas.start(touches([0, 300]));
  areas.start(touches([1, 40]));
  areas.start(touches([2, 150]));
  areas.move(touches([0, 50], [1, 130]));
  areas.end(touches([2, 150]));
  removeButton();
  areas.start(touches([2, 150]));
  areas.cancel(touches());
  areas.move(touches([1, 40]));
  expect(heard).toEqual(['paper: 1 lands', 'button: 2 lands', 'paper: 1 to 130', 'button: 2 lifts', 'table: 2 lands', 'paper: 1 is gone', 'table: 2 is gone']);
});
