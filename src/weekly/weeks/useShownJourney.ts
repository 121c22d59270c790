import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { journeyWeekly } from '../journeyShape';
import { useWeekly } from '../WeeklyProvider';

/** Shorter waits are not worth a word, nor a button that fades and comes back under a finger. */
const noticedMs = 700;

function useNoticed(waiting: boolean) {
  const [noticed, setNoticed] = useState(false);
  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(() => setNoticed(true), noticedMs);
    return () => {
      clearTimeout(timer);
      setNoticed(false);
    };
  }, [waiting]);
  return waiting && noticed;
}

/** The class journey for a page that shows it, read anew each time the page comes to the front. */
export function useShownJourney() {
  const weekly = journeyWeekly(useWeekly());
  const { loading, error, refresh } = weekly;
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  const slow = useNoticed(loading);
  return { ...weekly, slow, busy: slow || error !== null };
}

export type ShownJourney = ReturnType<typeof useShownJourney>;
