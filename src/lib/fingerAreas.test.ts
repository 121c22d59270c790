import { expect, test } from 'vitest';
import { createFingerAreas } from './fingerAreas';

const touch = (identifier: number, pageX: number) => ({ identifier, pageX, pageY: 10 });

test('each finger belongs to the area that it landed on, wherever it wanders', () => {
  const heard: string[] = [];
  const areas = createFingerAreas();
  const place = (name: string, left: number) =>
    areas.add({
      box: () => ({ left, top: 0, width: 100, height: 20 }),
      events: {
        begin: (finger, { x }) => heard.push(`${name}: ${finger} at ${x}`),
        move: (finger, [to]) => heard.push(`${name}: ${finger} to ${to!.x}`),
        end: (finger) => heard.push(`${name}: ${finger} lifts`),
        cancel: (finger) => heard.push(`${name}: ${finger} is gone`),
      },
    });
  place('paper', 0);
  const removeButton = place('button', 100);

  areas.begin([touch(0, 300)]);
  areas.begin([touch(1, 40)]);
  areas.begin([touch(2, 150)]);
  areas.move([touch(0, 50), touch(1, 130)]);
  areas.end([touch(2, 150)]);
  removeButton();
  areas.begin([touch(2, 150)]);
  areas.cancel();
  areas.move([touch(1, 40)]);
  expect(heard).toEqual(['paper: 1 at 40', 'button: 2 at 50', 'paper: 1 to 130', 'button: 2 lifts', 'paper: 1 is gone']);
});
