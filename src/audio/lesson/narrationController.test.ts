/*
 * Runs the narration controller with a fake loader and player whose steps end only when a test
 * ends them or the controller aborts them, so overlaps and interruptions happen in a known order.
 * Each step logs its name as it starts, and each reported state is kept; the tests read these
 * along with the result of speak.
 */
import { expect, test, vi } from 'vitest';
import { createLessonNarrationController, type LessonNarrationState } from './narrationController';

vi.spyOn(console, 'info').mockReturnValue();

/** Loads and plays sentences when the test says so. */
function studio() {
  const log: string[] = [];
  const steps = new Map<string, (error?: Error) => void>();
  const step = (name: string, signal: AbortSignal) =>
    new Promise<void>((resolve, reject) => {
      log.push(name);
      // A later step of the same name replaces this entry, so finish acts on the newest.
      steps.set(name, (error) => (error ? reject(error) : resolve()));
      // Lets a step that no test finishes still end when the controller gives it up.
      signal.addEventListener('abort', () => reject(new Error('stopped')));
    });
  const states: LessonNarrationState[] = [];
  const controller = createLessonNarrationController({
    load: async (text, signal) => {
      await step(`load ${text}`, signal);
      return { text, words: [] };
    },
    play: async ({ text }, signal, onProgress) => {
      onProgress(0.1, 1, true);
      await step(`play ${text}`, signal);
    },
    onState: (state) => states.push(state),
  });
  const finish = async (name: string, error?: Error) => {
    steps.get(name)!(error);
    // Waiting for a timer lets the pending promise callbacks run first, so the test sees the
    // settled state.
    await new Promise((resolve) => setTimeout(resolve));
  };
  return { controller, finish, log, now: () => states.at(-1)! };
}

test('the next sentence is fetched while one sounds, and its failure waits for its turn', async () => {
  const { controller, finish, log, now } = studio();
  const heard = controller.speak('A. B. C.');
  await finish('load A.');
  // One sentence ahead and no more: C is not yet asked for.
  expect(log).toEqual(['load A.', 'load B.', 'play A.']);
  await finish('load B.', new Error('B is missing.'));
  expect(now()).toMatchObject({ phase: 'speaking', text: 'A.', error: null });
  await finish('play A.');
  expect(now()).toMatchObject({ phase: 'error', text: 'B.', error: 'B is missing.' });
  expect(await heard).toBe(false);
});

test('a line gives way to a newer one, to a pause and to a stop', async () => {
  const { controller, finish, now } = studio();
  const first = controller.speak('A.');
  const second = controller.speak('B.');
  // Its loading was never finished, so the newer line alone must have settled it.
  expect(await first).toBe(false);
  await finish('load B.');
  controller.pause();
  expect(await second).toBe(false);
  expect(now()).toMatchObject({ phase: 'paused', text: 'B.' });

  const third = controller.speak('B.');
  await finish('load B.');
  await finish('play B.');
  expect(await third).toBe(true);
  expect(now().phase).toBe('ended');
  controller.stop();
  expect(now()).toMatchObject({ phase: 'idle', text: '' });
  // No step is finished here, so a line without words has to settle by itself.
  expect(await controller.speak('…')).toBe(false);
});
