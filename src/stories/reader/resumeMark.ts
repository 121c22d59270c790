/** A place in a recording where the voice waits for the child, and what of it is kept on the device. */
import { checkpointMatchesRecording, type ReadingCheckpoint } from '../../storage/readingPlaces';
import type { ReadingPlace } from './storyKeeping';
import type { StoryVoice } from './storyVoice';

/** Left by an earlier visit, or by a page that was turned by hand. */
export type ResumeMark = { bookmark: ReadingCheckpoint } | { turnedTo: number };

export const restoredMark = (bookmark: ReadingCheckpoint | null): ResumeMark | null => (bookmark?.position ? { bookmark } : null);

/** Seconds into this very recording; undefined when the mark says nothing about it. */
export function markedPosition(mark: ResumeMark | null, voice: StoryVoice) {
  if (!mark) return undefined;
  if ('bookmark' in mark) {
    return checkpointMatchesRecording(mark.bookmark, voice.revision, voice.binding, voice.bound) ? mark.bookmark.position : undefined;
  }
  const passage = voice.pages[mark.turnedTo]?.passage;
  // Whoever turned back to the first page has not begun.
  return passage && (mark.turnedTo === 0 ? 0 : passage.start);
}

interface Reading {
  page: number;
  completed: boolean;
  mark: ResumeMark | null;
}

/** Null while a restored place waits: it stays as it is until the child goes on. */
export function placeToKeep({ page, completed, mark }: Reading, voice: StoryVoice, heard: number): ReadingPlace | null {
  if (mark && 'bookmark' in mark) return null;
  const { revision, binding, bound } = voice;
  const position = bound && !binding ? undefined : (markedPosition(mark, voice) ?? heard);
  return { page, completed, position, revision, ...binding };
}
