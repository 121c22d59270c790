/*
 * Drives a drawing with finger events and checks its lines, inks and ride.
 */
import { expect, test } from 'vitest';
import { createDrawing, INKS } from './drawing';

function setUp() {
  // The requested frames never run, so a line shows up only once its finger lifts.
  const drawing = createDrawing({ request: () => 0, cancel: () => undefined });
  drawing.measure({ width: 300, height: 250 });
  const { begin, move, end } = drawing.fingers;
  const draw = (ink: number, x: number) => {
    drawing.takeInk(INKS[ink]!.color);
    begin(1, { x, y: 50 });
    move(1, [{ x, y: 90 }]);
    end(1);
  };
  // Gives the ink's index and the first number of the path, its starting x.
  const shown = () => drawing.current().lines.map(({ color, path }) => `${INKS.findIndex((ink) => ink.color === color)} at ${/\d+/.exec(path)}`);
  return { drawing, draw, shown };
}

test('every line keeps its ink, also when old ones fall off the paper and new ones are taken back', () => {
  const { drawing, draw, shown } = setUp();
  for (let line = 0; line < 40; line += 1) draw(line % 5, line);
  expect(shown()).toEqual(Array.from({ length: 32 }, (_, place) => `${(place + 8) % 5} at ${place + 8}`));
  drawing.undo();
  draw(2, 100);
  expect(shown().slice(-2)).toEqual(['3 at 38', '2 at 100']);
});

test('what is taken back under a drawing finger does not come again', () => {
  const { drawing, draw, shown } = setUp();
  draw(0, 10);
  draw(1, 20);
  const { begin, move, end } = drawing.fingers;
  begin(1, { x: 30, y: 50 });
  move(1, [{ x: 30, y: 90 }]);
  // Takes away both the unfinished line and the finished one at 20; the finger's later moves must
  // then be ignored.
  drawing.undo();
  move(1, [{ x: 60, y: 90 }]);
  end(1);
  expect(shown()).toEqual(['0 at 10']);
  expect(drawing.current().ride).toBeNull();
  draw(3, 40);
  expect(shown()).toEqual(['0 at 10', '3 at 40']);
});

test('the bee flies along the line that was just drawn, or along all of them', () => {
  const { drawing, draw } = setUp();
  draw(0, 10);
  draw(0, 200);
  // Lifting the finger starts a ride over the newest line only, while flyOver starts at the
  // oldest.
  expect(drawing.current().ride?.pointAt(0)).toEqual({ x: 200, y: 50 });
  drawing.flyOver();
  expect(drawing.current().ride?.pointAt(0)).toEqual({ x: 10, y: 50 });
  drawing.clear();
  expect(drawing.current()).toEqual({ lines: [], ride: null });
});
