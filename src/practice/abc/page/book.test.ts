/*
 * Runs the book against a fake stage, speaker and clock, so that sounds and page turns can be
 * compared with exact times. A test opens a book, lets time pass through wait, and checks the
 * record against sums of the book's own delays. The fake speaker begins words at once and raises
 * its round with every hush, which the book needs before it says cut-off words again.
 */
import { expect, test } from 'vitest';
import { createBook } from './book';

/** A family at the book: how long Uvi's words last, and everything that is seen and heard, by the time since the start. */
function openBook({ words = 1200, awake = true } = {}) {
  let time = 0;
  let round = 0;
  const heard: [time: number, what: string][] = [];
  const pages: [time: number, page: number][] = [];
  const mouth = { opening: 0 };
  const device = { awake };
  const book = createBook(
    {
      turnTo: (index) => pages.push([time, index + 1]),
      greet: () => {},
      speak: ({ opening }) => (mouth.opening = opening),
      move: () => {},
      isCalm: () => false,
    },
    {
      get isAwake() {
        return device.awake;
      },
      get round() {
        return round;
      },
      now: () => time,
      has: () => true,
      say(key, begun) {
        heard.push([time, key]);
        begun(words);
      },
      play: (key) => device.awake && heard.push([time, key]),
      hush: () => (round += 1),
    },
  );
  return {
    book, heard, pages, mouth, device,
    wait(milliseconds: number) {
      // Ten at a time, because the book counts at most 100 milliseconds of one step: a single step
      // of 60,000 would be lost almost whole.
      for (let passed = 0; passed < milliseconds; passed += 10) {
        time += 10;
        book.step(10);
      }
    },
  };
}

// The words begin at 150 and need 220 of breath after them: 150 + 2230 + 220 is just 2600, so only
// the third case delays the act and the turn.
test.each([
  ['short words', 1200, 2600, 5600],
  ['words that end just before the picture would act', 2230, 2600, 5600],
  ['long words', 3000, 150 + 3000 + 220, 150 + 3000 + 220 + 2450],
])('after %s the picture acts and the page turns in time', (_, words, acts, turns) => {
  const { heard, pages, wait } = openBook({ words });
  wait(turns + 10);
  expect(heard.slice(0, 2)).toEqual([[150, 'uviA'], [acts, 'crunch']]);
  expect(pages).toEqual([[0, 1], [turns, 2]]);
});

test('the boy drums low, high, high; after Z comes A', () => {
  const { heard, pages, wait } = openBook();
  wait(26 * 5600 + 10);
  // Page two opens at 5600: its words come 150 later, its act at 5600 + 2600, and the other drum
  // beats 410 and 770 after that.
  expect(heard.slice(2, 6)).toEqual([[5750, 'uviB'], [8200, 'low'], [8610, 'high'], [8970, 'high']]);
  expect(pages.slice(-2)).toEqual([[25 * 5600, 26], [26 * 5600, 1]]);
});

test('a pause holds the page, and words that were cut off are said again before the picture acts', () => {
  const { book, heard, pages, mouth, wait } = openBook({ words: 2000 });
  wait(1150);
  book.run(false);
  wait(60_000);
  expect(heard).toEqual([[150, 'uviA']]);
  expect(pages).toHaveLength(1);

  book.run(true);
  book.sayWords();
  // The second call must not start the words twice.
  book.sayWords();
  wait(100);
  expect(mouth.opening).toBeGreaterThan(0);
  wait(2200);
  expect(heard.slice(1)).toEqual([[61_150, 'uviA'], [61_150 + 2000 + 220, 'crunch']]);
});

test('a device that must be touched first is silent until then, and the page says its words at once', () => {
  const { book, heard, device, wait } = openBook({ awake: false });
  wait(2000);
  expect(heard).toEqual([]);
  device.awake = true;
  book.sayWords();
  wait(1500);
  expect(heard).toEqual([[2000, 'uviA'], [2000 + 1200 + 220, 'crunch']]);
});
