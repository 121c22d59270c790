/** Which part of a story's recording speaks which page. */
import { validNarrationWords, type WordTiming } from '../lesson/wordTiming';

/** A page within the narration: its offsets in the text and its seconds in the audio. */
export type NarrationPassage = WordTiming;

interface TimedNarration {
  text: string;
  words?: unknown;
  duration?: number;
}

/** Where the words of a page end, if they are the next ones of the text; any space may part them. */
function pageEnd(text: string, from: number, page: string) {
  let end = from;
  for (const [index, word] of page.split(/\s+/).entries()) {
    const space = /^\s*/.exec(text.slice(end))![0].length;
    if (index > 0 && !space) return undefined;
    end += space;
    if (!text.startsWith(word, end)) return undefined;
    end += word.length;
  }
  return end;
}

/** One passage a page, or none at all unless the pages are the whole narration, word for word. */
export function storyPassages(narration: TimedNarration | null | undefined, pages: readonly string[]): NarrationPassage[] {
  const { text = '', words: given, duration = 0 } = narration ?? {};
  const words = validNarrationWords(text, given);
  if (!words.length || !Number.isFinite(duration) || words.at(-1)!.end > duration) return [];
  const passages: NarrationPassage[] = [];
  let cursor = 0;
  for (const page of pages) {
    const trimmed = page.trim();
    const endAt = trimmed ? pageEnd(text, cursor, trimmed) : undefined;
    if (endAt === undefined) return [];
    const at = cursor + text.slice(cursor).search(/\S/);
    const spoken = words.filter((word) => word.endAt > at && word.at < endAt);
    passages.push({ at, endAt, start: spoken[0]!.start, end: spoken.at(-1)!.end });
    cursor = endAt;
  }
  return text.slice(cursor).trim() ? [] : passages;
}

/** The page that is being read at this moment; a pause belongs to the page before it. */
export const passageAtTime = (passages: readonly NarrationPassage[], time: number) =>
  Number.isFinite(time) && passages.length ? Math.max(0, passages.findLastIndex(({ start }) => start <= time)) : -1;

/** "story" reads the whole story through, "companion" one part at a time. */
export type ReadingMode = 'story' | 'companion';

interface PlaybackRequest {
  start: number;
  /** Missing: to the end of the recording. */
  end?: number;
}

export function storyPlaybackRequest(mode: ReadingMode, passage: NarrationPassage | undefined, position: number, fromStart: boolean): PlaybackRequest {
  const place = Number.isFinite(position) ? Math.max(0, position) : 0;
  if (mode === 'story' || !passage) return { start: fromStart ? 0 : place };
  const inside = place >= passage.start && place < passage.end;
  return { start: fromStart || !inside ? passage.start : place, end: passage.end };
}

interface WindowRequest {
  passages: readonly NarrationPassage[];
  page: number;
  /** The first page after the scene that holds the page. */
  sceneEndExclusive: number;
  /** For each page. */
  wordCounts: readonly number[];
  /** Pages whose scene asks the child something: the companion stops after them. */
  interactivePages?: readonly number[];
  position?: number;
  /** Go on from the position, where it lies in the window. */
  resume?: boolean;
}

export interface PlaybackWindow {
  start: number;
  end: number;
  fromPage: number;
  toPageExclusive: number;
}

const mostPages = 3;
const longestWindow = 18;

/** What the companion reads in one go: the page, and the short ones after it in the same scene. */
export function companionPlaybackWindow(request: WindowRequest): PlaybackWindow | null {
  const { passages, page, sceneEndExclusive: sceneEnd, wordCounts, interactivePages = [], position = NaN, resume } = request;
  const isPage = (index: number) => Number.isInteger(index) && index >= 0 && index < passages.length;
  if (!isPage(page) || !Number.isInteger(sceneEnd) || sceneEnd <= page || sceneEnd > passages.length) return null;
  if (wordCounts.length !== passages.length || !interactivePages.every(isPage)) return null;
  const first = passages[page]!;
  if (!wordCounts[page]) return null;

  let last = first;
  let words = wordCounts[page];
  let next = page + 1;
  while (next < sceneEnd && next - page < mostPages && (last.end - first.start < 4 || words < 10)) {
    // A story of two pages would be over at the first touch.
    const wholeStory = page === 0 && next === passages.length - 1;
    const passage = passages[next]!;
    if (interactivePages.includes(next - 1) || wholeStory || !wordCounts[next]) break;
    if (passage.at < last.endAt || passage.start < last.end || passage.end - first.start > longestWindow) break;
    last = passage;
    words += wordCounts[next]!;
    next += 1;
  }
  const goesOn = resume === true && position >= first.start && position < last.end;
  return { start: goesOn ? position : first.start, end: last.end, fromPage: page, toPageExclusive: next };
}
