/*
 * Checks the water's place at given times, then leads the lesson through to its end, once with
 * moving water and once with still pictures.
 */
import { expect, test } from 'vitest';
import { createPlantLesson, type PlantLessonState } from './plantLesson';
import { waterPoint } from './waterPath';

// Times outside the model stay at its ends. At 6000 the second leg is half done, so way is 1.5:
// halfway from 195 to 150 gives 172.5.
test.each([
  [-5, 102, 292],
  [0, 102, 292],
  [1000, 115.5, 292],
  [2000, 135, 279],
  [4000, 180, 232],
  [6000, 180, 172.5],
  [8000, 180, 108],
  [10_000, 214, 118],
  [20_000, 249, 116],
])('after %i ms the water is at %f, %f', (ms, x, y) => {
  const point = waterPoint(ms);
  expect(point.x).toBeCloseTo(x);
  expect(point.y).toBeCloseTo(y);
});

test('the water stops for a question at the stem and for another at the leaf', () => {
  const heard: PlantLessonState[] = [];
  const lesson = createPlantLesson((state) => heard.push(state));
  // Each tick of 5000 counts as 200, so 20 ticks reach the stem; the ones after that find the
  // lesson paused and change nothing.
  const watch = (times: number) => Array.from({ length: times }, () => lesson.tick(5000));
  lesson.setReduced(false);
  watch(1);
  expect(lesson.state.elapsed).toBe(0);
  lesson.play();
  watch(1);
  expect(lesson.state.elapsed).toBe(200);
  watch(40);
  expect(lesson.state).toMatchObject({ phase: 'check', elapsed: 4000, paused: true, questionEpoch: 1 });

  lesson.answer('leaves');
  // Dropped, because the feedback on the wrong answer still stands: the attempts stay at 1.
  lesson.answer('roots');
  expect(lesson.state).toMatchObject({ feedback: 'incorrect', guidedAttempts: 1, guidedHelp: true });
  lesson.retry();
  // Epoch 1 belonged to the question before the retry, which raised it to 2, so even the right
  // part does not count.
  lesson.answer('roots', 1);
  expect(lesson.state.guidedCorrect).toBe(false);
  lesson.answer('roots');
  expect(lesson.state).toMatchObject({ phase: 'watch', elapsed: 4000, paused: true, guidedCorrect: true });

  lesson.play();
  watch(60);
  expect(lesson.state).toMatchObject({ phase: 'transfer', elapsed: 12_000 });
  lesson.answer('roots');
  expect(lesson.state).toMatchObject({ phase: 'done', transferCorrect: true, transferHelp: false });
  // The last question has been seen by now, so a second round counts as helped.
  lesson.replay();
  expect(lesson.state).toMatchObject({ phase: 'watch', elapsed: 0, paused: false, replays: 1, transferHelp: true, transferCorrect: false });
  expect(heard.at(-1)).toEqual(lesson.state);
});

test('without movement, one picture follows the other', () => {
  const lesson = createPlantLesson(() => undefined);
  lesson.play();
  lesson.tick(200);
  // A new lesson starts reduced, and ticks do not move it even after play.
  expect(lesson.state.elapsed).toBe(0);
  lesson.startStillPictures();
  lesson.nextPicture();
  expect(lesson.state).toMatchObject({ phase: 'check', elapsed: 4000 });
  lesson.answer('roots');
  const seen = [1, 2, 3].map(() => {
    lesson.nextPicture();
    return lesson.state.elapsed;
  });
  expect(seen).toEqual([8000, 11_999, 12_000]);
  // A saved lesson comes back paused, whatever was saved.
  expect(createPlantLesson(() => undefined, { ...lesson.state, paused: false }).state).toEqual(lesson.state);
});
