/** The sentences of a page, which a child reads one at a time, and where the story's voice says them. */
import type { WordTiming } from '../../audio/lesson/wordTiming';
import { hasWords } from '../../lib/hasWords';

export interface ReadingLine {
  text: string;
  /** Its place in the page. */
  at: number;
  endAt: number;
}

/** Quotes and brackets that close after it belong to the sentence, and so does the space before the next one. */
const sentenceEnd = /[.!?।॥]["'”’»)\]]*\s+(?=\S)/g;

export function readingLines(text: string): ReadingLine[] {
  const starts = [0, ...[...text.matchAll(sentenceEnd)].map(({ 0: end, index }) => index + end.length)];
  return starts.flatMap((start, index) => {
    const written = text.slice(start, starts[index + 1]);
    const line = written.trim();
    const at = start + written.indexOf(line);
    return line ? [{ text: line, at, endAt: at + line.length }] : [];
  });
}

/** A stretch of the story's recording, in seconds. */
export interface ReadingClip {
  start: number;
  end: number;
}

/** Null unless every word between the two places has its time: half a line would teach the wrong one. */
export function savedReadingClip(text: string, timings: readonly WordTiming[], from: number, to: number): ReadingClip | null {
  if (!Number.isInteger(from) || !Number.isInteger(to) || from < 0 || from >= to || to > text.length) return null;
  const own = timings.filter(({ at, endAt }) => at >= from && endAt <= to);
  let told = from;
  for (const { at, endAt, start, end } of own) {
    const timed = start >= 0 && end > start && end < Infinity;
    if (at < told || !timed || hasWords(text.slice(told, at))) return null;
    told = endAt;
  }
  if (!own.length || hasWords(text.slice(told, to))) return null;
  return { start: own[0]!.start, end: own.at(-1)!.end };
}
