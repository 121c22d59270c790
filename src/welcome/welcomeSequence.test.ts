/*
 * Tests the welcome sequence against a fake player whose recordings end only when a test ends or
 * aborts them. The helper logs the parts played, the phases reported and the number of
 * completions, so each test can drive a run step by step and compare the logs.
 */
import { expect, test } from 'vitest';
import { createWelcomeSequence, type WelcomePart } from './welcomeSequence';

function welcome(complete = async () => undefined as void) {
  const heard: string[] = [];
  const phases: string[] = [];
  // One entry for each call to play, not for each part: after two starts, entry 1 belongs to the
  // second hello.
  const endings: { finish: () => void; fail: (error: Error) => void }[] = [];
  let completed = 0;
  const sequence = createWelcomeSequence({
    update: ({ phase, part }) => phases.push(`${phase} ${part}`),
    complete: () => {
      completed += 1;
      return complete();
    },
    play: (part: WelcomePart, signal) =>
      new Promise((finish, fail) => {
        heard.push(part.id);
        endings.push({ finish, fail });
        // Rejecting on abort lets a stopped run finish; otherwise awaiting it would hang.
        signal.addEventListener('abort', () => fail(new Error('stopped')));
      }),
  });
  // A timer fires after the pending promise callbacks, so the sequence has moved on to its next
  // wait by then.
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  return { sequence, heard, phases, endings, settle, completed: () => completed };
}

test('says hello, then explores, then completes by itself', async () => {
  const { sequence, heard, phases, endings, settle, completed } = welcome();
  const run = sequence.start();
  // The ending already exists, because start runs synchronously up to its first await.
  endings[0]!.finish();
  await settle();
  expect(completed()).toBe(0);
  endings[1]!.finish();
  await run;
  expect(heard).toEqual(['hello', 'explore']);
  expect(phases).toEqual(['loading 0', 'loading 1', 'done 1']);
  expect(completed()).toBe(1);
});

test('a stopped welcome stays silent and completes nothing', async () => {
  const { sequence, heard, phases, completed } = welcome();
  const run = sequence.start();
  sequence.stop();
  await run;
  expect(heard).toEqual(['hello']);
  // The abort rejects the recording, but no error phase follows since the run is no longer
  // current.
  expect(phases).toEqual(['loading 0']);
  expect(completed()).toBe(0);
});

test('a second start replaces the first', async () => {
  const { sequence, heard, phases, endings, settle } = welcome();
  void sequence.start();
  void sequence.start();
  await settle();
  expect(heard).toEqual(['hello', 'hello']);
  endings[1]!.finish();
  await settle();
  expect(phases).toEqual(['loading 0', 'loading 0', 'loading 1']);
});

test.each([
  ['a recording', async () => undefined as void],
  ['the completion', () => Promise.reject(new Error('offline'))],
])('a failure of %s leaves the words to be read', async (what, complete) => {
  const { sequence, phases, endings, settle } = welcome(complete);
  const run = sequence.start();
  if (what === 'a recording') endings[0]!.fail(new Error('broken'));
  else {
    endings[0]!.finish();
    await settle();
    endings[1]!.finish();
  }
  await run;
  // The error state is built from the initial one, so it reports part 0 even when the completion
  // failed after part 1.
  expect(phases.at(-1)).toBe('error 0');
});
