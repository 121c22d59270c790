/*
 * Creates one reading when the book opens and ties it to the screen's life. The component draws
 * from the reading's state, while effects pass changes the other way: a new book, a known copy,
 * lost focus or ended access.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useLearningAccess } from '../../account/learningAccess';
import type { StoryPlayer } from '../../audio/story/storyPlayer';
import { createReading, type Book } from './reading';
import { restoredMark } from './resumeMark';
import type { StoryKeeping } from './storyKeeping';

interface ReadingDesk {
  player: StoryPlayer;
  keeping: StoryKeeping;
  /** The device has told whether it keeps a copy. */
  copyKnown: boolean;
  greet: () => void;
}

/** Holds the reading of a story for as long as its book is open, and lets it rest while the screen is covered. */
export function useStoryReading(book: Book, { player, keeping, copyKnown, greet }: ReadingDesk) {
  const onGreet = useEffectEvent(greet);
  // React keeps the result of the first render, so the bookmark counts only at the opening. A
  // later book reaches the same reading through show.
  const [reading] = useState(() => {
    const { bookmark = null } = keeping.current();
    const start = { page: bookmark?.page ?? 0, completed: bookmark?.completed === true, mark: restoredMark(bookmark) };
    return createReading(book, start, { player, keepPlace: keeping.keepPlace });
  });
  const state = useSyncExternalStore(reading.subscribe, reading.current, reading.current);
  const focused = useIsFocused();
  const mayLearn = useLearningAccess();

  useEffect(() => reading.listen(() => onGreet()), [reading]);
  useEffect(() => reading.show(book), [reading, book]);
  // Until the device has answered, the voice may still change, so keeping places waits for it.
  useEffect(() => {
    if (copyKnown) reading.keepPlaces();
  }, [reading, copyKnown]);
  useEffect(() => {
    // The cleanup runs on unmounting as well as on losing focus, so both end in rest.
    if (!focused) return;
    reading.wake();
    return () => {
      reading.rest();
      keeping.stopSaving();
    };
  }, [reading, keeping, focused]);
  useEffect(() => {
    if (mayLearn) return;
    reading.endReadAlong();
    keeping.stopSaving();
  }, [reading, keeping, mayLearn]);

  return { reading, state };
}
