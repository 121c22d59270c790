/*
 * Plays finger events into a real pen and compares the lines it finishes with the expected ones.
 * Each case gets the pen's events and drives them by hand, and `written` notes only the x of every
 * point. A line shows up in the result only once `finish` has run, so a mark that is dropped on
 * the way leaves no trace.
 */
import { expect, test } from 'vitest';
import type { FingerEvents } from './fingerAreas';
import { createPen } from './pen';

const palm = { x: 200, y: 200 };
const spot = (x: number) => ({ x, y: 10 });

/** Every line that stays on the paper, by the places that it went through; one that was cut short ends with "…". */
function written(act: (pen: FingerEvents) => void) {
  const lines: string[] = [];
  let line: number[] = [];
  act(
    createPen({
      // A new start replaces the unfinished line, so a palm's mark vanishes when another finger
      // takes over.
      start: ({ x }) => (line = [x]),
      move: ({ x }) => line.push(x),
      finish: (cutShort) => lines.push(line.join(' ') + (cutShort ? '…' : '')),
    }).events,
  );
  return lines;
}

test.each<[string, (pen: FingerEvents) => void, string[]]>([
  [
    'one finger draws, then taps',
    (pen) => {
      pen.begin(1, spot(10));
      pen.move(1, [spot(12), spot(40)]);
      pen.end(1);
      pen.begin(1, spot(80));
      pen.end(1);
    },
    ['10 12 40', '80'],
  ],
  [
    'a palm rests first and shifts a little',
    (pen) => {
      pen.begin(1, palm);
      // A shift of 4 and 3 is 5 pixels, below the pen's limit of 14, so the palm goes on waiting.
      pen.move(1, [{ x: 204, y: 203 }]);
      for (const x of [10, 50]) {
        pen.begin(2, spot(x));
        pen.move(2, [spot(x + 30)]);
        pen.move(1, [{ x: 230, y: 190 }]);
        pen.end(2);
      }
      pen.end(1);
    },
    ['10 40', '50 80'],
  ],
  [
    'a palm comes down behind the finger, before that has moved',
    (pen) => {
      pen.begin(1, spot(10));
      pen.begin(2, palm);
      pen.move(1, [spot(60)]);
      pen.move(2, [{ x: 240, y: 200 }]);
      pen.end(1);
      pen.end(2);
    },
    ['10 60'],
  ],
  [
    'a finger taps beside a resting thumb',
    (pen) => {
      pen.begin(1, palm);
      pen.begin(2, spot(10));
      pen.end(2);
      pen.end(1);
    },
    ['10'],
  ],
  [
    'the phone takes the touch away',
    (pen) => {
      pen.begin(1, spot(10));
      pen.move(1, [spot(30)]);
      pen.cancel(1);
      pen.move(1, [spot(50)]);
      pen.end(1);
    },
    ['10 30…'],
  ],
])('%s', (_, act, lines) => expect(written(act)).toEqual(lines));
