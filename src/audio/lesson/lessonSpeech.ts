/** The sentences of a lesson line as a companion says them: each is fetched, kept and played on its own. */
import { ApiError } from '../../api/ApiError';
import { hasWords } from '../../lib/hasWords';

const longestLine = 12_000;
export const longestSentence = 340;

const refuse = (message: string) => new ApiError(message, 0, 'invalid_lesson');

/** What is written for the eye is not read aloud. */
const spoken = (text: string) =>
  text
    .replace(/\[([^\]]+)\]\([^)]*\)/g, '$1')
    .replace(/https?:\/\/\S*/g, '')
    .replace(/[\u0000-\u0008\u000b\u000c\u000e-\u001f\u007f]/g, '')
    .replace(/[\u{1f300}-\u{1faff}\u2600-\u27bf\ufe0f]/gu, '')
    .replace(/[*#_`]+/g, '')
    .replace(/\s+/g, ' ')
    .trim();

function cut(sentence: string): string[] {
  if (sentence.length <= longestSentence) return [sentence];
  const end = sentence.lastIndexOf(' ', longestSentence);
  if (end <= 0) throw refuse('Use a teaching sentence with spaces.');
  return [sentence.slice(0, end), ...cut(sentence.slice(end).trim())];
}

export function lessonSpeechSegments(text: string): string[] {
  if (text.length > longestLine) throw refuse('Choose one short teaching step.');
  return spoken(text)
    .split(/(?<=[.!?।]) /)
    .flatMap(cut)
    .filter(hasWords);
}
