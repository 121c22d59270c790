import { useEffect, useState } from 'react';

/** True once whatever asks has been on the screen for that long. */
export function useLate(afterMs: number) {
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), afterMs);
    return () => clearTimeout(timer);
  }, [afterMs]);
  return late;
}
