import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { stepsForActivity } from '../src/content/workbook/steps';
import type { Recordings } from './recordings';
import { createSpeakingAhead } from './speakAhead';

// The test's clock doesn't reach Node's own promises.
vi.mock('node:timers/promises', () => ({ setTimeout: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms)) }));
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('what follows a question is spoken while it is heard, until the child is elsewhere', async () => {
  const spoken = new Set<string>(['You got this one.']);
  const speak = vi.fn(async ({ text }: { text: string }) => void spoken.add(text));
  const ahead = createSpeakingAhead({ saved: ({ text }: { text: string }) => spoken.has(text) || undefined, speak } as unknown as Recordings);
  const [first, second] = stepsForActivity('NUR01');
  const sentence = ({ en }: { en: string }) => en.split(/(?<=[.?!]) /)[0]!;

  ahead('Somebody else’s line.', 'en');
  ahead(sentence(first!.speech.prompt), 'en');
  await vi.advanceTimersByTimeAsync(3000);
  expect([...spoken]).toEqual(expect.arrayContaining([first!.speech.hint, first!.speech.model, second!.speech.prompt].map(sentence)));
  // The set began with one line that speak never added, hence the 1 less. A line spoken twice
  // would raise the calls but not the set.
  expect(speak).toHaveBeenCalledTimes(spoken.size - 1);

  ahead(sentence(second!.speech.prompt), 'en');
  // This replaces the latest step while the one before still rests its first 1500 ms, so that one
  // stops before its first line.
  ahead(sentence(stepsForActivity('LKG01')[0]!.speech.prompt), 'en');
  await vi.advanceTimersByTimeAsync(3000);
  expect(spoken).not.toContain(sentence(second!.speech.hint));
});
