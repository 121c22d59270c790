import { useEffect, useState } from 'react';

/** True once whatever asks has been on the screen for that long, or has waited so long since `renewed` changed. */
export function useLate(afterMs: number, renewed?: number) {
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), afterMs);
    return () => clearTimeout(timer);
  }, [afterMs, renewed]);
  return late;
}
