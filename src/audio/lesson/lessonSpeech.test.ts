/*
 * Checks how a lesson line is cleaned, split and cut into sentences, and when it is refused.
 */
import { expect, test } from 'vitest';
import { lessonSpeechSegments } from './lessonSpeech';

/**
 * Gives exactly the length asked for, with a space at every third place: 4 gives "ab a".
 */
const words = (length: number) => 'ab '.repeat(length).slice(0, length);

test.each<[string, string, string[]]>([
  ['only what is said', 'See **the** [sun](https://sun.example/a) ☀️ rise 🌞 at  https://sun.example now.', ['See the sun rise at now.']],
  ['sentence by sentence', 'One. Two! Three? चार। five 3.5', ['One.', 'Two!', 'Three?', 'चार।', 'five 3.5']],
  ['long sentences at a space', `${words(340)} c${words(30)}`, [words(340).trim(), `c${words(30)}`.trim()]],
  ['nothing without words', '🌞 … — !!', []],
])('companions say %s', (_what, text, segments) => {
  expect(lessonSpeechSegments(text)).toEqual(segments);
});

// The first has 341 characters and no space to cut at; the second is one character over the limit.
test.each([
  ['x'.repeat(341), 'Use a teaching sentence with spaces.'],
  [words(12_001), 'Choose one short teaching step.'],
])('a line that nobody can say is refused', (text, message) => {
  expect(() => lessonSpeechSegments(text)).toThrow(message);
});
