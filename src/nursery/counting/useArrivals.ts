import { useState } from 'react';
import type { CountingAttempt } from './attempt';

/** What a child has placed is on its way for a moment before it is there. */
export function useArrivals({ placed, round }: CountingAttempt) {
  const [there, setThere] = useState({ round, count: placed.length });
  const count = there.round === round ? there.count : 0;
  return {
    arrived: placed.slice(0, count),
    coming: placed.slice(count),
    arrive: (target: number) => setThere({ round, count: placed.indexOf(target) + 1 }),
  };
}
