import { useEffect, useEffectEvent, useState } from 'react';

interface Load<Value> {
  value: Value | null;
  failure: unknown;
  loading: boolean;
  /** Loads again; the value stays on show until the new one comes. */
  reload: () => void;
}

interface Settled<Value> {
  key: string;
  turn: number;
  value: Value | null;
  failure: unknown;
}

/** Loads what the key names; another key drops the old answer and ends its request. Nothing loads without a key. */
export function useLoad<Value>(key: string | null, load: (signal: AbortSignal) => Promise<Value>): Load<Value> {
  const [turn, setTurn] = useState(0);
  const [settled, setSettled] = useState<Settled<Value> | null>(null);
  const start = useEffectEvent(load);

  useEffect(() => {
    if (key === null) return;
    const abort = new AbortController();
    const settle = (next: (known: Value | null) => Omit<Settled<Value>, 'key' | 'turn'>) => {
      if (!abort.signal.aborted) setSettled((last) => ({ key, turn, ...next(last?.key === key ? last.value : null) }));
    };
    start(abort.signal).then(
      (value) => settle(() => ({ value, failure: null })),
      (failure: unknown) => settle((value) => ({ value, failure })),
    );
    return () => abort.abort();
  }, [key, turn]);

  const shown = settled?.key === key ? settled : null;
  const loading = key !== null && shown?.turn !== turn;
  return { value: shown?.value ?? null, failure: loading ? null : (shown?.failure ?? null), loading, reload: () => setTurn((count) => count + 1) };
}
